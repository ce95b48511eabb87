import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack3 } from '../chapter2';

/** Her bedroom: there is one doctor whom she can ask. */
export class DialogView4 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter2,
    back: wide(pack3('screen5')),
    visits: [{ entry: 100, exits: { 120: 120 } }],
    during: [
      // Before the window: the sky shines through his face, and not the poster.
      { from: 100, before: 120, x: -440 },
      { from: 100, to: 108, music: 21 },
      { from: 105, line: 1, drawn: pack3('keys.png'), withLira: true },
      { from: 106, drawn: pack3('keys.png'), withLira: true },
    ],
  };
}

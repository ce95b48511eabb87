import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack3 } from '../chapter2';

/** The street: a little wind is enough to carry him off. */
export class DialogView5 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter2,
    back: wide(pack3('screen4')),
    visits: [{ entry: 120, exits: { 140: 140 }, opens: { caption: '10:36 建设路', from: -1900, panTo: 0 } }],
    during: [
      { from: 120, to: 140, music: 22, ambience: 0 },
      { from: 121, to: 123, drawn: pack3('drifts.png'), withLira: true },
      { from: 129, drawn: pack3('sleeve.png') },
    ],
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack4 } from '../../../chapter11';
import { won } from '../won';

/** The players' area: everybody shouts, and he only looks at her. */
export class DialogView5 extends dialogView(won, image('unbrushed', { skin: pack4('unbrushed.png') })) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack4('screen1')),
    visits: [{ entry: 300, exits: { 329: 330 } }],
    during: [
      { from: 300, to: 329, music: 5, x: -1400 },
      // Not before Kexa says so.
      { from: 301, line: 1, drawn: 'champions', withLira: true },
      { from: 302, to: 303, drawn: 'champions', withLira: true },
      { from: 304, to: 306, drawn: 'glass' },
      { from: 308, to: 329, drawn: 'unbrushed' },
    ],
  };
}

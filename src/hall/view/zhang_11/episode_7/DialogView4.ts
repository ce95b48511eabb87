import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { basin, chapter11, pack5 } from '../chapter11';

/** The lounge: she waits for one word, and gets eight. */
export class DialogView4 extends dialogView(
  image('sensible', { x: 210, y: 330, skin: basin('sensible') }),
  image('regrets', { x: 210, y: 330, skin: basin('regrets') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen17.png')],
    visits: [{ entry: 210, exits: { 229: 230 } }],
    during: [
      { from: 210, to: 230, music: 1 },
      { from: 218, to: 225, drawn: basin('furniture') },
      { from: 221, shows: ['sensible'] },
      { from: 222, to: 225, shows: ['regrets'] },
    ],
  };
}

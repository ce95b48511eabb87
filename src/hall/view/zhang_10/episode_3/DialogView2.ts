import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter10, pack3 } from '../chapter10';

const tells = folder(pack3('tells'), '.png');
const face = { x: 130, y: 380 };

/** The lounge of the club: somebody has checked the stream. */
export class DialogView2 extends dialogView(
  image('smiles', { skin: tells('smiles') }),
  image('stops', { ...face, skin: tells('stops') }),
  image('looks', { ...face, skin: tells('looks') }),
  image('stream', { y: 950, skin: tells('stream') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter10,
    back: [pack3('screen2.png')],
    visits: [{ entry: 290, exits: { 299: 300 }, opens: { caption: '16:21  V.O.R.X休息室' } }],
    during: [
      { from: 290, to: 299, music: 2 },
      { from: 292, to: 299, drawn: 'smiles' },
      { from: 293, shows: ['stops'] },
      { from: 294, shows: ['looks'] },
      { from: 295, shows: ['stops'] },
      { from: 296, to: 299, shows: ['looks', 'stream'] },
    ],
  };
}

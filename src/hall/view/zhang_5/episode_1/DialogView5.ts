import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter5, pack1 } from '../chapter5';

const quilt = folder(pack1('folded'), '.png');
const head = { x: 150, y: 70 };

/** The girls' dormitory in the morning: who is to blame for the parcel. */
export class DialogView5 extends dialogView(
  image('speaks', { x: 390, y: 1180, skin: quilt('speaks') }),
  image('stern', { ...head, skin: quilt('stern') }),
  image('cross', { ...head, skin: quilt('cross') }),
  image('eyes', { y: 90, skin: quilt('eyes') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter5,
    box: { blackSteps: [466] },
    back: [pack1('screen2.png')],
    visits: [{ entry: 450, exits: { 477: 510, 484: 510 }, opens: { caption: '07:03 KORVA女生宿舍' } }],
    during: [
      { from: 450, to: 497, music: 1 },
      { from: 461, to: 466, drawn: quilt('folded'), withLira: true },
      { from: 462, to: 463, shows: ['stern'] },
      { from: 463, shows: ['speaks'] },
      { from: 464, shows: ['cross'] },
      { from: 465, shows: ['stern', 'speaks'] },
      { from: 466, shows: ['eyes'] },
      // He stays under the quilt.
      { from: 471, to: 494, table: 'bunk' },
    ],
    choices: { 466: choice(answer('逼问他', 471), answer('放过他', 478), answer('逗逗他', 485, 'varen')) },
    card: { id: 7, role: 1, at: 497, leadsTo: 510 },
    frees: { 450: [1, 2, 3].map(face => pack1(`shizhong${face}.png`)) },
  };
}

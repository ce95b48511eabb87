import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, wipeTo } from '#game/common/kit/beats';
import { dim, folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const FRONT = pack5('hd/wu_bei1.png');
const BACK = pack5('hd/wu_bei2.png');
const lunch = folder(pack5('hd/lunch'), '.png');
const face = { x: 190, y: 360 };

/** The lounge: a cup that has something to say on its other side; then the roof of the hospital, and lunch for two. */
export class DialogView16 extends dialogView(
  dim('cup', image('side', { y: 423, skin: FRONT })),
  dim('back', image({ y: 423, skin: BACK })),
  image('roof', { skin: pack5('screen9.png') }),
  image('straight', { skin: lunch('straight') }),
  image('asks', { ...face, skin: lunch('asks') }),
  image('nods', { ...face, skin: lunch('nods') }),
  image('last', { y: 690, skin: lunch('last') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen17_day.png')],
    visits: [{ entry: 740, exits: { 769: 770 }, opens: { caption: '10:32 V.O.R.X休息室' } }],
    during: [
      { from: 740, to: 770, music: 1 },
      { from: 743, shows: ['back'] },
      { from: 744, to: 770, shows: ['roof'] },
      { from: 753, before: 769, drawn: 'straight' },
      { from: 754, before: 757, shows: ['asks'] },
      { from: 757, before: 769, shows: ['nods'] },
      { from: 758, before: 769, shows: ['last'] },
    ],
    beats: {
      741: hotspot({
        shows: () => this.cup,
        tapped: () => {
          this.side.skin = BACK;
        },
        ends: 'wait',
      }),
      744: wipeTo(),
    },
  };
}

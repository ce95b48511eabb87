import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack2, pack3 } from '../chapter8';

const gate = folder(pack3('gate'), '.png');
const face = { x: 190, y: 150 };

/** The camp grounds: she shouts for joy, and somebody knocks at the gate. */
export class DialogView3 extends dialogView(
  image('caught', { ...face, skin: gate('caught') }),
  image('soft', { ...face, skin: gate('soft') }),
  image('worried', { ...face, skin: gate('worried') }),
  image('badge', { x: 230, y: 610, skin: gate('back') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack3('screen')),
    pansSteadily: true,
    visits: [
      {
        entry: 340,
        exits: { 369: 370 },
        opens: { caption: '14:23 青训营', from: -1800, panTo: 0 },
        end: '第八章 完',
      },
    ],
    during: [
      { from: 340, to: 370, music: 2, ambience: 8, x: 0 },
      { from: 344, drawn: pack2('nobodyOpens/day.png') },
      { from: 356, to: 370, x: -1250 },
      { from: 356, to: 370, drawn: gate('stands') },
      { from: 359, to: 360, shows: ['caught'] },
      { from: 361, to: 362, shows: ['soft'] },
      { from: 363, to: 364, shows: ['worried'] },
      { from: 365, to: 370, shows: ['badge'] },
      { from: 368, to: 370, shows: ['soft'] },
    ],
    beats: { 356: pan(-1250) },
  };
}

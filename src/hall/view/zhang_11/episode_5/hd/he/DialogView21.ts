import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { caption, inTurn, wipeTo } from '#game/common/kit/beats';
import { dark, folder } from '#game/common/kit/parts';
import { Door, goesThrough } from '#game/common/kit/props/Door';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack2, pack5 } from '../../../chapter11';

const left = folder(pack5('hd/noHurry'), '.png');

/** His office, twice: the sensible sentence, and what only the reader hears. */
export class DialogView21 extends dialogView(
  component('door', Door),
  image('straight', { x: 110, y: 650, skin: left('straight') }),
  image('lightsOut', { ...dark, alpha: 0.6 }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack2('screen10.png')],
    visits: [
      {
        entry: 940,
        exits: { 969: 970 },
        opens: { caption: '14:26  Halden办公室' },
        isSilentAfter: true,
      },
    ],
    during: [
      { from: 940, before: 954, music: 22, ambience: 14 },
      { from: 941, to: 952, table: 'doctor' },
      { from: 944, to: 947, drawn: left('desk') },
      { from: 954, to: 970, music: 2, ambience: 14 },
      { from: 954, shows: ['door'] },
      { from: 959, to: 961, drawn: left('wall') },
      { from: 967, drawn: left('desk'), shows: ['straight', 'lightsOut'] },
    ],
    beats: {
      954: inTurn(wipeTo(), caption('11:46  Halden办公室')),
      955: goesThrough(() => this.door),
    },
  };
}

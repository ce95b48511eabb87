import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { Door, goesThrough } from '#game/common/kit/props/Door';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack2, pack7 } from '../chapter11';

const sweet = folder(pack7('sweet'), '.png');
const face = { x: 150, y: 310 };

/** His office: she has come by the night train, and for the first time nothing is the matter. */
export class DialogView8 extends dialogView(
  component('door', Door),
  image('five', { y: 970, skin: sweet('five') }),
  image('shut', { ...face, skin: sweet('shut') }),
  image('admits', { ...face, skin: sweet('admits') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack2('screen10.png')],
    visits: [
      {
        entry: 340,
        exits: { 369: 370 },
        opens: { caption: '10:46 Halden办公室', after: goesThrough(() => this.door, 'next') },
      },
    ],
    during: [
      { from: 340, to: 370, music: 22, ambience: 14 },
      { from: 340, shows: ['door'] },
      { from: 341, to: 346, table: 'doctor' },
      { from: 348, to: 355, drawn: sweet('tastes') },
      { from: 348, line: 1, shows: ['shut'] },
      { from: 349, shows: ['shut'] },
      { from: 350, to: 355, shows: ['admits'] },
      { from: 354, to: 355, shows: ['five'] },
      { from: 357, to: 362, table: 'doctor' },
    ],
  };
}

import { box, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import { panorama } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chair, chapter11, pack2, pack5, pack8 } from '../chapter11';

/** The camp gate, and then three rounds of the club in the back of a car. */
export class DialogView2 extends dialogView(
  box(
    'car',
    {},
    panorama('street', pack2('screen12'), { x: -620, y: 190, scale: 0.6 }),
    image({ skin: pack5('trq/car.png') }),
  ),
  image('van', { y: 690, skin: pack5('trq/van.png') }),
  image('banner', { skin: pack8('back/throughTheWindow.png') }),
  image('belt', { x: 10, y: 140, skin: chair('belt') }),
  image('movesUp', { y: 130, skin: chair('movesUp') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen24')),
    visits: [
      { entry: 130, exits: { 209: 210 } },
      { entry: 170, exits: {}, opens: { pause: 0 } },
    ],
    during: [
      { from: 130, to: 209, music: 1, x: -895 },
      { from: 130, before: 190, shows: ['van'] },
      { from: 173, to: 180, drawn: chair('window') },
      { from: 177, to: 179, shows: ['belt'] },
      { from: 180, shows: ['movesUp'] },
      { from: 190, to: 209, shows: ['car'] },
      { from: 197, line: 1, drawn: 'banner' },
      { from: 198, drawn: 'banner' },
    ],
    beats: { 190: wipeTo() },
    jumps: { 140: 190 },
  };
}

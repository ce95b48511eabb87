import { animation, component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { dim, folder } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { goes, hides } from '#game/common/kit/tracks';
import { FiingerAnimUI } from '#game/common/ui/FiingerAnimUI';
import { chapter11, monday, pack2 } from '../chapter11';

const day = folder(pack2('day'), '.png');
const his = { x: 390, y: 290 };

/** The mall: nobody says cousin, and a ball comes out through the glass. */
export class DialogView5 extends dialogView(
  image('away', { ...his, skin: day('away') }),
  image('asks', { ...his, skin: day('asks') }),
  image('glad', { ...his, skin: day('glad') }),
  dim(
    'shopWindow',
    image(
      { y: 414, skin: pack2('wu_boli1.png') },
      image('glass', { skin: pack2('wu_boli2.png') }),
      image('ball', { x: 319, y: 246, skin: pack2('wu_boli3.png') }),
    ),
  ),
  component('hint', FiingerAnimUI, { x: 354, y: 695 }),
  animation('comesOut', {
    glass: {
      alpha: goes(1, 0, 5),
      visible: hides(9),
    },
    ball: {
      x: [
        [0, 319],
        [5, 462],
        [9, 679],
      ],
      y: [
        [0, 246],
        [5, 42],
        [9, 1270],
      ],
      scale: goes(1, 0.5, 5),
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack2('screen9')),
    visits: [
      { entry: 160, exits: { 179: 180 }, opens: { caption: '11:12  商场内', from: 0, panTo: -1000 } },
      { entry: 200, exits: { 249: 250 } },
    ],
    during: [
      { from: 160, to: 179, music: 2, ambience: 17 },
      { from: 161, to: 163, drawn: monday('afterYou') },
      { from: 200, to: 249, music: 2, ambience: 17, x: -1000 },
      { from: 205, shows: ['hint'] },
      { from: 210, table: 'counter' },
      { from: 211, to: 229, drawn: day('ball'), withLira: true },
      { from: 214, shows: ['away'] },
      { from: 218, to: 223, shows: ['asks'] },
      { from: 224, to: 225, shows: ['glad'] },
      { from: 226, shows: ['asks'] },
      { from: 227, to: 229, shows: ['glad'] },
    ],
    beats: {
      205: hotspot({
        shows: () => this.shopWindow,
        tapped: () => this.comesOut.play(),
        lasts: 1000,
        keepsButtons: true,
      }),
    },
    choices: { 218: choice(answer('偶尔', 220), answer('当然啊', 226, 'varen')) },
    jumps: { 225: 230 },
  };
}

import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { across } from '#game/common/kit/across';
import { moment } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { chapter6, pack1, pack2 } from '../chapter6';

/** In front of the arena: everybody looks for a car, and two people hold out a key. */
export class DialogView3 extends dialogView(
  image('key', { y: 380, skin: pack2('aside/key.png') }),
  dim(
    'keys',
    image('hisKey', { y: 300, skin: pack2('lubg.png') }),
    image('herKey', { x: 75, y: 562, skin: pack2('lubg2.png') }),
  ),
  image('finger', { x: 500, y: 766, skin: pack1('quan.png') }),
  animation('offer', { hisKey: { x: goes(-750, 0, 5) }, herKey: { x: goes(750, 75, 5) } }),
  animation('shows', {
    finger: {
      x: [
        [0, 500],
        [10, 200],
        [20, 200],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: wide(pack2('screen4')),
    pansSteadily: true,
    visits: [
      { entry: 600, exits: { 649: 650 }, opens: { caption: '22:32 嘉年华场外', from: -1000, panTo: 0 } },
    ],
    during: [
      { from: 600, to: 649, music: 3 },
      { from: 610, to: 649, x: -400 },
      // Most of them have driven off.
      { from: 610, line: 1, back: wide(pack2('screen4_late')) },
      { from: 611, to: 649, back: wide(pack2('screen4_late')) },
      { from: 623, shows: ['keys'] },
      { from: 625, shows: ['keys'] },
      { from: 631, drawn: pack2('aside/bag.png') },
      { from: 631, line: 1, shows: ['key'] },
    ],
    beats: {
      // She looks along the cars.
      609: across({
        way: 400,
        to: 'LEFT',
        drags: () => this.mainbg,
        shows: () => this.finger,
        plays: () => this.shows,
        ends: 'wait',
      }),
      623: moment(() => this.offer.play(), 'wait'),
    },
  };
}

/** The comic of episode 2: a night in town with the team, in two strips. */
import { animation, image } from '#engine';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { centred, stack } from '#game/common/kit/parts';
import { goes, grows, sways } from '#game/common/kit/tracks';
import { pack2, strips5 } from '../chapter5';
import { MainbgView1, MainbgView2 } from './pages';

const strip: StripScript = {
  ...strips5,
  panels: {
    252: {
      art: stack(25, [pack2('long1.png'), 0]),
      bubbles: [
        [171, 9, 0.5, 0.5],
        [534, 752, 0.5, 0.5],
        [549, 1232, 0.7, 1],
        [463, 1629, 1, 0],
      ],
    },
    253: {
      art: stack(25, [pack2('long2.png'), 0]),
      bubbles: [
        [359, 98, 0.5, 0.5],
        [472, 1174, 0.5, 0.5],
      ],
    },
    254: {
      art: stack(25, [pack2('long3_13.png'), 0], [pack2('long3_2.png'), 717], [pack2('long3_3.png'), 1539]),
      bubbles: [
        [296, 191, 0.8, 1],
        [482, 448, 0.2, 0, { voice: 19 }],
        [414, 1062, 0.3, 1],
        [204, 1260, 0.5, 0, { effect: 31 }],
        [457, 1788, 0.3, 1, { effect: 32 }],
        [249, 2101, 0.6, 0],
      ],
    },
    255: {
      art: [
        image({ x: 25, skin: pack2('long4.png') }),
        image('btn_close', { ...centred, x: 534, y: 1138, skin: pack2('btn_close.png') }),
        image('pop16', { x: 540, y: 1063, anchorX: 0.2, anchorY: 1, skin: pack2('POP16.png') }),
        animation('pressed', {
          btn_close: { scale: sways(1, 0.9, 6) },
          pop16: grows(3, 3),
        }),
      ],
      cues: [{ line: -0.2, plays: 'pressed' }],
      bubbles: [
        [498, -92, 0.5, 0.5],
        [259, 207, 0.5, 0.5, { effect: 33 }],
        [171, 438, 0.5, 0.5, { effect: 34 }],
        [226, 848, 0.5, 0.5],
        [506, 1572, 0.5, 0.5, { effect: 35 }],
        [381, 2111, 0.5, 0.5],
      ],
    },
    256: {
      art: [
        ...stack(25, [pack2('long5_1_1.png'), 0], [pack2('long5_2.png'), 1250]),
        image({ x: 25, y: 1702, skin: pack2('long5_1.png') }),
      ],
      bubbles: [
        [306, 858, 0.6, 1, { effect: 36 }],
        [471, 1155, 0.6, 0, { voice: 20 }],
        [260, 1743, 0.3, 1],
        [358, 2022, 0.2, 0],
      ],
    },
    257: {
      art: stack(25, [pack2('long6.png'), 0]),
      bubbles: [
        [296, 523, 0, 1],
        [387, 1377, 0.2, 1],
      ],
    },
    258: {
      art: stack(25, [pack2('long7_1.png'), 0], [pack2('long7_2.png'), 1140]),
      bubbles: [
        [470, 95, 0.7, 1, { voice: 21 }],
        [443, 613, 0.5, 0.5, { voice: 22 }],
        [242, 2063, 0.6, 0, { voice: 23 }],
      ],
    },
    262: {
      art: [
        image({ x: 23, y: 243, skin: pack2('long8.png') }),
        image('baozou', { ...centred, x: 372, y: 1199, skin: pack2('baozou.png') }),
        animation('zoom', {
          baozou: {
            scale: goes(0, 1, 10),
            alpha: goes(0, 1, 10),
          },
        }),
      ],
      cues: [{ line: 0.3, plays: 'zoom' }],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2],
  turns: [{ at: 260 }],
};

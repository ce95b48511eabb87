/** The comic of episode 2: one sentence again and again, until she says it herself. */
import type { StripScript } from '#game/common/comic/BaseIconItem';
import type { ComicScript } from '#game/common/comic/Comic';
import { stack } from '#game/common/kit/parts';
import { pack2, strips7 } from '../chapter7';
import { MainbgView1, MainbgView2, MainbgView3, MainbgView4 } from './pages';

const strip: StripScript = {
  ...strips7,
  panels: {
    412: { art: stack(25, [pack2('long1.png'), 67]), bubbles: [[292, 723, 1, 1, { voice: 5 }]] },
    413: {
      art: stack(25, [pack2('long2_1.png'), 0], [pack2('long2_2.png'), 1032]),
      bubbles: [
        [321, 156, 0.2, 1, { voice: 6 }],
        [165, 1136, 0.5, 0.5, { voice: 7 }],
        [386, 1687, 0.5, 0.5, { voice: 8 }],
      ],
    },
    414: {
      art: stack(25, [pack2('long3.png'), 0]),
      bubbles: [
        [174, -26, 0.5, 0.5, { voice: 9 }],
        [421, 1144, 0.5, 0],
        [504, 1757, 0.9, 0, { line: 0.8 }],
      ],
    },
    418: { art: stack(25, [pack2('long4.png'), 178]), bubbles: [[380, 339, 0.5, 0.5, { sound: 12 }]] },
    422: {
      art: stack(25, [pack2('long5_1.png'), 0], [pack2('long5_2.png'), 1220]),
      bubbles: [
        [279, 167, 0.2, 1, { voice: 11 }],
        [266, 1323, 0.2, 1, { voice: 12 }],
        [339, 2143, 0.9, 1],
      ],
    },
    426: { art: stack(25, [pack2('long6.png'), 514]) },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3, MainbgView4],
  turns: [{ at: 416 }, { at: 420 }, { at: 424 }],
};

/** Lira in her hoodie. */
import { cloth, fabric } from '../clothes/cloth';
import { act } from '../expression';
import { path, stroke } from '../geometry';
import type { Portrait } from '../portrait';

const yellow = fabric('ffd25c f4b23a cf7c26 8e4420 4c2016');
const within = fabric('d98a2c b8661f 8a4218 5a2614 4c2016');

const hood = (): string =>
  [
    cloth(path('-42,188! -58,228 -30,290 24,334 86,364! 84,316 44,278 14,228 2,180'), yellow, {
      hard: [path('2,176 20,246 84,316 88,366 60,350 30,296 -4,236')],
      lines: [path('-40,228 -10,286 40,330')],
    }),
    cloth(path('244,174! 260,218 226,290 164,338 82,364! 88,316 136,270 172,216 184,162'), yellow, {
      hard: [path('182,156 186,222 146,286 82,318 80,366 146,326 202,266 218,206')],
      lines: [path('240,216 206,282 146,330')],
    }),
    stroke(path('58,350 50,406 56,466'), 6, '#fff6e6', 0.5, 0.8),
    stroke(path('114,354 122,416 116,486'), 6, '#fff6e6', 0.5, 0.8),
  ].join('');

const hoodie: Portrait = {
  pose: { yaw: 24, pitch: 3 },
  mood: act({
    open: 0.96,
    squint: 0.3,
    brow: 0.4,
    frown: -0.2,
    wry: 0.5,
    smile: 0.9,
    lean: 0.4,
    tilt: -5,
    blush: 0.5,
  }),
  collar: () => cloth(path('-44,192! -10,146 76,116 186,126 242,180! 222,256 106,286 -10,266'), within),
  bust: () =>
    cloth(
      path('16,228 96,266 192,206 256,236 308,284 338,372 352,760! -164,760! -150,436 -124,344 -70,288'),
      yellow,
      {
        rim: true,
        soft: [[path('236,266 300,296 356,426 366,760 256,760 276,486'), 'right']],
        hard: [path('-44,296 20,342 84,370 164,344 240,288 248,316 168,374 84,400 10,370 -48,318')],
        folds: [
          [path('258,406 280,506 288,626 276,766'), 30],
          [path('-100,396 -116,486 -124,606 -114,766'), 26],
        ],
        ridges: [path('236,248 296,278 340,328'), path('-74,318 -122,352 -150,406')],
      },
    ) + hood(),
};

export const liraPortraits = { hoodie } satisfies Record<string, Portrait>;

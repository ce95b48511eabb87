/** What people wear, as parts in drawing order: behind the body, on it, and the sleeves. */
import type { Drawing } from '#art/picture';
import type { Accessory } from './accessories';
import { type Build, type Sleeve, trunk } from './body';
import { drawn, edge, line, mix, oval, pair, shade, shape, symmetric } from './draw';
import { coverings, type Over } from './overs';

export interface Outfit {
  top: keyof typeof tops;
  colour: string;
  accent: string;
  trousers: string;
  shoes: string;
  over?: Over;
  /** In place of what the person usually wears on the head. */
  wears?: Accessory[];
}

type Top = (build: Build, colour: string, accent: string) => Drawing;

const collar = (neck: number, colour: string): Drawing =>
  pair(
    drawn(
      `M ${neck} 168 C ${neck + 18} 196 ${neck + 24} 212 ${neck + 26} 232 L ${neck * 0.72 + 6} 298 L 0 252 C ${neck * 0.5} 240 ${neck - 2} 206 ${neck} 168 Z`,
      colour,
    ),
  );

/** A drop of light on a chain. */
const pendant = (neck: number, colour: string): Drawing =>
  line(`M ${-neck - 10} 236 C ${-neck} 320 -14 372 0 392 C 14 372 ${neck} 320 ${neck + 10} 236`, colour, 4) +
  drawn('M 0 386 C 16 408 24 420 18 436 C 12 448 -12 448 -18 436 C -24 420 -16 408 0 386 Z', colour, 4) +
  shape(oval(-5, 424, 4, 7), '#ffffff', 'fill-opacity="0.8"');

const buttons = (colour: string, from: number, x = 12): Drawing =>
  [0, 1, 2, 3, 4, 5].map(place => shape(oval(x, from + place * 92, 6, 6), shade(colour, 0.55))).join('');

const tops = {
  tee: ({ neck }, colour) =>
    line(`M ${-neck - 12} 208 C ${-neck} 266 ${neck} 266 ${neck + 12} 208`, shade(colour, 0.3), 10),
  shirt: ({ neck }, colour, accent) =>
    line('M 0 300 L 0 934', shade(colour, 0.3), 4) +
    buttons(colour, 380) +
    drawn('M -11 262 L 11 262 L 8 296 L 23 560 L 0 592 L -23 560 L -8 296 Z', accent, 4) +
    collar(neck, colour),
  open: ({ neck }, colour) =>
    line('M 0 330 L 0 934', shade(colour, 0.3), 4) + buttons(colour, 400) + collar(neck, colour),
  turtleneck: ({ neck }, colour, accent) =>
    drawn(
      `M ${-neck - 4} 152 C ${-neck * 0.4} 176 ${neck * 0.4} 176 ${neck + 4} 152 L ${neck + 16} 222 C ${neck * 0.5} 248 ${-neck * 0.5} 248 ${-neck - 16} 222 Z`,
      colour,
    ) +
    line(`M ${-neck - 8} 188 C ${-neck * 0.4} 210 ${neck * 0.4} 210 ${neck + 8} 188`, shade(colour), 4) +
    (accent === colour ? '' : pendant(neck, accent)),
  hoodie: ({ neck, waist }, colour, accent) =>
    pair(
      drawn(
        `M ${neck - 6} 166 C ${neck + 64} 176 ${neck + 92} 222 ${neck + 64} 266 C ${neck + 22} 312 20 328 0 328 L 0 268 C 20 262 ${neck - 8} 226 ${neck - 6} 166 Z`,
        mix(colour, '#ffffff', 0.12),
      ) +
        line(`M ${neck + 14} 196 C ${neck + 40} 220 ${neck + 30} 256 14 292`, shade(colour), 5) +
        line('M 22 312 C 27 356 20 394 27 448', edge(accent), 11) +
        line('M 22 312 C 27 356 20 394 27 448', accent, 6),
    ) +
    drawn(
      `M ${-waist * 0.62} 690 L ${waist * 0.62} 690 L ${waist * 0.94} 850 L ${-waist * 0.94} 850 Z`,
      mix(colour, '#ffffff', 0.08),
      4,
    ),
  jersey: ({ neck, shoulder, waist }, colour, accent) =>
    shape(`M ${-shoulder + 22} 470 L ${waist + 4} 590 L ${waist} 690 L ${-waist - 10} 560 Z`, accent) +
    shape(`M ${-waist - 8} 590 L ${waist} 718 L ${waist} 742 L ${-waist - 4} 614 Z`, accent) +
    line('M 0 262 L 0 938', edge(colour), 4) +
    shape('M 66 374 L 92 374 L 104 394 L 92 414 L 66 414 L 54 394 Z', accent) +
    line('M 70 384 L 79 404 L 88 384', colour, 5) +
    pair(
      drawn(
        `M ${neck - 2} 142 C ${neck + 22} 180 ${neck + 28} 206 ${neck + 26} 236 L 12 316 L 0 268 C ${neck * 0.6} 240 ${neck - 6} 200 ${neck - 2} 142 Z`,
        colour,
      ) + line(`M ${neck + 12} 178 C ${neck + 18} 206 ${neck + 16} 222 ${neck + 12} 236 L 20 296`, accent, 6),
    ),
  sweater: ({ neck, waist }, colour, accent) =>
    pair(
      drawn(
        `M ${neck} 176 C ${neck + 14} 198 ${neck + 18} 212 ${neck + 18} 228 L ${neck * 0.7} 284 L 0 250 C ${neck * 0.5} 240 ${neck - 2} 206 ${neck} 176 Z`,
        accent,
      ),
    ) +
    line(`M ${-neck - 24} 222 L 0 336 L ${neck + 24} 222`, edge(colour), 15) +
    line(`M ${-neck - 24} 222 L 0 336 L ${neck + 24} 222`, mix(colour, '#ffffff', 0.15), 8) +
    [-60, -20, 20, 60].map(x => line(`M ${x} 880 L ${x} 926`, shade(colour), 4)).join('') +
    line(`M ${-waist} 868 C ${-waist * 0.4} 878 ${waist * 0.4} 878 ${waist} 868`, shade(colour), 4),
  blouse: ({ neck }, colour, accent) =>
    line('M 0 330 L 0 934', shade(colour, 0.3), 4) +
    buttons(colour, 430, 0) +
    collar(neck, colour) +
    pair(
      drawn('M 2 282 C 30 250 66 258 62 286 C 60 314 24 308 2 290 Z', accent, 4) +
        drawn('M 4 292 L 30 372 L 10 362 Z', accent, 4),
    ),
  dress: ({ neck, waist }, colour, accent) =>
    line(`M ${-neck - 20} 212 C ${-neck} 306 ${neck} 306 ${neck + 20} 212`, mix(colour, '#ffffff', 0.4), 9) +
    drawn(
      `M ${-waist - 1} 650 C ${-waist * 0.4} 664 ${waist * 0.4} 664 ${waist + 1} 650 L ${waist + 2} 684 C ${waist * 0.4} 698 ${-waist * 0.4} 698 ${-waist - 2} 684 Z`,
      accent,
    ),
  armour: ({ neck, shoulder, waist }, colour, accent) =>
    drawn(
      symmetric(
        `0 276, ${neck * 0.8} 276, ${neck + 30} 244, ${neck + 40} 236, ${shoulder - 60} 270, ${shoulder - 40} 330, ${shoulder - 44} 400, ${shoulder - 50} 500, ${waist * 0.7} 560, 0 600`,
      ),
      mix(colour, '#ffffff', 0.1),
    ) +
    pair(
      line(
        `M 0 330 C 40 330 ${shoulder - 110} 330 ${shoulder - 74} 300 M 0 566 C 60 540 ${waist - 20} 520 ${shoulder - 70} 470`,
        accent,
        8,
      ),
    ) +
    drawn('M 0 372 C 26 410 40 430 30 462 C 22 486 -22 486 -30 462 C -38 436 -12 424 0 372 Z', accent) +
    drawn(`M ${-waist - 4} 690 L ${waist + 4} 690 L ${waist + 8} 742 L ${-waist - 8} 742 Z`, '#5a2a2a') +
    drawn('M -30 684 L 30 684 L 36 716 L 0 756 L -36 716 Z', accent),
} satisfies Record<string, Top>;

const skirt = ({ hip, waist }: Build, colour: string): Drawing =>
  drawn(
    symmetric(
      `0 660, ${waist * 0.5} 660, ${waist} 664, ${waist} 680, ${waist + 40} 860, ${hip + 60} 1100, ${hip + 84} 1340, ${hip} 1366, 80 1372, 0 1372`,
    ),
    colour,
  ) +
  pair(
    line(`M ${waist * 0.5} 760 C ${hip * 0.6} 960 ${hip * 0.7} 1160 ${hip * 0.72} 1350`, shade(colour), 6),
  );

const loose: Partial<Record<Outfit['top'], number>> = { hoodie: 16, jersey: 14, sweater: 10, open: 6 };

export const onBody = (build: Build, { colour, accent, top, over }: Outfit): Drawing => {
  const { shoulder, waist } = build;
  const round = loose[top] ?? 0;
  const side = `M ${shoulder - 30} 390 C ${waist + round} 520 ${waist - 8 + round} 640 ${waist - 4 + round} 930 L ${waist - 50} 932 C ${waist - 60} 700 ${waist - 30} 520 ${shoulder - 30} 390 Z`;
  const folds = `M ${shoulder - 44} 404 C ${shoulder - 70} 420 ${shoulder - 90} 426 ${shoulder - 112} 424 M ${shoulder - 46} 424 C ${shoulder - 62} 446 ${shoulder - 76} 456 ${shoulder - 92} 460`;
  return (
    drawn(trunk(build, round), colour) +
    shape(side, shade(colour)) +
    pair(line(folds, shade(colour), 5)) +
    (top === 'dress' ? skirt(build, colour) : '') +
    tops[top](build, colour, accent) +
    (over ? coverings[over.kind].front(build, over) : '')
  );
};

/** The same clothes seen from behind. */
export const backOf = (build: Build, { colour, top, over }: Outfit): Drawing => {
  const { shoulder, waist, hip, neck } = build;
  const cloth = over && over.kind !== 'apron' ? over.colour : colour;
  const spine = line('M 0 330 C 6 500 -4 640 0 900', shade(cloth), 5);
  const nape = drawn(
    `M ${-neck - 8} 170 C ${-neck * 0.4} 196 ${neck * 0.4} 196 ${neck + 8} 170 L ${neck + 30} 228 C ${neck * 0.5} 252 ${-neck * 0.5} 252 ${-neck - 30} 228 Z`,
    cloth,
  );
  const long = over && coverings[over.kind].long;
  const tails = long
    ? drawn(
        symmetric(
          `0 660, ${waist * 0.5} 660, ${waist} 664, ${waist + 8} 690, ${hip + 20} 860, ${hip + 40} 1100, ${hip + long} 1480, ${hip} 1496, 60 1500, 0 1496`,
        ),
        cloth,
      ) + line('M 0 800 L 0 1490', shade(cloth, 0.4), 5)
    : '';
  const cape =
    over?.kind === 'cloak'
      ? drawn(
          symmetric(
            `0 210, 60 210, ${shoulder - 20} 220, ${shoulder + 44} 330, ${shoulder + 84} 700, ${shoulder + 110} 1200, ${shoulder + 190} 1800, ${shoulder + 40} 1940, ${shoulder * 0.6} 1830, 0 1930`,
          ),
          cloth,
        ) +
        pair(
          line(
            `M ${neck + 20} 300 C ${shoulder * 0.6} 800 ${shoulder * 0.7} 1300 ${shoulder * 0.9} 1800`,
            shade(cloth),
            8,
          ),
        )
      : '';
  return (
    drawn(trunk(build, loose[top] ?? 0), cloth) +
    spine +
    (top === 'dress' ? skirt(build, colour) : '') +
    tails +
    cape +
    nape
  );
};

export const behind = (build: Build, { over }: Outfit): Drawing =>
  over ? coverings[over.kind].behind(build, over) : '';

/** What lies on the shoulders above the arms. */
export const onShoulders = (build: Build, { over }: Outfit): Drawing =>
  over ? coverings[over.kind].above(build, over) : '';

export const sleeve = ({ top, colour, accent, over }: Outfit): Sleeve => {
  if (over && coverings[over.kind].sleeves) return { colour: over.colour, loose: 24, length: 0.95 };
  if (top === 'tee' || top === 'dress') return { colour, loose: 16, length: 0 };
  if (top === 'hoodie') return { colour, loose: 28, length: 0.86, cuff: mix(colour, '#ffffff', 0.12) };
  if (top === 'jersey') return { colour, loose: 24, length: 0.94, cuff: accent };
  if (top === 'armour') return { colour: '#33222e', loose: 12, length: 0.95, cuff: accent };
  return { colour, loose: 14, length: 0.95 };
};

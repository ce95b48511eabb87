/** What people wear on the trunk: necklines, fronts and hems, drawn on the cloth. */
import { type Build, flank, mirrored } from '#art/kit/figure/body';
import {
  drawn,
  edge,
  fold,
  line,
  mix,
  oval,
  type Point,
  pair,
  points,
  shade,
  shape,
  symmetric,
  through,
} from '#art/kit/figure/draw';
import type { Drawing } from '#art/picture';

type Top = (build: Build, colour: string, accent: string) => Drawing;

const collar = ({ neck }: Build, colour: string): Drawing =>
  pair(
    drawn(
      `M ${neck - 1} 158 C ${neck + 16} 182 ${neck + 26} 206 ${neck + 30} 230 L ${neck * 0.7 + 10} 300 L 0 250 C ${neck * 0.5} 238 ${neck - 2} 200 ${neck - 1} 158 Z`,
      colour,
    ),
  ) +
  shape(
    `M ${neck * 0.2} 256 L ${neck * 0.72 + 9} 294 L ${neck + 26} 232 C ${neck + 24} 216 ${neck + 18} 200 ${neck + 10} 186 C ${neck + 12} 222 ${neck * 0.7} 246 ${neck * 0.2} 256 Z`,
    shade(colour),
  );

const buttons = (colour: string, from: number, to: number): Drawing => {
  const rows = Math.floor((to - from) / 84) + 1;
  return Array.from({ length: rows }, (_, row) =>
    shape(oval(11, from + row * 84, 6, 6), shade(colour, 0.55)),
  ).join('');
};

const placket = (colour: string, from: number, to: number): Drawing =>
  line(`M -6 ${from} C -2 ${from + 200} -2 ${to - 200} -6 ${to}`, shade(colour, 0.3), 4) +
  buttons(colour, from + 90, to - 30);

/** A ribbed band that gathers the cloth at the hips. */
const ribs = (build: Build, loose: number, colour: string): Drawing => {
  const { hip } = build;
  const right: Point[] = points(`${hip + loose + 3} 856, ${hip + loose - 4} 880, ${hip - 2} 912`);
  const low: Point[] = [
    [hip * 0.4, 924],
    [-hip * 0.4, 924],
  ];
  const high: Point[] = [
    [-hip * 0.4, 870],
    [hip * 0.4, 870],
  ];
  return (
    drawn(
      `${through(right)} ${through(low, 'L')} ${through(mirrored(right), 'L')} ${through(high, 'L')} Z`,
      colour,
    ) +
    line(
      [-0.8, -0.6, -0.4, -0.2, 0, 0.2, 0.4, 0.6, 0.8]
        .map(
          share =>
            `M ${hip * share} ${880 - Math.abs(share) * 8} L ${hip * share} ${910 - Math.abs(share) * 6}`,
        )
        .join(' '),
      shade(colour),
      4,
    )
  );
};

/** Tucked into the trousers, with a belt. */
const belt = ({ hip }: Build, colour: string): Drawing => {
  const [high, low] = [hip - 6, hip];
  return (
    drawn(
      `M ${-high} 838 C ${-high * 0.4} 852 ${high * 0.4} 852 ${high} 838 L ${low + 1} 876 C ${low * 0.4} 892 ${-low * 0.4} 892 ${-low - 1} 876 Z`,
      colour,
    ) + drawn('M -17 846 L 17 846 L 17 886 L -17 886 Z', '#e3c67a', 4)
  );
};

/** A drop of light on a chain. */
const pendant = (neck: number, colour: string): Drawing =>
  line(`M ${-neck - 10} 236 C ${-neck} 320 -14 372 0 392 C 14 372 ${neck} 320 ${neck + 10} 236`, colour, 4) +
  drawn('M 0 386 C 16 408 24 420 18 436 C 12 448 -12 448 -18 436 C -24 420 -16 408 0 386 Z', colour, 4) +
  shape(oval(-5, 424, 4, 7), '#ffffff', 'fill-opacity="0.8"');

const roundNeck = (neck: number, colour: string): Drawing => {
  const hem = `M ${-neck - 4} 199 C ${-neck} 236 ${-neck * 0.6} 256 0 256 C ${neck * 0.6} 256 ${neck} 236 ${neck + 4} 199`;
  return line(hem, edge(colour), 21) + line(hem, mix(colour, '#ffffff', 0.2), 12);
};

const tie = (colour: string): Drawing =>
  drawn('M -12 262 L 12 262 L 8 296 L 25 560 L 0 594 L -25 560 L -8 296 Z', colour, 4) +
  shape('M 2 298 L 8 296 L 25 560 L 0 592 Z', shade(colour)) +
  line('M -9 294 C -2 300 4 300 9 294', shade(colour, 0.4), 4);

export const tops = {
  tee: ({ neck }, colour) => roundNeck(neck, colour),
  shirt: (build, colour, accent) =>
    placket(colour, 300, 840) + tie(accent) + collar(build, colour) + belt(build, '#4a3632'),
  open: (build, colour) => placket(colour, 300, 930) + collar(build, colour),
  turtleneck: (build, colour, accent) => {
    const { neck } = build;
    return (
      drawn(
        `M ${-neck - 3} 146 C ${-neck * 0.4} 172 ${neck * 0.4} 172 ${neck + 3} 146 C ${neck + 4} 180 ${neck + 10} 206 ${neck + 22} 224 C ${neck * 0.6} 272 ${-neck * 0.6} 272 ${-neck - 22} 224 C ${-neck - 10} 206 ${-neck - 4} 180 ${-neck - 3} 146 Z`,
        colour,
      ) +
      shape(
        `M ${neck * 0.1} 168 C ${neck * 0.6} 166 ${neck} 156 ${neck + 2} 150 C ${neck + 4} 180 ${neck + 10} 206 ${neck + 20} 224 C ${neck * 0.8} 244 ${neck * 0.5} 254 ${neck * 0.3} 256 C ${neck * 0.6} 214 ${neck * 0.5} 190 ${neck * 0.1} 168 Z`,
        shade(colour),
      ) +
      line(`M ${-neck - 6} 188 C ${-neck * 0.4} 212 ${neck * 0.4} 212 ${neck + 6} 188`, shade(colour), 4) +
      (accent === colour ? '' : pendant(neck, accent))
    );
  },
  hoodie: (build, colour, accent) => {
    const { neck, waist } = build;
    const light = mix(colour, '#ffffff', 0.14);
    return (
      ribs(build, 12, shade(colour, 0.08)) +
      drawn(
        `M ${-waist * 0.5} 686 C ${-waist * 0.2} 692 ${waist * 0.2} 692 ${waist * 0.5} 686 C ${waist * 0.7} 740 ${waist} 776 ${waist + 4} 842 C ${waist * 0.4} 856 ${-waist * 0.4} 856 ${-waist - 4} 842 C ${-waist} 776 ${-waist * 0.7} 740 ${-waist * 0.5} 686 Z`,
        mix(colour, '#ffffff', 0.08),
        4,
      ) +
      pair(
        drawn(
          `M ${neck - 8} 158 C ${neck + 30} 156 ${neck + 78} 190 ${neck + 84} 232 C ${neck + 86} 266 ${neck + 40} 296 0 332 C 4 306 4 286 0 262 C ${neck * 0.6} 244 ${neck - 6} 214 ${neck - 8} 158 Z`,
          light,
        ) + shape(fold([neck + 8, 184], [8, 300], 22, 5), shade(light)),
      ) +
      shape(
        `M ${neck + 82} 226 C ${neck + 86} 266 ${neck + 40} 296 2 330 L 2 312 C ${neck + 10} 276 ${neck + 56} 262 ${neck + 82} 226 Z`,
        shade(light),
      ) +
      pair(
        line('M 22 316 C 27 356 20 398 28 446', edge(accent), 13) +
          line('M 22 316 C 27 356 20 398 28 446', accent, 7) +
          line('M 28 440 L 29 456', edge(accent), 10),
      )
    );
  },
  jersey: (build, colour, accent) => {
    const { neck } = build;
    const [, , chest, , waist] = flank(build, 14);
    const [wide, slim] = [chest?.[0] ?? 0, waist?.[0] ?? 0];
    return (
      shape(`M ${-wide + 2} 492 L ${slim + 1} 622 L ${slim} 706 L ${-wide + 8} 574 Z`, accent) +
      shape(`M ${-wide + 9} 604 L ${slim} 736 L ${slim + 3} 758 L ${-slim} 628 Z`, accent) +
      ribs(build, 12, accent) +
      line('M 0 262 C 5 480 5 700 0 884', edge(colour), 4) +
      shape('M 66 384 L 92 384 L 104 404 L 92 424 L 66 424 L 54 404 Z', accent) +
      line('M 70 394 L 79 414 L 88 394', colour, 5) +
      pair(
        drawn(
          `M ${neck - 2} 136 C ${neck + 20} 172 ${neck + 30} 204 ${neck + 32} 234 L 12 318 L 0 268 C ${neck * 0.6} 240 ${neck - 6} 196 ${neck - 2} 136 Z`,
          colour,
        ) +
          line(`M ${neck + 12} 174 C ${neck + 19} 202 ${neck + 20} 218 ${neck + 18} 234 L 20 298`, accent, 7),
      )
    );
  },
  sweater: (build, colour, accent) => {
    const { neck } = build;
    const neckline = `M ${-neck - 26} 226 L 0 344 L ${neck + 26} 226`;
    return (
      ribs(build, 8, shade(colour, 0.06)) +
      shape(`M ${-neck - 20} 226 L 0 330 L ${neck + 20} 226 L 0 236 Z`, accent) +
      line(neckline, edge(colour), 19) +
      line(neckline, mix(colour, '#ffffff', 0.14), 11) +
      collar(build, accent)
    );
  },
  blouse: (build, colour, accent) =>
    placket(colour, 320, 840) +
    belt(build, '#5a3c46') +
    collar(build, colour) +
    pair(
      drawn('M 4 290 C 20 330 34 372 40 404 L 24 396 L 14 408 C 10 370 6 330 0 296 Z', accent, 4) +
        drawn('M 2 282 C 32 246 74 254 68 286 C 64 318 24 312 2 292 Z', accent, 4),
    ) +
    drawn('M -11 276 L 11 276 L 10 300 L -10 300 Z', accent, 4),
  dress: ({ neck, waist }, colour, accent) =>
    roundNeck(neck, colour) +
    drawn(
      `M ${-waist - 1} 640 C ${-waist * 0.4} 656 ${waist * 0.4} 656 ${waist + 1} 640 L ${waist + 3} 676 C ${waist * 0.4} 692 ${-waist * 0.4} 692 ${-waist - 3} 676 Z`,
      accent,
    ),
  armour: (build, colour, accent) => {
    const { neck, waist } = build;
    const chest = build.shoulder - build.arm * 0.92;
    return (
      drawn(
        symmetric(
          `0 272, ${neck * 0.8} 272, ${neck + 24} 246, ${neck + 40} 240, ${chest - 26} 270, ${chest - 10} 320, ${chest - 4} 400, ${chest - 8} 500, ${waist * 0.7} 560, 0 604`,
        ),
        mix(colour, '#ffffff', 0.12),
      ) +
      shape(
        `M ${chest - 30} 300 C ${chest - 4} 380 ${chest - 8} 500 ${waist * 0.7} 552 C ${waist * 0.4} 580 20 592 4 600 C 60 540 ${chest - 50} 460 ${chest - 30} 300 Z`,
        colour,
      ) +
      pair(
        line(
          `M 6 330 C 40 328 ${chest - 70} 326 ${chest - 36} 300 M 0 570 C 60 544 ${chest - 50} 500 ${chest - 26} 430`,
          accent,
          8,
        ),
      ) +
      drawn('M 0 372 C 26 410 40 430 30 462 C 22 486 -22 486 -30 462 C -38 436 -12 424 0 372 Z', accent) +
      shape(oval(-9, 448, 6, 10), '#ffffff', 'fill-opacity="0.7"') +
      drawn(
        `M ${-waist - 5} 676 C ${-waist * 0.4} 692 ${waist * 0.4} 692 ${waist + 5} 676 L ${waist + 10} 726 C ${waist * 0.4} 744 ${-waist * 0.4} 744 ${-waist - 10} 726 Z`,
        '#5a2a2a',
      ) +
      drawn('M -30 680 L 30 680 L 36 716 L 0 756 L -36 716 Z', accent)
    );
  },
} satisfies Record<string, Top>;

/** The same from behind, where there is something to see. */
export const backs: Partial<Record<keyof typeof tops, Top>> = {
  hoodie: (build, colour) => {
    const { neck } = build;
    const light = mix(colour, '#ffffff', 0.14);
    const hood = `M ${-neck - 58} 216 C ${-neck - 20} 176 ${neck + 20} 176 ${neck + 58} 216 C ${neck + 70} 290 ${neck * 0.6} 372 0 384 C ${-neck * 0.6} 372 ${-neck - 70} 290 ${-neck - 58} 216 Z`;
    return (
      ribs(build, 12, shade(colour, 0.08)) +
      drawn(hood, light) +
      shape(fold([-neck - 40, 236], [neck + 40, 236], 50, 9) + fold([4, 290], [0, 380], 8, 6), shade(light))
    );
  },
  jersey: (build, _, accent) => ribs(build, 12, accent),
  sweater: (build, colour) => ribs(build, 8, shade(colour, 0.06)),
};

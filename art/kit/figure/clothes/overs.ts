/** What is worn over the clothes: coats, cloaks, aprons, jackets. */
import { type Build, contour, flank } from '#art/kit/figure/body';
import {
  drawn,
  edge,
  flip,
  fold,
  line,
  mix,
  oval,
  type Point,
  pair,
  points,
  shade,
  shape,
  shift,
  through,
} from '#art/kit/figure/draw';
import type { Drawing } from '#art/picture';
import { cloakAbove, cloakBehind, drapedAbove, drapedBehind } from './cloaks';

export interface Over {
  kind: keyof typeof coverings;
  colour: string;
  lining: string;
  /** Piping, buttons, clasps. */
  trim?: string;
}

interface Covering {
  /** Hangs behind the legs. */
  behind: (build: Build, over: Over) => Drawing;
  front: (build: Build, over: Over) => Drawing;
  /** Lies over the arms, unless they have something to do. */
  above: (build: Build, over: Over, busy: [boolean, boolean]) => Drawing;
  sleeves: boolean;
  /** How wide its tails swing out; 0 when it ends at the hips. */
  long: number;
}

const nothing = (): Drawing => '';

/** Both sides of an open coat that ends at `end`; its edges are `open` away from the middle. */
const panels = (build: Build, { colour }: Over, end: number, open: number): Drawing => {
  const { waist, hip, neck } = build;
  const isLong = end > 1000;
  const swing = hip + 30 + (end - 900) * 0.075;
  const outer: Point[] = [
    [neck + 2, 170],
    ...contour(build, 2, 15).slice(0, isLong ? -1 : undefined),
    ...(isLong ? ([[hip + 34, 1060]] as Point[]) : []),
    [swing, end],
  ];
  const inner: Point[] = isLong
    ? points(
        `${open + 30} ${end + 14}, ${open + 22} 1100, ${open + 4} 820, ${open} 640, ${neck + 14} 380, ${neck + 2} 170`,
      )
    : points(
        `${open + 50} ${end + 12}, ${open + 50} ${end + 12}, ${open + 14} ${end - 50}, ${open} 640, ${neck + 14} 380, ${neck + 2} 170`,
      );
  const cloth = `${through(outer)} ${through(inner, 'L')} Z`;
  const pocket = `M ${open + 34} 868 L ${hip - 8} 850 L ${hip - 6} 872 L ${open + 36} 890 Z`;
  const dark = shade(colour);
  const side = flank(build, 15);
  const shadow = `${through([...side.slice(0, -1), [swing, end]])} ${through(
    points(
      `${swing - 46} ${end + 4}, ${hip - 12} 960, ${waist * 0.5 + open * 0.5} 706, ${waist * 0.5 + open * 0.5} 706, ${waist - 8} 650, ${(side[1]?.[0] ?? 0) * 0.84} 460`,
    ),
    'L',
  )} Z`;
  const right = drawn(cloth, colour) + shape(shadow, dark);
  const left =
    drawn(cloth, colour) +
    shape(
      fold([waist + 12, 640], [waist * 0.4 + open * 0.6, 676], -10, 6) +
        (isLong
          ? fold([waist - 6, 740], [hip + 10, end], -16, 12)
          : fold([waist, 760], [hip - 20, end], -8, 7)),
      dark,
    );
  return flip(left) + right + pair(drawn(pocket, colour, 4));
};

const lapels = ({ neck }: Build, { colour, lining }: Over, open: number, low: number): Drawing => {
  const cloth = `M ${neck - 1} 156 C ${neck + 26} 180 ${neck + 44} 208 ${neck + 50} 238 L ${neck + 66} 322 L ${neck + 36} 338 L ${neck + 50} 370 L ${open + 2} ${low} C ${open - 6} 480 ${neck - 6} 300 ${neck - 1} 156 Z`;
  return pair(shift(shape(cloth, shade(colour)), 9, 12) + drawn(cloth, mix(colour, lining, 0.14)));
};

const tails = ({ hip, waist }: Build, { lining }: Over): Drawing =>
  drawn(
    `M ${-waist} 700 L ${waist} 700 L ${hip} 900 L ${hip + 50} 1470 L ${-hip - 50} 1470 L ${-hip} 900 Z`,
    shade(lining, 0.3),
  );

export const coverings = {
  /** A doctor's coat: pen, badge and stethoscope. */
  doctor: {
    behind: tails,
    front: (build, over) => {
      const n = build.neck;
      const tube = `M ${-n - 34} 208 C ${-n - 44} 330 -84 440 -38 486 M ${n + 34} 208 C ${n + 50} 320 96 420 82 500`;
      return (
        panels(build, over, 1480, 46) +
        lapels(build, over, 46, 610) +
        line(tube, '#1f2a30', 14) +
        line(tube, over.trim ?? over.lining, 7) +
        drawn(oval(81, 516, 19, 19), '#d9e3e8') +
        drawn(oval(81, 516, 9, 9), '#9fb1ba', 3) +
        drawn('M -136 470 L -80 464 L -76 536 L -132 542 Z', over.colour, 4) +
        line('M -114 478 L -116 452 M -100 476 L -102 448', over.trim ?? over.lining, 7)
      );
    },
    above: nothing,
    sleeves: true,
    long: 74,
  },
  coat: {
    behind: tails,
    front: (build, over) => panels(build, over, 1480, 40) + lapels(build, over, 40, 620),
    above: nothing,
    sleeves: true,
    long: 74,
  },
  /** The bureau's long coat: closed, high collar, silver buttons. */
  uniform: {
    behind: tails,
    front: (build, over) => {
      const { neck, waist } = build;
      const trim = over.trim ?? over.lining;
      return (
        panels(build, over, 1500, 2) +
        drawn(
          `M ${-neck - 40} 222 L ${-neck} 250 L 60 560 L 50 690 L -4 690 L -6 560 Z`,
          mix(over.colour, '#93a0c8', 0.1),
        ) +
        line(`M ${-neck - 36} 226 L ${-neck + 4} 254 L 58 560 L 48 940 L 62 1480`, trim, 4) +
        [340, 430, 520, 610]
          .map(y => pair(shape(oval(78, y, 9, 9), trim) + shape(oval(75, y - 3, 3, 3), '#ffffff')))
          .join('') +
        drawn(
          `M ${-waist - 18} 666 C ${-waist * 0.4} 684 ${waist * 0.4} 684 ${waist + 18} 666 L ${waist + 22} 712 C ${waist * 0.4} 732 ${-waist * 0.4} 732 ${-waist - 22} 712 Z`,
          shade(over.colour, 0.3),
        ) +
        drawn('M -26 676 L 26 676 L 26 730 L -26 730 Z', trim) +
        pair(
          drawn(
            `M ${neck + 1} 116 C ${neck + 28} 148 ${neck + 46} 190 ${neck + 54} 234 L 20 292 L 2 250 C ${neck * 0.8} 230 ${neck} 180 ${neck + 1} 116 Z`,
            over.colour,
          ) +
            line(`M ${neck + 12} 144 C ${neck + 28} 174 ${neck + 36} 202 ${neck + 40} 228 L 22 276`, trim, 4),
        )
      );
    },
    above: nothing,
    sleeves: true,
    long: 78,
  },
  blazer: {
    behind: nothing,
    front: (build, over) =>
      panels(build, over, 950, 20) +
      lapels(build, over, 20, 620) +
      drawn(oval(30, 648, 9, 9), shade(over.colour, 0.4), 4),
    above: nothing,
    sleeves: true,
    long: 0,
  },
  apron: {
    behind: nothing,
    front: ({ waist, hip, neck }, { colour, lining }) =>
      pair(
        line(`M ${neck + 18} 206 L ${waist * 0.6} 420`, edge(colour), 24) +
          line(`M ${neck + 18} 206 L ${waist * 0.6} 420`, colour, 16),
      ) +
      drawn(
        `M ${-waist * 0.66} 410 C ${-waist * 0.3} 420 ${waist * 0.3} 420 ${waist * 0.66} 410 C ${waist * 0.66} 520 ${waist * 0.7} 600 ${waist + 8} 660 C ${hip + 12} 800 ${hip + 20} 1000 ${hip + 24} 1210 C ${hip * 0.5} 1230 ${-hip * 0.5} 1230 ${-hip - 24} 1210 C ${-hip - 20} 1000 ${-hip - 12} 800 ${-waist - 8} 660 C ${-waist * 0.7} 600 ${-waist * 0.66} 520 ${-waist * 0.66} 410 Z`,
        colour,
      ) +
      shape(
        `M ${waist * 0.62} 416 C ${waist * 0.62} 520 ${waist * 0.66} 600 ${waist + 4} 664 C ${hip + 8} 800 ${hip + 16} 1000 ${hip + 20} 1206 L ${hip - 24} 1216 C ${hip - 30} 1000 ${waist * 0.7} 800 ${waist * 0.1} 690 C ${waist * 0.5} 660 ${waist * 0.46} 560 ${waist * 0.62} 416 Z`,
        shade(colour, 0.14),
      ) +
      line(`M ${-waist - 6} 662 C ${-waist * 0.4} 680 ${waist * 0.4} 680 ${waist + 6} 662`, edge(colour), 4) +
      drawn(
        `M ${-hip * 0.52} 790 L ${hip * 0.52} 790 L ${hip * 0.48} 950 C ${hip * 0.2} 962 ${-hip * 0.2} 962 ${-hip * 0.48} 950 Z`,
        mix(colour, lining, 0.3),
        4,
      ),
    above: nothing,
    sleeves: false,
    long: 0,
  },
  /** A long coat worn like a cloak, its sleeves empty. */
  draped: { behind: drapedBehind, front: nothing, above: drapedAbove, sleeves: false, long: 96 },
  cloak: { behind: cloakBehind, front: nothing, above: cloakAbove, sleeves: false, long: 0 },
} satisfies Record<string, Covering>;

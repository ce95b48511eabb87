/** What is worn over the clothes: coats, cloaks, aprons, jackets. */
import type { Drawing } from '#art/picture';
import type { Build } from './body';
import { drawn, edge, line, mix, oval, pair, shade, shape, shift, symmetric } from './draw';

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
  /** Lies over the arms. */
  above: (build: Build, over: Over) => Drawing;
  sleeves: boolean;
  /** How wide its tails swing out; 0 when it ends at the hips. */
  long: number;
}

const nothing = (): Drawing => '';

/** One side of an open coat that ends at `end`; its edge is `open` away from the middle. */
const panel = (
  { shoulder, waist, hip, neck }: Build,
  { colour }: Over,
  end: number,
  open: number,
): Drawing => {
  const flare = hip + 34 + (end - 900) * 0.07;
  const cloth =
    `M ${neck + 4} 186 C ${neck + 40} 222 ${shoulder - 56} 230 ${shoulder - 22} 252 C ${shoulder - 12} 270 ${shoulder - 12} 360 ${shoulder - 16} 420 ` +
    `C ${waist + 26} 540 ${waist + 14} 620 ${waist + 16} 690 C ${hip + 24} 840 ${hip + 34} 1100 ${flare} ${end} ` +
    `C ${flare - 30} ${end + 16} ${open + 80} ${end + 22} ${open + 40} ${end + 10} C ${open + 22} 1000 ${open} 760 ${open} 640 C ${open} 500 ${neck + 10} 330 ${neck + 4} 186 Z`;
  const fold = `M ${waist - 16} 640 C ${hip - 16} 820 ${hip - 10} 1100 ${flare - 40} ${end} L ${flare - 2} ${end} C ${hip + 30} 1000 ${hip + 10} 800 ${waist + 14} 690 Z`;
  const pocket = `M ${open + 26} 800 L ${waist + 6} 786 L ${waist + 8} 806 L ${open + 28} 820 Z`;
  return drawn(cloth, colour) + shape(fold, shade(colour)) + drawn(pocket, colour, 4);
};

const lapel = ({ neck }: Build, { colour, lining }: Over, open: number, low: number): Drawing => {
  const cloth = `M ${neck} 164 C ${neck + 30} 190 ${neck + 44} 212 ${neck + 48} 240 L ${neck + 62} 322 L ${neck + 34} 340 L ${neck + 44} 370 L ${open + 2} ${low} C ${open - 6} 480 ${neck - 6} 300 ${neck} 164 Z`;
  return shift(shape(cloth, shade(colour)), 9, 12) + drawn(cloth, mix(colour, lining, 0.14));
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
      const tube = `M ${-n - 34} 214 C ${-n - 44} 330 -80 440 -34 486 M ${n + 34} 214 C ${n + 50} 320 92 420 78 500`;
      return (
        pair(panel(build, over, 1480, 46) + lapel(build, over, 46, 610)) +
        line(tube, '#1f2a30', 14) +
        line(tube, over.trim ?? over.lining, 7) +
        drawn(oval(77, 516, 19, 19), '#d9e3e8') +
        drawn(oval(77, 516, 9, 9), '#9fb1ba', 3) +
        drawn('M -122 470 L -66 464 L -62 536 L -118 542 Z', over.colour, 4) +
        line('M -100 478 L -102 452 M -86 476 L -88 448', over.trim ?? over.lining, 7)
      );
    },
    above: nothing,
    sleeves: true,
    long: 74,
  },
  coat: {
    behind: tails,
    front: (build, over) => pair(panel(build, over, 1480, 40) + lapel(build, over, 40, 620)),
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
        pair(panel(build, over, 1500, 2)) +
        drawn(
          `M ${-neck - 40} 226 L ${-neck} 250 L 60 560 L 50 690 L -4 690 L -6 560 Z`,
          mix(over.colour, '#93a0c8', 0.1),
        ) +
        line(`M ${-neck - 36} 230 L ${-neck + 4} 254 L 58 560 L 48 940 L 62 1480`, trim, 4) +
        [340, 430, 520, 610]
          .map(y => pair(shape(oval(78, y, 9, 9), trim) + shape(oval(75, y - 3, 3, 3), '#ffffff')))
          .join('') +
        drawn(
          `M ${-waist - 18} 676 C ${-waist * 0.4} 692 ${waist * 0.4} 692 ${waist + 18} 676 L ${waist + 20} 720 C ${waist * 0.4} 738 ${-waist * 0.4} 738 ${-waist - 20} 720 Z`,
          shade(over.colour, 0.3),
        ) +
        drawn('M -26 684 L 26 684 L 26 736 L -26 736 Z', trim) +
        pair(
          drawn(
            `M ${neck + 2} 118 C ${neck + 30} 150 ${neck + 44} 190 ${neck + 50} 236 L 20 292 L 2 250 C ${neck * 0.8} 230 ${neck} 180 ${neck + 2} 118 Z`,
            over.colour,
          ) +
            line(`M ${neck + 12} 146 C ${neck + 28} 176 ${neck + 34} 204 ${neck + 36} 230 L 22 276`, trim, 4),
        )
      );
    },
    above: nothing,
    sleeves: true,
    long: 78,
  },
  blazer: {
    behind: nothing,
    front: (build, over) => pair(panel(build, over, 960, 24) + lapel(build, over, 24, 620)),
    above: nothing,
    sleeves: true,
    long: 0,
  },
  apron: {
    behind: nothing,
    front: ({ waist, hip, neck }, { colour, lining }) =>
      pair(
        line(`M ${neck + 16} 210 L ${waist * 0.56} 420`, edge(colour), 24) +
          line(`M ${neck + 16} 210 L ${waist * 0.56} 420`, colour, 16),
      ) +
      drawn(
        `M ${-waist * 0.62} 410 L ${waist * 0.62} 410 L ${waist * 0.72} 640 L ${hip + 10} 690 L ${hip + 16} 1220 L ${-hip - 16} 1220 L ${-hip - 10} 690 L ${-waist * 0.72} 640 Z`,
        colour,
      ) +
      drawn(
        `M ${-hip * 0.5} 780 L ${hip * 0.5} 780 L ${hip * 0.46} 940 L ${-hip * 0.46} 940 Z`,
        mix(colour, lining, 0.3),
        4,
      ),
    above: nothing,
    sleeves: false,
    long: 0,
  },
  /** A long coat worn like a cloak, its sleeves empty. */
  draped: {
    behind: ({ shoulder: s }, { lining }) =>
      drawn(
        symmetric(
          `0 180, ${s * 0.5} 180, ${s + 10} 210, ${s + 30} 300, ${s + 50} 700, ${s + 70} 1100, ${s + 90} 1480, ${s} 1500, 100 1510, 0 1500`,
        ),
        lining,
      ),
    front: nothing,
    above: ({ shoulder: s, neck }, { colour, lining, trim = '#f3b93f' }) =>
      pair(
        drawn(
          `M ${neck + 6} 186 C ${neck + 50} 214 ${s - 30} 216 ${s + 20} 250 C ${s + 50} 290 ${s + 50} 420 ${s + 60} 640 C ${s + 74} 900 ${s + 84} 1200 ${s + 96} 1500 ` +
            `C ${s + 60} 1520 ${s} 1520 ${s - 50} 1508 C ${s - 40} 1100 ${s - 50} 760 ${s - 66} 560 C ${s - 80} 440 ${neck + 30} 330 ${neck + 6} 186 Z`,
          colour,
        ) +
          shape(
            `M ${s + 14} 330 C ${s + 30} 700 ${s + 40} 1100 ${s + 50} 1510 L ${s + 92} 1502 C ${s + 80} 1100 ${s + 60} 700 ${s + 48} 380 Z`,
            shade(colour),
          ) +
          drawn(
            `M ${s - 34} 318 C ${s - 52} 460 ${s - 30} 660 ${s - 36} 862 C ${s - 16} 874 ${s + 14} 874 ${s + 34} 860 C ${s + 44} 660 ${s + 40} 440 ${s + 10} 320`,
            colour,
            4,
          ) +
          shape(
            `M ${s + 6} 380 C ${s + 22} 560 ${s + 16} 720 ${s + 6} 866 L ${s + 33} 858 C ${s + 42} 660 ${s + 38} 460 ${s + 12} 340 Z`,
            shade(colour),
          ) +
          line(
            `M ${s - 36} 560 C ${s - 20} 580 ${s - 4} 586 ${s + 10} 584 M ${s - 34} 600 C ${s - 22} 612 ${s - 12} 616 ${s - 2} 616`,
            shade(colour),
            5,
          ) +
          line(`M ${s - 33} 820 C ${s - 14} 832 ${s + 14} 832 ${s + 35} 818`, trim, 7) +
          shift(
            shape(
              `M ${neck + 74} 244 L ${s - 36} 330 L ${s - 78} 356 L ${s - 62} 390 L ${s - 66} 600 Z`,
              shade(colour),
            ),
            10,
            12,
          ) +
          drawn(
            `M ${neck + 2} 160 C ${neck + 44} 184 ${neck + 66} 210 ${neck + 74} 244 L ${s - 36} 330 L ${s - 78} 356 L ${s - 62} 390 L ${s - 66} 600 C ${s - 96} 440 ${neck + 4} 320 ${neck + 2} 160 Z`,
            mix(colour, lining, 0.4),
          ) +
          line(`M ${neck + 64} 250 L ${s - 44} 326 L ${s - 86} 352`, trim, 5),
      ),
    sleeves: false,
    long: 96,
  },
  cloak: {
    behind: ({ shoulder: s }, { lining }) =>
      drawn(
        symmetric(
          `0 150, ${s * 0.5} 150, ${s + 10} 200, ${s + 40} 300, ${s + 90} 700, ${s + 130} 1300, ${s + 190} 1800, ${s + 90} 1800, ${s + 40} 1880, ${s + 30} 1960, ${s - 40} 1860, ${s * 0.5} 1840, 90 1960, 60 1860, 30 1840, 0 1900`,
        ),
        lining,
      ),
    front: nothing,
    above: ({ shoulder, neck }, { colour, lining, trim = '#f3b93f' }) => {
      const inner = `${shoulder + 60} 1660 C ${shoulder + 40} 1200 ${shoulder + 6} 700 ${shoulder - 40} 430 C ${shoulder - 84} 352 60 334 0 318`;
      const cloth = `M ${neck + 26} 200 C ${shoulder - 40} 214 ${shoulder + 44} 250 ${shoulder + 52} 340 C ${shoulder + 84} 700 ${shoulder + 110} 1200 ${shoulder + 150} 1700 L ${inner} C 16 290 ${neck} 250 ${neck + 26} 200 Z`;
      const collar = `M ${neck + 14} 96 C ${neck + 66} 116 ${neck + 92} 160 ${neck + 96} 222 C ${neck + 80} 270 40 310 0 322 C 14 280 ${neck + 6} 230 ${neck + 4} 176 C ${neck + 4} 140 ${neck + 8} 118 ${neck + 14} 96 Z`;
      return (
        pair(
          drawn(cloth, colour) +
            shape(
              `M ${shoulder + 30} 420 C ${shoulder + 54} 800 ${shoulder + 76} 1200 ${shoulder + 116} 1680 L ${shoulder + 146} 1694 C ${shoulder + 106} 1200 ${shoulder + 80} 700 ${shoulder + 50} 380 Z`,
              shade(colour),
            ) +
            line(
              `M ${neck + 104} 262 C ${shoulder - 20} 290 ${shoulder + 4} 330 ${shoulder + 10} 400`,
              shade(colour),
              6,
            ) +
            line(`M ${inner}`, edge(colour), 15) +
            line(`M ${inner}`, trim, 8) +
            drawn(collar, mix(colour, lining, 0.35)) +
            line(
              `M ${neck + 20} 106 C ${neck + 62} 126 ${neck + 84} 164 ${neck + 88} 218 C ${neck + 70} 262 40 298 8 312`,
              trim,
              7,
            ),
        ) +
        drawn(oval(0, 322, 27, 27), trim) +
        drawn(oval(0, 322, 15, 15), '#e8402c', 3) +
        shape(oval(-5, 316, 4, 4), '#ffffff')
      );
    },
    sleeves: false,
    long: 0,
  },
} satisfies Record<string, Covering>;

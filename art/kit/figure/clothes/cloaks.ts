/** What hangs from the shoulders with the arms free below it: a hero's cloak, a coat with empty sleeves. */
import { type Build, slope } from '#art/kit/figure/body';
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
  symmetric,
  through,
} from '#art/kit/figure/draw';
import type { Drawing } from '#art/picture';
import type { Over } from './overs';

/** The inside of a cloak, behind the legs. */
export const cloakBehind = ({ shoulder: s }: Build, { lining }: Over): Drawing =>
  drawn(
    symmetric(
      `0 150, ${s * 0.5} 150, ${s + 2} 210, ${s + 24} 320, ${s + 70} 700, ${s + 100} 1300, ${s + 170} 1712, ${s + 90} 1712, ${s + 40} 1780, ${s + 30} 1850, ${s - 40} 1760, ${s * 0.5} 1740, 90 1850, 60 1760, 30 1740, 0 1800`,
    ),
    lining,
  ) +
  pair(
    shape(
      fold([s - 30, 700], [s + 60, 1740], -30, 20) + fold([s * 0.4, 900], [s * 0.5, 1731], -16, 14),
      mix(lining, '#25101f', 0.35),
    ),
  );

const high = ({ neck }: Build, { colour, lining, trim = '#f3b93f' }: Over): Drawing =>
  pair(
    drawn(
      `M ${neck + 12} 92 C ${neck + 60} 112 ${neck + 92} 160 ${neck + 98} 226 C ${neck + 80} 272 40 310 0 322 C 14 280 ${neck + 6} 230 ${neck + 4} 176 C ${neck + 4} 140 ${neck + 6} 116 ${neck + 12} 92 Z`,
      mix(colour, lining, 0.35),
    ) +
      line(
        `M ${neck + 18} 104 C ${neck + 58} 126 ${neck + 84} 168 ${neck + 90} 222 C ${neck + 70} 262 40 298 8 312`,
        trim,
        7,
      ),
  ) +
  drawn(oval(0, 322, 27, 27), trim) +
  drawn(oval(0, 322, 15, 15), '#e8402c', 3) +
  shape(oval(-5, 316, 4, 4), '#ffffff');

/** One side of a cloak, from the clasp over the shoulder; thrown back when the arm below it has something to do. */
const cloakSide = (build: Build, { colour, trim = '#f3b93f' }: Over, isBusy: boolean): Drawing => {
  const s = build.shoulder;
  const top = slope(build, 12);
  const hem: Point[] = isBusy
    ? points(`${s + 8} 470, ${s + 8} 470, ${s - 26} 392, ${s - 84} 344, 0 322`)
    : points(
        `${s + 150} 1700, ${s + 150} 1700, ${s + 90} 1712, ${s + 44} 1680, ${s + 44} 1680, ${s + 10} 1100, ${s - 26} 640, ${s - 58} 430, ${s - 110} 350, 0 322`,
      );
  const outer: Point[] = isBusy
    ? [...top, [s + 2, 308], [s + 20, 390]]
    : [...top, [s + 12, 312], [s + 34, 460], [s + 66, 900], [s + 94, 1300]];
  const inner = hem.slice(isBusy ? 1 : 4);
  return (
    drawn(`${through([...outer, ...hem])} C 16 290 ${build.neck} 250 ${build.neck + 5} 180 Z`, colour) +
    shape(
      isBusy
        ? fold([s - 50, 290], [s + 6, 440], -14, 10)
        : fold([s - 6, 330], [s + 112, 1690], -34, 18) + fold([s - 34, 420], [s + 68, 1680], -30, 9),
      shade(colour),
    ) +
    line(through(inner), edge(colour), 15) +
    line(through(inner), trim, 8)
  );
};

export const cloakAbove = (build: Build, over: Over, [left, right]: [boolean, boolean]): Drawing =>
  flip(cloakSide(build, over, left)) + cloakSide(build, over, right) + high(build, over);

export const capeFromBehind = (build: Build, { colour }: Over): Drawing => {
  const { shoulder: s, neck } = build;
  return (
    drawn(
      symmetric(
        `0 206, 60 206, ${s - 16} 212, ${s + 26} 306, ${s + 66} 700, ${s + 100} 1200, ${s + 180} 1712, ${s + 40} 1840, ${s * 0.6} 1731, 0 1830`,
      ),
      colour,
    ) +
    pair(
      shape(
        fold([neck + 40, 270], [s * 0.9, 1731], -40, 18) + fold([s - 40, 300], [s + 110, 1712], -36, 14),
        shade(colour),
      ),
    ) +
    shape(fold([0, 300], [-8, 1780], 14, 12), shade(colour))
  );
};

/** The inside of a coat that hangs open. */
export const drapedBehind = ({ shoulder: s }: Build, { lining }: Over): Drawing =>
  drawn(
    symmetric(
      `0 176, ${s * 0.5} 176, ${s - 20} 206, ${s + 4} 300, ${s + 26} 700, ${s + 50} 1100, ${s + 70} 1480, ${s} 1500, 100 1510, 0 1500`,
    ),
    lining,
  );

/** Its front on one side, with the empty sleeve. */
export const drapedAbove = (build: Build, { colour, lining, trim = '#f3b93f' }: Over): Drawing => {
  const { shoulder: s, neck } = build;
  const outer: Point[] = [
    ...slope(build, 10),
    [s + 8, 306],
    [s + 30, 420],
    [s + 44, 640],
    [s + 60, 1000],
    [s + 76, 1500],
  ];
  const inner: Point[] = points(
    `${s - 66} 1510, ${s - 62} 1100, ${s - 72} 760, ${s - 86} 560, ${neck + 34} 380, ${neck + 4} 186`,
  );
  const sleeve: Point[] = points(`${s - 44} 330, ${s - 60} 470, ${s - 44} 660, ${s - 48} 856`);
  const back: Point[] = points(`${s + 20} 856, ${s + 34} 660, ${s + 28} 460, ${s + 4} 330`);
  return pair(
    drawn(`${through(outer)} ${through(inner, 'L')} Z`, colour) +
      shape(
        fold([s + 20, 520], [s + 66, 1500], -20, 16) + fold([s - 30, 900], [s - 6, 1500], -10, 9),
        shade(colour),
      ) +
      drawn(`${through(sleeve)} L ${s - 14} 868 ${through(back, 'L')}`, colour, 5) +
      shape(
        `${through(points(`${s + 8} 380, ${s + 12} 520, ${s + 8} 700, ${s + 2} 862`))} ${through(back.slice(0, 3), 'L')} Z`,
        shade(colour),
      ) +
      shape(
        fold([s - 50, 580], [s + 6, 604], 14, 6) + fold([s - 46, 640], [s - 4, 622], -8, 5),
        shade(colour),
      ) +
      line(`M ${s - 46} 818 C ${s - 24} 832 ${s + 2} 832 ${s + 22} 816`, trim, 7) +
      shift(
        shape(
          `M ${neck + 74} 244 L ${s - 46} 334 L ${s - 92} 360 L ${s - 76} 394 L ${s - 84} 600 Z`,
          shade(colour),
        ),
        10,
        12,
      ) +
      drawn(
        `M ${neck + 2} 154 C ${neck + 40} 176 ${neck + 66} 206 ${neck + 76} 242 L ${s - 44} 330 L ${s - 92} 356 L ${s - 76} 390 L ${s - 84} 600 C ${s - 112} 440 ${neck + 4} 320 ${neck + 2} 154 Z`,
        mix(colour, lining, 0.4),
      ) +
      line(`M ${neck + 66} 248 L ${s - 54} 326 L ${s - 100} 352`, trim, 5),
  );
};

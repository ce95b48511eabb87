/** What people wear, as parts in drawing order: behind the body, on it, and the sleeves. */
import type { Sleeve } from '#art/kit/figure/arms';
import { type Build, flank, mirrored, trunk } from '#art/kit/figure/body';
import {
  drawn,
  edge,
  fade,
  fold,
  line,
  lit,
  mix,
  oval,
  type Point,
  points,
  shade,
  shape,
  symmetric,
  through,
} from '#art/kit/figure/draw';
import { type Drawing, uid } from '#art/picture';
import type { Accessory } from './accessories';
import { capeFromBehind } from './cloaks';
import { coverings, type Over } from './overs';
import { backs, tops } from './tops';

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

const loose: Partial<Record<Outfit['top'], number>> = {
  hoodie: 16,
  jersey: 14,
  sweater: 10,
  open: 7,
  tee: 6,
};

/** The cloth on the trunk: the side away from the light lies in shadow, the waist throws folds into it. */
const cloth = (build: Build, colour: string, round: number): Drawing => {
  const { waist, hip, bust } = build;
  const side = flank(build, round);
  const chest = side[1]?.[0] ?? 0;
  const folds: Point[] = points(
    `${hip * 0.68} 908, ${hip * 0.74} 836, ${hip * 0.16} 808, ${hip * 0.16} 808, ${waist * 0.78 + round} 752, ${waist * 0.7 + round} 668, ${waist * 0.02} 628, ${waist * 0.02} 628, ${waist * 0.74 + round} 592, ${chest * 0.82} 470`,
  );
  const dark = shade(colour);
  const outline = trunk(build, round);
  const body = uid('trunk');
  return (
    // Half of the line lies below the cloth, like that of the arms.
    line(outline, edge(colour), 6.6) +
    fade(
      body,
      [0.02, mix(colour, '#3b1a55', 0.2)],
      [0.16, colour],
      [0.5, colour],
      [1, mix(colour, '#3b1a55', 0.22)],
    ) +
    shape(outline, `url(#${body})`) +
    shape(`${through(side)} ${through(folds, 'L')} Z`, dark) +
    shape(
      fold([-waist - round, 636], [-waist * 0.25, 662], 12, 6) +
        fold([-waist - round - 4, 700], [-waist * 0.4, 684], -10, 7) +
        fold([-waist - round, 590], [-waist * 0.5, 640], 8, 4) +
        fold([-chest, 372], [-chest * 0.46, 470], 14, 8) +
        fold([-chest, 352], [-chest * 0.6, 372], 8, 4) +
        fold([chest - 4, 372], [chest * 0.5, 462], -14, 8) +
        fold([chest - 4, 350], [chest * 0.62, 366], -8, 4) +
        (bust > 10
          ? fold([chest * 0.78, 470], [chest * 0.12, 476], 18, 5) +
            fold([-chest * 0.8, 470], [-chest * 0.16, 476], -18, 4)
          : ''),
      dark,
    ) +
    shape(
      fold([-chest * 0.86, 290], [-chest * 0.2, 268], -14, 4) +
        fold([-chest * 0.8, 470], [-waist * 0.86, 610], 6, 4),
      lit(colour),
    )
  );
};

const skirt = ({ hip, waist }: Build, colour: string): Drawing => {
  const fall = (x: number, deep: number) => fold([x * 0.4, 690], [x, 1352], deep, 12);
  return (
    drawn(
      symmetric(
        `0 650, ${waist * 0.5} 650, ${waist} 654, ${waist} 672, ${waist + 40} 860, ${hip + 60} 1100, ${hip + 84} 1340, ${hip} 1366, 80 1376, 0 1372`,
      ),
      colour,
    ) +
    shape(
      `M ${waist} 680 C ${waist + 40} 860 ${hip + 58} 1100 ${hip + 80} 1340 C ${hip + 40} 1356 ${hip} 1362 ${hip - 20} 1364 C ${hip} 1120 ${waist + 4} 860 ${waist - 20} 690 Z`,
      shade(colour),
    ) +
    shape(fall(-hip * 0.9, -20) + fall(-hip * 0.2, -10) + fall(hip * 0.5, 14), shade(colour))
  );
};

export const onBody = (build: Build, { colour, accent, top, over }: Outfit): Drawing =>
  cloth(build, colour, loose[top] ?? 0) +
  (top === 'dress' ? skirt(build, colour) : '') +
  tops[top](build, colour, accent) +
  (over ? coverings[over.kind].front(build, over) : '');

/** What of a long coat hangs below the waist, from behind: its back seam, and a half belt with two buttons. */
const coatTails = (build: Build, colour: string, round: number, swing: number): Drawing => {
  const { waist, hip } = build;
  const [, , , ...side] = flank(build, round).slice(0, -1);
  const right = [
    ...side,
    ...points(`${hip + 30} 1060, ${hip + swing} 1480, ${hip + swing} 1480, ${hip * 0.5} 1494`),
  ];
  const outline = `${through(right)} ${through(mirrored(right), 'L')}`;
  const belt = `M ${-waist * 0.5} 664 C ${-waist * 0.2} 674 ${waist * 0.2} 674 ${waist * 0.5} 664 L ${waist * 0.5} 702 C ${waist * 0.2} 712 ${-waist * 0.2} 712 ${-waist * 0.5} 702 Z`;
  return (
    line(outline, edge(colour), 6.6) +
    shape(outline, colour) +
    shape(
      fold([-waist * 0.6, 730], [-hip * 0.9, 1480], -16, 12) +
        fold([waist * 0.6, 730], [hip * 0.9, 1480], 16, 16),
      shade(colour),
    ) +
    line('M 0 712 L 0 1490', shade(colour, 0.4), 5) +
    drawn(belt, colour, 4) +
    [-1, 1].map(place => drawn(oval(place * waist * 0.36, 687, 7, 7), shade(colour, 0.4), 3)).join('')
  );
};

/** The same clothes seen from behind: what lies below the arms, and what hangs over them. */
export const backOf = (
  build: Build,
  { colour, accent, top, over }: Outfit,
): [below: Drawing, above: Drawing] => {
  const { neck } = build;
  const round = loose[top] ?? 0;
  const material = over && over.kind !== 'apron' ? over.colour : colour;
  const swing = over && coverings[over.kind].long;
  const nape = drawn(
    `M ${-neck - 8} 164 C ${-neck * 0.4} 190 ${neck * 0.4} 190 ${neck + 8} 164 L ${neck + 30} 222 C ${neck * 0.5} 274 ${-neck * 0.5} 274 ${-neck - 30} 222 Z`,
    material,
  );
  return [
    cloth(build, material, round) +
      line('M 0 330 C 6 500 -4 600 0 660', shade(material), 5) +
      (top === 'dress' ? skirt(build, colour) : '') +
      (over ? '' : (backs[top]?.(build, colour, accent) ?? '')) +
      (swing ? coatTails(build, material, round, swing) : ''),
    (over?.kind === 'cloak' ? capeFromBehind(build, over) : '') + nape,
  ];
};

export const behind = (build: Build, { over }: Outfit): Drawing =>
  over ? coverings[over.kind].behind(build, over) : '';

/** What lies on the shoulders above the arms; `busy` says which arm is in the way. */
export const onShoulders = (
  build: Build,
  { over }: Outfit,
  busy: [boolean, boolean] = [false, false],
): Drawing => (over ? coverings[over.kind].above(build, over, busy) : '');

export const sleeve = ({ top, colour, accent, over }: Outfit): Sleeve => {
  if (over && coverings[over.kind].sleeves) return { colour: over.colour, loose: 24, length: 0.95 };
  if (top === 'tee' || top === 'dress') return { colour, loose: 16, length: 0 };
  if (top === 'hoodie') return { colour, loose: 28, length: 0.9, cuff: mix(colour, '#ffffff', 0.12) };
  if (top === 'jersey') return { colour, loose: 24, length: 0.94, cuff: accent };
  if (top === 'armour') return { colour: '#33222e', loose: 12, length: 0.95, cuff: accent };
  return { colour, loose: 14, length: 0.95 };
};

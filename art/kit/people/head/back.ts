/** Heads from behind and from the side: the same ribbons of hair, laid around the ball of the skull. */

import { mix } from '#art/kit/tone';
import { type Knot, type Path, path, shape, stroke, walk } from '../draw/geometry';
import { linear } from '../draw/paint';
import { add, between, type Point, toward } from '../draw/points';
import type { Character, Cut } from './character';
import type { Features } from './features';
import { drawLocks, drawMass, type HairColours, type Lock, lock } from './hair';
import { ballOf, seeHair } from './scalp';
import { type Head, headIn } from './skull';

/** Locks side by side, from one line to another, around the ball of the skull. */
interface Layer {
  from: Path;
  to: Path;
  count: number;
  width: number;
  /** How far they bulge, and how unevenly they end. */
  bulge?: number;
  jag?: number;
  /** How far all tips go to the right, as around a whorl. */
  sweep?: number;
  dark?: number;
  shine?: number;
}

export interface LaidHair {
  mass: Path;
  layers: readonly Layer[];
  /** Drawn last: a ribbon, a tail. */
  more?: (colours: HairColours) => string;
}

const middle: Point = [70, -50];

const layered = ({
  from,
  to,
  count,
  width,
  bulge = 40,
  jag = 0,
  sweep = 0,
  dark = 0,
  shine,
}: Layer): Lock[] => {
  const [roots, ends] = [walk(from, count - 1), walk(to, count - 1)];
  return roots
    .map((root, index) => {
      const uneven = (((index * 7 + count) % 5) / 4 - 0.5) * jag;
      const last = ends[index] as Point;
      const end = add(last, toward(root as Point, last), uneven);
      const round = (part: number, much: number): Point => {
        const place = between(root as Point, end, part);
        const far = Math.min(1, Math.abs(place[0] - middle[0]) / 60);
        const [dx, dy] = toward(middle, place);
        return add(place, [dx, dy * 0.3], bulge * much * far);
      };
      const curl = uneven * 0.3 + sweep * (index % 2 ? 1 : 0.4);
      return {
        far: Math.abs(last[0] - middle[0]),
        lock: lock(
          [root, round(0.3, 1), round(0.66, 0.8), [end[0] + curl, end[1]]],
          width * (1 - (index % 3) * 0.12),
          {
            dark: dark + (index % 2) * 0.08,
            shine,
            peak: 0.5,
          },
        ),
      };
    })
    .sort((a, b) => b.far - a.far)
    .map(each => each.lock);
};

const ear = (side: 1 | -1, { complexion }: Features): string => {
  const at = (knots: string): Path => path(knots).map(([x, y]): Knot => [middle[0] + side * x, y]);
  return [
    shape(at('138,-24 164,-34 178,-14 170,20 150,44 136,40'), complexion.line),
    shape(
      at('138,-21 163,-31 175,-13 167,19 149,41 136,38'),
      mix(complexion.skin, complexion.shade, side > 0 ? 0.7 : 0.1),
    ),
    stroke(at('166,-24 162,6 148,32'), 5, complexion.shade, 0.5),
  ].join('');
};

export const drawLaid = ({ mass, layers, more }: LaidHair, colours: HairColours): string =>
  drawMass(mass, colours, 0.5) + drawLocks(layers.flatMap(layered), colours) + (more?.(colours) ?? '');

/** Knots and tails that stand out or hang down, as they are drawn for the other views. */
const standingOut = (head: Head, { around }: Cut): Lock[] => {
  const { x, y, wide, tall } = ballOf(head);
  const out = ([px, py]: Knot, far: number): boolean =>
    py > 130 || Math.hypot((px - x) / wide, (py - y) / tall) > far;
  return around
    .map(strand => ({ ...strand, spine: strand.spine.map(point => seeHair(head, point)) }))
    .filter(({ spine, tied }) => spine.some(knot => out(knot, tied ? 1.12 : 1.3)));
};

/** What a haircut looks like from behind, if nobody has drawn it. */
const laidFor = ({ falls, nape }: Cut): LaidHair => (falls ? loose : nape > 75 ? chinLong : cropped(8));

/** Skin above a wreath of hair. */
const drawBald = ({ complexion }: Features, colours: HairColours): string => {
  const { mass, layers } = cropped(4);
  const fill = linear(
    [-60, -260],
    [200, 60],
    [
      [0, complexion.light],
      [0.5, complexion.skin],
      [1, complexion.shade],
    ],
  );
  return [
    fill.defs,
    shape(mass, fill.fill, `stroke="${complexion.line}" stroke-width="4"`),
    drawLocks(
      layered({
        ...(layers[0] as Layer),
        from: path('-80,-64 -30,-30 70,-16 170,-30 220,-64'),
        to: path('-64,60 -30,104 20,124 70,128 120,124 170,104 204,60'),
        count: 15,
        width: 44,
        bulge: 4,
        sweep: 0,
      }),
      colours,
    ),
  ].join('');
};

export const drawBackOfHead = ({ face, hair, wears = [] }: Character): string => {
  const { colours, back } = hair;
  const head = headIn(face.skull, { yaw: 180, pitch: 0 });
  const worn = wears.map(each => (each.ahead ? '' : (each.over?.(head, face, colours) ?? '')));
  return [
    '<g transform="translate(4 -6)">',
    ear(-1, face) + ear(1, face),
    hair.bald ? drawBald(face, colours) : drawLaid(back ?? laidFor(hair), colours),
    back ? '' : drawLocks(standingOut(head, hair), colours),
    ...worn,
    '</g>',
  ].join('');
};

/** Short hair; `jag` is how unevenly its ends stand out. */
export const cropped = (jag: number): LaidHair => ({
  mass: path(
    '-88,-100 -58,-204 10,-256 70,-268 130,-256 198,-204 228,-100 226,0 200,70 150,118 70,134 -10,118 -60,70 -86,0',
  ),
  layers: [
    {
      from: path('30,-70 70,-80 110,-70'),
      to: path('-86,30 -46,104 10,146 70,156 130,146 186,104 226,30'),
      count: 11,
      width: 56,
      dark: 0.35,
      jag,
      sweep: 12,
    },
    {
      from: path('56,-226 84,-232 108,-224'),
      to: path('-108,-30 -74,44 -10,88 62,106 132,92 204,50 246,-24'),
      count: 10,
      width: 76,
      bulge: 56,
      dark: 0.12,
      jag: jag * 1.5,
      sweep: 20,
      shine: 0.4,
    },
    {
      from: path('74,-240 94,-242'),
      to: path('-112,-120 -66,-40 20,24 96,36 172,-8 240,-84'),
      count: 8,
      width: 70,
      bulge: 54,
      jag: jag * 1.5,
      sweep: 24,
      shine: 0.46,
    },
  ],
});

/** To the chin. */
const chinLong: LaidHair = {
  mass: path(
    '-90,-100 -58,-204 10,-254 70,-264 130,-254 198,-204 230,-100 232,20 206,110 150,140 70,148 -10,140 -66,110 -92,20',
  ),
  layers: [
    {
      from: path('-40,-190 20,-240 70,-250 120,-240 180,-190'),
      to: path('-70,112 -20,146 70,158 160,146 210,112'),
      count: 13,
      width: 66,
      bulge: 52,
      dark: 0.12,
      jag: 16,
      shine: 0.36,
    },
  ],
};

/** Long and loose. */
export const loose: LaidHair = {
  mass: path(
    '-90,-100 -58,-204 10,-254 70,-264 130,-254 198,-204 230,-100 236,60 222,240 180,400 90,480 -10,420 -84,260 -96,60',
  ),
  layers: [
    {
      from: path('-72,-150 -20,-226 70,-250 160,-226 212,-150'),
      to: path('-76,370 -24,480 60,560 140,510 214,380'),
      count: 13,
      width: 68,
      bulge: 44,
      dark: 0.25,
      jag: 110,
    },
    {
      from: path('0,-236 70,-250 140,-236'),
      to: path('-92,230 -40,400 50,500 130,450 220,260'),
      count: 11,
      width: 66,
      bulge: 76,
      jag: 130,
      shine: 0.24,
    },
  ],
};

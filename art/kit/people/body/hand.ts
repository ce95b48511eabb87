/** Draws a hand, or two that hold each other, with pen and two tones. */

import { mix } from '#art/kit/tone';
import { curve, stroke } from '../draw/geometry';
import { glow, inside, linear } from '../draw/paint';
import { heading, type Point } from '../draw/points';
import type { Complexion } from '../head/features';
import { around, blur } from './contour';
import { type Hold, type HoldName, holds, type PairName, pairs } from './holds';
import type { Vec } from './solid';
import { otherWrist, type Part, type Shown, type Traced, trace } from './traced';

export { type HoldName, holds, type PairName, pairs } from './holds';

interface Look {
  /** Where its wrist is, the way it points (degrees, 0 right, 90 down), and its length. */
  wrist: Point;
  angle: number;
  long: number;
  left?: boolean;
  /** Instead of the hold's own: 0 shows the back, 90 the thumb, 180 the palm, -90 the little finger. */
  turn?: number;
  /** How far the fingers point towards us. */
  lean?: number;
  skin: Complexion;
  /** 1 for a man's hand, less for a narrow one. */
  broad?: number;
  /** The way the forearm goes on from the wrist; without it the wrist is straight. */
  arm?: number;
}

export interface HandLook extends Look {
  hold: HoldName;
  /** It lies on somebody or something: how dark its shadow is, 0 to 1. */
  shadow?: number;
  /** We see the palm, not the back. */
  palm?: boolean;
  part?: Part;
}

const round = (value: number): number => Math.round(value * 10) / 10;

/** Light on a hand by its way, in steps nobody sees: the same hand is drawn again and again. */
const lightStep = 12;
const lights = new WeakMap<Traced, Map<string, Tones>>();
interface Tones {
  shade: string;
  rim: string;
  high: string;
}

const tonesOf = (traced: Traced, light: Vec, name: string): Tones => {
  const known = lights.get(traced) ?? new Map<string, Tones>();
  lights.set(traced, known);
  const old = known.get(name);
  if (old) return old;
  const { view } = traced;
  const count = view.normal.length;
  const bright = new Float64Array(count);
  for (let index = 0; index < count; index++) {
    const [x, y, z] = view.normal[index] as Vec;
    bright[index] = x * light[0] + y * light[1] + z * light[2];
  }
  const tone = (limit: number, side: 1 | -1, least: number): string => {
    const field = new Float32Array(count);
    for (let index = 0; index < count; index++) {
      if ((view.part[index] as number) >= 0) field[index] = ((bright[index] as number) - limit) * side;
    }
    // small spots are noise
    return around(blur(field, view, 5), view, least / view.cell)
      .map(path => curve(path, true))
      .join('');
  };
  // between light and shadow skin is saturated
  const tones = { shade: tone(0.24, -1, 22), rim: tone(0.32, -1, 22), high: tone(0.86, 1, 34) };
  known.set(name, tones);
  return tones;
};

const drawTraced = (
  shown: Shown,
  { wrist, angle, long, left = false, skin }: Look,
  second = skin,
  shadow = 0,
): string => {
  const scale = long / 100;
  // as thick as the lines of cloth, a little finer from close by
  const pen = (1.8 * (long / 125) ** 0.7) / scale;
  const traced = trace({ ...shown, grain: long > 180 ? 0.5 : long > 70 ? 0.8 : 1.1 });
  const { outline, other, things, lines, nails, creases, wrinkles, warm } = traced;
  // light falls from the upper left of the picture, whatever way the hand points
  const way = Math.round((230 - angle) / lightStep) * lightStep;
  const from = (way * Math.PI) / 180;
  const light: Vec = [Math.cos(from) * 0.74, Math.sin(from) * 0.74 * (left ? -1 : 1), 0.67];
  const { shade, rim, high } = tonesOf(traced, light, `${way} ${left}`);
  const flesh = ({ skin, edge, light, shade: dark }: Complexion, area: string): string => {
    const base = linear(
      [0, -20],
      [100, 24],
      [
        [0, skin],
        [1, mix(skin, edge, 0.16)],
      ],
    );
    return [
      `${base.defs}<path d="${area}" fill="${base.fill}" fill-rule="evenodd"/>`,
      inside(
        area,
        [
          `<path d="${high}" fill="${light}" fill-opacity=".8" fill-rule="evenodd"/>`,
          ...warm.map(([x, y]) => glow(round(x), round(y), 6, 6, edge, 0.26)),
          `<path d="${rim}" fill="${edge}" fill-opacity=".4" fill-rule="evenodd"/>`,
          `<path d="${shade}" fill="${dark}" fill-rule="evenodd"/>`,
        ].join(''),
      ),
    ].join('');
  };
  // it falls away from the light, wider than the hand
  const fall = `translate(${round(light[0] * -5)} ${round(light[1] * -5)})`;
  const drawing = [
    shadow
      ? `<path d="${outline}" fill="${skin.deep}" stroke="${skin.deep}" stroke-width="3" opacity="${shadow}" transform="${fall}"/>`
      : '',
    `<path d="${outline}" fill="${skin.line}" stroke="${skin.line}" stroke-width="${pen * 1.5}" stroke-linejoin="round" fill-rule="evenodd"/>`,
    flesh(skin, outline),
    other ? flesh(second, other) : '',
    ...creases.map(line => stroke(line, pen * 0.8, skin.shade, 0.5)),
    ...wrinkles.map(line => stroke(line, pen * 0.55, skin.shade, 0.5)),
    ...things.map((area, index) => {
      const colour = shown.hold.things?.[index]?.colour ?? '#888888';
      return area
        ? `<path d="${area}" fill="${colour}" fill-rule="evenodd"/>${inside(area, `<path d="${shade}" fill="${mix(colour, '#28183c', 0.4)}" fill-rule="evenodd"/>`)}`
        : '';
    }),
    // from afar nails are only noise
    ...(long > 74 ? nails : []).map(
      ([shape, shine]) =>
        `<path d="${curve(shape, true)}" fill="${mix(skin.light, '#ff9c98', 0.24)}" stroke="${mix(skin.shade, skin.line, 0.3)}" stroke-width="${pen * 0.35}"/>${stroke(shine, 1.3, '#ffffff', 0.5, 0.4)}`,
    ),
    ...lines.map(line => stroke(line, pen, skin.line, 0.5, 0.45)),
  ].join('');
  const place = `translate(${wrist[0].toFixed(1)} ${wrist[1].toFixed(1)}) rotate(${angle.toFixed(1)}) scale(${scale.toFixed(3)} ${(scale * (left ? -1 : 1)).toFixed(3)})`;
  return `<g transform="${place}">${drawing}</g>`;
};

/** The way of a forearm as the hand sees it; in steps, so that drawings can be used again. */
const armWay = ({ angle, left }: Look, arm: number): number =>
  Math.round(((arm - angle) * (left ? -1 : 1)) / 12) * 12;

export const drawHand = ({ hold, palm, part, shadow, ...look }: HandLook): string => {
  const shown: Hold = holds[hold];
  const { broad = 1, angle, arm = angle + 180 } = look;
  return drawTraced(
    {
      hold: shown,
      turn: (look.turn ?? shown.turn ?? 0) + (palm ? 180 : 0),
      lean: look.lean ?? shown.lean ?? 0,
      slender: [broad, broad],
      arms: [armWay(look, arm), 0],
      part,
    },
    look,
    look.skin,
    shadow,
  );
};

export interface PairLook extends Look {
  pair: PairName;
  /** The other one: its skin, how broad it is, and the way of its forearm. */
  other: { skin: Complexion; broad?: number; arm?: number };
  part?: 'hand';
}

/** Two hands that hold each other; their sleeves are drawn over them. */
export const drawPair = ({ pair: name, other, part, ...look }: PairLook): string => {
  const pair = pairs[name];
  const { broad = 1, angle, arm = angle + 180, turn = pair.turn ?? 0, lean = pair.lean ?? 0 } = look;
  return drawTraced(
    {
      hold: pair.first,
      pair,
      turn,
      lean,
      slender: [broad, other.broad ?? 1],
      arms: [armWay(look, arm), armWay(look, other.arm ?? angle + 180)],
      part,
    },
    look,
    other.skin,
  );
};

/** Where the second wrist of a pair is. */
export const wristBeside = ({
  pair: name,
  wrist,
  angle,
  long,
  left,
  turn,
  lean,
}: Omit<PairLook, 'skin' | 'other'>): Point => {
  const pair = pairs[name];
  const [x, y] = otherWrist(pair, turn ?? pair.turn ?? 0, lean ?? pair.lean ?? 0);
  const [dx, dy] = heading(angle);
  const [ahead, aside] = [(x * long) / 100, (y * long * (left ? -1 : 1)) / 100];
  return [wrist[0] + ahead * dx - aside * dy, wrist[1] + ahead * dy + aside * dx];
};

/** A face: outline, eyes, brows, nose and mouth, all in one place so that every person is built alike. */
import { type Drawing, uid } from '#art/picture';
import { years } from './age';
import {
  bend,
  fade,
  flip,
  fold,
  line,
  mix,
  oval,
  type Point,
  pair,
  points,
  shape,
  shift,
  stroke,
  swell,
  through,
} from './draw';

export type Expression =
  'neutral' | 'smile' | 'laugh' | 'angry' | 'sad' | 'surprised' | 'shy' | 'cold' | 'asleep' | 'crying';

export interface FaceLook {
  /** Soft (0) to angular (1) jaw. */
  jaw: number;
  skin: string;
  eyes: string;
  /** Height of the open eye. */
  eyeHeight: number;
  eyeWidth: number;
  /** How much higher the outer corner lies than the inner one. */
  tilt: number;
  /** Thickness of the upper lashes. */
  lashes: number;
  brows: string;
  browWidth: number;
  lips: string;
  /** 0 is young, 0.4 has children, 1 has grandchildren. */
  age?: number;
  /** What the face does when it does nothing. */
  rest?: Rest;
}

/** A person's own way of looking; every mood goes out from it. */
interface Rest {
  /** How far the eyes are open; 1 is wide awake. */
  open?: number;
  /** Inner and outer end of the brow, upwards. */
  brow?: [inner: number, outer: number];
  /** How much higher the brow on the reader's right stands. */
  raised?: number;
  /** Corners of the closed mouth, upwards. */
  mouth?: [left: number, right: number];
  /** Shadows below the eyes. */
  tired?: true;
  /** How red the cheeks are when there is no reason. */
  blush?: number;
}

/** How far the eyes look to the side and down; 8 is a lot. */
export type Gaze = readonly [x: number, y: number];

interface Mood {
  open: number;
  /** Inner and outer end of the brow, upwards. */
  brow: [inner: number, outer: number];
  mouth: keyof typeof mouths;
  iris: number;
  blush: number;
  /** Laughing eyes are closed upwards, sleeping ones downwards. */
  closed?: 'up' | 'down';
  tears?: true;
  /** Where the eyes look, unless somebody says so. */
  gaze?: Gaze;
}

const moods: Record<Expression, Mood> = {
  neutral: { open: 1, brow: [0, 0], mouth: 'calm', iris: 1, blush: 0.3 },
  smile: { open: 0.9, brow: [4, 4], mouth: 'smile', iris: 1, blush: 0.5 },
  laugh: { open: 1, brow: [9, 8], mouth: 'laugh', iris: 1, blush: 0.6, closed: 'up' },
  angry: { open: 0.82, brow: [-13, 10], mouth: 'angry', iris: 0.88, blush: 0.2 },
  sad: { open: 0.8, brow: [14, -8], mouth: 'sad', iris: 1, blush: 0.3, gaze: [0, 4] },
  surprised: { open: 1.2, brow: [16, 15], mouth: 'oh', iris: 0.8, blush: 0.3 },
  shy: { open: 0.8, brow: [9, -3], mouth: 'shy', iris: 1.02, blush: 1, gaze: [-7, 3] },
  cold: { open: 0.66, brow: [-7, 0], mouth: 'cold', iris: 0.92, blush: 0 },
  asleep: { open: 1, brow: [2, -3], mouth: 'calm', iris: 1, blush: 0.4, closed: 'down' },
  crying: { open: 0.86, brow: [16, -9], mouth: 'sad', iris: 1.04, blush: 0.7, tears: true },
};

export const ink = '#6b3238';
/** Lashes and pupils. */
const night = '#2b1522';

const between =
  ({ jaw }: FaceLook) =>
  (soft: number, angular: number): number =>
    soft + (angular - soft) * jaw;

/** From the crown down the reader's right to the chin: soft and short at jaw 0, long and angular at jaw 1. */
const halfFace = (look: FaceLook): Point[] => {
  const to = between(look);
  const sag = (look.age ?? 0) * 9;
  return [
    [0, -158],
    [62, -140],
    [to(98, 96), -88],
    [to(102, 99), -30],
    [to(101, 97), 20],
    [to(98, 93), 52],
    [to(89, 90) + sag * 0.4, to(82, 88)],
    [to(70, 80) + sag, to(109, 119)],
    [to(42, 53) + sag * 1.3, to(135, 148)],
    [to(19, 26) + sag * 0.7, to(149, 165)],
    [to(7, 11), to(153, 169)],
  ];
};

const mirrored = (half: Point[]): Point[] => half.map(([x, y]): Point => [-x, y]).reverse();

/** The height of the eyes: men carry theirs higher in a longer face. */
const eyeX = 50;
export const eyeLine = ({ jaw }: FaceLook): number => 32 - jaw * 8;
const mouthLine = ({ jaw }: FaceLook): number => 114 + jaw * 10;

/** The rims of an open eye, from the inner corner over the top to the outer one and back. */
const lids = (w: number, h: number, tilt: number): [upper: Point[], lower: Point[]] => [
  [
    [-w * 0.5, h * 0.2],
    [-w * 0.37, -h * 0.2],
    [-w * 0.13, -h * 0.47],
    [w * 0.15, -h * 0.48 - tilt * 0.2],
    [w * 0.37, -h * 0.24 - tilt * 0.6],
    [w * 0.5, h * 0.06 - tilt],
  ],
  [
    [w * 0.5, h * 0.06 - tilt],
    [w * 0.37, h * 0.34 - tilt * 0.5],
    [w * 0.08, h * 0.48],
    [-w * 0.26, h * 0.4],
    [-w * 0.5, h * 0.2],
  ],
];

/** A group of lashes: broad where it grows, bent to its point. */
const spike = ([x, y]: Point, [dx, dy]: Point, wide: number): string =>
  `M ${x - wide} ${y + wide * 0.5} Q ${x + dx * 0.5} ${y + dy * 0.1} ${x + dx} ${y + dy} Q ${x + dx * 0.86} ${y + dy * 0.2} ${x + wide} ${y + wide} Z`;

const openEye = (look: FaceLook, mood: Mood, side: 1 | -1, looks: Gaze): Drawing => {
  const w = look.eyeWidth;
  const h = look.eyeHeight * mood.open;
  const [upper, lower] = lids(w, h, look.tilt);
  const turn = (drawing: Drawing) => (side === 1 ? drawing : flip(drawing));
  const [clip, irisFill] = [uid('eye'), uid('iris')];
  const t = look.lashes;
  const soft = 1 - look.jaw;
  const rim = `${through(upper)} ${through(lower, 'L')} Z`;
  const [gx, gy] = looks;
  const ry = look.eyeHeight * (0.5 + look.jaw * 0.08) * mood.iris;
  const rx = ry * (0.86 + look.jaw * 0.04);
  const [ix, iy] = [-2 * side + gx, -look.eyeHeight * 0.05 + gy];
  const deep = mix(look.eyes, '#1c0f26', 0.7);
  const iris =
    `<defs>${fade(irisFill, [0, deep], [0.3, mix(look.eyes, '#2a1430', 0.45)], [0.62, look.eyes], [1, mix(look.eyes, '#fff4d8', 0.5)])}</defs>` +
    shape(oval(ix, iy, rx + 1.2, ry + 1.2), deep) +
    shape(oval(ix, iy, rx - 1.6, ry - 1.6), `url(#${irisFill})`) +
    shape(oval(ix, iy - ry * 0.06, rx * 0.4, ry * 0.44), mix(deep, '#0c0612', 0.6)) +
    shape(oval(ix + rx * 0.3, iy + ry * 0.56, rx * 0.36, ry * 0.17), '#ffffff', 'fill-opacity="0.5"') +
    shape(oval(ix - rx * 0.36, iy - ry * 0.34, rx * 0.3, ry * 0.27), '#ffffff') +
    shape(oval(ix + rx * 0.46, iy + ry * 0.22, rx * 0.13, ry * 0.12), '#ffffff', 'fill-opacity="0.9"');
  // The lid throws its shadow on the ball of the eye.
  const below = (by: number) => upper.map(([x, y]): Point => [x, y + by]);
  const lidShade = `${through(upper)} ${through(below(h * 0.2 + 3).reverse(), 'L')} Z`;
  const outer = upper[5] ?? [0, 0];
  // Thin at the nose, heavy over the outer half, drawn out past the corner.
  const flick = t * (0.5 + soft * 0.7);
  const heavy = [0.2, 0.55, 0.95, 1.1, 1.15, 0.75];
  const top = upper.map(([x, y], i): Point => [x, y - t * (heavy[i] ?? 1)]);
  const end: Point = [outer[0] + flick, outer[1] - flick * 0.5];
  const lash = `${through([...top, end])} ${through([end, [outer[0], outer[1] + t * 0.35], ...upper.slice(0, 5).reverse()], 'L')} Z`;
  const group = (place: number, dx: number, dy: number, wide: number) => {
    const [x, y] = top[place] ?? [0, 0];
    return spike([x, y + t * 0.3], [dx * t, dy * t], t * wide);
  };
  const lashes =
    soft > 0.5
      ? `${group(4, 1.25, -0.85, 0.55)} ${group(3, 0.9, -0.7, 0.45)}`
      : t > 6.5
        ? group(4, 1.1, -0.6, 0.5)
        : '';
  const crease = stroke(
    [1, 2, 3, 4].map((i): Point => {
      const [x, y] = upper[i] ?? [0, 0];
      return [x + 2, y - t * 1.25 - 5 - (i === 4 ? 1 : 0)];
    }),
    swell(2.6),
  );
  const under = stroke(
    [lower[0] ?? [0, 0], lower[1] ?? [0, 0], lower[2] ?? [0, 0]].map(([x, y]): Point => [x, y + 1]),
    way => 3.4 * (1 - way) + 0.5,
  );
  return (
    `<clipPath id="${clip}">${turn(shape(rim, '#000'))}</clipPath>` +
    turn(shape(rim, '#fdf6f5')) +
    `<g clip-path="url(#${clip})">${iris}${turn(shape(lidShade, '#4a2f58', 'fill-opacity="0.34"'))}</g>` +
    turn(
      shape(crease, mix(look.skin, '#8a3b3a', 0.6)) +
        shape(under, mix(look.skin, '#5a2530', 0.72)) +
        shape(`${lash} ${lashes}`, night),
    )
  );
};

const closedEye = (look: FaceLook, side: 1 | -1, happy: boolean): Drawing => {
  const w = look.eyeWidth * 0.5;
  const t = look.lashes;
  const bow = happy ? -12 : 10;
  const y = happy ? 6 : 4;
  const arc: Point[] = [
    [-w, y],
    [-w * 0.5, y + bow * 0.8],
    [w * 0.1, y + bow],
    [w * 0.62, y + bow * 0.6],
    [w + t * 0.6, y - (happy ? -3 : 2)],
  ];
  const tips = happy
    ? ''
    : `${spike([w * 0.62, y + bow * 0.7], [t * 1.1, t * 0.8], t * 0.3)} ${spike([w * 0.9, y + 2], [t * 1.2, t * 0.3], t * 0.3)}`;
  const drawing = shape(
    `${stroke(arc, way => 1 + t * Math.sin(Math.PI * (0.1 + way * 0.8)) * 0.85)} ${tips}`,
    night,
  );
  return side === 1 ? drawing : flip(drawing);
};

const brow = (look: FaceLook, [inner, outer]: [number, number], side: 1 | -1): Drawing => {
  const t = look.browWidth;
  const arch = 8;
  const [x0, y0] = [-30, -36 - inner];
  const [x1, y1] = [41, -26 - look.tilt * 0.5 - outer];
  const on = (share: number, up: number): Point => [x0 + (x1 - x0) * share, y0 + (y1 - y0) * share - up];
  // The lower edge runs on, the upper one rises over the outer third.
  const low = [on(0, -t * 0.42), on(0.3, arch * 0.35 - t * 0.42), on(0.66, arch - t * 0.3), on(1, 0)];
  const high = [
    on(1, 0),
    on(0.68, arch + t * 0.42),
    on(0.34, arch * 0.5 + t * 0.52),
    on(0.06, t * 0.34),
    on(0, -t * 0.1),
  ];
  const drawing = shape(`${through(low)} ${through(high, 'L')} Z`, look.brows);
  return side === 1 ? drawing : flip(drawing);
};

/** A closed mouth through five points, darkest in its corners and below the dip of the lip. */
const closedMouth = (path: string, lips: string, under = 12): Drawing => {
  const line = points(path);
  return (
    shape(`M -11 4 C -6 2 6 2 12 4 C 9 ${under - 1} -8 ${under - 1} -11 4 Z`, lips, 'fill-opacity="0.42"') +
    shape(
      stroke(line, way => 1.2 + 2.3 * Math.sin(Math.PI * way) + (way === 0.5 ? 0.8 : 0)),
      ink,
    ) +
    shape(stroke(points(`-9 ${under}, 1 ${under + 2}, 10 ${under - 0.5}`), swell(3.4)), lips)
  );
};

const openMouth = (d: string, inside: Drawing, lips: string, under: number): Drawing =>
  shape(d, '#86303c') +
  inside +
  line(d, ink, 2.8) +
  shape(stroke(points(`-8 ${under}, 0 ${under + 2}, 9 ${under}`), swell(3.4)), lips);

const mouths = {
  calm: (lips: string, [left, right]: [number, number]) =>
    closedMouth(`-20 ${-left}, -9 1, 0 0, 9 1.4, 20 ${-right}`, lips),
  smile: (lips: string, [left, right]: [number, number]) =>
    closedMouth(`-26 ${-6 - left * 0.5}, -13 1.5, 0 3, 13 1.5, 26 ${-6 - right * 0.5}`, lips, 14),
  laugh: (lips: string) =>
    openMouth(
      'M -29 -9 C -12 -4 12 -4 29 -9 C 27 14 12 25 0 25 C -12 25 -27 14 -29 -9 Z',
      shape('M -25 -7 C -12 -3 12 -3 25 -7 L 23 0 C 10 3 -10 3 -23 0 Z', '#ffffff') +
        shape('M -16 16 C -8 9 8 9 16 16 C 9 24 -9 24 -16 16 Z', '#e8858a'),
      lips,
      33,
    ),
  angry: (lips: string) =>
    openMouth(
      'M -23 7 C -12 -6 12 -7 24 3 C 20 14 -16 17 -23 7 Z',
      shape('M -20 6 C -11 -4 11 -5 21 3 L 18 6 C 8 4 -8 5 -18 9 Z', '#ffffff'),
      lips,
      20,
    ),
  sad: (lips: string) => closedMouth('-18 6, -9 0, 0 -1.5, 9 0, 18 6', lips, 12),
  oh: (lips: string) =>
    openMouth(
      'M 0 -7 C 12 -7 13 17 0 17 C -13 17 -12 -7 0 -7 Z',
      shape('M -7 12 C -4 6 4 6 7 12 C 5 16 -5 16 -7 12 Z', '#e8858a'),
      lips,
      25,
    ),
  shy: (lips: string) => closedMouth('-14 1, -7 -1.5, 0 2, 7 -1.5, 14 0', lips, 11),
  cold: (lips: string) => closedMouth('-19 2, -9 0, 0 0.6, 9 0, 19 1', lips, 11),
};

const restOf = (look: FaceLook, expression: Expression): Mood => {
  const mood = moods[expression];
  const { open = 1, brow = [0, 0], blush = 0 } = look.rest ?? {};
  return {
    ...mood,
    open: mood.open * open,
    brow: [mood.brow[0] + brow[0], mood.brow[1] + brow[1]],
    blush: Math.max(mood.blush, mood.blush && blush),
  };
};

/** The open or closed eyes alone; `ahead` is where the reader is. */
export const eyes = (look: FaceLook, expression: Expression, ahead: Gaze, gaze?: Gaze): Drawing => {
  const mood = restOf(look, expression);
  const looks = gaze ?? mood.gaze ?? ahead;
  const one = (side: 1 | -1) =>
    shift(
      mood.closed ? closedEye(look, side, mood.closed === 'up') : openEye(look, mood, side, looks),
      eyeX * side,
      eyeLine(look),
    );
  return one(-1) + one(1);
};

/** Lids that cover the open eyes for a blink, lashes and all. */
export const eyelids = (look: FaceLook): Drawing => {
  const t = look.lashes;
  const [upper, lower] = lids(look.eyeWidth, look.eyeHeight, look.tilt);
  const corner: Point = [look.eyeWidth * 0.5 + t * 1.7, -look.tilt - t * 0.9];
  const above = upper.slice(0, 5).map(([x, y]): Point => [x, y - t * 2 - 3]);
  const below = lower.map(([x, y]): Point => [x, y + 5]);
  const cover = shape(
    `${through([...above, corner])} ${through([corner, ...below], 'L')} Z`,
    mix(look.skin, skinShadow(look.skin), 0.22),
  );
  const one = (side: 1 | -1) =>
    shift((side === 1 ? cover : flip(cover)) + closedEye(look, side, false), eyeX * side, eyeLine(look) + 1);
  return one(-1) + one(1);
};

export const brows = (look: FaceLook, expression: Expression): Drawing => {
  const { brow: ends } = restOf(look, expression);
  const lift = (look.eyeHeight - 40) * 0.45 - look.jaw * 2;
  const raised = look.rest?.raised ?? 0;
  return (
    shift(brow(look, ends, -1), -eyeX, eyeLine(look) - lift) +
    shift(brow(look, ends, 1), eyeX, eyeLine(look) - lift - raised)
  );
};

/** Drawn by its shadow alone: below the tip, and down the side that the light does not reach. */
const nose = (look: FaceLook, shadow: string): Drawing => {
  const top = eyeLine(look);
  return (
    shape(
      `M 12 ${top - 16} C 17 ${top - 4} 13 ${top + 12} 9 ${top + 24} C 8 ${top + 34} 12 ${top + 44} 14 ${top + 50} C 6 ${top + 42} 4 ${top + 30} 6 ${top + 16} C 7 ${top + 4} 9 ${top - 8} 12 ${top - 16} Z`,
      shadow,
      `fill-opacity="${0.4 + look.jaw * 0.35}"`,
    ) +
    shape('M -7 87 C -2 84 3 85 6 82 C 11 82 14 86 12 90 C 8 94 0 95 -7 87 Z', shadow) +
    shape(stroke(points('-6 88, -1 90.5, 5 89.5, 9 87'), swell(3.2, 0.6)), mix(shadow, ink, 0.7)) +
    shape(oval(-1.5, 76, 2.6, 4.4), '#ffffff', 'fill-opacity="0.75"')
  );
};

const tear =
  shape('M 62 60 C 64 74 71 88 69 98 C 66 107 56 107 54 98 C 53 88 60 74 62 60 Z', '#bfe4fb') +
  line('M 59 88 C 58 93 58 97 61 99', '#ffffff', 4);

export const skinShadow = (skin: string): string => mix(skin, '#c4505e', 0.34);

/** A field of one colour that fades out; along x or down y. */
const veil = (id: string, colour: string, from: number, to: number, way: 'x' | 'y'): Drawing =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${way === 'x' ? 1 : 0}" y2="${way === 'y' ? 1 : 0}"><stop offset="0" stop-color="${colour}" stop-opacity="${from}"/><stop offset="1" stop-color="${colour}" stop-opacity="${to}"/></linearGradient>`;

/** Skin, ears, cheeks, nose and mouth; eyes, lids and brows come separately. */
export const face = (look: FaceLook, expression: Expression, hairShade: Drawing): Drawing => {
  const mood = restOf(look, expression);
  const [clip, blush, side, under] = [uid('face'), uid('blush'), uid('side'), uid('under')];
  const half = halfFace(look);
  const whole = [...half, ...mirrored(half).slice(0, -1)];
  const outline = `${through([...whole, ...whole.slice(0, 1)])} Z`;
  const shadow = skinShadow(look.skin);
  const large = 1 + (look.age ?? 0) * 0.4;
  const cheek = (side: 1 | -1) =>
    shape(
      oval(64 * side, 76, 31, 17),
      `url(#${blush})`,
      `fill-opacity="${mood.blush === 1 ? 1 : mood.blush * (1 - look.jaw * 0.45)}"`,
    ) +
    (mood.blush === 1
      ? [-11, 0, 11]
          .map(dx =>
            shape(
              stroke(
                [
                  [64 * side + dx + 4, 69],
                  [64 * side + dx, 75],
                  [64 * side + dx - 4, 81],
                ],
                swell(3),
              ),
              '#d95a63',
            ),
          )
          .join('')
      : '');
  const ear = 'M 96 4 C 110 -14 124 -4 119 20 C 114 42 106 58 95 54 Z';
  const ears =
    shape(ear, mix(look.skin, shadow, 0.5)) +
    line(ear, ink, 2.6) +
    line('M 105 10 C 113 10 111 30 103 36', shadow, 3.4);
  // The line is heavy below the jaw and gives way to the light at the temples.
  const contour = [...half.slice(3), ...mirrored(half).slice(0, -3)];
  const chin = half.length - 3;
  return (
    `<defs><radialGradient id="${blush}"><stop offset="0" stop-color="#f0656d" stop-opacity="0.8"/><stop offset="1" stop-color="#f0656d" stop-opacity="0"/></radialGradient>` +
    `${veil(side, shadow, 0, 0.85, 'x')}${veil(under, shadow, 0.9, 0, 'y')}</defs>` +
    ears +
    flip(ears) +
    `<clipPath id="${clip}">${shape(outline, '#000')}</clipPath>` +
    shape(outline, look.skin) +
    `<g clip-path="url(#${clip})">` +
    shape(
      'M 40 -120 L 120 -120 L 120 176 L 0 176 C 34 150 62 110 66 60 C 68 20 54 -40 40 -120 Z',
      `url(#${side})`,
    ) +
    // The plane below the cheekbone.
    shape('M 110 34 C 96 74 84 98 52 132 C 36 150 18 160 4 180 L 120 180 Z', shadow, 'fill-opacity="0.55"') +
    shape('M -110 -120 L 110 -120 L 110 20 C 60 0 -60 0 -110 20 Z', `url(#${under})`) +
    hairShade +
    cheek(-1) +
    cheek(1) +
    '</g>' +
    shape(
      stroke(contour, way => {
        const fromChin = Math.abs(way * (contour.length - 1) - chin + 0.5) / chin;
        return 1.2 + 2.2 * Math.max(0, 1 - fromChin) + (way < 0.5 ? 0.7 : 0);
      }),
      ink,
    ) +
    bend(nose(look, shadow), (x, y) => [x * large, 88 + (y - 88) * large + look.jaw * 7]) +
    years(look) +
    (look.rest?.tired
      ? pair(
          shape(
            fold([27, eyeLine(look) + 21], [70, eyeLine(look) + 20], -9, 2.2),
            shadow,
            'fill-opacity="0.8"',
          ),
        )
      : '') +
    (mood.tears ? pair(tear) : '') +
    bend(mouths[mood.mouth](look.lips, look.rest?.mouth ?? [1.5, 1.5]), (x, y) => [
      x * (1.06 + look.jaw * 0.12),
      y * 1.1 + mouthLine(look),
    ])
  );
};

/**
 * Turns a head drawn from the front about its axis: what stands out moves furthest, the far side shows the hollow of
 * the eye, the cheekbone and the mouth's hollow.
 */
export const turnHead = (drawing: Drawing, turn: number): Drawing => {
  const angle = turn * 0.6;
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
  const hill = (y: number, top: number, wide: number) => Math.exp(-(((y - top) / wide) ** 2));
  return bend(drawing, (x, y) => {
    const round = Math.sqrt(Math.max(0, 1 - (x / 132) ** 2)) * (y < 0 ? Math.max(0.35, 1 + y / 300) : 1);
    const nose = 16 * hill(x, 0, 22) * hill(y, 82, 22);
    const far = Math.min(1, Math.max(0, (x * Math.sign(turn) - 66) / 30)) * (y > -30 ? 1 : 0);
    const profile = far * (hill(y, 68, 22) * 5 - hill(y, 20, 20) * 6 - hill(y, 112, 20) * 4);
    // Hair stands high in a cut that is drawn from in front; the crown leans back.
    return [x * cos + (round * 88 + nose - 46) * sin + profile * turn, y < -40 ? -40 + (y + 40) * 0.91 : y];
  });
};

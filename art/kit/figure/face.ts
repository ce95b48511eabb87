/** A face: outline, eyes, brows, nose and mouth, all in one place so that every person is built alike. */
import { type Drawing, uid } from '#art/picture';
import { years } from './age';
import { bend, fade, flip, line, mix, oval, pair, shape, shift, symmetric } from './draw';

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
  neutral: { open: 1, brow: [0, 0], mouth: 'calm', iris: 1, blush: 0.25 },
  smile: { open: 0.9, brow: [5, 4], mouth: 'smile', iris: 1, blush: 0.45 },
  laugh: { open: 1, brow: [10, 8], mouth: 'laugh', iris: 1, blush: 0.6, closed: 'up' },
  angry: { open: 0.78, brow: [-18, 12], mouth: 'angry', iris: 0.86, blush: 0.15 },
  sad: { open: 0.78, brow: [18, -11], mouth: 'sad', iris: 1, blush: 0.3, gaze: [0, 4] },
  surprised: { open: 1.22, brow: [18, 17], mouth: 'oh', iris: 0.76, blush: 0.3 },
  shy: { open: 0.75, brow: [10, -3], mouth: 'shy', iris: 1.04, blush: 1, gaze: [-7, 4] },
  cold: { open: 0.58, brow: [-9, 0], mouth: 'cold', iris: 0.9, blush: 0 },
  asleep: { open: 1, brow: [2, -3], mouth: 'calm', iris: 1, blush: 0.4, closed: 'down' },
  crying: { open: 0.84, brow: [20, -12], mouth: 'sad', iris: 1.06, blush: 0.7, tears: true },
};

export const ink = '#5b2c33';

/** From the top of the skull down the right side to the chin: soft at jaw 0, angular at jaw 1. */
const faceOutline = (look: FaceLook): string => {
  const between = (soft: number, angular: number) => soft + (angular - soft) * look.jaw;
  const sag = (look.age ?? 0) * 9;
  return symmetric(
    `0 -158, 60 -158, 102 -120, ${between(103, 100)} -40, ${between(106, 102)} 4, ${between(105, 101)} ${between(50, 54)}, ${between(96, 92)} ${between(80, 88)}, ${between(83, 86) + sag} ${between(107, 112)}, ${between(50, 58) + sag * 1.3} ${between(136, 144)}, ${between(24, 26) + sag * 0.7} ${between(149, 161)}, ${between(13, 16)} ${between(154, 167)}, ${between(6, 8)} ${between(155, 168)}, 0 ${between(155, 168)}`,
  );
};

const eyeLids = (w: number, h: number, tilt: number) => {
  const inner = `${-w * 0.5} ${h * 0.2}`;
  const outer = `${w * 0.5} ${-tilt}`;
  return {
    upper: `M ${inner} C ${-w * 0.36} ${-h * 0.62} ${w * 0.2} ${-h * 0.86} ${outer}`,
    lower: `C ${w * 0.46} ${h * 0.42} ${-w * 0.16} ${h * 0.62} ${inner} Z`,
  };
};

const openEye = (look: FaceLook, mood: Mood, side: 1 | -1, looks: Gaze): Drawing => {
  const w = look.eyeWidth;
  const h = look.eyeHeight * mood.open;
  const { upper, lower } = eyeLids(w, h, look.tilt);
  const turn = (drawing: Drawing) => (side === 1 ? drawing : flip(drawing));
  const [clip, irisFill] = [uid('eye'), uid('iris')];
  const t = look.lashes;
  const flick = t * (1.25 - look.jaw * 0.75);
  const [gx, gy] = looks;
  const ry = look.eyeHeight * (0.5 + look.jaw * 0.06) * mood.iris;
  const rx = Math.min(ry * 0.86, w * 0.33) * (0.5 + mood.iris / 2);
  const [ix, iy] = [-1.5 * side + gx, -look.eyeHeight * 0.06 + gy];
  const deep = mix(look.eyes, '#1c0f26', 0.68);
  const iris =
    `<defs>${fade(irisFill, [0, deep], [0.42, mix(look.eyes, '#1c0f26', 0.25)], [1, mix(look.eyes, '#ffffff', 0.28)])}</defs>` +
    shape(oval(ix, iy, rx + 1.5, ry + 1.5), deep) +
    shape(oval(ix, iy, rx - 1, ry - 1), `url(#${irisFill})`) +
    shape(
      oval(ix, iy + ry * 0.52, rx * 0.62, ry * 0.3),
      mix(look.eyes, '#ffffff', 0.55),
      'fill-opacity="0.7"',
    ) +
    shape(oval(ix, iy - 1, rx * 0.42, ry * 0.46), mix(deep, '#0c0612', 0.6)) +
    shape(oval(ix - rx * 0.42, iy - ry * 0.42, rx * 0.34, ry * 0.3), '#ffffff') +
    shape(oval(ix + rx * 0.42, iy + ry * 0.46, rx * 0.17, ry * 0.14), '#ffffff', 'fill-opacity="0.9"');
  const lidShade = `${upper} L ${w * 0.5} ${-look.tilt + 9} C ${w * 0.2} ${-h * 0.86 + 15} ${-w * 0.36} ${-h * 0.62 + 14} ${-w * 0.5} ${h * 0.2 + 4} Z`;
  const lash =
    `M ${-w * 0.53} ${h * 0.27} C ${-w * 0.4} ${-h * 0.62 - t * 0.3} ${w * 0.18} ${-h * 0.86 - t * 1.35} ${w * 0.5} ${-look.tilt - t * 0.6} ` +
    `L ${w * 0.5 + flick} ${-look.tilt - flick * 0.9} C ${w * 0.5 + flick * 0.5} ${-look.tilt - t * 0.1} ${w * 0.5 + t * 0.2} ${-look.tilt + t * 0.5} ${w * 0.48} ${-look.tilt + t * 0.7} ` +
    `C ${w * 0.22} ${-h * 0.82} ${-w * 0.34} ${-h * 0.56} ${-w * 0.53} ${h * 0.27} Z`;
  const crease = `M ${-w * 0.34} ${-h * 0.46 - t * 1.5} C ${-w * 0.1} ${-h * 0.78 - t * 1.6} ${w * 0.2} ${-h * 0.74 - t * 1.7} ${w * 0.44} ${-look.tilt - t * 1.9}`;
  const under = `M ${w * 0.44} ${h * 0.2 - look.tilt * 0.4} C ${w * 0.34} ${h * 0.4} ${w * 0.1} ${h * 0.48} ${-w * 0.06} ${h * 0.47}`;
  return (
    `<clipPath id="${clip}">${turn(shape(upper + lower.replace('C', ' C'), '#000'))}</clipPath>` +
    turn(shape(`${upper} ${lower}`, '#fffaf8')) +
    `<g clip-path="url(#${clip})">${iris}${turn(shape(lidShade, '#5a3a5c', 'fill-opacity="0.28"'))}</g>` +
    turn(
      line(crease, mix(look.skin, '#8a3b3a', 0.5), 3) +
        line(under, mix(look.skin, '#5a2530', 0.7), 3) +
        shape(lash, '#2a1420'),
    )
  );
};

const closedEye = (look: FaceLook, side: 1 | -1, happy: boolean): Drawing => {
  const w = look.eyeWidth * 0.5;
  const t = look.lashes * 0.9;
  const bow = happy ? -17 : 13;
  const y = happy ? 8 : 4;
  const lash =
    `M ${-w} ${y} C ${-w * 0.5} ${y + bow - t * 0.3} ${w * 0.5} ${y + bow - t * 0.4} ${w + 2} ${y - 3} L ${w + t} ${y - (happy ? -3 : 1)} ` +
    `C ${w * 0.5} ${y + bow + t} ${-w * 0.5} ${y + bow + t} ${-w} ${y} Z`;
  const drawing = shape(lash, '#2a1420');
  return side === 1 ? drawing : flip(drawing);
};

const brow = (look: FaceLook, [inner, outer]: [number, number], side: 1 | -1): Drawing => {
  const t = look.browWidth;
  const [x0, y0] = [-30, -39 - inner];
  const [x1, y1] = [39, -31 - look.tilt - outer];
  const top = (y0 + y1) / 2 - 12;
  const drawing = shape(
    `M ${x0} ${y0 + t * 0.5} C ${x0 - 1} ${y0 - t * 0.4} ${x0 + 4} ${y0 - t * 0.6} ${x0 + 8} ${y0 - t * 0.6} ` +
      `C ${x0 + 30} ${(y0 + top) / 2 - t * 0.7} ${x1 - 22} ${top - t * 0.3} ${x1} ${y1 + 2} ` +
      `C ${x1 - 22} ${top + t * 0.7} ${x0 + 30} ${(y0 + top) / 2 + t * 0.5} ${x0} ${y0 + t * 0.5} Z`,
    look.brows,
  );
  return side === 1 ? drawing : flip(drawing);
};

const mouths = {
  calm: (lips: string) =>
    line('M -18 -2 C -9 4 9 4 18 -3', ink, 4) + line('M -7 13 C -3 15 4 15 8 13', lips, 4),
  smile: (lips: string) =>
    line('M -28 -7 C -15 8 15 8 28 -7', ink, 4.5) + line('M -8 13 C -3 15 4 15 9 13', lips, 4),
  laugh: (lips: string) =>
    shape('M -29 -9 C -12 -4 12 -4 29 -9 C 27 16 12 27 0 27 C -12 27 -27 16 -29 -9 Z', '#8e2a37') +
    shape('M -25 -7 C -12 -3 12 -3 25 -7 L 23 1 C 10 4 -10 4 -23 1 Z', '#ffffff') +
    shape('M -16 17 C -8 9 8 9 16 17 C 9 26 -9 26 -16 17 Z', '#ec8087') +
    line('M -29 -9 C -12 -4 12 -4 29 -9 C 27 16 12 27 0 27 C -12 27 -27 16 -29 -9 Z', ink, 4) +
    line('M -8 35 C -3 37 4 37 8 35', lips, 3.5),
  angry: (lips: string) =>
    shape('M -26 8 C -14 -8 14 -9 27 3 C 23 17 -18 20 -26 8 Z', '#ffffff') +
    line('M -26 8 C -14 -8 14 -9 27 3 C 23 17 -18 20 -26 8 Z', ink, 4) +
    line('M -8 20 C -3 18 4 18 8 20', lips, 3.5),
  sad: (lips: string) =>
    line('M -21 8 C -10 -5 10 -5 21 8', ink, 4.5) + line('M -7 15 C -3 16 4 16 7 15', lips, 4),
  oh: (lips: string) =>
    shape('M 0 -9 C 14 -9 15 21 0 21 C -15 21 -14 -9 0 -9 Z', '#8e2a37') +
    shape('M -8 14 C -4 7 4 7 8 14 C 5 20 -5 20 -8 14 Z', '#ec8087') +
    line('M 0 -9 C 14 -9 15 21 0 21 C -15 21 -14 -9 0 -9 Z', ink, 4) +
    line('M -5 29 C -2 30 2 30 5 29', lips, 3.5),
  shy: (lips: string) =>
    line('M -15 1 C -10 -5 -5 5 0 0 C 5 -5 10 5 15 -1', ink, 4) + line('M -6 12 C -3 14 3 14 6 12', lips, 4),
  cold: (lips: string) =>
    line('M -18 1 C -6 -1 8 -1 19 1', ink, 4) + line('M -6 12 C -3 13 3 13 6 12', lips, 4),
};

const eyeX = 50;
const eyeY = 32;

/** The open or closed eyes alone. */
export const eyes = (look: FaceLook, expression: Expression, gaze?: Gaze): Drawing => {
  const mood = moods[expression];
  const looks = gaze ?? mood.gaze ?? [0, 0];
  const one = (side: 1 | -1) =>
    shift(
      mood.closed ? closedEye(look, side, mood.closed === 'up') : openEye(look, mood, side, looks),
      eyeX * side,
      eyeY,
    );
  return one(-1) + one(1);
};

/** Lids that cover the open eyes for a blink. */
export const eyelids = (look: FaceLook): Drawing => {
  const [w, h] = [look.eyeWidth, look.eyeHeight];
  const one = (side: 1 | -1) =>
    shift(
      shape(oval(0, -2, w * 0.58, h * 0.68), look.skin) + closedEye(look, side, false),
      eyeX * side,
      eyeY + 2,
    );
  return one(-1) + one(1);
};

export const brows = (look: FaceLook, expression: Expression): Drawing => {
  const mood = moods[expression];
  const lift = (look.eyeHeight - 40) * 0.5 - look.jaw * 4;
  return (
    shift(brow(look, mood.brow, -1), -eyeX, eyeY - lift) + shift(brow(look, mood.brow, 1), eyeX, eyeY - lift)
  );
};

const nose = (look: FaceLook, shadow: string): Drawing =>
  shape('M 2 76 C 8 79 12 86 9 89 C 5 92 -3 91 -6 88 C -2 87 2 84 2 76 Z', shadow) +
  (look.jaw > 0.5 ? line('M 7 34 C 5 48 7 58 10 68', shadow, 4) : '') +
  line('M -5 88 C -1 91 4 91 8 88', mix(shadow, ink, 0.55), 3.5) +
  shape(oval(-1, 72, 2.6, 5), '#ffffff', 'fill-opacity="0.55"');

const tear =
  shape('M 62 60 C 64 74 71 88 69 98 C 66 107 56 107 54 98 C 53 88 60 74 62 60 Z', '#bfe4fb') +
  line('M 59 88 C 58 93 58 97 61 99', '#ffffff', 4);

export const skinShadow = (skin: string): string => mix(skin, '#c05f68', 0.34);

/** Skin, ears, cheeks, nose and mouth; eyes, lids and brows come separately. */
export const face = (look: FaceLook, expression: Expression, hairShade: Drawing): Drawing => {
  const mood = moods[expression];
  const [clip, blush] = [uid('face'), uid('blush')];
  const outline = faceOutline(look);
  const shadow = skinShadow(look.skin);
  const large = 1 + (look.age ?? 0) * 0.4;
  const cheek = (side: 1 | -1) =>
    shape(
      oval(66 * side, 74, 30, 17),
      `url(#${blush})`,
      `fill-opacity="${mood.blush === 1 ? 1 : mood.blush * (1 - look.jaw * 0.6)}"`,
    ) +
    (mood.blush === 1
      ? [-12, 0, 12]
          .map(dx => line(`M ${66 * side + dx + 4} 68 L ${66 * side + dx - 4} 80`, '#d95a63', 3.5))
          .join('')
      : '');
  const ear = `M 98 8 C 112 -10 126 0 121 24 C 117 46 108 62 97 58 Z`;
  const ears = shape(ear, look.skin) + line(ear, ink, 4) + line('M 106 14 C 114 14 112 34 104 40', shadow, 4);
  return (
    `<defs><radialGradient id="${blush}"><stop offset="0" stop-color="#f0656d"/><stop offset="1" stop-color="#f0656d" stop-opacity="0"/></radialGradient></defs>` +
    ears +
    flip(ears) +
    `<clipPath id="${clip}">${shape(outline, '#000')}</clipPath>` +
    shape(outline, look.skin) +
    `<g clip-path="url(#${clip})">` +
    shape('M 110 -60 C 92 20 84 76 40 128 C 24 146 12 152 0 160 L 120 160 Z', shadow, 'fill-opacity="0.55"') +
    hairShade +
    cheek(-1) +
    cheek(1) +
    '</g>' +
    line(outline, ink, 4.5) +
    bend(nose(look, shadow), (x, y) => [x * large, 88 + (y - 88) * large + look.jaw * 6]) +
    years(look) +
    (mood.tears ? pair(tear) : '') +
    shift(mouths[mood.mouth](look.lips), 0, 115 + look.jaw * 9)
  );
};

/** Turns a head drawn from the front: what lies nearest to the reader moves furthest. */
export const turnHead = (drawing: Drawing, turn: number): Drawing =>
  turn === 0
    ? drawing
    : bend(drawing, (x, y) => {
        const depth = Math.max(0, 1 - (x / 175) ** 2) * (y < 0 ? Math.max(0.3, 1 + y / 260) : 1);
        return [x + turn * 42 * depth - turn * 8, y];
      });

/** A head seen exactly from the side, facing the reader's right: for two people who look at each other. */
import { type Drawing, uid } from '#art/picture';
import { fade, line, mix, oval, shape } from './draw';
import type { Expression, FaceLook } from './face';
import { ink } from './face';

interface Mood {
  /** Height of the open eye; 0 is shut. */
  open: number;
  /** Back and front end of the brow, upwards. */
  brow: [back: number, front: number];
  /** How far the corner of the mouth goes up. */
  corner: number;
  blush: number;
  parted?: true;
}

const moods: Record<Expression, Mood> = {
  neutral: { open: 1, brow: [0, 0], corner: 2, blush: 0.3 },
  smile: { open: 0.92, brow: [3, 4], corner: 11, blush: 0.5 },
  laugh: { open: 0, brow: [8, 8], corner: 13, blush: 0.7, parted: true },
  angry: { open: 0.8, brow: [10, -14], corner: -5, blush: 0.2, parted: true },
  sad: { open: 0.8, brow: [-10, 12], corner: -8, blush: 0.3 },
  surprised: { open: 1.14, brow: [12, 14], corner: 0, blush: 0.4, parted: true },
  shy: { open: 0.72, brow: [0, 8], corner: 4, blush: 1 },
  cold: { open: 0.62, brow: [2, -8], corner: -2, blush: 0 },
  asleep: { open: 0, brow: [0, 2], corner: 4, blush: 0.8 },
  crying: { open: 0.8, brow: [-12, 14], corner: -8, blush: 0.8 },
};

const outline = (jaw: number, parted: boolean): string => {
  const lower = parted ? 6 : 0;
  const chin = jaw * 5;
  return (
    'M -40 -150 C 20 -172 76 -132 90 -70 C 96 -40 97 -16 93 8 C 89 18 87 26 90 36 ' +
    `C 95 52 102 64 ${108 + jaw * 6} ${74 + jaw * 4} C ${112 + jaw * 5} ${84 + jaw * 3} 104 90 95 92 C 94 97 95 101 99 106 C 102 110 98 113 90 114 ` +
    `L 91 ${115 + lower} C 98 ${117 + lower} 101 ${122 + lower} 97 ${128 + lower} C 92 ${132 + lower} 89 ${135 + lower} 91 ${141 + lower} ` +
    `C ${97 + chin} ${151 + lower} ${94 + chin} ${166 + lower + chin} 76 ${170 + lower + chin} C 50 ${174 + chin} 6 ${150 + jaw * 10} -26 ${98 + jaw * 12} L -70 50 Z`
  );
};

const eye = (look: FaceLook, { open }: Mood): Drawing => {
  const t = look.lashes;
  if (open === 0) {
    return (
      shape(
        `M 40 42 C 52 56 68 58 84 48 L ${86 + t} 55 C 70 ${62 + t} 52 ${60 + t * 0.6} 40 42 Z`,
        '#2a1420',
      ) + (look.jaw < 0.5 ? line('M 70 60 L 74 67 M 80 57 L 86 63', '#2a1420', 4) : '')
    );
  }
  const h = look.eyeHeight * open;
  const [top, bottom] = [32 - h * 0.56, 32 + h * 0.46];
  const [clip, fill] = [uid('eye'), uid('iris')];
  const white = `M 44 ${36} C 50 ${top + 8} 66 ${top - 2} 84 ${top + 2} C 87 ${top + h * 0.4} 85 ${bottom - 8} 79 ${bottom} C 64 ${bottom + 2} 52 ${bottom - 8} 44 36 Z`;
  const deep = mix(look.eyes, '#1c0f26', 0.68);
  const ry = look.eyeHeight * 0.52;
  return (
    `<clipPath id="${clip}">${shape(white, '#000')}</clipPath>${shape(white, '#fffaf8')}<g clip-path="url(#${clip})">` +
    `<defs>${fade(fill, [0, deep], [0.42, mix(look.eyes, '#1c0f26', 0.25)], [1, mix(look.eyes, '#ffffff', 0.28)])}</defs>` +
    shape(oval(75, 31, 11.5, ry + 1), deep) +
    shape(oval(75.5, 31, 9.5, ry - 1), `url(#${fill})`) +
    shape(oval(77, 30, 4.5, ry * 0.46), mix(deep, '#0c0612', 0.6)) +
    shape(oval(72, 31 - ry * 0.42, 4, ry * 0.26), '#ffffff') +
    '</g>' +
    shape(
      `M 38 38 C 48 ${top + 2} 64 ${top - 4 - t} 84 ${top - t * 0.6} L ${86 + t * 1.3} ${top - t * 0.4} C ${88 + t * 0.3} ${top + 3} 86 ${top + 5} 84 ${top + 5} C 66 ${top + 3} 52 ${top + 12} 44 38 Z`,
      '#2a1420',
    ) +
    line(
      `M 80 ${bottom + 1} C 72 ${bottom + 3} 64 ${bottom + 1} 58 ${bottom - 3}`,
      mix(look.skin, '#5a2530', 0.7),
      3,
    ) +
    line(
      `M 46 ${top - t * 0.9} C 56 ${top - 8 - t} 68 ${top - 9 - t} 80 ${top - 6 - t}`,
      mix(look.skin, '#8a3b3a', 0.5),
      3,
    )
  );
};

const brow = (look: FaceLook, [back, front]: Mood['brow']): Drawing => {
  const [y0, y1] = [-8 - back - (look.eyeHeight - 40) * 0.4, -12 - front - (look.eyeHeight - 40) * 0.4];
  const t = look.browWidth * 0.9;
  return shape(
    `M 38 ${y0} C 52 ${y0 - 14} 70 ${y1 - 8} 90 ${y1} L 90 ${y1 + t} C 70 ${y1 + t - 6} 54 ${y0 - 4} 38 ${y0} Z`,
    look.brows,
  );
};

export const sideFace = (look: FaceLook, expression: Expression): Drawing => {
  const mood = moods[expression];
  const whole = outline(look.jaw, mood.parted ?? false);
  const [clip, blush] = [uid('side'), uid('blush')];
  const shadow = mix(look.skin, '#c05f68', 0.34);
  const corner = 113 - mood.corner;
  return (
    `<defs><radialGradient id="${blush}"><stop offset="0" stop-color="#f0656d"/><stop offset="1" stop-color="#f0656d" stop-opacity="0"/></radialGradient></defs>` +
    `<clipPath id="${clip}">${shape(whole, '#000')}</clipPath>${shape(whole, look.skin)}<g clip-path="url(#${clip})">` +
    shape('M -80 -160 L 96 -110 L 94 -52 C 50 -34 10 -10 -10 30 L -80 60 Z', shadow, 'fill-opacity="0.55"') +
    shape('M 70 176 C 30 168 0 140 -20 90 L -70 40 L -60 190 Z', shadow, 'fill-opacity="0.5"') +
    shape(oval(52, 78, 32, 19), `url(#${blush})`, `fill-opacity="${mood.blush}"`) +
    '</g>' +
    (mood.blush === 1
      ? [36, 48, 60].map(x => line(`M ${x + 4} 72 L ${x - 4} 86`, '#d95a63', 3.5)).join('')
      : '') +
    line(whole.replace(/ L -70 50 Z$/, ''), ink, 3) +
    (mood.parted ? shape(`M 92 114 L 92 121 C 84 122 78 119 74 ${corner} Z`, '#8e2a37') : '') +
    line(`M 91 114 C 85 ${114 + mood.corner * 0.2} 78 ${corner + 2} 72 ${corner}`, ink, 4) +
    line('M 98 90 C 93 86 92 81 95 77', shadow, 4) +
    shape('M -36 6 C -46 -12 -14 -18 -10 10 C -8 34 -22 58 -32 54 C -40 40 -40 20 -36 6 Z', look.skin) +
    line('M -36 6 C -46 -12 -14 -18 -10 10 C -8 34 -22 58 -32 54', ink, 4) +
    line('M -30 8 C -22 0 -16 14 -24 34', shadow, 4) +
    eye(look, mood) +
    brow(look, mood.brow) +
    (expression === 'crying'
      ? shape('M 62 60 C 64 74 69 90 67 100 C 64 109 54 109 52 100 C 51 90 60 74 62 60 Z', '#bfe4fb')
      : '')
  );
};

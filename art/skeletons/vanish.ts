/** Pictures that come apart: a hero burns away, a wallpaper dissolves. */
import { oval, shape } from '#art/kit/outline';
import { type Role, roles } from '#art/kit/people/cast/roles';
import { closeUp } from '#art/kit/people/person';
import { portrait, SLOT } from '#art/kit/people/portrait';
import { words } from '#art/kit/shapes';
import { type Drawing, uid } from '#art/picture';
import type { SkeletonTrack } from '#game/engine/skeleton-format';
import type { Doll, DollPart } from './doll';
import { glide, grow } from './track';

interface Crumbling {
  drawing: Drawing;
  width: number;
  height: number;
  columns: number;
  rows: number;
  /** When the last piece is gone. */
  ms: number;
  /** Where the game puts the doll's origin in the drawing. */
  origin: [x: number, y: number];
}

const ember = (size: number): Drawing => {
  const light = uid('ember');
  return (
    `<defs><radialGradient id="${light}"><stop offset="0.2" stop-color="#fff3c9"/><stop offset="0.45" stop-color="#ff9a3c"/><stop offset="1" stop-color="#e4503a" stop-opacity="0"/></radialGradient></defs>` +
    shape(oval(0, 0, size, size * 1.3), `url(#${light})`)
  );
};

/** Always the same disorder. */
const scatter = (place: number, step: number): number => ((place * 7919 + step * 6151 + 17) % 101) / 101;

/** From below, piece by piece, into embers that rise. */
const crumble = ({ drawing, width, height, columns, rows, ms, origin }: Crumbling): Doll => {
  const [w, h] = [width / columns, height / rows];
  const sparks = [ember(16), ember(10)];
  const parts: DollPart[] = [];
  const embers: DollPart[] = [];
  const tracks: SkeletonTrack[] = [];
  for (let place = 0; place < columns * rows; place++) {
    const [column, row] = [place % columns, Math.floor(place / columns)];
    const [x, y] = [column * w, row * h];
    const middle: [number, number] = [x + w / 2, y + h / 2];
    const start = Math.round((1 - (row + 1) / rows) * ms * 0.6 + scatter(place, 1) * ms * 0.12);
    const end = Math.round(start + ms * 0.26);
    const part = `piece-${place}`;
    parts.push({ name: part, drawing, piece: [x, y, w, h], pivot: middle });
    const still = `0 0, ${start} 0, ${end}`;
    tracks.push(
      glide(part, 'alpha', `0 1, ${start} 1, ${end} 0`),
      glide(part, 'y', `${still} ${-70 - scatter(place, 3) * 60}`),
      glide(part, 'x', `${still} ${(scatter(place, 4) - 0.5) * 60}`),
      glide(part, 'rotation', `${still} ${(scatter(place, 2) - 0.5) * 50}`),
      ...grow(part, `0 1, ${start} 1, ${end} 0.5`),
    );
    const glow = `ember-${place}`;
    embers.push({ name: glow, drawing: sparks[place % 2] ?? '', pivot: [0, 0], at: middle, alpha: 0 });
    tracks.push(
      glide(glow, 'alpha', `0 0, ${start} 0, ${start + 90} 1, ${Math.min(ms, end + 200)} 0`),
      glide(glow, 'y', `0 0, ${start} 0, ${ms} ${-160 - scatter(place, 5) * 260}`),
      glide(glow, 'x', `0 0, ${start} 0, ${ms} ${(scatter(place, 6) - 0.5) * 160}`),
    );
  }
  return {
    scale: 1,
    origin,
    window: [-40, -40, width + 80, height + 80],
    parts: [...parts, ...embers],
    animations: [{ ms, tracks }],
  };
};

/** Whoever stands there as this portrait burns as he stands, and on the longest phones down to the lower edge. */
export const burnAway = (number: number, origin: [number, number]): Doll => {
  const { name, ...acting } = roles[number] as Role;
  return crumble({
    drawing: portrait(name, acting),
    width: SLOT.width,
    height: 1640,
    columns: 8,
    rows: 17,
    ms: 2200,
    origin,
  });
};

/** The photo behind the icons of her phone. It fades, and she and the date stay. */
export const wallpaper = (width: number, height: number, isFaded = false): Drawing => {
  const sky = uid('sky');
  return (
    `<linearGradient id="${sky}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#5f3d78"/><stop offset="0.5" stop-color="#ec8a7c"/><stop offset="1" stop-color="#ffc869"/></linearGradient>` +
    `<rect width="${width}" height="${height}" fill="url(#${sky})"/>` +
    shape(oval(width / 2, height * 0.42, 190, 190), '#ffe9b8', 'fill-opacity="0.6"') +
    (isFaded
      ? ''
      : closeUp('varen', {
          wearing: 'modern',
          mood: 'smile',
          at: [width * 0.62, height * 0.46],
          head: 340,
        })) +
    closeUp('lira', { mood: 'joking', facing: 'right', at: [width * 0.3, height * 0.64], head: 320 }) +
    `<path d="M0 ${height - 120}H${width}V${height - 40}H0z" fill="#3a2340" fill-opacity=".72"/>` +
    words('五月 · 有日期为证', width / 2, height - 64, 44, '#fffaf0')
  );
};

export const dissolve = (origin: [number, number]): Doll => {
  const [width, height] = [579, 1197];
  return crumble({
    drawing: wallpaper(width, height),
    width,
    height,
    columns: 5,
    rows: 10,
    ms: 1900,
    origin,
  });
};

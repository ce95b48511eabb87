/** A comic panel: a piece of a place, people in it, and the frame that holds them. */
import { type Drawing, type Picture, picture, through } from '#art/picture';
import { type PlaceName, type PlaceOptions, place } from './places/place';
import { at } from './shapes';
import type { Time } from './tone';

const INK = '#2a1836';

export interface Frame {
  x?: number;
  y?: number;
  width: number;
  height: number;
  /** How far the left and right end of an edge are moved down; the upper one never up. */
  top?: readonly [number, number];
  bottom?: readonly [number, number];
  rim?: string;
}

/** Cuts a drawing (its own top left at 0, 0) to a frame and draws its line. `over` may leave the frame. */
export const framed = (frame: Frame, inside: Drawing, over: Drawing = ''): Drawing => {
  const { x = 0, y = 0, width, height, top = [0, 0], bottom = [0, 0], rim = INK } = frame;
  const line = 4;
  const lowest = height + Math.max(0, ...bottom);
  const edge = `M${line} ${line + top[0]}L${width - line} ${line + top[1]}V${height - line + bottom[1]}L${line} ${height - line + bottom[0]}z`;
  const panel = through(
    width,
    lowest,
    inside,
    fill => `<path d="${edge}" fill="${fill}" stroke="${rim}" stroke-width="8" stroke-linejoin="miter"/>`,
  );
  return `<g transform="translate(${x} ${y})">${panel}${over}</g>`;
};

export interface Scene extends Omit<PlaceOptions, 'width' | 'height' | 'time'> {
  where: PlaceName;
  time?: Time;
}

/** A panel with a place behind its people. */
export const scene = (frame: Frame, { where, time = 'day', ...view }: Scene, over: Drawing = ''): Drawing => {
  const tall = frame.height + Math.max(0, ...(frame.bottom ?? [0]));
  return framed(frame, place(where, { width: frame.width, height: tall, time, ...view }), over);
};

/** Several panels on one long picture. */
export const strip = (width: number, height: number, panels: () => readonly Drawing[]): Picture =>
  picture(width, height, () => panels().join(''));

/** What a round frame shows; its middle is at 0, 0, and so is the middle of the drawing. */
export const medallion = (radius: number, inside: Drawing, rim = INK, line = 8): Drawing => {
  const size = radius * 2;
  const round = through(
    size,
    size,
    at(radius, radius, inside),
    fill =>
      `<circle cx="${radius}" cy="${radius}" r="${radius - line / 2}" fill="${fill}" stroke="${rim}" stroke-width="${line}"/>`,
  );
  return at(-radius, -radius, round);
};

export interface Shot extends Partial<Frame> {
  /** What leaves the frame: a sound, a mark. */
  over?: Drawing;
}

/** A panel as wide as its strip: how far down it begins, and how high it is. */
export const shot = (y: number, height: number, inside: Drawing, { over, ...frame }: Shot = {}): Drawing =>
  framed({ y, width: 700, height, ...frame }, inside, over);

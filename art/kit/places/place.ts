/** Any place by name: a window onto its wide picture. */
import type { Drawing } from '#art/picture';
import { bedroom } from './bedroom';
import { cafe } from './cafe';
import { HIGH, type Place, WIDE } from './planes';
import type { Time } from './tone';

const places = { bedroom, cafe } satisfies Record<string, Place>;

export type PlaceName = keyof typeof places;

export interface PlaceOptions {
  width: number;
  height: number;
  time: Time;
  /** The point of the wide picture (2707 × 1624) that comes to stand in the middle. */
  at?: readonly [number, number];
  /** 1 shows the full height; more comes closer. */
  zoom?: number;
  /** Stands between the middle plane and the front one, in the pixels of the result. */
  people?: Drawing;
}

export const place = (name: PlaceName, options: PlaceOptions): Drawing => {
  const { width, height, time, zoom = 1, people = '' } = options;
  const scale = Math.max((height / HIGH) * zoom, width / WIDE);
  const half = [width / 2 / scale, height / 2 / scale] as const;
  const [x, y] = options.at ?? [WIDE / 2, HIGH / 2];
  const left = Math.min(Math.max(x - half[0], 0), WIDE - half[0] * 2);
  const top = Math.min(Math.max(y - half[1], 0), HIGH - half[1] * 2);
  const { back, middle, front } = places[name](time);
  const window = (plane: Drawing) =>
    `<g transform="scale(${scale}) translate(${-left} ${-top})">${plane}</g>`;
  return window(back + middle) + people + window(front);
};

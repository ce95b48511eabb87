/** A person in the dialogue box who breathes, blinks and whose hair and cloak are never quite still. */
import type { SkeletonAnimation, SkeletonTrack } from '../../src/engine/skeleton-format';
import { layers, type PersonName, type PersonOptions } from '../kit/figure/person';
import { FACE, SCALE } from '../kit/figure/portrait';
import type { Doll } from './doll';

type Property = SkeletonTrack['property'];

/** Swings from `rest` to `far` and back, `times` in a loop. */
const swing = (
  part: string,
  property: Property,
  rest: number,
  far: number,
  ms: number,
  times: number,
): SkeletonTrack => ({
  part,
  property,
  keys: Array.from({ length: times * 2 + 1 }, (_, i) => [
    Math.round((i * ms) / times / 2),
    i % 2 ? far : rest,
  ]),
});

const BLINK = 130;

const blinks = (moments: number[]): SkeletonTrack => ({
  part: 'lids',
  property: 'alpha',
  step: true,
  keys: [
    [0, 0],
    ...moments.flatMap((at): [number, number][] => [
      [at, 1],
      [at + BLINK, 0],
    ]),
  ],
});

/** The same person always has the same rhythm, and no two people the same. */
const rhythm = (seed: number): { ms: number; blinkAt: number[] } => {
  const part = (step: number) => ((seed * 7919 + step * 104729) % 997) / 997;
  const ms = 6400 + Math.round(part(1) * 2400);
  const first = 900 + Math.round(part(2) * 1400);
  const second = Math.round(ms * (0.5 + part(3) * 0.12));
  const third = Math.round(ms * (0.78 + part(4) * 0.12));
  // Some blink twice in a row now and then.
  return { ms, blinkAt: part(5) > 0.5 ? [first, second, third] : [first, first + 260, third] };
};

const breathe = (seed: number): SkeletonAnimation => {
  const { ms, blinkAt } = rhythm(seed);
  return {
    ms,
    tracks: [
      swing('body', 'scaleY', 1, 1.011, ms, 2),
      swing('body', 'scaleX', 1, 1.005, ms, 2),
      swing('head', 'y', 0, -5.5, ms, 2),
      swing('head', 'rotation', -0.5, 0.6, ms, 1),
      swing('hair', 'rotation', 0.7, -0.9, ms, 1),
      swing('tail', 'rotation', 1.2, -1.4, ms, 2),
      swing('cloak', 'scaleX', 1, 1.018, ms, 2),
      swing('cloak', 'rotation', -0.35, 0.35, ms, 1),
      blinks(blinkAt),
    ],
  };
};

/** The cloth goes on below the screen, for the longest phones. */
const LOWER_EDGE = 1640;

/** `place` is where the dialogue box puts the doll's origin; the person stands where the still portrait does. */
export const personDoll = (
  seed: number,
  name: PersonName,
  options: PersonOptions,
  [x, y]: [x: number, y: number],
): Doll => {
  const layer = layers(name, options);
  const parts = [
    { name: 'head', pivot: [0, 190] },
    { name: 'hair', parent: 'head', drawing: layer.hairBack, pivot: [0, -60] },
    { name: 'cloak', drawing: layer.cloak, pivot: [0, 230] },
    { name: 'body', drawing: layer.legs + layer.body + layer.shoulders, pivot: [0, 700] },
    { name: 'tail', parent: 'head', drawing: layer.tail, pivot: [-60, 130] },
    { name: 'face', parent: 'head', drawing: layer.face, pivot: [0, 0] },
    { name: 'lids', parent: 'head', drawing: layer.eyelids, pivot: [0, 0], alpha: 0 },
    { name: 'fringe', parent: 'head', drawing: layer.hairFront, pivot: [0, 0] },
  ].filter(part => part.drawing !== '') as Doll['parts'];
  const names = new Set(parts.map(part => part.name));
  // Who laughs has the eyes closed already.
  if (options.expression === 'laugh') names.delete('lids');
  const { ms, tracks } = breathe(seed);
  return {
    scale: SCALE,
    origin: [(x - FACE.x) / SCALE, (y - FACE.y) / SCALE],
    window: [-FACE.x / SCALE, -FACE.y / SCALE, FACE.x / SCALE, (LOWER_EDGE - FACE.y) / SCALE],
    parts,
    animations: [{ ms, tracks: tracks.filter(track => names.has(track.part)) }],
  };
};

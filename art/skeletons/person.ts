/** A person in the dialogue box who breathes, blinks and whose hair and cloak are never quite still. */
import { type Face, faceOf } from '#art/kit/people/cast/faces';
import type { Gestures } from '#art/kit/people/cast/roles';
import type { Acting, PersonName } from '#art/kit/people/person';
import { FACE, portraitParts, SCALE } from '#art/kit/people/portrait';
import type { Mood } from '#game/common/kit/story';
import type { SkeletonAnimation, SkeletonChange, SkeletonTrack } from '#game/engine/skeleton-format';
import type { Doll } from './doll';
import { glide, jump } from './track';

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

const blinks = (moments: number[]): SkeletonTrack =>
  jump('lids', 'alpha', ['0 0', ...moments.map(at => `${at} 1, ${at + BLINK} 0`)].join());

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
      swing('cloak', 'scaleX', 1, 1.018, ms, 2),
      swing('cloak', 'rotation', -0.35, 0.35, ms, 1),
      blinks(blinkAt),
    ],
  };
};

export interface Stance {
  /** Where the game puts the doll's origin, and where the middle of the face shall lie, on the same ground. */
  place: [x: number, y: number];
  face: [x: number, y: number];
  scale: number;
  width: number;
  height: number;
}

/** In the dialogue box. The cloth goes on below the screen, for the longest phones. */
export const inTheBox = (place: Stance['place']): Stance => ({
  place,
  face: [FACE.x, FACE.y],
  scale: SCALE,
  width: 750,
  height: 1640,
});

/** One arm leaves and the other one arrives in the same swing, in degrees. */
const SWING = 14;

const gesture = (name: string, swing: number): SkeletonChange[] => [
  ['arm', 'alpha', -1],
  ['arm', 'rotation', -swing],
  [`${name} arm`, 'alpha', 1],
  [`${name} arm`, 'rotation', swing],
  [`${name} hand`, 'alpha', 1],
  [`${name} hand`, 'rotation', swing],
];

/** Lays another face over the one at rest. */
const feeling = (mood: Mood, { tilt = 0, sunk = 0, near = 0 }: Face): SkeletonChange[] => [
  [mood, 'alpha', 1],
  [`${mood} brows`, 'alpha', 1],
  ['brows', 'alpha', -1],
  ['head', 'rotation', tilt],
  ['head', 'y', sunk],
  ['all', 'scaleX', near],
  ['all', 'scaleY', near],
];

const unseen = { parent: 'head', pivot: [0, 0], alpha: 0 };

export const personDoll = (
  seed: number,
  name: PersonName,
  acting: Acting,
  stance: Stance,
  moods: readonly Mood[] = [],
  gestures: Gestures = {},
): Doll => {
  const { place, face, scale, width, height } = stance;
  const faces = moods.map(mood => ({ mood, face: faceOf(name, mood, acting.look?.yaw) }));
  const stances = [...new Set(moods.flatMap(mood => gestures[mood] ?? []))];
  const drawn = portraitParts(name, acting, stances);
  const { cloak, hair, body, arm, lids, fringe, brows, worn, hand, felt, others, shoulder } = drawn;
  const over = faces.map(({ mood, face }) => ({ mood, ...felt(face) }));
  // A short picture stands on its lower edge.
  const foot = Math.min(700, (height - face[1]) / scale);
  const swing = acting.facing === 'right' ? -SWING : SWING;
  const limb = { parent: 'body', pivot: shoulder, whole: true };
  const waiting = { ...limb, alpha: 0, rotation: -swing };
  const parts = [
    { name: 'all', pivot: [0, foot] },
    { name: 'head', parent: 'all', pivot: [0, 190] },
    { name: 'cloak', parent: 'all', drawing: cloak, pivot: [0, 230] },
    { name: 'hair', parent: 'head', drawing: hair, pivot: [0, -60] },
    { name: 'body', parent: 'all', drawing: body, pivot: [0, foot] },
    { ...limb, name: 'arm', drawing: arm },
    ...others.map(({ stance, arm }) => ({ ...waiting, name: `${stance} arm`, drawing: arm })),
    { name: 'face', parent: 'head', drawing: drawn.face, pivot: [0, 0] },
    ...over.map(({ mood, face }) => ({ ...unseen, name: mood, drawing: face })),
    { ...unseen, name: 'lids', drawing: lids() },
    { name: 'fringe', parent: 'head', drawing: fringe, pivot: [0, 0] },
    { name: 'brows', parent: 'head', drawing: brows, pivot: [0, 0] },
    ...over.map(({ mood, brows }) => ({ ...unseen, name: `${mood} brows`, drawing: brows })),
    { name: 'worn', parent: 'head', drawing: worn, pivot: [0, 0] },
    { ...limb, name: 'hand', drawing: hand },
    ...others.map(({ stance, hand }) => ({ ...waiting, name: `${stance} hand`, drawing: hand })),
  ].filter(part => part.drawing !== '') as Doll['parts'];
  const names = new Set(parts.map(part => part.name));
  const { ms, tracks } = breathe(seed);
  return {
    scale,
    origin: [(place[0] - face[0]) / scale, (place[1] - face[1]) / scale],
    window: [-face[0] / scale, -face[1] / scale, width / scale, height / scale],
    parts,
    animations: [{ ms, tracks: tracks.filter(track => names.has(track.part)) }],
    poses: Object.fromEntries(
      faces.flatMap(({ mood, face }) => [
        [mood, feeling(mood, face)],
        ...(gestures[mood] ? [[`${mood} gesture`, gesture(gestures[mood], swing)]] : []),
      ]),
    ),
  };
};

/** Flickers into the room out of a screen. */
export const arrival: SkeletonAnimation = {
  ms: 900,
  tracks: [
    glide('all', 'alpha', '0 0, 90 0.7, 160 0.1, 280 0.85, 380 0.3, 560 1'),
    jump('all', 'x', '0 -14, 90 10, 160 -8, 280 5, 380 0'),
    glide('all', 'y', '0 26, 700 0'),
  ],
};

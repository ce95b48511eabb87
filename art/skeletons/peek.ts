/** Behind a curtain that the reader has drawn aside: he tries on a coat, notices somebody, and it snaps shut. */
import { type Ask, person } from '#art/kit/people/person';
import { type Drawing, uid } from '#art/picture';
import type { SkeletonTrack } from '#game/engine/skeleton-format';
import type { Doll, DollPart } from './doll';
import { glide, jump } from './track';

const [WIDTH, HEIGHT] = [750, 1624];
const FEET: readonly [number, number] = [375, 1590];

/** One half of the curtain, with its folds. */
export const curtainHalf = (): Drawing => {
  const cloth = uid('curtain');
  const folds = [0, 1, 2, 3, 4].map(
    fold =>
      `<path d="M ${34 + fold * 78} 0 C ${22 + fold * 78} 500 ${50 + fold * 78} 1100 ${30 + fold * 78} ${HEIGHT}" stroke="#4d1732" stroke-width="12" fill="none" opacity="0.6"/>`,
  );
  return (
    `<linearGradient id="${cloth}" x1="0" x2="0.2" spreadMethod="reflect"><stop offset="0" stop-color="#a83a58"/><stop offset="1" stop-color="#7a2444"/></linearGradient>` +
    `<rect width="390" height="${HEIGHT}" fill="url(#${cloth})"/>${folds.join('')}` +
    `<rect width="390" height="26" fill="#ffc869"/>`
  );
};

const he: Ask = { wearing: 'modern', at: FEET, height: 1400 };
const seenBetween = (part: string, from: number, to: number): SkeletonTrack =>
  jump(part, 'alpha', from === 0 ? `0 1, ${to} 0` : `0 0, ${from} 1, ${to} 0`);

const END = 4500;
/** How far the halves hang from where they meet. */
const ASIDE = 290;
/** He turns round, sees her, blushes; then the curtain. */
const [TURNS, BLUSHES, SHUTS] = [1500, 2700, 3950];

export const peek = (origin: [number, number]): Doll => {
  const half = curtainHalf();
  const feet: [number, number] = [...FEET];
  const parts: DollPart[] = [
    { name: 'back', drawing: person('varen', { ...he, seen: 'back' }), pivot: feet },
    { name: 'front', drawing: person('varen', { ...he, mood: 'shy' }), pivot: feet, alpha: 0 },
    { name: 'startled', drawing: person('varen', { ...he, mood: 'surprised' }), pivot: feet, alpha: 0 },
    { name: 'left', drawing: half, pivot: [0, 0], at: [-10 - ASIDE, 0] },
    { name: 'right', drawing: half, pivot: [0, 0], at: [370 + ASIDE, 0] },
  ];
  const slide = (part: string, away: number) => glide(part, 'x', `0 0, ${SHUTS} 0, ${SHUTS + 160} ${away}`);
  return {
    scale: 1,
    origin,
    window: [-20, 0, WIDTH + 40, HEIGHT],
    parts,
    animations: [
      {
        ms: END,
        tracks: [
          seenBetween('back', 0, TURNS),
          seenBetween('front', BLUSHES, END),
          seenBetween('startled', TURNS, BLUSHES),
          glide('back', 'rotation', `0 -0.6, 750 0.8, ${TURNS} 0`),
          glide('startled', 'y', `0 0, ${TURNS} -16, ${TURNS + 160} 0`),
          slide('left', ASIDE),
          slide('right', -ASIDE),
        ],
      },
    ],
  };
};

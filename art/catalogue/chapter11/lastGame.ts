/** The comic of episode 4, without a word: five players, and everybody who has not gone to bed. */
import { flame, focusLines, streaks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { dogFace } from '#art/kit/people/dog';
import type { Mood } from '#art/kit/people/head/moods';
import { type Acting, closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, type Picture, picture, view } from '#art/picture';
import { five, hall, player } from './players';
import { gate } from './siege';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter11/bg_4/${name}.png`;
const light = 'screen';

/** A face and a colour for each of the five. */
const face = (
  name: PersonName,
  high: number,
  colours: readonly [string, string],
  mood: Mood,
  look: { yaw?: number; tilt?: number },
  wears: { wearing?: 'team' | 'finals' } = {},
): Picture =>
  picture(678, high, () =>
    framed(
      { width: 678, height: high - 30, bottom: [0, 30] },
      stack(
        flood(678, high, ...colours, 20),
        focusLines(678, high, [340, high * 0.5], '#ffffff', 0.5),
        closeUp(name, {
          ...wears,
          mood,
          look,
          eyes: 'ahead',
          at: [340, high * 0.5],
          head: high * 0.82,
          bottom: high,
          light,
        }),
      ),
    ),
  );

/** Somebody in the light of a screen. */
const watching = (high: number, colours: readonly [string, string], people: () => Drawing): Picture =>
  picture(680, high, () =>
    framed(
      { width: 672, height: high - 30, top: [0, 30] },
      stack(flood(680, high, ...colours, 20), glow(340, high * 0.2, 460, '#dff4ff', 0.5), people()),
    ),
  );

/** The player's buttons lie to the right of it. */
const banner = (): Drawing =>
  stack(
    `<path d="M30 60H520V190H30z" fill="#fffaf0" ${pen(8)}/>`,
    words('路过的，冠军！', 275, 146, 62, '#e4503a'),
    `<path d="M30 60V640M520 60V640" ${pen(14, '#a8744c')}/>`,
  );

const fromBehind = (): Drawing =>
  stack(
    hall(750, HIGH, [1353, 700], 1.15),
    glow(375, 620, 520, '#8fd8ff', 0.6),
    `<path d="M-10 1010H760V1070H-10z" fill="#dfe8f8" ${pen(7)}/><path d="M-10 1070H760V${HIGH}H-10z" fill="#141a44"/>`,
    five
      .map(([name, wears], i) =>
        shoulder(name, {
          ...wears,
          at: [70 + i * 152, 1150 + Math.abs(i - 2) * 24],
          head: i === 2 ? 250 : 220,
          soft: 0,
          light,
        }),
      )
      .join(''),
  );

/** The point towards which the page grows lies between her eyes. */
const atHerPlace = (): Drawing =>
  stack(
    flood(750, HIGH, '#101848', '#3f5fa8', 20),
    hall(750, 760, [1353, 560], 1.6),
    dim(750, 760, 0.3, '#0c1440'),
    glow(276, 924, 520, '#8fd8ff', 0.7),
    closeUp('lira', {
      ...player,
      mood: { open: 0.95, brow: -0.2, frown: 0.6, smile: 0.15 },
      look: { yaw: 10 },
      eyes: 'ahead',
      at: [290, 930],
      head: 420,
      light,
    }),
    closeUp('dorin', {
      wearing: 'team',
      mood: { open: 1, brow: -0.1, frown: 0.5, smile: 0.3 },
      look: { yaw: 16 },
      eyes: 'ahead',
      at: [660, 1010],
      head: 380,
      light,
    }),
    `<path d="M-10 1330H760V1400H-10z" fill="#dfe8f8" ${pen(7)}/><path d="M-10 1400H760V${HIGH}H-10z" fill="#141a44"/>`,
  );

const eyes = (): Drawing =>
  stack(
    flood(750, HIGH, '#16205c', '#ff9a5a', 10),
    closeUp('lira', {
      ...player,
      mood: { open: 1.1, brow: -0.1, frown: 0.5, smile: 0.2 },
      look: { yaw: 0 },
      eyes: 'ahead',
      at: [375, 800],
      head: 1560,
      light: 'lamp',
    }),
    sparkle(750, 700, 14, ['#fff3c0', '#ffffff'], 7, 18),
  );

const key = (letter: string, colour: string): Drawing =>
  stack(
    `<path d="M-130 -120H130L158 130H-158z" fill="#1c1834" ${pen(8)}/><path d="M-104 -104H104L124 92H-124z" fill="${colour}" ${pen(7)}/><path d="M-92 -92H92L98 -40H-98z" fill="#ffffff" fill-opacity=".35"/>`,
    words(letter, 0, 56, 150, '#fffaf0', 'stroke="#2a1836" stroke-width="14" paint-order="stroke"'),
  );

const GROUND = 372;
const hero = (stance: Acting['stance'], x: number, facing: 'left' | 'right' = 'right'): Drawing =>
  person('varen', { wearing: 'game', stance, facing, at: [x, GROUND], metre: 130 });
const atGate = (state?: Parameters<typeof gate>[2]): Drawing =>
  stack(flood(336, 560, '#8f7fb8', '#8f7fb8'), at(0, -140, gate(336, 640, state)));
const ownLamp = (): Drawing => stack(glow(66, GROUND - 30, 100, '#ffcf70', 0.9), at(66, GROUND, flame(80)));

/** How she wins: a lamp at home, the long way, a fire at their gate, and back before anybody has passed hers. */
const moves = {
  W: ['#ffb84a', () => stack(atGate(), ownLamp(), hero('crouching', 190, 'left'))],
  E: [
    '#5fc8a8',
    () =>
      stack(
        flood(336, 560, '#241c5c', '#c8503a', 20),
        streaks(336, 560, '#ffd27a', 0, 12),
        hero('running', 150),
      ),
  ],
  Q: ['#ff7a4a', () => stack(atGate('is broken'), at(240, GROUND, flame(240)), hero('pointing', 80))],
  R: [
    '#9a7ae8',
    () =>
      stack(
        atGate(),
        focusLines(336, 560, [150, 280], '#ffe6b0', 0.6),
        ownLamp(),
        hero('hip', 150),
        person('archer', { stance: 'thrown', facing: 'left', at: [262, GROUND], metre: 96 }),
      ),
  ],
} satisfies Record<string, [colour: string, happens: () => Drawing]>;

const keys = (...letters: (keyof typeof moves)[]): Picture =>
  picture(698, 560, () =>
    letters
      .map((letter, i) => {
        const [colour, happens] = moves[letter];
        return framed(
          { x: i * 354, width: 336, height: 530, bottom: i ? [16, 30] : [0, 14] },
          stack(happens(), at(168, 445, key(letter, colour), 0.5)),
        );
      })
      .join(''),
  );

export const lastGame: Catalogue = {
  [file('mainbg1')]: view(750, HIGH, fromBehind),
  [file('tiao11')]: face(
    'lira',
    550,
    ['#ffb84a', '#e4503a'],
    { open: 1, brow: -0.3, frown: 0.7, smile: 0.2 },
    { yaw: -14 },
    player,
  ),
  [file('tiao12')]: face(
    'dorin',
    550,
    ['#ff9a5a', '#ffd86a'],
    { open: 1.1, brow: -0.2, frown: 0.6, gape: 0.8, smile: 0.5 },
    { yaw: 16, tilt: -4 },
    { wearing: 'team' },
  ),
  [file('tiao13')]: face(
    'fenno',
    600,
    ['#6fd0a8', '#3f7ac8'],
    { open: 0.9, brow: -0.1, frown: 0.4, smile: 0.1 },
    { yaw: -18 },
  ),
  [file('tiao14')]: face(
    'ostan',
    550,
    ['#3f6ac8', '#2a2f6c'],
    { open: 0.8, brow: -0.1, frown: 0.3, smile: 0.2 },
    { yaw: 14 },
  ),
  [file('tiao15')]: face(
    'jory',
    450,
    ['#ffe06a', '#ff8a5a'],
    { open: 1.15, brow: -0.2, frown: 0.6, gape: 0.9 },
    { yaw: -12, tilt: 5 },
  ),

  // The Tessel cafe: one of them still stands.
  [file('tiao1')]: watching(600, ['#8a3a4c', '#e88a5a'], () =>
    stack(
      at(0, -20, banner()),
      person('toothpickMan', {
        stance: 'cheering',
        mood: { open: 1, brow: 0.3, gape: 0.9, smile: 0.7 },
        at: [270, 650],
        metre: 236,
        light,
      }),
      closeUp('sunglassesMan', {
        mood: { gape: 0.8, smile: 0.6 },
        look: { yaw: -24 },
        eyes: 'ahead',
        at: [560, 440],
        head: 220,
        bottom: 600,
        light,
      }),
    ),
  ),
  [file('tiao2')]: watching(600, ['#5a2f4c', '#c8704a'], () =>
    stack(
      closeUp('cafeOwner', {
        mood: { open: 1.1, brow: 0.4, smile: 0.2 },
        look: { yaw: -22 },
        eyes: 'ahead',
        at: [210, 280],
        head: 330,
        bottom: 600,
        light,
      }),
      dogFace(490, 420, 1.3, 'wakes'),
    ),
  ),

  // The hospital: a telephone that has been on since May.
  [file('tiao5')]: watching(620, ['#3f5a8c', '#8fb8d8'], () =>
    stack(
      closeUp('patient', {
        mood: { open: 1, brow: 0.5, smile: 0.4 },
        look: { yaw: -18, pitch: -10 },
        eyes: 'ahead',
        at: [260, 290],
        head: 370,
        bottom: 620,
        light,
      }),
      closeHand('patient', { hold: 'phone', wrist: [520, 540], angle: -100, long: 180, light }),
    ),
  ),
  [file('tiao6')]: watching(600, ['#c88aa0', '#ffd0c8'], () =>
    stack(
      closeUp('nurseMei', {
        mood: { open: 1.1, brow: 0.4, gape: 0.7, smile: 0.6 },
        look: { yaw: -20 },
        eyes: 'ahead',
        at: [470, 300],
        head: 330,
        bottom: 600,
        light,
      }),
      closeUp('nurseLin', {
        mood: { open: 1, brow: 0.3, smile: 0.3 },
        look: { yaw: -26 },
        eyes: 'ahead',
        at: [200, 330],
        head: 330,
        bottom: 600,
        light,
      }),
    ),
  ),

  // The camp: today nobody has to run.
  [file('tiao7')]: watching(580, ['#e8733c', '#ffd98a'], () =>
    closeUp('coach', {
      mood: { open: 0.9, brow: 0.3, frown: -0.2, smile: 0.25 },
      look: { yaw: -20 },
      eyes: 'ahead',
      at: [340, 290],
      head: 400,
      bottom: 580,
      light,
    }),
  ),
  [file('tiao8')]: watching(600, ['#5a7ac8', '#ffe0a0'], () =>
    (['rik', 'ivo', 'rok'] as const)
      .map((name, i) =>
        closeUp(name, {
          mood:
            i === 1 ? { open: 0.95, brow: 0.2, smile: 0.3 } : { open: 1.1, brow: 0.4, gape: 0.8, smile: 0.6 },
          look: { yaw: 20 - i * 4 },
          eyes: 'ahead',
          at: [140 + i * 195, i === 1 ? 260 : 330],
          head: 270,
          bottom: 600,
          light,
        }),
      )
      .join(''),
  ),

  // Her living room. He drives at night and sleeps by day, and has never been seen with his eyes open.
  [file('tiao9')]: watching(580, ['#c8704a', '#ffd98a'], () =>
    closeUp('mother', {
      mood: { open: 1, brow: 0.4, frown: -0.2, smile: 0.3 },
      look: { yaw: -18 },
      eyes: 'ahead',
      at: [340, 300],
      head: 390,
      bottom: 580,
      light,
    }),
  ),
  [file('tiao10')]: watching(620, ['#34508c', '#ffb84a'], () =>
    stack(
      focusLines(680, 620, [340, 300], '#ffffff', 0.7),
      closeUp('father', {
        wearing: 'awake',
        mood: { open: 1.4, brow: 0.8, squint: 0, gape: 0.3 },
        look: { yaw: 0 },
        eyes: 'ahead',
        at: [340, 310],
        head: 430,
        bottom: 620,
        light,
      }),
    ),
  ),

  // The arena, and the last four keys.
  [file('mainbg6')]: view(750, HIGH, atHerPlace),
  [file('mainbg7')]: view(750, HIGH, eyes),
  [file('tiao3')]: keys('W', 'E'),
  [file('tiao4')]: keys('Q', 'R'),
};

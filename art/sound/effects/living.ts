/** People and animals: steps, falls, a snap of the fingers, dogs, an owl, a cheering hall. */
import type { Effect, Part } from '../kit/effect';
import { later, step, swish, thud } from './shapes';

const falls = (at: number): Part[] => [
  thud(78, 0.32, { at }),
  { strike: 'body', hz: 150, at, gain: 1.2 },
  { strike: 'wood', hz: 640, at, gain: 0.9 },
  { strike: 'body', hz: 190, at: at + 0.13, gain: 0.6 },
  { source: 'noise', low: 1100, last: 0.3, at, fall: 0.3, gain: 0.5 },
];

const bark = (at: number, hz: number): Part[] => [
  {
    mouth: 'ao',
    last: 0.17,
    hz: [hz, hz * 1.7, hz * 0.9],
    volume: [0, 1, 0.8, 0],
    breath: 0.3,
    head: 1.25,
    at,
  },
  { source: 'noise', band: 1500, q: 0.8, last: 0.1, volume: [0, 1, 0], gain: 0.1, at },
];

const hands = (last: number, often: number): Part => ({
  source: 'grains',
  hz: often,
  band: 1400,
  q: 0.9,
  last,
  volume: [0, 0.7, 1, 0.8, 0],
  gain: 0.8,
});

export const livingEffects: Record<string, Effect> = {
  audio_walk_female_01: {
    parts: step(820, 2600, { times: 5, every: 0.5, stray: 0.06 }),
    room: 'corridor',
    level: -2,
  },
  audio_walk_female_02: {
    parts: step(740, 2400, { times: 4, every: 0.58, stray: 0.06 }),
    room: 'bedroom',
    level: -2,
  },
  audio_walk_male_01: {
    parts: step(230, 1100, { times: 5, every: 0.56, stray: 0.06 }),
    room: 'corridor',
    level: -2,
  },
  audio_walk_male_02: {
    parts: step(200, 1000, { times: 4, every: 0.64, stray: 0.06 }),
    room: 'bedroom',
    level: -2,
  },
  audio_walk_male_02_a: {
    parts: step(205, 1000, { times: 2, every: 0.62, stray: 0.06 }),
    room: 'bedroom',
    level: -2,
  },
  audio_walk_male_02_b: {
    parts: step(190, 950, { times: 2, every: 0.62, stray: 0.06 }),
    room: 'bedroom',
    level: -2,
  },
  audio_run_01: { parts: step(210, 1200, { times: 8, every: 0.29, stray: 0.08 }), room: 'corridor' },
  audio_kuaipao: { parts: step(240, 1300, { times: 11, every: 0.23, stray: 0.08 }), room: 'corridor' },
  audio_houche: {
    parts: [
      { source: 'noise', band: [1500, 900], q: 0.8, last: 0.2, volume: [0, 1, 0], gain: 0.7 },
      ...later(0.18, step(210, 1000)),
    ],
    room: 'bedroom',
  },
  audio_falldown: { parts: [swish(700, 300, 0.2, { gain: 0.5 }), ...falls(0.17)], room: 'bedroom' },
  audio_shuaidao: {
    parts: [{ source: 'noise', band: [900, 2000], last: 0.15, volume: [0, 1, 0], gain: 0.6 }, ...falls(0.13)],
    room: 'bedroom',
  },
  audio_shuaichu: {
    parts: [swish(500, 2400, 0.35), ...falls(0.4), ...falls(0.68).map(part => ({ ...part, gain: 0.4 }))],
    room: 'corridor',
  },
  audio_tui: { parts: [{ strike: 'body', hz: 170 }, swish(500, 1400, 0.25, { gain: 0.9 })] },
  audio_chuai: {
    parts: [swish(600, 1800, 0.13), ...falls(0.11), { strike: 'wood', hz: 190, at: 0.11, ring: 1.5 }],
    room: 'corridor',
  },
  audio_xiangzhi: {
    parts: [
      { source: 'noise', band: 1100, q: 0.9, last: 0.05, volume: [0, 0.3, 0], gain: 0.5 },
      { strike: 'wood', hz: 1750, at: 0.05, ring: 0.35, gain: 1.3 },
    ],
    room: 'hall',
  },
  audio_huanhu: {
    parts: [
      { crowd: 16, last: 2.6, excited: 1 },
      { mouth: 'aoa', last: 2.2, hz: [250, 420, 360], volume: [0, 1, 0], breath: 0.5, gain: 0.4 },
      hands(2.6, 260),
    ],
    room: 'arena',
    level: -1,
  },
  audio_xuanhua: { parts: [{ crowd: 14, last: 2.2, excited: 0.7 }, hands(2.2, 30)], room: 'hall', level: -1 },
  audio_dog: { parts: [...bark(0, 250), ...bark(0.34, 265)], room: 'corridor' },
  audio_dogbark: { parts: [...bark(0, 240), ...bark(0.3, 255), ...bark(0.86, 245)], room: 'corridor' },
  audio_dogwhine: {
    parts: [
      { source: 'triangle', hz: [620, 980, 700], last: 0.5, volume: [0, 1, 0.7, 0], vibrato: [9, 0.4] },
      {
        source: 'triangle',
        hz: [580, 900, 560],
        last: 0.6,
        at: 0.62,
        volume: [0, 0.8, 0.6, 0],
        vibrato: [9, 0.5],
      },
    ],
    level: -3,
  },
  audio_owl: {
    parts: [
      [0, 0.22],
      [0.36, 0.14],
      [0.54, 0.6],
    ].map(([at, last]) => ({
      source: 'sine',
      hz: [610, 650, 585],
      last,
      at,
      volume: [0, 1, 0.9, 0],
      vibrato: [6, 0.25],
    })),
    room: 'arena',
  },
};

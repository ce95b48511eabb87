/** Paper, cloth, food, water and fire under somebody's hands. */
import type { Effect, Part } from '../kit/effect';
import { bells, crackle, later, note, swish, thud } from './shapes';

const sheet = (at: number, last: number, gain = 1): Part[] => [
  swish(1800, 4200, last, { at, gain: 0.7 * gain }),
  crackle(260, 3600, last, { at, gain: 0.6 * gain }),
];

const bubbles = (last: number, often: number): Part[] => [
  {
    source: 'sine',
    hz: [260, 520],
    last: 0.06,
    volume: [0, 1, 0],
    again: { times: Math.round(last * often), every: 1 / often, stray: 0.9 },
    gain: 0.6,
  },
  {
    source: 'sine',
    hz: [480, 900],
    last: 0.04,
    volume: [0, 1, 0],
    again: { times: Math.round(last * often), every: 1 / often, stray: 0.9 },
    gain: 0.35,
  },
  { source: 'noise', low: 900, high: 150, last, volume: [0, 1, 1, 1, 0], pulse: [9, 0.4], gain: 0.22 },
];

const splash = (at: number, last: number, size: number): Part[] => [
  { source: 'noise', band: [2600 / size, 900 / size], q: 0.6, last, at, fall: last, gain: 1.1 },
  {
    source: 'grains',
    hz: [900, 90],
    band: 2600,
    q: 1,
    last,
    at: at + 0.05,
    volume: [0.3, 1, 0.4, 0],
    gain: 0.7,
  },
  thud(90 / size, 0.3, { at }),
];

const munch = (at: number): Part => crackle(500, 1500, 0.13, { at, gain: 1 });

export const matterEffects: Record<string, Effect> = {
  audio_paper: { parts: [...sheet(0, 0.28), ...sheet(0.34, 0.25, 0.8), ...sheet(0.7, 0.3)] },
  audio_turnpage: { parts: sheet(0, 0.42) },
  audio_bingli: {
    parts: [...sheet(0, 0.3), ...sheet(0.32, 0.34), { strike: 'card', hz: 260, at: 0.62, gain: 0.8 }],
  },
  audio_hetong: {
    parts: [
      { source: 'noise', band: [1500, 2300], q: 0.9, last: 0.6, volume: [0, 1, 0.7, 0] },
      { strike: 'card', hz: 240, gain: 0.8 },
    ],
  },
  audio_sizhi: {
    parts: [
      {
        source: 'grains',
        hz: [900, 2200, 1500],
        band: [1700, 3400],
        q: 0.8,
        last: 0.55,
        volume: [0, 0.8, 1, 0.7, 0],
      },
      { source: 'noise', band: [1400, 3600], last: 0.55, volume: [0, 0.6, 1, 0], gain: 0.4 },
      ...sheet(0.62, 0.2, 0.6),
    ],
  },
  audio_paperhit: {
    parts: [
      { strike: 'wood', hz: 620, again: { times: 3, every: 0.2 } },
      { strike: 'body', hz: 180, gain: 0.3, again: { times: 3, every: 0.2 } },
    ],
    room: 'bedroom',
  },
  audio_write: {
    parts: [
      {
        source: 'noise',
        band: 3400,
        q: 1.3,
        last: 0.1,
        volume: [0, 1, 0.6, 0],
        again: { times: 9, every: 0.13, stray: 0.5 },
      },
      { strike: 'card', hz: 500, gain: 0.3, again: { times: 5, every: 0.26, stray: 0.4 } },
    ],
    level: -5,
  },
  audio_cardboard: {
    parts: [
      { strike: 'card', hz: 170, gain: 1.2 },
      { source: 'noise', band: [700, 1500], last: 0.5, at: 0.08, volume: [0, 1, 0.6, 0] },
      crackle(240, 1300, 0.5, { at: 0.1 }),
      { strike: 'card', hz: 210, at: 0.6 },
    ],
  },
  audio_zip: {
    parts: [
      { source: 'saw', hz: [70, 190], band: [1900, 4300], q: 1.4, last: 0.5, volume: [0, 0.8, 1, 0] },
      { source: 'noise', band: [2200, 5000], last: 0.5, volume: [0, 0.5, 0.8, 0], gain: 0.4 },
    ],
  },
  audio_snacka: {
    parts: [
      crackle(700, 3800, 0.4),
      { source: 'noise', band: [2600, 4600], last: 0.16, at: 0.3, volume: [0, 1, 0] },
    ],
  },
  audio_snackb: {
    parts: [
      crackle(900, 4400, 0.3),
      { source: 'noise', band: [2200, 5200], last: 0.26, at: 0.16, volume: [0, 1, 0] },
      crackle(260, 3000, 0.3, { at: 0.4 }),
    ],
  },
  audio_cloth: {
    parts: [
      swish(700, 1700, 0.2),
      swish(1600, 800, 0.28, { at: 0.17 }),
      crackle(160, 1200, 0.4, { gain: 0.5 }),
    ],
  },
  audio_bowl: {
    parts: [
      { strike: 'china', hz: 930 },
      { strike: 'china', hz: 980, at: 0.2, gain: 0.6 },
      { strike: 'china', hz: 1010, at: 0.33, gain: 0.45 },
      { strike: 'china', hz: 1030, at: 0.41, gain: 0.35, again: { times: 7, every: 0.05 } },
    ],
    room: 'bedroom',
  },
  audio_break: {
    parts: [
      { strike: 'glass', hz: 1300 },
      { strike: 'glass', hz: 2300, gain: 0.6, again: { times: 12, every: 0.045, stray: 0.9 } },
      { source: 'noise', high: 3000, last: 0.3, fall: 0.3, gain: 0.9 },
      thud(120, 0.2),
    ],
    room: 'bedroom',
  },
  audio_zaocan: {
    parts: [
      { strike: 'china', hz: 640, ring: 0.6 },
      thud(110, 0.2),
      crackle(420, 2400, 0.35, { at: 0.05 }),
      { strike: 'card', hz: 300 },
    ],
  },
  audio_drink: {
    parts: [
      { source: 'sine', hz: [190, 330], last: 0.12, volume: [0, 1, 0], again: { times: 4, every: 0.36 } },
      {
        source: 'noise',
        band: 1100,
        q: 2,
        last: 0.14,
        volume: [0, 1, 0],
        gain: 0.25,
        at: 0.06,
        again: { times: 4, every: 0.36 },
      },
      { mouth: 'a', last: 0.45, hz: 130, volume: [0, 1, 0], breath: 0.95, at: 1.55, gain: 0.5 },
    ],
  },
  audio_eat: { parts: [0, 0.3, 0.58, 0.87, 1.15].map(munch), level: -3 },
  audio_jiaozi: {
    parts: [{ source: 'noise', band: 900, q: 1, last: 0.1, volume: [0, 1, 0] }, munch(0.1), munch(0.32)],
    level: -3,
  },
  audio_boil: { parts: bubbles(2.6, 13) },
  audio_burnwater: {
    parts: [
      ...bubbles(2.4, 16),
      {
        source: 'sine',
        hz: [900, 1500, 1750],
        last: 1.6,
        at: 0.8,
        volume: [0, 0.2, 0.5, 0],
        vibrato: [7, 0.2],
        gain: 0.35,
      },
    ],
  },
  audio_huoguodaren: {
    parts: [
      ...bubbles(2, 16),
      { strike: 'metal', hz: 300, ring: 2, gain: 0.9 },
      ...bells([note.G4, note.C5, note.D5, note.G5], 0.14, { gain: 0.8 }),
    ],
    room: 'hall',
  },
  audio_water: {
    parts: [
      {
        source: 'noise',
        band: [900, 1300, 1000],
        q: 0.6,
        last: 1.7,
        volume: [0, 1, 0.9, 0.8, 0],
        pulse: [13, 0.3],
      },
      ...bubbles(1.6, 14),
    ],
  },
  audio_burn: {
    parts: [
      {
        source: 'rumble',
        low: [300, 800, 500],
        last: 1.9,
        volume: [0, 1, 0.8, 0],
        pulse: [8, 0.4],
        gain: 1.3,
      },
      { source: 'grains', hz: 34, band: 2600, q: 1, last: 1.9, gain: 1.4 },
      {
        source: 'noise',
        band: 1200,
        q: 0.5,
        last: 1.9,
        volume: [0, 0.7, 0.5, 0],
        pulse: [12, 0.5],
        gain: 0.3,
      },
    ],
  },
  audio_fallwater: {
    parts: [swish(900, 300, 0.2, { gain: 0.5 }), ...splash(0.2, 1.1, 1.5), ...later(0.6, bubbles(1, 12))],
  },
  audio_pool: { parts: [...splash(0, 0.6, 1), ...splash(0.5, 0.5, 0.8)], room: 'hall' },
};

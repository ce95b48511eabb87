/** Things with keys, bells or a plug: keyboards, telephones, clocks, a camera. */
import type { Effect, Part } from '../kit/effect';
import { bells, later, note } from './shapes';

const keys = (times: number, every: number, hz = 1250): Part[] => [
  { strike: 'plastic', hz, again: { times, every, stray: 0.7 } },
  { strike: 'wood', hz: 480, gain: 0.35, at: 0.004, again: { times, every, stray: 0.7 } },
];

const ring = (pitches: number[], every: number, times: number, pause: number): Part[] =>
  pitches.map((hz, n) => ({ strike: 'bell', hz, ring: 0.45, at: n * every, again: { times, every: pause } }));

/** Two tones together, on and off: a line that nobody has picked up yet. */
const waiting: Effect = {
  parts: [440, 480].map(hz => ({
    source: 'sine',
    hz,
    last: 1,
    volume: [0, 1, 1, 1, 1, 1, 0],
    again: { times: 2, every: 2.4 },
  })),
  level: -7,
};

export const deviceEffects: Record<string, Effect> = {
  audio_keyboard_01: { parts: keys(16, 0.11), room: 'bedroom', level: -3 },
  audio_keyboard_02: { parts: keys(10, 0.16, 1100), room: 'bedroom', level: -3 },
  audio_keyboard_03: { parts: keys(30, 0.062, 1350), room: 'bedroom', level: -3 },
  audio_keyboard_04: {
    parts: [...keys(8, 0.1), { strike: 'plastic', hz: 760, at: 1, gain: 1.5 }],
    room: 'bedroom',
    level: -3,
  },
  audio_keyboardsingle: {
    parts: [
      { strike: 'plastic', hz: 1150 },
      { strike: 'wood', hz: 430, gain: 0.5 },
      { strike: 'plastic', hz: 1600, at: 0.09, gain: 0.35 },
    ],
    level: -4,
  },
  audio_computer: {
    parts: [
      { strike: 'plastic', hz: 900 },
      { source: 'rumble', low: [200, 900], last: 1.8, at: 0.1, volume: [0, 0.7, 1, 0], gain: 0.5 },
      ...later(0.7, bells([note.C5, note.G5, note.E5], 0.18, { gain: 0.5 })),
    ],
  },
  audio_phone: { parts: ring([note.E6, note.C6, note.G5, note.C6], 0.14, 2, 1.4), level: -3 },
  audio_phone_2: {
    parts: ring([note.G5, note.A5, note.C6, note.E6, note.D6, note.C6], 0.17, 2, 1.7),
    level: -3,
  },
  audio_phone_3: waiting,
  audio_diatone: waiting,
  audio_alarm: {
    parts: [
      {
        source: 'triangle',
        hz: 1046,
        low: 3600,
        last: 0.09,
        volume: [0, 1, 1, 0],
        again: { times: 4, every: 0.14 },
      },
      {
        source: 'triangle',
        hz: 1046,
        low: 3600,
        last: 0.09,
        at: 0.9,
        volume: [0, 1, 1, 0],
        again: { times: 4, every: 0.14 },
      },
    ],
    level: -5,
  },
  audio_clock: {
    parts: [
      { strike: 'plastic', hz: 1700, again: { times: 4, every: 1 } },
      { strike: 'plastic', hz: 1350, at: 0.5, again: { times: 4, every: 1 } },
    ],
    room: 'bedroom',
    level: -4,
  },
  audio_clock2: {
    parts: [
      { strike: 'metal', hz: 1500, ring: 0.25 },
      { strike: 'wood', hz: 700 },
    ],
    level: -3,
  },
  audio_clock3: {
    parts: [
      { strike: 'wood', hz: 1250, again: { times: 6, every: 0.5 } },
      { strike: 'metal', hz: 2300, ring: 0.06, gain: 0.4, again: { times: 6, every: 0.5 } },
    ],
    room: 'corridor',
    level: -3,
  },
  audio_remote: {
    parts: [
      { strike: 'plastic', hz: 1250 },
      { strike: 'body', hz: 300, gain: 0.2 },
    ],
  },
  audio_camera: {
    parts: [
      { strike: 'plastic', hz: 1500 },
      { source: 'noise', band: 3200, last: 0.05, at: 0.03, volume: [0, 1, 0] },
      { strike: 'plastic', hz: 1150, at: 0.1 },
    ],
  },
};

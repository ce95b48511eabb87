/** What rooms are made of: doors, chairs, curtains, a lift. */
import type { Effect, Part } from '../kit/effect';
import { bells, later, note, swish, thud } from './shapes';

const hinge = (at: number, last: number): Part => ({
  source: 'saw',
  hz: [140, 210, 180, 260],
  band: 1300,
  q: 3,
  last,
  at,
  volume: [0, 0.5, 0.2, 0.6, 0],
  pulse: [37, 0.8],
  gain: 0.16,
});

const latch = (at: number): Part[] => [
  { strike: 'metal', hz: 1350, ring: 0.1, at, gain: 0.7 },
  { strike: 'plastic', hz: 800, at: at + 0.05 },
];

const shut = (hz: number, at: number, gain: number): Part[] => [
  thud(hz, 0.3, { at, gain }),
  { strike: 'wood', hz: hz * 2.3, at, gain: gain * 0.9, ring: 1.4 },
];

/** Wood over a hard floor. */
const scrape = (hz: number, last: number): Part[] => [
  {
    source: 'saw',
    hz: [hz, hz * 1.25, hz * 0.95],
    band: hz * 7,
    q: 2,
    last,
    volume: [0, 1, 0.6, 0.8, 0],
    pulse: [29, 0.5],
    gain: 0.3,
  },
  { source: 'noise', band: 900, q: 0.8, last, volume: [0, 0.8, 0.5, 0], gain: 0.5 },
];

export const roomEffects: Record<string, Effect> = {
  audio_door: { parts: [...latch(0), hinge(0.12, 0.6), ...shut(95, 0.78, 0.7)], room: 'bedroom' },
  audio_dooropen: {
    parts: [...latch(0), hinge(0.12, 0.7), swish(300, 700, 0.6, { at: 0.15, gain: 0.3 })],
    room: 'bedroom',
  },
  audio_kaimen: {
    parts: [...latch(0), hinge(0.1, 0.5), swish(300, 800, 0.5, { at: 0.1, gain: 0.35 })],
    room: 'corridor',
  },
  audio_guanmen: { parts: [hinge(0, 0.35), ...shut(88, 0.38, 1), ...latch(0.42)], room: 'corridor' },
  audio_doorclose: {
    parts: [swish(500, 200, 0.16, { gain: 0.5 }), ...shut(72, 0.13, 1.6), ...latch(0.15)],
    room: 'corridor',
    level: 1,
  },
  audio_doorhandle: { parts: [...latch(0), ...latch(0.22), ...latch(0.4)], room: 'bedroom' },
  // The cafe's glass door slides aside.
  audio_door_open: {
    parts: [
      { source: 'noise', band: [420, 760], q: 0.9, last: 1.1, volume: [0, 0.8, 1, 0.8, 0] },
      { source: 'rumble', low: 240, last: 1.1, volume: [0, 1, 1, 0], gain: 0.7 },
      { strike: 'glass', hz: 620, at: 1.02, gain: 0.3 },
      ...bells([note.E6, note.C6], 0.16, { gain: 0.35 }),
    ],
    room: 'bedroom',
  },
  audio_door_walk_patient: {
    parts: [
      ...latch(0),
      hinge(0.1, 0.5),
      { strike: 'body', hz: 130, at: 0.75, again: { times: 5, every: 0.52, stray: 0.1 } },
      {
        source: 'noise',
        band: 1500,
        q: 0.7,
        last: 0.22,
        volume: [0, 1, 0.5, 0],
        gain: 0.35,
        at: 0.82,
        again: { times: 5, every: 0.52, stray: 0.1 },
      },
    ],
    room: 'corridor',
  },
  audio_elevator: {
    parts: [
      { strike: 'bell', hz: note.A5, gain: 1.1 },
      { source: 'rumble', low: 300, last: 1.3, at: 0.6, volume: [0, 1, 0.9, 0], gain: 0.8 },
      { source: 'noise', band: [500, 900], last: 1.3, at: 0.6, volume: [0, 0.5, 0.4, 0], gain: 0.4 },
      { strike: 'metal', hz: 210, ring: 0.3, at: 1.85, gain: 0.3 },
    ],
    room: 'corridor',
  },
  audio_chair: { parts: scrape(95, 0.65), room: 'bedroom' },
  audio_chairmove: { parts: scrape(120, 0.45), room: 'bedroom' },
  audio_chair_seat: {
    parts: [
      ...scrape(105, 0.5),
      { source: 'noise', low: 900, last: 0.3, at: 0.75, volume: [0, 1, 0.4, 0], gain: 0.7 },
      thud(80, 0.2, { at: 0.75 }),
    ],
    room: 'bedroom',
  },
  audio_curtain: {
    parts: [
      swish(1200, 2800, 0.5),
      { strike: 'metal', hz: 2600, ring: 0.08, gain: 0.35, again: { times: 9, every: 0.05, stray: 0.5 } },
    ],
  },
  audio_curtain_2: {
    parts: [
      swish(2800, 1300, 0.35),
      { strike: 'metal', hz: 2400, ring: 0.08, gain: 0.4, again: { times: 8, every: 0.035, stray: 0.5 } },
    ],
  },
  audio_icebox: {
    parts: [
      { source: 'noise', low: 1300, last: 0.12, volume: [0, 1, 0], gain: 0.9 },
      { strike: 'glass', hz: 1500, at: 0.18, gain: 0.35, again: { times: 3, every: 0.09, stray: 0.8 } },
      { source: 'triangle', hz: 100, last: 1.3, at: 0.1, volume: [0, 0.5, 0.4, 0], gain: 0.5 },
    ],
    room: 'bedroom',
  },
  audio_switch: {
    parts: [
      { strike: 'plastic', hz: 950 },
      { strike: 'plastic', hz: 620, at: 0.025, gain: 0.8 },
    ],
    room: 'bedroom',
    level: -2,
  },
  audio_boxopen: {
    parts: [
      { strike: 'wood', hz: 420, ring: 0.7 },
      hinge(0.05, 0.4),
      ...later(0.4, bells([note.G5, note.C6, note.E6], 0.1, { gain: 0.35 })),
    ],
    room: 'bedroom',
  },
};

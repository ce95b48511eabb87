/** How places sound when nobody says anything: loops that lie far behind the voices. */
import { BED, type Effect, type Part } from '../kit/effect';
import { note } from './shapes';

const wash = (colour: number, gain: number, more: Partial<Part> = {}): Part =>
  ({ source: 'noise', band: colour, q: 0.5, last: BED, wide: true, gain, ...more }) as Part;

const hum = (hz: number, gain: number): Part => ({ source: 'triangle', hz, low: 400, last: BED, gain });

/** Far-off traffic, and a car now and then. */
const traffic: Part[] = [
  { source: 'rumble', low: 260, last: BED, wide: true, gain: 0.3, pulse: [0.13, 0.3] },
  wash(800, 0.3, { pulse: [0.13, 0.3] }),
  {
    source: 'noise',
    band: [300, 700, 280],
    q: 0.7,
    last: 4.5,
    at: 3,
    volume: [0, 0.3, 1, 0.3, 0],
    side: -0.5,
    gain: 0.3,
  },
  {
    source: 'noise',
    band: [280, 800, 300],
    q: 0.7,
    last: 4,
    at: 12,
    volume: [0, 0.3, 1, 0.3, 0],
    side: 0.6,
    gain: 0.3,
  },
  {
    source: 'noise',
    band: [300, 620, 280],
    q: 0.7,
    last: 5,
    at: 16.5,
    volume: [0, 0.3, 1, 0.3, 0],
    side: 0.1,
    gain: 0.2,
  },
];

const rain = (drops: number, gain: number): Part[] => [
  wash(2600, gain * 0.4),
  wash(900, gain * 0.25),
  { source: 'grains', hz: drops, band: 3200, q: 0.9, last: BED, wide: true, gain: gain * 0.5 },
  { source: 'grains', hz: drops / 14, band: 1300, q: 3, last: BED, wide: true, gain: gain * 1.1 },
];

const horns = (at: number, side: number): Part => ({
  source: 'saw',
  hz: 415,
  low: 900,
  last: 0.35,
  at,
  volume: [0, 1, 1, 0],
  side,
  gain: 0.05,
});

const keyboards = (at: number, side: number): Part => ({
  strike: 'plastic',
  hz: 1200,
  at,
  side,
  gain: 0.8,
  again: { times: 26, every: 0.15, stray: 0.9 },
});

const crickets = (hz: number, at: number, side: number): Part => ({
  source: 'sine',
  hz,
  last: 0.42,
  at,
  side,
  volume: [0, 1, 1, 0],
  pulse: [34, 1],
  gain: 0.16,
  again: { times: 13, every: 1.6, stray: 0.25 },
});

const wave = (at: number, side: number): Part[] => [
  {
    source: 'noise',
    band: [350, 1100, 700, 300],
    q: 0.5,
    last: 7,
    at,
    side,
    volume: [0, 0.35, 1, 0.6, 0.25, 0],
    gain: 0.8,
  },
  { source: 'noise', high: 2600, last: 4.5, at: at + 2.4, side, volume: [0, 1, 0.5, 0.2, 0], gain: 0.16 },
];

export const placeEffects: Record<string, Effect> = {
  audio_amb_city: { loop: true, parts: [...traffic, ...rain(420, 2.4)], level: 1 },
  audio_amb_city_norain: {
    loop: true,
    parts: [...traffic, horns(8.3, 0.7), horns(8.8, 0.7), { crowd: 3, last: BED, gain: 0.05, side: -0.3 }],
  },
  amb_rain_heavy: {
    loop: true,
    parts: [...rain(1100, 2), { source: 'rumble', low: 300, last: BED, wide: true, gain: 0.4 }],
    level: 2,
  },
  amb_ocean: {
    loop: true,
    parts: [
      ...wave(0, -0.4),
      ...wave(5.6, 0.4),
      ...wave(11, -0.1),
      ...wave(15.6, 0.3),
      { source: 'rumble', low: 200, last: BED, wide: true, gain: 0.25 },
    ],
    level: 1,
  },
  audio_amb_night: {
    loop: true,
    parts: [
      crickets(4100, 0, -0.6),
      crickets(4450, 0.5, 0.5),
      crickets(3800, 0.9, 0.1),
      wash(420, 0.12, { pulse: [0.1, 0.6] }),
    ],
    level: -3,
  },
  audio_amb_horro: {
    loop: true,
    parts: [
      { source: 'saw', hz: 55, low: 900, last: BED, pulse: [0.1, 0.5], gain: 0.4 },
      { source: 'sine', hz: 58.4, last: BED, pulse: [0.15, 0.6], gain: 0.2 },
      wash(840, 1.6, { q: 6, pulse: [0.2, 0.8] }),
      {
        source: 'sine',
        hz: [622, 640, 615],
        last: 6,
        at: 4,
        volume: [0, 1, 0],
        vibrato: [4, 0.3],
        gain: 0.05,
        side: -0.5,
      },
      {
        source: 'sine',
        hz: [466, 455, 470],
        last: 6,
        at: 13,
        volume: [0, 1, 0],
        vibrato: [4, 0.3],
        gain: 0.05,
        side: 0.5,
      },
    ],
    room: 'arena',
  },
  audio_amb_hospital: {
    loop: true,
    parts: [
      wash(300, 0.25),
      hum(100, 0.05),
      {
        source: 'sine',
        hz: 988,
        last: 0.1,
        at: 1,
        volume: [0, 1, 1, 0],
        gain: 0.14,
        side: 0.6,
        again: { times: 14, every: 1.45 },
      },
      { strike: 'wood', hz: 240, at: 6, gain: 0.1, side: -0.6, again: { times: 7, every: 0.55, stray: 0.1 } },
      { crowd: 2, last: BED, gain: 0.15, side: -0.4 },
      ...[note.E5, note.C5].map(
        (hz, n): Part => ({ strike: 'bell', hz, at: 14 + n * 0.5, gain: 0.07, side: 0.2 }),
      ),
    ],
    room: 'hall',
  },
  audio_amb_wangba: {
    loop: true,
    parts: [
      wash(350, 0.5),
      hum(120, 0.1),
      keyboards(0.4, -0.6),
      keyboards(3.8, 0.5),
      keyboards(8, -0.1),
      keyboards(12, 0.7),
      keyboards(16.4, -0.5),
      { crowd: 5, last: BED, gain: 0.25, excited: 0.1 },
    ],
    room: 'corridor',
  },
  audio_amb_mall: {
    loop: true,
    parts: [
      { crowd: 9, last: BED, gain: 0.3 },
      wash(500, 0.25),
      ...[note.G5, note.E5, note.C5].map(
        (hz, n): Part => ({ strike: 'bell', hz, at: 9 + n * 0.4, gain: 0.12 }),
      ),
      { strike: 'wood', hz: 600, at: 3, gain: 0.08, side: 0.5, again: { times: 9, every: 0.5, stray: 0.1 } },
    ],
    room: 'arena',
  },
  audio_amb_audience: {
    loop: true,
    parts: [
      { crowd: 14, last: BED, gain: 0.4, excited: 0.35 },
      { crowd: 5, last: 2.4, at: 12, gain: 0.3, excited: 1 },
      wash(600, 0.2),
      { source: 'grains', hz: 14, band: 1300, q: 0.9, last: BED, wide: true, gain: 0.3 },
    ],
    room: 'arena',
  },
};

/** What happens in the street and above it. */
import type { Effect } from '../kit/effect';
import { thud } from './shapes';

export const outsideEffects: Record<string, Effect> = {
  audio_carbrake: {
    parts: [
      ...[392, 494].map(hz => ({
        source: 'saw' as const,
        hz,
        low: 1900,
        last: 0.5,
        volume: [0, 1, 1, 1, 0],
        gain: 0.5,
      })),
      {
        source: 'triangle',
        hz: [1350, 1150, 1020],
        last: 0.95,
        at: 0.45,
        volume: [0, 0.9, 0.8, 0],
        vibrato: [23, 0.3],
        gain: 0.5,
      },
      { source: 'noise', band: [2300, 1500], q: 1, last: 0.95, at: 0.45, volume: [0, 1, 0.8, 0], gain: 0.5 },
      thud(66, 0.3, { at: 1.35 }),
    ],
    room: 'hall',
  },
  audio_ambulance: {
    parts: [
      {
        source: 'triangle',
        hz: 880,
        low: 1900,
        last: 0.48,
        volume: [0, 1, 1, 1, 0],
        again: { times: 3, every: 1 },
      },
      {
        source: 'triangle',
        hz: 660,
        low: 1900,
        last: 0.48,
        at: 0.5,
        volume: [0, 1, 1, 1, 0],
        again: { times: 3, every: 1 },
      },
    ],
    room: 'arena',
    level: -5,
  },
  audio_thunder_01: {
    parts: [
      { source: 'noise', low: [6000, 900, 300], last: 0.6, fall: 0.5, gain: 0.8 },
      {
        source: 'rumble',
        low: [2600, 800, 420, 300],
        last: 3,
        volume: [1, 0.7, 0.9, 0.4, 0.5, 0.2, 0],
        pulse: [3, 0.4],
        gain: 3,
      },
    ],
    room: 'arena',
    level: 2,
  },
  audio_thunder_02: {
    parts: [
      {
        source: 'rumble',
        low: [420, 800, 350],
        last: 3.6,
        volume: [0, 0.5, 1, 0.5, 0.7, 0.3, 0],
        pulse: [2.3, 0.5],
        gain: 3,
      },
    ],
    room: 'arena',
    level: 1,
  },
};

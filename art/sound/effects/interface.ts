/** What the interface answers with: clicks, cards, messages, wins. Soft, and all in one key. */
import type { Effect } from '../kit/effect';
import { bells, later, note, swish } from './shapes';

const { G4, A4, C5, D5, E5, G5, A5, C6, D6, E6, G6, C7 } = note;

export const interfaceEffects: Record<string, Effect> = {
  audio_mouseclick: {
    parts: [
      { strike: 'plastic', hz: 1150 },
      { strike: 'wood', hz: 620, gain: 0.5 },
    ],
    level: -5,
  },
  audio_mouse_click: {
    parts: [
      { strike: 'plastic', hz: 1900 },
      { strike: 'plastic', hz: 2400, at: 0.085, gain: 0.6 },
    ],
    level: -5,
  },
  ui_click_begin: { parts: bells([C5, G5, C6], 0.07, { gain: 0.8 }), level: -4 },
  ui_click_negative: {
    parts: [
      { strike: 'wood', hz: 620 },
      { strike: 'wood', hz: 490, at: 0.11 },
    ],
    level: -3,
  },
  audio_startgame: {
    parts: [...bells([C5, E5, G5, C6, E6], 0.06), swish(900, 5000, 0.7, { gain: 0.25 })],
    room: 'hall',
  },
  // A caption is typed: a soft key for every second character, over a breath of air.
  audio_subtitles: {
    parts: [
      { strike: 'plastic', hz: 1400, gain: 0.5, again: { times: 11, every: 0.067, stray: 0.15 } },
      swish(500, 1400, 0.9, { gain: 0.16 }),
    ],
    room: 'bedroom',
    level: -7,
  },
  audio_haogandu: {
    parts: [...bells([G5, C6, E6, G6], 0.085), { strike: 'bell', hz: C5, gain: 0.7, at: 0.25, ring: 1.2 }],
    room: 'dream',
  },
  audio_tujian: {
    parts: [
      swish(600, 4200, 0.5, { gain: 0.5 }),
      ...bells([C6, D6, G6, C7], 0.07, { gain: 0.6 }),
      {
        source: 'triangle',
        hz: C5,
        last: 1.3,
        volume: [0, 0.5, 0.3, 0],
        vibrato: [5, 0.1],
        gain: 0.3,
        at: 0.2,
      },
    ],
    room: 'dream',
  },
  audio_aixin: { parts: bells([E6, A5, C7], 0.09, { gain: 0.7 }), room: 'dream', level: -3 },
  // Two heartbeats, and a light goes on.
  audio_love: {
    parts: [
      { source: 'sine', hz: [82, 52], last: 0.2, fall: 0.3, gain: 1.6, again: { times: 2, every: 0.86 } },
      {
        source: 'sine',
        hz: [70, 46],
        last: 0.2,
        fall: 0.25,
        gain: 1.1,
        at: 0.24,
        again: { times: 2, every: 0.86 },
      },
      ...bells([E5, G5, C6, E6], 0.11, { gain: 0.22 }),
    ],
    room: 'dream',
  },
  audio_pop: { parts: [{ source: 'sine', hz: [320, 900], last: 0.09, volume: [0, 1, 0.6, 0] }], level: -3 },
  audio_drop: {
    parts: [
      { source: 'sine', hz: [620, 560, 1500], last: 0.11, volume: [0, 1, 0.7, 0] },
      { source: 'sine', hz: [900, 800, 1900], last: 0.07, volume: [0, 0.4, 0], at: 0.14 },
    ],
    room: 'corridor',
  },
  audio_chuxian: {
    parts: [
      { source: 'sine', hz: [240, 700], last: 0.16, volume: [0, 1, 0] },
      ...later(0.1, bells([G5, D6], 0.06, { gain: 0.5 })),
    ],
    room: 'hall',
  },
  audio_mingpian: {
    parts: [
      swish(1500, 3800, 0.22, { gain: 0.8 }),
      { strike: 'card', hz: 420, at: 0.19 },
      ...bells([G5, C6], 0.09, { gain: 0.35 }),
    ],
    room: 'bedroom',
  },
  // The messenger's two notes.
  audio_tavo: {
    parts: [
      { strike: 'bell', hz: G5, ring: 0.5 },
      { strike: 'bell', hz: D6, at: 0.13, ring: 0.7 },
    ],
    level: -3,
  },
  audio_trans_a: {
    parts: [swish(400, 3600, 0.42), { strike: 'card', hz: 260, at: 0.38, gain: 1.2 }],
    room: 'hall',
  },
  audio_trans_b: { parts: [{ strike: 'card', hz: 330, gain: 0.6 }, swish(3600, 420, 0.45)], room: 'hall' },
  audio_warning: {
    parts: [
      {
        source: 'triangle',
        hz: A5,
        low: 2600,
        last: 0.16,
        volume: [0, 1, 1, 0],
        again: { times: 3, every: 0.26 },
      },
    ],
    room: 'corridor',
    level: -3,
  },
  audio_achievement: {
    parts: [
      ...[C5, E5, G5].map(hz => ({
        source: 'saw' as const,
        hz,
        low: [900, 3200, 1200],
        last: 1.3,
        volume: [0, 0.4, 0.25, 0],
        gain: 0.3,
        at: 0.16,
      })),
      ...bells([G4, C5, E5, G5, C6], 0.08),
    ],
    room: 'arena',
  },
  audio_victory: {
    parts: [
      ...[
        [C5, 0],
        [C5, 0.16],
        [C5, 0.32],
        [G5, 0.48],
      ].map(([hz, at]) => ({
        source: 'saw' as const,
        hz,
        at,
        low: [1200, 3600, 1500],
        last: at === 0.48 ? 1.2 : 0.14,
        volume: [0, 1, 0.8, 0.5, 0],
        vibrato: [5.5, 0.12] as const,
        gain: 0.4,
      })),
      { source: 'saw', hz: E5, at: 0.48, low: 2200, last: 1.2, volume: [0, 0.7, 0.4, 0], gain: 0.35 },
      ...later(0.5, bells([C6, E6, G6, C7], 0.07, { gain: 0.25 })),
      { source: 'sine', hz: [120, 60], last: 0.4, fall: 0.5, at: 0.48, gain: 0.8 },
    ],
    room: 'arena',
  },
  audio_lose: {
    parts: [E5, D5, C5, A4].map((hz, n) => ({
      source: 'triangle',
      hz: n === 3 ? [hz, hz * 0.94] : hz,
      low: 1600,
      last: n === 3 ? 0.9 : 0.3,
      at: n * 0.26,
      volume: [0, 1, 0.6, 0],
      vibrato: [5, 0.25],
    })),
    room: 'hall',
  },
  audio_kill: {
    parts: [
      { source: 'sine', hz: [150, 48], last: 0.7, fall: 0.7, gain: 1.6 },
      { strike: 'metal', hz: 520, gain: 0.6 },
      {
        source: 'saw',
        hz: [A4, A4 * 1.5],
        low: [700, 3800, 900],
        last: 0.7,
        volume: [0, 0.6, 0.4, 0],
        gain: 0.4,
        at: 0.05,
      },
      swish(4200, 700, 0.5, { gain: 0.5 }),
    ],
    room: 'arena',
    level: 1,
  },
};

/** The game within the story: arrows, fire, lightning, shadows, and whoever comes and goes by them. */
import type { Effect, Part } from '../kit/effect';
import { bells, crackle, later, note, swish, thud } from './shapes';

/** A bow lets go, the arrow sings off. */
const arrow = (hz: number, last: number): Part[] => [
  { source: 'triangle', hz: [hz, hz * 0.7], last: 0.16, fall: 0.18, gain: 0.9 },
  swish(hz * 26, hz * 9, last, { volume: [0, 1, 0.4, 0.15, 0], gain: 0.8 }),
];

const flames = (last: number, volume: number[], colour: number[]): Part[] => [
  { source: 'rumble', last, low: colour, high: 70, volume, gain: 1.4, pulse: [11, 0.35] },
  { source: 'noise', last, band: colour.map(hz => hz * 2.4), q: 0.7, volume, gain: 0.9, pulse: [17, 0.4] },
  crackle(60, 3200, last, { volume, gain: 0.5 }),
];

const blast = (hz: number, last: number): Part[] => [
  thud(hz, last, { gain: 2 }),
  { source: 'noise', low: [5200, 700, 180], last, fall: last, gain: 0.9 },
  { source: 'rumble', low: [1600, 300], last, fall: last * 1.2, gain: 1.6 },
];

/** Electric: a buzz that breaks up into sparks. */
const sparks = (last: number, volume: number[]): Part[] => [
  { source: 'saw', hz: [96, 104, 90, 118], high: 900, low: 6500, last, volume, pulse: [43, 0.9], gain: 0.5 },
  { source: 'grains', hz: 420, high: 2500, last, volume, gain: 0.9 },
];

/** A figure made of shadow: air drawn in, or let go. */
const shadow = (from: number, to: number, last: number, volume: number[]): Effect => ({
  parts: [
    { source: 'noise', band: [from, to], q: 1.6, last, volume, vibrato: [3, 0] },
    { source: 'sine', hz: [from / 5, to / 5], last, volume, vibrato: [6, 0.6], gain: 0.2 },
    { source: 'triangle', hz: [from / 2.5, to / 2.5], last, volume, pulse: [9, 0.8], gain: 0.12 },
  ],
  room: 'dream',
});

/** A blow with a colour of its own: the four skills of the duel. */
const skill = (hz: number, strike: 'metal' | 'glass' | 'wood' | 'bell', colour: number): Effect => ({
  parts: [
    swish(colour, colour * 3, 0.14, { gain: 0.7 }),
    thud(hz, 0.35, { at: 0.1 }),
    { strike, hz: hz * 6, at: 0.1, gain: 0.6 },
  ],
  room: 'hall',
});

const rise = [0, 0.15, 0.35, 0.7, 1, 0];
const burst = [0, 1, 0.7, 0.4, 0.15, 0];

export const battleEffects: Record<string, Effect> = {
  audio_arrow_01: { parts: arrow(190, 0.4) },
  audio_arrow_02: { parts: arrow(230, 0.35) },
  audio_arrow_03: { parts: [...arrow(170, 0.3), { strike: 'wood', hz: 260, at: 0.3, gain: 1.3 }] },
  audio_arrow_04: {
    parts: [
      ...arrow(210, 0.45),
      { source: 'triangle', hz: 88, last: 0.5, fall: 0.5, vibrato: [28, 0.7], at: 0.36, gain: 0.7 },
    ],
  },
  audio_shejian_1: { parts: arrow(205, 0.5) },
  audio_shejian_2: { parts: [...arrow(215, 0.32), { strike: 'card', hz: 240, at: 0.31, gain: 1.3 }] },
  audio_shejian_3: {
    parts: [
      ...arrow(225, 0.32),
      { strike: 'card', hz: 280, at: 0.31, gain: 1.3 },
      ...later(0.4, bells([note.G5, note.C6], 0.08, { gain: 0.4 })),
    ],
  },
  audio_attack_01: {
    parts: [
      swish(700, 4200, 0.2),
      { strike: 'metal', hz: 880, at: 0.16, gain: 0.7 },
      thud(90, 0.3, { at: 0.16 }),
    ],
    room: 'hall',
  },
  audio_hitingame: {
    parts: [thud(110, 0.25), { strike: 'body', hz: 160 }, swish(2600, 500, 0.2, { gain: 0.6 })],
    room: 'corridor',
  },
  audio_hit1: skill(95, 'wood', 900),
  audio_hit2: skill(105, 'metal', 1300),
  audio_hit3: skill(85, 'glass', 1800),
  audio_hit4: {
    parts: [...skill(70, 'metal', 1000).parts, ...later(0.12, blast(52, 0.9))],
    room: 'arena',
    level: 1,
  },
  audio_skillq: { parts: [...flames(0.6, burst, [500, 2600, 400]), thud(80, 0.4)], room: 'hall' },
  audio_fire_cast: {
    parts: [
      ...flames(1.3, rise, [160, 500, 1500]),
      { source: 'triangle', hz: [110, 330], last: 1.3, volume: rise, pulse: [8, 0.4], gain: 0.3 },
    ],
    room: 'hall',
  },
  audio_fire_spell: {
    parts: [swish(500, 3000, 0.4, { gain: 0.8 }), ...flames(0.9, burst, [1600, 500])],
    room: 'hall',
  },
  audio_fire_hit: { parts: [...blast(62, 0.9), ...flames(1.1, burst, [1800, 300])], room: 'arena', level: 1 },
  audio_fire2_cast: {
    parts: [
      ...flames(0.8, rise, [300, 1900]),
      thud(74, 0.5, { at: 0.66 }),
      swish(800, 4500, 0.3, { at: 0.6 }),
    ],
    room: 'hall',
  },
  audio_fire2_hit: {
    parts: [...blast(70, 0.8), { strike: 'metal', hz: 410, gain: 0.4 }, ...flames(0.9, burst, [2200, 400])],
    room: 'arena',
    level: 1,
  },
  audio_fire3_cast: {
    parts: [
      ...flames(1.9, rise, [120, 300, 900, 2600]),
      { source: 'saw', hz: [55, 110, 220], low: [300, 2400], last: 1.9, volume: rise, gain: 0.35 },
    ],
    room: 'arena',
  },
  audio_ele_cast: {
    parts: [
      ...sparks(1, rise),
      { source: 'sine', hz: [220, 880], last: 1, volume: rise, vibrato: [18, 0.8], gain: 0.35 },
    ],
    room: 'hall',
  },
  audio_ele_spell: { parts: [...sparks(0.6, burst), swish(1500, 6000, 0.35)], room: 'hall' },
  audio_ele_hit: { parts: [...blast(75, 0.6), ...sparks(0.8, burst)], room: 'arena', level: 1 },
  audio_ele2_hit: {
    parts: [...blast(58, 0.9), ...sparks(0.5, burst), { strike: 'glass', hz: 900, gain: 0.5 }],
    room: 'arena',
    level: 1,
  },
  audio_shadow_01: shadow(1600, 260, 0.9, [0, 1, 0.6, 0.25, 0]),
  audio_shadow_02: shadow(260, 1500, 0.9, [0, 0.25, 0.6, 1, 0]),
  audio_shadow_03: shadow(500, 1100, 0.6, [0, 0.6, 1, 0.4, 0]),
  audio_xiaoshi: {
    parts: [
      ...shadow(1900, 320, 1.3, [0, 0.9, 0.6, 0.3, 0]).parts,
      ...bells([note.E6, note.C6, note.G5, note.E5], 0.13, { gain: 0.3 }),
    ],
    room: 'dream',
  },
  audio_xiaoshi_vr: {
    parts: [
      ...shadow(1500, 240, 1.7, [0, 0.8, 0.6, 0.3, 0]).parts,
      ...flames(1.5, [0, 0.3, 0.15, 0.05, 0], [700, 200]),
      ...bells([note.E6, note.D6, note.A5, note.E5], 0.2, { gain: 0.3 }),
    ],
    room: 'dream',
  },
  audio_baiguang: {
    parts: [
      swish(1200, 7000, 0.5, { gain: 0.5 }),
      ...bells([note.G5, note.C6, note.G6, note.C7], 0.03, { gain: 0.5 }),
    ],
    room: 'dream',
  },
  audio_hedaoyan: {
    parts: [
      { strike: 'glass', hz: 2100, ring: 1.4 },
      { strike: 'bell', hz: 3140, at: 0.05, gain: 0.4 },
      swish(3000, 7000, 0.2, { gain: 0.3 }),
    ],
    room: 'dream',
    level: -3,
  },
  audio_fly: {
    parts: [
      swish(260, 1900, 0.7),
      { source: 'sine', hz: [120, 420], last: 0.6, volume: [0, 1, 0], gain: 0.35 },
    ],
    room: 'hall',
  },
  audio_shanxian: {
    parts: [
      swish(5000, 900, 0.12),
      { source: 'sine', hz: [1400, 180], last: 0.16, volume: [0, 1, 0], gain: 0.7 },
      swish(900, 5200, 0.2, { at: 0.15, gain: 0.8 }),
    ],
    room: 'hall',
  },
  audio_fantan: {
    parts: [
      { strike: 'glass', hz: 640, ring: 1.5 },
      thud(88, 0.4),
      {
        source: 'sine',
        hz: [300, 1200],
        last: 0.5,
        volume: [0, 1, 0.3, 0],
        vibrato: [14, 1],
        gain: 0.5,
        at: 0.04,
      },
      swish(900, 4800, 0.45, { at: 0.05 }),
    ],
    room: 'arena',
  },
  audio_nengliangti: {
    parts: [
      swish(320, 2400, 0.4),
      swish(2400, 400, 0.5, { at: 0.34 }),
      { source: 'sine', hz: [160, 330, 190], last: 0.85, volume: [0, 1, 0], vibrato: [9, 0.8], gain: 0.6 },
    ],
    room: 'dream',
  },
  audio_shua: { parts: [swish(900, 5200, 0.22)] },
  audio_shuashua: { parts: [swish(900, 4600, 0.18), swish(1200, 5600, 0.18, { at: 0.21 })] },
  // A potion: the cork, the gulp, the glow.
  audio_yaoshuiping: {
    parts: [
      { source: 'sine', hz: [380, 950], last: 0.06, volume: [0, 1, 0] },
      {
        source: 'sine',
        hz: [260, 420],
        last: 0.1,
        volume: [0, 1, 0],
        at: 0.2,
        again: { times: 3, every: 0.14 },
      },
      ...later(0.6, bells([note.C6, note.E6, note.G6], 0.08, { gain: 0.35 })),
    ],
    room: 'corridor',
  },
};

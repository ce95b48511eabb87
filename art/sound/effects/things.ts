/** Things in rooms: doors, chairs, paper, telephones, food and water. */
import type { Effect, Part } from '../kit/effect';
import { bells, crackle, note, swish, thud } from './shapes';

const keys = (times: number, every: number, hz = 1250): Part[] => [
  { strike: 'plastic', hz, again: { times, every, stray: 0.7 } },
  { strike: 'wood', hz: 480, gain: 0.35, at: 0.004, again: { times, every, stray: 0.7 } },
];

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

const sheet = (at: number, last: number, gain = 1): Part[] => [
  swish(1800, 4200, last, { at, gain: 0.7 * gain }),
  crackle(260, 3600, last, { at, gain: 0.6 * gain }),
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

export const thingEffects: Record<string, Effect> = {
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
      ...bells([note.C5, note.G5, note.E5], 0.18, { gain: 0.5 }).map(bell => ({
        ...bell,
        at: (bell.at ?? 0) + 0.7,
      })),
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
  audio_switch: {
    parts: [
      { strike: 'plastic', hz: 950 },
      { strike: 'plastic', hz: 620, at: 0.025, gain: 0.8 },
    ],
    room: 'bedroom',
    level: -2,
  },
  audio_remote: {
    parts: [
      { strike: 'plastic', hz: 700 },
      { strike: 'body', hz: 300, gain: 0.4 },
    ],
    level: -4,
  },
  audio_camera: {
    parts: [
      { strike: 'plastic', hz: 1500 },
      { source: 'noise', band: 3200, last: 0.05, at: 0.03, volume: [0, 1, 0] },
      { strike: 'plastic', hz: 1150, at: 0.1 },
    ],
  },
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
      { strike: 'wood', hz: 250, again: { times: 3, every: 0.2 } },
      { strike: 'body', hz: 130, again: { times: 3, every: 0.2 } },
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
  audio_boxopen: {
    parts: [
      { strike: 'wood', hz: 420, ring: 0.7 },
      hinge(0.05, 0.4),
      ...bells([note.G5, note.C6, note.E6], 0.1, { gain: 0.35 }).map(bell => ({
        ...bell,
        at: (bell.at ?? 0) + 0.4,
      })),
    ],
    room: 'bedroom',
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
    parts: [
      swish(900, 300, 0.2, { gain: 0.5 }),
      ...splash(0.2, 1.1, 1.5),
      ...bubbles(1, 12).map(part => ({ ...part, at: 0.6 })),
    ],
  },
  audio_pool: { parts: [...splash(0, 0.6, 1), ...splash(0.5, 0.5, 0.8)], room: 'hall' },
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

/** Who stands in the dialogue box under which number, in which clothes, and how. */
import type { Mood, Speaker } from '#game/common/kit/story';
import type { Acting, PersonName } from '../person';
import type { StanceName } from '../stances/flat';

export interface Role extends Acting {
  name: PersonName;
}

const left = { facing: 'left' } as const;
const right = { facing: 'right' } as const;

/** From a pitch of 5 on the underside of the chin is seen, and it would stay behind when the head moves. */
export const roles: Record<number, Role> = {
  1: { name: 'toothpickMan', stance: 'pocket', ...left, look: { yaw: 16, tilt: 4 } },
  2: { name: 'halden', wearing: 'white', stance: 'pocket', ...right, look: { yaw: -24 } },
  3: { name: 'patient', stance: 'shy', ...left },
  4: { name: 'nurse', stance: 'holding', ...left, look: { yaw: 18 } },
  5: { name: 'varen', wearing: 'game', stance: 'pocket', ...right, look: { yaw: -34, pitch: 4 } },
  6: { name: 'teoric', wearing: 'private', stance: 'standing', ...left, look: { yaw: 36, pitch: -4 } },
  9: { name: 'jory', stance: 'pocket', ...right, look: { yaw: -12, tilt: -5 } },
  10: { name: 'halden', wearing: 'private', stance: 'standing', ...left, look: { yaw: 22, tilt: 3 } },
  11: { name: 'manager', stance: 'holding', ...right, look: { yaw: -20 } },
  12: { name: 'staff', stance: 'holding', ...left, look: { yaw: 26, pitch: -5, tilt: 5 } },
  13: { name: 'fenno', stance: 'pocket', ...left, look: { yaw: 14, tilt: -6 } },
  14: { name: 'varen', wearing: 'modern', stance: 'standing', ...left, look: { yaw: 28, pitch: 3, tilt: 3 } },
  15: { name: 'shopAssistant', stance: 'hip', ...right, look: { yaw: -16 } },
  16: { name: 'teaSeller', stance: 'holding', ...left, look: { yaw: 30, tilt: 5 } },
  18: { name: 'nurseLin', stance: 'thinking', ...right, look: { yaw: -26 } },
  19: { name: 'nurseMei', stance: 'holding', ...left, look: { yaw: 12, tilt: -4 } },
  20: { name: 'passerBy', stance: 'holding', ...right, look: { yaw: -18 } },
  21: { name: 'paleGirl', stance: 'standing', ...left, look: { yaw: 4, pitch: -9, tilt: 0 } },
  22: { name: 'gamer', stance: 'pocket', ...right, look: { yaw: -30 } },
  23: { name: 'fanGirl', stance: 'greeting', ...left, look: { yaw: 10, tilt: -6 } },
  24: { name: 'cafeOwner', stance: 'crossed', ...right, look: { yaw: -14, tilt: -3 } },
  25: { name: 'student', stance: 'shy', ...left, look: { yaw: 20, pitch: -4 } },
  26: { name: 'bigFan', stance: 'crossed', ...left, look: { yaw: 18 } },
  27: { name: 'reporter', stance: 'holding', ...right, look: { yaw: -24 } },
  28: { name: 'grandpa', stance: 'hip', ...left, look: { yaw: 24 } },
  29: { name: 'halden', wearing: 'officer', stance: 'standing', ...right, look: { yaw: -38, pitch: 4 } },
  30: { name: 'teoric', wearing: 'club', stance: 'standing', ...left, look: { yaw: 32, pitch: -3, tilt: 2 } },
  31: { name: 'ostan', stance: 'crossed', ...right, look: { yaw: -10 } },
  32: { name: 'hunter', stance: 'standing', ...left, look: { yaw: 34, pitch: 4 } },
  33: { name: 'quorin', stance: 'holding', ...left, look: { yaw: 16 } },
  34: { name: 'mirela', stance: 'hip', ...right, look: { yaw: -28, pitch: 4, tilt: -4 } },
  35: { name: 'bram', stance: 'thinking', ...left, look: { yaw: 22 } },
  36: { name: 'kexa', stance: 'hip', ...right, look: { yaw: -16, tilt: -5 } },
  37: { name: 'ansel', stance: 'pocket', ...left, look: { yaw: 26, pitch: 3 } },
  38: { name: 'mother', stance: 'hip', ...right, look: { yaw: -18, tilt: -4 } },
  39: { name: 'cakeOwner', stance: 'holding', ...left, look: { yaw: 14 } },
  40: { name: 'dorin', stance: 'hip', ...left, look: { yaw: 18, tilt: -7 } },
  41: { name: 'ivo', stance: 'crossed', ...right, look: { yaw: -34, pitch: 4 } },
  42: { name: 'father', stance: 'standing', ...left, look: { yaw: 18, tilt: 8 } },
  43: { name: 'trainee', stance: 'standing', ...right, look: { yaw: -12 } },
  45: { name: 'rik', stance: 'pocket', ...left, look: { yaw: 24 } },
  46: { name: 'rok', stance: 'pocket', ...right, look: { yaw: -24 } },
  47: { name: 'coach', stance: 'crossed', ...left, look: { yaw: 12, pitch: -4 } },
  48: {
    name: 'ossa',
    stance: 'holding',
    ...right,
    look: { yaw: 14, pitch: -16 },
    mood: { open: 0.42, gaze: [0, 0.9] },
  },
  49: { name: 'pell', stance: 'holding', ...left, look: { yaw: 28 } },
  50: { name: 'sunglassesMan', stance: 'crossed', ...right, look: { yaw: -8 } },
  51: { name: 'reporter', stance: 'holding', ...left, look: { yaw: 20 }, mood: 'surprised' },
  52: { name: 'varen', wearing: 'ice', stance: 'standing', ...right, look: { yaw: -18, tilt: -4 } },
  53: { name: 'fanGirl', stance: 'holding', ...right, look: { yaw: -22, pitch: -6 }, mood: 'shy' },
  54: { name: 'halden', wearing: 'swim', stance: 'hip', ...left, look: { yaw: 30, tilt: 4 } },
  55: { name: 'teoric', wearing: 'unknown', stance: 'standing', ...left, look: { yaw: 30, pitch: -4 } },
  56: {
    name: 'varen',
    wearing: 'baker',
    stance: 'holding',
    ...right,
    look: { yaw: -20, tilt: -3 },
    mood: 'moved',
  },
  57: {
    name: 'varen',
    wearing: 'modern',
    stance: 'standing',
    ...right,
    look: { yaw: -16, tilt: -5 },
    mood: { open: 0.86, squint: 0.35, brow: 0.35, frown: -0.45, smile: 0.85, lean: 0.2, blush: 0.55 },
  },
  58: {
    name: 'varen',
    wearing: 'modern',
    stance: 'standing',
    ...left,
    look: { yaw: 8, tilt: 4 },
    mood: {
      open: 0.74,
      squint: 0.8,
      brow: 0.5,
      frown: -0.8,
      smile: 1,
      lean: 0,
      gape: 0.2,
      wide: 1.1,
      teeth: 1,
      blush: 0.8,
      tears: 1,
    },
  },
  59: {
    name: 'teoric',
    wearing: 'bandaged',
    stance: 'nursing',
    ...left,
    look: { yaw: 32, pitch: -3, tilt: 2 },
  },
  60: { name: 'dorin', wearing: 'team', stance: 'hip', ...left, look: { yaw: 18, tilt: -7 } },
  61: { name: 'halden', wearing: 'black', stance: 'standing', ...right, look: { yaw: -38, pitch: 4 } },
  62: { name: 'varen', wearing: 'drenched', stance: 'pocket', ...right, look: { yaw: -34, pitch: 4 } },
  63: { name: 'varen', wearing: 'rain', stance: 'standing', ...left, look: { yaw: 28, pitch: 3, tilt: 3 } },
  64: { name: 'quorin', wearing: 'withoutGlasses', stance: 'holding', ...left, look: { yaw: 16 } },
  65: { name: 'teoric', wearing: 'rain', stance: 'standing', ...left, look: { yaw: 32, pitch: -3, tilt: 2 } },
  66: {
    name: 'teoric',
    wearing: 'withoutCoat',
    stance: 'standing',
    ...left,
    look: { yaw: 32, pitch: -3, tilt: 2 },
  },
  67: { name: 'dorin', wearing: 'pyjamas', stance: 'hip', ...left, look: { yaw: 18, tilt: -7 } },
  68: { name: 'jory', stance: 'filming', ...right, look: { yaw: -12, tilt: -5 } },
  500: { name: 'student', stance: 'standing', ...right, look: { yaw: -20 } },
  501: { name: 'passerBy', stance: 'standing', ...left, look: { yaw: 20 } },
};

/** Lira beside her own words, by what the words call her clothes. */
export const hers: Record<NonNullable<Speaker['clothes']> | '', Acting> = {
  '': {},
  Jersey: { wearing: 'team' },
  HisCoat: { wearing: 'hisCoat' },
  PaleCoat: { wearing: 'paleCoat' },
  Swim: { wearing: 'swim' },
  Finals: { wearing: 'finals' },
  Rain: { wearing: 'rain' },
};

export type Gestures = Partial<Record<Mood, StanceName>>;

const bashful: Gestures = { pleased: 'ruffling', caught: 'neck', worried: 'neck' };

/**
 * The stance whose right arm comes with a mood, for those whom the reader sees most: a portrait's first gesture costs
 * as much as four faces, every other one as two.
 */
export const gestures: Record<number, Gestures> = {
  2: { pleased: 'glasses', caught: 'glasses' },
  5: { pleased: 'ruffling' },
  6: { caught: 'covering' },
  9: { pleased: 'greeting' },
  66: { caught: 'covering' },
  10: { pleased: 'glasses', caught: 'glasses' },
  14: bashful,
  63: bashful,
  30: { caught: 'covering' },
  59: { caught: 'covering' },
  65: { caught: 'covering' },
  36: { pleased: 'greeting' },
  40: { pleased: 'greeting', startled: 'greeting' },
  60: { pleased: 'greeting', startled: 'greeting' },
  34: { pleased: 'thinking', soft: 'shy', caught: 'shy', worried: 'shy' },
};

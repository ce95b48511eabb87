/** The words of older pictures for people in a panel: `near` is head and chest, `far` the whole figure. */
import type { Drawing } from '#art/picture';
import { solid } from './light';
import { layered } from './people/body/stack';
import { people } from './people/cast/cast';
import type { Mood } from './people/head/moods';
import {
  type Acting,
  type Ask,
  layersOf,
  type Occasion,
  type PersonName,
  person,
  upright,
} from './people/person';
import { tall } from './people/posing';
import { type Grade, grade, mix, regrade } from './tone';

const moods = {
  neutral: undefined,
  smile: { smile: 0.9, gape: 0, squint: 0.4 },
  laugh: 'joking',
  angry: 'angry',
  sad: { smile: -0.6, lean: 0, frown: -1, brow: 0.3, open: 0.8, gape: 0 },
  surprised: 'surprised',
  shy: 'shy',
  cold: { smile: -0.2, lean: 0, open: 0.74, frown: 0.3, brow: -0.1, gape: 0 },
  asleep: { open: 0, gape: 0, smile: 0.3 },
  crying: 'hurt',
} satisfies Record<string, Mood | undefined>;

const stances = {
  stand: 'standing',
  pockets: 'pocket',
  hip: 'hip',
  crossed: 'crossed',
  wave: 'greeting',
  think: 'thinking',
  offer: 'greeting',
  point: 'pointing',
  cheer: 'cheering',
  hold: 'holding',
  raise: 'cheering',
  type: 'atDesk',
  play: 'atDesk',
  phone: 'phoning',
  sit: 'onBed',
  walk: 'walking',
  run: 'running',
  kneel: 'kneeling',
  kick: 'towardsUs',
} satisfies Record<string, Acting['stance']>;

export interface Doing {
  expression?: keyof typeof moods;
  clothes?: Occasion;
  pose?: keyof typeof stances;
  /** `left` and `right` are half turned; `west` and `east` are the sides, for two who look at each other. */
  view?: 'front' | 'left' | 'right' | 'back' | 'west' | 'east';
  /** Where the eyes look, in small steps to the right and down. */
  gaze?: readonly [number, number];
  /** Tilts the head to the reader's right, in degrees. */
  tilt?: number;
}

export interface Stand extends Doing {
  x: number;
  y: number;
  scale?: number;
  turn?: number;
  /** The light of the place that falls on them. */
  light?: Grade;
}

const views: Record<NonNullable<Doing['view']>, Acting> = {
  front: { look: { yaw: 14 } },
  left: { look: { yaw: 36 } },
  right: { facing: 'right', look: { yaw: -36 } },
  back: { seen: 'back' },
  west: { seen: 'side', look: { yaw: 88 } },
  east: { seen: 'side', facing: 'right', look: { yaw: -88 } },
};

/** What they wear unless a picture says more. */
const usual: Partial<Record<PersonName, Occasion>> = { varen: 'game', teoric: 'club' };

const acting = (
  name: PersonName,
  { expression = 'neutral', pose = 'stand', view = 'front', ...more }: Doing,
): Acting => {
  const { gaze, tilt = 0, clothes } = more;
  const seen = views[view];
  const mood: Mood | undefined = moods[expression];
  return {
    ...seen,
    stance: stances[pose],
    look: { ...seen.look, tilt },
    eyes: view === 'front' || gaze ? 'reader' : 'ahead',
    mood: gaze && typeof mood !== 'string' ? { ...mood, gaze: [gaze[0] / 7, gaze[1] / 9] } : mood,
    wearing: clothes ?? usual[name],
  };
};

/** From the chin to the crown with the hair. */
const HEAD = 335;

/** Drawn as large as it is seen, so that nobody pays for lines that are too thin to see. */
const closeBy = (name: PersonName, doing: Doing, size = 1): Ask => {
  const height = HEAD * size * 0.93 * tall(people[name]);
  // from the side the middle of a face is far before the neck
  const x = doing.view === 'east' ? -70 * size : doing.view === 'west' ? 70 * size : 0;
  const ask = { ...acting(name, doing), at: [x, height - HEAD * size * 0.56] as const, height, bottom: 2000 };
  return upright(name, { ...ask, furniture: false });
};

/** Around the middle of a face 300 high. */
export const bust = (name: PersonName, doing: Doing = {}, size = 1): Drawing =>
  person(name, closeBy(name, doing, size));

/** Just the head, in the same scale. */
export const head = (name: PersonName, doing: Doing = {}, size = 1): Drawing =>
  layered(layersOf(name, closeBy(name, doing, size)).layers, ['hair', 'head']);

/** The middle of the feet at 0, 0; somebody of 180 centimetres is 1500 tall. */
export const figure = (name: PersonName, doing: Doing = {}, size = 1): Drawing =>
  person(name, { ...acting(name, doing), at: [0, 0], metre: 833 * size, furniture: false });

const put = (drawing: Drawing, { x, y, turn = 0, light }: Stand): Drawing =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${solid(light ? regrade(drawing, light) : drawing)}</g>`;

/** Head and chest; `x`, `y` is the middle of a face that is 300 high at scale 1. */
export const near = (name: PersonName, at: Stand): Drawing => put(bust(name, at, at.scale), at);
/** The same with closed eyes. */
export const asleep = (name: PersonName, at: Stand): Drawing => near(name, { ...at, expression: 'asleep' });
/** The whole figure; `x`, `y` is between the feet, 1500 high at scale 1. */
export const far = (name: PersonName, at: Stand): Drawing => put(figure(name, at, at.scale), at);
/** Only the outline, in one colour. */
export const shadow = (name: PersonName, at: Stand, colour = '#1a1236'): Drawing =>
  put(
    regrade(figure(name, at, at.scale), () => colour),
    { ...at, light: undefined },
  );

/** Moonlight on a face: the night's colours, but one can still read it. */
export const moonlit: Grade = colour => mix(colour, grade('night', 'outside')(colour), 0.42);

/** An outline with the moon behind it: nobody sees a face. */
export const backlit = (name: PersonName, at: Stand, rim = '#a9c0ff', dark = '#15112e'): Drawing =>
  shadow(name, { ...at, x: at.x - 7 * (at.scale ?? 1), y: at.y - 3 }, rim) + shadow(name, at, dark);

/** The blue of a screen on faces in a dark room. */
export const screenlit: Grade = colour => mix(mix(colour, '#3a3f98', 0.1), '#8fd8ff', 0.07);
/** Somebody one would rather not see: the face can be read, but it belongs to the dark. */
export const looming: Grade = colour => mix(colour, '#24123f', 0.7);

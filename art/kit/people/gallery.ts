/** Everything there is to choose from, by the names that a picture writes. */
import type { Drawing } from '#art/picture';
import { type Mood, moods as said } from '#game/common/kit/story';
import { drawHand, type HoldName, holds } from './body/hand';
import { place, seenBy } from './body/space';
import { people } from './cast/cast';
import { faceOf } from './cast/faces';
import type { Person } from './cast/person';
import { gestures, roles } from './cast/roles';
import { moods } from './head/moods';
import { type Acting, closeUp, type Occasion, type PersonName, person, personNames } from './person';
import { acts } from './stances/acts';
import { type CoupleName, couples } from './stances/couples';
import { type StanceName, stances } from './stances/flat';
import { together } from './together';

export type Cell = () => Drawing;

interface Show {
  width: number;
  height: number;
  cells: () => Record<string, Cell>;
}

const entries = <Name extends string>(
  names: readonly Name[],
  draw: (name: Name, index: number) => Drawing,
): Record<string, Cell> => Object.fromEntries(names.map((name, index) => [name, () => draw(name, index)]));

const leads = ['lira', 'varen', 'halden', 'teoric', 'mirela'] as const;
const pairs = [
  ['varen', 'lira'],
  ['teoric', 'lira'],
  ['halden', 'lira'],
] as const;

const stance = (name: StanceName | keyof typeof acts, index: number): Drawing =>
  person(leads[index % 5], { stance: name, eyes: 'ahead', at: [240, 480], metre: 210 });

/** The middle of the two stands in the middle of the cell. */
const couple = (name: CoupleName, index: number): Drawing => {
  const { his, hers, from, above = 8 } = couples[name];
  const [one, other] = [his, hers].map(({ at = '0,0,0' }) => seenBy({ from, above })(place(at))[0]);
  return together(name, { who: pairs[index % 3], at: [240 - (one + other) * 26, 450], height: 410 });
};

const wardrobe = (): Record<string, Cell> =>
  Object.fromEntries(
    personNames.flatMap(name =>
      Object.keys((people[name] as Person).wardrobe).map(wearing => [
        `${name}: ${wearing}`,
        () => person(name, { wearing: wearing as Occasion, at: [165, 800], metre: 400 }),
      ]),
    ),
  );

const acted = (name: PersonName, mood: Mood): Acting => {
  const portrait = Object.keys(gestures).findLast(number => roles[Number(number)]?.name === name);
  return { mood: faceOf(name, mood), arm: gestures[Number(portrait)]?.[mood] };
};

/** The leads at rest and in every mood. */
const feelings = <Name extends string>(
  names: readonly Name[],
  felt: (name: PersonName, mood: Name) => Acting,
): Record<string, Cell> =>
  Object.fromEntries(
    leads.flatMap(name =>
      [undefined, ...names].map(mood => [
        `${name}: ${mood ?? 'at rest'}`,
        () => closeUp(name, { ...(mood && felt(name, mood)), at: [150, 170], head: 250, bottom: 340 }),
      ]),
    ),
  );

const hand = (name: HoldName): Drawing =>
  drawHand({ hold: name, wrist: [130, 230], angle: -90, long: 150, skin: people.lira.face.complexion });

const standing = (name: PersonName): Drawing =>
  person(name, {
    stance: (people[name] as Person).holds ? 'holding' : 'standing',
    at: [165, 860],
    metre: 420,
  });

export const shows = {
  cast: { width: 330, height: 930, cells: () => entries(personNames, standing) },
  stances: {
    width: 480,
    height: 560,
    cells: () =>
      entries([...Object.keys(stances), ...Object.keys(acts)] as (StanceName | keyof typeof acts)[], stance),
  },
  couples: { width: 480, height: 530, cells: () => entries(Object.keys(couples) as CoupleName[], couple) },
  hands: { width: 260, height: 300, cells: () => entries(Object.keys(holds) as HoldName[], hand) },
  moods: {
    width: 300,
    height: 390,
    cells: () => feelings(Object.keys(moods) as (keyof typeof moods)[], (_, mood) => ({ mood })),
  },
  /** Those of the dialogue box, a row for each. */
  faces: { width: 340, height: 390, cells: () => feelings(said, acted) },
  clothes: { width: 330, height: 870, cells: wardrobe },
} satisfies Record<string, Show>;

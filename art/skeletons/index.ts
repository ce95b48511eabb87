/** Living pictures: the dolls of the dialogue box and a few effects, each with the pictures it is cut from. */
import { basename } from 'node:path';
import { gestures, hers, roles } from '#art/kit/people/cast/roles';
import type { Acting } from '#art/kit/people/person';
import { OWN } from '#art/kit/people/portrait';
import { type Picture, startIds } from '#art/picture';
import { toFile } from '#art/raster';
import { stories } from '#art/stories';
import { keelFile, PLACES } from '#game/common/dialogue/keel-places';
import { type Mood, moods } from '#game/common/kit/story';
import { cutOut, type Doll } from './doll';
import { flourish } from './flourish';
import { peek } from './peek';
import { arrival, inTheBox, personDoll, type Stance } from './person';
import { burnAway, dissolve } from './vanish';

const placeOf = (name: string): [x: number, y: number] => PLACES[name] ?? [400, 1624];

/** Dolls with more than one picture, as the game's lists load them. */
const PAGES: Record<string, number> = {
  ...Object.fromEntries(
    [1, 2, 5, 6, 10, 21, 25, 29, 30, 33, 34, 41, 42, 47, 48, 49, 50, 53, 59].map(number => [
      `role${number}`,
      2,
    ]),
  ),
  role51: 3,
  role52: 3,
  cg: 3,
};

const besideHerWords = (clothes: string, acting: Acting): Doll => {
  const { look, face, ...size } = OWN;
  const stance: Stance = { ...size, place: placeOf('lira'), face: [...face] };
  return personDoll(1, 'lira', { ...acting, look }, stance, moodsOf(undefined, clothes));
};

const effects: Record<string, () => Doll> = {
  cg: flourish,
  toukan: () => peek(placeOf('toukan')),
  fire_disappear: () => burnAway(58, placeOf('fire_disappear')),
  fire_disappear57: () => burnAway(57, placeOf('fire_disappear57')),
  wallpaper_disappear: () => dissolve(placeOf('wallpaper_disappear')),
  ...Object.fromEntries(
    Object.entries(hers).map(([clothes, acting]) => [
      `lira${clothes}`,
      () => besideHerWords(clothes, acting),
    ]),
  ),
  // The heroine looks up from the lower corner of the chapter list.
  girl: () =>
    personDoll(
      7,
      'lira',
      {
        mood: { open: 0.95, smile: 0.8, brow: 0.4, blush: 0.4 },
        look: { yaw: -26, pitch: 12 },
        eyes: 'ahead',
      },
      // On a short phone the screen ends right below her chin.
      { place: [100, 1700], face: [142, 1378], scale: 0.8, width: 750, height: 1700 },
    ),
};

const numberOf = (name: string): number => Number(/^role(\d+)$/.exec(name)?.[1]);

const isDrawn = (name: string): boolean => name in effects || numberOf(name) in roles;

const dollOf = (name: string): Doll | undefined => {
  const number = numberOf(name);
  const role = roles[number];
  if (!role) return effects[name]?.();
  const { name: person, ...acting } = role;
  const doll = personDoll(number, person, acting, inTheBox(placeOf(name)), moodsOf(number), gestures[number]);
  const [breathing] = doll.animations;
  // The hero of the game can also arrive; the dialogue box then lets him breathe on.
  return number === 5 && breathing ? { ...doll, animations: [breathing, arrival, breathing] } : doll;
};

/** The faces that the words ask of a portrait, or of the heroine, who has clothes and no number; no others are drawn. */
const moodsOf = (portrait?: number, clothes = ''): Mood[] => {
  const seen = stories
    .flatMap(({ episodes }) => Object.values(episodes).flat())
    .flatMap(({ speaker, seen = [] }) => (speaker ? [speaker, ...seen] : seen))
    .filter(one => one.portrait === portrait && (one.clothes ?? '') === clothes);
  return moods.filter(mood => seen.some(one => one.mood === mood));
};

const made = new Map<string, ReturnType<typeof cutOut> | undefined>();

const skeleton = (name: string): ReturnType<typeof cutOut> | undefined => {
  if (!made.has(name)) {
    startIds();
    const doll = dollOf(name);
    made.set(name, doll && cutOut(doll, PAGES[name] ?? 1));
  }
  return made.get(name);
};

const pictureFile = (name: string, page: number): string =>
  keelFile(name).replace('.sk', `${page === 0 ? '' : page + 1}.png`);

/** The skeleton and the pictures beside it; none for who only has a still portrait. */
export const keelFiles = (name: string): string[] =>
  isDrawn(name)
    ? [keelFile(name), ...Array.from({ length: PAGES[name] ?? 1 }, (_, page) => pictureFile(name, page))]
    : [];

/** A picture below res/swfs/: role5.png is the first one of role5, role52.png beside it the second. */
export function skeletonPicture(path: string): Picture | undefined {
  const stem = basename(path, '.png');
  const [name, page] = [stem.slice(0, -1), Number(stem.slice(-1)) - 1];
  const first = path === pictureFile(stem, 0) && skeleton(stem)?.pictures[0];
  if (first) return first;
  return path === pictureFile(name, page) ? skeleton(name)?.pictures[page] : undefined;
}

/** A file below res/swfs/: the skeleton itself or one of the pictures beside it. */
export async function makeSkeleton(path: string): Promise<Uint8Array | undefined> {
  const name = basename(path, '.sk');
  if (path === keelFile(name)) return encode(skeleton(name)?.file);
  const picture = skeletonPicture(path);
  return picture && toFile(picture);
}

const encode = (file: unknown): Uint8Array | undefined =>
  file === undefined ? undefined : new TextEncoder().encode(JSON.stringify(file, tidy));

/** Hundredths of a pixel are enough. */
const tidy = (_: string, value: unknown): unknown =>
  typeof value === 'number' ? Math.round(value * 1000) / 1000 : value;

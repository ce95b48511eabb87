/** The pictures that readers collect: a moment of the story behind glass, with its name. */
import { colours } from '#art/kit/colours';
import { glow, sidelight } from '#art/kit/light';
import type { PersonName } from '#art/kit/people/person';
import { type PlaceName, place } from '#art/kit/places/place';
import { at } from '#art/kit/shapes';
import { bust, type Doing, openArms, type Touch, type Touches } from '#art/kit/stands';
import { grade, mix, regrade, type Time } from '#art/kit/tone';
import { type Drawing, type Picture, picture, through } from '#art/picture';
import { blend, spark, write } from './parts';

const { night, plum, lamp, glow: light, paper } = colours;

const WIDTH = 750;
const HEIGHT = 1624;

interface Guest extends Doing {
  name: PersonName;
  /** The middle of the face. */
  x: number;
  y: number;
  /** 1 is a face 300 high. */
  size?: number;
  lean?: number;
  /** Less than 1 for somebody who is not quite there. */
  solid?: number;
  /** Has the arms around somebody else. */
  isHolding?: true;
  /** Lies between the body and the hands. */
  holds?: () => Drawing;
  /** What the hands do; `to` is a place in the picture. */
  touches?: Touches;
}

/** A moment with a composition of its own. */
interface Painted {
  title: string;
  /** The line under the title. */
  colour: string;
  /** 750 × 1624; from 1320 down it lies under the title. */
  paint: () => Drawing;
  /** What a thumbnail shows: its middle and its width. */
  closeUp: readonly [x: number, y: number, width: number];
}

/** The older pictures: a row of guests before a place. */
interface Staged {
  title: string;
  /** By its name, or painted for this picture alone. */
  place: PlaceName | (() => Drawing);
  time: Time;
  /** The point of the place that stands in the middle. */
  at?: readonly [number, number];
  colour: string;
  people: Guest[];
  /** Where the light comes from, in degrees: 0 is above, 90 the reader's left. */
  light?: number;
  /** What flies through the air. */
  air?: 'sparks' | 'hearts' | 'petals';
  /** Between the place and its people. */
  behind?: () => Drawing;
  /** In front of everybody. */
  before?: () => Drawing;
  /** A painting of its own, 750 × 1624; \`people\` then only says where the faces are. */
  paint?: () => Drawing;
  /** What a thumbnail shows in place of all faces: its middle and its width. */
  closeUp?: readonly [x: number, y: number, width: number];
}

export type Moment = Painted | Staged;

/** People keep more of their own colour than the room does, or nobody would blush by night. */
const lamplight = grade('dusk', 'inside');
const evening = (colour: string): string => mix(colour, lamplight(colour), 0.24);

const guests = (people: Guest[], time: Time): Drawing => {
  const parts = people.map(({ name, x, y, size = 1, lean = 0, solid = 1, isHolding, holds, ...options }) => {
    const [sin, cos] = [Math.sin((-lean * Math.PI) / 180) / size, Math.cos((lean * Math.PI) / 180) / size];
    const near = (touch?: Touch): Touch | undefined => {
      if (!touch) return undefined;
      const [dx, dy] = [touch.to[0] - x, touch.to[1] - y];
      return { ...touch, to: [dx * cos - dy * sin, dx * sin + dy * cos] };
    };
    const [first, second] = options.touches ?? [];
    const look = { ...options, touches: [near(first), near(second)] as const };
    const put = (drawing: Drawing): Drawing =>
      `<g transform="translate(${x} ${y}) rotate(${lean}) scale(${size})"${solid < 1 ? ` opacity="${solid}"` : ''}>` +
      `${time === 'day' ? drawing : regrade(drawing, evening)}</g>`;
    if (!isHolding && !holds) return [put(bust(name, look))];
    const [body = '', arms = ''] = openArms(name, look).map(put);
    const figure = body + (holds?.() ?? '');
    return isHolding ? [figure, arms] : [figure + arms];
  });
  return [0, 1].flatMap(place => parts.map(part => part[place] ?? '')).join('');
};

const drift = (kind: Staged['air'], colour: string): Drawing =>
  Array.from({ length: 22 }, (_, i) => {
    const x = 40 + ((i * 197) % 670);
    const y = 90 + ((i * 331) % 1260);
    const size = 7 + ((i * 5) % 14);
    if (kind === 'sparks') return glow(x, y, size * 2, '#ff9a4a', 0.8) + spark(x, y, size * 0.7, light);
    const shape =
      kind === 'hearts' ? 'M0 8C-14 -2 -8 -12 0 -6C8 -12 14 -2 0 8Z' : 'M0 -9C9 -4 9 5 0 9C-6 4 -6 -4 0 -9Z';
    return `<path transform="translate(${x} ${y}) rotate(${(i * 47) % 90}) scale(${size / 9})" d="${shape}" fill="${colour}" opacity=".75"/>`;
  }).join('');

/** The moment itself, without glass and name. */
export const glimpse = (moment: Moment): Drawing =>
  moment.paint?.() ?? ('people' in moment ? staged(moment) : '');

/** People stand before everything, so that no light of the place changes the colour of their hair. */
const staged = (moment: Staged): Drawing =>
  (typeof moment.place === 'string'
    ? place(moment.place, { width: WIDTH, height: HEIGHT, time: moment.time, at: moment.at, zoom: 1.25 })
    : moment.place()) +
  glow(375, 620, 620, moment.colour, 0.35) +
  (moment.behind?.() ?? '') +
  (moment.air ? drift(moment.air, moment.colour) : '') +
  guests(moment.people, moment.time) +
  (moment.light === undefined ? '' : sidelight(WIDTH, HEIGHT, moment.time, moment.light)) +
  (moment.before?.() ?? '');

export const pictureCard = (moment: Moment): Picture =>
  picture(WIDTH, HEIGHT, () => {
    const scene =
      glimpse(moment) +
      blend(
        [
          [plum, 0],
          [night, 0.92],
        ],
        paint => `<rect y="1220" width="${WIDTH}" height="404" fill="${paint}"/>`,
      );
    return (
      blend(
        [paper, light, lamp],
        paint => `<rect width="${WIDTH}" height="${HEIGHT}" rx="52" fill="${paint}"/>`,
      ) +
      through(
        WIDTH,
        HEIGHT,
        scene,
        fill => `<rect x="20" y="20" width="710" height="1584" rx="36" fill="${fill}"/>`,
      ) +
      `<rect x="34" y="34" width="682" height="1556" rx="26" fill="none" stroke="${light}" stroke-width="3" opacity=".7"/>` +
      at(
        375,
        1480,
        spark(0, -74, 16, lamp) +
          write(moment.title, 0, 0, { size: 58, fill: light, outline: night, outlineWidth: 10 }),
      ) +
      `<path d="M215 1530H535" stroke="${moment.colour}" stroke-width="6" stroke-linecap="round"/>`
    );
  });

/** Where the faces are. */
export const facesOf = (moment: Moment): Painted['closeUp'] => {
  if (!('people' in moment)) return moment.closeUp;
  const middle = (places: number[]): number => (Math.min(...places) + Math.max(...places)) / 2;
  return (
    moment.closeUp ?? [
      middle(moment.people.map(({ x }) => x)),
      middle(moment.people.map(({ y }) => y)),
      moment.people.length > 1 ? 670 : 520,
    ]
  );
};

/** The square around the faces, for lists and save slots. */
export const thumbnail = (moment: Moment, size = 216): Picture => {
  const [x, y, wide] = facesOf(moment);
  const left = Math.min(Math.max(x - wide / 2, 40), WIDTH - 40 - wide);
  const top = y - wide * 0.52;
  return picture(
    size,
    size,
    () =>
      `<clipPath id="square"><rect width="${size}" height="${size}" rx="18"/></clipPath><g clip-path="url(#square)">` +
      `<g transform="scale(${size / wide}) translate(${-left} ${-top})">${glimpse(moment)}</g></g>`,
  );
};

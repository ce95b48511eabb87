/** Everybody else in a full room: people of the town, with one feeling for all of them. */
import { dice } from '#art/kit/light';
import { mix, regrade } from '#art/kit/tone';
import { type Drawing, uid } from '#art/picture';
import { inside } from './draw/paint';
import type { Mood } from './head/moods';
import { closeUp, type PersonName } from './person';

export type Feeling = 'plays' | 'wow' | 'stone' | 'away';

/** Nobody whom the story knows by name. */
const extras: readonly PersonName[] = [
  'student',
  'fanGirl',
  'gamer',
  'passerBy',
  'shopAssistant',
  'bigFan',
  'staff',
  'reporter',
];

const cheering: Mood = {
  open: 0.8,
  squint: 0.5,
  smile: 1,
  lean: 0,
  gape: 0.7,
  wide: 1.1,
  teeth: 1,
  brow: 0.6,
  frown: -0.4,
  blush: 0.7,
};
const moods: Record<Feeling, Mood> = {
  plays: { smile: 0.3 },
  wow: cheering,
  stone: { open: 1.25, gape: 0.5, wide: -0.3, brow: 0.9, frown: -0.6 },
  away: {},
};

/** The middle of the head is at 0, 0, and it is 220 times `size` high. */
const extra = (who: PersonName, feeling: Feeling, yaw: number, size: number): Drawing => {
  const drawing = closeUp(who, {
    ...(feeling === 'away' ? { seen: 'back' } : { look: { yaw, pitch: 4 } }),
    mood: moods[feeling],
    at: [0, 0],
    head: 220 * size,
    bottom: 280 * size,
  });
  // whoever sits behind a row shows no sleeves below it
  const place = (value: number): number => Math.round(value * size);
  const seated = inside(
    `M${place(-260)} ${place(-200)}H${place(260)}V${place(310)}H${place(-260)}z`,
    drawing,
  );
  return feeling === 'stone' ? regrade(seated, colour => mix(colour, '#aab4d8', 0.45)) : seated;
};

/** Rows of them, the nearest last; `more` draws what stands before each. */
export const audience = (
  width: number,
  rows: readonly (readonly [y: number, size: number, count: number])[],
  feeling: Feeling,
  more: (x: number, y: number, size: number, index: number) => string = () => '',
): Drawing => {
  const roll = dice(77);
  const seats = rows.reduce((sum, [, , count]) => sum + count, 0);
  // each is drawn once, as large as in the nearest row, and sits in several places
  const most = Math.max(...rows.map(([, size]) => size));
  const cast = extras.slice(0, seats).map((who, index) => {
    const id = uid('extra');
    return { id, drawing: `<g id="${id}">${extra(who, feeling, (index % 3) * 18 - 18, most)}</g>` };
  });
  let last = 0;
  const sit = (x: number, y: number, size: number): Drawing => {
    last = (last + 1 + Math.floor(roll() * 2)) % cast.length;
    return `<use href="#${cast[last]?.id}" transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${(size / most).toFixed(3)})"/>`;
  };
  const full = rows
    .map(([y, size, count], row) =>
      Array.from({ length: count }, (_, index) => {
        const x = ((index + 0.5) / count) * (width + 30) - 15 + (row % 2 ? 26 : -10);
        const lift = (roll() - 0.5) * 40 * size;
        return sit(x, y + lift, size) + more(x, y, size, index);
      }).join(''),
    )
    .join('');
  return `<defs>${cast.map(({ drawing }) => drawing).join('')}</defs>${full}`;
};

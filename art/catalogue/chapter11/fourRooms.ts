/** Half past nine in the evening: four rooms, and in each of them everybody looks at the same gate. */
import { glow } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import type { PersonName, Portrait } from '#art/kit/people/person';
import { shoulder } from '#art/kit/people/shots';
import { type PlaceName, place } from '#art/kit/places/place';
import { stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, type Picture, view } from '#art/picture';
import { siege } from './siege';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter11/bg_4/${name}.png`;

type Frame = readonly [x: number, y: number, width: number, height: number];

const room = (
  where: PlaceName,
  across: number,
  [x, y, width, height]: Frame,
  people: () => Drawing,
): Picture =>
  view(750, HIGH, () =>
    stack(
      place(where, { width: 750, height: HIGH, time: 'night', at: [across, 812] }),
      glow(x + width / 2, y + height / 2, 460, '#8fd8ff', 0.7),
      framed({ x, y, width, height }, siege(width, height)),
      people(),
    ),
  );

const back = (who: PersonName, x: number, y: number, head: number, more: Partial<Portrait> = {}): Drawing =>
  shoulder(who, { at: [x, y], head, bottom: HIGH, soft: 0, light: 'screen', ...more });

export const fourRooms: Catalogue = {
  // The Tessel cafe. One of them still stands, and one is asleep.
  [file('mainbg2')]: room('cafe', 1353, [150, 590, 450, 250], () =>
    stack(back('toothpickMan', 560, 1040, 250), back('cafeOwner', 200, 1290, 290)),
  ),
  // The hospital: a telephone that has been on since May.
  [file('mainbg3')]: room('ward', 950, [300, 800, 150, 260], () =>
    stack(
      back('nurseLin', 130, 1130, 230),
      back('nurseMei', 630, 1120, 230),
      back('patient', 375, 1290, 290),
    ),
  ),
  // The camp: today nobody has to run.
  [file('mainbg4')]: room('campHall', 1353, [125, 520, 500, 300], () =>
    stack(
      audience(
        750,
        [
          [960, 0.5, 6],
          [1070, 0.65, 5],
        ],
        'away',
      ),
      back('coach', 620, 1130, 270),
      back('rik', 110, 1300, 250),
      back('ivo', 300, 1270, 260),
      back('rok', 490, 1330, 250),
    ),
  ),
  // Her living room. He drives at night and sleeps by day, and has never been seen with his eyes open.
  [file('mainbg5')]: room('livingRoom', 2270, [75, 640, 600, 352], () =>
    stack(back('mother', 215, 1220, 300), back('father', 540, 1260, 310, { look: { tilt: -24 } })),
  ),
};

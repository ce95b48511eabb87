/** The cake story: her bedroom in the morning, a shop full of couples, and a kiss. */
import { whole } from '#art/kit/moment';
import { panorama } from '#art/kit/panorama';
import { type PersonName, person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { slice } from './album/keepsakes';
import { inTheCakeShop, shop } from './sideStories/cakeShop';
import { invitation } from './sideStories/invitation';
import { withOneFork } from './sideStories/oneFork';

/** A chair seen from the front, and a napkin that keeps it. */
const chair = (isTaken: boolean): Drawing =>
  stack(
    `<path d="M-66 0V-230q0 -40 66 -40t66 40V0h-22V-214q0 -20 -44 -20t-44 20V0z M-46 -150H46v26H-46z M-46 -80H46v26H-46z" fill="#b8684a" ${pen(6)}/>`,
    isTaken
      ? at(0, -130, `<path d="M-54 -52H54V46q-54 14 -108 0z" fill="#fffdf6" ${pen(5)}/>`, 1, -4) +
          words('有人。', 7, -116, 32, '#4a3048', 'transform="rotate(-4)"')
      : '',
  );

const longTable = (isTaken = true): Drawing =>
  stack(
    [70, 230, 390, 550, 710, 870, 1030].map(x => at(x, 960, chair(isTaken))).join(''),
    `<path d="M-20 930H1130l60 110H-20z" fill="#e0a070" ${pen(7)}/><path d="M-20 1040H1190v50H-20z" fill="#b87048" ${pen(7)}/>`,
    '<path d="M1080 1090h40v420h-40z M20 1090h40v420H20z" fill="#a8603c"/>',
  );

/** Two of them at a table of their own, with one cake. */
const pair = (x: number, ...both: [PersonName, PersonName]): Drawing => {
  const guest = (who: PersonName, side: 1 | -1): Drawing =>
    stack(
      `<path d="M${x + side * 245 - 64} 1362h128v26h-128z M${x + side * 245 - 50} 1388h18v160h-18z M${x + side * 245 + 32} 1388h18v160h-18z" fill="#a8603c" ${pen(4)}/>`,
      person(who, {
        stance: 'typing',
        furniture: false,
        facing: side > 0 ? 'left' : 'right',
        mood: side > 0 ? 'shy' : 'smile',
        eyes: 'ahead',
        at: [x + side * 225, 1550],
        metre: 400,
      }),
    );
  return stack(
    guest(both[0], -1),
    guest(both[1], 1),
    `<path d="M${x - 16} 1300h32v250h-32z" fill="#a8603c" ${pen(4)}/><ellipse cx="${x}" cy="1300" rx="150" ry="26" fill="#ffe9c8" ${pen(5)}/>`,
    at(x, 1258, slice(), 0.42),
  );
};

const guests = (): Drawing =>
  stack(pair(1560, 'student', 'fanGirl'), pair(2250, 'gamer', 'nurseMei'), longTable());

/** Everybody has somebody. */
const couples = (): Drawing => {
  /** With their feet at `y`. */
  const table = (x: number, y: number, size: number, ...both: [PersonName, PersonName]): Drawing =>
    at(
      x,
      y,
      `<ellipse rx="330" ry="34" fill="#7a4640" fill-opacity=".35"/>${at(0, -1550, pair(0, ...both))}`,
      size,
    );
  return stack(
    shop(),
    at(0, 500, flood(750, 1124, '#f0cca4', '#b87c5c')),
    '<path d="M0 494h750v16H0z" fill="#a8603c"/>',
    table(196, 640, 0.62, 'trainee', 'bigFan'),
    table(560, 640, 0.62, 'gamer', 'nurseMei'),
    table(370, 1010, 0.86, 'student', 'fanGirl'),
    table(540, 1590, 0.7, 'reporter', 'passerBy'),
  );
};

export const chapter12: Catalogue = {
  ...invitation,
  ...inTheCakeShop,
  ...withOneFork,
  // The one that is left lies before her.
  'pack/chapter12/shop/free.png': view(750, 1624, () =>
    place('cakeShop', { width: 750, height: 1624, time: 'day', at: [375, 812], people: longTable(false) }),
  ),
  'pack/chapter12/shop/couples.png': whole(couples),
  ...panorama('pack/chapter13/screen5', 'bedroomAfterFire', 'day'),
  ...panorama('pack/chapter12/screen3', 'cakeShop', 'day', { people: guests }),
};

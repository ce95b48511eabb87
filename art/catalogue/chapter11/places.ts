/** Where all three routes and their endings happen. Whoever needs another hour draws a place of their own. */

import { gate } from '#art/catalogue/chapter7/gate';
import { glow } from '#art/kit/light';
import { halves, panorama } from '#art/kit/panorama';
import { inLight } from '#art/kit/places/inLight';
import { type PlaceName, place } from '#art/kit/places/place';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { neon, plant } from '#art/kit/things/decoration';
import { sofa } from '#art/kit/things/home';
import type { Time } from '#art/kit/tone';
import { type Catalogue, type Drawing, type Picture, view } from '#art/picture';

const HIGH = 1624;
const five = (name: string): string => `pack/chapter11/bg_5/${name}`;

/** As wide as the screen: `x` of the wide picture stands in its middle. */
const still = (where: PlaceName, time: Time, x: number): Picture =>
  view(750, HIGH, () => place(where, { width: 750, height: HIGH, time, at: [x, 812] }));

/** The lounge of the club: a long table, a sofa, and the hour in the window. */
export const lounge = (time: Time = 'dusk'): Drawing =>
  stack(
    flood(750, 1180, '#f4dcc0', '#dcb49c'),
    time === 'day'
      ? `<path d="M70 300H680V760H70z" fill="#a8d8f0"/><path d="M70 560Q240 480 400 560T680 540V760H70z" fill="#8fc4a8"/>`
      : `<path d="M70 300H680V760H70z" fill="#7f8fc8"/><path d="M70 560Q240 480 400 560T680 540V760H70z" fill="#5a6aa8"/>`,
    `<path d="M50 280H700V780H50z M84 314V746H666V314z" fill="#fffaf2" fill-rule="evenodd" ${pen(6)}/><path d="M375 314V746" ${pen(12, '#fffaf2')}/>`,
    at(375, 200, neon('V.O.R.X', 76, '#e8743a')),
    glow(375, 120, 520, '#ffe6b0', 0.7),
    '<path d="M0 1130H750V1624H0z" fill="#a87a5c"/><path d="M0 1130H750v18H0z" fill="#fff3e4"/>',
    at(375, 1180, sofa('#5f7fb8', '#ffd27a'), 3.1),
    at(60, 1240, plant(150, '#f4eee4', '#4f9a72', 4), 2.3),
    `<path d="M40 1270H710L780 1350H-30z" fill="#fff3e0" ${pen(7)}/><path d="M-30 1350H780v26H-30z" fill="#d8b48c" ${pen(6)}/><path d="M30 1376h40v248H30z M680 1376h40v248h-40z" fill="#8a6450"/>`,
  );

/** Laid over a scene: this was long ago. */
const memory = (): Drawing =>
  stack(
    glow(375, 40, 620, '#fff6e4', 0.75, 0.36),
    glow(375, 1590, 620, '#fff6e4', 0.75, 0.3),
    glow(0, 812, 300, '#fff6e4', 0.8, 2.4),
    glow(750, 812, 300, '#fff6e4', 0.8, 2.4),
  );

export const places: Catalogue = {
  ...panorama('pack/chapter11/bg_1/screen8', 'corridor', 'day', { shinesThrough: true }),
  ...panorama('pack/chapter11/bg_2/screen5', 'bedroomAfterFire', 'dusk'),
  'pack/chapter11/bg_2/screen10.png': still('consultingRoom', 'day', 1240),
  ...panorama('pack/chapter11/bg_2/screen12', 'shoppingStreet', 'day'),
  ...panorama('pack/chapter11/bg_4/screen1', 'arena', 'night'),
  ...panorama(five('screen0'), 'chengdu', 'day'),
  ...panorama(five('screen2'), 'bureau', 'day'),
  ...panorama(five('screen3'), 'cakeShop', 'day'),
  ...panorama(five('screen4'), 'bedroomAfterFire', 'night'),
  ...halves(five('screen5'), () => gate('day')),
  ...panorama(five('screen6'), 'newTrainingRoom', 'day', { shinesThrough: true }),
  [five('screen7.png')]: still('dormitory', 'night', 1350),
  [five('screen7_day.png')]: still('dormitory', 'day', 1350),
  [five('screen10.png')]: view(750, HIGH, memory),
  [five('screen11.png')]: still('gameCity', 'night', 1350),
  [five('screen13.png')]: still('arena', 'night', 1350),
  ...panorama(five('screen14'), 'arena', 'night'),
  [five('screen17.png')]: inLight([375, 480], () => lounge()),
  [five('screen17_day.png')]: inLight([375, 480], () => lounge('day')),
  [five('screen21.png')]: still('studio', 'night', 1350),
  [five('screen23.png')]: still('dormitory', 'day', 1480),
  [five('screen23_night.png')]: still('dormitory', 'night', 1480),
};

/** The yacht story: a call, a doctor's orders in a car, and a boat that is called Quiet. */

import { glow } from '#art/kit/light';
import { cloud, moon, sky, stars } from '#art/kit/outdoors/sky';
import { panorama } from '#art/kit/panorama';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { calling } from '#art/kit/phone/phone';
import { inLight } from '#art/kit/places/inLight';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import type { Time } from '#art/kit/tone';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { withOneCoat } from './sideStories/oneCoat';
import { teoricOnBoard } from './sideStories/teoric';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter18/${name}`;

const call = (): Drawing =>
  calling(
    'Teoric',
    place('carInside', { width: 750, height: HIGH, time: 'day' }),
    stack(
      flood(258, 258, '#e6f0f8', '#8fb4d0'),
      closeUp('teoric', { wearing: 'private', look: { yaw: 18 }, at: [129, 144], head: 200 }),
    ),
  );

/** What the doctor has ordered, and how much of it is done. */
const prescription = (): Drawing =>
  stack(
    `<path d="M-150 -104H150V120H-150z" fill="#fffdf6" ${pen(5)}/><path d="M-150 -104H150V-62H-150z" fill="#3f9f7f"/>`,
    words('医嘱', 0, -72, 32, '#ffffff'),
    ['没有键盘', '没有队友', '没有录像']
      .map((order, i) =>
        stack(
          words(order, -34, -14 + i * 54, 36, '#3a4a7c'),
          i === 1 ? '' : `<path d="M74 ${-28 + i * 54}l14 16l30 -38" fill="none" ${pen(9, '#e4604a')}/>`,
        ),
      )
      .join(''),
  );

const car = (): Drawing =>
  stack(
    place('carInside', { width: 750, height: HIGH, time: 'dusk' }),
    `<path d="M-20 -20H590Q610 120 570 160H20Q-20 160 -20 130z" fill="#8a7068" ${pen(7)}/>`,
    // beside the button that leads home
    at(366, 124, prescription(), 0.95, -3),
  );

/** The same from where she sits. One of the three has no tick. */
const orders = (): Drawing =>
  stack(
    distant(place('carInside', { width: 750, height: HIGH, time: 'dusk' }), 6),
    `<path d="M-20 130H770V520Q375 590 -20 520z" fill="#8a7068" ${pen(7)}/><path d="M-20 500Q375 570 770 500V540Q375 610 -20 540z" fill="#5f4a48"/>`,
    at(375, 480, prescription(), 1.75, -3),
    `<path d="M336 236H414V302H336z" fill="#c4d0e0" ${pen(6)}/>`,
  );

const boat = (): Drawing =>
  stack(
    `<path d="M-300 -250H130L200 -130H-330z" fill="#fffaf0" ${pen(7)}/><path d="M-270 -222H-130V-160H-286z M-100 -222H20V-160H-100z M50 -222H116L146 -160H50z" fill="#4a6a98" ${pen(5)}/>`,
    `<path d="M-60 -250V-400M-60 -390L20 -366L-60 -342" fill="#ffb45a" ${pen(6)}/>`,
    `<path d="M-390 -140H400Q340 40 250 70H-330Q-380 0 -390 -140z" fill="#ffffff" ${pen(8)}/><path d="M-372 -20H330Q296 40 250 70H-330Q-360 40 -372 -20z" fill="#3f6fa8"/>`,
    words('安静号', 40, -54, 78, '#3a4a7c'),
    '<path d="M-390 -140H400L392 -118H-390z" fill="#d8a878"/>',
  );

/** No other side is to be seen. */
const jetty = (): Drawing =>
  stack(
    sky(750, 760, 'dusk'),
    glow(560, 650, 420, '#fff0b8', 0.9),
    '<circle cx="560" cy="640" r="86" fill="#fff6d0"/>',
    at(-80, 260, cloud(520, '#ffe2d0', '#e8a0a8', 4)),
    '<path d="M0 730H750V1624H0z" fill="#7a88b8"/><path d="M0 730H750V742H0z" fill="#fff0c8"/>',
    '<path d="M440 780H700M500 830H640M80 800H240M30 900H160M470 1120H720M20 1140H130" stroke="#ffe6b8" stroke-width="9" stroke-linecap="round"/>',
    at(380, 850, boat(), 0.84),
    '<path d="M70 916H690" stroke="#dfe8f8" stroke-width="12" stroke-linecap="round"/>',
    `<path d="M250 1120H500L720 1624H30z" fill="#c8946a" ${pen(7)}/>`,
    Array.from({ length: 8 }, (_, i) => {
      const y = 1150 + i * i * 5 + i * 28;
      const t = (y - 1120) / 504;
      return `<path d="M${250 - 220 * t} ${y}H${500 + 220 * t}" ${pen(4 + t * 5, '#8a5a48')}/>`;
    }).join(''),
    [
      [236, 1130, 1],
      [514, 1130, 1],
      [128, 1370, 1.7],
      [622, 1370, 1.7],
    ]
      .map(([x = 0, y = 0, size]) =>
        at(
          x,
          y,
          `<path d="M-16 -70H16V60H-16z" fill="#a8704c" ${pen(5)}/><path d="M-16 -70H16V-52H-16z" fill="#fff0d8"/>`,
          size,
        ),
      )
      .join(''),
  );

const deck = (time: Time): Drawing => place('yacht', { width: 750, height: HIGH, time, at: [1500, 812] });

const lifeJacket = (): Drawing =>
  `<path d="M-44 -50Q-30 -64 -14 -50L0 -20L14 -50Q30 -64 44 -50V56H-44z" fill="#ff8a4a" ${pen(5)}/><path d="M-44 -4H44V14H-44z" fill="#fff6d8"/><path d="M0 -20V56" ${pen(4)}/>`;

/** The sun has gone down, and its light has not. */
const afterSunset = (): Drawing =>
  stack(
    place('yacht', { width: 750, height: HIGH, time: 'dusk', at: [2010, 812] }),
    dim(750, HIGH, 0.3, '#3a2a7c'),
  );

/** One bed, and later a border through the middle of it. */
const cabin = (hasBorder: boolean): Drawing =>
  stack(
    flood(750, HIGH, '#c88a62', '#8a5248', 0),
    Array.from({ length: 9 }, (_, i) => `<path d="M0 ${110 + i * 104}H750" ${pen(4, '#a06a50')}/>`).join(''),
    `<circle cx="375" cy="400" r="176" fill="#f0dcb8" ${pen(8)}/>`,
    `<svg x="231" y="256" width="288" height="288" viewBox="0 0 288 288"><clipPath id="porthole"><circle cx="144" cy="144" r="140"/></clipPath><g clip-path="url(#porthole)"><path d="M0 0H288V288H0z" fill="#2a3068"/>${stars(288, 180, 22, 8)}${at(190, 84, moon(34))}<path d="M0 196H288V288H0z" fill="#3f5a98"/><path d="M150 214h84M172 234h48M40 250h70" stroke="#dfe8ff" stroke-width="6" stroke-linecap="round"/></g></svg>`,
    `<circle cx="375" cy="400" r="142" fill="none" ${pen(7)}/>`,
    [130, 620]
      .map(x =>
        stack(
          glow(x, 560, 300, '#ffdf9a', 0.75),
          `<path d="M${x - 44} 580L${x - 26} 510H${x + 26}L${x + 44} 580z" fill="#fff0c0" ${pen(5)}/>`,
        ),
      )
      .join(''),
    `<path d="M40 690Q375 640 710 690V930H40z" fill="#7a4a48" ${pen(8)}/>`,
    `<path d="M40 900H710L790 ${HIGH}H-40z" fill="#fff6e6" ${pen(8)}/>`,
    [206, 544]
      .map(
        x =>
          `<path d="M${x - 120} 850Q${x} 800 ${x + 120} 850Q${x + 140} 920 ${x + 116} 968Q${x} 996 ${x - 116} 968Q${x - 140} 920 ${x - 120} 850z" fill="#ffffff" ${pen(6)}/>`,
      )
      .join(''),
    `<path d="M18 1090Q375 1050 732 1090L800 ${HIGH}H-50z" fill="#5f8fb8" ${pen(7)}/><path d="M18 1090Q375 1050 732 1090L738 1150Q375 1108 12 1150z" fill="#dfeaf4"/>`,
    hasBorder
      ? [0, 1, 2, 3].map(i => at(375, 960 + i * 130 + i * i * 10, lifeJacket(), 0.95 + i * 0.26)).join('')
      : '',
  );

export const chapter13: Catalogue = {
  ...teoricOnBoard,
  ...withOneCoat,
  // loaded, but nothing shows it
  [file('lubg.png')]: picture(1, 1, () => ''),
  ...panorama(file('screen6'), 'newTrainingRoom', 'day'),
  [file('iphone1.png')]: view(750, HIGH, call),
  [file('screen1.png')]: inLight([560, 600], jetty, '#7a5a9c'),
  [file('screen2.png')]: view(750, HIGH, car),
  [file('orders.png')]: view(750, HIGH, orders),
  [file('screen3.png')]: view(750, HIGH, () => deck('dusk')),
  [file('screen3_night.png')]: view(750, HIGH, () => deck('night')),
  [file('screen3_late.png')]: view(750, HIGH, afterSunset),
  [file('screen4.png')]: inLight([375, 560], () => cabin(true), '#8a4a6c'),
  [file('screen4_bare.png')]: inLight([375, 560], () => cabin(false), '#8a4a6c'),
};

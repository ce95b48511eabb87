/** The fair story: a message three times, a house full of patients, a swan, and a lamp for the way home. */

import { thing } from '#art/kit/modelled';
import { sky } from '#art/kit/outdoors/sky';
import { panorama } from '#art/kit/panorama';
import { notice } from '#art/kit/phone/phone';
import { messages, telephone } from '#art/kit/phone/sets';
import { inLight } from '#art/kit/places/inLight';
import { place } from '#art/kit/places/place';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';
import { riddle } from '#game/hall/view/zhang_20/episode_1/words';
import { littleLamp } from './album/sideStories/halden';
import { atTheFair } from './sideStories/fair';
import { haldenOnTheLake } from './sideStories/halden';
import { hauntedHouse } from './sideStories/hauntedHouse';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter17/${name}`;

const gate = (): Drawing =>
  stack(
    place('amusementPark', { width: 750, height: HIGH, time: 'day', at: [1500, 812] }),
    '<path d="M-20 250Q375 140 770 250V370Q375 260 -20 370z" fill="#3a2a5c" stroke="#2a1836" stroke-width="8"/>',
    words('海盗游乐园', 375, 284, 76, '#ffd24a'),
  );

/** The swan's neck, seen from the seat behind it. */
const lake = (): Drawing =>
  stack(
    sky(750, 700, 'day'),
    at(0, -390, place('amusementPark', { width: 750, height: 1060, time: 'day', at: [1500, 640] })),
    `<path d="M0 640Q200 612 400 640T750 630V${HIGH}H0z" fill="#5fb4cc"/><path d="M0 640Q200 612 400 640T750 630" fill="none" ${pen(8, '#ffffff')}/>`,
    '<path d="M60 720h120M300 700h160M560 740h120M120 810h90M600 840h110M30 900h120" stroke="#dff6fa" stroke-width="8" stroke-linecap="round"/>',
    `<path d="M120 1010Q60 800 150 640Q210 520 130 470Q60 430 40 500Q20 550 66 560Q100 570 70 660Q-10 800 10 1010z" fill="#ffffff" ${pen(8)}/><path d="M44 488L-40 520L50 540z" fill="#ff9a3a" ${pen(6)}/><circle cx="92" cy="492" r="10" fill="#2a1836"/>`,
    `<path d="M-20 960Q375 880 770 960V${HIGH}H-20z" fill="#ffffff" ${pen(9)}/><path d="M-20 1010Q375 930 770 1010V1070Q375 990 -20 1070z" fill="#ff9ab0"/>`,
  );

const ribbon = '#3f9f7f';

const closedGift = (): Drawing =>
  stack(
    `<path d="M46 170H460V480H46z" fill="#fff3da" ${pen(9)}/><path d="M20 90H486V190H20z" fill="#fffaf0" ${pen(9)}/>`,
    `<path d="M220 90H286V480H220z" fill="${ribbon}" ${pen(6)}/><path d="M253 92Q120 -30 110 40Q104 100 253 92Q402 100 396 40Q386 -30 253 92z" fill="${ribbon}" ${pen(8)}/>`,
  );

const openedGift = (): Drawing =>
  stack(
    `<path d="M30 60H450V330H30z" fill="#fffaf0" ${pen(9)}/><path d="M30 330H450L470 640H10z" fill="#2c5a4c" ${pen(9)}/>`,
    at(240, 490, littleLamp(88), 2),
    `<path d="M10 600H470V660H10z" fill="#fff3da" ${pen(9)}/>`,
  );

export const chapter20: Catalogue = {
  ...haldenOnTheLake,
  ...atTheFair,
  ...hauntedHouse,
  ...panorama(file('screen6'), 'newTrainingRoom', 'day'),
  [file('screen3.png')]: inLight([375, 560], gate),
  [file('screen2.png')]: inLight([375, 500], lake),
  ...telephone(
    [file('wu_3.png'), file('wu_1.png'), file('wu_2.png')],
    ['12:21', '星期六'],
    notice('halden', 'Halden', '今天天气不错。'),
  ),
  ...messages(riddle, 'halden'),
  [file('wu_shi1.png')]: thing(506, 500, closedGift),
  [file('wu_shi2.png')]: thing(480, 680, openedGift),
};

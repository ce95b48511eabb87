/** The fair story: a message three times, a house full of patients, a swan, and a lamp for the way home. */

import { glow } from '#art/kit/light';
import { thing } from '#art/kit/modelled';
import { sky } from '#art/kit/outdoors/sky';
import { panorama } from '#art/kit/panorama';
import { person } from '#art/kit/people/person';
import { notice } from '#art/kit/phone/phone';
import { messages, telephone } from '#art/kit/phone/sets';
import { inLight } from '#art/kit/places/inLight';
import { place } from '#art/kit/places/place';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { riddle } from '#game/hall/view/zhang_20/episode_1/words';
import { littleLamp } from './album/sideStories/halden';
import { haldenOnTheLake } from './sideStories/halden';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter17/${name}`;

const gate = (): Drawing =>
  stack(
    place('amusementPark', { width: 750, height: HIGH, time: 'day', at: [1500, 812] }),
    '<path d="M-20 250Q375 140 770 250V370Q375 260 -20 370z" fill="#3a2a5c" stroke="#2a1836" stroke-width="8"/>',
    words('海盗游乐园', 375, 284, 76, '#ffd24a'),
  );

const coffin = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    `<path d="M-70 0L-96 -230L-50 -330H50L96 -230L70 0z" fill="#5a3a4c" ${pen(8, '#140e28')}/><path d="M-46 -24L-66 -224L-36 -300H36L66 -224L46 -24z" fill="#3c2438"/><path d="M0 -270V-120M-40 -220H40" ${pen(14, '#8a6a7c')}/>`,
  );

const pumpkin = (x: number, y: number, size: number): Drawing =>
  at(
    x,
    y,
    stack(
      glow(0, 0, 170, '#ffa03a', 0.6),
      `<ellipse rx="70" ry="54" fill="#e8782c" ${pen(7, '#140e28')}/><path d="M-8 -52q0 -30 22 -34" ${pen(12, '#4a7a4c')} fill="none"/><path d="M-40 -8l16 -22l16 22z M8 -8l16 -22l16 22z M-44 12q44 40 88 0l-16 4l-10 12l-12 -10l-14 10l-12 -12z" fill="#ffe08a"/>`,
    ),
    size,
  );

/** As wide as the camera needs it: whoever lives here waits for the next guests. */
const hauntedHouse = (): Drawing =>
  stack(
    flood(1460, 1010, '#241a4c', '#4a2c68'),
    Array.from(
      { length: 7 },
      (_, i) =>
        `<path d="M${i * 220 - 20} 0V980" ${pen(10, '#1c1440')}/><path d="M${i * 220 + 40} 150q70 -90 140 0v260h-140z" fill="#1a1238" ${pen(9, '#5a4480')}/><path d="M${i * 220 + 110} 100V410M${i * 220 + 40} 270h140" ${pen(7, '#5a4480')}/>`,
    ).join(''),
    glow(820, 250, 300, '#9fe0c8', 0.3),
    '<path d="M0 60Q200 160 420 40M420 40Q700 190 960 50M960 50Q1220 170 1460 60" fill="none" stroke="#c8b8e8" stroke-width="5" stroke-opacity=".5"/>',
    `<path d="M0 960H1460V${HIGH}H0z" fill="#1c1436"/><path d="M0 950H1460v20H0z" fill="#5a4480"/>`,
    coffin(420, 970),
    person('paleGirl', {
      stance: 'standing',
      mood: 'surprised',
      at: [930, 1010],
      metre: 320,
      light: 'night',
    }),
    coffin(1190, 970),
    pumpkin(590, 880, 1),
    pumpkin(1350, 890, 0.8),
    pumpkin(130, 880, 0.9),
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
  ...panorama(file('screen6'), 'newTrainingRoom', 'day'),
  [file('screen3.png')]: inLight([375, 560], gate),
  [file('screen1.png')]: view(1460, HIGH, hauntedHouse),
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

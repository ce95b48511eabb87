/** Where chapter 10 happens: the camp, her own place in it, and two rooms of the club. */

import { chapter7 } from '#art/catalogue/chapter7';
import { duelKeys } from '#art/kit/interface/duel';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { thing } from '#art/kit/modelled';
import { houses } from '#art/kit/outdoors/houses';
import { sky } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { panorama } from '#art/kit/panorama';
import { person } from '#art/kit/people/person';
import { silhouette } from '#art/kit/people/silhouette';
import { inLight } from '#art/kit/places/inLight';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { keyboard, monitor, mouse } from '#art/kit/things/desk';
import { figurine } from '#art/kit/things/home';
import { zinpa } from '#art/kit/things/zinpa';
import type { Time } from '#art/kit/tone';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const one = (name: string): string => `pack/chapter10/bg_1/${name}`;

/** The window on her left, and what is behind it. */
const outside = (time: Time): Drawing =>
  stack(
    sky(190, 560, time),
    time === 'day'
      ? at(0, 210, houses(190, 220, '#b4c8dc', '#e4f2fa', 6, 0.2))
      : at(0, 210, houses(190, 220, '#6a4a80', '#ffd27a', 6, 0.6)),
    `<path d="M0 420H190V560H0z" fill="${time === 'day' ? '#9fcf8a' : '#5a5a7c'}"/>`,
    at(60, 440, streetTree(time === 'day' ? '#5fa872' : '#4a4a78', 3, 300), 0.9),
    `<path d="M96 440h74l-8 96h-58z" fill="#6a8a7c" ${pen(5)}/><path d="M86 424h94v18h-94z" fill="#8fb0a0" ${pen(5)}/><path d="M112 460l4 60M134 460v60M156 460l-4 60" stroke="#4f6a60" stroke-width="5"/>`,
  );

/** Where the desk ends: whoever comes to her stands on the floor before it. */
const EDGE = 880;

/** Her own place: a screen, an old keyboard, and a window for whoever looks to the left. */
const desk = (time: Time): Drawing =>
  stack(
    time === 'day' ? flood(750, 1300, '#dcebd8', '#b8d4c4') : flood(750, 1300, '#b89ab0', '#8f7a9c'),
    `<path d="M0 1270H750V1300H0z" fill="#4f9a8a"/><path d="M0 1300H750V${HIGH}H0z" fill="#b89a78"/>`,
    `<svg x="-60" y="250" width="190" height="480" viewBox="0 0 190 480">${outside(time)}</svg><path d="M-84 226H154V754H-84z M-60 250V730H130V250z" fill="#fffaf0" fill-rule="evenodd" ${pen(6)}/><path d="M-60 490H130" ${pen(9, '#fffaf0')}/>`,
    glow(420, 520, 430, '#8fd0ff', 0.5),
    at(
      206,
      330,
      monitor(
        500,
        330,
        stack(
          battlefield(500, 330, '', ''),
          glow(250, 190, 190, '#ffb45a', 0.6),
          person('varen', { wearing: 'game', stance: 'hip', at: [250, 318], height: 280, facing: 'left' }),
        ),
      ),
    ),
    // A desk on two legs, and dusk below it.
    `<path d="M30 ${EDGE}H720V1330H30z" fill="#2a2040" fill-opacity=".34"/>`,
    `<path d="M20 ${EDGE}H110V1360H20z M640 ${EDGE}H730V1360H640z" fill="#d8b088" ${pen(6)}/>`,
    `<path d="M30 760H720L770 ${EDGE}H-20z" fill="#fff2dc" ${pen(7)}/><path d="M-20 ${EDGE}H770v34H-20z" fill="#e8c8a0" ${pen(6)}/><path d="M-20 ${EDGE + 26}H770v10H-20z" fill="#4f9a8a"/>`,
    at(400, 786, keyboard(250, 222, 70, true), 1),
    at(690, 828, mouse(), 0.62),
    at(150, 806, figurine(), 2.2),
  );

/** What three people have left for her. */
const gifts = (): Drawing => {
  const pot = stack(
    `<path d="M-62 -150H62V0Q0 18 -62 0z" fill="#5fb89a" ${pen(7)}/><path d="M-70 -178H70V-140H-70z" fill="#f4fbf4" ${pen(7)}/><path d="M-40 -178q40 -70 80 0" fill="none" ${pen(9)}/>`,
    `<path d="M-50 -118H50V-40H-50z" fill="#fffdf0" ${pen(4)}/>`,
    words('不许说', 0, -86, 27, '#2a5a4c'),
    words('吃过了', 0, -54, 27, '#2a5a4c'),
  );
  const blanket = [0, 1, 2]
    .map(
      i =>
        `<path d="M-118 ${-34 - i * 34}q0 -18 18 -18H104q18 0 18 18v0q0 18 -18 18H-100q-18 0 -18 -18z" fill="${['#4f86b0', '#6fa4cc', '#8fc0e4'][i]}" ${pen(6)}/><path d="M-80 ${-34 - i * 34}H86" stroke="#fff" stroke-opacity=".5" stroke-width="5" stroke-dasharray="14 10"/>`,
    )
    .join('');
  return stack(
    // The screen is off, and somebody has left a light in it.
    '<rect x="206" y="330" width="500" height="330" fill="#12103a"/>',
    glow(620, 590, 150, '#ffcf70', 0.95),
    at(
      620,
      640,
      `<path d="M-26 0h52v-12h-52z M-20 -12L-26 -74H26L20 -12z M-30 -74H30L16 -96H-16z" fill="#6a4a8c" ${pen(4)}/><path d="M-14 -18L-18 -68H18L14 -18z" fill="#fff0b0"/><path d="M0 -62q-14 20 0 38q14 -18 0 -38z" fill="#ff9a3a"/>`,
    ),
    glow(160, 760, 170, '#ffe6a8', 0.5),
    at(150, 846, pot, 1.1),
    at(420, 850, blanket, 1.2),
  );
};

/** Five names against five. */
const list = (): Drawing =>
  at(
    1858,
    596,
    stack(
      `<path d="M-80 -62H80V62H-80z" fill="#fffdf4" ${pen(5)}/><circle cx="0" cy="-54" r="8" fill="#e4503a"/>`,
      words('选拔赛', 0, -18, 36, '#d8503a'),
      [4, 22, 40].map(y => `<path d="M-58 ${y}h48M12 ${y}h48" ${pen(6, '#7a6a8c')}/>`).join(''),
      '<path d="M0 -6V52" stroke="#d8503a" stroke-width="4"/>',
    ),
    1,
    -3,
  );

/** Half a head taller than the one it is made of. */
const advertisement = (): Drawing => {
  const mirela = person('mirela', {
    stance: 'hip',
    facing: 'right',
    mood: { smile: 1, gape: 0.3, teeth: 1, open: 0.9, squint: 0.4, brow: 0.3, frown: -0.6, lean: 0 },
    look: { yaw: -6, pitch: 2, tilt: -5 },
    at: [0, 0],
    height: 880,
    reach: [undefined, { to: [170, -650], hold: 'grip' }],
  });
  const shape = `<g fill="#fffdf6" stroke="#fffdf6" stroke-width="26" stroke-linejoin="round">${silhouette(mirela)}<path d="M-90 -8H110V24H-90z"/></g>`;
  return at(210, 910, stack(shape, mirela, at(170, -690, zinpa())));
};

const lounge = chapter7['pack/chapter7/bg_1/screen5.png'];
if (!lounge) throw new Error('The club has lost its lounge');

export const scenes: Catalogue = {
  ...panorama(one('screen1'), 'campHall', 'day', { people: list }),
  ...panorama(one('screen1_dusk'), 'campHall', 'dusk', { people: list }),
  ...panorama(one('screen4'), 'canteen', 'day'),
  ...panorama(one('screen4_dusk'), 'canteen', 'dusk'),
  ...panorama('pack/chapter10/bg_3/screen3', 'office', 'day'),
  ...duelKeys(one(''), 'jianpanbg'),
  [one('screen2.png')]: inLight([300, 560], () => desk('day')),
  [one('screen2_dusk.png')]: inLight([440, 500], () => desk('dusk'), '#7a5490'),
  [one('advertisement.png')]: picture(430, 960, advertisement),
  [one('gifts.png')]: thing(750, HIGH, gifts),
  [one('subg3.png')]: view(750, HIGH, () =>
    battlefield(
      750,
      HIGH,
      person('varen', { wearing: 'game', stance: 'hip', facing: 'right', at: [0, 60], height: 300 }),
      stack(
        person('thunder', { stance: 'crossed', facing: 'left', at: [-70, 40], height: 220 }),
        person('lightning', { stance: 'crossed', facing: 'left', at: [70, 50], height: 210 }),
      ),
    ),
  ),
  // Nobody comes here to rest today.
  'pack/chapter10/bg_3/screen2.png': lounge,
};

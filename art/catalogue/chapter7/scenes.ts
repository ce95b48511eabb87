/** Where chapter 7 happens: a new house, a cake shop, a ward, and the living room of her parents. */

import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { rain, sky } from '#art/kit/outdoors/sky';
import { halves, panorama } from '#art/kit/panorama';
import { closeUp } from '#art/kit/people/person';
import { inLight } from '#art/kit/places/inLight';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { milkTea, neon, plant, poster } from '#art/kit/things/decoration';
import { sofa } from '#art/kit/things/home';
import { bowl, platter, steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { dinosaur } from './dinosaur';
import { gate } from './gate';

const HIGH = 1624;
const one = (name: string): string => `pack/chapter7/bg_1/${name}`;
const two = (name: string): string => `pack/chapter7/bg_2/${name}`;

/** A sofa for two, and two cups. */
export const lounge = (): Drawing =>
  stack(
    flood(750, 1180, '#f6e2c8', '#e8c4a8'),
    `<svg x="90" y="300" width="400" height="420" viewBox="0 0 400 420">${sky(400, 420, 'day')}${at(0, 210, houses(400, 210, '#a8c0d8', '#e4f2fa', 6, 0.2))}</svg>`,
    `<path d="M76 286H504V734H76z M104 314V706H476V314z" fill="#fffaf2" fill-rule="evenodd" ${pen(6)}/><path d="M290 314V706" ${pen(10, '#fffaf2')}/>`,
    at(620, 470, poster('#2f4080', '#8fe0ff'), 2.2),
    at(375, 250, neon('休息一下', 56, '#f0703a')),
    '<path d="M0 1150H750V1624H0z" fill="#b88a6a"/><path d="M0 1150H750v20H0z" fill="#fff3e4"/>',
    `<ellipse cx="375" cy="1420" rx="420" ry="120" fill="#f0d8c0"/>`,
    at(375, 1290, sofa('#5fa8a0', '#ffd27a'), 3.3),
    at(690, 1330, plant(150, '#f4eee4', '#4f9a72', 4), 2.4),
    `<path d="M150 1370H600L650 1420H100z" fill="#fffaf2" ${pen(7)}/><path d="M140 1424h26v150h-26z M584 1424h26v150h-26z" fill="#8a6450"/>`,
    at(270, 1396, milkTea('#ff8fa0'), 5),
    at(470, 1402, milkTea('#8fd0a0'), 5),
  );

/** Three notices, and nobody reads them. */
const behindTheKitchen = (): Drawing => {
  const notice = (x: number, y: number, turn: number): Drawing =>
    at(
      x,
      y,
      stack(
        `<path d="M-74 -96H74V96H-74z" fill="#fffdf4" ${pen(5)}/><circle cx="0" cy="-82" r="9" fill="#e4503a"/>`,
        words('新规定', 0, -38, 40, '#c8403a'),
        words('外出', 0, 14, 34, '#2a3566'),
        words('要交单子', 0, 58, 30, '#2a3566'),
      ),
      1,
      turn,
    );
  return stack(
    flood(750, HIGH, '#e4ece4', '#bccdc8'),
    Array.from(
      { length: 11 },
      (_, i) => `<path d="M0 ${700 + i * 52}H750" stroke="#a8bcb4" stroke-width="4"/>`,
    ).join(''),
    '<path d="M0 690H750v16H0z" fill="#6a9a8c"/>',
    glow(375, 120, 460, '#fff6d8', 0.8, 0.5),
    '<path d="M230 60H520v34H230z" fill="#fffdf0"/>',
    `<path d="M190 330H480V1260H190z" fill="#8fb0a4" ${pen(9)}/><circle cx="335" cy="560" r="92" fill="#ffe6a0" ${pen(9)}/><path d="M276 600q20 -50 50 -20q10 -40 50 -10q30 -10 26 30z" fill="#c88a5a"/><path d="M430 850v120" ${pen(16, '#dfe8e4')}/><path d="M200 1130H470v110H200z" fill="#cfd8d6"/>`,
    at(300, 500, steam(110, 90, 0.6)),
    words('厨房', 335, 410, 54, '#fffdf4'),
    notice(96, 520, -5),
    notice(600, 470, 4),
    notice(650, 760, -7),
    '<path d="M0 1260H750V1624H0z" fill="#8a9a98"/><path d="M190 1260H480L560 1624H90z" fill="#ffe6a0" fill-opacity=".2"/>',
    at(
      640,
      1330,
      `<path d="M-80 -170H80V0H-80z" fill="#c89a6a" ${pen(7)}/><path d="M-80 -110H80M0 -170v60" ${pen(5)}/>`,
    ),
  );
};

/** What he sees from across the street: she explains something to a dinosaur. Whoever speaks stands between them. */
const throughTheWindow = (): Drawing =>
  stack(
    flood(750, HIGH, '#2a2450', '#141638'),
    '<path d="M0 70H750V210H0z" fill="#5a2f48"/>',
    at(310, 172, neon('留一块', 96, '#ffcf7a')),
    '<path d="M30 250H720V960H30z" fill="#ffdf9e"/>',
    glow(375, 520, 480, '#fff3c0', 0.9),
    '<path d="M60 360H690v16H60z M60 490H690v16H60z" fill="#c88a5a"/>',
    [120, 250, 380, 510, 640]
      .map(
        (x, i) =>
          `<path d="M${x - 34} ${i % 2 ? 490 : 360}v-30q34 -40 68 0v30z" fill="${i % 2 ? '#ff9fa8' : '#fff6e4'}" ${pen(4, '#a8604a')}/>`,
      )
      .join(''),
    closeUp('lira', {
      mood: { open: 1, brow: 0.5, smile: 0.5, gape: 0.4 },
      look: { yaw: -38, pitch: 4 },
      eyes: 'ahead',
      at: [186, 640],
      head: 300,
      light: 'lamp',
      bottom: 960,
    }),
    `<path d="M30 880H720V960H30z" fill="#a8604a" ${pen(6)}/>`,
    at(610, 886, dinosaur(-1), 0.92),
    '<path d="M90 250H270L130 960H30V420z M430 250H510L340 960H270z" fill="#ffffff" fill-opacity=".2"/>',
    `<path d="M6 226H744V986H6z M36 256V956H714V256z" fill="#6a3a48" fill-rule="evenodd" ${pen(6)}/>`,
    '<path d="M0 986H750V1624H0z" fill="#2a2450"/><path d="M36 986H714L750 1624H0z" fill="#ffcf7a" fill-opacity=".28"/>',
    rain(750, HIGH, 150, 6, 80, 4),
  );

const onTheTable = (): Drawing =>
  stack(
    at(1300, 1356, platter(['#b8543a', '#c86a44', '#a8482f']), 5),
    at(1470, 1352, platter(['#6fb478', '#8fc88a']), 4),
    at(1140, 1352, bowl('#f4eee4'), 4),
    at(1600, 1352, bowl('#f4eee4'), 4),
    at(1200, 1180, steam(200, 150, 0.5)),
  );

/** A wet evening, with the light on and without. */
const ward = (): Drawing =>
  place('ward', { width: 750, height: HIGH, time: 'dusk', rains: true, at: [1500, 812] });

export const scenes: Catalogue = {
  ...panorama('pack/chapter7/bg_1/screen7', 'newTrainingRoom', 'day', { shinesThrough: true }),
  [one('screen5.png')]: inLight([300, 500], lounge),
  [one('screen6.png')]: inLight([375, 320], behindTheKitchen, '#8a9cb0'),
  ...halves('pack/chapter7/bg_1/screen1', () => gate('day')),
  ...halves('pack/chapter7/bg_1/screen2', () => gate('night')),
  ...panorama('pack/chapter7/bg_1/screen3', 'cakeShop', 'night', { rains: true }),
  ...panorama('pack/chapter7/bg_1/screen3_dry', 'cakeShop', 'night'),
  ...panorama('pack/chapter7/bg_1/screen4', 'shoppingStreet', 'night'),
  [one('window.png')]: inLight([400, 480], throughTheWindow, '#6a5aa0'),
  ...panorama('pack/chapter7/bg_2/screen0', 'chengdu', 'day'),
  [two('screen1.png')]: view(750, HIGH, () => stack(ward(), glow(375, 300, 700, '#fff3d0', 0.5))),
  [two('screen5.png')]: view(750, HIGH, () =>
    stack(ward(), dim(750, HIGH, 0.62, '#0c1440'), glow(300, 620, 420, '#8fa8ff', 0.35)),
  ),
  [two('screen2.png')]: view(750, HIGH, () =>
    place('rooftop', { width: 750, height: HIGH, time: 'night', at: [2150, 812] }),
  ),
  ...panorama('pack/chapter7/bg_2/screen3', 'livingRoom', 'day', { people: onTheTable }),
  ...panorama('pack/chapter7/bg_2/screen4', 'bedroomAfterFire', 'night', { rains: true }),
};

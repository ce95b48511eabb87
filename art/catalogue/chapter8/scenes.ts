/** Where chapter 8 happens: on the day that counts, on the day after, and in a camp for those who begin. */

import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { sky } from '#art/kit/outdoors/sky';
import { halves, panorama } from '#art/kit/panorama';
import { closeUp } from '#art/kit/people/person';
import { inLight } from '#art/kit/places/inLight';
import { place } from '#art/kit/places/place';
import { HIGH, WIDE } from '#art/kit/places/planes';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { cup, milkTea, neon, pendant, plant, poster } from '#art/kit/things/decoration';
import { sofa } from '#art/kit/things/home';
import { bowl, steam } from '#art/kit/things/kitchen';
import type { Time } from '#art/kit/tone';
import { type Catalogue, type Drawing, through, view } from '#art/picture';
import { grounds, newcomer } from './camp';

const one = (name: string): string => `pack/chapter8/bg_1/${name}`;
const two = (name: string): string => `pack/chapter8/bg_2/${name}`;

/** The hall of the base: everybody sits here when nobody wants to ask. */
const hall = (): Drawing => {
  const glass = (x: number, width: number): Drawing =>
    `<svg x="${x}" y="330" width="${width}" height="560" viewBox="0 0 ${width} 560">${sky(width, 560, 'day')}${at(0, 250, houses(width, 310, '#a8bcd8', '#e4f2fa', x % 17, 0.2))}<path d="M0 0h120L40 560H0z" fill="#fff" fill-opacity=".3"/></svg><path d="M${x - 12} 318h${width + 24}v584h-${width + 24}z M${x} 330v560h${width}v-560z" fill="#f4f7fc" fill-rule="evenodd" ${pen(5)}/><path d="M${x + width / 2} 330v560" ${pen(10, '#f4f7fc')}/>`;
  return stack(
    flood(WIDE, HIGH, '#dfe8f6', '#b8c6e0'),
    `<path d="M0 0H${WIDE}V120H0z" fill="#f6f9fd"/><path d="M0 116H${WIDE}v14H0z" fill="#7fb8e8"/>`,
    glass(110, 420),
    glass(2100, 440),
    // A wall of its own for a name that nobody can say.
    `<path d="M640 250H1090V1040H640z" fill="#24356c" ${pen(7)}/>`,
    glow(865, 480, 330, '#7fd6ff', 0.5),
    at(865, 520, neon('V.O.R.X', 92, '#8fe0ff')),
    `<path d="M1240 430H1740V1040H1240z" fill="#8a6a58" ${pen(7)}/>`,
    [500, 680, 860]
      .map(
        (y, row) =>
          `<path d="M1262 ${y - 46}H1718V${y + 102}H1262z" fill="#6a4c44"/>${[0, 1, 2, 3]
            .map(i =>
              at(
                1320 + i * 114,
                y + 100,
                `<path d="M-26 -92h52q0 48 -26 54q-26 -6 -26 -54z M-6 -40h12v26h-12z M-22 -14h44v14h-44z" fill="${(i + row) % 3 ? '#f4c452' : '#dfe6f4'}" ${pen(4)}/>`,
              ),
            )
            .join('')}`,
      )
      .join(''),
    at(1910, 640, poster('#2f4080', '#8fe0ff'), 2.6),
    `<path d="M0 1040H${WIDE}V${HIGH}H0z" fill="#c8b8a8"/><path d="M0 1040H${WIDE}v18H0z" fill="#fff6ea"/>`,
    `<ellipse cx="1480" cy="1390" rx="620" ry="130" fill="#8fb8d8"/>`,
    at(1300, 1290, sofa('#4f78b8', '#ffd27a'), 3),
    at(1880, 1290, sofa('#4f78b8', '#ff9a7a'), 2.4),
    at(620, 1230, plant(170, '#f4f7fc', '#4f9a72', 4), 2.4),
    at(2140, 1220, plant(150, '#f4f7fc', '#5fa872', 9), 2.4),
    `<path d="M1260 1400H1720L1770 1450H1210z" fill="#fffaf2" ${pen(7)}/><path d="M1250 1454h26v130h-26z M1704 1454h26v130h-26z" fill="#8a6450"/>`,
    // What they all have ready for her.
    at(1420, 1424, cup('#8fd0f0'), 6),
    at(
      1560,
      1424,
      '<circle cy="-34" r="36" fill="#e4503a" stroke="#2a1836" stroke-width="5"/><path d="M0 -66q4 -20 18 -24" fill="none" stroke="#6a4030" stroke-width="7"/>',
    ),
  );
};

/** She owns the club, and knits through everything. */
const knitting = (): Drawing => {
  const ball = (x: number, y: number, size: number, colour: string): Drawing =>
    at(
      x,
      y,
      `<circle r="40" fill="${colour}" ${pen(5)}/><path d="M-30 -20Q0 -2 30 -22M-36 4Q0 24 36 2M-14 -36Q-4 0 -18 36M14 -36Q22 0 12 36" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="4"/>`,
      size,
    );
  const sock = (x: number, colour: string, long: number): Drawing =>
    at(
      x,
      352,
      `<path d="M-20 0h40v${long}q30 8 34 30q0 20 -22 20h-36q-18 -4 -16 -26z" fill="${colour}" ${pen(5)}/><path d="M-20 0h40v18h-40z" fill="#fffaf0" ${pen(5)}/><path d="M-6 -16h12v24h-12z" fill="#c89a6a"/>`,
      1.15,
    );
  return stack(
    place('office', { width: 750, height: HIGH, time: 'dusk', at: [1353, 812], zoom: 1.1 }),
    `<path d="M-10 330Q375 390 760 330" fill="none" ${pen(5, '#fffaf0')}/>`,
    // The left one is always longer.
    [90, 190, 330, 430, 570, 670]
      .map((x, i) =>
        sock(x, ['#e8705a', '#e8705a', '#5fa8a0', '#5fa8a0', '#f2b45a', '#f2b45a'][i] ?? '', i % 2 ? 62 : 84),
      )
      .join(''),
    ball(120, 1010, 1.4, '#e8705a'),
    ball(214, 1034, 1, '#f2b45a'),
    '<path d="M150 960L300 1010" stroke="#e8705a" stroke-width="6" fill="none"/>',
  );
};

/** A noodle shop with steamed windows: two bowls, and the street on which he fell. */
const noodleShop = (): Drawing =>
  stack(
    flood(750, HIGH, '#b8684a', '#7a3f3c'),
    `<svg x="70" y="290" width="610" height="390" viewBox="0 0 610 390">${place('shoppingStreet', { width: 610, height: 390, time: 'dusk', at: [1353, 940], zoom: 1.8 })}<rect width="610" height="390" fill="#ffe0b0" fill-opacity=".16"/></svg>`,
    `<path d="M50 270H700V700H50z M70 290V680H680V290z" fill="#5a2f30" fill-rule="evenodd" ${pen(6)}/><path d="M375 290V680" ${pen(12, '#5a2f30')}/>`,
    glow(375, 380, 460, '#ffcf8a', 0.7),
    [130, 620].map(x => at(x, 0, pendant(46, '#d8503a'), 2.4)).join(''),
    at(375, 210, neon('一碗面', 86, '#ffcf7a')),
    [
      ['牛肉面', 40],
      ['番茄面', 600],
    ]
      .map(([name, x]) =>
        at(
          Number(x) + 60,
          700,
          `<path d="M-66 -44H66V44H-66z" fill="#fff3d8" ${pen(5)}/>${words(String(name), 0, 14, 38, '#c8403a')}`,
        ),
      )
      .join(''),
    `<path d="M0 790H750V${HIGH}H0z" fill="#a8643f"/><path d="M-10 780H760L790 870H-40z" fill="#e8ae7a" ${pen(5)}/>${[0, 1, 2, 3, 4, 5].map(i => `<path d="M${i * 150 - 20} 872V${HIGH}" ${pen(6, '#7f4430')}/>`).join('')}`,
    [170, 580].map(x => at(x, 826, bowl('#fff6ea'), 9) + at(x, 740, steam(130, 170, 0.6))).join(''),
  );

/** In the camp somebody has papered the inside of her locker with one face. */
const evidence = (): Drawing => {
  // whatever anybody says to him, it is the same face
  const portrait = (x: number, y: number, turn: number, yaw: number): Drawing => {
    const photo = stack(
      flood(116, 152, '#dff0fc', '#9cc4e8'),
      closeUp('teoric', { wearing: 'club', at: [58, 70], head: 104, look: { yaw } }),
    );
    return at(
      x,
      y,
      `<g transform="translate(-58 -76)">${through(116, 152, photo, fill => `<rect width="116" height="152" fill="${fill}" stroke="#fffaf4" stroke-width="9"/>`)}</g>`,
      1,
      turn,
    );
  };
  return stack(
    `<path d="M46 296H304V990H46z" fill="#5a3040"/><path d="M330 270L378 300V1040L330 1010z" fill="#c87a5a" ${pen(8)}/>`,
    glow(175, 560, 260, '#ffe0a0', 0.5),
    [0, 1, 2]
      .map(
        row =>
          portrait(112, 400 + row * 168, row % 2 ? 4 : -4, row * 24 - 20) +
          portrait(238, 392 + row * 170, row % 2 ? -3 : 3, 30 - row * 30),
      )
      .join(''),
    `<path d="M46 880H304v12H46z" fill="#c87a5a"/>`,
    at(110, 880, milkTea('#7fb8ff'), 2.2),
    at(
      210,
      880,
      '<path d="M0 0q-30 -40 4 -70q34 30 -4 70z" fill="#7fb46a" stroke="#2a1836" stroke-width="4"/>',
      0.8,
      20,
    ),
  );
};

/** Nothing on its door says what is in it. */
const door = `<path d="M46 296H304V984H46z" fill="#c87a5a" ${pen(6)}/><path d="M84 350H266M84 376H266M84 402H266" ${pen(8, '#8a4a40')}/><path d="M270 620v70" ${pen(16, '#f4d8b0')}/>`;

const fansRoom = (time: Time, inside: Drawing): Drawing =>
  stack(
    place('dormitory', { width: 750, height: HIGH, time, at: [1960, 812] }),
    `<path d="M20 270H330V1010H20z" fill="#a8604a" ${pen(8)}/>`,
    inside,
  );

/** The sun is on the wall before which he lies: he is hard enough to see. */
const morning = (): Drawing =>
  [420, 330].map(radius => glow(1900, 530, radius, '#ffeedd', 0.95, 1.5)).join('');

export const scenes: Catalogue = {
  // Lightning that does not come.
  [one('screen3.png')]: view(750, HIGH, () =>
    stack(
      place('dormitory', { width: 750, height: HIGH, time: 'night', at: [1353, 812] }),
      dim(750, HIGH, 0.12, '#0c1440'),
    ),
  ),
  ...panorama(one('screen6'), 'newTrainingRoom', 'day'),
  ...panorama(one('screen5'), 'bedroomAfterFire', 'day', { people: morning }),
  ...panorama(one('screen12'), 'shoppingStreet', 'day'),
  ...panorama(one('screen2'), 'bureau', 'day'),
  ...panorama(two('screen0'), 'chengdu', 'day'),
  ...panorama(two('screen1'), 'campHall', 'day', { people: newcomer }),
  // All of the sign can be read from where she stands.
  ...halves(two('screen4'), () =>
    place('canteen', { width: WIDE, height: HIGH, time: 'day', at: [1190, 812], zoom: 1.15 }),
  ),
  ...halves(two('screen5'), hall),
  [two('screen2.png')]: view(750, HIGH, knitting),
  [two('screen3.png')]: view(750, HIGH, () => fansRoom('day', door)),
  [two('left/evidence.png')]: view(750, HIGH, () => fansRoom('day', evidence())),
  [two('left/lightsOut.png')]: view(750, HIGH, () =>
    stack(fansRoom('night', door), dim(750, HIGH, 0.56, '#141a4c'), glow(560, 620, 420, '#a8c0ff', 0.4)),
  ),
  [two('screen6.png')]: inLight([375, 480], noodleShop, '#a8506c'),
  ...halves('pack/chapter8/bg_3/screen', grounds),
};

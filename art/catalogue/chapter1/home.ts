/** Episodes 3 and 4: a small flame, a wet evening, somebody on the television tower, three bowls. */
import { flame, focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { framed, strip } from '#art/kit/panel';
import { panorama } from '#art/kit/panorama';
import { moon, nightSky, stars } from '#art/kit/places/gameCity';
import { steam } from '#art/kit/places/kitchen';
import { driftingCloud } from '#art/kit/places/landscape';
import { dice, glow } from '#art/kit/places/light';
import { place } from '#art/kit/places/place';
import { HIGH, WIDE } from '#art/kit/places/planes';
import { curtain } from '#art/kit/places/room';
import { houses } from '#art/kit/places/town';
import { at, dim, flood } from '#art/kit/shapes';
import { backlit, near, type Stand } from '#art/kit/stands';
import { type Catalogue, cut, type Drawing, picture } from '#art/picture';
import { spoken } from '../bubbles';

const room = (width: number, height: number, spot: readonly [number, number], zoom: number): Drawing =>
  place('bedroom', { width, height, time: 'night', at: spot, zoom });
const varen = (stand: Stand): Drawing => near('varen', { clothes: 'game', ...stand });

const drops = (width: number, height: number, count: number, seed: number): Drawing => {
  const roll = dice(seed);
  return Array.from(
    { length: count },
    () =>
      `<path transform="translate(${(roll() * width).toFixed(0)} ${(roll() * height).toFixed(0)}) rotate(${(roll() * 50 - 25).toFixed(0)}) scale(${(0.5 + roll() * 1.1).toFixed(2)})" d="M0 -26Q18 4 0 16Q-18 4 0 -26z" fill="#d8f2ff" stroke="#5a9cc8" stroke-width="4"/>`,
  ).join('');
};

/** Water out of a vase, from the upper right. */
const splash = (): Drawing =>
  `<path d="M560 40Q420 60 330 220Q240 250 180 400Q280 350 340 420Q360 330 450 340Q470 240 640 190z" fill="#a8dcf6" stroke="#3f7fb0" stroke-width="8" stroke-linejoin="round"/><path d="M540 84Q430 110 370 230M470 210Q420 250 410 300" fill="none" stroke="#ffffff" stroke-width="14" stroke-linecap="round"/>
   <g transform="translate(610 90) rotate(-118)"><path d="M-50 -120h100q-20 60 10 120q20 90 -60 100q-80 -10 -60 -100q30 -60 10 -120z" fill="#7fb0a8" stroke="#3a2340" stroke-width="8"/><path d="M-26 -110q-4 60 -26 120" fill="none" stroke="#d8f0e8" stroke-width="12" stroke-linecap="round"/></g>`;

const fire: Catalogue = {
  'pack/bg_1_3/lirabg.png': picture(
    750,
    HIGH,
    () =>
      `${room(750, HIGH, [820, 700], 1.5)}${dim(750, HIGH, 0.12)}${at(375, 1300, glow(0, 0, 640, '#9fd8ff', 0.5))}${near('lira', { x: 375, y: 700, scale: 1.55, expression: 'neutral' })}`,
  ),
  'pack/bg_1_3/vrbg.png': picture(750, 1276, () =>
    varen({ x: 375, y: 430, scale: 1.35, expression: 'smile' }),
  ),
  'pack/bg_1_3/mainbg1.png': picture(
    750,
    HIGH,
    () =>
      `${room(750, HIGH, [775, 760], 1.25)}${dim(750, HIGH, 0.2)}${varen({ x: 300, y: 720, scale: 1.3, expression: 'smile', pose: 'wave' })}${at(676, 1000, flame(170))}${at(676, 930, sparks(170, '#ffd27a'))}`,
  ),
  'pack/bg_1_3/huobg.png': picture(
    750,
    HIGH,
    () =>
      `${room(750, HIGH, [480, 560], 1.7)}${[90, 250, 420, 600].map((x, i) => at(x, 1300 + (i % 2) * 80, flame(520 + (i % 3) * 130))).join('')}${glow(375, 1100, 800, '#ff8a3a', 0.5)}`,
  ),
  // 152: the curtain is smaller than the flame.
  'pack/bg_1_3/long1.png': strip(706, 1340, () => [
    framed(
      { width: 706, height: 720, bottom: [0, 50] },
      `${flood(706, 770, '#3a2050', '#c9603f')}${at(90, -30, curtain(520, 640, '#ee7f72'))}${[130, 300, 470, 590].map((x, i) => at(x, 700 + (i % 2) * 30, flame(300 + (i % 3) * 120))).join('')}${at(350, 200, sparks(300, '#ffd27a', 30))}`,
      at(530, 120, soundWord('呼——', 100, { fill: '#ff9a3a' })),
    ),
    framed(
      { y: 750, width: 706, height: 580, top: [0, 50] },
      `${room(706, 580, [900, 700], 1.9)}${near('lira', { x: 165, y: 330, scale: 0.95, expression: 'surprised' })}${varen({ x: 450, y: 215, scale: 0.9, expression: 'neutral' })}`,
    ),
  ]),
  // 153: the vase.
  'pack/bg_1_3/long2.png': strip(706, 1300, () => [
    framed(
      { width: 706, height: 700, bottom: [0, -50] },
      `${flood(706, 700, '#2f6f9c', '#bfe8ff', 20)}${focusLines(706, 700, [353, 300], '#ffffff', 0.7)}${splash()}${drops(706, 700, 26, 5)}`,
    ),
    framed(
      { y: 690, width: 706, height: 610, top: [50, 0] },
      `${room(706, 610, [775, 640], 2)}${dim(706, 610, 0.2)}${at(353, 560, steam(420, 460, 0.6))}${drops(706, 500, 12, 8)}${at(353, 640, '<path d="M-220 0l30 -120l60 40l50 -70l70 60l60 -50l50 90l70 -30l40 80z" fill="#3a2430"/>')}`,
      at(200, 140, soundWord('嘶……', 90, { fill: '#ffffff' })),
    ),
  ]),
  'pack/bg_1_3/wu.png': picture(440, 520, () => at(220, 500, steam(260, 440, 0.85))),
  // 157: both wet.
  'pack/bg_1_3/mainbg2.png': picture(
    750,
    HIGH,
    () =>
      `${room(750, HIGH, [775, 760], 1.2)}${dim(750, HIGH, 0.25)}${varen({ x: 545, y: 590, scale: 1.12, expression: 'neutral' })}${near('lira', { x: 400, y: 1260, scale: 1.2, expression: 'cold' })}${drops(750, HIGH, 46, 12)}${at(560, 300, steam(90, 150, 0.5))}`,
  ),
  ...spoken('pack/bg_1_3', {
    'pop-01': { tail: 'left' },
    'pop-02': { mood: 'shout', size: 60 },
    'pop-03': { tail: 'right' },
    'pop-04': { tail: 'right', line: 6 },
    'pop-05': { tail: 'right' },
    'pop-06': { tail: 'right', line: 6 },
  }),
};

/** The television tower, its lift lights, its round restaurant. Stands on the lower edge. */
const tower = (width: number, height: number): Drawing => {
  const x = width / 2;
  return `<path d="M${x - 5} 0h10v170h-10z" fill="#e8504a"/><path d="M${x - 12} 150h24l8 160h-40z" fill="#7a74b0"/>
    <path d="M${x - 40} 300h80l30 60h-140z" fill="#5a5494"/><ellipse cx="${x}" cy="372" rx="150" ry="36" fill="#3a3472"/><path d="M${x - 150} 372a150 36 0 0 0 300 0v30a150 44 0 0 1 -300 0z" fill="#4a4484"/>${Array.from({ length: 13 }, (_, i) => `<rect x="${x - 132 + i * 21}" y="${386 + Math.sin((i / 12) * Math.PI) * 26}" width="13" height="17" fill="#ffd98a"/>`).join('')}
    <path d="M${x - 90} 440h180l-50 50h-80z" fill="#3a3472"/><path d="M${x - 30} 480h60l44 ${height - 480}h-148z" fill="#544e8c"/><path d="M${x + 4} 480h26l44 ${height - 480}h-52z" fill="#3a3472"/>${Array.from({ length: 12 }, (_, i) => `<rect x="${x - 6}" y="${540 + i * 62}" width="12" height="26" fill="${i % 3 ? '#ffb45a' : '#ff6a5a'}"/>`).join('')}`;
};

const overTown = (width: number, height: number, seed: number): Drawing =>
  `<g transform="translate(0 ${height * 0.3})">${houses(width, height * 0.7, '#3a3a80', '#ffd98a', seed, 0.5)}</g>`;

const lookout: Catalogue = {
  'pack/bg_1_4/mainbg.png': picture(
    750,
    HIGH,
    () =>
      `${nightSky(750, HIGH, '#7a5a9c')}${stars(750, 900, 50, 31, 2.6)}${at(170, 250, moon(76))}<g transform="translate(0 1040)">${houses(750, 584, '#3f4088', '#ffd98a', 41, 0.4)}</g>`,
  ),
  'pack/bg_1_4/house1.png': picture(750, 1300, () => overTown(750, 1300, 44)),
  'pack/bg_1_4/dianshita.png': picture(750, 1300, () => tower(750, 1300)),
  'pack/bg_1_4/guangyun.png': picture(466, 300, () => glow(233, 150, 233, '#ff8a6a', 0.9, 0.64)),
  'pack/bg_1_4/yun1.png': picture(
    750,
    260,
    () =>
      at(300, 20, driftingCloud(450, 180, '#6a5cac', '#40387c', 6)) +
      at(0, 40, driftingCloud(560, 220, '#8272c2', '#4a4290', 3)),
  ),
  'pack/bg_1_4/yun2.png': picture(
    750,
    505,
    () =>
      at(0, 0, driftingCloud(620, 300, '#8a7cc8', '#4a4290', 4)) +
      at(120, 190, driftingCloud(630, 310, '#7a6cbc', '#4a4290', 8)),
  ),
  'pack/bg_1_4/star.png': picture(180, 180, () => at(90, 90, sparks(88, '#cfe4ff', 9))),
  /** The second mark of the strip: a coat in the wind. */
  'pack/bg_1_4/shua.png': picture(330, 170, () =>
    at(165, 85, soundWord('唰——', 96, { fill: '#cfe0ff', rim: '#1c1a4a' })),
  ),
  'pack/bg_1_4/long1.png': strip(750, 2660, () => [
    framed(
      { x: 25, width: 700, height: 820, bottom: [0, -60] },
      `${nightSky(700, 820, '#8a6aa8')}${stars(700, 500, 34, 12)}${at(480, 260, moon(150))}${at(350, 560, '<path d="M-420 120Q0 10 420 120V400H-420z" fill="#2a2560"/><path d="M-420 120Q0 10 420 120" fill="none" stroke="#ffb45a" stroke-width="12"/><path d="M-300 100v-70M-150 76v-70M150 76v-70M300 100v-70M-300 40Q0 -40 300 40" stroke="#5a5494" stroke-width="10" fill="none"/>')}${backlit('halden', { x: 330, y: 640, scale: 0.32, clothes: 'black', view: 'back' })}`,
    ),
    framed(
      { x: 25, y: 800, width: 700, height: 700, top: [60, 0] },
      `${flood(700, 700, '#12143c', '#4a3f84')}<g transform="translate(0 260)">${houses(700, 440, '#2c2c6a', '#ffd98a', 47, 0.5)}</g>${at(470, 430, `${glow(0, 60, 170, '#ff9a4a', 0.9)}<rect x="-52" y="0" width="104" height="120" fill="#ffcf8a" stroke="#1c1a4a" stroke-width="10"/><path d="M-4 0h8v120h-8z" fill="#1c1a4a"/>`)}${at(470, 430, steam(50, 260, 0.6))}`,
    ),
    framed(
      { x: 25, y: 1530, width: 700, height: 640 },
      `${nightSky(700, 640, '#5a4a94')}${backlit('halden', { x: 330, y: 1790, scale: 1.08, clothes: 'black', view: 'back' })}${streaks(700, 640, '#a9c0ff', -6, 18)}`,
    ),
    framed(
      { x: 25, y: 2200, width: 700, height: 450 },
      `${flood(700, 450, '#0a0a24', '#1c1a4a')}<g transform="translate(0 250)">${houses(700, 200, '#191948', '#ffb45a', 52, 0.25)}</g>`,
    ),
  ]),
  ...spoken('pack/bg_1_4', {
    pop_1: { tail: 'right', mood: 'dark' },
    pop_2: { tail: 'right', mood: 'dark' },
    pop_3: { tail: 'left', mood: 'dark' },
  }),
};

const dinner = picture(WIDE, HIGH, () => place('diningRoom', { width: WIDE, height: HIGH, time: 'night' }));
const table: Catalogue = {
  ...panorama('pack/bg_1_4/screen1', 'trainingRoom', 'night'),
  'pack/bg_1_4/screen2.png': cut(dinner, 1107, 0, 1600, HIGH),
  'pack/bg_1_4/screen3.png': picture(750, HIGH, () =>
    place('diningRoom', { width: 750, height: HIGH, time: 'night', at: [1314, 860], zoom: 1.12 }),
  ),
  'pack/bg_1_4/screen4.png': picture(750, HIGH, () =>
    place('diningRoom', { width: 750, height: HIGH, time: 'night', at: [440, 812] }),
  ),
};

export const home: Catalogue = { ...fire, ...lookout, ...table };

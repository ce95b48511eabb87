/** The city of eternal night: its layers, and the strip in which a man in black catches a runaway. */
import { boot } from '#art/kit/effects/closeups';
import { focusLines, lightning, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { framed, strip } from '#art/kit/panel';
import { cityRow, moon, nightSky, stars } from '#art/kit/places/gameCity';
import { cloud } from '#art/kit/places/landscape';
import { dice, glow } from '#art/kit/places/light';
import { place } from '#art/kit/places/place';
import { at, dim, flood } from '#art/kit/shapes';
import { backlit, moonlit, near } from '#art/kit/stands';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { spoken } from '../bubbles';

const city = (width: number, height: number, spot: readonly [number, number], zoom = 1): Drawing =>
  place('gameCity', { width, height, time: 'night', at: spot, zoom });

/** The watchman's lamp, his day of life. */
const watchLamp = (on = true): Drawing => `
  ${on ? glow(0, 0, 260, '#ffb45a', 0.9) : ''}<path d="M-34 -62q34 -46 68 0" fill="none" stroke="#2a1a3c" stroke-width="9"/><path d="M-44 -60h88l-10 -22h-68z M-44 66h88v18h-88z" fill="#5a3a5c" stroke="#2a1a3c" stroke-width="6"/>
  <path d="M-38 -60h76v126h-76z" fill="${on ? '#ffd98a' : '#4a4a74'}" stroke="#2a1a3c" stroke-width="6"/>${on ? '<path d="M0 46q-32 -14 -8 -56q4 12 10 10q2 -22 8 -32q24 46 8 68q-6 10 -18 10z" fill="#ff8a3a"/>' : ''}`;

const cobbles = (width: number, height: number, seed: number): Drawing => {
  const roll = dice(seed);
  const stones = Array.from({ length: Math.round((width * height) / 9000) }, () => {
    const y = roll() * height;
    const size = 0.4 + (y / height) * 0.9;
    return `<rect x="${(roll() * width - 40).toFixed(0)}" y="${y.toFixed(0)}" width="${(95 * size).toFixed(0)}" height="${(44 * size).toFixed(0)}" rx="${(18 * size).toFixed(0)}" fill="${roll() > 0.5 ? '#5a4f98' : '#3a3270'}" fill-opacity=".6"/>`;
  }).join('');
  return flood(width, height, '#2c2660', '#4a3f84') + stones;
};

/** Several clouds that drift as one: [x, width, seed]. */
const clouds = (
  heaps: readonly (readonly [number, number, number])[],
  base: number,
  top: string,
  bottom: string,
): Drawing => heaps.map(([x, width, seed]) => at(x, base, cloud(width, top, bottom, seed))).join('');

const layers: Catalogue = {
  'pack/big/bg_1.png': picture(
    750,
    1624,
    () => `${nightSky(750, 1624)}${stars(750, 1100, 60, 5, 2.6)}${glow(520, 230, 640, '#ffd9a0', 0.4)}`,
  ),
  'pack/big/star_1.png': picture(700, 460, () => stars(700, 460, 16, 21, 4)),
  'pack/big/star_2.png': picture(420, 400, () => stars(420, 400, 11, 22, 3.6)),
  'pack/big/star_3.png': picture(620, 420, () => stars(620, 420, 13, 23, 3.4)),
  'pack/big/star_4.png': picture(792, 460, () => stars(792, 460, 18, 24, 3)),
  'pack/big/moon.png': picture(270, 270, () => at(135, 135, moon(130))),
  'pack/big/hole.png': picture(190, 150, () => glow(95, 75, 95, '#ffffff', 0.75, 0.78)),
  'pack/big/cloud_1.png': picture(1572, 260, () =>
    clouds(
      [
        [0, 620, 4],
        [470, 560, 8],
        [930, 640, 5],
      ],
      240,
      '#8f7fcc',
      '#4f4390',
    ),
  ),
  'pack/big/cloud_2.png': picture(1019, 200, () =>
    clouds(
      [
        [0, 480, 7],
        [400, 619, 3],
      ],
      180,
      '#7c6ebc',
      '#463c84',
    ),
  ),
  'pack/big/cloud_3.png': picture(741, 150, () =>
    clouds(
      [
        [0, 380, 9],
        [330, 411, 6],
      ],
      135,
      '#6a5eac',
      '#3e3678',
    ),
  ),
  'pack/big/house_1.png': picture(750, 1400, () => cityRow(750, 1400, '#6a58ac', 190, 31, 0.34)),
  'pack/big/house_2.png': picture(750, 1300, () => cityRow(750, 1300, '#594694', 260, 36, 0.44)),
  'pack/big/house_3.png': picture(750, 1350, () => cityRow(750, 1350, '#43336f', 380, 34, 0.72)),
};

const pages: Catalogue = {
  // 3: he runs, he falls, and a shadow is there already.
  'pack/big/long1.png': strip(750, 2660, () => [
    framed(
      { x: 25, width: 700, height: 880, bottom: [0, -60] },
      `${city(700, 880, [1353, 800], 1.5)}${streaks(700, 880, '#ffe2b0', -8, 40)}${near('pell', { x: 350, y: 236, scale: 0.56, view: 'left', pose: 'run', clothes: 'runaway', expression: 'surprised', light: moonlit })}${at(128, 340, watchLamp(), 0.8, 18)}`,
      at(590, 130, soundWord('哒哒哒', 80, { fill: '#ffffff', tilt: 10 })),
    ),
    framed(
      { x: 25, y: 860, width: 700, height: 1040, top: [60, 0] },
      `${cobbles(700, 1040, 5)}${focusLines(700, 1040, [350, 560], '#8f84d8', 0.9)}${near('pell', { x: 250, y: 470, scale: 0.95, view: 'left', clothes: 'runaway', expression: 'sad', turn: -62, light: moonlit })}${at(560, 860, watchLamp(), 1.2, 70)}`,
      at(500, 240, soundWord('砰！', 150)),
    ),
    framed(
      { x: 80, y: 1974, width: 579, height: 630 },
      `${cobbles(579, 630, 8)}${at(120, 480, watchLamp(), 0.8, 78)}${glow(290, 40, 420, '#9fb8ff', 0.35)}`,
    ),
  ]),
  'pack/big/shadow.png': picture(
    559,
    610,
    () =>
      `<g opacity=".9">${backlit('halden', { x: 280, y: 1560, scale: 1, clothes: 'black', view: 'back' })}</g>`,
  ),
  // 4: the backdrop on which the man in black speaks first.
  'pack/big/bg_2.png': picture(
    750,
    1624,
    () =>
      `${city(750, 1624, [1353, 812])}${glow(375, 700, 520, '#ffe2b0', 0.4)}${backlit('halden', { x: 265, y: 1500, scale: 0.5, clothes: 'black', view: 'back' })}`,
  ),
  // 5: face to face, though one of them has none.
  'pack/big/long2.png': strip(750, 2720, () => [
    framed(
      { x: 25, width: 700, height: 640, bottom: [0, 50] },
      `${city(700, 690, [1000, 760], 2)}${dim(700, 690, 0.25)}${backlit('halden', { x: 560, y: 1500, scale: 0.98, clothes: 'black', view: 'back' })}${near('pell', { x: 190, y: 560, scale: 0.6, view: 'right', clothes: 'runaway', expression: 'surprised', light: moonlit })}`,
    ),
    framed(
      { x: 25, y: 665, width: 700, height: 430, top: [0, 50] },
      `${flood(700, 430, '#3a2f78', '#8a5a98')}${near('pell', { x: 260, y: 250, scale: 1.25, clothes: 'runaway', expression: 'sad', light: moonlit })}`,
    ),
    framed(
      { x: 25, y: 1125, width: 700, height: 620 },
      `${cobbles(700, 620, 3)}${at(470, 40, boot(), 1.5)}${at(210, 120, boot(), 1.5)}${at(90, 470, watchLamp(), 0.9, 72)}`,
    ),
    framed(
      { x: 25, y: 1775, width: 700, height: 540, bottom: [0, -50] },
      `${flood(700, 540, '#4a2f68', '#d98a6a')}${near('pell', { x: 230, y: 230, scale: 1.15, view: 'right', clothes: 'runaway', expression: 'sad', pose: 'hold' })}${at(250, 500, watchLamp(), 1.1)}`,
    ),
    framed(
      { x: 25, y: 2290, width: 700, height: 420, top: [50, 0] },
      `${flood(700, 420, '#0f1030', '#4a4f98')}${at(590, 130, moon(90))}${backlit('halden', { x: 250, y: 1760, scale: 1.15, clothes: 'black', view: 'back' })}`,
    ),
  ]),
  // 6: two steps.
  'pack/big/bg_3.png': strip(750, 1000, () => [
    framed(
      { x: 25, width: 700, height: 980 },
      `${cobbles(700, 980, 12)}${at(600, 150, glow(0, 0, 420, '#ffb45a', 0.7))}${at(600, 130, watchLamp(), 0.9, 70)}`,
      at(570, 800, soundWord('嗒。', 100, { fill: '#ffffff' })),
    ),
  ]),
  'pack/big/pp_1.png': picture(250, 350, () => at(10, 8, boot())),
  'pack/big/pp_2.png': picture(250, 350, () => at(10, 8, boot())),
  // 7: a raised hand, closed eyes, thunder.
  'pack/big/long3.png': strip(680, 1960, () => [
    framed(
      { width: 650, height: 820, bottom: [0, -60] },
      `${city(650, 820, [1353, 700], 1.5)}${dim(650, 820, 0.3)}${at(470, 330, glow(0, 0, 420, '#9fd8ff', 0.95))}${at(470, 330, sparks(150, '#cfeaff'))}${backlit('halden', { x: 300, y: 1340, scale: 0.82, clothes: 'black', view: 'back', pose: 'wave' })}`,
    ),
    framed(
      { y: 800, width: 650, height: 610, top: [60, 0] },
      `${flood(650, 610, '#5a74c8', '#cfe4ff', 30)}${near('pell', { x: 350, y: 300, scale: 1.35, clothes: 'runaway', expression: 'smile' })}<path d="M266 360q-16 34 0 46q16 -12 0 -46z" fill="#ffffff"/>`,
    ),
    framed(
      { y: 1440, width: 650, height: 510 },
      `${nightSky(650, 510)}<g transform="translate(0 120)">${cityRow(650, 390, '#3a2f6c', 190, 41, 0.8)}</g>${at(430, -20, lightning(430))}`,
      at(200, 150, soundWord('轰——', 110, { fill: '#fff3b0', rim: '#2c2a72' })),
    ),
  ]),
  // 8: the sentence.
  'pack/big/bg_4.png': picture(
    750,
    1624,
    () =>
      `${city(750, 1624, [1353, 640], 1.25)}${dim(750, 1624, 0.3, '#0a0a2c')}${glow(500, 1110, 520, '#ffc070', 0.8)}${backlit('pell', { x: 540, y: 1480, scale: 0.42, clothes: 'runaway', view: 'left' }, '#ffd9a0')}${backlit('halden', { x: 235, y: 1540, scale: 0.56, clothes: 'black', view: 'back', pose: 'offer' })}${at(430, 1180, watchLamp(), 0.7)}`,
  ),
};

export const nightCity: Catalogue = {
  ...layers,
  ...pages,
  ...spoken('pack/big', {
    pop_1: { tail: 'left', mood: 'whisper', size: 38 },
    pop_2: { tail: 'right', mood: 'shout' },
    pop_3: { tail: 'right', mood: 'dark' },
    pop_4: { tail: 'left', mood: 'dark' },
    pop_5: { tail: 'right', mood: 'dark' },
    pop_6: { tail: 'left', mood: 'whisper' },
    pop_7: { tail: 'up-right', mood: 'dark' },
    pop_8: { tail: 'left', mood: 'whisper' },
    pop_9: { tail: 'left', mood: 'dark' },
    pop_10: { tail: 'left', mood: 'dark' },
    pop_11: { tail: 'right', mood: 'whisper' },
    pop_12: { tail: 'left', mood: 'dark' },
    pop_13: { mood: 'shout', size: 60 },
  }),
};

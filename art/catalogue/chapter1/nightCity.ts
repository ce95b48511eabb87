/** The city of eternal night: its layers, and the strip in which a man in black catches a runaway. */
import { spoken } from '#art/catalogue/bubbles';
import { focusLines, lightning, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { driftingCloud, moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { framed, strip } from '#art/kit/panel';
import { boot, glove, lightOfLife, walker } from '#art/kit/people/manInBlack';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { cityRow } from '#art/kit/places/gameCity';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const city = scenery('gameCity', 'night');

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
  height: number,
  top: string,
  bottom: string,
): Drawing =>
  heaps.map(([x, width, seed]) => at(x, 0, driftingCloud(width, height, top, bottom, seed))).join('');

const layers: Catalogue = {
  'pack/big/bg_1.png': picture(750, 1624, () =>
    stack(nightSky(750, 1624), stars(750, 1100, 60, 5, 2.6), glow(520, 230, 640, '#ffd9a0', 0.4)),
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
      260,
      '#9a8ad6',
      '#4f4390',
    ),
  ),
  'pack/big/cloud_2.png': picture(1019, 200, () =>
    clouds(
      [
        [0, 480, 7],
        [400, 619, 3],
      ],
      200,
      '#8676c6',
      '#463c84',
    ),
  ),
  'pack/big/cloud_3.png': picture(741, 150, () =>
    clouds(
      [
        [0, 380, 9],
        [330, 411, 6],
      ],
      150,
      '#7466b6',
      '#3e3678',
    ),
  ),
  'pack/big/house_1.png': picture(750, 1400, () => cityRow(750, 1400, '#6a58ac', 190, 31, 0.34)),
  'pack/big/house_2.png': picture(750, 1300, () => cityRow(750, 1300, '#594694', 260, 36, 0.44)),
  'pack/big/house_3.png': picture(750, 1350, () => cityRow(750, 1350, '#43336f', 380, 34, 0.72)),
};

const light = 'night';
const runaway = { wearing: 'runaway', light } as const;

const tear = (x: number, y: number, size = 1): Drawing =>
  at(
    x,
    y,
    '<path d="M0 0q-17 34 0 46q17 -12 0 -46z" fill="#e8f6ff" stroke="#7fa8d8" stroke-width="4"/>',
    size,
  );

/** What lies on the ground when somebody stands before the light. */
const longShadow = (x: number, y: number, height: number, turn = 0): Drawing =>
  at(x, y, dark(walker(), '#120f28'), height / 1500, turn);

const pages: Catalogue = {
  // 3: he runs, he falls, and a shadow is there already.
  'pack/big/long1.png': strip(750, 2660, () => [
    framed(
      { x: 25, width: 700, height: 880, bottom: [0, -60] },
      stack(
        city(700, 880, [1353, 760], 1.5),
        glow(350, 420, 300, '#ffe2b0', 0.5),
        at(628, 352, walker(), 0.13),
        streaks(700, 880, '#ffe2b0', -8, 30),
        at(160, 402, watchLamp(), 0.9, 18),
        person('pell', { ...runaway, stance: 'running', mood: 'afraid', at: [330, 840], height: 700 }),
      ),
      at(150, 120, soundWord('哒哒哒', 80, { fill: '#ffffff', tilt: -10 })),
    ),
    framed(
      { x: 25, y: 860, width: 700, height: 1040, top: [60, 0] },
      stack(
        cobbles(700, 1040, 5),
        focusLines(700, 1040, [360, 600], '#8f84d8', 0.9),
        glow(150, 900, 420, '#ffb45a', 0.7),
        person('pell', {
          ...runaway,
          stance: 'stumbling',
          mood: 'afraid',
          at: [470, 1080],
          height: 900,
        }),
        at(130, 850, watchLamp(), 1.3, -58),
      ),
      at(580, 180, soundWord('砰！', 150)),
    ),
    framed(
      { x: 80, y: 1974, width: 579, height: 630 },
      stack(cobbles(579, 630, 8), at(130, 470, watchLamp(), 1, 78), glow(290, 40, 420, '#9fb8ff', 0.35)),
    ),
  ]),
  'pack/big/shadow.png': picture(559, 610, () => `<g opacity=".86">${longShadow(300, 1250, 1200)}</g>`),
  // 4: the backdrop on which the man in black speaks first.
  'pack/big/bg_2.png': view(750, 1624, () =>
    stack(
      city(750, 1624, [1353, 812]),
      glow(330, 760, 560, '#ffe2b0', 0.5),
      '<path d="M130 1540L330 1540L560 1624H-40z" fill="#120f28" fill-opacity=".45"/>',
      at(212, 1560, walker(), 0.62),
    ),
  ),
  // 5: face to face, though one of them has none.
  'pack/big/long2.png': strip(750, 2720, () => [
    framed(
      { x: 25, width: 700, height: 640, bottom: [0, 50] },
      stack(
        city(700, 690, [1000, 760], 2),
        dim(700, 690, 0.3),
        glow(180, 320, 330, '#ffb45a', 0.45),
        closeUp('pell', {
          ...runaway,
          mood: 'afraid',
          look: { yaw: -30, pitch: 14 },
          eyes: 'ahead',
          at: [190, 290],
          head: 230,
        }),
        at(560, 2060, walker(), 1.32),
      ),
    ),
    framed(
      { x: 25, y: 665, width: 700, height: 430, top: [0, 50] },
      stack(
        flood(700, 430, '#2c2660', '#8a5a98', 70),
        closeUp('pell', {
          ...runaway,
          mood: { open: 0.74, frown: -0.9, brow: 0.4, smile: -0.5, lean: 0, blush: 0 },
          look: { yaw: -34, pitch: 12 },
          eyes: 'ahead',
          at: [250, 200],
          head: 520,
        }),
        tear(258, 258, 1.2),
      ),
    ),
    framed(
      { x: 25, y: 1125, width: 700, height: 620 },
      stack(
        cobbles(700, 620, 3),
        glow(430, 500, 420, '#ffb45a', 0.55),
        at(470, -60, boot('#ffd0a0'), 1.1),
        at(-40, 0, boot('#ffd0a0'), 1.6),
        at(430, 500, watchLamp(), 1.05, 72),
        closeHand('pell', { ...runaway, hold: 'reach', wrist: [640, 560], angle: 196, long: 170 }),
      ),
    ),
    framed(
      { x: 25, y: 1775, width: 700, height: 540, bottom: [0, -50] },
      stack(
        flood(700, 540, '#3a2560', '#e8946a'),
        glow(260, 470, 520, '#ffb45a', 0.8),
        closeUp('pell', {
          ...runaway,
          light: 'lamp',
          mood: 'moved',
          look: { yaw: -20, pitch: -14, tilt: 7 },
          eyes: 'ahead',
          at: [240, 180],
          head: 280,
          reach: [
            { to: [166, 470], hold: 'cup', angle: -50 },
            { to: [318, 470], hold: 'cup', angle: -130 },
          ],
          held: at(242, 430, watchLamp(), 1.1),
        }),
      ),
    ),
    framed(
      { x: 25, y: 2290, width: 700, height: 420, top: [50, 0] },
      stack(
        flood(700, 420, '#0f1030', '#5a4f98'),
        at(580, 190, glow(0, 0, 300, '#ffe2b0', 0.5) + moon(110)),
        at(170, 2070, walker(), 1.28, 3),
      ),
    ),
  ]),
  // 6: two steps.
  'pack/big/bg_3.png': strip(750, 1000, () => [
    framed(
      { x: 25, width: 700, height: 980 },
      stack(
        cobbles(700, 980, 12),
        // His legs are lost in it.
        dim(700, 980, 0.88, '#120f28'),
        at(540, 700, glow(0, 0, 420, '#ffb45a', 0.7)),
        at(540, 690, watchLamp(), 1.1, 70),
      ),
      at(560, 830, soundWord('嗒。', 100, { fill: '#ffffff' })),
    ),
  ]),
  'pack/big/pp_1.png': picture(250, 350, () => boot('#ffd0a0')),
  'pack/big/pp_2.png': picture(250, 350, () => boot('#ffd0a0')),
  // 7: a glove, closed eyes, thunder.
  'pack/big/long3.png': strip(680, 1960, () => [
    framed(
      { width: 650, height: 820, bottom: [0, -60] },
      stack(
        city(650, 820, [1353, 600], 1.7),
        dim(650, 820, 0.4, '#141040'),
        at(330, 190, lightOfLife(84)),
        at(330, 190, sparks(240, '#ffe2b0', 18)),
        glove('offer', [250, 720], 330, -78, '#ffd0a0'),
      ),
    ),
    framed(
      { y: 800, width: 650, height: 610, top: [60, 0] },
      stack(
        flood(650, 610, '#4a5ab8', '#ffe6c0', 20),
        glow(325, 620, 560, '#ffdca8', 0.7),
        closeUp('pell', {
          wearing: 'runaway',
          light: 'lamp',
          mood: { open: 0, smile: 0.5, frown: -0.8, brow: 0.3, lean: 0 },
          look: { yaw: 16, pitch: 10, tilt: -6 },
          at: [370, 300],
          head: 460,
        }),
        tear(288, 356, 1.1),
      ),
    ),
    framed(
      { y: 1440, width: 650, height: 510 },
      stack(
        nightSky(650, 510),
        `<g transform="translate(0 120)">${cityRow(650, 390, '#3a2f6c', 190, 41, 0.8)}</g>`,
        at(430, -20, lightning(430)),
        at(570, 488, walker({ rim: '#ffffff' }), 0.2),
      ),
      at(190, 140, soundWord('轰——', 110, { fill: '#fff3b0', rim: '#2c2a72' })),
    ),
  ]),
  // 8: the sentence.
  'pack/big/bg_4.png': view(750, 1624, () =>
    stack(
      city(750, 1624, [1353, 640], 1.25),
      dim(750, 1624, 0.35, '#0a0a2c'),
      glow(545, 960, 620, '#ffc070', 0.85),
      person('pell', { ...runaway, light: 'lamp', stance: 'kneeling', at: [620, 1560], height: 760 }),
      at(225, 1560, walker({ rim: '#ffd0a0', reaches: true }), 0.62),
      at(562, 950, watchLamp(), 0.9),
    ),
  ),
};

export const nightCity: Catalogue = {
  ...layers,
  ...pages,
  ...spoken('pack/big', {
    pop_1: { tail: 'up-left', mood: 'whisper', size: 38 },
    pop_2: { tail: 'right', mood: 'shout' },
    pop_3: { tail: 'right', mood: 'dark' },
    pop_4: { tail: 'left', mood: 'dark' },
    pop_5: { tail: 'up-right', mood: 'dark' },
    pop_6: { tail: 'left', mood: 'whisper' },
    pop_7: { tail: 'up-right', mood: 'dark' },
    pop_8: { tail: 'up-left', mood: 'whisper' },
    pop_9: { tail: 'left', mood: 'dark' },
    pop_10: { tail: 'left', mood: 'dark' },
    pop_11: { tail: 'up-right', mood: 'whisper' },
    pop_12: { tail: 'left', mood: 'dark' },
    pop_13: { mood: 'shout', size: 60 },
  }),
};

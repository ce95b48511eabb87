/** The night flight: angels want an autograph, hunters want a head, Varen wants to meet somebody. */
import { spoken } from '#art/catalogue/bubbles';
import { focusLines, heart, streaks } from '#art/kit/effects/lines';
import { stars } from '#art/kit/outdoors/sky';
import { framed, strip } from '#art/kit/panel';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { far } from '#art/kit/stands';
import { type Catalogue, picture } from '#art/picture';
import { angelOf, city, hunter, nearRoof, varen } from './flightPeople';
import { flightSky } from './flightSky';
import { strips } from './flightStrips';

const people: Catalogue = {
  'pack/big_1_2/F-angel_1.png': picture(830, 1083, () =>
    angelOf('fanGirl', { x: 400, y: 400, scale: 1.06, expression: 'angry', pose: 'hip' }),
  ),
  'pack/big_1_2/F-angel_2.png': picture(494, 890, () =>
    angelOf('paleGirl', { x: 298, y: 300, scale: 0.78, expression: 'shy', pose: 'hold' }),
  ),
  'pack/big_1_2/VR_1.png': picture(352, 853, () =>
    varen({ x: 226, y: 250, scale: 0.8, expression: 'smile' }),
  ),
  'pack/big_1_2/VR_2.png': picture(
    750,
    1196,
    () =>
      `${at(300, 1040, nearRoof(960))}${far('varen', { x: 250, y: 1052, scale: 0.64, clothes: 'game', pose: 'hip', expression: 'neutral' })}`,
  ),
  'pack/big_1_2/VR_3.png': picture(560, 1020, () =>
    varen({ x: 318, y: 330, scale: 1.12, expression: 'smile' }),
  ),
  'pack/big_1_2/thum_1.png': picture(850, 872, () =>
    framed(
      { x: 60, width: 730, height: 860, bottom: [0, -50] },
      stack(
        flood(730, 860, '#ff9ab0', '#ffd8a8', 30),
        focusLines(730, 860, [365, 430], '#ffffff', 0.8),
        angelOf('fanGirl', { x: 200, y: 420, scale: 0.85, view: 'right', expression: 'angry' }),
        angelOf('paleGirl', { x: 540, y: 470, scale: 0.85, view: 'left', expression: 'angry' }),
      ),
    ),
  ),
  // It rises through the screen: he passes, and they look after him.
  'pack/big_1_2/thum_2.png': strip(830, 1718, () => [
    framed(
      { x: 90, width: 730, height: 960, bottom: [0, -60] },
      stack(
        flood(730, 960, '#2a2a6e', '#e8805a'),
        streaks(730, 960, '#ffe0b0', -12, 26),
        varen({ x: 340, y: 430, scale: 1.35, view: 'right', expression: 'smile', pose: 'wave' }),
      ),
    ),
    framed(
      { x: 90, y: 950, width: 730, height: 760, top: [60, 0] },
      stack(
        flood(730, 760, '#ff9ab0', '#ffe0b8'),
        angelOf('fanGirl', { x: 230, y: 400, scale: 0.95, view: 'right', expression: 'shy' }),
        angelOf('paleGirl', { x: 540, y: 460, scale: 0.9, expression: 'laugh', pose: 'hold' }),
        [80, 360, 640].map((x, i) => at(x, 90 + i * 26, heart(84, '#ff5a84', i * 16 - 16))).join(''),
      ),
    ),
  ]),
  'pack/big_1_2/Hunter_1.png': picture(750, 490, () =>
    hunter('sunglassesMan', '#4f6a8a', { x: 520, y: 290, scale: 0.98, view: 'left', expression: 'cold' }),
  ),
  'pack/big_1_2/Hunter_2.png': picture(547, 812, () =>
    hunter('bigFan', '#8a5a3c', { x: 306, y: 300, scale: 0.92, expression: 'angry' }),
  ),
  'pack/big_1_2/Hunter_3.png': picture(584, 619, () =>
    hunter('ivo', '#5a7a4a', { x: 300, y: 300, scale: 0.92, view: 'left', expression: 'smile' }),
  ),
  'pack/big_1_2/Hunter_4.png': picture(750, 900, () =>
    framed(
      { width: 750, height: 900, top: [40, 0], bottom: [0, -50] },
      stack(
        flood(750, 900, '#5a3a8c', '#e8805a'),
        focusLines(750, 900, [375, 430], '#ffffff', 0.9),
        hunter('student', '#a8483f', { x: 375, y: 430, scale: 1.2, expression: 'surprised' }),
      ),
    ),
  ),
  'pack/big_1_2/people_1.png': picture(
    620,
    520,
    () =>
      `${streaks(620, 520, '#ffffff', 0, 18)}${hunter('rik', '#3f7a8a', { x: 340, y: 250, scale: 0.7, view: 'right', expression: 'angry', turn: 12 })}`,
  ),
  'pack/big_1_2/people_2.png': picture(790, 1250, () =>
    framed(
      { x: 40, y: 40, width: 712, height: 1190 },
      stack(
        city(712, 1190, [1000, 700], 1.4),
        dim(712, 1190, 0.2, '#141040'),
        varen({ x: 460, y: 660, scale: 1.15, expression: 'smile', pose: 'offer' }),
        hunter('rok', '#3f7a8a', { x: 130, y: 960, scale: 0.72, view: 'right', expression: 'surprised' }),
        hunter('sunglassesMan', '#4f6a8a', {
          x: 620,
          y: 1080,
          scale: 0.68,
          view: 'left',
          expression: 'angry',
        }),
      ),
    ),
  ),
};

/** Parts that some scenes load one by one. */
const parts: Catalogue = {
  'pack/big_1_2/people_1-1.png': picture(420, 420, () =>
    hunter('rik', '#3f7a8a', { x: 210, y: 210, scale: 0.7, view: 'right', expression: 'angry' }),
  ),
  'pack/big_1_2/people_1-2.png': picture(420, 420, () =>
    hunter('rok', '#8a5a3c', { x: 210, y: 210, scale: 0.7, view: 'left', expression: 'surprised' }),
  ),
  'pack/big_1_2/people_2-1.png': picture(420, 620, () =>
    varen({ x: 210, y: 230, scale: 0.9, expression: 'smile' }),
  ),
  'pack/big_1_2/people_2-2.png': picture(420, 420, () =>
    hunter('sunglassesMan', '#4f6a8a', { x: 210, y: 210, scale: 0.7, view: 'left', expression: 'angry' }),
  ),
  'pack/big_1_2/star_2.png': picture(500, 420, () => stars(500, 420, 10, 45, 3.6)),
};

/** 52: three quick looks at a smile. */
const film: Catalogue = {
  'pack/big_1_2/huaibg.png': picture(750, 385, () =>
    stack(
      flood(750, 385, '#e8503a', '#ffb04a', 90),
      streaks(750, 385, '#ffe9b8', 0, 30),
      '<path d="M0 0h750v16H0z M0 369h750v16H0z" fill="#2a1836"/>',
    ),
  ),
  ...Object.fromEntries(
    (
      [
        ['left', 300, 120],
        ['front', 375, 20],
        ['right', 450, 70],
      ] as const
    ).map(([view, x, y], i) => [
      `pack/big_1_2/huai${i + 1}bg.png`,
      picture(750, 353, () => varen({ x, y: y + 90, scale: 2.1 + i * 0.25, view, expression: 'smile' })),
    ]),
  ),
};

export const flight: Catalogue = {
  ...flightSky,
  ...people,
  ...parts,
  ...strips,
  ...film,
  ...spoken('pack/big_1_2', {
    pop_1: { tail: 'left', mood: 'shout' },
    pop_2: { tail: 'left', mood: 'shout' },
    pop_3: { tail: 'right' },
    pop_4: { tail: 'left' },
    pop_5: { tail: 'right', mood: 'shout' },
    pop_6: { tail: 'left' },
    pop_7: { tail: 'right' },
    pop_8: { tail: 'left', fit: [376, 242] },
    pop_9: { tail: 'left' },
    pop_11: { mood: 'shout' },
    pop_12: { tail: 'left', mood: 'shout', fit: [398, 285] },
    pop_13: { tail: 'right' },
    pop_14: { tail: 'right' },
    pop_15: { tail: 'left' },
    pop_16: { tail: 'left', mood: 'shout' },
    pop_17: { tail: 'left' },
    pop_18: { tail: 'left' },
    pop_19: { tail: 'right', mood: 'shout' },
    pop_20: { tail: 'right', mood: 'shout' },
    pop_21: { tail: 'right' },
    pop_22: { tail: 'right' },
    pop_23: { tail: 'left', mood: 'shout', size: 38 },
    pop_24: { tail: 'right' },
    pop_25: { tail: 'left' },
    pop_26: { mood: 'dark', line: 10 },
    pop_27: { tail: 'right' },
    pop_29: { mood: 'shout' },
    newPop: { tail: 'left' },
  }),
};

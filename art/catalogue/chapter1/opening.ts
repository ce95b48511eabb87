/** The opening strip: a dog, a girl out of the rain, a man on two chairs, and a bet. */
import { spoken } from '#art/catalogue/bubbles';
import { burst, focusLines, streaks } from '#art/kit/effects/lines';
import { flowers } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { framed, shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { dogAsleep, dogFace, dogFromBehind } from '#art/kit/people/dog';
import { surface } from '#art/kit/people/draw/fabric';
import { fabrics } from '#art/kit/people/draw/fabrics';
import { path, stroke } from '#art/kit/people/draw/geometry';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { place } from '#art/kit/places/place';
import { at, flood, stack } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import { seat, sole, type Toes, toothpick } from '#art/kit/things/props';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { bet } from './bet';
import { cafe } from './cafe';

/** Nobody has ever made her stand. */
const cold = { open: 0.7, squint: 0.2, smile: -0.3, lean: 0, frown: 0.35, brow: -0.1, wide: 0.8 };
const smug = { open: 0.6, squint: 0.5, smile: 1, lean: 1, wry: 0.9, blush: 0 };
const light = 'lamp';

/** Step 201: the parts of the long page, moved by the reader's finger. */
const page: Catalogue = {
  'pack/bg_0/new_goubg1.png': picture(701, 419, () =>
    framed(
      { width: 701, height: 419 },
      stack(cafe(701, 419, [1230, 930], 2.6), glow(350, 400, 420, '#2a1030', 0.7), dogAsleep(350, 320, 1.16)),
    ),
  ),
  'pack/bg_0/new_renbg.png': picture(
    430,
    420,
    () =>
      `<g opacity=".75">${dark(person('lira', { stance: 'hip', at: [215, 1490], height: 1480 }), '#1c0f33')}</g>`,
  ),
  'pack/bg_0/new_zzz.png': picture(210, 170, () =>
    at(105, 85, soundWord('zzz', 76, { fill: '#ffffff', rim: '#5f3d78', halo: '#c9a8e8', tilt: -14 })),
  ),
  'pack/bg_0/new_goubg2.png': picture(702, 640, () =>
    framed(
      { width: 702, height: 640, top: [40, 0] },
      stack(
        flood(702, 640, '#ff8a3a', '#ffd06a'),
        focusLines(702, 640, [351, 350], '#fff6cc', 0.8),
        dogFace(351, 370, 2.3, 'barks'),
      ),
    ),
  ),
  'pack/bg_0/new_hengbg.png': picture(380, 290, () =>
    at(190, 145, burst(160, '#ffffff', '#3a2340', 15) + soundWord('汪！', 104)),
  ),
  'pack/bg_0/new_nvbg.png': picture(692, 967, () =>
    framed(
      { width: 692, height: 967, top: [0, 50] },
      stack(
        place('cafeStreet', { width: 692, height: 967, time: 'day', at: [560, 800], zoom: 1.8 }),
        focusLines(692, 967, [346, 420], '#ffffff', 1.1, 8),
      ),
    ),
  ),
  // She is as tall as a dog sees her, and its ears are in the picture.
  'pack/bg_0/new_nvRole.png': picture(709, 1148, () =>
    stack(
      person('lira', {
        stance: 'hip',
        look: { yaw: 12, pitch: -14 },
        mood: cold,
        at: [330, 1730],
        height: 1640,
        bottom: 1150,
        light,
      }),
      dogFromBehind(400, 1110, 1.5),
    ),
  ),
  'pack/bg_0/new_hengbg2.png': picture(260, 220, () =>
    at(130, 110, soundWord('哼。', 100, { fill: '#ffffff', rim: '#c9485e', tilt: -10 })),
  ),
};

/** Two soles as large as he is, and somewhere behind them his face. */
const feet = (toes: Toes = 'calm'): Drawing =>
  stack(
    closeUp('toothpickMan', {
      at: [362, 130],
      head: 190,
      look: { yaw: -6, pitch: 8, tilt: -8 },
      mood: smug,
      bottom: 700,
      light,
    }),
    surface(path('310,260 380,260 310,400 280,570 40,570 130,400'), fabrics.jeans, { depth: 16 }),
    surface(path('370,260 440,260 600,400 700,570 450,570 410,400'), fabrics.jeans, { depth: 16 }),
    surface(path('20,470 355,440 690,470 740,610! -30,610!'), fabrics.pad, { depth: 18 }),
    stroke(path('40,500 355,472 670,500'), 10, '#ff7a5a', 0.5, 0.5),
    sole(185, 318, 1.36, -13, toes),
    sole(548, 314, 1.36, 14, toes),
  );

const screenBefore = (x: number, y: number, size: number): Drawing =>
  at(
    x,
    y + 84 * size,
    '<rect x="-120" width="240" height="230" rx="14" fill="#20142e"/><rect x="-120" width="240" height="10" fill="#7af0ec"/>',
    size,
  );

const eyes = (who: PersonName, height: number, ...colours: readonly [string, string]): Drawing =>
  stack(
    flood(700, height, ...colours),
    closeUp(who, {
      look: { yaw: 0 },
      mood: { ...cold, open: 0.8, frown: 1.1 },
      at: [350, height / 2 - 30],
      head: 980,
      light,
    }),
  );

const panels: Catalogue = {
  // 202: every seat is taken, but for one.
  'pack/bg_0/long1.png': strip(700, 1136, () => [
    shot(
      0,
      640,
      stack(
        cafe(700, 700, [1353, 700], 1.35),
        audience(
          700,
          [
            [200, 0.44, 7],
            [330, 0.62, 5],
          ],
          'plays',
          screenBefore,
        ),
        '<path d="M440 -10H610L720 720H330z" fill="#fff6c8" fill-opacity=".5"/>',
        flowers(
          [
            [390, 290, 50],
            [660, 260, 60],
            [650, 540, 44],
          ],
          '#ffffff',
        ),
        seat(520, 556, 1.12),
        shoulder('lira', { at: [120, 480], head: 450, soft: 2, light }),
      ),
      { bottom: [0, -60] },
    ),
    shot(610, 526, stack(cafe(700, 526, [700, 800], 1.8), feet()), {
      top: [50, 0],
      over:
        at(80, 110, soundWord('抖', 96, { fill: '#fff', tilt: -14 })) +
        at(630, 120, soundWord('抖', 76, { fill: '#fff', tilt: 12 })),
    }),
  ]),
  // 203: a toothpick falls, a chair is pulled out.
  'pack/bg_0/long2.png': strip(700, 940, () => [
    framed(
      { width: 700, height: 300, bottom: [0, 40] },
      stack(
        flood(700, 340, '#d8976a', '#9a5a50'),
        '<path d="M0 96q340 26 700 -8M0 236q380 -20 700 16" fill="none" stroke="#b8735a" stroke-width="6"/><ellipse cx="285" cy="70" rx="92" ry="15" fill="#4a2440" fill-opacity=".35" transform="rotate(-36 285 70)"/>',
        at(60, 210, keyboard(190, 176, 150, true), 1, -9),
        at(
          610,
          120,
          '<circle r="86" fill="#4a2440" fill-opacity=".3" cx="10" cy="12"/><circle r="84" fill="#e8483f" stroke="#3a2340" stroke-width="6"/><circle r="66" fill="#ffe0a0" stroke="#3a2340" stroke-width="5"/><path d="M-44 -8q22 -30 44 0t44 0M-46 20q22 -26 46 0t44 -4" fill="none" stroke="#e8a44a" stroke-width="10" stroke-linecap="round"/><path d="M-20 30L-120 84M0 40L-104 104" stroke="#8a4f38" stroke-width="9" stroke-linecap="round"/>',
        ),
      ),
    ),
    shot(
      330,
      610,
      stack(
        cafe(700, 610, [1500, 930], 2.2),
        streaks(700, 610, '#fff0c8', 0, 30),
        seat(320, 640, 2.05, -12),
        closeHand('lira', { hold: 'grip', wrist: [512, 150], angle: 166, long: 220, light }),
      ),
      { top: [0, 40], over: at(150, 500, soundWord('吱——', 110, { fill: '#ffffff', tilt: -4 })) },
    ),
  ]),
  // 204: the quarrel begins.
  'pack/bg_0/long3.png': strip(700, 1480, () => [
    shot(
      70,
      560,
      stack(
        cafe(700, 600, [1000, 760], 1.4),
        glow(440, 600, 380, '#200c28', 0.7),
        seat(322, 640, 0.8),
        seat(590, 610, 1.15),
        person('toothpickMan', {
          stance: 'armchair',
          look: { yaw: 50, pitch: 12 },
          mood: smug,
          eyes: 'ahead',
          at: [536, 680],
          height: 780,
          furniture: false,
          light,
        }),
        person('lira', {
          seen: 'side',
          facing: 'right',
          look: { yaw: -80, pitch: -14 },
          mood: cold,
          at: [120, 800],
          height: 740,
          light,
        }),
      ),
      { bottom: [40, 0] },
    ),
    shot(
      660,
      380,
      stack(
        flood(700, 420, '#e8503c', '#ffa04a'),
        focusLines(700, 420, [350, 210], '#ffd890', 0.9),
        sole(200, 230, 1.3, -10, 'offended'),
        sole(480, 230, 1.3, 12, 'offended'),
      ),
      { top: [40, 0], bottom: [0, 40] },
    ),
    shot(
      1060,
      420,
      stack(
        flood(700, 420, '#ffe9c0', '#ffc890', 30),
        closeUp('lira', {
          look: { yaw: 34, pitch: -14 },
          mood: { ...cold, smile: 0, wry: 0.7 },
          eyes: 'ahead',
          at: [540, 214],
          head: 370,
          light,
        }),
      ),
      { top: [0, 40] },
    ),
  ]),
  // 205: it heats up; she bets.
  'pack/bg_0/long4.png': strip(700, 2130, () => [
    shot(
      20,
      400,
      stack(
        cafe(700, 400, [2000, 760], 1.6),
        closeUp('toothpickMan', {
          look: { yaw: -28, pitch: 14, tilt: -8 },
          mood: { ...smug, open: 0 },
          at: [250, 214],
          head: 330,
          light,
        }),
      ),
      { bottom: [0, -40] },
    ),
    shot(
      396,
      210,
      stack(
        flood(700, 260, '#1c0e30', '#3a1a4a'),
        closeUp('lira', {
          look: { yaw: 0 },
          mood: { ...cold, open: 0.84, frown: 0.9 },
          at: [164, 108],
          head: 640,
          light: { rim: '#ff7a5a', air: '#3a1a7a', strength: 0.6 },
        }),
        '<rect width="700" height="260" fill="#1c0e40" fill-opacity=".4"/>',
      ),
      { top: [30, -10], bottom: [0, 20] },
    ),
    shot(
      640,
      700,
      stack(
        flood(700, 730, '#ff7a3a', '#ffc85a'),
        focusLines(700, 730, [430, 300], '#fff2b0', 1, 9),
        closeUp('lira', {
          look: { yaw: 26, pitch: 8, tilt: 5 },
          mood: { smile: 0.9, lean: 1, open: 0.86, frown: 0.6, brow: -0.1 },
          at: [450, 230],
          head: 380,
          light,
        }),
        '<path d="M-10 600L710 540V740H-10z" fill="#8a4638"/><path d="M-10 600L710 540V562L-10 622z" fill="#e8a060"/>',
        closeHand('lira', { hold: 'flat', wrist: [600, 548], angle: 174, long: 220, arm: -12, light }),
      ),
      { top: [0, 34] },
    ),
    shot(1353, 390, eyes('toothpickMan', 390, '#e8483f', '#ffb04f'), { bottom: [0, -60] }),
    shot(1671, 450, eyes('lira', 450, '#ffb04f', '#e8605a'), { top: [60, 0] }),
  ]),
};

const marks: Catalogue = {
  'pack/bg_0/qianzi.png': picture(130, 124, () => toothpick(64, 62, 1, -42)),
  'pack/bg_0/pa.png': picture(150, 130, () => at(75, 65, soundWord('啪', 84, { fill: '#ffffff' }))),
  'pack/bg_0/speedline4.png': picture(700, 768, () => focusLines(700, 768, [350, 384], '#ffffff', 0.95, 11)),
};

export const opening: Catalogue = {
  ...page,
  ...panels,
  ...bet,
  ...marks,
  ...spoken('pack/bg_0', {
    pop01: { tail: 'right' },
    pop02: { tail: 'right' },
    pop03: { tail: 'up-right' },
    pop04: { tail: 'right' },
    pop05: { tail: 'right' },
    pop06: { tail: 'left', mood: 'whisper' },
    pop07: { tail: 'right' },
    pop08: { tail: 'up-left' },
    pop09: { tail: 'right', mood: 'shout' },
    pop10: { mood: 'shout' },
    pop11: { tail: 'left', mood: 'shout' },
    pop12: { tail: 'right', mood: 'shout' },
  }),
};

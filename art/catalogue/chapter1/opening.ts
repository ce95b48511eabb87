/** The opening strip: a dog, a girl out of the rain, a man on two chairs, and a bet. */
import { spoken } from '#art/catalogue/bubbles';
import { burst, focusLines, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { handInSleeve } from '#art/kit/hands/grips';
import { holdingUp, milkTea } from '#art/kit/hands/holding';
import { glow } from '#art/kit/light';
import { framed, strip } from '#art/kit/panel';
import { dogAsleep, dogFace } from '#art/kit/people/dog';
import type { PersonName } from '#art/kit/people/person';
import { place, scenery } from '#art/kit/places/place';
import { overTheShoulder } from '#art/kit/players';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { near, type Stand, screenlit, shadow } from '#art/kit/stands';
import { feetOnChair, toothpick } from '#art/kit/things/closeups';
import { playersChair } from '#art/kit/things/computers';
import { keyboard } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { bet } from './bet';

const cafe = scenery('cafe', 'day');

/** Step 201: the parts of the long page, moved by the reader's finger. */
const page: Catalogue = {
  'pack/bg_0/new_goubg1.png': picture(701, 419, () =>
    framed(
      { width: 701, height: 419 },
      stack(cafe(701, 419, [1230, 930], 3.2), dim(701, 419, 0.3), dogAsleep(350, 320, 1.16)),
    ),
  ),
  'pack/bg_0/new_renbg.png': picture(
    430,
    420,
    () => `<g opacity=".75">${shadow('lira', { x: 215, y: 1490, pose: 'hip' }, '#1c0f33')}</g>`,
  ),
  'pack/bg_0/new_zzz.png': picture(210, 170, () =>
    at(105, 85, soundWord('zzz', 76, { fill: '#ffffff', rim: '#5f3d78', halo: '#c9a8e8', tilt: -14 })),
  ),
  'pack/bg_0/new_goubg2.png': picture(702, 640, () =>
    framed(
      { width: 702, height: 640, top: [40, 0] },
      stack(
        flood(702, 640, '#ffa24a', '#ffd27a'),
        focusLines(702, 640, [351, 330], '#fff0c0', 0.7),
        dogFace(351, 360, 2.2, 'barks'),
      ),
    ),
  ),
  'pack/bg_0/new_hengbg.png': picture(380, 290, () =>
    at(190, 145, burst(160, '#ffffff', '#3a2340', 15) + soundWord('汪！', 104)),
  ),
  'pack/bg_0/new_nvbg.png': picture(692, 967, () =>
    framed(
      { width: 692, height: 967, top: [0, 50] },
      `${place('cafeStreet', { width: 692, height: 967, time: 'day', at: [560, 800], zoom: 1.8 })}${focusLines(692, 967, [346, 420], '#ffffff', 1.1, 8)}`,
    ),
  ),
  'pack/bg_0/new_nvRole.png': picture(709, 1148, () =>
    holdingUp(
      'lira',
      {
        at: [300, 395],
        head: 415,
        look: { yaw: 14, tilt: -4 },
        mood: { smile: -0.2, open: 0.74, frown: 0.3 },
      },
      milkTea(),
    ),
  ),
  'pack/bg_0/new_hengbg2.png': picture(260, 220, () =>
    at(130, 110, soundWord('哼。', 100, { fill: '#ffffff', rim: '#c9485e', tilt: -10 })),
  ),
};

/** Two chairs, one man: his shoes have the better one. */
const feet = (width: number, height: number): Drawing =>
  stack(cafe(width, height, [620, 900], 2.3), dim(width, height, 0.35), at(30, height - 440, feetOnChair()));

/** Somebody behind a screen, who has a seat and means to keep it; the screen's middle at `x`, `y`. */
const seated = (name: PersonName, x: number, y: number, scale: number, stand: Partial<Stand> = {}): Drawing =>
  stack(
    at(x, y, playersChair('#4fc6d2'), scale * 4.4),
    near(name, {
      expression: 'neutral',
      pose: 'stand',
      ...stand,
      x,
      y: y - 150 * scale,
      scale,
      light: screenlit,
    }),
    at(
      x,
      y,
      `<rect x="-190" y="-20" width="380" height="236" rx="16" fill="#241f40"/><rect x="-190" y="-20" width="380" height="14" rx="7" fill="#7fd8ff"/><circle cy="96" r="26" fill="#ff7f6a"/><path d="M-30 216h60v50h-60z" fill="#1a1632"/>`,
      scale,
    ),
  );

const counter = (y: number): Drawing =>
  `<path d="M0 ${y}H700V${y + 400}H0z" fill="#6a3f58"/><path d="M0 ${y}H700v12H0z" fill="#e8a47a"/>`;

const panels: Catalogue = {
  // 202: every seat is taken, but for one.
  'pack/bg_0/long1.png': strip(700, 1136, () => [
    framed(
      { width: 700, height: 700, bottom: [0, -60] },
      stack(
        cafe(700, 700, [1353, 700], 1.35),
        dim(700, 700, 0.15),
        seated('fanGirl', 560, 250, 0.44, { expression: 'laugh' }),
        seated('gamer', 330, 250, 0.44),
        seated('student', 100, 250, 0.44, { expression: 'surprised' }),
        counter(344),
        seated('jory', 470, 450, 0.62, { expression: 'laugh' }),
        counter(580),
        overTheShoulder('lira', { x: 140, y: 400, scale: 1.06, view: 'east', light: '#ffc98a' }),
      ),
    ),
    framed(
      { y: 668, width: 700, height: 468, top: [50, 0] },
      feet(700, 468),
      at(
        590,
        90,
        soundWord('抖', 60, { fill: '#fff', tilt: 12 }) +
          at(10, 70, soundWord('抖', 46, { fill: '#fff', tilt: -6 })),
      ),
    ),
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
    framed(
      { y: 330, width: 700, height: 610, top: [0, 40] },
      stack(
        cafe(700, 610, [1500, 930], 2.2),
        dim(700, 610, 0.2),
        streaks(700, 610, '#ffffff', 0, 26),
        at(370, 720, playersChair('#ff6f8a'), 4.9, -9),
        at(560, 190, handInSleeve('keys', '#f5b544'), 0.8, -118),
      ),
      at(130, 480, soundWord('吱——', 96, { fill: '#ffffff', tilt: -4 })),
    ),
  ]),
  // 204: the quarrel begins.
  'pack/bg_0/long3.png': strip(700, 1480, () => [
    framed(
      { y: 70, width: 700, height: 560, bottom: [40, 0] },
      stack(
        cafe(700, 600, [1000, 760], 1.7),
        dim(700, 600, 0.25),
        near('lira', { x: 176, y: 250, scale: 1, view: 'east', expression: 'cold' }),
        near('toothpickMan', { x: 530, y: 216, scale: 1.06, view: 'west', expression: 'smile' }),
      ),
    ),
    framed(
      { y: 660, width: 700, height: 380, top: [40, 0], bottom: [0, 40] },
      stack(
        cafe(700, 420, [900, 760], 2.2),
        dim(700, 420, 0.3),
        near('lira', {
          x: 470,
          y: 168,
          scale: 0.98,
          view: 'left',
          expression: 'cold',
          gaze: [-6, 5],
          tilt: -8,
        }),
        at(-165, 160, feetOnChair(), 0.94),
      ),
      at(160, 110, soundWord('抖', 60, { fill: '#ffffff', tilt: 10 })),
    ),
    framed(
      { y: 1060, width: 700, height: 420, top: [0, 40] },
      stack(
        flood(700, 420, '#ffb85a', '#ffe0a0', 30),
        focusLines(700, 420, [490, 210], '#ffffff', 0.9),
        near('lira', {
          x: 540,
          y: 220,
          scale: 1.08,
          view: 'left',
          expression: 'smile',
          gaze: [-5, 0],
          tilt: 5,
        }),
      ),
    ),
  ]),
  // 205: it heats up; she bets.
  'pack/bg_0/long4.png': strip(700, 2130, () => [
    framed(
      { y: 20, width: 700, height: 590, bottom: [0, -50] },
      stack(
        cafe(700, 590, [2000, 760], 1.6),
        dim(700, 590, 0.2),
        glow(120, 120, 480, '#ffb45a', 0.5),
        near('toothpickMan', {
          x: 210,
          y: 226,
          scale: 0.96,
          view: 'right',
          expression: 'laugh',
          pose: 'crossed',
          tilt: 9,
        }),
      ),
    ),
    framed(
      { y: 590, width: 700, height: 730, top: [50, 0] },
      stack(
        cafe(700, 730, [1700, 800], 1.7),
        dim(700, 730, 0.2),
        focusLines(700, 730, [470, 300], '#ffd8a0', 1.15, 9),
        near('lira', {
          x: 492,
          y: 270,
          scale: 1.14,
          view: 'left',
          expression: 'smile',
          gaze: [-7, 2],
          tilt: -9,
        }),
        counter(600),
        at(170, 640, burst(150, '#ffe9b8', '#e8a050', 13)),
        at(210, 664, handInSleeve('open', '#f5b544'), 0.86, -62),
      ),
    ),
    framed(
      { y: 1353, width: 700, height: 390, bottom: [0, -60] },
      `${flood(700, 390, '#e8483f', '#ffb04f')}${near('toothpickMan', { x: 330, y: 175, scale: 2.3, expression: 'angry' })}`,
    ),
    framed(
      { y: 1671, width: 700, height: 450, top: [60, 0] },
      `${flood(700, 450, '#ffb04f', '#e8605a')}${near('lira', { x: 370, y: 200, scale: 2.3, expression: 'angry' })}`,
    ),
  ]),
};

const marks: Catalogue = {
  'pack/bg_0/qianzi.png': picture(130, 124, toothpick),
  'pack/bg_0/pa.png': picture(150, 130, () => at(75, 65, soundWord('啪', 84, { fill: '#ffffff' }))),
  'pack/bg_0/speedline4.png': picture(700, 768, () => focusLines(700, 768, [350, 384], '#ffffff', 0.95, 11)),
  'pack/bg_0/speedline5.png': picture(725, 660, () => streaks(725, 660, '#ffffff', -10, 36)),
};

export const opening: Catalogue = {
  ...page,
  ...panels,
  ...bet,
  ...marks,
  ...spoken('pack/bg_0', {
    pop01: { tail: 'left' },
    pop02: { tail: 'right' },
    pop03: { tail: 'up-right' },
    pop04: { tail: 'right' },
    pop05: { tail: 'right' },
    pop06: { tail: 'right', mood: 'whisper' },
    pop07: { tail: 'right' },
    pop08: { tail: 'left' },
    pop09: { tail: 'left', mood: 'shout' },
    pop10: { mood: 'shout' },
    pop11: { tail: 'left', mood: 'shout' },
    pop12: { tail: 'left', mood: 'shout' },
  }),
};

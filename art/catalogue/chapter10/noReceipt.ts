/** Episode 3: what he gets instead of a receipt, and a cover with a gap. */
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { behindHer } from './sevenMinutes';

/** There is no glass to knock on. */
const knocks = (): Drawing =>
  behindHer(
    { open: 1.15, brow: 0.8, smile: 0.1, gaze: [0.7, -0.5] },
    1,
    closeHand('varen', {
      wearing: 'modern',
      hold: 'fist',
      wrist: [606, 780],
      angle: 206,
      arm: 30,
      long: 200,
    }),
  );

const date = (): Drawing => stack(words('6月25日', 0, 0, 54, '#34508c'), words('赢了', 0, 64, 58, '#34508c'));

/** It is one that he can't lose. */
const receipt = (isWritten: boolean, mood: Partial<Expression> = {}): Drawing =>
  stack(
    behind('campHall', 7, { time: 'day', at: [1353, 812], zoom: 1.2 }),
    closeUp('varen', {
      wearing: 'modern',
      at: [480, 385],
      head: 340,
      reach: [undefined, { to: [420, 970], hold: 'fist', angle: 220 }],
      look: { yaw: 22, pitch: -8, tilt: -5 },
      mood: { open: 0.85, smile: 0.4, lean: 0, frown: -0.4, brow: 0.4, ...mood },
      light: 'day',
    }),
    closeHand('varen', {
      wearing: 'modern',
      hold: 'stop',
      left: true,
      wrist: [236, 850],
      angle: -94,
      arm: 48,
      long: 400,
      light: 'day',
    }),
    isWritten
      ? stack(
          at(226, 682, date(), 0.62, -4),
          closeHand('lira', {
            hold: 'pen',
            wrist: [70, 842],
            angle: -34,
            arm: 130,
            long: 230,
            light: 'day',
          }),
        )
      : '',
  );

/** There is room for one beside her. */
const cover = (): Drawing =>
  stack(
    behind('campHall', 7, { time: 'day', at: [1353, 812], zoom: 1.2 }),
    at(
      375,
      500,
      stack(
        surface(path('-270,-370! 270,-370! 270,400! -270,400!'), dyed('#ffe08a'), { depth: 8 }),
        words('《姐姐观察》', 0, -270, 78, '#c8403a'),
        words('最后一期', 0, -200, 40, '#5a3a54'),
        glow(0, 80, 260, '#ffffff', 0.8),
        person('lira', { at: [-120, 350], height: 490, mood: 'smile', from: 10 }),
        `<path d="M124 -130q60 0 60 66q0 50 -30 66q66 20 66 110v130h-24v108h-144v-108h-24v-130q0 -90 66 -110q-30 -16 -30 -66q0 -66 60 -66z" fill="#fff8e0" ${pen(7, '#c8783a')} stroke-dasharray="20 16"/>`,
        words('？', 124, 170, 130, '#c8783a'),
      ),
      1,
      3,
    ),
    closeHand('dorin', { hold: 'take', wrist: [56, 960], angle: -60, arm: 120, long: 230, light: 'day' }),
    closeHand('dorin', {
      hold: 'take',
      left: true,
      wrist: [668, 980],
      angle: -120,
      arm: 60,
      long: 230,
      light: 'day',
    }),
  );

/** Whoever is on it hopes that it is never needed. */
const list = (): Drawing =>
  stack(
    behind('campHall', 7, { time: 'day', at: [1353, 812], zoom: 1.2 }),
    closeUp('coach', {
      at: [530, 350],
      head: 330,
      reach: [undefined, { to: [640, 940], hold: 'fist', angle: 200 }],
      look: { yaw: 18, pitch: -10 },
      mood: { open: 0.7, gaze: [-0.4, 0.6], lean: 0 },
      light: 'day',
    }),
    at(
      290,
      730,
      stack(
        `<path d="M-210 -190H210V420H-210z" fill="#fffaf0" ${pen(6)}/>`,
        words('候补名单', 0, -110, 64, '#c8403a'),
        words('1  Lira', -30, -10, 60, '#3a3a5c'),
        words('2  Dorin', -16, 80, 60, '#3a3a5c'),
        `<path d="M-170 14H170M-170 104H170M-170 190H170M-170 276H170" ${pen(4, '#b8b0c8')}/>`,
      ),
      1,
      -4,
    ),
    closeHand('coach', { hold: 'take', wrist: [610, 900], angle: 200, arm: 40, long: 270, light: 'day' }),
  );

export const noReceipt = inFolder('pack/chapter10/bg_3/first', {
  knocks: whole(knocks),
  asks: whole(() => receipt(false)),
  written: whole(() => receipt(true, { open: 0.6, smile: 0.9, gaze: [-0.6, 0.6], blush: 0.6 })),
  cover: whole(cover),
  list: whole(list),
});

/** Varen's route: a box that stays empty, and a key that she presses for a whole evening. */
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { monitor, tabletop } from '#art/kit/things/desk';
import { form } from '#art/kit/things/form';
import type { Drawing } from '#art/picture';

const stamp = (): Drawing =>
  at(
    494,
    320,
    `<circle r="64" fill="#fffaf0" fill-opacity=".5" stroke="#d8304a" stroke-width="8"/>${words('以后', 0, -4, 42, '#d8304a')}${words('再填', 0, 40, 42, '#d8304a')}`,
    1,
    -14,
  );

/** She has a pen and no word for it. */
const register = (isStamped: boolean): Drawing =>
  stack(
    tabletop(),
    at(
      36,
      290,
      form(
        {
          title: '陪同人员登记',
          lines: [
            ['姓名', 'Varen'],
            ['队员', 'Lira'],
          ],
          asks: '与队员的关系',
        },
        isStamped ? stamp() : '',
      ),
      1,
      -2,
    ),
    isStamped
      ? ''
      : closeHand('lira', {
          hold: 'pen',
          wrist: [690, 760],
          angle: -134,
          arm: 46,
          long: 230,
          light: 'room',
        }),
  );

const key = (letter: string, isLit: boolean): Drawing =>
  stack(
    isLit ? glow(0, 0, 230, '#ffcf70', 0.95) : '',
    `<rect x="-112" y="-96" width="224" height="216" rx="28" fill="#221f48" ${pen(6)}/><rect x="-92" y="-88" width="184" height="172" rx="24" fill="${isLit ? '#ffdf94' : '#46427e'}"/>`,
    words(letter, -34, 0, 84, isLit ? '#8a4a2a' : '#a8a2d8'),
  );

/** W leaves a light on. */
const leavesLight = (): Drawing =>
  stack(
    flood(750, 1624, '#2a2c68', '#1a1840'),
    at(
      85,
      90,
      monitor(
        580,
        440,
        stack(
          flood(580, 440, '#3a2c78', '#6a3c80'),
          glow(290, 200, 300, '#ffb45a', 0.7),
          `<g opacity=".62">${closeUp('varen', { at: [290, 210], head: 290, look: { yaw: 8, pitch: 4 }, mood: { open: 0.8, smile: 0.3, lean: 0 }, light: 'screen' })}</g>`,
        ),
      ),
    ),
    surface(path('-30,590! 780,590! 780,1700! -30,1700!'), dyed('#38346a'), { depth: 16 }),
    [0, 1, 2].map(i => at(135 + i * 240, 730, key('QWE'[i] ?? '', i === 1))).join(''),
    [0, 1, 2, 3].map(i => at(60 + i * 240, 964, key('ASDF'[i] ?? '', false))).join(''),
    closeHand('lira', {
      hold: 'point',
      wrist: [560, 930],
      angle: -134,
      arm: 50,
      long: 270,
      shadow: 0.4,
      light: 'screen',
    }),
  );

export const leftBlank = inFolder('pack/chapter11/bg_6/lamp', {
  register: whole(() => register(false)),
  stamped: piece([70, 210, 680, 800], () => register(true)),
  leavesLight: whole(leavesLight),
});

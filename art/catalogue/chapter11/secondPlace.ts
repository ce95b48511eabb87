/** Varen's best ending: what he leaves behind in a tin, and what he has won on his way home. */

import { beams, flurry, paper } from '#art/kit/effects/air';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { type Bought, receipts } from '#art/kit/things/receipts';
import type { Drawing } from '#art/picture';

/** All of them, and one that is still in his pocket. */
const tin = (...last: Bought[]): Drawing =>
  stack(
    tabletop(),
    at(
      0,
      250,
      receipts([
        ['奶茶', '两杯', '5.7'],
        ['蛋糕', '一块', '6.1'],
        ['火锅', '两位', '6.20'],
        ['玻璃球', '120', '6.29'],
        ...last,
      ]),
      0.84,
    ),
  );

const rosette = (place: string, colour: string): Drawing =>
  stack(
    `<path d="M-34 30L-58 170L-22 146L0 172L22 146L58 170L34 30z" fill="${colour}" ${pen(6)}/>`,
    Array.from({ length: 12 }, (_, i) =>
      at(0, 0, `<path d="M-24 -84Q0 -104 24 -84L12 0H-12z" fill="${colour}" ${pen(5)}/>`, 1, i * 30),
    ).join(''),
    `<circle r="62" fill="#fffaf0" ${pen(6)}/>`,
    words(place, 0, 18, 52, '#3a2340'),
  );

interface Contest {
  hasResult?: boolean;
  his?: Partial<Expression>;
  winner?: Partial<Expression>;
}

/** Somebody does Varen better than Varen. */
const contest = ({ hasResult, his, winner }: Contest = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#6a2c5c', '#2a1644'),
    beams(HEIGHT, '#ffd890', [
      [80, 40, 360],
      [680, 380, 740],
    ]),
    surface(path('20,60! 610,60! 606,176! 24,176!'), dyed('#f4c048'), { depth: 12 }),
    words('Varen模仿大赛', 315, 142, 74, '#a82430'),
    closeUp('varen', {
      wearing: 'dishes',
      at: [540, 440],
      head: 350,
      look: { yaw: 22, pitch: 2, tilt: 3 },
      mood: { open: 0.85, smile: 0.3, brow: 0.3, ...his },
      light: 'stage',
    }),
    closeUp('grandpa', {
      wearing: 'mage',
      at: [196, 450],
      head: 340,
      facing: 'right',
      look: { yaw: -6, pitch: 8, tilt: -5 },
      mood: { open: 0.8, smile: 0.6, ...winner },
      light: 'stage',
    }),
    surface(path(`-20,930! 770,930! 770,${HEIGHT + 60}! -20,${HEIGHT + 60}!`), dyed('#a82430'), {
      depth: 14,
    }),
    at(
      375,
      1390,
      stack(
        `<path d="M-210 -120H210V120H-210z" fill="#ffe9b8" ${pen(7)}/><path d="M-210 -120L0 10L210 -120" fill="none" ${pen(6)}/>`,
        words('奖金', 0, 92, 74, '#c8384a'),
      ),
      1,
      -5,
    ),
    hasResult
      ? stack(
          at(130, 668, rosette('第一', '#e4503a'), 0.76, -5),
          at(612, 668, rosette('第二', '#6a9ad8'), 0.76, 5),
        )
      : '',
    flurry({
      width: WIDTH,
      height: HEIGHT,
      bit: paper,
      colours: ['#ffd24a', '#ff7a9c', '#8fe0ff', '#fffaf0'],
      count: 60,
      size: 24,
      seed: 4,
      free: (x, y) => y < 920 && y > 180 && x > 40,
    }),
  );

export const secondPlace = inFolder('pack/chapter11/bg_5/vr/second', {
  tin: whole(() => tin()),
  last: piece([440, 350, 210, 300], () => tin(['红薯', '两个', '昨天'])),
  contest: whole(() => contest()),
  result: piece([40, 320, 690, 500], () =>
    contest({
      hasResult: true,
      his: { open: 0.6, smile: -0.7, lean: 0, brow: -0.3, frown: 0.5, gaze: [-1, 0.2] },
      winner: { open: 0.2, smile: 1, gape: 0.5, teeth: 1 },
    }),
  ),
});

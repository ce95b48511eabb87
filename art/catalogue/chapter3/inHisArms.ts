/** Episode 1: the horn has stopped, she is on the pavement, and one of her shoes is not. */
import { glow } from '#art/kit/light';
import { HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { place } from '#art/kit/places/place';
import { at, flood, stack } from '#art/kit/shapes';
import type { Catalogue, Drawing } from '#art/picture';
import { shoe, sportsCar } from './road';

const sun = { rim: '#fff4d0', air: '#9fc8ff', strength: 0.2 };
/** Where the pavement on the other side begins. */
const FAR = 330;

/** The road behind them: a car, a hand's breadth, a shoe. */
const road = (): Drawing =>
  stack(
    distant(
      stack(
        place('shoppingStreet', { width: WIDTH, height: 560, time: 'day', at: [900, 900], zoom: 1.3 }),
        at(-30, FAR, flood(WIDTH + 60, 480, '#8d86ae', '#6a6290')),
        [0, 1, 2, 3, 4]
          .map(i => `<path d="M${-90 + i * 190} ${FAR + 14}h90L${20 + i * 250} 760h-130z" fill="#ece4ee"/>`)
          .join(''),
        `<g transform="translate(658 560) scale(.78)">${sportsCar()}</g>`,
      ),
      4,
    ),
    `<g transform="translate(626 566) scale(-.84 .84)">${shoe()}</g>`,
    at(0, 760, flood(WIDTH, HEIGHT - 760, '#f0dccb', '#d8b4ac')),
    `<path d="M0 750h${WIDTH}v22H0z" fill="#fff6ea"/>`,
  );

/** It has never been outside alone. */
const sock = (): Drawing =>
  stack(
    surface(
      path(
        '610,1310! 614,1324! 585,1373! 650,1401! 661,1386! 668,1420 686,1466 702,1506 694,1530 668,1532 640,1500 602,1444 564,1392 543,1356 546,1326 578,1303',
      ),
      dyed('#fff2dc'),
      {
        depth: 10,
        more: '<path d="M536 1370L598 1326V1290H530z" fill="#f0a03a" fill-opacity=".9"/><path d="M590 1434L676 1410M606 1460L688 1436" stroke="#e4503a" stroke-width="9"/>',
      },
    ),
    // the big toe wants to know, too
    '<ellipse cx="682" cy="1514" rx="21" ry="17" transform="rotate(50 682 1514)" fill="#b88a78"/><ellipse cx="689" cy="1524" rx="19" ry="16" transform="rotate(50 689 1524)" fill="#ffd9c4" stroke="#5a2a2c" stroke-width="3"/><path d="M704 1523q-2 -9 -11 -8q-7 7 -4 16q9 2 15 -8z" fill="#fff4f0"/>',
  );

interface Moment {
  his?: Partial<Expression>;
  hers?: Partial<Expression>;
}

const both = ({ his, hers }: Moment): Drawing =>
  lit(
    together(
      varied('inHisArms', {
        his: { mood: { open: 0.75, smile: 0, lean: 0, blush: 0.2, frown: -0.5, brow: 0.2, ...his } },
        hers: {
          heading: 60,
          mood: { open: 1.15, smile: -0.2, lean: 0, blush: 0.6, frown: -0.8, brow: 0.6, gape: 0.3, ...hers },
          act: {
            hips: '0,5.3,0',
            lean: [-50, -34, -14],
            look: [0, 4, 0],
            right: ['@-0.3,5.3,0.2', 'rest', '0,-0.6,-1'],
            feet: [
              ['1.6,3.3,-0.3', '0.7,-0.7,0', '0.3,1,0'],
              ['1.25,3.5,0.25', '0.6,-0.8,0', '0.3,1,0'],
            ],
          },
        },
      }),
      {
        who: ['varen', 'lira'],
        wearing: ['modern'],
        facing: 'right',
        at: [362, 1660],
        height: 1740,
        above: 28,
        lens: 0.08,
      },
    ),
    sun,
    0.7,
  );

const onThePavement = (moment: Moment = {}): Drawing =>
  stack(
    road(),
    glow(320, 360, 400, '#fff2cc', 0.7),
    // so small that his hair and the arm under her knees are seen on short phones, too
    at(92, 88, both(moment) + sock(), 0.61),
  );

const shut: Moment = { hers: { open: 0, frown: -1, gape: 0, smile: -0.4, brow: 0 } };
/** Where both faces are. */
const faces = [154, 279, 166, 156] as const;

export const inHisArms: Catalogue = inFolder('pack/chapter3/bg_1/arms', {
  // The horn is still in her ears.
  arms: whole(() => onThePavement(shut)),
  // Something red is missing on one foot.
  looks: piece(faces, () => onThePavement({ hers: { gaze: [0.9, 0.1] } })),
  // She thought that he had gone.
  asks: piece(faces, () => onThePavement({ his: { brow: 0.4 }, hers: { open: 1, gape: 0.2, blush: 0.8 } })),
  softly: piece(faces, () =>
    onThePavement({
      his: { smile: 0.5, open: 0.66, frown: -0.8, blush: 0.5 },
      hers: { open: 0.95, gape: 0, smile: 0, frown: -0.5, blush: 1, brow: 0.4 },
    }),
  ),
});

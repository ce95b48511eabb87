/** Halden's route: what she packs, who already lives there, and what a form wants to know. */

import { glow } from '#art/kit/light';
import { behind, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { cat } from '#art/kit/people/cat';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { form } from '#art/kit/things/form';
import { headset } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';

const camp = (): Drawing => behind('dormitory', 7, { time: 'night', at: [1353, 812], zoom: 1.4 });
const lamp = { rim: '#ffd8a0', air: '#a06a88', strength: 0.2 };

const ribs = Array.from(
  { length: 9 },
  (_, i) =>
    `<path d="M${i * 36 - 150} -150Q${i * 40 - 190} 0 ${i * 34 - 130} 160" fill="none" stroke="#b85a78" stroke-width="5" stroke-dasharray="9 8" stroke-opacity=".7"/>`,
).join('');

/** It was a jumper, and it had two sleeves. */
const jumper = (): Drawing =>
  stack(
    surface(
      path('0,-150 96,-122 150,-30 138,70 70,140 -40,150 -130,96 -156,-10 -104,-116'),
      dyed('#f0a8b8'),
      {
        depth: 34,
        folds: [
          [path('-110,-70 0,-20 120,-60'), 16],
          [path('-140,30 -20,60 130,20'), 16],
          [path('-60,-130 -30,0 -70,130'), 14],
        ],
        more: ribs,
      },
    ),
    surface(path('-30,110 36,116 58,200 50,280 0,284 -14,200'), dyed('#f0a8b8'), { depth: 12 }),
    surface(path('-8,266 58,262 60,306 -6,310'), dyed('#fff0e4'), { depth: 6 }),
  );

const holds = { wearing: 'modern', hold: 'folded', long: 210, light: lamp } as const;

const folds = (his: Partial<Expression> = {}): Drawing =>
  stack(
    camp(),
    closeUp('varen', {
      wearing: 'modern',
      at: [380, 390],
      head: 430,
      look: { yaw: 10, pitch: 0, tilt: -4 },
      mood: { open: 0.75, smile: 0.5, lean: 0, frown: -0.2, brow: 0.3, ...his },
      light: lamp,
    }),
    at(386, 812, jumper(), 0.98, -6),
    closeHand('varen', { ...holds, wrist: [186, 886], angle: -16, arm: 128, left: true }),
    closeHand('varen', { ...holds, wrist: [586, 886], angle: 196, arm: 52 }),
  );

const sock = (): Drawing =>
  surface(path('-34,-90! 34,-90! 38,10 110,40 112,84 20,90 -34,60'), dyed('#5f9ad0'), {
    depth: 12,
    more: '<path d="M-40 -64H40M-40 -38H40" stroke="#fff0d8" stroke-width="12"/>',
  });

/** He weighs something again. */
const sits = (): Drawing =>
  stack(
    camp(),
    at(0, 838, flood(WIDTH, 800, '#7a5a88', '#4a3468')),
    at(
      375,
      940,
      stack(
        '<ellipse cy="6" rx="330" ry="40" fill="#1c1040" fill-opacity=".45"/>',
        surface(path('-290,-330! 290,-330! 300,0! -300,0!'), dyed('#f0a83a'), {
          depth: 30,
          more: '<path d="M-300 -176H300" stroke="#8a4a2a" stroke-width="10"/><path d="M-180 -330V0M180 -330V0" stroke="#c8703a" stroke-width="34"/>',
        }),
      ),
      0.85,
    ),
    person('varen', {
      wearing: 'modern',
      stance: 'armchair',
      furniture: false,
      at: [406, 983],
      height: 1054,
      look: { pitch: 2 },
      mood: { open: 0.75, smile: 0.4, lean: 0, brow: 0.3 },
      light: lamp,
    }),
    // she was folding them when he said it
    at(230, 1300, sock(), 1.4, -12),
    at(500, 1350, sock(), 1.4, 64),
  );

/** The base in Shanghai, out of focus. */
export const house = (): Drawing =>
  stack(
    flood(WIDTH, 1624, '#ffe2b8', '#c88a70'),
    distant(
      '<path d="M60 90H330V480H60z" fill="#fffbe8"/><path d="M186 90H204V480H186z M60 270H330V288H60z" fill="#b07a5c"/><path d="M470 180H770V760H470z" fill="#a8665a"/><path d="M490 200H750V440H490z M490 470H750V740H490z" fill="#c8847a"/>',
      6,
    ),
    glow(240, 260, 420, '#fffbe0', 0.8),
  );

/** Five people have bowed to it, or will. */
const owner = (isContent = false): Drawing =>
  stack(
    house(),
    surface(path('-30,800! 780,800! 780,1700! -30,1700!'), dyed('#b8784e'), { depth: 16 }),
    '<ellipse cx="380" cy="870" rx="270" ry="42" fill="#4a2434" fill-opacity=".4"/>',
    at(380, 866, cat(isContent), 1.42),
    at(150, 1330, headset('#ff7a5a'), 1.3, -16),
    at(560, 1350, sock(), 1.3, 14),
  );

const paper = (answer: string): Drawing =>
  stack(
    tabletop(),
    at(
      70,
      190,
      form(
        {
          title: '新址登记',
          lines: [
            ['姓名', 'Lira'],
            ['尺码', 'M'],
            ['紧急联系人', 'Halden'],
          ],
          asks: '与本人关系',
        },
        words(answer, 494, 410, 44, '#4a5a9c'),
      ),
      1,
      -2,
    ),
    closeHand('lira', { hold: 'pen', wrist: [700, 760], angle: -134, arm: 46, long: 230, light: 'room' }),
  );

export const newAddress = inFolder('pack/chapter11/bg_7/address', {
  folds: whole(() => folds()),
  says: piece([200, 260, 360, 340], () => folds({ smile: 0.15, open: 0.7, frown: -0.8, gaze: [0.5, 0.5] })),
  sits: whole(sits),
  owner: whole(() => owner()),
  yields: piece([200, 200, 360, 340], () => owner(true)),
  form: whole(() => paper('')),
  neighbour: piece([480, 500, 190, 140], () => paper('邻居')),
});

/** Teoric's route: a banner hangs the wrong way round, a cake stands under it, and her chair is no longer where it was. */
import { flurry, paper } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { megaphone } from '#art/kit/people/cast/things/tools';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { monitor } from '#art/kit/things/desk';
import { plate } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';
import { chair } from './hisChair';

const room = (soft = 8): Drawing =>
  behind('newTrainingRoom', soft, { time: 'day', at: [1353, 780], zoom: 1.3 });

const floor = (y: number): Drawing => at(0, y - 90, flood(WIDTH, 1714 - y, '#7a80b8', '#4a4f8c'));

const table = (y: number): Drawing =>
  stack(
    surface(path(`-30,${y}! 780,${y}! 780,1440! -30,1440!`), dyed('#8f9ad8'), { depth: 12 }),
    surface(path('-30,1440! 780,1440! 780,1700! -30,1700!'), dyed('#5c66a8'), { depth: 12 }),
  );

/** 660 long. It can be read from the street, and so nobody can read it in the room. */
export const banner = (from: 'street' | 'room'): Drawing =>
  surface(path('-330,-78! 0,-62 330,-78! 324,82! 0,98 -324,82!'), dyed('#e4503a'), {
    depth: 16,
    folds: [
      [path('-190,-66 -200,10 -188,90'), 12],
      [path('196,-66 204,10 190,90'), 12],
    ],
    more: `<g transform="scale(${from === 'street' ? 1 : -1} 1)">${[...'欢迎回家']
      .map((letter, i) => words(letter, (i - 1.5) * 144, 42, 124, '#fff6dc'))
      .join('')}</g>`,
  });

const hung = (): Drawing =>
  stack(
    `<path d="M-20 96L60 128M770 60L690 104" ${pen(8, '#fff0c8')}/>`,
    at(375, 190, banner('room'), 1, -3),
  );

const berry = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    `<path d="M-24 -20Q0 -34 24 -20Q28 12 0 30Q-28 12 -24 -20z" fill="#e4403a" ${pen(4)}/><path d="M-16 -24L0 -12L16 -24L4 -34H-4z" fill="#5fa060"/>`,
  );

/** Its foot is at 0, 0. */
const cake = (): Drawing =>
  stack(
    `<ellipse cy="-4" rx="220" ry="40" fill="#ffffff" ${pen(5)}/>`,
    surface(path('-176,-150! 176,-150! 176,-20 0,12 -176,-20'), dyed('#ffe0a8'), {
      depth: 22,
      more: '<path d="M-180 -88Q0 -50 180 -88V-66Q0 -28 -180 -66z" fill="#ff8fa0"/>',
    }),
    `<path d="M-178 -150Q-178 -194 0 -194T178 -150Q180 -112 154 -112T112 -128Q92 -90 62 -110Q30 -80 -4 -108Q-40 -76 -66 -112Q-104 -90 -124 -126Q-178 -96 -178 -150z" fill="#fffaf4" ${pen(5)}/>`,
    [-118, -44, 44, 118].map((x, i) => berry(x, i % 3 ? -150 : -162)).join(''),
  );

interface Faces {
  jory?: Partial<Expression>;
  fenno?: Partial<Expression>;
}

const team = ({ jory, fenno }: Faces = {}): Drawing =>
  stack(
    closeUp('bram', {
      at: [386, 400],
      head: 250,
      look: { yaw: 6, pitch: -4 },
      mood: { smile: 0.5 },
      light: 'room',
    }),
    closeUp('fenno', {
      at: [596, 520],
      head: 310,
      look: { yaw: 16, pitch: 2, tilt: 6 },
      mood: { open: 0.4, squint: 0.6, smile: 1, gape: 0.7, teeth: 1, lean: 0, ...fenno },
      light: 'room',
    }),
    closeUp('jory', {
      at: [170, 530],
      head: 320,
      facing: 'right',
      look: { yaw: -12, pitch: 4, tilt: -6 },
      mood: { open: 1.1, smile: 1, gape: 1.1, teeth: 1, brow: 0.7, lean: 0, ...jory },
      light: 'room',
    }),
  );

/** It has come down on all three of them. */
const fallen = (): Drawing =>
  surface(
    path(
      '-30,560 10,420 80,330 180,300 270,330 310,290 390,240 470,290 510,330 600,306 700,350 750,460 790,600 740,640 640,612 560,640 470,590 390,560 310,600 240,650 140,640 60,670',
    ),
    dyed('#e4503a'),
    {
      depth: 30,
      folds: [
        [path('290,320 300,430 280,600'), 22],
        [path('490,320 480,430 500,590'), 22],
        [path('60,400 40,520 60,650'), 14],
        [path('690,400 712,500 700,610'), 14],
      ],
      more: [
        ['家', 160, 500, -14],
        ['回', 316, 450, 8],
        ['迎', 462, 430, -10],
        ['欢', 610, 490, 12],
      ]
        .map(([letter, x, y, turn]) =>
          at(
            Number(x),
            Number(y),
            `<g transform="scale(-1 1)">${words(String(letter), 0, 0, 118, '#fff6dc')}</g>`,
            1,
            Number(turn),
          ),
        )
        .join(''),
    },
  );

const surprise = ({ hasFallen = false, ...faces }: Faces & { hasFallen?: boolean } = {}): Drawing =>
  stack(
    room(),
    glow(375, 420, 520, '#fff0c8', 0.6),
    hasFallen ? '' : hung(),
    flurry({
      width: WIDTH,
      height: 900,
      bit: paper,
      colours: ['#ffd25a', '#5ad0ff', '#ff7a6a', '#ffffff'],
      count: 26,
      size: 15,
    }),
    team(faces),
    hasFallen ? fallen() : '',
    // whoever is welcomed gets the first slice
    table(862),
    at(500, 906, cake()),
    at(480, 1240, megaphone(), 1.4, -18),
  );

/** There was cake on it. */
const eaten = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    plate(
      110,
      '<path d="M-46 -8h14M-20 12h10M8 -12h16M30 6h8" stroke="#e0a85a" stroke-width="9" stroke-linecap="round"/><path d="M-6 14q24 -14 46 0z" fill="#ff8fa0"/>',
    ),
  );

/** She has said too much, and only one of them has found something on the ceiling. */
const silence = (): Drawing => {
  const struck = { open: 1.2, brow: 0.9, smile: -0.2, gape: 0.35, lean: 0 };
  return stack(
    room(),
    closeUp('ostan', {
      at: [400, 320],
      head: 270,
      look: { yaw: -16, pitch: 24, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 1.1, gaze: [0.2, -1], smile: 0, lean: 0 },
      light: 'room',
    }),
    closeUp('fenno', { at: [590, 530], head: 320, look: { yaw: 12, tilt: 3 }, mood: struck, light: 'room' }),
    closeUp('jory', {
      at: [180, 530],
      head: 330,
      facing: 'right',
      look: { yaw: -10, tilt: -3 },
      mood: struck,
      light: 'room',
    }),
    table(1130),
    eaten(150, 1230),
    eaten(610, 1220),
    eaten(390, 1330),
  );
};

/** Somebody had practised for days, so she keeps him company down there. */
const crouch = (): Drawing =>
  stack(
    room(),
    floor(840),
    person('jory', {
      stance: 'crouching',
      facing: 'right',
      at: [170, 850],
      metre: 560,
      held: at(330, 640, megaphone(), 0.8, -60),
      look: { yaw: -10, pitch: -16, tilt: 8 },
      mood: { open: 0.6, smile: -0.9, frown: -1, brow: 0.6, lean: 0 },
      light: 'room',
    }),
    person('lira', {
      stance: 'crouching',
      at: [646, 860],
      metre: 560,
      look: { yaw: 30, pitch: -4, tilt: -8 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: 0.5, frown: -0.7, brow: 0.5, lean: 0 },
      light: 'room',
    }),
  );

/** For six years nobody else has sat there. */
const inTheMiddle = (): Drawing =>
  stack(
    room(),
    floor(1000),
    '<path d="M-20 600H770V700H-20z" fill="#39407c"/><path d="M-20 600H770V614H-20z" fill="#8fb4f0"/>',
    at(150, 250, monitor(450, 270, flood(450, 270, '#4aa0e8', '#2c3f98'))),
    at(640, 1180, chair('#8fd0f4', '#e4e8f6'), 0.86, 2),
    glow(330, 600, 400, '#fff0c0', 0.5),
    at(320, 1290, chair('#ff8a72', '#e8ecf6')),
    at(
      320,
      660,
      `<path d="M-96 -46H96V46H-96z" fill="#fffaf0" ${pen(5)}/>${words('Lira', 0, 22, 62, '#3a3a5c')}`,
      1,
      -3,
    ),
  );

export const welcomeHome = inFolder('pack/chapter11/bg_8/home', {
  surprise: whole(() => surprise()),
  doubts: piece([400, 330, 350, 380], () =>
    surprise({ fenno: { open: 0.6, squint: 0.5, smile: 0.1, gape: 0.1, teeth: 0, frown: 0.6, wry: 0.8 } }),
  ),
  taken: piece([0, 330, 350, 400], () =>
    surprise({ jory: { open: 1.2, smile: -0.7, gape: 0.6, teeth: 0, brow: 0.9, frown: -0.9 } }),
  ),
  falls: piece([0, 20, WIDTH, 690], () => surprise({ hasFallen: true })),
  silence: whole(silence),
  crouches: whole(crouch),
  inTheMiddle: whole(inTheMiddle),
});

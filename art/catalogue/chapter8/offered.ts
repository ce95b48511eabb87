/** Episode 2, the base after the assessment: nobody asks, and everybody has something for her. */
import { glow } from '#art/kit/light';
import { behind, inFolder, piece, whole } from '#art/kit/moment';
import { people } from '#art/kit/people/cast/cast';
import { skinOf } from '#art/kit/people/clothes/legs';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import { closeUp, type PersonName } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { battle, playersChair } from '#art/kit/things/computers';
import { keyboard, monitor, tabletop } from '#art/kit/things/desk';
import { chopsticks, paper } from '#art/kit/things/table';
import type { Drawing } from '#art/picture';
import { nameplate } from './afterwards';
import { scenes } from './scenes';

const room = (): Drawing => behind('newTrainingRoom', 7, { time: 'day', at: [1180, 700], zoom: 1.5 });

/** A glass of water, an apple, a chair. */
const gifts = (): Drawing =>
  stack(
    flood(750, 1624, '#e4edf8', '#a8bcd8'),
    glow(375, 420, 520, '#fffdf0', 0.9),
    distant('<ellipse cx="375" cy="830" rx="260" ry="26" fill="#2a3a6c" fill-opacity=".4"/>', 9),
    at(375, 830, playersChair('#8fd0f0', '#e8ecf4'), 4.6),
    closeHand('ostan', { hold: 'shoulder', wrist: [590, 240], angle: 165, arm: -30, long: 200 }),
    `<path d="M90 500H240L226 720H104z" fill="#d8f0fc" fill-opacity=".85" ${pen(6)}/><path d="M95 560H235L225 714H105z" fill="#8fd0f0" fill-opacity=".8"/>`,
    closeHand('fenno', { left: true, hold: 'grip', wrist: [56, 790], angle: -52, arm: 120, long: 220 }),
    closeHand('jory', { hold: 'offer', wrist: [690, 820], angle: 214, arm: 40, long: 260 }),
    at(
      530,
      640,
      `<circle r="76" fill="#e4503a" ${pen(6)}/><path d="M-44 -30Q-30 -56 -6 -56" fill="none" stroke="#ff9a7a" stroke-width="12" stroke-linecap="round"/><path d="M0 -64q4 -36 30 -44" fill="none" ${pen(10, '#6a4030')}/>`,
    ),
  );

/** He has taken it down five minutes late. */
const plate = (): Drawing =>
  stack(
    room(),
    at(350, 520, nameplate('Lira'), 1.1, -5),
    closeHand('staff', { hold: 'grip', wrist: [700, 560], angle: 176, arm: 10, long: 230 }),
  );

const box = (food?: Drawing): Drawing =>
  stack(
    distant('<path d="M-96 -60H104V80H-96z" fill="#3a2438" fill-opacity=".4"/>', 6),
    surface(path('-100,-70! 100,-70! 100,70! -100,70!'), dyed('#f8f2e4'), { depth: 8 }),
    food ?? '',
  );

const meal = (): Drawing =>
  stack(
    '<path d="M-88 -56H4V56H-88z" fill="#d8d0c4"/><path d="M-84 44Q-92 -46 -42 -50Q8 -48 0 44Q-40 62 -84 44z" fill="#fffdf6"/><path d="M-60 -20l6 4M-36 -34l6 3M-24 -4l7 -3M-56 12l7 2M-30 26l6 -4" stroke="#5a4a4c" stroke-width="5" stroke-linecap="round"/>',
    '<path d="M18 -56H88V-4H18z M18 8H88V56H18z" fill="#d8d0c4"/><path d="M22 -12Q22 -52 54 -52Q88 -50 84 -12Q52 0 22 -12z" fill="#b8502c"/><path d="M34 -40q12 -8 20 4M58 -24q10 -10 20 0M36 -18q8 -8 16 0" fill="none" stroke="#f03a24" stroke-width="9" stroke-linecap="round"/><path d="M24 48Q20 16 40 14Q54 22 64 12Q86 20 82 48Q52 58 24 48z" fill="#6fae5a"/><path d="M36 40q8 -12 4 -20M62 42q6 -14 2 -22" stroke="#c4e4a0" stroke-width="5" fill="none"/>',
  );

/** Seven of them, and one is still shut. */
const supper = (): Drawing =>
  stack(
    tabletop(),
    [
      [136, 250],
      [375, 236],
      [614, 254],
      [128, 430],
      [372, 420],
      [618, 436],
    ]
      .map(([x = 0, y = 0]) => at(x, y, box(meal()), 1.14))
      .join(''),
    at(375, 640, stack(box(), words('不辣', 0, 22, 62, '#4f8a70')), 1.4, -3),
    at(180, 1300, chopsticks(390), 1, 8),
  );

/** The captain has struck the desk at twelve. Her machine is still on. */
const dent = (hand = ''): Drawing =>
  stack(
    room(),
    at(0, 560, flood(750, 1064, '#dfe8f6', '#93a6cc')),
    `<path d="M0 560H750" ${pen(8, '#7fb8e8')}/>`,
    glow(480, 360, 420, '#9fe0ff', 0.6),
    at(290, 180, monitor(420, 270, battle(420, 270, 35))),
    at(
      190,
      690,
      stack(
        '<path d="M92 -16L134 -40L160 -36M-60 34L-92 58L-96 80" fill="none" stroke="#5f739c" stroke-width="6" stroke-linejoin="round"/>',
        '<ellipse rx="100" ry="44" fill="#b4c2dc"/><ellipse cy="-5" rx="80" ry="32" fill="#8496bc"/><ellipse cy="-9" rx="52" ry="18" fill="#667aa4"/>',
        '<path d="M-96 10Q0 72 96 10" fill="none" stroke="#ffffff" stroke-width="7" stroke-linecap="round"/>',
      ),
    ),
    at(400, 1260, keyboard(330, 290, 190, true)),
    hand,
  );

/** She doesn't look up, for anybody. */
const knits = (): Drawing =>
  stack(
    distant(scenes['pack/chapter8/bg_2/screen2.png']?.draw() ?? '', 7),
    closeUp('ossa', {
      stance: 'holding',
      at: [375, 330],
      head: 230,
      look: { yaw: 8, pitch: -28 },
      mood: { open: 0.2, gaze: [0, 1], smile: 0.3, lean: 0 },
      light: 'dusk',
    }),
    // She sits behind her desk.
    surface(path('-40,890! 790,890! 790,1700! -40,1700!'), fabrics.wood, { depth: 10 }),
    at(400, 1320, paper(), 1.3, -4),
  );

/** The left one has always been longer. */
const socks = (): Drawing => {
  const sock = (x: number, side: -1 | 1, end: number): Drawing =>
    at(
      x,
      500,
      `<g transform="scale(${side} 1)">${stack(
        distant('<path d="M-70 -190Q0 -250 100 -180L90 400H-50z" fill="#3a2438" fill-opacity=".4"/>', 10),
        surface(path('-50,450! -50,200 50,200 50,450!'), skinOf(people.lira.face.complexion), { depth: 16 }),
        surface(
          path(
            `-62,${end}! -58,190 -56,110 -74,10 -88,-90 -74,-168 -28,-214 34,-236 78,-206 86,-120 70,-20 54,80 56,190 62,${end}! 0,${end + 14}`,
          ),
          dyed('#e8705a'),
          {
            depth: 24,
            folds: [
              [path('-54,118 0,146 54,112'), 20],
              [path('-50,158 -10,176 30,166'), 13],
            ],
            more: `<path d="M-120 -400H120V-150Q0 -110 -120 -134z M-90 ${end - 44}H90V${end + 30}H-90z" fill="#f2b45a"/><path d="${[
              -80, -40, 0, 40, 80, 120, 160, 200, 240, 280, 320,
            ]
              .filter(y => y < end - 50)
              .map(y => `M-100 ${y}${'l12 12l12 -12'.repeat(9)}`)
              .join('')}" fill="none" stroke="#b84a3c" stroke-width="5" stroke-opacity=".6"/>`,
          },
        ),
        surface(path('-120,420! 0,400 120,420! 200,1200! -200,1200!'), dyed('#4a72b8'), {
          depth: 30,
          more: '<path d="M-130 450Q0 430 130 450" fill="none" stroke="#e8b060" stroke-width="5" stroke-dasharray="14 10"/>',
        }),
      )}</g>`,
      1,
      side * 4,
    );
  return stack(
    flood(750, 1624, '#c89a7a', '#8a5a58'),
    '<path d="M130 0V1624M330 0V1624M530 0V1624M730 0V1624" stroke="#8a5a4c" stroke-width="6" stroke-opacity=".6"/>',
    sock(236, 1, 360),
    sock(514, -1, 210),
  );
};

/** He has never written with his left hand before. */
const request = (): Drawing => {
  const crooked = (text: string, y: number): Drawing =>
    [...text]
      .map((letter, i) =>
        at(
          130 + i * 82,
          y + ((i * 37) % 5) * 7 - 14,
          words(letter, 0, 0, 70 + ((i * 29) % 4) * 8, '#27408a'),
          1,
          ((i * 53) % 7) * 6 - 18,
        ),
      )
      .join('');
  return stack(
    tabletop(),
    at(
      0,
      0,
      stack(
        distant('<path d="M60 190H720V900H60z" fill="#3a2438" fill-opacity=".45"/>', 9),
        `<path d="M46 170H704V880H46z" fill="#fffaf0" ${pen(6)}/>`,
        '<path d="M80 330H670M80 460H670M80 590H670M80 720H670" stroke="#c8d4e8" stroke-width="4"/>',
        crooked('队长申请', 316),
        crooked('青训营，留', 446),
        crooked('一个位置。', 576),
        crooked('Teoric', 706),
      ),
    ),
  );
};

/** Nobody has closed the door. */
const corridor = (): Drawing => {
  const listener = (who: PersonName, x: number, y: number, head: number): Drawing =>
    closeUp(who, {
      at: [x, y],
      head,
      mood: { open: 1, brow: 0.5, frown: -0.6, smile: -0.4, lean: 0 },
      light: 'room',
    });
  return stack(
    flood(750, 1624, '#8a5068', '#5a2f4c'),
    `<path d="M96 130H654V1640H96z" fill="#ffe8c0" ${pen(22, '#5a3048')}/>`,
    inside(
      'M106 140H644V1640H106z',
      stack(
        glow(375, 300, 420, '#ffffff', 0.8),
        listener('bram', 270, 262, 210),
        listener('ostan', 480, 258, 220),
        listener('fenno', 226, 560, 240),
        listener('jory', 510, 580, 250),
      ),
    ),
    surface(path('-40,110! 96,130! 96,1640! -40,1700!'), dyed('#a8706c'), { depth: 14 }),
    // the desk at which somebody has to give a reason
    surface(path('-40,960! 790,960! 790,1700! -40,1700!'), fabrics.wood, { depth: 10 }),
    at(400, 1320, paper(), 1.3, -4),
  );
};

export const offered = inFolder('pack/chapter8/bg_2/offered', {
  gifts: whole(gifts),
  plate: whole(plate),
  supper: whole(supper),
  dent: whole(() => dent()),
  switch: piece([420, 360, 330, 420], () =>
    dent(closeHand('lira', { hold: 'point', wrist: [700, 640], angle: 222, arm: 40, long: 220 })),
  ),
  knits: whole(knits),
  socks: whole(socks),
  request: whole(request),
  corridor: whole(corridor),
});

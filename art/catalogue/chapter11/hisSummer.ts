/** Varen's route: a man in a suitcase, a chair the wrong way round, a glass that he can no longer hold. */
import { glow } from '#art/kit/light';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { lit } from '#art/kit/people/light';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand, little } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { type PlaceName, place } from '#art/kit/places/place';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import { steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];
const afternoon = { rim: '#fff0c8', air: '#ffb488', strength: 0.18 };

/** Whatever is behind somebody, out of focus. */
const behind = (name: PlaceName, zoom = 1.4): Drawing =>
  distant(
    at(-40, -40, place(name, { width: WIDTH + 80, height: HEIGHT + 80, time: 'day', at: [1500, 760], zoom })),
    9,
  );

const wood = dyed('#c8804f');

/** Its back is towards us. The top of it is 90 above 0, 0. */
const chair = (): Drawing =>
  stack(
    surface(path('-196,60! -150,50! -120,880! -168,880!'), wood, { depth: 14 }),
    surface(path('196,60! 150,50! 120,880! 168,880!'), wood, { depth: 14 }),
    [-84, 0, 84]
      .map(x =>
        surface(path(`${x - 17},0! ${x + 17},0! ${x * 0.94 + 15},500! ${x * 0.94 - 15},500!`), wood, {
          depth: 10,
        }),
      )
      .join(''),
    surface(path('-236,-34 0,-90 236,-34 232,50 0,0 -232,50'), wood, { depth: 18 }),
    '<path d="M-214 -28Q0 -78 214 -28" fill="none" stroke="#ffdcb0" stroke-width="8" stroke-linecap="round" stroke-opacity=".8"/>',
    surface(path('-190,490! 190,490! 214,566! -214,566!'), wood, { depth: 18 }),
  );

/** One on each side of it. */
const knees = (): Drawing =>
  [-1, 1]
    .map(
      side =>
        `<g transform="translate(375 0) scale(${side} 1)">${surface(
          path('110,1210 210,1190 320,1230 352,1320 330,1480 318,1700! 196,1700! 200,1480 190,1380 110,1360'),
          dyed('#3a3340'),
          { depth: 26, folds: [[path('190,1380 260,1340 300,1270'), 22]] },
        )}</g>`,
    )
    .join('');

const onHisChair = (his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('newTrainingRoom'),
    lit(
      closeUp('varen', {
        wearing: 'modern',
        at: [375, 450],
        head: 420,
        look: { yaw: 6, pitch: 4, tilt: -8 },
        mood: { smile: 0.5, open: 0.75, lean: 0, frown: -0.3, brow: 0.2, ...his },
        reach: [
          { to: [480, 770], hold: 'folded', angle: 16 },
          { to: [262, 778], hold: 'folded', angle: 164 },
        ],
      }),
      afternoon,
      1,
    ),
    knees(),
    at(375, 820, chair()),
  );

const glass = (): Drawing =>
  at(
    640,
    800,
    stack(
      surface(path('-110,0! 110,0! 120,30! -120,30!'), dyed('#dcd6ea'), { depth: 8 }),
      surface(path('-70,30! -40,30! -50,900! -80,900!'), dyed('#8a86a8'), { depth: 8 }),
      surface(path('70,30! 40,30! 50,900! 80,900!'), dyed('#8a86a8'), { depth: 8 }),
      `<path d="M-46 -150H46L36 0H-36z" fill="#f0faff" fill-opacity=".55" ${pen(6, '#5a6a94')}/><path d="M-43 -128H43L35 -4H-35z" fill="#8fd0f0" fill-opacity=".75"/><path d="M-30 -118L-25 -18" ${pen(7, '#ffffff')}/>`,
    ),
  );

/** Somebody filled the glass this morning. */
const nobodyThere = (): Drawing =>
  stack(
    behind('newTrainingRoom'),
    at(0, 1200, flood(WIDTH, HEIGHT - 1200, '#6a70a8', '#3a3f7c')),
    glow(375, 480, 460, '#ffe6b0', 0.4),
    at(375, 820, chair()),
    glass(),
  );

/** Plum juice, two lumps of ice; its foot is at 0, 0. */
const juice = (): Drawing =>
  stack(
    `<path d="M-66 -250H66L50 0H-50z" fill="#ffffff" fill-opacity=".42" ${pen(6, '#5a3a54')}/><path d="M-60 -204H60L47 -5H-47z" fill="#9a3058" fill-opacity=".86"/>`,
    at(-18, -176, '<path d="M-24 -24H24V24H-24z" fill="#ffffff" fill-opacity=".6"/>', 1, 14),
    at(24, -150, '<path d="M-22 -22H22V22H-22z" fill="#ffffff" fill-opacity=".5"/>', 1, -20),
    '<path d="M-48 -232L-38 -24" fill="none" stroke="#ffffff" stroke-width="8" stroke-linecap="round" stroke-opacity=".8"/>',
  );

const hers = { hold: 'cup', wrist: [92, 860], angle: -36, arm: 150, long: 260 } as const;

/** She holds it, and he drinks; one sees the street through him. */
const fromHerHand = (his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('shoppingStreet', 1.5),
    glow(300, 420, 520, '#fff6dc', 0.6),
    `<g opacity=".8">${lit(
      closeUp('varen', {
        wearing: 'modern',
        at: [460, 420],
        head: 430,
        look: { yaw: 44, pitch: -4, tilt: -12 },
        eyes: 'ahead',
        mood: { open: 0.15, smile: 0.2, lean: 0, frown: -0.5, brow: 0.3, ...his },
      }),
      afternoon,
      1,
    )}</g>`,
    closeHand('lira', { ...hers, light: afternoon }),
    at(176, 790, juice(), 0.86, 44),
    closeHand('lira', { ...hers, light: afternoon, part: 'fingers' }),
  );

/** Two that are rolled into each other. */
const socks = (colour: string, stripe: string): Drawing =>
  surface(path('-150,-20 -120,-110 0,-140 120,-110 150,-10 110,90 0,110 -110,90'), dyed(colour), {
    depth: 34,
    more: `<path d="M-146 -40Q0 -90 146 -30M-150 10Q0 -40 150 20" fill="none" stroke="${stripe}" stroke-width="20"/><path d="M-60 -130Q-10 -60 -70 96" fill="none" stroke="#2a1c40" stroke-opacity=".35" stroke-width="7"/>`,
  });

const shampoo = (): Drawing =>
  stack(
    surface(path('-74,-330! 74,-330! 86,0! -86,0!'), dyed('#8fd0c8'), { depth: 22 }),
    surface(path('-40,-400! 40,-400! 40,-324! -40,-324!'), dyed('#f4f0ff'), { depth: 10 }),
    '<path d="M-58 -250H58V-90H-58z" fill="#fffaf0"/>',
    words('洗发水', 0, -152, 38, '#3a7a78'),
  );

const bulb = (): Drawing =>
  stack(
    glow(0, -40, 170, '#ffdf9e', 0.8),
    `<circle cy="-46" r="62" fill="#fff6d0" fill-opacity=".9" ${pen(6, '#8a6a4a')}/><path d="M-26 8H26V46H-26z" fill="#b8b4c8" ${pen(6, '#5a5468')}/><path d="M-18 -10Q0 -70 18 -10" fill="none" ${pen(6, '#ff9a4a')}/>`,
  );

/** In his hand: everything that has to come along. */
const list = (): Drawing =>
  stack(
    `<path d="M-170 -10H170V262H-170z" fill="#fffdf4" ${pen(5, '#8a6a5a')}/>`,
    ['灯泡', '袜子', '我']
      .map((what, i) =>
        stack(
          words(what, -40, 66 + i * 78, 50, '#4a3a58'),
          `<path d="M62 ${46 + i * 78}l18 20l34 -44" fill="none" ${pen(9, '#c8403a')}/>`,
        ),
      )
      .join(''),
  );

/** As high as a bottle of shampoo, and he has no intention of getting out. */
const packed = (his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#6a4a78', '#4a3468'),
    surface(path('-40,-40! 790,-40! 760,640! -10,640!'), dyed('#c89a6a'), { depth: 30 }),
    '<path d="M40 -20H710L694 560H56z" fill="#e8c8a0"/><path d="M60 300Q375 390 690 300V560H56z" fill="#d8b084"/><path d="M60 300Q375 390 690 300" fill="none" stroke="#a8784a" stroke-width="12"/>',

    surface(path('-30,620! 780,620! 800,1700! -50,1700!'), dyed('#f2b84a'), { depth: 40 }),
    at(650, 800, shampoo(), 1.2, 6),
    at(92, 700, bulb(), 1.1, -24),
    little('varen', {
      wearing: 'modern',
      big: 2,
      stance: 'crossLegged',
      facing: 'left',
      mood: { smile: 0.7, open: 0.8, lean: 0, brow: 0.3, ...his },
      look: { yaw: 8, pitch: 10, tilt: -4 },
      at: [370, 860],
      height: 980,
      furniture: false,
      light: 'room',
    }),
    at(130, 880, socks('#e4604a', '#fff0d8'), 1.05, -8),
    at(560, 900, socks('#5f8fc8', '#fff0d8'), 1.1, 10),
    surface(path('-40,980 200,930 420,960 790,940! 790,1700! -40,1700!'), dyed('#fff0dc'), {
      depth: 36,
      folds: [
        [path('100,1000 300,1100 260,1300'), 26],
        [path('500,980 620,1120 600,1360'), 26],
      ],
    }),
    at(400, 1186, list(), 1, 4),
  );

/** The lit door has a bar above and one below, and she stands in it: he taught her to read that letter. */
const stairwell = (isLeaving: boolean): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#34397a', '#20224c'),
    glow(400, 480, 560, '#ffd28a', 0.8),
    // a window over the door, and the light on the landing
    '<path d="M216 200H584V270H216z M216 762H584V832H216z" fill="#fff0c0"/><path d="M308 262H492V772H308z" fill="#fff8e0"/>',
    person('lira', {
      stance: 'standing',
      seen: 'front',
      mood: { smile: 0.5, open: 0.9 },
      look: { pitch: -10, yaw: 6 },
      eyes: 'ahead',
      at: [400, 776],
      metre: 282,
      light: 'lamp',
    }),
    Array.from({ length: 7 }, (_, i) => {
      const top = 832 + i * (70 + i * 10);
      const side = 120 - i * 44;
      return `<path d="M${side} ${top}H${WIDTH + 50 - side}V${top + 140 + i * 20}H${side}z" fill="#3f4488"/><path d="M${side} ${top}H${WIDTH + 50 - side}v${14 + i * 3}H${side}z" fill="${i < 4 ? '#d8b48a' : '#7a78b0'}"/>`;
    }).join(''),
    isLeaving
      ? `<g opacity=".6">${closeUp('varen', {
          wearing: 'modern',
          seen: 'back',
          at: [150, 730],
          head: 330,
          look: { yaw: 180, tilt: 5 },
          light: 'lamp',
        })}</g>`
      : '',
  );

const screw = (): Drawing =>
  `<path d="M-9 -30H9L4 34L0 44L-4 34z" fill="#9a96b0" ${pen(4, '#4a4468')}/><ellipse cy="-32" rx="22" ry="13" fill="#e4e0f0" ${pen(4, '#4a4468')}/><path d="M-11 -32H11" ${pen(4, '#4a4468')}/>`;

/** Her supper, with a fork across it. */
const noodles = (): Drawing =>
  stack(
    '<ellipse cx="10" cy="10" rx="190" ry="60" fill="#3a1838" fill-opacity=".4"/>',
    surface(path('-170,-170! 170,-170! 130,20! -130,20!'), dyed('#e4503a'), { depth: 30 }),
    '<ellipse cy="-170" rx="172" ry="52" fill="#fff6e4" stroke="#8a3a2a" stroke-width="6"/><ellipse cy="-168" rx="150" ry="40" fill="#f0b84a"/>',
    words('泡面', 0, -62, 66, '#fff0c8'),
    at(0, -190, steam(150, 190, 0.7)),
  );

/** An ordinary evening: she repairs a keyboard, and he lines up what he can still hold. */
const smallScrews = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#6a4468', '#4a3060'),
    surface(path('-20,180! 770,120! 770,1700! -20,1700!'), dyed('#b87a58'), { depth: 14 }),
    glow(340, 420, 620, '#ffe0a0', 0.7),
    at(356, 250, keyboard(330, 280, 250, true), 1, -5),
    closeHand('lira', { hold: 'pen', wrist: [150, 690], angle: -52, arm: 118, long: 270, light: 'lamp' }),
    [0, 1, 2, 3, 4, 5].map(i => at(290 + i * 58, 800 - i * 9, screw(), 0.9)).join(''),
    `<g opacity=".66">${closeHand('varen', {
      wearing: 'modern',
      hold: 'pinch',
      wrist: [716, 640],
      angle: 140,
      arm: -36,
      long: 250,
      light: 'lamp',
    })}</g>`,
    at(250, 1440, noodles()),
  );

/** A hundred and four of them stand in rows, and nobody has chosen yet. */
const stepsForward = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#1a1c4c', '#4a2c6c'),
    [
      ['fairy', 'archer', 'watchman', 'secondAngel', 'youngHunter'],
      ['boulder', 'lightning', 'thunder', 'firstAngel', 'oldHunter'],
    ]
      .map((row, far) =>
        row
          .map((who, i) =>
            dark(
              person(who as PersonName, {
                stance: 'standing',
                seen: 'front',
                at: [30 + i * 172 + (far ? 0 : 60), 760 + far * 90],
                height: 440 + far * 60,
              }),
              far ? '#34397c' : '#262a60',
            ),
          )
          .join(''),
      )
      .join(''),
    glow(375, 620, 430, '#ffb45a', 0.85),
    '<path d="M180 -20H570L690 1120H60z" fill="#ffe0a8" fill-opacity=".16"/><ellipse cx="375" cy="1120" rx="300" ry="46" fill="#ffcf8a" fill-opacity=".5"/>',
    person('varen', {
      wearing: 'game',
      stance: 'walking',
      mood: { open: 0.8, smile: 0.9, lean: 0.4 },
      look: { pitch: -2 },
      at: [385, 1140],
      height: 940,
      light: 'lamp',
    }),
    at(375, 1230, keyboard(310, 270, 190, true)),
  );

const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);
/** Where his face is. */
const drinking = [200, 380, 300, 280] as const;
const file = (name: string): string => `pack/chapter11/bg_6/summer/${name}.png`;

export const hisSummer: Catalogue = {
  [file('packed')]: whole(() => packed()),
  [file('backwards')]: whole(() => onHisChair()),
  [file('screws')]: whole(smallScrews),
  [file('leaves')]: whole(() => stairwell(true)),
  [file('letter')]: whole(() => stairwell(false)),
  [file('drinks')]: whole(() => fromHerHand()),
  [file('likes')]: patch(
    whole(() => fromHerHand({ open: 0.75, smile: 0.8, gaze: [-0.6, 0.1], blush: 0.5 })),
    ...drinking,
  ),
  // What if he can't come back one day?
  [file('waits')]: patch(
    whole(() => fromHerHand({ open: 0.85, smile: 0, gaze: [-0.6, 0.1], frown: -0.9, brow: 0.5 })),
    ...drinking,
  ),
  [file('forward')]: whole(stepsForward),
  [file('nobody')]: whole(nobodyThere),
};

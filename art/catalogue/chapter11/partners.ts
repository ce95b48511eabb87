/** What Teoric signs, and where he stands before it: among leaves, at a table, and behind a glass door. */
import { flurry, petal } from '#art/kit/effects/air';
import { burst } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { sky } from '#art/kit/outdoors/sky';
import { audience } from '#art/kit/people/audience';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { form } from '#art/kit/things/form';
import { type Drawing, picture, through } from '#art/picture';

/** “刚到。” All that has fallen since lies round him. */
const leaves = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#d8cfc4', '#b8aca8'),
    '<path d="M-20 330H770M-20 560H770M-20 860H770M-20 1240H770M240 -20L120 1640M520 -20L640 1640" stroke="#b4a8a4" stroke-width="6"/>',
    flurry({
      width: WIDTH,
      height: HEIGHT,
      bit: petal,
      colours: ['#f0a03c', '#e8743a', '#f6c85a', '#d8903a'],
      count: 900,
      size: 42,
      seed: 5,
      free: (x, y) => Math.hypot((x - 375) / 300, (y - 610) / 150) < 1,
    }),
    '<ellipse cx="375" cy="640" rx="170" ry="30" fill="#4a3a5c" fill-opacity=".35"/>',
    person('teoric', { wearing: 'club', stance: 'standing', at: [375, 650], height: 1650, light: 'day' }),
    glow(375, 300, 460, '#fff0c8', 0.35),
  );

const comeback = {
  title: '复出申请',
  lines: [
    ['姓名', 'Teoric'],
    ['哪只手', '右手'],
    ['多久', '一个赛季'],
    ['医生', 'Halden'],
  ],
  asks: '与本人关系',
} as const;

const departure = {
  title: '离队手续',
  lines: [
    ['姓名', 'Teoric'],
    ['几年', '六年'],
    ['去哪里', '国外'],
    ['归还', '椅子，一把'],
  ],
  asks: '与本人关系',
} as const;

const onTheTable = (sheet: Parameters<typeof form>[0], who: PersonName): Drawing =>
  stack(
    tabletop(),
    at(40, 170, form(sheet), 1, -2),
    closeHand(who, {
      wearing: who === 'teoric' ? 'club' : undefined,
      hold: 'pen',
      wrist: [700, 800],
      angle: -128,
      arm: 60,
      long: 230,
      light: 'room',
    }),
  );

/** He hasn't written for three months. */
const partner = (): Drawing =>
  stack(
    at(38, 76, words('搭', 0, 0, 62, '#2a2a4c'), 1, -14),
    at(100, 82, words('档', 0, 0, 48, '#2a2a4c'), 1, 11),
  );

const phoneUp = (x: number, y: number, size: number): Drawing =>
  at(
    x + 70 * size,
    y + 60 * size,
    `<path d="M-44 -80H44V80H-44z" fill="#2a2448" ${pen(6)}/><circle cx="-22" cy="-56" r="11" fill="#8fd0ff"/><path d="M-50 30q-16 30 6 70h88q26 -40 6 -76l-16 4v30h-66z" fill="#f0c0a4" ${pen(4)}/>`,
    size,
    ((x * 7) % 20) - 10,
  );

/** The whole street has seen the interview, and stands behind the glass. */
const street = (): Drawing =>
  stack(
    sky(650, 960, 'day'),
    '<path d="M0 90H250V700H0z" fill="#e8a890"/><path d="M420 60H650V700H420z" fill="#c8b0d8"/><path d="M40 140h60v90h-60z M150 140h60v90h-60z M460 120h60v90h-60z M560 120h60v90h-60z" fill="#fff4d8"/>',
    audience(
      650,
      [
        [350, 0.62, 6],
        [500, 0.76, 5],
        [680, 0.95, 4],
      ],
      'wow',
      phoneUp,
    ),
  );

/** From inside, at the foot of the stairs. */
const glassDoor = (): Drawing =>
  stack(
    flood(WIDTH, 1180, '#4a5c98', '#34427c'),
    at(
      50,
      210,
      through(650, 960, street(), fill => `<path d="M0 0H650V960H0z" fill="${fill}"/>`),
    ),
    '<path d="M90 210H190L90 700z M420 210H500L380 1170H330z" fill="#ffffff" fill-opacity=".2"/>',
    `<path d="M30 190H720V1180H30z M62 222V1150H359V222z M391 222V1150H688V222z" fill="#dfe6f6" fill-rule="evenodd" ${pen(6, '#1c2448')}/>`,
    `<path d="M334 640V880M416 640V880" ${pen(18, '#f4c060')}/>`,
    `<path d="M0 1180H750V${HEIGHT}H0z" fill="#8a94bc"/><path d="M60 1180H690L780 ${HEIGHT}H-30z" fill="#dfe6f6" fill-opacity=".55"/>`,
  );

/** “走前门。” */
const pushes = (): Drawing =>
  stack(
    at(-180, -190, glassDoor(), 1.35),
    closeHand('teoric', {
      wearing: 'club',
      hold: 'stop',
      turn: 0,
      wrist: [500, 720],
      angle: -100,
      long: 330,
      light: 'day',
    }),
  );

/** “重一点。” `between` lies behind his hand. */
const palm = (between: Drawing = ''): Drawing =>
  stack(
    behind('shoppingStreet', 6, { time: 'day', at: [700, 900], zoom: 1.2 }),
    glow(420, 420, 480, '#fff0c8', 0.4),
    closeUp('teoric', {
      wearing: 'club',
      at: [520, 430],
      head: 390,
      look: { yaw: 14, pitch: -4, tilt: 3 },
      mood: { open: 0.85, smile: 0.5, lean: 0, brow: 0.2, blush: 0.4 },
      reach: [{ to: [210, 630], hold: 'stop', angle: -96 }],
      held: between,
      light: 'day',
    }),
  );

/** The whole street hears the second one. */
const claps = (): Drawing =>
  stack(
    palm(at(190, 590, burst(215, '#fff4c0', '#f4a03c'))),
    closeHand('lira', {
      wearing: 'team',
      hold: 'open',
      wrist: [160, 770],
      angle: -80,
      arm: 112,
      long: 270,
      light: 'day',
    }),
    at(540, 760, soundWord('啪！', 130, { tilt: -8 })),
  );

export const partners = inFolder('pack/chapter11/bg_5/trq/partner', {
  leaves: whole(leaves),
  comesBack: whole(() => onTheTable(comeback, 'teoric')),
  partner: picture(140, 110, partner),
  goes: whole(() => onTheTable(departure, 'lira')),
  formerMate: picture(140, 110, () => words('前队友', 70, 70, 42, '#2a2a4c')),
  glassDoor: whole(glassDoor),
  pushes: whole(pushes),
  palm: whole(() => palm()),
  claps: whole(claps),
});

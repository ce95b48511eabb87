/** Where the story turns: pictures that fill the screen behind the words, and what is laid over them. */
import { familySeat } from '#art/catalogue/album/keepsakes';
import { backdrop } from '#art/catalogue/album/story/backdrop';
import { walkingHome } from '#art/catalogue/album/story/chapters9to11';
import { beams } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { streetLamp } from '#art/kit/outdoors/street';
import { audience } from '#art/kit/people/audience';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside, linear } from '#art/kit/people/draw/paint';
import { closeUp, person } from '#art/kit/people/person';
import { shoulder } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, cut, type Drawing, type Picture, uid, view } from '#art/picture';
import { oneShoeIsNotHis } from './things';

const [WIDTH, HIGH] = [750, 1624];
const file = (name: string): string => `pack/chapter9/turns/${name}.png`;

const stick = (x: number, y: number, size: number, index: number): Drawing =>
  index % 2
    ? ''
    : at(
        x + 80 * size,
        y - 130 * size,
        `${glow(0, -60, 120, index % 4 ? '#7fe0ff' : '#ff8ab8', 0.7)}<path d="M0 60V-120" ${pen(24, index % 4 ? '#bff0ff' : '#ffc0d8')}/>`,
        size,
        (index % 5) * 9 - 18,
      );

/** From the stage: thousands shout his name, and he looks at two seats. */
const firstRow = (isLit: boolean): Drawing =>
  stack(
    flood(WIDTH, HIGH, '#1c1650', '#120c34'),
    distant(
      stack(
        audience(
          WIDTH,
          [
            [170, 0.36, 12],
            [270, 0.46, 10],
            [390, 0.58, 8],
          ],
          'wow',
          stick,
        ),
        dim(WIDTH, 640, 0.5, '#1a1250'),
      ),
      3,
    ),
    `<path d="M0 480H750V${HIGH}H0z" fill="#1a1448"/>`,
    isLit ? beams(1100, '#ffe6b0', [[540, 330, 780]], 0.8) : '',
    isLit ? glow(560, 880, 330, '#ffe0a0', 0.9, 0.3) : '',
    `<g opacity="${isLit ? 1 : 0.42}">${[470, 664].map(x => at(x, 560, familySeat('Teoric'), 0.56)).join('')}</g>`,
    closeUp('teoric', {
      wearing: 'club',
      at: [92, 500],
      head: 560,
      look: { yaw: -66, pitch: -12, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.72, brow: 0.3, frown: -1.2, smile: -0.35 },
      light: 'stage',
    }),
  );

/** The street shows through somebody, the more the farther down. */
const fading = (somebody: Drawing): Drawing => {
  const id = uid('fading');
  const rest = linear(
    [0, 1020],
    [0, 1500],
    [
      [0, '#ffffff'],
      [1, '#ffffff', 0.25],
    ],
  );
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="0" y="0" width="750" height="1624">${rest.defs}<rect width="750" height="1624" fill="${rest.fill}"/></mask><g mask="url(#${id})">${somebody}</g>`;
};

/** He has stopped. The whole street goes on. */
const asks = (nods = false): Drawing =>
  stack(
    backdrop('shoppingStreet', 'dusk', { soft: 6 }),
    glow(560, 380, 640, '#ffd08a', 0.95),
    distant(
      stack(
        person('student', { stance: 'walking', seen: 'side', at: [0, 1300], height: 1000, light: 'dusk' }),
        person('shopAssistant', {
          stance: 'walking',
          seen: 'side',
          facing: 'right',
          at: [740, 1280],
          height: 960,
          light: 'dusk',
        }),
      ),
      9,
    ),
    fading(
      closeUp('varen', {
        wearing: 'modern',
        from: 100,
        at: [390, 540],
        head: 470,
        look: { yaw: 28, pitch: -8, tilt: -5 },
        mood: nods
          ? { open: 0, brow: 0.15, frown: -0.9, smile: 0.25, lean: 0 }
          : { open: 0.92, brow: 0.25, frown: -1, smile: -0.25, lean: 0 },
        light: 'dusk',
      }),
    ),
    shoulder('lira', { at: [560, 1420], head: 430, soft: 4, light: 'dusk' }),
  );

/** A window full of cakes, and who walks past it: a tall one, and for a moment nobody beside her. */
const inTheWindow = (isAlone: boolean): Drawing =>
  stack(
    behind('cakeShop', 4, { height: HIGH, time: 'dusk', at: [1353, 900], zoom: 1.25 }),
    dim(WIDTH, HIGH, 0.42, '#2a1c58'),
    `<g opacity=".86">${stack(
      isAlone
        ? ''
        : closeUp('varen', {
            wearing: 'modern',
            at: [500, 400],
            head: 330,
            look: { yaw: -20, pitch: -4 },
            mood: { open: 0.8, brow: 0.2, frown: -0.7, smile: -0.2 },
            light: 'dusk',
          }),
      closeUp('lira', {
        at: [240, 560],
        head: 310,
        look: { yaw: isAlone ? 26 : 6, tilt: isAlone ? -3 : 4 },
        mood: isAlone
          ? { open: 1.2, brow: 0.7, frown: -0.8, smile: -0.2, gape: 0.3 }
          : { open: 0.9, brow: 0.3, smile: 0.8 },
        light: 'dusk',
      }),
    )}</g>`,
    // The evening lies on the pane.
    '<path d="M-10 120L420 -10H560L-10 330z M-10 420L750 -10V80L-10 500z" fill="#ffe6d0" fill-opacity=".16"/>',
    `<path d="M-10 -10H760V1634H-10z M34 60V1250H716V60z" fill="#8a4a5c" fill-rule="evenodd" ${pen(8)}/><path d="M-10 1250H760V1330H-10z" fill="#c8786a" ${pen(8)}/>`,
  );

/** Out of breath, and dressed in the dark: one shoe is his, and the other one isn't. */
const outOfTheLight = (): Drawing => {
  const he = (): Drawing =>
    person('varen', {
      wearing: 'modern',
      stance: 'bowing',
      from: 28,
      look: { pitch: 14 },
      mood: { open: 0.95, brow: 0.4, frown: 0.2, smile: -0.3, gape: 0.7 },
      at: [375, 780],
      height: 680,
      light: 'lamp',
    });
  return stack(
    at(0, -760, backdrop('rooftop', 'night', { soft: 4 })),
    `<path d="M0 730H750V${HIGH}H0z" fill="#2f2b60"/><path d="M0 724H750V740H0z" fill="#5a54a0"/>`,
    glow(375, 500, 560, '#ffd9a0', 0.95, 1.5),
    '<path d="M230 -10H520L640 776H110z" fill="#fff3d0" fill-opacity=".45"/>',
    '<ellipse cx="375" cy="776" rx="290" ry="36" fill="#fff3d0" fill-opacity=".75"/>',
    oneShoeIsNotHis('M304 747H338L340 761L360 765L350 790V805H304z', he),
  );
};

/** He walks as fast as before, and she has to come along. */
const takesHerHand = (): Drawing =>
  stack(
    backdrop('shoppingStreet', 'night', { soft: 5 }),
    at(36, 1180, streetLamp(), 2.7),
    at(520, 1020, streetLamp(), 2.5),
    [
      [155, 318, 340],
      [630, 222, 340],
      [400, 420, 200],
    ]
      .map(
        ([x = 0, y = 0, size = 0]) => glow(x, y, size, '#ffce78', 0.95) + glow(x, y, size / 5, '#fffbe6', 1),
      )
      .join(''),
    together('pulling', {
      who: ['lira', 'varen'],
      wearing: [undefined, 'modern'],
      moods: [{ open: 1.1, brow: 0.7, frown: -0.4, smile: 0.9, gape: 0.45, wide: 0.9, teeth: 1, blush: 1 }],
      at: [700, 1660],
      height: 1300,
      from: 36,
      light: 'lamp',
      bottom: HIGH,
    }),
  );

const wool = dyed('#e8909c');
const linen = dyed('#d8d4f4');
const frame = dyed('#7c8cc0');

/** Whoever lies: the head to the left, and the rest under a blanket. */
const lying = (x: number, y: number, turn: number, who: Drawing): Drawing =>
  `<g transform="rotate(${turn} ${x} ${y})">${who}</g>`;

/** The upper bunk is close under the ceiling; Dorin sleeps in the lower one. */
const bunks = (night: 'dark' | 'lit' | 'asleep'): Drawing =>
  stack(
    flood(WIDTH, HIGH, '#2c2760', '#191440'),
    '<path d="M0 0H750V300H0z" fill="#4c4688"/><path d="M0 300H750" stroke="#221c50" stroke-width="7"/>',
    '<g transform="translate(0 -60)">',
    surface(path('-60,650 90,570 330,600 400,720 380,860 -60,870'), linen, { depth: 26 }),
    inside(
      'M-100 -100H850V900H-100z',
      lying(
        250,
        690,
        -82,
        closeUp('lira', {
          wearing: 'pyjamas',
          stance: 'shy',
          at: [250, 690],
          head: 370,
          look: { yaw: -20, pitch: -4 },
          mood: {
            open: { dark: 0.55, lit: 0.95, asleep: 0 }[night],
            gaze: [-0.7, 0.5],
            brow: 0.3,
            frown: -0.7,
            smile: night === 'asleep' ? 0.5 : 0.15,
            blush: 0.9,
          },
          reach: [{ to: [240, 960], hold: 'rest', angle: -90 }],
          bottom: 1500,
          light: 'night',
        }),
      ),
    ),
    surface(path('470,560 620,530 800,540 800,900 440,900 520,740'), wool, {
      depth: 34,
      folds: [
        [path('540,600 600,720 560,860'), 16],
        [path('680,580 700,700 670,850'), 18],
      ],
    }),
    '</g>',
    surface(path('-20,808! 770,808! 770,900! -20,900!'), frame, { depth: 16 }),
    // below
    surface(path('-60,1330 90,1250 300,1280 360,1400 340,1500 -60,1510'), linen, { depth: 26 }),
    lying(
      230,
      1350,
      -84,
      closeUp('dorin', {
        wearing: 'pyjamas',
        at: [230, 1350],
        head: 300,
        look: { yaw: -62 },
        mood: { open: 0, gape: 0.8, smile: 0.5, blush: 0.7 },
        bottom: 2100,
        light: 'night',
      }),
    ),
    surface(path('440,1270 600,1230 800,1240 800,1560 400,1560 500,1420'), dyed('#f2b45a'), {
      depth: 34,
      folds: [[path('560,1300 620,1400 580,1540'), 16]],
    }),
    surface(path('-20,1510! 770,1510! 770,1640! -20,1640!'), frame, { depth: 16 }),
    [-26, 716]
      .map(x => surface(path(`${x},300! ${x + 60},300! ${x + 60},1640! ${x},1640!`), frame, { depth: 14 }))
      .join(''),
    dim(WIDTH, HIGH, 0.34, '#141050'),
    night === 'lit' ? glow(470, 740, 270, '#bfe4ff', 0.85) : '',
    `<path d="M404 778L468 746L566 764L500 804z" fill="${night === 'lit' ? '#f4fbff' : '#1c1848'}" ${pen(7, '#0e0a30')}/>`,
  );

/** What a telephone throws on the ceiling, and on whoever lies before it. */
const gleam = (colour: string): Picture =>
  view(
    150,
    100,
    () =>
      `<g transform="scale(.25)">${glow(300, 210, 290, colour, 1, 0.42)}${glow(300, 214, 120, '#ffffff', 0.8, 0.42)}</g>`,
  );

/** A whole street at once. */
const lamps = (): Drawing =>
  `<g transform="scale(.25)">${[
    [40, 130, 380],
    [210, 220, 250],
    [350, 270, 170],
    [520, 262, 190],
    [700, 180, 400],
    [640, 390, 250],
    [594, 520, 170],
    [566, 610, 110],
  ]
    .map(([x = 0, y = 0, size = 0]) => glow(x, y, size, '#ffd27a', 0.75) + glow(x, y, size / 3, '#fffbe6', 1))
    .join('')}</g>`;

/** The same night, as much of it as changes. */
const onHerPillow = (night: 'lit' | 'asleep'): Picture =>
  cut(
    view(WIDTH, HIGH, () => bunks(night)),
    34,
    440,
    682,
    368,
  );

export const turns: Catalogue = {
  [file('firstRow')]: view(WIDTH, HIGH, () => firstRow(false)),
  [file('firstRow_light')]: cut(
    view(WIDTH, HIGH, () => firstRow(true)),
    380,
    0,
    370,
    1100,
  ),
  [file('asks')]: view(WIDTH, HIGH, () => asks()),
  [file('asks_nods')]: cut(
    view(WIDTH, HIGH, () => asks(true)),
    110,
    440,
    350,
    360,
  ),
  [file('asks_lamps')]: view(188, 406, lamps),
  [file('walk')]: view(WIDTH, HIGH, () => walkingHome(1130, 0.92)),
  [file('window')]: view(WIDTH, HIGH, () => inTheWindow(false)),
  [file('window_alone')]: cut(
    view(WIDTH, HIGH, () => inTheWindow(true)),
    40,
    190,
    676,
    1056,
  ),
  [file('outOfTheLight')]: view(WIDTH, HIGH, outOfTheLight),
  [file('takesHerHand')]: view(WIDTH, HIGH, takesHerHand),
  [file('bunks')]: view(WIDTH, HIGH, () => bunks('dark')),
  [file('bunks_lit')]: onHerPillow('lit'),
  [file('bunks_asleep')]: onHerPillow('asleep'),
  [file('gleam_halden')]: gleam('#7fe0a8'),
  [file('gleam_teoric')]: gleam('#8fc8ff'),
  [file('gleam_varen')]: gleam('#ff9a7a'),
  [file('gleam_somebody')]: gleam('#fff0c8'),
};

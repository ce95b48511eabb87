/** Episode 4: a lift and whom its doors show, two nurses, and a car. */
import { spoken } from '#art/catalogue/bubbles';
import { focusLines, streaks } from '#art/kit/effects/lines';
import { flowers } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, sky } from '#art/kit/outdoors/sky';
import { framed, strip } from '#art/kit/panel';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { type Knot, path } from '#art/kit/people/draw/geometry';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, little, shoulder } from '#art/kit/people/shots';
import { place, scenery } from '#art/kit/places/place';
import { HIGH } from '#art/kit/places/planes';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { battle, playersChair } from '#art/kit/things/computers';
import { plant } from '#art/kit/things/decoration';
import { monitor } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const ink = pen();
const stranger = { wearing: 'unknown', eyes: 'ahead' } as const;
const doctor = { wearing: 'white', eyes: 'ahead' } as const;
const polite = { smile: 1.3, open: 0.78, wide: 0.95 } as const;
const notPolite = { smile: -0.4, open: 0.62, frown: 0.5, brow: -0.1 } as const;

const steel = (width: number, height: number): Drawing =>
  stack(
    flood(width, height, '#dfe6f0', '#8f9cb8', 90),
    [0.2, 0.55, 0.8]
      .map(
        x =>
          `<path d="M${width * x} 0h${width * 0.07}v${height}h${-width * 0.07}z" fill="#ffffff" fill-opacity=".35"/>`,
      )
      .join(''),
  );

/** The car from inside: a rail, a mirror, the panel with its buttons. */
const inside = (width: number, height: number): Drawing =>
  stack(
    flood(width, height, '#f4ead8', '#c8b8a8'),
    `<path d="M0 ${height * 0.62}h${width}v14H0z" fill="#8a94b0"/><path d="M${width * 0.34} 0v${height}M${width * 0.68} 0v${height}" stroke="#b0a498" stroke-width="5"/>`,
    glow(width / 2, 0, width * 0.7, '#fff8e0', 0.9),
  );

/** The same from close by: steel, a rail, a mirror, and a lamp in the ceiling. */
const cabin = (width: number, height: number): Drawing => {
  const [left, right, foot] = [width * 0.13, width * 0.87, height * 0.82];
  return stack(
    flood(width, height, '#c4cee0', '#7f8cac', 60),
    `<path d="M${left} ${height * 0.08}H${right}V${height}H${left}z" fill="#e4eaf4"/><path d="M0 0H${width}L${right} ${height * 0.08}H${left}z" fill="#fff8e6"/>`,
    `<path d="M${width * 0.24} ${height * 0.16}H${width * 0.76}V${foot - height * 0.1}H${width * 0.24}z" fill="#b4c8dc" stroke="#8f9cb8" stroke-width="7"/><path d="M${width * 0.3} ${height * 0.17}h${width * 0.12}L${width * 0.3} ${height * 0.5}z M${width * 0.47} ${height * 0.17}h${width * 0.05}L${width * 0.3} ${height * 0.66}v${-height * 0.1}z" fill="#ffffff" fill-opacity=".5"/>`,
    `<path d="M0 ${height * 0.94}L${left} ${foot}H${right}L${width} ${height * 0.94}" fill="none" stroke="#5f6a88" stroke-width="17"/><path d="M0 ${height * 0.93}L${left} ${foot - 4}H${right}L${width} ${height * 0.93}" fill="none" stroke="#f4f8ff" stroke-width="6"/>`,
    glow(width / 2, 0, width * 0.6, '#fff8e0', 0.9),
  );
};

/** Outside the shaft's window lies the town, and it sinks. */
const shaft = (): Drawing =>
  stack(
    sky(750, 1200, 'day'),
    at(60, 250, cloud(280, '#ffffff', '#d4ecf8', 3)),
    at(430, 420, cloud(250, '#ffffff', '#d4ecf8', 8)),
    at(0, 780, houses(750, 850, '#8fa4c4', '#ffe9b0', 15, 0.12)),
    '<path d="M0 0h54v1624H0z M696 0h54v1624h-54z" fill="#7f8cac"/><path d="M54 0h14v1624H54z M682 0h14v1624h-14z" fill="#c4cee0"/>',
    [220, 640, 1060, 1480]
      .map(
        (y, i) =>
          `<path d="M0 ${y}h750v30H0z" fill="#9aa6c2"/>${words(`${14 - i}F`, 120, y - 26, 52, '#ffffff')}`,
      )
      .join(''),
  );

/** The wall around the doors; what stands in the car is seen when they open. */
const lobby = (): Drawing =>
  stack(
    flood(706, 1232, '#f4f6f0', '#cfe0da'),
    '<path d="M0 780h706v22H0z" fill="#3f9a8a"/><path d="M0 802h706v430H0z" fill="#bcd8d0"/><path d="M0 1130h706v102H0z" fill="#a8b8c4"/>',
    at(
      158,
      143,
      stack(
        inside(374, 622),
        person('lira', {
          stance: 'bag',
          furniture: false,
          seen: 'front',
          at: [190, 640],
          height: 560,
          mood: { open: 1, brow: 0.5 },
        }),
      ),
    ),
  );

/** The frame: everything but the opening, 374 × 622 at 150, 136. */
const front = (): Drawing =>
  stack(
    '<path d="M100 86h474v672H100z M150 136v622h374V136z" fill="#8f9cb8" fill-rule="evenodd"/><path d="M100 86h474v672H100z" fill="none" stroke="#3a3a5c" stroke-width="7"/><path d="M150 136h374v622H150z" fill="none" stroke="#3a3a5c" stroke-width="6"/>',
    '<rect x="600" y="420" width="56" height="110" rx="12" fill="#dfe6f0" stroke="#3a3a5c" stroke-width="5"/><circle cx="628" cy="452" r="15" fill="#ffc04a" stroke="#3a3a5c" stroke-width="4"/><circle cx="628" cy="496" r="15" fill="#ffffff" stroke="#3a3a5c" stroke-width="4"/>',
  );

const digits = (floor: number) =>
  picture(170, 130, () =>
    stack(glow(85, 65, 90, '#ff8a5a', 0.5), words(String(floor), 85, 100, 104, '#ffb06a')),
  );

/** He is taller than both, and looks over them. */
const between = (): Drawing =>
  stack(
    cabin(700, 470),
    closeUp('halden', {
      ...doctor,
      at: [400, 270],
      head: 250,
      look: { yaw: 14 },
      mood: polite,
      light: 'day',
    }),
    shoulder('lira', { at: [120, 440], head: 360 }),
    shoulder('teoric', { ...stranger, at: [650, 400], head: 360 }),
  );

const meets = strip(700, 1700, () => [
  // Between two white coats: his eyes.
  framed(
    { y: 60, width: 700, height: 480, bottom: [0, 40] },
    stack(
      flood(700, 520, '#a8d4ee', '#5f86b8'),
      closeUp('teoric', { ...stranger, eyes: 'reader', at: [330, 330], head: 780, look: { yaw: 8 } }),
    ),
  ),
  framed(
    { y: 620, width: 700, height: 560 },
    stack(
      cabin(700, 560),
      closeUp('teoric', { ...stranger, at: [250, 380], head: 300, look: { yaw: -40 }, light: 'day' }),
      shoulder('lira', { at: [610, 420], head: 420 }),
    ),
  ),
  framed({ y: 1240, width: 700, height: 440, top: [0, 30] }, between()),
]);

const face = (mood: object, sour: boolean): Drawing =>
  stack(
    flood(620, 620, sour ? '#3f6a6c' : '#d4ecdf', sour ? '#1c3a48' : '#8fc4a8'),
    sour
      ? `<path d="M80 0v170M120 0v230M160 0v140M470 0v190M520 0v240M560 0v150" stroke="#0f2430" stroke-width="9" stroke-opacity=".55"/>`
      : flowers(
          [
            [90, 110, 60],
            [540, 90, 50],
            [560, 480, 62],
          ],
          '#ffffff',
        ),
    closeUp('halden', { ...doctor, eyes: 'reader', at: [310, 330], head: 440, look: { yaw: 10 }, mood }),
    `<rect x="4" y="4" width="612" height="612" fill="none" stroke="#2a1836" stroke-width="8"/>`,
  );

const eyesOf = (who: 'teoric' | 'lira', colours: [string, string]): Drawing =>
  stack(
    flood(700, 230, ...colours),
    closeUp(who, {
      ...(who === 'teoric' ? stranger : {}),
      eyes: 'ahead',
      at: [350, who === 'teoric' ? 96 : 80],
      head: 1000,
      look: { yaw: who === 'teoric' ? -14 : 14 },
    }),
  );

const weighs = strip(700, 1500, () => [
  framed({ y: 180, width: 700, height: 230, bottom: [0, 24] }, eyesOf('teoric', ['#a8d4ee', '#5f86b8'])),
  framed({ y: 450, width: 700, height: 230, top: [0, 24] }, eyesOf('lira', ['#ffd08a', '#ff9a6a'])),
]);

/** A chair that somebody pushed towards her, one night in a net cafe. */
const remembers = (): Drawing =>
  stack(
    flood(700, 700, '#1c2458', '#4a3a8c'),
    [
      [330, 330],
      [560, 350],
    ]
      .map(([x = 0, y = 0], i) =>
        stack(glow(x, y, 220, '#7fd6ff', 0.6), at(x, y, monitor(210, 130, battle(210, 130, i + 3)))),
      )
      .join(''),
    glow(500, 560, 260, '#8fe0ff', 0.6),
    at(500, 680, playersChair('#7fd6ff', '#3a3f78'), 3.1),
    closeHand('teoric', { hold: 'rest', wrist: [660, 350], angle: 150, arm: -30, long: 130 }),
    '<path d="M-10 -10H330L190 710H-10z" fill="#ffd9a8"/><path d="M330 -10L190 710" stroke="#ffffff" stroke-width="12"/>',
    closeUp('lira', {
      at: [190, 490],
      head: 380,
      look: { yaw: -36, pitch: 4 },
      eyes: 'ahead',
      mood: 'shy',
    }),
  );

const chair = strip(700, 1600, () => [
  framed({ y: 60, width: 700, height: 700 }, remembers()),
  framed(
    { y: 820, width: 700, height: 760, top: [0, 40] },
    stack(
      cabin(700, 800),
      // Between the two of them the doctor looks from one to the other.
      closeUp('teoric', { ...stranger, at: [160, 400], head: 300, look: { yaw: -34 }, light: 'day' }),
      closeUp('halden', {
        ...doctor,
        at: [530, 520],
        head: 330,
        look: { yaw: 34 },
        mood: notPolite,
        light: 'day',
      }),
    ),
  ),
]);

/** What does not come out of it. */
const pocket = (): Drawing =>
  stack(
    cabin(700, 510),
    person('teoric', {
      ...stranger,
      stance: 'pocket',
      from: 30,
      facing: 'right',
      at: [420, 1230],
      height: 2000,
      light: 'day',
    }),
  );

/** Whoever doesn't want to be asked reads the number over the doors. */
const looksAway = (): Drawing =>
  stack(
    cabin(700, 480),
    `<rect x="470" y="40" width="190" height="120" rx="16" fill="#241c3a" stroke="#8f9cb8" stroke-width="9"/>`,
    glow(565, 100, 110, '#ff8a5a', 0.5),
    words('15', 565, 130, 84, '#ffb06a'),
    closeUp('teoric', {
      ...stranger,
      at: [330, 350],
      head: 340,
      look: { yaw: -58, pitch: 24 },
      light: 'day',
    }),
  );

/** He points at it, and has the same at home. */
const plaster = (): Drawing =>
  stack(
    cabin(700, 470),
    closeHand('lira', { hold: 'open', wrist: [450, 440], angle: -96, long: 280 }),
    // What Halden has wound round it.
    '<path d="M394 352q58 18 116 -4l8 84q-64 22 -132 2z" fill="#ffffff" stroke="#3a2340" stroke-width="5"/><path d="M392 376q60 30 120 10M390 406q62 28 126 6M408 358l92 64" fill="none" stroke="#b8c0d8" stroke-width="5"/>',
    closeHand('teoric', {
      wearing: 'unknown',
      hold: 'point',
      wrist: [150, 340],
      angle: 2,
      arm: 170,
      long: 200,
    }),
  );

const hands = strip(700, 1600, () => [
  framed({ y: 60, width: 700, height: 480, bottom: [30, 0] }, pocket()),
  framed({ y: 600, width: 700, height: 480 }, looksAway()),
  framed({ y: 1140, width: 700, height: 440, top: [0, 30] }, plaster()),
]);

const typesInTheAir = (): Drawing =>
  stack(
    flood(700, 520, '#ffb45a', '#ffe0a0'),
    focusLines(700, 520, [320, 320], '#ffffff', 0.8),
    closeUp('lira', { at: [330, 310], head: 300, look: { yaw: -16 }, eyes: 'ahead', mood: 'joking' }),
    closeHand('lira', { hold: 'typing', wrist: [150, 500], angle: -70, arm: 100, long: 170 }),
    closeHand('lira', { hold: 'typing', wrist: [530, 500], angle: -110, arm: 80, long: 170, left: true }),
    at(90, 240, soundWord('哒', 64, { tilt: -16 })),
    at(610, 260, soundWord('哒哒', 64, { tilt: 12 })),
  );

const closes = strip(700, HIGH, () => [
  framed({ y: 60, width: 700, height: 520 }, typesInTheAir()),
  framed(
    { y: 640, width: 700, height: 480, bottom: [0, 30] },
    stack(
      flood(700, 510, '#e4edf4', '#a8b8d0'),
      '<rect x="420" y="60" width="190" height="400" rx="22" fill="#8f9cb8" stroke="#3a3a5c" stroke-width="7"/>',
      [130, 240, 350]
        .map(
          (y, i) =>
            `<circle cx="515" cy="${y}" r="40" fill="${i === 1 ? '#ffc04a' : '#ffffff'}" stroke="#3a3a5c" stroke-width="6"/>`,
        )
        .join(''),
      '<path d="M488 218v44l20 -22z M542 218v44l-20 -22z" fill="#3a3a5c"/>',
      closeHand('halden', { wearing: 'white', hold: 'point', wrist: [250, 330], angle: -20, long: 230 }),
    ),
  ),
  framed(
    { y: 1180, width: 700, height: 430, top: [30, 0] },
    stack(
      steel(330, 460),
      at(372, 0, steel(330, 460)),
      '<path d="M330 0h42v460h-42z" fill="#5f86b8"/>',
      // The last that one sees of him.
      '<ellipse cx="351" cy="190" rx="19" ry="13" fill="#ffffff"/><circle cx="351" cy="190" r="12" fill="#3a86d0"/><circle cx="351" cy="190" r="5" fill="#123a7a"/>',
      '<path d="M330 0v460M372 0v460" stroke="#3a3a5c" stroke-width="7"/>',
      streaks(700, 460, '#ffffff', 0, 20),
    ),
  ),
]);

/** They stand before closed doors, and somebody peeps round the corner. */
const seenByAll = (): Drawing =>
  stack(
    place('corridor', {
      width: 750,
      height: HIGH,
      time: 'day',
      at: [1340, 830],
      zoom: 1.15,
      people: stack(
        person('halden', { ...doctor, stance: 'standing', seen: 'back', at: [330, 1130], height: 500 }),
        person('lira', { seen: 'back', stance: 'standing', at: [470, 1136], height: 440 }),
      ),
    }),
    '<path d="M0 0h120v1624H0z" fill="#8fbfb4"/><path d="M120 0h22v1624h-22z" fill="#5f9a8c"/>',
    closeUp('nurseMei', {
      at: [230, 1250],
      head: 330,
      look: { yaw: -30, tilt: 14 },
      eyes: 'ahead',
      mood: 'joking',
    }),
    closeUp('nurseLin', {
      at: [170, 1500],
      head: 360,
      look: { yaw: -26, tilt: 8 },
      eyes: 'ahead',
      mood: 'surprised',
    }),
    '<path d="M0 1000h110v624H0z" fill="#8fbfb4"/>',
  );

const hall = scenery('corridor', 'day');

const throughLeaves = (): Drawing =>
  stack(
    hall(700, 480, [1200, 760], 1.6),
    closeUp('nurseLin', {
      at: [370, 290],
      head: 350,
      look: { yaw: 8, tilt: -6 },
      mood: 'surprised',
      light: 'day',
    }),
    at(60, 600, plant(640, '#c8785a', '#4fa872', 4)),
    at(680, 640, plant(660, '#c8785a', '#3f9a68', 9)),
  );

/** What they say is meant for nobody. */
const behindAFile = (): Drawing =>
  stack(
    hall(700, 600, [1900, 800], 1.5),
    closeUp('nurseMei', { at: [190, 350], head: 300, look: { yaw: -34 }, eyes: 'ahead', mood: 'surprised' }),
    closeUp('nurseLin', { at: [500, 390], head: 270, look: { yaw: 34 }, eyes: 'ahead', mood: 'joking' }),
    `<path d="M120 500L590 466L640 720H100z" fill="#8a5a3c" ${ink}/><path d="M146 520L568 490L612 720H130z" fill="#fffdf4"/><path d="M300 470l110 -8l6 42l-114 8z" fill="#c4cee0" ${ink}/>`,
    words('15楼观察记录', 360, 566, 50, '#3f7a70', 'transform="rotate(-4 360 566)"'),
  );

/** Whoever is jealous drinks vinegar: a jar of it, with his glasses on. One says it, the other one laughs. */
const vinegar = (): Drawing =>
  stack(
    flood(700, 480, '#ff8fa4', '#ffd0a8'),
    focusLines(700, 480, [210, 300], '#ffffff', 1),
    at(
      116,
      350,
      stack(
        `<path d="M-60 -150H60V-110Q120 -90 120 -20V150H-120V-20Q-120 -90 -60 -110z" fill="#5a2a34" ${ink}/><path d="M-70 -190H70V-146H-70z" fill="#2f6a5c" ${ink}/>`,
        `<path d="M-84 36H84V140H-84z" fill="#fff2dc" ${ink}/>`,
        words('醋', 0, 122, 84, '#c8321f'),
        // He frowns.
        [-44, 44]
          .map(
            x =>
              `<path d="M${x - 32} -58h64v62h-64z" fill="#fffdf4" stroke="#c8e0dc" stroke-width="7"/><circle cx="${x + 8}" cy="-24" r="15" fill="#2f8a70"/>`,
          )
          .join(''),
        '<path d="M-82 -84L-16 -62M82 -84L16 -62" stroke="#4fae8f" stroke-width="15" stroke-linecap="round"/>',
      ),
      0.76,
      -6,
    ),
    closeUp('nurseMei', {
      at: [425, 264],
      head: 310,
      look: { yaw: 10, tilt: -8 },
      mood: { open: 1.2, wide: 0.9, smile: 1, gape: 0.7, blush: 1, brow: 0.8 },
    }),
    closeUp('nurseLin', {
      at: [594, 376],
      head: 230,
      look: { yaw: 18, tilt: -10 },
      mood: { open: 0, squint: 1, smile: 1.2, gape: 0.5, wide: 0.9, blush: 1, brow: 0.6 },
    }),
  );

const conclusions = strip(700, 3200, () => [
  framed({ y: 70, width: 700, height: 480 }, throughLeaves()),
  framed({ y: 610, width: 700, height: 560, bottom: [0, 40] }, behindAFile()),
  framed({ y: 1230, width: 700, height: 480 }, vinegar()),
  framed(
    { y: 1770, width: 700, height: 580, top: [30, 0] },
    stack(
      flood(700, 580, '#ffe0ec', '#ffb4c8'),
      flowers(
        [
          [90, 460, 70],
          [620, 90, 60],
          [640, 500, 56],
        ],
        '#ffffff',
      ),
      // How they imagine it.
      little('halden', {
        ...doctor,
        stance: 'crossed',
        at: [200, 556],
        height: 400,
        big: 2.7,
        mood: notPolite,
      }),
      little('lira', { stance: 'shy', at: [370, 566], height: 350, big: 2.7 }),
      little('teoric', { ...stranger, stance: 'pocket', at: [540, 556], height: 390, big: 2.7 }),
    ),
  ),
  framed(
    { y: 2410, width: 700, height: 770, top: [0, 40] },
    stack(
      hall(700, 810, [1353, 800], 1.2),
      dim(700, 810, 0.6, '#1c4a50'),
      closeUp('halden', {
        ...doctor,
        eyes: 'reader',
        at: [390, 230],
        head: 330,
        look: { yaw: 8, pitch: -12 },
        mood: { smile: 0.5, open: 0.7 },
        light: 'day',
      }),
      closeUp('nurseMei', {
        at: [180, 690],
        head: 300,
        look: { yaw: 6 },
        mood: { open: 1.3, wide: 0.2, smile: -0.3, brow: 1 },
      }),
      closeUp('nurseLin', {
        at: [540, 700],
        head: 300,
        look: { yaw: -6 },
        mood: { open: 1.3, wide: 0.2, smile: -0.3, brow: 1 },
      }),
    ),
  ),
]);

/** From in front, much too near; 750 wide. */
/** It comes round the corner faster than it should, with its lamps in everybody's eyes. */
const car = (): Drawing => {
  const red = dyed('#d8324c');
  const wheel = (side: number): Drawing =>
    surface(
      path('-62,-80 62,-80 70,60 40,92 -40,92 -70,60').map(([x, y]): Knot => [375 + side * 262 + x, 650 + y]),
      dyed('#2c2840'),
      { depth: 14 },
    );
  return stack(
    '<ellipse cx="375" cy="738" rx="372" ry="44" fill="#1a1030" fill-opacity=".5"/>',
    wheel(-1) + wheel(1),
    surface(path('136,262 176,120 232,66 375,44 518,66 574,120 614,262'), red, { depth: 20 }),
    surface(path('166,254 200,136 246,92 375,74 504,92 550,136 584,254 375,234'), dyed('#3a4a78'), {
      depth: 16,
    }),
    '<path d="M222 236L262 104H340L296 232z M320 231L362 98H386L346 230z" fill="#cfe6ff" fill-opacity=".32"/>',
    surface(path('132,206 82,190 60,214 74,240 134,244'), red, { depth: 8 }),
    surface(path('618,206 668,190 690,214 676,240 616,244'), red, { depth: 8 }),
    surface(
      path(
        '375,232 600,250 676,300 716,400 722,560 690,640 600,662 150,662 60,640 28,560 34,400 74,300 150,250',
      ),
      red,
      {
        depth: 30,
        folds: [
          [path('196,262 236,320 250,380'), 13],
          [path('554,262 514,320 500,380'), 13],
        ],
        ridges: [[path('120,300 240,276 375,270 510,276 630,300'), 16]],
      },
    ),
    surface(path('214,436 375,424 536,436 516,540 375,550 234,540'), dyed('#2a2440'), { depth: 12 }),
    '<path d="M228 466H522M232 496H518M238 524H512" stroke="#8a84a8" stroke-width="5"/>',
    surface(path('60,590! 690,590! 676,640 600,656 150,656 74,640'), dyed('#a8223c'), { depth: 10 }),
    '<rect x="300" y="572" width="150" height="54" rx="8" fill="#fff6e4" stroke="#3a2340" stroke-width="4"/>',
    words('520', 375, 615, 42, '#3a2340'),
    [-1, 1]
      .map(side =>
        stack(
          surface(
            path('-84,24 -70,-26 20,-44 78,-24 84,16 40,44 -50,50').map(
              ([x, y]): Knot => [375 + side * (232 - x * 0.9), 410 + y],
            ),
            dyed('#fff2c8'),
            { depth: 8 },
          ),
          glow(375 + side * 236, 410, 300, '#fffbe0', 1),
          `<circle cx="${375 + side * 240}" cy="408" r="26" fill="#ffffff"/>`,
        ),
      )
      .join(''),
  );
};

/** What she has walked into: a zebra crossing, and the marks of somebody's tyres. */
const crossing = (): Drawing =>
  stack(
    scenery('shoppingStreet', 'day', true)(750, 1000, [1500, 700], 1.5),
    dim(750, HIGH, 0.35, '#2a1c50'),
    flood(750, 900, '#6a6684', '#3f3a5c').replace('<rect', '<rect transform="translate(0 800)"'),
    glow(375, 830, 620, '#fff2c8', 0.7),
    [-3, -2, -1, 0, 1, 2, 3]
      .map(
        i =>
          `<path d="M${375 + i * 150 - 42} 1130h84l${30 + i * 34} 500h-${150}z" fill="#f4f0fa" fill-opacity=".9"/>`,
      )
      .join(''),
    '<path d="M70 1110Q300 1010 760 930M640 1120Q700 1080 770 1060" fill="none" stroke="#1c1630" stroke-width="34" stroke-opacity=".75"/>',
    focusLines(750, HIGH, [375, 860], '#ffffff', 1.5, 6),
  );

const pack = (pictures: Catalogue): Catalogue =>
  Object.fromEntries(Object.entries(pictures).map(([name, one]) => [`pack/chapter2/bg_4/${name}.png`, one]));

export const lift: Catalogue = {
  ...pack({
    screen1: view(750, HIGH, shaft),
    elevatorbg: picture(706, 1232, lobby),
    elevatorbg1: picture(690, 760, front),
    door1: picture(
      187,
      616,
      () => `${steel(187, 616)}<path d="M184 0v616" stroke="#3a3a5c" stroke-width="6"/>`,
    ),
    door2: picture(
      187,
      616,
      () => `${steel(187, 616)}<path d="M3 0v616" stroke="#3a3a5c" stroke-width="6"/>`,
    ),
    numbg: picture(706, 400, () =>
      stack(
        '<path d="M0 0h706v400H0z" fill="#f4f6f0"/><path d="M0 0h706v26H0z" fill="#3f9a8a"/>',
        '<rect x="54" y="100" width="210" height="170" rx="22" fill="#241c3a" stroke="#8f9cb8" stroke-width="12"/>',
        words('门诊 · 住院 · 15楼', 470, 210, 44, '#3f7a70'),
      ),
    ),
    num12: digits(12),
    num13: digits(13),
    num14: digits(14),
    num15: digits(15),
    ding: picture(260, 170, () => at(130, 84, soundWord('叮——', 84, { fill: '#ffe04a' }))),
    long1: meets,
    long22: picture(700, 190, () =>
      stack(
        flood(700, 190, '#d4ecdf', '#8fc4a8'),
        closeUp('halden', { ...doctor, at: [350, 80], head: 900, look: { yaw: 0 }, mood: polite }),
        '<rect x="4" y="4" width="692" height="182" fill="none" stroke="#2a1836" stroke-width="8"/>',
      ),
    ),
    long2: weighs,
    rolebg1: picture(620, 620, () => face(polite, false)),
    rolebg2: picture(620, 620, () => face(notPolite, true)),
    long3: chair,
    long4: hands,
    long5: closes,
    screen2: view(750, HIGH, seenByAll),
    long6: conclusions,
    carWubg: picture(1550, 2500, () => flood(1550, 2500, '#ffffff', '#fff6dc')),
    carkuang: view(750, HIGH, crossing),
    carbg: picture(750, 790, car),
  }),
  ...spoken('pack/chapter2/bg_4', {
    'pop-1': { tail: 'left' },
    'pop-2': { mood: 'think', tail: 'up-left' },
    'pop-3': { tail: 'right' },
    'pop-4': { tail: 'right' },
    'pop-5': { tail: 'up-right' },
    'pop-6': { tail: 'left' },
    'pop-7': { tail: 'right' },
    'pop-8': { tail: 'up-left' },
    'pop-9': { tail: 'right' },
    'pop-10': { tail: 'right' },
    'pop-11': { tail: 'up-right' },
    'pop-12': { tail: 'left' },
    'pop-13': { tail: 'left' },
    'pop-14': { size: 56 },
    'pop-15': { tail: 'right' },
    'pop-16': { tail: 'left' },
    'pop-17': { tail: 'left' },
    'pop-18': { mood: 'shout', tail: 'right' },
    'pop-19': { tail: 'up-right' },
    'pop-20': { tail: 'up-left' },
    'pop-21': { tail: 'up-left' },
  }),
  'pack/chapter2/bg_4/pop-22.png': picture(640, 420, () =>
    at(320, 210, soundWord('叭——！', 170, { fill: '#ffe04a', rim: '#a81c34' })),
  ),
};

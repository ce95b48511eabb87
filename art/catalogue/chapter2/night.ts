/** Episode 2: a lamp that blinks, a magazine read by a flame, steps in the hall. */
import { spoken } from '#art/catalogue/bubbles';
import { flame } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow, ramp } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { driftingCloud, moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { framed, scene, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { dark } from '#art/kit/people/silhouette';
import { HIGH } from '#art/kit/places/planes';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { clock, slippers } from '#art/kit/things/decoration';
import { mix, regrade } from '#art/kit/tone';
import { type Catalogue, type Drawing, type Picture, patch, picture, through, view } from '#art/picture';

const ink = pen();
const asleep = { open: 0 } as const;
/** His finger is the only lamp. */
const byFire = { rim: '#ffc27a', air: '#6a4a9c', strength: 0.42 } as const;
const inBed = { wearing: 'pyjamas', light: 'night' } as const;

/** A pillow and a blanket up to where the head lies; the edge of the blanket is at `y`. */
const pillow = (x: number, y: number, size: number): Drawing =>
  at(
    x,
    y,
    `<path d="M-260 -110Q-300 -10 -250 120Q0 170 250 120Q300 -10 260 -110Q0 -170 -260 -110z" fill="#c8c4ec" ${ink}/><path d="M-220 -80Q0 -130 220 -80" fill="none" stroke="#ffffff" stroke-width="14" stroke-opacity=".5" stroke-linecap="round"/>`,
    size,
  );
const blanket = (width: number, y: number, height: number): Drawing =>
  `<path d="M-20 ${y + 50}Q${width * 0.3} ${y - 30} ${width * 0.55} ${y + 14}Q${width * 0.8} ${y + 50} ${width + 20} ${y - 10}V${height + 20}H-20z" fill="#4a5ab0" ${ink}/><path d="M-20 ${y + 50}Q${width * 0.3} ${y - 30} ${width * 0.55} ${y + 14}Q${width * 0.8} ${y + 50} ${width + 20} ${y - 10}v56Q${width * 0.8} ${y + 110} ${width * 0.55} ${y + 74}Q${width * 0.3} ${y + 30} -20 ${y + 110}z" fill="#e8e4ff"/><path d="M${width * 0.2} ${y + 130}q40 90 10 220M${width * 0.6} ${y + 120}q60 100 30 240" fill="none" stroke="#34408a" stroke-width="10" stroke-linecap="round"/>`;

const opposite = (width: number, height: number): Drawing =>
  stack(
    flood(width, height, '#1a1c4c', '#2c2c62'),
    Array.from({ length: 4 }, (_, floor) =>
      Array.from(
        { length: 6 },
        (_, i) =>
          `<rect x="${30 + i * 118}" y="${30 + floor * 118}" width="74" height="78" fill="#23234f" stroke="#3c3c74" stroke-width="6"/><path d="M${67 + i * 118} ${30 + floor * 118}v78" stroke="#3c3c74" stroke-width="5"/>`,
      ).join(''),
    ).join(''),
  );

/** The flame that he reads by. */
const fingertip = (x: number, y: number, size: number): Drawing =>
  stack(glow(x, y - 40 * size, 230 * size, '#ffb45a', 0.8), at(x, y, flame(110 * size)));

/** Two who can't sleep, and the wall between them. */
const throughTheWall = (): Drawing =>
  stack(
    flood(700, 540, '#23255c', '#4a4a8c'),
    '<path d="M370 -10H710V550H370z" fill="#3a2450"/>',
    glow(600, 330, 260, '#ffb45a', 0.7),
    '<path d="M-10 440H340V550H-10z" fill="#1a1c4c"/><path d="M370 440H710V550H370z" fill="#241438"/>',
    // On her side a window, on his no curtain.
    `<path d="M60 70H220V250H60z" fill="#4a5aa8" ${ink}/><path d="M140 70V250M60 160H220" ${ink}/>`,
    person('lira', {
      ...inBed,
      stance: 'knees',
      at: [250, 440],
      metre: 270,
      mood: { open: 1.05, brow: 0.4 },
    }),
    person('varen', {
      wearing: 'game',
      stance: 'knees',
      facing: 'right',
      at: [460, 470],
      metre: 270,
      mood: { open: 0.9, brow: 0.4 },
      light: byFire,
    }),
    at(610, 380, flame(70)),
    `<path d="M336 -10H374V550H336z" fill="#8a7aa8" ${ink}/>`,
  );

/** The window opposite blinks, so he blinks back. */
const answers = (): Drawing =>
  stack(
    flood(700, 460, '#3a2458', '#8a4a5c'),
    closeUp('varen', {
      wearing: 'game',
      at: [430, 250],
      head: 330,
      look: { yaw: 30 },
      eyes: 'ahead',
      mood: { open: 0.9, brow: 0.5, smile: 0.2 },
      light: byFire,
    }),
    fingertip(150, 300, 1.1),
    closeHand('varen', { wearing: 'game', hold: 'point', wrist: [158, 470], angle: -92, long: 150 }),
    '<path d="M-10 -10H150L-10 330z M220 -10H330L60 470H-10V440z" fill="#a8b8ff" fill-opacity=".2"/>',
    `<path d="M-10 -10H710V470H-10z M30 56V420H670V56z" fill="#3c3c74" fill-rule="evenodd" ${ink}/>`,
  );

const wakeful = strip(700, 2100, () => [
  framed({ y: 70, width: 700, height: 500, bottom: [0, 36] }, throughTheWall()),
  // Seventeen metres of courtyard, and one lamp.
  framed(
    { y: 630, width: 700, height: 480 },
    stack(
      opposite(700, 480),
      glow(568, 226, 210, '#ffd07a', 0.35),
      closeUp('varen', {
        at: [150, 330],
        head: 330,
        seen: 'back',
        wearing: 'game',
        look: { yaw: -116 },
        light: 'night',
      }),
    ),
  ),
  framed({ y: 1170, width: 700, height: 430, top: [0, 30] }, answers()),
  // What neither of them sees: somebody who says good night.
  framed(
    { y: 1660, width: 700, height: 420 },
    stack(
      flood(700, 420, '#2a3a50', '#4a6a68'),
      glow(190, 150, 330, '#ffe0a0', 0.9),
      `<path d="M190 420V250" stroke="#3a2340" stroke-width="20"/><path d="M60 260Q110 60 190 56Q270 60 320 260z" fill="#ffdf94" ${ink}/><path d="M190 262v56" stroke="#3a2340" stroke-width="6"/><circle cx="190" cy="326" r="12" fill="#e0b45a" stroke="#3a2340" stroke-width="5"/>`,
      closeHand('halden', {
        wearing: 'private',
        hold: 'pinch',
        wrist: [330, 370],
        angle: 194,
        long: 150,
        light: 'lamp',
      }),
    ),
    at(580, 330, stack(words('咔。', 0, 0, 54, '#ffe9b8'), words('咔。', 50, 60, 54, '#ffe9b8'))),
  ),
]);

/** The lamp that is said to be broken shines on her pillow; he stands beside it. */
const fibs = (): Drawing =>
  stack(
    flood(750, HIGH, '#1e2052', '#3c3a78'),
    // Low enough for short phones, which show only what is below 350.
    at(
      350,
      220,
      stack(
        through(
          340,
          520,
          stack(
            flood(340, 520, '#14143c', '#2c2c62'),
            [0, 1, 2, 3, 4, 5, 6, 7]
              .map(
                i =>
                  `<path d="M${30 + (i % 2) * 170} ${20 + Math.floor(i / 2) * 136}h110v96h-110z" fill="#23234f"/>`,
              )
              .join(''),
            glow(255, 204, 190, '#ffd07a', 0.7),
            at(
              200,
              156,
              through(
                110,
                96,
                stack(
                  flood(110, 96, '#ffe6a8', '#ffd07a'),
                  dark(
                    closeUp('halden', { wearing: 'private', at: [48, 52], head: 50, look: { yaw: 50 } }),
                    '#6a4a3c',
                  ),
                ),
                fill => `<path d="M0 0H110V96H0z" fill="${fill}"/>`,
              ),
            ),
          ),
          fill => `<path d="M0 0H340V520H0z" fill="${fill}" ${pen(18, '#4a4484')}/>`,
        ),
        `<path d="M170 0V520M0 270H340" ${pen(11, '#4a4484')}/><path d="M-26 514H366V548H-26z" fill="#5c5498" ${ink}/>`,
      ),
    ),
    '<path d="M560 380H660L500 1300H60z" fill="#ffe0a0" fill-opacity=".2"/>',
    pillow(390, 1090, 1.5),
    closeUp('lira', {
      ...inBed,
      at: [380, 1060],
      head: 470,
      look: { yaw: -32, pitch: 12, tilt: -14 },
      mood: { open: 0.9, smile: -0.15, brow: 0.4, blush: 0.6 },
      eyes: 'ahead',
    }),
    blanket(750, 1230, HIGH),
  );

/** What she tore out at fourteen: question seven. */
const quiz = (): Drawing =>
  stack(
    flood(700, 520, '#5a3050', '#a8605c'),
    at(
      350,
      250,
      stack(
        `<path d="M-300 -220L290 -236L306 240L-290 252z" fill="#fff2e4" ${ink}/><path d="M-300 -220L290 -236L293 -150L-297 -134z" fill="#ff8f9c"/>`,
        words('他是你的什么人？', 0, -166, 46, '#ffffff'),
        words('第七题：他烧了你的窗帘，你会——', 0, -82, 34, '#5a3048'),
        [
          ['A', '让他赔'],
          ['B', '让他走'],
          ['C', '让他吃火锅'],
        ]
          .map(([letter, line], i) =>
            stack(
              `<circle cx="-200" cy="${-18 + i * 84}" r="26" fill="none" stroke="#5a3048" stroke-width="6"/>`,
              words(letter, -200, -5 + i * 84, 34, '#5a3048'),
              words(line, -40, -5 + i * 84, 38, '#5a3048'),
            ),
          )
          .join(''),
        // He ticks with a finger that is alight.
        '<path d="M-216 150l14 18l44 -54" fill="none" stroke="#c8321f" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/><path d="M250 160q-40 20 -30 86l86 -6l-4 -90z" fill="#3a1a14"/>',
      ),
      1,
      -3,
    ),
    glow(140, 430, 330, '#ffb45a', 0.5),
  );

/** The way to her door. */
const hall = (): Drawing =>
  stack(
    flood(700, 1200, '#16163c', '#2a2454'),
    '<path d="M0 1200L210 540h280L700 1200z" fill="#3c2c56"/><path d="M270 540h160L560 1200H140z" fill="#6a2c50"/><path d="M284 540L170 1200M416 540L530 1200" stroke="#a8607a" stroke-width="7"/>',
    '<path d="M0 0L210 120V540L0 1200z" fill="#2a265a"/><path d="M700 0L490 120V540L700 1200z" fill="#24204e"/><path d="M210 540L0 1200M490 540L700 1200" stroke="#1a1438" stroke-width="9"/>',
    // Keyboards hang here like other people's family.
    [
      ['M30 330L96 344V420L30 424z', '#7a5aa0'],
      ['M116 350L164 360V416L116 418z', '#a8607a'],
      ['M30 520L96 506V586L30 620z', '#4a6aa8'],
      ['M670 330L604 344V420L670 424z', '#a8607a'],
      ['M584 350L536 360V416L584 418z', '#4a6aa8'],
      ['M670 520L604 506V586L670 620z', '#7a5aa0'],
    ]
      .map(([shape, fill]) => `<path d="${shape}" fill="${fill}" fill-opacity=".7" ${ink}/>`)
      .join(''),
    `<path d="M210 120h280v420H210z" fill="#4a3a6a"/><path d="M232 144h236v396H232z" fill="#3a2c58"/><circle cx="446" cy="350" r="11" fill="#c8b0e0"/>`,
    `<path d="M350 200V214M286 214H414V292H286z" fill="#ffe6c8" fill-opacity=".9" ${pen(5)}/>`,
    words('Lira', 350, 268, 42, '#5a3a6c'),
  );

const byItsLight = strip(700, 2700, () => [
  scene(
    { width: 700, height: 900, bottom: [40, 0] },
    {
      where: 'livingRoom',
      time: 'night',
      at: [1400, 1000],
      zoom: 1.8,
      people: stack(
        dim(700, 940, 0.4, '#1a1240'),
        closeUp('varen', {
          wearing: 'game',
          at: [240, 540],
          head: 350,
          look: { yaw: -26, pitch: -16 },
          eyes: 'ahead',
          mood: { frown: 0.5, open: 0.8, brow: 0.1 },
          light: byFire,
        }),
        `<path d="M380 690L640 640L690 930L420 950z" fill="#ff8f9c" ${ink}/><path d="M400 706L626 664" stroke="#ffffff" stroke-width="14"/>`,
        closeHand('varen', { wearing: 'game', hold: 'point', wrist: [420, 930], angle: -76, long: 150 }),
        fingertip(450, 770, 0.9),
      ),
    },
  ),
  framed({ y: 960, width: 700, height: 500 }, quiz()),
  framed({ y: 1520, width: 700, height: 1170, top: [0, 30] }, hall()),
]);

const midnight = (hour = 0): Drawing =>
  stack(
    nightSky(750, HIGH, '#4a3a8c'),
    stars(750, 900, 60, 5),
    at(0, 1000, houses(750, 624, '#1c1c48', '#ffd88a', 19, 0.12)),
    // The town's clock strikes for everybody who is awake.
    '<path d="M498 360L590 220L682 360V1420H498z" fill="#1c1c48"/><path d="M498 360L590 220L682 360V384H498z" fill="#2f2f66"/>',
    glow(590, 490, 150, '#ffe0a0', 0.5),
    at(590, 490, clock(hour, 0), 4.4),
    '<path d="M0 0h40v1624H0z M710 0h40v1624h-40z M0 0h750v30H0z M0 1400h750v224H0z" fill="#3a2c58"/><path d="M364 30h22v1370h-22z" fill="#3a2c58"/>',
    closeUp('varen', {
      wearing: 'game',
      at: [190, 620],
      head: 350,
      look: { yaw: -58, pitch: 20 },
      eyes: 'ahead',
      mood: { open: 1.05, brow: 0.7, smile: -0.1 },
      light: 'night',
    }),
  );

/** The clock an hour later, and two. */
const struck = (hour: number): Picture =>
  patch(
    view(750, HIGH, () => midnight(hour)),
    520,
    420,
    140,
    140,
  );

/** Light comes in under the door, and she goes under the blanket. */
const peeps = (): Drawing =>
  stack(
    flood(700, 500, '#16163c', '#2c2c66'),
    pillow(460, 270, 1.3),
    closeUp('lira', {
      ...inBed,
      at: [450, 290],
      head: 370,
      look: { yaw: 24, pitch: -4 },
      eyes: 'ahead',
      mood: { open: 1.3, wide: 0.4, brow: 0.9 },
    }),
    '<path d="M-10 330L710 250V330L-10 440z" fill="#ffd890" fill-opacity=".3"/>',
    blanket(700, 376, 500),
    closeHand('lira', { ...inBed, hold: 'typing', part: 'fingers', wrist: [300, 330], angle: 84, long: 130 }),
    closeHand('lira', {
      ...inBed,
      hold: 'typing',
      part: 'fingers',
      wrist: [600, 310],
      angle: 96,
      long: 130,
      left: true,
    }),
  );

/** From the ceiling: as stiff as a board, and somebody's shadow on her blanket. */
const playsAsleep = (): Drawing =>
  stack(
    flood(700, 730, '#2a2058', '#4a3a7c'),
    [110, 250, 390, 530, 670].map(y => `<path d="M0 ${y}H700" stroke="#1c1644" stroke-width="5"/>`).join(''),
    at(78, 420, slippers('#ff8f9c'), 3.4, -12),
    `<path d="M156 20H544V740H156z" fill="#8a6a9c" ${ink}/><path d="M174 40H526V740H174z" fill="#c8c4ec"/>`,
    pillow(350, 150, 0.6),
    closeUp('lira', {
      ...inBed,
      at: [350, 180],
      head: 230,
      look: { yaw: 0 },
      mood: { open: 0, squint: 1, smile: -0.3, blush: 0.9, frown: 0.5 },
      bottom: 330,
    }),
    `<path d="M164 300Q350 270 536 300V740H164z" fill="#4a5ab0" ${ink}/><path d="M164 300Q350 270 536 300V346Q350 318 164 346z" fill="#e8e4ff"/>`,
    '<path d="M310 370Q290 500 312 640M390 370Q410 500 388 640" fill="none" stroke="#34408a" stroke-width="10" stroke-linecap="round"/>',
    // The door is open.
    '<path d="M710 740V430L170 360L60 740z" fill="#ffc87a" fill-opacity=".5"/>',
    `<g opacity=".8">${dark(person('varen', { wearing: 'game', stance: 'away', at: [420, 900], height: 520 }), '#1a1440')}</g>`,
    at(618, 190, soundWord('憋——', 60, { tilt: 14 })),
  );

const holdsHerBreath = strip(700, 1500, () => [
  framed({ y: 30, width: 700, height: 500 }, peeps()),
  framed(
    { y: 575, width: 674, height: 142, x: 5 },
    stack(flood(674, 142, '#0e0c2c', '#1a1640'), '<path d="M0 0h674v52H0z" fill="#2c2450"/>'),
  ),
  framed({ y: 780, width: 700, height: 700, top: [30, 0] }, playsAsleep()),
]);

const tuckedIn = strip(700, 1900, () => [
  framed(
    { y: 60, width: 700, height: 780 },
    stack(
      flood(700, 780, '#1c1c4c', '#3a2c5c'),
      '<path d="M190 0h330v780H190z" fill="#6a3a54"/>',
      glow(360, 420, 430, '#ffb45a', 0.75),
      person('varen', {
        wearing: 'game',
        stance: 'waving',
        seen: 'front',
        at: [410, 1060],
        height: 960,
        mood: { smile: 0.7, open: 0.75 },
        look: { pitch: -12 },
        eyes: 'ahead',
        light: byFire,
        bottom: 800,
      }),
      fingertip(222, 196, 0.9),
      '<path d="M170 0h26v780h-26z M520 0h26v780h-26z" fill="#2a2048"/>',
    ),
  ),
  framed(
    { y: 900, width: 700, height: 520, bottom: [0, 30] },
    stack(
      flood(700, 550, '#3a3a7c', '#6a4a7c'),
      glow(600, 100, 380, '#ffb45a', 0.5),
      pillow(470, 240, 1.2),
      closeUp('lira', {
        ...inBed,
        at: [460, 230],
        head: 320,
        look: { yaw: 18, tilt: 12 },
        mood: { ...asleep, blush: 1, smile: 0.1 },
      }),
      blanket(700, 370, 550),
      closeHand('varen', {
        wearing: 'game',
        hold: 'tug',
        wrist: [190, 480],
        angle: -20,
        long: 170,
        light: byFire,
      }),
    ),
  ),
  framed(
    { y: 1480, width: 700, height: 400, top: [20, 0] },
    stack(
      flood(700, 400, '#2a1e4c', '#7a4a5c'),
      glow(90, 250, 330, '#ffb45a', 0.7),
      closeUp('varen', {
        wearing: 'game',
        at: [210, 250],
        head: 300,
        look: { yaw: -30, pitch: -4 },
        eyes: 'ahead',
        mood: { smile: 1, open: 0.6, wry: 0.5 },
        light: byFire,
      }),
    ),
  ),
]);

/** Light under a door, and the shadow of two feet in it. */
const steps = (): Drawing => {
  const [definition, fill] = ramp(
    [
      [0, '#ffb45a', 0],
      [0.5, '#ffd890', 1],
      [1, '#ffb45a', 0],
    ],
    90,
  );
  return `${definition}<path d="M0 52h750v90H0z" fill="${fill}"/><path d="M290 52h66l-16 90h-70z M400 52h66l16 90h-72z" fill="#1a1030"/>`;
};

const tree = (seed: number): Drawing =>
  regrade(streetTree('#3f6a6a', seed, 330), colour => mix(colour, '#12163c', 0.55));

const pack = (pictures: Catalogue): Catalogue =>
  Object.fromEntries(Object.entries(pictures).map(([name, one]) => [`pack/chapter2/bg_2/${name}.png`, one]));

export const night: Catalogue = {
  ...pack({
    mainbg1: view(750, HIGH, () => nightSky(750, HIGH, '#4a4a9c') + stars(750, 1000, 40, 21, 2.4)),
    star: picture(640, 520, () => stars(640, 520, 24, 31, 5)),
    yuliang: picture(260, 260, () => at(130, 130, moon(96))),
    yun: picture(1100, 420, () => driftingCloud(1100, 420, '#6a6ab4', '#2c2c6c', 11)),
    hourse1: picture(750, 880, () =>
      stack(
        '<path d="M40 60h420v820H40z" fill="#2f2f66"/><path d="M40 60h46v820H40z" fill="#40407c"/><path d="M24 44h452v24H24z" fill="#1e1e4a"/><path d="M520 200h230v680H520z" fill="#28285a"/><path d="M506 184h244v22H506z" fill="#1a1a44"/>',
        Array.from({ length: 6 }, (_, floor) =>
          [110, 230, 350]
            .map(
              (x, i) =>
                `<rect x="${x}" y="${110 + floor * 122}" width="74" height="78" fill="${floor === 0 && i === 2 ? '#ffdf94' : '#1c1c48'}"/>`,
            )
            .join(''),
        ).join(''),
        glow(387, 150, 120, '#ffd07a', 0.7),
        glow(630, 290, 120, '#ffd07a', 0.7),
        '<rect x="592" y="250" width="76" height="80" fill="#ffdf94"/>',
      ),
    ),
    treebg: picture(750, 500, () =>
      [
        [90, 1.05],
        [300, 0.85],
        [500, 1.1],
        [690, 0.9],
      ]
        .map(([x, size], i) => at(x, 500, tree(i + 2), size))
        .join(''),
    ),
    light: picture(90, 94, () =>
      stack(
        glow(45, 47, 60, '#ffe0a0', 0.8),
        '<rect x="8" y="8" width="74" height="78" fill="#ffe6a8" stroke="#3c3c74" stroke-width="6"/><path d="M45 8v78" stroke="#3c3c74" stroke-width="5"/>',
      ),
    ),
    long1: wakeful,
    mainbg2: view(750, HIGH, fibs),
    long2: byItsLight,
    lightlong: picture(480, 420, () => glow(240, 210, 230, '#ffb45a', 0.85) + at(240, 300, flame(150))),
    mainbg3: view(750, HIGH, () => midnight()),
    one: struck(1),
    two: struck(2),
    long3: holdsHerBreath,
    long22: picture(750, 142, steps),
    long4: tuckedIn,
  }),
  ...spoken('pack/chapter2/bg_2', {
    POP_01: { tail: 'left' },
    POP_02: { tail: 'left' },
    POP_03: { tail: 'up-left' },
    pop1: { tail: 'right' },
    POP_04: { tail: 'left' },
    POP_05: { tail: 'left' },
    txtbg2: { mood: 'dark' },
    txtbg1: { mood: 'dark' },
    txtbg3: { mood: 'dark' },
    POP_06: { tail: 'right', mood: 'think' },
    POP_07: { tail: 'right' },
    POP_08: { tail: 'right', mood: 'think' },
    POP_09: { tail: 'left' },
  }),
};

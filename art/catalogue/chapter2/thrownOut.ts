/** Episode 1: a guest is pushed from the table to the door, and gets an umbrella. */
import { spoken } from '#art/catalogue/bubbles';
import { focusLines, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { driftingCloud, nightSky, rain, stars } from '#art/kit/outdoors/sky';
import { framed, scene, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { type Both, together } from '#art/kit/people/together';
import { HIGH } from '#art/kit/places/planes';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { regrade } from '#art/kit/tone';
import { type Catalogue, cut, type Drawing, picture, through, view } from '#art/picture';

const ink = pen();
const home = { wearing: 'private' } as const;
const calm = { open: 0.75, smile: 0.3, brow: 0.2 };
const straining = { open: 0.1, squint: 0.8, frown: 0.8, smile: -0.5, teeth: 0.8, gape: 0.3, blush: 0.9 };

const pushed = (x: number, y: number, height: number, more: Partial<Both> = {}): Drawing =>
  together('pushing', {
    who: ['halden', 'lira'],
    wearing: ['private'],
    moods: [calm, straining],
    at: [x, y],
    height,
    light: 'room',
    ...more,
  });

const boards = (width: number, height: number): Drawing => {
  const roll = dice(5);
  return stack(
    flood(width, height, '#d89a68', '#a8654c'),
    Array.from({ length: Math.ceil(width / 94) + 1 }, (_, i) =>
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map(
          row =>
            `<path d="M${i * 94} ${row * 420 + roll() * 300}h94" stroke="#7a4438" stroke-width="4" stroke-opacity=".6"/>`,
        )
        .join(''),
    ).join(''),
    Array.from(
      { length: Math.ceil(width / 94) },
      (_, i) =>
        `<path d="M${i * 94 + 94} 0v${height}" stroke="#7a4438" stroke-width="5" stroke-opacity=".55"/>`,
    ).join(''),
  );
};

/** What floats in the pot: chilli, spring onion, and one piece of ginger. */
const scatter = (): Drawing => {
  const roll = dice(12);
  return Array.from({ length: 30 }, (_, i) => {
    const [turn, far] = [roll() * 6.28, Math.sqrt(roll()) * 112];
    return `<ellipse cx="${(375 + Math.cos(turn) * far).toFixed(0)}" cy="${(402 + Math.sin(turn) * far).toFixed(0)}" rx="${9 + (i % 3) * 4}" ry="8" fill="${['#8a1a18', '#7fc46a', '#ffb04a', '#b06a70'][i % 4]}" transform="rotate(${i * 40} 375 402)"/>`;
  }).join('');
};

/** From above: the table, two grooves in the floor, and at their end the two of them and the door. */
const way = view(750, 3000, () =>
  stack(
    boards(750, 3000),
    glow(375, 420, 760, '#ffe0a0', 0.75),
    `<circle cx="375" cy="440" r="330" fill="#3a1a20" fill-opacity=".35"/><circle cx="375" cy="420" r="326" fill="#c8784c" ${ink}/><circle cx="375" cy="412" r="300" fill="#dc9460"/>`,
    `<path d="M214 420h-40v-30h40z M536 420h40v-30h-40z" fill="#5a3a4a" ${ink}/><circle cx="375" cy="410" r="168" fill="#c9c6dc" ${ink}/><circle cx="375" cy="410" r="142" fill="#c8321f" ${ink}/><circle cx="375" cy="402" r="128" fill="#e0503c"/>`,
    scatter(),
    at(375, 420, steam(300, 420, 0.6)),
    [
      [126, 330],
      [626, 330],
      [378, 690],
    ]
      .map(([x, y], i) =>
        at(
          x,
          y,
          `<circle r="66" fill="#fff6ea" ${ink}/><circle r="50" fill="${i === 1 ? '#d8442c' : '#f0d8b8'}"/><path d="M-20 -100L60 70M6 -104L84 60" stroke="#c8442c" stroke-width="10" stroke-linecap="round"/>`,
        ),
      )
      .join(''),
    // The third one is still being used.
    at(626, 230, steam(110, 150, 0.8)),
    // His chair did not want to go either.
    at(
      160,
      960,
      `<rect x="-74" y="-74" width="148" height="148" rx="24" fill="#b0503c" ${ink}/><path d="M-96 -84L96 -116" stroke="#7a3430" stroke-width="34" stroke-linecap="round"/>`,
      1,
      -24,
    ),
    '<path d="M330 860C300 1200 420 1500 340 1800S420 2350 396 2600M410 860C380 1200 500 1500 420 1800S496 2350 486 2600" fill="none" stroke="#6a3a34" stroke-width="20" stroke-linecap="round" stroke-opacity=".6"/><path d="M334 866C304 1206 424 1506 344 1806M414 866C384 1206 504 1506 424 1806" fill="none" stroke="#f0b888" stroke-width="6" stroke-linecap="round" stroke-opacity=".7"/>',
    [1120, 1420, 1700]
      .map((y, i) =>
        at(i % 2 ? 600 : 190, y, soundWord('嘎——', 70 + i * 8, { fill: '#ffe9c8', tilt: i % 2 ? 10 : -12 })),
      )
      .join(''),
    // From so high that one sees the floor, and who pushes whom.
    '<path d="M380 2604q70 -26 130 6l190 -70q-130 -70 -320 64zM198 2472q30 -24 60 2l150 -60q-120 -46 -210 58z" fill="#3a1a20" fill-opacity=".35"/>',
    pushed(380, 2548, 640, { above: 40, from: -50 }),
    '<path d="M0 2740h750v260H0z" fill="#6a3a3c"/><path d="M170 2700h410v300H170z" fill="#a85a48" stroke="#3a2340" stroke-width="10"/><path d="M210 2750h330v250H210z" fill="#8a4438"/><circle cx="530" cy="2880" r="20" fill="#ffd88a" stroke="#3a2340" stroke-width="6"/>',
    at(
      90,
      2650,
      '<ellipse cx="0" cy="0" rx="34" ry="66" fill="#e0503c" stroke="#3a2340" stroke-width="6"/><ellipse cx="80" cy="20" rx="34" ry="66" fill="#e0503c" stroke="#3a2340" stroke-width="6"/>',
      0.9,
      -14,
    ),
  ),
);

const pushes = strip(700, 3000, () => [
  scene(
    { width: 700, height: 600, bottom: [0, 36] },
    {
      where: 'diningRoom',
      time: 'night',
      rains: true,
      at: [1000, 900],
      zoom: 1.5,
      people: pushed(230, 640, 560),
    },
  ),
  // His heels do what his voice would not.
  framed(
    { y: 690, width: 700, height: 360, top: [0, 30] },
    stack(
      boards(700, 400),
      streaks(700, 400, '#ffe9c8'),
      pushed(560, 300, 1500, { bottom: 400 }),
      '<path d="M260 312h330M280 330h300" stroke="#6a3a34" stroke-width="10" stroke-linecap="round"/>',
    ),
    at(590, 60, soundWord('嘎吱', 96)),
  ),
  framed(
    { y: 1120, width: 700, height: 700 },
    stack(
      flood(700, 700, '#bfe4cf', '#5fae8f'),
      focusLines(700, 700, [350, 300], '#ffffff', 0.8),
      closeUp('halden', {
        ...home,
        at: [350, 290],
        head: 400,
        look: { yaw: 24, tilt: -8 },
        eyes: 'ahead',
        mood: calm,
        light: 'lamp',
      }),
      // He has not finished yet.
      closeHand('halden', {
        wearing: 'private',
        hold: 'chopsticks',
        wrist: [600, 500],
        angle: -112,
        long: 170,
      }),
    ),
  ),
  framed(
    { y: 1990, width: 700, height: 520, top: [30, 0], bottom: [0, 30] },
    stack(
      flood(700, 560, '#ff9a5a', '#ffd27a'),
      focusLines(700, 560, [300, 300], '#fff2c0', 1),
      '<path d="M-20 -20H250Q330 280 230 600H-20z" fill="#6fae91" stroke="#2a4a40" stroke-width="8"/><path d="M60 -10Q120 280 50 580M170 40Q220 280 150 560" fill="none" stroke="#3f7a62" stroke-width="9"/>',
      closeUp('lira', {
        at: [420, 290],
        head: 400,
        look: { yaw: 40, pitch: 12, tilt: -22 },
        mood: straining,
        light: 'lamp',
      }),
      closeHand('lira', { hold: 'flat', wrist: [390, 520], angle: 188, long: 200 }),
    ),
  ),
  scene(
    { y: 2620, width: 700, height: 370 },
    {
      where: 'diningRoom',
      time: 'night',
      rains: true,
      at: [420, 980],
      zoom: 2.2,
      people: pushed(170, 700, 640),
    },
  ),
]);

const onTheThreshold = strip(700, HIGH, () => [
  framed(
    { width: 700, height: 780 },
    stack(
      flood(700, 780, '#2c2a52', '#6a4a6c'),
      '<path d="M420 0h300v780H420z" fill="#ffc88a"/><path d="M400 0h40v780h-40z" fill="#7a3f3c"/>',
      glow(640, 420, 430, '#ffe0a0', 0.7),
      closeUp('halden', {
        ...home,
        at: [300, 600],
        head: 370,
        look: { yaw: -34, pitch: 4 },
        eyes: 'ahead',
        mood: { smile: 0.7, open: 0.8 },
        light: 'room',
      }),
    ),
  ),
  // She was about to close the door.
  framed(
    { y: 830, width: 700, height: 780, top: [0, 40] },
    stack(
      flood(700, 820, '#ffd08a', '#ff9a7a'),
      glow(360, 200, 460, '#fff0c0', 0.8),
      closeUp('lira', {
        at: [330, 480],
        head: 450,
        look: { yaw: 26, pitch: 8, tilt: 10 },
        eyes: 'ahead',
        mood: { open: 1.1, wide: 0.5, brow: 0.9, blush: 1, smile: -0.2 },
        light: 'room',
      }),
      `<path d="M430 -10H710V840H470z" fill="#a85a48" ${pen(10)}/><path d="M520 120H660V400H524z M528 470H660V800H532z" fill="#8a4438"/>`,
      words('602', 590, 90, 54, '#ffe0a0'),
      closeHand('lira', { hold: 'grip', wrist: [390, 760], angle: -34, arm: 120, long: 180, light: 'room' }),
    ),
  ),
]);

/** Six floors, one lamp in each life; hers is on the sixth. */
const house = (): Drawing => {
  const floors = Array.from({ length: 6 }, (_, floor) =>
    Array.from({ length: 5 }, (_, i) => {
      const [x, y] = [96 + i * 120, 56 + floor * 116];
      const isHers = floor === 1 && i === 4;
      const isLit = isHers || (floor * 7 + i * 3) % 5 === 0;
      return stack(
        isHers ? glow(x + 40, y + 36, 150, '#ffd07a', 0.9) : '',
        `<rect x="${x}" y="${y}" width="78" height="76" fill="${isLit ? '#ffdf94' : '#2c2c5c'}" stroke="#1a1438" stroke-width="6"/><path d="M${x + 38} ${y}v76" stroke="#1a1438" stroke-width="5"/><path d="M${x - 8} ${y + 80}h94v10h-94z" fill="#7a78a8"/>`,
      );
    }).join(''),
  ).join('');
  return stack(
    '<path d="M50 20h650v730H50z" fill="#4a4a80"/><path d="M50 20h60v730H50z" fill="#5c5c94"/><path d="M30 4h690v24H30z" fill="#33325f"/><path d="M200 4v-50h60v50M520 4v-70M500 -50h40M506 -34h28" stroke="#33325f" stroke-width="10" fill="#33325f"/>',
    floors,
  );
};

/** The red umbrella, closed: its tip is up, 330 high. */
const folded = (): Drawing =>
  `<path d="M0 90V-330" stroke="#5a4a60" stroke-width="11" stroke-linecap="round"/><path d="M0 60v46q0 30 28 30q26 0 26 -26" fill="none" stroke="#8a5a3a" stroke-width="16" stroke-linecap="round"/><path d="M-30 0Q-44 -40 -30 -110Q-14 -230 0 -296Q14 -230 30 -110Q44 -40 30 0Q16 -14 0 2Q-16 -14 -30 0z" fill="#e0443c" ${ink}/><path d="M-4 -250Q-16 -120 -10 -6M8 -230Q20 -110 16 -6" fill="none" stroke="#8a2430" stroke-width="6"/><path d="M-35 -66h70v20h-70z" fill="#8a2430"/><circle cx="20" cy="-56" r="6" fill="#ffe0a0"/>`;

const comesOut = strip(700, 3400, () => [
  framed(
    { width: 700, height: 540, bottom: [0, 40] },
    stack(
      flood(700, 580, '#ffb45a', '#e8603c'),
      focusLines(700, 580, [200, 300], '#fff2b0', 1.2),
      '<path d="M-20 -20H190V600H-20z" fill="#a85a48" stroke="#3a2340" stroke-width="10"/>',
      person('lira', {
        stance: 'running',
        facing: 'left',
        at: [470, 560],
        height: 560,
        mood: 'angry',
        eyes: 'ahead',
        light: 'lamp',
      }),
    ),
    at(150, 110, soundWord('蹬！', 120)),
  ),
  framed(
    { y: 640, width: 700, height: 560 },
    stack(
      flood(700, 560, '#3a2c5c', '#6a4a7c'),
      focusLines(700, 560, [350, 280], '#ffe0a0', 1.2),
      `<path d="M210 20h280v540H210z" fill="#a85a48" ${ink}/><path d="M246 60h208v190H246z M246 290h208v230H246z" fill="#8a4438"/>${words('602', 350, 170, 60, '#ffe0a0')}`,
    ),
  ),
  // A large door, a small doctor.
  framed(
    { y: 1260, width: 700, height: 940, top: [0, 40] },
    stack(
      flood(700, 980, '#2c2a52', '#4a4476'),
      `<path d="M330 60h330v870H330z" fill="#8a4438" ${ink}/><path d="M372 120h246v300H372z M372 470h246v400H372z" fill="#743630"/><circle cx="372" cy="500" r="15" fill="#ffd88a" ${ink}/><path d="M330 924h330v16H330z" fill="#ffe0a0"/>`,
      glow(495, 930, 280, '#ffd07a', 0.7),
      person('halden', {
        ...home,
        stance: 'standing',
        facing: 'right',
        seen: 'side',
        at: [220, 940],
        height: 440,
        mood: { open: 0.7, smile: 0.1, brow: 0.3 },
        eyes: 'ahead',
        light: 'night',
      }),
    ),
  ),
  framed(
    { y: 2260, width: 700, height: 420 },
    stack(
      flood(700, 420, '#3a2c5c', '#5a4476'),
      '<path d="M-10 -10H150V430H-10z" fill="#8a4438"/><path d="M150 -10h80v440h-80z" fill="#ffe6b0"/><path d="M230 -10h480v440H230z" fill="#8a4438"/><path d="M150 -10v440M230 -10v440" stroke="#3a2340" stroke-width="9"/>',
      streaks(700, 420, '#ffffff'),
      at(252, 200, folded(), 1, 5),
      closeHand('lira', { hold: 'umbrella', wrist: [170, 280], angle: 4, long: 190, light: 'lamp' }),
    ),
  ),
  framed(
    { y: 2740, width: 700, height: 640, top: [40, 0] },
    stack(
      flood(700, 680, '#5a4476', '#c88a7a'),
      glow(560, 200, 420, '#ffd9a0', 0.7),
      closeUp('halden', {
        ...home,
        at: [470, 330],
        head: 340,
        look: { yaw: 26, pitch: -20, tilt: 4 },
        eyes: 'ahead',
        mood: { smile: 0.8, open: 0.6, brow: 0.4 },
        light: 'lamp',
      }),
      at(150, 660, folded(), 1.15, -14),
    ),
  ),
]);

const drops = (height: number): Drawing => rain(700, height, 110, 8, 90, 4);

const underTheUmbrella = strip(700, 1460, () => [
  framed(
    { width: 700, height: 1440 },
    stack(
      flood(700, 1440, '#1c1c48', '#3a3a70'),
      at(-20, 380, houses(740, 620, '#2c2c5c', '#ffd88a', 12, 0.3)),
      '<path d="M0 1000h700v440H0z" fill="#34346a"/>',
      glow(350, 1180, 340, '#ffc87a', 0.5),
      '<ellipse cx="350" cy="1330" rx="150" ry="24" fill="#ffc87a" fill-opacity=".35"/>',
      person('halden', {
        ...home,
        stance: 'umbrella',
        // Its stick leaves his face alone.
        from: 62,
        at: [350, 1330],
        height: 760,
        light: 'night',
        mood: calm,
      }),
      drops(1440),
    ),
  ),
]);

const shade = (drawing: Drawing, colour: string): Drawing => regrade(drawing, () => colour);

/** A steamed-up pane, and behind it two who cannot both be there. */
const twoShadows = (): Drawing =>
  stack(
    flood(700, 860, '#2a2a58', '#3c3c70'),
    `<rect x="90" y="110" width="520" height="620" fill="#ffd690" stroke="#5a5a90" stroke-width="26"/>`,
    glow(350, 420, 420, '#fff0c0', 0.8),
    through(
      700,
      860,
      stack(
        `<g opacity=".75">${shade(closeUp('lira', { at: [230, 440], head: 210, look: { yaw: -84 }, eyes: 'ahead' }), '#a8583c')}</g>`,
        // He is there, and he is not.
        `<g opacity=".42">${shade(closeUp('varen', { at: [480, 380], head: 220, look: { yaw: 84 }, eyes: 'ahead' }), '#c8502c')}</g>`,
      ),
      fill => `<rect x="90" y="110" width="520" height="620" fill="${fill}"/>`,
    ),
    '<path d="M350 110v620M90 420h520" stroke="#5a5a90" stroke-width="18"/>',
    '<path d="M120 140q60 90 20 190M560 480q-40 90 10 190" fill="none" stroke="#ffffff" stroke-width="22" stroke-opacity=".35" stroke-linecap="round"/>',
    drops(860),
  );

const looksUp = strip(700, HIGH, () => [
  framed(
    { width: 700, height: 700, bottom: [40, 0] },
    stack(
      flood(700, 740, '#24245a', '#4a4a86'),
      drops(740),
      closeUp('halden', {
        ...home,
        at: [330, 430],
        head: 390,
        look: { yaw: -18, pitch: 24 },
        eyes: 'ahead',
        mood: { open: 0.85, smile: -0.1, brow: 0.3 },
        light: 'night',
      }),
      '<path d="M-30 250Q130 40 380 60Q620 60 740 240L740 -60H-30z" fill="#c8342f" stroke="#3a1430" stroke-width="9"/><path d="M380 60Q360 20 360 -20M130 130Q180 40 250 -20M620 130Q580 40 520 -20" fill="none" stroke="#ff9a88" stroke-width="9"/>',
    ),
  ),
  framed({ y: 750, width: 700, height: 860, top: [0, 0] }, twoShadows()),
]);

const pack = (pictures: Catalogue): Catalogue =>
  Object.fromEntries(Object.entries(pictures).map(([name, one]) => [`pack/chapter2/bg_1/${name}.png`, one]));

export const thrownOut: Catalogue = {
  ...pack({
    long11_1: cut(way, 0, 0, 750, 1514),
    long11_2: cut(way, 0, 1514, 750, 1486),
    long1: pushes,
    long2: onTheThreshold,
    mainbg: view(750, HIGH, () =>
      stack(nightSky(750, HIGH, '#3a3a78'), at(0, 900, houses(750, 724, '#2a2a5c', '#ffd88a', 7, 0.2))),
    ),
    rain: picture(750, HIGH, () => rain(750, HIGH, 170, 6, 80, 4)),
    star2: picture(740, 420, () => stars(740, 420, 26, 9, 4)),
    yun: picture(1000, 380, () => driftingCloud(1000, 380, '#5a5a98', '#2c2c60', 6)),
    hourse1: picture(750, 750, house),
    long3: comesOut,
    long4: underTheUmbrella,
    long5: looksUp,
  }),
  ...spoken('pack/chapter2/bg_1', {
    pop_01: { mood: 'shout', size: 60 },
    pop_02: { tail: 'up-left' },
    pop_03: { tail: 'up-right' },
    pop_04: { tail: 'up-left' },
    pop_05: { tail: 'left' },
    pop_06: { tail: 'left' },
    pop_07: { tail: 'right' },
    pop_08: { mood: 'shout', size: 78 },
    pop_09: { tail: 'left' },
    pop_10: { size: 50 },
  }),
};

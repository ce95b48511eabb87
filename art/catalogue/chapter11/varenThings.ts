/** What Varen leaves behind, and what is kept for him: receipts, a ball of glass, a small raincoat, a lamp. */

import { nameplate } from '#art/catalogue/chapter8/afterwards';
import { colours } from '#art/kit/colours';
import { flame, sparks } from '#art/kit/effects/lines';
import { write } from '#art/kit/interface/parts';
import { dice, glow } from '#art/kit/light';
import { modelled, thing } from '#art/kit/modelled';
import { rain } from '#art/kit/outdoors/sky';
import { shot, strip } from '#art/kit/panel';
import { halves, panorama } from '#art/kit/panorama';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { notice, phone } from '#art/kit/phone/phone';
import { messages } from '#art/kit/phone/sets';
import { place } from '#art/kit/places/place';
import { WIDE } from '#art/kit/places/planes';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { keptSlice } from '#art/kit/things/cake';
import { keyboard } from '#art/kit/things/computers';
import { steam } from '#art/kit/things/kitchen';
import { type Bought, receipts } from '#art/kit/things/receipts';
import { type Catalogue, type Drawing, patch, picture, through, view } from '#art/picture';
import { sixOClock } from '#game/hall/view/zhang_11/episode_5/vr/he/words';
import { ball, foot } from './aWholeDay';
import { thread } from './varenPrice';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter11/bg_5/vr/${name}.png`;
const PAPER = '#fffaf0';
const INK = '#3a3a5c';

const bought: Bought[] = [
  ['外套', '920', '5.7'],
  ['奶茶', '两杯', '5.7'],
  ['蛋糕', '一块', '6.1'],
  ['火锅', '两位', '6.20'],
  ['玻璃球', '120', '6.29'],
];

/** What he wrote in May for somebody who did not want to apply, and what he owed her then. */
const form = (): Drawing =>
  stack(
    at(
      390,
      360,
      stack(
        `<path d="M-250 -330H250V330H-250z" fill="${PAPER}" ${pen(7)}/><path d="M-250 -110H250M-250 110H250" ${pen(3, '#e0d4d0')}/>`,
        words('优点', -170, -250, 54, '#c8403a'),
        words('（只有两行，我加了三页。）', 40, -254, 27, '#8a8aa8'),
        words('1. 她忘了关灯。', -28, -150, 50, INK),
        words('2. 门开得低，可是她会扶。', 0, -60, 36, INK),
        words('3. 修好过一把没有人要的', -2, 20, 36, INK),
        words('键盘。', -150, 74, 36, INK),
        words('4. 骂人以前会先吸一口气。', 0, 160, 36, INK),
        words('5. 给影子让路。', -70, 240, 36, INK),
      ),
      1,
      -3,
    ),
    at(
      120,
      690,
      `<path d="M-110 -90L100 -110Q70 -70 96 -40Q60 -20 84 20Q40 16 30 60Q0 30 -30 70Q-50 30 -96 50z" fill="#e4603a" ${pen(7)}/><path d="M100 -110Q70 -70 96 -40Q60 -20 84 20Q40 16 30 60Q0 30 -30 70Q-50 30 -96 50l8 -20Q-44 10 -24 40Q0 4 22 30Q36 -8 64 -4Q44 -40 76 -54Q50 -80 78 -106z" fill="#3a2430"/><path d="M-70 -84L-60 20M-20 -92L-10 10M30 -98L30 -20" ${pen(5, '#b8402a')}/>`,
      1.1,
      8,
    ),
  );

const BALL = [375, 300] as const;

/** His city, and the spark that he has breathed into it. */
const glass = (cracks: Drawing = ''): Drawing => at(...BALL, ball(), 1.75) + cracks;

const shards = (far: number): Drawing => {
  const roll = dice(11);
  return Array.from({ length: 20 }, (_, i) => {
    const way = (i / 20) * 6.283 + roll() * 0.3;
    const away = far * (0.7 + roll() * 0.5);
    const [x, y] = [375 + Math.cos(way) * away, 300 + Math.sin(way) * away + far * 0.12];
    const size = 22 + roll() * 40;
    return `<path transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(roll() * 360).toFixed(0)})" d="M0 ${(-size).toFixed(0)}L${(size * 0.7).toFixed(0)} ${(size * 0.5).toFixed(0)}L${(-size * 0.5).toFixed(0)} ${(size * 0.7).toFixed(0)}z" fill="#e8f6ff" fill-opacity=".8" ${pen(5)}/>`;
  }).join('');
};

/** Somebody small held her by this sleeve. */
const handPrint = (): Drawing =>
  '<g fill="#5a3420" fill-opacity=".8"><path d="M-26 10Q-34 -22 -20 -30H22Q34 -20 26 14Q14 42 0 42Q-18 40 -26 10z"/><path d="M-22 -26Q-30 -60 -22 -68Q-12 -70 -10 -30z M-8 -30Q-10 -76 -1 -80Q9 -78 7 -30z M9 -30Q13 -72 22 -72Q30 -66 22 -26z M22 -18Q40 -46 46 -40Q50 -32 28 2z M-24 4Q-54 -14 -52 -4Q-50 10 -20 26z"/></g>';

const raincoat = (): Drawing =>
  stack(
    `<path d="M330 110H420V134H330z" fill="#8a6a58" ${pen(6)}/><path d="M375 130V176q0 26 26 26" fill="none" ${pen(12, '#b8b8c8')}/>`,
    `<path d="M250 330L110 640L196 690L290 500z" fill="#f5b92e" ${pen(8)}/><path d="M500 330L640 640L554 690L460 500z" fill="#f5b92e" ${pen(8)}/>`,
    `<path d="M300 260Q220 290 246 380L200 800H550L504 380Q530 290 450 260z" fill="#ffcf3f" ${pen(9)}/>`,
    `<path d="M296 270Q280 180 375 176Q470 180 454 270Q420 330 375 330Q330 330 296 270z" fill="#e8a828" ${pen(8)}/>`,
    `<path d="M375 330V796" ${pen(6, '#b87a1c')}/><path d="M196 690L110 640M554 690L640 640" ${pen(7, '#fff0b0')}/>`,
    [420, 530, 640, 740].map(y => `<circle cx="400" cy="${y}" r="14" fill="#fff0c0" ${pen(5)}/>`).join(''),
    `<path d="M240 700H330V770H240z M430 700H520V770H430z" fill="#f5b92e" ${pen(6)}/>`,
    at(560, 560, handPrint(), 1.05, -24),
  );

/** Behind a door without a name. */
const archive = (): Drawing => {
  const shelf = (y: number, seed: number): Drawing => {
    const roll = dice(seed);
    let x = 20;
    const files: Drawing[] = [];
    while (x < 560) {
      const wide = 42 + roll() * 26;
      files.push(
        `<path d="M${x.toFixed(0)} ${y - 190}h${wide.toFixed(0)}v190h-${wide.toFixed(0)}z" fill="${['#6a7a94', '#7f8aa0', '#5a6a88', '#8a8498'][Math.floor(roll() * 4)]}" ${pen(5)}/>`,
        at(
          x + wide / 2,
          y - 96,
          `<g transform="rotate(-90)"><path d="M-60 -16H60V16H-60z" fill="none" ${pen(4, '#d8483c')}/>${words('已销毁', 0, 10, 28, '#e8584a')}</g>`,
        ),
      );
      x += wide + 6;
    }
    return stack(...files, `<path d="M-10 ${y}H590v22H-10z" fill="#4a3a44" ${pen(5)}/>`);
  };
  return stack(
    flood(750, HIGH, '#39405c', '#20243c'),
    [330, 570, 810, 1050, 1290].map((y, i) => shelf(y, i + 3)).join(''),
    `<path d="M580 60H604V1360H580z" fill="#4a3a44" ${pen(5)}/>`,
    at(675, 560, raincoatOnHook(), 0.27),
    '<path d="M0 1360H750V1624H0z" fill="#2a2c44"/>',
    `<path d="M375 -10V120" ${pen(7, '#1c1c2c')}/><path d="M310 170Q320 120 375 116Q430 120 440 170z" fill="#3f7a5c" ${pen(7)}/>`,
    glow(375, 220, 520, '#ffdf9e', 0.6),
  );
};
const raincoatOnHook = (): Drawing => `<g transform="translate(-375 -400)">${raincoat()}</g>`;

/** Slept on. */
const tuft = (): Drawing =>
  surface(path('-70,40 -50,-30 -76,-104! -14,-56 -2,-150! 30,-62 84,-110! 60,-10 70,60'), dyed('#e8402c'), {
    depth: 16,
  });

/** The light has no upper end; from his sleeve a thread leads out of the picture, to her. */
const inHisLight = (his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(750, HIGH, '#20244c', '#3a3060'),
    `<path d="M120 -10H630L690 ${HIGH}H60z" fill="#ffe0a8" fill-opacity=".2"/><path d="M210 -10H540L590 ${HIGH}H160z" fill="#fff3d0" fill-opacity=".26"/>`,
    glow(375, 560, 460, '#ffcf8a', 0.65),
    `<g opacity=".82">${
      his.open ? at(556, 322, tuft(), 0.9, 44) : ''
    }${closeUp('varen', { wearing: 'modern', facing: 'left', mood: { open: 0, smile: 0.2, frown: -0.2, ...his }, look: { yaw: 16, tilt: 9 }, at: [390, 470], head: 400, light: 'lamp' })}</g>`,
    thread('M420 900Q300 780 190 830T-20 690'),
  );

/** One of some thousands; this one was dark for a long time. */
const lampWithName = (): Drawing =>
  stack(
    flood(750, HIGH, '#2a1c50', '#5a3468'),
    Array.from({ length: 30 }, (_, i) => {
      const [x, y] = [(i * 173) % 750, 40 + ((i * 257) % 1180)];
      return Math.hypot(x - 375, y - 470) < 300
        ? ''
        : `${glow(x, y, 60, '#ffb45a', 0.6)}<path d="M${x - 12} ${y - 16}h24v32h-24z" fill="#ffdf9e" ${pen(3)}/>`;
    }).join(''),
    glow(375, 430, 520, '#ffc46a', 0.85),
    `<path d="M375 -10V190" ${pen(9, '#3a2340')}/><path d="M290 230L320 180H430L460 230z" fill="#8a4a3c" ${pen(8)}/><path d="M290 230H460L440 560H310z" fill="#fff0c0" fill-opacity=".75" ${pen(9)}/><path d="M375 230V560M302 400H448" ${pen(6, '#8a4a3c')}/><path d="M296 560H454V604H296z" fill="#8a4a3c" ${pen(8)}/>`,
    at(375, 540, flame(210)),
    `<path d="M375 604Q390 640 372 668" fill="none" ${pen(5, '#f4e0c0')}/>`,
    at(
      372,
      750,
      stack(
        `<path d="M-130 -82H130V82H-130z" fill="${PAPER}" ${pen(7)}/><circle cx="0" cy="-62" r="9" fill="#8a4a3c"/>`,
        words('Lira留', 0, 34, 82, '#c8403a'),
      ),
      1,
      -4,
    ),
  );

/** She sits before the screen in which he stands; his lamp lights her room, too. */
const home = (): Drawing => {
  const city = stack(
    place('gameCity', { width: 670, height: 510, time: 'night', at: [1350, 900], zoom: 1.5 }),
    glow(352, 150, 230, '#ffcf7a', 0.95),
    `<path d="M352 -10V60" ${pen(5, '#3a2340')}/><path d="M322 60H382L372 150H332z" fill="#fff0c0" ${pen(5)}/>`,
    person('varen', {
      wearing: 'game',
      stance: 'greeting',
      facing: 'left',
      mood: { smile: 0.8, lean: 0 },
      at: [352, 490],
      height: 310,
      light: 'lamp',
    }),
  );
  const inTheDark = { rim: '#ffcf8a', air: '#3a2c8c', strength: 0.45 };
  return stack(
    flood(750, HIGH, '#2a2050', '#4a2c58'),
    `<path d="M-20 90H200V340H-20z" fill="#3a4a9c"/><path d="M-20 90H200V340H-20zM90 90V340" fill="none" ${pen(12, '#1c1640')}/>`,
    glow(390, 610, 660, '#ffb06a', 0.75),
    `<rect x="26" y="352" width="698" height="556" rx="18" fill="#1c1834" ${pen(7)}/>`,
    `<g transform="translate(40 370)">${through(670, 510, city, fill => `<rect width="670" height="510" fill="${fill}"/>`)}</g>`,
    `<path d="M320 908H430L450 1000H300z" fill="#14102a"/>`,
    surface(path('-20,986! 770,986! 770,1700! -20,1700!'), fabrics.wood, { depth: 12 }),
    glow(450, 1040, 420, '#ffcf8a', 0.6, 0.3),
    at(520, 1090, keyboard(), 3.6),
    closeUp('lira', {
      seen: 'back',
      at: [96, 872],
      head: 400,
      look: { yaw: 180, tilt: 6 },
      light: inTheDark,
    }),
  );
};

/** His fingers come out on the other side, and the ice has not moved. */
const throughTheGlass = (): Drawing =>
  stack(
    flood(700, 640, '#bfe0f4', '#f4e4c8'),
    `<path d="M-10 500H710V650H-10z" fill="#f8f0e0" ${pen(7)}/>`,
    glow(350, 250, 330, '#ffffff', 0.7),
    `<path d="M250 110H470L446 530H274z" fill="#ffffff" fill-opacity=".5" ${pen(8)}/><path d="M258 220H462L446 526H274z" fill="#8a3050" fill-opacity=".85"/>`,
    [
      [300, 236, 10],
      [380, 250, -14],
      [340, 320, 22],
    ]
      .map(([x, y, turn]) =>
        at(
          x ?? 0,
          y ?? 0,
          `<path d="M-34 -34H34V34H-34z" fill="#ffffff" fill-opacity=".6" ${pen(5, '#ffffff')}/>`,
          1,
          turn,
        ),
      )
      .join(''),
    `<g opacity=".55">${closeHand('varen', { wearing: 'modern', hold: 'grip', wrist: [560, 400], angle: -168, long: 250 })}</g>`,
  );

/** Ten minutes back. */
const turnedBack = (): Drawing =>
  stack(
    flood(700, 640, '#5a3a60', '#8a5464'),
    glow(330, 250, 420, '#ffcf8a', 0.7),
    modelled(
      stack(
        `<path d="M-10 510H710V650H-10z" fill="#a8705a" ${pen(7)}/>`,
        `<path d="M170 480L130 540M490 480L530 540" ${pen(24, '#c8403a')}/><circle cx="190" cy="120" r="58" fill="#ffcf7a" ${pen(8)}/><circle cx="470" cy="120" r="58" fill="#ffcf7a" ${pen(8)}/>`,
        `<circle cx="330" cy="310" r="212" fill="#e4604a" ${pen(10)}/><circle cx="330" cy="310" r="168" fill="#fffaf0" ${pen(7)}/>`,
        Array.from(
          { length: 12 },
          (_, i) =>
            `<path d="M0 -156V-134" transform="translate(330 310) rotate(${i * 30})" ${pen(i % 3 ? 6 : 11, '#5a4468')}/>`,
        ).join(''),
        // Twenty to twelve.
        `<path d="M0 16V-92" transform="translate(330 310) rotate(350)" ${pen(15, '#2a2040')}/><path d="M0 22V-132" transform="translate(330 310) rotate(240)" ${pen(10, '#2a2040')}/><circle cx="330" cy="310" r="14" fill="#c8403a"/>`,
      ),
      0.75,
    ),
    closeHand('lira', { hold: 'pinch', wrist: [640, 400], angle: -158, long: 170 }),
  );

/** Seven people live here. */
const eightBowls = (): Drawing => {
  const served = (x: number, y: number, size: number): Drawing =>
    at(
      x,
      y,
      stack(
        `<ellipse cx="0" cy="34" rx="66" ry="14" fill="#6a4030" fill-opacity=".35"/><path d="M-62 -10Q-54 40 0 42Q54 40 62 -10z" fill="#fffaf2" ${pen(6)}/><path d="M-50 14Q0 34 50 14" fill="none" ${pen(6, '#5f8fc8')}/><ellipse cx="0" cy="-10" rx="62" ry="19" fill="#f8ecd8" ${pen(6)}/>`,
        [-30, -4, 24]
          .map(
            dx =>
              `<path d="M${dx - 18} -10Q${dx} -38 ${dx + 20} -10Q${dx} 0 ${dx - 18} -10z" fill="#fffdf4" ${pen(4)}/>`,
          )
          .join(''),
      ),
      size,
    );
  return modelled(
    stack(
      flood(700, 600, '#f0d4b4', '#d8a888'),
      `<path d="M60 210H640L760 620H-60z" fill="#b87a54" ${pen(8)}/>`,
      [130, 270, 410].map(x => served(x + 20, 270, 0.86)).join(''),
      [70, 240, 410, 580].map(x => served(x + 16, 440, 1.05)).join(''),
      // The one beside the door.
      glow(590, 200, 170, '#fff6d8', 0.9),
      at(590, 250, steam(120, 150, 0.85)),
      served(590, 262, 0.9),
    ),
    0.75,
  );
};

/** Chengdu in May. */
const wetTown = (): Drawing =>
  stack(
    place('chengdu', { width: WIDE, height: HIGH, time: 'day' }),
    dim(WIDE, HIGH, 0.42, '#4a5a7c'),
    rain(WIDE, HIGH, 420, 5, 90, 4),
  );

/** Only his back, the last slice, and her hand with the note that the rain got at. */
const apprentice = (): Drawing =>
  stack(
    flood(750, 1000, '#ffe2b0', '#d87a60'),
    distant(
      stack(
        '<path d="M-20 236H770V262H-20z M-20 520H770V546H-20z" fill="#9a5440"/>',
        [30, 156, 610, 726].map(x => `<ellipse cx="${x}" cy="200" rx="62" ry="40" fill="#cc7a3a"/>`).join(''),
        [560, 640, 720].map(x => `<path d="M${x - 30} 436h60v84h-60z" fill="#fff2dc"/>`).join(''),
        '<path d="M560 -20H640L660 90H540z" fill="#c8443c"/><ellipse cx="600" cy="96" rx="50" ry="14" fill="#fffbe8"/>',
      ),
      5,
    ),
    glow(600, 110, 420, '#fff6d8', 0.9),
    closeHand('varen', {
      wearing: 'apprentice',
      hold: 'cup',
      wrist: [132, 690],
      angle: -104,
      arm: 76,
      long: 190,
      light: 'lamp',
    }),
    at(
      98,
      546,
      `<circle r="118" fill="#fffdf6" ${pen(4, '#8a4a5a')}/><circle r="80" fill="#f2e2dc"/><path d="M-82 -36Q-64 -88 -10 -104" fill="none" ${pen(9, '#ffffff')}/>`,
    ),
    closeHand('varen', {
      wearing: 'apprentice',
      hold: 'cup',
      wrist: [132, 690],
      angle: -104,
      arm: 76,
      long: 190,
      light: 'lamp',
      part: 'thumb',
    }),
    closeUp('varen', {
      wearing: 'apprentice',
      seen: 'back',
      at: [450, 300],
      head: 350,
      look: { yaw: 180, tilt: -7 },
      light: { rim: '#fff0c0', air: '#ff9a5a', strength: 0.25 },
    }),
    surface(path('-20,850! 770,800! 770,1700! -20,1700!'), fabrics.wood, { depth: 12 }),
    '<path d="M-20 836L770 786V834L-20 888Z" fill="#ffe0b0"/><path d="M-20 888L770 834V850L-20 906Z" fill="#6a2c34" fill-opacity=".4"/>',
    // the case below is empty, and she drips
    '<path d="M70 960L700 916V1400L70 1430Z" fill="#ffe9c8" fill-opacity=".16" stroke="#ffe0b0" stroke-width="6"/><path d="M70 1180L700 1150" stroke="#ffe0b0" stroke-width="6" stroke-opacity=".6"/>',
    // what was sold today
    [0, 1, 2, 3]
      .map(i =>
        at(
          150 + i * 152,
          1392 - i * 8,
          stack(
            '<ellipse rx="62" ry="13" fill="#3a1428" fill-opacity=".35"/><ellipse cy="-5" rx="58" ry="12" fill="#fff6ea"/><ellipse cy="-6" rx="42" ry="7" fill="#f0dccc"/>',
            `<path d="M-34 -66H34V-18H-34z" fill="#fffaf0" stroke="#8a4a5a" stroke-width="3"/>${words('卖完', 0, -32, 28, '#8a5a64')}`,
          ),
          1,
          -3,
        ),
      )
      .join(''),
    [
      [318, 856, 13],
      [352, 842, 8],
      [384, 850, 10],
      [60, 876, 11],
    ]
      .map(
        ([x = 0, y = 0, r = 0]) =>
          `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.42}" fill="#cfe8f4" stroke="#8a6a70" stroke-width="2"/><circle cx="${x - r * 0.3}" cy="${y - 1}" r="2" fill="#ffffff"/>`,
      )
      .join(''),
    at(566, 822, keptSlice(), 1.16),
    at(
      236,
      830,
      `<path d="M-74 -36L70 -44Q84 -4 76 38L-70 44Q-82 4 -74 -36z" fill="#9ec8a0" ${pen(4, '#3a5a54')}/><circle r="22" fill="#d8ecd0"/><path d="M-56 -20L-52 26M56 -26L60 22" ${pen(4, '#5a8a78')}/>`,
      1,
      -34,
    ),
    closeHand('lira', { hold: 'pinch', wrist: [120, 936], angle: -44, long: 200, light: 'lamp' }),
  );

/** Nobody wrote on it what lies behind it. */
const leaf = (): Drawing =>
  `<path d="M6 6H694V1474H6z" fill="#c8986a" ${pen(9)}/><path d="M90 120H610V640H90z M90 740H610V1380H90z" fill="#b8845a" ${pen(7)}/><path d="M120 150H580V180H120z M120 770H580V800H120z" fill="#dcb088"/><circle cx="620" cy="720" r="26" fill="#ffe08a" ${pen(7)}/>`;

const wall = (): Drawing =>
  stack(
    `<path d="M0 0H750V1638H688V162H65V1638H0z" fill="#e8ece0"/><path d="M0 900H65V1638H0z M688 900H750V1638H688z" fill="#8fc0b4"/><path d="M0 890H65v14H0z M688 890H750v14H688z" fill="#5f9a8c"/>`,
    `<path d="M38 1638V136H712V1638H688V162H65V1638z" fill="#a87850" ${pen(6)}/>`,
  );

/** The paper cup that Halden has given her. */
const squashed = (): Drawing =>
  stack(
    glow(350, 230, 230, '#ffe6b0', 0.5),
    surface(path('226,80! 438,80! 392,190 380,250 410,392! 272,392! 300,250 284,190'), dyed('#fff8ee'), {
      depth: 18,
      more: `<path d="M236 118Q330 150 432 112L424 146Q330 180 250 150z" fill="#6fae91"/><path d="M284 176L322 206M402 168L350 204M290 378L334 326L392 380" fill="none" ${pen(6, '#b8a4a0')}/>`,
    }),
    `<path d="M214 84Q246 34 318 58Q376 28 450 76Q430 122 348 106Q262 134 214 84z" fill="#fffaf2" ${pen(4)}/><path d="M238 84Q258 56 318 76Q372 50 426 78Q404 100 346 88Q276 110 238 84z" fill="#d8c4b8"/>`,
    `<path d="M500 110q-20 34 0 46q20 -12 0 -46zM206 130q-16 28 0 38q16 -10 0 -38zM236 300q-14 24 0 32q14 -8 0 -32z" fill="#a8dcff" ${pen(4)}/>`,
    closeHand('lira', { hold: 'fist', wrist: [456, 290], angle: 192, arm: 24, long: 270, light: 'lamp' }),
  );

export const things: Catalogue = {
  [file('receipts')]: thing(750, 740, () => receipts(bought)),
  [file('form')]: picture(750, 800, form),
  'pack/chapter11/bg_6/wu_1.png': picture(750, 640, () => glass()),
  'pack/chapter11/bg_6/wu_2.png': picture(750, 640, () =>
    glass(
      `<path d="M375 300L300 190L320 90M375 300L500 240L590 250M375 300L430 420L400 520M375 300L250 360L170 340M300 190L220 170M430 420L520 450" fill="none" ${pen(9, '#ffffff')}/>`,
    ),
  ),
  'pack/chapter11/bg_6/wu_3.png': picture(750, 640, () =>
    stack(at(...BALL, foot(), 1.75), at(375, 380, flame(170)), shards(190)),
  ),
  'pack/chapter11/bg_6/wu_4.png': picture(750, 640, () =>
    stack(
      at(...BALL, foot(), 1.75),
      at(375, 290, sparks(120, '#ffcf7a', 18)),
      at(375, 330, flame(80)),
      shards(300),
    ),
  ),
  [file('bowls')]: strip(700, 600, () => [shot(0, 600, eightBowls())]),
  [file('cup')]: strip(700, 640, () => [shot(0, 640, throughTheGlass())]),
  [file('clock')]: strip(700, 640, () => [shot(0, 640, turnedBack())]),
  [file('raincoat')]: thing(750, 860, raincoat),
  // Hers, fourteen years later.
  [file('squashed')]: picture(700, 640, squashed),
  [file('palm')]: picture(350, 700, () =>
    closeHand('lira', { hold: 'cover', wrist: [214, 300], angle: -112, arm: 64, long: 190, light: 'lamp' }),
  ),
  'pack/chapter11/bg_5/screen22.png': view(750, HIGH, archive),
  [file('asleep')]: view(750, HIGH, () => inHisLight()),
  // Later he is awake, and his hair shows on which side he has slept.
  [file('awake')]: patch(
    picture(750, HIGH, () => inHisLight({ open: 0.72, smile: 0.4, lean: 0, brow: 0.3 })),
    220,
    200,
    460,
    560,
  ),
  [file('smiling')]: patch(
    picture(750, HIGH, () => inHisLight({ open: 0.6, smile: 1, lean: 0, brow: 0.4, blush: 0.5 })),
    220,
    200,
    460,
    560,
  ),
  // It fits exactly on the two strips of glue that she has left in chapter 8.
  [file('nameplate')]: picture(530, 180, () => at(265, 90, nameplate('Lira'), 1, -4)),
  [file('apprentice')]: view(750, HIGH, apprentice),
  ...panorama('pack/chapter11/bg_5/vr/street', 'shoppingStreet', 'night'),
  ...halves('pack/chapter11/bg_5/vr/wet', wetTown),
  [file('wujian1')]: view(750, HIGH, lampWithName),
  'pack/chapter11/bg_5/mainbg2.png': view(750, HIGH, home),
  [file('door1')]: thing(700, 1480, leaf),
  [file('door2')]: thing(750, 1638, wall),
  [file('door3')]: picture(67, 1473, () => `<path d="M5 0H29V1473H5z" fill="#a87850"/>`),
  // A message comes, in the middle of the day.
  [file('wujian_1')]: picture(750, HIGH, () =>
    at(
      57.4,
      184,
      phone(
        '',
        stack(
          write('12:10', 286, 430, { size: 130, fill: colours.paper }),
          write('星期三', 286, 530, { size: 38, fill: colours.sand }),
        ),
      ).draw(),
      1.0262,
    ),
  ),
  [file('wujian_2')]: picture(
    750,
    HIGH,
    () =>
      '<path d="M430 216H600L300 1410H150z M640 216H664L400 1410H350z" fill="#ffffff" fill-opacity=".06"/>',
  ),
  [file('wujian_3')]: notice('teoric', 'Teoric', '明天六点。'),
  ...messages(sixOClock, 'teoric'),
};

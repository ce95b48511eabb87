/** The comic of episode 1: four people want to stand in the middle, and one of them stands at the edge. */
import { focusLines, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { cloud, sky } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { framed, shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { type Couple, varied } from '#art/kit/people/stances/couples';
import { type Both, together } from '#art/kit/people/together';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter11/bg_1/${name}.png`;
/** Nobody knows him yet. */
const masked = { wearing: 'unknown' } as const;

/** The steps from below, as wide at the top as `top`, and lower down wider than the picture. */
export const flight = (width: number, from: number, to: number, top: number, count = 13): Drawing => {
  const middle = width / 2;
  const edge = (t: number): number => top / 2 + t ** 1.25 * (width * 0.62 - top / 2);
  return Array.from({ length: count }, (_, i) => {
    const [upper, lower] = [(i / count) ** 1.5, ((i + 1) / count) ** 1.5];
    const [y, next] = [from + upper * (to - from), from + lower * (to - from)];
    const tread = y + (next - y) * 0.42;
    const [a, b, c] = [edge(upper), edge(upper + (lower - upper) * 0.42), edge(lower)];
    return `<path d="M${middle - a} ${y}H${middle + a}L${middle + b} ${tread}H${middle - b}z" fill="#fff6e6"/><path d="M${middle - b} ${tread}H${middle + b}L${middle + c} ${next}H${middle - c}z" fill="#d8c8b4"/><path d="M${middle - b} ${tread}H${middle + b}" ${pen(4, '#a4988a')}/>`;
  }).join('');
};

/** From below: four backs at the edge, and somebody with a telephone. */
const hill = (): Drawing =>
  stack(
    `<path d="M-10 900Q120 640 300 626H450Q630 640 760 900V${HIGH + 10}H-10z" fill="#6fb478"/>`,
    `<path d="M-10 1160Q160 900 280 640H470Q590 900 760 1160V${HIGH + 10}H-10z" fill="#5fa36c"/>`,
    [
      [70, 1010, 1.15],
      [680, 1000, 1.2],
      [150, 790, 0.7],
      [604, 780, 0.72],
    ]
      .map(([x, y, size], i) => at(x, y, streetTree('#5fa870', i + 3, 360), size))
      .join(''),
    person('teoric', { ...masked, stance: 'pointing', facing: 'right', at: [246, 668], metre: 116 }),
    flight(750, 630, HIGH + 10, 250),
    person('toothpickMan', { stance: 'greeting', from: 176, at: [372, 668], metre: 116 }),
    person('bigFan', { stance: 'standing', from: 184, at: [330, 672], metre: 116 }),
    person('sunglassesMan', { stance: 'standing', from: 178, at: [416, 672], metre: 116 }),
    person('lira', { stance: 'waving', from: 180, at: [470, 676], metre: 116 }),
  );

const CLOUDS = 1492;
/** It ends as it begins, so that it can stand behind itself. */
const clouds = (): Drawing =>
  [
    [80, 330, 330],
    [560, 190, 260],
    [900, 430, 380],
    [1270, 250, 200],
  ]
    .map(([x, y, size], i) => at(x, y, cloud(size, '#ffffff', '#dbeaf8', i + 6)))
    .join('');

/** What he sees on the telephone, and his back. */
const telephone = (): Drawing =>
  stack(
    flood(700, 960, '#9fd0f0', '#ffe6c0'),
    glow(350, 420, 520, '#fff6dc', 0.8),
    shoulder('teoric', { ...masked, at: [330, 770], head: 420, soft: 0 }),
    closeHand('teoric', { ...masked, hold: 'grip', wrist: [56, 520], angle: -76, long: 260 }),
    `<rect x="44" y="-26" width="668" height="430" rx="44" fill="#2a2440" ${pen(8)}/>`,
    `<g transform="translate(77 7)">${framed(
      { width: 600, height: 364 },
      stack(
        flood(600, 364, '#8fc8ee', '#e8f6ff'),
        `<path d="M0 260Q300 220 600 250V364H0z" fill="#7fb884"/>`,
        closeUp('lira', {
          mood: 'smile',
          look: { yaw: -8, tilt: 5 },
          at: [430, 190],
          head: 230,
          bottom: 364,
        }),
      ),
    )}</g>`,
  );

/** They come up into the picture all at once. */
const threeFriends = (): Drawing =>
  stack(
    closeUp('sunglassesMan', {
      mood: 'angry',
      look: { yaw: -16, tilt: 8 },
      at: [300, 170],
      head: 240,
      bottom: 345,
    }),
    closeUp('bigFan', { mood: 'angry', look: { yaw: 20, tilt: -8 }, at: [90, 200], head: 250, bottom: 345 }),
    closeUp('toothpickMan', {
      mood: 'joking',
      look: { yaw: 6, tilt: -4 },
      at: [196, 250],
      head: 220,
      bottom: 345,
    }),
  );

const elbow = (): Drawing =>
  stack(
    flood(700, 400, '#ffd27a', '#ff9a5a', 20),
    focusLines(700, 400, [420, 200], '#ffffff', 0.6),
    closeUp('sunglassesMan', {
      mood: 'surprised',
      look: { yaw: -30, tilt: 14 },
      at: [540, 210],
      head: 320,
      bottom: 400,
    }),
  );

const quarrel = (): Drawing =>
  stack(
    flood(700, 640, '#8fc8ee', '#ffe0b0', 10),
    focusLines(700, 640, [350, 400], '#ffffff', 0.7),
    closeUp('bigFan', {
      mood: 'angry',
      look: { yaw: -34 },
      eyes: 'ahead',
      at: [170, 440],
      head: 350,
      bottom: 640,
    }),
    closeUp('sunglassesMan', {
      mood: 'angry',
      look: { yaw: 34 },
      eyes: 'ahead',
      at: [530, 450],
      head: 350,
      bottom: 640,
    }),
  );

/** The last step from the side: the top of the hill at the left, and then nothing. */
const brink = (x: number, y: number, step: number, count = 7): Drawing => {
  const stairs = Array.from({ length: count }, () => `v${step}h${step * 1.6}`).join('');
  const side = (away: number): string => `M-10 ${y + away}H${x - away}${stairs}`;
  return `<path d="${side(0)}V2000H-10z" fill="#fff6e6"/><path d="${side(step * 0.16)}" fill="none" ${pen(5, '#dccbb6')}/><path d="${side(0)}" fill="none" ${pen(7, '#8a7f78')}/>`;
};

/** What the wind has of it: the crowns of the trees are far below. */
const height = (width: number, high: number, trees: number): Drawing =>
  stack(
    sky(width, high, 'day'),
    at(10, high * 0.14, cloud(220, '#ffffff', '#dbeaf8', 4)),
    at(width * 0.62, high * 0.06, cloud(200, '#ffffff', '#dbeaf8', 7)),
    [0.5, 0.72, 0.95]
      .map((x, i) => at(width * x, trees + 420 - (i % 2) * 50, streetTree('#6fb47c', i + 3, 420)))
      .join(''),
  );

const couple = (stance: Couple, ask: Omit<Both, 'who'>): Drawing =>
  together(stance, { who: ['teoric', 'lira'], ...ask });

/** One foot is still on the hill, and the other one looks for a step. */
export const tipsOver = varied('pulling', {
  joined: undefined,
  order: 'hers',
  hers: {
    at: '0,0,0',
    feels: 'surprised',
    cloth: { wind: 1 },
    act: {
      hips: '-0.5,4,0',
      lean: [-16, -24, -30],
      turn: [0, 0],
      look: [-30, 6, 0],
      right: ['1.9,6.3,-1.2', 'open', '0,-1,-1'],
      left: ['-2.6,6.6,1.4', 'open', '-0.8,0.2,1'],
      feet: [
        ['0.5,0.4,-0.2', '1,0.35,0'],
        ['-1.6,-0.2,0.3', '0.5,0.8,0', '1,0.2,0'],
      ],
    },
  },
});

/** He has swung her round him: she is where he was, and he is where she was. */
const changePlaces = varied('tooLate', {
  from: 84,
  his: {
    cloth: { wind: 0.6 },
    mood: { open: 0.85, smile: 0.2, frown: -0.4, brow: 0.3 },
    act: {
      hips: '-0.6,2.6,0',
      lean: [-46, -52, -48],
      turn: [0, 0],
      look: [14, 22, 0],
      right: ['-3,4.4,-1.4', 'open', '-0.4,-0.4,-1'],
      left: ['2.2,5.3,0.3', 'open', '0,-1,0.5'],
      feet: [
        ['2.8,3,-0.3', '0.8,0.9,0', '0.4,1,0'],
        ['2.2,1.3,0.3', '1,0.6,0', '0.8,1,0'],
      ],
    },
  },
  hers: {
    at: '4.7,2.5,0',
    heading: 180,
    feels: 'surprised',
    cloth: { wind: 0 },
    act: {
      hips: '-0.3,3.4,0',
      lean: [26, 34, 38],
      look: [-14, 12, 0],
      right: ['-0.8,6.9,-1.6', 'open', '-0.8,0.2,-1'],
      left: ['2.8,4.4,0.4', 'open', '0,-1,0.6'],
      feet: [
        ['-2.2,1.4,-0.2', '0.2,-1,0'],
        ['-0.3,0.7,0.3', '0.9,-0.5,0', '1,0.2,0'],
      ],
    },
  },
});

const heel = (): Drawing =>
  stack(
    height(700, 440, 190),
    streaks(700, 440, '#ffffff', 24, 3),
    brink(330, 262, 210),
    couple(tipsOver, { at: [260, 262], height: 1500 }),
    at(570, 90, soundWord('踩空', 100, { tilt: 10 })),
  );

/** She tips backwards, and below her there is nothing. */
const tipping = (): Drawing =>
  stack(
    height(700, 570, 330),
    streaks(700, 570, '#ffffff', 40, 9),
    brink(316, 500, 60),
    couple(tipsOver, { at: [286, 500], height: 470 }),
  );

const cap = (): Drawing =>
  `<path d="M-70 10Q-60 -70 10 -70Q70 -66 74 10z" fill="#34466a" ${pen(7)}/><path d="M-76 6Q-150 10 -160 36Q-100 40 -60 26z" fill="#22304c" ${pen(6)}/>`;
const mask = (): Drawing => `<path d="M-60 -30Q0 -50 60 -30L50 30Q0 50 -50 30z" fill="#e6eef4" ${pen(6)}/>`;

const changed = (): Drawing =>
  stack(
    height(750, 900, 560),
    glow(420, 330, 330, '#fff6dc', 0.9),
    focusLines(750, 900, [400, 350], '#ffffff', 0.7),
    brink(300, 580, 100),
    [0, 26, 58]
      .map(
        (r, i) =>
          `<path d="M${700 - r} ${300 - r * 0.3}C${640 - r} ${60 + r} ${360 + r} ${-10 + r} ${210 + r} ${120 + r}" fill="none" stroke="#ffffff" stroke-width="${9 - i * 3}" stroke-linecap="round" stroke-opacity=".9"/>`,
      )
      .join(''),
    at(640, 190, cap(), 0.66, 24),
    at(520, 130, mask(), 0.6, -20),
    couple(changePlaces, { wearing: ['private'], at: [478, 800], height: 575 }),
  );

const down = (width: number, height: number): Drawing =>
  stack(flood(width, height, '#ffe6c0', '#c8a890'), flight(width, -40, height + 20, width * 0.7, 9));

export const steps: Catalogue = {
  [file('tiao_19')]: view(750, HIGH, () => stack(sky(750, HIGH, 'day'), glow(560, 260, 560, '#fff3c0', 0.8))),
  [file('tiao_20')]: picture(750, HIGH, hill),
  [file('tiao_22')]: picture(CLOUDS, 560, clouds),

  // He takes the picture, and everybody else takes the middle.
  [file('tiao_1')]: strip(712, 960, () => [
    framed({ width: 700, height: 960, bottom: [0, -40] }, telephone()),
  ]),
  [file('tiao_2')]: picture(586, 345, threeFriends),
  [file('pop03')]: picture(230, 190, () => at(115, 95, soundWord('挤', 120, { tilt: 8 }))),
  [file('tiao_4')]: picture(700, 400, () => framed({ width: 700, height: 400 }, elbow())),
  [file('tiao_3')]: picture(500, 383, () =>
    closeHand('bigFan', { hold: 'open', wrist: [250, 210], angle: 4, long: 200 }),
  ),
  [file('tiao_5')]: picture(700, 640, () => framed({ width: 700, height: 640 }, quarrel())),
  [file('tiao_8')]: picture(1050, 560, () =>
    framed(
      { width: 1050, height: 560 },
      stack(flood(1050, 560, '#ff9a5a', '#ffd86a', 20), streaks(1050, 560, '#ffffff', 90, 12)),
    ),
  ),
  [file('tiao_6')]: picture(440, 510, () =>
    person('bigFan', { stance: 'stumbling', facing: 'right', mood: 'surprised', at: [170, 500], metre: 270 }),
  ),
  [file('tiao_7')]: picture(498, 680, () =>
    stack(
      person('sunglassesMan', {
        stance: 'stumbling',
        facing: 'left',
        mood: 'surprised',
        at: [300, 660],
        metre: 300,
      }),
      at(120, 110, soundWord('砰！', 110)),
    ),
  ),

  // One step too few.
  [file('tiao_9')]: strip(700, 1030, () => [
    shot(0, 410, heel(), { bottom: [0, 30] }),
    shot(440, 570, tipping(), { top: [0, 30] }),
  ]),
  [file('tiao_12')]: picture(712, 402, () =>
    framed(
      { width: 712, height: 402 },
      stack(flood(712, 402, '#8fc8ee', '#ffe0b0', 20), streaks(712, 402, '#ffffff', 80, 5)),
    ),
  ),
  [file('tiao_11')]: picture(580, 392, () =>
    person('lira', {
      stance: 'falling',
      facing: 'left',
      mood: 'surprised',
      reach: [{ to: [60, 130], hold: 'open' }],
      at: [290, 470],
      metre: 260,
    }),
  ),
  [file('tiao_10')]: picture(420, 590, () =>
    person('teoric', { ...masked, stance: 'running', facing: 'right', at: [180, 560], metre: 290 }),
  ),
  [file('tiao_13')]: picture(700, 590, () =>
    framed(
      { width: 700, height: 590 },
      stack(
        flood(700, 590, '#34508c', '#8fc8ee', 20),
        focusLines(700, 590, [350, 300], '#dff6ff', 0.9),
        closeUp('teoric', {
          ...masked,
          mood: { open: 1.2, brow: 0.4, frown: 0.4 },
          look: { yaw: -10 },
          eyes: 'ahead',
          at: [350, 330],
          head: 720,
        }),
      ),
    ),
  ),
  [file('tiao_14')]: picture(750, 530, () =>
    framed(
      { width: 746, height: 520, top: [0, 40] },
      stack(
        flood(750, 530, '#ffd86a', '#ff8a5a', 20),
        focusLines(750, 530, [400, 260], '#ffffff', 0.8),
        at(
          375,
          270,
          at(
            -330,
            -250,
            couple(varied('wrist', { joined: ['shake', 'his.left', 'hers.left'] }), {
              wearing: ['unknown'],
              facing: 'right',
              at: [-440, 2040],
              height: 2900,
            }),
          ),
          1,
          22,
        ),
      ),
      at(600, 110, soundWord('抓！', 120, { tilt: 10 })),
    ),
  ),

  // He has changed places with her.
  [file('tiao_21')]: picture(750, 900, () =>
    framed({ width: 750, height: 900, bottom: [0, -40] }, changed()),
  ),
  [file('tiao_15')]: picture(700, 640, () =>
    framed(
      { width: 700, height: 640, bottom: [0, -40] },
      stack(
        sky(700, 640, 'day'),
        focusLines(700, 640, [350, 330], '#ffffff', 0.9),
        closeUp('lira', {
          mood: { open: 1.15, brow: 0.6, frown: -0.9, gape: 1, smile: -0.6 },
          look: { yaw: -14, pitch: -22, tilt: 6 },
          eyes: 'ahead',
          at: [338, 236],
          head: 580,
          bottom: 660,
        }),
      ),
    ),
  ),
  [file('tiao_17')]: picture(750, 1190, () => framed({ width: 750, height: 1190 }, down(750, 1190))),
  [file('tiao_16')]: picture(750, 1112, () =>
    stack(
      streaks(750, 1112, '#ffffff', 50, 3),
      at(
        375,
        640,
        person('teoric', {
          wearing: 'private',
          stance: 'falling',
          above: 40,
          lens: 0.07,
          mood: { open: 0, squint: 0.6, frown: 0.5, smile: -0.4 },
          at: [30, 310],
          metre: 450,
        }),
        1,
        34,
      ),
      at(600, 230, cap(), 1, 24),
      at(130, 300, mask(), 1, -20),
    ),
  ),
  [file('pop06')]: picture(560, 260, () => at(280, 130, soundWord('咚！咚！咚！', 110, { tilt: -4 }))),
  // The first step that doesn't move any more.
  [file('tiao_18')]: picture(626, 600, () =>
    framed(
      { width: 626, height: 600 },
      stack(
        flood(626, 600, '#fff0dc', '#d8c8b4'),
        [70, 190, 350].map((y, i) => `<path d="M0 ${y}H626v${26 + i * 12}H0z" fill="#d0bfa8"/>`).join(''),
        at(
          380,
          350,
          closeUp('teoric', {
            wearing: 'private',
            mood: { open: 0.3, squint: 0.5, brow: 0.3, frown: 0.3, smile: -0.2 },
            look: { yaw: -16, pitch: -4, tilt: -8 },
            reach: [{ to: [-230, -110], hold: 'relaxed' }],
            at: [0, 0],
            head: 330,
          }),
          1,
          -74,
        ),
      ),
    ),
  ),
};

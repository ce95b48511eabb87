/** The comic of episode 1: four people want to stand in the middle, and one of them stands at the edge. */
import { focusLines, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { cloud, sky } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { framed, shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter11/bg_1/${name}.png`;
/** Nobody knows him yet. */
const masked = { wearing: 'unknown' } as const;

/** The steps from below, as wide at the top as `top`, and lower down wider than the picture. */
const flight = (width: number, from: number, to: number, top: number, count = 13): Drawing => {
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

/** She tips backwards, and below her there is nothing. */
const tipping = (): Drawing =>
  stack(
    sky(700, 560, 'day'),
    at(20, 200, cloud(240, '#ffffff', '#dbeaf8', 4)),
    at(470, 130, cloud(200, '#ffffff', '#dbeaf8', 7)),
    streaks(700, 560, '#ffffff', 40, 9),
    `<path d="M-10 500H330V570H-10z" fill="#fff6e6" ${pen(7, '#8a7f78')}/>`,
    at(300, 506, person('lira', { stance: 'catching', mood: 'surprised', at: [0, 0], metre: 270 }), 1, 26),
  );

const heel = (): Drawing =>
  stack(
    flood(700, 420, '#f2e8da', '#d8c8b4'),
    `<path d="M-10 300H420V430H-10z" fill="#fff6e6" ${pen(7, '#8a7f78')}/><path d="M420 300L470 430" ${pen(7, '#8a7f78')}/><path d="M-10 360H420" stroke="#d8c8b4" stroke-width="7"/>`,
    person('lira', { stance: 'standing', facing: 'left', seen: 'side', at: [400, 300], metre: 1500 }),
    at(570, 110, soundWord('踩空', 100, { tilt: 10 })),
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
    shot(0, 560, tipping(), { bottom: [0, 30] }),
    shot(610, 400, heel(), { top: [0, 30] }),
  ]),
  [file('tiao_12')]: picture(712, 402, () =>
    framed(
      { width: 712, height: 402 },
      stack(flood(712, 402, '#8fc8ee', '#ffe0b0', 20), streaks(712, 402, '#ffffff', 80, 5)),
    ),
  ),
  [file('tiao_11')]: picture(580, 392, () =>
    person('lira', { stance: 'falling', facing: 'right', mood: 'surprised', at: [290, 470], metre: 260 }),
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
        closeHand('lira', { hold: 'relaxed', wrist: [530, 330], angle: 190, long: 210 }),
        closeHand('teoric', { ...masked, hold: 'take', wrist: [300, 200], angle: 24, long: 250 }),
      ),
      at(600, 110, soundWord('抓！', 120, { tilt: 10 })),
    ),
  ),

  // He has changed places with her.
  [file('tiao_15')]: picture(700, 880, () =>
    framed(
      { width: 700, height: 880, bottom: [0, -40] },
      stack(
        sky(700, 880, 'day'),
        focusLines(700, 880, [360, 500], '#ffffff', 0.9),
        closeUp('lira', {
          mood: { open: 1.15, brow: 0.6, frown: -0.5, gape: 0.9, smile: -0.4 },
          look: { yaw: 8, pitch: -12 },
          eyes: 'ahead',
          at: [350, 520],
          head: 520,
          bottom: 900,
        }),
        closeHand('lira', { hold: 'reach', wrist: [560, 790], angle: -60, long: 240 }),
      ),
    ),
  ),
  [file('tiao_17')]: picture(750, 1190, () => framed({ width: 750, height: 1190 }, down(750, 1190))),
  [file('tiao_16')]: picture(750, 1112, () =>
    stack(
      streaks(750, 1112, '#ffffff', 50, 3),
      person('teoric', {
        wearing: 'private',
        stance: 'thrown',
        facing: 'left',
        mood: { open: 0.3, squint: 0.8, frown: 0.5, smile: -0.4 },
        at: [385, 880],
        metre: 350,
      }),
      at(
        600,
        260,
        `<path d="M-70 10Q-60 -70 10 -70Q70 -66 74 10z" fill="#34466a" ${pen(7)}/><path d="M-76 6Q-150 10 -160 36Q-100 40 -60 26z" fill="#22304c" ${pen(6)}/>`,
        1,
        24,
      ),
      at(150, 300, `<path d="M-60 -30Q0 -50 60 -30L50 30Q0 50 -50 30z" fill="#e6eef4" ${pen(6)}/>`, 1, -20),
    ),
  ),
  [file('pop06')]: picture(560, 260, () => at(280, 130, soundWord('咚！咚！咚！', 110, { tilt: -4 }))),
  [file('tiao_18')]: picture(626, 600, () =>
    framed(
      { width: 626, height: 600 },
      stack(
        flood(626, 600, '#c8b4b0', '#8a7a90', 10),
        `<path d="M0 470H626V600H0z" fill="#fff6e6"/><path d="M0 470H626" ${pen(6, '#8a7f78')}/>`,
        closeUp('teoric', {
          wearing: 'private',
          mood: { open: 0.25, squint: 0.6, brow: 0.2, frown: 0.5, smile: -0.3 },
          look: { yaw: 24, tilt: 24 },
          at: [290, 330],
          head: 360,
          bottom: 600,
        }),
        closeHand('teoric', {
          wearing: 'private',
          hold: 'hanging',
          wrist: [470, 520],
          angle: 176,
          long: 190,
        }),
      ),
    ),
  ),
};

/** Two years ago, second half: a name is struck out, a slot is empty, and a light stays under her door. */
import { focusLines, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { rain } from '#art/kit/outdoors/sky';
import { shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { dogFace, dogTrots } from '#art/kit/people/dog';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { eighteen, tessel } from './tryOut';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter4/bg_3/man1/${name}.png`;
const wetStreet = scenery('cafeStreet', 'dusk');
const bedroom = scenery('bedroom', 'night');
const cold = { light: 'night' } as const;

/** The sheet that the examiner reads out. */
const sheet = (): Drawing =>
  stack(
    `<path d="M-270 -330H270V330H-270z" fill="#fffaf2" ${pen(8)}/>`,

    words('五号机', -170, -270, 44, '#8a7a9c'),
    words('Lira', 0, -30, 110, '#3a3050'),
    words('自愿放弃', 0, 50, 44, '#b8304a'),
    '<path d="M-210 110H210" stroke="#c8b8d0" stroke-width="5"/>',
    words('Mirela', 0, 230, 100, '#2a3566'),
  );

const struck = (): Drawing =>
  '<path d="M-150 16Q-40 -22 60 4T156 -20" fill="none" stroke="#e8303a" stroke-width="17" stroke-linecap="round"/><path d="M-140 36Q0 8 148 10" fill="none" stroke="#e8303a" stroke-width="10" stroke-linecap="round"/>';

const verdict = (): Drawing =>
  stack(
    flood(750, HIGH, '#2c2452', '#6a3a5a'),
    glow(380, 480, 620, '#ffe0a0', 0.6),
    at(372, 436, sheet(), 1, -4),
    closeHand('staff', { hold: 'pinch', wrist: [40, 740], angle: -30, long: 180 }),
    closeHand('lira', { ...eighteen, hold: 'point', wrist: [700, 800], angle: -128, long: 200 }),
    '<path d="M0 1040Q375 980 750 1040V1624H0z" fill="#1c1436" fill-opacity=".55"/>',
  );

/** Nine recorders, and eight recordings. */
const emptySlot = (): Drawing =>
  stack(
    flood(750, HIGH, '#1a1c3c', '#3a3460'),
    Array.from({ length: 9 }, (_, i) => {
      const [x, y] = [60 + (i % 3) * 216, 470 + Math.floor(i / 3) * 230];
      const isOurs = i === 4;
      return `<g transform="translate(${x} ${y})"><rect width="198" height="190" rx="12" fill="${isOurs ? '#0a0a1c' : '#4a5488'}" ${pen(7)}/>${
        isOurs
          ? '<path d="M20 40Q90 60 70 110T120 176" fill="none" stroke="#6a74a8" stroke-width="9" stroke-linecap="round"/>'
          : '<path d="M22 34H176V120H22z" fill="#2a3260"/><circle cx="62" cy="76" r="24" fill="#8f9cd8"/><circle cx="136" cy="76" r="24" fill="#8f9cd8"/><circle cx="166" cy="152" r="9" fill="#7fe0a0"/>'
      }${words(`${'一二三四五六七八九'[i]}号机`, 86, 166, 32, isOurs ? '#ffd98a' : '#d8e0ff')}</g>`;
    }).join(''),
    glow(375, 800, 260, '#ffd98a', 0.4),
    closeUp('lira', { ...eighteen, seen: 'back', at: [375, 1450], head: 520, ...cold }),
  );

const strips: Catalogue = {
  // 118: what people say when nobody can prove anything.
  [file('long8')]: strip(700, 1454, () => [
    shot(
      6,
      486,
      stack(
        flood(700, 486, '#3a4468', '#8a94b8'),
        audience(
          700,
          [
            [260, 0.85, 5],
            [440, 1.1, 4],
          ],
          'stone',
        ),
      ),
    ),
    shot(
      510,
      380,
      stack(
        flood(700, 380, '#1a1c3c', '#4a4a7a'),
        glow(350, 300, 240, '#8fa8ff', 0.4),
        person('lira', {
          ...eighteen,
          stance: 'standing',
          mood: 'hurt',
          at: [590, 360],
          height: 300,
          ...cold,
        }),
      ),
    ),
    shot(910, 540, stack(tessel(700, 540, [600, 860], 1.7), dim(700, 540, 0.3, '#1a1240'))),
  ]),
  // 119: everybody was there.
  [file('long9_1')]: strip(700, 1311, () => [
    shot(
      20,
      580,
      stack(
        tessel(700, 610, [1353, 800], 1.4),
        person('staff', {
          stance: 'waving',
          mood: { open: 0.6, brow: 0.5, smile: -0.5 },
          at: [370, 960],
          metre: 470,
          light: 'lamp',
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      640,
      650,
      stack(
        flood(700, 680, '#ff8a6a', '#b83a5a'),
        focusLines(700, 680, [430, 330], '#ffd9c8', 0.6),
        closeUp('lira', {
          ...eighteen,
          mood: 'hurt',
          look: { yaw: 24, pitch: 6 },
          eyes: 'ahead',
          at: [430, 370],
          head: 520,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('long9_2')]: strip(700, 1439, () => [
    shot(
      20,
      580,
      stack(
        flood(700, 580, '#a8b4c8', '#5a6488', 20),
        closeUp('ostan', {
          mood: { frown: -0.6, open: 0.7 },
          look: { yaw: -20, pitch: -16 },
          eyes: 'ahead',
          at: [410, 240],
          head: 320,
        }),
        closeUp('jory', {
          mood: 'afraid',
          look: { yaw: 30, pitch: -20 },
          eyes: 'ahead',
          at: [160, 260],
          head: 310,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      640,
      790,
      stack(
        flood(700, 790, '#4a1f4a', '#c8507a'),
        glow(480, 260, 420, '#ffb0c0', 0.5),
        together('whisper', {
          who: ['mirela', 'lira'],
          wearing: [undefined, 'dress'],
          moods: ['smile', 'hurt'],
          at: [440, 1800],
          height: 1420,
          light: 'dusk',
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  // 120: one witness is left.
  [file('long10_1')]: strip(698, 1472, () => [
    shot(
      20,
      330,
      stack(
        flood(700, 350, '#ffd98a', '#ff9a5a', 20),
        focusLines(700, 350, [420, 190], '#ffffff', 0.7),
        dogFace(440, 200, 1.15, 'barks'),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      380,
      500,
      stack(
        wetStreet(700, 520, [700, 1000], 1.5),
        person('lira', {
          ...eighteen,
          stance: 'crouching',
          mood: 'hurt',
          eyes: 'ahead',
          at: [500, 480],
          metre: 350,
          ...cold,
        }),
        `<g transform="translate(360 0) scale(-1 1)">${dogTrots(180, 480, 0.62)}</g>`,
      ),
      { top: [0, 20] },
    ),
    shot(
      930,
      520,
      stack(
        tessel(700, 520, [1800, 800], 1.8),
        dim(700, 520, 0.2, '#1a1240'),
        closeUp('staff', {
          mood: { squint: 0.6, brow: 0.7, frown: 0.4 },
          look: { yaw: 22, pitch: -16 },
          eyes: 'ahead',
          at: [490, 250],
          head: 360,
          light: 'lamp',
        }),
        at(
          470,
          520,
          `<path d="M-170 -76H180L200 60H-190z" fill="#fffaf2" ${pen(6)}/>${words('Mirela', 0, 8, 60, '#2a3566')}`,
          1,
          -4,
        ),
      ),
    ),
  ]),
  [file('long10_2')]: strip(698, 1688, () => [
    shot(
      20,
      790,
      stack(
        wetStreet(700, 790, [620, 860], 1.1),
        rain(700, 790, 90, 4),
        person('lira', { ...eighteen, seen: 'back', stance: 'walking', at: [470, 690], metre: 210, ...cold }),
      ),
    ),
    shot(
      840,
      820,
      stack(
        flood(700, 820, '#3a4a78', '#1c2448'),
        rain(700, 820, 110, 9, 80, 4),
        person('lira', {
          ...eighteen,
          seen: 'back',
          stance: 'standing',
          at: [490, 1080],
          metre: 470,
          ...cold,
        }),
        '<path d="M0 730H700V820H0z" fill="#141a38"/>',
      ),
    ),
  ]),
  // 121: somebody knocks, and does not go away.
  [file('long11_1')]: strip(700, 1267, () => [
    shot(
      20,
      660,
      stack(
        bedroom(700, 690, [1900, 900], 1.3),
        dim(700, 690, 0.45, '#0c1030'),
        person('lira', {
          ...eighteen,
          stance: 'knees',
          mood: 'hurt',
          look: { yaw: 30, pitch: -14 },
          eyes: 'ahead',
          at: [380, 640],
          metre: 430,
          ...cold,
        }),
      ),
      {
        bottom: [0, 30],
        over: at(540, 40, soundWord('咚', 110, { fill: '#d8e0ff', rim: '#1c2448', tilt: 8 })),
      },
    ),
    shot(
      720,
      530,
      stack(
        flood(700, 560, '#141a40', '#3a3a70'),
        closeUp('lira', {
          ...eighteen,
          mood: { open: 0.7, frown: -1, brow: 0.2, tears: 1 },
          look: { yaw: -18, pitch: -10 },
          eyes: 'ahead',
          at: [420, 330],
          head: 460,
          ...cold,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('long11_2')]: strip(700, 2143, () => [
    shot(
      20,
      620,
      stack(
        flood(700, 650, '#10143a', '#2c2c5a'),
        '<path d="M170 30H530V650H170z" fill="#3a3466"/><path d="M210 80H490V330H210z M210 370H490V610H210z" fill="none" stroke="#2a2650" stroke-width="10"/><circle cx="492" cy="350" r="14" fill="#8a7ab0"/>',
        '<path d="M170 634H530V650H170z" fill="#ffe0a0"/>',
        glow(350, 650, 300, '#ffd98a', 0.5, 0.4),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      680,
      690,
      stack(
        flood(700, 720, '#10143a', '#34305e'),
        '<path d="M430 0H700V720H430z" fill="#3a3466"/><path d="M430 0h12V720h-12z" fill="#5a5490"/>',
        person('lira', {
          ...eighteen,
          stance: 'knees',
          facing: 'right',
          mood: { open: 0.2, frown: -0.8 },
          at: [300, 640],
          metre: 480,
          ...cold,
        }),
        glow(560, 715, 260, '#ffd98a', 0.5, 0.3),
      ),
      { top: [0, 30] },
    ),
  ]),
};

/** Seen from the floor: a line of light, and in the middle of it somebody who sits there until it is day. */
const underTheDoor = (): Drawing => {
  const roll = dice(3);
  const boards = Array.from(
    { length: 7 },
    (_, i) => `<path d="M${-200 + i * 170} 703L${120 + i * 85} 380" stroke="#1a1838" stroke-width="5"/>`,
  ).join('');
  return stack(
    flood(750, 703, '#0c0e2c', '#1e1c44'),
    '<path d="M0 0H750V352H0z" fill="#2c2856"/><path d="M70 0H680V310H70z" fill="none" stroke="#221e48" stroke-width="12"/>',
    '<path d="M0 376H750V703H0z" fill="#2a2448"/>',
    boards,
    '<path d="M0 376H750L900 703H-150z" fill="#ffc98a" fill-opacity=".28"/>',
    // The shadow falls into the room.
    '<path d="M270 376H480L560 703H190z" fill="#141230" fill-opacity=".72"/>',
    Array.from(
      { length: 14 },
      () =>
        `<circle cx="${(roll() * 750).toFixed(0)}" cy="${(390 + roll() * 260).toFixed(0)}" r="3" fill="#ffe9b8" fill-opacity=".5"/>`,
    ).join(''),
  );
};

const figures: Catalogue = {
  // The same mark twice: he is in no hurry to understand.
  [file('pop47')]: picture(84, 110, () => at(42, 56, soundWord('？', 84, { tilt: 6 }))),
  [file('bg3_1')]: picture(300, 90, () => at(150, 40, struck())),
  [file('bg3_2')]: picture(752, 610, () =>
    closeUp('mirela', {
      mood: { open: 0.6, frown: -0.5, smile: -0.2 },
      look: { yaw: -46, pitch: -12 },
      eyes: 'ahead',
      at: [540, 270],
      head: 440,
      bottom: 610,
      light: 'lamp',
    }),
  ),
  [file('bg3_3')]: picture(180, 180, () => streaks(180, 180, '#ffd98a', -50, 9)),
  [file('bg3_4')]: picture(180, 180, () => streaks(180, 180, '#ffd98a', 50, 9)),
  [file('bg8_1')]: picture(383, 484, () =>
    closeUp('gamer', {
      mood: { squint: 0.7, smile: 0.6 },
      look: { yaw: 26 },
      at: [200, 240],
      head: 390,
      bottom: 484,
    }),
  ),
  [file('bg8_3')]: picture(440, 548, () =>
    closeUp('jory', {
      mood: 'afraid',
      look: { yaw: 16, pitch: -8 },
      at: [220, 190],
      head: 330,
      bottom: 548,
      light: 'lamp',
    }),
  ),
  [file('bg8_4')]: picture(440, 548, () =>
    [
      [70, 120],
      [390, 90],
      [410, 220],
    ]
      .map(([x, y]) =>
        at(x as number, y as number, `<path d="M0 -30Q22 6 0 22Q-22 6 0 -30z" fill="#bfe8ff" ${pen(5)}/>`),
      )
      .join(''),
  ),
  [file('bg8_5')]: picture(440, 548, () =>
    closeHand('jory', { hold: 'cover', wrist: [340, 440], angle: -128, long: 180, light: 'lamp' }),
  ),
  [file('bg9_1')]: picture(137, 400, () =>
    closeUp('mirela', { mood: 'smile', look: { yaw: 30 }, at: [96, 190], head: 300, bottom: 400 }),
  ),
  [file('bg9_2')]: picture(180, 400, () =>
    closeUp('mirela', {
      mood: { open: 0.7, smile: 0.3, squint: 0.2, brow: -0.3 },
      look: { yaw: 30 },
      at: [139, 190],
      head: 300,
      bottom: 400,
    }),
  ),
  [file('bg10_2')]: picture(330, 260, () => dogTrots(150, 240, 0.66)),
  [file('long12')]: picture(750, 703, underTheDoor),
  [file('linebg')]: picture(760, 60, () =>
    stack(
      glow(380, 30, 380, '#ffe9b0', 0.8, 0.08),
      '<path d="M0 20H276V40H0z M474 20H760V40H474z" fill="#fff3cc"/>',
    ),
  ),
};

const pages: Catalogue = {
  [file('mainbg3')]: view(750, HIGH, verdict),
  [file('mainbg4')]: view(750, HIGH, emptySlot),
};

export const aftermath: Catalogue = { ...strips, ...figures, ...pages };

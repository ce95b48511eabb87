/** Episode 2's comic: Jory streams how the newcomer loses, until somebody closes his window with one click. */

import { spoken } from '#art/catalogue/bubbles';
import { burst, flame, focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { handInSleeve } from '#art/kit/hands/grips';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { framed, strip } from '#art/kit/panel';
import { place } from '#art/kit/places/place';
import { atTheDesk, besideTheDesk, handsOnKeys, monitor, overTheShoulder } from '#art/kit/players';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { far, looming, near, type Stand, screenlit, shadow } from '#art/kit/stands';
import { neon } from '#art/kit/things/decoration';
import { mouse } from '#art/kit/things/desk';
import { regrade } from '#art/kit/tone';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { comments, filming, fourKeys } from './things';

const hall = (width: number, height: number, x = 1353, zoom = 1.8): Drawing =>
  `${place('trainingRoom', { width, height, time: 'night', at: [x, 860], zoom })}${dim(width, height, 0.2, '#141040')}`;
const lit = (drawing: Drawing): Drawing => regrade(drawing, screenlit);
const inTheDark = (stand: Stand): Stand => ({ light: screenlit, ...stand });
const jory = (stand: Stand): Drawing => near('jory', inTheDark(stand));
const lira = (stand: Stand): Drawing => near('lira', inTheDark(stand));
const teoric = (stand: Stand): Drawing => near('teoric', inTheDark(stand));

/** His hero is light; hers is Varen. */
const hisHero = (scale: number, pose: Stand['pose'] = 'hip'): Drawing =>
  `${glow(0, -700 * scale, 900 * scale, '#8fe0ff', 0.8)}${shadow('teoric', { x: 0, y: 0, scale, pose, view: 'right' }, '#d8f4ff')}`;
const herHero = (scale: number, more: Partial<Stand> = {}): Drawing =>
  far('varen', { x: 0, y: 0, scale, clothes: 'game', view: 'right', ...more });
const five = (scale: number): Drawing =>
  (
    [
      ['ivo', 'cheer', '#c2404a'],
      ['ansel', 'hip', '#a83a5a'],
      ['rik', 'raise', '#d85a3a'],
      ['ansel', 'point', '#8a3a6a'],
      ['ivo', 'crossed', '#c2504a'],
    ] as const
  )
    .map(([name, pose, colour], i) =>
      shadow(name, { x: (i - 2) * 620 * scale, y: (i % 2) * -60, scale, pose }, colour),
    )
    .join('');

/** A screen from behind, so that somebody sits at it. */
const screenBack = (x: number, y: number, scale: number): Drawing =>
  at(
    x,
    y,
    '<path d="M-190 0h380v190h-380z" fill="#1c1a40"/><path d="M-190 0h380v10h-380z" fill="#7fd6ff"/><path d="M-34 190h68l12 60h-92z" fill="#141230"/><path d="M-16 66h32v44h-32z" fill="#3f4f9c"/>',
    scale,
  );

/** A match that goes wrong, or right. */
const result = (word: string, fill: string, from: string, to: string): Drawing =>
  stack(
    flood(560, 340, from, to),
    focusLines(560, 340, [280, 170], '#ffffff', 1),
    at(280, 160, soundWord(word, 130, { fill, tilt: -5 })),
  );

const onAir: Catalogue = {
  // 252: “I am taking the newcomer up the ranks.” He did not say to which.
  'pack/chapter5/bg_2/long1.png': strip(700, 1667, () => [
    framed(
      { width: 700, height: 670, bottom: [0, -50] },
      stack(
        place('studio', { width: 700, height: 670, time: 'night', at: [1500, 700], zoom: 1.7 }),
        '<circle cx="372" cy="250" r="236" fill="none" stroke="#fff3d8" stroke-width="34"/>',
        glow(372, 250, 360, '#ffe0b0', 0.5),
        at(372, 290, atTheDesk('jory', { expression: 'laugh' }, '#ffc83a'), 0.86),
      ),
    ),
    framed(
      { y: 650, width: 700, height: 540, top: [50, 0] },
      `${hall(700, 540, 500)}${lit(at(160, 176, besideTheDesk('lira', { expression: 'cold' }), 0.5))}`,
    ),
    framed(
      { y: 1212, width: 700, height: 455 },
      stack(
        flood(700, 455, '#ff5a8a', '#7a3ac0', 20),
        near('lira', { x: 610, y: 150, scale: 0.6, expression: 'cold', gaze: [2, -11], tilt: -6 }),
        near('jory', { x: 444, y: 250, scale: 0.84, expression: 'laugh', tilt: -8 }),
        at(24, 60, comments(['新人谁啊', '声音好小', '她在翻白眼？', '主播又要送了', '心疼键盘'], 330, 74)),
      ),
    ),
  ]),
  // 253: first match, fourth match.
  'pack/chapter5/bg_2/long2.png': strip(700, 1638, () => [
    framed(
      { width: 700, height: 590, bottom: [0, 40] },
      stack(
        hall(700, 630, 700),
        glow(350, 300, 460, '#ff6a5a', 0.5),
        at(70, 150, monitor(560, 340, result('失败', '#c8c4dc', '#3a1430', '#8a2f4a'))),
        overTheShoulder('jory', { x: 180, y: 560, scale: 0.92, light: '#ff9a8a' }),
        overTheShoulder('lira', { x: 520, y: 590, scale: 0.9, light: '#ff9a8a' }),
      ),
    ),
    framed(
      { y: 612, width: 700, height: 470, top: [0, 40] },
      `${handsOnKeys()}${streaks(700, 470, '#ffffff', -18, 20)}`,
      at(560, 84, soundWord('哒哒哒', 74)),
    ),
    framed(
      { y: 1104, width: 700, height: 534 },
      stack(
        hall(700, 534, 1900),
        lira({ x: 520, y: 330, scale: 0.88, view: 'left', expression: 'neutral', gaze: [-6, 5] }),
        jory({ x: 210, y: 390, scale: 0.98, expression: 'crying', tilt: -24 }),
        '<path d="M0 490h700v60h-700z" fill="#4a4478"/><path d="M0 486h700v10h-700z" fill="#7fd6ff"/>',
      ),
    ),
  ]),
  // 254: somebody stands behind him.
  'pack/chapter5/bg_2/long3_13.png': strip(700, 717, () => [
    framed(
      { width: 700, height: 700 },
      stack(
        hall(700, 700, 1353),
        glow(520, 220, 320, '#7fd6ff', 0.6),
        near('teoric', {
          x: 530,
          y: 260,
          scale: 0.96,
          view: 'left',
          expression: 'cold',
          gaze: [-7, 6],
          light: looming,
        }),
        jory({ x: 236, y: 430, scale: 1.02, expression: 'laugh', pose: 'wave', tilt: -6 }),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/long3_2.png': strip(700, 822, () => [
    framed(
      { y: 10, width: 700, height: 790, bottom: [0, -50] },
      stack(
        flood(700, 790, '#23306a', '#7fb8e0', 20),
        focusLines(700, 790, [470, 500], '#ffffff', 0.95),
        jory({ x: 150, y: 350, scale: 0.8, view: 'right', expression: 'laugh', tilt: -10 }),
        lira({ x: 486, y: 540, scale: 1.12, expression: 'surprised', gaze: [4, -9], tilt: 5 }),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/long3_3.png': strip(700, 705, () => [
    framed(
      { width: 700, height: 480, bottom: [0, 30] },
      `${hall(700, 510, 2200)}${near('fenno', { x: 450, y: 376, scale: 0.72, expression: 'smile', gaze: [-6, 3], light: screenlit })}`,
    ),
    framed(
      { y: 498, width: 700, height: 207, top: [0, 30] },
      stack(
        flood(700, 207, '#2a2550', '#5fb8e0', 90),
        glow(450, 100, 300, '#bff0ff', 0.8),
        at(452, 120, mouse(), 1.7, -72),
        at(606, 128, handInSleeve('mouse', '#ffe5d6', '#f2f7fb', '#45b4e6'), 0.8, -74),
      ),
    ),
  ]),
};

/** The window that one click closes; its button is a picture of its own. */
const window = (): Drawing =>
  `<rect width="640" height="320" rx="18" fill="#1c1834" stroke="#ffffff" stroke-width="6"/><svg x="6" y="74" width="628" height="240" viewBox="0 0 628 240">${flood(628, 240, '#ff5a8a', '#7a3ac0', 20)}${near('jory', { x: 314, y: 140, scale: 0.72, expression: 'surprised' })}${at(20, 24, comments(['？', '画面怎么不动', '谁的手'], 260, 70))}</svg>
   <path d="M3 74V21Q3 3 21 3H619Q637 3 637 21V74z" fill="#3a3468"/><circle cx="40" cy="40" r="13" fill="#ff5a5a"/>${words('Jory正在直播 · 2.4万人', 226, 51, 30, '#ffffff')}`;

const click: Catalogue = {
  // 255: a click, and it is quiet.
  'pack/chapter5/bg_2/long4.png': strip(700, 2051, () => [
    framed(
      { width: 700, height: 640, bottom: [0, -40] },
      stack(
        flood(700, 640, '#ff9a4a', '#ffe08a', 30),
        focusLines(700, 640, [440, 400], '#ffffff', 0.85),
        near('fenno', { x: 560, y: 190, scale: 0.68, expression: 'laugh', view: 'left' }),
        near('jory', { x: 420, y: 430, scale: 1.1, view: 'left', expression: 'surprised', tilt: -7 }),
      ),
    ),
    framed(
      { y: 630, width: 700, height: 400, top: [40, 0] },
      stack(
        hall(700, 400, 1353, 2.4),
        near('ostan', {
          x: 404,
          y: 232,
          scale: 0.42,
          expression: 'neutral',
          gaze: [-6, 5],
          light: screenlit,
        }),
        near('bram', {
          x: 482,
          y: 256,
          scale: 0.42,
          expression: 'surprised',
          gaze: [-6, 5],
          light: screenlit,
        }),
      ),
    ),
    `<g transform="translate(30 1098)">${window()}</g>`,
    framed(
      { y: 1446, width: 700, height: 330, bottom: [0, 40] },
      stack(
        flood(700, 370, '#1c2454', '#4f7fb8', 20),
        jory({ x: 190, y: 220, scale: 0.98, expression: 'shy', gaze: [7, -4], tilt: 5 }),
        [70, 300, 330]
          .map(
            (x, i) =>
              `<path d="M${x} ${90 + i * 40}q-14 24 0 34q16 -8 0 -34z" fill="#bfe8ff" stroke="#3a2340" stroke-width="4"/>`,
          )
          .join(''),
      ),
    ),
    framed(
      { y: 1790, width: 700, height: 261, top: [0, 40] },
      stack(
        flood(700, 261, '#141838', '#2f5f9c', 90),
        at(80, 20, monitor(230, 130, battlefield(460, 260, '', ''))),
        at(390, 20, monitor(230, 130, flood(230, 130, '#8fe0ff', '#3f6fb0'))),
        overTheShoulder('lira', { x: 195, y: 196, scale: 0.62 }),
        overTheShoulder('teoric', { x: 505, y: 184, scale: 0.66 }),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/btn_close.png': picture(
    110,
    78,
    () =>
      '<rect x="4" y="4" width="102" height="66" rx="14" fill="#e4402c" stroke="#ffffff" stroke-width="6"/><path d="M40 22l30 30m0 -30l-30 30" stroke="#ffffff" stroke-width="11" stroke-linecap="round"/>',
  ),
};

const together: Catalogue = {
  // 256: “My turn.”
  'pack/chapter5/bg_2/long5_1_1.png': strip(700, 1250, () => [
    framed(
      { width: 700, height: 690, bottom: [0, 50] },
      stack(
        hall(700, 740, 1353, 1.5),
        glow(350, 330, 560, '#7fd6ff', 0.5),
        at(516, 250, lit(atTheDesk('teoric', { expression: 'neutral', gaze: [0, 5] }, '#45b4e6')), 0.7),
        at(186, 290, lit(atTheDesk('lira', { expression: 'surprised', gaze: [8, 0] })), 0.7),
      ),
    ),
    framed(
      { y: 716, width: 700, height: 534, top: [0, 50] },
      stack(
        flood(700, 534, '#3a5fa8', '#bfe8f8', 20),
        streaks(700, 534, '#ffffff', 0, 22),
        jory({ x: 200, y: 350, scale: 0.82, expression: 'shy', pose: 'crossed', tilt: -8 }),
        teoric({ x: 480, y: 270, scale: 1.12, view: 'east', expression: 'cold' }),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/long5_2.png': strip(700, 440, () => [
    framed(
      { y: 16, width: 700, height: 424 },
      stack(
        flood(700, 424, '#4a1436', '#ff7a4a'),
        focusLines(700, 424, [350, 190], '#ffd0a0', 0.9),
        at(390, 400, five(0.178)),
        words('5 v 2', 116, 96, 84, '#ffffff'),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/long5_1.png': strip(700, 381, () => [
    framed(
      { width: 700, height: 381 },
      stack(
        flood(700, 381, '#1f2a54', '#7fb8e0', 20),
        lira({ x: 180, y: 210, scale: 0.95, view: 'right', expression: 'surprised', gaze: [7, -3] }),
        teoric({ x: 510, y: 180, scale: 1.15, view: 'left', expression: 'smile', gaze: [0, 7] }),
      ),
    ),
  ]),
  // 257: half a step behind him.
  'pack/chapter5/bg_2/long6.png': strip(700, 1693, () => [
    framed(
      { width: 700, height: 870, bottom: [0, -40] },
      stack(
        hall(700, 870, 900, 1.5),
        glow(420, 640, 620, '#7fd6ff', 0.55),
        teoric({ x: 530, y: 160, scale: 0.86, view: 'west', expression: 'neutral', tilt: 3 }),
        screenBack(560, 560, 1.15),
        lit(
          at(
            190,
            560,
            atTheDesk('lira', { view: 'right', expression: 'surprised', gaze: [7, -7], tilt: 5 }),
            0.8,
          ),
        ),
        screenBack(200, 770, 1),
      ),
    ),
    framed(
      { y: 852, width: 700, height: 560, top: [40, 0] },
      stack(
        at(0, -60, battlefield(700, 900, '', '')),
        dim(700, 560, 0.12, '#141038'),
        at(
          250,
          330,
          `${glow(0, 0, 150, '#ffd27a', 0.9)}<ellipse rx="104" ry="38" fill="none" stroke="#ffe08a" stroke-width="12" stroke-dasharray="34 14"/>`,
        ),
        at(420, 340, hisHero(0.22)),
        at(86, 360, herHero(0.2)),
        '<path d="M128 300q50 -46 92 -6m-28 -4l30 8l2 -32" fill="none" stroke="#ffffff" stroke-width="13" stroke-linecap="round" stroke-linejoin="round"/>',
        streaks(700, 560, '#bff0ff', -38, 9),
      ),
    ),
    framed(
      { y: 1430, width: 700, height: 263 },
      `${flood(700, 263, '#ff9a4a', '#ffe08a', 30)}${lira({ x: 350, y: 70, scale: 2, expression: 'angry', light: undefined })}`,
    ),
  ]),
  // 258: three orders, each a second before it is needed.
  'pack/chapter5/bg_2/long7_1.png': strip(700, 1140, () => [
    framed(
      { width: 700, height: 610, bottom: [0, 40] },
      stack(
        hall(700, 650, 2100, 2),
        glow(640, 320, 520, '#8fe0ff', 0.85),
        teoric({ x: 236, y: 270, scale: 1.16, view: 'east', expression: 'neutral' }),
        ['3', '2', '1']
          .map((count, i) =>
            at(
              590 - i * 26,
              150 + i * 150,
              soundWord(count, 150 - i * 34, { fill: '#bff0ff', rim: '#16204a', halo: '#4f9fe0', tilt: 8 }),
            ),
          )
          .join(''),
      ),
    ),
    framed(
      { y: 636, width: 700, height: 504, top: [0, 40] },
      stack(
        fourKeys(),
        focusLines(700, 544, [600, 320], '#ffffff', 1.05),
        at(610, 640, handInSleeve('keys', '#ffe5d6', '#f5b544', '#ffd27a'), 1.24, 10),
      ),
      at(626, 104, burst(112, '#ffffff', '#3a2340', 13) + soundWord('咔！', 88), 0.86),
    ),
  ]),
  'pack/chapter5/bg_2/long7_2.png': strip(700, 1140, () => [
    framed(
      { y: 20, width: 700, height: 590, bottom: [0, -40] },
      stack(
        flood(700, 590, '#3a1460', '#ff8a4a', 30),
        focusLines(700, 590, [350, 300], '#fff0b8', 0.6),
        at(350, 300, sparks(330, '#ffe08a', 24)),
        at(110, 230, shadow('ivo', { x: 0, y: 0, scale: 0.2 }, '#8a2f4a'), 1, -70),
        at(630, 190, shadow('ansel', { x: 0, y: 0, scale: 0.2 }, '#a83a4a'), 1, 64),
        at(470, 520, hisHero(0.3, 'run')),
        at(110, 560, flame(260)),
        at(250, 560, herHero(0.32, { pose: 'run', view: 'left' })),
      ),
      at(590, 480, soundWord('轰！', 124, { fill: '#ffd24a' })),
    ),
    framed(
      { y: 600, width: 700, height: 540, top: [40, 0] },
      stack(
        flood(700, 540, '#23407a', '#bfe8f8', 20),
        teoric({ x: 214, y: 250, scale: 1.05, view: 'east', expression: 'smile', tilt: 5 }),
        lira({ x: 520, y: 320, scale: 1.02, view: 'west', expression: 'shy', tilt: 6 }),
      ),
    ),
  ]),
  // 262: rampage.
  'pack/chapter5/bg_2/long8.png': strip(700, 1371, () => [
    framed(
      { width: 700, height: 1371 },
      stack(
        flood(700, 1371, '#1a2a6a', '#ff7a3a'),
        focusLines(700, 1371, [350, 560], '#ffffff', 0.7),
        at(80, 1400, flame(760)),
        at(640, 1400, flame(620, '#3f8fe0', '#bff0ff')),
        at(350, 500, sparks(420, '#ffe08a', 28)),
        near('teoric', { x: 490, y: 310, scale: 1.22, view: 'left', expression: 'cold' }),
        near('lira', { x: 226, y: 560, scale: 1.16, view: 'right', expression: 'laugh', tilt: -5 }),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/baozou.png': picture(700, 420, () =>
    at(
      350,
      210,
      `<g transform="scale(1.65 1)">${burst(200, '#ffd24a', '#7a1c3c', 19, 6)}</g>${soundWord('暴走', 220, { fill: '#ffffff', rim: '#c2282c', halo: '#3a1030', tilt: -7 })}`,
    ),
  ),
};

const pages: Catalogue = {
  'pack/chapter5/bg_2/mainbg1.png': picture(750, 1624, () =>
    stack(
      place('trainingRoom', { width: 750, height: 1624, time: 'night', at: [1353, 812] }),
      at(
        375,
        330,
        stack(
          glow(0, 0, 330, '#ff5a7a', 0.6),
          '<rect x="-190" y="-74" width="380" height="140" rx="26" fill="#2a1030" stroke="#ff7a94" stroke-width="8"/>',
          at(0, 34, neon('直播中', 98, '#ff7a94')),
        ),
      ),
      lit(at(610, 830, atTheDesk('lira', { view: 'left', expression: 'cold', gaze: [-8, 3] }), 0.6)),
      glow(270, 900, 520, '#ffe0b0', 0.7),
      '<circle cx="270" cy="880" r="300" fill="none" stroke="#fff3d8" stroke-width="30"/>',
      at(270, 920, atTheDesk('jory', { expression: 'laugh', tilt: 6 }, '#ffc83a'), 0.86),
      at(520, 1290, filming()),
    ),
  ),
  // 261: he does not look round, because he knows that she is there.
  'pack/chapter5/bg_2/mainbg2.png': picture(750, 1624, () =>
    stack(
      flood(750, 1624, '#0c1240', '#3f86c8', 70),
      at(-260, 120, battlefield(1200, 1500, '', '')),
      dim(750, 1624, 0.62, '#0e1444'),
      glow(760, 620, 760, '#8fe0ff', 0.8),
      streaks(750, 1624, '#bff0ff', -4, 26),
      teoric({ x: 290, y: 600, scale: 1.42, view: 'east', expression: 'neutral', tilt: 3 }),
      glow(120, 1330, 460, '#ffb45a', 0.7),
      lira({ x: 180, y: 1230, scale: 1.24, view: 'east', expression: 'smile', tilt: 5 }),
      at(620, 1480, sparks(260, '#ffe08a', 16)),
    ),
  ),
};

const balloons = spoken('pack/chapter5/bg_2', {
  POP01: { tail: 'right', mood: 'shout' },
  POP02: { tail: 'left' },
  POP03: { tail: 'right', mood: 'dark' },
  POP04: { tail: 'up-right', mood: 'shout' },
  POP05: { mood: 'dark' },
  POP06: { mood: 'dark' },
  POP07: { tail: 'right' },
  POP08: { tail: 'up-left', size: 64 },
  POP09: { tail: 'left', mood: 'whisper' },
  POP10: { tail: 'up-left', mood: 'shout' },
  POP11: { tail: 'left' },
  POP12: { mood: 'dark' },
  POP13: { mood: 'shout', size: 60 },
  POP14: { tail: 'right' },
  POP15: { tail: 'right', mood: 'shout' },
  POP16: { tail: 'left', mood: 'dark', line: 3, size: 36 },
  POP17: { mood: 'dark' },
  POP18: { tail: 'left', mood: 'whisper' },
  POP19: { mood: 'dark' },
  POP20: { tail: 'right' },
  POP21: { tail: 'up-right', size: 60 },
  POP22: { tail: 'left' },
  POP23: { tail: 'up-left' },
  POP24: { tail: 'left' },
  POP25: { mood: 'dark' },
  POP26: { tail: 'right' },
  POP27: { size: 66 },
  POP28: { tail: 'right', size: 56 },
  POP29: { tail: 'up-left', size: 56 },
  POP30: { tail: 'up-right', size: 60 },
});

export const streamComic: Catalogue = { ...pages, ...onAir, ...click, ...together, ...balloons };

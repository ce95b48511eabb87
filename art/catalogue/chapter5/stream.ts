/** Episode 2's comic: Jory streams how the newcomer loses, until somebody closes his window with one click. */
import { spoken } from '#art/catalogue/bubbles';
import { focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { handInSleeve } from '#art/kit/hands/grips';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { framed, strip } from '#art/kit/panel';
import { place } from '#art/kit/places/place';
import { atTheDesk, besideTheDesk, handsOnKeys, overTheShoulder } from '#art/kit/players';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { looming, near, screenlit } from '#art/kit/stands';
import { neon } from '#art/kit/things/decoration';
import { monitor, mouse } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { hall, jory, lira, lit, teoric } from './streamPeople';
import { comments, filming } from './things';
import { together } from './together';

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
        at(606, 128, handInSleeve('mouse', '#f2f7fb'), 0.8, -74),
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

const pages: Catalogue = {
  'pack/chapter5/bg_2/mainbg1.png': view(750, 1624, () =>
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

/** Episode 2's comic: Jory streams how the newcomer loses, until somebody closes his window with one click. */
import { spoken } from '#art/catalogue/bubbles';
import { focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import { keyboard, monitor, mouse } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { click } from './click';
import { captain, hall, her, seated } from './hall';
import { comments, filming } from './things';
import { together } from './together';

/** What streamers sit before. */
const ring = (x: number, y: number, radius: number): Drawing =>
  `${glow(x, y, radius * 1.7, '#ffe0b0', 0.6)}<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="#fff3d8" stroke-width="${radius * 0.14}"/>`;

/**
 * The size 600 by 360 is a contract with the monitor in long2.png, which is called with the same
 * two numbers and gets this drawing as its picture. The focus lines meet at 300, 180, the exact
 * middle, and the word is placed ten lower at 300, 190. Change the size here and the monitor call,
 * the centre of the lines and the place of the word must follow. The word comes last in the stack,
 * because what is drawn later lies on top.
 */
const defeat = (): Drawing =>
  stack(
    flood(600, 360, '#3a1430', '#8a2f4a'),
    focusLines(600, 360, [300, 180], '#ffffff', 1),
    at(300, 190, soundWord('失败', 150, { fill: '#c8c4dc', tilt: -5 })),
  );

/** She plays faster and faster. */
const faster = (): Drawing =>
  stack(
    flood(700, 510, '#5f57a0', '#322c5c'),
    '<rect x="500" y="60" width="330" height="460" rx="22" fill="#2a2550"/>',
    at(210, 40, keyboard(300, 262, 300, true)),
    at(604, 220, mouse(), 1.5),
    closeHand('lira', { hold: 'typing', wrist: [140, 420], angle: -78, long: 270 }),
    closeHand('lira', { hold: 'mouse', wrist: [610, 430], angle: -96, long: 265 }),
    streaks(700, 510, '#ffffff', -18, 20),
  );

/**
 * Each shot gives its top, its height and a drawing in its own coordinates. Where the gap between
 * two shots is slanted, the bottom pair of the upper one and the top pair of the lower one must
 * agree. In long1.png the first ends at 670 with [0, -50] and the second begins at 650 with [50,
 * 0]: 700 less 670 on the left and 650 less 620 on the right, so 30 on both sides. An edge that
 * reaches lower needs a taller drawing: in long2.png the hall is 630 high for a shot of 590,
 * because its right corner hangs 40 lower.
 */
const onAir: Catalogue = {
  // 252: “I am taking the newcomer up the ranks.” He did not say to which.
  'pack/chapter5/bg_2/long1.png': strip(700, 1850, () => [
    shot(
      0,
      670,
      stack(
        place('studio', { width: 700, height: 670, time: 'night', at: [1500, 700], zoom: 1.7 }),
        ring(410, 290, 240),
        seated('jory', {
          stance: 'greeting',
          facing: 'right',
          mood: 'joking',
          at: [380, 330],
          head: 320,
          light: 'lamp',
        }),
      ),
      { bottom: [0, -50] },
    ),
    shot(
      650,
      540,
      stack(
        hall(700, 540, 500),
        seated('lira', {
          mood: { open: 0.6, smile: -0.3, brow: 0.2, wry: 0.7 },
          look: { yaw: -24, tilt: 3 },
          at: [136, 210],
          head: 300,
        }),
      ),
      { top: [50, 0] },
    ),
    shot(
      1212,
      628,
      stack(
        flood(700, 628, '#ff5a8a', '#7a3ac0', 20),
        closeUp('lira', {
          mood: { open: 0.95, smile: -0.3, brow: 0.4, gaze: [1.1, -1.1] },
          look: { yaw: 10, tilt: 6 },
          at: [600, 190],
          head: 250,
        }),
        closeUp('jory', {
          mood: 'joking',
          look: { yaw: 18 },
          at: [460, 320],
          head: 320,
        }),
        closeHand('jory', { hold: 'two', wrist: [640, 590], angle: -84, long: 200 }),
        at(24, 50, comments(['新人谁啊', '声音好小', '她在翻白眼？', '主播又要送了', '心疼键盘'], 330, 70)),
      ),
    ),
  ]),
  // 253: first match, fourth match.
  'pack/chapter5/bg_2/long2.png': strip(700, 1638, () => [
    shot(
      0,
      590,
      stack(
        hall(700, 630, 700),
        glow(350, 300, 500, '#ff6a5a', 0.6),
        at(50, 130, monitor(600, 360, defeat())),
        shoulder('jory', { ...her, at: [170, 560], head: 300, soft: 1.5 }),
        shoulder('lira', { ...her, at: [520, 580], head: 290, soft: 1.5 }),
      ),
      { bottom: [0, 40] },
    ),
    shot(612, 470, faster(), { top: [0, 40], over: at(560, 84, soundWord('哒哒哒', 74)) }),
    // The fourth time nobody says a word.
    shot(
      1104,
      534,
      stack(
        hall(700, 534, 1900),
        seated('lira', {
          mood: { open: 0.66, smile: -0.3, brow: 0.1, gaze: [-0.4, 0.5] },
          look: { yaw: 26, pitch: -6, tilt: -4 },
          at: [500, 330],
          head: 280,
        }),
        person('jory', {
          ...her,
          stance: 'slumped',
          facing: 'right',
          furniture: false,
          at: [-80, 920],
          metre: 560,
        }),
        '<path d="M0 490h700v60h-700z" fill="#4a4478"/><path d="M0 486h700v10h-700z" fill="#7fd6ff"/>',
      ),
    ),
  ]),
};

/**
 * Both pages are 750 by 1624, and the order in each stack decides who stands before whom. On the
 * first, Lira is painted before the ring and Jory after it, so he covers the ring and both can
 * cover her; the phone comes last, and its legs, 420 long from 1290, run past the bottom edge. The
 * sign is drawn around 0, 0, so that moving it to 375 centres it. On the second, dim must stay
 * between the battlefield and the two faces: earlier it would not darken the battle, later it
 * would darken the faces as well.
 */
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
      seated('lira', {
        mood: { open: 0.62, smile: -0.3, wry: 0.6 },
        look: { yaw: 34 },
        eyes: 'ahead',
        at: [646, 800],
        head: 216,
      }),
      ring(280, 890, 270),
      seated('jory', {
        stance: 'greeting',
        mood: 'joking',
        at: [306, 910],
        head: 310,
        light: 'lamp',
      }),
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
      sparkle(750, 1624, 30, ['#bff0ff', '#ffe08a'], 6, 14),
      closeUp('teoric', {
        ...captain,
        seen: 'side',
        facing: 'right',
        mood: { open: 0.85, frown: 0.3 },
        look: { yaw: -82, tilt: 3 },
        at: [280, 500],
        head: 470,
      }),
      glow(120, 1330, 460, '#ffb45a', 0.7),
      closeUp('lira', {
        mood: { smile: 0.8, open: 0.95, brow: 0.3 },
        look: { yaw: -40, pitch: 6 },
        eyes: 'ahead',
        at: [200, 1240],
        head: 410,
        light: 'lamp',
      }),
      at(620, 1480, sparks(260, '#ffe08a', 16)),
    ),
  ),
};
/**
 * Only the look of each balloon is set here; its words are not among these options. The keys are
 * two-digit names in the folder given first, so a new balloon needs its zero, as in POP09. Of the
 * dark ones only POP03 has a tail, and POP13 and POP27 go without one too. POP16 is the exception
 * to copy with care: it alone sets line and fit, and its size of 40 is the smallest given, the
 * others lying between 56 and 66.
 */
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
  POP16: { mood: 'dark', line: 3, size: 40, fit: [188, 170] },
  POP17: { mood: 'dark' },
  POP18: { tail: 'left', mood: 'whisper' },
  POP19: { mood: 'dark' },
  POP20: { tail: 'left' },
  POP21: { tail: 'up-right', size: 60 },
  POP22: { tail: 'left' },
  POP23: { tail: 'up-right' },
  POP24: { tail: 'left' },
  POP25: { mood: 'dark' },
  POP26: { tail: 'right' },
  POP27: { size: 66 },
  POP28: { tail: 'right', size: 56 },
  POP29: { tail: 'up-left', size: 56 },
  POP30: { tail: 'up-right', size: 60 },
});

/**
 * Five catalogues become one by spreading, so if two of them held the same path, the later would
 * win without an error: balloons over together, together over click, click over onAir, and onAir
 * over pages. The paths written out in pages, onAir and the balloons all differ. Keep that so when
 * a picture is added, or the order here begins to matter.
 */
export const streamComic: Catalogue = { ...pages, ...onAir, ...click, ...together, ...balloons };

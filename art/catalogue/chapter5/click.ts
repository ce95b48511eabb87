/** Somebody stands behind him; one click, and it is quiet. */
import { focusLines } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { shot, strip } from '#art/kit/panel';
import type { Light } from '#art/kit/people/light';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { at, flood, stack, words } from '#art/kit/shapes';
import { monitor, mouse } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, picture, through } from '#art/picture';
import { captain, hall, her } from './hall';
import { comments } from './things';

/** All screens are behind him. */
const against: Light = { rim: '#8fe0ff', air: '#101848', strength: 0.9, left: true };

/** The window that one click closes; its button is a picture of its own. */
const window = (): Drawing =>
  stack(
    '<rect width="640" height="320" rx="18" fill="#1c1834" stroke="#ffffff" stroke-width="6"/>',
    at(
      6,
      74,
      through(
        628,
        240,
        stack(
          flood(628, 240, '#ff5a8a', '#7a3ac0', 20),
          closeUp('jory', { mood: 'surprised', look: { yaw: -18 }, at: [350, 130], head: 210, bottom: 260 }),
          // Whose hand is that?
          closeHand('teoric', { wearing: 'club', hold: 'mouse', wrist: [590, 210], angle: 190, long: 130 }),
          at(20, 24, comments(['？', '画面怎么不动', '谁的手'], 260, 70)),
        ),
        fill => `<rect width="628" height="240" rx="10" fill="${fill}"/>`,
      ),
    ),
    '<path d="M3 74V21Q3 3 21 3H619Q637 3 637 21V74z" fill="#3a3468"/><circle cx="40" cy="40" r="13" fill="#ff5a5a"/>',
    words('Jory正在直播 · 2.4万人', 226, 51, 30, '#ffffff'),
  );

const behindHim: Catalogue = {
  // 254
  'pack/chapter5/bg_2/long3_13.png': strip(700, 717, () => [
    shot(
      0,
      700,
      stack(
        hall(700, 700, 1353),
        glow(500, 240, 380, '#7fd6ff', 0.7),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.78, frown: 0.5, smile: -0.4, brow: -0.1 },
          look: { yaw: 28, pitch: -10 },
          eyes: 'ahead',
          at: [510, 240],
          head: 360,
          light: against,
        }),
        closeUp('jory', { ...her, mood: 'joking', look: { yaw: 12 }, at: [190, 470], head: 330 }),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/long3_2.png': strip(700, 822, () => [
    shot(
      10,
      790,
      stack(
        flood(700, 790, '#23306a', '#7fb8e0', 20),
        focusLines(700, 790, [470, 540], '#ffffff', 0.95),
        closeUp('jory', { mood: 'joking', look: { yaw: -24 }, at: [150, 350], head: 260 }),
        closeUp('lira', {
          mood: { open: 1.15, brow: 0.9, smile: -0.1, gape: 0.1, wide: 0.6, gaze: [0.6, -0.9] },
          look: { yaw: -22, pitch: 14, tilt: 5 },
          at: [476, 560],
          head: 430,
        }),
      ),
      { bottom: [0, -50] },
    ),
  ]),
  'pack/chapter5/bg_2/long3_3.png': strip(700, 860, () => [
    shot(
      0,
      480,
      stack(
        hall(700, 510, 2200),
        closeUp('fenno', {
          ...her,
          mood: { smile: 0.9, lean: 0.6, squint: 0.6, open: 0.7, brow: 0.4, wry: 0.6 },
          stance: 'thinking',
          look: { yaw: 26 },
          eyes: 'ahead',
          at: [420, 376],
          head: 220,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      498,
      352,
      stack(
        flood(700, 352, '#2a2550', '#5fb8e0', 90),
        glow(450, 130, 320, '#bff0ff', 0.8),
        at(440, 110, mouse(), 2, -80),
        closeHand('teoric', { ...captain, hold: 'mouse', wrist: [610, 130], angle: 190, long: 220 }),
      ),
      { top: [0, 30] },
    ),
  ]),
};

const quiet: Catalogue = {
  // 255
  'pack/chapter5/bg_2/long4.png': strip(700, 2190, () => [
    shot(
      0,
      640,
      stack(
        flood(700, 640, '#ff9a4a', '#ffe08a', 30),
        focusLines(700, 640, [440, 400], '#ffffff', 0.85),
        closeUp('fenno', { mood: 'joking', look: { yaw: 24 }, at: [584, 150], head: 220 }),
        closeUp('jory', {
          mood: { open: 1.2, brow: 0.9, frown: 0.4, smile: -0.5, gape: 0.5, wide: 0.8 },
          look: { yaw: 34, tilt: -6 },
          eyes: 'ahead',
          at: [404, 440],
          head: 310,
        }),
      ),
      { bottom: [0, -40] },
    ),
    // Nobody moves.
    shot(
      630,
      400,
      stack(
        hall(700, 400, 1353, 2.4),
        (['ostan', 'mirela', 'bram'] as const)
          .map((who, i) =>
            person(who, {
              ...her,
              stance: i === 2 ? 'thinking' : 'standing',
              mood: { open: 1.2, brow: 0.8, smile: -0.1, wide: 0.6 },
              look: { yaw: 20 },
              eyes: 'ahead',
              at: [396 + i * 86, 610],
              metre: 265,
            }),
          )
          .join(''),
      ),
      { top: [40, 0] },
    ),
    at(30, 1098, window()),
    shot(
      1446,
      330,
      stack(
        flood(700, 370, '#1c2454', '#4f7fb8', 20),
        closeUp('jory', {
          ...her,
          mood: { open: 1, brow: 0.6, frown: -1, smile: -0.3, wide: 0.6, blush: 0.9, gaze: [0.9, -0.6] },
          look: { yaw: -16, tilt: 5 },
          at: [160, 200],
          head: 290,
        }),
        [28, 300, 330]
          .map(
            (x, i) =>
              `<path d="M${x} ${90 + i * 50}q-14 24 0 34q16 -8 0 -34z" fill="#bfe8ff" stroke="#3a2340" stroke-width="4"/>`,
          )
          .join(''),
      ),
      { bottom: [0, 40] },
    ),
    // Two chairs, and nobody between them.
    shot(
      1790,
      390,
      stack(
        flood(700, 390, '#141838', '#2f5f9c', 90),
        glow(350, 120, 460, '#8fe0ff', 0.5),
        at(60, 40, monitor(260, 150, at(0, 0, battlefield(1040, 600, '', ''), 0.25))),
        at(380, 40, monitor(260, 150, at(0, 0, battlefield(1040, 600, '', ''), 0.25))),
        shoulder('lira', { ...her, at: [196, 210], head: 210, soft: 1 }),
        shoulder('teoric', { ...captain, at: [500, 190], head: 230, soft: 1 }),
      ),
      { top: [0, 40] },
    ),
  ]),
  'pack/chapter5/bg_2/btn_close.png': picture(
    110,
    78,
    () =>
      '<rect x="4" y="4" width="102" height="66" rx="14" fill="#e4402c" stroke="#ffffff" stroke-width="6"/><path d="M40 22l30 30m0 -30l-30 30" stroke="#ffffff" stroke-width="11" stroke-linecap="round"/>',
  ),
};

export const click: Catalogue = { ...behindHim, ...quiet };

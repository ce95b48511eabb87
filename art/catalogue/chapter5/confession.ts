/** Episode 1's comic: he has applied in her name, and the whole world has an opinion. */
import { spoken } from '#art/catalogue/bubbles';
import { focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { framed, strip } from '#art/kit/panel';
import { place } from '#art/kit/places/place';
import { overTheShoulder } from '#art/kit/players';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { far } from '#art/kit/stands';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { challenge } from './challenge';
import { hisHand, lira, street, varen } from './confessionPeople';
import { applicationForm, longList, noodles, warmWall } from './things';

const pencil = (): Drawing =>
  '<path d="M0 0L124 -66l12 20L10 18l-16 2z" fill="#f3b93f" stroke="#3a2340" stroke-width="6" stroke-linejoin="round"/>';

/** The match that she won, cut by somebody with a taste for drama. 190 × 330. */
const video = (): Drawing =>
  stack(
    `<rect x="-12" y="-12" width="214" height="354" rx="28" fill="#1c1834" stroke="#3a2340" stroke-width="6"/><svg width="190" height="330" viewBox="180 60 300 521">${battlefield(660, 640, far('varen', { x: 0, y: 0, scale: 0.2, clothes: 'game', view: 'right', pose: 'run' }), '')}</svg>`,
    at(
      95,
      150,
      '<circle r="40" fill="#ffffff" fill-opacity=".9"/><path d="M-13 -21l34 21l-34 21z" fill="#e4402c"/>',
    ),
    words('她！！！', 95, 60, 46, '#ffe08a'),
    '<path d="M16 296h158" stroke="#ffffff" stroke-width="7" stroke-linecap="round" stroke-opacity=".5"/><path d="M16 296h96" stroke="#e4402c" stroke-width="7" stroke-linecap="round"/>',
  );

const confession: Catalogue = {
  // 202: “I have cut a video.” “I have filled in a form.”
  'pack/chapter5/bg_1/long1_1.png': strip(700, 1814, () => [
    framed(
      { width: 700, height: 680, bottom: [0, -50] },
      stack(
        street(700, 680, 800),
        lira({ x: 594, y: 290, scale: 0.78, view: 'left', expression: 'cold', gaze: [-8, 7], tilt: -5 }),
        varen({ x: 150, y: 240, scale: 0.84, view: 'left', expression: 'neutral', gaze: [-5, -8], tilt: -4 }),
        at(272, 306, video(), 1, -7),
        at(364, 690, hisHand('keys'), 0.94, 4),
      ),
    ),
    framed(
      { y: 662, width: 700, height: 560, top: [50, 0], bottom: [0, 40] },
      stack(
        flood(700, 600, '#a8705a', '#6a4058', 20),
        at(140, 196, applicationForm(), 1.02, -5),
        at(628, 520, hisHand('keys'), 1.15, -42),
        at(430, 350, pencil()),
      ),
    ),
    framed(
      { y: 1240, width: 700, height: 574, top: [0, 40] },
      stack(
        flood(700, 574, '#ffd9a0', '#ff9a8a', 30),
        focusLines(700, 574, [350, 270], '#ffffff', 0.9),
        lira({ x: 345, y: 186, scale: 1.92, expression: 'surprised' }),
      ),
    ),
  ]),
  'pack/chapter5/bg_1/long1_2.png': strip(700, 1015, () => [
    framed(
      { y: 30, width: 700, height: 960, bottom: [0, 20] },
      stack(
        flood(700, 980, '#ff7a5a', '#ffc85a', 60),
        focusLines(700, 980, [440, 480], '#fff3c8', 0.75),
        varen({ x: 150, y: 720, scale: 0.78, view: 'right', expression: 'neutral', gaze: [7, -3] }),
        lira({ x: 460, y: 500, scale: 1.25, view: 'left', expression: 'angry', pose: 'wave', tilt: -6 }),
      ),
      at(590, 150, soundWord('！！', 150, { fill: '#ffffff', rim: '#b8302a', tilt: 10 })),
    ),
  ]),
  // 203: three pages of what is good about her.
  'pack/chapter5/bg_1/long2.png': strip(700, 2126, () => [
    framed(
      { width: 700, height: 590, bottom: [0, 40] },
      stack(
        street(700, 630, 1500),
        dim(700, 630, 0.12, '#ff9a5a'),
        varen({ x: 420, y: 214, scale: 0.88, view: 'left', expression: 'smile', tilt: 6, gaze: [-6, 3] }),
        at(478, 232, pencil(), 0.9, -8),
        overTheShoulder('lira', {
          x: 110,
          y: 350,
          scale: 0.92,
          view: 'east',
          expression: 'cold',
          light: '#ffe0b0',
        }),
      ),
    ),
    framed(
      { y: 612, width: 700, height: 590, top: [0, 40] },
      stack(
        flood(700, 590, '#7fc4c0', '#e4f4d8', 20),
        streaks(700, 590, '#ffffff', 78, 18),
        at(560, -60, longList(760), 1.02, 5),
        lira({ x: 205, y: 330, scale: 1.02, view: 'right', expression: 'surprised', gaze: [7, 3] }),
      ),
      at(604, 520, soundWord('哗——', 100, { tilt: -10 })),
    ),
    framed(
      { y: 1222, width: 700, height: 660, bottom: [0, -60] },
      stack(
        warmWall(700, 660),
        glow(430, 300, 460, '#fff3c8', 0.9),
        [...'♪♪'].map((_, i) => at(90 + i * 520, 130 + i * 60, sparks(60, '#fff0b8', 7, i + 3))).join(''),
        varen({ x: 440, y: 360, scale: 1.3, expression: 'neutral', gaze: [-3, 8], tilt: -3 }),
        at(
          300,
          640,
          `<path d="M-190 -110L210 -150L250 120L-170 140z" fill="#fffaf0" stroke="#3a2340" stroke-width="6" stroke-linejoin="round"/>${words('17. 骂人的时候声音好听', 26, -44, 36, '#c23a30', 'transform="rotate(-5)"')}`,
        ),
      ),
    ),
    framed(
      { y: 1850, width: 700, height: 276, top: [34, 0] },
      stack(
        flood(700, 276, '#2a2456', '#8a4a78', 20),
        glow(120, 120, 260, '#ffb45a', 0.9),
        at(120, 240, noodles(), 0.74),
        at(640, 252, noodles('#f5b544'), 0.62),
      ),
    ),
  ]),
};

/** Two pages, shot and answer. */
const faces: Catalogue = {
  'pack/chapter5/bg_1/lirabg.png': view(750, 1624, () =>
    stack(
      place('shoppingStreet', { width: 750, height: 1624, time: 'dusk', at: [620, 812], zoom: 1.25 }),
      dim(750, 1624, 0.25, '#3a2a6a'),
      lira({
        x: 430,
        y: 660,
        scale: 1.6,
        view: 'left',
        expression: 'sad',
        pose: 'crossed',
        tilt: 3,
        gaze: [-7, 6],
      }),
    ),
  ),
  'pack/chapter5/bg_1/vrbg.png': view(750, 1624, () =>
    stack(
      place('shoppingStreet', { width: 750, height: 1624, time: 'dusk', at: [2080, 812], zoom: 1.25 }),
      glow(420, 520, 760, '#ffb45a', 0.6),
      varen({ x: 420, y: 620, scale: 1.6, view: 'right', expression: 'neutral', tilt: -3, gaze: [3, 2] }),
    ),
  ),
};

const balloons = spoken('pack/chapter5/bg_1', {
  POP01: { tail: 'right' },
  POP02: { tail: 'up-left' },
  POP03: {},
  POP04: { tail: 'right', mood: 'shout' },
  POP05: { tail: 'right' },
  POP06: { tail: 'up-left' },
  POP07: { tail: 'left' },
  POP08: { tail: 'right' },
  POP09: { tail: 'up-left' },
  POP10: { tail: 'up-right', size: 54 },
  POP11: { tail: 'up-right' },
  POP12: { tail: 'right', mood: 'dark' },
  POP13: { mood: 'dark' },
  POP14: { tail: 'left', mood: 'dark' },
  POP15: { mood: 'dark' },
  POP16: { mood: 'dark', size: 52 },
  POP17: { tail: 'right' },
  POP18: { tail: 'right' },
  POP19: { tail: 'left' },
  POP20: { tail: 'up-left' },
  POP21: { tail: 'right' },
  POP22: { tail: 'left' },
  POP23: { tail: 'right' },
  POP24: { tail: 'right' },
  POP25: { tail: 'right' },
  POP26: { tail: 'up-right' },
  POP27: { tail: 'up-right' },
  POP28: { tail: 'right', mood: 'whisper' },
  POP29: { tail: 'left' },
});

export const confessionComic: Catalogue = { ...confession, ...faces, ...challenge, ...balloons };

/** Episode 1's comic: he has applied in her name, and he is proud of every line. */
import { spoken } from '#art/catalogue/bubbles';
import { focusLines, streaks } from '#art/kit/effects/lines';
import { flowers } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { framed, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { place } from '#art/kit/places/place';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { deal } from './deal';
import { gate } from './gate';
import { mockers } from './mockers';
import { her, him, street } from './street';
import { applicationForm, longList, mailbox, noodles } from './things';

/** The match that she won, cut by somebody with a taste for drama. 190 × 330. */
const video = (): Drawing =>
  stack(
    `<rect x="-12" y="-12" width="214" height="354" rx="28" fill="#1c1834" stroke="#3a2340" stroke-width="6"/><svg width="190" height="330" viewBox="180 60 300 521">${battlefield(660, 640, person('varen', { wearing: 'game', stance: 'running', facing: 'right', at: [0, 0], metre: 150 }), '')}</svg>`,
    at(
      95,
      170,
      '<circle r="40" fill="#ffffff" fill-opacity=".9"/><path d="M-13 -21l34 21l-34 21z" fill="#e4402c"/>',
    ),
    words('她！！！', 95, 60, 46, '#ffe08a'),
    '<path d="M16 296h158" stroke="#ffffff" stroke-width="7" stroke-linecap="round" stroke-opacity=".5"/><path d="M16 296h96" stroke="#e4402c" stroke-width="7" stroke-linecap="round"/>',
  );

const confession: Catalogue = {
  // 202: “I have cut a video.” “I have filled in a form.”
  'pack/chapter5/bg_1/long1_1.png': strip(700, 1814, () => [
    // He shows it to her, and looks at the sky.
    framed(
      { width: 700, height: 690, bottom: [0, -50] },
      stack(
        street(700, 690, [800, 700], 1.5),
        closeUp('varen', {
          ...him,
          mood: { smile: 0.5, lean: 0.2, brow: 0.7, open: 0.9, gaze: [0.9, -1.2] },
          look: { yaw: -22, pitch: 10, tilt: 4 },
          at: [440, 250],
          head: 340,
          reach: [{ to: [352, 650], hold: 'clasp', angle: -80 }],
          held: at(246, 330, video(), 0.92, -5),
        }),
        shoulder('lira', { ...her, at: [50, 500], head: 430 }),
      ),
    ),
    framed(
      { y: 672, width: 700, height: 550, top: [50, 0], bottom: [0, 40] },
      stack(
        flood(700, 600, '#b87a5a', '#6a4058', 20),
        glow(180, 120, 480, '#ffe0a0', 0.5),
        at(116, 190, applicationForm(), 1.06, -5),
        closeHand('varen', { wearing: 'modern', hold: 'pen', wrist: [560, 520], angle: -152, long: 230 }),
      ),
    ),
    // What has he done?
    framed(
      { y: 1240, width: 700, height: 540, top: [0, 40] },
      stack(
        flood(700, 574, '#ffd9a0', '#ff9a8a', 30),
        focusLines(700, 574, [350, 290], '#ffffff', 0.9),
        closeUp('lira', {
          mood: { open: 1.25, brow: 1, frown: -0.3, smile: -0.1, gape: 0, wide: 0.6 },
          look: { yaw: 8 },
          at: [350, 200],
          head: 900,
        }),
      ),
    ),
  ]),
  'pack/chapter5/bg_1/long1_2.png': strip(700, 1140, () => [
    framed(
      { width: 700, height: 760, bottom: [0, -50] },
      stack(
        flood(700, 760, '#ff6a4a', '#ffc85a', 60),
        focusLines(700, 760, [440, 490], '#fff3c8', 0.75),
        closeUp('lira', {
          mood: 'angry',
          look: { yaw: 34, pitch: 4 },
          eyes: 'ahead',
          at: [450, 490],
          head: 500,
        }),
      ),
      at(130, 150, soundWord('！！', 140, { fill: '#ffffff', rim: '#b8302a', tilt: 10 })),
    ),
    // Everything that is posted has gone.
    framed(
      { y: 732, width: 700, height: 390, top: [50, 0] },
      stack(
        street(700, 390, [2000, 1000], 2),
        at(130, 440, mailbox(), 0.86),
        person('varen', {
          ...him,
          stance: 'pointing',
          mood: { smile: 1, squint: 0.4, brow: 0.6 },
          look: { yaw: 14, tilt: -4 },
          at: [590, 800],
          height: 760,
        }),
      ),
    ),
  ]),
  // 203: three pages of what is good about her.
  'pack/chapter5/bg_1/long2.png': strip(700, 2470, () => [
    framed(
      { width: 700, height: 590, bottom: [0, 40] },
      stack(
        street(700, 630, [1500, 700], 1.5),
        person('lira', {
          ...her,
          stance: 'crossed',
          facing: 'right',
          mood: { open: 0.7, smile: -0.3, frown: 0.3, wry: 0.6 },
          look: { yaw: -46 },
          eyes: 'ahead',
          at: [130, 1000],
          height: 900,
        }),
        closeUp('varen', {
          ...him,
          mood: { smile: 1, squint: 0.5, brow: 0.5, blush: 0.4 },
          look: { yaw: 30, tilt: 4 },
          eyes: 'ahead',
          at: [480, 220],
          head: 320,
        }),
      ),
    ),
    framed(
      { y: 612, width: 700, height: 590, top: [0, 40] },
      stack(
        flood(700, 590, '#7fc4c0', '#e4f4d8', 20),
        streaks(700, 590, '#ffffff', 78, 18),
        at(560, -60, longList(760), 1.02, 5),
        closeUp('lira', {
          mood: 'surprised',
          look: { yaw: -34, pitch: -6 },
          eyes: 'ahead',
          at: [215, 330],
          head: 400,
        }),
      ),
      at(604, 520, soundWord('哗——', 100, { tilt: -10 })),
    ),
    framed(
      { y: 1222, width: 700, height: 660, bottom: [0, -60] },
      stack(
        flood(700, 660, '#ffe0b8', '#ff9f8a'),
        glow(430, 300, 460, '#fff8e4', 0.9),
        flowers(
          [
            [90, 420, 90],
            [640, 110, 110],
            [80, 90, 60],
          ],
          '#ffffff',
        ),
        closeUp('varen', {
          ...him,
          mood: { open: 0.55, smile: 0.3, brow: 0.3, frown: -0.4, blush: 0.6, gaze: [0, 0.9] },
          look: { yaw: 16, pitch: -12 },
          at: [455, 240],
          head: 400,
          reach: [{ to: [140, 690], hold: 'clasp', angle: -60 }],
          held: at(
            310,
            600,
            `<path d="M-190 -90L210 -130L250 180L-170 200z" fill="#fffaf0" stroke="#3a2340" stroke-width="6" stroke-linejoin="round"/>${words('17. 骂人的时候声音好听', 26, -24, 36, '#c23a30', 'transform="rotate(-5)"')}`,
          ),
        }),
      ),
    ),
    // Number eighteen, as he remembers it.
    framed(
      { y: 1850, width: 700, height: 610, top: [34, 0] },
      stack(
        place('diningRoom', { width: 700, height: 610, time: 'night', at: [1350, 700], zoom: 1.5 }),
        glow(350, 380, 460, '#ffc070', 0.5),
        closeUp('lira', {
          mood: 'shy',
          look: { yaw: -30, pitch: -8 },
          at: [120, 356],
          head: 204,
          light: 'lamp',
        }),
        closeUp('varen', {
          wearing: 'modern',
          mood: 'smile',
          look: { yaw: 34 },
          eyes: 'ahead',
          at: [604, 372],
          head: 220,
          light: 'lamp',
        }),
        '<path d="M0 530h700v90H0z" fill="#8a4a3c"/><path d="M0 526h700v10H0z" fill="#ffcf8a"/>',
        at(268, 560, noodles(), 0.72),
        `<g transform="translate(440 566) scale(-.72 .72)">${noodles('#f5b544')}</g>`,
      ),
    ),
  ]),
};

/** Two pages, shot and answer. */
const faces: Catalogue = {
  'pack/chapter5/bg_1/lirabg.png': view(750, 1624, () =>
    stack(
      place('shoppingStreet', { width: 750, height: 1624, time: 'day', at: [620, 812], zoom: 1.25 }),
      dim(750, 1624, 0.4, '#3a4a8a'),
      closeUp('lira', {
        stance: 'crossed',
        mood: { open: 0.7, smile: -0.6, brow: 0.2, frown: -0.7, gaze: [-0.5, 0.5] },
        look: { yaw: 34, pitch: -8, tilt: 3 },
        at: [440, 480],
        head: 440,
        light: 'day',
      }),
    ),
  ),
  'pack/chapter5/bg_1/vrbg.png': view(750, 1624, () =>
    stack(
      place('shoppingStreet', { width: 750, height: 1624, time: 'day', at: [2080, 812], zoom: 1.25 }),
      glow(420, 520, 760, '#ffb45a', 0.6),
      closeUp('varen', {
        wearing: 'modern',
        mood: { smile: 0.3, brow: 0.2, frown: -0.6, open: 0.9 },
        look: { yaw: -20, tilt: -3 },
        at: [420, 620],
        head: 560,
        light: 'lamp',
      }),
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

export const confessionComic: Catalogue = {
  ...confession,
  ...faces,
  ...mockers,
  ...deal,
  ...gate,
  ...balloons,
};

/** The end of the last game: everybody looks at the cup, and she looks at somebody. */
import { beams, flurry, paper } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { framed } from '#art/kit/panel';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, fade, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, type Picture, picture, view } from '#art/picture';
import { player, team } from './players';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter11/bg_4/${name}.png`;
const light = 'stage';
const PAPER = ['#ffd24a', '#ff7a9c', '#8fe0ff', '#fffaf0'];

const gold = dyed('#ffc23a');
/** Its middle is at 0, 0; it is 420 high, and each handle is held 140 away from it. */
const cup = (): Drawing =>
  stack(
    '<path d="M-112 -168q-96 -14 -70 74q18 62 100 66M112 -168q96 -14 70 74q-18 62 -100 66" fill="none" stroke="#6a3418" stroke-width="34" stroke-linecap="round"/><path d="M-112 -168q-96 -14 -70 74q18 62 100 66M112 -168q96 -14 70 74q-18 62 -100 66" fill="none" stroke="#ffd86a" stroke-width="22" stroke-linecap="round"/>',
    surface(path('-26,40! 26,40! 34,130! -34,130!'), gold, { depth: 14 }),
    surface(path('-132,-206! 132,-206! 118,-60 76,34 0,62 -76,34 -118,-60'), gold, { depth: 46 }),
    '<ellipse cx="0" cy="-206" rx="132" ry="20" fill="#ffe9a0" stroke="#6a3418" stroke-width="5"/><ellipse cx="0" cy="-204" rx="112" ry="12" fill="#b8742a"/><path d="M-96 -160Q-92 -40 -44 14" fill="none" stroke="#fffbe0" stroke-width="15" stroke-linecap="round"/><path d="M-62 -164Q-62 -90 -44 -50" fill="none" stroke="#fffbe0" stroke-width="7" stroke-linecap="round"/>',
    surface(path('-84,128! 84,128! 96,206! -96,206!'), dyed('#5a3a78'), { depth: 14 }),
  );

/** They stand behind it. */
const board = (): Drawing =>
  stack(
    surface(path('-20,1190! 770,1190! 770,1700! -20,1700!'), dyed('#4a2f8a'), { depth: 10 }),
    `<path d="M-10 1184H760V1210H-10z" fill="#ffd86a" ${pen(5)}/>`,
    words('总冠军', 375, 1392, 180, '#ffd86a', 'stroke="#2a1836" stroke-width="16" paint-order="stroke"'),
  );

const champions = (): Drawing =>
  stack(
    flood(750, HIGH, '#35246e', '#f08a4a', 0),
    beams(
      1500,
      '#fff0c8',
      [
        [60, 100, 400],
        [660, 380, 700],
        [360, 180, 560],
      ],
      0.6,
    ),
    glow(430, 330, 620, '#ffe08a', 1),
    distant(
      stack(
        at(390, 300, cup(), 0.85),
        closeUp('ostan', {
          at: [520, 500],
          head: 200,
          look: { yaw: 20, pitch: 16 },
          eyes: 'ahead',
          mood: { smile: 1, open: 0.8, gape: 0.4, teeth: 1, blush: 0.4 },
          light,
        }),
        closeUp('jory', {
          at: [120, 570],
          head: 250,
          facing: 'right',
          look: { yaw: -30, pitch: 18, tilt: -8 },
          eyes: 'ahead',
          mood: 'joking',
          reach: [undefined, { to: [250, 300], hold: 'grip', angle: -70 }],
          light,
        }),
        closeUp('fenno', {
          at: [690, 560],
          head: 240,
          look: { yaw: 34, pitch: 18, tilt: 8 },
          eyes: 'ahead',
          mood: 'joking',
          reach: [{ to: [530, 300], hold: 'grip', angle: -110 }],
          light,
        }),
      ),
      1.4,
    ),
    closeUp('dorin', {
      ...team,
      at: [572, 730],
      head: 250,
      look: { yaw: 48, pitch: -4, tilt: -20 },
      eyes: 'ahead',
      mood: { open: 0, squint: 1, smile: 1, gape: 1, wide: 1.15, teeth: 1, frown: -1.2, tears: 1, blush: 1 },
      light,
    }),
    closeUp('lira', {
      ...player,
      at: [292, 676],
      head: 375,
      look: { yaw: 10, pitch: 6, tilt: -6 },
      mood: {
        open: 1.1,
        squint: 0.35,
        gaze: [0.9, -0.1],
        brow: 0.7,
        frown: -1.3,
        smile: 0.9,
        lean: 0,
        gape: 0.55,
        wide: 0.9,
        teeth: 1,
        blush: 1,
        tears: 1,
      },
      light,
    }),
    flurry({
      width: 750,
      height: 1150,
      bit: paper,
      colours: PAPER,
      count: 44,
      size: 22,
      seed: 5,
      free: (x, y) =>
        Math.hypot(x - 292, y - 710) < 230 ||
        Math.hypot(x - 572, y - 730) < 140 ||
        Math.hypot(x - 520, y - 500) < 90,
    }),
    fade(750, 930, 270, '#2a1c5c', 0.85),
    board(),
  );

/** He stands very still, so that none of it falls down. */
const unbrushed = (): Drawing =>
  stack(
    behind('arena', 10, { time: 'night', at: [1353, 700], zoom: 1.4 }),
    glow(420, 300, 480, '#ffd8a0', 0.35),
    closeUp('halden', {
      wearing: 'officer',
      at: [375, 420],
      head: 400,
      look: { yaw: -20, pitch: -4, tilt: 4 },
      mood: { open: 0.7, smile: 0.05, lean: 0, frown: -1, brow: 0.4, gaze: [0.2, 0.6] },
      light,
    }),
    flurry({
      width: 750,
      height: HIGH,
      bit: paper,
      colours: PAPER,
      count: 90,
      size: 24,
      seed: 11,
      free: (x, y) => y < 640 && Math.hypot(x - 375, y - 440) < 270,
    }),
  );

/** Whom she looks at. */
const watcher = (colours: readonly [string, string], ...who: (() => Drawing)[]): Picture =>
  picture(690, 430, () =>
    stack(
      framed(
        { width: 690, height: 430, top: [30, 0] },
        stack(
          flood(690, 430, ...colours, 20),
          glow(350, 220, 420, '#ffffff', 0.45),
          ...who.map(draw => draw()),
        ),
      ),
    ),
  );
const paperRain = (free: (x: number, y: number) => boolean): Drawing =>
  flurry({ width: 690, height: 430, bit: paper, colours: PAPER, count: 30, size: 20, seed: 3, free });

/** He is on the screen, and his hand is on the glass. */
const varen = watcher(
  ['#5a1830', '#ff8a4a'],
  () =>
    closeUp('varen', {
      at: [290, 205],
      head: 330,
      look: { yaw: 16, tilt: -3 },
      mood: { open: 0.85, squint: 0.3, smile: 1, lean: 0.4, brow: 0.3, frown: -0.6, blush: 0.7 },
      bottom: 460,
      light: 'screen',
    }),
  () => closeHand('varen', { hold: 'flat', wrist: [590, 420], angle: -94, long: 190, light: 'screen' }),
);
/** For once he had a seat, and is standing up. */
const halden = watcher(
  ['#14383c', '#6fc8a8'],
  () =>
    closeUp('halden', {
      wearing: 'private',
      at: [340, 205],
      head: 330,
      look: { yaw: 14, pitch: 4, tilt: 5 },
      mood: {
        open: 0.72,
        squint: 0.6,
        smile: 1,
        lean: 0,
        gape: 0.35,
        teeth: 1,
        brow: 0.5,
        frown: -1,
        blush: 0.8,
      },
      bottom: 460,
      light,
    }),
  () => paperRain((x, y) => Math.hypot(x - 340, y - 240) < 150),
);
/** He has climbed on his chair, and has forgotten to be calm. */
const teoric = watcher(
  ['#1c3a7c', '#8fe0ff'],
  () =>
    closeUp('teoric', {
      wearing: 'private',
      at: [340, 210],
      head: 330,
      look: { yaw: 10, pitch: 6, tilt: -5 },
      mood: { open: 1.05, smile: 1, lean: 0, gape: 0.5, teeth: 1, brow: 0.7, frown: -0.9, blush: 0.8 },
      bottom: 460,
      light,
    }),
  () => paperRain((x, y) => Math.hypot(x - 340, y - 240) < 150),
);

export const victory: Catalogue = {
  [file('watches1')]: varen,
  [file('watches2')]: halden,
  [file('watches3')]: teoric,
  [file('champions')]: view(750, HIGH, champions),
  [file('unbrushed')]: view(750, HIGH, unbrushed),
};

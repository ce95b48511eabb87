/** How it can end with Teoric: two seats that stay empty, one more season, the front row. */
import { colours } from '#art/kit/colours';
import { beams, flurry, petal } from '#art/kit/effects/air';
import { focusLines } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow } from '#art/kit/light';
import { audience } from '#art/kit/people/audience';
import { dogSits } from '#art/kit/people/dog';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import { type Couple, varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { lit } from '../story/backdrop';

const colour = colours.teoric;

/** From behind, with what is written on its cover. */
const seatFromBehind = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    stack(
      surface(
        path('-112,-40 0,-72 112,-40 150,60 166,300 160,900! -160,900! -166,300 -150,60'),
        dyed('#4670b8'),
        {
          depth: 34,
          folds: [
            [path('-120,220 0,246 120,220'), 12],
            [path('-124,420 0,448 124,420'), 12],
            [path('-126,620 0,650 126,620'), 12],
          ],
        },
      ),
      surface(path('-110,-44 0,-78 110,-44 126,40 124,150! 0,164 -124,150! -126,40'), dyed('#fff6e8'), {
        depth: 12,
      }),
      words('家属席', 0, 46, 62, '#3a4a7c'),
      words('Teoric', 0, 108, 46, '#e4503a'),
    ),
    0.84,
  );

const neighbour = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    `<path d="M-130 500Q-140 130 -60 100H60Q140 130 130 500z" fill="#10123a"/><circle r="96" fill="#10123a"/><path d="M-30 -150L-10 -330" stroke="#8ae0ff" stroke-width="20" stroke-linecap="round"/><path d="M30 -140L60 -300" stroke="#ff9ac0" stroke-width="20" stroke-linecap="round"/>${glow(10, -250, 130, '#8ac0ff', 0.5)}`,
  );

/** The tickets are hers to send now. Nobody has come yet. */
const twoEmptySeats = (): Drawing =>
  stack(
    flood(750, 1624, '#141a52', '#2a2470'),
    distant(
      `<path d="M90 110H660V470H90z" fill="#3a58b8" stroke="#7fd6ff" stroke-width="10"/>${words('五月', 375, 370, 230, '#dff2ff')}`,
      3,
    ),
    '<path d="M-10 806H760V830H-10z" fill="#7fd6ff"/><path d="M-10 822H760V1160H-10z" fill="#1c2260"/>',
    beams(1000, '#fff0c0', [[355, 150, 600]], 0.75),
    '<ellipse cx="375" cy="814" rx="210" ry="24" fill="#fff6d8" fill-opacity=".85"/>',
    person('lira', {
      stance: 'shy',
      wearing: 'team',
      mood: { open: 0.8, frown: -1.2, brow: 0.3, smile: 0.3, blush: 0.5, tears: 1 },
      look: { yaw: 10, pitch: -16 },
      eyes: 'ahead',
      at: [375, 824],
      height: 630,
      light: 'stage',
    }),
    // everybody else has somebody beside them
    neighbour(-6, 1000) + neighbour(756, 1010),
    seatFromBehind(236, 960),
    seatFromBehind(514, 960),
  );

/** His right hand, and the whole street hears it. */
const highFive: Couple = {
  from: 84,
  his: {
    feels: 'smile',
    act: {
      hips: '-0.1,4.05,0',
      lean: [0, 2, 4],
      look: [0, -6, 0],
      right: ['1.35,7.15,-0.3', 'stop', '-0.3,-0.6,-1', '0.3,1,0', '1,-0.2,0'],
      left: ['-0.3,3.9,0.9', 'relaxed', '-1,0,0.5'],
      feet: [
        ['0.5,0.3,-0.3', '1,0,-0.1'],
        ['-0.7,0.4,0.3', '1,-0.2,0.1'],
      ],
    },
  },
  hers: {
    at: '3.02,0,0',
    heading: 180,
    feels: 'joking',
    cloth: { wind: 0.4 },
    act: {
      hips: '0.1,4.7,0',
      lean: [4, -2, -6],
      look: [0, 14, 0],
      right: ['-0.9,5.2,-0.9', 'fist', '-1,0.4,-0.6'],
      left: ['@1.62,7.15,-0.3', 'stop', '-0.3,-0.6,1', '0.3,1,0', '1,-0.2,0'],
      feet: [
        ['0.5,0.9,-0.2', '0.6,-0.8,0'],
        ['-1.4,1.7,0.2', '-0.3,-1,0'],
      ],
    },
  },
  order: 'his.right hers.left his hers',
};

/** October before the club. Everybody has seen the interview. */
const clubStreet = (): Drawing =>
  stack(
    flood(750, 1624, '#6ab8f0', '#fff0c0'),
    distant(
      stack(
        '<path d="M-20 340L190 420V1300H-20z" fill="#e8a890"/><path d="M770 300L580 400V1300H770z" fill="#c8b0d8"/><path d="M20 520h60v110h-60z M110 540h50v100h-50z M20 740h60v110h-60z M110 750h50v100h-50z M620 520h50v100h-50z M700 500h60v110h-60z M620 740h50v100h-50z" fill="#fff4d8"/>',
        '<circle cx="60" cy="470" r="150" fill="#f0a04a"/><circle cx="180" cy="560" r="90" fill="#f6c05a"/><circle cx="720" cy="430" r="150" fill="#e8804a"/><circle cx="610" cy="540" r="80" fill="#f0a04a"/>',
      ),
      6,
    ),
    focusLines(750, 1624, [375, 330], '#ffffff', 0.7, 5),
    glow(375, 330, 430, '#fffbe0', 1),
  );

/** Whoever stands before us takes a picture of it. */
const phoneHeldUp = (x: number, y: number, turn: number): Drawing =>
  at(
    x,
    y,
    `<path d="M-8 0L-20 190" stroke="#3a2340" stroke-width="62" stroke-linecap="round"/><path d="M-8 0L-20 190" stroke="#8a5a80" stroke-width="50" stroke-linecap="round"/><rect x="-56" y="-150" width="112" height="176" rx="15" fill="#241c44" ${pen(5)}/><path d="M-46 -138h92v146h-92z" fill="#bfe6ff"/><circle cy="-112" r="15" fill="#fff6c0"/><path d="M-40 8v-60q16 -20 30 -4l14 -50M40 8v-64q-16 -20 -30 -4l-8 -46" fill="none" stroke="#45b4e6" stroke-width="11"/><path d="M40 8v-64q-16 -20 -30 -4l-8 -46" fill="none" stroke="#ffffff" stroke-width="11"/>`,
    0.9,
    turn,
  );

/** “就一个？” “先一个。” */
const oneMoreSeason = (): Drawing =>
  stack(
    clubStreet(),
    together(highFive, {
      who: ['teoric', 'lira'],
      wearing: ['club', 'team'],
      at: [606, 1540],
      height: 1200,
      light: { rim: '#fff6d0', air: '#ffd08a', strength: 0.25 },
    }),
    flurry({
      width: 750,
      height: 1200,
      bit: petal,
      colours: ['#f0a03c', '#e8743a', '#f6c85a'],
      count: 40,
      size: 24,
      seed: 3,
      free: (_, y) => y > 400 && y < 640,
    }),
    phoneHeldUp(110, 1190, -8),
    phoneHeldUp(390, 1230, 3),
    phoneHeldUp(664, 1180, 9),
    audience(750, [[1400, 0.8, 5]], 'away'),
  );

const closeAtLast = varied('cheek', {
  his: {
    mood: { open: 0.9, smile: 0.4, lean: 0, frown: -0.7, blush: 1 },
    act: {
      lean: [4, 14, 24],
      left: ['1.14,5.9,0.55', 'cheek', '0,-1,0.7', '0.75,0.62,-0.1', '0.1,0,-1'],
    },
  },
  hers: {
    at: '1.92,0,0',
    feels: {},
    mood: { open: 0.8, smile: 0.6, lean: 0, frown: -1.2, blush: 0.9, tears: 1 },
    act: {
      hips: '0.1,4.3,0',
      lean: [0, 4, 10],
      look: [0, 12, 0],
      right: ['0.8,5.5,-0.5', 'clasp', '-0.3,-1,-0.6', '0.7,0.6,0'],
      left: ['@0.4,5.2,0.1', 'waist', '0,-1,0.6'],
      feet: [
        ['-0.1,0.5,-0.2', '0.7,-0.7,0.1'],
        ['0.1,0.5,0.2', '0.7,-0.7,-0.1'],
      ],
    },
  },
  order: 'his.right hers.left his hers his.left hers.right',
});

/** The cafe where he has looked for her: machine five is on. */
const underTheAwning = (): Drawing =>
  stack(
    flood(750, 1624, '#3f4a94', '#e8908a'),
    distant(
      stack(
        sparkle(750, 900, 46, ['#ffcf8a', '#ff9ab0', '#8ad0ff'], 12, 60),
        '<path d="M-20 230H330V1080H-20z" fill="#ffc470"/><path d="M30 270h230v150H30z" fill="#2a2450"/><path d="M44 284h202v122H44z" fill="#8ae0f0"/>',
        words('5', 145, 386, 110, '#2a4a7c'),
        '<path d="M330 230V1080H-20M-20 450H330" fill="none" stroke="#6a2c44" stroke-width="20"/><path d="M-20 1080H350V1624H-20z" fill="#8a4450"/>',
      ),
      4,
    ),
    glow(120, 560, 560, '#ffd08a', 0.7),
    Array.from(
      { length: 6 },
      (_, i) =>
        `<path d="M${i * 140 - 40} -10h140v190q-70 70 -140 0z" fill="${i % 2 ? '#fffaf0' : '#d8503c'}" ${pen(5)}/><path d="M${i * 140 + 30} ${252 + ((i * 53) % 70)}q-10 20 0 29q10 -9 0 -29" fill="#dff2ff"/>`,
    ).join(''),
  );

/** “别闭眼。” The rain stopped long ago, and only the dog has noticed. */
const frontRow = (): Drawing =>
  stack(
    underTheAwning(),
    together(closeAtLast, {
      who: ['teoric', 'lira'],
      wearing: ['private'],
      at: [560, 1890],
      height: 1580,
      bottom: 1500,
      light: { rim: '#ffe0a8', air: '#ff9a7a', strength: 0.25, left: true },
    }),
    dogSits(120, 1200, 0.9, 6),
    lit([330, 560], 1150, '#6a5ab0', '#ffe8e0'),
  );

export const teoricEndings: Moment[] = [
  { title: '两个空座位', colour, paint: twoEmptySeats, closeUp: [375, 410, 480] },
  { title: '再来一季', colour, paint: oneMoreSeason, closeUp: [375, 520, 660] },
  { title: '永远的前排', colour, paint: frontRow, closeUp: [375, 560, 460] },
];

/** The full pages of the comic: a hall that watches, her hands, a lesson at night, and a chair that nobody sits on. */
import { focusLines, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { audience } from '#art/kit/people/audience';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { at, dim, fade, flood, pen, stack, words } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter10/bg_3/${name}.png`;
const hall = scenery('campHall', 'day');
const late = scenery('campHall', 'night');

/** Today the camp is on air. */
const onAir = (): Drawing =>
  stack(
    hall(750, HIGH, [1353, 812], 1.1),
    dim(750, HIGH, 0.3, '#1a1650'),
    glow(375, 480, 460, '#8fd8ff', 0.6),
    // It hangs so low that a short phone shows all of it.
    at(
      75,
      218,
      stack(
        `<path d="M90 -280V190M660 -280V190" ${pen(9, '#3a3566')}/><path d="M50 180H700V520H50z" fill="#1c1a58" ${pen(9)}/><path d="M68 198H682V502H68z" fill="#2a2c84"/>`,
        words('选拔赛', 375, 378, 150, '#ffd24a', 'stroke="#5a1f3c" stroke-width="18" paint-order="stroke"'),
        words('青训营', 190, 462, 52, '#ffb06a'),
        words('VS', 375, 464, 50, '#ffffff'),
        words('V.O.R.X', 560, 462, 52, '#8fe0ff'),
        '<rect x="86" y="214" width="132" height="46" rx="23" fill="#e4503a"/><circle cx="112" cy="237" r="9" fill="#fff"/>',
        words('直播', 166, 251, 34, '#ffffff'),
      ),
      0.8,
    ),
    audience(
      750,
      [
        [700, 0.42, 9],
        [800, 0.55, 8],
        [930, 0.72, 7],
        [1130, 0.9, 5],
        [1390, 1.15, 4],
      ],
      'wow',
    ),
  );

/** Whoever sits further back comes first. */
const TEAM = [
  ['rik', 78, 150, 180],
  ['rok', 492, 112, 168],
  ['dorin', 606, 226, 214],
  ['ivo', 206, 214, 220],
  ['lira', 380, 236, 280],
] as const;

/** Five who look over their screens. */
const monitors = (): Drawing =>
  stack(
    glow(375, 260, 430, '#ffe08a', 0.55),
    TEAM.map(([who, x, y, head]) =>
      closeUp(who, {
        mood: who === 'dorin' ? { open: 1.2, smile: 0.6 } : { open: 0.95, frown: 0.35, smile: 0.1 },
        look: { yaw: (375 - x) / -24, pitch: -4 },
        at: [x, y],
        head,
        light: 'screen',
      }),
    ).join(''),
    // all of them stand on the same table
    TEAM.map(
      ([who, x, , head]) =>
        `<path d="M${x - head * 0.34} ${580 - head * 0.62}h${head * 0.68}V580h-${head * 0.68}z" fill="#2a2748" ${pen(7)}/><circle cx="${x}" cy="${580 - head * 0.32}" r="${head * 0.11}" fill="${who === 'lira' ? '#ffb45a' : '#6fc4b8'}" ${pen(4)}/>`,
    ).join(''),
    '<path d="M0 590H750V900H0z" fill="#d8b088"/><path d="M0 560H750V610H0z" fill="#fff2dc"/><path d="M0 604H750V626H0z" fill="#4f9a8a"/>',
    words('零分也得吃饭，赢了也得跑圈', 375, 764, 50, '#8a5a3a'),
  );

/** Nobody hears the hall any more. */
const hands = (): Drawing =>
  stack(
    flood(750, HIGH, '#1c1f5c', '#3a2f7c', 12),
    focusLines(750, HIGH, [375, 560], '#4f6fd0', 0.8),
    closeUp('lira', {
      mood: { open: 0.95, frown: 0.55, smile: 0.15 },
      look: { yaw: -10, pitch: -12 },
      eyes: 'ahead',
      at: [375, 480],
      head: 640,
      light: 'screen',
    }),
    '<path d="M-20 900H770V1624H-20z" fill="#241f52"/><path d="M-20 892H770v16H-20z" fill="#8fd0ff" fill-opacity=".7"/>',
    at(375, 1010, keyboard(390, 330, 360, true), 1.05),
    closeHand('lira', { hold: 'typing', wrist: [196, 1450], angle: -74, long: 340, light: 'screen' }),
    closeHand('lira', { hold: 'typing', wrist: [620, 1530], angle: -108, long: 320, light: 'screen' }),
  );

/** The evening before last: two people in a hall for thirty. */
const lesson = (): Drawing =>
  stack(
    late(750, HIGH, [1180, 812], 1.05),
    dim(750, HIGH, 0.34, '#2a1440'),
    // What stands on the board is of no use now.
    `<g transform="translate(0 960) scale(1 -1)">${fade(750, 0, 960, '#3a2440', 0.96)}</g>`,
    glow(430, 900, 520, '#ffc070', 0.7),
    person('lira', { stance: 'typing', facing: 'right', at: [330, 1330], metre: 430, light: 'lamp' }),
    person('teoric', {
      wearing: 'club',
      stance: 'pocket',
      facing: 'right',
      look: { yaw: -30, pitch: -14 },
      eyes: 'ahead',
      at: [130, 1380],
      metre: 430,
      light: 'lamp',
    }),
  );

/** She has got up so fast that it is still rolling. */
const chair = (): Drawing =>
  stack(
    flood(750, HIGH, '#5a1f4c', '#c8456a', 16),
    streaks(750, HIGH, '#ff9ab0', -8, 40),
    '<path d="M-20 1180H770V1624H-20z" fill="#3a1636"/>',
    '<ellipse cx="500" cy="1420" rx="230" ry="34" fill="#1c0a20" fill-opacity=".5"/>',
    at(
      500,
      1400,
      stack(
        `<path d="M-18 -250h36v150h-36z" fill="#2a2340" ${pen(6)}/><path d="M0 -110L-150 -20M0 -110L150 -20M0 -110V-6M0 -110L-80 0M0 -110L84 0" ${pen(24, '#2a2340')}/>`,
        [-150, -80, 0, 84, 150].map(x => `<circle cx="${x}" cy="0" r="20" fill="#140e22"/>`).join(''),
        `<path d="M-150 -300H150Q176 -240 140 -236H-140Q-176 -240 -150 -300z" fill="#d8456a" ${pen(8)}/>`,
        `<path d="M-130 -310Q-170 -560 -110 -730Q0 -780 110 -730Q170 -560 130 -310z" fill="#3a2f58" ${pen(9)}/><path d="M-74 -330Q-104 -550 -62 -690Q0 -716 62 -690Q104 -550 74 -330z" fill="#d8456a"/>`,
        words('五', 0, -440, 150, '#ffffff'),
      ),
      1,
      14,
    ),
    person('mirela', {
      stance: 'overShoulder',
      facing: 'right',
      seen: 'back',
      at: [180, 1560],
      metre: 640,
      light: 'stage',
    }),
    at(560, 500, soundWord('哐！', 190, { fill: '#ffe08a', tilt: 10 })),
  );

const tap = (size: number): Drawing =>
  at(size / 2 + 10, size / 2 + 6, soundWord('哒', size, { fill: '#bff0ff', rim: '#1c2a66', tilt: -10 }));

const memory = (letter: string): Drawing =>
  words(letter, 40, 62, 68, '#fff3dc', 'stroke="#5a2f48" stroke-width="12" paint-order="stroke"');

export const pages: Catalogue = {
  [file('mainbg1')]: view(750, HIGH, onAir),
  [file('mainbg1_1')]: picture(750, 900, monitors),
  [file('mainbg2')]: view(750, HIGH, hands),
  [file('mainbg3')]: view(750, HIGH, lesson),
  [file('mainbg4')]: view(750, HIGH, chair),
  [file('da1')]: picture(150, 150, () => tap(118)),
  [file('da2')]: picture(120, 120, () => tap(92)),
  [file('da3')]: picture(190, 190, () => tap(150)),
  [file('hui')]: picture(80, 80, () => memory('回')),
  [file('yi')]: picture(80, 80, () => memory('忆')),
  [file('linebg')]: picture(
    14,
    220,
    () => '<path d="M4 0H10V210L7 220L4 210z" fill="#fff3dc" stroke="#5a2f48" stroke-width="2"/>',
  ),
};

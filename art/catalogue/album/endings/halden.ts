/** How it can end with Halden: a window that stays dark, two that are lit, a form with an empty line. */
import { colours } from '#art/kit/colours';
import { sparkle } from '#art/kit/effects/marks';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow } from '#art/kit/light';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { distant, inside } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, stack } from '#art/kit/shapes';
import { cup } from '#art/kit/things/decoration';
import type { Drawing } from '#art/picture';
import { registration } from '../keepsakes';
import { lit } from '../story/backdrop';

const colour = colours.halden;

/** A house that runs away from us on the left, one window open; whoever leans out of it holds a bowl of noodles. */
const houseOnTheLeft = (wall: string, shade: string, bowl: string, somebody: Drawing): Drawing =>
  stack(
    `<path d="M-20 -140L236 96V1700H-20Z" fill="${wall}"/><path d="M210 72L236 96V1700H210Z" fill="${shade}"/>`,
    // other people's windows are dark
    `<path d="M50 50L176 168V316L50 226Z M50 1190L176 1110V1440H50Z" fill="${shade}"/>`,
    '<path d="M36 372L190 436V1010L36 1064Z" fill="#ffcf80"/><path d="M36 372L190 436V600L36 560Z" fill="#fff0c0"/><path d="M36 372L190 436V1010L36 1064Z" fill="none" stroke="#3a2340" stroke-width="14"/>',
    glow(150, 700, 330, '#ffc46a', 0.6),
    inside('M36 -200H900V1010H190L36 1064Z', somebody),
    `<path d="M36 366V1070" stroke="#3a2340" stroke-width="14"/><path d="M14 1064L216 990L256 1006V1032L34 1110L14 1096Z" fill="#e8c8a8" stroke="#3a2340" stroke-width="5"/>`,
    at(214, 974, noodles(bowl), 0.9),
  );

const noodles = (colour: string): Drawing =>
  `<path d="M-16 -60q-22 -40 4 -76t-4 -70M22 -56q-18 -34 4 -66" fill="none" stroke="#ffffff" stroke-width="10" stroke-linecap="round" stroke-opacity=".4"/><path d="M-62 -34H62Q58 26 26 34H-26Q-58 26 -62 -34z" fill="${colour}" stroke="#3a2340" stroke-width="5"/><ellipse cy="-34" rx="62" ry="15" fill="#ffe6a0" stroke="#3a2340" stroke-width="5"/><path d="M-40 -36q14 -8 28 0t28 0t24 -2" fill="none" stroke="#e0a850" stroke-width="5"/>`;

/** Seventeen metres. Nobody crosses them tonight. */
const neighbours = (): Drawing => {
  const leaning = { stance: 'railing', facing: 'right', furniture: false, eyes: 'ahead' } as const;
  const eating = [
    { to: [176, 950], hold: 'rest' },
    { to: [222, 880], hold: 'chopsticks', angle: 14 },
  ] as const;
  return stack(
    nightSky(750, 1624, '#7a6ac0'),
    stars(750, 420, 40, 4),
    glow(375, 560, 420, '#fff0c0', 0.6),
    at(375, 560, moon(176)),
    // the street, six floors down
    at(236, 1060, sparkle(278, 260, 34, ['#ffcf8a', '#ff9ab0', '#8ad0ff'], 9, 16)),
    houseOnTheLeft(
      '#4a4288',
      '#37306c',
      '#e4705a',
      person('lira', {
        ...leaning,
        mood: { smile: 1, lean: 0, squint: 0.5, blush: 0.9 },
        look: { yaw: -84, pitch: 8 },
        at: [70, 1520],
        height: 1090,
        reach: eating,
        light: 'night',
      }),
    ),
    `<g transform="translate(750 0) scale(-1 1)">${houseOnTheLeft(
      '#3f4a86',
      '#2e386a',
      '#5fae91',
      person('halden', {
        ...leaning,
        wearing: 'private',
        mood: { smile: 0.9, lean: 0, open: 0.8, blush: 0.6 },
        look: { yaw: -84, pitch: -4 },
        at: [60, 1540],
        height: 1190,
        reach: eating,
        light: 'night',
      }),
    )}</g>`,
  );
};

/** His hand is on her cheek, her fingers are on his wrist: she counts, and he has never been so easy to read. */
const pulse = varied('cheek', {
  his: {
    mood: { open: 0.72, smile: 0.9, lean: 0, frown: -0.8, blush: 1 },
    act: {
      lean: [2, 12, 22],
      look: [0, -16, 0],
      left: ['1.52,5.58,0.45', 'cheek', '0,-1,0.7', '0.75,0.62,-0.1', '0.1,0,-1'],
    },
  },
  hers: {
    at: '2.1,0,0',
    feels: {},
    mood: { open: 0.8, smile: 1, lean: 0, squint: 0.5, blush: 0.9, tears: 1 },
    act: {
      hips: '0.1,4.1,0',
      lean: [0, 4, 10],
      look: [0, 14, 0],
      right: ['0.72,5.84,-0.4', 'clasp', '-0.3,-1,-0.6', '0.7,0.6,0'],
      left: ['@0.92,5.36,0.1', 'rest', '0,-1,0.6', '0.5,0.8,0'],
    },
  },
  order: 'his hers.left hers his.left hers.right his.head',
});

/** Behind the frosted door two mothers are waiting, a six and a seven. */
const surgery = (): Drawing =>
  stack(
    flood(750, 1624, '#bfe0d4', '#7fae9e', 10),
    distant(
      stack(
        '<path d="M430 60H800V900H430Z" fill="#fff8dc"/><path d="M430 620L520 560L600 600L700 520L800 580V900H430Z" fill="#d4e8d0"/>',
        Array.from(
          { length: 9 },
          (_, i) => `<path d="M430 ${70 + i * 44}H800v20H430Z" fill="#e8f4ec"/>`,
        ).join(''),
        '<path d="M430 60V900H800M610 470V900" fill="none" stroke="#6f9c8e" stroke-width="16"/>',
        '<path d="M30 120H330V1300H30Z" fill="#e4d0ac"/><path d="M66 160H294V600H66Z" fill="#fff4dc"/><path d="M84 600q-4 -150 50 -170q-40 -20 -36 -66q10 -50 56 -44q46 6 42 56q-4 34 -30 52q30 10 34 60q10 -40 36 -48q-30 -20 -22 -60q12 -40 50 -34v254z" fill="#d8a89c" fill-opacity=".8"/><path d="M66 160H294V600H66Z" fill="none" stroke="#a8845c" stroke-width="12"/>',
      ),
      4,
    ),
    glow(600, 400, 620, '#fffbe4', 0.8),
  );

/** “一百一。你刚才跑了？” */
const family = (): Drawing =>
  stack(
    surgery(),
    together(pulse, {
      who: ['halden', 'lira'],
      wearing: ['white'],
      at: [550, 1900],
      height: 1640,
      bottom: 1500,
      light: { rim: '#ffe2c0', air: '#ffd0a0', strength: 0.2 },
    }),
    // on the hand that wears it the ring isn't cold any more
    at(
      320,
      806,
      `${glow(0, 0, 40, '#ffffff', 0.9)}<path d="M-9 -5L8 6" stroke="#5a2a1a" stroke-width="8"/><path d="M-9 -5L8 6" stroke="#ffd24a" stroke-width="5"/><path d="M0 -9L7 0L-1 8L-7 -1z" fill="#e4fffa" stroke="#3a2340" stroke-width="1.5"/>`,
    ),
    '<path d="M-10 1190L760 1150V1630H-10Z" fill="#c9946a"/><path d="M-10 1190L760 1150V1166L-10 1208Z" fill="#ffe4bc"/>',
    at(330, 1262, registration('家属'), 0.88, -4),
    at(
      644,
      1290,
      '<path d="M-50 70L44 -74" stroke="#3a2340" stroke-width="25" stroke-linecap="round"/><path d="M-50 70L44 -74" stroke="#3f9f7f" stroke-width="15" stroke-linecap="round"/><path d="M-64 92L-54 74" stroke="#3a2340" stroke-width="9" stroke-linecap="round"/>',
    ),
    lit([480, 520], 1200, '#8a9ac0', '#fff4e4'),
  );

/** His flat is empty. The only light is the window that he looked at for fourteen years: hers. */
const nobodyAnswers = (): Drawing => {
  const windows = Array.from(
    { length: 20 },
    (_, i) => [130 + (i % 4) * 136, 210 + Math.floor(i / 4) * 190] as const,
  );
  return stack(
    flood(750, 1624, '#20265c', '#10123a'),
    '<path d="M80 130H670V1120H80Z" fill="#3a4a94"/>',
    windows.map(([x, y]) => `<path d="M${x} ${y}h78v104h-78z" fill="#2a3272"/>`).join(''),
    glow(577, 452, 260, '#ffc86a', 0.8),
    '<path d="M538 400h78v104h-78z" fill="#ffe6a0"/><path d="M577 400v104M538 448h78" stroke="#a8643a" stroke-width="6"/>',
    '<path d="M80 130H670V1080H80Z M375 130V1080" fill="none" stroke="#141640" stroke-width="26"/>',
    '<path d="M56 1080H694L720 1164H30Z" fill="#5a68b0"/><path d="M30 1164H720V1190H30Z" fill="#1c2258"/>',
    person('lira', {
      stance: 'knees',
      facing: 'right',
      furniture: false,
      eyes: 'ahead',
      mood: { open: 0.8, frown: -1.3, brow: 0.4, smile: -0.3, tears: 1, blush: 0.5 },
      look: { yaw: -76, pitch: 12 },
      at: [230, 1130],
      height: 1250,
      light: { rim: '#6a70b8', air: '#3a48b0', strength: 0.5 },
      reach: [{ to: [480, 770], hold: 'phone', angle: -64 }],
    }),
    glow(500, 700, 190, '#a8e4ff', 0.45),
    // his cup; she never turns it round
    at(640, 1128, cup('#7fc4a8'), 4.6),
  );
};

export const haldenEndings: Moment[] = [
  { title: '没有人接的电话', colour, paint: nobodyAnswers, closeUp: [330, 620, 460] },
  { title: '对面的邻居', colour, paint: neighbours, closeUp: [375, 620, 640] },
  { title: '与患者关系', colour, paint: family, closeUp: [375, 560, 460] },
];

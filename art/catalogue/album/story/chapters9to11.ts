/** Picture cards 16 to 25: heights, finals, and whoever is still there afterwards. */
import { colours } from '#art/kit/colours';
import { beams, fleck, flurry, paper, petal } from '#art/kit/effects/air';
import type { Moment } from '#art/kit/interface/picture-card';
import { blend, dice, glow } from '#art/kit/light';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { foliage } from '#art/kit/outdoors/street';
import { framed } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { type Couple, couples } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, stack } from '#art/kit/shapes';
import { regrade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { backdrop, HEIGHT, WIDTH } from './backdrop';

const { varen: fire, halden: calm, teoric: ice, rose, amber } = colours;

/** The top of the tower, and nothing else to hold on to. */
export const tower: Moment = {
  title: 'Halden . 此情难喻',
  colour: calm,
  closeUp: [400, 440, 560],
  paint: () => {
    const { his } = couples.embrace;
    const roll = dice(8);
    return stack(
      nightSky(WIDTH, HEIGHT, '#4f6fac'),
      stars(WIDTH, 800, 60, 5),
      at(440, 420, glow(0, 0, 600, '#dff6ff', 0.6) + moon(310)),
      // the town from above: streets that run to the horizon, and a light for everybody who is still up
      '<path d="M0 960H750V1624H0z" fill="#1a2058"/>',
      glow(375, 970, 620, '#ffb070', 0.6, 0.22),
      [-9, -6, -4, -2.4, -1, 0.4, 1.8, 3.4, 5.6, 9]
        .map(
          x =>
            `<path d="M${375 + x * 34} 965L${375 + x * 260} 1624" stroke="#ffb86a" stroke-width="5" stroke-opacity=".45"/>`,
        )
        .join(''),
      Array.from({ length: 190 }, () => {
        const far = roll() ** 2;
        return `<circle cx="${(roll() * 750).toFixed(0)}" cy="${(970 + far * 620).toFixed(0)}" r="${(1.6 + far * 7).toFixed(1)}" fill="${roll() < 0.7 ? '#ffd27a' : '#a8e0ff'}" fill-opacity=".85"/>`;
      }).join(''),
      together(
        {
          ...couples.embrace,
          his: {
            ...his,
            cloth: { wind: 0.6 },
            mood: { open: 0.5, smile: 0.3, lean: 0, frown: -0.6, blush: 0.7 },
          },
        },
        {
          who: ['halden', 'lira'],
          wearing: ['private'],
          at: [520, 1940],
          height: 1740,
          light: 'night',
          bottom: 1624,
        },
      ),
      '<path d="M-10 1240Q375 1180 760 1240" fill="none" stroke="#0e1238" stroke-width="30"/><path d="M-10 1232Q375 1172 760 1232" fill="none" stroke="#8fa8e8" stroke-width="7"/>',
    );
  },
};

/** She has never seen him sleep. */
const leaning: Couple = {
  ...couples.onHisShoulder,
  hers: {
    ...couples.onHisShoulder.hers,
    at: '0.2,0,-1.9',
    act: {
      ...couples.onHisShoulder.hers.act,
      hips: '0.9,2.2,-0.5',
      lean: [-34, -30, -16],
      sway: [10, 24, 36],
      look: [-4, -14, 34],
    },
  },
};

export const nap: Moment = {
  title: 'Halden . 园中小憩',
  colour: calm,
  closeUp: [380, 470, 600],
  paint: () =>
    stack(
      backdrop('park', 'day', { zoom: 1.1 }),
      glow(560, 200, 620, '#fff6d0', 0.9),
      at(120, 20, foliage(700, 300, '#ff9ab8', 4)),
      at(640, 60, foliage(520, 240, '#ffb6cc', 9)),
      ...[730, 850, 970].map(
        y =>
          `<path d="M-20 ${y}L770 ${y - 30}V${y + 46}L-20 ${y + 80}z" fill="#b0744c" stroke="#5a3030" stroke-width="5"/>`,
      ),
      together(leaning, {
        who: ['lira', 'halden'],
        wearing: [undefined, 'private'],
        at: [530, 1700],
        height: 1740,
        moods: [{ smile: 0.7, open: 0.7, frown: -0.5, blush: 0.6 }],
        looks: [{ yaw: 40, pitch: -22 }],
        light: 'day',
        furniture: false,
        bottom: 1624,
      }),
      flurry({
        width: WIDTH,
        height: 1300,
        bit: petal,
        colours: ['#ffc0d0', '#fff0f4'],
        count: 60,
        size: 17,
        free: (_, y) => y > 380 && y < 700,
      }),
    ),
};

/** The evening sun remembers how small they were. */
export const children: Moment = {
  title: 'Halden . 竹马青梅',
  colour: calm,
  closeUp: [390, 330, 560],
  paint: () => {
    const shadow = stack(
      person('littleHalden', { stance: 'walking', seen: 'back', at: [40, 0], height: 470 }),
      person('littleLira', { stance: 'walking', seen: 'back', at: [-200, 6], height: 430 }),
    );
    return stack(
      backdrop('park', 'dusk'),
      glow(375, 420, 620, '#fff0b8', 0.95),
      `<g transform="translate(400 1010) scale(1 -.9)" opacity=".5">${regrade(shadow, () => '#3a1f4c')}</g>`,
      together('handInHand', {
        who: ['halden', 'lira'],
        wearing: ['private'],
        at: [520, 1000],
        height: 880,
        from: 14,
        looks: [undefined, { yaw: -44, pitch: 6 }],
        light: 'dusk',
      }),
      flurry({
        width: WIDTH,
        height: 1300,
        bit: petal,
        colours: ['#ffc0d0', '#fff0f4'],
        count: 50,
        size: 15,
      }),
    );
  },
};

/** She can't get down: she is being hugged. */
export const sisters: Moment = {
  title: '王者小姐妹',
  colour: rose,
  closeUp: [400, 440, 600],
  paint: () =>
    stack(
      backdrop('campHall', 'day'),
      glow(400, 420, 640, '#fff0c0', 0.9),
      together('onHisBack', {
        who: ['lira', 'dorin'],
        at: [390, 2020],
        height: 1760,
        from: 30,
        moods: ['smile', 'joking'],
        light: 'room',
        bottom: 1624,
      }),
      flurry({
        width: WIDTH,
        height: 1300,
        bit: paper,
        colours: ['#ffd25a', '#ff9ab0', '#7fd0c8', '#ffffff'],
        count: 90,
        size: 15,
        free: (x, y) => x > 200 && x < 600 && y > 200 && y < 760,
      }),
    ),
};

/** She has forgiven him, and he doesn't look away. */
export const hisEyes: Moment = {
  title: 'Toeric . 他的眼神',
  colour: ice,
  closeUp: [375, 620, 560],
  paint: () =>
    stack(
      backdrop('corridor', 'dusk', { soft: 7 }),
      closeUp('teoric', {
        wearing: 'private',
        at: [375, 560],
        head: 790,
        look: { yaw: 16, pitch: -4, tilt: -5 },
        mood: {
          open: 0.92,
          squint: 0.35,
          smile: 0.5,
          frown: -0.7,
          brow: 0.2,
          blush: 0.9,
          lean: 0,
          tears: 0.5,
        },
      }),
      // the last sun comes through a gap and lies across his eyes
      blend(
        'multiply',
        '<path d="M0 0H750V520L0 620z M0 840L750 730V1624H0z" fill="#8a6ab0" fill-opacity=".72"/>',
      ),
      blend('screen', '<path d="M0 620L750 520V730L0 840z" fill="#ff9a4a" fill-opacity=".3"/>'),
      flurry({
        width: WIDTH,
        height: 1200,
        bit: fleck,
        colours: ['#fff0c8'],
        count: 40,
        size: 8,
        free: (_, y) => y > 600 && y < 780,
      }),
    ),
};

/** They explain the match to three rows, from their seats. */
export const onTheSeats: Moment = {
  title: '我上我也行',
  colour: amber,
  closeUp: [375, 480, 660],
  paint: () =>
    stack(
      backdrop('arena', 'night'),
      person('dorin', {
        stance: 'pointing',
        facing: 'right',
        at: [470, 1500],
        height: 1120,
        above: -10,
        mood: 'joking',
        light: 'stage',
      }),
      person('lira', {
        stance: 'pointing',
        at: [290, 1500],
        height: 1240,
        above: -10,
        mood: 'angry',
        light: 'stage',
      }),
      closeUp('varen', { wearing: 'modern', at: [390, 1010], head: 230, look: { tilt: 8 }, mood: 'shy' }),
    ),
};

/** Nobody may say that she has come back, so everybody does. */
export const backAgain: Moment = {
  title: '荣耀归来',
  colour: amber,
  closeUp: [375, 560, 640],
  paint: () =>
    stack(
      backdrop('campHall', 'day'),
      closeUp('ostan', { at: [130, 420], head: 230, facing: 'right', mood: 'smile' }),
      closeUp('jory', { at: [300, 330], head: 220, stance: 'cheering', mood: 'joking' }),
      closeUp('fenno', { at: [640, 400], head: 220, mood: 'smile' }),
      closeUp('teoric', {
        wearing: 'private',
        at: [500, 560],
        head: 270,
        look: { yaw: 20, pitch: -14 },
        eyes: 'ahead',
        mood: { smile: 0.8 },
      }),
      closeUp('lira', {
        at: [290, 760],
        head: 300,
        mood: 'moved',
        reach: [{ to: [200, 1140], hold: 'card' }],
        light: 'day',
      }),
    ),
};

/** Three looks into one lens; his never gets there. */
export const photoBooth: Moment = {
  title: 'Varen . 甜蜜合影',
  colour: fire,
  closeUp: [375, 360, 560],
  paint: () => {
    const frame = (y: number, from: string, to: string, people: Drawing): Drawing =>
      framed({ x: 110, y, width: 530, height: 380 }, flood(530, 390, from, to, 40) + people);
    return stack(
      backdrop('shoppingStreet', 'day', { soft: 6 }),
      `<g transform="rotate(-3 375 640)"><path d="M80 40H670V1330H80z" fill="#fffaf0"/>`,
      frame(
        70,
        '#ffd0a8',
        '#ff9fb0',
        closeUp('varen', { wearing: 'modern', at: [350, 190], head: 300, mood: 'afraid' }) +
          closeUp('lira', { at: [140, 220], head: 250, mood: 'joking' }),
      ),
      frame(
        470,
        '#bfe6f0',
        '#a8b8ff',
        closeUp('varen', { wearing: 'modern', at: [350, 190], head: 300, mood: 'surprised' }) +
          closeUp('lira', { at: [140, 220], head: 250, mood: 'smile' }),
      ),
      frame(
        870,
        '#ffe6a0',
        '#ffb07a',
        closeUp('varen', { wearing: 'modern', at: [350, 190], head: 300, look: { yaw: 60 }, eyes: 'ahead' }) +
          closeUp('lira', { at: [140, 220], head: 250, mood: 'smile' }),
      ),
      '</g>',
    );
  },
};

/** The light of the stage falls through the dust as it once fell through the water, and she knows the hand in it. */
const reaching: Couple = {
  from: 84,
  his: {
    cloth: { wind: 0.8 },
    act: {
      hips: '-0.8,8.6,0',
      lean: [116, 122, 110],
      look: [0, 30, 0],
      right: ['-0.2,5.2,-0.8', 'relaxed', '-0.4,-0.6,-1'],
      left: ['1.9,5,0.2', 'reach', '0,-0.6,1'],
      feet: [
        ['-2.6,11.9,-0.2', '-1,1,0', '0.3,-1,0'],
        ['-3,11,0.3', '-1,1,0', '0.3,-1,0'],
      ],
    },
  },
  hers: {
    at: '3.5,0,0',
    heading: 180,
    act: {
      hips: '0,2.4,0',
      lean: [-4, -8, -10],
      look: [0, 24, 0],
      right: ['@2.1,4.5,0.2', 'reach', '0,-0.8,-1'],
      left: ['0.6,2.9,0.3', 'clasp', '-0.4,0,1'],
      feet: [
        ['0.2,0.3,-0.2', '1,0,0'],
        ['-0.3,0.3,0.2', '1,0,0'],
      ],
    },
  },
  order: 'his hers',
};
export const destiny: Moment = {
  title: '冥冥之中',
  colour: fire,
  closeUp: [375, 560, 640],
  paint: () =>
    stack(
      flood(WIDTH, HEIGHT, '#2a86ac', '#0a123c'),
      beams(
        1500,
        '#fff0c8',
        [
          [620, 60, 420],
          [680, 420, 820],
        ],
        0.8,
      ),
      together(reaching, {
        who: ['varen', 'lira'],
        wearing: ['modern', 'team'],
        at: [640, 1500],
        height: 1180,
        light: 'stage',
      }),
    ),
};

/** The evening before the final: two fists. */
const fists: Couple = {
  from: 78,
  his: {
    act: {
      hips: '0,4,0',
      lean: [4, 6, 10],
      look: [8, -14, 0],
      right: ['-0.2,3.8,-1', 'pocket', '-1,0,-0.4'],
      left: ['1.34,4.9,0.3', 'fist', '0,-1,0.5', '1,0.1,0'],
      feet: [
        ['0.3,0.3,-0.3', '1,0,-0.2'],
        ['-0.3,0.3,0.3', '1,0,0.2'],
      ],
    },
  },
  hers: {
    at: '2.8,0,0',
    heading: 180,
    act: {
      hips: '0,4,0',
      lean: [4, 4, 6],
      look: [-8, 10, 0],
      right: ['@2.18,4.92,0.3', 'fist', '0,-1,-0.5', '1,0,0'],
      left: ['0,3.8,0.9', 'relaxed', '-1,0,0.5'],
      feet: [
        ['0.3,0.3,-0.3', '1,0,-0.2'],
        ['-0.3,0.3,0.3', '1,0,0.2'],
      ],
    },
  },
  order: 'his hers',
};

export const partners: Moment = {
  title: 'Toeric . 最强拍档',
  colour: ice,
  closeUp: [375, 560, 640],
  paint: () =>
    stack(
      backdrop('newTrainingRoom', 'night'),
      glow(375, 820, 420, '#8fe0ff', 0.6),
      together(fists, {
        who: ['teoric', 'lira'],
        wearing: ['private', 'team'],
        moods: [{ smile: 0.8, blush: 0.5 }, 'joking'],
        at: [590, 1840],
        height: 1560,
        light: 'screen',
        bottom: 1624,
      }),
    ),
};

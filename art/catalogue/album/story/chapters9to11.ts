/** Picture cards 16 to 25: heights, finals, and whoever is still there afterwards. */
import { crown } from '#art/catalogue/chapter9/blossom';
import { both } from '#art/catalogue/chapter11/onHerShoulder';
import { colours } from '#art/kit/colours';
import { beams, flurry, paper, petal } from '#art/kit/effects/air';
import { sparks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import type { Moment } from '#art/kit/interface/picture-card';
import { blend, dice, glow, motes, ramp } from '#art/kit/light';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { foliage } from '#art/kit/outdoors/street';
import { framed } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { type Acting, closeUp, person } from '#art/kit/people/person';
import { type Couple, varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, stack, words } from '#art/kit/shapes';
import { regrade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { backdrop, HEIGHT, nearer, WIDTH } from './backdrop';

const { varen: fire, halden: calm, teoric: ice, rose, amber } = colours;

/** The top of the tower, and nothing else to hold on to. */
export const tower: Moment = {
  title: 'Halden . 此情难喻',
  colour: calm,
  closeUp: [400, 440, 560],
  paint: () => {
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
        varied('embrace', {
          his: {
            cloth: { wind: 0.6 },
            mood: { open: 0.5, smile: 0.3, lean: 0, frown: -0.6, blush: 0.7 },
          },
        }),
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
export const nap: Moment = {
  title: 'Halden . 园中小憩',
  colour: calm,
  closeUp: [360, 680, 670],
  paint: () =>
    stack(
      backdrop('park', 'day', { zoom: 1.1 }),
      glow(560, 200, 620, '#fff6d0', 0.9),
      at(120, 20, foliage(700, 300, '#9cbc62', 4)),
      at(640, 60, foliage(520, 240, '#e8bc58', 9)),
      ...[730, 850, 970].map(
        y =>
          `<path d="M-20 ${y}L770 ${y - 30}V${y + 46}L-20 ${y + 80}z" fill="#b0744c" stroke="#5a3030" stroke-width="5"/>`,
      ),
      at(0, 150, both({ rests: true, his: { open: 0, smile: 0.3 }, hers: { smile: 0.7, gaze: [0.7, 0.9] } })),
      flurry({
        width: WIDTH,
        height: 1300,
        bit: petal,
        colours: ['#f4c04a', '#ffe9a8'],
        count: 60,
        size: 17,
        free: (_, y) => y > 360 && y < 800,
      }),
    ),
};

/** `apart` is how far one walks from the other, in heads. */
const handInHand = (apart: number): Couple =>
  varied('handInHand', {
    order: 'hers his hands his.rightFore',
    his: {
      act: {
        right: [`0.1,4,${-apart / 2}`, 'relaxed', '-1,0,-0.6', '0,-1,-0.3'],
        left: ['0.5,3.9,0.9', 'relaxed', '-1,0,0.2'],
      },
    },
    hers: {
      at: `0.1,0,${-apart}`,
      act: {
        right: ['0.4,3.9,-0.9', 'relaxed', '-1,0,-0.2'],
        left: [`@0.1,3.86,${-apart / 2 - 0.1}`, 'clasp', '-1,0,0.6', '0,-1,0.4'],
      },
    },
  });

/** The evening sun remembers how small they were. `y` is where his foot stands, `size` 1 where they fill a card. */
export const walkingHome = (y: number, size: number): Drawing => {
  const looks = [undefined, { yaw: -44, pitch: 6 }] as const;
  const shadow = together(handInHand(5.4), {
    who: ['littleHalden', 'littleLira'],
    at: [40, -12],
    height: 590,
    from: 14,
    looks,
  });
  return stack(
    backdrop('park', 'dusk'),
    at(120, 20, crown(700, 300, 4)),
    at(640, 60, crown(520, 240, 9)),
    glow(375, 420, 620, '#fff0b8', 0.95),
    at(
      375,
      y,
      stack(
        `<g transform="translate(90 0) scale(1 -.56)" opacity=".6">${regrade(shadow, () => '#3a1f4c')}</g>`,
        together(handInHand(2.9), {
          who: ['halden', 'lira'],
          wearing: ['private'],
          at: [165, 0],
          height: 1000,
          from: 14,
          looks,
          moods: [
            { open: 0.85, smile: 0.7, frown: -0.6, brow: 0.2, blush: 0.5 },
            { open: 1, smile: 0.8, brow: 0.3, blush: 0.8 },
          ],
          light: 'dusk',
        }),
      ),
      size,
    ),
    flurry({
      width: WIDTH,
      height: 1300,
      bit: petal,
      colours: ['#ffc0d0', '#fff0f4'],
      count: 50,
      size: 15,
      free: (x, y) => x > 130 && x < 640 && y < 420,
    }),
  );
};

export const children: Moment = {
  title: 'Halden . 竹马青梅',
  colour: calm,
  closeUp: [360, 290, 580],
  paint: () => walkingHome(1090, 1),
};

/** A knee in each hand, and a cheek beside hers. */
const piggyback = varied('onHisBack', {
  his: {
    act: {
      lean: [14, 24, 26],
      look: [16, 4, -6],
      right: ['0.8,4.1,-0.95', 'clasp', '-0.6,-0.6,-0.8', '0.7,0,0.7', '0,1,0'],
      left: ['0.85,4.05,1.05', 'clasp', '-0.6,-0.6,0.8', '0.7,0.5,-0.6'],
    },
  },
  hers: {
    act: {
      hips: '-0.25,4.4,0',
      lean: [14, 26, 30],
      sway: [0, 12, 20],
      look: [0, 6, 10],
      feet: [
        ['1.3,2.7,-1', '1,-0.5,0', '1,0.5,-0.4'],
        ['1.4,2.7,1', '1,-0.5,0', '1,0.6,0.5'],
      ],
    },
  },
});

/** Whoever wins is carried. */
export const sisters: Moment = {
  title: '王者小姐妹',
  colour: rose,
  closeUp: [380, 500, 580],
  paint: () =>
    stack(
      backdrop('campHall', 'day'),
      glow(400, 420, 640, '#fff0c0', 0.9),
      together(piggyback, {
        who: ['lira', 'dorin'],
        at: [412, 2000],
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
  title: 'Teoric . 他的眼神',
  colour: ice,
  closeUp: [375, 620, 560],
  paint: () => {
    // the last sun comes through a gap and lies across his eyes
    const [gap, light] = ramp([
      [0, '#6a4a98', 0.8],
      [0.3, '#8a5aa0', 0.66],
      [0.39, '#ffc890', 0.3],
      [0.43, '#ffffff', 0],
      [0.49, '#ffc890', 0.3],
      [0.56, '#8a5aa0', 0.66],
      [1, '#4a3a80', 0.85],
    ]);
    return stack(
      backdrop('corridor', 'dusk', { soft: 7 }),
      closeUp('teoric', {
        wearing: 'private',
        at: [375, 560],
        head: 790,
        look: { yaw: 16, pitch: -4, tilt: -5 },
        mood: {
          open: 0.92,
          squint: 0.35,
          smile: 0.7,
          frown: -0.7,
          brow: 0.2,
          blush: 0.9,
          lean: 0,
        },
      }),
      blend(
        'multiply',
        `${gap}<rect x="-200" y="-100" width="1150" height="1824" fill="${light}" transform="rotate(-7 375 680)"/>`,
      ),
      motes(WIDTH, 1200, '#fff0c8', 40, 3),
    );
  },
};

/** They explain the match to three rows, from their seats. */
export const onTheSeats: Moment = {
  title: '我上我也行',
  colour: amber,
  closeUp: [360, 460, 640],
  paint: () =>
    stack(
      flood(WIDTH, HEIGHT, '#1c1450', '#5a2a6c'),
      beams(
        1500,
        '#9fd8ff',
        [
          [80, -200, 160],
          [360, 260, 520],
          [640, 640, 980],
        ],
        0.6,
      ),
      sparkle(WIDTH, 800, 60, ['#ffd27a', '#5ad0ff', '#ff9ac0'], 6, 16),
      audience(
        WIDTH,
        [
          [800, 0.42, 9],
          [920, 0.55, 7],
        ],
        'wow',
      ),
      person('dorin', {
        stance: 'pointing',
        facing: 'right',
        at: [480, 1600],
        height: 1240,
        above: -10,
        look: { yaw: -20, pitch: 6 },
        mood: 'joking',
        light: 'stage',
        bottom: 1624,
      }),
      person('lira', {
        stance: 'pointing',
        at: [270, 1620],
        height: 1380,
        above: -10,
        look: { yaw: 14, pitch: 4, tilt: -4 },
        mood: 'angry',
        light: 'stage',
        bottom: 1624,
      }),
      closeUp('varen', {
        wearing: 'modern',
        at: [420, 1000],
        head: 230,
        look: { yaw: -6, pitch: -6, tilt: 8 },
        mood: 'shy',
      }),
      audience(WIDTH, [[1420, 0.9, 5]], 'away'),
    ),
};

/** It has been waiting for her, open. */
const invitation = (): Drawing =>
  stack(
    glow(0, 0, 260, '#ffe08a', 0.8),
    surface(path('-170,-104! 170,-104! 170,110! -170,110!'), dyed('#fff6e4'), { depth: 8 }),
    '<path d="M-170 -104L0 26L170 -104" fill="#f4e2c0" stroke="#8a5a4a" stroke-width="4" stroke-linejoin="round"/>',
    surface(path('0,-20 34,-8 42,26 20,56 -18,58 -42,32 -36,-6'), dyed('#d83a3a'), { depth: 6 }),
    words('V', 0, 38, 46, '#fff0d0'),
  );

/** Nobody may say that she has come back, so everybody does. */
export const backAgain: Moment = {
  title: '荣耀归来',
  colour: amber,
  closeUp: [380, 590, 670],
  paint: () =>
    stack(
      flood(WIDTH, HEIGHT, '#c8784c', '#5a2c4c'),
      '<path d="M110 60H660V1500H110z" fill="#fff4cc"/><path d="M110 60L-30 10V1600L110 1500z M660 60L780 10V1600L660 1500z" fill="#8a4a44" stroke="#4a2438" stroke-width="8"/>',
      glow(385, 420, 620, '#ffffff', 0.9),
      closeUp('ostan', { at: [610, 330], head: 230, look: { yaw: 16, pitch: -6 }, mood: 'smile' }),
      closeUp('jory', {
        at: [250, 320],
        head: 220,
        facing: 'right',
        look: { yaw: -14, tilt: -8 },
        mood: 'joking',
        reach: [{ to: [70, 190], hold: 'open', angle: -110 }],
      }),
      closeUp('fenno', {
        at: [110, 620],
        head: 230,
        facing: 'right',
        look: { yaw: -30 },
        eyes: 'ahead',
        mood: 'joking',
      }),
      closeUp('teoric', {
        wearing: 'bandaged',
        at: [560, 560],
        head: 290,
        look: { yaw: 26, pitch: -18, tilt: -4 },
        eyes: 'ahead',
        mood: { smile: 0.9, frown: -0.5, blush: 0.5, open: 0.8 },
        reach: [{ to: [520, 950], hold: 'fist', angle: -20 }],
      }),
      closeUp('lira', {
        at: [320, 800],
        head: 300,
        look: { yaw: -6, pitch: 4, tilt: 4 },
        mood: 'moved',
        reach: [
          { to: [170, 1200], hold: 'grip', angle: -20 },
          { to: [500, 1200], hold: 'grip', angle: 200 },
        ],
        held: at(335, 1170, invitation(), 1, -3),
        light: 'lamp',
      }),
      flurry({
        width: WIDTH,
        height: 1300,
        bit: paper,
        colours: ['#ffd25a', '#5ad0ff', '#ff7a6a'],
        count: 70,
        size: 15,
        free: (_, y) => y > 230 && y < 980,
      }),
    ),
};

/** Three looks into one lens; his never gets there. */
export const photoBooth: Moment = {
  title: 'Varen . 甜蜜合影',
  colour: fire,
  closeUp: [375, 1030, 540],
  paint: () => {
    const frame = (y: number, from: string, to: string, people: Drawing): Drawing =>
      framed({ x: 100, y, width: 550, height: 360 }, flood(550, 370, from, to, 40) + people);
    const varen = (x: number, y: number, head: number, acting: Acting): Drawing =>
      closeUp('varen', { wearing: 'modern', at: [x, y], head, bottom: 380, ...acting });
    const lira = (x: number, y: number, head: number, acting: Acting): Drawing =>
      closeUp('lira', { at: [x, y], head, bottom: 380, ...acting });
    return stack(
      backdrop('shoppingStreet', 'day', { soft: 6 }),
      '<g transform="rotate(-3 375 640)"><path d="M84 52H688V1352H84z" fill="#2a1440" fill-opacity=".35"/><path d="M70 36H680V1336H70z" fill="#fffaf0"/>',
      frame(
        64,
        '#ffd0a8',
        '#ff9fb0',
        lira(150, 200, 250, { look: { yaw: -10, tilt: -8 }, mood: 'joking' }) +
          varen(385, 180, 290, {
            look: { yaw: 10, pitch: 10, tilt: 8 },
            mood: { open: 1.4, brow: 1.2, frown: -0.8, gape: 1.5, wide: 0.9, smile: 0, lean: 0, teeth: 1 },
            reach: [undefined, { to: [520, 210], hold: 'stop', angle: -100 }],
          }),
      ),
      frame(
        446,
        '#bfe6f0',
        '#a8b8ff',
        lira(120, 220, 230, { look: { yaw: -40 }, eyes: 'ahead', mood: 'surprised' }) +
          varen(370, 170, 520, {
            look: { yaw: 8, pitch: -4, tilt: -7 },
            mood: { open: 0.7, frown: 0.8, wry: 1, smile: -0.1, lean: 0 },
          }),
      ),
      frame(
        828,
        '#ffe6a0',
        '#ffb07a',
        varen(425, 175, 290, {
          look: { yaw: 56, pitch: -6, tilt: -8 },
          eyes: 'ahead',
          mood: { smile: 0.8, frown: -0.6, blush: 1, open: 0.8 },
        }) +
          lira(170, 205, 270, {
            look: { yaw: -4, tilt: 7 },
            mood: 'smile',
            reach: [{ to: [50, 260], hold: 'two', angle: -100 }],
          }),
      ),
      words('五月 · 有日期为证', 375, 1270, 46, '#e4503a'),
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
      hips: '-0.8,8.2,0',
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
    at: '3.2,0,0',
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
  closeUp: [240, 780, 400],
  paint: () => {
    const both = (order: string): Drawing =>
      together(
        { ...reaching, order },
        {
          who: ['varen', 'lira'],
          wearing: ['modern', 'team'],
          at: [660, 1500],
          height: 1180,
          light: 'stage',
        },
      );
    return stack(
      flood(WIDTH, HEIGHT, '#2a86ac', '#0a123c'),
      beams(1500, '#fff0c8', [[640, 40, 620]], 0.9),
      glow(600, 300, 420, '#ffe6a8', 0.7),
      nearer(1.14, [340, 800], `<g opacity=".8">${both('his')}</g>`, both('hers')),
      // dust now, bubbles then
      motes(WIDTH, 1300, '#fff6d8', 60, 5),
      [0, 1, 2, 3, 4, 5, 6, 7, 8]
        .map(
          i =>
            `<circle cx="${60 + ((i * 173) % 640)}" cy="${180 + ((i * 269) % 900)}" r="${8 + ((i * 7) % 16)}" fill="none" stroke="#dff6ff" stroke-width="4" stroke-opacity=".6"/>`,
        )
        .join(''),
      at(340, 800, sparks(110, '#ffe9b0', 12, 4)),
    );
  },
};

/** The evening before the final: two fists. */
const fists: Couple = {
  from: 78,
  his: {
    act: {
      hips: '0,4,0',
      lean: [4, 6, 10],
      look: [8, -14, 0],
      right: ['1.16,4.9,0', 'fist', '0,-1,-0.5', '1,0.1,0'],
      left: ['-0.2,3.8,1', 'pocket', '-1,0,0.4'],
      feet: [
        ['0.3,0.3,-0.3', '1,0,-0.2'],
        ['-0.3,0.3,0.3', '1,0,0.2'],
      ],
    },
  },
  hers: {
    at: '2.5,0,0',
    heading: 180,
    act: {
      hips: '0,4,0',
      lean: [4, 4, 6],
      look: [-8, 10, 0],
      right: ['@1.98,4.92,0', 'fist', '0,-1,-0.5', '1,0,0'],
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
  title: 'Teoric . 最强拍档',
  colour: ice,
  closeUp: [375, 570, 660],
  paint: () =>
    stack(
      backdrop('newTrainingRoom', 'night'),
      glow(375, 820, 420, '#8fe0ff', 0.6),
      at(276, 880, sparks(170, '#fff0b8', 14, 3)),
      together(fists, {
        who: ['teoric', 'lira'],
        wearing: ['private', 'team'],
        moods: [{ smile: 0.8, blush: 0.5 }, 'joking'],
        at: [634, 1980],
        height: 1740,
        light: 'screen',
        bottom: 1624,
      }),
    ),
};

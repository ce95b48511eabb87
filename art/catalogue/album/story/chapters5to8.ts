/** Picture cards 7 to 15: the club, the rain and what the two men keep to themselves. */
import { colours } from '#art/kit/colours';
import { beams, fleck, flurry, paper } from '#art/kit/effects/air';
import { focusLines, lightning, sparks } from '#art/kit/effects/lines';
import type { Moment } from '#art/kit/interface/picture-card';
import { dice, glow } from '#art/kit/light';
import { people } from '#art/kit/people/cast/cast';
import { trophy } from '#art/kit/people/cast/things/tools';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed, fabrics } from '#art/kit/people/draw/fabrics';
import { path, stroke } from '#art/kit/people/draw/geometry';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { type Couple, varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, flood, stack } from '#art/kit/shapes';
import { chairBack, mouse } from '#art/kit/things/desk';
import { regrade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { backdrop, HEIGHT, lit, nearer, WIDTH } from './backdrop';

const { varen: fire, halden: calm, teoric: ice, amber } = colours;

/** Is this a human greeting? He offers the other side, too. */
export const pinched: Moment = {
  title: 'Varen . 捏捏',
  colour: fire,
  closeUp: [390, 610, 620],
  paint: () => {
    const skin = people.varen.face.complexion;
    const quilt = dyed('#b79ae0');
    return stack(
      backdrop('dormitory', 'day', { zoom: 1.4, soft: 5 }),
      glow(390, 560, 640, '#fff3d0', 0.85),
      surface(
        path('390,130 560,190 690,380 730,640 760,980 800,1624! -40,1624! 30,960 60,640 100,380 220,190'),
        quilt,
        {
          depth: 34,
        },
      ),
      surface(
        path('390,240 540,290 640,460 660,700 600,980 180,980 120,700 140,460 240,290'),
        dyed('#7a5aa8'),
        { depth: 20 },
      ),
      closeUp('varen', {
        wearing: 'modern',
        at: [390, 590],
        head: 500,
        look: { yaw: -4, pitch: 0, tilt: 5 },
        mood: { open: 1.1, brow: 0.5, frown: -0.3, smile: 0.1, lean: 0, wide: 0.6, blush: 0.9 },
      }),
      // her fingers keep hold of it
      `<path d="M290 724C282 740 262 744 236 744C212 748 212 786 236 788C268 790 300 804 336 836L366 806L330 742L306 730z" fill="${skin.skin}"/><path d="M268 760q30 4 46 26" fill="none" stroke="${skin.shade}" stroke-width="8" stroke-linecap="round" stroke-opacity=".8"/><path d="M288 726C280 740 262 744 236 744C212 748 212 786 236 788C268 790 306 802 355 822" fill="none" stroke="${skin.line}" stroke-width="4" stroke-linecap="round"/>`,
      surface(path('-40,900 120,860 300,880 420,960 480,1080 440,1300 400,1624! -40,1624!'), quilt, {
        depth: 30,
        folds: [
          [path('80,900 260,1000 330,1200'), 16],
          [path('40,1040 180,1140 220,1400'), 14],
        ],
      }),
      surface(path('800,860 660,850 520,880 400,990 360,1120 400,1340 420,1624! 800,1624!'), quilt, {
        depth: 30,
        folds: [
          [path('700,900 540,1000 470,1200'), 16],
          [path('740,1060 620,1160 560,1400'), 14],
        ],
      }),
      closeHand('varen', { wearing: 'modern', hold: 'point', wrist: [600, 960], angle: -104, long: 220 }),
      surface(path('500,1010 600,976 720,1010 790,1200 790,1640! 560,1640! 500,1200'), quilt, { depth: 22 }),
      closeHand('lira', { hold: 'pinch', left: true, wrist: [62, 794], angle: -40, arm: 116, long: 270 }),
    );
  },
};

/** Step one was a door that was not locked. */
export const carried: Moment = {
  title: 'Teoric . 这可不是计划通',
  colour: ice,
  closeUp: [400, 460, 640],
  paint: () =>
    stack(
      backdrop('corridor', 'day'),
      glow(400, 420, 640, '#fff8e0', 0.85),
      together('inHisArms', {
        who: ['teoric', 'lira'],
        wearing: ['private'],
        at: [330, 1900],
        height: 1720,
        moods: [
          { open: 0.7, smile: 0.3, frown: -0.6, blush: 1, lean: 0 },
          { open: 0, smile: 0.4, gape: 0, blush: 0.5 },
        ],
        light: 'room',
        bottom: 1624,
      }),
    ),
};

/** One candle, half a dinosaur, and a hand that nobody was to see. */
export const friends: Moment = {
  title: '挚友',
  colour: calm,
  closeUp: [375, 590, 660],
  paint: () => {
    const skin = people.teoric.face.complexion;
    return stack(
      backdrop('ward', 'night'),
      closeUp('halden', {
        wearing: 'white',
        at: [190, 470],
        head: 320,
        facing: 'right',
        look: { yaw: -40, pitch: -16, tilt: 6 },
        eyes: 'ahead',
        mood: { smile: 0.8, open: 0.8, frown: -0.3 },
      }),
      closeUp('teoric', {
        wearing: 'private',
        at: [575, 590],
        head: 310,
        look: { yaw: 40, pitch: -20, tilt: -4 },
        eyes: 'ahead',
        mood: { smile: 0.5, open: 0.85, frown: -0.9, lean: 0, blush: 0.5 },
      }),
      surface(path('-20,1120! 160,1070 380,1090 600,1050 780,1090! 780,1640! -20,1640!'), fabrics.sheets, {
        depth: 24,
        folds: [
          [path('60,1200 240,1160 420,1190'), 16],
          [path('460,1180 620,1130 740,1160'), 14],
        ],
      }),
      glow(400, 830, 260, '#ffc86a', 0.8),
      at(400, 1110, halfDinosaur(), 1.1),
      closeHand('teoric', { wearing: 'private', hold: 'relaxed', wrist: [716, 1190], angle: 200, long: 200 }),
      surface(
        path('708,1146 672,1134 640,1130 628,1180 640,1200 700,1220'),
        { ...fabrics.white, line: skin.line },
        {
          depth: 6,
          folds: [
            [path('690,1138 676,1180 688,1216'), 5],
            [path('664,1132 652,1170 662,1206'), 5],
          ],
        },
      ),
      closeHand('halden', { wearing: 'white', hold: 'cup', wrist: [150, 1010], angle: -22, long: 190 }),
      lit([400, 850], 900, '#241c50', '#dc9c8c'),
    );
  },
};

/** The half with the tail; somebody has burnt a hand into its box. */
export const halfDinosaur = (): Drawing => {
  const green = dyed('#7fc090');
  return stack(
    '<ellipse cy="62" rx="190" ry="34" fill="#2a1840" fill-opacity=".4"/>',
    surface(path('-180,30 0,8 180,30 190,50 0,78 -190,50'), fabrics.rubber, { depth: 8 }),
    surface(
      path('-120,40! -130,-30 -90,-84 -20,-96 60,-70 110,-30 150,-50 176,-90 186,-60 170,0 120,40!'),
      green,
      {
        depth: 16,
        more: stroke(path('-110,20 0,30 120,20'), 20, '#fff2d0', 0.7, 0.7),
      },
    ),
    surface(path('-128,40! -136,-30 -108,-72! -92,-30 -96,40!'), dyed('#f0c070'), { depth: 6 }),
    ...[-70, -20, 34, 82].map((x, i) =>
      surface(
        path(`${x - 20},${-84 + i * 12}! ${x},${-126 + i * 16}! ${x + 24},${-76 + i * 14}!`),
        dyed('#f08a7a'),
        { depth: 4 },
      ),
    ),
    surface(path('-12,-92! -8,-200! 10,-200! 14,-90!'), dyed('#ffb0c0'), { depth: 4 }),
    '<path d="M1 -200V-216" stroke="#3a2030" stroke-width="4"/><path d="M0 -290C-30 -244 -22 -212 0 -210C24 -212 28 -246 0 -290z" fill="#ffa02c"/><path d="M0 -262C-14 -236 -10 -214 0 -213C12 -214 14 -238 0 -262z" fill="#fff6d0"/>',
  );
};

/** Asleep on nothing but light; she holds the end of the thread. */
const hanging: Couple = {
  from: 78,
  above: 6,
  his: {
    mood: { open: 0, smile: 0.1, lean: 0, blush: 0 },
    cloth: { lying: true },
    act: {
      hips: '0.6,3.6,0',
      lean: [-88, -84, -76],
      limp: true,
      look: [30, 4, 0],
      right: ['-0.6,3.9,-0.3', 'relaxed', '0,0,-1'],
      left: ['-1.7,1.8,0.7', 'relaxed', '0,0.2,1'],
      feet: [
        ['4.4,3.1,-0.2', '0.9,-0.3,0', '0,1,0'],
        ['4.6,3.4,0.3', '0.9,0.2,0', '0,1,0.2'],
      ],
    },
  },
  hers: {
    at: '-1.6,0,-1.5',
    heading: -100,
    mood: { open: 0.86, frown: -1.3, brow: 0.5, smile: -0.3, lean: 0, wide: 0.8, tears: 1, blush: 0.5 },
    act: {
      hips: '-0.3,4,0',
      lean: [10, 24, 34],
      look: [-10, -20, 0],
      right: ['@-1.3,4.3,0.2', 'rest', '0,-0.6,-1'],
      left: ['@-0.5,5.5,0.2', 'pinch', '0,-1,0.6', '0.2,1,0'],
      feet: [
        ['0.2,0.3,-0.2', '1,0,0'],
        ['-0.3,0.34,0.2', '1,0,0'],
      ],
    },
  },
  order: 'hers his hers.right hers.left',
};

export const thread: Moment = {
  title: 'Varen . 悬命',
  colour: fire,
  closeUp: [385, 600, 690],
  paint: () =>
    stack(
      flood(WIDTH, HEIGHT, '#0e0a2c', '#35184c'),
      beams(1500, '#ffd890', [[340, 20, 700]], 0.95),
      glow(400, 760, 560, '#ffb45a', 0.8),
      flurry({ width: WIDTH, height: 1300, bit: fleck, colours: ['#ffe6a8', '#ffb86a'], count: 80, size: 9 }),
      nearer(
        1.34,
        [704, 860],
        together(hanging, {
          who: ['varen', 'lira'],
          wearing: ['game'],
          at: [140, 1640],
          height: 1480,
          looks: [undefined, { yaw: -34, pitch: -30 }],
          light: 'lamp',
          bottom: 1624,
        }),
        ...[
          [22, 0.3, '#ff9a3a'],
          [9, 0.7, '#ffd070'],
          [3, 1, '#fffbe6'],
        ].map(
          ([wide, strength, colour]) =>
            `<path d="M226 510C120 620 190 700 250 720S400 760 334 850" fill="none" stroke="${colour}" stroke-width="${wide}" stroke-opacity="${strength}" stroke-linecap="round"/>`,
        ),
        at(222, 500, sparks(90, '#ffe08a', 12)),
        at(330, 850, sparks(80, '#ffe08a', 10)),
      ),
    ),
};

/** His hand over hers on the mouse. Nobody breathes. */
const lesson: Couple = {
  from: 36,
  above: 10,
  his: {
    mood: { smile: 0.1 },
    act: {
      hips: '-0.2,4,0',
      lean: [24, 48, 54],
      sway: [0, 4, 6],
      look: [4, -8, 0],
      right: ['1,3.2,-1.1', 'hanging', '-0.6,0,-0.6'],
      left: ['2.42,2.56,0.7', 'rest', '-0.2,-0.4,1', '1,-0.3,0.1', '0,-1,0'],
      feet: [
        ['-0.6,0.3,-0.3', '1,0,-0.2'],
        ['0.4,0.3,0.3', '1,0,0.1'],
      ],
    },
  },
  hers: {
    at: '0.7,0,1.2',
    mood: { blush: 1 },
    cloth: { seated: true },
    act: {
      hips: '0,2.4,0',
      lean: [-2, 10, 12],
      look: [0, -6, 0],
      right: ['1.8,3.24,-0.6', 'rest', '-0.6,-0.8,-0.5', '1,-0.1,0.1', '0,-1,0'],
      left: ['1.8,3.24,0.7', 'rest', '-0.6,-0.8,0.5', '1,-0.1,-0.2', '0,-1,0'],
      feet: [
        ['1.3,0.3,-0.3', '1,0,-0.1'],
        ['0.3,0.5,0.3', '1,-0.6,0'],
      ],
    },
  },
  order: 'his hers his.leftFore',
};

export const privateLesson: Moment = {
  title: 'Teoric . 开小课',
  colour: ice,
  closeUp: [350, 500, 640],
  paint: () => {
    const both = (order: string, rim: string): Drawing =>
      together(
        { ...lesson, order },
        {
          who: ['teoric', 'lira'],
          wearing: ['club'],
          at: [400, 1700],
          height: 1640,
          light: { rim, air: '#9fc8ff', strength: 0.22 },
          bottom: 1624,
        },
      );
    return stack(
      backdrop('newTrainingRoom', 'day', { x: 700 }),
      nearer(
        1.26,
        [300, 1190],
        both(lesson.order, '#fff4d0'),
        '<path d="M-20 1072L770 1092V1640H-20z" fill="#4a5078"/><path d="M-20 1072L770 1092" stroke="#8fe0ff" stroke-width="7"/>',
        '<ellipse cx="180" cy="1262" rx="58" ry="28" fill="#2a2f58"/>',
        at(172, 1244, mouse(), 1.05, 196),
        // the hands on the table, without a second edge of light
        both('hers.left hers.right his.leftFore', '#000000'),
      ),
    );
  },
};

/** She got zero points, and a hand on her head. */
const patted = varied('pat', {
  his: {
    act: { lean: [4, 12, 16], right: ['1.3,6.9,-0.5', 'pat', '-0.3,-0.7,-1', '1,-0.1,0.1', '0,-1,0'] },
  },
  hers: { at: '1.95,0,0', act: { left: ['0.9,4.9,0.4', 'pinch', '-0.6,-0.6,1', '1,-0.1,0'] } },
});

export const littleFool: Moment = {
  title: 'Halden . 小笨蛋',
  colour: calm,
  closeUp: [330, 400, 600],
  paint: () => {
    const both = (order: string): Drawing =>
      together(
        { ...patted, order },
        {
          who: ['halden', 'lira'],
          wearing: ['private'],
          at: [560, 1960],
          height: 1740,
          light: 'lamp',
          bottom: 1624,
        },
      );
    return stack(
      backdrop('dormitory', 'night'),
      nearer(
        1.15,
        [330, 1150],
        both(patted.order),
        // what a round zero
        at(
          392,
          1112,
          surface(path('-70,-100! 70,-100! 76,100! 20,92 -72,104!'), fabrics.white, {
            depth: 8,
            more: '<path d="M-48 -70H40M-48 -50H20" stroke="#b8b4c8" stroke-width="6"/><ellipse cy="22" rx="36" ry="46" fill="none" stroke="#e0403c" stroke-width="12"/>',
          }),
          1,
          7,
        ),
        both('hers.leftHand'),
      ),
    );
  },
};

/** Half a dinosaur lives in it, and must not get wet. */
const cakeBox = (): Drawing =>
  stack(
    surface(path('188,1150! 430,1174! 430,1372! 197,1350!'), dyed('#fff0e6'), { depth: 8 }),
    surface(path('430,1174! 566,1146! 560,1330! 430,1372!'), dyed('#ecc8c4'), { depth: 6 }),
    surface(path('188,1150! 330,1128! 566,1146! 430,1174!'), dyed('#fffaf4'), { depth: 4 }),
    '<path d="M300 1161L308 1360M308 1161L446 1136M494 1161L492 1352" fill="none" stroke="#f0768a" stroke-width="16"/>',
    surface(path('376,1140 330,1096 318,1130'), dyed('#f0768a'), { depth: 4 }),
    surface(path('376,1140 424,1094 436,1128'), dyed('#f0768a'), { depth: 4 }),
  );

/** One umbrella, tilted to her side. */
export const oneUmbrella: Moment = {
  title: 'Varen . 我正在看着你',
  colour: fire,
  closeUp: [400, 640, 600],
  paint: () => {
    const roll = dice(3);
    const rain = (count: number, wide: number, strength: number): Drawing =>
      `<path d="${Array.from({ length: count }, () => {
        const [x, y, long] = [roll() * 860, roll() * 1400, 40 + roll() * 80];
        return `M${x.toFixed(0)} ${y.toFixed(0)}l${(-long * 0.2).toFixed(0)} ${long.toFixed(0)}`;
      }).join(
        '',
      )}" stroke="#e4f0ff" stroke-width="${wide}" stroke-linecap="round" stroke-opacity="${strength}"/>`;
    return stack(
      backdrop('shoppingStreet', 'dusk', { soft: 5 }),
      glow(600, 420, 460, '#ffd08a', 0.7),
      rain(90, 3, 0.45),
      nearer(
        1.08,
        [375, 1150],
        person('varen', {
          wearing: 'modern',
          stance: 'umbrella',
          at: [215, 2080],
          height: 1700,
          look: { yaw: -52, pitch: -10 },
          eyes: 'ahead',
          mood: { smile: 0.7, frown: -0.5, blush: 0.5, open: 0.8 },
          light: 'dusk',
          bottom: 1624,
        }),
        person('lira', {
          stance: 'box',
          held: cakeBox(),
          at: [540, 2060],
          height: 1460,
          look: { yaw: -14, pitch: 8, tilt: 4 },
          eyes: 'ahead',
          mood: 'smile',
          light: 'dusk',
          bottom: 1624,
        }),
      ),
    );
  },
};

/** Five came. He is still sitting. */
export const strongest: Moment = {
  title: 'Teoric . 地表最强',
  colour: ice,
  closeUp: [375, 600, 560],
  paint: () => {
    const fallen = (x: number, y: number, turn: number, red: string): Drawing =>
      at(
        x,
        y,
        regrade(person('ivo', { stance: 'falling', at: [0, 110], height: 270 }), () => red),
        1,
        turn,
      );
    return stack(
      flood(WIDTH, HEIGHT, '#0c1440', '#3f8fd0'),
      focusLines(WIDTH, HEIGHT, [375, 600], '#8fe0ff', 0.85, 6),
      glow(375, 560, 620, '#8fe0ff', 0.75),
      at(40, 560, lightning(700, '#eafcff', 3), 0.7, 8),
      at(710, 560, lightning(700, '#eafcff', 12), 0.7, -8),
      fallen(120, 520, -50, '#e0485a'),
      fallen(160, 250, -20, '#ff6a5a'),
      fallen(380, 160, 10, '#e0485a'),
      fallen(600, 260, 40, '#ff6a5a'),
      fallen(640, 530, 70, '#e0485a'),
      at(375, 560, chairBack('#45b4e6'), 1.2),
      closeUp('teoric', {
        wearing: 'club',
        at: [375, 600],
        head: 400,
        look: { yaw: 6, pitch: -10, tilt: -3 },
        mood: { open: 0.66, smile: 0.1, brow: -0.1 },
        light: 'screen',
      }),
    );
  },
};

/** The picture is crooked: they all were. */
export const champions: Moment = {
  title: '我们是冠军',
  colour: amber,
  closeUp: [375, 700, 660],
  paint: () =>
    stack(
      backdrop('arena', 'night', { soft: 5 }),
      glow(385, 330, 600, '#ffe08a', 0.9),
      '<g transform="rotate(-5 375 700)">',
      closeUp('ostan', { at: [160, 520], head: 250, facing: 'right', mood: 'smile' }),
      closeUp('fenno', {
        at: [610, 520],
        head: 240,
        mood: 'joking',
        reach: [undefined, { to: [700, 400], hold: 'two', angle: -90 }],
      }),
      closeUp('mirela', {
        wearing: 'rival',
        stance: 'crossed',
        at: [640, 880],
        head: 260,
        look: { yaw: 40 },
        eyes: 'ahead',
        mood: { smile: 0.8 },
      }),
      at(390, 270, trophy(), 2),
      closeUp('lira', {
        wearing: 'team',
        at: [385, 720],
        head: 300,
        mood: 'smile',
        reach: [
          { to: [320, 390], hold: 'grip', angle: -80 },
          { to: [460, 390], hold: 'grip', angle: -100 },
        ],
        light: 'stage',
      }),
      closeUp('jory', { at: [130, 890], head: 260, mood: 'joking' }),
      '</g>',
      flurry({
        width: WIDTH,
        height: 1300,
        bit: paper,
        colours: ['#ffd25a', '#fff0b8', '#5ad0ff', '#ff7a6a'],
        count: 90,
        size: 15,
        free: (_, y) => y > 420 && y < 1000,
      }),
    ),
};

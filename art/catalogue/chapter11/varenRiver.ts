/** A rainy night in May, fourteen years ago: two children wait for a train, and one of them falls into the river. */
import { ember, flurry } from '#art/kit/effects/air';
import { flame, focusLines, lightning, streaks } from '#art/kit/effects/lines';
import { splash } from '#art/kit/effects/weather';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, rain } from '#art/kit/outdoors/sky';
import { shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, little } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, view } from '#art/picture';

const file = (name: string): string => `pack/chapter11/bg_6/${name}.png`;

const yellow = { wearing: 'raincoat' } as const;

/** Her father drives it, and her mother is in the carriage with the warm light. */
const train = (width: number): Drawing =>
  stack(
    `<path d="M0 0H${width}V-86H14Q0 -86 0 -70z" fill="#3f7a5c" ${pen(6)}/><path d="M0 -30H${width}v10H0z" fill="#ffd25a"/>`,
    Array.from({ length: Math.floor(width / 74) }, (_, i) => {
      const x = 24 + i * 74;
      const isDiningCar = i > 3 && i < 8;
      return stack(
        isDiningCar ? glow(x + 22, -54, 70, '#ffc85a', 0.7) : '',
        `<path d="M${x} -72h46v32h-46z" fill="${isDiningCar ? '#fff0b0' : '#8fa0c8'}" ${pen(4)}/>`,
      );
    }).join(''),
  );

/** `deck` is the height of the bridge, `shore` where the grass begins. */
const riverside = (width: number, height: number, deck: number, shore: number, passing = ''): Drawing =>
  stack(
    flood(width, height, '#2f3670', '#7a6a9c'),
    [60, 330, 560]
      .map((x, i) => at(x, deck - 330 + i * 46, cloud(360, '#6a70a8', '#3f4684', i + 2)))
      .join(''),
    at(0, deck - 130, houses(width, 230, '#262c5c', '#ffd98a', 21, 0.35)),
    `<path d="M0 ${deck + 90}H${width}V${height}H0z" fill="#25386e"/>`,
    Array.from({ length: 16 }, (_, i) => {
      const [x, y] = [(i * 167) % width, deck + 120 + ((i * 53) % Math.max(60, shore - deck - 90))];
      return `<path d="M${x} ${y}q30 -9 60 0t60 0" fill="none" ${pen(5, i % 3 ? '#4a64a8' : '#8fa8e0')} stroke-opacity=".7"/>`;
    }).join(''),
    passing && at(0, deck, passing),
    [90, 350, 610]
      .map(
        x =>
          `<path d="M${x - 30} ${deck + 26}H${x + 30}L${x + 44} ${deck + 190}H${x - 44}z" fill="#4a4468" ${pen(6)}/>`,
      )
      .join(''),
    `<path d="M-10 ${deck}H${width + 10}v36H-10z" fill="#6a6088" ${pen(6)}/>`,
    `<path d="M-10 ${shore + 30}Q${width * 0.4} ${shore - 30} ${width + 10} ${shore + 24}V${height}H-10z" fill="#3f6a5c" ${pen(6, '#24403c')}/>`,
    Array.from({ length: 14 }, (_, i) => {
      const x = (i * 97) % width;
      return `<path d="M${x} ${shore + 70 + ((i * 41) % 120)}q-8 -30 -16 -36m16 36q0 -34 4 -44m-4 44q12 -26 22 -30" fill="none" ${pen(5, '#6f9a78')}/>`;
    }).join(''),
  );

/** They have been sitting here since six. */
const waiting = (): Drawing =>
  stack(
    riverside(700, 760, 300, 610),
    person('littleHalden', { ...yellow, stance: 'away', at: [420, 742], height: 330 }),
    person('littleLira', { ...yellow, stance: 'away', at: [270, 746], height: 268 }),
    rain(700, 760, 110, 3, 60, 3),
  );

const goodNight = (): Drawing =>
  stack(
    flood(700, 730, '#3a4288', '#8a74a8'),
    glow(120, 120, 420, '#ffd98a', 0.6),
    closeUp('littleHalden', {
      ...yellow,
      facing: 'left',
      mood: { open: 0.9, smile: 0.5 },
      look: { yaw: 34, pitch: -10 },
      eyes: 'ahead',
      at: [560, 325],
      head: 320,
      light: 'dusk',
    }),
    closeUp('littleLira', {
      ...yellow,
      facing: 'right',
      mood: { open: 1.2, smile: 1, gape: 0.4, blush: 0.5 },
      look: { yaw: -24, pitch: 14 },
      eyes: 'ahead',
      at: [196, 500],
      head: 318,
      light: 'dusk',
    }),
    rain(700, 730, 90, 5, 60, 3),
  );

const news = (): Drawing =>
  stack(
    flood(700, 600, '#4a5290', '#2c3468'),
    closeUp('littleHalden', {
      ...yellow,
      facing: 'left',
      mood: 'hurt',
      look: { yaw: 24, pitch: -14, tilt: -4 },
      at: [400, 340],
      head: 420,
      light: 'dusk',
    }),
    rain(700, 600, 90, 8, 60, 3),
  );

const howFar = (): Drawing =>
  stack(
    riverside(700, 570, 170, 420),
    person('littleHalden', {
      ...yellow,
      stance: 'standing',
      facing: 'left',
      look: { yaw: 24, pitch: -12 },
      eyes: 'ahead',
      at: [500, 560],
      height: 400,
    }),
    person('littleLira', {
      ...yellow,
      stance: 'standing',
      facing: 'right',
      mood: 'surprised',
      look: { yaw: -26, pitch: 12 },
      eyes: 'ahead',
      at: [210, 566],
      height: 330,
    }),
    rain(700, 570, 90, 4, 60, 3),
  );

const quarrel = (): Drawing =>
  stack(
    flood(700, 640, '#b8506a', '#5a2f6c'),
    focusLines(700, 640, [380, 320], '#e88a9a', 0.8),
    closeUp('littleLira', {
      ...yellow,
      facing: 'right',
      mood: { open: 0.9, frown: 1, gape: 0.7, smile: -1, wry: 0, teeth: 0, wide: 0.7, blush: 0.6, tears: 1 },
      look: { yaw: -16, pitch: 4, tilt: 5 },
      at: [470, 360],
      head: 410,
      light: 'dusk',
    }),
    rain(700, 640, 80, 6, 70, 4),
  );

const storm = (): Drawing =>
  stack(
    riverside(700, 490, 300, 440),
    dim(700, 490, 0.35, '#0c1040'),
    at(470, -20, lightning(330)),
    rain(700, 490, 170, 7, 90, 4),
  );

/** The grass is wet, and she does not look where she runs. */
const downTheBank = (): Drawing =>
  stack(
    riverside(700, 690, 150, 250),
    `<path d="M-10 300L710 640V700H-10z" fill="#355c50" ${pen(6, '#24403c')}/>`,
    person('littleHalden', {
      ...yellow,
      stance: 'stumbling',
      facing: 'right',
      mood: 'afraid',
      at: [170, 470],
      height: 360,
    }),
    person('littleLira', {
      ...yellow,
      stance: 'running',
      facing: 'right',
      look: { yaw: -40 },
      mood: { frown: 0.8, smile: -0.6, tears: 1 },
      at: [490, 640],
      height: 330,
    }),
    streaks(700, 690, '#dfe8ff', 24, 16, 6),
    rain(700, 690, 150, 9, 90, 4),
  );

const theTrainComes = (): Drawing =>
  stack(
    riverside(700, 690, 290, 560, train(760)),
    glow(460, 236, 220, '#ffdf9e', 0.75),
    person('littleLira', { ...yellow, stance: 'cheering', seen: 'back', at: [350, 680], height: 300 }),
    rain(700, 690, 130, 2, 80, 4),
  );

const slip = (): Drawing =>
  stack(
    flood(700, 330, '#355c50', '#1f3a44'),
    streaks(700, 330, '#cfe0ff', 18, 22, 3),
    person('littleLira', {
      ...yellow,
      stance: 'falling',
      look: { yaw: 30 },
      mood: 'surprised',
      at: [380, 316],
      height: 420,
    }),
    rain(700, 330, 90, 3, 80, 4),
  );

const intoTheWater = (): Drawing =>
  stack(
    flood(700, 480, '#25386e', '#101c4c'),
    splash(350, 330, 270, 4),
    closeHand('littleLira', { wearing: 'raincoat', hold: 'open', wrist: [350, 300], angle: -84, long: 110 }),
    `<path d="M-10 330Q170 290 350 326T710 320V490H-10z" fill="#1a2c62"/><path d="M60 380q60 -16 120 0t120 0M360 420q60 -16 120 0t120 0" fill="none" ${pen(6, '#5f7ac0')}/>`,
    rain(700, 480, 130, 5, 80, 4),
  );

/** It grows warmer towards the light. */
const underWater = (): Drawing => {
  const [width, height] = [700, 1624];
  const bubblesOfAir = Array.from({ length: 34 }, (_, i) => {
    const [x, y, r] = [(i * 211) % width, (i * 149) % 1000, 5 + ((i * 13) % 18)];
    return `<circle cx="${x}" cy="${y}" r="${r}" fill="#dff0ff" fill-opacity=".16" ${pen(3, '#bfe0ff')} stroke-opacity=".7"/>`;
  }).join('');
  return stack(
    flood(width, height, '#3a5aa0', '#0a1238'),
    `<path d="M0 0H700L560 700H420z M0 0H240L330 820H200z" fill="#bfe0ff" fill-opacity=".1"/>`,
    glow(360, 1130, 760, '#ff9a4a', 0.75),
    glow(360, 1120, 420, '#ffe0a0', 0.9),
    bubblesOfAir,
    little('varen', {
      years: 8,
      big: 1.35,
      wearing: 'game',
      stance: 'catching',
      mood: { open: 1, smile: 0.6 },
      look: { pitch: 12 },
      at: [380, 1560],
      height: 700,
    }),
    person('littleLira', {
      ...yellow,
      stance: 'falling',
      facing: 'right',
      look: { yaw: 30 },
      mood: { open: 0, brow: 0.3 },
      at: [350, 560],
      height: 540,
    }),
    at(384, 846, flame(190)),
    flurry({
      width,
      height: 1100,
      bit: ember,
      colours: ['#ffd27a', '#ff9a4a', '#fff3c0'],
      count: 46,
      size: 16,
      seed: 5,
    }),
  );
};

export const river: Catalogue = {
  [file('mainbg1')]: view(750, 1624, () =>
    stack(
      riverside(750, 1624, 700, 1180),
      person('littleHalden', { ...yellow, stance: 'away', at: [470, 1420], height: 360 }),
      person('littleLira', { ...yellow, stance: 'away', at: [300, 1428], height: 290 }),
      rain(750, 1624, 240, 3, 70, 3),
    ),
  ),
  [file('tiao1')]: strip(700, 1532, () => [
    shot(0, 760, waiting(), { bottom: [0, -30] }),
    shot(802, 730, goodNight()),
  ]),
  [file('tiao2_1')]: strip(702, 1196, () => [shot(0, 590, news()), shot(616, 570, howFar())]),
  [file('tiao2_2')]: strip(702, 1134, () => [
    shot(0, 620, quarrel(), { bottom: [0, -24] }),
    shot(644, 490, storm()),
  ]),
  [file('tiao3_1')]: strip(700, 700, () => [shot(0, 684, downTheBank())]),
  [file('tiao3_2')]: strip(700, 700, () => [shot(0, 684, theTrainComes())]),
  [file('tiao3_3')]: strip(700, 830, () => [shot(0, 326, slip()), shot(350, 480, intoTheWater())]),
  [file('tiao4')]: strip(700, 1624, () => [shot(0, 1624, underWater())]),
};

/** Episode 1's comic: he carries six keyboards and praises the wrong person. */
import { focusLines, streaks } from '#art/kit/effects/lines';
import { dots, flowers } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { scenery } from '#art/kit/places/place';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const street = scenery('shoppingStreet', 'day');
const modern = { wearing: 'modern' } as const;
const flat = { open: 0.62, squint: 0.3, brow: -0.25, smile: -0.2 };

/** What she has been thinking of since yesterday: somebody with beautiful steps. */
const herSteps = (): Drawing =>
  stack(
    person('mirela', { stance: 'walking', mood: 'smile', at: [0, 150], metre: 150 }),
    flowers(
      [
        [-90, -70, 40],
        [96, -90, 52],
        [-70, 90, 30],
        [104, 70, 36],
      ],
      '#ff8ab0',
    ),
  );

export const walk: Catalogue = {
  'pack/chapter4/bg_1/mainbg2.png': view(750, 1624, () =>
    stack(
      street(750, 1624, [1150, 812], 1.12),
      person('varen', {
        ...modern,
        stance: 'box',
        mood: { brow: 0.8 },
        at: [300, 1290],
        height: 540,
        light: 'day',
      }),
      person('lira', {
        stance: 'towardsUs',
        mood: 'angry',
        look: { yaw: -24 },
        at: [560, 1760],
        height: 1020,
        light: 'day',
      }),
    ),
  ),
  // 143: “Mirela has beautiful steps.”
  'pack/chapter4/bg_1/long1.png': strip(700, 1700, () => [
    shot(
      40,
      620,
      stack(
        street(700, 650, [1250, 900], 1.5),
        person('lira', {
          stance: 'walking',
          mood: flat,
          look: { yaw: -8 },
          at: [190, 880],
          metre: 370,
          light: 'day',
        }),
        person('varen', {
          ...modern,
          stance: 'box',
          mood: 'smile',
          at: [470, 900],
          metre: 380,
          light: 'day',
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      690,
      320,
      stack(
        flood(700, 350, '#ffe9c4', '#ffc9a0', 20),
        dots(700, '#f08a5a', 40, 350, { strength: 0.3 }),
        closeUp('lira', { mood: flat, look: { yaw: -18, pitch: -4 }, at: [440, 210], head: 400 }),
      ),
      { top: [0, 30] },
    ),
    shot(
      1040,
      640,
      stack(
        flood(700, 640, '#ffb98a', '#ff7f7a', 30),
        at(560, 150, herSteps(), 1, 6),
        closeUp('varen', {
          ...modern,
          mood: 'smile',
          look: { yaw: -28, pitch: 14 },
          eyes: 'ahead',
          at: [230, 210],
          head: 400,
        }),
      ),
    ),
  ]),
  // 144: she agrees, from farther and farther away.
  'pack/chapter4/bg_1/long2.png': strip(750, 1900, () => [
    shot(
      20,
      520,
      stack(
        street(700, 560, [900, 900], 1.4),
        person('varen', {
          ...modern,
          stance: 'box',
          mood: { smile: 0.9, lean: 0.3, frown: -0.5, squint: 0.3 },
          facing: 'right',
          at: [180, 760],
          metre: 350,
          light: 'day',
        }),
        person('lira', {
          stance: 'striding',
          mood: flat,
          facing: 'right',
          at: [500, 520],
          metre: 225,
          light: 'day',
        }),
      ),
      { x: 25, bottom: [0, 40] },
    ),
    shot(
      570,
      470,
      stack(
        street(700, 510, [1650, 900], 1.25),
        person('lira', {
          stance: 'running',
          mood: 'angry',
          eyes: 'ahead',
          at: [210, 460],
          metre: 175,
          light: 'day',
        }),
        person('varen', {
          ...modern,
          stance: 'box',
          mood: { brow: 0.8 },
          at: [560, 640],
          metre: 270,
          light: 'day',
        }),
      ),
      { x: 25, top: [0, 40] },
    ),
    shot(
      1070,
      800,
      stack(
        flood(700, 800, '#ff8f5a', '#d83a4a', 60),
        focusLines(700, 800, [420, 320], '#ffd9a0', 0.7),
        closeUp('lira', {
          mood: 'angry',
          look: { yaw: 52, pitch: -4 },
          eyes: 'ahead',
          at: [430, 340],
          head: 560,
        }),
      ),
      { x: 25 },
    ),
  ]),
  // 161: nobody is after her.
  'pack/chapter4/bg_1/long3.png': strip(700, 1250, () => [
    shot(
      30,
      1190,
      stack(
        flood(700, 1240, '#ffcf6a', '#ff6a4a', 70),
        focusLines(700, 1240, [420, 470], '#fff6d8', 0.75),
        closeUp('lira', { mood: 'angry', look: { yaw: -30, tilt: -6 }, at: [420, 500], head: 720 }),
      ),
      { bottom: [0, 20], over: at(600, 110, soundWord('！', 190, { tilt: 12 })) },
    ),
  ]),
  // 162: keyboards are heavy, and they talk.
  'pack/chapter4/bg_1/long4.png': strip(750, 3000, () => [
    shot(
      60,
      760,
      stack(
        street(700, 800, [2050, 900], 1.5),
        person('varen', {
          ...modern,
          stance: 'box',
          mood: 'afraid',
          look: { tilt: 8 },
          at: [370, 1010],
          metre: 470,
          light: 'day',
        }),
      ),
      { x: 25, bottom: [0, 40] },
    ),
    shot(
      860,
      760,
      stack(
        flood(700, 760, '#ffd0a0', '#ff9a7a', 30),
        streaks(700, 760, '#ffffff', 0, 22),
        closeUp('lira', { mood: 'angry', look: { yaw: 40 }, eyes: 'ahead', at: [330, 400], head: 560 }),
      ),
      { x: 25, top: [0, 40] },
    ),
    shot(
      2600,
      380,
      stack(
        street(700, 380, [600, 760], 1.6),
        closeUp('lira', {
          mood: 'angry',
          look: { yaw: 24, pitch: 4 },
          at: [560, 190],
          head: 300,
          light: 'day',
        }),
      ),
      { x: 25, top: [0, 30] },
    ),
  ]),
  'pack/chapter4/bg_1/speedline.png': picture(750, 720, () =>
    stack(
      flood(750, 720, '#fff2d0', '#ffc27a'),
      streaks(750, 720, '#ff9a4a', 0, 60),
      streaks(750, 720, '#ffffff', 0, 40, 9),
    ),
  ),
  'pack/chapter4/bg_1/people2.png': picture(650, 480, () =>
    stack(
      person('varen', {
        ...modern,
        stance: 'running',
        facing: 'right',
        mood: 'afraid',
        eyes: 'ahead',
        at: [300, 450],
        height: 430,
      }),
      at(
        470,
        170,
        [0, 1, 2, 3]
          .map(i =>
            at(
              i * 34 - 60,
              i * -38 + 60,
              `<path d="M-80 -18h160v40h-160z" fill="${['#3a3f6a', '#e8eef4', '#d8456a', '#5fb8d8'][i]}" ${pen(5)}/><path d="M-70 -6h140M-70 8h140" stroke="#ffffff" stroke-opacity=".6" stroke-width="6" stroke-dasharray="9 5"/>`,
              1,
              i * 17 - 24,
            ),
          )
          .join(''),
      ),
      at(560, 70, soundWord('哐啷', 74, { tilt: 10 })),
    ),
  ),
};

/** Two years ago: forty-one minutes of one match, and what is said behind a door. */
import { focusLines, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import { audience } from '#art/kit/people/audience';
import { closeUp, person } from '#art/kit/people/person';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import type { Catalogue } from '#art/picture';
import { eighteen, file, tessel, warm } from './eighteen';

export const finalMatch: Catalogue = {
  // 109: “Back!”
  [file('long4')]: strip(700, 1624, () => [
    shot(
      20,
      780,
      stack(
        flood(700, 820, '#1c2a6a', '#6a5ab8'),
        focusLines(700, 820, [330, 430], '#8fe0ff', 0.7),
        closeUp('mirela', {
          mood: { open: 1.1, gape: 0.9, brow: -0.2 },
          look: { yaw: -34 },
          eyes: 'ahead',
          facing: 'right',
          at: [180, 370],
          head: 400,
          light: 'screen',
        }),
        closeUp('lira', {
          ...eighteen,
          mood: { open: 0.9, brow: -0.3 },
          look: { yaw: 6, pitch: -4 },
          eyes: 'ahead',
          at: [500, 596],
          head: 370,
          light: 'screen',
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(830, 620, stack(flood(700, 650, '#ff6a4a', '#ffd24a'), streaks(700, 650, '#ffffff', -30, 50)), {
      top: [0, 30],
    }),
  ]),
  // 110: forty minutes; her friend goes to listen at a door.
  [file('long5_1')]: strip(700, 1005, () => [
    shot(
      10,
      510,
      stack(
        tessel(700, 530, [1353, 820], 1.6),
        person('lira', {
          ...eighteen,
          stance: 'typing',
          facing: 'right',
          mood: { brow: -0.3 },
          eyes: 'ahead',
          at: [200, 600],
          metre: 340,
          light: 'screen',
        }),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      550,
      440,
      stack(
        flood(700, 460, '#d8e0ea', '#8a9ab8'),
        closeUp('staff', {
          mood: { squint: 0.8, brow: 0.6, smile: -0.3 },
          look: { yaw: 16, pitch: -8, tilt: 5 },
          at: [470, 240],
          head: 400,
        }),
        at(150, 320, words('41:00', 0, 0, 92, '#2a3566')),
      ),
      { top: [0, 20] },
    ),
  ]),
  [file('long5_2')]: strip(700, 1375, () => [
    shot(
      20,
      450,
      stack(
        flood(700, 450, '#ffe0b8', '#e88a8a', 20),
        closeUp('mirela', {
          mood: { open: 1, brow: 0.4 },
          look: { yaw: -40 },
          eyes: 'ahead',
          facing: 'right',
          at: [480, 260],
          head: 390,
          ...warm,
        }),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      500,
      400,
      stack(
        tessel(700, 420, [2050, 900], 1.4),
        person('mirela', {
          stance: 'running',
          facing: 'right',
          mood: 'smile',
          look: { yaw: 44 },
          at: [440, 400],
          metre: 205,
          ...warm,
        }),
      ),
      { top: [0, 20] },
    ),
    // Nobody stands there.
    shot(
      930,
      430,
      stack(
        flood(700, 430, '#141a44', '#3a4a8a'),
        glow(120, 230, 280, '#8fa8ff', 0.35),
        closeUp('lira', {
          ...eighteen,
          mood: { open: 1.15, brow: 0.5 },
          look: { yaw: 58 },
          eyes: 'ahead',
          at: [500, 240],
          head: 400,
          light: 'screen',
        }),
      ),
    ),
  ]),
  // 111: four seconds, a victory, and what is said behind a door.
  [file('long6_1')]: strip(700, 1346, () => [
    shot(
      20,
      610,
      stack(
        flood(700, 640, '#10143a', '#4a5aa8'),
        closeUp('lira', {
          ...eighteen,
          mood: { open: 1.2 },
          look: { yaw: 34 },
          eyes: 'ahead',
          at: [330, 320],
          head: 1150,
          light: 'screen',
        }),
        [0, 1, 2, 3]
          .map(
            i =>
              `<circle cx="${520 + i * 46}" cy="570" r="15" fill="${i < 4 ? '#ffd98a' : 'none'}" stroke="#ffd98a" stroke-width="5"/>`,
          )
          .join(''),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      660,
      686,
      stack(
        flood(700, 700, '#ffb03a', '#ff5a4a'),
        focusLines(700, 700, [520, 420], '#fff3c8', 0.6),
        at(150, 140, soundWord('胜利！', 96, { tilt: -8 })),
        closeUp('staff', {
          mood: 'surprised',
          look: { yaw: -26 },
          eyes: 'ahead',
          facing: 'right',
          at: [160, 440],
          head: 300,
        }),
      ),
      { top: [0, 20] },
    ),
  ]),
  [file('long6_2')]: strip(700, 854, () => [
    shot(0, 190, stack(flood(700, 190, '#ff5a4a', '#d83a5a'), audience(700, [[90, 0.6, 6]], 'wow'))),
    // A door, ajar, and light behind it.
    shot(
      220,
      620,
      stack(
        flood(700, 620, '#1a1436', '#3a2c5a'),
        '<path d="M0 0H330V620H0z" fill="#5a4468"/><path d="M40 40H290V580H40z" fill="none" stroke="#3a2c4a" stroke-width="10"/><circle cx="286" cy="330" r="16" fill="#ffd98a"/>',
        glow(370, 300, 330, '#ffe0a0', 0.8),
        '<path d="M330 0H396V620H330z" fill="#ffe9b8"/>',
      ),
    ),
  ]),
  // 112: the wrong room.
  [file('long7_1')]: strip(750, 1048, () => [
    shot(
      10,
      620,
      stack(
        tessel(700, 650, [900, 900], 1.5),
        closeUp('staff', {
          mood: { brow: 0.8, open: 1.1 },
          look: { yaw: -30 },
          eyes: 'ahead',
          facing: 'right',
          at: [130, 330],
          head: 330,
          ...warm,
        }),
        at(
          230,
          520,
          `<path d="M-110 -60H120L140 60H-130z" fill="#fffaf2" ${pen(6)}/>${words('五号机', 0, 14, 44, '#2a3566')}`,
        ),
      ),
      { x: 25, bottom: [0, 20] },
    ),
    shot(
      660,
      376,
      stack(
        flood(700, 400, '#3a4468', '#8a94b8'),
        '<path d="M0 300H700V400H0z" fill="#2c3454"/><path d="M70 60H260V300H70z" fill="#5a648a"/><circle cx="240" cy="190" r="9" fill="#ffd98a"/>',
        words('包间', 166, 130, 44, '#ffffff'),
        person('lira', { ...eighteen, stance: 'thinking', mood: 'afraid', at: [610, 370], metre: 180 }),
      ),
      { x: 25, top: [0, 20] },
    ),
  ]),
  [file('long7_2')]: strip(750, 1463, () => [
    shot(10, 700, stack(tessel(700, 720, [2000, 860], 1.6), streaks(700, 720, '#ffffff', 0, 14)), { x: 25 }),
    shot(
      740,
      700,
      stack(
        tessel(700, 700, [1353, 860], 1.35),
        dim(700, 700, 0.35, '#1a1240'),
        glow(470, 260, 330, '#ffe0a0', 0.7),
        person('mirela', { stance: 'atDeskBehind', at: [470, 640], metre: 330, ...warm }),
        closeUp('lira', { ...eighteen, seen: 'back', at: [130, 540], head: 430 }),
      ),
      { x: 25 },
    ),
  ]),
};

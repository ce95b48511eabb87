/** The comic of episode 1: two children, a tree in blossom, and a promise that only one of them remembers. */

import { flurry, petal } from '#art/kit/effects/air';
import { focusLines } from '#art/kit/effects/lines';
import { dots, flowers, sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { driftingCloud, nightSky, sky, stars } from '#art/kit/outdoors/sky';
import { framed, shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { blossomTree, crown, PINKS } from './blossom';

const HIGH = 1624;
/** What fills the tallest phone. */
const TALLEST = 1800;
const file = (name: string): string => `pack/chapter9/bg_1/${name}.png`;

const meadow = (width: number, height: number, ground: number): Drawing =>
  stack(
    flood(width, height, '#bfe4f8', '#fff0d8'),
    `<path d="M-10 ${ground}Q${width / 2} ${ground - 40} ${width + 10} ${ground}V${height}H-10z" fill="#a8d890"/>`,
  );
const petals = (width: number, height: number, count: number, seed: number): Drawing =>
  flurry({ width, height, bit: petal, colours: PINKS, count, size: 18, seed });

/** A limb as thick as she is, and nothing below it. */
const upThere = (): Drawing =>
  stack(
    at(110, 560, crown(190, 170, 4)),
    at(450, 570, crown(180, 150, 7)),
    `<path d="M30 640Q10 600 50 596Q280 570 500 600Q544 606 536 646Q530 676 490 670Q270 640 60 676Q34 676 30 640z" fill="#8a5a58" ${pen(7, '#5a3444')}/><path d="M90 622q90 -18 180 -14M340 614q70 2 140 14" fill="none" ${pen(6, '#b8807a')}/>`,
    person('littleLira', {
      stance: 'kneeling',
      facing: 'left',
      mood: 'afraid',
      look: { yaw: 12, pitch: -6 },
      at: [290, 616],
      height: 760,
    }),
    at(120, 720, crown(200, 130, 9)),
    at(450, 710, crown(180, 120, 2)),
  );

/** One bow, two shoes. */
const knot = (): Drawing => {
  const shoe = (x: number, way: 1 | -1): Drawing =>
    `<g transform="translate(${x} 330) scale(${way} 1)"><path d="M-150 60Q-150 -40 -70 -60L20 -110Q60 -130 100 -110V60z" fill="#5a8f7a" ${pen(9)}/><path d="M-160 50H110V90H-140Q-164 86 -160 50z" fill="#ffffff" ${pen(8)}/><path d="M-60 -50l40 40M-20 -76l40 44M20 -100l36 40" ${pen(11, '#ffffff')}/><path d="M20 -110V-300H110V-100z" fill="#4a545c" ${pen(9)}/></g>`;
  return stack(
    flood(700, 560, '#a8d890', '#6fb070'),
    focusLines(700, 560, [350, 300], '#d8f4b8', 0.8),
    shoe(170, 1),
    shoe(530, -1),
    `<path d="M250 250Q300 300 350 262Q400 300 450 250" fill="none" ${pen(30)}/><path d="M250 250Q300 300 350 262Q400 300 450 250" fill="none" ${pen(16, '#ffffff')}/>`,
    [-1, 1]
      .map(
        way =>
          `<path d="M350 262Q${350 + way * 60} 130 ${350 + way * 130} 170Q${350 + way * 130} 250 350 262z" fill="none" ${pen(30)}/><path d="M350 262Q${350 + way * 60} 130 ${350 + way * 130} 170Q${350 + way * 130} 250 350 262z" fill="none" ${pen(16, '#ffffff')}/>`,
      )
      .join(''),
    `<circle cx="350" cy="262" r="26" fill="#ffffff" ${pen(8)}/>`,
  );
};

/** He has picked it up, and keeps it. */
const twig = (): Drawing =>
  stack(
    `<path d="M20 90Q0 0 -30 -130" fill="none" ${pen(13, '#8a5a58')}/>`,
    at(-34, -150, crown(190, 150, 4)),
  );

/** The same boy, and who he has become: his face comes into the picture before his words do. */
const promise = (isGrown: boolean): Drawing =>
  stack(
    sky(700, 1299, 'dusk'),
    glow(360, 400, 620, '#ffe6a8', 0.8),
    at(40, 90, crown(360, 330, 5)),
    at(670, 60, crown(360, 300, 8)),
    closeUp(isGrown ? 'halden' : 'littleHalden', {
      stance: 'holding',
      held: isGrown ? at(262, 1130, twig()) : at(292, 800, twig(), 0.8),
      wearing: isGrown ? 'private' : undefined,
      mood: { open: 0.9, squint: 0.3, brow: 0.2, smile: 0.7, blush: 0.5 },
      look: { yaw: -8, tilt: 3 },
      at: [370, 270],
      head: 420,
      light: 'dusk',
    }),
    petals(700, 1299, 30, 4),
  );

/** Half past eleven. The others have been asleep for a long time. */
const inBed = (isAwake: boolean): Drawing =>
  stack(
    flood(700, TALLEST, '#2a2f68', '#1a1c48'),
    `<path d="M0 90H700V150H0z" fill="#5a6498" ${pen(7, '#12143a')}/><path d="M60 150V${TALLEST}M640 150V${TALLEST}" ${pen(44, '#5a6498')}/>`,
    `<path d="M40 800Q60 620 350 610Q640 620 660 800Q690 1130 640 1210H60Q10 1130 40 800z" fill="#dfe4fa" ${pen(8, '#12143a')}/><path d="M110 760Q200 690 330 690" fill="none" ${pen(9, '#b8c0e8')}/>`,
    closeUp('lira', {
      wearing: 'pyjamas',
      mood: isAwake
        ? { open: 1.2, brow: 0.8, smile: 0, gape: 0.25, wide: 0.5, blush: 0.8 }
        : { open: 0, brow: 0.2, smile: 0.8, blush: 0.5 },
      look: { yaw: isAwake ? 0 : 14, tilt: isAwake ? 4 : 22 },
      at: [350, 890],
      head: 500,
      light: 'night',
    }),
    `<path d="M-10 1220Q170 1130 350 1180Q540 1130 710 1210V${TALLEST}H-10z" fill="#e8809a" ${pen(8, '#12143a')}/><path d="M-10 1220Q170 1130 350 1180Q540 1130 710 1210V1300Q540 1220 350 1270Q170 1220 -10 1310z" fill="#fff0f4" ${pen(7, '#12143a')}/><path d="M200 1400q60 100 20 260M500 1380q-50 120 0 280" fill="none" ${pen(9, '#b85a7c')}/>`,
    dim(700, TALLEST, 0.3, '#141a5c'),
    isAwake ? glow(350, 880, 420, '#cfe0ff', 0.25) : '',
  );

/** Everybody in this house has to get up at six. One window dreams. */
const sleepingHouse = (): Drawing =>
  stack(
    `<path d="M-10 300H760V1900H-10z" fill="#3a3f7c" ${pen(8)}/><path d="M-10 250H760V320H-10z" fill="#8a5a78" ${pen(7)}/>`,
    at(375, 190, neon('青训营', 84, '#ffe6a0')),
    Array.from({ length: 20 }, (_, i) => {
      const [x, y] = [56 + (i % 4) * 172, 390 + Math.floor(i / 4) * 270];
      return i === 6
        ? stack(
            glow(x + 60, y + 84, 260, '#ffb8d0', 0.95),
            `<path d="M${x} ${y}h122v168h-122z" fill="#ffe0e8" ${pen(7)}/><path d="M${x + 6} ${y + 160}q0 -56 54 -56t56 56z" fill="#e8809a" ${pen(5)}/><circle cx="${x + 60}" cy="${y + 88}" r="27" fill="#7a4a34" ${pen(5)}/>`,
            at(x + 130, y - 30, soundWord('Zz', 74, { fill: '#fff0f4', rim: '#a84a78', tilt: -14 })),
            at(x - 10, y - 20, petals(260, 220, 16, 6)),
          )
        : `<path d="M${x} ${y}h122v168h-122z" fill="#1c2050" ${pen(6)}/><path d="M${x + 61} ${y}v168" ${pen(5)}/>`;
    }).join(''),
  );

const blossoms: Catalogue = Object.fromEntries(
  Array.from({ length: 6 }, (_, i) => [
    file(`duobg${i + 1}`),
    picture(80, 80, () =>
      at(
        40,
        40 + (i % 3) * 8,
        `<path d="M0 24Q-30 0 -12 -26Q-2 -18 0 -14Q4 -20 14 -26Q28 2 0 24z" fill="${PINKS[i % 3]}" ${pen(3, '#d85c84')}/>`,
        0.7 + (i % 2) * 0.35,
        i * 57,
      ),
    ),
  ]),
);

export const dream: Catalogue = {
  ...blossoms,
  [file('mainbg')]: view(750, HIGH, () => nightSky(750, HIGH, '#8a5a9c')),
  [file('star')]: picture(1180, 700, () => stars(1180, 700, 80, 11, 4)),
  [file('yun')]: picture(1800, 420, () => driftingCloud(1800, 420, '#7a5a9c', '#3a3474', 5)),
  [file('house')]: picture(750, TALLEST, sleepingHouse),
  // She has climbed out of the picture.
  [file('long1')]: picture(554, 860, upThere),
  [file('long2')]: view(750, 819, () =>
    stack(
      sky(750, 819, 'day'),
      dots(750, '#ffffff', 300, 0),
      at(0, 620, houses(750, 210, '#a8c4d8', '#e4f2fa', 12, 0.2)),
      at(20, 60, crown(420, 340, 3)),
      at(740, 20, crown(420, 380, 5)),
      petals(750, 819, 30, 8),
    ),
  ),
  [file('long3')]: strip(700, 1822, () => [
    shot(
      60,
      500,
      stack(
        meadow(700, 540, 470),
        at(640, 520, blossomTree(2), 1.1),
        person('littleHalden', {
          stance: 'pocket',
          facing: 'left',
          mood: { open: 0.9, brow: 0.4, smile: 0.1 },
          look: { yaw: 24, pitch: 24 },
          eyes: 'ahead',
          at: [450, 690],
          height: 560,
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      640,
      520,
      stack(
        flood(700, 560, '#ffc0d0', '#fff0d8'),
        focusLines(700, 560, [230, 330], '#ffffff', 0.7),
        closeUp('littleLira', {
          mood: { open: 1, frown: 0.6, smile: -0.3, gape: 0.4, blush: 0.8 },
          look: { yaw: -16, pitch: -8, tilt: -6 },
          at: [220, 360],
          head: 330,
        }),
      ),
      { top: [0, 40] },
    ),
    shot(
      1240,
      570,
      stack(
        meadow(700, 570, 440),
        at(560, 560, blossomTree(6), 1.2),
        person('littleHalden', {
          stance: 'crossLegged',
          facing: 'left',
          mood: { open: 0.8, smile: 0.5 },
          look: { pitch: 14 },
          at: [430, 540],
          height: 400,
        }),
        petals(700, 570, 22, 5),
      ),
    ),
  ]),
  [file('long4')]: strip(700, 1840, () => [
    shot(
      70,
      470,
      stack(
        meadow(700, 510, 400),
        person('littleHalden', {
          stance: 'standing',
          facing: 'right',
          mood: 'surprised',
          look: { yaw: -20, pitch: -20 },
          eyes: 'ahead',
          at: [590, 476],
          height: 440,
        }),
        person('littleLira', {
          stance: 'kneeling',
          facing: 'right',
          mood: { open: 0.9, smile: 0.8 },
          look: { yaw: -30, pitch: -14 },
          eyes: 'ahead',
          at: [440, 474],
          height: 440,
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(620, 520, at(0, 20, knot()), { top: [0, 40] }),
    shot(
      1240,
      560,
      stack(
        flood(700, 560, '#ffd86a', '#ff9ab0', 20),
        flowers(
          [
            [90, 130, 80],
            [620, 440, 90],
            [80, 470, 60],
          ],
          '#ffffff',
        ),
        closeUp('littleLira', {
          mood: 'joking',
          look: { yaw: -6, tilt: -6 },
          at: [350, 330],
          head: 370,
        }),
      ),
    ),
  ]),
  // Two steps later.
  [file('long5')]: picture(574, 500, () =>
    stack(
      framed(
        { y: 20, width: 574, height: 450, top: [30, 0] },
        stack(
          meadow(574, 450, 350),
          person('littleHalden', {
            stance: 'stumbling',
            facing: 'right',
            mood: 'surprised',
            at: [250, 385],
            height: 350,
          }),
        ),
      ),
      at(460, 80, soundWord('啊！', 110, { tilt: 10 })),
    ),
  ),
  [file('long6')]: view(750, 1440, () =>
    stack(
      sky(750, 1440, 'dusk'),
      glow(220, 820, 520, '#ffe6a8', 0.8),
      '<path d="M-10 1180Q375 1090 760 1180V1440H-10z" fill="#9ab870"/>',
      at(430, 1240, blossomTree(4), 1.5),
      person('littleLira', {
        stance: 'knees',
        facing: 'right',
        mood: { open: 0.7, smile: 0.8, blush: 0.5 },
        look: { yaw: -20, pitch: 12 },
        at: [130, 1230],
        height: 330,
        light: 'dusk',
      }),
      petals(750, 1440, 60, 2),
      sparkle(750, 1000, 20, ['#fff3c0', '#ffffff'], 7, 5),
    ),
  ),
  // He has tied his shoes again, and stays.
  [file('long7')]: picture(604, 560, () =>
    person('littleHalden', {
      stance: 'crossLegged',
      facing: 'left',
      mood: { open: 0.85, smile: 0.6, blush: 0.4 },
      look: { yaw: 24, pitch: 6 },
      eyes: 'ahead',
      at: [330, 500],
      height: 620,
      light: 'dusk',
    }),
  ),
  [file('long8')]: strip(700, 1299, () => [shot(0, 1299, promise(false))]),
  [file('long8_1')]: strip(700, 1299, () => [shot(0, 1299, promise(true))]),
  [file('long9')]: strip(700, TALLEST, () => [shot(0, TALLEST, inBed(false))]),
  [file('long9_1')]: strip(700, TALLEST, () => [shot(0, TALLEST, inBed(true))]),
};

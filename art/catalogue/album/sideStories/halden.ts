/** The year after with Halden: a night without power, water up to the chest, a lamp for the way. */
import { colours } from '#art/kit/colours';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow } from '#art/kit/light';
import { layered } from '#art/kit/people/body/stack';
import { surface } from '#art/kit/people/draw/fabric';
import { fabrics } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant } from '#art/kit/people/draw/paint';
import { type Light, lit } from '#art/kit/people/light';
import { type Ask, layersOf, person } from '#art/kit/people/person';
import { type Couple, varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { at, fade, flood, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { water } from '../keepsakes';

/**
 * Read once and handed to all three stories below, so that their cards share it.
 */
const colour = colours.halden;

/** The whole block is dark, and her lamp couldn't say good night. */
const sofaByTorchlight = (): Drawing =>
  stack(
    flood(750, 1624, '#12123a', '#2a1c4a'),
    // what a torch on the floor does to a ceiling
    glow(630, 60, 460, '#ffe2a0', 0.8, 0.5),
    '<path d="M616 740L380 -20H880L684 740z" fill="#ffe2a0" fill-opacity=".16"/>',
    distant(
      stack(
        '<path d="M60 130H330V620H60z" fill="#26347c"/><path d="M60 470h50v-70h60v90h50v-50h70v60h40V620H60z" fill="#161c50"/><path d="M60 130H330V620H60z M195 130V620" fill="none" stroke="#0c0c2c" stroke-width="16"/>',
      ),
      3,
    ),
  );

/**
 * Shared by him, by her and by the arm that is painted a second time, so that the same light falls
 * on all of them. A change here reaches all three; only the rim is replaced for the arm.
 */
const torch: Light = { rim: '#ffe2a0', air: '#5a5ac8', strength: 0.3 };

/** She pretends to sleep. He says it all the same. */
const blackout = (): Drawing => {
  // Kept apart because it is used twice: once for the whole figure and once to fetch the forearm
  // alone. Both must come from the same pose, or the second arm would not lie exactly on the
  // first. The hand goes to 250, 920, some 60 below the top edge of the sofa's back, so it hangs
  // over the front. He is placed at 1826, below the card's 1624, and the sofa covers what is left
  // of his lower half.
  const him: Ask = {
    stance: 'railing',
    from: 14,
    furniture: false,
    wearing: 'private',
    mood: { smile: 0.7, lean: 0, open: 0.66, frown: -0.8, blush: 0.9 },
    look: { yaw: 24, pitch: -34, tilt: -14 },
    eyes: 'ahead',
    at: [400, 1826],
    height: 1560,
    reach: [{ to: [250, 920], hold: 'pat', angle: 100 }],
    light: torch,
  };
  // The order makes the depth: room, him, lamp, sofa, her, blanket, arm. The sofa's back hides his
  // lower body and also the foot of the lamp, which stands at 872, just under the edge. Since
  // sofa, sleeper and blanket all come after him, they would bury his hand as well, which is why
  // his forearm returns at the very end.
  return stack(
    sofaByTorchlight(),
    person('halden', him),
    at(
      650,
      872,
      '<path d="M-26 0V-84L-40 -130H40L26 -84V0z" fill="#e4705a" stroke="#2a1836" stroke-width="5"/><path d="M-40 -130H40L36 -146H-36z" fill="#fff6d0"/>',
    ),
    '<path d="M-20 880Q375 830 770 880V1630H-20z" fill="#5a8c7c"/><path d="M-20 880Q375 830 770 880V906Q375 856 -20 906z" fill="#8fc4a8"/><path d="M-20 1180H770V1630H-20z" fill="#4a7c70"/>',
    person('lira', {
      stance: 'asleep',
      furniture: false,
      mood: { open: 0.3, smile: 0.6, lean: 0, blush: 1, gaze: [0.6, -0.9] },
      at: [640, 1188],
      height: 1500,
      light: torch,
    }),
    // he has found the blanket in the dark
    surface(
      path(
        '452,1046 466,962 520,904 606,872 700,868 800,884! 800,1370! 742,1352 690,1372 628,1346 566,1362 514,1334 484,1250 462,1150',
      ),
      fabrics.blanket,
      {
        depth: 22,
        folds: [
          [path('520,930 560,1060 540,1190 556,1330'), 18],
          [path('640,890 672,1030 650,1180 664,1340'), 20],
          [path('740,890 752,1040 742,1200'), 14],
        ],
        more: '<path d="M440 1010Q600 950 800 968M450 1124Q620 1076 800 1092M470 1240Q630 1204 800 1218M588 860Q620 1080 596 1380M706 850Q724 1080 712 1390M500 900Q520 1100 506 1340" fill="none" stroke="#ffe2b8" stroke-width="8" stroke-opacity=".5"/>',
      },
    ),
    // his arm comes over the back; black: no rim where it goes on
    lit(layered(layersOf('halden', him).layers, ['forearm0']), { ...torch, rim: '#000000' }),
  );
};

/** Not one toe of hers will touch that water again. */
const clinging = varied('inHisArms', {
  his: { mood: { smile: 0.8, lean: 0.5, open: 0.7, blush: 0.5 } },
  hers: {
    feels: 'afraid',
    act: {
      hips: '0,4.9,0',
      lean: [-50, -30, -14],
      look: [-20, -4, 0],
      right: ['@0,6.2,0.5', 'rest', '0,-0.6,-1'],
      left: ['@0.42,5.95,-0.5', 'shoulder', '0.4,-1,0.6'],
      feet: [
        ['1.9,4.1,-0.1', '0.9,-0.6,0', '0.5,1,0'],
        ['2.2,4.4,0.1', '1,-0.3,0', '0.5,1,0'],
      ],
    },
  },
});

/** She clings to her life. The water reaches to his chest. */
const pool = (): Drawing =>
  stack(
    flood(750, 1624, '#f0fafc', '#a8dcec'),
    distant(
      stack(
        '<path d="M-20 60H770V520H-20z" fill="#cfeef8"/><path d="M110 60V520M300 60V520M490 60V520M680 60V520M-20 290H770" fill="none" stroke="#ffffff" stroke-width="20"/><path d="M-20 520H770V800H-20z" fill="#7fc0d8"/><path d="M-20 520H770V548H-20z" fill="#ffffff"/>',
      ),
      3,
    ),
    `<path d="M50 150H206V310H50z" fill="#ffffff"/>${words('水深', 128, 206, 42, '#2a6a9c')}${words('1.2米', 128, 276, 54, '#e4503a')}`,
    together(clinging, {
      who: ['halden', 'lira'],
      wearing: ['swim', 'swim'],
      at: [420, 2310],
      height: 1940,
      bottom: 1400,
      light: 'day',
    }),
    water(980, '#4fb8d4'),
    fade(750, 990, 230, '#3f9cc0', 1),
    '<path d="M0 1219H750V1624H0z" fill="#3f9cc0"/>',
  );

/**
 * His two hands pinch at the same spot, 0.2 to either side of it, as if each held one end of a
 * chain. The chain itself isn't part of the pose: the lake picture lays the little lamp at a fixed
 * point on the card, 312, 948. Whoever changes these hands, or the place or height of the couple
 * there, has to move the lamp as well.
 */
const clasp: Couple = {
  from: 18,
  his: {
    mood: { smile: 0.6, lean: 0, open: 0.6, frown: -0.5, blush: 0.7 },
    act: {
      hips: '-0.2,4.1,0.1',
      lean: [4, 10, 16],
      look: [10, -26, -6],
      right: ['@-0.35,6,0.2', 'pinch', '0,-1,-1', '0.3,0.4,1'],
      left: ['@-0.35,6,-0.2', 'pinch', '0,-1,1', '0.3,0.4,-1'],
      feet: [
        ['0,0.3,-0.5', '1,0,-0.3'],
        ['-0.2,0.3,0.6', '1,0,0.3'],
      ],
    },
  },
  hers: {
    at: '1.1,0,-0.3',
    mood: { smile: 1, lean: 0, open: 0.7, frown: -1, brow: 0.5, blush: 1 },
    act: {
      hips: '0,4,0',
      lean: [0, -2, 0],
      look: [0, -22, 6],
      right: ['0.8,5.1,0', 'offer', '0,-1,-0.9', '0.4,0.3,1'],
      left: ['0.5,4,0.8', 'relaxed', '-0.5,0,1'],
      feet: [
        ['0,0.3,-0.3', '1,0,-0.2'],
        ['0.2,0.3,0.3', '1,0,0.2'],
      ],
    },
  },
  order: 'his his.left his.right hers',
};

/** The big wheel stands over the lake. */
const bigWheel = (): Drawing => {
  // Sixteen spokes at i / 8 of half a turn are 22.5 degrees apart and close the circle exactly.
  // Changing the count means changing the 8 to half of it, or the wheel gets a gap or doubled
  // spokes.
  const spokes = Array.from({ length: 16 }, (_, i) => {
    // A direction of length 1, scaled below. Number 0 points right and, since down is positive,
    // number 4 points straight down.
    const [x, y] = [Math.cos((i / 8) * Math.PI), Math.sin((i / 8) * Math.PI)];
    // A spoke stops on the rim at 300 and its cabin sits at 316, so the cabin's radius of 20 still
    // overlaps the rim. For number 2, at 45 degrees, that gives 212, 212 and 223, 223. Four
    // colours go evenly into sixteen, so the last cabin and the first differ too.
    return `<path d="M0 0L${(x * 300).toFixed(0)} ${(y * 300).toFixed(0)}" stroke="#c88aa8" stroke-width="4" stroke-opacity=".6"/><circle cx="${(x * 316).toFixed(0)}" cy="${(y * 316).toFixed(0)}" r="20" fill="${['#ff8fa0', '#ffe08a', '#8fe0d8', '#c8a8ff'][i % 4]}"/>`;
  }).join('');
  // The circles name no centre and so lie around 0, 0, like the spokes; the caller moves the whole
  // wheel. The spokes follow the rims, so the cabins cover them. With cabins it reaches 336 from
  // the middle, which at 375 across still fits the card's 750.
  return `<circle r="300" fill="none" stroke="#e89ab8" stroke-width="12"/><circle r="262" fill="none" stroke="#e8b0c4" stroke-width="4"/>${spokes}`;
};

/** On a chain, for whoever comes home late. */
export const littleLamp = (shine = 250): Drawing =>
  stack(
    glow(0, 0, shine, '#ffe6a0', 0.95),
    '<path d="M-62 -166Q-46 -60 0 -42Q46 -60 62 -166" fill="none" stroke="#8a4a1c" stroke-width="6"/><path d="M-62 -166Q-46 -60 0 -42Q46 -60 62 -166" fill="none" stroke="#fff0b0" stroke-width="2.5"/>',
    '<path d="M-17 -40H17L28 18H-28z" fill="#fffbe4" stroke="#8a4a1c" stroke-width="4"/><path d="M-18 -40H18V-30H-20z M-28 10H28V20H-28z" fill="#d8783a"/>',
  );

/** “走夜路用。” It is noon, and he could not wait. */
const lake = (): Drawing =>
  stack(
    flood(750, 1624, '#7cc0ee', '#fff0d4'),
    glow(375, 480, 560, '#fffbe8', 0.7),
    '<path d="M300 900L375 470L450 900" fill="none" stroke="#c88aa8" stroke-width="18"/>',
    at(375, 470, bigWheel()),
    '<path d="M-20 860H770V1630H-20z" fill="#58b0cc"/><path d="M-20 860H770V874H-20z" fill="#f4fffa"/><path d="M120 930H300M420 960H690M40 1020H210M520 1050H730" stroke="#ffffff" stroke-width="9" stroke-linecap="round" stroke-opacity=".7"/>',
    together(clasp, {
      who: ['halden', 'lira'],
      wearing: ['private'],
      at: [430, 1840],
      height: 1540,
      bottom: 1500,
      light: 'day',
    }),
    at(312, 948, littleLamp(190)),
    '<path d="M-20 1180Q375 1290 770 1180V1630H-20z" fill="#f6f2f4"/><path d="M-20 1180Q375 1290 770 1180V1212Q375 1322 -20 1212z" fill="#ff9ab0"/>',
  );

/**
 * Each picture is handed over as a function and not called here, so loading this list paints
 * nothing. The side stories spread it between Varen's and Teoric's, so the order here is the order
 * there, and an added or removed entry shifts all that come after it.
 */
export const haldenStories: Moment[] = [
  { title: 'Halden . 停电篇', colour, paint: blackout, closeUp: [330, 750, 670] },
  { title: 'Halden . 游泳篇', colour, paint: pool, closeUp: [430, 600, 620] },
  { title: 'Halden . 游乐场篇', colour, paint: lake, closeUp: [350, 580, 480] },
];

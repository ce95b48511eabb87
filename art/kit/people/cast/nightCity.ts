/** Who else is about in the city of eternal night: two angels with autograph books, and hunters who want a head. */
import type { Drawing } from '#art/picture';
import { cloak } from '../clothes/cloak';
import type { Garment } from '../clothes/dress';
import { officersCoat } from '../clothes/jackets';
import { bareLegs, belt, shoes, trousers } from '../clothes/legs';
import { dress } from '../clothes/skirts';
import { jumper, rollNeck } from '../clothes/tops';
import { mane } from '../head/cuts/long';
import { shorn } from '../head/cuts/shorn';
import { bowl, parted } from '../head/cuts/short';
import { twinTails } from '../head/cuts/up';
import { man, mould } from '../head/skull';
import { hairOf, hairs, irises, skins } from '../head/tones';
import { moustache, stubble } from '../head/worn/beards';
import { serviceCap } from '../head/worn/caps';
import { hood } from '../head/worn/hats';
import { freckles, scar } from '../head/worn/marks';
import type { Wearable } from '../head/worn/wearable';
import { builds } from './builds';
import { aMan, aWoman } from './somebody';

/** Feathers from the shoulder blades, the longest ones above. */
const wings: Garment = {
  cloak: ({ on }, head) => {
    const feathers = Array.from({ length: 8 }, (_, i) => {
      const far = 156 - i * 12;
      return `<path transform="rotate(${-54 + i * 17})" d="M0 -12Q${far * 0.5} -30 ${far} -8Q${far * 0.96} 10 ${far * 0.5} 14Q${far * 0.2} 16 0 11z" fill="${i % 2 ? '#ffffff' : '#eceeff'}" stroke="#a8a4d8" stroke-width="2.4"/>`;
    })
      .reverse()
      .join('');
    const wing = (side: -1 | 1): Drawing => {
      const [[x, y] = [0, 0]] = on(`${side * 0.3},0.26`);
      return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${((side * head) / 100).toFixed(2)} ${(head / 100).toFixed(2)})">${feathers}</g>`;
    };
    return wing(-1) + wing(1);
  },
};

const halo: Wearable = {
  over: ({ see }) => {
    const [x, y] = see([0, -330, 0]);
    const ring = (colour: string, width: number, up: number): string =>
      `<ellipse cx="${x.toFixed(0)}" cy="${(y - up).toFixed(0)}" rx="112" ry="28" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
    return ring('#e8a83a', 20, 0) + ring('#fff2b0', 8, 3);
  },
};

const robe = [bareLegs, shoes('#e8b84a', '#fff2c8'), dress('#fdfbff', '#f2c04a', '#f2c04a', 1.9)] as const;

/** She was first. */
export const firstAngel = aWoman({
  skin: skins.rosy,
  iris: irises.violet,
  eye: { tall: 1.12, iris: 1.14 },
  cut: twinTails,
  hair: hairOf('#e8a04a', '#ffd890', '#ffffff', '#7a3a1c'),
  wears: [halo],
  build: builds.girl,
  tall: 158,
  clothes: [...robe, wings],
  /** For whoever stands before somebody else. */
  wardrobe: { wingless: { clothes: robe } },
  rest: { frown: 0.3, smile: 0.2 },
});

/** She says that she was first. */
export const secondAngel = aWoman({
  skin: skins.pale,
  iris: irises.blue,
  eye: { tilt: 5, wing: 0.8 },
  cut: mane,
  hair: hairOf('#8a78b8', '#c8b8e8', '#ffffff', '#3a2458'),
  wears: [halo],
  build: builds.woman,
  tall: 168,
  clothes: [...robe, wings],
  rest: { smile: 0.3 },
});

const hunting = (colour: string, lining: string): readonly Garment[] => [
  trousers('#3a3448'),
  shoes('#2c2228'),
  rollNeck('#4a4458'),
  belt('#2c2228'),
  cloak(colour, lining, 2.9),
];

/** Quick, and never looks where he runs. */
export const youngHunter = aMan({
  skin: skins.warm,
  iris: irises.green,
  cut: bowl,
  hair: hairs.brown,
  wears: [freckles, hood('#2f8a94')],
  build: builds.slim,
  tall: 172,
  clothes: hunting('#2f8a94', '#1c4a5a'),
  rest: { smile: 0.6, brow: 0.3 },
});

/** Has done this for thirty years, and caught a cold. */
export const oldHunter = aMan({
  skin: skins.tan,
  iris: irises.dark,
  age: 0.6,
  brow: { thick: 16, gentle: -0.4, low: 4 },
  nose: { size: 1.4, wide: 1.4 },
  cut: shorn,
  hair: hairs.pepper,
  wears: [moustache(1.2, 12), scar(-40), hood('#4a6aa8')],
  build: builds.thin,
  tall: 184,
  clothes: hunting('#4a6aa8', '#243a6a'),
  rest: { frown: 0.5, smile: -0.2, blush: 0 },
});

/** Two places in every queue. */
export const stoutHunter = aMan({
  skull: mould(man, { wide: 1.08, cheek: 1.16, jaw: 1.24 }),
  skin: skins.rosy,
  iris: irises.dark,
  flesh: 0.5,
  cut: parted,
  hair: hairOf('#a8542c', '#d88a4a', '#ffd0a0', '#4a1c10'),
  wears: [stubble(0.4), hood('#a8683a')],
  build: builds.stout,
  tall: 176,
  clothes: [trousers('#4a3c38'), shoes('#2c2228'), jumper('#7a5a44'), cloak('#a8683a', '#5a3424', 2.9)],
  rest: { frown: 0.4, blush: 0.4 },
});

/** Has counted the cracks since seven, and hoped for a quiet supper. */
export const watchman = aMan({
  skin: skins.warm,
  iris: irises.green,
  eye: { tall: 0.94 },
  cut: parted,
  hair: hairs.soft,
  wears: [serviceCap('#5a6478', '#cfd6e4')],
  build: builds.thin,
  tall: 178,
  clothes: [trousers('#3f4454'), shoes('#3a3a46'), officersCoat('#7a8294', '#cfd6e4')],
  rest: { brow: 0.4, smile: 0 },
});

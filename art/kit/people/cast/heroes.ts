/** Heroes of the game whom others play. */
import { cloak, scarf } from '../clothes/cloak';
import type { Garment } from '../clothes/dress';
import { officersCoat, tailored } from '../clothes/jackets';
import { bareLegs, belt, shoes, tights, trousers } from '../clothes/legs';
import { dress } from '../clothes/skirts';
import { jumper, rollNeck } from '../clothes/tops';
import { bob } from '../head/cuts/long';
import { shorn } from '../head/cuts/shorn';
import { parted } from '../head/cuts/short';
import { spikes } from '../head/cuts/swept';
import { twinTails } from '../head/cuts/up';
import { man, mould, woman } from '../head/skull';
import { hairOf, hairs, irises, skins } from '../head/tones';
import { hood } from '../head/worn/hats';
import { headband } from '../head/worn/inHair';
import { scar } from '../head/worn/marks';
import { mask } from '../head/worn/onFace';
import { builds } from './builds';
import { aMan, aWoman } from './somebody';

/** Thunder: never without his sister. */
export const thunder = aMan({
  skin: skins.pale,
  iris: irises.blue,
  brow: { thick: 13, gentle: -0.6, low: 5 },
  cut: spikes,
  hair: hairOf('#4a86d8', '#9fd4ff', '#ffffff'),
  build: builds.man,
  tall: 184,
  clothes: [
    trousers('#1e2a5c'),
    shoes('#141c40'),
    rollNeck('#1e2a5c'),
    tailored('#3f6fd0', { long: 1.9 }),
    cloak('#2c4aa8', '#141c40', 3.6),
  ],
  rest: { smile: 0.6, frown: 0.5, teeth: 1, blush: 0 },
});

/** Lightning: always there first. */
export const lightning = aWoman({
  skin: skins.pale,
  iris: irises.violet,
  brow: { thick: 8, gentle: -0.6, arch: 4 },
  eye: { tilt: 8, wing: 1 },
  cut: bob,
  hair: hairOf('#e0b83a', '#fff0a0', '#ffffff', '#6a2c14'),
  wears: [headband('#3f6fd0')],
  build: builds.woman,
  tall: 170,
  clothes: [
    tights('#1e2a5c'),
    shoes('#141c40'),
    dress('#f2d04a', '#1e2a5c', '#1e2a5c', 1.6),
    cloak('#2c4aa8', '#141c40', 3.6),
  ],
  rest: { smile: 0.8, frown: 0.4, blush: 0 },
});

/** A mountain who has been told to stand in front. */
export const boulder = aMan({
  skull: mould(man, { wide: 1.1, cheek: 1.14, jaw: 1.34, chin: 1.3 }),
  skin: skins.tan,
  iris: irises.dark,
  brow: { thick: 18, gentle: -0.8, low: 8 },
  nose: { size: 1.3, wide: 1.6 },
  cut: shorn,
  hair: hairs.soft,
  wears: [scar(40)],
  build: builds.broad,
  tall: 206,
  clothes: [
    trousers('#4a3c38'),
    shoes('#2c2228'),
    jumper('#7a5a44'),
    belt('#2c2228'),
    cloak('#6a4a3a', '#33242a', 3),
  ],
  rest: { frown: 0.9, smile: -0.5, teeth: 0.6, blush: 0 },
});

/** Shoots from where nobody looks. */
export const archer = aMan({
  skin: skins.warm,
  iris: irises.green,
  cut: parted,
  hair: hairs.brown,
  wears: [mask('#24402c'), hood('#2f5a3a')],
  build: builds.slim,
  tall: 180,
  clothes: [
    trousers('#33402c'),
    shoes('#2c2a1c'),
    officersCoat('#2f5a3a', '#c8d88a', 1.6),
    scarf('#c8d88a', '#5a7a3a'),
  ],
  rest: { open: 0.74, frown: 0.5, blush: 0 },
});

/** Thin as glass. */
const wings = (colour: string, vein: string): Garment => ({
  cloak: ({ on }, head) => {
    const [[x, y] = [0, 0]] = on('0,0.3');
    const leaf = (turn: number, long: number): string =>
      `<g transform="rotate(${turn}) scale(${((long * head) / 100).toFixed(2)})"><path d="M0 0Q-46 -50 -26 -130Q0 -176 30 -128Q48 -54 0 0z" fill="${colour}" fill-opacity=".8" stroke="${vein}" stroke-width="3"/><path d="M0 -6Q-8 -70 -4 -130M2 -20Q20 -64 18 -116" fill="none" stroke="${vein}" stroke-width="2"/></g>`;
    return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)})">${leaf(-56, 1.25)}${leaf(56, 1.25)}${leaf(-112, 0.86)}${leaf(112, 0.86)}</g>`;
  },
});

/** All sugar and wings. Nobody expects who plays her. */
export const fairy = aWoman({
  skull: mould(woman, { cheek: 1.06, chin: 0.86, long: -8 }),
  skin: skins.rosy,
  iris: irises.violet,
  eye: { tall: 1.24, iris: 1.2, lashes: 1.3 },
  cut: twinTails,
  hair: hairOf('#f08ab8', '#ffc4e0', '#ffffff', '#8a2c6a'),
  build: builds.girl,
  tall: 154,
  clothes: [
    bareLegs,
    shoes('#ffffff', '#f08ab8'),
    dress('#ffd0e8', '#f08ab8', '#ffffff', 1.7),
    wings('#d8f4ff', '#8ab8f0'),
  ],
  rest: { smile: 1, brow: 0.6, blush: 1 },
});

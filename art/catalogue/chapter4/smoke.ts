/** Episode 4's comic, its end: smoke, and somebody to be found in it. */

import { streaks } from '#art/kit/effects/lines';
import { dice, glow } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { scenery } from '#art/kit/places/place';
import { HIGH } from '#art/kit/places/planes';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { ice, skyline } from './crossing';

const street = scenery('shoppingStreet', 'day');
const day = { light: 'day' } as const;
const file = (name: string): string => `pack/chapter4/bg_3/man2/${name}.png`;

/** Smoke, thick enough to lose somebody in; less of it drifts before him. */
const smoke = (width: number, height: number, seed: number, strength = 0.8): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: 16 }, (_, i) => {
    const [x, y, r] = [roll() * width, height * (0.15 + roll() * 0.95), width * (0.28 + roll() * 0.26)];
    return glow(x, y, r, i % 3 ? '#e2dae8' : '#ffffff', strength * (0.7 + roll() * 0.3), 0.62);
  }).join('');
};

const inSmoke = (width: number, height: number, spot: readonly [number, number], seed: number): Drawing =>
  stack(street(width, height, spot, 1.4), dim(width, height, 0.35, '#b8a8c8'), smoke(width, height, seed));

export const inTheSmoke: Catalogue = {
  // 262: where has he gone?
  [file('long5')]: strip(750, 1760, () => [shot(30, 1700, inSmoke(700, 1700, [1500, 860], 5), { x: 25 })]),
  [file('long6')]: strip(700, 1941, () => [
    shot(
      220,
      340,
      stack(
        inSmoke(700, 360, [1200, 700], 9),
        closeUp('lira', {
          mood: { open: 1.1, brow: 0.3 },
          look: { yaw: -30 },
          eyes: 'ahead',
          facing: 'right',
          at: [520, 190],
          head: 340,
          ...day,
        }),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      650,
      340,
      stack(
        inSmoke(700, 360, [1900, 700], 14),
        smoke(700, 360, 22),
        '<path d="M410 360Q420 180 520 90Q600 40 640 110Q600 170 620 360z" fill="#c8504a" fill-opacity=".42"/>',
        smoke(700, 360, 25, 0.3),
      ),
      { top: [0, 20] },
    ),
    shot(
      1060,
      860,
      stack(
        flood(700, 860, '#a89ab8', '#e4dcec'),
        smoke(700, 860, 31),
        closeHand('lira', { hold: 'reach', wrist: [560, 620], angle: -146, long: 330 }),
        smoke(700, 860, 37, 0.18),
      ),
    ),
  ]),
  // 264: she offers him everything.
  [file('long7_1')]: strip(700, 1243, () => [
    shot(
      190,
      640,
      stack(
        inSmoke(700, 670, [1000, 800], 17),
        closeUp('lira', {
          mood: 'hurt',
          look: { yaw: 30 },
          eyes: 'ahead',
          at: [380, 340],
          head: 500,
          ...day,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      870,
      360,
      stack(
        inSmoke(700, 390, [1600, 900], 19),
        person('lira', {
          stance: 'walking',
          mood: 'afraid',
          eyes: 'ahead',
          at: [300, 350],
          metre: 150,
          ...day,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('long7_2')]: strip(700, 1460, () => [
    shot(
      20,
      560,
      stack(
        flood(700, 590, '#8a7aa8', '#d8c8dc'),
        closeUp('lira', {
          mood: { open: 1.1, gape: 0.7, smile: -1, frown: -1, brow: 0.3, tears: 1 },
          look: { yaw: 0, pitch: 4 },
          at: [370, 310],
          head: 640,
        }),
        smoke(700, 590, 41, 0.12),
      ),
      { bottom: [0, 30] },
    ),
    shot(620, 770, inSmoke(700, 800, [1450, 1000], 44), { top: [0, 30] }),
  ]),
  [file('bg5_1')]: picture(320, 480, () =>
    person('lira', { stance: 'standing', seen: 'back', at: [150, 470], height: 440, ...day }),
  ),
  // Found, and no longer on his feet.
  [file('bg7_1')]: picture(700, 520, () =>
    stack(
      streaks(700, 520, '#ffffff', -58, 14),
      at(
        120,
        420,
        together('embrace', {
          who: ['varen', 'lira'],
          wearing: ['modern'],
          moods: [{ open: 1.1, brow: 0.7, smile: 0.2, gape: 0.2 }, 'moved'],
          at: [0, 0],
          height: 530,
          ...day,
        }),
        1,
        64,
      ),
      at(150, 150, ice('#bfe8d8'), 0.5, -50),
      at(600, 110, ice('#ffc0cc'), 0.5, 40),
    ),
  ),
  // The sky over the street: one sees it, and then one sees nothing.
  [file('mainbg3')]: view(750, HIGH, () =>
    stack(skyline(), dim(750, HIGH, 0.3, '#b8a8c8'), at(0, 420, smoke(750, 1300, 61))),
  ),
};

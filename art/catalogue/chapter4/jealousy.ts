/** Episode 1's comic, its end: he has understood, and thunder agrees. */
import { focusLines, lightning } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';

/**
 * One place and hour for the four panels set in the street; each call gives its own size, point
 * and zoom, so the view changes while the scene stays the same.
 */
const street = scenery('shoppingStreet', 'day');
/**
 * The const assertion keeps the literal type 'modern' instead of widening it to string, so the
 * object can be spread where a fixed set of outfits is expected. The vinegar panel leaves it out
 * and names another outfit.
 */
const modern = { wearing: 'modern' } as const;
/**
 * Spread at the end of a mood, so its blush would win over one set earlier in the same object.
 */
const red = { blush: 1 };

/**
 * The origin lies inside the jar, so it tilts around its body when placed. The body runs from y
 * -150 to 146 and is 120 wide, leaving 8 on each side of the 104 wide label. The lid reaches down
 * to -144, 6 past the top of the neck, and is painted later, so it hides the join.
 */
const vinegar = (): Drawing =>
  `<path d="M-26 -150h52v46q34 20 34 60v190h-120v-190q0 -40 34 -60z" fill="#4a1f2a" ${pen(6)}/><path d="M-30 -176h60v32h-60z" fill="#e8463a" ${pen(6)}/><path d="M-52 -20h104v96h-104z" fill="#fff0d0" ${pen(5)}/>${words('陈醋', 0, 44, 44, '#b82c2c')}`;

/**
 * A shot begins with its top and its height, and these are kept in step by hand: 20 + 420 = 440,
 * then a gutter of 30, so the next starts at 470. Make one taller and those after it must move, as
 * must the strip's height, which leaves 20 below the last. Where a bottom is slanted, the next top
 * has the same pair, so the gutter keeps its width. The scenery has to fill the slant too: the
 * first panel is 420 high with a slant of 30, and its street is drawn 450 high.
 */
export const jealousy: Catalogue = {
  // 163: he has understood, and thunder agrees.
  'pack/chapter4/bg_1/long5.png': strip(700, 3400, () => [
    shot(
      20,
      420,
      stack(
        street(700, 450, [1400, 700], 2),
        closeUp('varen', {
          ...modern,
          mood: { open: 1.15, brow: 0.7 },
          look: { yaw: 10 },
          at: [480, 250],
          head: 420,
          light: 'day',
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      470,
      530,
      stack(
        flood(700, 560, '#231a4a', '#5a3a86', 80),
        glow(520, 240, 360, '#ffe9a0', 0.55),
        person('varen', {
          ...modern,
          stance: 'pointing',
          facing: 'right',
          mood: 'smile',
          at: [150, 530],
          metre: 180,
          light: 'night',
        }),
      ),
      { top: [0, 30] },
    ),
    shot(
      1030,
      420,
      stack(
        flood(700, 450, '#ffe0a0', '#ffb06a', 20),
        closeUp('varen', {
          ...modern,
          mood: 'smile',
          look: { yaw: 18, tilt: -5 },
          at: [460, 270],
          head: 380,
        }),
        at(
          130,
          300,
          `<path d="M-96 -120h192v240h-192z" fill="#c8402f" ${pen(7)}/><path d="M-70 -120v240" ${pen(5)}/>${words('词典', 12, 10, 62, '#ffe9b8')}`,
          1,
          -9,
        ),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      1480,
      240,
      stack(
        flood(700, 260, '#ff9a9a', '#ff5a6a'),
        focusLines(700, 260, [470, 130], '#ffe0d8', 0.6),
        closeUp('lira', {
          mood: { open: 1.2, brow: -0.2, gape: 0.8, ...red },
          look: { yaw: 12 },
          at: [470, 150],
          head: 330,
        }),
      ),
      { top: [0, 20] },
    ),
    shot(
      1750,
      470,
      stack(
        flood(700, 490, '#2c2452', '#6a4a86', 80),
        glow(250, 250, 330, '#ffe0a0', 0.7),
        closeUp('varen', {
          wearing: 'ice',
          mood: 'hurt',
          look: { yaw: -22, tilt: 9 },
          at: [250, 270],
          head: 360,
          light: 'lamp',
        }),
        at(500, 290, vinegar(), 0.95, 12),
      ),
      { bottom: [0, 20] },
    ),
    shot(
      2250,
      360,
      stack(
        flood(700, 380, '#ffe6c8', '#ffc4a8', 20),
        closeUp('lira', {
          mood: { brow: 0.5, frown: -1, open: 1.1 },
          look: { yaw: 26, pitch: 4 },
          eyes: 'ahead',
          at: [470, 200],
          head: 400,
        }),
      ),
      { top: [0, 20] },
    ),
    shot(
      2640,
      740,
      stack(
        street(700, 740, [1900, 800], 1.7),
        dim(700, 740, 0.16, '#ff9a5a'),
        closeUp('lira', {
          mood: { open: 1.05, brow: 0.3, ...red },
          look: { yaw: -46, pitch: 10 },
          eyes: 'ahead',
          facing: 'right',
          at: [160, 330],
          head: 340,
          light: 'dusk',
        }),
        closeUp('varen', {
          ...modern,
          mood: { brow: 0.6, smile: 0.2 },
          look: { yaw: 44, pitch: -8 },
          eyes: 'ahead',
          at: [500, 250],
          head: 370,
          light: 'dusk',
        }),
      ),
    ),
  ]),
  'pack/chapter4/bg_1/shandian.png': picture(130, 440, () => at(60, 6, lightning(420), 0.98)),
  'pack/chapter4/bg_1/pepple1.png': picture(260, 420, () =>
    closeUp('lira', {
      mood: { open: 1.3, brow: 0.9, gape: 0.6 },
      look: { yaw: 34 },
      eyes: 'ahead',
      at: [130, 150],
      head: 270,
      light: 'night',
      bottom: 420,
    }),
  ),
  // 164: she is not angry, and says so twice.
  'pack/chapter4/bg_1/long6.png': strip(700, 2300, () => [
    shot(
      40,
      960,
      stack(
        street(700, 1000, [2250, 860], 1.6),
        person('lira', {
          stance: 'crossed',
          mood: { brow: -0.4, smile: -0.6, ...red },
          look: { yaw: -44, pitch: 8 },
          eyes: 'ahead',
          at: [370, 1380],
          metre: 760,
          light: 'dusk',
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      1040,
      900,
      stack(
        flood(700, 900, '#ffd4b8', '#ff8f8a', 70),
        closeUp('lira', {
          mood: { open: 0.9, brow: -0.3, smile: -0.5, ...red },
          look: { yaw: 0, pitch: -6 },
          at: [350, 520],
          head: 820,
        }),
      ),
      { top: [0, 40] },
    ),
    shot(
      1990,
      290,
      stack(
        street(700, 290, [700, 1080], 1.5),
        person('lira', { stance: 'standing', at: [250, 250], height: 900, light: 'dusk' }),
        person('varen', { ...modern, stance: 'standing', at: [430, 250], height: 960, light: 'dusk' }),
      ),
    ),
  ]),
};

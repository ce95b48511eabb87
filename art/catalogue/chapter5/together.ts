/** Her turn: Lira and Teoric play side by side, and five rivals fall. */
import { burst, flame, focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import type { Light } from '#art/kit/people/light';
import { type Ask, closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { ghost } from './ghost';
import { captain, hall, her, seated } from './hall';
import { fourKeys } from './things';

/**
 * Scenery fixes the place and the hour once and gives back a function that still needs the size,
 * the point looked at and the zoom. The middle shot of long6.png calls it with 700 by 560, the
 * size of that shot, and then dims it slightly before the two heroes are put in front.
 */
const city = scenery('gameCity', 'night');

/** Hers is Varen. */
const herHero = (ask: Ask): Drawing => person('varen', { wearing: 'game', light: 'night', ...ask });

/**
 * One light for the rivals wherever they appear: for all five in the line-up of long5_2.png and
 * for the three who are flung about in long7_2.png. Varen gets the night light from herHero
 * instead, unless the caller names another, because the ask is spread last there. Changing this
 * value therefore recolours the rivals in both strips and leaves her hero alone.
 */
const hostile: Light = { rim: '#ff9a6a', air: '#5a1030', strength: 0.9 };
/**
 * The order counts. The index gives each rival his place, 112 + i * 122, so 112, 234, 356, 478 and
 * 600 on a width of 700, and it also picks his stance from a second list of five. A name added
 * here needs a stance there and a narrower step, or he has none and stands at 722, off the
 * picture. The const assertion keeps the names as literals instead of plain strings, so that who
 * can be passed on as one particular person and compared with boulder, who is drawn at 148 instead
 * of 165.
 */
const five = ['thunder', 'archer', 'boulder', 'lightning', 'fairy'] as const;

/**
 * The slanted gaps need matching pairs here too. In long5_1_1.png the upper shot ends at 690 with
 * [0, 50] and the lower begins at 716 with [0, 50], so 26 stay free on both sides, and the hall is
 * drawn 740 high to fill the deeper corner. In long6.png 870 with [0, -40] meets 852 with [40, 0],
 * which leaves 22 on both sides though the plain numbers overlap. The last shot must end where its
 * strip does: 1430 + 263 = 1693. Changing one height means moving every shot below it.
 */
const begins: Catalogue = {
  // 256: “My turn.”
  'pack/chapter5/bg_2/long5_1_1.png': strip(700, 1250, () => [
    shot(
      0,
      690,
      stack(
        hall(700, 740, 1353, 1.5),
        glow(350, 330, 560, '#7fd6ff', 0.5),
        seated('teoric', {
          ...captain,
          mood: { open: 0.85, frown: 0.2, gaze: [0, 0.5] },
          look: { yaw: 10, pitch: -4 },
          at: [520, 250],
          head: 260,
        }),
        seated('lira', {
          mood: { open: 1.15, brow: 0.7, smile: -0.1, wide: 0.6 },
          look: { yaw: -34 },
          eyes: 'ahead',
          at: [190, 290],
          head: 240,
        }),
      ),
      { bottom: [0, 50] },
    ),
    shot(
      716,
      534,
      stack(
        flood(700, 534, '#3a5fa8', '#bfe8f8', 20),
        streaks(700, 534, '#ffffff', 0, 22),
        closeUp('jory', {
          stance: 'crossed',
          mood: { open: 0.8, smile: -0.5, frown: 0.3, wry: 0.5, blush: 0.9, gaze: [0.8, 0] },
          look: { yaw: 14, tilt: -6 },
          at: [190, 330],
          head: 250,
        }),
        closeUp('teoric', {
          ...captain,
          mood: { open: 0.8, frown: 0.5, smile: 0.1 },
          look: { yaw: -30 },
          eyes: 'ahead',
          at: [500, 250],
          head: 380,
        }),
      ),
      { top: [0, 50] },
    ),
  ]),
  'pack/chapter5/bg_2/long5_2.png': strip(700, 440, () => [
    shot(
      16,
      424,
      stack(
        flood(700, 424, '#4a1436', '#ff7a4a'),
        focusLines(700, 424, [350, 190], '#ffd0a0', 0.9),
        five
          .map((who, i) =>
            person(who, {
              stance: (['hip', 'standing', 'crossed', 'pocket', 'hip'] as const)[i],
              mood: { frown: 0.8, smile: 0.4 },
              at: [112 + i * 122, 410],
              metre: who === 'boulder' ? 148 : 165,
              light: hostile,
            }),
          )
          .join(''),
        words('5 v 2', 110, 84, 76, '#ffffff'),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/long5_1.png': strip(700, 500, () => [
    shot(
      0,
      490,
      stack(
        flood(700, 490, '#1f2a54', '#7fb8e0', 20),
        closeUp('lira', {
          ...her,
          mood: { open: 1.15, brow: 0.8, smile: -0.2, gape: 0.1, wide: 0.6 },
          look: { yaw: -36, pitch: 6 },
          eyes: 'ahead',
          at: [170, 250],
          head: 320,
        }),
        closeUp('teoric', {
          ...captain,
          mood: { open: 0.8, smile: 0.6, lean: 0.8, squint: 0.3 },
          look: { yaw: 20, pitch: -4 },
          at: [520, 160],
          head: 330,
        }),
      ),
    ),
  ]),
  // 257: half a step behind him.
  'pack/chapter5/bg_2/long6.png': strip(700, 1693, () => [
    shot(
      0,
      870,
      stack(
        hall(700, 870, 900, 1.5),
        glow(420, 640, 620, '#7fd6ff', 0.55),
        seated('teoric', {
          ...captain,
          mood: { open: 0.85, frown: 0.2 },
          look: { yaw: 30, pitch: -8 },
          eyes: 'ahead',
          at: [520, 174],
          head: 290,
        }),
        seated('lira', {
          mood: { open: 1.05, brow: 0.6, frown: -0.4, smile: 0, wide: 0.7 },
          look: { yaw: -34, pitch: 12, tilt: 4 },
          eyes: 'ahead',
          at: [200, 610],
          head: 350,
        }),
      ),
      { bottom: [0, -40] },
    ),
    shot(
      852,
      560,
      stack(
        city(700, 560, [1100, 1218], 2),
        dim(700, 560, 0.12, '#141038'),
        at(
          330,
          286,
          `${glow(0, 0, 170, '#ffd27a', 0.9)}<ellipse rx="104" ry="34" fill="none" stroke="#ffe08a" stroke-width="12" stroke-dasharray="34 14"/>`,
        ),
        ghost({ stance: 'pointing', look: { yaw: -40 }, eyes: 'ahead', at: [560, 300], metre: 136 }),
        herHero({ facing: 'right', look: { yaw: -34 }, eyes: 'ahead', at: [130, 300], metre: 136 }),
      ),
      { top: [40, 0] },
    ),
    shot(
      1430,
      263,
      stack(
        flood(700, 263, '#ff9a4a', '#ffe08a', 30),
        closeUp('lira', {
          mood: { open: 0.95, frown: 0.9, brow: -0.1, squint: 0.2 },
          look: { yaw: 6 },
          at: [350, 40],
          head: 1080,
        }),
      ),
    ),
  ]),
};

/**
 * The countdown shrinks as it falls: i moves each figure 26 right and 150 down and takes 34 off
 * its size, so 3 has 150, 2 has 116 and 1 has 82. Below it fourKeys is 544 high for a shot of 504,
 * because the slanted top adds 40, and the focus lines meet at 600, 320, on the pressed R. In
 * long8.png the two great flames are painted before the faces and the five small ones after, which
 * sets the pair inside the fire. In baozou.png only the burst is inside the stretched group; the
 * word keeps its proportions.
 */
const fight: Catalogue = {
  // 258: three orders, each a second before it is needed.
  'pack/chapter5/bg_2/long7_1.png': strip(700, 1140, () => [
    shot(
      0,
      610,
      stack(
        hall(700, 650, 2100, 2),
        glow(60, 320, 520, '#8fe0ff', 0.85),
        closeUp('teoric', {
          ...captain,
          mood: { open: 0.85, frown: 0.3 },
          look: { yaw: 40, pitch: -4 },
          eyes: 'ahead',
          at: [480, 310],
          head: 410,
        }),
        ['3', '2', '1']
          .map((count, i) =>
            at(
              110 + i * 26,
              150 + i * 150,
              soundWord(count, 150 - i * 34, { fill: '#bff0ff', rim: '#16204a', halo: '#4f9fe0', tilt: -8 }),
            ),
          )
          .join(''),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      636,
      504,
      stack(
        fourKeys(),
        focusLines(700, 544, [600, 320], '#ffffff', 1.05),
        closeHand('lira', { hold: 'point', wrist: [560, 620], angle: -76, long: 290 }),
      ),
      {
        top: [0, 40],
        over: at(626, 104, burst(112, '#ffffff', '#3a2340', 13) + soundWord('咔！', 88), 0.86),
      },
    ),
  ]),
  'pack/chapter5/bg_2/long7_2.png': strip(700, 1500, () => [
    shot(
      20,
      590,
      stack(
        flood(700, 590, '#3a1460', '#ff8a4a', 30),
        focusLines(700, 590, [350, 300], '#fff0b8', 0.6),
        at(350, 300, sparks(330, '#ffe08a', 24)),
        person('boulder', { stance: 'thrown', at: [560, 300], metre: 150, light: hostile }),
        person('archer', { stance: 'falling', at: [400, 130], metre: 110, light: hostile }),
        person('thunder', { stance: 'thrown', facing: 'right', at: [110, 220], metre: 130, light: hostile }),
        ghost({ stance: 'running', facing: 'right', at: [400, 520], metre: 230 }),
        at(110, 560, flame(260)),
        herHero({ stance: 'running', facing: 'right', at: [210, 570], metre: 240 }),
      ),
      { bottom: [0, -40], over: at(590, 480, soundWord('轰！', 124, { fill: '#ffd24a' })) },
    ),
    // He has never smiled at anybody's screen but his own.
    shot(
      600,
      890,
      stack(
        hall(700, 890, 1700, 1.6),
        glow(380, 330, 520, '#bff0ff', 0.6),
        closeUp('teoric', {
          ...captain,
          mood: { open: 0.8, smile: 0.8, lean: 0.3, squint: 0.5, brow: 0.3, frown: -0.4, blush: 0.5 },
          look: { yaw: -18, pitch: -8, tilt: 4 },
          eyes: 'ahead',
          at: [440, 290],
          head: 430,
        }),
        sparkle(700, 890, 24, ['#bff0ff', '#ffe08a', '#ffffff'], 9, 16),
        shoulder('lira', { ...her, at: [610, 800], head: 430 }),
      ),
      { top: [40, 0] },
    ),
  ]),
  // 262: rampage.
  'pack/chapter5/bg_2/long8.png': strip(700, 1371, () => [
    shot(
      0,
      1371,
      stack(
        flood(700, 1371, '#1a2a6a', '#ff7a3a'),
        focusLines(700, 1371, [350, 560], '#ffffff', 0.7),
        at(80, 1400, flame(760)),
        at(640, 1400, flame(620, '#3f8fe0', '#bff0ff')),
        at(350, 500, sparks(420, '#ffe08a', 28)),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.8, frown: 0.5, smile: 0.4, lean: 0.8 },
          look: { yaw: 22, pitch: 6 },
          at: [490, 300],
          head: 420,
          light: { rim: '#bff0ff', air: '#5f9ae0', strength: 0.3 },
        }),
        closeUp('lira', {
          mood: 'joking',
          look: { yaw: -24, tilt: -5 },
          at: [220, 560],
          head: 400,
          light: { rim: '#ffe08a', air: '#ff9a5a', strength: 0.25, left: true },
        }),
        // Hers is red, his is blue.
        [70, 210, 350].map((x, i) => at(x, 1420, flame(470 - i * 60))).join(''),
        [660, 520].map((x, i) => at(x, 1420, flame(480 - i * 70, '#3f8fe0', '#bff0ff'))).join(''),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/baozou.png': picture(700, 420, () =>
    at(
      350,
      210,
      `<g transform="scale(1.65 1)">${burst(200, '#ffd24a', '#7a1c3c', 19, 6)}</g>${soundWord('暴走', 220, { fill: '#ffffff', rim: '#c2282c', halo: '#3a1030', tilt: -7 })}`,
    ),
  ),
};

/**
 * The paths in the two halves all differ, so the order of the spreads changes nothing now; with a
 * path in both, the one from fight would win. The result is spread once more into streamComic,
 * after click and before the balloons, so a path used here must not return there either, or the
 * balloon would replace the strip.
 */
export const together: Catalogue = { ...begins, ...fight };

/** The internet cafe Tessel: players under warm lamps, tall windows, a dog by the counter. */

import { blend, dice, glow, motes, ramp } from '#art/kit/light';
import { town } from '#art/kit/outdoors/houses';
import { dogAsleep } from '#art/kit/people/dog';
import { stack } from '#art/kit/shapes';
import { battle, keyboard, player, playersChair, screen } from '#art/kit/things/computers';
import { books, cone, cup, milkTea, neon, pendant, plant, poster } from '#art/kit/things/decoration';
import { fairyLights } from '#art/kit/things/home';
import { grade } from '#art/kit/tone';
import type { Drawing } from '#art/picture';
import { HIGH, type Place, WIDE } from './planes';
import { stage } from './stage';

const hair = ['#3b3158', '#7a4b40', '#4b3a68', '#94604a', '#3f4870', '#5f3c50'];
const accents = ['#ff6f8a', '#ffb04f', '#4fc6d2', '#a98bff'];
/**
 * Wraps round the list, so a number past the end is fine: 7 in a list of four gives entry 3. It
 * needs a list that is not empty and a number of zero or more; the cast would hide an undefined
 * otherwise.
 */
const pick = (list: readonly string[], n: number) => list[n % list.length] as string;

export const cafe: Place = (time, frame, rains) => {
  const set = stage({ frame, eye: [0, 150, 0], centre: [1353, 730], lens: 1500 }, grade(time, 'inside'));
  const { colour: c, wall, side, floor, box, stand, shine, look } = set;
  // Depth of the back wall. The next line is half the width of the hall, so the side walls stand
  // at -520 and 520.
  const far = 1120;
  const wide = 520;

  const [ground, groundFill] = ramp([
    [0, c('#6b3f58')],
    [0.5, c('#a4645c')],
    [1, c('#5b3550')],
  ]);
  const [brick, brickFill] = ramp(
    [
      [0, c('#7a4464')],
      [0.5, c('#b06a68')],
      [1, c('#6a3c5e')],
    ],
    90,
  );
  const [panel, panelFill] = ramp(
    [
      [0, c('#48305c')],
      [1, c('#8a5468')],
    ],
    90,
  );

  // Twenty-one seams, 52 apart, cover the width of 1040 from wall to wall.
  const boards = Array.from({ length: 21 }, (_, i) =>
    floor(-wide + i * 52, 0, 40).rect(0, 0, 2.4, far, c('#4a2a48'), 'opacity=".5"'),
  ).join('');
  // One stream of numbers for the whole wall, with three draws for each brick: place, row, colour.
  // One more or one fewer draw would change the bricks that follow. Rows are 15 apart and the
  // highest starts at 300, so a brick of 13 ends at 313, under the wall's top at 330.
  const roll = dice(5);
  const bricks = Array.from({ length: 70 }, () =>
    wall(-wide + roll() * 1000, Math.floor(roll() * 21) * 15, far).rect(
      0,
      0,
      32,
      13,
      c(roll() > 0.5 ? '#c98078' : '#8a4e68'),
      'opacity=".4"',
    ),
  ).join('');

  /** Tall windows on the left, with the street behind them. */
  const windows = [330, 560, 790]
    .map(z =>
      stack(
        side(-wide, 0, z).rect(-8, 62, 186, 216, c('#3a2244')),
        side(-wide, 0, z).print(0, 70, 170, 200, town(170, 200, { time, seed: z, rains }), 5),
        side(-wide, 0, z).rect(83, 70, 5, 200, c('#3a2244')),
        side(-wide, 0, z).rect(0, 190, 170, 5, c('#3a2244')),
      ),
    )
    .join('');
  // The two scale factors fit a poster of 60 by 84 to a print of 110 by 150: 60 × 1.833 is about
  // 110 and 84 × 1.786 about 150. Change the print's size and they must change too.
  const posters = [
    ['#2a2f6a', '#ff8a4a'],
    ['#3a1f52', '#7fe0e8'],
    ['#5a2038', '#ffd06a'],
  ]
    .map(([dark, light], i) =>
      side(wide, 0, 430 + i * 200).print(
        0,
        130,
        110,
        150,
        `<g transform="scale(1.833 1.786)">${poster(dark as string, light as string)}</g>`,
        3,
      ),
    )
    .join('');

  /** The counter at the back: tea, noodles, the owner's lamp. */
  const shelves = [150, 196, 242]
    .map(
      (y, i) =>
        `${box([-150, y, far - 26], [300, 4, 24], '#8a5a50')}${stand([-140, y + 4, far - 20], books(280, i + 4, 30))}`,
    )
    .join('');
  // Shelves first, since they are behind. The front panel lies 0.2 nearer than the box, and the
  // cups stand at 98, the height of the counter.
  const counter = stack(
    shelves,
    box([-170, 0, far - 130], [340, 98, 60], '#b8735c'),
    wall(-160, 10, far - 130.2).rect(0, 0, 320, 70, c('#d99a6c'), 'opacity=".5"'),
    stand([-110, 98, far - 110], cup('#ffe9cf', true)),
    stand([-86, 98, far - 110], milkTea()),
    stand([120, 98, far - 110], plant(52, '#e9e0d0', '#5aa06a')),
  );
  const sign = shine([0, 286, far - 4], neon('Tessel网咖', 46, '#ff8a5c'));

  // Two groups of three, 116 apart, with the middle left free as an aisle. Each place has to lie
  // over one of the two desks, which span -508 to -92 and 92 to 508.
  const seats = [-446, -330, -214, 150, 266, 382];
  // One row of six players. The offset decides who sits there, because it sets the number n from
  // which hair, accents, tea and empty seats are worked out.
  const row = (z: number, offset: number): Drawing => {
    // Passes n = 2i + offset, so n keeps the parity of the offset along the row. Offset 1 gives 1,
    // 3, 5, 7, 9, 11.
    const each = (draw: (x: number, n: number) => Drawing) =>
      seats.map((x, i) => draw(x, i * 2 + offset)).join('');
    const screens = each((x, n) => {
      return stack(
        shine([x, 76, z + 46], screen(battle(62, 35, n + 3))),
        shine([x, 77, z + 14], keyboard()),
        n % 3 === 0 ? stand([x + 44, 77, z + 24], milkTea(pick(accents, n))) : '',
      );
    });
    // The radius is multiplied by the scale at that depth, so that the glow shrinks with the
    // screen it belongs to.
    const light = each(x => {
      const { x: px, y: py, scale } = look([x, 108, z + 44]);
      return glow(px, py, 78 * scale, '#7fc6ff', 0.4);
    });
    // A seat is empty when n leaves 3 on division by 4. With offset 1 those are n = 3, 7 and 11,
    // every second seat; with offset 4 n is even and nobody is missing. The chair is nearer than
    // the player and painted later, so its back covers them. An empty one is pushed 20 aside.
    const people = each((x, n) => {
      const accent = pick(accents, n);
      const taken = (n * 3) % 4 !== 1;
      const who = taken ? player(pick(hair, n), accent, pick(accents, n + 2), n % 4 === 2) : '';
      return stand([x, 0, z - 40], who) + stand([x + (taken ? 0 : 20), 0, z - 46], playersChair(accent));
    });
    // The glow goes between screens and people: it brightens what is already painted and leaves
    // the players' backs dark.
    return screens + blend('screen', light) + people;
  };
  // The top ends at 77, where the keyboards are placed. Call this before row for the same depth,
  // or the desk would be painted over the screens.
  const desks = (z: number): Drawing =>
    [-508, 92]
      .map(x =>
        stack(
          box([x, 0, z + 62], [416, 72, 5], '#6a3f58'),
          box([x, 72, z], [416, 5, 70], '#d8976a'),
          wall(x, 66, z).rect(0, 0, 416, 3, '#ff7f9f'),
        ),
      )
      .join('');
  // For each lamp a cone in the air and a pool on the floor right below. The light is gathered and
  // blended in one go, after the pendants, which stay outside the blend.
  const lamps = (z: number, places: readonly number[], strength = 0.2): Drawing => {
    const light = places.map(x => {
      const pool = look([x, 0, z]);
      return (
        shine([x, 234, z], cone(230, 130, '#ffcf8a', strength)) +
        glow(pool.x, pool.y, 170 * pool.scale, '#ffb070', 0.42, 0.26)
      );
    });
    return (
      places.map(x => shine([x, 330, z], pendant(70, '#e0784f'))).join('') + blend('screen', light.join(''))
    );
  };

  // The order is the depth. The plain rectangle catches whatever the walls leave open. The floor
  // starts at depth 40 and is 1120 long, so it runs 40 past the back wall, which is painted later
  // and covers the rest.
  const back = stack(
    ground,
    brick,
    panel,
    `<rect width="${WIDE}" height="${HIGH}" fill="${c('#2f2148')}"/>`,
    floor(-wide, 0, 40).rect(0, 0, wide * 2, far, groundFill),
    boards,
    wall(-wide, 0, far).rect(0, 0, wide * 2, 330, brickFill),
    bricks,
    side(-wide, 0, 40).rect(0, 0, far, 330, panelFill),
    side(wide, 0, 40).rect(0, 0, far, 330, panelFill),
    windows,
    posters,
    [300, 560, 820].map(z => box([-wide, 318, z], [wide * 2, 14, 18], '#4f3356')).join(''),
    counter,
    sign,
    shine([-230, 300, 820], fairyLights(460, 26, 15)),
  );
  // One patch for each window, at the same depths and with the same length of 170. Across 250
  // units of floor it slides 50 towards the viewer. Move a window and its patch has to follow.
  const daylight = blend(
    'screen',
    [330, 560, 790]
      .map(z =>
        floor(-wide, 0.2, z).shape(
          [
            [0, 0],
            [0, 170],
            [250, 120],
            [250, -50],
          ],
          '#9fc4e8',
          'opacity=".16"',
        ),
      )
      .join(''),
  );

  // Layers go from far to near: desks and players at 780, lamps at 620, then the row at 470. The
  // dog at 640 may come before the far desks because it lies in the aisle, where no desk covers
  // it. The nearest lamps get a weaker cone, 0.12 in place of 0.2.
  return {
    back: back + daylight + lamps(900, [-330, 330]),
    middle: stack(
      stand([-20, 0, 640], dogAsleep(0, -10, 0.16)),
      desks(780),
      row(780, 1),
      lamps(620, [-300, 300]),
      desks(470),
      row(470, 4),
    ),
    front: stack(
      lamps(330, [-150, 170], 0.12),
      stand([-128, 0, 215], playersChair('#c4526e', '#1c1630')),
      box([70, 60, 190], [260, 6, 60], '#a8664e'),
      stand([104, 66, 215], milkTea()),
      shine([150, 66, 212], keyboard()),
      blend('soft-light', glow(1353, 800, 1300, '#ffb070', 0.6)),
      motes(WIDE, HIGH, '#ffdca8'),
    ),
  };
};

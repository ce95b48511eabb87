/** The training room of the club: ten machines, one tactics board, one empty chair under its own light. */
import { blend, glow, motes, ramp } from '#art/kit/light';
import { stack } from '#art/kit/shapes';
import { battle, keyboard, playersChair, screen } from '#art/kit/things/computers';
import { cone, neon, plant } from '#art/kit/things/decoration';
import { grade } from '#art/kit/tone';
import { HIGH, type Place, WIDE } from './planes';
import { room, standing } from './room';
import { stage } from './stage';

/**
 * Depth of the back wall, from which emblem, board and shelf take their places.
 */
const far = 520;

/**
 * The foot stands at y = 0, so a cup of a different size still touches its shelf.
 */
const cup = (size: number) =>
  `<g transform="scale(${size})"><path d="M-9 -30h18q0 14 -9 16q-9 -2 -9 -16z M-2 -15h4v8h-4z M-7 -7h14v7h-14z" fill="#f4c452"/><path d="M-9 -28h-5q0 9 7 10M9 -28h5q0 9 -7 10" fill="none" stroke="#f4c452" stroke-width="2"/><path d="M-5 -28h4v10q-4 -3 -4 -10z" fill="#fff0b0"/></g>`;

/**
 * Fixes the name on the wall and returns the place. Nothing else depends on the club.
 */
const hallOf =
  (club: string): Place =>
  (time, frame) => {
    // The lens has to come after the spread, otherwise the value from standing could overwrite it.
    const set = stage({ ...standing(frame, 1250), lens: 1700 }, grade(time, 'inside'));
    const { colour: c, wall, side, floor, box, stand, shine, look } = set;
    const back = wall(0, 0, far);
    const [panel, panelFill] = ramp(
      [
        [0, c('#1f2a54')],
        [0.5, c('#35508c')],
        [1, c('#1f2a54')],
      ],
      90,
    );
    const shell = room(set, {
      left: -390,
      right: 450,
      far,
      high: 290,
      floor: '#55618c',
      wall: '#3a4a7c',
      ceiling: '#1c2444',
      tiles: true,
      board: 70,
      skirting: '#7fd6ff',
    });
    // The floor plane is lifted to 289, one unit under the ceiling, and so serves for the light
    // strips. They start at depth 110 and end at the back wall.
    const strips = [-240, 0, 240].map(x => floor(x, 289, 110).rect(0, 0, 8, far - 110, '#cfeeff')).join('');
    // The panel reaches from -150 to 170, so its middle is 10 and not 0; name and motto are
    // centred there. The motto means: one more game.
    const emblem = stack(
      panel,
      back.rect(-150, 90, 320, 170, panelFill),
      back.shape(
        [
          [-150, 90],
          [-130, 90],
          [-60, 260],
          [-80, 260],
        ],
        '#7fd6ff',
        'opacity=".5"',
      ),
      back.shape(
        [
          [150, 90],
          [170, 90],
          [120, 260],
          [100, 260],
        ],
        '#ff7f6a',
        'opacity=".6"',
      ),
      shine([10, 176, far - 3], neon(club, 58, '#8fe0ff')),
      stand(
        [10, 138, far - 3],
        '<text text-anchor="middle" font-size="15" font-family="ZCOOL KuaiLe" fill="#e4f4ff">再来一局</text>',
      ),
    );
    // The white surface sits 6 units inside its frame. The sketch hangs from the middle of its
    // upper edge, x = -281 and height 216, and its own y counts downwards from there. The words
    // mean: find her.
    const board = `${back.rect(-366, 96, 170, 126, c('#dfe6f4'))}${back.rect(-360, 102, 158, 114, '#ffffff')}
    ${stand([-281, 216, far - 3], '<path d="M-68 104q40 -20 60 -60t70 -30" fill="none" stroke="#d8e0ec" stroke-width="12"/><g fill="none" stroke="#4f7fd0" stroke-width="3"><circle cx="-50" cy="84" r="7"/><circle cx="-22" cy="60" r="7"/><path d="M-42 78l14 -12M-14 54q20 -16 40 -18m-8 -5l8 5l-6 7"/></g><g stroke="#e0525a" stroke-width="3"><path d="M30 20l12 12m0 -12l-12 12M50 40l12 12m0 -12l-12 12"/></g><text x="10" y="92" font-size="19" font-family="ZCOOL KuaiLe" fill="#2a3050">找到她。</text>')}`;
    // Compartments are 36 high at steps of 46. Cup sizes go round in three steps, 0.7, 0.86 and
    // 1.02, and each shelf starts at another one, as 12, 58 and 104 leave 0, 1 and 2 on division
    // by 3. The largest is about 31 high and still fits. The screen above is moved up by its own
    // height of 76, because its drawing starts at the top while it is placed by its lower edge.
    const shelf = stack(
      box([220, 0, far - 44], [200, 150, 42], '#2c3a68'),
      [12, 58, 104]
        .map(
          v =>
            wall(228, v, far - 44.2).rect(0, 0, 184, 36, c('#18204a')) +
            shine(
              [320, v + 1, far - 44.4],
              [-70, -24, 22, 68]
                .map((x, i) => `<g transform="translate(${x} 0)">${cup(0.7 + ((i + v) % 3) * 0.16)}</g>`)
                .join(''),
            ),
        )
        .join(''),
      back.rect(224, 176, 190, 84, c('#141a38')),
      shine([228, 180, far - 2], `<g transform="translate(0 -76)">${battle(182, 76, 8)}</g>`),
    );

    // Screens and keyboards first, then one blended glow over the lot. The glow is sized by the
    // scale at that depth. Seeds count on through the places, so six places from 20 use 20 to 25.
    const row = (z: number, places: readonly number[], seed: number) =>
      places
        .map(
          (x, i) =>
            `${shine([x, 78, z + 48], screen(battle(62, 35, i + seed)))}${shine([x, 79, z + 14], keyboard())}`,
        )
        .join('') +
      blend(
        'screen',
        places
          .map(x => look([x, 108, z + 46]))
          .map(({ x, y, scale }) => glow(x, y, 70 * scale, '#7fc6ff', 0.35))
          .join(''),
      );
    // The top ends at 78, the height at which row puts its screens. The glowing strip sits
    // directly under the top, from 68 to 72.
    const desk = (x: number, z: number, width: number) =>
      stack(
        box([x, 0, z + 62], [width, 72, 5], '#2a3460'),
        box([x, 73, z], [width, 5, 70], '#e8eef8'),
        wall(x, 68, z).rect(0, 0, width, 4, '#7fd6ff'),
      );
    // Places 108 apart, over a desk from -386 to -56. The right half has its own from 62 to 402,
    // and the gap between them is for the single chair.
    const left = [-330, -222, -114];
    const right = [120, 228, 336];
    // The index runs on across both halves. Even chairs move 6 to the left and odd ones 8 to the
    // right, so that the row looks used.
    const chairs = [...left, ...right]
      .map((x, i) => stand([x + (i % 2 ? 8 : -6), 0, 320], playersChair('#ff7f6a', '#e4e9f4')))
      .join('');
    /** His own, turned to nobody, with a lamp of its own. */
    const empty = look([2, 0, 330]);
    // Cone and pool of light are painted before the chair, so the chair stands bright in front of
    // them and is not washed out. The cone is as long as its height above the floor, 288.
    const throne = `${blend('screen', shine([2, 288, 330], cone(288, 92, '#ffe2a8', 0.5)) + glow(empty.x, empty.y, 620, '#ffd890', 0.5, 0.22))}${stand([2, 0, 330], playersChair('#7fd6ff', '#f6f8fd'))}`;

    // In the middle layer the depth falls from 380 for the desks to 330 for the lone chair and 320
    // for the others, so the near ones cover the far ones. The line of light on the left wall
    // starts at 100 and is 420 long, which brings it exactly to the back wall.
    return {
      back: `${shell}${strips}${emblem}${board}${shelf}${side(-390, 0, 100).rect(0, 120, 420, 3, '#7fd6ff', 'opacity=".8"')}`,
      middle: stack(
        desk(-386, 380, 330),
        desk(62, 380, 340),
        row(380, [...left, ...right], 20),
        throne,
        chairs,
      ),
      front: stack(
        stand([-190, 0, 250], plant(120, '#e8eef8', '#3f8a80', 5)),
        blend('soft-light', glow(1250, 640, 1200, '#bfe4ff', 0.7)),
        motes(WIDE, HIGH, '#bfe8ff', 30, 12),
      ),
    };
  };

/**
 * The hall is set up once, when the module loads; the drawing itself is made at each call with a
 * time and a frame.
 */
export const trainingRoom = hallOf('KORVA');
/** After the carnival: a new house, and a name that nobody can say. */
export const newTrainingRoom = hallOf('V.O.R.X');

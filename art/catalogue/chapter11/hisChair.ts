/** A player's chair as large as a person: Teoric's route is told with two of them. */
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const iron = '#3a3862';

const foot = (): Drawing =>
  stack(
    '<ellipse cy="4" rx="230" ry="34" fill="#1c1c4c" fill-opacity=".45"/>',
    `<path d="M0 -330V-60M0 -70L-190 -14M0 -70L190 -14M0 -70L-80 6M0 -70L90 6" fill="none" ${pen(30, iron)}/>`,
    [-190, -80, 90, 190]
      .map((x, i) => `<circle cx="${x}" cy="${i % 3 ? 0 : -14}" r="24" fill="#22204a" ${pen(4)}/>`)
      .join(''),
  );

const arms = (): Drawing =>
  [-1, 1]
    .map(side =>
      surface(
        path(
          `${side * 190},-620 ${side * 250},-640 ${side * 262},-600 ${side * 236},-560 ${side * 232},-380! ${side * 196},-380!`,
        ),
        dyed(iron),
        { depth: 8 },
      ),
    )
    .join('');

const back = (edge: string, shell: string): Drawing =>
  stack(
    surface(
      path(
        '0,-1000 84,-984 112,-900 128,-800 196,-700 204,-560 176,-390 0,-370 -176,-390 -204,-560 -196,-700 -128,-800 -112,-900 -84,-984',
      ),
      dyed(edge),
      { depth: 26 },
    ),
    surface(
      path(
        '0,-960 56,-946 74,-880 86,-780 136,-690 142,-560 122,-430 0,-416 -122,-430 -142,-560 -136,-690 -86,-780 -74,-880 -56,-946',
      ),
      dyed(shell),
      { depth: 20, folds: [[path('-80,-780 0,-764 80,-780'), 8]] },
    ),
  );

const seat = (shell: string, thick: number): Drawing =>
  surface(
    path(
      `-210,-400 0,-420 210,-400 230,${thick - 380} 150,${thick - 350} -150,${thick - 350} -230,${thick - 380}`,
    ),
    dyed(shell),
    {
      depth: 18,
    },
  );

/** From behind, 1000 high; its wheels stand on the floor at 0, 0. */
export const chair = (edge: string, shell: string): Drawing =>
  stack(foot(), seat(shell, 40), arms(), back(edge, shell));

/** The same, turned to us. */
export const emptyChair = (edge: string, shell: string): Drawing =>
  stack(foot(), back(edge, shell), seat(edge, 90), arms());

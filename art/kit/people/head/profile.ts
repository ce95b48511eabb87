/** The face in profile: contour, skin, nose, mouth, ear and neck, from the same features as the turning face. */

import { mix } from '#art/kit/tone';
import { type Knot, move, type Path, path, shape, stroke } from '../draw/geometry';
import { glow, inside, linear } from '../draw/paint';
import { softened } from '../draw/soft';
import type { Expression } from './expression';
import type { Features } from './features';
import { depth, type Side } from './side';
import { drawBrowAside, drawEyeAside } from './sideeye';
import type { Row, Skull } from './skull';

/** The middle line of the face, from the hair to the throat, in parts that move on their own. */
interface Contour {
  brow: Path;
  nose: Path;
  upperLip: Path;
  lowerLip: Path;
  chin: Path;
  /** From below the chin to the ear. */
  jaw: Path;
  corner: Knot;
}

const front = (skull: Skull, index: number): Knot => {
  const [y, , , out] = skull[index] as Row;
  return [depth - out, y];
};

const contourOf = ({ skull, nose, mouth }: Features, mood: Expression): Contour => {
  const plane = -87;
  const low = (skull.at(-1) as Row)[0];
  const stand = 15 + 12 * nose.size;
  const { tip } = nose;
  const soft = 1 - nose.size;
  const { y, full } = mouth;
  const gap = mood.gape * 30;
  const pout = mood.wide < 0.75 ? 3 : 0;
  /** The jaw swings down and back. */
  const swing = (x: number, py: number): Knot => [x + gap * 0.3, py + gap];
  const brow = front(skull, 3);
  return {
    brow: [front(skull, 0), front(skull, 1), front(skull, 2), [brow[0], brow[1] + 6]],
    nose: [
      [depth - (skull[4] as Row)[3] - 1 + soft * 2, -4],
      [plane - stand * 0.36 + soft * 6, tip * 0.42],
      [plane - stand * 0.8 + soft * 5, tip * 0.8],
      [plane - stand, tip - 1],
      [plane - stand * 0.93, tip + 6],
      [plane - stand * 0.5, tip + 10.5],
      [plane + 1, tip + 15],
    ],
    upperLip: [
      [plane - 0.5, y - 15 - full * 2],
      [plane - 4.5 - full * 3 - pout, y - 10.5 - full * 2],
      [plane - 7.5 - full * 4 - pout, y - 4],
      [plane - 3 - full * 2 - pout, y + 0.5],
    ],
    lowerLip: [
      swing(plane - 2 - full * 2 - pout, y + 1.5),
      swing(plane - 5 - full * 4 - pout, y + 6 + full),
      swing(plane - 1 - full * 2, y + 12 + full * 3),
    ],
    chin: [
      swing(plane + 6, y + 18 + full * 2),
      swing(plane + 3 + soft * 3, low - 18),
      swing(plane + 9 + soft * 4, low - 5),
      swing(plane + 25, low + 1),
    ],
    jaw: [
      swing(plane + 25, low + 1),
      [plane + 50, low - 5 + gap * 0.8],
      [plane + 92, low * 0.83 + gap * 0.4],
      [plane + 120, low * 0.62 + gap * 0.1],
      [plane + 131, low * 0.3],
    ],
    corner: [plane + 25 * mouth.wide * (0.5 + mood.wide * 0.5), y - mood.smile * 6.5 + gap * 0.35],
  };
};

const drawMouthAside = (
  side: Side,
  { complexion, mouth }: Features,
  mood: Expression,
  line: Contour,
): string => {
  const { full } = mouth;
  const { corner, upperLip, lowerLip } = line;
  const [bow, , peak, top] = upperLip as [Knot, Knot, Knot, Knot];
  const [bottom, pout, fold] = lowerLip as [Knot, Knot, Knot];
  const part = (from: Knot, to: Knot, t: number, dy = 0): Knot => [
    from[0] + (to[0] - from[0]) * t,
    from[1] + (to[1] - from[1]) * t + dy,
  ];
  const upperEdge: Path = [
    top,
    part(top, corner, 0.35, -1.6),
    part(top, corner, 0.7, 0.6),
    [corner[0], corner[1], 0],
  ];
  const lowerEdge: Path = [
    bottom,
    part(bottom, corner, 0.35, 1 + mood.gape * 4),
    part(bottom, corner, 0.75, mood.gape * 4),
  ];
  const upper: Path = [[bow[0] - 3, bow[1] + 3], peak, ...upperEdge, part(bow, corner, 0.5, 1)];
  const lower: Path = [...lowerEdge, part(fold, corner, 0.5, 1), part(fold, corner, 0.22, 1.5), fold, pout];
  const open = mood.gape > 0.02;
  const hole: Path = [...upperEdge, ...[...lowerEdge].reverse()];
  const [cx, cy] = side.path([part(pout, corner, 0.25)])[0] as Knot;
  const dimple =
    mood.smile > 0.7
      ? stroke(
          side.path([
            [corner[0] + 3, corner[1] - 6],
            [corner[0] + 5.5, corner[1]],
            [corner[0] + 3, corner[1] + 5],
          ]),
          1.9,
          complexion.line,
          0.5,
          0,
          'fill-opacity=".6"',
        )
      : '';
  return [
    open
      ? shape(side.path(hole), '#5e1826') +
        (mood.teeth
          ? inside(
              side.path(hole),
              shape(
                side.path([
                  [top[0] + 1, top[1] - 6],
                  [corner[0] - 4, corner[1] - 6],
                  [corner[0] - 5, corner[1] + 2],
                  part(top, corner, 0.4, 5),
                  [top[0] + 2, top[1] + 5.5],
                ]),
                '#fff8f0',
              ),
            )
          : '')
      : '',
    shape(side.path(upper), complexion.lips, `fill-opacity="${0.42 + full * 0.34}"`),
    shape(side.path(lower), complexion.lips, `fill-opacity="${0.34 + full * 0.34}"`),
    glow(cx, cy, 6 + full * 3, 2.6 + full, '#fff4ea', 0.85),
    stroke(side.path(upperEdge), 3.2, complexion.line, 0.6, 0.25),
    open ? stroke(side.path(lowerEdge), 2, complexion.line, 0.5, 0.2) : '',
    dimple,
  ].join('');
};

export const drawEarAside = (side: Side, { complexion, skull }: Features): string => {
  const scale = 0.45 + ((skull.at(-1) as Row)[0] / 177) * 0.55;
  const at = (x: number, y: number): Knot => side.at(44 + x * scale, 10 + y * scale);
  const leaf: Path = [
    at(2, -16),
    at(10, -36),
    at(28, -40),
    at(41, -24),
    at(38, 0),
    at(27, 22),
    at(18, 42),
    at(6, 46),
    at(0, 30),
    at(0, 6),
  ];
  return [
    shape(leaf, mix(complexion.skin, complexion.shade, 0.22)),
    inside(
      leaf,
      shape(
        [at(12, -14), at(24, -22), at(30, -8), at(24, 10), at(12, 22), at(7, 10)],
        complexion.deep,
        'fill-opacity=".5"',
      ),
    ),
    stroke(leaf.slice(0, -2), 3, complexion.line, 0.5),
    stroke(
      [at(8, -14), at(16, -28), at(28, -27), at(32, -10), at(25, 10)],
      2.2,
      complexion.line,
      0.5,
      0,
      'fill-opacity=".8"',
    ),
    stroke([at(2, 4), at(10, 6), at(10, 16), at(16, 20)], 2.2, complexion.line, 0.5, 0, 'fill-opacity=".7"'),
  ].join('');
};

export const drawFaceAside = (side: Side, face: Features, mood: Expression, hairShadow = ''): string => {
  const { complexion, nose, mouth } = face;
  const line = contourOf(face, mood);
  const lips = [...line.upperLip, ...line.lowerLip];
  const edge: Path = [...line.brow, ...line.nose, ...lips, ...line.chin];
  const outline = side.path([...edge, ...line.jaw.slice(1), [62, -20], [66, -150], [0, -214]]);
  const low = (face.skull.at(-1) as Row)[0];
  const [left, right] = side.way > 0 ? [-110, 60] : [88, 258];
  const base = linear(
    [left, -60],
    [right, 110],
    [
      [0, complexion.light],
      [0.6, complexion.skin],
      [1, mix(complexion.skin, complexion.shade, 0.3)],
    ],
  );
  const spot = (x: number, y: number, rx: number, ry: number, colour: string, strength: number): string => {
    const [cx, cy] = side.at(x, y);
    return glow(cx, cy, rx, ry, colour, strength);
  };
  const jaw = side.path(line.jaw);
  const { tip } = nose;
  const wing = side.path([
    [-81, tip - 2],
    [-78.5, tip + 5],
    [-83, tip + 12],
  ]);
  const hole = side.path([
    [-99, tip + 7],
    [-94, tip + 5],
    [-88, tip + 9],
  ]);
  // the plane that turns away from the light: the cheek behind the cheekbone
  const plane = side.path([
    [70, -30],
    [26, -6],
    [30, 40],
    [4, 78],
    [-22, low * 0.66],
    [-40, low * 0.84],
    [-52, low + 4],
    [0, low + 30],
    [90, low],
  ]);
  return [
    base.defs,
    shape(outline, base.fill),
    inside(
      outline,
      [
        softened(shape(plane, complexion.edge, 'fill-opacity=".5"'), 5),
        shape(plane, complexion.shade, 'fill-opacity=".62"'),
        softened(stroke(move(jaw, 0, 6), 34, complexion.deep, 0.5, 0.1, 'fill-opacity=".42"'), 8),
        spot(-56, -16, 40, 20, complexion.shade, 0.5),
        spot(-84, 4, 16, 24, complexion.shade, 0.3),
        spot(-36, tip - 6, 40, 26, '#ff6a5c', 0.1 + mood.blush * 0.4),
        spot(-84, mouth.y + 17, 15, 6, complexion.shade, 0.7),
        spot(-74, low - 20, 16, 14, complexion.light, 0.7),
        shape(
          side.path([
            [-104, tip + 8],
            [-90, tip + 11],
            [-80, tip + 13],
            [-82, tip + 20],
            [-96, tip + 19],
          ]),
          complexion.deep,
          'fill-opacity=".35"',
        ),
        hairShadow,
      ].join(''),
    ),
    stroke(jaw, 3.8, complexion.line, 0.4, 0.1),
    stroke(side.path([...edge, ...line.jaw.slice(1, 2)]), 2.8, complexion.line, 0.5, 0.6),
    stroke(wing, 2.3, complexion.line, 0.6, 0, 'fill-opacity=".5"'),
    stroke(hole, 3.4, complexion.line, 0.5),
    spot(-103, tip - 3, 4.5, 7, '#fffaf0', 0.85),
    drawMouthAside(side, face, mood, line),
    drawEyeAside(side, face, mood),
    drawBrowAside(side, face, mood),
    drawMarks(side, face, mood),
  ].join('');
};

/** The bare skull of somebody bald. */
export const drawDomeAside = (side: Side, { complexion }: Features): string => {
  const dome = side.path(
    path('-72,-130 -68,-180 -34,-226 30,-252 96,-250 160,-214 190,-150 188,-70 120,0 0,-60'),
  );
  const fill = linear(
    side.at(-70, -200).slice(0, 2) as [number, number],
    side.at(190, -60).slice(0, 2) as [number, number],
    [
      [0, complexion.light],
      [0.5, complexion.skin],
      [1, complexion.shade],
    ],
  );
  return fill.defs + shape(dome, fill.fill) + stroke(dome.slice(0, 8), 3.4, complexion.line, 0.5, 0.3);
};

/** Marks of strong feeling and of age, as far as they show from the side. */
const drawMarks = (side: Side, { complexion, age = 0, mouth, nose }: Features, mood: Expression): string => {
  const pen = (line: Path, width: number, colour: string, opacity: number): string =>
    stroke(side.path(line), width, colour, 0.5, 0, `fill-opacity="${opacity}"`);
  const [x, y] = side.at(-50, 72);
  const drop: Path = [
    [x, y - 13, 0],
    [x + 4.5, y],
    [x, y + 5],
    [x - 4.5, y],
  ];
  return [
    mood.frown > 0.6 ? pen(path('-85,-32 -80,-24 -82,-14'), 2.4, complexion.line, 0.6) : '',
    mood.blush > 0.75
      ? [0, 1, 2, 3]
          .map(index =>
            pen(
              [
                [-44 + index * 9, 44],
                [-48 + index * 9, 57],
              ],
              2.6,
              '#e2433f',
              0.55,
            ),
          )
          .join('')
      : '',
    mood.tears > 0
      ? pen(path('-66,18 -52,22 -34,15'), 4.6, '#e8f8ff', 0.9) +
        pen(path('-54,20 -50,42 -52,62'), 3, '#e8f8ff', 0.7) +
        shape(drop, '#dff4ff', 'fill-opacity=".9"')
      : '',
    age > 0
      ? [
          path(`-76,${nose.tip + 8} -62,${nose.tip + 26} -57,${mouth.y - 4}`),
          path('-62,27 -46,34 -30,30'),
          path('-18,0 -10,-5 -5,-12'),
          path('-18,8 -9,10 -4,15'),
          path('-84,-88 -60,-92 -36,-88'),
        ]
          .map(line => pen(line, 2.4, complexion.line, 0.55 * age))
          .join('')
      : '',
  ].join('');
};

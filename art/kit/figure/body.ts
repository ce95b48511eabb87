/** The body under the clothes: proportions, trunk and neck, in the units of the head (feet at y 2000). */
import { type Drawing, uid } from '#art/picture';
import { bend, fade, fold, ink, line, mix, type Point, points, shape, stroke, swell, through } from './draw';

export interface Build {
  /** Half the width over both arms. */
  shoulder: number;
  waist: number;
  hip: number;
  neck: number;
  /** Width of a bare upper arm. */
  arm: number;
  /** How far the chest stands out. */
  bust: number;
  /** Size of the head; children have the largest for their bodies. */
  head: number;
}

export const builds = {
  man: { shoulder: 216, waist: 134, hip: 138, neck: 57, arm: 66, bust: 0, head: 0.93 },
  woman: { shoulder: 164, waist: 94, hip: 138, neck: 33, arm: 46, bust: 14, head: 0.95 },
  girl: { shoulder: 150, waist: 90, hip: 124, neck: 31, arm: 42, bust: 7, head: 0.98 },
  boy: { shoulder: 188, waist: 116, hip: 124, neck: 40, arm: 54, bust: 0, head: 0.97 },
  stout: { shoulder: 216, waist: 172, hip: 168, neck: 56, arm: 74, bust: 4, head: 0.95 },
  matron: { shoulder: 174, waist: 128, hip: 160, neck: 37, arm: 56, bust: 16, head: 0.95 },
} satisfies Record<string, Build>;

/** The slope from the neck to the shoulder on the reader's right; clothes lie on it, `over` above it. */
export const slope = ({ neck, shoulder, arm }: Build, over = 0): Point[] => {
  const end = shoulder - arm * 0.6 - 8;
  return points(
    `${neck + 5} ${192 - over}, ${neck + (end - neck) * 0.3} ${226 - over}, ${neck + (end - neck) * 0.64} ${242 - over}, ${end} ${261 - over}`,
  );
};

/** From the shoulder down the reader's right side to the hips; `loose` is how far the cloth stands off. */
export const flank = (build: Build, loose = 0, end = 902): Point[] => {
  const { shoulder, arm, waist, hip, bust } = build;
  const chest = shoulder - arm * 0.92;
  return points(
    `${chest + 8} 320, ${chest + bust} 420, ${(chest + waist) / 2 + loose * 0.7 + bust * 0.3} 530, ${waist + loose} 648, ${(waist + hip) / 2 + 4 + loose} 760, ${hip + loose} 866, ${hip + loose * 0.9} ${end}`,
  );
};

/** The whole outline on the reader's right, with a corner where the arm begins. */
export const contour = (build: Build, over = 0, loose = 0, end = 902): Point[] => {
  const top = slope(build, over);
  return [...top, ...top.slice(-1), ...flank(build, loose, end)];
};

export const mirrored = (points: Point[]): Point[] => points.map(([x, y]): Point => [-x, y]).reverse();

/** Outline of the trunk from the collar to below the hips. */
export const trunk = (build: Build, loose = 0, end = 902): string => {
  const right = contour(build, 0, loose, end);
  const { neck, hip } = build;
  const hem: Point[] = [
    [hip * 0.5, end + 10],
    [-hip * 0.5, end + 10],
  ];
  const throat: Point[] = points(`${-neck * 0.6} 240, 0 252, ${neck * 0.6} 240`);
  return `${through(right)} ${through(hem, 'L')} ${through(mirrored(right), 'L')} ${through(throat, 'L')} Z`;
};

export const neck = (build: Build, skin: string): Drawing => {
  const n = build.neck;
  const side: Point[] = points(`${n - 2} 96, ${n - 3} 150, ${n + 3} 190, ${n + 24} 228, ${n + 40} 250`);
  const shadow = mix(skin, '#a8485a', 0.44);
  const edge = side.slice(0, 4);
  const chin = uid('chin');
  return (
    `<defs>${fade(chin, [0, shadow], [0.55, shadow], [1, mix(skin, shadow, 0.55)])}</defs>` +
    shape(`${through(side)} L 0 420 ${through(mirrored(side), 'L')} Z`, skin) +
    // The chin throws its shadow to the side that the light does not reach.
    shape(
      `M ${3 - n} 100 L ${n - 3} 100 L ${n - 3} 150 L ${n + 6} 200 C ${n * 0.86} 212 ${n * 0.6} 206 ${n * 0.34} 194 C ${-n * 0.1} 182 ${-n * 0.6} 172 ${3 - n} 152 Z`,
      `url(#${chin})`,
    ) +
    // The tendon that runs to the pit of the throat, and the collar bones.
    shape(
      fold([n * 0.62, 186], [10, 254], -5, 3.4) + fold([-n * 0.7, 176], [-11, 254], 5, 2.2),
      mix(skin, shadow, 0.6),
    ) +
    shape(
      stroke(points(`${-n * 1.3} 236, ${-n * 0.7} 243, -12 260`), swell(4)) +
        stroke(points(`${n * 1.3} 236, ${n * 0.7} 243, 12 260`), swell(5)),
      mix(skin, shadow, 0.8),
    ) +
    line(through(edge), ink, 3) +
    line(through(mirrored(edge)), ink, 3)
  );
};

/** Turns a body drawn from the front, as far as the head's turn allows. */
export const turnBody = (drawing: Drawing, turn: number): Drawing =>
  turn === 0
    ? drawing
    : bend(drawing, (x, y) => [
        x * (1 - 0.1 * Math.abs(turn)) + turn * 32 * Math.max(0, 1 - (x / 230) ** 2),
        // The shoulders answer the head: one goes up, the other down.
        y + turn * x * 0.11 * Math.max(0, 1 - y / 900),
      ]);

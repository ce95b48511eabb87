/** The body under the clothes: proportions, trunk and neck, in the units of the head (feet at y 2000). */
import type { Drawing } from '#art/picture';
import { bend, ink, line, mix, type Point, points, shape, through } from './draw';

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
}

export const builds = {
  man: { shoulder: 216, waist: 134, hip: 138, neck: 50, arm: 66, bust: 0 },
  woman: { shoulder: 164, waist: 94, hip: 138, neck: 33, arm: 46, bust: 14 },
  girl: { shoulder: 150, waist: 90, hip: 124, neck: 31, arm: 42, bust: 7 },
  boy: { shoulder: 188, waist: 116, hip: 124, neck: 40, arm: 54, bust: 0 },
  stout: { shoulder: 216, waist: 172, hip: 168, neck: 56, arm: 74, bust: 4 },
  matron: { shoulder: 174, waist: 128, hip: 160, neck: 37, arm: 56, bust: 16 },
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
  const shadow = mix(skin, '#b0505c', 0.42);
  const edge = side.slice(0, 4);
  return (
    shape(`${through(side)} L 0 420 ${through(mirrored(side), 'L')} Z`, skin) +
    shape(
      `M ${3 - n} 100 L ${n - 3} 100 L ${n - 3} 150 L ${n + 2} 186 C ${n * 0.9} 210 ${n * 0.4} 214 ${n * 0.1} 202 C ${-n * 0.3} 196 ${3 - n} 184 ${3 - n} 150 Z`,
      shadow,
    ) +
    line(through(edge), ink, 4.5) +
    line(through(mirrored(edge)), ink, 4.5) +
    line(
      `M ${-n * 1.2} 238 C ${-n * 0.7} 244 ${-n * 0.4} 250 -9 262 M ${n * 1.2} 238 C ${n * 0.7} 244 ${n * 0.4} 250 9 262`,
      shadow,
      4.5,
    )
  );
};

/** Turns a body drawn from the front, as far as the head's turn allows. */
export const turnBody = (drawing: Drawing, turn: number): Drawing =>
  turn === 0
    ? drawing
    : bend(drawing, (x, y) => [
        x * (1 - 0.1 * Math.abs(turn)) + turn * 32 * Math.max(0, 1 - (x / 230) ** 2),
        y + turn * x * 0.02,
      ]);

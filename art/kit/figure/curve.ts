/** Bends what was drawn upright along a row of bows: a back that leans, a leg with its knee. */
import type { Point } from './draw';

/** A bow turns evenly from one angle to the next: 0 points down, 90 to the reader's right. */
type Bow = [length: number, from: number, to: number];

const radians = (degrees: number): number => (degrees * Math.PI) / 180;

/** Maps a point beside the upright line that begins at 0, 0; what lies above or below goes straight on. */
export const along = (...bows: Bow[]) => {
  let [top, x, y] = [0, 0, 0];
  const pieces = bows.map(([length, from, to]) => {
    const start = { top, x, y, length, angle: radians(from), turn: (radians(to - from) || 1e-6) / length };
    const end = start.angle + start.turn * length;
    x += (Math.cos(start.angle) - Math.cos(end)) / start.turn;
    y += (Math.sin(end) - Math.sin(start.angle)) / start.turn;
    top += length;
    return start;
  });
  return (across: number, down: number): Point => {
    const piece = pieces.findLast(({ top }) => down >= top) ?? pieces[0];
    if (!piece) return [across, down];
    const way = Math.min(piece.length, Math.max(0, down - piece.top));
    const angle = piece.angle + piece.turn * way;
    const rest = down - piece.top - way;
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    return [
      piece.x + (Math.cos(piece.angle) - cos) / piece.turn + across * cos + rest * sin,
      piece.y + (sin - Math.sin(piece.angle)) / piece.turn - across * sin + rest * cos,
    ];
  };
};

/** Curves, pen strokes of changing width and ribbons: everything is drawn with these three. */

/** A place a curve runs through. A third value of 0 makes a corner there. */
export type Knot = readonly [x: number, y: number, smooth?: number];
export type Path = readonly Knot[];

/** Reads a path from `x,y x,y …`; an exclamation mark makes a corner. */
export const path = (text: string): Path =>
  text.split(' ').map((knot): Knot => {
    const [x = 0, y = 0] = knot.replace('!', '').split(',').map(Number);
    return knot.endsWith('!') ? [x, y, 0] : [x, y];
  });

/** How thick something is along its length, from 0 (its start) to 1 (its end). */
export type Profile = (along: number) => number;

const round = (value: number): number => Math.round(value * 10) / 10;

/** Calls `draw` with every piece of the smooth line: its start, the two handles of the bow, its end. */
const pieces = (
  path: Path,
  closed: boolean,
  draw: (
    x: number,
    y: number,
    ax: number,
    ay: number,
    bx: number,
    by: number,
    toX: number,
    toY: number,
  ) => void,
): void => {
  const count = path.length;
  const knot = (index: number): Knot =>
    path[closed ? (index + count) % count : Math.min(count - 1, Math.max(0, index))] as Knot;
  let [before, here, after] = [knot(-1), knot(0), knot(1)];
  for (let index = 0; index < (closed ? count : count - 1); index++) {
    const next = knot(index + 2);
    const long = Math.hypot(after[0] - here[0], after[1] - here[1]) * 0.36;
    // at a corner the line goes straight to its handle
    const start = here[2] === 0 ? 0 : long / (Math.hypot(after[0] - before[0], after[1] - before[1]) || 1);
    const end = after[2] === 0 ? 0 : long / (Math.hypot(next[0] - here[0], next[1] - here[1]) || 1);
    draw(
      here[0],
      here[1],
      here[0] + (after[0] - before[0]) * start,
      here[1] + (after[1] - before[1]) * start,
      after[0] - (next[0] - here[0]) * end,
      after[1] - (next[1] - here[1]) * end,
      after[0],
      after[1],
    );
    [before, here, after] = [here, after, next];
  }
};

/** A smooth line through all knots, as path data. */
export const curve = (path: Path, closed = false): string => {
  const [x, y] = path[0] as Knot;
  let data = `M${round(x)} ${round(y)}`;
  pieces(path, closed, (_x, _y, ax, ay, bx, by, toX, toY) => {
    data += `C${round(ax)} ${round(ay)} ${round(bx)} ${round(by)} ${round(toX)} ${round(toY)}`;
  });
  return closed ? `${data}Z` : data;
};

/** Places at even steps along the smooth line. */
export const walk = (path: Path, steps: number): Knot[] => {
  const fine: Knot[] = [[(path[0] as Knot)[0], (path[0] as Knot)[1]]];
  const lengths = [0];
  let total = 0;
  pieces(path, false, (x, y, ax, ay, bx, by, toX, toY) => {
    for (let step = 1; step <= 12; step++) {
      const t = step / 12;
      const s = 1 - t;
      const [p, q, r, u] = [s * s * s, 3 * s * s * t, 3 * s * t * t, t * t * t];
      const [px, py] = [p * x + q * ax + r * bx + u * toX, p * y + q * ay + r * by + u * toY];
      const last = fine[fine.length - 1] as Knot;
      total += Math.hypot(px - last[0], py - last[1]);
      fine.push([px, py]);
      lengths.push(total);
    }
  });
  let seek = 1;
  return Array.from({ length: steps + 1 }, (_, step) => {
    const want = (total * step) / steps;
    while (seek < fine.length - 1 && (lengths[seek] as number) < want) seek++;
    const [p, q] = [fine[seek - 1] as Knot, fine[seek] as Knot];
    const from = lengths[seek - 1] as number;
    const part = (want - from) / ((lengths[seek] as number) - from || 1);
    return [p[0] + (q[0] - p[0]) * part, p[1] + (q[1] - p[1]) * part];
  });
};

export const measure = (path: Path): number =>
  path.slice(1).reduce((sum, [x, y], index) => {
    const [px, py] = path[index] as Knot;
    return sum + Math.hypot(x - px, y - py);
  }, 0);

/** A band along a spine. `at` finds a place by its way along (0 to 1) and across (-1 to 1). */
interface Ribbon {
  at: (along: number, across: number) => Knot;
  outline: string;
  spine: Path;
}

export const ribbon = (spine: Path, width: Profile, steps = 16): Ribbon => {
  const places = walk(spine, steps);
  const normals = places.map((_, index): Knot => {
    const p = places[Math.max(0, index - 1)] as Knot;
    const q = places[Math.min(steps, index + 1)] as Knot;
    const length = Math.hypot(q[0] - p[0], q[1] - p[1]) || 1;
    return [-(q[1] - p[1]) / length, (q[0] - p[0]) / length];
  });
  const at = (along: number, across: number): Knot => {
    const exact = Math.min(steps, Math.max(0, along * steps));
    const low = Math.min(steps - 1, Math.floor(exact));
    const part = exact - low;
    const [p, q] = [places[low] as Knot, places[low + 1] as Knot];
    const [n, m] = [normals[low] as Knot, normals[low + 1] as Knot];
    const reach = (width(along) / 2) * across;
    return [
      p[0] + (q[0] - p[0]) * part + (n[0] + (m[0] - n[0]) * part) * reach,
      p[1] + (q[1] - p[1]) * part + (n[1] + (m[1] - n[1]) * part) * reach,
    ];
  };
  const edge: Knot[] = [];
  for (let step = 0; step <= steps; step++) edge.push(at(step / steps, 1));
  for (let step = steps; step >= 0; step--) edge.push(at(step / steps, -1));
  // both ends are cut off
  for (const corner of [0, steps, steps + 1, steps * 2 + 1]) {
    const [x, y] = edge[corner] as Knot;
    edge[corner] = [x, y, 0];
  }
  return { at, outline: curve(edge, true), spine };
};

/** Thin, thick, thin: the pressure of a pen. `peak` is where it presses hardest. */
const pressure =
  (width: number, peak = 0.5, ends = 0): Profile =>
  along => {
    const way = along < peak ? along / peak : (1 - along) / (1 - peak);
    return width * (ends + (1 - ends) * Math.sin((Math.min(1, Math.max(0, way)) * Math.PI) / 2) ** 0.8);
  };

/** A stroke of the pen: a filled shape, thin at its ends. */
export const stroke = (path: Path, width: number, colour: string, peak = 0.5, ends = 0, more = ''): string =>
  `<path d="${ribbon(path, pressure(width, peak, ends), Math.max(8, path.length * 4)).outline}" fill="${colour}" ${more}/>`;

export const shape = (path: Path, fill: string, more = ''): string =>
  `<path d="${curve(path, true)}" fill="${fill}" ${more}/>`;

export const move = (path: Path, dx: number, dy: number): Path =>
  path.map(([x, y, smooth]) => [x + dx, y + dy, smooth] as const);

/** Cuts a layered drawing into a paper doll: measures the parts, lays them out on pictures, writes the file. */
import { extentOf } from '#art/paint';
import { type Drawing, type Picture, picture } from '#art/picture';
import type { SkeletonAnimation, SkeletonFile, SkeletonPart } from '#game/engine/skeleton-format';

/** Left, top, width, height. */
type Box = [left: number, top: number, width: number, height: number];

export interface DollPart extends Pick<SkeletonPart, 'alpha' | 'rotation' | 'whole'> {
  name: string;
  parent?: string;
  /** In the units of the whole drawing; without it the part only carries others. */
  drawing?: Drawing;
  /** Shows only this much of it. Parts with the same drawing share its place on the picture. */
  piece?: Box;
  /** The point about which it turns, in the same units. */
  pivot: [x: number, y: number];
  /** Where that point lies when it is not where it was drawn. */
  at?: [x: number, y: number];
}

export interface Doll {
  /** From the drawing's units to the doll's. */
  scale: number;
  /** The point of the drawing that becomes the doll's origin. */
  origin: [x: number, y: number];
  /** Nothing of the drawing shows outside. */
  window: Box;
  parts: DollPart[];
  animations: SkeletonAnimation[];
  poses?: SkeletonFile['poses'];
}

interface Cut {
  drawing: Drawing;
  /** What it covers in the drawing's units. */
  box: Box;
  page: number;
  x: number;
  y: number;
}

/** Room between the cuts, so that none shows a neighbour's edge. */
const GAP = 4;
const PAGE_WIDTH = 1480;

const measure = (drawing: Drawing, [left, top, width, height]: Box): Box => {
  const [fromX, fromY, toX, toY] = extentOf(drawing);
  const [x, y] = [Math.max(left, fromX), Math.max(top, fromY)];
  return [x, y, Math.max(0, Math.min(left + width, toX) - x), Math.max(0, Math.min(top + height, toY) - y)];
};

const NOWHERE: Box = [0, 0, 0, 0];

/** What lies in both. */
const common = (piece: Box | undefined, whole: Box): Box => {
  if (!piece) return whole;
  const [left, top] = [Math.max(piece[0], whole[0]), Math.max(piece[1], whole[1])];
  const right = Math.min(piece[0] + piece[2], whole[0] + whole[2]);
  const bottom = Math.min(piece[1] + piece[3], whole[1] + whole[3]);
  return [left, top, right - left, bottom - top];
};

/** Tallest first, in rows, onto the emptiest page. */
const layOut = (cuts: Cut[], scale: number, pages: number): [width: number, height: number][] => {
  const rows = Array.from({ length: pages }, () => ({ x: 0, y: 0, height: 0, width: 1 }));
  for (const cut of [...cuts].sort((a, b) => b.box[3] - a.box[3])) {
    const [width, height] = [Math.ceil(cut.box[2] * scale) + GAP, Math.ceil(cut.box[3] * scale) + GAP];
    const row = rows.reduce((best, next) => (next.y + next.height < best.y + best.height ? next : best));
    if (row.x + width > PAGE_WIDTH) Object.assign(row, { x: 0, y: row.y + row.height, height: 0 });
    Object.assign(cut, { page: rows.indexOf(row), x: row.x, y: row.y });
    row.x += width;
    row.width = Math.max(row.width, row.x);
    row.height = Math.max(row.height, height);
  }
  return rows.map(row => [row.width, Math.max(1, row.y + row.height)]);
};

export const cutOut = (doll: Doll, pages: number): { file: SkeletonFile; pictures: Picture[] } => {
  const { scale, origin, window } = doll;
  const drawings = [...new Set(doll.parts.flatMap(part => part.drawing ?? []))];
  const cuts = drawings.map(
    (drawing): Cut => ({ drawing, box: measure(drawing, window), page: 0, x: 0, y: 0 }),
  );
  const sizes = layOut(cuts, scale, pages);
  const places = new Map(doll.parts.map(({ name, pivot, at = pivot }) => [name, at]));

  const parts = doll.parts.map(({ name, parent, drawing, piece, pivot, at = pivot, ...is }): SkeletonPart => {
    const [fromX, fromY] = (parent && places.get(parent)) || origin;
    const placed = {
      name,
      ...(parent && { parent }),
      x: (at[0] - fromX) * scale,
      y: (at[1] - fromY) * scale,
      ...is,
    };
    const cut = cuts.find(one => one.drawing === drawing);
    const [left, top, width, height] = common(piece, cut?.box ?? NOWHERE);
    if (!cut || width <= 0 || height <= 0) return { ...placed, pivot: [0, 0] };
    const frameX = cut.x + Math.round((left - cut.box[0]) * scale);
    const frameY = cut.y + Math.round((top - cut.box[1]) * scale);
    return {
      ...placed,
      picture: cut.page,
      frame: [frameX, frameY, Math.ceil(width * scale), Math.ceil(height * scale)],
      pivot: [(pivot[0] - left) * scale, (pivot[1] - top) * scale],
    };
  });

  const pictures = sizes.map(([width, height], page) =>
    picture(width, height, () =>
      cuts
        .filter(cut => cut.page === page)
        .map(({ drawing, box: [left, top, w, h], x, y }) => {
          const [right, bottom] = [Math.ceil(w * scale), Math.ceil(h * scale)];
          return `<svg x="${x}" y="${y}" width="${right}" height="${bottom}" viewBox="${left} ${top} ${right / scale} ${bottom / scale}">${drawing}</svg>`;
        })
        .join(''),
    ),
  );
  return { file: { parts, animations: doll.animations, poses: doll.poses }, pictures };
};

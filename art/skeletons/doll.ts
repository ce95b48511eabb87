/** Cuts a layered drawing into a paper doll: measures the parts, lays them out on pictures, writes the file. */
import { Resvg } from '@resvg/resvg-js';
import type { SkeletonAnimation, SkeletonFile, SkeletonPart } from '../../src/engine/skeleton-format';
import { type Drawing, type Picture, picture } from '../picture';

export interface DollPart {
  name: string;
  parent?: string;
  /** In the units of the whole drawing; without it the part only carries others. */
  drawing?: Drawing;
  /** The point about which it turns, in the same units. */
  pivot: [x: number, y: number];
  alpha?: number;
}

export interface Doll {
  /** From the drawing's units to the doll's. */
  scale: number;
  /** The point of the drawing that becomes the doll's origin. */
  origin: [x: number, y: number];
  /** Nothing of the drawing shows beyond: left, top, right, bottom. */
  window: [number, number, number, number];
  parts: DollPart[];
  animations: SkeletonAnimation[];
}

interface Cut {
  part: DollPart;
  /** In the drawing: left, top, width, height. */
  box: [number, number, number, number];
  page: number;
  x: number;
  y: number;
}

/** Room between the parts, so that none shows a neighbour's edge. */
const GAP = 4;
const PAGE_WIDTH = 1480;

const measure = (drawing: Drawing, [left, top, right, bottom]: Doll['window']): Cut['box'] => {
  const box = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${left} ${top} ${right - left} ${bottom - top}">${drawing}</svg>`,
    { font: { loadSystemFonts: false } },
  ).innerBBox();
  if (!box) return [left, top, 0, 0];
  const [x, y] = [Math.max(left, box.x - 1), Math.max(top, box.y - 1)];
  return [x, y, Math.min(right, box.x + box.width + 1) - x, Math.min(bottom, box.y + box.height + 1) - y];
};

/** Largest first onto the emptiest page, in rows. */
const layOut = (cuts: Cut[], scale: number, pages: number): [width: number, height: number][] => {
  const rows = Array.from({ length: pages }, () => ({ x: 0, y: 0, height: 0, width: 1 }));
  const byHeight = [...cuts].sort((a, b) => b.box[3] - a.box[3]);
  for (const cut of byHeight) {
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
  const cuts: Cut[] = doll.parts
    .filter(part => part.drawing)
    .map(part => ({ part, box: measure(part.drawing ?? '', window), page: 0, x: 0, y: 0 }));
  const sizes = layOut(cuts, scale, pages);
  const pivots = new Map(doll.parts.map(part => [part.name, part.pivot]));

  const parts = doll.parts.map((part): SkeletonPart => {
    const [fromX, fromY] = part.parent ? (pivots.get(part.parent) ?? origin) : origin;
    const cut = cuts.find(one => one.part === part);
    const placed = {
      name: part.name,
      ...(part.parent && { parent: part.parent }),
      x: (part.pivot[0] - fromX) * scale,
      y: (part.pivot[1] - fromY) * scale,
      ...(part.alpha !== undefined && { alpha: part.alpha }),
    };
    if (!cut) return { ...placed, pivot: [0, 0] };
    const [left, top, width, height] = cut.box;
    return {
      ...placed,
      picture: cut.page,
      frame: [cut.x, cut.y, Math.ceil(width * scale), Math.ceil(height * scale)],
      pivot: [(part.pivot[0] - left) * scale, (part.pivot[1] - top) * scale],
    };
  });

  const pictures = sizes.map(([width, height], page) =>
    picture(width, height, () =>
      cuts
        .filter(cut => cut.page === page)
        .map(({ part, box: [left, top, w, h], x, y }) => {
          const [right, bottom] = [Math.ceil(w * scale), Math.ceil(h * scale)];
          return `<svg x="${x}" y="${y}" width="${right}" height="${bottom}" viewBox="${left} ${top} ${right / scale} ${bottom / scale}">${part.drawing}</svg>`;
        })
        .join(''),
    ),
  );
  return { file: { parts, animations: doll.animations }, pictures };
};

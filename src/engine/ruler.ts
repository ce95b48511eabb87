/** How wide a piece of text is in a font. Each piece is measured once. */
import { DOMAdapter, type ICanvasRenderingContext2D } from 'pixi.js';

const widths = new Map<string, Map<string, number>>();
let context: ICanvasRenderingContext2D | null = null;

export function ruler(font: string): (piece: string) => number {
  const known = widths.get(font) ?? new Map<string, number>();
  widths.set(font, known);
  return piece => {
    let width = known.get(piece);
    if (width === undefined) {
      context ??= DOMAdapter.get().createCanvas(1, 1).getContext('2d');
      if (!context) return 0;
      context.font = font;
      width = context.measureText(piece).width;
      known.set(piece, width);
    }
    return width;
  };
}

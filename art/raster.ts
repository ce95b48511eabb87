/** Turns a drawing into the bytes of a picture file. */
import { type Canvas, createCanvas, ImageData } from '@napi-rs/canvas';
import { Resvg } from '@resvg/resvg-js';
import { kept } from './cache';
import { fontFiles, PICTURE_FONT } from './font';
import { type Picture, startIds } from './picture';
import { visible } from './visible';

/** Above this, flat colours look the same and files only grow. */
const QUALITY = 76;

export function toFile(picture: Picture): Promise<Uint8Array> {
  startIds();
  const drawing = picture.draw();
  const { width, height } = picture;
  return kept(`webp ${QUALITY} ${width}x${height} ${drawing}`, async () => {
    const canvas = rasterise(visible(width, height, drawing), width, height);
    return canvas.encode('webp', QUALITY);
  });
}

function rasterise(drawing: string, width: number, height: number): Canvas {
  const read = (x: number, y: number): Resvg =>
    new Resvg(svg(drawing, width, height, x, y), {
      font: { fontFiles, loadSystemFonts: false, defaultFontFamily: PICTURE_FONT },
    });
  const plain = read(0, 0);
  const [x, y] = margins(plain, width, height);
  const image = (x || y ? read(x, y) : plain).render();
  const canvas = createCanvas(width, height);
  const pixels = new ImageData(straighten(image.pixels), image.width, image.height);
  canvas.getContext('2d').putImageData(pixels, -x, -y);
  return canvas;
}

function svg(drawing: string, width: number, height: number, x: number, y: number): string {
  const size = [width + x * 2, height + y * 2];
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size[0]}" height="${size[1]}" ` +
    `viewBox="${-x} ${-y} ${size.join(' ')}" font-family="${PICTURE_FONT}">${drawing}</svg>`
  );
}

/**
 * The rasteriser crashes on a group that lies more than two canvas sizes to the left of the canvas or one to
 * the right, as the far end of a wide place does in a narrow window. Such a picture gets just enough margin.
 */
function margins(plain: Resvg, width: number, height: number): [x: number, y: number] {
  const extent = plain.getBBox();
  if (!extent) return [0, 0];
  const margin = (start: number, length: number, size: number, unsure: number): number => {
    const slack = length * unsure;
    const before = (slack - start - size * 2) / 5;
    const behind = (start + length + slack - size * 2) / 3;
    return Math.max(0, Math.ceil(Math.max(before, behind)));
  };
  // The extent is measured roughly, and a reflection in water reaches further down than it says.
  return [margin(extent.x, extent.width, width, 0.3), margin(extent.y, extent.height, height, 0.4)];
}

/** The rasteriser's colours are multiplied by their opacity; a canvas wants them plain. */
function straighten(pixels: Uint8Array): Uint8ClampedArray<ArrayBuffer> {
  const plain = new Uint8ClampedArray(pixels);
  for (let i = 3; i < plain.length; i += 4) {
    const alpha = plain[i];
    if (alpha === 0 || alpha === 255) continue;
    plain[i - 3] = (plain[i - 3] * 255) / alpha;
    plain[i - 2] = (plain[i - 2] * 255) / alpha;
    plain[i - 1] = (plain[i - 1] * 255) / alpha;
  }
  return plain;
}

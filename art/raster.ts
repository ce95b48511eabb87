/** Turns a drawing into the bytes of a picture file. */
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { renderAsync } from '@resvg/resvg-js';
import { kept } from './cache';
import { fontFiles, PICTURE_FONT } from './font';
import { type Picture, startIds } from './picture';

/** Above this, flat colours look the same and files only grow. */
const QUALITY = 84;

export function toSvg(picture: Picture): string {
  const { width, height } = picture;
  startIds();
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ` +
    `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="${PICTURE_FONT}">` +
    `${picture.draw()}</svg>`
  );
}

export function toFile(picture: Picture): Promise<Uint8Array> {
  const svg = toSvg(picture);
  return kept(`webp ${QUALITY} ${svg}`, async () => {
    const canvas = await toCanvas(svg);
    return canvas.encode('webp', QUALITY);
  });
}

export async function toCanvas(svg: string, scale = 1) {
  const image = await renderAsync(svg, {
    fitTo: { mode: 'zoom', value: scale },
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: PICTURE_FONT },
  });
  const canvas = createCanvas(image.width, image.height);
  const pixels = straighten(image.pixels);
  canvas.getContext('2d').putImageData(new ImageData(pixels, image.width, image.height), 0, 0);
  return canvas;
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

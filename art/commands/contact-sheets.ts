/** Many pictures at a glance. */
import { createCanvas, GlobalFonts, type Image, loadImage } from '@napi-rs/canvas';
import { comicFont, PICTURE_FONT } from '../font';

const CELL = { width: 230, label: 26 };
const COLUMNS = 8;

interface Cell {
  label: string;
  file: Buffer;
}

/** As PNG files, eight side by side in so many rows of that height. */
export async function contactSheets(cells: readonly Cell[], rows = 5, height = 300): Promise<Buffer[]> {
  GlobalFonts.register(comicFont, PICTURE_FONT);
  const perSheet = COLUMNS * rows;
  const sheets: Buffer[] = [];
  for (let first = 0; first < cells.length; first += perSheet)
    sheets.push(await sheet(cells.slice(first, first + perSheet), height));
  return sheets;
}

async function sheet(cells: readonly Cell[], height: number): Promise<Buffer> {
  const rows = Math.ceil(cells.length / COLUMNS);
  const canvas = createCanvas(COLUMNS * CELL.width, rows * height);
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#6d6472';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.font = `15px "${PICTURE_FONT}"`;
  for (const [i, { label, file }] of cells.entries()) {
    const left = (i % COLUMNS) * CELL.width;
    const top = Math.floor(i / COLUMNS) * height;
    const image: Image | undefined = await loadImage(file).catch(() => undefined);
    if (image) {
      const room = { width: CELL.width - 12, height: height - CELL.label - 8 };
      const scale = Math.min(1, room.width / image.width, room.height / image.height);
      pen.drawImage(image, left + 6, top + 4, image.width * scale, image.height * scale);
    }
    pen.fillStyle = '#fff';
    pen.fillText(label, left + 6, top + height - 10, CELL.width - 12);
  }
  return canvas.encode('png');
}

/** npm run film:postcard: four moments of the game side by side, for the README. */
import { writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { openAt, openGame, pass, SETTLED } from './stage';

const [WIDTH, HEIGHT, GAP] = [280, 606, 16];
const CARD = new URL('../../docs/postcard.webp', import.meta.url);

/** Chapter, episode and row: a strip, a promise, a choice, a night in a ward. */
const MOMENTS = [
  [10005, 1, 212],
  [10005, 2, 112],
  [10007, 1, 511],
  [10007, 2, 240],
] as const;

const card = createCanvas(MOMENTS.length * (WIDTH + GAP) - GAP, HEIGHT);
const pen = card.getContext('2d');
for (const [i, [chapter, episode, step]] of MOMENTS.entries()) {
  const { page, close } = await openGame(WIDTH, HEIGHT);
  await openAt(page, chapter, episode, step);
  // The words have been typed.
  await pass(page, 2 * SETTLED);
  pen.drawImage(await loadImage(await page.screenshot()), i * (WIDTH + GAP), 0);
  await close();
}
await writeFile(CARD, await card.encode('webp', 86));
console.log(fileURLToPath(CARD));
process.exit(0);

/** Sounds that are drawn: big crooked letters with a rim. */
import type { Drawing } from '#art/picture';

interface SoundStyle {
  fill?: string;
  rim?: string;
  /** Outside the rim, so that the word stands on any picture. */
  halo?: string;
  /** Degrees. */
  tilt?: number;
}

/** In parts of the size. */
const wide = (letter: string): number => (letter === '…' ? 1.14 : /[！!—～]/.test(letter) ? 0.66 : 0.94);

/**
 * The dots of the font are small squares, of which a thick outline makes a chain of boxes. Drawn twice as large and
 * scaled down, these have half the outline.
 */
const dots = (size: number): Drawing =>
  `<g transform="scale(.5)">${[-0.72, 0, 0.72].map(x => `<circle cx="${x * size}" cy="${size * -0.64}" r="${size * 0.24}"/>`).join('')}</g>`;

/** `size` is the height of a letter; the middle of the word is at 0, 0. Letters grow towards the end. */
export const soundWord = (word: string, size: number, style: SoundStyle = {}): Drawing => {
  const { fill = '#ffd24a', rim = '#5a1f3c', halo = '#ffffff', tilt = -8 } = style;
  const letters = [...word];
  const width = letters.reduce((sum, letter) => sum + wide(letter), 0) * size;
  let x = -width / 2;
  const placed = letters.map((letter, i) => {
    const step = wide(letter) * size;
    const grow = 0.92 + (i / Math.max(1, letters.length - 1)) * 0.2;
    const place = `translate(${(x + step / 2).toFixed(1)} ${(size * 0.35 + (i % 2 ? -0.06 : 0.05) * size).toFixed(1)}) rotate(${i % 2 ? 6 : -5}) scale(${grow.toFixed(2)})`;
    x += step;
    return (more: string) =>
      letter === '…'
        ? `<g transform="${place}" ${more}>${dots(size)}</g>`
        : `<text transform="${place}" text-anchor="middle" ${more}>${letter}</text>`;
  });
  const layer = (more: string) => placed.map(draw => draw(more)).join('');
  return `<g transform="rotate(${tilt}) skewX(-6)" font-family="ZCOOL KuaiLe" font-size="${size}" stroke-linejoin="round">
    ${layer(`fill="${halo}" stroke="${halo}" stroke-width="${size * 0.34}"`)}${layer(`fill="${rim}" stroke="${rim}" stroke-width="${size * 0.19}"`)}${layer(`fill="${fill}"`)}</g>`;
};

/** Teoric's writing, as long as his right hand has to rest. */
import { at, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

/** As wide as `width`, round 0, 0: every letter stands as it likes. */
export const leftHanded = (text: string, width: number, size = (width / text.length) * 0.95): Drawing => {
  const step = width / text.length;
  return [...text]
    .map((letter, i) =>
      at(
        step * (i + 0.5) - width / 2,
        20 + ((i * 23) % 31),
        words(letter, 0, 0, size, '#2a3566'),
        1,
        ((i * 17) % 27) - 13,
      ),
    )
    .join('');
};

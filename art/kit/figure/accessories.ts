/** What people wear on the head; drawn over the hair and turned with it. */
import type { Drawing } from '#art/picture';
import { ink } from './body';
import { drawn, flip, line, oval, shape } from './draw';

/** A round-cornered rectangle around a middle. */
const plate = (x: number, y: number, w: number, h: number, r: number): string =>
  `M ${x - w + r} ${y - h} L ${x + w - r} ${y - h} C ${x + w} ${y - h} ${x + w} ${y - h} ${x + w} ${y - h + r} L ${x + w} ${y + h - r} C ${x + w} ${y + h} ${x + w} ${y + h} ${x + w - r} ${y + h} L ${x - w + r} ${y + h} C ${x - w} ${y + h} ${x - w} ${y + h} ${x - w} ${y + h - r} L ${x - w} ${y - h + r} C ${x - w} ${y - h} ${x - w} ${y - h} ${x - w + r} ${y - h} Z`;

/**
 * Each entry returns markup in which later pieces cover earlier ones. Coordinates count from the
 * middle of the face, so pairs are drawn once on the right and flipped.
 */
export const accessories = {
  /** The key cap that the heroine wears as a hair clip. */
  keycap: () =>
    drawn(plate(-92, -58, 21, 21, 9), '#d9dfe8') +
    drawn(plate(-92, -62, 15, 14, 6), '#ffffff', 3) +
    line(
      'M -97 -55 L -97 -69 L -90 -69 C -85 -69 -85 -62 -90 -62 L -97 -62 M -91 -62 L -86 -55',
      '#e2603c',
      3.5,
    ),
  headset: () => {
    // Stroked twice, 27 wide in ink and then 18 in white, which leaves a rim of 4.5 on either
    // side.
    const band = 'M -126 6 C -150 -250 150 -250 126 6';
    const cup = drawn(oval(130, 26, 22, 44), '#27344a') + drawn(oval(139, 26, 15, 33), '#45c0f0', 4);
    return (
      line(band, ink, 27) +
      line(band, '#eef4f9', 18) +
      line('M -120 -60 C -112 -196 20 -212 60 -168', '#ffffff', 5) +
      line('M -128 62 C -126 116 -96 138 -58 134', ink, 11) +
      line('M -128 62 C -126 116 -96 138 -58 134', '#3b4a63', 5) +
      drawn(oval(-52, 133, 15, 9), '#27344a') +
      flip(cup) +
      cup
    );
  },
  /** The headset hung around the neck. */
  collar: () => {
    // The same double stroke as in `headset`, 25 under 16, again with a rim of 4.5.
    const band = 'M -96 214 C -110 128 110 128 96 214';
    const cup = drawn(oval(92, 262, 24, 42), '#27344a') + drawn(oval(96, 262, 15, 30), '#45c0f0', 4);
    return line(band, ink, 25) + line(band, '#eef4f9', 16) + flip(cup) + cup;
  },
  glasses: () => {
    const rim = plate(50, 34, 40, 27, 20);
    // One lens with its arm. It spans x from 10 to 90, so the flipped copy leaves a gap of 20,
    // which the bridge from -11 to 11 closes with a small overlap.
    const one =
      shape(rim, '#ffffff', 'opacity="0.16"') +
      line(rim, '#3c4b4c', 4.5) +
      line('M 90 24 L 108 18', '#3c4b4c', 4.5);
    return flip(one) + one + line('M -11 30 C -5 25 5 25 11 30', '#3c4b4c', 4.5);
  },
} satisfies Record<string, () => Drawing>;

/**
 * `satisfies` checks the entries but keeps their exact keys, so a new accessory joins this union
 * by itself; a plain Record annotation would widen it to string.
 */
export type Accessory = keyof typeof accessories;

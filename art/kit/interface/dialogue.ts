/** Where the story speaks: the dialogue box, name plates, the caption of place and time. */
import { colours } from '#art/kit/colours';
import { glow } from '#art/kit/light';
import { at } from '#art/kit/shapes';
import { type Picture, picture } from '#art/picture';
import { icon } from './icons';
import { blend, inset, spark, surface } from './parts';

/**
 * Draws the pictures of the dialogue scene as SVG text: the boxes people speak and think in, the
 * plates, the caption and the hints for touch. Each exported function hands a size and a drawing
 * callback to picture, and the callback joins strings from the shared helpers with paths of its
 * own. SVG paints in the order of the text, so shadows and glows come first in a string and
 * details last; changing that order hides things. Coordinates belong to each picture alone, so a
 * new size means new numbers inside.
 */
const { night, plum, violet, lamp, glow: light, amber, rose, paper, sand, ink, mauve } = colours;

/**
 * Both boxes share this size, so one can take the other's place. In the speech box the coloured
 * layer starts at 7,10 and ends exactly at 700,244, while the paper is 8 narrower and 9 lower,
 * which leaves the colour showing on the right and below.
 */
const WIDTH = 700;
const HEIGHT = 244;

/** Printed dots, as in a comic, that grow towards the corner. */
const dots = (x: number, y: number, colour: string): string => {
  const rows = Array.from({ length: 6 }, (_, row) =>
    Array.from({ length: 11 }, (_, column) => {
      // Zero or less towards the top left, so those dots are dropped. Row 0 starts at column 8
      // with a radius of 0.84, and the last dot, row 5 and column 10, has 9 * 0.42 = 3.78.
      const size = (row + column - 6) * 0.42;
      return size > 0.6
        ? `<circle cx="${x + column * 15 + (row % 2) * 7}" cy="${y + row * 13}" r="${size}"/>`
        : '';
    }).join(''),
  );
  return `<g fill="${colour}">${rows.join('')}</g>`;
};

/** People speak on paper. */
export const speechBox = (): Picture =>
  picture(
    WIDTH,
    HEIGHT,
    () =>
      surface({ x: 7, y: 10, width: WIDTH - 7, height: HEIGHT - 10, radius: 34, fill: [amber, rose] }) +
      surface({
        width: WIDTH - 8,
        height: HEIGHT - 9,
        radius: 34,
        fill: [paper, paper, '#fff0da'],
        edge: ink,
        edgeWidth: 5,
      }) +
      dots(515, 148, '#f6d9b4') +
      inset(WIDTH - 8, HEIGHT - 9, 12, 24, lamp, 'opacity=".75"') +
      spark(28, 28, 15, amber) +
      spark(WIDTH - 36, 28, 15, amber),
  );

/** Her thoughts and the narration: light letters on the night. */
export const narrationBox = (): Picture =>
  picture(
    WIDTH,
    HEIGHT,
    () =>
      surface({
        width: WIDTH,
        height: HEIGHT,
        radius: 34,
        fill: [
          [violet, 0.95],
          [plum, 0.95],
          [night, 0.95],
        ],
        edge: lamp,
      }) +
      inset(WIDTH, HEIGHT, 12, 24, lamp, 'opacity=".3"') +
      glow(WIDTH / 2, 8, 150, lamp, 0.22) +
      [
        [612, 44, 5],
        [640, 62, 9],
        [586, 66, 4],
      ]
        .map(([x = 0, y = 0, size = 0]) => spark(x, y, size))
        .join(''),
  );

/** For a name in dark letters. */
export const namePlate = (kind: 'story' | 'chat'): Picture =>
  picture(233, 66, () => {
    const fill = kind === 'story' ? [light, lamp] : ['#fff', '#d9ecf7'];
    // Half of the 4 wide stroke falls outside this path, so its points stay 3 units from the
    // edges; the tip at 230 is painted up to 232 of 233.
    const ribbon = 'M18 3H215L230 33L215 63H18L3 33Z';
    return (
      `<path d="M20 10H216L231 36L216 65H20L4 36Z" fill="${night}" opacity=".25"/>` +
      blend(
        fill,
        paint =>
          `<path d="${ribbon}" fill="${paint}" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/>`,
      ) +
      `<path d="M24 11H209M24 55H209" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".65"/>`
    );
  });

export const nextDisc = (): Picture =>
  picture(54, 54, () => `<circle cx="27" cy="27" r="23" fill="${ink}" stroke="${lamp}" stroke-width="4"/>`);

/**
 * Has the size of the disc, so the two can be laid over each other and the arrow moved alone. The
 * sign runs from -6 to 4, its middle at -1, so y 28 with scale 1.1 puts that middle at 26.9, close
 * to the disc's centre at 27.
 */
export const nextArrow = (): Picture => picture(54, 54, () => icon('next', 27, 28, light, 1.1));

/** Time and place; its right end fades into the picture. */
export const caption = (): Picture =>
  picture(
    760,
    132,
    () =>
      blend(
        [
          [night, 0.94],
          [plum, 0.92],
          [plum, 0.7],
          [plum, 0],
        ],
        paint => `<rect y="6" width="760" height="120" fill="${paint}"/>`,
        '',
      ) +
      blend(
        [lamp, [lamp, 0.8], [lamp, 0]],
        paint => `<path d="M0 4.500H760M0 127.500H760" stroke="${paint}" stroke-width="4"/>`,
        'gradientUnits="userSpaceOnUse" x1="0" x2="700"',
      ) +
      `<rect width="16" height="132" fill="${lamp}"/>`,
  );

/** A string of lamps over the caption: they light up from left to right. */
export const captionLamps = (): Picture =>
  picture(289, 70, () => {
    // The squared distance from 142 lifts the outer lamps: y is 32 in the middle, about 30 at 84
    // and 200, and about 24 at both ends. Change the wire's curve below together with this.
    const lamps = [26, 84, 142, 200, 258].map(x => {
      // The wire hangs deepest in its middle.
      const y = 32 - ((x - 142) / 41) ** 2;
      // Everything hangs from y, and the glow comes first so that it stays behind the shade and
      // the bulb.
      return (
        glow(x, y + 18, 30, lamp, 0.75) +
        `<path d="M${x} ${y - 8}V${y}" stroke="${mauve}" stroke-width="3"/>` +
        `<path d="M${x - 9} ${y + 4}Q${x} ${y - 8} ${x + 9} ${y + 4}Z" fill="${sand}"/><circle cx="${x}" cy="${y + 10}" r="8" fill="${light}"/>`
      );
    });
    return `<path d="M0 8Q145 36 289 8" fill="none" stroke="${mauve}" stroke-width="3"/>${lamps.join('')}`;
  });

/** A ring that says: here. */
export const touchRing = (size: number): Picture =>
  picture(size, size, () => {
    // Radii follow the size but stroke widths do not: at size 100 the rings have radii 39 and
    // 27.5. Below about 23 the outer stroke would reach past the picture.
    const middle = size / 2;
    return (
      glow(middle, middle, middle, lamp, 0.35) +
      `<circle cx="${middle}" cy="${middle}" r="${middle * 0.78}" fill="none" stroke="${paper}" stroke-width="5"/>` +
      `<circle cx="${middle}" cy="${middle}" r="${middle * 0.55}" fill="${lamp}" fill-opacity=".35" stroke="${lamp}" stroke-width="4"/>`
    );
  });

/** A fingertip from below; it touches at 0,0. */
const fingertip = (): string =>
  `<path d="M-15 60V6C-15 -10 15 -10 15 6V30C34 30 42 36 42 52L38 84H-14C-30 70 -40 56 -44 44C-40 36 -28 38 -15 50Z" fill="${paper}" stroke="${ink}" stroke-width="5" stroke-linejoin="round"/>` +
  `<path d="M-6 4Q0 -3 6 4" fill="none" stroke="${rose}" stroke-width="4" stroke-linecap="round" opacity=".7"/>`;

/**
 * The touching point lies at 48,12 of this picture, not in its centre, so whoever places it has to
 * subtract that offset. In the swipe hint the point is at 42,14.
 */
export const finger = (): Picture => picture(96, 100, () => at(48, 12, fingertip()));

export const swipeHint = (): Picture => picture(84, 108, () => at(42, 14, fingertip(), 0.95));

/**
 * Two signs follow each other, the lamp-coloured one in front. For left, the upward pair is turned
 * a quarter to the left around 35,35, which brings the leading sign from 35,24 to 24,35.
 */
export const swipeArrow = (direction: 'up' | 'left'): Picture =>
  direction === 'up'
    ? picture(84, 84, () => icon('up', 42, 32, lamp, 1.35) + icon('up', 42, 58, paper, 1.35))
    : picture(
        70,
        70,
        () =>
          `<g transform="rotate(-90 35 35)">${icon('up', 35, 24, lamp, 1.2)}${icon('up', 35, 46, paper, 1.2)}</g>`,
      );

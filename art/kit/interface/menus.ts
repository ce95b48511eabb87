/** The menus: pages, rows, tabs and covers, all on the night side of the paper. */
import { colours } from '#art/kit/colours';
import { glow } from '#art/kit/light';
import { type Picture, picture } from '#art/picture';
import { icon, type Sign } from './icons';
import { blend, inset, spark, surface, write } from './parts';

/**
 * Draws the pieces that menus are put together from, each as a picture of its own size. The
 * callbacks stack strings from surface, blend, inset, spark and icon, and later strings cover
 * earlier ones. Rows, side tabs, hearts and progress bars draw both of their states at one size,
 * so either state can replace or cover the other. Fills here have at least two stops, since blend
 * divides by their number less one; a flat fill therefore repeats its colour.
 */
const { night, plum, violet, mauve, lamp, glow: light, amber, rose, paper, sand } = colours;

/** One flat colour, for veils, masks and flashes. */
export const flat = (colour: string, width = 100, height = 100): Picture =>
  picture(width, height, () => `<rect width="${width}" height="${height}" fill="${colour}"/>`);

/** A rule that fades at both ends, with a light in its middle. */
export const rule = (width: number, height = 16): Picture =>
  picture(
    width,
    height,
    () =>
      blend(
        [[lamp, 0], lamp, [lamp, 0]],
        paint => `<rect y="${height / 2 - 1.5}" width="${width}" height="3" fill="${paint}"/>`,
        '',
      ) + spark(width / 2, height / 2, height / 2),
  );

/**
 * The circle touches all four edges, so a stroke added here would be cut off.
 */
export const dot = (size: number, colour: string): Picture =>
  picture(size, size, () => `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${colour}"/>`);

/** A line across the screen that says one thing. */
export const strip = (): Picture =>
  picture(
    750,
    94,
    () =>
      blend(
        [[paper, 0], paper, paper, paper, [paper, 0]],
        paint => `<rect width="750" height="94" fill="${paint}"/>`,
        '',
      ) +
      blend(
        [[amber, 0], amber, [amber, 0]],
        paint => `<path d="M0 2H750V6H0ZM0 88H750V92H0Z" fill="${paint}"/>`,
        '',
      ),
  );

/**
 * What row needs to draw one entry of a list; only the outer size is required.
 */
export interface Row {
  width: number;
  /**
   * Includes 6 units at the foot for the dark layer below. With a sign it has to be more than 30,
   * or no room is left for the window.
   */
  height: number;
  /** A picture window on the left. */
  sign?: Sign;
  /**
   * Open when left out. An empty row has a thinner fill and a mauve edge, and loses its shine and
   * the glow behind its sign.
   */
  look?: 'open' | 'empty';
}

/**
 * Draws a dark layer, the row over it, then the shine and the window if they are wanted. Inside,
 * sign means the field of Row and not the function of that name further down.
 */
export const row = ({ width, height, sign, look = 'open' }: Row): Picture =>
  picture(width, height, () => {
    const open = look === 'open';
    const high = height - 6;
    // Leaves 12 units above and below the square window. A row 102 high gives high 96 and window
    // 72, so the sign is drawn at scale 72 / 72 = 1.
    const window = high - 24;
    // The dark layer has the row's own size but starts 6 lower, so below an open row only a strip
    // of it shows. An empty row is half transparent and lets it through everywhere.
    return (
      surface({ y: 6, width, height: high, radius: 28, fill: [night, night] }) +
      surface({
        width,
        height: high,
        radius: 28,
        fill: open
          ? ['#7a4f92', violet]
          : [
              [violet, 0.55],
              [plum, 0.55],
            ],
        edge: open ? lamp : mauve,
      }) +
      (open
        ? `<path d="M34 11H${width - 34}" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".22"/>`
        : '') +
      (sign
        ? surface({
            x: 12,
            y: 12,
            width: window,
            height: window,
            radius: 20,
            fill: [night, '#2c2a5a'],
            edge: open ? light : mauve,
            edgeWidth: 3,
          }) +
          (open ? glow(12 + window / 2, high / 2, window / 2, amber, 0.55) : '') +
          icon(sign, 12 + window / 2, high / 2, open ? light : mauve, window / 72)
        : '')
    );
  });

/** Hangs in the settings like a paper lantern; its word is written from top to bottom. */
export const lantern = (): Picture =>
  picture(
    128,
    404,
    () =>
      `<path d="M64 0V30" stroke="${lamp}" stroke-width="5"/>` +
      glow(64, 200, 64, amber, 0.4) +
      surface({
        x: 6,
        y: 40,
        width: 116,
        height: 316,
        radius: 46,
        fill: ['#8a5aa0', violet, plum],
        edge: lamp,
      }) +
      `<path d="M18 98H110M18 318H110" stroke="${lamp}" stroke-width="3" opacity=".5"/>` +
      surface({ x: 30, y: 26, width: 68, height: 20, radius: 8, fill: [light, amber] }) +
      surface({ x: 30, y: 350, width: 68, height: 18, radius: 8, fill: [light, amber] }) +
      `<path d="M52 368V394M64 368V402M76 368V394" stroke="${lamp}" stroke-width="4" stroke-linecap="round"/>`,
  );

/**
 * Dividing by 52 leaves a little air around the square of 48: at size 60 the scale is about 1.15
 * and the square takes about 55, some 2 units short of each edge.
 */
export const sign = (name: Sign, size = 60, colour: string = light): Picture =>
  picture(size, size, () => icon(name, size / 2, size / 2, colour, size / 52));

/** The tall buttons at the side of a page; `chosen` lies over the plain one. */
export const sideTab = (chosen: boolean): Picture =>
  picture(
    96,
    204,
    () =>
      surface({
        width: 96,
        height: 204,
        radius: 30,
        fill: chosen ? [lamp, amber] : [violet, plum],
        edge: chosen ? paper : mauve,
      }) + inset(96, 204, 10, 22, chosen ? paper : lamp, 'opacity=".4"'),
  );

/** The tabs at the foot of a window. */
export const footTab = (): Picture =>
  picture(
    115,
    200,
    () =>
      surface({ width: 115, height: 200, radius: 30, fill: [violet, plum], edge: lamp }) +
      icon('lamp', 57, 44, light, 0.9) +
      `<path d="M22 76H93" stroke="${lamp}" stroke-width="3" stroke-linecap="round" opacity=".5"/>`,
  );

export const footTabChosen = (): Picture =>
  picture(115, 146, () => {
    // A path of its own, because surface rounds all corners alike: here the upper corners turn
    // within 11 units and the lower ones within 27. It keeps 3 units from the edges, which holds
    // the 4 wide stroke inside.
    const shape = 'M3 14Q3 3 14 3H101Q112 3 112 14V116Q112 143 85 143H30Q3 143 3 116Z';
    return blend(
      [amber, rose],
      paint => `<path d="${shape}" fill="${paint}" stroke="${light}" stroke-width="4"/>`,
    );
  });

/** The plate behind a window's title: a sign, then its name. */
export const titlePlate = (): Picture =>
  picture(
    280,
    130,
    () =>
      glow(70, 66, 64, amber, 0.5) +
      surface({ x: 8, y: 26, width: 264, height: 84, radius: 42, fill: [violet, plum], edge: lamp }) +
      `<circle cx="46" cy="68" r="34" fill="${night}" stroke="${lamp}" stroke-width="3"/>`,
  );

/** A picture that the story has not shown yet. */
export const locked = (width: number, height: number): Picture =>
  picture(
    width,
    height,
    () =>
      surface({ width, height, radius: 22, fill: ['#4b3168', night], edge: mauve }) +
      inset(width, height, 11, 14, mauve, 'opacity=".35" stroke-dasharray="2 9" stroke-linecap="round"') +
      spark(width * 0.24, height * 0.22, 7, mauve) +
      spark(width * 0.78, height * 0.3, 5, mauve) +
      icon('lock', width / 2, height * 0.46, mauve, 1.3),
  );

/** Around a thumbnail, with room for its name at the foot. */
export const photoFrame = (width: number, height: number): Picture =>
  picture(
    width,
    height,
    () =>
      surface({ y: 4, width, height: height - 4, radius: 20, fill: [night, night] }) +
      surface({ width, height: height - 5, radius: 20, fill: [paper, sand], edge: lamp }),
  );

/**
 * The outline is drawn first and the fill over it, so of its 10 units only the outer 5 show and
 * the digits keep their full weight.
 */
export const numeral = (number: number): Picture =>
  picture(72, 84, () =>
    write(String(number), 36, 42, { size: 76, fill: light, outline: plum, outlineWidth: 10 }),
  );

/**
 * Two hearts lie on one centre and the smaller upper one leaves a rim: white around the colour
 * when full, mauve around night when empty. The colour given has no effect on an empty heart.
 */
export const heart = (width: number, full: boolean, colour: string = rose): Picture =>
  picture(width, width, () => {
    const middle = width / 2;
    // A width of 50 gives scale 1, which leaves one unit on each side of the sign's square of 48.
    const scale = width / 50;
    return full
      ? icon('heart', middle, middle + 1, '#fff', scale) +
          icon('heart', middle, middle + 1, colour, scale * 0.84) +
          `<path d="M${middle - 10 * scale} ${middle - 8 * scale}q-5 ${3 * scale} -3 ${8 * scale}" fill="none" stroke="#fff" stroke-width="${3.4 * scale}" stroke-linecap="round" opacity=".8"/>`
      : icon('heart', middle, middle + 1, mauve, scale) +
          icon('heart', middle, middle + 1, night, scale * 0.8);
  });

/**
 * Both states fill the same frame of 618 by 30. The full bar is only 20 high and starts at 5, so
 * laid over the empty one it leaves 5 units of it above and below.
 */
export const progressBar = (full: boolean): Picture =>
  picture(618, 30, () =>
    full
      ? surface({ x: 0, y: 5, width: 618, height: 20, radius: 10, fill: [light, lamp, amber] })
      : surface({
          width: 618,
          height: 30,
          radius: 15,
          fill: [
            [night, 0.85],
            [plum, 0.85],
          ],
          edge: lamp,
          edgeWidth: 3,
        }),
  );

/** The affection card: in the colour of the lead whom it is about. */
export const affectionCard = (colour: string): Picture =>
  picture(
    270,
    80,
    () =>
      `${blend(
        [colour, colour, [colour, 0.9]],
        paint =>
          `<path d="M0 4H236Q268 4 268 40Q268 76 236 76H0Z" fill="${paint}" stroke="#fff" stroke-width="4"/>`,
        '',
      )}<path d="M8 14H232" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".35"/>`,
  );

/**
 * Radius 29 plus half the stroke reaches 31.5 of the 33 available, so the ring is not cut.
 */
export const affectionRing = (colour: string): Picture =>
  picture(66, 66, () => `<circle cx="33" cy="33" r="29" fill="#fff" stroke="${colour}" stroke-width="5"/>`);

/**
 * The points stay 2 units inside the picture, enough for the half of the white stroke that falls
 * outside them.
 */
export const upArrow = (): Picture =>
  picture(
    26,
    24,
    () =>
      `<path d="M13 2L24 13H17V22H9V13H2Z" fill="${light}" stroke="#fff" stroke-width="2" stroke-linejoin="round"/>`,
  );

/** What the loading bar says before its dots. */
export const loadingWords = (words: string): Picture =>
  picture(250, 44, () =>
    write(words, 248, 22, { size: 36, fill: light, align: 'end', outline: night, outlineWidth: 7 }),
  );

/** Where the reader types. */
export const inputField = (width: number, height: number): Picture =>
  picture(width, height, () =>
    surface({
      x: 6,
      y: 10,
      width: width - 12,
      height: height - 20,
      radius: 26,
      fill: ['#fff', '#fff8ea'],
      edge: mauve,
    }),
  );

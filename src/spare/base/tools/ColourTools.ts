/** Greys, darkens and tints what is on screen. */
import { type ColourMatrix, type Control, colourFilter, glowFilter } from '#engine';

/**
 * The three weights add up to 1, so white stays white. The same row serves red, green and blue,
 * which makes the three equal and the result grey.
 */
const GREY = [0.3086, 0.6094, 0.082, 0, 0] as const;
const ALPHA = [0, 0, 0, 1, 0] as const;
/**
 * Rows of equal weights see only the sum of a pixel's channels, so its own hue is lost. The tint
 * comes from the one row that uses MORE: red, green and blue then stand as 0.3 to 0.2 to 0.2.
 */
const LESS = [0.2, 0.2, 0.2, 0.2, 0.2] as const;
const MORE = [0.3, 0.3, 0.3, 0.3, 0.3] as const;

export class ColourTools {
  static readonly grayscaleMat: ColourMatrix = [GREY, GREY, GREY, ALPHA];
  static readonly DARK: ColourMatrix = [[0.7, 0, 0, 0, 0], [0, 0.7, 0, 0, 0], [0, 0, 0.7, 0, 0], ALPHA];
  static readonly redMat: ColourMatrix = [MORE, LESS, LESS, ALPHA];
  static readonly blueMat: ColourMatrix = [LESS, LESS, MORE, ALPHA];

  static addGray(target: Control): void {
    // Assigning a new list drops whatever look the control had, so the looks of this class replace
    // each other and never add up.
    target.filters = [colourFilter(ColourTools.grayscaleMat)];
  }

  static addDark(target: Control, isDark = true): void {
    // Passing false empties the whole list, including a grey or a rim that another method has set.
    target.filters = isDark ? [colourFilter(ColourTools.DARK)] : [];
  }

  /** 0 is red, everything else blue. */
  static addDarkColor(target: Control, iIndex: number): void {
    target.filters = [colourFilter(iIndex === 0 ? ColourTools.redMat : ColourTools.blueMat)];
  }

  static removeDarkClor(target: Control): void {
    target.filters = [];
  }

  /** A dark rim. */
  static addDarkGrowFilterr(target: Control, isTrue = true): void {
    target.filters = isTrue ? [glowFilter([0, 0, 0], 2)] : [];
  }

  /** A closed button is pale and takes no taps. */
  static btnOpen(btn: Control, open: boolean): void {
    btn.alpha = open ? 1 : 0.5;
    btn.mouseEnabled = open;
  }
}

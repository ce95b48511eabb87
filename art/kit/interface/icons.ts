/** The signs on buttons, drawn around 0,0 in a square of 48. */
import type { Drawing } from '#art/picture';

/**
 * Keeps every sign as a ready piece of SVG and places one wherever a picture asks for it. Strokes
 * and fills take currentColor, so the single colour that icon sets on its group reaches both; only
 * the lamp's bulb and rays keep a colour of their own. The strings are built once, when the module
 * loads, and icon merely wraps them.
 */
const line = (d: string, width = 5): string =>
  `<path d="${d}" fill="none" stroke="currentColor" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const solid = (d: string): string => `<path d="${d}" fill="currentColor"/>`;

/**
 * Draw new signs around 0,0, because icon scales from that point and an off-centre sign drifts
 * further as it grows.
 */
const signs = {
  back: line('M-17 1L0 -15L17 1M-12 -2V15H12V-2') + solid('M-4 15V5H4V15Z'),
  menu: line('M-15 -11H15M-15 0H15M-15 11H3') + solid('M11 11m-4 0a4 4 0 1 0 8 0a4 4 0 1 0 -8 0'),
  save: line('M-11 -16H11V16L0 7L-11 16Z') + solid('M0 1C-9 -5 -6 -11 0 -7C6 -11 9 -5 0 1Z'),
  recap: line('M-17 -13H17V9H-3L-11 17V9H-17Z') + line('M-8 -5H8M-8 2H3', 4),
  close: line('M-12 -12L12 12M12 -12L-12 12', 6),
  play: solid('M-9 -14Q-9 -17 -6 -15.500L14 -2Q16.500 0 14 2L-6 15.500Q-9 17 -9 14Z'),
  fast: solid(
    'M-17 -12Q-17 -15 -14 -13L1 -1.500V-12Q1 -15 4 -13L19 -2Q21 0 19 2L4 13Q1 15 1 12V1.500L-14 13Q-17 15 -17 12Z',
  ),
  next: line('M-9 -6L0 4L9 -6', 6),
  right: line('M-6 -12L7 0L-6 12', 7),
  up: line('M-14 8L0 -7L14 8', 8),
  heart: solid('M0 17C-28 -1 -18 -21 -7 -18C-3 -17 0 -13 0 -10C0 -13 3 -17 7 -18C18 -21 28 -1 0 17Z'),
  lock:
    line('M-8 -3V-9A8 8 0 0 1 8 -9V-3') +
    solid('M-13 -3H13Q15 -3 15 -1V13Q15 16 12 16H-12Q-15 16 -15 13V-1Q-15 -3 -13 -3Z'),
  notes:
    line('M-13 -17H9Q13 -17 13 -13V13Q13 17 9 17H-13Z') + line('M-5 -7H6M-5 1H6', 4) + line('M-13 -17V17', 6),
  chapters: line(
    'M0 -11C-6 -17 -14 -16 -18 -14V13C-13 11 -6 10 0 15C6 10 13 11 18 13V-14C14 -16 6 -17 0 -11ZM0 -11V15',
  ),
  phone:
    line('M-9 -18H9Q12 -18 12 -15V15Q12 18 9 18H-9Q-12 18 -12 15V-15Q-12 -18 -9 -18Z') + line('M-3 11H3', 4),
  tick: line('M-11 0L-3 9L12 -9', 7),
  share: line('M0 7V-16M-8 -9L0 -17L8 -9M-14 0V15H14V0'),
  /** The lamp that somebody leaves on. */
  lamp:
    line('M0 -21V-12', 4) +
    solid('M0 -14C10 -14 17 -6 18 4H-18C-17 -6 -10 -14 0 -14Z') +
    '<path d="M-7 7A7 7 0 0 0 7 7Z" fill="#ffc869"/>' +
    '<path d="M-13 13L-17 18M0 17V22M13 13L17 18" stroke="#ffc869" stroke-width="4" stroke-linecap="round"/>',
} as const;

/**
 * Taken from the table's keys, so a new sign is allowed at once and a misspelt one fails the type
 * check.
 */
export type Sign = keyof typeof signs;

/**
 * The scale works inside the move, so x and y stay in the picture's units. Strokes scale too:
 * width 5 becomes 6 at scale 1.2.
 */
export const icon = (sign: Sign, x: number, y: number, colour: string, scale = 1): Drawing =>
  `<g transform="translate(${x} ${y}) scale(${scale})" color="${colour}">${signs[sign]}</g>`;

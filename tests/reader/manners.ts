/** How readers differ: in their patience, and in what they hold in their hands. */

/** How a reader turns the pages. */
export interface Manner {
  name: string;
  /** Milliseconds between two touches. */
  pause: number;
  /** How often a swipe goes back. */
  back: number;
  /** Swipes go askew or to the side, are hardly any, or take their time. */
  isClumsy?: true;
  auto?: 'point1' | 'btnQuick';
}

export const MANNERS: Manner[] = [
  { name: 'slow', pause: 2500, back: 0.02 },
  { name: 'impatient', pause: 120, back: 0 },
  { name: 'back and forth', pause: 300, back: 0.35 },
  { name: 'clumsy', pause: 200, back: 0.2, isClumsy: true },
  { name: 'auto', pause: 1500, back: 0, auto: 'point1' },
  { name: 'quick auto', pause: 800, back: 0, auto: 'btnQuick' },
];

/** Long and short phones, and tablets. */
export const SCREENS = [
  { width: 375, height: 812 },
  { width: 390, height: 664 },
  { width: 360, height: 800 },
  { width: 768, height: 1024 },
  { width: 430, height: 932 },
  { width: 320, height: 568 },
];

/** How a full comic page describes itself. */
import { HallConfig } from '#game/hall/HallConfig';

/** How the comic moves: a strip follows the finger, or a page stands still. */
export const { slideLayerType: slide, staticLayerType: still } = HallConfig;

export interface Page<View> {
  /** Where it lies: below the strips of this layer, or above them. */
  layer: number;
  overStrips?: true;
  /** The step at which it waits for the reader. */
  at: number;
  /** The last one that it plays, if there are several. */
  until?: number;
  /** Shows the way: swipe up. */
  hasGuide?: true;
  /** They cross the sky again and again. */
  clouds?: readonly Cloud<View>[];
  /** Animations that go on as long as the page is there. */
  loops?: readonly (keyof View)[];
  /** Speech bubbles that grow when the page opens. */
  pops?: readonly { part: keyof View; voice?: string }[];
  strip?: PageStrip;
  /** A picture that follows the finger; only when it has been pulled to its top does the page go on. */
  drag?: Drag<View>;
  second?: SecondLook;
  /** Tested before the rules that the strip brings with it. */
  rules?: readonly SwipeRule[];
  music?: string;
  ambience?: string;
  /** How much of the difference between screen and design moves the picture down, in halves: 2 unless stated. */
  shift?: 0 | 1 | 2;
  /** Pictures that reach to the foot of the longest screen. */
  fills?: readonly (keyof View)[];
  /** On a page that does not move with the screen: what keeps to its middle, and what to its foot. */
  middle?: readonly (keyof View)[];
  foot?: readonly (keyof View)[];
  /** Gives taps and swipes back only when its transition ends. */
  isQuiet?: true;
}

interface Cloud<View> {
  part: keyof View;
  from: number;
  to: number;
  ms: number;
}

/** The strip that scrolls over a page. */
export interface PageStrip {
  /** The first strip above this level that has panels. */
  opens: number;
  /** The strip waits below the screen for a swipe of its own; the one that opened it does not glide on. */
  waits?: true;
  /** The row that closes it, and where the reader goes from there. */
  end: number;
  leadsTo: number;
  /** How many swipes that takes at the strip's end; two unless stated. */
  swipes?: 1 | 2;
  /** The first of them stops a strip that still coasts. */
  freezes?: true;
  /** At its end the strip no longer scrolls back. */
  isOneWay?: true;
  /** It still does so from the row after it, until a tap has opened the next scene. */
  isReturning?: true;
}

interface Drag<View> {
  part: keyof View;
  /** Where it ends, and where it lies before anybody has touched it. */
  top: number;
  rest: number;
  /** However little the finger moves, it moves this far: 40 pixels unless stated. */
  least?: number;
}

/** In place of a strip: a swipe changes the picture, and from there the page turns. */
export interface SecondLook {
  at: number;
  shows?: () => void;
  hides?: () => void;
  leadsTo: number;
}

/** What the end of a swipe does at a step. The first rule that fits acts. */
export interface SwipeRule {
  up?: number;
  down?: number;
  /** Only while the strip scrolls, or only while it stands still. */
  mode?: string;
  if?: () => boolean;
  /** The first swipe is only a warning. A swipe down takes it back. */
  twice?: boolean;
  freezes?: true;
  /** To this step, or to the row after or before. */
  set?: number;
  by?: 1 | -1;
  to?: string;
  run?: () => void;
  opens?: number;
  waits?: true;
}

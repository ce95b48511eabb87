/** How a full comic page describes itself. */

import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { HallConfig } from '../comic/HallConfig';
import type { Follow } from './follow';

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
  /** Where its hand stands, if the middle has to stay free. */
  guideX?: number;
  /** Parts that cross the sky again and again. */
  clouds?: readonly Cloud<View>[];
  /** Animations that go on as long as the page is there. */
  loops?: readonly (keyof View)[];
  /** A picture that the finger pulls up before anything else comes. */
  drag?: Drag<View>;
  /** What plays by itself when the page opens. */
  begins?: readonly PageAct<View>[];
  /**
   * What each swipe up plays before the page turns; a swipe down takes the last one back. Each also moves on by one
   * of the page's own rows, as long as there are any, so that it is still there when the story is taken up. The first
   * one doesn't wait for ever: with `after` it comes by itself.
   */
  swipes?: readonly PageAct<View>[];
  strip?: PageStrip;
  /** Where the reader goes from a page without a strip. */
  leadsTo?: number;
  /** Parts that a panel takes along when it scrolls by. */
  follows?: readonly (Follow<keyof View> & { panel: number })[];
  /** Rules of the page's own; they come before those that follow from the rest of its description. */
  rules?: readonly SwipeRule[];
  music?: string;
  /** Without it the page is silent, whatever was heard before. */
  ambience?: string;
  /** Moves the picture down on tall screens: by 0, half (1) or all (2, the default) of the extra height. */
  shift?: 0 | 1 | 2;
  /** Pictures that reach to the foot of the longest screen. */
  fills?: readonly (keyof View)[];
  /** On a page that neither moves nor grows with the screen: what keeps to its middle, and what to its foot. */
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

/** Something that happens on a page. */
export interface PageAct<View> {
  /** A speech bubble grows. */
  pops?: keyof View;
  /** An animation. Its first frame is how the page waits for it. */
  plays?: keyof View;
  voice?: string;
  sound?: string;
  /** So many ms after the page has opened. */
  after?: number;
}

/** The strip that scrolls over a page: the panels that follow the page's own rows. */
export interface PageStrip {
  /** The row that closes it, and where the reader goes from there. */
  end: number;
  leadsTo: number;
  /** One swipe at the strip's end takes the reader there. Otherwise the first is only a warning. */
  isQuick?: true;
  /** The strip waits below the screen for a swipe of its own; the one that opened it does not glide on. */
  waits?: true;
  /** The first swipe at its end stops a strip that still coasts. */
  freezes?: true;
  /** At its end the strip no longer scrolls back. */
  isOneWay?: true;
}

interface Drag<View> {
  part: keyof View;
  /** Where it ends, and where it lies before anybody has touched it. */
  top: number;
  rest: number;
  /** However little the finger moves, it moves this far: 40 pixels unless stated. */
  least?: number;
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
  /** The second one counts only when this is so. */
  ready?: () => boolean;
  freezes?: true;
  /** Moves the position to this step, or by one row. */
  set?: number;
  by?: 1 | -1;
  to?: string;
  run?: () => void;
  /** Opens the strip that begins at this row or at the next one. */
  opens?: true;
  waits?: true;
}

/** Opens the strip that begins at this row, or at the next one. */
export function openStrip(): void {
  HallConfig.slide();
  EventCenter.instance.event(EventCenter.UPDATANEXTLV, 0);
}

/** The page turns without a swipe: at a tap, or when the time is up. */
export function turnTo(step: number): void {
  UserData.setStep(step);
  EventCenter.instance.event(EventCenter.PLAY_MOUSEUP, 'UP');
}

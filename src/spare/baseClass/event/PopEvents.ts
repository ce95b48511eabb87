/** By these a comic page tells a panel of its strip what the pop there does. The comics of this game do without. */
import { event } from '#game/baseClass/event/EventName';

export class PopEvents {
  /** How a swipe over the page ended. */
  static readonly CHANGE_POP = event<'UP'>('CHANGE_POP');
  /** Whether the pop shows. It has the name of the closing page, so every switch of a pop saves as well. */
  static readonly CLOSE_CURRPOP = event<boolean>('CLOSE_WEB');
}

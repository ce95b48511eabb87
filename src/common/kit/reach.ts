/** Keeps what has to be touched within the screen, however short that is. */
import { type Control, timer } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';

/** How much of a control must be on screen to be tapped, in px. */
const THUMB = 80;

/**
 * Moves the picture up as far as its touchable parts need, also those that appear later. Returns a function that
 * stops this and leaves the picture where it is.
 */
export function keepInReach(picture: Control, touches: () => readonly Control[]): () => void {
  const lowest = (one: Control): number => {
    const { width, height } = one;
    return one.localToGlobal({ x: width / 2, y: height / 2 }).y + Math.min(height / 2, THUMB);
  };
  const rise = (): void => {
    picture.y -= Math.max(0, ...touches().map(one => lowest(one) - LayerManager.FitScreenLong));
  };
  timer.loop(1, picture, rise);
  return () => timer.clear(picture, rise);
}

/** Everything in it that takes taps now. */
export function touchable(control: Control, found: Control[] = []): Control[] {
  if (!control.visible || control.mouseEnabled === false) return found;
  if (control.takesTaps) found.push(control);
  for (const child of control.children) touchable(child, found);
  return found;
}

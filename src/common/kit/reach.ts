/** What has to be touched lies on every screen, however short it is. */
import { type Control, timer } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';

/** As much of it as a thumb needs. */
const THUMB = 80;

/**
 * The picture rises until what is to be touched can be seen, also what comes into it later. Returns what ends it;
 * the picture stays where it is.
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
export function touchable(control: Control): Control[] {
  if (!control.visible || control.mouseEnabled === false) return [];
  const inside = control.children.flatMap(touchable);
  return control.takesTaps ? [control, ...inside] : inside;
}

/** For what plays by itself: moves of the camera, and a shot list in place of callbacks within callbacks. */
import { type Control, type Easing, timer, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';

/** Each shot at its time, in milliseconds from now. They end with their owner. */
export function shoot(owner: object, shots: Record<number, () => void>): void {
  for (const [ms, shot] of Object.entries(shots)) timer.once(Number(ms), owner, shot);
}

/** Where a picture stands when it has come so much closer, about the middle of the screen. */
export function closeUp(picture: Control, scale: number): Pick<Control, 'x' | 'y' | 'scaleX' | 'scaleY'> {
  const growth = scale / picture.scaleX;
  const away = (middle: number, at: number): number => middle - (middle - at) * growth;
  const x = away(LayerManager.FitScreenShort / 2, picture.x);
  const y = away(LayerManager.FitScreenLong / 2, picture.y);
  return { x, y, scaleX: scale, scaleY: scale };
}

/** The picture grows towards the reader. */
export function approach(
  picture: Control,
  scale: number,
  ms: number,
  more: { ended?: () => void; owner?: object; ease?: Easing } = {},
): void {
  tween.to(picture, closeUp(picture, scale), ms, more);
}

/** Into a picture until all is dark, and out of the dark somewhere else. */
export function dive(maskbg: Control, picture: Control, scale: number, arrive: () => void): void {
  const open = (): void => {
    arrive();
    tween.to(maskbg, { alpha: 0 }, 500);
  };
  approach(picture, scale, 1000);
  tween.to(maskbg, { alpha: 1 }, 1000, { ended: open });
}

/** A cloud crosses the sky in its own time, and comes again. */
export function drift(cloud: Control, way: { from: number; to: number; ms: number }): void {
  const again = (): void => {
    cloud.x = way.from;
    drift(cloud, way);
  };
  tween.to(cloud, { x: way.to }, way.ms, { ended: again });
}

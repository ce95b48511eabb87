/** Lays the stage upright or on its side. It is upright from the start, so only a shell that has turned it needs this. */
import { stage, turnScreen } from '#engine';
import { LayerManager } from './LayerManager';

/** An older design, which screens of the usual shape still get. */
const OLD = { short: 640, long: 1136 };

interface Turned {
  /** What the native shell is asked for, one after the other. */
  orientations: readonly number[];
  /** Uses the screen's size even if the screen has the usual shape. */
  fitsAlways?: true;
}

export function turnStage(mode: 'vertical' | 'horizontal', { orientations, fitsAlways }: Turned): void {
  const { isLongScreen, FitScreenShort, FitScreenLong, mainUI } = LayerManager;
  LayerManager.screenMode = mode;
  for (const orientation of orientations) turnScreen(orientation);
  const { short, long } = isLongScreen || fitsAlways ? { short: FitScreenShort, long: FitScreenLong } : OLD;
  const shift = (FitScreenLong - OLD.long) / 2;
  const isUpright = mode === 'vertical';
  Object.assign(stage, isUpright ? { width: short, height: long } : { width: long, height: short });
  Object.assign(mainUI, isUpright ? { x: 0, y: shift } : { x: shift, y: 0 });
}

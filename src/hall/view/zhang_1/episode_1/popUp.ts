/** What pops up on Lira's screens: a sheet over the darkened scene, with everything on it in reach. */
import { type Control, image, type Part, parts, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { black, centred } from '#game/common/kit/parts';
import { playSound } from '../chapter1';

/** Above and below the sheet, where the screen is too short for it. */
const MARGIN = 24;

/** The veil, and the sheet with its way out. */
export const sheet = <Inside extends Part[]>(skin: string, height: number, ...inside: Inside) =>
  parts(
    image('veil', { ...black, alpha: 0, mouseEnabled: true }),
    image(
      'sheet',
      { x: 376, y: 824, width: 752, height, ...centred, scale: 0, skin },
      image('btn_closeWeb', { x: 649, y: 15, width: 100, height: 100 }),
      ...inside,
    ),
  );

export function popUp(page: Control & { veil: Control; sheet: Control }): void {
  const { FitScreenLong, bOffset } = LayerManager;
  const scale = Math.min(1, (FitScreenLong - 2 * MARGIN) / page.sheet.height);
  page.visible = true;
  // It lies in the middle with the scene's picture, but darkens the whole screen.
  Object.assign(page.veil, { y: -bOffset, height: FitScreenLong });
  playSound(25);
  tween.to(page.veil, { alpha: 0.5 }, 500);
  tween.to(page.sheet, { scaleX: scale, scaleY: scale }, 500);
}

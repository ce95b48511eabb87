/** Puts what was designed for a long phone onto every screen. */

import type { Control } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { DESIGN } from '#game/tool/design';

const MARGIN = 12;

/**
 * Keeps a page in the middle. Where it would touch an edge it moves, and where the screen is too short for it, it
 * gets smaller as a whole, so that every button stays in reach. `top` and `bottom` say where the page's content
 * begins and ends in the design.
 */
export function fitPage(page: Control, top: number, bottom: number): void {
  const { FitScreenLong } = LayerManager;
  const scale = Math.min(1, (FitScreenLong - 2 * MARGIN) / (bottom - top));
  const middle = (FitScreenLong - DESIGN.height * scale) / 2;
  const highest = MARGIN - top * scale;
  const lowest = FitScreenLong - MARGIN - bottom * scale;
  page.scale = scale;
  page.x = page.x * scale + (DESIGN.width * (1 - scale)) / 2;
  page.y = page.y * scale + Math.max(highest, Math.min(middle, lowest));
}

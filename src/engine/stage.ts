/** The stage: the root of everything on screen. */
import { Box } from './control';
import { type Platform, platform, usePlatform } from './platform';
import { pointer } from './pointer';

export const stage = new Box();
stage.name = 'stage';
stage.mouseEnabled = true;
stage.isOnStage = true;

/** Before anything else: gives the engine its page, or its headless stand-in. */
export function startEngine(given: Platform): void {
  usePlatform(given);
}

export function openStage(width: number, height: number): void {
  stage.width = width;
  stage.height = height;
  pointer.watch(stage);
  platform().openStage(stage.node, width, height);
}

/*
 * Runs init on screens of different shapes, each with a newly started engine, and reads the height
 * and the offsets back from the static fields of LayerManager, which every run overwrites.
 */
import { expect, test } from 'vitest';
import { startEngine } from '#engine';
import { World } from '../../tests/headless/world';
import { LayerManager } from './LayerManager';
import { ScreenAdapta } from './ScreenAdapta';

/**
 * By shape alone the last row would get 1180 / 820 = 1.44, so 1080 high; this user agent keeps it
 * at 1624.
 */
const PAD = 'Mozilla/5.0 (iPad; CPU OS 13_0 like Mac OS X)';

test.each([
  // width, height, user agent, design height, half the difference from 1624, whether it was fitted
  [1080, 2340, '', 1624, 0, false],
  [2340, 1080, '', 1624, 0, false],
  [1080, 1920, '', 1335, -144.5, true],
  [1170, 2532, '', 1620, -2, true],
  [1080, 2280, '', 1583, -20.5, true],
  // 2.22 × 750 lies a hair above 1665.
  [1080, 2400, '', 1666, 21, true],
  [1080, 2376, '', 1651, 13.5, true],
  [1080, 1080, '', 750, -437, true],
  [820, 1180, PAD, 1624, 0, false],
])('%i × %i %s is laid out %i high', (width, height, userAgent, long, half, isLong) => {
  startEngine(new World({ screen: { width, height }, userAgent }).platform(() => {}));
  ScreenAdapta.init();
  const { FitScreenLong, isLongScreen, lOffset, tOffset, rOffset, bOffset } = LayerManager;
  expect({ FitScreenLong, isLongScreen }).toEqual({ FitScreenLong: long, isLongScreen: isLong });
  // toEqual tells -0 from 0, and -half would give -0 in the rows without a difference.
  expect([lOffset, tOffset, rOffset, bOffset]).toEqual([0 - half, 0 - half, half, half]);
});

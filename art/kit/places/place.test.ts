/*
 * Draws each named place in three crops, one for each hour, and checks that the markup holds no
 * broken values and comes out identical when drawn again.
 */
import { expect, test } from 'vitest';
import { startIds } from '#art/picture';
import { type PlaceName, place, placeNames } from './place';

test.each(placeNames)('%s can be cut to any panel at any hour', (name: PlaceName) => {
  const panels = [
    { width: 2707, height: 1624, time: 'day' },
    { width: 630, height: 300, time: 'dusk', at: [0, 0], zoom: 4 },
    { width: 750, height: 1624, time: 'night', at: [2707, 1624] },
  ] as const;
  // Ids restart before both drawings, or the second could differ by its ids alone.
  for (const panel of panels) {
    startIds();
    const drawing = place(name, panel);
    expect(drawing).not.toMatch(/NaN|Infinity|undefined/);
    startIds();
    expect(place(name, panel) === drawing, 'the pack keeps pictures by their content').toBe(true);
  }
});

import { expect, test } from 'vitest';
import { uprightSize } from './size';

test.each([
  // window, monitor, whether it is touched, layout
  ['a phone', [390, 664], [390, 844], true, [390, 664]],
  ['a phone on its side', [844, 340], [844, 390], true, [390, 794]],
  ['one whose monitor never turns', [844, 340], [390, 844], true, [390, 794]],
  ['a window on a desk', [1400, 800], [1920, 1080], false, [1400, 800]],
  ['a nearly square window', [1000, 900], [1920, 1080], false, [600, 900]],
  ['an unfolded phone', [720, 780], [720, 840], true, [520, 780]],
] as const)('%s: %j', (_, [innerWidth, innerHeight], [width, height], isTouched, [laidWide, laidHigh]) => {
  expect(uprightSize({ innerWidth, innerHeight }, { width, height }, isTouched)).toEqual({
    width: laidWide,
    height: laidHigh,
  });
});

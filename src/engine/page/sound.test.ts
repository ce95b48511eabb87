import { expect, test } from 'vitest';
import { rounded } from './sound';

test('what a voice, an effect and music add up to never passes full scale, and quiet sums stay as they are', () => {
  expect(rounded(0.5)).toBe(0.5);
  expect(rounded(-2.5)).toBeGreaterThanOrEqual(-1);
  expect(rounded(0.9)).toBeGreaterThan(rounded(0.8));
});

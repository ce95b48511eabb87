import { expect, test } from 'vitest';
import { agentOf } from './agent';

const MAC = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15';

test.each([
  [MAC, 5, true],
  [MAC, 0, false],
  ['Mozilla/5.0 (Linux; Android 14)', 5, false],
])('%s with %i fingers is an iPad: %s', (userAgent, maxTouchPoints, isPad) => {
  expect(agentOf({ userAgent, maxTouchPoints }).includes('iPad')).toBe(isPad);
});

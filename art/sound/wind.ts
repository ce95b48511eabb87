/** Somebody stands outside in the wind, and it takes a while until he speaks. */
import { drawEffect, type Effect } from './kit/effect';
import { mix, type Pcm, RATE, seconds } from './kit/pcm';

const SIGN = '（风声）';
const UNTIL_HE_SPEAKS = 9;

const wind = (last: number): Effect => ({
  parts: [
    { source: 'noise', band: [260, 520, 300, 680, 340, 460], q: 0.7, last, volume: [0, 1, 0.5, 1, 0.4, 0.2] },
    { source: 'rumble', low: 220, last, gain: 0.6, pulse: [0.3, 0.5] },
  ],
  level: -4,
});

/** How much longer a line gets that is written with the sign for it. */
export const windBefore = (line: string): number => (line.startsWith(SIGN) ? UNTIL_HE_SPEAKS : 0);

export function inTheWind(speech: Pcm, line: string): Pcm {
  const before = windBefore(line);
  if (before === 0) return speech;
  const sound = drawEffect(line, wind(before + seconds(speech)));
  for (const channel of sound) mix(channel, speech[0], before * RATE);
  return sound;
}

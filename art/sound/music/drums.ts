/** Drums: brushes and skins, soft enough to read to. */
import { drawWave, type Wave } from '../kit/wave';
import type { Instrument } from './instruments';

/** Every stroke is drawn anew, as nobody hits twice alike. */
const drum = (...layers: (Wave & { gain: number })[]): Instrument => ({
  release: 1,
  draw(_, __, strength, random) {
    const sounds = layers.map(layer => drawWave(layer, random));
    const out = new Float32Array(Math.max(...sounds.map(sound => sound.length)));
    sounds.forEach((sound, n) => {
      for (let i = 0; i < sound.length; i++) out[i] += sound[i] * layers[n].gain * (0.6 + 0.4 * strength);
    });
    return out;
  },
});

export const drums = {
  kick: drum(
    { source: 'sine', hz: [125, 58, 50], last: 0.26, fall: 0.3, gain: 0.9 },
    { source: 'noise', low: 900, last: 0.02, fall: 0.02, gain: 0.2 },
  ),
  /** A brush laid on the skin. */
  tap: drum(
    { source: 'noise', band: 2400, q: 0.6, last: 0.16, volume: [0.4, 1, 0.5, 0.2, 0], gain: 0.42 },
    { source: 'triangle', hz: [210, 180], last: 0.09, fall: 0.09, gain: 0.16 },
  ),
  /** A brush drawn over it. */
  swirl: drum({
    source: 'noise',
    band: [1900, 3400, 2200],
    q: 0.8,
    last: 0.42,
    volume: [0, 0.6, 1, 0.4, 0],
    gain: 0.16,
  }),
  shaker: drum({ source: 'noise', high: 5200, low: 9500, last: 0.07, volume: [0, 1, 0.3, 0], gain: 0.22 }),
  hat: drum({ source: 'noise', high: 7000, last: 0.05, fall: 0.05, gain: 0.2 }),
  rim: drum(
    { source: 'triangle', hz: 820, last: 0.04, fall: 0.045, gain: 0.35 },
    { source: 'noise', band: 2600, last: 0.02, fall: 0.02, gain: 0.25 },
  ),
  /** A big skin in a big room. */
  skin: drum(
    { source: 'triangle', hz: [118, 78, 70], last: 0.7, fall: 0.75, gain: 0.85 },
    { source: 'noise', low: 700, last: 0.1, fall: 0.1, gain: 0.5 },
  ),
  tom: drum(
    { source: 'triangle', hz: [190, 140, 128], last: 0.4, fall: 0.42, gain: 0.6 },
    { source: 'noise', low: 1200, last: 0.04, fall: 0.05, gain: 0.3 },
  ),
  /** Cymbals that grow out of nothing. */
  surge: drum({
    source: 'noise',
    high: 3500,
    low: [5000, 10500],
    last: 2.2,
    volume: [0, 0.1, 0.3, 1, 0],
    gain: 0.14,
  }),
} satisfies Record<string, Instrument>;

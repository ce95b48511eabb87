/** Sound as plain numbers, and the few things every sound needs done to it: joining, fading, looping. */

/** Samples a second of everything that is synthesised here. */
export const RATE = 44100;

/** One list of samples per channel: one for mono, two for stereo. */
export type Pcm = Float32Array[];

export const seconds = (sound: Pcm): number => sound[0].length / RATE;

export const silence = (length: number, channels: number): Pcm =>
  Array.from({ length: channels }, () => new Float32Array(Math.ceil(length * RATE)));

export function mix(onto: Float32Array, add: Float32Array, at: number, gain = 1): void {
  const end = Math.min(add.length, onto.length - at);
  for (let i = Math.max(0, -at); i < end; i++) onto[at + i] += add[i] * gain;
}

/** A short ramp at both ends, so that nothing clicks. */
export function softenEnds(sound: Pcm, start = 0.003, end = 0.02): Pcm {
  for (const channel of sound) {
    const first = Math.min(channel.length, Math.round(start * RATE));
    const last = Math.min(channel.length, Math.round(end * RATE));
    for (let i = 0; i < first; i++) channel[i] *= i / first;
    for (let i = 0; i < last; i++) channel[channel.length - 1 - i] *= i / last;
  }
  return sound;
}

/** Where a player has to jump, in seconds. */
export interface Loop {
  start: number;
  end: number;
}

/** What follows the jump back, because players are not exact to the sample. */
const SPARE = 0.3;

export const loopOfLength = (length: number, tail: number): Loop => ({ start: tail, end: length + tail });

/** How long a sound gets that loops after `length` and rings on for `tail`. */
export const loopedSeconds = (length: number, tail: number): number => length + tail + SPARE;

/**
 * Takes a sound that rings on for `tail` seconds behind its `length` and lays its beginning over that end.
 * The first hearing starts out of silence; from then on the player goes round between the two points of the
 * loop, where both sides are the same sound, however much silence a decoder adds at the front.
 */
export function wrap(sound: Pcm, length: number, tail: number): Pcm {
  const size = Math.round(loopedSeconds(length, tail) * RATE);
  const join = Math.round(length * RATE);
  return sound.map(channel => {
    const whole = new Float32Array(size);
    whole.set(channel.subarray(0, size));
    mix(whole, channel.subarray(0, size - join), join);
    return whole;
  });
}

/** How loud a sound is to the ear, and bringing it to the level of its kind. */
import { Filter } from './filter';
import { type Pcm, RATE } from './pcm';

/** The ear's window. What lies below a phone's loudspeaker hardly counts. */
const WINDOW = Math.round(0.4 * RATE);

/** Loudness in decibels below full scale: the loudest moment, and the whole without its pauses. */
export function loudness(sound: Pcm): { peak: number; moment: number; whole: number } {
  const step = WINDOW / 4;
  const sums = new Float64Array(Math.ceil(sound[0].length / step) + 3);
  let peak = 0;
  for (const channel of sound) {
    const bass = new Filter('high', 300, 0.7);
    const treble = new Filter('high', 1500, 0.7);
    for (let i = 0; i < channel.length; i++) {
      const heard = bass.run(channel[i]);
      const weighed = heard + 0.58 * treble.run(heard);
      sums[Math.floor(i / step) + 3] += weighed * weighed;
      peak = Math.max(peak, Math.abs(channel[i]));
    }
  }
  const moments: number[] = [];
  for (let i = 3; i < sums.length; i++) {
    moments.push((sums[i - 3] + sums[i - 2] + sums[i - 1] + sums[i]) / WINDOW / sound.length);
  }
  const loudest = Math.max(...moments);
  const heard = moments.filter(power => power > loudest / 100);
  const decibels = (power: number): number => 10 * Math.log10(power + 1e-12);
  return {
    peak: 20 * Math.log10(peak + 1e-6),
    moment: decibels(loudest),
    whole: decibels(heard.reduce((sum, power) => sum + power, 0) / heard.length),
  };
}

/** Scales in place; what would still stick out is rounded off instead of cut. */
export function amplify(sound: Pcm, decibels: number, ceiling = 0.7): Pcm {
  const gain = 10 ** (decibels / 20);
  const knee = ceiling * 0.7;
  for (const channel of sound) {
    for (let i = 0; i < channel.length; i++) {
      const sample = channel[i] * gain;
      const over = Math.abs(sample) - knee;
      channel[i] =
        over <= 0
          ? sample
          : Math.sign(sample) * (knee + (ceiling - knee) * Math.tanh(over / (ceiling - knee)));
    }
  }
  return sound;
}

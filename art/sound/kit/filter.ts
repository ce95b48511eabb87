/** Filters: one that can be swept while it runs, and the resonance of a throat. */
import { RATE } from './pcm';

export class Filter {
  private first = 0;
  private second = 0;
  private g = 0;
  private k = 1;
  private a = 1;

  constructor(
    private kind: 'low' | 'high' | 'band',
    hz: number,
    q = 0.7,
    private rate = RATE,
  ) {
    this.tune(hz, q);
  }

  tune(hz: number, q = 0.7): void {
    this.g = Math.tan((Math.PI * Math.min(Math.max(hz, 10), this.rate * 0.45)) / this.rate);
    this.k = 1 / q;
    this.a = 1 / (1 + this.g * (this.g + this.k));
  }

  run(sample: number): number {
    const band = this.a * (this.first + this.g * (sample - this.second));
    const low = this.second + this.g * band;
    this.first = 2 * band - this.first;
    this.second = 2 * low - this.second;
    if (this.kind === 'low') return low;
    return this.kind === 'band' ? band * this.k : sample - this.k * band - low;
  }

  /** Filters a whole channel in place. */
  over(channel: Float32Array): void {
    for (let i = 0; i < channel.length; i++) channel[i] = this.run(channel[i]);
  }
}

/** One formant: lets low tones through unchanged and rings at its own pitch. */
export class Formant {
  private last = 0;
  private before = 0;
  private a = 1;
  private b = 0;
  private c = 0;

  tune(hz: number, width: number): void {
    this.c = -Math.exp((-2 * Math.PI * width) / RATE);
    this.b = 2 * Math.exp((-Math.PI * width) / RATE) * Math.cos((2 * Math.PI * hz) / RATE);
    this.a = 1 - this.b - this.c;
  }

  run(sample: number): number {
    const now = this.a * sample + this.b * this.last + this.c * this.before;
    this.before = this.last;
    this.last = now;
    return now;
  }
}

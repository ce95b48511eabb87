/** The one source of chance, seedable so that a test can repeat a reading (mulberry32). */
class Random {
  private state = 1;

  seed(value: number): void {
    this.state = value >>> 0;
  }

  /** From 0 up to, but not including, 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) >>> 0;
    let t = this.state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  }

  /** A whole number from 0 up to, but not including, the limit. */
  below(limit: number): number {
    return Math.floor(this.next() * limit);
  }

  /** The same, but nobody can foresee it, not even with the seed. */
  secret(limit: number): number {
    const [value = 0] = crypto.getRandomValues(new Uint32Array(1));
    return value % limit;
  }
}

export const random = new Random();

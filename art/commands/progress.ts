/** A line on the terminal that fills up. */
const WIDTH = 30;

export class Progress {
  private done = 0;

  constructor(private total: number) {}

  step(name: string): void {
    this.done++;
    if (!process.stdout.isTTY) return;
    const full = Math.round((this.done / this.total) * WIDTH);
    const bar = '█'.repeat(full) + '░'.repeat(WIDTH - full);
    process.stdout.write(`\r\x1b[K${bar} ${this.done}/${this.total} ${name}`);
    if (this.done === this.total) process.stdout.write('\r\x1b[K');
  }
}

/** A phone's line on a train: files share it, a few at a time, and each takes a moment to begin. */
import { Crew } from '#art/crew';

/** 1.6 Mbit/s. */
const BYTES_PER_MS = 200;
const LATENCY = 150;
/** So many files does a browser fetch from one place at a time. */
const AT_ONCE = 6;

interface File {
  path: string;
  delay: number;
  left: number;
  done: () => void;
}

export class SlowLine {
  /** Bytes that have come through. */
  brought = 0;
  private readonly crew = new Crew(4);
  private readonly files: File[] = [];
  private readonly sizes: Promise<unknown>[] = [];

  bring(path: string): Promise<void> {
    return new Promise(done => {
      const file = { path, delay: LATENCY, left: 0, done };
      this.files.push(file);
      this.sizes.push(
        this.crew.make(path).then(made => {
          file.left = made?.length ?? 0;
        }),
      );
    });
  }

  /** Time stands still while somebody draws what has never been drawn. */
  async advance(ms: number): Promise<void> {
    await Promise.all(this.sizes.splice(0));
    const coming = this.files.slice(0, AT_ONCE);
    for (const file of coming) file.delay -= ms;
    let room = ms * BYTES_PER_MS;
    // All that are on their way get the same share, and the smallest one is through first.
    const running = coming.filter(({ delay }) => delay <= 0).sort((one, other) => one.left - other.left);
    running.forEach((file, i) => {
      const part = Math.min(file.left, room / (running.length - i));
      file.left -= part;
      room -= part;
      this.brought += part;
      if (file.left > 0) return;
      this.files.splice(this.files.indexOf(file), 1);
      file.done();
    });
  }

  hangUp(): void {
    this.crew.dismiss();
  }
}

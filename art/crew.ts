/** Makes files of the pack side by side, on as many cores as the machine has. */
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

interface Job {
  path: string;
  done: (file: Uint8Array | undefined) => void;
  failed: (error: Error) => void;
}

/** What a worker answers; an error comes as its text. */
export type Answer = { file?: Uint8Array; error?: string };

const READ_TYPESCRIPT = `
  import('tsx/esm/api').then(({ register }) => {
    register();
    return import(require('node:worker_threads').workerData);
  });
`;

export class Crew {
  private idle: Worker[] = [];
  private hired = new Set<Worker>();
  private waiting: Job[] = [];

  constructor(private size = availableParallelism()) {}

  make(path: string): Promise<Uint8Array | undefined> {
    return new Promise((done, failed) => {
      this.waiting.push({ path, done, failed });
      this.work();
    });
  }

  /** Sends everybody home; whoever works next has read the drawings anew. */
  dismiss(): void {
    for (const worker of this.idle) void worker.terminate();
    this.idle = [];
    this.hired.clear();
  }

  private work(): void {
    const worker = this.idle.pop() ?? (this.hired.size < this.size ? this.hire() : undefined);
    if (!worker) return;
    const job = this.waiting.shift();
    if (!job) {
      this.idle.push(worker);
      return;
    }
    const lost = (error: Error): void => {
      this.hired.delete(worker);
      job.failed(error);
      this.work();
    };
    worker.once('error', lost);
    worker.once('message', ({ file, error }: Answer) => {
      worker.off('error', lost);
      if (error) job.failed(new Error(error));
      else job.done(file);
      if (this.hired.has(worker)) this.idle.push(worker);
      else void worker.terminate();
      this.work();
    });
    worker.postMessage(job.path);
  }

  private hire(): Worker {
    const member = new URL('./crew-member.ts', import.meta.url).href;
    const worker = new Worker(READ_TYPESCRIPT, { eval: true, workerData: member });
    // Waiting for work keeps nobody from closing the program.
    worker.unref();
    this.hired.add(worker);
    return worker;
  }
}

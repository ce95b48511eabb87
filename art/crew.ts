/**
 * Makes files of the pack side by side, on as many cores as the machine has. The members are processes, not
 * threads: a drawing that crashes the rasteriser costs one file and not the development server.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { own } from './own.ts';
import { Shelf } from './shelf.ts';

interface Job {
  path: string;
  done: (file: Uint8Array | undefined) => void;
  failed: (error: Error) => void;
}

/** What a member answers; an error comes as its text. */
export type Answer = { file?: Uint8Array; error?: string };

const MEMBER = fileURLToPath(new URL('./crew-member.ts', import.meta.url));

export class Crew {
  private idle: ChildProcess[] = [];
  private hired = new Set<ChildProcess>();
  private waiting: Job[] = [];
  private made = new Map<string, Promise<Uint8Array | undefined>>();
  private shelf = new Shelf();

  constructor(private size = availableParallelism()) {
    Shelf.tidy();
  }

  /** Once, however often a page is loaded. */
  async make(path: string): Promise<Uint8Array | undefined> {
    const kept = own(path) ?? this.shelf.get(path);
    if (kept) return kept;
    const file = this.made.get(path) ?? this.order(path);
    this.made.set(path, file);
    return file;
  }

  /** Sends everybody home; whoever works next has read the drawings anew. */
  dismiss(): void {
    for (const member of this.idle) member.disconnect();
    this.idle = [];
    this.hired.clear();
    this.made.clear();
    this.shelf = new Shelf();
  }

  private order(path: string): Promise<Uint8Array | undefined> {
    return new Promise((done, failed) => {
      this.waiting.push({ path, done, failed });
      this.work();
    });
  }

  private work(): void {
    if (!this.waiting.length) return;
    const member = this.idle.pop() ?? (this.hired.size < this.size ? this.hire() : undefined);
    const job = member && this.waiting.shift();
    if (!job) return;
    const crashed = (): void => {
      this.hired.delete(member);
      job.failed(new Error(`${job.path} cannot be made: the drawing crashes the rasteriser`));
      this.work();
    };
    member.once('exit', crashed);
    member.once('message', ({ file, error }: Answer) => {
      member.off('exit', crashed);
      if (error) job.failed(new Error(error));
      else job.done(file);
      if (this.hired.has(member)) this.idle.push(member);
      else member.disconnect();
      this.work();
    });
    member.send(job.path);
  }

  private hire(): ChildProcess {
    const member = fork(MEMBER, { execArgv: ['--import', 'tsx'], serialization: 'advanced' });
    this.hired.add(member);
    return member;
  }
}

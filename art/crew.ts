/**
 * Makes files of the pack side by side, on as many cores as the machine has. The members are processes, not
 * threads: a drawing that crashes the rasteriser costs one file and not the development server.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { bundle } from '../scripts/bundle.ts';
import type { Answer } from './crew-member.ts';
import { own } from './own.ts';
import { Shelf } from './shelf.ts';

interface Job {
  path: string;
  hire: () => ChildProcess;
  done: (file: Uint8Array | undefined) => void;
  failed: (error: Error) => void;
}

const MEMBER = new URL('./crew-member.ts', import.meta.url);

/** What belongs to one state of the sources: files that were made from them, and a member who makes more. */
class Bench {
  readonly shelf = new Shelf();
  readonly member = bundle(MEMBER, this.shelf.place('crew-member.mjs'));

  constructor() {
    // Ignore the rejection here; `order` awaits the same promise and reports it.
    this.member.catch(() => {});
  }
}

export class Crew {
  private idle: ChildProcess[] = [];
  private hired = new Set<ChildProcess>();
  private waiting: Job[] = [];
  private made = new Map<string, Promise<Uint8Array | undefined>>();
  private bench: Bench | undefined;

  constructor(private size = availableParallelism()) {
    Shelf.tidy();
  }

  /** Once, however often a page is loaded. */
  async make(path: string): Promise<Uint8Array | undefined> {
    this.bench ??= new Bench();
    const kept = own(path) ?? this.bench.shelf.get(path);
    if (kept) return kept;
    const file = this.made.get(path) ?? this.order(path, this.bench);
    this.made.set(path, file);
    return file;
  }

  /** Sends everybody home; whoever works next has read the drawings anew. */
  dismiss(): void {
    for (const member of this.idle) member.disconnect();
    this.idle = [];
    this.hired.clear();
    this.made.clear();
    this.bench = undefined;
  }

  private async order(path: string, { shelf, member }: Bench): Promise<Uint8Array | undefined> {
    const hire = this.hire.bind(this, await member, shelf.state);
    return new Promise((done, failed) => {
      this.waiting.push({ path, hire, done, failed });
      this.work();
    });
  }

  private work(): void {
    const [job] = this.waiting;
    if (!job) return;
    const member = this.idle.pop() ?? (this.hired.size < this.size ? job.hire() : undefined);
    if (!member) return;
    this.waiting.shift();
    const crashed = (): void => {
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

  private hire(program: string, state: string): ChildProcess {
    const member = fork(program, [state], { execArgv: ['--enable-source-maps'], serialization: 'advanced' });
    this.hired.add(member);
    // Also one who was waiting for work can be stopped from outside.
    member.once('exit', () => {
      this.hired.delete(member);
      this.idle = this.idle.filter(one => one !== member);
    });
    return member;
  }
}

/** Layout animations: tracks of keys for the controls of a view, at 24 frames a second of real time. */
import type { Control } from './control';
import { type Moving, movement } from './movement';
import { setValue } from './set-value';

const FRAMES_A_SECOND = 24;

type Gliding = 'x' | 'y' | 'scale' | 'scaleX' | 'scaleY' | 'alpha' | 'rotation' | 'width' | 'height';
type Switching = 'visible' | 'mouseEnabled' | 'text' | 'skin';

/** Frame and value. Numbers move evenly between keys; everything else switches at its key. */
export type Keys<Value> = [frame: number, value: Value][];

type Tracks = { [Name in Gliding]?: Keys<number> } & { [Name in Switching]?: Keys<boolean | string> };

/** Control name to its tracks; "this" is the view itself. */
export type TimelineKeys = Record<string, Tracks>;

interface Track {
  target: Record<string, unknown>;
  property: string;
  keys: Keys<number | boolean | string>;
}

export class Timeline implements Moving {
  private tracks: Track[] | undefined;
  private readonly ms: number;
  private at = 0;
  private loops = false;
  private isBackwards = false;
  private ended: (() => void) | undefined;

  constructor(
    readonly owner: Control,
    private readonly keys: TimelineKeys,
  ) {
    const frames = Object.values(keys).flatMap(tracks =>
      Object.values(tracks).flatMap(track => track.map(key => key[0])),
    );
    this.ms = ((Math.max(0, ...frames) + 1) * 1000) / FRAMES_A_SECOND;
  }

  /** From the first frame, whose values apply at once. Played once, it keeps its last values. */
  play(options: { loop?: boolean; ended?: () => void } = {}): void {
    this.loops = options.loop ?? false;
    this.ended = options.ended;
    this.isBackwards = false;
    this.at = 0;
    this.apply();
    movement.start(this);
  }

  /** From where it stands to the first frame. */
  playBack(): void {
    this.isBackwards = true;
    movement.start(this);
  }

  /** Everything as in the first frame, and still. */
  rewind(): void {
    this.stop();
    this.at = 0;
    this.apply();
  }

  /** Everything as in the last frame, and still. */
  finish(): void {
    this.stop();
    this.at = this.ms;
    this.apply();
  }

  /** Leaves everything as it stands. */
  stop(): void {
    movement.stop(this);
  }

  move(ms: number): void {
    if (this.isBackwards) {
      this.at = Math.max(0, this.at - ms);
      this.apply();
      if (this.at === 0) this.stop();
      return;
    }
    this.at += ms;
    if (this.at < this.ms) {
      this.apply();
    } else if (this.loops) {
      this.at %= this.ms;
      this.apply();
    } else {
      this.at = this.ms;
      this.apply();
      this.stop();
      this.ended?.();
    }
  }

  private apply(): void {
    this.tracks ??= this.findTracks();
    const frame = (this.at * FRAMES_A_SECOND) / 1000;
    for (const { target, property, keys } of this.tracks) setValue(target, property, valueAt(keys, frame));
  }

  /** A track whose control is missing is left out. */
  private findTracks(): Track[] {
    const members = this.owner as unknown as Record<string, Record<string, unknown> | undefined>;
    return Object.entries(this.keys).flatMap(([name, tracks]) => {
      const target = name === 'this' ? (this.owner as unknown as Record<string, unknown>) : members[name];
      return target ? Object.entries(tracks).map(([property, keys]) => ({ target, property, keys })) : [];
    });
  }
}

function valueAt(keys: Keys<number | boolean | string>, frame: number): number | boolean | string {
  let next = keys.findIndex(key => key[0] > frame);
  if (next < 0) next = keys.length;
  const [startFrame, start] = keys[Math.max(next - 1, 0)];
  const end = keys[next];
  if (!end || next === 0 || typeof start !== 'number' || typeof end[1] !== 'number') return start;
  return start + ((end[1] - start) * (frame - startFrame)) / (end[0] - startFrame);
}

/**
 * Little scenes that the finger plays: a swipe up plays their moments one after another, a swipe down takes them
 * back, at any place and as often as the reader likes.
 *
 *   scrub([slides(this.racer, { x: 1011 }, { x: -353 }, 800), pops(this.pop12, voice(36)), folds(this.pop12)], {
 *     next: 13,
 *     back: 11,
 *   })
 */
import { type Control, type Easing, tween } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';

/** Where something stands and how it looks; what is not named stays as it is. */
type Look = Partial<Record<'x' | 'y' | 'scale' | 'alpha', number>>;

interface Change {
  part: Control;
  from: Look;
  to: Look;
}

interface Moment extends Partial<Change> {
  /** Follows the finger: how many pixels it takes to play to its end. */
  way?: number;
  /** Advances with each finger move, whatever its length: how many moves it takes. */
  moves?: number;
  /** Plays by itself once the finger has touched it: how long it takes, in ms. */
  ms?: number;
  /** Plays by itself while the next moment already begins: how long it takes, in ms. */
  beside?: number;
  ease?: Easing;
  /** What happens when it begins, forward or back. */
  begins?: (isForward: boolean) => void;
  /** On the way up something else has to come first. */
  waits?: () => boolean;
  /** The moment after it follows without a touch, and on the way back the other way round. */
  runsOn?: true;
}

/** What happens when the reader swipes past either end: go to this step, or call this function. */
interface Ends {
  next?: number | (() => void);
  back?: number | (() => void);
  /** A swipe down plays it forward too; only the step at its end is another one. */
  isRoundTrip?: true;
  /** How many moments have passed when the story is taken up here: none unless stated. */
  resumes?: number;
}

export class Scrub {
  /** How many moments have passed; the fraction is how far the next one has come. */
  private place = 0;
  private isPlaying = false;

  constructor(
    private readonly moments: readonly Moment[],
    private readonly ends: Ends,
  ) {}

  get isAtStart(): boolean {
    return this.place === 0;
  }

  /** Number of finished moments; the fraction is the progress of the current one. */
  get progress(): number {
    return this.place;
  }

  get isAtEnd(): boolean {
    return this.place === this.moments.length;
  }

  /** As it is when the story is taken up at this step. */
  resume(): void {
    this.jump(this.ends.resumes ?? 0);
  }

  finish(): void {
    this.jump(this.ends.isRoundTrip ? 0 : this.moments.length);
  }

  /** One pixel of the finger, or a step of its glide. */
  move(offset: number, fingerDir: FingerDir): void {
    this.go(offset, fingerDir, false);
  }

  /** The finger is down and moves: what plays by itself begins only then, so that a glide skips nothing. */
  touch(fingerDir: FingerDir): void {
    this.go(0, fingerDir, true);
  }

  /** Jumps to the state after the first `place` moments, without animation. */
  jump(place: number): void {
    this.place = place;
    this.isPlaying = false;
    const later = this.moments.slice(place).reverse();
    for (const { part, from } of later) if (part) Object.assign(part, from);
    for (const { part, to } of this.moments.slice(0, place)) if (part) Object.assign(part, to);
  }

  private go(offset: number, fingerDir: FingerDir, isTouch: boolean): void {
    if (this.isPlaying || (fingerDir !== 'UP' && fingerDir !== 'DOWN')) return;
    const isForward = fingerDir === 'UP' || this.ends.isRoundTrip === true;
    const index = isForward ? Math.floor(this.place) : Math.ceil(this.place) - 1;
    const moment = this.moments[index];
    if (!moment) this.leave(fingerDir);
    else if (isForward && moment.waits?.()) return;
    else if (moment.ms !== undefined) isTouch && this.play(index, isForward);
    else if (moment.way || moment.moves) isTouch || this.drag(moment, index, Math.abs(offset), isForward);
    else {
      moment.begins?.(isForward);
      change(moment, isForward, moment.beside);
      this.place = isForward ? index + 1 : index;
      this.go(offset, fingerDir, isTouch);
    }
  }

  private leave(fingerDir: FingerDir): void {
    const { next, back, isRoundTrip } = this.ends;
    if (isRoundTrip) this.jump(0);
    const way = fingerDir === 'UP' ? next : back;
    if (typeof way === 'number') UserData.setStep(way);
    else way?.();
  }

  private drag(moment: Moment, index: number, offset: number, isForward: boolean): void {
    const isFresh = Number.isInteger(this.place);
    if (isFresh) moment.begins?.(isForward);
    const part = moment.moves ? 1 / moment.moves : offset / (moment.way ?? 1);
    const share = Math.min(1, Math.max(0, this.place - index + (isForward ? part : -part)));
    this.place = index + share;
    show(moment, share);
  }

  private play(index: number, isForward: boolean): void {
    const moment = this.moments[index];
    this.isPlaying = true;
    moment.begins?.(isForward);
    const ended = (): void => {
      this.isPlaying = false;
      this.place = isForward ? index + 1 : index;
      const link = isForward ? index : index - 1;
      if (this.moments[link]?.runsOn) this.touch(isForward ? 'UP' : 'DOWN');
    };
    change(moment, isForward, moment.ms, ended);
  }
}

/** Puts scenes that may share their people where a reader at this step finds them. */
export function takeUp(scrubs: Record<number, Scrub>, step: number): void {
  const steps = Object.keys(scrubs).map(Number);
  for (const later of steps.filter(one => one > step).reverse()) scrubs[later].jump(0);
  for (const earlier of steps.filter(one => one < step)) scrubs[earlier].finish();
  scrubs[step]?.resume();
}

function change(
  { part, from = {}, to = {}, ease }: Moment,
  isForward: boolean,
  ms = 0,
  ended?: () => void,
): void {
  if (part) tween.to(part, isForward ? to : from, ms, { ease, ended });
}

/** Halfway between two looks. */
function show({ part, from = {}, to = {} }: Moment, share: number): void {
  if (!part) return;
  for (const name of Object.keys(to) as (keyof Look)[]) {
    const start = from[name] ?? 0;
    const end = to[name] ?? 0;
    part[name] = share === 1 ? end : start + (end - start) * share;
  }
}

const hidden = { scale: 0, alpha: 0 };
const shown = { scale: 1, alpha: 1 };
const POP = 500;

const speaks = (voice: string | undefined): void => {
  if (voice) BaseSoundPlay.instance.playYuYinSound(voice);
};

export const scrub = (moments: readonly Moment[], ends: Ends = {}): Scrub => new Scrub(moments, ends);

/** It goes from here to there with the finger, in so many pixels. */
export const slides = (part: Control, from: Look, to: Look, way: number): Moment => ({ part, from, to, way });

/** A bubble grows, and speaks each time the reader comes to it from below. */
export const pops = (part: Control, voice?: string, more?: Partial<Moment>): Moment => ({
  part,
  from: hidden,
  to: shown,
  ms: POP,
  begins: isForward => isForward && speaks(voice),
  ...more,
});

/** A bubble goes; on the way back it comes again, and speaks. */
export const folds = (part: Control, voice?: string, more?: Partial<Moment>): Moment => ({
  part,
  from: shown,
  to: hidden,
  ms: POP,
  begins: isForward => !isForward && speaks(voice),
  ...more,
});

export const fades = (part: Control, from: number, to: number): Moment => ({
  part,
  from: { alpha: from },
  to: { alpha: to },
  ms: POP,
});

/** Something that takes no time, and what takes it back. */
export const cue = (plays: () => void, takesBack: () => void): Moment => ({
  begins: isForward => (isForward ? plays() : takesBack()),
});

/** Nothing happens for a while, and then the next moment follows. */
export const rests = (part: Control, ms: number): Moment => ({ part, ms, runsOn: true });

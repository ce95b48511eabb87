/** What is drawn on a strip panel, and what moves on it when the reader scrolls it past a line of the screen. */
import { type Control, type Timeline, View } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { placeOf } from '#game/common/kit/follow';
import type { PanelScript, StripScript } from './BaseIconItem';

/** Something that plays on a panel, and is undone when the reader scrolls or swipes back. */
export interface Act {
  /** An animation of the art. Its first frame is how the panel waits. */
  plays?: string;
  loops?: true;
  /** What it has shown stays when the panel comes down again. */
  stays?: true;
  /** Cues of the chapter's voice and sound tables. */
  voice?: number;
  sound?: number;
}

/** Happens once each time the panel's top rises above the line, and is taken back when it comes down again. */
export interface Cue extends Act {
  /** A share of the screen's height; negative lines lie above the screen. */
  line: number;
  /** Measured from this height of the panel instead of its top. */
  at?: number;
  /** It happens only once, however often the panel passes the line. */
  isOnce?: true;
}

/** The strip stops with the panel's top, or its foot, at the edge of the screen, until the reader's swipes have played this. */
export interface Hold {
  edge: 'top' | 'foot';
  /** One a swipe. A swipe back takes the last one back. */
  swipes: readonly Act[];
}

export class BaseStepAnim extends View {
  /** The reader has swiped all that the strip waits for. */
  hasPlayed = false;
  private swipes = 0;
  private isCovered = false;
  private readonly passed = new Set<Cue>();

  constructor(
    private readonly script: PanelScript,
    private readonly strip: StripScript,
  ) {
    super();
  }

  layOut(): void {
    for (const part of this.script.art ?? []) part.place(this, this);
    // Where several animations move the same part, the part waits in the first frame of the first one.
    for (const { plays } of [...this.cues, ...this.acts].reverse()) if (plays) this.timeline(plays)?.rewind();
  }

  /** The end of a swipe, while the strip stands still. */
  swipe(fingerDir: FingerDir): void {
    const { acts } = this;
    if (fingerDir === 'UP') {
      if (this.swipes < acts.length) {
        this.play(acts[this.swipes++]);
        // A glide would carry off at once what this swipe has just shown.
        EventCenter.instance.event(EventCenter.ISSTOPBUFFER, true);
      }
      this.hasPlayed = this.swipes === acts.length;
    } else if (fingerDir === 'DOWN') {
      if (this.swipes > 0) this.takeBack(acts[--this.swipes]);
      this.hasPlayed = this.swipes > 0;
    }
  }

  scroll(top: number, fingerDir: FingerDir): void {
    for (const cue of this.cues) {
      const isAbove = isPassed(cue, top);
      if (fingerDir === 'UP' && isAbove && !this.passed.has(cue)) this.pass(cue);
      else if (fingerDir === 'DOWN' && !isAbove && !cue.isOnce && this.passed.delete(cue)) this.takeBack(cue);
    }
    this.carry(top);
  }

  /** The panel shows again: what has been passed plays once more. */
  replay(): void {
    this.hasPlayed = false;
    for (const cue of this.passed) this.play(cue.isOnce ? hushed(cue) : cue);
  }

  /**
   * After a resume: what has passed its line stands as it was, silently, and what waits for swipes if the reader is
   * past the panel. Returns the cue of the last voice.
   */
  finish(top: number, isPast: boolean): number | undefined {
    let last: number | undefined;
    for (const cue of this.cues) {
      if (!isPassed(cue, top)) continue;
      this.passed.add(cue);
      this.play(hushed(cue));
      last = cue.voice ?? last;
    }
    if (isPast) {
      for (const act of this.acts) this.play(hushed(act));
      this.swipes = this.acts.length;
      this.hasPlayed = true;
    }
    this.carry(top);
    return last;
  }

  /** The next strip has opened over the panel's own, or is gone again. */
  cover(isCovered: boolean): void {
    const { covered } = this.script;
    if (!covered || isCovered === this.isCovered) return;
    this.isCovered = isCovered;
    if (isCovered) this.play(covered);
    else this.takeBack(covered);
  }

  private play({ plays, loops, voice, sound }: Act): void {
    const { instance } = BaseSoundPlay;
    if (plays) this.timeline(plays)?.play({ loop: loops });
    if (voice !== undefined) instance.playYuYinSound(this.strip.voices.getUrlByIndex(voice));
    if (sound !== undefined) instance.playSound(this.strip.sounds.getUrlByIndex(sound));
  }

  private takeBack({ plays, stays }: Act): void {
    if (plays && !stays) this.timeline(plays)?.rewind();
  }

  /** Runs for every pixel of a finger. */
  private carry(top: number): void {
    for (const follow of this.script.follows ?? []) {
      const control = this.member(follow.part);
      if (control) control[follow.axis ?? 'y'] = placeOf(follow, top);
    }
  }

  private pass(cue: Cue): void {
    this.passed.add(cue);
    this.play(cue);
  }

  private get cues(): readonly Cue[] {
    return this.script.cues ?? [];
  }

  private get acts(): readonly Act[] {
    return this.script.hold?.swipes ?? [];
  }

  private timeline(name: string): Timeline | undefined {
    return (this as unknown as Record<string, Timeline | undefined>)[name];
  }

  private member(name: string): Control | undefined {
    return (this as unknown as Record<string, Control | undefined>)[name];
  }
}

const isPassed = ({ line, at = 0 }: Cue, top: number): boolean =>
  top + at < line * LayerManager.FitScreenLong;

const hushed = (act: Act): Act => ({ ...act, voice: undefined, sound: undefined });

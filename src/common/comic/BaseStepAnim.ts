/** What is drawn on a strip panel, and what moves on it when the reader scrolls it past a line of the screen. */
import { type Control, type Part, type Timeline, View } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { PanelScript, StripScript } from './BaseIconItem';

/** Something that plays on a panel, and is taken back. */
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
  /** Not the panel's top but this height of it. */
  at?: number;
  /** It happens to a reader once, whatever way the panel goes. */
  isOnce?: true;
}

/** The strip stops with the panel's top, or its foot, at the edge of the screen, until the reader's swipes have played this. */
export interface Hold {
  edge: 'top' | 'foot';
  /** One a swipe. A swipe back takes the last one back. */
  swipes: readonly Act[];
}

/** A part that moves with the strip, between two places. */
export interface Follow {
  part: string;
  /** Its share of the strip's move. */
  by: number;
  min: number;
  max: number;
  /** It moves only while the panel's top is above this line. */
  line?: number;
  /** Sideways, or into sight, instead of up and down. */
  axis?: 'x' | 'y' | 'alpha';
  /** It takes so much of a step at every move, however far the finger went. */
  isSteady?: true;
}

export class BaseStepAnim extends View {
  /** The reader has swiped all that the strip waits for. */
  hasPlayed = false;
  private swipes = 0;
  private readonly passed = new Set<Cue>();

  constructor(
    protected readonly script: PanelScript,
    protected readonly strip: StripScript,
  ) {
    super();
  }

  layOut(): void {
    for (const part of this.script.art ?? []) (part as Part).place(this, this);
    // Of several that move the same part, the first one says where it waits.
    for (const { plays } of [...this.cues, ...this.acts].reverse()) if (plays) this.timeline(plays)?.rewind();
  }

  /** The end of a swipe, while the strip stands still. */
  swipe(fingerDir: FingerDir): void {
    const { acts } = this;
    if (fingerDir === 'UP') {
      if (this.swipes < acts.length) this.play(acts[this.swipes++]);
      this.hasPlayed = this.swipes === acts.length;
    } else if (fingerDir === 'DOWN') {
      if (this.swipes > 0) this.takeBack(acts[--this.swipes]);
      this.hasPlayed = this.swipes > 0;
    }
  }

  scroll(top: number, offset: number, fingerDir: FingerDir): void {
    for (const cue of this.cues) {
      const isAbove = top + (cue.at ?? 0) < cue.line * LayerManager.FitScreenLong;
      if (fingerDir === 'UP' && isAbove && !this.passed.has(cue)) this.pass(cue);
      else if (fingerDir === 'DOWN' && !isAbove && !cue.isOnce && this.passed.delete(cue)) this.takeBack(cue);
    }
    for (const follow of this.script.follows ?? []) this.follow(follow, top, offset);
  }

  /** The panel shows again: what has been passed plays once more. */
  replay(): void {
    this.hasPlayed = false;
    for (const cue of this.passed) this.playAgain(cue);
  }

  /** After a resume: all of it has been seen; what waits for swipes only if the reader is past the panel. */
  finish(isPast: boolean): void {
    for (const cue of this.cues) {
      this.passed.add(cue);
      this.playAgain(cue);
    }
    if (isPast) while (this.acts.length > 0 && !this.hasPlayed) this.swipe('UP');
  }

  protected play({ plays, loops, voice, sound }: Act): void {
    const { instance } = BaseSoundPlay;
    if (plays) this.timeline(plays)?.play({ loop: loops });
    if (voice !== undefined) instance.playYuYinSound(this.strip.voices.getUrlByIndex(voice));
    if (sound !== undefined) instance.playSound(this.strip.sounds.getUrlByIndex(sound));
  }

  protected takeBack({ plays, stays }: Act): void {
    if (plays && !stays) this.timeline(plays)?.rewind();
  }

  private playAgain(cue: Cue): void {
    this.play(this.script.isHushed ? { ...cue, voice: undefined, sound: undefined } : cue);
  }

  /** Runs for every pixel of a finger. */
  private follow(
    { part, by, min, max, line, axis = 'y', isSteady }: Follow,
    top: number,
    offset: number,
  ): void {
    const control = this.member(part);
    if (!control || (line !== undefined && top >= line * LayerManager.FitScreenLong)) return;
    const way = isSteady ? Math.sign(offset) : offset;
    control[axis] = Math.min(max, Math.max(min, control[axis] + way * by));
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

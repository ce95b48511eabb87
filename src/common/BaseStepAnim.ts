/** What is drawn on a strip panel, and what moves on it when the reader scrolls it past a line of the screen. */
import { type Part, type Timeline, View } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { PanelScript, StripScript } from './BaseIconItem';

/** Happens once each time the panel's top rises above the line, and is taken back when it comes down again. */
export interface Cue {
  /** A share of the screen's height; negative lines lie above the screen. */
  line: number;
  /** An animation of the art. Its first frame is how the panel waits. */
  plays?: string;
  /** Cues of the chapter's voice and sound tables. */
  voice?: number;
  sound?: number;
}

/** A part that moves with the strip, between two places. */
export interface Follow {
  part: string;
  /** Its share of the strip's move. */
  by: number;
  min: number;
  max: number;
}

export class BaseStepAnim extends View {
  private readonly passed = new Set<Cue>();

  constructor(
    protected readonly script: PanelScript,
    protected readonly strip: StripScript,
  ) {
    super();
  }

  layOut(): void {
    for (const part of this.script.art ?? []) (part as Part).place(this, this);
    for (const cue of this.cues) this.timelineOf(cue)?.rewind();
  }

  scroll(top: number, offset: number, fingerDir: FingerDir): void {
    for (const cue of this.cues) {
      const isAbove = top < cue.line * LayerManager.FitScreenLong;
      if (fingerDir === 'UP' && isAbove && !this.passed.has(cue)) this.play(cue);
      else if (fingerDir === 'DOWN' && !isAbove && this.passed.has(cue)) this.takeBack(cue);
    }
    for (const { part, by, min, max } of this.script.follows ?? []) {
      const control = this.member(part);
      if (control) control.y = Math.min(max, Math.max(min, control.y + offset * by));
    }
  }

  /** The panel shows again: what has been passed plays once more. */
  replay(): void {
    for (const cue of this.passed) this.play(cue);
  }

  /** After a resume: all of it has been seen. */
  finish(): void {
    for (const cue of this.cues) this.play(cue);
  }

  protected play(cue: Cue): void {
    this.passed.add(cue);
    this.timelineOf(cue)?.play();
    if (cue.voice !== undefined)
      BaseSoundPlay.instance.playYuYinSound(this.strip.voices.getUrlByIndex(cue.voice));
    if (cue.sound !== undefined) BaseSoundPlay.instance.playSound(this.strip.sounds.getUrlByIndex(cue.sound));
  }

  protected takeBack(cue: Cue): void {
    this.passed.delete(cue);
    this.timelineOf(cue)?.rewind();
  }

  private get cues(): readonly Cue[] {
    return this.script.cues ?? [];
  }

  private timelineOf(cue: Cue): Timeline | undefined {
    return cue.plays === undefined ? undefined : (this as unknown as Record<string, Timeline>)[cue.plays];
  }

  private member(name: string): { y: number } | undefined {
    return (this as unknown as Record<string, { y: number } | undefined>)[name];
  }
}

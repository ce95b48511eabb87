/** Speech bubbles of which one is there at a time: a swipe up brings the next, a swipe down the one before. */
import { type Control, tween } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';

const POP = 500;

export class Exchange {
  /** Which bubble shows: −1 for none yet, and their number when the last one has gone. */
  private turn = -1;

  /** In order, each with its voice. */
  constructor(private readonly bubbles: readonly [bubble: Control, voice?: string][]) {
    for (const [bubble] of bubbles) Object.assign(bubble, { scale: 0, alpha: 0 });
  }

  /** The last bubble has come. */
  get isOver(): boolean {
    return this.turn >= this.bubbles.length - 1;
  }

  /** Shows the next bubble in this direction. Returns whether there was one. */
  swipe(fingerDir: FingerDir): boolean {
    const next = this.turn + (fingerDir === 'UP' ? 1 : -1);
    this.turn = Math.min(this.bubbles.length, Math.max(-1, next));
    this.show(this.turn);
    return this.bubbles[this.turn] !== undefined;
  }

  /** Shows the last bubble, which speaks unless `isSilent`. */
  finish(isSilent?: true): void {
    this.turn = this.bubbles.length - 1;
    this.show(this.turn, isSilent);
  }

  /** All bubbles have gone; a swipe down brings the last one back. */
  hush(): void {
    this.turn = this.bubbles.length;
    this.show(this.turn);
  }

  private show(turn: number, isSilent?: true): void {
    this.bubbles.forEach(([bubble, voice], i) => {
      const size = i === turn ? 1 : 0;
      tween.to(bubble, { scale: size, alpha: size }, POP);
      if (size === 1 && voice && !isSilent) BaseSoundPlay.instance.playYuYinSound(voice);
    });
  }
}

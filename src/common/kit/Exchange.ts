/** Speech bubbles of which one is there at a time: a swipe up brings the next, a swipe down the one before. */
import { type Control, tween } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';

const POP = 500;

export class Exchange {
  /** The one that a swipe up brings. */
  private next = 0;

  /** In order, each with its voice. */
  constructor(private readonly bubbles: readonly [bubble: Control, voice?: string][]) {
    for (const [bubble] of bubbles) Object.assign(bubble, { scale: 0, alpha: 0 });
  }

  get isOver(): boolean {
    return this.next === this.bubbles.length;
  }

  /** Whether there was another bubble in this direction. */
  swipe(fingerDir: FingerDir): boolean {
    const isUp = fingerDir === 'UP';
    const turn = isUp ? this.next : this.next - 1;
    this.show(turn);
    this.next = Math.min(this.bubbles.length, Math.max(0, isUp ? turn + 1 : turn));
    return this.bubbles[turn] !== undefined;
  }

  /** Everything has been said, and the last bubble is still there. */
  finish(): void {
    this.next = this.bubbles.length;
    this.show(this.next - 1, true);
  }

  hush(): void {
    this.show(-1);
  }

  private show(turn: number, isSilent = false): void {
    this.bubbles.forEach(([bubble, voice], i) => {
      const size = i === turn ? 1 : 0;
      tween.to(bubble, { scale: size, alpha: size }, POP);
      if (size === 1 && voice && !isSilent) BaseSoundPlay.instance.playYuYinSound(voice);
    });
  }
}

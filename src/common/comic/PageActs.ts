/** What happens on a page: by itself when it opens, and one a swipe. */
import { type Control, type Timeline, timer, tween } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { Page, PageAct } from '#game/common/kit/page';

/** How long a bubble takes to grow, in ms. */
const POP = 300;

export class PageActs {
  /** How many of the swipes have played. */
  played = 0;
  readonly bubbles: readonly PropertyKey[];
  private readonly begins: readonly PageAct<never>[];
  private readonly swipes: readonly PageAct<never>[];

  constructor(
    private readonly view: object,
    { begins = [], swipes = [] }: Page<never>,
  ) {
    this.begins = begins;
    this.swipes = swipes;
    this.bubbles = [...begins, ...swipes].flatMap(({ pops }) => pops ?? []);
  }

  begin(): void {
    for (const act of this.begins) {
      this.put(act, false);
      if (act.after) timer.once(act.after, this.view, () => this.play(act));
      else this.play(act);
    }
    const [first] = this.swipes;
    if (first?.after) timer.once(first.after, this.view, () => this.played === 0 && this.playNext());
  }

  /** Plays the next swipe. Returns whether there was one. */
  playNext(): boolean {
    const act = this.swipes[this.played];
    if (!act) return false;
    this.played += 1;
    this.play(act);
    return true;
  }

  takeBack(): boolean {
    if (this.played === 0) return false;
    this.played -= 1;
    const { pops, plays } = this.swipes[this.played];
    if (pops) tween.to(this.control(pops), { scale: 0 }, POP);
    if (plays) this.timeline(plays).playBack();
    return true;
  }

  /** Shows the page as it is after this many swipes. */
  jump(played: number): void {
    this.played = Math.min(played, this.swipes.length);
    // Where several animations move the same part, the part waits in the first frame of the first one.
    for (const act of this.swipes.slice(this.played).reverse()) this.put(act, false);
    for (const act of this.swipes.slice(0, this.played)) this.put(act, true);
  }

  finish(): void {
    for (const act of this.begins) this.put(act, true);
    this.jump(this.swipes.length);
  }

  private play({ pops, plays, voice, sound }: PageAct<never>): void {
    const { instance } = BaseSoundPlay;
    if (pops) tween.to(this.control(pops), { scale: 1 }, POP);
    if (plays) this.timeline(plays).play();
    if (voice) instance.playYuYinSound(voice);
    if (sound) instance.playSound(sound);
  }

  /** At once and silently, as before it has played or as after. */
  private put({ pops, plays }: PageAct<never>, hasPlayed: boolean): void {
    if (pops) {
      tween.clear(this.control(pops));
      this.control(pops).scale = hasPlayed ? 1 : 0;
    }
    if (!plays) return;
    if (hasPlayed) this.timeline(plays).finish();
    else this.timeline(plays).rewind();
  }

  private control(name: PropertyKey): Control {
    return (this.view as Record<PropertyKey, Control>)[name];
  }

  private timeline(name: PropertyKey): Timeline {
    return (this.view as Record<PropertyKey, Timeline>)[name];
  }
}

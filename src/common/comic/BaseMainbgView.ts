/**
 * A full comic page. It acts on the end of a swipe at the steps where it waits: opens its strip, lets the strip
 * scroll again, or moves the position to a passage, where the episode turns the page.
 */

import {
  type Control,
  dispose,
  image,
  layout,
  type MembersOf,
  type Part,
  panel,
  type Timeline,
  tween,
} from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { surroundWith } from '#game/common/kit/cues';
import { placeOf } from '#game/common/kit/follow';
import { openStrip, type Page, type PageStrip, type SwipeRule, slide, still } from '#game/common/kit/page';
import { black, screen } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { type Scrub, takeUp } from '#game/common/kit/scrub';
import { closeUp, drift } from '#game/common/kit/shots';
import { bobs, swipeGuide } from '#game/common/kit/swipeGuide';
import { DESIGN } from '#game/tool/design';
import type { TopOf } from './Figures';
import { HallConfig } from './HallConfig';
import { PageActs } from './PageActs';

/** The page's bubbles fade as a strip comes over them, or they would show through its gaps. */
const FADES = { line: 0.9, by: 0.01, min: 0, max: 1 };

export abstract class BaseMainbgView extends layout(
  panel(
    'panel_mask',
    screen,
    // Covers the page before, where the picture ends above the foot of a tall screen.
    image('backdrop', black),
    image('content'),
    swipeGuide,
    image('maskbg', { ...black, alpha: 0 }),
  ),
  bobs,
) {
  /** Subclasses write `Page<this>`, so that the names of their own parts are checked. */
  abstract readonly page: Page<never>;
  /** The first page of the comic: a swipe down leads nowhere. */
  isFirst = false;
  /** The step of the first panel of the strip that covers it. */
  firstPanel: number | undefined;
  protected readonly art: readonly Part[] = [];
  private scrubs: Record<number, Scrub> = {};
  private rules: readonly SwipeRule[] = [];
  /** Rules that ask for two swipes and have had the first. */
  private readonly armed = new Set<SwipeRule>();
  private acts!: PageActs;
  private follows: NonNullable<Page<never>['follows']> = [];
  private isGuided = false;

  init(): void {
    for (const part of this.art) part.place(this.content, this);
    this.acts = new PageActs(this, this.page);
    const { strip } = this.page;
    this.rules = [...(strip ? this.stripRules(strip) : []), ...this.pageRules()];
  }

  resize(): void {
    const { FitScreenLong, bOffset } = LayerManager;
    const { shift = 2, fills = [], middle = [], foot = [], follows = [], guideX } = this.page;
    // It grows with a tall screen as a whole, unless one of its pictures fills that.
    const grows = bOffset > 0 && fills.length === 0;
    this.panel_mask.height = FitScreenLong;
    for (const full of [this.backdrop, this.maskbg]) full.height = FitScreenLong;
    this.content.y = bOffset * (grows ? 1 : shift);
    if (grows) Object.assign(this.content, closeUp(this.content, LayerManager.growth));
    // The strip's panels do not grow, so parts that follow them must not go further than they do.
    this.follows = follows.map(one => (one.axis ? one : { ...one, by: one.by / this.content.scaleY }));
    this.upSlideIcon.y += bOffset;
    if (guideX !== undefined) this.upSlideIcon.x = guideX;
    if (grows) return;
    for (const part of fills) this.control(part).height = Math.max(DESIGN.height, FitScreenLong);
    for (const part of middle) this.control(part).y += bOffset;
    for (const part of foot) this.control(part).y += bOffset * 2;
  }

  reset(): void {
    const { drag } = this.page;
    if (drag) this.control(drag.part).y = drag.rest;
    this.acts.jump(0);
    this.scrubs = this.scenes();
    takeUp(this.scrubs, 0);
  }

  onAdd(): void {
    const { music, ambience, isQuiet, clouds = [], loops = [] } = this.page;
    for (const { part, ...way } of clouds) drift(this.control(part), way);
    for (const name of loops) (this[name as keyof this] as Timeline).play({ loop: true });
    if (music) BaseSoundPlay.instance.playMusic(music);
    surroundWith(ambience);
    if (isQuiet) return;
    setPlayer({ taps: true, swipes: true });
  }

  /** The page opens: from the page before, or at a stored step of its own. */
  enter(step?: number): void {
    HallConfig.stand();
    const { at, drag } = this.page;
    // At a step after the page's last row, the page is shown as it was at that row.
    const here = step === undefined ? at : Math.min(Math.max(step, at), this.last);
    UserData.setStep(here);
    if (step !== undefined) takeUp(this.scrubs, step);
    this.acts.jump(here - at);
    if (drag && here > at) this.control(drag.part).y = drag.top;
    this.acts.begin();
    this.guide();
  }

  /** The reader has turned back from the next page. */
  comeBack(): void {}

  /** Its strip has been scrolled back off it. */
  uncover(): void {
    HallConfig.stand();
    this.guide();
  }

  /** As the page looks when it has been read; it lies under a strip or a later page. */
  settle(): void {
    const { drag } = this.page;
    takeUp(this.scrubs, UserData.userCmd.step);
    this.acts.finish();
    if (drag) this.control(drag.part).y = drag.top;
  }

  /**
   * Whether the reader has to swipe once more. The swipe that has brought the strip to its end never turns the page,
   * or the foot of the last panel would not be seen.
   */
  mouseUp(fingerDir: FingerDir, hasJustEnded = false): boolean {
    if (fingerDir === 'DOWN') this.armed.clear();
    const own = this.ruleFor(fingerDir, this.page.rules ?? []);
    if (!own && this.playSwipe(fingerDir)) return false;
    const rule = own ?? this.ruleFor(fingerDir, this.rules);
    if (!rule) return false;
    const isWarned = this.armed.has(rule) && (rule.ready?.() ?? true);
    if (rule.twice ? !isWarned : hasJustEnded && fingerDir === 'UP') {
      this.armed.add(rule);
      if (rule.freezes) HallConfig.stand();
      return true;
    }
    // The step first: what opens the next strip asks for it.
    if (rule.set !== undefined) UserData.setStep(rule.set);
    if (rule.by) UserData.setIndex(UserData.userCmd.index + rule.by);
    if (rule.to) HallConfig.layerType = rule.to;
    rule.run?.();
    if (rule.opens) openStrip();
    if (rule.waits) EventCenter.instance.event(EventCenter.ISSTOPBUFFER, true);
    return false;
  }

  slowMouseMove(_offset: number, _fingerDir: FingerDir): void {}

  mouseStaticMove(offset: number, fingerDir: FingerDir): void {
    if (HallConfig.isStatic) this.scrubs[UserData.userCmd.step]?.move(offset, fingerDir);
  }

  slowMouseStaticMove(offset: number, fingerDir: FingerDir): void {
    const { step } = UserData.userCmd;
    const { at, drag } = this.page;
    if (HallConfig.isStatic && this.scrubs[step]) {
      this.scrubs[step].touch(fingerDir);
      this.guide();
    }
    if (!drag || step !== at || this.acts.played > 0 || !/UP|DOWN/.test(fingerDir)) return;
    const { part, top, rest, least = 40 } = drag;
    const way = Math.sign(offset) * Math.max(Math.abs(offset), least);
    this.control(part).y = Math.min(rest, Math.max(top, this.control(part).y + way));
    this.guide();
  }

  /** The strip has moved. */
  carry(topOf: TopOf): void {
    for (const follow of this.follows) {
      const top = topOf(follow.panel);
      if (top !== undefined) this.control(follow.part)[follow.axis ?? 'y'] = placeOf(follow, top);
    }
    const strip = this.firstPanel && topOf(this.firstPanel);
    if (strip !== undefined)
      for (const part of this.acts.bubbles) this.control(part).alpha = placeOf(FADES, strip);
  }

  onRemove(): void {
    dispose(this);
    this.destroy();
  }

  /** The little scenes that the finger plays while the page stands still, by step. */
  protected scenes(): Record<number, Scrub> {
    return {};
  }

  protected showGuide(isShown: boolean): void {
    if (this.isGuided === isShown) return;
    this.isGuided = isShown;
    if (isShown) this.ani1.play({ loop: true });
    else this.ani1.stop();
    tween.to(this.upSlideIcon, { alpha: isShown ? 1 : 0 }, 500);
  }

  /** The guide shows until the reader has moved something on the page. */
  private guide(): void {
    const { hasGuide, at } = this.page;
    const isTouched = this.acts.played > 0 || !this.isPulled('rest') || this.scrubs[at]?.isAtStart === false;
    this.showGuide(hasGuide === true && UserData.userCmd.step === at && !isTouched);
  }

  private ruleFor(fingerDir: FingerDir, rules: readonly SwipeRule[]): SwipeRule | undefined {
    const { step } = UserData.userCmd;
    return rules.find(
      one =>
        (fingerDir === 'UP' ? one.up : fingerDir === 'DOWN' ? one.down : undefined) === step &&
        (one.mode === undefined || one.mode === HallConfig.layerType) &&
        (one.if?.() ?? true),
    );
  }

  /** The next of the page's swipes plays, or the last one is taken back. Whether there was one. */
  private playSwipe(fingerDir: FingerDir): boolean {
    const { at, until = at } = this.page;
    const { step, index } = UserData.userCmd;
    if (step < at || step > until) return false;
    if (fingerDir === 'UP' && this.isPulled('top') && this.acts.playNext()) {
      if (step < until) UserData.setIndex(index + 1);
    } else if (fingerDir === 'DOWN' && this.acts.takeBack()) {
      if (this.acts.played < step - at) UserData.setIndex(index - 1);
    } else return false;
    this.guide();
    return true;
  }

  /** A page that a strip scrolls over: up opens the strip, and at the strip's end turns the page. */
  private stripRules({ end, leadsTo, isQuick, waits, freezes, isOneWay }: PageStrip): SwipeRule[] {
    return [
      {
        up: this.last,
        if: () => this.isPulled('top'),
        by: 1,
        to: slide,
        opens: true,
        waits,
        run: () => this.showGuide(false),
      },
      { up: end, mode: freezes ? undefined : still, twice: !isQuick, freezes, set: leadsTo, to: still },
      ...(isOneWay ? [] : [{ down: end, to: slide }]),
    ];
  }

  /** Without a strip: on to where the page leads. And back, if there is a page before it. */
  private pageRules(): SwipeRule[] {
    const { at, drag, swipes, strip, leadsTo } = this.page;
    if (!strip && leadsTo === undefined) return [];
    // The swipe that pulls a picture all the way up does not turn the page as well. What a swipe has brought has been
    // seen before the next one, which therefore turns it at once.
    const twice = drag !== undefined && !swipes?.length;
    const leaves = { up: this.last, if: () => this.isPulled('top'), twice, set: leadsTo };
    const back = { down: at, mode: still, if: () => !this.isFirst && this.isPulled('rest'), by: -1 } as const;
    return [...(leadsTo === undefined ? [] : [leaves]), back];
  }

  private get last(): number {
    return this.page.until ?? this.page.at;
  }

  /** True for a page without a picture to pull. */
  private isPulled(to: 'top' | 'rest'): boolean {
    const { drag } = this.page;
    return !drag || this.control(drag.part).y === drag[to];
  }

  protected control(part: PropertyKey): Control {
    return this[part as keyof this] as Control;
  }
}

interface PageClass<Members extends object> {
  new (): BaseMainbgView & Members;
}

/** A page with its pictures, which lie in `content`. */
export function comicPage<Art extends Part[]>(...art: Art): PageClass<MembersOf<Art>> {
  abstract class Drawn extends BaseMainbgView {
    protected override readonly art = art;
  }
  return Drawn as unknown as PageClass<MembersOf<Art>>;
}

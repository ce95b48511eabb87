/**
 * A full comic page. It acts on the end of a swipe at the steps where it waits: opens its strip, lets the strip
 * scroll again, or moves the position to a passage, where the episode turns the page.
 */
import {
  animation,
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
import {
  type Page,
  type PageStrip,
  type SecondLook,
  type SwipeRule,
  slide,
  still,
} from '#game/common/kit/page';
import { black } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { type Scrub, takeUp } from '#game/common/kit/scrub';
import { drift } from '#game/common/kit/shots';
import { sways } from '#game/common/kit/tracks';
import { HallConfig } from '#game/hall/HallConfig';

export abstract class BaseMainbgView extends layout(
  panel(
    'panel_mask',
    { width: 750, height: 1624 },
    image('content'),
    image(
      'upSlideIcon',
      { skin: 'pack/common/upSlide.png', x: 333, y: 1008, alpha: 0 },
      image('arrow', { skin: 'pack/common/flicker-arrow-top.png', y: -90 }),
    ),
    image('maskbg', { ...black, alpha: 0 }),
  ),
  animation('ani1', { arrow: { y: sways(-90, -75, 40) } }),
) {
  /** Subclasses write `Page<this>`, so that the names of their own parts are checked. */
  abstract readonly page: Page<never>;
  protected readonly art: readonly Part[] = [];
  private scrubs: Record<number, Scrub> = {};
  private rules: readonly SwipeRule[] = [];
  /** Rules that ask for two swipes and have had the first. */
  private readonly armed = new Set<SwipeRule>();

  init(): void {
    for (const part of this.art) part.place(this.content, this);
    for (const { part } of this.page.pops ?? []) this.control(part).scale = 0;
    const { strip, second, rules = [] } = this.page;
    this.rules = [
      ...rules,
      ...(strip ? this.stripRules(strip) : []),
      ...(second ? this.secondRules(second) : []),
      ...(strip || second ? [this.wayBack()] : []),
    ];
  }

  resize(): void {
    const { FitScreenLong, bOffset } = LayerManager;
    const { shift = 2, fills = [], middle = [], foot = [] } = this.page;
    this.panel_mask.height = FitScreenLong;
    this.maskbg.height = FitScreenLong;
    this.content.y = bOffset * shift;
    this.upSlideIcon.y += bOffset;
    for (const part of fills) this.control(part).height = Math.max(1624, FitScreenLong);
    for (const part of middle) this.control(part).y += bOffset;
    for (const part of foot) this.control(part).y += bOffset * 2;
  }

  reset(): void {
    const { drag } = this.page;
    if (drag) this.control(drag.part).y = drag.rest;
    this.scrubs = this.scenes();
    takeUp(this.scrubs, 0);
  }

  onAdd(): void {
    const { music, ambience, isQuiet, clouds = [], loops = [] } = this.page;
    for (const { part, ...way } of clouds) drift(this.control(part), way);
    for (const name of loops) (this[name as keyof this] as Timeline).play({ loop: true });
    if (music) BaseSoundPlay.instance.playMusic(music);
    if (ambience) BaseSoundPlay.instance.playBackMusic(ambience);
    if (isQuiet) return;
    setPlayer({ taps: true, swipes: true });
  }

  /** The page opens: from the page before, or at a stored step of its own. */
  enter(step?: number): void {
    HallConfig.stand();
    const { at, second, until = second?.at ?? at } = this.page;
    UserData.setStep(step !== undefined && step > at && step <= until ? step : at);
    if (step !== undefined) takeUp(this.scrubs, step);
    for (const { part, voice } of this.page.pops ?? []) {
      tween.to(this.control(part), { scaleX: 1, scaleY: 1 }, 500);
      if (voice) BaseSoundPlay.instance.playYuYinSound(voice);
    }
    if (second && UserData.userCmd.step === second.at) second.shows?.();
    else if (this.page.hasGuide) this.showGuide(true);
  }

  /** The reader has turned back from the next page. */
  comeBack(): void {}

  /** Its strip has been scrolled back off it. */
  uncover(): void {
    if (!this.page.hasGuide) HallConfig.stand();
  }

  /** As the page looks when it has been read; it lies under a strip or a later page. */
  settle(): void {
    takeUp(this.scrubs, UserData.userCmd.step);
    this.page.second?.shows?.();
    for (const { part } of this.page.pops ?? []) this.control(part).scale = 1;
    const { drag } = this.page;
    if (drag) this.control(drag.part).y = drag.top;
  }

  mouseUp(fingerDir: FingerDir): void {
    const { step } = UserData.userCmd;
    const rule = this.rules.find(
      one =>
        (fingerDir === 'UP' ? one.up : fingerDir === 'DOWN' ? one.down : undefined) === step &&
        (one.mode === undefined || one.mode === HallConfig.layerType) &&
        (one.if?.() ?? true),
    );
    if (!rule) return;
    if (fingerDir === 'DOWN') this.armed.clear();
    if (rule.twice && !this.armed.has(rule)) {
      this.armed.add(rule);
      if (rule.freezes) HallConfig.stand();
      return;
    }
    // The step comes first: whoever hears of the next strip tests it.
    if (rule.set !== undefined) UserData.setStep(rule.set);
    if (rule.by) UserData.setIndex(UserData.userCmd.index + rule.by);
    if (rule.to) HallConfig.layerType = rule.to;
    rule.run?.();
    if (rule.opens !== undefined) EventCenter.instance.event(EventCenter.UPDATANEXTLV, rule.opens);
    if (rule.waits) EventCenter.instance.event(EventCenter.ISSTOPBUFFER, true);
  }

  slowMouseMove(_offset: number, _fingerDir: FingerDir): void {}

  mouseStaticMove(offset: number, fingerDir: FingerDir): void {
    if (HallConfig.isStatic) this.scrubs[UserData.userCmd.step]?.move(offset, fingerDir);
  }

  slowMouseStaticMove(offset: number, fingerDir: FingerDir): void {
    if (HallConfig.isStatic) this.scrubs[UserData.userCmd.step]?.touch(fingerDir);
    const { at, drag, second } = this.page;
    if (!drag || UserData.userCmd.step !== (second?.at ?? at) || !/UP|DOWN/.test(fingerDir)) return;
    const { part, top, rest, least = 40 } = drag;
    const way = Math.sign(offset) * Math.max(Math.abs(offset), least);
    this.control(part).y = Math.min(rest, Math.max(top, this.control(part).y + way));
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
    if (isShown) this.ani1.play({ loop: true });
    else this.ani1.stop();
    tween.to(this.upSlideIcon, { alpha: isShown ? 1 : 0 }, 500);
  }

  /** A page that a strip scrolls over: up opens the strip, and at the strip's end turns the page. */
  private stripRules({
    opens,
    waits,
    end,
    leadsTo,
    swipes = 2,
    freezes,
    isOneWay,
    isReturning,
  }: PageStrip): SwipeRule[] {
    const { at } = this.page;
    return [
      {
        up: at,
        if: () => this.isPulled('top'),
        by: 1,
        to: slide,
        opens,
        waits,
        run: () => this.hideGuide(),
      },
      { up: end, mode: freezes ? undefined : still, twice: swipes === 2, freezes, set: leadsTo, to: still },
      ...(isOneWay ? [] : [{ down: end, to: slide }]),
      ...(isReturning ? [{ down: leadsTo, mode: still, set: end, to: slide }] : []),
    ];
  }

  private secondRules({ at, shows, hides, leadsTo }: SecondLook): SwipeRule[] {
    const look = (): void => {
      this.hideGuide();
      shows?.();
    };
    return [
      { up: this.page.at, set: at, run: look },
      { up: at, if: () => this.isPulled('top'), twice: true, set: leadsTo },
      { down: at, if: () => this.isPulled('rest'), set: this.page.at, run: hides },
    ];
  }

  /** Down from where the page waits: to the page before it, if there is one. */
  private wayBack(): SwipeRule {
    const { at, hasGuide, drag, second } = this.page;
    if (hasGuide) return { down: at, mode: slide, to: still, run: () => this.showGuide(true) };
    return { down: at, mode: still, if: () => !drag || !!second || this.isPulled('rest'), by: -1 };
  }

  /** Without anything to pull it is always where it should be. */
  private isPulled(to: 'top' | 'rest'): boolean {
    const { drag } = this.page;
    return !drag || this.control(drag.part).y === drag[to];
  }

  private hideGuide(): void {
    if (this.page.hasGuide) this.showGuide(false);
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

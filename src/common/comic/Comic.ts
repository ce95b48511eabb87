/**
 * The comic of an episode: full pages that take turns with scrolling strips. It opens strips and pages as the
 * reader swipes, and puts all of them back at a stored position.
 */
import { create, pointer, timer } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { EpisodeContextViewUI } from '#game/common/chapter/EpisodeContextViewUI';
import { setPlayer } from '#game/common/kit/player';
import { fade, type Transition } from '#game/common/kit/Transition';
import type { StepTable } from '../chapter/StepTable';
import type { StripScript } from './BaseIconItem';
import { BaseIconItemContext } from './BaseIconItemContext';
import type { BaseMainbgView } from './BaseMainbgView';
import { ComicGuide } from './ComicGuide';
import type { Figures, TopOf } from './Figures';
import { HallConfig } from './HallConfig';
import { Road } from './Road';

export interface ComicScript {
  /** In the order in which they stand in the table. */
  pages: readonly PageClass[];
  strip: StripScript;
  /** The passages to all pages but the first, in order. */
  turns: readonly Turn[];
  /**
   * The step changes when the reader swipes, not when the next page appears. The turn's row then belongs to the old
   * page, and a strip's last panel may turn the page itself.
   */
  turnsAtOnce?: true;
  /** People and things that stand over the strips of a layer from the episode's beginning. */
  figures?: readonly { layer: number; view: new (topOf: TopOf) => Figures }[];
}

type PageClass = new () => BaseMainbgView;

interface Turn {
  /** The row at which the page turns. */
  at: number;
  /** Where the story forks: the page that this one follows, if it is not the one before it in the list. */
  from?: PageClass;
}

/**
 * A slow swipe only darkens the page, so the strip then comes into sight by itself: after so many ms, so many px a
 * frame.
 */
const EDGE = { after: 400, by: 6 };

export class Comic {
  private readonly pages: (BaseMainbgView | undefined)[] = [];
  private readonly columns = new Map<number, BaseIconItemContext>();
  private figures: Figures[] = [];
  /** The strip that follows the finger; 0 on a page. */
  private level = 0;
  /** The strip has come to its end while the finger is still down. */
  private hasJustEnded = false;
  /** A turn that waits for a running transition. */
  private waiting: FingerDir | undefined;
  private readonly road: Road;
  private readonly guide: ComicGuide;

  constructor(
    private readonly script: ComicScript,
    private readonly steps: typeof StepTable,
    private readonly gui: EpisodeContextViewUI,
    private readonly transition: Transition,
    /** Whether a tap at this step opens something. */
    private readonly opensAt: (step: number) => boolean,
  ) {
    EventCenter.instance.on(EventCenter.UPDATANEXTLV, this, this.updateNextLv);
    EventCenter.instance.on(EventCenter.UPDATALASTLV, this, this.updateLastLv);
    this.figures = (script.figures ?? []).map(({ layer, view }) =>
      gui.top(layer).addChild(create(view, (step: number) => this.columnOf(step)?.topOf(step))),
    );
    this.road = new Road(script, steps);
    this.guide = gui.top(9).addChild(create(ComicGuide, () => this.hasEnded));
  }

  get isOpen(): boolean {
    return this.pages.length > 0;
  }

  /** Opens the first page. Returns false while another transition runs. */
  enter(): boolean {
    return this.change(() => this.openPage(0).enter());
  }

  /**
   * The order counts: the strip moves the step first, then the pages, and the turn of the page looks at the result.
   */
  mouseUp(fingerDir: FingerDir): void {
    const leadsOn = fingerDir === 'UP' && !this.hasJustEnded;
    this.column?.mouseUp(fingerDir);
    let isWarned = false;
    for (const page of this.pages)
      if (page?.visible) isWarned = page.mouseUp(fingerDir, this.hasJustEnded) || isWarned;
    this.hasJustEnded = false;
    this.returnToStrip();
    this.guide.askForSwipe(isWarned);
    if (!isWarned) this.turn(fingerDir);
    // The swipe that leaves the comic opens what comes next.
    if (leadsOn && HallConfig.isStatic && this.hasEnded)
      EventCenter.instance.event(EventCenter.AUTOMOUSECLICK);
  }

  /** Each listener may change the display mode for the next. */
  mouseMove(offset: number, fingerDir: FingerDir): void {
    if (HallConfig.isSliding) this.scroll(offset, fingerDir);
    this.column?.holdPanels(fingerDir);
    for (const one of this.figures) one.mouseStaticMove(offset, fingerDir);
    for (const page of this.pages) page?.mouseStaticMove(offset, fingerDir);
  }

  slowMouseMove(offset: number, fingerDir: FingerDir): void {
    if (HallConfig.isSliding) for (const page of this.pages) page?.slowMouseMove(offset, fingerDir);
    for (const one of this.figures) one.slowMouseStaticMove(offset, fingerDir);
    for (const page of this.pages) page?.slowMouseStaticMove(offset, fingerDir);
  }

  /**
   * At a panel the strip stands where it was left, over the pages that have been read. At a page, that page
   * opens anew over the strips before it.
   */
  replay(): void {
    const { step, index } = UserData.userCmd;
    const road = this.road.to(index);
    const number = road[road.length - 1];
    for (const one of this.figures) one.settle();
    for (const earlier of road.slice(0, -1)) this.openPage(earlier).settle();
    const page = this.openPage(number);
    const panel = this.road.panelAt(number, index);
    // A row that shows nothing: the reader stands on the panel before it.
    if (panel && panel.step !== step) UserData.setStep(panel.step);
    HallConfig.slide();
    this.rebuildStrips(this.road.levels(road, index));
    if (panel) page.settle();
    else page.enter(step);
    this.goTo(this.road.lastPanel(number, index)?.level ?? 0);
    this.carry();
    this.resumeMusic(index);
  }

  /** The music that came with a balloon of an earlier panel still plays. */
  private resumeMusic(index: number): void {
    const { panels, sounds } = this.script.strip;
    for (let i = index - 1; i >= 0; i--) {
      const panel = panels[this.steps.getStepByIndex(i)];
      if (!panel) return;
      const music = panel.bubbles?.findLast(place => place[4]?.music !== undefined)?.[4]?.music;
      if (music === undefined) continue;
      BaseSoundPlay.instance.playMusic(sounds.getUrlByIndex(music));
      return;
    }
  }

  /** Puts its pages as they are at the current position. */
  settle(): void {
    for (const page of this.pages) page?.settle();
    this.carry();
  }

  /** Everything goes, because a scene covers it for good. */
  clear(): void {
    timer.clearAll(this);
    for (const page of this.pages) page?.onRemove();
    this.pages.length = 0;
    for (const column of this.columns.values()) column.onRemove();
    this.columns.clear();
    for (const one of this.figures) one.onRemove();
    this.figures = [];
    this.level = 0;
  }

  onRemove(): void {
    EventCenter.instance.offAll(this);
    this.transition.release(this);
    this.clear();
    this.guide.onRemove();
  }

  private get column(): BaseIconItemContext | undefined {
    return this.columns.get(this.level);
  }

  private columnOf(step: number): BaseIconItemContext | undefined {
    return this.columns.get(this.steps.getLvByStep(step));
  }

  /** A strip has been read, or a page asks for its strip: if there is one in this row or the next, it opens. */
  private updateNextLv(): void {
    const { step, index } = UserData.userCmd;
    const here = this.steps.getLvByStep(step);
    const next = here > 0 && here !== this.level ? here : (this.steps.getDataByIndex(index + 1)?.level ?? 0);
    if (next <= 0 || next === this.level) {
      this.hasJustEnded = pointer.isDown;
      HallConfig.stand();
      return;
    }
    this.column?.cover(true);
    this.columnAt(next).setUpData(this.steps.getCurrLevelArr(next), next);
    this.level = next;
    timer.once(EDGE.after, this, () => timer.frameLoop(1, this, this.showEdge));
  }

  /** A strip has been scrolled back off the screen. */
  private updateLastLv(level: number): void {
    this.gui.strip(level).visible = false;
    const { index } = UserData.userCmd;
    const first = this.steps.setpArr.findIndex(row => row.level === level);
    // A strip that has only just opened has not moved the position yet.
    if (index >= first) UserData.setIndex(index - 1);
    this.goTo(this.steps.getLvByStep(UserData.userCmd.step));
    if (this.level === 0) this.pages.findLast(page => page?.visible)?.uncover();
  }

  /** Back to a strip below, or to a page. */
  private goTo(level: number): void {
    this.level = Math.max(0, level);
    this.column?.cover(false);
  }

  /** A page has let the reader back into its strip. */
  private returnToStrip(): void {
    const level = this.steps.getLvByStep(UserData.userCmd.step);
    if (HallConfig.isSliding && level !== this.level && this.columns.has(level)) this.goTo(level);
  }

  private columnAt(level: number): BaseIconItemContext {
    const home = this.gui.strip(level);
    home.visible = true;
    let column = this.columns.get(level);
    if (!column) {
      column = new BaseIconItemContext(home, this.steps, this.script.strip);
      this.columns.set(level, column);
    }
    return column;
  }

  private rebuildStrips(levels: readonly number[]): void {
    for (const level of levels) {
      this.column?.cover(true);
      this.columnAt(level).initReplayStepData(this.steps.getCurrLevelArr(level), level);
      this.level = level;
    }
  }

  private showEdge(): void {
    if (HallConfig.isSliding && this.column?.isBelow) this.scroll(-EDGE.by, 'UP');
    else timer.clear(this, this.showEdge);
  }

  private scroll(offset: number, fingerDir: FingerDir): void {
    this.column?.mouseMove(offset, fingerDir);
    this.carry();
  }

  private carry(): void {
    for (const page of this.pages) page?.carry(this.placeOf);
  }

  /** Where a panel stands, as far as the reader has come. */
  private readonly placeOf: TopOf = step => {
    const isRead = this.steps.getIndexByStep(step) < UserData.userCmd.index;
    return this.columnOf(step)?.topOf(step) ?? (isRead ? Number.NEGATIVE_INFINITY : undefined);
  };

  /** Turns the page, if the position is at a turn. During a transition it waits for the end of that. */
  private turn(fingerDir: FingerDir): void {
    const { step } = UserData.userCmd;
    const number = this.script.turns.findIndex(turn => turn.at === step);
    if (number < 0 || !HallConfig.isStatic) return;
    if (this.transition.isRunning) {
      this.waiting = fingerDir;
      return;
    }
    if (fingerDir === 'UP') this.turnOn(number);
    if (fingerDir === 'DOWN') this.turnBack(number);
  }

  private turnOn(number: number): void {
    if (this.script.turnsAtOnce) UserData.setIndex(UserData.userCmd.index + 1);
    this.change(() => {
      // No strip follows the finger once a page lies over it.
      this.level = 0;
      this.openPage(number + 1).enter();
    });
  }

  private turnBack(turn: number): void {
    const number = this.road.pageBefore(turn + 1);
    this.change(() => {
      for (const later of this.pages.slice(number + 1)) if (later) later.visible = false;
      this.openPage(number).comeBack();
      for (const one of this.figures) one.settle();
    });
    const { at } = this.script.turns[turn];
    // A strip's last panel may turn the page itself.
    if (this.steps.getLvByStep(at) <= 0) UserData.setStep(this.road.endOf(number).step);
    this.goTo(this.steps.getLvByStep(UserData.userCmd.step));
    if (this.level > 0) HallConfig.slide();
  }

  /** What comes next is no page of this comic. */
  private get hasEnded(): boolean {
    const { step } = UserData.userCmd;
    if (this.pages.length === 0 || this.transition.isRunning || this.steps.getLvByStep(step) > 0)
      return false;
    const isLeft = this.pages.some(page => (page?.page.strip ?? page?.page)?.leadsTo === step);
    return this.opensAt(step) || (isLeft && !this.script.turns.some(turn => turn.at === step));
  }

  private change(covered: () => void): boolean {
    return this.transition.run(this, this.gui, fade, {
      covered,
      ended: () => {
        const { waiting = 'UP' } = this;
        this.waiting = undefined;
        // Also without a swipe that waits: an answer that was given during the change may have moved the position to
        // a turn.
        this.turn(waiting);
      },
    });
  }

  private openPage(number: number): BaseMainbgView {
    let page = this.pages[number];
    if (!page) {
      page = create(this.script.pages[number]);
      page.isFirst = number === 0;
      const { at, until = at, strip } = page.page;
      if (strip) page.firstPanel = this.steps.getDataByIndex(this.steps.getIndexByStep(until) + 1)?.step;
      this.pages[number] = page;
      const { layer, overStrips } = page.page;
      (overStrips ? this.gui.top(layer) : this.gui.pages(layer)).addChild(page);
    }
    page.visible = true;
    EventCenter.instance.event(EventCenter.OPENAUTO, false);
    setPlayer({ taps: true });
    return page;
  }
}

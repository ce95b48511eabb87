/**
 * The comic of an episode: full pages that take turns with scrolling strips. It opens strips and pages as the
 * reader swipes, and puts all of them back at a stored position.
 */
import { create } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import type { StepTable } from '#game/base/StepTable';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { EpisodeContextViewUI } from '#game/common/EpisodeContextViewUI';
import { fade, type Transition } from '#game/common/kit/Transition';
import { HallConfig } from '#game/hall/HallConfig';
import type { StripScript } from './BaseIconItem';
import { BaseIconItemContext } from './BaseIconItemContext';
import type { BaseMainbgView } from './BaseMainbgView';
import type { Figures, TopOf } from './Figures';

export interface ComicScript {
  /** In the order in which they are read. */
  pages: readonly (new () => BaseMainbgView)[];
  strip: StripScript;
  /** The passages between two pages, in order: the row at which a page turns. */
  turns: readonly Turn[];
  /** Rows at which a strip ends in a page, though there are more strips. */
  stops?: readonly number[];
  /**
   * The swipe moves the position at once, not the next page when it shows. The row of a turn then belongs to the
   * page before it, and a strip's last panel may turn the page itself.
   */
  turnsAtOnce?: true;
  /** Who stands over the strips of a layer from the episode's beginning. */
  figures?: readonly { layer: number; view: new (topOf: TopOf) => Figures }[];
  /** Strips up to this level belong to an earlier comic of the episode. */
  above?: number;
}

interface Turn {
  at: number;
  /** Turning back leads into the strip before: the one below this level. */
  strip?: number;
  /** Where the reader then stands, if not at the row before: on a page, or on a panel of a strip. */
  back?: number;
}

export class Comic {
  private readonly pages: (BaseMainbgView | undefined)[] = [];
  private readonly columns = new Map<number, BaseIconItemContext>();
  private figures: Figures[] = [];
  /** The strip that follows the finger. */
  private level = 0;
  /** A turn that waits for a running transition. */
  private waiting: FingerDir | undefined;

  constructor(
    private readonly script: ComicScript,
    private readonly steps: typeof StepTable,
    private readonly gui: EpisodeContextViewUI,
    private readonly transition: Transition,
  ) {
    EventCenter.instance.on(EventCenter.UPDATANEXTLV, this, this.updateNextLv);
    EventCenter.instance.on(EventCenter.UPDATALASTLV, this, this.updateLastLv);
    this.figures = (script.figures ?? []).map(({ layer, view }) =>
      gui.top(layer).addChild(create(view, (step: number) => this.column?.topOf(step))),
    );
  }

  /** Opens the first page; whether it could. */
  enter(): boolean {
    return this.change(() => this.openPage(0).enter());
  }

  /** The strip, then the pages, then the turn: each sees the step that the one before has left. */
  mouseUp(fingerDir: FingerDir): void {
    this.column?.mouseUp(fingerDir);
    for (const page of this.pages) if (page?.visible) page.mouseUp(fingerDir);
    this.turn(fingerDir);
  }

  mouseMove(offset: number, fingerDir: FingerDir): void {
    this.column?.mouseMove(offset, fingerDir);
  }

  slowMouseMove(offset: number, fingerDir: FingerDir): void {
    for (const page of this.pages) page?.slowMouseMove(offset, fingerDir);
  }

  mouseDialogMove(offset: number, fingerDir: FingerDir): void {
    this.column?.mouseDialogMove(offset, fingerDir);
  }

  mouseStaticMove(offset: number, fingerDir: FingerDir): void {
    for (const one of this.figures) one.mouseStaticMove(offset, fingerDir);
    for (const page of this.pages) page?.mouseStaticMove(offset, fingerDir);
  }

  slowMouseStaticMove(offset: number, fingerDir: FingerDir): void {
    for (const one of this.figures) one.slowMouseStaticMove(offset, fingerDir);
    for (const page of this.pages) page?.slowMouseStaticMove(offset, fingerDir);
  }

  /**
   * At a panel the strip stands where it was left, over the pages that have been read. At a page, that page
   * opens anew over the strips before it.
   */
  replay(): void {
    const { steps } = this;
    const { step } = UserData.userCmd;
    const reached = UserData.userCmd.index - (this.script.turnsAtOnce ? 1 : 0);
    const last = this.script.turns.filter(turn => steps.getIndexByStep(turn.at) <= reached).length;
    const isPanel = steps.getLvByStep(step) > 0;
    for (const one of this.figures) one.settle();
    for (let i = 0; i < last; i++) this.openPage(i).settle();
    const page = this.openPage(last);
    if (isPanel) {
      page.settle();
      this.goToPanelBefore(step);
      HallConfig.slide();
      this.rebuildStrips();
      return;
    }
    if (last > 0) {
      this.goToPanelBefore(step);
      this.rebuildStrips();
      this.level = 0;
    }
    page.enter(step);
  }

  /** Its pages look again as the position wants them. */
  settle(): void {
    for (const page of this.pages) page?.settle();
  }

  /** Everything goes, because a scene covers it for good. */
  clear(): void {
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
  }

  private get column(): BaseIconItemContext | undefined {
    return this.columns.get(this.level);
  }

  /** A strip has been read, or a page asks for its strip: the next one that has panels opens. */
  private updateNextLv(level: number): void {
    const next = this.script.stops?.includes(UserData.userCmd.step) ? undefined : this.nextLevel(level);
    if (next === undefined) {
      HallConfig.stand();
      return;
    }
    this.columnAt(next).setUpData(this.steps.getCurrLevelArr(next), next);
    this.level = next;
  }

  /** A strip has been scrolled back off the screen. */
  private updateLastLv(level: number): void {
    this.gui.strip(level).visible = false;
    const { index } = UserData.userCmd;
    const first = this.steps.setpArr.findIndex(row => row.level === level);
    // A strip that has only just opened has not moved the position yet.
    if (index >= first) UserData.setIndex(index - 1);
    this.level = level - 1;
    const isOnPage = this.steps.getLvByStep(UserData.userCmd.step) <= 0;
    if (isOnPage) this.pages.findLast(page => page?.visible)?.uncover();
  }

  private nextLevel(level: number): number | undefined {
    for (let next = level + 1; next <= EpisodeContextViewUI.levels; next++) {
      if (this.steps.getCurrLevelArr(next).length > 0) return next;
    }
    return undefined;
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

  /** Turns a page, if the position stands on a passage. A turn during a transition waits for its end, whole. */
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

  private turnBack(number: number): void {
    const { strip, at, back } = this.script.turns[number];
    this.change(() => {
      this.openPage(number).comeBack();
      const later = this.pages[number + 1];
      if (later) later.visible = false;
      for (const one of this.figures) one.settle();
    });
    if (back !== undefined) UserData.setStep(back);
    const level = this.steps.getLvByStep(back ?? at);
    if (level > 0) {
      this.level = level;
      HallConfig.slide();
    }
    if (level > 0 || back !== undefined) return;
    UserData.setIndex(UserData.userCmd.index - 1);
    if (strip === undefined) return;
    EventCenter.instance.event(EventCenter.UPDATALASTLV, strip);
    HallConfig.slide();
  }

  private change(covered: () => void): boolean {
    return this.transition.run(this, this.gui, fade, {
      covered,
      ended: () => {
        const { waiting } = this;
        this.waiting = undefined;
        if (waiting) this.turn(waiting);
      },
    });
  }

  private openPage(number: number): BaseMainbgView {
    let page = this.pages[number];
    if (!page) {
      page = create(this.script.pages[number]);
      this.pages[number] = page;
      const { layer, overStrips } = page.page;
      (overStrips ? this.gui.top(layer) : this.gui.pages(layer)).addChild(page);
    }
    page.visible = true;
    EventCenter.instance.event(EventCenter.OPENAUTO, false);
    return page;
  }

  /** The row that closes a strip shows nothing: the reader stands on the panel before it. */
  private goToPanelBefore(step: number): void {
    const rows = this.steps.setpArr;
    let index = this.steps.getIndexByStep(step);
    while (index > 0 && (rows[index].heigth === 0 || rows[index].level < 0)) index--;
    if (rows[index].step !== UserData.userCmd.step) UserData.setStep(rows[index].step);
  }

  private rebuildStrips(): void {
    const current = this.steps.getLvByStep(UserData.userCmd.step);
    for (let level = (this.script.above ?? 0) + 1; level <= current; level++) {
      const rows = this.steps.getCurrLevelArr(level);
      if (rows.length === 0) continue;
      this.columnAt(level).initReplayStepData(rows, level);
      this.level = level;
    }
  }
}

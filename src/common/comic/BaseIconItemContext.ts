/**
 * A strip that scrolls under the finger: one level of the comic, of which two panels exist at a time. It
 * advances the reading position as panels come into view and hands over at both ends.
 */
import { type Box, create } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { StepInfoRow, StepTable } from '../chapter/StepTable';
import { BaseIconItem, type StripScript } from './BaseIconItem';
import { HallConfig } from './HallConfig';

/** How far the reader has to pull the last panel up before the strip ends. */
const PULL = 10;
/** A strip that has just opened comes up by itself to this share of the screen's height. */
const EDGE = 0.92;
/** How close to its edge a panel counts as being there. */
const REACH = 5;

export class BaseIconItemContext {
  private rows: readonly StepInfoRow[] = [];
  private level = 0;
  /** The strip ends when its lower edge is in view. */
  private lastPanel: StepInfoRow | undefined;
  private items: BaseIconItem[] = [];
  /** The panel that has stopped the strip, and waits for the reader's swipes. */
  private held: BaseIconItem | undefined;
  private readonly screen = LayerManager.FitScreenLong;
  /** How far neighbouring panels lie over each other. */
  private readonly overlap: number;

  constructor(
    private readonly home: Box,
    private readonly steps: typeof StepTable,
    private readonly strip: StripScript,
  ) {
    this.overlap = strip.overlap ?? 2;
  }

  /** Starts a level from its beginning: the strip waits just below the screen. */
  setUpData(rows: readonly StepInfoRow[], level: number): void {
    this.fill(rows, level);
    const [first, second] = rows;
    this.addItem(first, this.screen);
    if (second) this.addItem(second, this.screen + first.heigth);
    // Stored now, because the reader may leave before the first swipe.
    if (first.step === UserData.userCmd.step) UserData.placeStrip(first.step, this.screen);
  }

  /** Rebuilds a level around the stored position; a level that has been read stands as it was left. */
  initReplayStepData(rows: readonly StepInfoRow[], level: number): void {
    this.fill(rows, level);
    const here = rows.findIndex(row => row.step === UserData.userCmd.step);
    const isRead = here < 0;
    const last = isRead ? rows.length - 1 : here;
    const [first, second] = rows.slice(Math.max(0, last - 1));
    this.addItem(first, this.screen - first.heigth);
    if (second) this.addItem(second, this.screen - this.overlap);
    for (const row of rows.slice(0, isRead ? undefined : here)) this.steps.setuiStateArr(row.step, true);
    const current = this.items.find(item => item.row === rows[here]);
    const shift = current ? this.storedPlace(current) - current.y : -(second?.heigth ?? 0);
    for (const item of this.items) item.y += shift;
    if (current?.row.sliderType === 1) this.stopAt(current);
    this.replayItems(isRead);
  }

  /** The next strip has opened over it, or is gone again. */
  cover(isCovered: boolean): void {
    for (const item of this.items) item.cover(isCovered);
  }

  /** Whether it has opened but still lies below the screen. */
  get isBelow(): boolean {
    return this.items.length > 0 && this.highest.y > EDGE * this.screen;
  }

  /** The top of the panel of a step; nothing if that panel is not on the stage. */
  topOf(step: number): number | undefined {
    for (const item of this.items) if (item.row.step === step) return item.y;
    return undefined;
  }

  /** A swipe to the side scrolls nothing. */
  mouseMove(offset: number, fingerDir: FingerDir): void {
    if (this.items.length === 0 || (fingerDir !== 'UP' && fingerDir !== 'DOWN')) return;
    const way = this.wayToHold(offset, fingerDir === 'UP');
    for (const item of this.items) {
      item.y += way;
      item.mouseMove(fingerDir);
    }
    this.scroll(fingerDir === 'UP' ? 1 : -1);
    this.checkEnds(fingerDir);
  }

  mouseUp(fingerDir: FingerDir): void {
    for (const item of this.items) item.mouseUp(fingerDir);
  }

  /** Panels that wait for the reader's swipes stop the strip, or let it go. */
  holdPanels(fingerDir: FingerDir): void {
    for (const item of this.items) if (item.edge) this.hold(item, fingerDir);
  }

  onRemove(): void {
    for (const item of this.items) item.onRemove();
    this.items = [];
  }

  private fill(rows: readonly StepInfoRow[], level: number): void {
    this.onRemove();
    this.rows = rows;
    this.level = level;
    this.held = undefined;
    this.lastPanel = rows.findLast(row => row.heigth > 0);
  }

  private get minStep(): number {
    return this.rows[0].step;
  }

  private get maxStep(): number {
    return this.rows[this.rows.length - 1].step;
  }

  private addItem(row: StepInfoRow, y: number): BaseIconItem {
    const item = create(BaseIconItem, this.strip);
    this.items.push(item);
    this.home.addChild(item);
    item.y = y;
    item.setData(row, row.step === this.minStep);
    return item;
  }

  /** Runs for every pixel of a finger, so nothing here makes objects that are thrown away. */
  private scroll(by: 1 | -1): void {
    this.pin(by);
    const edge = by > 0 ? this.lowest.bottom - this.overlap : this.highest.y + this.overlap;
    this.advance(by);
    this.recycle(by, edge);
  }

  /** Moves the reading position by one when the neighbouring panel has come into view. */
  private advance(by: 1 | -1): void {
    const next = UserData.userCmd.step + by;
    for (const item of this.items) {
      const isNext = item.row.step === next && this.isInView(item, by);
      // The place is stored before the step that it belongs to, so that a reload lands on the same panel.
      if (item.row.heigth > 0 && (isNext || item.row.step === UserData.userCmd.step))
        UserData.placeStrip(item.row.step, item.y);
      if (isNext) UserData.setStep(next);
    }
  }

  private isInView({ y, bottom, row }: BaseIconItem, by: 1 | -1): boolean {
    if (by > 0) return y > 0 && y < this.screen;
    return bottom >= this.screen && bottom < this.screen + row.heigth / 2;
  }

  /** A panel that has left the screen takes the next row, beyond the edge of the other one. */
  private recycle(by: 1 | -1, edge: number): void {
    const { step } = UserData.userCmd;
    for (const item of this.items) {
      const hasLeft = by > 0 ? item.bottom <= 0 : item.bottom >= this.screen;
      if (item.row.step !== step - by || !hasLeft) continue;
      const row = this.rowOf(step + by);
      if (!row) return;
      item.setData(row, row.step === this.minStep);
      item.y = by > 0 ? edge : edge - row.heigth;
      this.items.sort((a, b) => a.row.step - b.row.step);
      for (const one of this.items) this.home.addChild(one);
      return;
    }
  }

  private rowOf(step: number): StepInfoRow | undefined {
    for (const row of this.rows) if (row.step === step) return row;
    return undefined;
  }

  private get lowest(): BaseIconItem {
    const [first, second] = this.items;
    return second && second.bottom > first.bottom ? second : first;
  }

  private get highest(): BaseIconItem {
    const [first, second] = this.items;
    return second && second.y < first.y ? second : first;
  }

  private checkEnds(fingerDir: FingerDir): void {
    if (fingerDir === 'UP') {
      const last = this.itemOf(this.lastPanel);
      if (!last || last.bottom < 0 || last.bottom > this.screen - PULL) return;
      const rest = this.screen - last.bottom;
      for (const item of this.items) item.y += rest;
      // The end row of a strip whose last panel is lower than the screen has not been loaded yet.
      if (UserData.userCmd.step === last.row.step) UserData.setStep(this.maxStep);
      EventCenter.instance.event(EventCenter.UPDATANEXTLV, this.level);
    } else if (
      fingerDir === 'DOWN' &&
      UserData.userCmd.step <= this.minStep &&
      this.highest.y >= this.screen
    ) {
      EventCenter.instance.event(EventCenter.UPDATALASTLV, this.level);
    }
  }

  private itemOf(row: StepInfoRow | undefined): BaseIconItem | undefined {
    for (const item of this.items) if (item.row === row) return item;
    return undefined;
  }

  /** A glide takes many pixels at once, and must not carry a panel past the edge at which it stops the strip. */
  private wayToHold(offset: number, isUp: boolean): number {
    const sign = isUp ? -1 : 1;
    for (const item of this.items) {
      if (!item.edge || item.hasPlayed === isUp) continue;
      const way = 1 - REACH - sign * this.placeOf(item);
      if (way > 0 && way < Math.abs(offset)) return sign * way;
    }
    return offset;
  }

  /** How far below the screen's edge the panel's own still is. */
  private placeOf({ edge, y, bottom }: BaseIconItem): number {
    return edge === 'top' ? y : bottom - this.screen;
  }

  /** Stops the strip at this panel until all its swipes have been played (scrolling up) or undone (scrolling down). */
  private hold(item: BaseIconItem, fingerDir: FingerDir): void {
    const { y, bottom } = item;
    const isUp = fingerDir === 'UP';
    if (!isUp && fingerDir !== 'DOWN') return;
    const place = this.placeOf(item);
    const isHere = isUp ? place <= REACH && bottom >= 0 : place >= -REACH && y <= this.screen;
    if (!isHere) return;
    const waits = item.hasPlayed !== isUp;
    if (waits) {
      this.held = item;
      HallConfig.stand();
      // Exactly at the edge, so that the next move in either direction finds the panel there.
      for (const one of this.items) one.y -= place;
    } else if (this.held === item) {
      this.held = undefined;
      HallConfig.slide();
    }
  }

  /** A full page in the strip stops it once on the way up, and once more on the way down. */
  private pin(by: 1 | -1): void {
    for (const item of this.items) {
      const { row, y } = item;
      const hasCome = by > 0 ? y < 0 && y > -this.screen : y > 0 && y < this.screen;
      if (row.sliderType !== 1 || !hasCome || this.steps.getuiStateArr(row.step) === by > 0) continue;
      this.steps.setuiStateArr(row.step, by > 0);
      HallConfig.stand();
      if (by > 0) UserData.setStep(row.step);
      this.placePinned(item);
      return;
    }
  }

  /** A reader who comes back to a full page finds the strip standing at it. */
  private stopAt(page: BaseIconItem): void {
    this.steps.setuiStateArr(page.row.step, true);
    HallConfig.stand();
    this.placePinned(page);
  }

  /** The page fills the screen; the panel before it waits above, the one after it below. */
  private placePinned(page: BaseIconItem): void {
    page.y = 0;
    const other = this.items.find(item => item !== page);
    if (other) other.y = other.row.step < page.row.step ? -other.row.heigth : page.row.heigth;
  }

  /** The stored place, unless this panel would be off the screen there: then it belongs to another strip. */
  private storedPlace({ y, row }: BaseIconItem): number {
    const { itemPos } = UserData;
    return itemPos > -row.heigth && itemPos <= this.screen ? itemPos : y;
  }

  /** What has been seen stands as it was. Of the voices only the last one is heard. */
  private replayItems(isRead: boolean): void {
    let last: number | undefined;
    for (const item of this.items) last = item.replay(isRead) ?? last;
    if (last !== undefined && !isRead)
      BaseSoundPlay.instance.playYuYinSound(this.strip.voices.getUrlByIndex(last));
  }
}

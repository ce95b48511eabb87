/** Reads on by itself: slowly, waiting for every line and its voice, or quickly. */
import { timer } from '#engine';
import { UserData } from '#game/base/UserData';
import { variant } from '#game/base/variant';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { LayerManager } from '#game/baseClass/LayerManager';
import { playClick } from '#game/common/soundinfo/taps';
import type { HallViewUI } from '../ui/HallViewUI';

const OFF = 0;
const SLOW = 1;
const QUICK = 2;
const PACE: Record<number, number> = { [SLOW]: 1000, [QUICK]: 500 };

export class AutoPlay {
  /** A line is being typed or spoken; only the quick mode does not wait for it. */
  private isLineRunning = false;
  /** The scene can go on by itself: no choice, card or small game waits for the reader. */
  private isOpen = false;

  constructor(
    private readonly gui: HallViewUI,
    private readonly advance: () => void,
  ) {
    const bus = EventCenter.instance;
    bus.on(EventCenter.OPENAUTO, this, this.OPENAUTO);
    bus.on(EventCenter.OPENAUTOMASK, this, this.OPENAUTOMASK);
    bus.on(EventCenter.STOPAUTO, this, this.STOPAUTO);
    // In a host app the buttons stay awake while somebody chats.
    if (!variant.hasHost) {
      bus.on(EventCenter.HIDE_SHIELD_BTN, this, this.onHideShield);
      bus.on(EventCenter.OPEN_SHIELD_BTN, this, this.onOpenShield);
    }
    gui.point1.on('click', this, this.pointClick);
    gui.btnQuick.on('click', this, this.quickClick);
  }

  /** For another chapter: the buttons take taps again, and no line is running. */
  reset(): void {
    this.onOpenShield();
    this.isLineRunning = false;
  }

  onRemove(): void {
    EventCenter.instance.offAll(this);
    timer.clearAll(this);
  }

  /** A scene can be read on by itself; a comic cannot. */
  private OPENAUTO(isShown: boolean): void {
    this.gui.box_auto.visible = isShown;
    this.gui.box_auto.alpha = 1;
    this.isLineRunning = false;
    this.engage(isShown);
  }

  /** A choice, a card or a small game waits for the reader, or no longer does. */
  private OPENAUTOMASK(isOpen: boolean): void {
    this.gui.box_auto.alpha = isOpen ? 1 : 0;
    this.engage(isOpen && this.gui.box_auto.visible);
  }

  private STOPAUTO(isStopped: boolean): void {
    this.isLineRunning = isStopped;
    if (UserData.isAuto === SLOW) this.restart();
  }

  /** A chat has its own field where the buttons are. */
  private onHideShield(): void {
    this.gui.box_auto.mouseEnabled = false;
  }

  private onOpenShield(): void {
    this.gui.box_auto.mouseEnabled = undefined;
  }

  private pointClick(): void {
    this.choose(SLOW, 1004);
  }

  private quickClick(): void {
    this.choose(QUICK, 1005);
  }

  /** The lit button switches off, the other one switches over. */
  private choose(mode: number, report: number): void {
    playClick();
    UserData.isAuto = UserData.isAuto === mode ? OFF : mode;
    if (UserData.isAuto !== OFF) UserData.report_click_otherbutton(report);
    this.engage(this.isOpen);
  }

  private engage(isOpen: boolean): void {
    const { isAuto } = UserData;
    this.isOpen = isOpen;
    this.gui.point2.visible = isAuto === SLOW;
    this.gui.quickSelect.visible = isAuto === QUICK;
    this.gui.automask.visible = isOpen && isAuto !== OFF;
    this.restart();
  }

  private restart(): void {
    const { isAuto } = UserData;
    const waits = isAuto === SLOW && this.isLineRunning;
    if (this.gui.automask.visible && !waits) timer.loop(PACE[isAuto], this, this.tick);
    else timer.clear(this, this.tick);
  }

  /** Whoever looks at a window or a question must not lose her place behind it. */
  private tick(): void {
    if (!LayerManager.isCovered) this.advance();
  }
}

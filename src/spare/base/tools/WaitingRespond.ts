/** Asks the reader to wait for an answer, and lets go when none comes. */
import { create, timer } from '#engine';
import { QuickUtils } from '#game/base/tools/QuickUtils';
import { LayerManager } from '#game/baseClass/LayerManager';
import { WaitingRespondPanelUI } from '#game/spare/common/ui/WaitingRespondPanelUI';
import { Debug } from '#game/tool/Debug';

const TIPS = ['登录中...', '加载资源中...', '请求数据中...', '版本更新中...', '连接服务器中...'];
const CONNECTION = 5;

export class WaitingRespond {
  static readonly instance = new WaitingRespond();
  /** The current wait. */
  static loadinObj: { title: string } | undefined;
  /**
   * Built on the first use of `gui` and kept from then on; hiding only makes it invisible.
   */
  private static panel: WaitingRespondPanelUI | undefined;

  static get gui(): WaitingRespondPanelUI {
    WaitingRespond.panel ??= WaitingRespond.instance.initView();
    return WaitingRespond.panel;
  }

  /** The types: 1 login, 2 files, 3 data, 4 update, 5 connection. Without a limit in milliseconds (0) it stays. */
  showWaitingView(type = 1, limit = 10_000): void {
    // Ends the wait before this one, with its timers. Otherwise the old limit would close the new
    // panel too early, and two loops would turn the circle.
    this.hideWaitingView();
    const { gui } = WaitingRespond;
    // Types count from 1 and the list from 0. Type 7 reads place 6, finds nothing and gets the
    // first text.
    const title = TIPS[type - 1] ?? TIPS[0];
    WaitingRespond.loadinObj = { title };
    gui.txt_context.text = title;
    gui.visible = true;
    LayerManager.mainUI.normal.addChild(gui);
    // At 8 degrees every 10 ms, a full turn takes 45 steps, or 450 ms.
    timer.loop(10, this, this.rotatecircle);
    if (limit > 0)
      timer.once(limit, this, type === CONNECTION ? this.requestSocketTimeOut : this.requestTimeOut);
  }

  hideWaitingView(): void {
    // Both the loop and the limit are registered under this object, so one call removes them.
    timer.clearAll(this);
    WaitingRespond.loadinObj = undefined;
    WaitingRespond.gui.visible = false;
  }

  private initView(): WaitingRespondPanelUI {
    const gui = create(WaitingRespondPanelUI);
    gui.bg.height = LayerManager.FitScreenLong;
    QuickUtils.correctVFromTop(gui.kuang);
    return gui;
  }

  private rotatecircle(): void {
    WaitingRespond.gui.zhuanq.rotation += 8;
  }

  private requestTimeOut(): void {
    // The log has to come before hiding, which clears `loadinObj`.
    Debug.log(`requestTimeOut____${JSON.stringify(WaitingRespond.loadinObj)}`);
    this.hideWaitingView();
  }

  private requestSocketTimeOut(): void {
    Debug.log(`requestSocketTimeOut______${JSON.stringify(WaitingRespond.loadinObj)}`);
    this.hideWaitingView();
  }
}

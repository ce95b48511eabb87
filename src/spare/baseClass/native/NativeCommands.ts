/** Everything that a native shell can be asked for. In a browser nobody answers. */
import { shell } from '#engine';
import { type Answered, ExternInterface } from '#game/baseClass/ExternInterface';
import { spareSettings } from '#game/spare/base/spareSettings';
import { DeviceConfig } from '#game/spare/baseClass/DeviceConfig';
import { isObject, parseJson } from '#game/tool/json';
import { Commands } from './Commands';

interface Installed {
  appurl: string;
  isInstalled: number;
}

export class NativeCommands extends ExternInterface {
  /** Whether events are counted. */
  static openstatic = true;
  static lastFPS = 30;
  private static reactivated: (() => void) | undefined;

  /** Like `call`, but every further answer to the command is heard as well, until `OnRemoveCallBack`. */
  static callAlways(cmd: number, body: unknown, callback: Answered): number {
    const cmdid = NativeCommands.call(cmd, body, data => {
      NativeCommands.callbacks.set(cmdid, callback);
      callback(data);
    });
    return cmdid;
  }

  static OnRemoveCallBack(cmdid: number): void {
    NativeCommands.callbacks.delete(cmdid);
  }

  static showSplash(): void {
    NativeCommands.call(Commands.CMD_SHOWSPLASH);
  }

  static hideSplash(): void {
    NativeCommands.call(Commands.CMD_HIDESPLASH);
  }

  static OpenURL(url: string): void {
    NativeCommands.call(Commands.CMD_OPEN_URL, { url });
  }

  static SetFrameRate(fps: number): void {
    NativeCommands.lastFPS = fps;
    NativeCommands.call(Commands.CMD_FRAME_RATE, fps);
  }

  static SetPingUrl(url: string): void {
    NativeCommands.call(Commands.CMD_PING_URL, url);
  }

  static vibrate(): void {
    NativeCommands.call(Commands.CMD_VIBRATE, { du: 500 });
  }

  static setPasteBoard(str: string): void {
    NativeCommands.call(Commands.CMD_SET_PASTEBOARD, { title: str });
  }

  static setPasteBoardAndOpenJX(str: string): void {
    NativeCommands.call(Commands.CMD_JX_TEXT, { text: str });
  }

  static setPasteBoardAndOpenJX2(str: string): void {
    NativeCommands.setPasteBoard(str);
    NativeCommands.OpenURL('tavo://');
  }

  static getPasteBoard(callback: Answered): void {
    NativeCommands.call(Commands.CMD_GET_PASTEBOARD, {}, callback);
  }

  static getCopyContest(callback: (copied: { paste: unknown }) => void): void {
    NativeCommands.getPasteBoard(paste => callback({ paste }));
  }

  /** Answers with those of the app links that lead somewhere. */
  static checkInstalls(apps: readonly string[], callback: (installed: string[]) => void): void {
    const asked = apps.map(appurl => ({ appurl, isInstalled: 0 }));
    NativeCommands.call(Commands.CMD_CHECK_APPS, asked, data => {
      const answer = parseJson(String(data));
      const found = Array.isArray(answer) ? answer.filter(isObject) : [];
      callback((found as unknown as Installed[]).filter(app => app.isInstalled === 1).map(app => app.appurl));
    });
  }

  /** The address with which the app was opened. */
  static getOpenUrl(callback: Answered): void {
    NativeCommands.call(Commands.CMD_GET_OPENURL, {}, callback);
  }

  static GetNetworkStatus(callback: Answered): void {
    if (DeviceConfig.isAndroid) NativeCommands.call(Commands.CMD_NET, {}, callback);
    else shell()?.desktop?.('', callback);
  }

  static decrypt(content: string, key: string, callback: Answered): void {
    NativeCommands.call(Commands.CMD_DECRYPT, { content, key }, callback);
  }

  static encrypt(content: string, key: string, callback: Answered): void {
    NativeCommands.call(Commands.CMD_ENCRYPT, { content, key }, callback);
  }

  /** Calls back now, and whenever the app comes to the front again. The last one who asks is called. */
  static startMonActive(callback: () => void): void {
    const isWatching = NativeCommands.reactivated !== undefined;
    NativeCommands.reactivated = callback;
    if (!isWatching) NativeCommands.watch();
  }

  static statictsEvent(data: unknown): void {
    if (NativeCommands.openstatic) NativeCommands.call(Commands.CMD_INVOKE_METHOD, data);
  }

  /** Logs the reader in at the messenger. */
  static jxLogin(callback: Answered): void {
    shell()?.login?.(DeviceConfig.JX_KEY, callback);
  }

  /** Starts a newer game, if the publisher has said where it is. */
  static hotUpdate(): void {
    const { hotUpdateUrl } = spareSettings;
    if (hotUpdateUrl.startsWith('https://')) shell()?.load?.(hotUpdateUrl);
  }

  private static watch(): void {
    NativeCommands.call(Commands.CMD_WHEN_REACTIVE, {}, () => NativeCommands.watch());
    NativeCommands.reactivated?.();
  }
}

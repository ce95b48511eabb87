/** Sends numbered commands to the native shell and brings its answers back. In a browser nothing happens. */
import { sendNative } from '#engine';
import { isObject, parseJson } from '#game/tool/json';
import { BaseConfig } from './BaseConfig';

export type Answered = (data: unknown) => void;

const GET_APP_INFO = 9;

export class ExternInterface {
  private static cmdid = 0;
  protected static readonly callbacks = new Map<number, Answered>();

  /** The number under which the answer comes; 0 when nobody waits for one. */
  static call(cmd: number, body: unknown = '', callback?: Answered): number {
    ExternInterface.cmdid += 1;
    const cmdid = callback ? ExternInterface.cmdid : 0;
    if (callback) ExternInterface.callbacks.set(cmdid, callback);
    sendNative(JSON.stringify({ cmd, cmdid, body }), text => {
      const answer = parseJson(text);
      if (isObject(answer) && 'cmdid' in answer)
        ExternInterface.onCallBack(Number(answer.cmdid), answer.data);
      else callback?.(text);
    });
    return cmdid;
  }

  static onCallBack(cmdid: number, data: unknown): void {
    const callback = ExternInterface.callbacks.get(cmdid);
    ExternInterface.callbacks.delete(cmdid);
    callback?.(data);
  }

  /** Asked once at the start; nothing waits for it. */
  static getAppInfo(): void {
    ExternInterface.call(GET_APP_INFO, '', data => {
      const info = parseJson(String(data));
      if (isObject(info)) BaseConfig.takeAppInfo(info);
    });
  }
}

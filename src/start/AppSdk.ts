/** The host app around the game: what the game asks of it, and what it tells the game. */
import { storage } from '#engine';
import { HostCalls } from '#game/base/HostCalls';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { AlterView } from '#game/common/ui/AlterView';
import { isObject, textOf } from '#game/tool/json';

declare global {
  /** The host calls it with one of the codes below, as a number or a text. */
  var onEventNotify: ((event: number | string, json?: unknown) => void) | undefined;
}

const EVENTS = new Map<string, (json: unknown) => void>(
  Object.entries({
    3: () => EventCenter.instance.event(EventCenter.OPEN_ONSHOW),
    4: () => EventCenter.instance.event(EventCenter.CLOSE_WEB),
    5: () => EventCenter.instance.event(EventCenter.OPEN_ONHIDE),
    1000: json => sayShared('Tavo', json),
    1001: json => sayShared('Pelio', json),
    10001: () => BaseSoundPlay.instance.onShow(),
  }),
);

export class AppSdk extends HostCalls {
  /** From now on the game hears the host. */
  static onEventNotify(): void {
    globalThis.onEventNotify = (event, json) => {
      console.log(`onEventNotify===event=${event}/${textOf(json)}`);
      try {
        EVENTS.get(String(event))?.(json);
      } finally {
        // The page may not live to see another frame.
        storage.flush();
      }
    };
  }
}

function sayShared(messenger: string, result: unknown): void {
  if (!isObject(result)) return;
  const code = Number(result.code);
  if (code === 1) AlterView.smallPop(`${messenger}分享成功`);
  else if (code === -1) AlterView.smallPop(`${messenger}分享失败`);
  else AlterView.smallPop(`取消${messenger}分享`);
}

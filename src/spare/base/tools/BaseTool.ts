/** Small helps with stored values, records and versions. */
import type { Control, Point } from '#engine';
import { TimeManager } from '#game/spare/qv/utils/TimeManager';
import { StoredValues } from '#game/tool/StoredValues';

declare global {
  /** A page that needs digests brings a library for them. */
  var md5: ((text: string) => string) | undefined;
  var sha1: ((text: string) => string) | undefined;
}

export class BaseTool extends StoredValues {
  static getTimeStampByLocalTime(): number {
    return TimeManager.unixtime;
  }

  /** Whether the reader was already here today; from now on it is so. */
  static isSameLogin(): boolean {
    const now = TimeManager.instance.date;
    const today = `${now.getMonth()}/${now.getDate()}`;
    const isSame = BaseTool.getLocalVar('currLocialTime') === today;
    BaseTool.setLocalVar('currLocialTime', today);
    return isSame;
  }

  /** Where a control's own place lies in a container around it, or on the stage. */
  static localToGlobal(sprite: Control, top?: Control): Point {
    let { x, y } = sprite;
    for (let at = sprite.parent; at && at !== top; at = at.parent) {
      x = at.x + (x - at.anchorX * at.width) * at.scaleX;
      y = at.y + (y - at.anchorY * at.height) * at.scaleY;
    }
    return { x, y };
  }

  static sortObjByKey<Value>(_obj: Record<string, Value> = {}): Record<string, Value> {
    return Object.fromEntries(Object.entries(_obj).sort(([one], [other]) => (one < other ? -1 : 1)));
  }

  /** A row for each entry, for lists on screen. */
  static getKeyValue<Value>(_arr: Record<string, Value> | readonly Value[]): { uid: string; text: Value }[] {
    return Object.entries(_arr).map(([uid, text]) => ({ uid, text }));
  }

  static hdSerialize(obj: Record<string, string | number | boolean>): string {
    return Object.entries(obj)
      .map(pair => pair.map(encodeURIComponent).join('='))
      .join('&');
  }

  /** 1 when the first one is newer, −1 when it is older. The first three parts are read as one number. */
  static compareVersion(aVer?: string, bVer?: string): number {
    if (!aVer || !bVer) return 0;
    const [one, other] = [aVer, bVer].map(version => Number(version.split('.').slice(0, 3).join('')));
    return Math.sign(one - other);
  }

  /** Nothing on a page without the library. */
  static md5(_str: string): string | undefined {
    return globalThis.md5?.(_str);
  }

  static sha1(_str: string): string | undefined {
    return globalThis.sha1?.(_str);
  }
}

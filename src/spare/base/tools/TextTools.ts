/** Writes numbers, dates and addresses, and reads names that were cut off. */
import { Debug } from '#game/tool/Debug';

/** As much of a document's node as is needed. */
interface XmlNode {
  readonly nodeName: string;
  readonly nodeType: number;
  readonly nodeValue: string | null;
  readonly firstChild: XmlNode | null;
  readonly childNodes: Iterable<XmlNode>;
}

const ELEMENT = 1;
const TEXT = 3;

export class TextTools {
  /** "2024/3/5" from seconds. */
  static getTimeStr(num: number): string {
    const date = new Date(num * 1000);
    return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('/');
  }

  /** From a million on, in ten thousands. */
  static formatNumber(num: number): string {
    return num >= 1_000_000 ? `${Math.trunc(num / 10_000)}万` : `${Math.trunc(num)}`;
  }

  /** Texts and bytes are ready to send; anything else becomes pairs of name and value. */
  static buildQuery<Ready extends string | ArrayBuffer>(param: Ready | object): Ready | string {
    if (typeof param === 'string' || param instanceof ArrayBuffer) return param as Ready;
    return Object.entries(param)
      .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
      .join('&');
  }

  /** The value of a name in the query part of an address, which is the page's own if no other is given. */
  static getUrlParam(name: string, address = globalThis.location?.href ?? ''): string | null {
    return new URLSearchParams(address.replace(/^[^?]*/, '')).get(name);
  }

  static decodeCheck(name: string): boolean {
    try {
      decodeURI(name);
      return true;
    } catch {
      return false;
    }
  }

  /** As much of an encoded name as can be read; a server may have cut it in the middle of a character. */
  static decodeNickName(name = ''): string {
    const whole = name.replace(/%$/, '');
    for (let length = whole.length; length > 0; length -= 1) {
      const start = whole.slice(0, length);
      if (TextTools.decodeCheck(start)) return decodeURI(start);
    }
    return whole;
  }

  /** Writes the top of a document to the log. */
  static printXML(xml: { readonly documentElement: XmlNode }): void {
    for (const { nodeType, nodeName, nodeValue, firstChild } of xml.documentElement.childNodes) {
      if (nodeType === ELEMENT) Debug.log(`${nodeName} ${firstChild?.nodeValue}`);
      else if (nodeType === TEXT) Debug.log(nodeValue);
    }
  }
}

/**
 * A stored record: the JSON text of an object with a single member. A damaged one counts as missing; its text is
 * kept under a side key, so that it can still be looked at.
 */
import { storage, timer } from '#engine';
import { Debug } from '#game/tool/Debug';
import { isObject, parseJson, textOf } from '#game/tool/json';
import { BOOK_ID, HostCalls } from './HostCalls';
import { QuickUtils } from './tools/QuickUtils';
import { variant } from './variant';

/** Ends the side key under which a damaged record is kept. */
export const DAMAGED = '_damaged';

/** Between a save and the push of the recap, and before a refused push is tried again. */
const PUSH_DELAY = 5000;

export class JsonRecord<Content extends object> {
  constructor(
    readonly key: string,
    private readonly member: string,
    /** Where the host app keeps its copy. */
    private readonly hostSlot: number,
  ) {}

  /** The stored text, or nothing. */
  get text(): string | null {
    return this.read() ? QuickUtils.getLocalVar(this.key) : null;
  }

  set text(text: string | null) {
    QuickUtils.setLocalVar(this.key, text);
  }

  /** A fresh copy at every call. */
  read(): Content | undefined {
    const text = storage.getAgain(this.key);
    if (!text) return undefined;
    const content = this.contentOf(parseJson(text));
    if (!content) {
      console.warn(`The stored record ${this.key} cannot be read and starts anew.`);
      QuickUtils.setLocalVar(`${this.key}${DAMAGED}`, text);
      QuickUtils.removeLocalVar(this.key);
    }
    return content;
  }

  write(content: Content): void {
    this.text = JSON.stringify({ [this.member]: content });
  }

  /**
   * Copies the record to the host app, where there is one. If the host refuses it, or its page script has not come
   * yet, the record is sent again later, with its content of that time.
   */
  push(): void {
    const text = variant.hasHost && this.text;
    if (!text) return;
    const isAsked = HostCalls.saveBookHistory(BOOK_ID, this.hostSlot, 0, '', text, answer => {
      Debug.log(`${this.key} pushed: ${textOf(answer)}`);
      if (answer && Number(answer.code) !== 0) this.pushLater();
    });
    if (!isAsked) this.pushLater();
  }

  /** Pushes after a delay. Another call restarts the delay. */
  pushLater(): void {
    timer.once(PUSH_DELAY, this, this.push);
  }

  protected contentOf(record: unknown): Content | undefined {
    const content = isObject(record) ? record[this.member] : undefined;
    return isObject(content) ? (content as Content) : undefined;
  }
}

/** A record that holds a list. */
export class ListRecord<Element extends object> extends JsonRecord<Element[]> {
  /** The list, empty when there is none. */
  get list(): Element[] {
    return this.read() ?? [];
  }

  find(matches: Partial<Element>): Element | undefined {
    return this.list.find(element => has(element, matches));
  }

  /** Changes all elements that match, or adds one. */
  put(matches: Partial<Element>, change: Partial<Element>): void {
    const list = this.list;
    const found = list.filter(element => has(element, matches));
    for (const element of found) Object.assign(element, change);
    if (found.length === 0) list.push({ ...matches, ...change } as Element);
    this.write(list);
  }

  /** Changes the first element that matches. Returns whether there was one. */
  changeFirst(matches: Partial<Element>, change: Partial<Element>): boolean {
    const list = this.list;
    const found = list.find(element => has(element, matches));
    if (!found) return false;
    Object.assign(found, change);
    this.write(list);
    return true;
  }

  /** Entries that are no objects are dropped, and the others stay. */
  protected override contentOf(record: unknown): Element[] | undefined {
    const content = super.contentOf(record);
    return Array.isArray(content) ? (content.filter(isObject) as Element[]) : undefined;
  }
}

const has = <Element extends object>(element: Element, matches: Partial<Element>): boolean =>
  (Object.keys(matches) as (keyof Element)[]).every(name => element[name] === matches[name]);

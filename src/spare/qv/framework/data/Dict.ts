/** Values under keys, in the order in which they came: few enough to be looked through one by one. */
import { DictEnumerator } from './DictEnumerator';
import { DispatcherObject } from './DispatcherObject';

export class Dict<Key, Value> extends DispatcherObject {
  private readonly keyList: Key[] = [];
  private readonly valueList: Value[] = [];

  /** The live list of keys. Each key has the same index as its value in `values`. Do not modify it. */
  get keys(): readonly Key[] {
    return this.keyList;
  }

  get values(): readonly Value[] {
    return this.valueList;
  }

  get count(): number {
    return this.keyList.length;
  }

  get(key: Key): Value | undefined {
    return this.valueList[this.keyList.indexOf(key)];
  }

  /** Returns whether the value changed. Setting `undefined` under a new key does not count. */
  set(key: Key, value: Value): boolean {
    if (this.get(key) === value) return false;
    const place = this.containsKey(key) ? this.keyList.indexOf(key) : this.count;
    this.keyList[place] = key;
    this.valueList[place] = value;
    return true;
  }

  remove(key: Key): void {
    if (!this.containsKey(key)) return;
    this.valueList.splice(this.keyList.indexOf(key), 1);
    this.keyList.splice(this.keyList.indexOf(key), 1);
  }

  clear(): void {
    this.keyList.length = this.valueList.length = 0;
  }

  containsKey(key: Key): boolean {
    return this.keyList.includes(key);
  }

  containsValue(value: Value): boolean {
    return this.valueList.includes(value);
  }

  /** The first key that holds the value. */
  find(value: Value): Key | undefined {
    return this.keyList[this.valueList.indexOf(value)];
  }

  override clone(): Dict<Key, Value> {
    const copy = new Dict<Key, Value>();
    for (const [place, key] of this.keyList.entries()) copy.set(key, this.valueList[place]);
    return copy;
  }

  getEnumerator(): DictEnumerator<Value> {
    return new DictEnumerator(this);
  }
}

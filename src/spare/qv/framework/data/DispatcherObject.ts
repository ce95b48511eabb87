/** The base of the framework's data objects: they tell their listeners what happens to them. */
import { Dispatcher, type Listener } from '#engine';

export class DispatcherObject extends Dispatcher {
  /** What can be copied says how. */
  clone(): DispatcherObject | undefined {
    return undefined;
  }

  equals(other: unknown): boolean {
    return this === other;
  }

  dispatchEvent(event: { readonly type: string }): void {
    this.event(event.type, event);
  }

  addEventListener<Event>(type: string, caller: object, listener: Listener<Event>): void {
    this.on(type, caller, listener);
  }

  removeEventListener<Event>(type: string, caller: object, listener: Listener<Event>): void {
    this.off(type, caller, listener);
  }

  /** Changes nothing: listeners go one by one. */
  clearEventListener(): void {}

  /** The content as a text, for logs. */
  toValueString(): string {
    return '';
  }

  override toString(): string {
    const text = this.toValueString();
    return text ? `[ ${text}]` : '[]';
  }

  /** Takes over the fields that both have, through a method `f_` and the field's name where there is one. */
  fromObject(source: object | undefined): this | undefined {
    if (!source) return undefined;
    const own = this as unknown as Record<string, unknown>;
    for (const [name, value] of Object.entries(source)) {
      if (!Object.hasOwn(this, name)) continue;
      try {
        const take = own[`f_${name}`];
        if (typeof take === 'function') take.call(this, value);
        else own[name] = value;
      } catch {
        // One field that refuses its value does not cost the others.
      }
    }
    return this;
  }
}

/** Tells listeners of a named event, at once and in the order in which they came. */

/** A listener is a method of its owner. The same method of the same owner counts once for a name. */
export type Listener<Argument> = (argument: Argument) => void;

interface Registration {
  owner: object;
  method: Listener<never>;
}

export class Dispatcher {
  private registrations = new Map<string, Registration[]>();

  on<Argument>(name: string, owner: object, method: Listener<Argument>): void {
    const list = this.registrations.get(name) ?? [];
    if (list.some(one => one.owner === owner && one.method === method)) return;
    // A new list each time, so that a delivery under way goes on with the old one.
    this.registrations.set(name, [...list, { owner, method }]);
  }

  off<Argument>(name: string, owner: object, method: Listener<Argument>): void {
    const list = this.registrations.get(name);
    if (!list) return;
    const rest = list.filter(one => one.owner !== owner || one.method !== method);
    if (rest.length > 0) this.registrations.set(name, rest);
    else this.registrations.delete(name);
  }

  /** Drops every listener, or all those of one owner. */
  offAll(owner?: object): void {
    if (!owner) {
      this.registrations.clear();
      return;
    }
    for (const [name, list] of this.registrations) {
      const rest = list.filter(one => one.owner !== owner);
      if (rest.length > 0) this.registrations.set(name, rest);
      else this.registrations.delete(name);
    }
  }

  hears(name: string): boolean {
    return this.registrations.has(name);
  }

  get hasListeners(): boolean {
    return this.registrations.size > 0;
  }

  event(name: string, argument?: unknown): void {
    for (const { owner, method } of this.registrations.get(name) ?? []) {
      method.call(owner, argument as never);
    }
  }
}

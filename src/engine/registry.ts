/** Finds classes by name: modules, chapter managers and tables are asked for by a name built at run time. */

/** A class as the registry hands it out; the caller knows what to expect behind the name. */
export type AnyClass = abstract new (...args: never[]) => object;

class Registry {
  private classes = new Map<string, AnyClass>();

  declare(name: string, found: AnyClass): void {
    this.classes.set(name, found);
  }

  find<Class extends AnyClass>(name: string): Class | undefined {
    return this.classes.get(name) as Class | undefined;
  }
}

export const registry = new Registry();

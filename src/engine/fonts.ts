/** Fonts that come as files. Until theirs has come, texts stand in a font of the system. */
import { platform } from './platform';

class Fonts {
  /** Number of loaded fonts. A label rebuilds its style when this has changed. */
  arrived = 0;
  private readonly asked = new Set<string>();
  private readonly here = new Set<string>();
  private readonly listeners = new Set<() => void>();

  /** Loads a font once. One that did not come is asked for again with the next call. */
  async load(family: string, path: string): Promise<void> {
    if (this.asked.has(family)) return;
    this.asked.add(family);
    if (!(await platform().loadFont(family, path))) {
      this.asked.delete(family);
      return;
    }
    this.here.add(family);
    this.arrived += 1;
    for (const listener of this.listeners) listener();
  }

  has(family: string): boolean {
    return this.here.has(family);
  }

  onArrival(listener: () => void): void {
    this.listeners.add(listener);
  }
}

export const fonts = new Fonts();

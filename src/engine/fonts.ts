/** Fonts that come as files. Texts wait for nobody: they stand in a font of the system until theirs arrives. */
import { platform } from './platform';

class Fonts {
  /** How many have arrived; a label that was styled before looks again. */
  arrived = 0;
  private awaited = new Set<string>();
  private listeners = new Set<() => void>();

  async load(family: string, path: string): Promise<void> {
    this.awaited.add(family);
    await platform().loadFont(family, path);
    this.awaited.delete(family);
    this.arrived += 1;
    for (const listener of this.listeners) listener();
  }

  isAwaited(family: string): boolean {
    return this.awaited.has(family);
  }

  onArrival(listener: () => void): void {
    this.listeners.add(listener);
  }
}

export const fonts = new Fonts();

/**
 * The pictures that are on screen or kept for soon. A picture is freed when nobody keeps it any more and
 * nothing shows it, so releasing one that is still visible never blanks it.
 */
import { Texture } from 'pixi.js';
import { clock } from './clock';
import { platform } from './platform';
import { stage } from './stage';
import { versions } from './versions';

/** Shows a picture, and is told when it has loaded. */
export interface Viewer {
  arrive(texture: Texture): void;
}

interface Entry {
  texture?: Texture;
  loading?: Promise<void>;
  kept: boolean;
  /** Something waits for it, a loading bar for example. */
  isAwaited?: boolean;
  viewers: Set<Viewer>;
}

/** How many pictures load at a time before they are shown; one that is shown does not wait for its turn. */
const AT_ONCE = 3;

class Pictures {
  readonly nothing = Texture.EMPTY;
  private entries = new Map<string, Entry>();
  /** Begins to fetch a picture whose turn has not come yet. */
  private waiting = new Map<string, () => void>();
  private coming = 0;
  /** Looked at once more in the next frame: a control that changes its place is off the stage for a moment. */
  private unused = new Set<string>();

  constructor() {
    clock.onFrame(() => this.freeUnused());
  }

  show(path: string, viewer: Viewer): void {
    const entry = this.entry(path);
    entry.viewers.add(viewer);
    if (entry.texture) {
      viewer.arrive(entry.texture);
      return;
    }
    void this.load(path, entry);
    this.waiting.get(path)?.();
  }

  hide(path: string, viewer: Viewer): void {
    const entry = this.entries.get(path);
    if (!entry) return;
    entry.viewers.delete(viewer);
    this.unused.add(path);
  }

  /** Loads a picture and keeps it until it is released. One that is awaited does not wait for its turn. */
  keep(path: string, isAwaited = false): Promise<void> {
    const entry = this.entry(path);
    entry.kept = true;
    entry.isAwaited ||= isAwaited;
    const loading = this.load(path, entry);
    if (isAwaited) this.waiting.get(path)?.();
    else this.bringNext();
    return loading;
  }

  release(path: string): void {
    const entry = this.entries.get(path);
    if (!entry) return;
    entry.kept = false;
    this.unused.add(path);
  }

  get hasGaps(): boolean {
    return [...this.entries.values()].some(entry => entry.loading && entry.viewers.size > 0);
  }

  private get isAwaited(): boolean {
    return [...this.entries.values()].some(entry => entry.loading && entry.isAwaited);
  }

  get count(): number {
    return this.entries.size;
  }

  private entry(path: string): Entry {
    let entry = this.entries.get(path);
    if (!entry) {
      entry = { kept: false, viewers: new Set() };
      this.entries.set(path, entry);
    }
    return entry;
  }

  private load(path: string, entry: Entry): Promise<void> {
    if (entry.texture) return Promise.resolve();
    entry.loading ??= new Promise(done => {
      this.waiting.set(path, () => void this.fetch(path, entry).then(done));
    });
    return entry.loading;
  }

  /** Pictures for later wait until those that are shown or awaited have come. */
  private bringNext(): void {
    for (const begin of this.waiting.values()) {
      if (this.coming >= AT_ONCE || this.hasGaps || this.isAwaited) return;
      begin();
    }
  }

  private async fetch(path: string, entry: Entry): Promise<void> {
    this.waiting.delete(path);
    this.coming += 1;
    // Released before its turn came, it is not wanted any more.
    const isWanted = entry.kept || entry.viewers.size > 0;
    if (isWanted) entry.texture = await platform().loadPicture(versions.of(path));
    this.coming -= 1;
    entry.loading = undefined;
    this.unused.add(path);
    if (entry.texture) for (const viewer of entry.viewers) viewer.arrive(entry.texture);
    this.bringNext();
  }

  private freeUnused(): void {
    for (const path of this.unused) {
      const entry = this.entries.get(path);
      if (!entry || entry.kept || entry.viewers.size > 0 || entry.loading) continue;
      this.entries.delete(path);
      if (!entry.texture) continue;
      entry.texture.destroy(true);
      // The last drawing list may still name it beside the pictures that took its place.
      const { renderGroup } = stage.node;
      if (renderGroup) renderGroup.structureDidChange = true;
    }
    this.unused.clear();
  }
}

export const pictures = new Pictures();

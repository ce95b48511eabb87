/**
 * The pictures that are on screen or kept for soon. A picture is freed when nobody keeps it any more and
 * nothing shows it, so releasing one that is still visible never blanks it.
 */
import { BufferImageSource, Texture } from 'pixi.js';
import { clock } from './clock';
import { platform } from './platform';
import { stage } from './stage';
import { timer } from './timer';
import { versions } from './versions';

/** Shows a picture, and is told when it has loaded. */
export interface Viewer {
  arrive(texture: Texture): void;
  /** Called when the picture is late. It may still arrive. */
  lack?(): void;
}

interface Entry {
  texture?: Texture;
  loading?: Promise<void>;
  kept: boolean;
  /** Something waits for it, a loading bar for example. */
  isAwaited?: boolean;
  /** How often it failed to load. */
  misses: number;
  viewers: Set<Viewer>;
}

/** How many pictures load at a time before they are shown; one that is shown does not wait for its turn. */
const AT_ONCE = 3;
/** Milliseconds after which a missing picture counts as late: a button is then drawn without it. */
const SLOW = 4000;
/** Milliseconds until a shown picture that failed to load is asked for again; each failure adds as much. */
export const LATER = 30_000;

class Pictures {
  readonly nothing = Texture.EMPTY;
  /** A see-through white. */
  readonly pale = new Texture({
    source: new BufferImageSource({
      resource: new Uint8Array([255, 255, 255, 110]),
      width: 1,
      height: 1,
      alphaMode: 'premultiply-alpha-on-upload',
    }),
  });
  private entries = new Map<string, Entry>();
  /** Those that something waits for, and that are not here yet. */
  private readonly due = new Set<Entry>();
  /** By path: starts fetching a picture that is still queued. */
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
    if (entry.misses > 0) viewer.lack?.();
    this.loadNow(path, entry);
  }

  /** The size of a picture, or 0 × 0 until it has loaded. */
  sizeOf(path: string): { width: number; height: number } {
    const { width, height } = this.entries.get(path)?.texture ?? { width: 0, height: 0 };
    return { width, height };
  }

  hide(path: string, viewer: Viewer): void {
    const entry = this.entries.get(path);
    if (!entry) return;
    entry.viewers.delete(viewer);
    this.unused.add(path);
  }

  /** Loads a picture and keeps it until `release`. `isAwaited` skips the queue. */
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

  /** Whether a shown picture is still loading. One that has failed before does not count. */
  get hasGaps(): boolean {
    for (const { misses, viewers } of this.due) if (misses === 0 && viewers.size > 0) return true;
    return false;
  }

  private get isAwaited(): boolean {
    for (const { isAwaited } of this.due) if (isAwaited) return true;
    return false;
  }

  get count(): number {
    return this.entries.size;
  }

  private entry(path: string): Entry {
    let entry = this.entries.get(path);
    if (!entry) {
      entry = { kept: false, misses: 0, viewers: new Set() };
      this.entries.set(path, entry);
    }
    return entry;
  }

  private load(path: string, entry: Entry): Promise<void> {
    if (entry.texture) return Promise.resolve();
    if (entry.isAwaited || entry.viewers.size > 0) this.due.add(entry);
    entry.loading ??= new Promise(done => {
      this.waiting.set(path, () => void this.fetch(path, entry).then(done));
    });
    return entry.loading;
  }

  private loadNow(path: string, entry: Entry): void {
    void this.load(path, entry);
    this.waiting.get(path)?.();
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
    timer.once(SLOW, entry, () => this.sayLate(entry));
    if (isWanted) entry.texture = await platform().loadPicture(versions.of(path));
    this.coming -= 1;
    entry.loading = undefined;
    this.due.delete(entry);
    this.unused.add(path);
    timer.clearAll(entry);
    if (entry.texture) for (const viewer of entry.viewers) viewer.arrive(entry.texture);
    else if (isWanted) this.askAgain(path, entry);
    this.bringNext();
  }

  private askAgain(path: string, entry: Entry): void {
    entry.misses += 1;
    this.sayLate(entry);
    timer.once(entry.misses * LATER, entry, () => {
      if (entry.viewers.size > 0) this.loadNow(path, entry);
    });
  }

  private sayLate({ viewers }: Entry): void {
    for (const viewer of viewers) viewer.lack?.();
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

/** Loads groups of files before they are needed. A load always ends: a missing or broken file counts as done. */
import { pictures } from './pictures';
import { loadSkeleton, releaseSkeleton } from './skeleton';
import { sounds } from './sound';

export interface LoadRecord {
  url: string;
  type: 'image' | 'atlas' | 'sound' | 'arraybuffer';
}

interface LoadOptions {
  progress?: (share: number) => void;
  complete?: () => void;
}

class Loader {
  /** One batch with one progress value, which always reaches 1. */
  load(records: readonly LoadRecord[], { progress, complete }: LoadOptions = {}): void {
    let done = 0;
    const one = (): void => {
      done += 1;
      progress?.(done / records.length);
      if (done === records.length) complete?.();
    };
    if (records.length === 0) {
      void Promise.resolve().then(() => {
        progress?.(1);
        complete?.();
      });
    }
    for (const record of records) void this.fetch(record.url).then(one);
  }

  /** No longer kept; what is still on screen stays until it goes. */
  release(url: string): void {
    if (isSound(url)) sounds.release(url);
    else if (url.endsWith('.sk')) releaseSkeleton(url);
    else pictures.release(url);
  }

  /** The extension decides, because some records name a picture by another type. */
  private fetch(url: string): Promise<void> {
    if (isSound(url)) return sounds.keep(url);
    if (url.endsWith('.sk')) return loadSkeleton(url);
    if (url.endsWith('.atlas')) return Promise.resolve();
    return pictures.keep(url);
  }
}

const isSound = (url: string): boolean => /\.(ogg|mp3)$/.test(url);

export const loader = new Loader();

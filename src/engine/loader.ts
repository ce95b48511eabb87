/** Loads groups of files before they are needed. A load always ends: a file that does not come counts as done. */
import { pictures } from './pictures';
import { loadSkeleton, picturesOfSkeleton, releaseSkeleton } from './skeleton';
import { sounds } from './sound';
import { timer } from './timer';

export interface LoadRecord {
  url: string;
  type: 'image' | 'atlas' | 'sound' | 'arraybuffer';
}

interface LoadOptions {
  progress?: (share: number) => void;
  complete?: () => void;
}

/** Milliseconds after which a loading bar no longer waits for a file. The file still loads. */
const LONGEST_WAIT = 30_000;
/** How long an expected picture is kept, in ms, until something shows it. */
const PATIENCE = 10_000;

class Loader {
  /**
   * One batch with one progress value, which always reaches 1. A batch with a callback comes before all others. Its
   * sounds load afterwards and do not count.
   */
  load(records: readonly LoadRecord[], { progress, complete }: LoadOptions = {}): void {
    const files = records.filter(({ url }) => !isSound(url));
    let done = 0;
    const one = (): void => {
      done += 1;
      progress?.(done / files.length);
    };
    const isAwaited = progress !== undefined || complete !== undefined;
    const enough = isAwaited && timer.wait(LONGEST_WAIT);
    const coming = files.map(({ url }) => {
      const file = this.fetch(url, isAwaited);
      return (enough ? Promise.race([file, enough]) : file).then(one);
    });
    void Promise.all(coming).then(() => {
      if (files.length === 0) progress?.(1);
      complete?.();
      sounds.bring(records.map(({ url }) => url).filter(isSound));
    });
  }

  /** Whether something on the stage still waits for its picture. */
  get hasGaps(): boolean {
    return pictures.hasGaps;
  }

  /** Starts loading pictures that will be shown soon. For a `.sk` file it loads the texture pages. */
  expect(urls: readonly string[]): void {
    for (const url of urls) {
      if (url.endsWith('.sk')) {
        void picturesOfSkeleton(url).then(pages => this.expect(pages));
        continue;
      }
      const viewer = { arrive() {} };
      pictures.show(url, viewer);
      timer.once(PATIENCE, viewer, () => pictures.hide(url, viewer));
    }
  }

  /** No longer kept; what is still on screen stays until it goes. */
  release(url: string): void {
    if (isSound(url)) sounds.release(url);
    else if (url.endsWith('.sk')) releaseSkeleton(url);
    else pictures.release(url);
  }

  /** The extension decides, because some records name a picture by another type. */
  private fetch(url: string, isAwaited: boolean): Promise<void> {
    if (url.endsWith('.sk')) return loadSkeleton(url);
    if (url.endsWith('.atlas')) return Promise.resolve();
    return pictures.keep(url, isAwaited);
  }
}

const isSound = (url: string): boolean => /\.(ogg|mp3)$/.test(url);

export const loader = new Loader();

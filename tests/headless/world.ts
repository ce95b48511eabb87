/** The world around a headless game: files that answer with their sizes, and a record of what happened. */
import type { Field, FieldSettings, Platform } from '../../src/engine/platform';
import { pixi } from './pixi';

/** What is known of a file: a picture's size, a sound's length. Nothing, if there is no such file. */
type Measure = (path: string) => { width?: number; height?: number; ms?: number } | undefined;

const anyFile = { width: 100, height: 100, ms: 1000 };
/** Nobody sees a doll here, but scenes wait for the end of its animations. */
const anyDoll = { parts: [], animations: Array(3).fill({ ms: 1000, tracks: [] }) };

export interface WorldOptions {
  /** What the reader's device remembers; hand it to the next start to reload the page. */
  storage?: Map<string, string>;
  screen?: { width: number; height: number };
  userAgent?: string;
  /** `measure` of the pack, when sizes and lengths matter; without it every file exists and is alike. */
  measure?: Measure;
  /** Whether a file is in the build. By default every file is. */
  has?: (path: string) => boolean;
  /** What JSON files say, by path; nothing for a broken one. */
  files?: Record<string, unknown>;
  /** Brings every file; without one they are there at once. */
  line?: (path: string) => Promise<void>;
}

interface Playing {
  path: string;
  /** When it ends, in the world's own time; a loop never does. */
  endsAt: number;
  ended: () => void;
}

export class World {
  readonly storage: Map<string, string>;
  /** Every sound that was played, in order. */
  readonly heard: string[] = [];
  readonly links: string[] = [];
  readonly notices: string[] = [];
  /** Whether the page has asked to be opened anew. */
  isReopened = false;
  /** The reader looks at the page again. */
  comeBack = (): void => {};
  /** The text field that is open over the stage. */
  field: (FieldSettings & Field) | undefined;
  private playing: Playing[] = [];
  private readonly textures = new Set<object>();
  /** Nothing is drawn, so all pictures are cut from one; a game loads hundreds of them at its start. */
  private readonly canvas = new pixi.TextureSource();
  private now = 0;

  constructor(private readonly options: WorldOptions) {
    this.storage = options.storage ?? new Map();
    this.canvas.destroy = () => {};
  }

  /** The sounds that can be heard now. */
  get sounding(): string[] {
    return this.playing.map(one => one.path);
  }

  /** How many pictures take up memory now. */
  get pictures(): number {
    return this.textures.size;
  }

  advance(ms: number): void {
    this.now += ms;
    for (const one of this.playing.filter(({ endsAt }) => endsAt <= this.now)) {
      this.playing = this.playing.filter(other => other !== one);
      one.ended();
    }
  }

  platform(warn: (line: string) => void): Platform {
    const {
      screen = { width: 750, height: 1624 },
      userAgent = 'headless',
      files = {},
      has = () => true,
      line = () => Promise.resolve(),
    } = this.options;
    const measure = this.options.measure ?? (() => anyFile);
    const known = <Found>(path: string, find: (path: string) => Found): Found | undefined => {
      const found = has(path) ? find(path) : undefined;
      if (!found) warn(`Could not load ${path}: there is no such file`);
      return found;
    };
    return {
      screen,
      userAgent,
      today: () => new Date(2024, 0, 1, 12, 0, 0, this.now),
      openStage() {},
      loadPicture: async path => {
        await line(path);
        const size = known(path, measure);
        if (!size) return undefined;
        const { width = 100, height = 100 } = size;
        const frame = new pixi.Rectangle(0, 0, width, height);
        const texture = new pixi.Texture({ source: this.canvas, frame });
        this.textures.add(texture);
        texture.once('destroy', () => this.textures.delete(texture));
        return texture;
      },
      colourOf: () => undefined,
      loadJson: async path => {
        await line(path);
        if (path in files) return files[path];
        return path.endsWith('.sk') ? known(path, () => anyDoll) : undefined;
      },
      loadSound: async path => {
        await line(path);
        const length = known(path, measure);
        if (!length) return undefined;
        return {
          play: ({ volume, loop, ended }) => {
            const one = {
              path,
              ended,
              endsAt: loop ? Number.POSITIVE_INFINITY : this.now + (length.ms ?? 1000),
            };
            this.playing.push(one);
            this.heard.push(path);
            return {
              volume,
              stop: () => {
                this.playing = this.playing.filter(other => other !== one);
              },
            };
          },
        };
      },
      loadFont: (_, path) => line(path).then(() => true),
      storage: {
        read: key => this.storage.get(key),
        write: (key, value) => void this.storage.set(key, value),
        remove: key => void this.storage.delete(key),
      },
      onReturn: listener => {
        this.comeBack = listener;
      },
      reopen: () => {
        this.isReopened = true;
      },
      openField: settings => {
        const field = {
          ...settings,
          close: () => {
            if (this.field !== field) return;
            this.field = undefined;
            settings.closed();
          },
        };
        this.field = field;
        return field;
      },
      openLink: address => void this.links.push(address),
      notice: text => void this.notices.push(text),
    };
  }
}

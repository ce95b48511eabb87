/**
 * Effects and music. Browsers allow sound only after the reader's first tap: what loops by then (music,
 * ambience) starts with it, single effects asked for earlier are dropped.
 */
import { type PlayingSound, platform, type Sound } from './platform';
import { tween } from './tween';
import { versions } from './versions';

/** A clip that is being played. */
export interface Channel {
  readonly url: string;
  volume: number;
  readonly isStopped: boolean;
  /** Runs no end handler. */
  stop(): void;
}

interface ClipOptions {
  loop?: boolean;
  /** Runs at the clip's own end only. */
  ended?: () => void;
  /** While it plays, the music is quieter. */
  isVoice?: boolean;
}

type Road = 'effect' | 'music';

/** How many sounds load at a time: so few that a picture which is needed meanwhile does not wait behind them. */
const AT_ONCE = 3;
/** What is left of the music while somebody speaks. */
const BEHIND_VOICES = 0.6;

class Clip implements Channel {
  isStopped = false;
  private playing: PlayingSound | undefined;
  private loudness = 1;

  constructor(
    readonly url: string,
    readonly road: Road,
    private readonly options: ClipOptions,
  ) {}

  get volume(): number {
    return this.loudness;
  }
  set volume(value: number) {
    this.loudness = value;
    this.applyVolume();
  }

  get isSpeaking(): boolean {
    return this.options.isVoice === true && this.playing !== undefined;
  }

  start(sound: Sound): void {
    if (this.isStopped || this.playing) return;
    const { loop = false } = this.options;
    this.playing = sound.play({ volume: this.heardVolume, loop, ended: () => this.end() });
    if (this.isSpeaking) sounds.balance();
  }

  applyVolume(): void {
    if (this.playing) this.playing.volume = this.heardVolume;
  }

  stop(): void {
    this.isStopped = true;
    this.playing?.stop();
    sounds.forget(this);
  }

  /** The clip came to its own end. */
  end(): void {
    if (this.isStopped) return;
    this.isStopped = true;
    sounds.forget(this);
    this.options.ended?.();
  }

  private get heardVolume(): number {
    return this.loudness * sounds.volumeOf(this.road);
  }
}

class Sounds {
  private clips = new Set<Clip>();
  private files = new Map<string, Promise<Sound | undefined>>();
  /** Paths of files that come one after another, while the reader reads. */
  private expected = new Set<string>();
  private coming = 0;
  private isUnlocked = false;
  private isMusicMuted = false;
  private behind = 1;
  private volumes: Record<Road, number> = { effect: 1, music: 1 };

  /** Volume of all effects, including those already playing. Each clip's own volume is multiplied by it. */
  get effectVolume(): number {
    return this.volumes.effect;
  }
  set effectVolume(value: number) {
    this.setVolume('effect', value);
  }

  get musicVolume(): number {
    return this.volumes.music;
  }
  set musicVolume(value: number) {
    this.setVolume('music', value);
  }

  /** Silences the music without touching its volume. */
  get musicMuted(): boolean {
    return this.isMusicMuted;
  }
  set musicMuted(value: boolean) {
    this.isMusicMuted = value;
    for (const clip of this.clips) clip.applyVolume();
  }

  /** Share of the music's volume that voices leave it. */
  get musicBehind(): number {
    return this.behind;
  }
  set musicBehind(value: number) {
    this.behind = value;
    for (const clip of this.clips) clip.applyVolume();
  }

  /** Nothing for an empty path, and for a single effect before the reader's first tap. */
  playEffect(url: string, options: ClipOptions = {}): Channel | undefined {
    return this.play(url, 'effect', options);
  }

  playMusic(url: string, options: ClipOptions = {}): Channel | undefined {
    return this.play(url, 'music', options);
  }

  /** Loads sounds by and by and keeps them until they are released. One that is played sooner comes at once. */
  bring(urls: readonly string[]): void {
    for (const url of urls) this.expected.add(asMp3(url));
    this.bringNext();
  }

  release(url: string): void {
    this.expected.delete(asMp3(url));
    this.files.delete(asMp3(url));
  }

  /** The reader has tapped for the first time. */
  unlock(): void {
    if (this.isUnlocked) return;
    this.isUnlocked = true;
    for (const clip of this.clips) this.start(clip);
  }

  volumeOf(road: Road): number {
    if (road === 'effect') return this.volumes.effect;
    return this.isMusicMuted ? 0 : this.volumes.music * this.behind;
  }

  forget(clip: Clip): void {
    this.clips.delete(clip);
    if (clip.isSpeaking) this.balance();
  }

  /** Music makes room at once when somebody speaks, and comes back slowly. */
  balance(): void {
    const isSpoken = [...this.clips].some(clip => clip.isSpeaking);
    tween.to(this, { musicBehind: isSpoken ? BEHIND_VOICES : 1 }, isSpoken ? 200 : 800);
  }

  private play(url: string, road: Road, options: ClipOptions): Channel | undefined {
    if (url === '' || (!this.isUnlocked && !options.loop)) return undefined;
    const clip = new Clip(url, road, options);
    this.clips.add(clip);
    if (this.isUnlocked) this.start(clip);
    return clip;
  }

  private start(clip: Clip): void {
    void this.file(clip.url).then(sound => (sound ? clip.start(sound) : clip.stop()));
  }

  private bringNext(): void {
    for (const path of this.expected) {
      if (this.coming === AT_ONCE) return;
      this.expected.delete(path);
      this.coming += 1;
      void this.file(path).then(() => {
        this.coming -= 1;
        this.bringNext();
      });
    }
  }

  private file(url: string): Promise<Sound | undefined> {
    const path = asMp3(url);
    let file = this.files.get(path);
    if (!file) {
      file = platform()
        .loadSound(versions.of(path))
        .then(sound => {
          // The network may be back when it is wanted again.
          if (!sound) this.files.delete(path);
          return sound;
        });
      this.files.set(path, file);
    }
    return file;
  }

  private setVolume(road: Road, value: number): void {
    this.volumes[road] = value;
    for (const clip of this.clips) clip.applyVolume();
  }
}

/** Every sound exists under both names; one file serves them. */
const asMp3 = (url: string): string => url.replace(/\.ogg$/, '.mp3');

export const sounds = new Sounds();

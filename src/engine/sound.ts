/** Effects and music. */
import type { PlayingSound } from './platform';

/** A clip that is being played. */
export interface Channel {
  readonly url: string;
  volume: number;
  readonly isStopped: boolean;
  /** Runs no end handler. */
  stop(): void;
}

interface PlayOptions {
  loop?: boolean;
  ended?: () => void;
}

class Sounds {
  private playing = new Set<PlayingSound>();
  effectsMuted = false;
  musicMuted = false;

  /** Nothing for an empty path; a missing clip breaks nothing. */
  playEffect(url: string, _options: PlayOptions = {}): Channel | undefined {
    return url === '' ? undefined : undefined;
  }

  playMusic(url: string, _options: PlayOptions = {}): Channel | undefined {
    return url === '' ? undefined : undefined;
  }

  stopAll(): void {
    for (const one of this.playing) one.stop();
  }

  keep(_url: string): Promise<void> {
    return Promise.resolve();
  }

  release(_url: string): void {}
}

export const sounds = new Sounds();

/**
 * Every sound of the game: effects side by side, one voice at a time, and music and ambience that fade into
 * each other. The end of a voice also lets auto-play go on.
 */
import { type Channel, sounds, timer } from '#engine';
import { AppConfig } from '../AppConfig';
import { BaseConfig } from '../BaseConfig';
import { EventCenter } from '../event/EventCenter';
import { LoopingSound } from './LoopingSound';

/** Auto-play does not wait longer for a voice that was stopped before its end. */
const LONGEST_WAIT = 8000;

export class BaseSoundPlay {
  static readonly instance = new BaseSoundPlay();

  protected readonly music = new LoopingSound((url, loop) => sounds.playMusic(url, loop), 1500);
  private readonly ambience = new LoopingSound((url, loop) => sounds.playEffect(url, loop), 500);
  private effect: Channel | undefined;
  private voice: Channel | undefined;

  /** Whether a voice or a tone can be heard. */
  get isSpeaking(): boolean {
    return this.voice !== undefined && !this.voice.isStopped;
  }

  playSound(url: string): void {
    this.effect = sounds.playEffect(url) ?? this.effect;
  }

  /** A spoken line. Auto-play goes on when it ends, or after the longest wait if it was stopped before its end. */
  playYuYinSound(url: string): void {
    this.pauseYuYinSound();
    timer.once(LONGEST_WAIT, this, this.stopWaiting);
    this.voice = sounds.playEffect(url, {
      isVoice: true,
      ended: () => {
        timer.clear(this, this.stopWaiting);
        this.freeAutoPlay();
      },
    });
  }

  /** A wordless tone, for which auto-play does not wait. */
  playYuQISound(url: string): void {
    this.pauseYuYinSound();
    this.voice = sounds.playEffect(url, { isVoice: true });
  }

  playMusic(url: string): void {
    this.music.play(url);
  }

  playBackMusic(url: string): void {
    this.ambience.play(url);
  }

  pauseSound(): void {
    this.effect?.stop();
  }

  pauseYuYinSound(): void {
    this.voice?.stop();
  }

  pauseBackSound(): void {
    this.ambience.stop();
  }

  clearAllSound(): void {
    this.music.stop();
    this.ambience.stop();
    this.pauseSound();
    this.pauseYuYinSound();
  }

  destroysound(url: string): void {
    sounds.release(url);
  }

  /** Applies the stored switch: after a change, or when the game comes back to the front. */
  onShow(): void {
    const isMuted = AppConfig.totalSoundVol === 0;
    this.musicMuted(isMuted);
    this.soundMuted(isMuted);
  }

  soundMuted(isMuted: boolean): void {
    sounds.effectVolume = isMuted ? 0 : 1;
    if (!isMuted) this.ambience.resume();
  }

  musicMuted(isMuted: boolean): void {
    if (BaseConfig.onIOS) sounds.musicMuted = isMuted;
    else sounds.musicVolume = isMuted ? 0 : 1;
    if (!isMuted) this.music.resume();
  }

  private stopWaiting(): void {
    if (this.isSpeaking) timer.once(LONGEST_WAIT, this, this.stopWaiting);
    else this.freeAutoPlay();
  }

  private freeAutoPlay(): void {
    EventCenter.instance.event(EventCenter.STOPAUTO, false);
  }
}

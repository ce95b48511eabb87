/** Plays one looping sound at a time: the next starts when the previous one has faded out. */
import { type Channel, tween } from '#engine';

type Play = (url: string, options: { loop: true }) => Channel | undefined;

export class LoopingSound {
  private channel: Channel | undefined;
  /** What was asked for last. It outlives its channel, so that switching the sound on brings it back. */
  private url = '';

  constructor(
    private readonly start: Play,
    private readonly fade: number,
  ) {}

  /** The same sound goes on; an empty path only ends what plays. */
  play(url: string, fade = this.fade): void {
    this.url = url;
    const { channel } = this;
    if (!channel || channel.isStopped) {
      this.startLast();
    } else if (channel.url === url) {
      tween.clear(channel);
      channel.volume = 1;
    } else if (!tween.isMoving(channel)) {
      tween.to(channel, { volume: 0 }, fade, { ended: () => this.startLast() });
    }
  }

  resume(): void {
    if (this.url) this.play(this.url);
  }

  stop(): void {
    this.url = '';
    this.startLast();
  }

  /** Starts the sound requested last, which may have changed while the previous one faded. */
  private startLast(): void {
    if (this.channel) {
      tween.clear(this.channel);
      this.channel.stop();
    }
    this.channel = this.start(this.url, { loop: true });
  }
}

/** Keeps a connection to the game server: tries again when one fails, and always when one breaks. */
import { timer } from '#engine';
import { SocketClient } from './SocketClient';

const MOST_RETRIES = 3;

export class SocketController {
  private connecting = false;
  private retrytimes = 0;

  constructor(
    private readonly address: string,
    readonly client = new SocketClient(),
  ) {
    client.on('handshake', this, this.onHandshake);
    client.on('close', this, this.onClosed);
  }

  connect(): void {
    this.connecting = true;
    this.client.init(this.address);
    // The limit grows with the failures: 1000 ms for the first try, then 2000, 3000 and 4000 ms
    // for the retries. An attempt that is still unanswered by then is treated like a closed one.
    timer.once(Math.min(5000, (this.retrytimes + 1) * 1000), this, this.onClosed);
  }

  close(): void {
    timer.clearAll(this);
    this.connecting = false;
    this.client.disconnect();
  }

  private onHandshake(): void {
    timer.clearAll(this);
    this.connecting = false;
    this.retrytimes = 0;
  }

  private onClosed(): void {
    // A close event and the time limit both lead here, so the pending timer goes first; otherwise
    // one failure could count twice.
    timer.clearAll(this);
    // With `retrytimes` at 3 the first try and three retries have failed. A break after a
    // handshake finds `connecting` false, so it reconnects without being counted.
    if (this.connecting && this.retrytimes === MOST_RETRIES) {
      this.retrytimes = 0;
      this.close();
      return;
    }
    if (this.connecting) this.retrytimes += 1;
    this.connect();
  }
}

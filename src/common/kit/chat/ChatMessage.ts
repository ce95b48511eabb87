/** One message of a chat. A voice message is recorded first, and plays when the reader touches it. */
import { image, label, layout, timer } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { folder } from '#game/common/kit/parts';
import { TextPresenta } from '#game/tool/TextPresenta';
import type { Message } from './messages';

/** Where her own messages end, on the right. */
const EDGE = 710;
const RECORDING = '语音中……';
/** A character of it. */
const PACE = 300;

const skin = folder('pack/chapter11/bg_8/yuyin', '.png');

export class ChatMessage extends layout(
  image('bubble'),
  image('hot', { y: 34, skin: skin('hot'), visible: false }),
  image(
    'yuyinzhong',
    { skin: skin('yubg'), visible: false },
    label('tip', { x: 106, y: 5, width: 236, height: 68, fontSize: 28, color: '#121111', valign: 'middle' }),
  ),
) {
  private readonly typewriter = new TextPresenta();

  constructor(
    private readonly folder: string,
    private readonly message: Message,
  ) {
    super();
  }

  onAdd(): void {
    const { isMine, name, voice } = this.message;
    this.visible = false;
    this.bubble.skin = `${this.folder}${name}.png`;
    if (isMine) Object.assign(this.bubble, { anchorX: 1, x: EDGE });
    if (voice) this.on('click', this, this.playclick);
  }

  /** `isOld`: it was there before the reader looked. */
  arrive(isOld = false): void {
    if (this.visible) return;
    this.visible = true;
    if (!this.message.voice) return;
    if (isOld) this.upCallback();
    else this.record();
  }

  private record(): void {
    this.bubble.visible = false;
    this.yuyinzhong.visible = true;
    this.typewriter.textPlay2(RECORDING, PACE, this.tip, this, this.upCallback);
  }

  /** It can be heard. */
  private upCallback(): void {
    this.yuyinzhong.visible = false;
    this.bubble.visible = true;
    this.markUnheard();
  }

  /** A dot beside the picture, as soon as that has come, says that nobody has heard it. */
  private markUnheard(): void {
    const { width } = this.bubble;
    if (width === 0) {
      timer.frameOnce(1, this, this.markUnheard);
      return;
    }
    this.hot.visible = true;
    this.hot.x = width + 30;
  }

  private playclick(): void {
    this.hot.visible = false;
    if (this.message.voice) BaseSoundPlay.instance.playYuYinSound(this.message.voice);
  }
}

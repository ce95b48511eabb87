/** The messages of a chat, one under the other. When the screen is full, a new one pushes the others up. */
import { animation, box, create, image, layout, panel, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { shows } from '../tracks';
import { ChatMessage } from './ChatMessage';
import type { Thread } from './messages';

const GAP = 20;
/** Above the foot of the screen: from where on a message is too low, and where it goes then. */
const LOWEST = 374;
const NEWEST = 394;

const DOTS = [0, 1, 2, 3, 4, 5] as const;
const dot = <const N extends number>(n: N) =>
  image(`dot${n}`, { x: n * 20, skin: 'pack/chapter11/bg_8/yuyin/hot2.png' });

export class ChatColumn extends layout(
  panel(
    'panel_chat',
    { width: 750 },
    box(
      'box_item',
      { x: 20, y: 47, width: 750 },
      box('box_point', { x: 300, visible: false }, ...DOTS.map(dot)),
    ),
  ),
  animation('ani2', Object.fromEntries(DOTS.map(n => [`dot${n}`, { visible: shows(n * 5) }]))),
) {
  private items: ChatMessage[] = [];

  resize(): void {
    this.panel_chat.height = LayerManager.FitScreenLong - 304;
  }

  /** Another thread takes the place of the one before. */
  setThread({ folder, messages }: Thread): void {
    for (const item of this.items) item.destroy();
    let y = 0;
    this.box_item.y = 47;
    this.items = messages.map(message => {
      const item = this.box_item.addChild(create(ChatMessage, folder, message));
      item.y = y;
      y += message.height + GAP;
      return item;
    });
  }

  /** Shows the messages up to this one. */
  show(last: number, isOld = false): void {
    this.box_point.visible = false;
    for (const item of this.items.slice(0, last + 1)) item.arrive(isOld);
    this.rise(this.items[last]);
  }

  /** The other one is thinking, where the next message will come. */
  think(next: number): void {
    this.box_point.y = this.items[next].y + 30;
    this.box_point.visible = true;
    this.ani2.play();
  }

  private rise(newest: ChatMessage): void {
    const { FitScreenLong } = LayerManager;
    const { y } = newest.localToGlobal({ x: 0, y: 0 });
    if (y <= FitScreenLong - LOWEST) return;
    tween.to(this.box_item, { y: this.box_item.y - (y - (FitScreenLong - NEWEST)) }, 300);
  }
}

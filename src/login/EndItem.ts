/** An ending among the cards: it has a number in place of a name. */
import { Image } from '#engine';
import type { GalleryCard } from '#game/baseClass/vo/GalleryCard';
import { centred } from '#game/common/kit/parts';
import { BeatItem } from './BeatItem';

export class EndItem extends BeatItem {
  private readonly numbg = new Image();

  /**
   * Replaces the size and the pictures of BeatItem without calling its resize. The title is only
   * hidden, because the inherited setData goes on writing to it.
   */
  override resize(): void {
    this.width = 228;
    this.height = 300;
    this.suobg.skin = 'pack/system/suobg2.png';
    this.frame.skin = 'pack/system/jiesuobg.png';
    this.txttitle.visible = false;
    Object.assign(this.addChild(this.numbg), { x: 114, ...centred });
  }

  override setData(card: GalleryCard): void {
    super.setData(card);
    const isOpen = card.state === 1;
    this.numbg.skin = `pack/system/${card.id}.png`;
    // On an open card the number shrinks to 0.7 and moves down to 254; on a locked one it stands
    // at full size.
    this.numbg.y = isOpen ? 254 : 222;
    this.numbg.scale = isOpen ? 0.7 : 1;
  }
}

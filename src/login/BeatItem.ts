/** A card of the gallery: locked until the story has shown it, and with a red point until it has been looked at. */
import { box, image, label, layout } from '#engine';
import { UserData } from '#game/base/UserData';
import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import type { GalleryCard } from '#game/baseClass/vo/GalleryCard';
import { GROUPS } from './cards';

export class BeatItem extends layout(
  image('suobg', { skin: 'pack/system/suobg.png' }),
  box(
    'headbox',
    {},
    image('frame', { skin: 'pack/system/miaobian.png' }),
    image('headbg', { x: 12, y: 12, width: 204, height: 204 }),
    label('txttitle', {
      x: 6,
      y: 220,
      width: 216,
      height: 60,
      fontSize: 24,
      color: '#38224e',
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
    image('warn', { skin: 'pack/system/redpoint.png', x: 194, y: 6 }),
  ),
) {
  private card: GalleryCard | undefined;

  resize(): void {
    this.width = 228;
    this.height = 292;
  }

  onAdd(): void {
    this.on('click', this, this.open);
  }

  /**
   * Sets each property for both the open and the locked case, so an item that is given another
   * card keeps nothing of the last one.
   */
  setData(card: GalleryCard): void {
    const isOpen = card.state === 1;
    this.card = card;
    this.suobg.visible = !isOpen;
    this.headbox.visible = isOpen;
    this.headbg.skin = isOpen ? `pack/share/beatShare${card.shareid}.png` : '';
    this.txttitle.text = card.name;
    // The point lies inside headbox, so a locked card doesn't show it even while its hot is 0.
    this.warn.visible = card.hot === 0;
  }

  /** A locked card counts as looked at, too. */
  private open(): void {
    const { card } = this;
    if (!card) return;
    // The card itself is marked before anything is saved or announced, so a listener that reads
    // this object already finds it looked at.
    card.hot = 1;
    this.warn.visible = false;
    UserData.saveHeartHotItem(card.id, card.roletype);
    // Endings are announced as 3, cards of every other group as 2.
    EventCenter.instance.event(EGameEvent.UPDATEHOT, card.roletype === GROUPS.endings ? 3 : 2);
    // Locked cards are sent as well, so the listener has to look at state itself.
    EventCenter.instance.event(EGameEvent.OPENSHAREUI, card);
  }
}

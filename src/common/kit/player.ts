/** The chapter player around a scene: its buttons, and reading on by itself. */
import { EventCenter } from '#game/baseClass/event/EventCenter';

/** A chat, a call or a little game has the screen to itself, or gives it back. */
export function freePlayer(isFree: boolean): void {
  const bus = EventCenter.instance;
  bus.event(EventCenter.HIDEHALLBTN, !isFree);
  bus.event(EventCenter.OPENAUTOMASK, isFree);
  bus.event(isFree ? EventCenter.OPEN_SHIELD_BTN : EventCenter.HIDE_SHIELD_BTN);
}

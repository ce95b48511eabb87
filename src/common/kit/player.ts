/** The chapter player around a scene or a page: what it does for the reader, and what it leaves to them. */
import { EventCenter } from '#game/baseClass/event/EventCenter';

interface Player {
  /** A tap anywhere leads on. Without it the scene takes the taps itself. */
  taps?: boolean;
  /** Swipes are heard. */
  swipes?: boolean;
  /** Its buttons show. */
  buttons?: boolean;
  /** It may read on by itself; not while a choice, a card or a little game waits for the reader. */
  auto?: boolean;
}

/** What is not named stays as it is. */
export function setPlayer({ taps, swipes, buttons, auto }: Player): void {
  const bus = EventCenter.instance;
  if (taps !== undefined) bus.event(EventCenter.TOPCLICKEVENT, !taps);
  if (swipes !== undefined) bus.event(EventCenter.CHANGEFINGERSTATE, !swipes);
  if (buttons !== undefined) bus.event(EventCenter.HIDEHALLBTN, !buttons);
  if (auto !== undefined) bus.event(EventCenter.OPENAUTOMASK, auto);
}

/** A chat, a call or a little game has the screen to itself, or gives it back. */
export function freePlayer(isFree: boolean): void {
  setPlayer({ buttons: isFree, auto: isFree });
  EventCenter.instance.event(isFree ? EventCenter.OPEN_SHIELD_BTN : EventCenter.HIDE_SHIELD_BTN);
}

/** Stops auto-play, and with `hidesButtons` hides the buttons, until the returned function is called. */
export function borrowPlayer(hidesButtons?: boolean): () => void {
  const set = (isFree: boolean): void =>
    setPlayer({ auto: isFree, buttons: hidesButtons ? isFree : undefined });
  set(false);
  return () => set(true);
}

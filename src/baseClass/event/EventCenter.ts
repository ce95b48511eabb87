/** The game-wide event bus: whoever must react to something hears it here, without knowing who fired it. */
import { Dispatcher } from '#engine';

export class EventCenter extends Dispatcher {
  static readonly instance = new EventCenter();

  // The chapter player and the scenes. What stands in brackets travels with the event.

  /** (strip level) The reader has swiped the last panel of a strip fully into view. */
  static readonly UPDATANEXTLV = 'UPDATANEXTLV';
  /** (strip level) The reader has swiped the first panel of a strip off the screen. */
  static readonly UPDATALASTLV = 'UPDATALASTLV';
  /** (the step in chapter 1, the index in all others) Rebuilds the episode at this position. */
  static readonly SHOWAUTOCURRSTEP = 'SHOWAUTOCURRSTEP';
  /** Another chapter has loaded while the chapter player is open. */
  static readonly ChangeChapter = 'ChangeChapter';
  /** (whether swipes are ignored) Around every transition. */
  static readonly CHANGEFINGERSTATE = 'CHANGEFINGERSTATE';
  /** (whether the auto-play box shows) */
  static readonly OPENAUTO = 'OPENAUTO';
  /** (whether the chapter player's buttons hide) */
  static readonly HIDEHALLBTN = 'HIDEHALLBTN';
  /** (the chosen save slot) */
  static readonly SAVEPROGRESS = 'SAVEPROGRESS';
  /** (whether auto-play pauses) */
  static readonly STOPAUTO = 'STOPAUTO';
  /** (whether the auto-play box is opaque) */
  static readonly OPENAUTOMASK = 'OPENAUTOMASK';
  /** Auto-play has reached an exit: acts like a tap. */
  static readonly AUTOMOUSECLICK = 'AUTOMOUSECLICK';
  /** (whether the scene owns the taps) */
  static readonly TOPCLICKEVENT = 'TOPCLICKEVENT';
  /** (whether a released swipe stops at once) */
  static readonly ISSTOPBUFFER = 'ISSTOPBUFFER';
  /** (text "UP") */
  static readonly CHANGE_POP = 'CHANGE_POP';
  /** (direction "UP" or "DOWN") The end of a swipe that a strip page passes on. */
  static readonly PLAY_MOUSEUP = 'PLAY_MOUSEUP';
  /** (chapter id) The end card of a chapter shows. */
  static readonly FINISH_CHAPTER = 'FINISH_CHAPTER';
  /** (chapter id) */
  static readonly SHOW_BANNER = 'SHOW_BANNER';
  /** A chat covers the auto-play buttons: they stop taking taps, until it closes. */
  static readonly HIDE_SHIELD_BTN = 'HIDE_SHIELD_BTN';
  static readonly OPEN_SHIELD_BTN = 'OPEN_SHIELD_BTN';

  // The app around the game.

  /** The game has come back to the foreground. */
  static readonly OPEN_ONSHOW = 'OPEN_ONSHOW';
  /** The game has gone to the background. */
  static readonly OPEN_ONHIDE = 'OPEN_ONHIDE';
  /** The page is about to close. */
  static readonly CLOSE_WEB = 'CLOSE_WEB';
  /** (whether the pop shows) One name with the page's closing, so every switch of a pop saves as well. */
  static readonly CLOSE_CURRPOP = 'CLOSE_WEB';
}

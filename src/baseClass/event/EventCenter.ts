/** The game-wide event bus: listeners hear of something without knowing who fired it. */
import { Dispatcher, type Listener } from '#engine';
import type { SaveSlot } from '../vo/SaveSlot';
import { type EventName, event } from './EventName';

export class EventCenter extends Dispatcher {
  static readonly instance = new EventCenter();

  // The chapter player and the scenes. Four of these mean opposite things by "true", so only `setPlayer` fires them:
  // CHANGEFINGERSTATE, HIDEHALLBTN, OPENAUTOMASK, TOPCLICKEVENT.

  /** The level of a strip whose last panel the reader has swiped fully into view; 0 from a page. */
  static readonly UPDATANEXTLV = event<number>('UPDATANEXTLV');
  /** The level of a strip whose first panel the reader has swiped off the screen. */
  static readonly UPDATALASTLV = event<number>('UPDATALASTLV');
  /** The step in chapter 1, the index in all others: rebuilds the episode at this position. */
  static readonly SHOWAUTOCURRSTEP = event<number>('SHOWAUTOCURRSTEP');
  /** Another chapter has loaded while the chapter player is open. */
  static readonly ChangeChapter = event('ChangeChapter');
  /** Whether swipes are ignored, as in every transition. */
  static readonly CHANGEFINGERSTATE = event<boolean>('CHANGEFINGERSTATE');
  /** Whether the auto-play box shows. */
  static readonly OPENAUTO = event<boolean>('OPENAUTO');
  /** Whether the chapter player's buttons hide. */
  static readonly HIDEHALLBTN = event<boolean>('HIDEHALLBTN');
  /** The save slot that the reader has chosen. */
  static readonly SAVEPROGRESS = event<SaveSlot>('SAVEPROGRESS');
  /** Whether auto-play pauses. */
  static readonly STOPAUTO = event<boolean>('STOPAUTO');
  /** Whether the auto-play box is opaque, and the story may go on by itself. */
  static readonly OPENAUTOMASK = event<boolean>('OPENAUTOMASK');
  /** Auto-play has reached an exit: acts like a tap. */
  static readonly AUTOMOUSECLICK = event('AUTOMOUSECLICK');
  /** Whether the scene owns the taps. */
  static readonly TOPCLICKEVENT = event<boolean>('TOPCLICKEVENT');
  /** Whether a released swipe stops at once. */
  static readonly ISSTOPBUFFER = event<boolean>('ISSTOPBUFFER');
  /** How a swipe ended that a strip page passes on. */
  static readonly PLAY_MOUSEUP = event<'UP' | 'DOWN'>('PLAY_MOUSEUP');
  /** The chapter whose end card shows. */
  static readonly FINISH_CHAPTER = event<number>('FINISH_CHAPTER');
  /** The chapter in which banners may show. */
  static readonly SHOW_BANNER = event<number>('SHOW_BANNER');
  /** A chat covers the auto-play buttons: they stop taking taps, until it closes. */
  static readonly HIDE_SHIELD_BTN = event('HIDE_SHIELD_BTN');
  static readonly OPEN_SHIELD_BTN = event('OPEN_SHIELD_BTN');

  // The app around the game.

  /** The game has come back to the foreground. */
  static readonly OPEN_ONSHOW = event('OPEN_ONSHOW');
  /** The game has gone to the background. */
  static readonly OPEN_ONHIDE = event('OPEN_ONHIDE');
  /** The page is about to close. */
  static readonly CLOSE_WEB = event('CLOSE_WEB');

  override on<Fact>(name: EventName<Fact>, owner: object, method: Listener<Fact>): void {
    super.on(name, owner, method);
  }

  override event(name: EventName): void;
  override event<Fact>(name: EventName<Fact>, fact: NoInfer<Fact>): void;
  override event(name: string, fact?: unknown): void {
    super.event(name, fact);
  }
}

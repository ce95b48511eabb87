/** How one picture makes way for another: the screen is covered, the pictures change, the cover goes. */
import type { Control, Image } from '#engine';
import { loader, timer, tween } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { black } from './parts';
import { setPlayer } from './player';
import { approach } from './shots';

/** What every screen that can change has in its layout, as `curtains` give it. */
export interface Screen {
  maskbg: Image;
  /** The strip that wipes across the screen. */
  changeitem?: Control;
}

export interface Change {
  /** How long the mask takes to close and to open; a strip takes 500 and 500. */
  in: number;
  out: number;
  by: 'mask' | 'strip';
  /** The picture of the mask. */
  mask?: string;
  /** The voice that is speaking goes on. */
  keepsVoice?: true;
  /** This grows towards the reader while the mask closes, and stays that large. */
  zoom?: Control;
  /** Swipes are taken again as soon as the screen is covered. */
  freesSwipes?: true;
}

export const fade: Change = { by: 'mask', in: 1000, out: 500, mask: black.skin };
export const quickFade: Change = { ...fade, in: 200 };
export const whiteFade: Change = { ...fade, mask: 'pack/common/BG.png' };
export const slowFade: Change = { ...fade, in: 2000, out: 1000 };
export const wipe: Change = { by: 'strip', in: 500, out: 500, keepsVoice: true };
export const zoomInto = (zoom: Control): Change => ({ ...fade, zoom, keepsVoice: true });

/** How long the cover waits for missing pictures, in frames: two seconds. */
const PATIENCE = 60;

/** Where the strip waits, covers the whole screen, and has passed. */
const STRIP = { home: 750, covering: -1500, gone: -3698 };

interface Steps {
  /** The screen is covered: change what lies beneath. */
  covered?: () => void;
  ended?: () => void;
}

export class Transition {
  private owner: object | undefined;

  get isRunning(): boolean {
    return this.owner !== undefined;
  }

  /** Returns whether it started. While another one runs, a new one is dropped together with its callbacks. */
  run(owner: object, screen: Screen, change: Change, { covered, ended }: Steps): boolean {
    if (this.owner) return false;
    this.owner = owner;
    setPlayer({ swipes: false });
    if (!change.keepsVoice) BaseSoundPlay.instance.pauseYuYinSound();
    if (change.mask) screen.maskbg.skin = change.mask;
    if (change.zoom) approach(change.zoom, 3, change.in, { owner });
    const open = (): void =>
      this.open(screen, change, owner, () => {
        this.owner = undefined;
        if (!change.freesSwipes) this.freeSwipes();
        ended?.();
      });
    const turn = (): void => {
      covered?.();
      if (change.freesSwipes) this.freeSwipes();
      this.waitForPictures(open);
    };
    // The pictures of the next scene come first, so that it does not begin without them.
    this.close(screen, change, owner, () => this.waitForPictures(turn));
    return true;
  }

  /** The owner goes: nothing of its transition comes any more, and the finger is free. */
  release(owner: object): void {
    if (this.owner !== owner) return;
    this.owner = undefined;
    timer.clearAll(this);
    tween.clearOwned(owner);
    this.freeSwipes();
  }

  /** Keeps the screen covered until all pictures are there. */
  private waitForPictures(goOn: () => void, frames = PATIENCE): void {
    if (frames === 0 || !loader.hasGaps) goOn();
    else timer.frameOnce(1, this, () => this.waitForPictures(goOn, frames - 1));
  }

  private close({ maskbg, changeitem }: Screen, change: Change, owner: object, ended: () => void): void {
    if (change.by === 'strip' && changeitem)
      tween.to(changeitem, { x: STRIP.covering }, change.in, { owner, ended });
    else tween.to(maskbg, { alpha: 1 }, change.in, { owner, ended });
  }

  private open({ maskbg, changeitem }: Screen, change: Change, owner: object, ended: () => void): void {
    if (change.by === 'mask' || !changeitem) {
      tween.to(maskbg, { alpha: 0 }, change.out, { owner, ended });
      return;
    }
    const goHome = (): void => {
      changeitem.x = STRIP.home;
      ended();
    };
    tween.to(changeitem, { x: STRIP.gone }, change.out, { owner, ended: goHome });
  }

  private freeSwipes(): void {
    setPlayer({ swipes: true });
  }
}

/** What can happen once in a scene, at the step that names it. */
import { type Control, easing, type Timeline, timer, tween } from '#engine';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { BaseDialogView } from '#game/common/BaseDialogView';
import { GameTools } from '#game/common/GameTools';
import { type Change, fade, wipe } from './Transition';

/**
 * How a beat ends. `row`: this step's line shows. `wait`: the position moves on, and the next tap acts there.
 * `next`: it moves on and shows the new line. `tap`: it moves on and acts there in the same tap.
 */
export type Then = 'row' | 'wait' | 'next' | 'tap';

export interface Beat {
  /** Whether it began; a change that had to give way to another is tried again with the next tap. */
  play(scene: BaseDialogView, done: (then: Then) => void): boolean;
  /** Shown anew when the story is taken up at its step. Otherwise the row shows there. */
  isPartOfRow?: true;
}

/** How long the background takes to travel: 3 seconds for its whole width. */
export const panTime = (distance: number): number => (Math.abs(distance) / 1960) * 3000;

/** The background moves, then the line shows. */
export const pan = (x: number): Beat => ({
  play({ mainbg }, done) {
    tween.to(mainbg, { x }, panTime(mainbg.x - x), { ease: easing.quadInOut, ended: () => done('row') });
    return true;
  },
});

/** Beneath the cover the pictures of the new row take their places. */
const change = (by: Change, beneath?: () => void, then: Then = 'row'): Beat => ({
  play(scene, done) {
    const covered = (): void => {
      scene.showOverlays();
      beneath?.();
    };
    return GameTools.change(scene, by, covered, () => done(then));
  },
});

/** The strip wipes across the screen and the pictures change beneath it. */
export const wipeTo = (beneath?: () => void, then?: Then): Beat =>
  change({ ...wipe, freesSwipes: true }, beneath, then);
export const fadeTo = (beneath?: () => void): Beat => change(fade, beneath);

/** Something changes at once. */
export const moment = (run: () => void, then: Then = 'row'): Beat => ({
  play(_scene, done) {
    run();
    done(then);
    return true;
  },
  isPartOfRow: true,
});

/** What only one scene has: it calls back when it is over. */
export const own = (play: (done: (then: Then) => void) => void, isPartOfRow?: true): Beat => ({
  play(_scene, done) {
    play(done);
    return true;
  },
  isPartOfRow,
});

/** Something plays for a while, and nobody can hurry it. */
export const pause = (ms: number, run: () => void, then: Then = 'wait'): Beat => ({
  play(scene, done) {
    EventCenter.instance.event(EventCenter.OPENAUTOMASK, false);
    run();
    timer.once(ms, scene, () => {
      EventCenter.instance.event(EventCenter.OPENAUTOMASK, true);
      done(then);
    });
    return true;
  },
  isPartOfRow: true,
});

interface Hotspot {
  /** What is shown, and what of it takes the tap: all of it, unless a part is named. */
  shows: () => Control;
  taps?: () => Control;
  plays?: () => Timeline;
  /** A sound when it shows, a sound when it is tapped. */
  sound?: string;
  tapSound?: string;
  tapped?: () => void;
  ends?: Then;
  /** The chapter player's buttons give way. */
  hidesButtons?: true;
}

/** A picture that the reader has to touch before the story goes on. */
export const hotspot = ({ shows, taps = shows, ends = 'next', ...spot }: Hotspot): Beat => ({
  play(_scene, done) {
    const touch = taps();
    const tapped = (): void => {
      touch.off('click', spot, tapped);
      if (spot.tapSound) BaseSoundPlay.instance.playSound(spot.tapSound);
      spot.tapped?.();
      if (spot.hidesButtons) EventCenter.instance.event(EventCenter.HIDEHALLBTN, false);
      EventCenter.instance.event(EventCenter.OPENAUTOMASK, true);
      done(ends);
    };
    EventCenter.instance.event(EventCenter.OPENAUTOMASK, false);
    if (spot.hidesButtons) EventCenter.instance.event(EventCenter.HIDEHALLBTN, true);
    shows().visible = true;
    spot.plays?.().play();
    if (spot.sound) BaseSoundPlay.instance.playSound(spot.sound);
    touch.on('click', spot, tapped);
    return true;
  },
  isPartOfRow: true,
});

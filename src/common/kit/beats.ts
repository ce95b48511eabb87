/** What can happen once in a scene, at the step that names it. */
import { type Control, type Timeline, timer } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { GameTools } from '#game/common/chapter/GameTools';
import type { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { borrowPlayer, freePlayer, setPlayer } from './player';
import { keepInReach } from './reach';
import type { Establishing, Step } from './scene';
import { type Change, fade, wipe, zoomInto } from './Transition';

/**
 * How a beat ends. `row`: this step's line shows. `wait`: the position moves on, and the next tap acts there.
 * `next`: it moves on and shows the new line. `tap`: it moves on and acts there in the same tap. A step: it goes
 * there and acts there, or waits there for a tap.
 */
export type Then = 'row' | 'wait' | 'next' | 'tap' | Step | { waitsAt: Step };

export interface Beat {
  /** Whether it began. A change cannot begin while another is running; the next tap then tries again. */
  play(scene: BaseDialogView, done: (then: Then) => void): boolean;
  /** The beat plays again when the story is taken up at its step. Otherwise only the words show. */
  isPartOfRow?: true;
}

/**
 * A beat that first shows the pictures and plays the sounds of its row. It plays again when the story is taken up
 * there.
 */
export const onRow = (play: (scene: BaseDialogView, done: (then: Then) => void) => void): Beat => ({
  play(scene, done) {
    scene.showScenery();
    play(scene, done);
    return true;
  },
  isPartOfRow: true,
});

/** The background moves, or another picture, then the line shows. */
export const pan = (
  x: number,
  { ends = 'row', ...camera }: Omit<Establishing, 'caption' | 'panTo'> & { ends?: Then } = {},
): Beat => ({
  play(scene, done) {
    scene.introduce({ ...camera, panTo: x }, () => done(ends));
    return true;
  },
});

/** The plate with place and time, in the middle of a scene. Its line shows when the plate has gone. */
export const caption = (text: string, camera: Omit<Establishing, 'caption'> = {}): Beat => ({
  play(scene, done) {
    scene.introduce({ ...camera, caption: text }, () => done('row'));
    return true;
  },
  isPartOfRow: true,
});

interface Covered {
  /** What changes beneath the cover, besides the pictures of the row. */
  beneath?: () => void;
  ends?: Then;
  /** The story goes on while the cover still opens. */
  isEarly?: true;
}

/**
 * Covers the screen, and beneath the cover changes to the pictures and sounds of the new row. They are there as well
 * when the story is taken up at this row.
 */
export const changeTo = (by: () => Change, { beneath, ends = 'row', isEarly }: Covered = {}): Beat => ({
  play(scene, done) {
    const goOn = (): void => done(ends);
    const covered = (): void => {
      scene.showOverlays();
      scene.playAround();
      beneath?.();
      if (isEarly) goOn();
    };
    if (scene.isTakenUp) {
      covered();
      if (!isEarly) goOn();
      return true;
    }
    return GameTools.change(scene, by(), covered, isEarly ? undefined : goOn);
  },
});

/** The strip wipes across the screen and the pictures change beneath it. */
export const wipeTo = (beneath?: () => void, ends?: Then): Beat =>
  changeTo(() => ({ ...wipe, freesSwipes: true }), { beneath, ends });
export const fadeTo = (beneath?: () => void, ends?: Then): Beat => changeTo(() => fade, { beneath, ends });

/** The camera moves into a phone, until its screen fills the picture. */
export const zoomTo = (phone: () => Control, ends: Then = 'next'): Beat => {
  let home = {};
  const change = (): Change => {
    const { x, y, scale } = phone();
    home = { x, y, scale };
    freePlayer(false);
    return zoomInto(phone());
  };
  const beneath = (): void => {
    Object.assign(phone(), home);
    freePlayer(true);
  };
  return changeTo(change, { beneath, ends, isEarly: true });
};

/** One beat after another; the last one says how the story goes on. */
export const inTurn = (first: Beat, ...later: Beat[]): Beat => ({
  play(scene, done) {
    const [next, ...rest] = later;
    if (!next) return first.play(scene, done);
    // A change that still opens its cover holds up the next one.
    const goOn = (): void => {
      if (!inTurn(next, ...rest).play(scene, done)) timer.frameOnce(1, scene, goOn);
    };
    return first.play(scene, goOn);
  },
  isPartOfRow: [first, ...later].some(beat => beat.isPartOfRow) || undefined,
});

/** Nothing else is on the screen until it is over: the chapter player's buttons give way, and it doesn't read on. */
export const undisturbed = (beat: Beat): Beat => ({
  ...beat,
  play(scene, done) {
    const giveBack = borrowPlayer(true);
    const hasBegun = beat.play(scene, then => {
      giveBack();
      done(then);
    });
    if (!hasBegun) giveBack();
    return hasBegun;
  },
});

/** Something changes at once. */
export const moment = (run: () => void, ends: Then = 'row'): Beat =>
  onRow((_scene, done) => {
    run();
    done(ends);
  });

/** The pictures of this step, without words, until the next tap. */
export const look = moment(() => {}, 'wait');

/** The same with nothing else on the screen. The card, pause or hotspot that follows gives the buttons back. */
export const lookClosely = (run: () => void = () => {}): Beat =>
  moment(() => {
    setPlayer({ buttons: false, auto: false });
    run();
  }, 'wait');

/** Something that only one scene has; `play` calls `done` when it is over. */
export const own = (play: (done: (then: Then) => void) => void, isPartOfRow?: true): Beat => ({
  ...onRow((_scene, done) => play(done)),
  isPartOfRow,
});

interface Pause {
  ends?: Then;
  /** The chapter player's buttons give way. */
  hidesButtons?: true;
}

/** Something plays for a while; taps do not shorten it. */
export const pause = (ms: number, run: () => void, { ends = 'wait', hidesButtons }: Pause = {}): Beat =>
  onRow((scene, done) => {
    const giveBack = borrowPlayer(hidesButtons);
    run();
    timer.once(ms, scene, () => {
      giveBack();
      done(ends);
    });
  });

interface Hotspot {
  /** What is shown, and what of it takes the tap: all of it, unless a part is named. */
  shows: () => Control;
  taps?: () => Control;
  /** What plays when it shows; with `loops` until the tap. */
  plays?: () => Timeline;
  loops?: true;
  /** A sound when it shows, a sound when it is tapped. */
  sound?: string;
  tapSound?: string;
  /** Repeats sound and animation like a ringing phone: every `every` ms, `times` times or until the tap. */
  repeats?: { every: number; times?: number };
  /** It takes taps only after so many milliseconds. */
  waits?: number;
  tapped?: () => void;
  /** How long the story waits after the tap, in ms. */
  lasts?: number;
  ends?: Then;
  /** The chapter player's buttons stay; otherwise the picture has the screen to itself. */
  keepsButtons?: true;
}

/** A picture that the reader has to touch before the story goes on. */
export const hotspot = ({ shows, taps = shows, ends = 'next', ...spot }: Hotspot): Beat =>
  onRow((scene, done) => {
    const { sound, repeats, loops, waits = 0, lasts = 0 } = spot;
    const touch = taps();
    const giveBack = borrowPlayer(!spot.keepsButtons);
    let left = repeats?.times ?? Number.POSITIVE_INFINITY;
    const ring = (): void => {
      if (sound) BaseSoundPlay.instance.playSound(sound);
      spot.plays?.().play({ loop: loops });
      left -= 1;
      if (repeats && left > 0) timer.once(repeats.every, touch, ring);
    };
    const leave = (): void => {
      giveBack();
      done(ends);
    };
    const tapped = (): void => {
      touch.off('click', spot, tapped);
      timer.clear(touch, ring);
      letGo();
      if (loops) spot.plays?.().rewind();
      if (spot.tapSound) BaseSoundPlay.instance.playSound(spot.tapSound);
      spot.tapped?.();
      if (lasts > 0) timer.once(lasts, scene, leave);
      else leave();
    };
    const listen = (): void => touch.on('click', spot, tapped);
    scene.show(shows());
    const letGo = keepInReach(shows(), () => [touch]);
    ring();
    if (waits > 0) timer.once(waits, scene, listen);
    else listen();
  });

/** Little games in the middle of a scene. */
import type { Control } from '#engine';
import { type Beat, onRow, type Then } from './beats';
import { freePlayer } from './player';
import { keepInReach, touchable } from './reach';

/** A part of a scene that the reader plays: a phone to look through, a duel, a bag to tear open. */
export interface LittleGame<Result = void> {
  /** Begins anew, and calls `over` with the result. */
  play(over: (result: Result) => void): void;
  /** What has to be touched next to win. The robot reader uses it half of the time. */
  readonly next?: Control;
  /** Where it has to be carried, if a tap does not do. */
  readonly goal?: Control;
}

/** It has the screen to itself until it is over; its result can say how the story goes on. */
export const game = <Result = void>(
  played: () => Control & LittleGame<Result>,
  ends: Then | ((result: Result) => Then) = 'next',
): Beat =>
  onRow((scene, done) => {
    const view = played();
    const over = (result: Result): void => {
      letGo();
      freePlayer(true);
      done(typeof ends === 'function' ? ends(result) : ends);
    };
    freePlayer(false);
    scene.show(view);
    const letGo = keepInReach(view, () => touchable(view));
    view.play(over);
  });

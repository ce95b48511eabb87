/** A finger that moves sideways over a scene: draws a curtain, pulls a wide background along. */
import { type Control, pointer, type Timeline, timer } from '#engine';
import { type Beat, onRow, type Then } from './beats';
import { borrowPlayer } from './player';

interface Across {
  /** The distance to drag, in one go or several. */
  way: number;
  /** The only direction that counts. Without it both do. */
  to?: 'LEFT' | 'RIGHT';
  /** What moves along with the finger. */
  drags?: () => Control;
  /** A hint that shows until the reader swipes the right way. */
  shows?: () => Control;
  plays?: () => Timeline;
  ends?: Then;
}

/** The shortest drag that counts, in px, and the steepest: px up or down for each px to the side. */
const LEAST = 20;
const STEEPEST = 0.3;

export const across = ({ way, to, drags, shows, plays, ends = 'next' }: Across): Beat =>
  onRow((scene, done) => {
    const glass = scene.box_finger;
    const giveBack = borrowPlayer();
    let left = way;
    let from = { x: 0, y: 0 };
    let isDragging = false;

    const press = (): void => {
      from = { x: pointer.x, y: pointer.y };
      isDragging = false;
    };
    const move = (): void => {
      const x = pointer.x - from.x;
      const y = pointer.y - from.y;
      const isAskew = Math.abs(x) < LEAST || Math.abs(y) > Math.abs(x) * STEEPEST;
      if ((to && x < 0 !== (to === 'LEFT')) || (!isDragging && isAskew)) return;
      if (shows) shows().visible = false;
      isDragging = true;
      from = { x: pointer.x, y: pointer.y };
      const step = Math.min(left, Math.abs(x));
      left -= step;
      if (drags) drags().x += Math.sign(x) * step;
    };
    const release = (): void => {
      if (left > 0) return;
      for (const [touch, method] of touches) glass.off(touch, scene, method);
      plays?.().stop();
      // Lifting the finger also gives a click, which must not act on the next row.
      timer.frameOnce(1, scene, () => {
        giveBack();
        done(ends);
      });
    };
    const touches = [
      ['press', press],
      ['move', move],
      ['release', release],
      ['leave', release],
    ] as const;
    for (const [touch, method] of touches) glass.on(touch, scene, method);
    glass.mouseEnabled = true;
    if (shows) scene.show(shows());
    plays?.().play({ loop: true });
  });

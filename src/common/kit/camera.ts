/** What the camera does at a beat beside a pan: it comes closer, or turns to another background and back. */
import { type Control, easing, tween } from '#engine';
import type { Beat, Then } from './beats';
import type { Establishing } from './scene';
import { approach } from './shots';

const WIDTH = 750;
const SLIDE = 500;

/** The background grows about the middle of the screen; 1 is its full size again, as a pan needs it. */
export const closer = (scale: number, ms = SLIDE, ends: Then = 'row'): Beat => ({
  play({ mainbg }, done) {
    approach(mainbg, scale, ms, { ended: () => done(ends) });
    return true;
  },
});

type Beneath = Pick<Establishing, 'panTo'>;

/** A second background comes in from the right, and stays for as long as `during` shows it. */
export const slidesIn = (picture: () => Control, beneath: Beneath = {}): Beat => ({
  play(scene, done) {
    const second = picture();
    const { x } = second;
    scene.introduce(beneath, () => {});
    scene.show(second);
    second.x = x + WIDTH;
    tween.to(second, { x }, SLIDE, { ease: easing.quadInOut, ended: () => done('row') });
    return true;
  },
});

/** It makes way again, while the first one moves to its place. */
export const slidesOut = (picture: () => Control, beneath: Beneath = {}): Beat => ({
  play(scene, done) {
    const second = picture();
    const { x } = second;
    let moving = 2;
    const arrive = (): void => {
      moving -= 1;
      if (moving === 0) done('row');
    };
    const gone = (): void => {
      Object.assign(second, { x, visible: false });
      arrive();
    };
    scene.introduce(beneath, arrive);
    second.visible = true;
    tween.to(second, { x: x + WIDTH }, SLIDE, { ease: easing.quadInOut, ended: gone });
    return true;
  },
});

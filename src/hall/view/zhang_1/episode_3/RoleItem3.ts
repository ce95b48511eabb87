import { tween } from '#engine';
import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import { type BoxScript, type Entrance, tremble } from '#game/common/kit/box';
import { sound } from '../chapter1';

/** He leans closer before he speaks. */
const leansIn =
  (scale: number): Entrance =>
  ({ vrbg }, done) => {
    vrbg.visible = true;
    tween.to(vrbg, { scaleX: scale, scaleY: scale }, 300, { ended: done });
  };

/** He is there, closer than anybody asked for. */
const leapsIn: Entrance = (box, done) => {
  const { vrbg, ani4 } = box;
  Object.assign(vrbg, { visible: true, scale: 1, blur: 5 });
  ani4.play({
    ended: () => {
      vrbg.blur = 0;
      done();
    },
  });
};

export class RoleItem3 extends BaseRoleItem {
  override readonly box: BoxScript = {
    blackSteps: [38],
    stillLeft: true,
    // She searches, starts a match and presses Q, and pretends to be busy.
    cues: { 24: { 0: sound(19) }, 47: { 0: sound(22), 1: sound(31) }, 63: { 1: sound(21) } },
    entrances: {
      9: leapsIn,
      10: leansIn(1.2),
      11: leansIn(1.4),
      12: leansIn(1.4),
      35: tremble({ who: 'role62', sound: sound(28), blur: [0, 7], vanishes: true }),
      61: tremble({ sound: sound(29), blur: [7, 3] }),
    },
  };
}

import { tween } from '#engine';
import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import type { BoxScript, Entrance } from '#game/common/kit/box';
import { pack3 } from '../chapter2';

/** For a moment one sees through him, in front of everybody. */
const flickers: Entrance = (box, done) => {
  const pale = box.role14bg;
  box.showPeople();
  pale.visible = true;
  tween.to(pale, { alpha: 1 }, 300, {
    ended: () => tween.to(pale, { alpha: 0 }, 300, { ended: done }),
  });
};

export class RoleItem3 extends BaseRoleItem {
  override readonly box: BoxScript = {
    entrances: { 144: flickers },
    // At breakfast his red has been washed too often.
    veils: [{ from: 61, to: 76, skin: pack3('screen3.png'), alpha: 0.15 }],
  };
}

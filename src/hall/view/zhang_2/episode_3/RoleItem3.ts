import { tween } from '#engine';
import { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
import type { Entrance } from '#game/common/kit/box';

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
  override readonly box = { entrances: { 144: flickers } };
}

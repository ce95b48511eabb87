import { tween } from '#engine';
import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Entrance } from '#game/common/kit/box';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack3 } from '../chapter2';

/** For a moment one sees through him, in front of everybody. */
const flickers: Entrance = (box, done) => {
  const pale = box.role14bg;
  box.showPeople();
  pale.visible = true;
  tween.to(pale, { alpha: 1 }, 300, {
    ended: () => tween.to(pale, { alpha: 0 }, 300, { ended: done }),
  });
};

/** In front of the hospital he flickers, and a nurse sees it. */
export class DialogView6 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter2,
    box: { entrances: { 144: flickers } },
    back: wide(pack3('screen12')),
    visits: [
      {
        entry: 140,
        exits: { 160: 160 },
        opens: { caption: '11:05 医科附属医院', from: -1800, panTo: -500 },
      },
    ],
    during: [
      { from: 140, to: 160, x: -500, music: 22, ambience: 26 },
      // Sharp windows would show through his face.
      { from: 141, to: 150, blur: 6 },
      { from: 144, to: 145, drawn: pack3('gone.png') },
    ],
  };
}

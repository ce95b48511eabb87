import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack3 } from '../chapter2';
import { RoleItem3 } from './RoleItem3';

/** In front of the hospital he flickers, and a nurse sees it. */
export class DialogView6 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter2,
    box: RoleItem3,
    back: wide(pack3('screen12')),
    visits: [
      {
        entry: 140,
        exits: { 160: 160 },
        opens: { caption: '11:05 医科附属医院', from: -1800, panTo: -500 },
      },
    ],
    during: [{ from: 140, to: 160, x: -500, music: 22, ambience: 26 }],
  };
}

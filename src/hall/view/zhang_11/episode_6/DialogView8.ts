import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack1 } from '../chapter11';

/** The hospital: somebody stands very straight. */
export class DialogView8 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack1('screen8')),
    visits: [
      { entry: 290, exits: { 299: 300 }, opens: { caption: '11:24 医大附属医院', from: 0, panTo: -1400 } },
    ],
    during: [{ from: 290, to: 299, music: 1, ambience: 14, x: -1400 }],
  };
}

import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** Her bedroom at home: two characters, and a dictionary that does not say for how long. */
export class DialogView28 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('trq/morning')),
    visits: [
      { entry: 1300, exits: { 1309: 1310 }, opens: { caption: '10:26 Lira卧室', from: 0, panTo: -1400 } },
      { entry: 1320, exits: { 1339: 1340 }, opens: { pause: 0, from: -1400 } },
    ],
    during: [{ from: 1300, to: 1339, music: 2, x: -1400 }],
  };
}

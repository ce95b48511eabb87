import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';
import { RoleItem7 } from './RoleItem7';

const STAGE = -1800;
const CAMP = 0;
const FIRST_ROW = -800;

/** The finals: who has come, and who sits for once. */
export class DialogView10 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem7,
    back: wide(pack5('screen14')),
    visits: [
      { entry: 560, exits: { 579: 580 }, opens: { caption: '19:18 总决赛现场', from: 0, panTo: STAGE } },
    ],
    during: [
      { from: 560, to: 580, music: 1, x: STAGE },
      { from: 563, x: CAMP },
      { from: 564, to: 580, x: FIRST_ROW },
    ],
    beats: { 563: pan(CAMP), 564: pan(FIRST_ROW) },
  };
}

import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter6, pack1 } from '../chapter6';
import { ResGroupsConfigs6 } from '../files';

/** The manager's office: two people and one chair, again. */
export class DialogView6 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter6,
    back: wide(pack1('screen1')),
    visits: [
      { entry: 600, exits: { 629: 630 }, opens: { caption: '09:52 经理办公室', from: 0, panTo: -900 } },
    ],
    during: [
      { from: 600, to: 629, music: 1, x: -900 },
      { from: 602, table: 'desk' },
      { from: 604, table: 'desk' },
      { from: 611, table: 'desk' },
    ],
    frees: { 600: ResGroupsConfigs6.clearSeen1_600 },
  };
}

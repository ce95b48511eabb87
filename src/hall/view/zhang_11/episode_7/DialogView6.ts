import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';
import { RoleItem7 } from './RoleItem7';

/** The base in Shanghai, which belongs to a cat: the first day, a night, a parcel, and the evening of the finals. */
export class DialogView6 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem7,
    back: [pack5('screen27.png')],
    visits: [
      { entry: 290, exits: { 309: 310 }, opens: { caption: '15:48 上海训练基地' } },
      { entry: 320, exits: { 339: 340 }, opens: { pause: 0 } },
      { entry: 370, exits: { 399: 400 }, opens: { caption: '11:06 上海训练基地' } },
      { entry: 540, exits: { 559: 560 }, opens: { caption: '18:16 上海训练基地' } },
    ],
    during: [
      { from: 290, to: 560, music: 1 },
      { from: 370, to: 400, music: 22 },
    ],
  };
}

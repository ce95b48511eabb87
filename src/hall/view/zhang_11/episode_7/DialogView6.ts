import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { drawing, folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5, pack7 } from '../chapter11';
import { RoleItem7 } from './RoleItem7';

const call = folder(pack7('call'), '.png');

/** The base in Shanghai, which belongs to a cat: the first day, a night, a parcel, and the evening of the finals. */
export class DialogView6 extends dialogView(
  drawing('calls', call('calls'), call('lit')),
  image('off', { y: 970, skin: call('off') }),
  image('on', { y: 970, skin: call('lit') }),
  image('listens', { x: 150, y: 300, skin: call('listens') }),
) {
  override readonly scene: Scene<this> = {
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
      { from: 321, to: 336, drawn: 'calls', withLira: true },
      { from: 332, to: 335, shows: ['off'] },
      { from: 335, line: 1, shows: ['on', 'listens'] },
      { from: 336, shows: ['listens'] },
      { from: 370, to: 400, music: 22 },
    ],
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { dim, folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { address, chapter11, pack5, pack6, pack7 } from '../chapter11';

const call = folder(pack7('call'), '.png');
const pulse = folder(pack7('pulse'), '.png');
const eleven = folder(pack7('eleven'), '.png');
const face = { x: 150, y: 300 };

/** The base in Shanghai, which belongs to a cat: the first day, a night, a parcel, and the evening of the finals. */
export class DialogView6 extends dialogView(
  image('forgets', { x: 200, y: 240, skin: pulse('forgets') }),
  image('yields', { x: 200, y: 200, skin: address('yields') }),
  image('dark', { y: 970, skin: call('off') }),
  image('lit', { y: 970, skin: call('lit') }),
  image('quiet', { y: 170, skin: call('quiet') }),
  image('listens', { ...face, skin: call('listens') }),
  dim('sweets', image({ x: 25, y: 230, skin: eleven('sweets') })),
  dim('ball', image({ y: 200, skin: pack6('wu_1.png') })),
  image('laces', { y: 970, skin: eleven('laces') }),
  image('moved', { ...face, skin: eleven('moved') }),
  image('laughs', { ...face, skin: eleven('laughs') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen27.png')],
    visits: [
      { entry: 290, exits: { 309: 310 }, opens: { caption: '15:48 上海训练基地' } },
      { entry: 320, exits: { 339: 340 }, opens: { pause: 0 } },
      { entry: 370, exits: { 399: 400 }, opens: { caption: '11:06 上海训练基地' } },
      { entry: 540, exits: { 559: 560 }, opens: { caption: '18:16 上海训练基地' } },
    ],
    during: [
      { from: 290, to: 560, music: 1 },
      { from: 291, line: 1, drawn: address('owner') },
      { from: 292, drawn: address('owner') },
      { from: 297, to: 299, drawn: address('owner') },
      { from: 299, shows: ['yields'] },
      { from: 321, to: 336, drawn: call('calls'), withLira: true },
      { from: 321, shows: ['quiet'] },
      { from: 332, to: 335, shows: ['dark'] },
      { from: 335, line: 1, shows: ['lit', 'listens'] },
      { from: 336, shows: ['listens'] },
      { from: 370, to: 400, music: 22 },
      { from: 373, to: 374, drawn: address('owner'), shows: ['yields'] },
      { from: 375, shows: ['sweets'] },
      { from: 376, to: 383, drawn: eleven('corridor'), withLira: true },
      { from: 380, to: 381, shows: ['moved'] },
      { from: 380, line: 1, shows: ['laces'] },
      { from: 381, to: 383, shows: ['laces'] },
      { from: 382, to: 383, shows: ['laughs'] },
      { from: 545, drawn: pulse('twoMen') },
      { from: 547, to: 548, drawn: pulse('her') },
      { from: 548, shows: ['forgets'] },
      { from: 549, drawn: pack5('vr/hand/stranger.png') },
      { from: 549, line: 1, shows: ['ball'] },
    ],
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, lamp, pack5 } from '../chapter11';

const face = { x: 220, y: 200 };

/** The bureau: he sleeps in his light, and later he has one minute by a slow clock. */
export class DialogView12 extends dialogView(
  image('asleep', { skin: pack5('vr/asleep.png') }),
  image('awake', { ...face, skin: pack5('vr/awake.png') }),
  image('smiling', { ...face, skin: pack5('vr/smiling.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen2')),
    visits: [
      { entry: 410, exits: { 439: 440 } },
      { entry: 520, exits: { 539: 540 }, opens: { caption: '08:02 监管局', from: 0, panTo: -800 } },
    ],
    during: [
      { from: 410, to: 439, music: 22, x: -800 },
      { from: 415, to: 416, drawn: 'asleep' },
      { from: 411, to: 414, drawn: lamp('inSlippers') },
      { from: 417, to: 419, drawn: lamp('untilTomorrow') },
      { from: 424, line: 1, drawn: lamp('hers'), withLira: true },
      { from: 425, to: 426, drawn: lamp('hers'), withLira: true },
      { from: 520, to: 539, music: 1, x: -800 },
      { from: 523, to: 529, drawn: 'asleep', shows: ['awake'] },
      { from: 525, to: 526, shows: ['smiling'] },
      { from: 529, shows: ['smiling'] },
    ],
  };
}

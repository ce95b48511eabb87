import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { look, pause } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { chapter14, pack, playSound, yard } from '../chapter14';

/** In the dark: her front door, and the seventeen metres between the houses. */
export class DialogView2 extends dialogView(image('shut', { x: 130, y: 280, skin: yard('shut') })) {
  override readonly scene: Scene<this> = {
    ...chapter14,
    back: [pack('screen4.png')],
    visits: [
      {
        entry: 120,
        exits: { 149: 150 },
        opens: { pause: 0, after: pause(500, () => playSound(8), { ends: 'next' }) },
      },
      { entry: 210, exits: { 259: 260 }, opens: { pause: 0, after: look } },
    ],
    during: [
      { from: 120, to: 149, music: 1 },
      { from: 128, to: 129, back: [pack('screen6.png')] },
      { from: 129, line: 1, back: [pack('screen6_shut.png')] },
      { from: 130, to: 149, back: [pack('screen6_shut.png')] },
      { from: 210, to: 259, music: 2, back: [pack('screen5.png')] },
      // He cannot get away.
      { from: 217, to: 220, drawn: yard('shoes'), lower: 80, withLira: true },
      { from: 224, to: 229, drawn: yard('near'), withLira: true },
      { from: 229, shows: ['shut'] },
      { from: 239, to: 259, back: [pack('screen5_lit.png')] },
    ],
    beats: { 128: look, 239: look },
  };
}

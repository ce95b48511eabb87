import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { chapter16, pack } from '../chapter16';

/** The pool: what she believes, and what he has practised. */
export class DialogView3 extends dialogView(
  image('looks', { x: 170, y: 160, skin: pack('towels/looks.png') }),
  image('folded', { x: 310, y: 280, skin: pack('towels/folded.png') }),
  image('stars', { x: 490, y: 600, skin: pack('towels/stars.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter16,
    back: [pack('screen3.png')],
    visits: [
      { entry: 210, exits: { 239: 240 }, opens: { pause: 0 } },
      { entry: 500, exits: { 299: 300 }, opens: { pause: 0 }, end: '温泉篇 完', lastWords: 280 },
    ],
    during: [
      { from: 210, to: 239, music: 1 },
      { from: 500, to: 300, music: 2 },
      { from: 215, to: 216, drawn: pack('towels/whispers.png') },
      { from: 251, to: 254, drawn: pack('towels/notes.png') },
      { from: 253, to: 254, shows: ['looks'] },
      { from: 255, to: 257, drawn: pack('towels/says.png'), withLira: true },
      { from: 264, line: 1, drawn: pack('towels/duck.png') },
      { from: 265, to: 270, drawn: pack('towels/duck.png') },
      { from: 270, line: 1, shows: ['folded'] },
      { from: 280, to: 281, drawn: pack('towels/three.png') },
      { from: 281, shows: ['stars'] },
      { from: 280, to: 300, back: [pack('screen3_night.png')] },
    ],
    beats: { 280: wipeTo() },
    card: { id: 42, role: 3, at: 260 },
  };
}

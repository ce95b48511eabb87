import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { chapter6, pack1 } from '../chapter6';

/** Halden's room: he closes the blinds, and she does not ask. Later a broken pen, and fifteen steps. */
export class DialogView3 extends dialogView(
  image('stairs', { skin: pack1('screen12.png') }),
  image('looks', { x: 220, y: 260, skin: pack1('room/looks.png') }),
  image('turned', { x: 100, y: 220, skin: pack1('room/turned.png') }),
  image('pen', { x: 40, y: 590, skin: pack1('left/pen.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: [pack1('screen5.png')],
    visits: [
      { entry: 160, exits: { 180: 200 } },
      { entry: 450, exits: { 499: 500 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 160, before: 166, music: 1 },
      { from: 166, to: 180, music: 3 },
      { from: 161, to: 176, table: 'doctor' },
      { from: 162, to: 165, drawn: pack1('room/pulse.png') },
      { from: 164, to: 165, shows: ['looks'] },
      { from: 170, drawn: pack1('room/order.png') },
      { from: 170, line: 1, shows: ['turned'] },
      { from: 173, to: 174, drawn: pack1('room/calls.png') },
      { from: 177, to: 180, back: [pack1('screen5_shut.png')] },
      { from: 450, to: 499, music: 5 },
      { from: 454, to: 455, drawn: pack1('left/note.png') },
      { from: 458, drawn: pack1('left/note.png') },
      { from: 458, shows: ['pen'] },
      { from: 460, to: 499, shows: ['stairs'] },
    ],
    beats: { 460: wipeTo() },
  };
}

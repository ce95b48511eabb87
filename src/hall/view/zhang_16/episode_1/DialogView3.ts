import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { chapter16, pack } from '../chapter16';

/** The pool: what she believes, and what he has practised. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter16,
    back: [pack('screen3.png')],
    visits: [
      { entry: 210, exits: { 239: 240 }, opens: { pause: 0 } },
      { entry: 500, exits: { 299: 300 }, opens: { pause: 0 }, end: '温泉篇 完', lastWords: 280 },
    ],
    during: [
      { from: 210, to: 239, music: 1 },
      { from: 500, to: 300, music: 2 },
      { from: 280, to: 300, back: [pack('screen3_night.png')] },
    ],
    beats: { 280: wipeTo() },
    card: { id: 42, role: 3, at: 260 },
  };
}

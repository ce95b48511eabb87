import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter16, pack } from '../chapter16';

/** The gate: she runs, and he counts. */
export class DialogView4 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter16,
    back: [pack('screen1.png')],
    visits: [{ entry: 240, exits: { 399: 400 }, opens: { caption: '14:21 别墅外' } }],
    during: [{ from: 240, to: 399, music: 2 }],
  };
}

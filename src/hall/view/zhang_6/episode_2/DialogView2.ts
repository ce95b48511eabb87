import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter6, pack1 } from '../chapter6';

/** Behind the arena: he watches her on a telephone, half a second ahead. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter6,
    back: [pack1('screen13.png')],
    visits: [{ entry: 460, exits: { 479: 480 }, opens: { caption: '16:43  Teoric保姆车内' } }],
    during: [{ from: 460, to: 479, music: 3, table: 'seat' }],
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter3, pack2 } from '../chapter3';

/** The street in the sun: two talk like old friends, and behind the glass somebody watches. */
export class DialogView2 extends dialogView(image('behindGlass', { skin: pack2('behindGlass.png') })) {
  override readonly scene: Scene<this> = {
    ...chapter3,
    back: [pack2('screen2.png')],
    visits: [{ entry: 180, exits: { 188: 190 }, opens: { caption: '12:18 建设路' }, isSilentAfter: true }],
    during: [
      { from: 180, to: 188, music: 2, ambience: 22 },
      { from: 187, to: 188, drawn: 'behindGlass', withLira: true },
    ],
  };
}

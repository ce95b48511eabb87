import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment, pause } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { chapter7, pack2, playSound } from '../chapter7';

/** A ward: one sits in the dark, so that nobody sees the bandage, and the other one switches on the light. */
export class DialogView3 extends dialogView(
  image('dark', { skin: pack2('screen5.png') }),
  image('candle', { skin: pack2('candle.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: [pack2('screen1.png')],
    visits: [{ entry: 230, exits: { 259: 260 }, opens: { caption: '18:47  医院病房' } }],
    during: [
      { from: 230, to: 259, music: 1 },
      { from: 230, to: 231, shows: ['dark'] },
      { from: 234, to: 238, drawn: pack2('ward/xray.png') },
      { from: 243, to: 245, drawn: pack2('ward/sameWall.png') },
      { from: 252, to: 258, shows: ['dark'] },
      { from: 252, shows: ['candle'] },
      { from: 255, shows: ['candle'] },
    ],
    beats: {
      232: pause(500, () => playSound(15), { ends: 'row' }),
      252: moment(() => playSound(15), 'wait'),
    },
    card: { id: 12, role: 4, at: 250, keepsPeople: true },
  };
}

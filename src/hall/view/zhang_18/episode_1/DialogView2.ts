import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { pause, wipeTo } from '#game/common/kit/beats';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter18, pack } from '../chapter18';

/** The bureau in the evening: two game machines, and a last resort. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter18,
    back: wide(pack('screen2')),
    visits: [
      { entry: 140, exits: { 189: 190 }, opens: { caption: '18:56  游戏监管局', from: 0, panTo: -800 } },
    ],
    during: [
      { from: 140, before: 150, music: 1, x: -800 },
      { from: 150, to: 189, music: 2, x: -800 },
      { from: 147, to: 148, drawn: pack('debt/lip.png'), withLira: true },
      { from: 152, to: 155, drawn: pack('debt/bitten.png'), withLira: true },
      { from: 161, to: 163, drawn: pack('debt/pulled.png') },
      { from: 166, to: 169, drawn: pack('debt/stares.png') },
      { from: 170, to: 173, table: 'desk' },
    ],
    choices: { 150: choice(answer('咬他', 152), answer('拔电源', 161)) },
    jumps: { 160: 166 },
    beats: {
      145: wipeTo(),
      168: pause(1000, () => {}, { ends: 'row' }),
    },
  };
}

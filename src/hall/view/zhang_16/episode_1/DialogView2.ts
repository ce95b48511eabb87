import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter16, pack } from '../chapter16';

/** The corridor: once with a swan in her arms, once on his back. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter16,
    back: [pack('screen4.png')],
    visits: [
      { entry: 180, exits: { 209: 210 }, opens: { caption: '14:02 别墅走廊' } },
      { entry: 400, exits: { 499: 500 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 180, to: 209, music: 1 },
      { from: 400, to: 499, music: 2 },
      { from: 195, line: 1, drawn: pack('towels/slips.png'), withLira: true },
      { from: 242, to: 499, drawn: pack('carried.png'), withLira: true },
    ],
    choices: { 183: choice(answer('失落', 185), answer('不满', 191)) },
    jumps: { 190: 192 },
  };
}

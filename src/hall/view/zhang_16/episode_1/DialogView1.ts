import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { caption, pan } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter16, pack } from '../chapter16';
import { congratulation } from './words';

/** The villa's door: a weekend for two, and two cups that are not for them. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter16,
    back: [pack('screen2.png')],
    visits: [
      {
        entry: 100,
        exits: { 179: 180 },
        opens: { pause: 0, after: messenger({ title: 'Teoric', thread: congratulation, ends: 141 }) },
      },
    ],
    during: [
      { from: 100, to: 179, music: 1 },
      { from: 141, x: -700 },
      { from: 158, line: 1, drawn: pack('towels/socks.png') },
      { from: 159, to: 160, drawn: pack('towels/socks.png') },
      { from: 162, to: 164, drawn: pack('towels/swans.png') },
      { from: 167, drawn: pack('towels/left.png'), withLira: true },
    ],
    beats: { 141: caption('12:39 温泉别墅', { from: 0, panTo: -700 }), 142: pan(0) },
    choices: { 148: choice(answer('找借口先离开', 150), answer('既来之则安之', 155)) },
    jumps: { 154: 158 },
  };
}

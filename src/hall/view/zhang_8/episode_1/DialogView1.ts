import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter8, inHand, morning, pack1 } from '../chapter8';

/** The dormitory, the night before: an alarm clock, and thunder that does not come. */
export class DialogView1 extends dialogView(
  image('good', { x: 420, y: 380, skin: inHand('good') }),
  image('sleep', { x: 210, y: 380, skin: inHand('sleep') }),
  image('asleep', { x: 120, y: 260, skin: morning('asleep') }),
  dim('message', image({ x: 35, y: 446, skin: pack1('mainbg3.png') })),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: [pack1('screen3.png')],
    visits: [{ entry: 100, exits: { 129: 130 }, opens: { title: true, caption: '23:36 V.O.R.X宿舍' } }],
    during: [
      { from: 100, to: 129, music: 1 },
      { from: 107, to: 108, drawn: inHand('asks') },
      { from: 113, to: 115, drawn: inHand('asks') },
      { from: 114, shows: ['good'] },
      { from: 114, line: 1, shows: ['sleep'] },
      { from: 115, shows: ['sleep'] },
      // She hears nothing, and falls asleep over it.
      { from: 116, drawn: morning('listens') },
      { from: 116, line: 1, shows: ['asleep'] },
      { from: 122, drawn: morning('listens') },
      { from: 122, line: 1, shows: ['asleep'] },
      { from: 123, to: 126, drawn: morning('downstairs') },
    ],
    beats: { 106: hotspot({ shows: () => this.message, waits: 1000 }) },
    choices: { 109: choice(answer('调六点的闹钟', 111, 'teoric'), answer('调七点的闹钟', 121)) },
    jumps: { 120: 129 },
  };
}

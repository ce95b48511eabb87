import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, wipeTo } from '#game/common/kit/beats';
import { centred, dim } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { between, chapter9, forHer, pack1, pack3, sound, turn } from '../chapter9';

/** The canteen: a week of washing-up has bought two tickets. */
export class DialogView1 extends dialogView(
  image('downstairs', { skin: pack3('downstairs.png') }),
  dim('invitation', image('ticket', { x: 375, y: 719, ...centred, skin: pack3('menpiao.png') })),
  animation('pocketsIt', {
    ticket: {
      x: [
        [0, 375],
        [10, 450],
        [13, 700],
      ],
      y: [
        [5, 719],
        [10, 600],
        [13, 1400],
      ],
      scale: [
        [0, 1],
        [5, 0.3],
        [13, 0],
      ],
    },
    invitation: { alpha: goes(1, 0, 2, 13) },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    box: { blackSteps: [201] },
    back: wide(pack1('screen4')),
    visits: [
      {
        entry: 100,
        exits: { 219: 220, 231: 233 },
        opens: { caption: '17:31 青训营食堂', from: 0, panTo: -286, ms: 1000 },
      },
    ],
    during: [
      { from: 100, to: 231, music: 1, ambience: 9, x: -286 },
      { from: 105, to: 108, drawn: between('wiped'), shows: ['invitation'] },
      { from: 180, to: 185, drawn: turn('ticket') },
      { from: 114, to: 115, drawn: forHer('halfway'), withLira: true },
      { from: 101, to: 104, table: 'canteen' },
      { from: 109, to: 151, table: 'canteen' },
      { from: 161, to: 164, table: 'canteen' },
      { from: 195, to: 199, table: 'canteen' },
      { from: 229, table: 'canteen' },
      { from: 200, to: 205, shows: ['downstairs'], ambience: 8 },
    ],
    choices: {
      115: choice(answer('没有啊。', 118), answer('可以不去吗？', 127)),
      145: choice(answer('叫', 148, 'varen'), answer('宁死不屈', 161)),
      195: choice({ ...answer('自己去', 199, 'varen'), isSecret: true }, answer('和Varen一起去', 229)),
    },
    jumps: { 126: 180, 160: 166 },
    beats: {
      200: wipeTo(),
      105: hotspot({ shows: () => this.invitation }),
      108: hotspot({
        shows: () => this.invitation,
        tapped: () => this.pocketsIt.play(),
        tapSound: sound(15),
        lasts: 1500,
      }),
    },
  };
}

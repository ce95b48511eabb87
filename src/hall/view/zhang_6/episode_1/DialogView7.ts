import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { fadeTo, hotspot, pan } from '#game/common/kit/beats';
import { centred, dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { grows, shows } from '#game/common/kit/tracks';
import { chapter6, pack1, sound, trainingRoom } from '../chapter6';

const written = { x: 90, y: 220 };

/** The training room: a pass flies into her pocket, and he remembers what she has answered. */
export class DialogView7 extends dialogView(
  image('reasons', { ...written, skin: pack1('paper/reasons.png') }),
  image('fifth', { ...written, skin: pack1('paper/fifth.png') }),
  image('granted', { ...written, skin: pack1('paper/granted.png') }),
  dim('pass', image('passCard', { x: 375, y: 729, ...centred, skin: pack1('cardbg.png') })),
  animation('grows', { passCard: grows(5) }),
  animation('flies', {
    passCard: {
      scale: [
        [0, 1],
        [5, 0.3],
        [10, 0.3],
        [13, 0],
      ],
      x: [
        [5, 375],
        [10, 440],
        [13, 700],
      ],
      y: [
        [0, 729],
        [10, 600],
        [13, 1400],
      ],
    },
    pass: { visible: shows(0, 13) },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: wide(trainingRoom),
    visits: [
      { entry: 630, exits: { 699: 700 }, opens: { caption: '10:34 KORVA训练室', from: 0, panTo: -800 } },
    ],
    during: [
      { from: 630, to: 699, music: 1, x: -800 },
      { from: 639, before: 669, x: -1442 },
      { from: 669, before: 690, x: -1957 },
      { from: 672, to: 673, drawn: pack1('paper/folded.png') },
      { from: 672, line: 1, shows: ['reasons'] },
      { from: 673, shows: ['reasons'] },
      { from: 673, line: 1, shows: ['fifth'] },
      { from: 682, drawn: 'pack/chapter5/bg_2/team/lights.png' },
      { from: 682, line: 1, shows: ['granted'] },
      { from: 690, to: 699, x: 0, back: [pack1('bags.png')] },
    ],
    forks: { 669: () => (this.answerOf(419, 2, 10005) === 2 ? 680 : 'next') },
    jumps: { 674: 690 },
    beats: {
      639: pan(-1442),
      650: hotspot({
        shows: () => this.pass,
        plays: () => this.grows,
        tapSound: sound(6),
        tapped: () => this.flies.play(),
        lasts: 1200,
      }),
      670: pan(-1957),
      680: pan(-1957),
      690: fadeTo(() => {
        this.mainbg.x = 0;
      }),
    },
  };
}

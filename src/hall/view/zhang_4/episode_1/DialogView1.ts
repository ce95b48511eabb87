import { animation, box, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pause } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { goes, grows } from '#game/common/kit/tracks';
import { chapter4, pack1 } from '../chapter4';

/** The training room at night: a match for the third time, and two who can not keep quiet. */
export class DialogView1 extends dialogView(
  box(
    'shouters',
    { x: 110, y: 600 },
    image(
      'yuebg',
      { y: 165, skin: pack1('yuebg.png') },
      image('pop1', { x: 202, y: -9, anchorX: 0.8, anchorY: 1, skin: pack1('yue_pop.png') }),
    ),
    image(
      'dibg',
      { x: 309, y: 165, skin: pack1('dibg.png') },
      image('pop2', { x: 98, y: 5, anchorX: 0.2, anchorY: 1, skin: pack1('dipop.png') }),
    ),
  ),
  image('passingBy', { x: 40, y: 430, skin: pack1('board/passingBy.png') }),
  image('screenStaysOn', { skin: pack1('stillOn.png') }),
  animation('shout', {
    yuebg: { x: goes(-750, 0, 10) },
    dibg: { x: goes(750, 309, 10) },
    pop1: grows(5, 10),
    pop2: grows(5, 15),
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: wide(pack1('screen6')),
    visits: [{ entry: 100, exits: { 125: 139 }, opens: { title: true } }],
    during: [
      { from: 100, to: 125, music: 1, x: -800 },
      { from: 106, shows: ['shouters'] },
      { from: 109, to: 112, drawn: pack1('fourSeconds/paused.png') },
      { from: 114, to: 115, drawn: pack1('fourSeconds/drawer.png') },
      { from: 117, to: 119, drawn: pack1('board/lookedFor.png') },
      { from: 117, line: 1, shows: ['passingBy'] },
      { from: 118, to: 119, shows: ['passingBy'] },
      { from: 124, to: 125, drawn: 'screenStaysOn' },
    ],
    beats: { 106: pause(1000, () => this.shout.play()) },
  };
}

import { animation, box, image, panel } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pause } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { chapter4, pack1 } from '../chapter4';
import { ResGroupsConfigs4 } from '../files';

const message = <const N extends number>(n: N, x: number, y: number) =>
  image(`bg${n}`, { x, y, skin: pack1(`iphone${n}.png`) });

/** From below the phone's screen, one after another. */
const arrives = (y: number, turn: number) => ({ y: goes(800, y, 5, turn * 5) });

/** The manager's office: the fans have voted, and somebody offers to write the contract. */
export class DialogView6 extends dialogView(
  image(
    'phone',
    { x: 65, y: 198, skin: pack1('iphone.png') },
    panel(
      { x: 28, y: 357, width: 571, height: 661 },
      box(
        { x: 7, y: 2 },
        message(1, 7, 7),
        message(2, 1, 42),
        message(3, 9, 104),
        message(4, 7, 154),
        message(5, 1, 196),
        message(6, 8, 260),
        message(7, 0, 300),
        message(8, 7, 800),
        message(9, 7, 800),
        message(10, 7, 800),
        message(11, 0, 800),
        message(12, 2, 800),
        message(13, 7, 800),
      ),
    ),
  ),
  image('held', { x: 180, y: 420, skin: pack1('star/held.png') }),
  animation('votes', {
    bg8: arrives(367, 0),
    bg9: arrives(416, 1),
    bg10: arrives(469, 2),
    bg11: arrives(506, 3),
    bg12: arrives(563, 4),
    bg13: arrives(623, 5),
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: wide(pack1('screen1')),
    visits: [
      { entry: 350, exits: { 365: 366 }, opens: { caption: '11:20 经理办公室', from: 0, panTo: -1000 } },
    ],
    during: [
      { from: 350, to: 365, music: 1 },
      { from: 357, shows: ['phone'] },
      { from: 361, drawn: pack1('star/swings.png') },
      { from: 361, line: 1, shows: ['held'] },
    ],
    beats: { 357: pause(1500, () => this.votes.play()) },
    frees: { 350: ResGroupsConfigs4.clearTiaoMan1 },
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inTurn, wipeTo } from '#game/common/kit/beats';
import { slidesIn, slidesOut } from '#game/common/kit/camera';
import { windowChat } from '#game/common/kit/chats';
import { folder } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter10, pack1, pack2 } from '../chapter10';
import { haveYouEaten } from './words';

const evening = folder(pack2('practice'), '.png');
const lineUps = folder(pack2('lineups'), '.png');

/** Where the list hangs. */
const WALL = -1430;

/** The training room of the camp, the evening before the match. */
export class DialogView1 extends dialogView(
  image('desk', { skin: pack1('screen2_dusk.png') }),
  // What lies there when she comes back from supper.
  image('gifts', { skin: pack1('gifts.png') }),
  image('hears', { x: 270, y: 380, skin: evening('hears') }),
  // Thirty who turn round, below the list.
  image('everybody', { y: 700, skin: lineUps('everybody') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter10,
    back: wide(pack1('screen1')),
    visits: [
      { entry: 100, exits: { 239: 240 } },
      { entry: 260, exits: { 289: 290 }, opens: { pause: 0, from: -800, panTo: 0 } },
    ],
    during: [
      { from: 100, to: 289, music: 1, x: 0, back: wide(pack1('screen1_dusk')) },
      { from: 100, before: 133, shows: ['desk'] },
      { from: 105, drawn: evening('slept') },
      { from: 121, to: 130, drawn: evening('upper') },
      { from: 125, to: 130, shows: ['hears'] },
      { from: 132, line: 1, drawn: evening('chosen') },
      { from: 164, to: 165, shows: ['desk'] },
      { from: 133, to: 140, table: 'training' },
      { from: 160, to: 162, table: 'training' },
      { from: 166, to: 170, table: 'training' },
      { from: 170, line: 1, drawn: evening('drinks') },
      { from: 221, to: 239, shows: ['desk'] },
      { from: 262, before: 278, shows: ['desk', 'gifts'] },
      { from: 278, to: 289, x: WALL },
      { from: 278, line: 1, shows: ['everybody'] },
      { from: 282, to: 289, drawn: lineUps('upper') },
    ],
    choices: {
      117: choice(answer('等等', 119), answer('随意吧', 131, 'teoric')),
      225: choice(answer('提议让出中单', 227), answer('想锻炼自己的能力', 231, 'teoric')),
    },
    jumps: { 130: 133, 230: 232 },
    beats: {
      150: inTurn(
        wipeTo(),
        windowChat({ thread: haveYouEaten, longest: 14, skins: pack1(''), ends: { waitsAt: 160 } }),
      ),
      164: slidesIn(() => this.desk),
      166: slidesOut(() => this.desk),
      221: slidesIn(() => this.desk),
      262: slidesIn(() => this.desk),
      278: slidesOut(() => this.desk, { panTo: WALL }),
    },
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { look } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack2 } from '../chapter2';

/** Further down the street: a wall with his face on it, and somebody dark who follows him. */
export class DialogView3 extends dialogView(
  image('nextIssue', { x: 100, y: 640, skin: pack2('nextIssue.png') }),
  // The same picture the other way round: both have moved.
  image('stepsAside', { x: 750, scaleX: -1, skin: pack2('shadow.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    back: wide(pack2('screen10')),
    // Past the poster, to the doors of the mall.
    visits: [{ entry: 107, exits: { 129: 1000 }, opens: { from: -108, panTo: -870 } }],
    during: [
      { from: 107, to: 129, x: -870, music: 22, ambience: 0 },
      { from: 503, to: 110, drawn: pack2('likeness.png') },
      { from: 112, to: 116, drawn: pack2('magazine.png') },
      { from: 114, to: 116, shows: ['nextIssue'] },
      { from: 121, drawn: pack2('waits.png') },
      { from: 122, to: 126, drawn: pack2('shadow.png'), lower: -50 },
      { from: 125, to: 126, shows: ['stepsAside'] },
    ],
    beats: { 503: look },
  };
}

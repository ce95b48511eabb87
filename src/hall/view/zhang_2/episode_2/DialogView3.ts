import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { look, pan } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack2 } from '../chapter2';

/** Further down the street: a wall with his face on it, and somebody dark who follows him. */
export class DialogView3 extends dialogView(
  image('waits', { skin: pack2('waits.png') }),
  image('shadow', { skin: pack2('shadow.png') }),
  image('subbg1', { x: 25, y: 312, skin: pack2('advancebg.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    back: wide(pack2('screen10')),
    visits: [{ entry: 107, exits: { 129: 1000 } }],
    during: [
      { from: 107, to: 129, x: -108, music: 22, ambience: 0 },
      { from: 1200, before: 121, x: -870 },
      { from: 503, before: 111, shows: ['subbg1'] },
      { from: 121, drawn: 'waits' },
      { from: 125, to: 126, drawn: 'shadow' },
    ],
    beats: { 503: look, 1200: pan(-870, { ms: 1000 }), 121: pan(-108, { ms: 1000 }) },
  };
}

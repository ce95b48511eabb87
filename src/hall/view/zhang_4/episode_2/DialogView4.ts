import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { caption, inTurn, look, pan, wipeTo, zoomTo } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { chapter4, pack2 } from '../chapter4';

/** In front of a cafe, and in it: that woman has been waiting with a contract. */
export class DialogView4 extends dialogView(
  image('cafe', { x: -350, skin: pack2('screen1.png') }),
  image('contract', { x: 22, y: 332, skin: pack2('hetong1.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: [pack2('screen12_1.png'), pack2('screen12_2.png')],
    visits: [{ entry: 451, exits: { 550: 551 }, opens: { pause: 0 } }],
    during: [
      { from: 451, to: 551, music: 2, ambience: 21, x: -751 },
      { from: 453, before: 500, x: -302 },
      { from: 453, line: 1, drawn: pack2('blackboard.png') },
      { from: 454, drawn: pack2('blackboard.png') },
      { from: 500, to: 551, shows: ['cafe'] },
      { from: 504, before: 507, shows: ['contract'] },
      { from: 500, to: 503, table: 'cocoa' },
      { from: 507, to: 516, table: 'cocoa' },
      { from: 509, line: 1, drawn: pack2('salt.png') },
    ],
    beats: {
      453: pan(-302, { ms: 3000 }),
      454: wipeTo(),
      // Closer and closer to the window, until she sits behind it.
      500: inTurn(
        pan(-1131, { ms: 3000 }),
        zoomTo(() => this.mainbg),
        caption('11:21  咖啡店'),
      ),
      504: look,
    },
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter8, offered, pack2 } from '../chapter8';

/** Ossa's office: a very round zero, and a question that may not be answered. */
export class DialogView5 extends dialogView(dim('results', image({ y: 446, skin: pack2('chengji.png') }))) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    box: { blackSteps: [201] },
    back: [pack2('screen2.png')],
    visits: [{ entry: 180, exits: { 229: 230 }, opens: { pause: 0 } }],
    during: [
      { from: 180, to: 229, music: 1 },
      { from: 181, to: 182, shows: ['results'] },
      { from: 183, to: 216, table: 'desk' },
      { from: 183, drawn: offered('knits') },
      { from: 183, line: 1, drawn: offered('socks') },
      { from: 187, drawn: offered('corridor') },
      { from: 193, drawn: offered('socks') },
      { from: 211, to: 213, drawn: offered('request') },
      { from: 215, to: 216, drawn: offered('knits') },
    ],
    beats: { 181: hotspot({ shows: () => this.results, waits: 1000 }) },
    choices: { 189: choice(answer('沉默', 191), answer('否认', 201)) },
    jumps: { 200: 206 },
  };
}

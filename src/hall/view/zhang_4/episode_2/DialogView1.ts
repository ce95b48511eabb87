import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { look } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { game } from '#game/common/kit/games';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter4, pack2 } from '../chapter4';
import { Letters } from './Letters';
import { recruiter } from './words';

/** Her bedroom: two hundred letters, and a recruiter who knows what she drinks. */
export class DialogView1 extends dialogView(
  dim('photo', image({ x: 25, y: 354, skin: pack2('screenbg.png') })),
  inFront(component('letters', Letters)),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: [pack2('screen11.png')],
    visits: [{ entry: 100, exits: { 140: 141 }, opens: { caption: '09:48 Lira卧室' } }],
    during: [
      { from: 100, to: 140, music: 1 },
      { from: 129, to: 130, shows: ['photo'] },
      { from: 136, drawn: pack2('salt.png') },
    ],
    beats: {
      103: game(() => this.letters, 120),
      121: messenger({
        title: pack2('chat_name.png'),
        thread: recruiter,
        isQuick: true,
        skins: pack2(''),
        ends: 128,
      }),
      128: look,
      129: look,
    },
  };
}

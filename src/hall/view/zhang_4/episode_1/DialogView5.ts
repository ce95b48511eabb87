import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { moment } from '#game/common/kit/beats';
import { LiveRoom } from '#game/common/kit/live/LiveRoom';
import type { Scene } from '#game/common/kit/scene';
import { chapter4, pack1 } from '../chapter4';

/** On air: a match that everybody has seen, and a player whom nobody knows. */
export class DialogView5 extends dialogView(
  image('softens', { x: 220, y: 240, skin: pack1('flat/softens.png') }),
  inFront(component('room', LiveRoom)),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: [pack1('screen4.png')],
    visits: [{ entry: 320, exits: { 337: 350 }, opens: { caption: '13:00 直播间' } }],
    during: [
      { from: 320, to: 337, music: 1 },
      { from: 321, to: 323, shows: ['room'] },
      // Somebody watches it by herself.
      { from: 324, to: 328, drawn: pack1('flat/reads.png') },
      { from: 325, line: 1, shows: ['softens'] },
      { from: 326, to: 328, shows: ['softens'] },
      { from: 329, to: 337, shows: ['room'] },
    ],
    beats: { 322: this.gifts, 330: this.gifts, 333: this.gifts },
  };

  private get gifts() {
    return moment(() => this.room.playGiftAnim(), 'next');
  }
}

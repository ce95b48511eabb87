import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, look } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { FiingerAnimUI } from '#game/common/ui/FiingerAnimUI';
import { chapter2, pack3, sound } from '../chapter2';

const closeUp = (picture: string) => image({ y: 378, skin: pack3(picture) });

/** Her bedroom in the afternoon: a photo, a small figure, and something that is missing on the floor. */
export class DialogView1 extends dialogView(
  component('fingerbg1', FiingerAnimUI, { x: 192, y: 512 }),
  component('fingerbg2', FiingerAnimUI, { x: 11, y: 495 }),
  dim('subbg_1', closeUp('dialog1.png')),
  dim('subbg_2', closeUp('dialog2.png')),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    back: [pack3('screen11.png')],
    visits: [{ entry: 1, exits: { 23: 23 }, opens: { caption: '16:23 Lira卧室' } }],
    during: [
      { from: 1, to: 23, music: 24 },
      { from: 3, to: 5, shows: ['subbg_1'] },
      { from: 11, before: 16, shows: ['subbg_2'] },
      { from: 20, to: 22, drawn: pack3('oneShadow.png') },
    ],
    beats: {
      2: this.spot(() => this.fingerbg1),
      3: look,
      10: this.spot(() => this.fingerbg2),
      11: look,
      16: look,
    },
  };

  private spot(ring: () => FiingerAnimUI) {
    return hotspot({ shows: ring, tapSound: sound(9), ends: 'tap', keepsButtons: true });
  }
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { hotspot } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter5, pack1, sound } from '../chapter5';

/** Lira's living room: a parcel that nobody has ordered. */
export class DialogView1 extends dialogView(
  inFront(
    dim(
      'subbg1',
      image(
        'kuaidi1',
        { y: 297, skin: pack1('kuaidi1.png') },
        image('kuaidi2', { skin: pack1('kuaidi2.png'), visible: false }),
      ),
    ),
  ),
) {
  override readonly scene: Scene<this> = {
    ...chapter5,
    back: [pack1('screen5.png')],
    visits: [{ entry: 100, exits: { 112: 200 }, opens: { title: true, caption: '09:03 Lira客厅' } }],
    during: [{ from: 100, to: 112, music: 1 }],
    beats: {
      103: hotspot({
        shows: () => this.subbg1,
        taps: () => this.kuaidi1,
        tapSound: sound(6),
        tapped: () => {
          this.kuaidi2.visible = true;
        },
        ends: 'wait',
        keepsButtons: true,
      }),
    },
  };
}

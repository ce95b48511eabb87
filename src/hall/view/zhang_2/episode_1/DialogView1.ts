import { animation, box, image, tween } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pause } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { sways } from '#game/common/kit/tracks';
import { chapter2, pack1 } from '../chapter2';

/** The dining room: two guests, and only one of them can be seen. */
export class DialogView1 extends dialogView(
  box(
    'box_wan',
    { x: 132, y: 800, scale: 1.35 },
    image({ skin: pack1('wan1.png') }),
    image('rou', { x: 79, y: 91, skin: pack1('wan2.png') }),
  ),
  animation('ani1', { rou: { visible: sways(true, false, 30) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    back: [pack1('screen3.png')],
    visits: [
      {
        entry: 1,
        exits: { 9: 9 },
        opens: { title: true, pause: 200, after: pause(1200, () => this.showBowl()) },
      },
    ],
    during: [
      { from: 1, to: 9, music: 20, table: 'supper' },
      { from: 1, shows: ['box_wan'], blur: 10 },
      { from: 6, drawn: pack1('midair.png') },
    ],
    card: { id: 2, role: 4, at: 3, keepsPeople: true },
  };

  /** Somebody eats from it whom nobody sees. */
  private showBowl(): void {
    this.ani1.play({ loop: true });
    this.box_wan.alpha = 0;
    tween.to(this.box_wan, { alpha: 1 }, 200);
  }
}

/** Shows where to tap: a pulsing ring, and after a while a finger on it. Taps fall through. */
import { animation, image, layout, timer } from '#engine';
import { centred } from '#game/common/kit/parts';
import type { Living } from '../dialogue/DialogStage';
import { sways } from '../kit/tracks';

/** How long nothing happens before a finger shows what to do, in ms. */
export const PATIENCE = 3000;

export class FiingerAnimUI
  extends layout(
    image('ring', { x: 65, y: 65, ...centred, skin: 'pack/common/guangquan.png' }),
    image('finger', { x: 47, y: 60, skin: 'pack/common/finger.png', visible: false }),
    animation('ani1', {
      ring: { scale: sways(1, 0.95, 30), alpha: sways(1, 0.8, 30) },
      finger: { y: sways(60, 45, 30) },
    }),
  )
  implements Living
{
  appear(): void {
    this.ani1.play({ loop: true });
    timer.once(PATIENCE, this, this.point);
  }

  point(): void {
    this.finger.visible = true;
  }

  leave(): void {
    this.ani1.stop();
    timer.clear(this, this.point);
    this.finger.visible = false;
  }
}

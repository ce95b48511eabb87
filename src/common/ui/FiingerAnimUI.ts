/** Shows where to tap: a ring that breathes, and a finger on it where the scene wants one. Taps fall through. */
import { animation, image, layout } from '#engine';
import type { Living } from '../dialogue/DialogStage';
import { sways } from '../kit/tracks';

export class FiingerAnimUI
  extends layout(
    image('ring', { x: 65, y: 65, anchorX: 0.5, anchorY: 0.5, skin: 'pack/common/guangquan.png' }),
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
  }

  leave(): void {
    this.ani1.stop();
  }
}

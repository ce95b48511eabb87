/** Her telephone over a darkened scene: a notice drops into its screen. */
import { animation, box, image, panel } from '#engine';
import { aboutMiddle, dusk } from '#game/common/kit/parts';
import { goes } from '#game/common/kit/tracks';
import { pack8 } from '../chapter11';

/** The phone as it lies behind the notice, what is written there, and the edge of the phone. */
export const phone = (back: string, notice: string, edge: string) =>
  [
    box(
      'phone',
      aboutMiddle,
      dusk,
      image({ skin: pack8(back) }),
      panel(
        { x: 83, y: 215, width: 586, height: 205 },
        image('notice', { x: -15, y: -15, skin: pack8(notice) }),
      ),
      image({ skin: pack8(edge) }),
    ),
    animation('dropsIn', { notice: { y: goes(-200, -15, 5, 12) } }),
  ] as const;

/** A close-up of two hands, and the small hearts that rise from them. */
import { animation, image, layout } from '#engine';
import type { Living } from '#game/common/dialogue/DialogStage';
import { dusk } from '#game/common/kit/parts';
import { goes } from '#game/common/kit/tracks';
import { pack1 } from '../chapter4';

/** It comes into sight, and goes again before its way ends. */
const glows = (comes: number, stays: number, goesAt: number): [number, number][] => [
  [0, 0],
  [comes, 1],
  [stays, 1],
  [goesAt, 0],
];

export class HeldHands
  extends layout(
    dusk,
    image(
      { y: 300, skin: pack1('shoubg.png') },
      image({ y: 10, skin: pack1('shou2.png') }),
      image('aibg1', { x: 183, skin: pack1('aibg1.png') }),
      image('aibg2', { skin: pack1('aibg2.png') }),
      image('aibg3', { skin: pack1('aibg3.png') }),
    ),
    animation('hearts', {
      aibg1: { y: goes(120, 80, 15), alpha: glows(7, 10, 15) },
      aibg2: { x: goes(190, 199, 25), y: goes(160, 95, 25), alpha: glows(10, 14, 25) },
      aibg3: { x: goes(200, 184, 30), y: goes(170, 127, 30), alpha: glows(15, 16, 30) },
    }),
  )
  implements Living
{
  appear(): void {
    this.hearts.play({ loop: true });
  }
}

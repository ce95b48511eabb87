/** The stars of a night sky, which twinkle. */
import { animation, image, layout } from '#engine';
import { sways } from '#game/common/kit/tracks';

/**
 * Four star images share one looping timeline that changes only their alpha, each on its own
 * track. Stars 1, 2 and 4 end at 80 with the alpha they had at 0, so the loop restarts without a
 * jump.
 */
export class StarField extends layout(
  image('star1', { x: -18, y: 138, skin: 'pack/big/star_1.png' }),
  image('star3', { x: 34, y: 206, skin: 'pack/big/star_3.png' }),
  image('star2', { x: 209, y: 168, skin: 'pack/big/star_2.png' }),
  image('star4', { x: 31, y: 224, width: 792, skin: 'pack/big/star_4.png' }),
  animation('twinkle', {
    star1: {
      alpha: [
        [0, 0.5],
        [30, 1],
        [60, 0.5],
        [80, 0.5],
      ],
    },
    star2: {
      alpha: [
        [0, 1],
        [30, 0],
        [60, 1],
        [80, 1],
      ],
    },
    star3: { alpha: sways(0.8, 0.3, 80) },
    star4: {
      alpha: [
        [0, 1],
        [17, 0.3],
        [40, 0.8],
        [80, 1],
      ],
    },
  }),
) {
  onAdd(): void {
    // Without the loop, the tracks would run once to 80 and stop there.
    this.twinkle.play({ loop: true });
  }
}

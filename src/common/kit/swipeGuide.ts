/** The arrow that shows the way: swipe up. */
import { animation, image } from '#engine';
import { sways } from './tracks';

export const swipeGuide = image(
  'upSlideIcon',
  { skin: 'pack/common/upSlide.png', x: 333, y: 1008, alpha: 0 },
  image('arrow', { skin: 'pack/common/flicker-arrow-top.png', y: -90 }),
);

/** The arrow bobs. */
export const bobs = animation('ani1', { arrow: { y: sways(-90, -75, 40) } });

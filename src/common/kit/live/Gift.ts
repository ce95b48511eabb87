/** Somebody has sent a gift: a banner slides in, says how often, and fades. */
import { animation, image, layout } from '#engine';
import { centred, folder } from '../parts';
import { goes, grows } from '../tracks';

const skin = folder('pack/chapter4/bg_1/glimra', '.png');

/** What is sent with each banner. The last three are sent tenfold. */
const GIFTS = [1, 4, 6, 5, 5, 2, 3, 8, 9, 7];
const TENFOLD = 8;

export class Gift extends layout(
  image(
    'giftbg',
    { x: -750 },
    image('gift', { ...centred, x: 246, y: 40 }),
    image('num', { ...centred, x: 335, y: 53 }),
  ),
  animation('ani1', {
    giftbg: { x: goes(-750, 0, 10), alpha: goes(1, 0, 10, 40) },
    num: grows(3, 10),
  }),
) {
  static readonly banners = GIFTS.length;

  /** The number of the banner, from 1. */
  play(banner: number): void {
    this.giftbg.skin = skin(`giftbg${banner}`);
    this.gift.skin = skin(`gift${GIFTS[banner - 1]}`);
    this.num.skin = skin(banner >= TENFOLD ? 'bei10' : 'bei1');
    this.ani1.play();
  }
}

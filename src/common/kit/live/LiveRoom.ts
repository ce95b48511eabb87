/** A live stream over a scene: comments rise without end, a board of ranks changes, and people send gifts. */
import { component, type Image, image, layout, panel, random, timer, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import type { Living } from '#game/common/dialogue/DialogStage';
import { folder } from '#game/common/kit/parts';
import { Gift } from './Gift';

const skin = folder('pack/chapter4/bg_1/glimra', '.png');

const HEIGHTS = [25, 38, 26, 25, 38, 25, 37, 24, 24, 24, 37, 37, 24];
const FIRST = 30;
const GAP = 10;
const RISE = 20;

/** On a short screen the streamer's name stands beside the player's way home, and the ranks would cover the faces. */
const TOP = 108;
const AWAY = -750;
const HOME = 20;
const BOARDS = ['timebank', 'zhoubank'];

export class LiveRoom
  extends layout(
    image('jianbg', { skin: skin('jianbian') }),
    image('headbg', { x: 140, y: 148, skin: skin('headbg') }),
    image('rankbg', { x: AWAY, y: 240 }),
    image('logo', { x: 586, y: 1533, skin: skin('logo') }),
    panel(
      'panel_bottom',
      { y: 1165, width: 750, height: 326 },
      ...HEIGHTS.map((height, i) => image(`tiao${i + 1}`, { x: 20, height, skin: skin(`tiao${i + 1}`) })),
    ),
    component('gift1', Gift, { y: 400 }),
    component('gift2', Gift, { y: 550 }),
    component('gift3', Gift, { y: 700 }),
  )
  implements Living
{
  private boards = 0;
  /** Nobody sends the same banner twice. */
  private readonly sent = new Set<number>();

  resize(): void {
    const { bOffset, FitScreenLong } = LayerManager;
    Object.assign(this.jianbg, { y: -bOffset, height: FitScreenLong });
    const down = Math.max(0, TOP - bOffset - this.headbg.y);
    this.headbg.y += down;
    this.rankbg.visible = down === 0;
    this.logo.y += bOffset;
    // The comments rise between the words and the buttons of auto-play, which come closer to each other.
    this.panel_bottom.y += bOffset / 2;
    this.panel_bottom.height += bOffset / 2;
  }

  appear(): void {
    let y = FIRST;
    for (const comment of this.comments) {
      comment.y = y;
      y += comment.height + GAP;
    }
    this.rankbg.x = AWAY;
    timer.loop(300, this, this.loopGun);
    timer.loop(5000, this, this.initRankAnim);
    this.initRankAnim();
  }

  /** Two or three gifts, one soon after another. */
  playGiftAnim(): void {
    const banners = [this.gift1, this.gift2, this.gift3].slice(0, 2 + random.below(2));
    for (const [i, gift] of banners.entries()) timer.once(i * 200, gift, () => gift.play(this.pickBanner()));
  }

  private get comments(): Image[] {
    return this.panel_bottom.children as Image[];
  }

  /** All comments rise. One that has left the top comes again from below; if several have, the others wait. */
  private loopGun(): void {
    const { comments } = this;
    const isGone = (one: Image): boolean => one.y < -one.height;
    const gone = comments.findLast(isGone);
    for (const comment of comments) if (!isGone(comment)) comment.y -= RISE;
    if (!gone) return;
    const lowest = comments.reduce((low, one) => (one.y > low.y ? one : low));
    gone.y = lowest.y + lowest.height + GAP;
  }

  private initRankAnim(): void {
    const comeBack = (): void => {
      this.rankbg.skin = skin(BOARDS[this.boards++ % 2]);
      tween.to(this.rankbg, { x: HOME }, 500);
    };
    tween.to(this.rankbg, { x: AWAY }, 500, { ended: comeBack });
  }

  private pickBanner(): number {
    const left = Array.from({ length: Gift.banners }, (_, i) => i + 1).filter(one => !this.sent.has(one));
    const banner = left[random.below(left.length)] ?? 1;
    this.sent.add(banner);
    return banner;
  }
}

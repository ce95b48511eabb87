/** Six petals that drift up and away from a tree, again and again. */
import { component, image, layout, random, tween } from '#engine';
import { centred } from '#game/common/kit/parts';
import { pack1 } from '../chapter9';

class Petal extends layout(image('icon', { x: 105, y: 98, ...centred })) {
  onAdd(): void {
    this.fly();
  }

  private fly(): void {
    const ms = 2000 + random.next() * 4000;
    this.icon.skin = pack1(`duobg${random.below(6) + 1}.png`);
    Object.assign(this, { x: random.next() * 50, y: 0, scale: 0, alpha: Math.min(1, random.next() * 4) });
    tween.to(this, { scale: 1 }, ms / 2);
    tween.to(this, { alpha: 1 }, ms / 2, { ended: () => tween.to(this, { alpha: 0 }, ms / 2) });
    tween.to(this, { x: 750 * (1 - random.next()), y: -375 * (1 + random.next()) }, ms, {
      ended: () => this.fly(),
    });
  }
}

export class Petals extends layout(
  component('petal1', Petal),
  component('petal2', Petal),
  component('petal3', Petal),
  component('petal4', Petal),
  component('petal5', Petal),
  component('petal6', Petal),
) {}

/** A plate with two dishes. Whatever is carried away leaves its place empty. */
import { image, layout } from '#engine';
import { centred } from '#game/common/kit/parts';
import { huoguo } from './menu';

const middle = { y: 100, ...centred };

export class CaiItem extends layout(
  image('panzi', { y: 15, skin: huoguo('panzi') }),
  image('cai1', { x: 162, ...middle }),
  image('cai2', { x: 509, ...middle }),
  image('txtbg', { x: 133, y: 214 }),
) {
  /** `grasped` hears on which dish a finger lies. */
  setData(number: number, dishes: readonly string[], grasped: (dish: string) => void): void {
    this.txtbg.skin = huoguo(`caiText${number}`);
    [this.cai1, this.cai2].forEach((place, i) => {
      place.skin = huoguo(dishes[i]);
      place.on('press', this, () => grasped(dishes[i]));
    });
  }

  /** Takes a dish off the plate, or puts it back. */
  show(dish: string, isHere: boolean): void {
    for (const place of [this.cai1, this.cai2]) if (place.skin === huoguo(dish)) place.visible = isHere;
  }
}

/** A curtain that gives way under the finger. Behind it somebody fights with a coat, and then he looks round. */
import { animation, box, image, layout, pointer, Skeleton, timer, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { keelFile } from '#game/common/dialogue/keel-places';
import type { LittleGame } from '#game/common/kit/games';
import { aboutMiddle } from '#game/common/kit/parts';
import { goes } from '#game/common/kit/tracks';
import { pack2, playSound } from '../chapter2';

/** Where the halves hang, and how far each of them can be drawn aside. */
const [LEFT, RIGHT, WIDEST] = [-10, 370, 290];
/** The shortest pull that opens the curtain; after a shorter one it falls back. */
const LEAST = 20;
/** He hears the curtain, draws it shut, and is alone again. */
const [SHUTS, OVER] = [4000, 4500];

export class FittingRoom
  extends layout(
    box(
      'booth',
      { ...aboutMiddle, mouseEnabled: true },
      image({ skin: pack2('lianbg.png') }),
      box('inside'),
      image('left', { x: LEFT, skin: pack2('lianbg1.png') }),
      image('right', { x: RIGHT, skin: pack2('lianbg2.png') }),
      image('guide', { x: 800, y: 668, skin: 'pack/common/quan.png', visible: false }),
    ),
    animation('ani1', { guide: { x: goes(800, 250, 10) } }),
  )
  implements LittleGame
{
  private readonly figure = new Skeleton();
  private over = (): void => {};
  private start = 0;

  resize(): void {
    this.booth.scale = LayerManager.growth;
  }

  onAdd(): void {
    Object.assign(this.inside.addChild(this.figure), { x: 368, y: 120 });
    this.figure.load(keelFile('toukan'));
  }

  play(over: () => void): void {
    this.over = over;
    this.pull(0);
    this.booth.on('press', this, this.grasp);
    this.booth.on('move', this, this.draw);
    this.booth.on('release', this, this.letGo);
    this.booth.on('leave', this, this.letGo);
    timer.once(1000, this, this.showTheWay);
  }

  private showTheWay(): void {
    this.guide.visible = true;
    this.ani1.play({ loop: true });
  }

  private grasp(): void {
    this.start = pointer.x;
  }

  private draw(): void {
    const way = Math.abs(pointer.x - this.start);
    if (way > LEAST) this.guide.visible = false;
    this.pull(Math.min(WIDEST, way));
  }

  private pull(way: number): void {
    this.left.x = LEFT - way;
    this.right.x = RIGHT + way;
  }

  private letGo(): void {
    const isMeant = LEFT - this.left.x > LEAST;
    this.drawTo(isMeant ? WIDEST : 0);
    if (isMeant) this.peek();
  }

  private drawTo(way: number): void {
    tween.to(this.left, { x: LEFT - way }, 200);
    tween.to(this.right, { x: RIGHT + way }, 200);
  }

  private peek(): void {
    this.booth.offAll(this);
    timer.clear(this, this.showTheWay);
    this.guide.visible = false;
    playSound(27);
    this.figure.play(0);
    timer.once(SHUTS, this, () => {
      playSound(29);
      this.drawTo(0);
    });
    timer.once(OVER, this, () => this.over());
  }
}

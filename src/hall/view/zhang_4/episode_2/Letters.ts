/** Four letters from people whom she does not know, one a page. */
import { button, image, layout } from '#engine';
import type { LittleGame } from '#game/common/kit/games';
import { dusk } from '#game/common/kit/parts';
import { pack2, playSound } from '../chapter4';

const LAST = 4;
const corner = { x: 485, y: 370 };

export class Letters
  extends layout(
    dusk,
    image(
      'sheet',
      { x: 25, y: 524, skin: pack2('privatebg.png'), mouseEnabled: true },
      image('letter', { x: 23, y: 8 }),
      button('btn_next', { ...corner, skin: pack2('btn_private2.png') }),
      button('btn_close', { ...corner, skin: pack2('bgn_private1.png') }),
    ),
  )
  implements LittleGame
{
  private number = 1;
  private over = (): void => {};

  onAdd(): void {
    this.btn_next.on('click', this, () => this.read(this.number + 1));
    this.btn_close.on('click', this, this.close);
  }

  play(over: () => void): void {
    this.over = over;
    this.show(1);
  }

  get next() {
    return this.number < LAST ? this.btn_next : this.btn_close;
  }

  private read(number: number): void {
    playSound(7);
    this.show(number);
  }

  private show(number: number): void {
    this.number = number;
    this.letter.skin = pack2(`private${number}.png`);
    this.btn_next.visible = number < LAST;
    this.btn_close.visible = number === LAST;
  }

  private close(): void {
    playSound(7);
    this.visible = false;
    this.over();
  }
}

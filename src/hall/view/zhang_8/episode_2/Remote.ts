/** A remote control: picked up from the table, it changes the channel four times, whichever arrow is pressed. */
import { animation, component, type Image, image, layout, tween } from '#engine';
import type { LittleGame } from '#game/common/kit/games';
import { centred } from '#game/common/kit/parts';
import { goes, shows } from '#game/common/kit/tracks';
import { pack2, playSound } from '../chapter8';
import { Prompt } from './Prompt';

const PRESSES = 4;
const LAST_PAGE = 4;
/** The picture shrinks to a line, and another one opens. */
const FLIP = { flat: 0.03, ms: 100 };

export class Remote
  extends layout(
    image('onTable', { x: 599, y: 1233, ...centred, skin: pack2('dianshi/yap2.png') }),
    component(
      'hint',
      Prompt,
      { x: 503, y: 1160, visible: false },
      { skin: pack2('dianshi/tip1.png'), x: 17, y: -55 },
    ),
    image(
      'inHand',
      { x: 375, y: 1460.5, ...centred, skin: pack2('dianshi/yao1.png'), visible: false },
      image(
        { x: 103, skin: pack2('dianshi/deng1.png') },
        image('lamp', { skin: pack2('dianshi/deng2.png') }),
      ),
      image('arrowUp', { x: 68, y: 141, skin: pack2('dianshi/arrow1.png') }),
      image('arrowdown', { x: 69, y: 305, skin: pack2('dianshi/arrow2.png') }),
    ),
    animation('comesCloser', {
      onTable: { scale: goes(1, 4, 10), alpha: goes(1, 0, 10) },
      inHand: { visible: shows(10) },
    }),
  )
  implements LittleGame
{
  private television: Image | undefined;
  private page = 1;
  private presses = 0;
  private over = (): void => {};

  onAdd(): void {
    this.darken();
    this.hint.on('click', this, this.pickUp);
    this.listen(this.arrowUp, 1);
    this.listen(this.arrowdown, -1);
  }

  pointedAt(television: Image): this {
    this.television = television;
    return this;
  }

  play(over: () => void): void {
    this.over = over;
    this.presses = 0;
    this.hint.appear();
  }

  get next() {
    return this.hint.visible ? this.hint : this.arrowUp;
  }

  private pickUp(): void {
    this.hint.leave();
    this.comesCloser.play();
  }

  /** An arrow lights up under the finger, and counts when it is released there. */
  private listen(arrow: Image, by: 1 | -1): void {
    arrow.on('press', this, () => {
      arrow.alpha = 1;
      this.lamp.alpha = 1;
    });
    arrow.on('click', this, () => this.press(by));
  }

  private darken(): void {
    for (const one of [this.arrowUp, this.arrowdown, this.lamp]) one.alpha = 0;
  }

  private press(by: 1 | -1): void {
    const { television } = this;
    if (!television) return;
    playSound(14);
    this.darken();
    this.inHand.mouseEnabled = false;
    this.presses += 1;
    this.page += by;
    if (this.page > LAST_PAGE) this.page = LAST_PAGE - 1;
    if (this.page < 1) this.page = 2;
    const open = (): void => {
      television.skin = pack2(`dianshi/page${this.page}.png`);
      tween.to(television, { scaleY: 1 }, FLIP.ms, { ended: () => this.rest() });
    };
    tween.to(television, { scaleY: FLIP.flat }, FLIP.ms, { ended: open });
  }

  private rest(): void {
    this.inHand.mouseEnabled = true;
    if (this.presses < PRESSES) return;
    this.inHand.visible = false;
    this.over();
  }
}

/** The game wants an update before it lets anybody play: it sticks at 21 %, and gives up at 75 %. */
import { animation, component, image, label, layout, timer } from '#engine';
import type { LittleGame } from '#game/common/kit/games';
import { centred } from '#game/common/kit/parts';
import { shows, sways } from '#game/common/kit/tracks';
import { pack2, playSound } from '../chapter8';
import { Prompt } from './Prompt';

const STICKS = { at: 21, ms: 1500 };
const STOPS = 75;
const WIDTH = 380;

export class Update
  extends layout(
    image({ skin: pack2('youxi/screen1.png') }),
    image('start', { x: 241, y: 565, ...centred, skin: pack2('youxi/headbg.png'), visible: false }),
    image('arrow', { x: 305, y: 605, ...centred, skin: pack2('youxi/arrow.png'), visible: false }),
    image(
      'window',
      { x: 375, y: 566, ...centred, skin: pack2('youxi/pingmu2.png') },
      image(
        { x: 54, y: 230, skin: pack2('youxi/jindutiao.png') },
        image('bar', { x: 3, y: 3, height: 10, skin: pack2('youxi/jindutiao1.png'), sizeGrid: '0,15,0,11' }),
      ),
      label('percent', { x: 258, y: 207, ...centred, fontSize: 30 }),
    ),
    component(
      'hint',
      Prompt,
      { x: 544, y: 841, visible: false },
      { skin: pack2('youxi/tip1.png'), x: -179, y: 99 },
    ),
    animation('opens', {
      arrow: { scale: sways(1, 0.8, 4), visible: shows(0, 5) },
      start: { visible: shows(0, 5) },
      window: { visible: shows(5) },
    }),
  )
  implements LittleGame
{
  private done = 0;
  private over = (): void => {};

  onAdd(): void {
    this.hint.on('click', this, this.begin);
    // Whoever comes back later finds it where it gave up.
    this.show(STOPS);
  }

  play(over: () => void): void {
    this.over = over;
    this.start.visible = true;
    this.arrow.visible = true;
    this.window.visible = false;
    this.hint.appear();
  }

  get next() {
    return this.hint;
  }

  private begin(): void {
    playSound(6);
    this.hint.leave();
    this.opens.play();
    this.show(0);
    timer.frameLoop(1, this, this.load);
  }

  private load(): void {
    this.show(this.done + 1);
    if (this.done === STICKS.at) {
      timer.clear(this, this.load);
      timer.once(STICKS.ms, this, () => timer.frameLoop(1, this, this.load));
    }
    if (this.done < STOPS) return;
    timer.clear(this, this.load);
    this.over();
  }

  private show(done: number): void {
    this.done = done;
    this.percent.text = `${done}%`;
    this.bar.width = (WIDTH * done) / 100;
  }
}

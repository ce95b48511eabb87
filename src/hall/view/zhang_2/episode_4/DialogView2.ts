import { animation, box, easing, image, tween } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan, pause } from '#game/common/kit/beats';
import { centred } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { shoot } from '#game/common/kit/shots';
import { chapter2, pack3, pack4, playSound } from '../chapter2';

/** In front of the hospital she walks off, and listens for steps behind her. */
export class DialogView2 extends dialogView(
  image('follows', { x: 420, y: 210, skin: pack4('follows.png') }),
  image('wubg', { x: -400, y: -454, skin: pack4('carWubg.png') }),
  image('pop22', { x: 400, y: 808, ...centred, skin: pack4('pop-22.png') }),
  box(
    'box_car',
    {},
    image('carkuang', { skin: pack4('carkuang.png') }),
    image('carbg', { y: 414, skin: pack4('carbg.png') }),
  ),
  animation('ani1', {
    wubg: {
      alpha: [
        [0, 0],
        [2, 1],
        [4, 0],
        [6, 1],
        [8, 0],
        [10, 1],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    back: wide(pack3('screen12')),
    visits: [{ entry: 191, exits: { 200: 200 }, opens: { pause: 0 }, end: '第二章 完' }],
    during: [
      { from: 191, before: 195, music: 20, ambience: 1 },
      { from: 195, to: 200, music: 23, ambience: 1 },
      // Sharp windows would show through his face.
      { from: 191, to: 192, x: -400, blur: 6 },
      { from: 193, to: 200, x: -1400 },
      { from: 194, to: 196, drawn: pack4('noSteps.png'), withLira: true },
      { from: 196, line: 1, shows: ['follows'] },
      { from: 197, to: 200, shows: ['wubg'] },
      { from: 197, shows: ['pop22'] },
      { from: 198, shows: ['box_car'] },
    ],
    beats: {
      193: pan(-1400, { ms: 1000 }),
      197: pause(750, () => this.dazzle()),
      198: pause(1500, () => this.brake()),
    },
  };

  /** White light, three times, and a horn. */
  private dazzle(): void {
    this.ani1.play();
    Object.assign(this.pop22, { scale: 0, alpha: 0 });
    const sounds = (): void => {
      tween.to(this.pop22, { scale: 1, alpha: 1 }, 250, { ease: easing.cubicIn });
    };
    shoot(this, { 500: sounds });
  }

  private brake(): void {
    playSound(3);
    this.carkuang.alpha = 0;
    this.carbg.x = 800;
    tween.to(this.carkuang, { alpha: 1 }, 1000);
    tween.to(this.carbg, { x: 0 }, 1500, { ease: easing.cubicOut });
  }
}

/** The way from the table to the door, and the house in the rain. */
import { animation, box, image, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { stack } from '#game/common/kit/parts';
import { cue, type Scrub, scrub, slides } from '#game/common/kit/scrub';
import { sways } from '#game/common/kit/tracks';
import { pack1, sound } from '../chapter2';

/** How long the way is. */
const WAY = 3000;

/** It scrolls under the finger, from the pot to the door. */
export class MainbgView1 extends comicPage(
  box('way', {}, ...stack(0, [pack1('long11_1.png'), 0], [pack1('long11_2.png'), 1514])),
) {
  private walk!: Scrub;

  override readonly page: Page<this> = {
    layer: 2,
    at: 10,
    shift: 0,
    hasGuide: true,
    music: sound(20),
    strip: { end: 13, leadsTo: 15 },
    // Whoever has not reached the door goes on walking.
    rules: [{ up: 10, if: () => !this.walk.isAtEnd }],
  };

  protected override scenes() {
    const rest = WAY - LayerManager.FitScreenLong;
    this.walk = scrub([
      cue(
        () => this.showGuide(false),
        () => this.showGuide(true),
      ),
      slides(this.way, { y: 0 }, { y: -rest }, rest),
    ]);
    return { 10: this.walk };
  }
}

/** The house rises, somebody shouts, and the panel that follows takes the whole street along. */
export class MainbgView2 extends comicPage(
  box(
    'street',
    {},
    image({ skin: pack1('mainbg.png') }),
    image('yun1', { y: 1, skin: pack1('yun.png') }),
    box({ y: 515 }, image('house1', { skin: pack1('hourse1.png') })),
    image('rain', { skin: pack1('rain.png') }),
    image('pop7', { x: 519, y: 1040, anchorX: 1, anchorY: 1, scale: 0, skin: pack1('pop_07.png') }),
  ),
  animation('pours', { rain: { alpha: sways(1, 0.7, 20) } }),
) {
  override readonly page: Page<this> = {
    layer: 3,
    at: 32,
    shift: 2,
    music: sound(20),
    clouds: [{ part: 'yun1', from: 750, to: -1080, ms: 80000 }],
    loops: ['pours'],
    drag: { part: 'house1', top: 368, rest: 1200, least: 20 },
    strip: { end: 19, leadsTo: 51 },
    follows: [
      { part: 'pop7', panel: 16, line: 0.5, by: 0.004, min: 0, max: 1, axis: 'alpha' },
      { part: 'street', panel: 16, at: 3400, line: 0.8, by: 1, min: -1900, max: 0 },
    ],
    rules: [
      { up: 32, if: () => this.isQuiet && this.house1.y === 368, run: () => this.shout(1) },
      { down: 32, if: () => !this.isQuiet, run: () => this.shout(0) },
    ],
  };

  override settle(): void {
    super.settle();
    this.pop7.scale = 1;
  }

  private get isQuiet(): boolean {
    return this.pop7.scale === 0;
  }

  private shout(scale: number): void {
    tween.to(this.pop7, { scale }, 250);
  }
}

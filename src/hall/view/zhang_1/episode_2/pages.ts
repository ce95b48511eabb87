/** The first pages of the night flight: the city rises, he stands under the moon, two arrows miss him. */
import { box, component, easing, image, tween } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { type Skyline, skylinePage } from '#game/common/comic/SkylinePage';
import { StarField } from '#game/common/comic/StarField';
import { openStrip, type Page } from '#game/common/kit/page';
import { centred, folder } from '#game/common/kit/parts';
import { pops, scrub } from '#game/common/kit/scrub';
import { shoot } from '#game/common/kit/shots';
import { playSound, sound, voice } from '../chapter1';

export const pack = folder('pack/big_1_2', '.png');

export const flight = { shift: 0, fills: ['sky'], music: sound(42), ambience: sound(4) } as const;

export class MainbgView extends skylinePage(
  image('sky', { skin: pack('bg_1') }),
  component('stars', StarField, { y: -125 }),
  image({ y: 13, alpha: 0.5, skin: pack('star_1') }),
  image('cloud', { y: 13, skin: pack('clould_1') }),
  box(
    'houses',
    { y: 515 },
    image('house4', { skin: pack('house1_1') }),
    image('house3', { skin: pack('house1_2') }),
    image('house2', { skin: pack('house1_3') }),
    image('house1', { skin: pack('house1_4') }),
  ),
) {
  override readonly page: Page<this> = {
    ...flight,
    layer: 1,
    at: 1,
    middle: ['houses'],
    clouds: [{ part: 'cloud', from: 750, to: -800, ms: 80000 }],
  };
  override readonly skyline: Skyline<this> = {
    rows: [
      { part: 'house1', top: -50, bottom: 1150, by: 1.2 },
      { part: 'house2', top: -125, bottom: 1120, by: 1.3 },
      { part: 'house3', top: -160, bottom: 1230, by: 1.4 },
      { part: 'house4', top: 100, bottom: 1340, by: 1.5 },
    ],
    least: 40,
  };
}

export class MainbgView2 extends comicPage(
  image('sky', { skin: pack('bg_2') }),
  component('stars', StarField, { y: -125 }),
  image('cloud', { skin: pack('clould_2') }),
  image({ x: 612, y: 62, skin: pack('moon') }),
  image('role1', { y: 428, skin: pack('VR_2') }),
  image('pop8', { x: 468, y: 498, anchorX: 1, anchorY: 1, skin: pack('pop_8') }),
) {
  override readonly page: Page<this> = {
    ...flight,
    layer: 2,
    at: 8,
    middle: ['role1', 'pop8'],
    clouds: [{ part: 'cloud', from: 750, to: -1600, ms: 80000 }],
  };

  protected override scenes() {
    return { 8: scrub([pops(this.pop8, voice(11))], { next: openStrip, back: 7 }) };
  }
}

/** Each arrow, from where to where it flies. */
const ARROWS = {
  arrow1: [
    { x: 29, y: 382 },
    { x: 794, y: 822 },
  ],
  arrow2: [
    { x: 896, y: 780 },
    { x: -63, y: 861 },
  ],
} as const;

export class MainbgView3 extends comicPage(
  image('sky', { skin: pack('bg_1') }),
  component('stars', StarField, { y: -125 }),
  image('cloud', { y: 13, skin: pack('clould_1') }),
  image({ y: 615, skin: pack('house1_1') }),
  image({ y: 355, skin: pack('house1_2') }),
  image({ y: 390, skin: pack('house1_3') }),
  image({ y: 465, skin: pack('house1_4') }),
  image('arrow1', { scale: 0, skin: pack('arrow_4') }),
  image('arrow2', { scale: 0, anchorX: 1, anchorY: 0.5, skin: pack('arrow_5') }),
  image('pop11', { x: 375, y: 812, ...centred, skin: pack('pop_11') }),
) {
  override readonly page: Page<this> = {
    ...flight,
    layer: 3,
    at: 10,
    until: 11,
    middle: ['pop11'],
    clouds: [{ part: 'cloud', from: 750, to: -800, ms: 80000 }],
  };

  /** Whoever comes to this page, from either side, sees the arrows cross, and hears of it. */
  override enter(step = 10): void {
    super.enter(step);
    Object.assign(this.pop11, { scale: 0, alpha: 0 });
    // The page is still dark when it opens.
    shoot(this, {
      250: () => this.fly(),
      700: () => {
        BaseSoundPlay.instance.playYuYinSound(voice(41));
        tween.to(this.pop11, { scale: 1, alpha: 1 }, 250, { ease: easing.cubicIn });
      },
    });
  }

  override comeBack(): void {
    this.enter();
  }

  protected override scenes() {
    const pop = pops(this.pop11, voice(41), { ms: 250, ease: easing.cubicIn });
    // Who swipes too early still hears what she has to say.
    const isHeard = { waits: () => this.pop11.scale < 1 };
    return { 10: scrub([pop, isHeard], { next: 11, back: 9, resumes: 1 }) };
  }

  private fly(): void {
    playSound(9);
    for (const name of ['arrow1', 'arrow2'] as const) {
      const [from, to] = ARROWS[name];
      Object.assign(this[name], from, { scale: 1 });
      tween.to(this[name], { ...to, scale: 0 }, 500);
    }
  }
}

/** The city of the game: its houses rise under the moon, and scroll away with the strip above them. */
import { animation, box, component, image, panel } from '#engine';
import { UserData } from '#game/base/UserData';
import { LayerManager } from '#game/baseClass/LayerManager';
import type { TopOf } from '#game/common/comic/Figures';
import { type Skyline, skylinePage } from '#game/common/comic/SkylinePage';
import { StarField } from '#game/common/comic/StarField';
import { Caption } from '#game/common/kit/Caption';
import type { Page } from '#game/common/kit/page';
import { folder, screen } from '#game/common/kit/parts';
import { shoot } from '#game/common/kit/shots';
import { sways } from '#game/common/kit/tracks';
import { playSound, sound } from '../chapter1';

const pack = folder('pack/big', '.png');

export class MainBgView extends skylinePage(
  // Where the man in black waits: seen through the strip's fourth panel, which has no picture.
  image('street', { skin: pack('bg_2') }),
  panel(
    'city',
    screen,
    image('sky', { skin: pack('bg_1') }),
    component('stars', StarField, { y: -125 }),
    image(
      'moon',
      { x: 404, y: 103, skin: pack('moon') },
      image('glow', { x: 43, y: 64, skin: pack('hole') }),
    ),
    image('cloud3', { y: 32, skin: pack('cloud_3') }),
    image('cloud2', { y: 258, skin: pack('cloud_2') }),
    image('cloud1', { y: 323, skin: pack('cloud_1') }),
    box(
      'houses',
      { y: 515 },
      image('house1', { skin: pack('house_1') }),
      image('house2', { skin: pack('house_2') }),
      image('house3', { skin: pack('house_3') }),
    ),
    component('caption', Caption, { y: 1150 }),
  ),
  animation('glows', { glow: { alpha: sways(0.5, 1, 60) } }),
) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 1,
    shift: 0,
    fills: ['sky', 'street'],
    middle: ['houses', 'caption'],
    clouds: [
      { part: 'cloud1', from: 650, to: -1572, ms: 20000 },
      { part: 'cloud2', from: 650, to: -1019, ms: 60000 },
      { part: 'cloud3', from: 650, to: -741, ms: 160000 },
    ],
    loops: ['glows'],
    // Its foot is the top of the panel that shows the street.
    follows: [{ part: 'city', panel: 4, line: 1, by: 1, min: -2000, max: 0 }],
    music: sound(45),
    ambience: sound(4),
  };
  override readonly skyline: Skyline<this> = {
    rows: [
      { part: 'house1', top: 0, bottom: 900, by: 1 },
      { part: 'house2', top: 140, bottom: 1200, by: 1.2 },
      { part: 'house3', top: 92, bottom: 2700, by: 3 },
    ],
    least: 60,
  };

  override resize(): void {
    super.resize();
    this.city.height = LayerManager.FitScreenLong;
  }

  /** After the blow it lies there again, as if nothing had happened. */
  override carry(topOf: TopOf): void {
    if (UserData.userCmd.step < 10) super.carry(topOf);
    else this.city.y = 0;
  }

  protected override introduce(): void {
    this.caption.play('22:37 rIrizivud', sound(32), () => super.introduce());
    shoot(this, { 2500: () => playSound(24) });
  }
}

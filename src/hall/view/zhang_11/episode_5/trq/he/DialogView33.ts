import { box, component, image, panel } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inTurn, pause, wipeTo } from '#game/common/kit/beats';
import { Slider } from '#game/common/kit/phone/Slider';
import { unlocks } from '#game/common/kit/phones';
import { Effect } from '#game/common/kit/props/Effect';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5, playSound } from '../../../chapter11';

const phone = (picture: string): string => pack5(`trq/${picture}.png`);

/** Her room at the club: a sentence that can wait until tomorrow, and a photo that can not. */
export class DialogView33 extends dialogView(
  image('stage', { skin: pack5('trq/victory.png') }),
  box(
    'locked',
    {},
    image({ skin: phone('wu1') }),
    component(
      'slider',
      Slider,
      { x: 153, y: 1209 },
      { track: phone('wu3'), knob: phone('wu2'), hint: '滑动解锁屏幕', end: 340 },
    ),
  ),
  image('photo', { x: 1, y: -460, skin: phone('wu4') }),
  box(
    'unlocked',
    { x: 1, y: 200 },
    image({ skin: phone('wu4') }),
    panel(
      { x: 86, y: 47, width: 579, height: 1197 },
      component('wallpaper', Effect, { visible: false }, 'wallpaper_disappear'),
    ),
  ),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen7.png')],
    visits: [
      { entry: 1520, exits: { 1539: 1540 } },
      { entry: 1570, exits: { 1609: 1610 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 1520, before: 1579, music: 1 },
      { from: 1522, shows: ['stage'] },
      { from: 1570, to: 1609, back: [pack5('screen7_day.png')] },
      { from: 1579, to: 1609, music: 4 },
      { from: 1582, to: 1585, shows: ['photo'] },
    ],
    beats: {
      1522: wipeTo(),
      1523: wipeTo(),
      1579: inTurn(
        unlocks(
          () => this.locked,
          () => this.slider,
        ),
        pause(2000, () => this.dissolves(), { ends: 'next', hidesButtons: true }),
      ),
    },
  };

  private dissolves(): void {
    this.locked.visible = false;
    this.wallpaper.visible = true;
    this.wallpaper.appear();
    this.show(this.unlocked);
    playSound(26);
  }
}

/** How it begins: the title, Chengdu at noon, a street in the rain, and a door that opens by itself. */
import { box, type Control, component, create, dispose, easing, image, panel, timer, tween } from '#engine';
import { UserData } from '#game/base/UserData';
import { StartGameView } from '#game/common/cards/StartGameView';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { HallConfig } from '#game/common/comic/HallConfig';
import { Caption } from '#game/common/kit/Caption';
import type { Page } from '#game/common/kit/page';
import { aboutMiddle, panorama, screen } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { YuAnim } from '#game/common/kit/props/YuAnim';
import { dive, shoot } from '#game/common/kit/shots';
import { playAmbience, playMusic, playSound, sound } from '../chapter1';

/** Where the cafe rests while the strip scrolls over it. */
const CAFE = -900;
/** The running light: its pace, and where it begins again. */
const LIGHT = { step: 4, from: 750, to: -920 };

export class MainbgView0 extends comicPage(
  panorama('street', 'pack/big/screen11'),
  panorama('cafe', 'pack/big/screen6'),
  panorama('chengdu', 'pack/bg_0/screen0'),
  box(
    'door',
    aboutMiddle,
    image({ skin: 'pack/big/webdoor1.png' }),
    panel({ x: 2, y: 190, width: 749, height: 118 }, image('light', { y: 29, skin: 'pack/big/webtxt.png' })),
    panel(
      { x: 26, y: 491, width: 695, height: 845 },
      image('leftLeaf', { x: -3, y: -1, skin: 'pack/big/webdoor3.png' }),
      image('rightLeaf', { x: 350, y: -19, skin: 'pack/big/webdoor2.png' }),
    ),
  ),
  box('rain', screen),
  component('caption', Caption, { y: 1150 }),
) {
  override readonly page: Page<this> = {
    layer: 1,
    at: 200,
    hasGuide: true,
    shift: 1,
    isQuiet: true,
    strip: { end: 209, leadsTo: 210, isQuick: true },
    // The last panel may still be on its way up: the reader can tap or scroll on.
    rules: [{ up: 209, set: 210, run: () => setPlayer({ taps: true }) }],
  };
  private weather!: YuAnim;
  /** Where the opening goes from here. */
  private next: (() => void) | undefined;

  override init(): void {
    super.init();
    this.weather = new YuAnim(this.rain);
    this.on('click', this, this.hurry);
    for (const later of [this.street, this.cafe, this.chengdu, this.door]) later.visible = false;
  }

  override enter(step = this.page.at): void {
    setPlayer({ taps: false, swipes: false });
    HallConfig.stand();
    playMusic(41);
    if (step < 122) this.showTitle();
    else this.showStreet();
  }

  /** Under the strip: the cafe, and nothing else. */
  override settle(): void {
    super.settle();
    this.weather.stop();
    this.show(this.cafe, CAFE);
    playMusic(41);
    playAmbience(5);
  }

  private showTitle(): void {
    UserData.setStep(121);
    this.show(this.chengdu, -373);
    const title = this.addChild(create(StartGameView));
    title.setData(this, () => shoot(this, { 500: () => this.showCity() }));
    this.next = () => {
      title.visible = false;
      this.showCity();
    };
  }

  private showCity(): void {
    this.next = this.showStreet;
    tween.to(this.chengdu, { x: -1900 }, 3000, { ease: easing.quadInOut });
    this.caption.play('12:06 四川成都', sound(32), () =>
      dive(this.maskbg, this.chengdu, 3, () => this.showStreet()),
    );
  }

  private showStreet(): void {
    this.next = this.showDoor;
    UserData.setStep(200);
    this.show(this.street, -1900);
    playAmbience(1);
    shoot(this, {
      500: () => tween.to(this.street, { x: 0 }, 3000, { ease: easing.quadInOut }),
      3500: () => dive(this.maskbg, this.street, 3, () => this.showDoor()),
    });
  }

  private showDoor(): void {
    const { door, cafe } = this;
    this.next = this.goIn;
    this.show(cafe, 0);
    Object.assign(cafe, { scale: 0.7, y: 244 });
    Object.assign(door, { visible: true, alpha: 0 });
    tween.to(door, { alpha: 1 }, 500);
    shoot(this, {
      500: () => timer.loop(10, this, this.runLight),
      2000: () => this.openDoor(),
      5000: () => tween.to(door, { alpha: 0 }, 500),
      5700: () => this.goIn(),
    });
  }

  private openDoor(): void {
    const ms = 3000;
    playSound(48);
    this.weather.stop();
    tween.to(this.leftLeaf, { x: -287 }, ms);
    tween.to(this.rightLeaf, { x: 653 }, ms);
    tween.to(this.door, { y: 630, scaleX: 1.9, scaleY: 1.9 }, ms);
    tween.to(this.cafe, { y: 0, scaleX: 1, scaleY: 1 }, ms);
  }

  private goIn(): void {
    this.next = undefined;
    timer.clear(this, this.runLight);
    this.door.visible = false;
    this.show(this.cafe, 0);
    playMusic(42);
    playAmbience(5);
    const ended = (): void => {
      setPlayer({ swipes: true });
      this.showGuide(true);
    };
    tween.to(this.cafe, { x: CAFE }, 500, { ended });
  }

  /** A tap takes the reader to the next place of the opening. */
  private hurry(): void {
    const { next } = this;
    if (!next) return;
    dispose(this);
    this.weather = new YuAnim(this.rain);
    this.maskbg.alpha = 0;
    this.caption.reset();
    next.call(this);
  }

  /** One place at a time. It rains wherever there is no roof. */
  private show(place: Control, x: number): void {
    for (const one of [this.chengdu, this.street, this.cafe]) one.visible = one === place;
    Object.assign(place, { x, y: 0, scale: 1 });
    if (place !== this.cafe) this.weather.loopAnim();
  }

  private runLight(): void {
    const { light } = this;
    light.x = light.x < LIGHT.to ? LIGHT.from : light.x - LIGHT.step;
  }
}

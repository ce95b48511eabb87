/** The start page of the game that Lira plays. Its button begins the match. */
import { animation, dispose, image, layout, tween } from '#engine';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { LayerManager } from '#game/baseClass/LayerManager';
import { centred } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { sways } from '#game/common/kit/tracks';
import { playAmbience, playMusic, playSound } from '../chapter1';

export class MainbgView5 extends layout(
  image(
    'mainbg',
    { skin: 'pack/bg_0/mainbg.png' },
    image('startbtn', { x: 374, y: 982, ...centred, skin: 'pack/bg_0/startbtn.png' }),
    image('arrow', { x: 493, y: 1030, skin: 'pack/bg_0/arrowbg.png' }),
  ),
  animation('bobs', { arrow: { y: sways(1030, 1000, 40) } }),
) {
  constructor(private readonly begin: () => void) {
    super();
  }

  resize(): void {
    this.mainbg.y = LayerManager.bOffset;
  }

  onAdd(): void {
    EventCenter.instance.event(EventCenter.OPENAUTO, false);
    setPlayer({ taps: false });
    playMusic(42);
    playAmbience(5);
    this.bobs.play({ loop: true });
    this.startbtn.on('press', this, () => this.press(0.9));
    this.startbtn.on('release', this, () => this.press(1));
    this.startbtn.on('leave', this, () => this.press(1));
    this.startbtn.on('click', this, this.start);
  }

  onRemove(): void {
    dispose(this);
    this.destroy();
  }

  private press(scale: number): void {
    tween.to(this.startbtn, { scaleX: scale, scaleY: scale }, 200);
  }

  private start(): void {
    playSound(53);
    setPlayer({ buttons: true });
    UserData.setStep(13);
    this.begin();
  }
}

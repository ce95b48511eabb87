/** Her bedroom in the evening: three heroes want to be played, and then the lights go out. */
import { animation, box, component, image } from '#engine';
import { UserData } from '#game/base/UserData';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { own, type Then } from '#game/common/kit/beats';
import { black } from '#game/common/kit/parts';
import { freePlayer } from '#game/common/kit/player';
import { type Scene, type Step, wide } from '#game/common/kit/scene';
import { hides } from '#game/common/kit/tracks';
import { chapter1, playMusic, playSound } from '../chapter1';
import { HeroOffer } from './HeroOffer';

const VAREN = 2;
/** Where each answer leads: none of them, the first, Varen, the third. */
const NEXT = [87, 86, 85, 86];

export class MainbgView4 extends dialogView(
  image('powerCut', { ...black, alpha: 0.65 }),
  image('screenLight', { y: 407, skin: 'pack/big/screenlight.png' }),
  box('storm', {}, image('flash', { skin: 'pack/big/leilight.png' }), image('dark', black)),
  inFront(component('offer', HeroOffer)),
  animation('strikes', {
    storm: { visible: hides(14) },
    flash: { alpha: [0, 1, 0.5, 1, 0.6, 1, 0.7, 1, 0.8, 1, 0].map((alpha, frame) => [frame, alpha]) },
    dark: {
      alpha: [
        [0, 0.8],
        [1, 0],
        [4, 0],
        [13, 1],
        [14, 0],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter1,
    back: wide('pack/big/screen4'),
    visits: [
      { entry: 82, exits: { 89: 89 }, opens: { caption: '19:42 Lira卧室', from: -1800, panTo: -400 } },
    ],
    during: [
      { from: 82, to: 87, music: 41 },
      { from: 88, to: 89, music: 45, back: wide('pack/big/dark'), shows: ['powerCut', 'screenLight'] },
    ],
    follows: { 85: 88, 86: 88 },
    beats: {
      84: own(done => this.offerHeroes(done), true),
      88: own(done => {
        this.strike();
        done('row');
      }),
    },
  };

  protected override act(step: Step): void {
    // It strikes again while the second line is due.
    if (step === 88 && this.roleItem.flag === 1) this.strike();
    super.act(step);
    // Whoever hurries through the refusal is gone before the storm.
    if (step === 87) UserData.setStep(88);
  }

  private strike(): void {
    this.strikes.play();
    playSound(34);
    playMusic(45);
  }

  private offerHeroes(done: (then: Then) => void): void {
    freePlayer(false);
    this.offer.picked = hero => {
      const isVaren = hero === VAREN;
      UserData.saveHaoGanProgress(hero, Number(isVaren), 0, 0);
      UserData.setStep(NEXT[hero]);
      if (isVaren) this.showLikes('varen');
      freePlayer(true);
      done('row');
    };
    this.offer.open();
  }
}

/** The internet cafe: nine minutes on a sticky keyboard, and somebody who looks at her hands. */
import { animation, component, easing, image, type Timeline, tween } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { own, pan, type Then } from '#game/common/kit/beats';
import { centred } from '#game/common/kit/parts';
import { freePlayer } from '#game/common/kit/player';
import { type Scene, type Step, wide } from '#game/common/kit/scene';
import { dive, shoot } from '#game/common/kit/shots';
import { goes, sways } from '#game/common/kit/tracks';
import { chapter1, playSound, sound } from '../chapter1';
import { ResGroupsConfigs1 } from '../files';
import { NewsPage } from './NewsPage';

const onAxis = { x: 375, ...centred };
/** Where the room stands: its sign and its dog, her seat, and when she turns round to everybody. */
const [DOOR, SEAT, CROWD] = [-900, -1503, -1353];

export class MainbgView2 extends dialogView(
  image('match', { skin: 'pack/big/screen7.png' }),
  image('won', { skin: 'pack/big/screen13.png' }),
  image('victory', { ...onAxis, y: 643, skin: 'pack/big/dialoglogo.png' }),
  image('eyes', { skin: 'pack/big/screen14.png' }),
  image('goOnHint', { ...onAxis, y: 948, skin: 'pack/common/goonbg.png' }),
  // Below his words: his head would hide it on the screen.
  inFront(image('potion', { ...onAxis, y: 1236, skin: 'pack/big/txt.png' })),
  inFront(component('news', NewsPage)),
  animation('drinks', { potion: { scale: goes(0.5, 1, 5) } }),
  animation('wins', { victory: { scale: goes(0, 1, 10), alpha: goes(0, 1, 10) } }),
  animation('pulses', { goOnHint: { scale: sways(1.05, 0.95, 40) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter1,
    // The clatter of a keyboard, and a chair that is pushed back.
    box: { cues: { 21: { 0: sound(19) }, 23: { 0: sound(12) } } },
    back: wide('pack/big/screen6'),
    visits: [
      {
        entry: 13,
        exits: { 38: 38 },
        opens: { pause: 0, from: DOOR, after: own(done => this.lookAtScreen(done)) },
      },
    ],
    during: [
      { from: 13, to: 38, music: 43, ambience: 5, x: SEAT },
      { from: 24, to: 38, x: CROWD },
      { from: 17, to: 21, shows: ['match'] },
      { from: 18, shows: ['potion'] },
      { from: 22, to: 23, shows: ['won', 'victory'] },
      { from: 30, to: 31, drawn: 'pack/big/herChair.png' },
    ],
    beats: {
      19: own(done => this.readNews(done), true),
      24: pan(CROWD),
      26: own(done => this.meetEyes(750, 0, () => done('wait')), true),
      27: own(done => this.meetEyes(0, -750, () => done('row'))),
    },
    frees: { 13: ResGroupsConfigs1.clearTiaoMan0 },
  };

  protected override act(step: Step): void {
    if (step === 18 && !this.potion.visible) this.appear(this.drinks, 40);
    // The victory has the screen to itself; people speak with the next tap.
    if (step === 22 && !this.victory.visible) {
      this.roleItem.reset();
      this.showOverlays();
      this.appear(this.wins, 35);
    } else {
      super.act(step);
    }
  }

  private appear(picture: Timeline, cue: number): void {
    picture.play();
    playSound(cue);
  }

  /** Past everybody to her seat and into the match, which waits for a tap three seconds after the cafe has come. */
  private lookAtScreen(done: (then: Then) => void): void {
    const { mainbg, maskbg, match, goOnHint, caption } = this;
    const { y } = mainbg;
    const arrive = (): void => {
      Object.assign(mainbg, { x: SEAT, y, scale: 1 });
      match.visible = true;
    };
    // Before the dark between the two, so that there is time to read it.
    this.addChild(caption);
    caption.play('12:45 Tessel网咖', sound(32), () => {}, { begins: 300, stays: 1700 });
    tween.to(mainbg, { x: SEAT }, 900, { ease: easing.quadInOut });
    shoot(this, {
      1000: () => dive(maskbg, mainbg, 2, arrive),
      2500: () => {
        goOnHint.visible = true;
        this.pulses.play({ loop: true });
      },
      3000: () => done('wait'),
    });
  }

  private readNews(done: (then: Then) => void): void {
    freePlayer(false);
    this.news.closed = () => {
      freePlayer(true);
      done('next');
    };
    this.news.open();
  }

  /** Calm eyes between a cap and a mask pass by. */
  private meetEyes(from: number, to: number, ended: () => void): void {
    Object.assign(this.eyes, { visible: true, x: from });
    tween.to(this.eyes, { x: to }, 300, { ended });
  }
}

/** Varen passes, on his way to somebody, and leaves two angels floating. */
import { animation, box, create, image, timer, tween } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { LayerManager } from '#game/baseClass/LayerManager';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { HeartItem } from '#game/common/cards/HeartItem';
import { figures } from '#game/common/comic/Figures';
import { HallConfig } from '#game/common/comic/HallConfig';
import { centred } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { cue, pops, type Scrub, scrub, slides, takeUp } from '#game/common/kit/scrub';
import { grows } from '#game/common/kit/tracks';
import { playSound, playVoice, voice } from '../chapter1';
import { pack } from './pages';

const STEP = 6;
const HEARTS = 20;
/** In these first moments he comes and goes, and the strip scrolls beneath him. */
const PASSING = 3;
/** Heights of the screen, as shares: he comes when the page is below the first one, ... */
const COMES = 0.9;
/** ... the angels talk while their picture is between these two, ... */
const TALK = { from: 0.7, to: 0.3 };
/** ... and the last one sighs when the next panel is above this one. */
const SIGH = 0.1;

export class Admirers extends figures(
  image(
    'varen',
    { skin: pack('VR_1') },
    image('pop3', { x: 234, y: -16, anchorX: 1, anchorY: 1, skin: pack('pop_3') }),
  ),
  image(
    'angels',
    { x: -80, skin: pack('thum_2') },
    image('pop4', { x: 625, y: 174, anchorX: 0.5, anchorY: 1, scale: 0, skin: pack('pop_4') }),
    image('pop6', { x: 575, y: 1190, anchorX: 0.5, anchorY: 1, scale: 0, skin: pack('pop_6') }),
    image('pop5', { x: 110, y: 1190, anchorY: 1, scale: 0, skin: pack('pop_5') }),
  ),
  box('hearts', { x: -11, y: 734, width: 430, height: 890, visible: false }),
  image(
    'dreamer',
    { y: 734, skin: pack('F-angel_2') },
    image('pop7', { x: 73, y: 126, ...centred, scale: 0, skin: pack('pop_7') }),
  ),
  animation('talk', { pop4: grows(12), pop5: grows(12, 12), pop6: grows(12, 48) }),
) {
  private passage!: Scrub;
  private heartItems: HeartItem[] = [];
  private areTalking = false;

  init(): void {
    const { bOffset } = LayerManager;
    const below = { x: 750, y: 1800 + 2 * bOffset };
    const here = { x: 398, y: 771 + bOffset };
    const way = 1029 + bOffset;
    this.passage = scrub(
      [
        { ...slides(this.varen, below, here, way), waits: () => !this.isAbove(STEP, COMES) },
        pops(this.pop3, undefined, { begins: isForward => isForward && this.ask() }),
        slides(this.varen, here, below, way),
        {
          ...slides(this.angels, { y: 1700 + 2 * bOffset }, { y: -1718 }, 2660 + 2 * bOffset),
          waits: () => !HallConfig.isStatic,
        },
        slides(this.dreamer, { x: 750 }, { x: 256 }, 494),
        cue(
          () => this.float(true),
          () => this.float(false),
        ),
      ],
      { next: HallConfig.slide, back: HallConfig.slide, resumes: 2 },
    );
    this.heartItems = Array.from({ length: HEARTS }, () => this.hearts.addChild(create(HeartItem)));
    for (const heart of this.heartItems) heart.setData({ sPos: { x: -11, y: 890 }, witdh: 430, height: 890 });
  }

  resize(): void {
    const { bOffset } = LayerManager;
    for (const low of [this.dreamer, this.hearts]) low.y += 2 * bOffset;
    // What she has written down stays free above her, also on a short screen.
    this.dreamer.y += Math.max(0, -bOffset);
  }

  override mouseStaticMove(offset: number, fingerDir: FingerDir): void {
    const { step } = UserData.userCmd;
    const isBack = fingerDir === 'DOWN';
    if (step === STEP || (isBack && step < STEP && !this.passage.isAtStart)) {
      // On the way back the strip scrolls again as soon as he is the one who moves.
      if (isBack && step >= STEP - 1 && this.passage.progress <= PASSING) HallConfig.slide();
      this.passage.move(offset, fingerDir);
    }
    this.listen(isBack);
  }

  override slowMouseStaticMove(_offset: number, fingerDir: FingerDir): void {
    const { step } = UserData.userCmd;
    if (step === STEP || (step < STEP && fingerDir === 'DOWN' && !this.passage.isAtStart))
      this.passage.touch(fingerDir);
  }

  override settle(): void {
    const { step } = UserData.userCmd;
    takeUp({ [STEP]: this.passage }, step);
    this.areTalking = step > STEP;
    for (const pop of [this.pop4, this.pop5, this.pop6]) pop.scale = this.areTalking ? 1 : 0;
    if (step === STEP + 1) this.showHearts(true);
  }

  private isAbove(step: number, share: number): boolean {
    const top = this.topOf(step);
    return top !== undefined && top < share * LayerManager.FitScreenLong;
  }

  /** He has to ask twice, so the reader waits as well. */
  private ask(): void {
    playVoice(29);
    this.stopFinger(true);
    timer.once(1000, this, () => this.stopFinger(false));
  }

  private stopFinger(isStopped: boolean): void {
    setPlayer({ swipes: !isStopped });
    EventCenter.instance.event(EventCenter.ISSTOPBUFFER, isStopped);
  }

  /** What they say depends on where they are, not on how they came there. */
  private listen(isBack: boolean): void {
    const height = this.angels.y / LayerManager.FitScreenLong;
    if (!isBack && !this.areTalking && height < TALK.from) this.chat();
    if (isBack && this.areTalking && height > TALK.to) this.hush();
    const sighs = this.isAbove(STEP + 1, SIGH);
    if (sighs !== isBack && this.pop7.scale === (isBack ? 1 : 0))
      tween.to(this.pop7, { scale: isBack ? 0 : 1 }, 500);
  }

  private chat(): void {
    this.areTalking = true;
    this.talk.play();
    playVoice(34);
    timer.once(500, this, this.exclaim);
  }

  private exclaim(): void {
    BaseSoundPlay.instance.playSound(voice(42));
  }

  private hush(): void {
    this.areTalking = false;
    this.talk.stop();
    for (const pop of [this.pop4, this.pop5, this.pop6]) tween.to(pop, { scale: 0 }, 500);
  }

  private float(isFloating: boolean): void {
    this.showHearts(isFloating);
    if (isFloating) timer.once(1000, this, this.sing);
    else timer.clear(this, this.sing);
  }

  private sing(): void {
    playSound(0);
  }

  private showHearts(areShown: boolean): void {
    this.hearts.visible = areShown;
    for (const heart of this.heartItems) {
      if (areShown) heart.playAnim();
      else heart.stopAnim();
    }
  }
}

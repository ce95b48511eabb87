/** What comes over a dialogue scene: title card, caption, picture cards, affection, the end of the chapter. */
import { type Control, create, easing, tween } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { CommFinishView } from '#game/common/cards/CommFinishView';
import { HaoGanItem } from '#game/common/cards/HaoGanItem';
import { ShareView } from '#game/common/cards/ShareView';
import { StartGameView } from '#game/common/cards/StartGameView';
import { pointsFor } from '#game/common/kit/answers';
import { Messenger } from '#game/common/kit/chat/Messenger';
import type { Card, Establishing, Liked, Step } from '#game/common/kit/scene';
import { SoundInfo1 } from '#game/common/soundinfo/SoundInfos';
import { DialogStage } from './DialogStage';

const CAPTION_PAN = 3000;
/** Above the first message of a messenger. */
const BESIDE_NAME = 62;

/** How long the background takes to travel: 3 seconds for its whole width. */
const panTime = (distance: number): number => (Math.abs(distance) / 1960) * 3000;

export abstract class SceneCards extends DialogStage {
  private card: ShareView | undefined;
  private likes: HaoGanItem | undefined;

  /** Shows the caption, if there is one, while the camera moves. */
  introduce(look: Establishing, ended: () => void): void {
    const { caption, isSilent, panTo, ms } = look;
    const picture = this.frame(look);
    const way = picture.x - (panTo ?? picture.x);
    const isSteady = caption === undefined || this.scene.pansSteadily;
    const time = ms ?? (isSteady ? panTime(way) : CAPTION_PAN);
    const arrived = caption === undefined ? ended : undefined;
    const typing = isSilent ? undefined : this.sound(this.scene.cues.caption);
    if (caption !== undefined) this.caption.play(caption, typing, ended);
    if (panTo !== undefined)
      tween.to(picture, { x: panTo }, time, { ease: easing.quadInOut, ended: arrived });
    else arrived?.();
  }

  /** The affection card, in the colours of the lead whom an answer has pleased. */
  showLikes(liked: Liked): void {
    this.likes ??= this.addChild(create(HaoGanItem));
    this.likes.setBackbg(...pointsFor(liked));
    this.likes.playAnim();
    this.placeLikes();
    BaseSoundPlay.instance.playSound(SoundInfo1.getUrlByIndex(62));
  }

  /** In a messenger the affection card lies beside the name, and on none of the messages. */
  placeLikes(): void {
    const isInChat = this.above.children.some(one => one instanceof Messenger);
    if (this.likes && isInChat) this.likes.y = BESIDE_NAME;
  }

  /** The chapter's cue for whatever the reader taps. */
  click(): void {
    BaseSoundPlay.instance.playSound(this.sound(this.scene.cues.click));
  }

  onRemove(): void {
    this.card?.onRemove();
    this.caption.onRemove();
  }

  /** Where the camera begins. */
  protected frame({ from, pans }: Establishing): Control {
    const picture = pans?.() ?? this.mainbg;
    // Before the background moves, whatever covers it has to go; the next row shows its own overlays.
    if (pans) this.showOverlays();
    else this.clearOverlays();
    if (from !== undefined) picture.x = from;
    return picture;
  }

  protected showTitle(ready: () => void): void {
    this.addChild(create(StartGameView)).setData(this, ready);
  }

  protected showEnd(text: string): void {
    this.addChild(create(CommFinishView)).setData(text);
  }

  protected cardAt(step: Step): Card | undefined {
    const { card = [] } = this.scene;
    return [card].flat().find(one => one.at === step);
  }

  /** A picture for the gallery, until the reader closes it. */
  protected showCard(card: Card, closed: () => void): void {
    const view = this.addChild(create(ShareView));
    this.card?.onRemove();
    this.card = view;
    view.give(card, closed);
  }
}

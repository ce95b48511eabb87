/**
 * A full-screen dialogue scene. A tap finishes the line, shows the next one, or moves to the next row and does
 * there what the scene's description says. While something holds the scene, taps and auto-play wait.
 */
import { create, dispose, easing, type MembersOf, type Part, timer, tween } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { BaseRoleItem } from './BaseRoleItem';
import { CommFinishView } from './CommFinishView';
import { DialogStage } from './DialogStage';
import { GameTools } from './GameTools';
import { HaoGanItem } from './HaoGanItem';
import { type Beat, panTime, type Then } from './kit/beats';
import type { Choice, Lead, Opening, Step, Visit } from './kit/scene';
import { ShareView } from './ShareView';
import { StartGameView } from './StartGameView';
import { SoundInfo1 } from './soundinfo/SoundInfos';

const CAPTION_PAN = 3000;

export abstract class BaseDialogView extends DialogStage {
  roleItem!: BaseRoleItem;
  /** The scene has given the taps back to the chapter player. */
  hasLeft = false;
  /** An opening, a beat, an open choice or a card holds the scene. */
  isHeld = false;
  /** The beats that have been played. */
  private readonly played = new Set<Step>();
  private card: ShareView | undefined;
  private likes: HaoGanItem | undefined;

  override init(): void {
    super.init();
    this.roleItem = this.people.addChild(create(this.scene.box));
    this.roleItem.setSKin(this);
    this.hideRole();
  }

  onAdd(): void {
    this.box_finger.on('click', this, this.fingerClick);
    EventCenter.instance.event(EventCenter.TOPCLICKEVENT, true);
  }

  /** Enters the scene, or takes it up again at the stored position. */
  replayStep1(): void {
    const { scene } = this;
    const { step, state } = UserData.userCmd;
    EventCenter.instance.event(EventCenter.CHANGEFINGERSTATE, true);
    this.hasLeft = false;
    if (state === 2) return;
    this.setTheScene();
    this.showOverlays();
    const visit = scene.visits.find(one => one.entry === step);
    if (visit) this.open(visit);
    else if (this.isExitTarget(step)) this.leave(step);
    else this.resume(step);
    scene.frees?.[step]?.();
  }

  fingerClick(): void {
    if (this.isHeld || this.hasLeft) return;
    if (this.roleItem.isFinsih) {
      this.roleItem.isFinsih = false;
      this.next();
    }
    if (UserData.userCmd.state !== 2) this.act(UserData.userCmd.step);
  }

  /** The end of a swipe; most scenes have nothing to do with it. */
  mouseUp(_fingerDir: FingerDir): void {}

  autoPlay(): void {
    this.fingerClick();
    if (this.hasLeft) EventCenter.instance.event(EventCenter.AUTOMOUSECLICK);
  }

  onRemove(): void {
    GameTools.release(this);
    this.caption.onRemove();
    this.roleItem.onRemove();
    this.card?.onRemove();
    dispose(this);
    this.destroy();
  }

  /** The number of an earlier answer; 1 when it is not known. */
  protected answerOf(
    step: Step,
    episodeId = UserData.userCmd.episodeId,
    chapterId = UserData.userCmd.chapterId,
  ): number {
    return UserData.getCurrHaoGanData(chapterId, episodeId, step);
  }

  /** What a tap does at a step that is neither held nor left. */
  protected act(step: Step): void {
    const { visits, jumps, jumpsShow, forks, beats, card } = this.scene;
    const visit = visits.find(one => step in one.exits);
    const target = visit?.exits[step];
    const jump = jumps?.[step];
    const fork = forks?.[step];
    const beat = beats?.[step];
    if (target !== undefined) {
      this.leave(target, visit?.end);
    } else if (this.isExitTarget(step)) {
      this.leave(step);
    } else if (jump !== undefined) {
      UserData.setStep(jump);
      if (jumpsShow) this.showDialog();
    } else if (fork) {
      const way = fork();
      if (way === 'next') this.next();
      else UserData.setStep(way);
    } else if (card?.at === step) {
      this.showCard();
    } else if (beat) {
      this.playBeat(step, beat);
    } else {
      this.showDialog();
    }
  }

  protected showDialog(): void {
    this.showOverlays();
    this.playAround();
    const { step, index } = UserData.userCmd;
    const row = this.scene.steps.getDataByIndex(index);
    this.roleItem.visible = true;
    if (row) {
      this.roleItem.alpha = 1;
      this.roleItem.upData(row);
    }
    // After the row: showing it gives the finger back.
    const choice = this.scene.choices?.[step];
    if (choice) this.openChoice(step, choice);
  }

  protected next(): void {
    const { step, index } = UserData.userCmd;
    const follower = this.scene.follows?.[step];
    if (follower === undefined) UserData.setIndex(index + 1);
    else UserData.setStep(follower);
  }

  private hold(): void {
    this.isHeld = true;
    this.box_finger.mouseEnabled = false;
  }

  private letGo(): void {
    this.isHeld = false;
    this.box_finger.mouseEnabled = true;
  }

  private hideRole(): void {
    this.roleItem.reset();
    this.roleItem.visible = false;
  }

  /** Hands the taps back; the next one opens what the step names. */
  private leave(step: Step, end?: string): void {
    UserData.setStep(step);
    this.hasLeft = true;
    this.box_finger.mouseEnabled = false;
    EventCenter.instance.event(EventCenter.TOPCLICKEVENT, false);
    if (end) this.addChild(create(CommFinishView)).setData(end);
  }

  /** A step on which only the chapter or the episode can act. */
  private isExitTarget(step: Step): boolean {
    const { visits } = this.scene;
    return (
      visits.every(one => one.entry !== step) && visits.some(one => Object.values(one.exits).includes(step))
    );
  }

  private open({ entry, opens = {} }: Visit): void {
    this.hold();
    const { pans, from } = opens;
    if (from !== undefined) (pans?.() ?? this.mainbg).x = from;
    if (!opens.title) {
      timer.once(500, this, () => this.introduce(entry, opens));
      return;
    }
    const title = this.addChild(create(StartGameView));
    title.setData(this, () => timer.once(500, this, () => this.introduce(entry, opens)));
  }

  private introduce(entry: Step, { caption, panTo, pans, after }: Opening): void {
    // Nothing moves on if the position has been changed in the meantime.
    const begin = (): void => {
      if (UserData.userCmd.step !== entry) return;
      const isPlaying = after?.play(this, how => this.goOn(how));
      if (!isPlaying) this.goOn('next');
    };
    const picture = pans?.() ?? this.mainbg;
    const ms = caption === undefined ? panTime(picture.x - (panTo ?? picture.x)) : CAPTION_PAN;
    if (panTo !== undefined) tween.to(picture, { x: panTo }, ms, { ease: easing.quadInOut });
    if (caption !== undefined) this.caption.play(caption, this.sound(this.scene.cues.caption), begin);
    else if (panTo !== undefined) timer.once(ms, this, begin);
    else begin();
  }

  private resume(step: Step): void {
    const { beats, card, resumes } = this.scene;
    const beat = beats?.[step];
    if (card?.at === step) {
      this.showCard();
    } else if (beat?.isPartOfRow) {
      this.playBeat(step, beat);
    } else {
      if (beat && resumes === 'marked') this.played.add(step);
      this.showDialog();
    }
  }

  private playBeat(step: Step, beat: Beat): void {
    if (this.played.has(step)) {
      if (this.roleItem.flag > 0) this.showDialog();
      return;
    }
    this.hold();
    this.hideRole();
    const begun = beat.play(this, then => this.goOn(then));
    if (begun) this.played.add(step);
    else this.letGo();
  }

  private goOn(then: Then): void {
    this.letGo();
    if (then !== 'row') this.next();
    if (then === 'tap') this.fingerClick();
    else if (then !== 'wait') this.showDialog();
  }

  private openChoice(step: Step, choice: Choice): void {
    this.hold();
    EventCenter.instance.event(EventCenter.OPENAUTOMASK, false);
    const titles = choice.answers.map(answer => answer.title);
    this.box_btn.show(titles, number => this.choose(step, choice, number));
  }

  private choose(step: Step, { answers, keepsPeople, isForgotten }: Choice, number: number): void {
    BaseSoundPlay.instance.playSound(this.sound(this.scene.cues.click));
    if (UserData.userCmd.step !== step) return;
    const { title, to, likes } = answers[number - 1];
    UserData.report_click_choicebutton(number, title);
    if (!isForgotten) UserData.saveHaoGanProgress(number, ...pointsFor(likes));
    UserData.setStep(to);
    if (keepsPeople) this.roleItem.cleardialogReord();
    else this.roleItem.reset();
    this.box_btn.hide();
    this.letGo();
    EventCenter.instance.event(EventCenter.OPENAUTOMASK, true);
    this.showDialog();
    if (likes) this.showLikes(likes);
  }

  protected showLikes(lead: Lead): void {
    this.likes ??= this.addChild(create(HaoGanItem));
    this.likes.setBackbg(...pointsFor(lead));
    this.likes.playAnim();
    BaseSoundPlay.instance.playSound(SoundInfo1.getUrlByIndex(62));
  }

  private showCard(): void {
    const { card } = this.scene;
    if (!card) return;
    this.playAround();
    this.hold();
    this.hideRole();
    this.card ??= this.addChild(create(ShareView));
    this.card.setData(`pack/share/share${card.id}.png`, card.id, card.role);
    this.card.closeShare.on('click', this, this.closeShare);
    this.card.play();
  }

  private closeShare(): void {
    const leadsTo = this.scene.card?.leadsTo;
    this.card?.close();
    this.letGo();
    this.next();
    if (leadsTo === undefined) {
      this.showDialog();
      return;
    }
    this.leave(leadsTo);
    EventCenter.instance.event(EventCenter.AUTOMOUSECLICK);
  }
}

/** One point for the lead whom an answer brings closer, in the order Varen, Halden, Teoric. */
function pointsFor(lead: Lead | undefined): [number, number, number] {
  return [Number(lead === 'varen'), Number(lead === 'halden'), Number(lead === 'teoric')];
}

interface DialogViewClass<Members extends object> {
  new (): BaseDialogView & Members;
}

/** A scene with parts of its own, which are hidden until its description shows them. */
export function dialogView<Overlays extends Part[]>(
  ...overlays: Overlays
): DialogViewClass<MembersOf<Overlays>> {
  abstract class Scene extends BaseDialogView {
    protected override readonly overlays = overlays;
  }
  return Scene as unknown as DialogViewClass<MembersOf<Overlays>>;
}

/**
 * A full-screen dialogue scene. A tap finishes the line, shows the next one, or moves to the next row and does
 * there what the scene's description says. While something holds the scene, taps and auto-play wait.
 */
import { create, dispose, loader, type MembersOf, type Part, timer } from '#engine';
import { ResGroups } from '#game/base/resgroups/ResGroups';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { GameTools } from '#game/common/chapter/GameTools';
import { keepAnswer } from '#game/common/kit/answers';
import type { Beat, Then } from '#game/common/kit/beats';
import { isPath } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import type { Card, Choice, Step, Visit } from '#game/common/kit/scene';
import { tables } from '#game/common/kit/tables';
import { BaseRoleItem } from './BaseRoleItem';
import { SceneCards } from './SceneCards';

/** How long the picture of a scene shows before the first words, in ms. */
const PAUSE = 500;
/** The people and drawn moments of this many rows ahead are loaded meanwhile. */
const AHEAD = 5;

export abstract class BaseDialogView extends SceneCards {
  roleItem!: BaseRoleItem;
  /** The scene has given the taps back to the chapter player. */
  hasLeft = false;
  /** An opening, a beat, an open choice or a card is running: taps do nothing else. */
  isHeld = false;
  /** The reader has just come back to this step. */
  isTakenUp = false;
  /** The beats that have been played. */
  private readonly played = new Set<Step>();

  override init(): void {
    super.init();
    this.roleItem = this.people.addChild(create(BaseRoleItem));
    this.roleItem.setSKin(this, this.scene.box);
    this.hidePeople();
  }

  onAdd(): void {
    timer.frameLoop(3, this, () => this.roleItem.standIn(this.scenery));
    this.box_finger.on('click', this, this.fingerClick);
    setPlayer({ taps: false });
  }

  /** Enters the scene, or takes it up again at the stored position. */
  replayStep1(): void {
    const { scene } = this;
    const { step, state } = UserData.userCmd;
    setPlayer({ swipes: false });
    this.hasLeft = false;
    // Ignore comic steps, except those this scene exits to.
    if (state === 2 && !this.isExitTarget(step)) return;
    this.setTheScene();
    this.showOverlays();
    this.expectPictures();
    const visit = scene.visits.find(one => one.entry === step);
    if (visit) this.open(visit);
    else if (this.isExitTarget(step)) {
      this.leave(step);
      this.tapHint.wait();
    } else this.resume(step);
    ResGroups.clearCurrTextureRes(scene.frees?.[step]);
  }

  fingerClick(): void {
    if (this.isHeld || this.hasLeft) return;
    this.tapHint.hide();
    if (this.roleItem.isFinsih) {
      this.roleItem.isFinsih = false;
      this.next();
    }
    if (UserData.userCmd.state !== 2) this.act(UserData.userCmd.step);
    // The tap after the last words opens what comes next.
    if (this.hasLeft) EventCenter.instance.event(EventCenter.AUTOMOUSECLICK);
  }

  /** The end of a swipe; most scenes have nothing to do with it. */
  mouseUp(): void {}

  /** If the scene has ended, try again to open the next one: a transition may have blocked the first attempt. */
  autoPlay(): void {
    if (this.hasLeft) EventCenter.instance.event(EventCenter.AUTOMOUSECLICK);
    else this.fingerClick();
  }

  /** Nobody is in the picture, and nobody speaks. */
  hidePeople(): void {
    this.roleItem.reset();
    this.roleItem.visible = false;
  }

  /** Shows everything of a row except its words. A row without words still shows the people it names. */
  showScenery(): void {
    this.showOverlays();
    this.playAround();
    const row = this.scene.steps.getDataByIndex(UserData.userCmd.index);
    if (!row || row.roleNum === 0 || this.hasWords) return;
    Object.assign(this.roleItem, { visible: true, alpha: 1 });
    this.roleItem.setRole1(row);
  }

  override onRemove(): void {
    GameTools.release(this);
    super.onRemove();
    this.roleItem.onRemove();
    dispose(this);
    this.destroy();
  }

  /** At the step that leaves the scene, the picture is still that of the row before. */
  protected override get place(): number {
    const { step, index } = UserData.userCmd;
    return this.isExitTarget(step) ? index - 1 : index;
  }

  protected override get line(): number {
    return this.roleItem?.flag ?? 0;
  }

  /** The number of an earlier answer; 1 when it is not known. */
  protected answerOf(
    step: Step,
    episodeId = UserData.userCmd.episodeId,
    chapterId = UserData.userCmd.chapterId,
  ): number {
    return UserData.getCurrHaoGanData(chapterId, episodeId, step);
  }

  /** What a tap does at a step, while nothing is running and the scene has not ended. */
  protected act(step: Step): void {
    const { visits, jumps, forks, beats } = this.scene;
    const visit = visits.find(one => step in one.exits);
    const jump = jumps?.[step] ?? forks?.[step]?.();
    const card = this.cardAt(step);
    const beat = beats?.[step];
    if (visit) this.leave(visit.exits[step], visit);
    else if (this.isExitTarget(step)) this.leave(step);
    else if (jump !== undefined && jump !== 'row') this.jump(jump);
    else if (card) this.openCard(card);
    else if (beat) this.playBeat(step, beat);
    else this.showDialog();
  }

  protected showDialog(): void {
    this.showOverlays();
    this.expectPictures();
    this.playAround();
    const { step, index } = UserData.userCmd;
    const row = this.scene.steps.getDataByIndex(index);
    this.roleItem.visible = true;
    if (row) {
      this.roleItem.alpha = 1;
      this.roleItem.upData(row);
    }
    // After the row, because showing a row lets the scene take taps again, and an open choice must stop that.
    const choice = this.scene.choices?.[step];
    if (choice && !this.roleItem.hasMore) this.openChoice(step, choice);
  }

  private expectPictures(): void {
    const { index } = UserData.userCmd;
    const rows = Array.from({ length: AHEAD }, (_, i) => this.scene.steps.getDataByIndex(index + i));
    this.roleItem.expect(rows.filter(row => row !== undefined));
    const { during = [], steps } = this.scene;
    loader.expect(during.flatMap(({ table }) => (table ? tables[table] : [])));
    const isNear = (step: Step): boolean => {
      const ahead = steps.getIndexByStep(step) - index;
      return ahead >= 0 && ahead <= AHEAD;
    };
    loader.expect(during.flatMap(({ from, drawn = '' }) => (isPath(drawn) && isNear(from) ? drawn : [])));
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

  /** Ends the scene: the chapter player gets the taps back, and the next one opens what this step names. */
  private leave(step: Step, { end, isSilentAfter }: Partial<Visit> = {}): void {
    UserData.setStep(step);
    this.hasLeft = true;
    this.box_finger.mouseEnabled = false;
    if (isSilentAfter) BaseSoundPlay.instance.pauseBackSound();
    setPlayer({ taps: true });
    if (end) this.showEnd(end);
  }

  /** A step on which only the chapter or the episode can act. */
  private isExitTarget(step: Step): boolean {
    const { visits } = this.scene;
    return (
      visits.every(one => one.entry !== step) && visits.some(one => Object.values(one.exits).includes(step))
    );
  }

  private jump(to: Step | 'next'): void {
    if (to === 'next') this.next();
    else UserData.setStep(to);
    this.act(UserData.userCmd.step);
  }

  private open({ entry, opens = {} }: Visit): void {
    const { title, pause = PAUSE, after } = opens;
    // Nothing moves on if the position has been changed in the meantime.
    const begin = (): void => {
      if (UserData.userCmd.step !== entry) return;
      if (after) this.insist(after);
      else this.goOn('next');
    };
    const introduce = (): void => this.introduce(opens, begin);
    const wait = (): void => timer.once(pause, this, introduce);
    this.hold();
    this.frame(opens);
    if (title) this.showTitle(wait);
    else if (pause > 0) wait();
    else introduce();
  }

  /** The beat before a row's words has been seen and does not play again. A row without words is only its beat. */
  private resume(step: Step): void {
    if (this.hasWords && !this.scene.beats?.[step]?.isPartOfRow) this.played.add(step);
    this.isTakenUp = true;
    this.arrive(step);
    this.isTakenUp = false;
  }

  /** What a step shows by itself: a card, a beat or its line. */
  private arrive(step: Step): void {
    const card = this.cardAt(step);
    const beat = this.scene.beats?.[step];
    if (card) this.openCard(card);
    else if (beat) this.playBeat(step, beat);
    else this.showDialog();
  }

  /** A beat plays once. After it, a tap finishes the row's line or shows the next one. */
  private playBeat(step: Step, beat: Beat): void {
    if (!this.played.has(step)) {
      if (this.begin(beat)) this.played.add(step);
      else this.letGo();
    } else if (this.hasWords) this.showDialog();
    else this.goOn('next');
  }

  /**
   * Tries a beat until it begins: it may have to wait for a running change of pictures, and no tap would try it
   * again.
   */
  private insist(beat: Beat): void {
    if (!this.begin(beat)) timer.frameOnce(1, this, () => this.insist(beat));
  }

  private begin(beat: Beat): boolean {
    this.hold();
    this.hidePeople();
    return beat.play(this, then => this.goOn(then));
  }

  /** A row can be there only for its beat, without any words. */
  private get hasWords(): boolean {
    return (this.scene.steps.getDataByIndex(UserData.userCmd.index)?.dialogArr.length ?? 0) > 0;
  }

  private goOn(how: Then): void {
    const then = how === 'row' && !this.hasWords ? 'next' : how;
    this.letGo();
    if (typeof then === 'number') UserData.setStep(then);
    else if (typeof then === 'object') UserData.setStep(then.waitsAt);
    else if (then !== 'row') this.next();
    if (then === 'tap' || typeof then === 'number') this.autoPlay();
    else if (then === 'row') this.showDialog();
    else if (then === 'next') this.arrive(UserData.userCmd.step);
    else this.tapHint.wait();
  }

  private openChoice(step: Step, choice: Choice): void {
    this.hold();
    setPlayer({ auto: false });
    const titles = choice.answers.map(answer => answer.title);
    this.box_btn.show(titles, number => this.choose(step, choice, number));
  }

  private choose(step: Step, choice: Choice, number: number): void {
    this.click();
    if (UserData.userCmd.step !== step) return;
    const answer = choice.answers[number - 1];
    const { to, likes, isSecret } = answer;
    keepAnswer(number, answer, choice);
    if (typeof to === 'number') UserData.setStep(to);
    if (choice.keepsPeople) this.roleItem.cleardialogReord();
    else this.roleItem.reset();
    this.box_btn.hide();
    this.letGo();
    setPlayer({ auto: true });
    if (typeof to === 'number') this.arrive(to);
    else this.insist(to);
    if (likes && !isSecret) this.showLikes(likes);
  }

  private openCard(card: Card): void {
    this.playAround();
    this.hold();
    if (!card.keepsPeople) this.hidePeople();
    this.showCard(card, () => this.goOn(card.leadsTo ?? 'next'));
  }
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

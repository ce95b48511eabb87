/**
 * The dialogue box with the people who speak. A scene hands it the same row again at every tap: that finishes the
 * line which is being typed, or types the next one, until `isFinsih` says that the row has been read.
 */
import { type Control, dispose, type Hook, type Image, loader, timer, tween } from '#engine';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { BoxScene, BoxScript } from '#game/common/kit/box';
import { TextPresenta } from '#game/tool/TextPresenta';
import type { StepInfoRow } from '../chapter/StepTable';
import { KeelAnim } from './KeelAnim';
import { keelFile } from './keel-places';
import { lightIn, mixed, WHITE } from './light';
import { RoleItemUI } from './RoleItemUI';

const LIRA = 1;
const NARRATION = 2;
/** A character and its full stop look lost on a line of their own. */
const LONELY = 2;
const NOBODY = { roleNum: 0, roleUrl: '', roleUrl1: '', keelSk1: '', keelSk2: '' };
/** The portraits that do not move. */
const STILL = ['role7', 'role8', 'role17', 'role26', 'role27', 'role28', 'role44'];
const isLiving = (name: string): boolean => name !== '' && !STILL.includes(name);

/** Lira's small picture. */
const ownName = ({ clothes }: StepInfoRow): string => `lira${clothes ?? ''}`;

export class BaseRoleItem extends RoleItemUI {
  static override readonly hooks: readonly Hook[] = ['reset'];

  /** The row has been read to its end; the scene clears it and moves on. */
  isFinsih = false;
  /** The row's line that is being typed or comes next. */
  flag = 0;

  private isTyping = false;
  private airCmd: StepInfoRow | undefined;
  private scene: BoxScene | undefined;
  /** What is special about it in this scene. */
  box: BoxScript = {};
  /** The speaker type of the last row; 0 opens the box anew. */
  private lastType = 0;
  /** The width of the words, in px. */
  private column = 597;
  /** The line that was given to the typewriter last. */
  private selectStr = '';
  private isEntering = false;
  private light = WHITE;
  private readonly heard = new Set<string>();
  private readonly txtPresenta = new TextPresenta();
  /** The right and the left one. */
  private readonly keelAnim1 = new KeelAnim(() => {
    this.rolebg1.skin = '';
  });
  private readonly keelAnim2 = new KeelAnim(() => {
    this.rolebg.skin = '';
  });
  private readonly ownAnim = new KeelAnim(() => {
    this.self1.skin = '';
    this.self2.skin = '';
  });

  /** The row has more lines than have begun. */
  get hasMore(): boolean {
    const lines = this.airCmd?.dialogArr.length ?? 0;
    return lines > 1 && !this.isFinsih && (this.isTyping ? this.flag + 1 : this.flag) < lines;
  }

  /** Takes away the people and the words; the next row opens the box anew. */
  reset(): void {
    this.stopEntrance();
    this.hideWords();
    this.flicker();
    for (const gone of [this.alphaImage, this.rolebg, this.rolebg1, this.role14bg]) gone.alpha = 0;
    this.rolebg.skin = '';
    this.rolebg1.skin = '';
    this.tablebg.skin = '';
    this.vrbg.visible = false;
    this.vrbg.scale = 1;
    this.keelAnim1.hide();
    this.keelAnim2.hide();
    this.airCmd = undefined;
    this.cleardialogReord();
  }

  /** Only the words go: the next row begins with its first line. */
  cleardialogReord(): void {
    this.txtPresenta.onRemove();
    if (this.isTyping) this.freeAutoPlay();
    this.isTyping = false;
    this.flag = 0;
    this.selectStr = '';
    this.txt_context.text = '';
    this.isFinsih = false;
  }

  setSKin(scene: BoxScene, box: BoxScript = {}): void {
    this.scene = scene;
    this.box = box;
  }

  /** Ignores rows other than the current one, and taps while a person's entrance is playing. */
  upData(row: StepInfoRow): void {
    if (row.step !== UserData.userCmd.step || this.isEntering) return;
    const isNew = row.step !== this.airCmd?.step;
    const entrance = isNew ? this.box.entrances?.[row.step] : undefined;
    this.airCmd = row;
    if (isNew) this.flag = 0;
    if (!entrance) {
      this.showDialog(row);
      return;
    }
    this.isEntering = true;
    this.hideWords();
    this.flicker();
    entrance(this, () => {
      this.stopEntrance();
      this.showDialog(row);
    });
  }

  /** The people of a row without its words. */
  setRole1(row: StepInfoRow): void {
    this.hideWords();
    this.setRoleNum(row);
    this.freeFinger();
  }

  /** Tints the people with the light of the place: softly while it changes, at once when they appear. */
  standIn(place: Control): void {
    this.light = mixed(lightIn(place) ?? this.light, this.light, this.visible ? 0.7 : 0);
    for (const somebody of [this.rolebg1, this.rolebg, this.role14bg, this.tablebg, this.box_self])
      somebody.tint = this.light;
    for (const living of [this.keelAnim1, this.keelAnim2]) living.light = this.light;
  }

  /** Begins to load the living pictures of people who will speak soon: their first face should be the right one. */
  expect(rows: readonly StepInfoRow[]): void {
    const names = rows.flatMap(row => [row.keelSk1, row.keelSk2, row.roleType === LIRA ? ownName(row) : '']);
    loader.expect([...new Set(names)].filter(isLiving).map(keelFile));
  }

  /** Shows the people of the row that is about to begin. */
  showPeople(): void {
    if (this.airCmd) this.setRoleNum(this.airCmd);
  }

  /** One living picture alone. */
  showFigure(name: string): void {
    this.rolebg1.x = 0;
    this.place(this.rolebg1, this.keelAnim1, '', name);
    this.place(this.rolebg, this.keelAnim2, '', '');
  }

  /** The place shines through the people: the same picture, exactly over the one behind them. */
  shineThrough(skin: string, alpha: number): void {
    if (!this.scene) return;
    const { mainbg } = this.scene;
    const { x, y } = mainbg.localToGlobal({ x: 0, y: 0 });
    const scale = mainbg.localToGlobal({ x: 1, y: 0 }).x - x;
    const here = this.localToGlobal({ x: 0, y: 0 });
    Object.assign(this.alphaImage, { skin, alpha, x: x - here.x, y: y - here.y, scale });
  }

  onRemove(): void {
    dispose(this);
    this.destroy();
  }

  private showDialog(row: StepInfoRow): void {
    const { roleType } = row;
    EventCenter.instance.event(EventCenter.STOPAUTO, true);
    this.dialogbg.alpha = 1;
    this.rolebg1.blur = 0;
    this.showVeil(row.step);
    if (roleType !== 0) {
      const isNew = roleType !== this.lastType;
      if (isNew) this.openBox(row);
      this.setRoleNum(row);
      this.showLira(row);
      this.showWriter(row, isNew);
      this.setTxt(row);
    }
    this.freeFinger();
    this.lastType = roleType;
    this.upDialog(row);
    this.ani3.play({ loop: true });
  }

  private openBox({ dialogUrl1 }: StepInfoRow): void {
    this.selectStr = '';
    this.txt_context.text = '';
    this.dialogbg.skin = dialogUrl1;
    this.ani1.play();
  }

  private showLira(row: StepInfoRow): void {
    tween.clear(this.box_self);
    if (!this.isBeside(row)) {
      this.box_self.alpha = 0;
      this.ani2.stop();
      return;
    }
    if (this.box_self.alpha === 0) this.ani2.play({ loop: true });
    tween.to(this.box_self, { alpha: 1 }, 300);
    const { mood, clothes = '' } = row;
    this.ownAnim.playSwf(this.box_self, ownName(row));
    this.ownAnim.feel(mood);
    if (this.ownAnim.isHere) return;
    this.self1.skin = `pack/combg/role7${clothes}.png`;
    this.self2.skin = `pack/combg/role7_1${clothes}.png`;
  }

  /** Lira speaks, and her small picture stands beside her words. */
  private isBeside({ roleType }: StepInfoRow): boolean {
    return roleType === LIRA && !this.scene?.isLiraDrawn;
  }

  /** A speaker type below 0 is somebody who writes in a chat: only a small picture shows. */
  private showWriter({ roleType, roleUrl }: StepInfoRow, isNew: boolean): void {
    const { otherbg, rolebg, rolebg1 } = this;
    tween.clear(otherbg);
    otherbg.alpha = 0;
    if (roleType >= 0) return;
    rolebg.alpha = 0;
    rolebg1.alpha = 0;
    otherbg.skin = roleUrl;
    tween.to(otherbg, { alpha: 1 }, isNew ? 300 : 0);
  }

  private setRoleNum(row: StepInfoRow): void {
    const { roleNum, roleUrl, roleUrl1, keelSk1, keelSk2 } = this.scene?.isDrawn ? NOBODY : row;
    const areTwo = roleNum > 1;
    this.rolebg1.x = areTwo ? 215 : 0;
    this.place(this.rolebg1, this.keelAnim1, areTwo ? roleUrl1 : roleUrl, keelSk1);
    this.place(this.rolebg, this.keelAnim2, areTwo ? roleUrl : '', areTwo ? keelSk2 : '');
    this.keelAnim1.feel(row.mood1);
    this.keelAnim2.feel(row.mood2);
    this.tablebg.skin = this.scene?.tableHere ?? '';
    this.flicker(row);
  }

  /** Whose light runs out, on the right and on the left. */
  private flicker({ isFading1, isFading2 }: Partial<StepInfoRow> = {}): void {
    if (isFading1) this.ani5.play({ loop: true });
    else this.ani5.stop();
    if (isFading2) this.ani6.play({ loop: true });
    else this.ani6.stop();
  }

  /** A living picture takes the place of the still one as soon as it has come. */
  private place(at: Image, living: KeelAnim, still: string, name: string): void {
    const lives = isLiving(name);
    if (lives) {
      living.show();
      living.playSwf(at, name);
    } else {
      living.hide();
    }
    at.alpha = 1;
    at.skin = lives && living.isHere ? '' : still;
  }

  private setTxt(row: StepInfoRow): void {
    const { step, roleType, rolePos, nickname } = row;
    const isLira = roleType === LIRA;
    const isBeside = this.isBeside(row);
    const isWritten = roleType < 0;
    const isBlack = this.box.blackSteps?.includes(step);
    this.txt_name.text = nickname;
    this.txt_context.color = roleType === NARRATION ? '#ffffff' : isLira && isBlack ? '#000000' : '#383838';
    this.namebg.alpha = roleType === NARRATION ? 0 : 1;
    this.namebg.skin = `pack/common/name-frame${isWritten ? 2 : ''}.png`;
    Object.assign(this.arrowbg, isWritten ? { x: 90, scaleX: -1 } : { x: 628, scaleX: 1 });
    // Name and words keep the places of the row before.
    if (isWritten && rolePos !== 2) return;
    this.namebg.x = isWritten ? 320 : isBeside ? 180 : isLira ? 80 : 413;
    this.txt_context.x = isBeside ? 269 : 57;
    this.column = isBeside || isWritten ? 365 : 597;
    this.txt_context.width = this.column;
  }

  /**
   * Makes the column a little narrower if the last line would be a single character. This happens before the typing
   * begins, so that no word jumps to another line.
   */
  private fitColumn(line: string): void {
    const { txt_context, column } = this;
    txt_context.text = line;
    for (let less = 0; less < 3; less++) {
      txt_context.width = column - less * txt_context.fontSize;
      const [last = '', ...before] = txt_context.lines.reverse();
      if (before.length === 0 || last.length > LONELY) break;
    }
    txt_context.text = '';
  }

  private upDialog(row: StepInfoRow): void {
    const line = row.dialogArr[this.flag];
    if (line === undefined) {
      // A row without words: auto-play must not wait for any.
      this.freeAutoPlay();
    } else if (line === this.selectStr) {
      this.txtPresenta.stopShow();
      this.upCallback();
    } else {
      this.selectStr = line;
      this.isTyping = true;
      this.fitColumn(line);
      this.txtPresenta.textPlay(line, this.txt_context, this, this.upCallback);
      this.speak(row);
    }
  }

  private speak({ step, yuyinUrl, yuqiUrl }: StepInfoRow): void {
    const { instance } = BaseSoundPlay;
    const { flag } = this;
    const cue = this.box.cues?.[step]?.[flag];
    if (cue && !this.heard.has(`${step}/${flag}`)) {
      this.heard.add(`${step}/${flag}`);
      instance.playSound(cue);
    }
    if (yuyinUrl[flag]) instance.playYuYinSound(yuyinUrl[flag]);
    else if (yuqiUrl[flag]) instance.playYuQISound(yuqiUrl[flag]);
    else instance.pauseYuYinSound();
  }

  /** The line is complete. If its voice still speaks, the end of the voice lets auto-play go on. */
  private upCallback(): void {
    const { dialogArr = [], yuyinUrl = [] } = this.airCmd ?? {};
    UserData.saveHuiGuLine(this.flag);
    this.isTyping = false;
    if (!yuyinUrl[this.flag] || !BaseSoundPlay.instance.isSpeaking) this.freeAutoPlay();
    this.flag += 1;
    if (this.flag < dialogArr.length) return;
    this.isFinsih = true;
    this.flag = 0;
  }

  private hideWords(): void {
    for (const face of [this.box_self, this.otherbg]) {
      tween.clear(face);
      face.alpha = 0;
    }
    this.dialogbg.alpha = 0;
    this.lastType = 0;
  }

  private showVeil(step: number): void {
    const veil = this.box.veils?.find(({ from, to }) => step >= from && step <= to);
    this.shineThrough(veil?.skin ?? '', veil?.alpha ?? 0);
  }

  private stopEntrance(): void {
    this.isEntering = false;
    timer.clearAll(this);
    tween.clear(this.alphaImage);
  }

  private freeFinger(): void {
    if (this.scene && !this.scene.isHeld) this.scene.box_finger.mouseEnabled = true;
  }

  private freeAutoPlay(): void {
    EventCenter.instance.event(EventCenter.STOPAUTO, false);
  }
}

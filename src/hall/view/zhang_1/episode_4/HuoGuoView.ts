/** Dinner is a game: choose a soup, light the stove, carry dishes into the pot, taste. */

import { type Control, dispose, pointer, stage, timer, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import type { LittleGame } from '#game/common/kit/games';
import { playClick } from '#game/common/soundinfo/taps';
import { DESIGN } from '#game/tool/design';
import { playAmbience, playSound } from '../chapter1';
import { HuoGuoViewUI } from './HuoGuoViewUI';
import { huoguo, isMasterly, plates, type Soup, soups } from './menu';

/** From one plate to the next. */
const PITCH = 680;
/** A dish is lifted when the finger has gone so far up or down, and not merely sideways. */
const LIFT = { far: 20, steep: 0.3 };
/** So many dishes make a dinner. */
const ENOUGH = 2;

export class HuoGuoView extends HuoGuoViewUI implements LittleGame {
  private soup: Soup | undefined;
  private tasted = (): void => {};
  private readonly cooked: string[] = [];
  /** The dish under the finger, and where the finger took it. */
  private held: { dish: string; x: number; y: number; isLifted: boolean } | undefined;

  /** The picture fills the screen, and the table stays at its foot; a short screen has less room below it. */
  resize(): void {
    const { bOffset, FitScreenLong } = LayerManager;
    Object.assign(this.mainbg, { y: Math.min(0, -bOffset), height: Math.max(DESIGN.height, FitScreenLong) });
    this.box_table.y = bOffset + Math.min(80, Math.max(0, -bOffset));
    // The scene moves up with a short screen. The title stays, as long as the pot leaves it room.
    this.title.y = Math.max(this.title.y, 24 - bOffset);
    this.title.visible = this.title.y < 220;
  }

  onAdd(): void {
    [this.tangwan1, this.tangwan2, this.tangwan3].forEach((bowl, i) => {
      bowl.on('click', this, () => this.selectTangClick(i));
    });
    this.btnsure.on('click', this, this.sureClick);
    this.btn_open.on('click', this, this.openClick);
    this.btn_l.on('click', this, this.leftClick);
    this.btn_r.on('click', this, this.rightClick);
    this.btn_pin.on('click', this, this.pinClick);
    this.items.forEach((plate, i) => {
      plate.setData(i + 1, plates[i], dish => this.grasp(dish));
    });
  }

  /** `tasted` hears that dinner is ready. */
  play(tasted: () => void): void {
    this.tasted = tasted;
  }

  get next(): Control | undefined {
    const button = [this.btn_go, this.btn_pin].find(one => one.visible);
    if (button) return button;
    if (this.box_wan.visible) return this.soup ? this.btnsure : this.tangwan3;
    return this.luTip.visible ? this.btn_open : this.dish;
  }

  get goal(): Control | undefined {
    return this.next === this.dish ? this.guozi : undefined;
  }

  onRemove(): void {
    stage.offAll(this);
    dispose(this);
    this.destroy();
  }

  private get items() {
    return [this.item1, this.item2, this.item3];
  }

  private get dish(): Control | undefined {
    return [this.item1.cai1, this.item1.cai2].find(one => one.visible);
  }

  /** The same bowl again takes the choice back. */
  private selectTangClick(number: number): void {
    playClick();
    this.soup = this.soup === soups[number] ? undefined : soups[number];
    this.hot.x = [100, 350, 600][number];
    this.hot.visible = this.soup !== undefined;
    this.btnsure.visible = this.soup !== undefined;
    this.tangdiTip.visible = this.soup === undefined;
  }

  private sureClick(): void {
    playClick();
    if (this.soup) this.guozi.skin = huoguo(this.soup.pot);
    this.box_wan.visible = false;
    this.btnsure.visible = false;
    this.box_cai.visible = true;
    this.caipinTip.visible = true;
    this.luTip.visible = true;
    this.beckons.play({ loop: true });
    this.btn_open.mouseEnabled = true;
  }

  private openClick(): void {
    playClick();
    this.select.visible = true;
    this.btn_open.mouseEnabled = false;
    this.luTip.visible = false;
    this.lamps.burn();
    timer.once(1000, this, this.boil);
  }

  private boil(): void {
    playAmbience(57);
    this.box_wu.visible = true;
    this.steams.play({ loop: true });
    if (this.soup) this.tang1.skin = huoguo(this.soup.served);
    this.tang1.visible = true;
    this.box_cai.mouseEnabled = undefined;
    this.setArrowState();
    this.showTheWay();
  }

  /** A ring goes from the plate to the pot until somebody has understood. */
  private showTheWay(): void {
    Object.assign(this.quan, { visible: true, x: 195, y: 1210 + this.box_table.y });
    tween.to(this.quan, { x: 427, y: 606 }, 1250, { ended: () => this.showTheWay() });
  }

  private leftClick(): void {
    this.fingerAnim.visible = false;
    this.slide(-PITCH);
  }

  private rightClick(): void {
    this.slide(PITCH);
  }

  private slide(way: number): void {
    playClick();
    this.btn_l.mouseEnabled = false;
    this.btn_r.mouseEnabled = false;
    tween.to(this.box_item, { x: this.box_item.x + way }, 500, { ended: () => this.setArrowState() });
  }

  private setArrowState(): void {
    const { x } = this.box_item;
    this.btn_l.visible = x > -PITCH * (plates.length - 1);
    this.btn_r.visible = x < 0;
    this.btn_l.mouseEnabled = true;
    this.btn_r.mouseEnabled = true;
  }

  private grasp(dish: string): void {
    this.held = { dish, ...this.finger, isLifted: false };
    stage.on('release', this, this.letGo);
    stage.on('leave', this, this.letGo);
    timer.drawLoop(this, this.carry);
  }

  private carry(): void {
    if (!this.held) return;
    const { x, y } = this.finger;
    const [dx, dy] = [Math.abs(x - this.held.x), Math.abs(y - this.held.y)];
    if (!this.held.isLifted && dy > LIFT.far && dy >= dx * LIFT.steep) this.lift(this.held.dish);
    if (this.held.isLifted) Object.assign(this.selcectCai, { x, y });
  }

  private lift(dish: string): void {
    if (this.held) this.held.isLifted = true;
    this.showDish(dish, false);
    // The one before may still be on its way into the soup.
    tween.clear(this.selcectCai);
    Object.assign(this.selcectCai, { skin: huoguo(dish), scale: 1.1, visible: true });
    tween.clear(this.quan);
    this.quan.visible = false;
  }

  private letGo(): void {
    this.carry();
    stage.offAll(this);
    timer.clear(this, this.carry);
    const { held } = this;
    this.held = undefined;
    if (!held?.isLifted) return;
    if (this.isOverPot()) {
      this.cook(held.dish);
      return;
    }
    this.selcectCai.visible = false;
    this.showDish(held.dish, true);
  }

  private cook(dish: string): void {
    this.cooked.push(dish);
    const { x, y } = this.guozi;
    tween.to(this.selcectCai, { x, y, scaleX: 0, scaleY: 0 }, 300);
    const place = this.box_soup.children[this.cooked.length - 1];
    timer.once(300, this, () => {
      Object.assign(place, { skin: huoguo(dish), visible: true });
      this.offerTaste();
    });
  }

  private offerTaste(): void {
    if (this.cooked.length < ENOUGH) return;
    this.caipinTip.visible = false;
    this.btn_pin.visible = true;
    // The first plate is empty, and there are more.
    if (this.cooked.length !== ENOUGH || !plates[0].every(dish => this.cooked.includes(dish))) return;
    this.fingerAnim.visible = true;
    this.fingerAnim.ani1.play({ loop: true });
  }

  private pinClick(): void {
    playClick();
    const isMaster = this.soup !== undefined && isMasterly(this.soup, this.cooked);
    if (isMaster) playSound(58);
    this.darenTip.visible = isMaster;
    this.guaiTip.visible = !isMaster;
    this.btn_pin.visible = false;
    this.fingerAnim.visible = false;
    this.btn_go.visible = true;
    this.box_cai.mouseEnabled = false;
    // Whoever taps twice sees the verdict, too.
    timer.once(600, this, this.tasted);
  }

  private showDish(dish: string, isHere: boolean): void {
    for (const plate of this.items) plate.show(dish, isHere);
  }

  private isOverPot(): boolean {
    const { x, y, width, height } = this.guozi;
    const { selcectCai } = this;
    return Math.abs(selcectCai.x - x) <= width / 2 && Math.abs(selcectCai.y - y) <= height / 2;
  }

  /** Where the finger is on this table. */
  private get finger(): { x: number; y: number } {
    const { x, y } = this.localToGlobal({ x: 0, y: 0 });
    return { x: pointer.x - x, y: pointer.y - y };
  }
}

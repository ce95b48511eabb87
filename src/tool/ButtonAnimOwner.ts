/** A screen whose buttons move under the finger while it shows. */
import { BaseButtonAnim } from './BaseButtonAnim';

export abstract class ButtonAnimOwner {
  private anim: BaseButtonAnim | undefined;

  /** Takes the buttons at every showing anew. */
  get baseBtnAni(): BaseButtonAnim {
    this.anim ??= new BaseButtonAnim();
    return this.anim;
  }

  addBtnEvent(): void {
    this.baseBtnAni.addEvent();
  }

  removeBtnEvent(): void {
    this.anim?.removeEvent();
    this.anim = undefined;
  }
}

/** How buttons answer a finger: they shrink or grow while it is down. */
import { type Control, tween } from '#engine';

const STEP = 80;

/** The size while pressed, and the sizes on the way back. */
const KINDS = {
  BigToSmallType: { pressed: 0.85, back: [1] },
  SmallToBigType: { pressed: 1.15, back: [1] },
  SmallToBigJitterType: { pressed: 0.85, back: [1.2, 0.8, 1.1, 0.9, 1] },
};

type ButtonAnimType = keyof typeof KINDS;

export class BaseButtonAnim {
  /** Nothing moves until a kind is chosen. */
  btnAniType: ButtonAnimType | undefined;
  /** Named anew at every showing. */
  allBtnVec: Control[] = [];
  private attached: AnimatedButton[] = [];

  addEvent(): void {
    const { btnAniType } = this;
    if (btnAniType) this.attached = this.allBtnVec.map(button => new AnimatedButton(button, btnAniType));
  }

  removeEvent(): void {
    for (const one of this.attached) one.detach();
    this.attached = [];
    this.allBtnVec = [];
  }
}

class AnimatedButton {
  constructor(
    private readonly button: Control,
    private readonly kind: ButtonAnimType,
  ) {
    button.on('press', this, this.press);
    button.on('release', this, this.release);
    button.on('leave', this, this.release);
  }

  detach(): void {
    this.button.offAll(this);
  }

  private press(): void {
    this.button.scale = 1;
    tween.to(this.button, { scale: KINDS[this.kind].pressed }, STEP);
  }

  private release(): void {
    this.moveThrough(KINDS[this.kind].back);
  }

  private moveThrough([next, ...rest]: number[]): void {
    const ended = rest.length > 0 ? () => this.moveThrough(rest) : undefined;
    tween.to(this.button, { scale: next }, STEP, { ended });
  }
}

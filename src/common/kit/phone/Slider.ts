/** A knob that the reader slides to the right: answers a call, unlocks a phone. Let go too early, it goes home. */
import { image, label, layout, pointer } from '#engine';

interface SliderScript {
  /** The pictures of the track and of its knob. */
  track: string;
  knob: string;
  /** What stands on the track. */
  hint: string;
  /** The position of the knob at which the slide is complete. */
  end: number;
}

const HOME = 10;
/** A finger that wanders up or down still holds the knob. */
const GRIP = 120;

export class Slider extends layout(
  image('track'),
  label('tip', { x: 143, height: 104, fontSize: 32, color: '#f3f1f1', valign: 'middle' }),
  image('btn_iphone', { x: HOME, y: 5 }),
) {
  /** Where the finger was last. */
  private fingerX: number | undefined;
  private done: (() => void) | undefined;

  constructor(private readonly script: SliderScript) {
    super();
  }

  init(): void {
    this.track.skin = this.script.track;
    this.btn_iphone.skin = this.script.knob;
    this.tip.text = this.script.hint;
  }

  onAdd(): void {
    const knob = this.btn_iphone;
    knob.on('press', this, this.DRAG_START);
    knob.on('move', this, this.DRAG_MOVE);
    knob.on('leave', this, this.DRAG_END);
    knob.on('release', this, this.DRAG_END);
  }

  /** Waits for the reader, once. */
  play(done: () => void): void {
    this.done = done;
    this.btn_iphone.x = HOME;
    this.btn_iphone.mouseEnabled = true;
  }

  private DRAG_START(): void {
    const { width, height } = this.btn_iphone;
    this.btn_iphone.hitArea = { x: -GRIP, y: -GRIP, width: width + 2 * GRIP, height: height + 2 * GRIP };
    this.fingerX = pointer.x;
  }

  /**
   * Completes on the first move after the knob has reached the end. A knob pulled left of its start stays there until
   * released.
   */
  private DRAG_MOVE(): void {
    const knob = this.btn_iphone;
    if (this.fingerX === undefined || knob.x < HOME) return;
    if (knob.x >= this.script.end) {
      this.finish();
      return;
    }
    knob.x += pointer.x - this.fingerX;
    this.fingerX = pointer.x;
  }

  private DRAG_END(): void {
    this.fingerX = undefined;
    if (this.btn_iphone.x >= this.script.end) this.finish();
    else this.btn_iphone.x = HOME;
  }

  private finish(): void {
    const { done } = this;
    this.done = undefined;
    this.btn_iphone.mouseEnabled = false;
    done?.();
  }
}

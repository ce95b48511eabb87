/**
 * Finds the control under the finger, and tells it and those around it. The page and a headless game both report
 * here, so taps take the same road everywhere.
 */
import type { Control, Point, Touch } from './control';

class Pointer {
  /** Where the finger is, or was last, in stage pixels. */
  x = 0;
  y = 0;
  isDown = false;
  /** How often the glass has been pressed: who holds something knows by it whether the finger is still the same. */
  presses = 0;
  private root: Control | undefined;
  private pressed: Control | undefined;
  private isOver = false;
  private isSwipe = false;

  watch(root: Control): void {
    this.root = root;
  }

  /** The press under way is a swipe: it gives no click, except on controls that accept sloppy taps. */
  markSwipe(): void {
    this.isSwipe = true;
  }

  get isSwiping(): boolean {
    return this.isDown && this.isSwipe;
  }

  down(x: number, y: number): void {
    if (!this.root) return;
    this.place(x, y);
    this.isDown = true;
    this.presses += 1;
    this.isSwipe = false;
    this.pressed = find(this.root, { x, y });
    this.isOver = this.pressed !== undefined;
    bubble(this.pressed ?? this.root, 'press');
  }

  move(x: number, y: number): void {
    this.place(x, y);
    const { pressed, root } = this;
    if (!pressed || !root) return;
    pressed.touch('move');
    if (!pressed.listensTo('leave')) return;
    const isOver = pressed.contains(find(root, { x, y }) ?? root);
    if (this.isOver && !isOver && pressed !== root) pressed.touch('leave');
    this.isOver = isOver;
  }

  up(x: number, y: number): void {
    if (!this.root || !this.isDown) return;
    this.place(x, y);
    this.isDown = false;
    const { pressed } = this;
    this.pressed = undefined;
    const under = find(this.root, { x, y });
    bubble(under ?? this.root, 'release');
    if (pressed && pressed === under && (!this.isSwipe || pressed.sloppyTaps)) bubble(pressed, 'click');
  }

  /** The finger left the canvas, or the touch was taken away. */
  cancel(): void {
    if (!this.isDown) return;
    this.isDown = false;
    const { pressed, root } = this;
    this.pressed = undefined;
    if (pressed && pressed !== root && this.isOver) pressed.touch('leave');
    root?.touch('leave');
  }

  private place(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }
}

export const pointer = new Pointer();

function bubble(from: Control, touch: Touch): void {
  // All parents are noted first, because a listener may take its control off the tree.
  const road: Control[] = [];
  for (let at: Control | undefined = from; at; at = at.parent) road.push(at);
  for (const control of road) control.touch(touch);
}

/** The topmost control that takes taps at a point of its parent. */
function find(control: Control, point: Point): Control | undefined {
  if (!control.visible || control.mouseEnabled === false) return undefined;
  const own = control.fromParent(point);
  if (control.clips && !isInside(own, control.width, control.height)) return undefined;
  const { x, y } = control.contentOffset;
  const inContent = x === 0 && y === 0 ? own : { x: own.x - x, y: own.y - y };
  for (let i = control.children.length - 1; i >= 0; i--) {
    const hit = find(control.children[i], inContent);
    if (hit) return hit;
  }
  if (!control.takesTaps) return undefined;
  const area = control.hitArea;
  if (area)
    return isInside({ x: own.x - area.x, y: own.y - area.y }, area.width, area.height) ? control : undefined;
  return isInside(own, control.width, control.height) ? control : undefined;
}

function isInside(point: Point, width: number, height: number): boolean {
  return point.x >= 0 && point.y >= 0 && point.x < width && point.y < height;
}

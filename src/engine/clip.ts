/** A plain rectangle that clips: used as a mask, it hides what lies outside it. */
import { Container, Sprite, Texture } from 'pixi.js';

/** The sprite stands in a container because a bare one would mask by its colours, which takes a detour. */
export class Clip extends Container {
  private readonly face = this.addChild(new Sprite(Texture.WHITE));

  resize(width: number, height: number): void {
    this.face.setSize(width, height);
  }
}

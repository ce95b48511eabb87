/** How this chapter's long pictures are put together: frames as wide as the picture, one below the other. */
import { type Frame, framed } from '#art/kit/panel';
import type { Drawing } from '#art/picture';

export interface Shot extends Partial<Frame> {
  /** What leaves the frame: a sound, a mark. */
  over?: Drawing;
}

export const shot = (y: number, height: number, inside: Drawing, { over, ...frame }: Shot = {}): Drawing =>
  framed({ y, width: 700, height, ...frame }, inside, over);

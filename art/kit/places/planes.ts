/** What every place is made of: three planes of one wide picture, far to near. */
import type { Time } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** All places are drawn this wide and cut to size afterwards. */
export const WIDE = 2707;
export const HIGH = 1624;

export interface Planes {
  back: Drawing;
  /** Where people stand. */
  middle: Drawing;
  /** Near things that people stand behind. */
  front: Drawing;
}

/** The part of the wide picture that will be seen. */
export interface Frame {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Only places with a window, and Chengdu's sky, care whether it `rains`. */
export type Place = (time: Time, frame: Frame, rains: boolean) => Planes;

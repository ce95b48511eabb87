/** What makes one face different from another. */
import type { Skull } from './skull';

export interface Complexion {
  light: string;
  skin: string;
  shade: string;
  deep: string;
  /** The saturated edge where light turns into shadow. */
  edge: string;
  line: string;
  lips: string;
}

export interface Features {
  skull: Skull;
  complexion: Complexion;
  iris: { dark: string; colour: string; light: string };
  lash: string;
  /** `gentle` lifts the inner ends: 0 proud, 1 kind. */
  brow: { colour: string; thick: number; arch: number; gentle: number };
  /**
   * `tall` and `wide` are 1 for a young man, `tilt` lifts the outer corners,
   * `iris` is its size, `lashes` is the weight of the upper line, `wing` the length of its tip.
   */
  eye: { tall: number; wide: number; tilt: number; iris: number; lashes: number; wing: number };
  /** How far the nose stands out, and the height of its tip. */
  nose: { size: number; tip: number };
  /** Height of the mouth, its width and how full the lips are. */
  mouth: { y: number; wide: number; full: number };
  /** Half the width of the neck. */
  neck: number;
}

/**
 * What a `.sk` file holds, as JSON: a paper doll. Its parts are cut from the pictures beside the file
 * (role5.png, role52.png, role53.png for role5.sk) and hang on each other.
 * The doll's origin is the bottom centre of the figure; y grows downwards, so a head has a negative y.
 */
export interface SkeletonFile {
  /** In drawing order. */
  parts: SkeletonPart[];
  /** Played by their place in this list. */
  animations: SkeletonAnimation[];
  /** By name: what is added to every animation while the doll holds this pose. */
  poses?: Record<string, SkeletonChange[]>;
}

export type SkeletonChange = [part: string, property: SkeletonTrack['property'], by: number];

export interface SkeletonPart {
  name: string;
  /** The part this one hangs on; without it, it hangs on the doll itself. */
  parent?: string;
  /** Which of the pictures beside the file it is cut from: 0 by default. */
  picture?: number;
  /** Its cut-out in the picture: x, y, width, height. A part without one only carries others. */
  frame?: [number, number, number, number];
  /** The point of the cut-out, from its top-left corner, that lies at x, y and about which it turns. */
  pivot: [number, number];
  /** From the parent's pivot, or from the doll's origin. */
  x: number;
  y: number;
  /** 1 unless stated; an eyelid waits at 0. */
  alpha?: number;
  /** In degrees; 0 unless stated. */
  rotation?: number;
  /** Comes and goes at once, and is never half seen: arms, of which there would be four. */
  whole?: boolean;
}

export interface SkeletonAnimation {
  ms: number;
  tracks: SkeletonTrack[];
}

export interface SkeletonTrack {
  part: string;
  property: 'x' | 'y' | 'rotation' | 'scaleX' | 'scaleY' | 'alpha';
  /** Moments in ms with the value there; x and y are offsets from the part's place, rotation in degrees. */
  keys: [ms: number, value: number][];
  /** `step` holds each value until the next key; otherwise the value glides softly (cosine) between keys. */
  step?: true;
}

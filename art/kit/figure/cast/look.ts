/** What makes one person of the cast look like nobody else. */
import type { acts } from '#art/kit/figure/acts';
import type { Build } from '#art/kit/figure/body';
import type { Accessory } from '#art/kit/figure/clothes/accessories';
import type { Outfit } from '#art/kit/figure/clothes/clothes';
import type { FaceLook } from '#art/kit/figure/face';
import type { HairColours } from '#art/kit/figure/hair/hair';
import type { hairstyles } from '#art/kit/figure/hair/hairstyles';
import type { UprightPose } from '#art/kit/figure/poses';
import type { Prop } from '#art/kit/figure/props';

export type Pose = UprightPose | keyof typeof acts;

export interface Look {
  face: FaceLook;
  hair: keyof typeof hairstyles;
  colours: HairColours;
  build: Build;
  wears?: Accessory[];
  pose?: Pose;
  /** How somebody carries the head in front of the reader: turned (−1 to 1) and tilted (degrees) to the right. */
  carriage?: { turn: number; tilt?: number };
  /** In both hands, in the pose `hold`. */
  holds?: Prop;
  /** 1 for an adult. */
  height?: number;
  /** The first one is worn unless another is asked for. */
  clothes: Record<string, Outfit>;
}

const young = { skin: '#ffe5d6', tilt: 5, lips: '#e58a86' };
export const woman = { ...young, jaw: 0, eyeHeight: 44, eyeWidth: 64, lashes: 8, browWidth: 7 };
export const man = {
  ...young,
  jaw: 0.9,
  eyeHeight: 34,
  eyeWidth: 69,
  lashes: 7,
  browWidth: 11,
  lips: '#d99084',
};

/** Hair colours that many have. */
export const black = { base: '#2e2832', tip: '#4c4456', shine: '#8d86a8' };
export const brown = { base: '#5b3a2c', tip: '#80543c', shine: '#c99672' };

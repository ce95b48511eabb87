/** What makes one person of the cast look like nobody else. */
import type { Accessory } from './accessories';
import type { acts } from './acts';
import type { Build } from './body';
import type { Outfit } from './clothes';
import type { FaceLook } from './face';
import type { HairColours } from './hair';
import type { hairstyles } from './hairstyles';
import type { UprightPose } from './poses';
import type { Prop } from './props';

export type Pose = UprightPose | keyof typeof acts;

export interface Look {
  face: FaceLook;
  hair: keyof typeof hairstyles;
  colours: HairColours;
  build: Build;
  wears?: Accessory[];
  pose?: Pose;
  /** In both hands, in the pose `hold`. */
  holds?: Prop;
  /** 1 for an adult. */
  height?: number;
  /** The first one is worn unless another is asked for. */
  clothes: Record<string, Outfit>;
}

const young = { skin: '#ffe5d6', tilt: 5, lips: '#e58a86' };
export const woman = { ...young, jaw: 0, eyeHeight: 50, eyeWidth: 62, lashes: 8, browWidth: 7 };
export const man = {
  ...young,
  jaw: 0.9,
  eyeHeight: 35,
  eyeWidth: 62,
  lashes: 7,
  browWidth: 11,
  lips: '#d99084',
};

/** The flat standing stances in space, for whoever is seen from another side. */
import type { Act } from '../body/act';
import type { StanceName } from './flat';

/** The weight on the left leg. */
const stands: Pick<Act, 'hips' | 'lean' | 'sway' | 'feet'> = {
  hips: '0.02,4.06,0.06',
  lean: [8, -8, 2],
  sway: [-6, 0, 6],
  feet: [
    ['0.34,0.3,-0.4', '1,0,-0.3'],
    ['-0.06,0.3,0.22', '1,0,0.2'],
  ],
};
const hangs = {
  right: ['0.2,3.5,-0.9', 'hanging', '-1,-0.4,-0.16'],
  left: ['0.12,3.46,0.9', 'hanging', '-1,-0.4,0.16'],
} as const;

export const standing: Partial<Record<StanceName, Act>> = {
  standing: { ...stands, ...hangs },
  pocket: { ...stands, ...hangs, left: ['0.2,4.16,0.5', 'pocket', '-0.8,0,1', '0.2,-1,-0.1'] },
  hip: { ...stands, ...hangs, left: ['0.24,4.6,0.7', 'waist', '-0.7,0,1', '0.7,-0.5,-0.1', '0,-0.3,-1'] },
  crossed: {
    ...stands,
    lean: [6, -10, -4],
    right: ['0.62,4.98,0.3', 'folded', '0,-1,-0.9', '-0.3,0.2,1', '-1,0,0'],
    left: ['0.72,5.06,-0.3', 'folded', '0,-1,0.9', '-0.5,0.2,-1', '-1,0,0'],
  },
  /** One hand holds the other arm. */
  shy: {
    ...stands,
    lean: [6, 0, 10],
    look: [0, -12, 0],
    right: ['0.3,3.8,-0.8', 'hanging'],
    left: ['0.76,4.5,-0.3', 'clasp', '-0.3,-1,0.8', '-0.2,-0.1,-1', '-1,0,0'],
  },
  thinking: {
    ...stands,
    lean: [8, -4, 6],
    look: [0, -6, 0],
    right: ['0.84,4.9,0.3', 'folded', '-0.1,-1,-0.9', '0,0.1,1', '-1,0,0'],
    left: ['0.74,6.16,0.3', 'chin', '0.2,-1,0.4', '0,1,-0.1', '-1,0,-0.3'],
  },
  waving: { ...stands, ...hangs, right: ['0.6,7,-1.5', 'wave', '0.1,-1,-0.6', '0.1,1,0', '1,0,0'] },
  pointing: { ...stands, ...hangs, left: ['2.5,6,0.5', 'point', '0,-1,0.4'] },
};

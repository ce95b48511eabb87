/** What two bodies do together. `@` begins a place on the other one's body. */

import type { Act } from '../body/act';
import type { PairName } from '../body/hand';
import type { Pose } from '../body/pose';
import type { Expression } from '../head/expression';
import type { Mood } from '../head/moods';
import { desk } from './acts';
import type { Block } from './things';

export interface Half {
  act: Act;
  /** Where this one stands, in heads of the first, and how far turned to the right. */
  at?: string;
  heading?: number;
  /** What they feel as long as the picture says nothing else, and what stays of it in every mood. */
  feels?: Mood;
  mood?: Partial<Expression>;
  cloth?: Pick<Pose, 'wind' | 'seated' | 'lying'>;
  /** What this one sits or leans on. */
  things?: readonly Block[];
}

type ArmName = 'his.left' | 'his.right' | 'hers.left' | 'hers.right';

export interface Couple {
  /** Hands that hold each other, drawn where `order` says `hands`. */
  joined?: readonly [pair: PairName, first: ArmName, second: ArmName];
  from: number;
  above?: number;
  his: Half;
  hers: Half;
  /** From back to front: `his`, `hers`, and parts that lie elsewhere than usual (`his.left`, `hers.rightHand`). */
  order: string;
}

const calm: Partial<Expression> = { open: 0, smile: 0.4, lean: 0, blush: 0.5 };

const all = {
  embrace: {
    from: 84,
    his: {
      mood: calm,
      act: {
        hips: '-0.05,4.06,0',
        lean: [0, 2, 8],
        look: [0, -20, 0],
        right: ['@0,5.3,0.2', 'back', '0,-0.4,-1'],
        left: ['@0.42,5.4,-0.6', 'back', '-0.2,-1,0.9', '1,-0.2,0'],
        feet: [
          ['0.2,0.3,-0.5', '1,0,-0.2'],
          ['-0.5,0.36,0.3', '1,0,0.2'],
        ],
      },
    },
    hers: {
      at: '1.14,0,0',
      heading: 180,
      mood: calm,
      act: {
        hips: '-0.1,4,0',
        lean: [10, 10, 8],
        look: [52, -4, -12],
        right: ['@0.5,4.7,0.6', 'back', '0,-1,-0.9', '1,0.1,0'],
        left: ['@0,5.4,-0.2', 'back', '0,-0.6,1'],
        feet: [
          ['-0.2,0.34,-0.1', '1,-0.1,0'],
          ['-1.2,1.2,0.2', '0.2,-1,0'],
        ],
      },
    },
    order: 'his.right hers.left his hers hers.right his.left',
  },
  fromBehind: {
    from: 24,
    his: {
      mood: calm,
      act: {
        hips: '-0.1,4,0.2',
        lean: [6, 16, 24],
        sway: [-8, 0, 14],
        look: [26, -16, -14],
        right: ['@0.75,4.7,0', 'waist', '-0.5,-1.6,-0.8', '0,0,1'],
        left: ['@0.8,5,0', 'waist', '0,-0.5,2', '0.1,0,-1'],
        feet: [
          ['0,0.3,-0.9', '1,0,-0.5'],
          ['-0.2,0.3,0.7', '1,0,0.4'],
        ],
      },
    },
    hers: {
      at: '1,0,-0.56',
      mood: { open: 0, smile: 0.9 },
      act: {
        hips: '0,4.05,0.1',
        lean: [0, -6, -10],
        sway: [6, -2, -14],
        look: [6, 6, 12],
        right: ['0.9,5,-0.3', 'rest', '0,-1,-0.9', '0,0.2,1', '-1,0,0'],
        left: ['0.9,5.3,0.3', 'rest', '0,-1,0.9', '0,0.3,-1', '-1,0,0'],
        feet: [
          ['-0.2,0.5,-0.5', '0.7,-0.7,0.2', '1,0,0.5'],
          ['0.2,0.3,0.3', '1,0,0.3'],
        ],
      },
    },
    order: 'his his.right his.left hers his.rightHand his.leftFore hers.right hers.left',
  },
  inHisArms: {
    from: 16,
    his: {
      act: {
        hips: '0,3.98,0',
        lean: [4, -8, -12],
        look: [-46, -16, 4],
        right: ['1.1,4.3,-1.5', 'rest', '-0.5,-1,-0.5', '0.7,0.3,0.4'],
        left: ['1.2,4.9,0.8', 'rest', '-0.5,-1,0.6', '0.4,0.2,-1'],
        feet: [
          ['0.5,0.3,-0.7', '1,0,-0.4'],
          ['-0.4,0.4,0.5', '1,0,0.3'],
        ],
      },
    },
    hers: {
      at: '1.05,0,0.2',
      heading: 90,
      feels: 'shy',
      act: {
        hips: '0,4.9,0',
        lean: [-58, -44, -30],
        look: [0, 4, 0],
        right: ['@0,6.2,0.5', 'rest', '0,-0.6,-1'],
        left: ['@0.62,5.7,0', 'rest', '0.4,-1,0.5', '0.4,0.7,-0.2'],
        feet: [
          ['2.6,4,-0.1', '0.9,-0.6,0', '0.4,1,0'],
          ['2.9,4.3,0.1', '1,-0.3,0', '0.4,1,0'],
        ],
      },
    },
    order: 'hers.right his hers hers.left',
  },
  onHisBack: {
    from: 68,
    his: {
      act: {
        hips: '-0.1,3.9,0',
        lean: [16, 26, 30],
        look: [0, 6, 0],
        right: ['0.1,3.7,-0.9', 'fist', '-1,-0.2,-0.5', '-0.2,0.3,1'],
        left: ['0,3.8,0.9', 'fist', '-1,-0.2,0.5', '0.4,0.6,0'],
        feet: [
          ['-1.3,0.62,-0.2', '0.8,-0.7,0'],
          ['0.9,0.34,0.2', '1,0.1,0'],
        ],
      },
    },
    hers: {
      at: '-0.75,0,0',
      feels: 'smile',
      act: {
        hips: '-0.1,5.0,0',
        lean: [10, 22, 30],
        look: [0, 6, 8],
        right: ['@1.05,5.5,0.1', 'rest', '0.3,-1,-0.7', '0.3,-0.6,0.8'],
        left: ['@1.1,5.4,0.1', 'rest', '0.5,-1,0.4', '0.3,-0.5,-0.9'],
        feet: [
          ['1.2,2.8,-0.9', '1,-0.4,0', '1,0.3,-0.4'],
          ['1.1,2.7,0.9', '1,-0.5,0', '1,0.3,0.4'],
        ],
      },
    },
    order: 'hers.right hers.rightLeg his.right hers his hers.leftLeg his.left hers.left hers.head',
  },
  handInHand: {
    joined: ['walking', 'his.right', 'hers.left'],
    from: 168,
    his: {
      act: {
        hips: '0,4.02,0',
        lean: [2, 2, 2],
        sway: [5, 0, -6],
        look: [78, -8, 6],
        right: ['0.1,3.7,-1.6', 'relaxed', '-1,0,0', '0,-1,-0.3'],
        left: ['0.6,4,1.1', 'relaxed', '-1,0,0.6'],
        feet: [
          ['1.2,0.4,-0.3', '1,0.2,0'],
          ['-1.3,0.7,0.3', '0.7,-0.8,0'],
        ],
      },
    },
    hers: {
      at: '0.1,0,-2.9',
      act: {
        hips: '0,4.02,0',
        lean: [2, -2, -4],
        sway: [8, 0, 6],
        look: [-78, 10, -6],
        right: ['0.5,4.5,-1.4', 'relaxed', '-1,0,-0.6'],
        left: ['@0.1,3.6,-1.7', 'clasp', '-1,0,0', '0,-1,0.4'],
        feet: [
          ['-1.4,1,-0.1', '0.4,-1,0'],
          ['0.9,0.36,0.1', '1,0.1,0'],
        ],
      },
    },
    order: 'his hers hands his.rightFore hers.leftFore',
  },
  pulling: {
    joined: ['shake', 'hers.left', 'his.left'],
    from: 80,
    his: {
      feels: 'surprised',
      cloth: { wind: 0.7 },
      act: {
        hips: '0,3.85,0',
        lean: [14, 20, 26],
        turn: [0, 14],
        look: [0, 2, 0],
        right: ['-1.1,4.6,-1.3', 'open', '-1,0,-0.6'],
        left: ['2.3,5.3,0.3', 'relaxed', '0,-1,0.6'],
        feet: [
          ['0.9,0.36,-0.2', '1,0.2,0'],
          ['-1.8,0.9,0.2', '0.5,-1,0'],
        ],
      },
    },
    hers: {
      at: '4.2,0,0',
      feels: 'smile',
      cloth: { wind: 0.7 },
      act: {
        hips: '0,3.9,0',
        lean: [16, 16, 14],
        turn: [6, 34],
        look: [-110, 2, 0],
        right: ['1.3,5,-0.7', 'fist', '-0.4,-1,-0.5'],
        left: ['@2.4,5.3,0.3', 'clasp', '0,-0.6,1'],
        feet: [
          ['1.5,1.5,-0.2', '1,0.1,0'],
          ['-1.7,0.7,0.2', '0.5,-1,0'],
        ],
      },
    },
    order: 'his hers hands his.leftFore hers.leftFore',
  },
  bendingDown: {
    from: 84,
    his: {
      feels: 'smile',
      act: {
        hips: '-0.5,4,0',
        lean: [24, 44, 46],
        look: [0, -4, 0],
        right: ['-0.6,4.5,-0.3', 'relaxed', '-1,0.4,-0.6', '-0.3,0,1'],
        left: ['0.36,2.8,0.5', 'rest', '-0.8,0.4,0.5', '0.3,-1,0'],
        feet: [
          ['-0.2,0.3,-0.3', '1,0,-0.2'],
          ['0.2,0.3,0.3', '1,0,0.1'],
        ],
      },
    },
    hers: {
      at: '2.7,0,0',
      heading: 180,
      feels: 'shy',
      act: {
        hips: '0.1,4.08,0',
        lean: [-4, -6, -6],
        look: [0, 10, 0],
        right: ['0.4,5,0.1', 'fist', '-0.3,-1,-0.7', '0.2,1,0.3'],
        left: ['0.5,4.9,-0.1', 'fist', '-0.3,-1,0.7', '0.2,1,-0.3'],
        feet: [
          ['0,0.3,-0.2', '1,0,0.1'],
          ['-0.2,0.4,0.2', '1,-0.2,0'],
        ],
      },
    },
    order: 'hers his',
  },
  foreheads: {
    from: 88,
    his: {
      mood: calm,
      act: {
        hips: '-0.4,3.98,0',
        lean: [6, 20, 32],
        look: [0, -20, 0],
        right: ['@0.1,4.6,0.3', 'waist', '0,-0.8,-1', '0.8,0,0.3'],
        left: ['@0.44,4.5,-0.6', 'waist', '-0.3,-1,0.7', '1,0,0'],
        feet: [
          ['0.3,0.3,-0.4', '1,0,-0.2'],
          ['-0.7,0.36,0.3', '1,0,0.2'],
        ],
      },
    },
    hers: {
      at: '1.94,0,0',
      heading: 180,
      mood: calm,
      act: {
        hips: '0.1,4.24,0',
        lean: [4, 2, 6],
        look: [0, 10, 0],
        right: ['@0.9,5.7,0.4', 'rest', '0,-1,-0.6', '0.5,0.8,0'],
        left: ['@0.9,5.5,-0.3', 'rest', '0,-1,0.6', '0.3,1,0'],
        feet: [
          ['0,0.56,-0.1', '0.8,-0.6,0'],
          ['-0.9,1.2,0.2', '0.2,-1,0'],
        ],
      },
    },
    order: 'his.right hers.left his hers his.left hers.right',
  },
  quarrel: {
    from: 84,
    his: {
      feels: 'angry',
      act: {
        hips: '-0.1,4,0',
        lean: [6, 14, 20],
        look: [0, -8, 0],
        right: ['1.6,4.8,-1.4', 'offer', '-0.2,-1,-0.6', '1,0.2,-0.4', '0,1,0'],
        left: ['-0.9,4.4,1.3', 'open', '-1,0.2,0.5', '-0.4,-0.7,0.3'],
        feet: [
          ['0.9,0.3,-0.3', '1,0,-0.2'],
          ['-0.9,0.4,0.3', '1,-0.2,0.2'],
        ],
      },
    },
    hers: {
      at: '4.1,0,0',
      heading: 180,
      feels: 'angry',
      act: {
        hips: '-0.1,4,0',
        lean: [12, 18, 14],
        look: [0, 14, 0],
        right: ['1.9,6.1,-0.3', 'point', '0,-1,-0.6', '1,0.1,0'],
        left: ['-0.8,4,0.8', 'fist', '-1,0.2,0.5', '-0.2,-1,0'],
        feet: [
          ['-0.9,0.5,-0.3', '1,-0.4,-0.2'],
          ['0.8,0.3,0.3', '1,0,0.2'],
        ],
      },
    },
    order: 'his hers',
  },
  wrist: {
    joined: ['wrist', 'his.left', 'hers.left'],
    from: 78,
    his: {
      act: {
        hips: '0.1,3.95,0',
        lean: [10, 16, 18],
        turn: [0, 16],
        look: [0, 0, 0],
        right: ['-0.5,3.8,-1', 'relaxed', '-1,0,-0.3'],
        left: ['2.2,4.9,0.5', 'clasp', '0,-1,0.5'],
        feet: [
          ['-1.3,0.6,-0.2', '0.8,-0.7,0'],
          ['0.9,0.34,0.2', '1,0.1,0'],
        ],
      },
    },
    hers: {
      at: '3.9,0,0.1',
      feels: 'surprised',
      act: {
        hips: '0,4,0',
        lean: [4, 2, -2],
        turn: [4, 30],
        look: [-120, 6, 0],
        right: ['0.7,4.5,-0.9', 'relaxed', '-0.6,-0.6,-1'],
        left: ['@2.7,4.9,0.5', 'relaxed', '0,-0.6,1'],
        feet: [
          ['0.9,0.36,-0.2', '1,0.1,0'],
          ['-0.8,0.62,0.2', '0.7,-0.8,0'],
        ],
      },
    },
    order: 'his hers hands hers.leftFore his.leftFore',
  },
  onHisShoulder: {
    from: 26,
    above: 10,
    his: {
      cloth: { seated: true },
      things: [
        [[-0.9, 0.9], [1.5, 1.9], [-3.2, 1.6], 'pad'],
        [[-1.2, -0.8], [1.5, 4.6], [-3.2, 1.6], 'pad'],
        [[-0.7, 0.5], [0.2, 1.5], [-3, 1.4], 'black'],
      ],
      act: {
        hips: '0,2.3,0',
        lean: [-16, -8, 0],
        sway: [0, 0, -4],
        look: [24, -18, 10],
        right: ['1.5,2.8,-0.5', 'rest', '-0.5,0,-1', '1,-0.2,0.3'],
        left: ['1,2.9,1.1', 'relaxed', '-0.5,0,1', '1,-0.3,-0.4'],
        feet: [
          ['1.7,0.3,-0.4', '1,0,-0.2'],
          ['2.4,0.3,0.8', '1,0,0.3', '1,0.2,0.5'],
        ],
      },
    },
    hers: {
      at: '0.1,0,-1.62',
      mood: { open: 0, smile: 0.3, gape: 0 },
      cloth: { seated: true },
      act: {
        hips: '0,2.5,-0.1',
        lean: [-14, -4, 6],
        sway: [8, 16, 24],
        look: [-4, -12, 26],
        right: ['1.3,2.9,0', 'relaxed', '-0.4,0,-1', '0.7,-0.3,0.7'],
        left: ['1.1,2.8,0.5', 'relaxed', '-0.4,0,1', '0.7,-0.3,-0.7'],
        feet: [
          ['1.9,0.3,-0.5', '1,0,0.3', '1,0,0.3'],
          ['1,0.5,-0.1', '0.8,-0.6,0.1', '1,0,0.2'],
        ],
      },
    },
    order: 'his hers',
  },
  shoe: {
    from: 80,
    his: {
      act: {
        hips: '-0.7,1.9,0',
        lean: [20, 34, 40],
        look: [0, -18, 0],
        right: ['1.7,0.9,-0.3', 'pinch', '0,0.3,-1', '0.9,-0.4,0.2'],
        left: ['1.6,0.9,0.1', 'pinch', '-0.2,0.3,1', '0.9,-0.4,-0.2'],
        feet: [
          ['0.6,0.3,-0.5', '1,0,-0.1', '1,1,-0.3'],
          ['-2.1,0.5,0.3', '0.2,-1,0', '1,-0.3,0.1'],
        ],
      },
    },
    hers: {
      at: '2.9,0,0',
      heading: 180,
      feels: 'shy',
      act: {
        hips: '-0.1,4.05,0',
        lean: [2, 6, 12],
        look: [0, -24, 0],
        right: ['0.5,5.1,0', 'relaxed', '-0.4,-1,-0.6', '0.1,1,0.3'],
        left: ['0.4,4.2,0.9', 'relaxed', '-0.6,-0.2,1', '0.5,-1,0'],
        feet: [
          ['0.8,0.34,-0.1', '1,0.1,0'],
          ['-0.3,0.3,0.2', '1,0,0.1'],
        ],
      },
    },
    order: 'hers his',
  },
  waking: {
    from: 66,
    his: {
      at: '-1.7,0,-0.9',
      heading: -14,
      feels: 'smile',
      act: {
        hips: '-0.2,4,0',
        lean: [14, 34, 40],
        look: [0, -16, 0],
        right: ['0.6,3.6,-0.7', 'relaxed', '-1,0,-0.5'],
        left: ['@1,4.5,0', 'rest', '-0.2,-0.6,1', '0.7,-0.5,0.2'],
        feet: [
          ['-0.6,0.3,-0.3', '1,0,-0.2'],
          ['0.4,0.3,0.3', '1,0,0.1'],
        ],
      },
    },
    hers: {
      mood: { open: 0, smile: 0.2 },
      things: desk,
      cloth: { seated: true },
      act: {
        hips: '0,2.36,0',
        lean: [24, 52, 66],
        limp: true,
        look: [-64, 10, 0],
        right: ['2.9,3.12,0.5', 'relaxed', '0.3,0,-1', '0.2,0,1'],
        left: ['3,3.1,-0.2', 'relaxed', '0.5,0,1', '0.4,0,-1'],
        feet: [
          ['1.2,0.3,-0.4', '1,0,-0.1'],
          ['0.6,0.46,0.34', '1,-0.5,0'],
        ],
      },
    },
    order: 'his hers hands hers.leftFore his.leftFore',
  },
  /** His hand on her head. */
  pat: {
    from: 80,
    his: {
      feels: 'smile',
      act: {
        hips: '0,4.02,0',
        lean: [0, 6, 10],
        look: [0, -14, 0],
        right: ['1.75,7.16,-0.2', 'pat', '0,-0.8,-1', '1,-0.1,0.1', '0,-1,0'],
        left: ['-0.2,3.8,1', 'relaxed', '-1,0,0.5'],
        feet: [
          ['0.3,0.3,-0.3', '1,0,-0.2'],
          ['-0.3,0.3,0.3', '1,0,0.2'],
        ],
      },
    },
    hers: {
      at: '2.5,0,0',
      heading: 180,
      feels: 'shy',
      act: {
        hips: '0.1,4.04,0',
        lean: [-2, 4, 4],
        look: [0, -8, 0],
        right: ['0.6,4.1,-0.2', 'clasp', '-0.5,0,-1', '0.4,-1,0.4'],
        left: ['0.6,4.1,0.2', 'relaxed', '-0.5,0,1', '0.4,-1,-0.4'],
        feet: [
          ['0,0.3,-0.2', '1,0,0.3'],
          ['0.2,0.3,0.2', '1,0,-0.3'],
        ],
      },
    },
    order: 'his.right his hers his.rightHand',
  },
  /** His hand on her cheek. */
  cheek: {
    from: 84,
    his: {
      act: {
        hips: '-0.1,4,0',
        lean: [2, 10, 18],
        look: [0, -14, 0],
        right: ['0.1,3.5,-0.8', 'hanging', '-0.3,-1,0'],
        left: ['1.52,5.5,0.45', 'cheek', '0,-1,0.7', '0.75,0.62,-0.1', '0.1,0,-1'],
        feet: [
          ['0.4,0.3,-0.3', '1,0,-0.1'],
          ['-0.5,0.36,0.3', '1,0,0.1'],
        ],
      },
    },
    hers: {
      at: '2.3,0,0',
      heading: 180,
      feels: 'shy',
      act: {
        hips: '0.1,4.06,0',
        lean: [0, 2, 6],
        look: [0, 10, 0],
        right: ['0.5,4.2,-0.2', 'relaxed', '-0.5,0,-1', '0.4,-1,0.3'],
        left: ['0.5,4.2,0.3', 'clasp', '-0.5,0,1', '0.4,-1,-0.4'],
        feet: [
          ['-0.1,0.3,-0.2', '1,0,0.1'],
          ['0.2,0.34,0.2', '1,0,-0.1'],
        ],
      },
    },
    order: 'his hers his.left',
  },
  /** Her head in his lap. */
  inHisLap: {
    from: 72,
    above: 12,
    his: {
      act: {
        hips: '0,0.56,0',
        lean: [-6, 10, 20],
        look: [0, -26, 0],
        right: ['-0.9,0.5,-0.9', 'flat', '-1,0.4,-0.4', '-0.5,-0.3,-0.4'],
        left: ['0.86,1.62,0.3', 'pat', '-0.4,-0.4,1', '0.9,-0.2,-0.2', '0,-1,0'],
        feet: [
          ['3.5,0.3,-0.6', '0.4,1,0', '0,1,0'],
          ['3.2,0.3,-0.2', '0.4,1,0', '0.1,1,0'],
        ],
      },
    },
    hers: {
      at: '3.6,0,0.9',
      heading: 0,
      mood: { open: 0, smile: 0.5 },
      cloth: { lying: true },
      act: {
        hips: '0.6,0.56,0',
        lean: [-88, -80, -70],
        limp: true,
        look: [20, 4, 0],
        right: ['-0.9,1.1,0.1', 'rest', '0,0.2,-1', '0.6,0,1'],
        left: ['-0.6,1.1,-0.1', 'rest', '0,0.2,1', '0.6,0,-1'],
        feet: [
          ['2.6,0.34,-0.2', '0.9,0.3,0', '0,1,0'],
          ['4.1,0.34,0.3', '0.5,1,0.1', '0,1,0.2'],
        ],
      },
    },
    order: 'his hers his.left',
  },
  /** She whispers into his ear. */
  whisper: {
    from: 30,
    his: {
      feels: 'surprised',
      act: {
        hips: '0,4.02,0.1',
        lean: [4, 4, 4],
        sway: [4, -6, -16],
        look: [-12, -4, -10],
        right: ['0.2,3.8,-1.3', 'relaxed', '-0.7,0,-0.8'],
        left: ['0.24,4.16,0.5', 'pocket', '-0.8,0,1', '0.2,-1,-0.1'],
        feet: [
          ['0.1,0.3,-0.5', '1,0,-0.4'],
          ['0,0.3,0.4', '1,0,0.3'],
        ],
      },
    },
    hers: {
      at: '0.1,0,-2',
      heading: -62,
      feels: 'smile',
      act: {
        hips: '0,4.3,0',
        lean: [10, 14, 16],
        look: [0, 8, 0],
        right: ['@0.5,5.7,-0.8', 'rest', '0.2,-1,-0.6'],
        left: ['1.1,6.5,0.3', 'cover', '0.1,-1,0.7', '0.2,1,-0.1'],
        feet: [
          ['0.2,0.6,-0.1', '0.7,-0.8,0'],
          ['-0.9,1.1,0.2', '0.3,-1,0'],
        ],
      },
    },
    order: 'his hers',
  },
  /** He reaches out, she doesn't see it. */
  tooLate: {
    from: 80,
    his: {
      feels: 'hurt',
      act: {
        hips: '0,3.95,0',
        lean: [8, 12, 12],
        turn: [0, 14],
        look: [0, 0, 0],
        right: ['-0.5,3.9,-1', 'fist', '-1,0,-0.4'],
        left: ['2.2,5.7,0.5', 'reach', '0,-1,0.5', '1,0.1,0'],
        feet: [
          ['-0.9,0.5,-0.2', '0.8,-0.6,0'],
          ['0.8,0.3,0.2', '1,0,0.1'],
        ],
      },
    },
    hers: {
      at: '5,0,0',
      feels: 'hurt',
      cloth: { wind: 0.4 },
      act: {
        hips: '0,4,0',
        lean: [4, 8, 18],
        look: [0, -22, 0],
        right: ['0.8,5,0.1', 'clasp', '-0.3,-1,-0.8', '0.1,0.5,1'],
        left: ['0.7,4.8,-0.1', 'relaxed', '-0.3,-1,0.8', '0.1,0.5,-1'],
        feet: [
          ['0.8,0.34,-0.2', '1,0.1,0'],
          ['-1,0.66,0.2', '0.7,-0.8,0'],
        ],
      },
    },
    order: 'his hers',
  },
  /** On the ground with their backs to us. */
  underTheStars: {
    from: 174,
    his: {
      act: {
        hips: '0,0.56,0',
        lean: [-4, 6, 8],
        sway: [0, -3, -6],
        look: [20, 8, -8],
        right: ['@-0.55,2.5,0', 'shoulder', '-0.6,-0.6,-0.2', '0.1,-0.2,-1'],
        left: ['-0.5,0.5,1.3', 'flat', '-1,0.3,0.6', '-0.3,-0.3,0.8'],
        feet: [
          ['2,0.3,-0.4', '1,0,-0.2', '0.4,1,-0.3'],
          ['2.8,0.34,0.8', '0.6,1,0.2', '0.2,1,0.5'],
        ],
      },
    },
    hers: {
      at: '0,0,-1.56',
      act: {
        hips: '0,0.56,0',
        lean: [-2, 12, 16],
        sway: [4, 8, 12],
        look: [0, 4, 22],
        right: ['1.8,1.6,0', 'clasp', '0,0,-1', '0.2,-0.1,1'],
        left: ['1.8,1.4,0', 'rest', '0,0,1', '0.2,-0.1,-1'],
        feet: [
          ['1.6,0.32,-0.3', '1,0,-0.1', '0.4,1,-0.1'],
          ['1.7,0.3,0.2', '1,0,0.1', '0.4,1,0.1'],
        ],
      },
    },
    order: 'hers his his.right',
  },
  /** She has both hands on his back, his heels are dug in, and he is still explaining something. */
  pushing: {
    from: 84,
    his: {
      act: {
        hips: '0.2,3.96,0',
        lean: [-10, -14, -12],
        look: [0, -4, 0],
        right: ['0.5,3.7,-0.8', 'hanging', '-1,-0.2,-0.2'],
        left: ['1.5,5.4,0.6', 'offer', '-0.2,-1,0.5', '0.9,0.4,0', '0,1,0'],
        feet: [
          ['0.9,0.34,-0.3', '1,0.3,-0.1'],
          ['1.3,0.4,0.3', '1,0.4,0.1'],
        ],
      },
    },
    hers: {
      at: '-2.8,0,0',
      act: {
        hips: '-0.3,3.5,0',
        lean: [30, 38, 40],
        look: [0, -20, 0],
        right: ['@-0.66,5,-0.3', 'back', '-0.2,-1,-0.5', '0.5,0.9,0'],
        left: ['@-0.7,4.75,0.3', 'back', '-0.2,-1,0.5', '0.5,0.9,0'],
        feet: [
          ['0.5,0.36,-0.2', '1,0,-0.1'],
          ['-1.7,0.66,0.2', '0.5,-0.8,0'],
        ],
      },
    },
    order: 'his hers',
  },
} satisfies Record<string, Couple>;

export type CoupleName = keyof typeof all;
export const couples: Readonly<Record<CoupleName, Couple>> = all;

type Change = Partial<Omit<Half, 'act'>> & { act?: Partial<Act> };
interface Changes extends Partial<Omit<Couple, 'his' | 'hers'>> {
  his?: Change;
  hers?: Change;
}

/** The same two, and what they do differently. */
export const varied = (name: CoupleName, { his, hers, ...more }: Changes): Couple => {
  const half = (one: Half, change: Change = {}): Half => ({
    ...one,
    ...change,
    act: { ...one.act, ...change.act },
  });
  const couple = couples[name];
  return { ...couple, ...more, his: half(couple.his, his), hers: half(couple.hers, hers) };
};

/** Two profiles from so near that there is nothing else to look at. */

import { stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import type { Point } from './draw/points';
import type { Expression } from './head/expression';
import type { Light, LightName } from './light';
import { closeUp, type Occasion, type PersonName } from './person';

interface Face {
  at: Point;
  pitch: number;
  tilt?: number;
}

export interface Faces {
  who: PersonName;
  wearing?: Occasion;
  mood: Partial<Expression>;
  /** Lira on the left, and whoever looks at her. */
  hers: Face;
  his: Face;
  light: Light | LightName;
  bottom?: number;
}

export const faceToFace = ({ who, wearing, mood, hers, his, light, bottom }: Faces): Drawing =>
  stack(
    closeUp('lira', {
      mood,
      look: { yaw: -80, pitch: hers.pitch, tilt: hers.tilt },
      eyes: 'ahead',
      at: hers.at,
      head: 430,
      light,
      bottom,
    }),
    closeUp(who, {
      wearing,
      mood,
      look: { yaw: 80, pitch: his.pitch, tilt: his.tilt },
      eyes: 'ahead',
      at: his.at,
      head: 450,
      light,
      bottom,
    }),
  );

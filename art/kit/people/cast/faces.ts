/**
 * How people in the dialogue box look when the words give them a mood: changes to their face at rest. Eyes and brows
 * say it, the head follows a little, and the mouth comes last.
 */
import type { Mood } from '#game/common/kit/story';
import type { Expression } from '../head/expression';
import type { PersonName } from '../person';

/** Written for a head that is turned to the picture's left, so a gaze below 0 avoids the reader. */
export interface Face extends Partial<Expression> {
  /** How far the head sinks between the shoulders. */
  sunk?: number;
  /** How much closer they come, as a part of their size; below 0 they draw back. */
  near?: number;
}

const anybody: Record<Mood, Face> = {
  pleased: { open: 0.8, squint: 0.6, brow: 0.35, smile: 1, lean: 0.6, blush: 0.45, tilt: -4 },
  soft: { open: 0.72, squint: 0.4, brow: 0.3, frown: -0.8, smile: 0.8, blush: 0.5, tilt: 4, near: 0.025 },
  caught: { open: 0.72, gaze: [-1.3, 0.5], brow: 0.4, frown: -0.6, wide: 0.8, blush: 0.75, tilt: 5, sunk: 6 },
  worried: { brow: 0.3, frown: -1.5, smile: -0.6, wide: 0.85, blush: 0.15, tilt: 3, near: 0.015 },
  startled: { open: 1.16, brow: 1, frown: -0.25, smile: 0.3, gape: 0.1, wide: 0.7, sunk: -7, near: -0.025 },
  stern: { open: 0.78, squint: 0.4, brow: -0.35, frown: 1, smile: -0.6, blush: 0.1, tilt: 1, sunk: 4 },
};

const own: Partial<Record<PersonName, Partial<Record<Mood, Face>>>> = {
  // Proud of himself: one brow up, and the smile stays in its corner.
  varen: {
    pleased: { open: 0.7, squint: 0.5, brow: 0.2, frown: 0.15, wry: 1, lean: 1.2, tilt: -5, sunk: -5 },
  },
  // Dry: only the eyes are amused. Whoever catches him gets nothing but a straight back.
  halden: {
    pleased: { open: 0.7, squint: 0.7, brow: 0.1, wry: 0.8, smile: 0.7, lean: 1.3, blush: 0.2, tilt: -3 },
    caught: { open: 0.85, gaze: [-1.4, 0], brow: 0.5, frown: -0.4, smile: -0.3, tilt: -1, sunk: -5 },
  },
  // Almost a smile.
  teoric: {
    pleased: { brow: 0.1, smile: 0.85, lean: 1, blush: 0.4, tilt: -3 },
    stern: { open: 0.82, squint: 0.3, frown: 0.8, smile: -0.3, tilt: 0 },
  },
  // As sweet as syrup, or as cold as the spoon.
  mirela: {
    pleased: { open: 0.72, squint: 0.75, brow: 0.6, frown: -0.5, lean: 0, wide: 1.05, blush: 0.7, tilt: -7 },
    stern: { open: 0.6, squint: 0.2, brow: 0.1, frown: 0.5, smile: -0.35, blush: 0, tilt: -2, sunk: -6 },
  },
  // Her picture is small, and she hides nothing.
  lira: {
    pleased: { open: 0.85, brow: 0.6, frown: -0.3, lean: 0, gape: 0.35, teeth: 1, blush: 0.7, tilt: -6 },
    soft: { frown: -1, smile: 1, blush: 0.7, tilt: 6 },
    caught: { brow: 0.5, frown: -0.8, smile: 0.5, lean: 0.4, tilt: 6 },
    startled: { open: 1.28, brow: 1.2, gape: 0.36, wide: 0.55, blush: 0.3 },
    stern: { frown: 1.2, smile: -0.9, blush: 0.6, tilt: 3 },
  },
};

/** Whatever the face does at rest. */
const calm: Face = { frown: 0, smile: 0, lean: 0 };

export const faceOf = (name: PersonName, mood: Mood, yaw = 0): Face => {
  const face: Face = { ...calm, ...anybody[mood], ...own[name]?.[mood] };
  if (yaw >= 0) return face;
  const { gaze = [0, 0], wry = 0, tilt = 0 } = face;
  return { ...face, gaze: [-gaze[0], gaze[1]], wry: -wry, tilt: -tilt };
};

/** A head on its clothes, down to the hips. */
import type { Drawing } from '#art/picture';
import { type Character, drawHead, drawLids } from './character';
import type { Expression } from './expression';
import type { Knot } from './geometry';
import { neckAxis, type Pose } from './space';

export interface Person extends Character {
  /** Where the neck meets the body. */
  pit: Knot;
}

/** Somebody in one of their clothes, and how they are in them. */
export interface Portrait {
  pose: Pose;
  mood: Expression;
  /** The body stands in three-quarter view; it faces the picture's left unless it is mirrored. */
  mirrored?: boolean;
  /** The collar behind the neck. */
  collar: () => Drawing;
  /** Clothes, arms and hands. */
  bust: () => Drawing;
  /** An arm before the face. */
  raised?: () => Drawing;
  /** On the head, over the hair. */
  worn?: Character['clip'];
  /** Without the glasses. */
  bare?: boolean;
}

/** From back to front; the eyelids, for a blink, lie between face and hair. */
export interface PortraitLayers {
  behind: Drawing;
  collar: Drawing;
  body: Drawing;
  face: Drawing;
  eyelids: () => Drawing;
  hair: Drawing;
  raised: Drawing;
}

const middle = neckAxis.x * 2;
/** Between the shoulders of a body that faces left: this place comes to x 0. */
const chest = 100;

export const drawPortrait = (who: Person, portrait: Portrait): PortraitLayers => {
  const { pose, mood, mirrored, collar, bust, raised, worn, bare } = portrait;
  const head = { ...who, ...(worn && { clip: worn }), ...(bare && { worn: undefined }) };
  const [x, y] = who.pit;
  const { behind, neck, shadow, face, hair } = drawHead(head, pose, mood, [mirrored ? middle - x : x, y]);
  const placed = (drawing: Drawing): Drawing =>
    drawing && `<g transform="translate(${mirrored ? chest - middle : -chest} 0)">${drawing}</g>`;
  const turned = (drawing: Drawing): Drawing =>
    mirrored ? `<g transform="translate(${middle} 0) scale(-1 1)">${drawing}</g>` : drawing;
  return {
    behind: placed(behind),
    collar: placed(turned(collar())),
    body: placed(neck + turned(bust()) + shadow),
    face: placed(face),
    eyelids: () => placed(drawLids(head, pose, mood)),
    hair: placed(hair),
    raised: raised ? placed(turned(raised())) : '',
  };
};

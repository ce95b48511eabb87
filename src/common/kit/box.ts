/** How a chapter describes what is special about its dialogue box, and how people can enter. */
import { type Control, timer, tween } from '#engine';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';

/** What the box needs of the scene around it. */
export interface BoxScene {
  /** Takes the reader's taps; the box switches it on with every speaker. */
  box_finger: Control;
  /** The place behind the people. */
  mainbg: Control;
  /** A choice, a card or a beat keeps the taps. */
  isHeld: boolean;
  /** The people are in the picture, and nobody stands before it. */
  isDrawn: boolean;
  /** So is Lira, who therefore has no small picture beside her words. */
  isLiraDrawn: boolean;
  /** The picture of the table at which the people sit; an empty text while they stand. */
  tableHere: string;
}

export interface BoxScript {
  /** Lira's words are black here, as before a choice, and not dark grey. */
  blackSteps?: readonly number[];
  /** From step and line, counted from 0, to the sound that comes with it, once. */
  cues?: Record<number, Record<number, string>>;
  veils?: readonly Veil[];
  /** What happens before the first line of a step. */
  entrances?: Record<number, Entrance>;
}

/** The picture of the place, in one piece, shines through the people from one step to another. */
export interface Veil {
  from: number;
  to: number;
  skin: string;
  alpha: number;
}

/** Plays with the people while there are no words; the row shows when it is `done`. */
export type Entrance = (box: BaseRoleItem, done: () => void) => void;

interface Trembling {
  sound: string;
  /** From which strength of blur to which, one a tick; sharp without it. */
  blur?: [from: number, to: number];
  /** The person is gone when the blur ends. */
  vanishes?: true;
  /**
   * The living picture that appears or vanishes. Without it, it is the person in the picture, or the next speaker.
   */
  who?: string;
}

const TICKS = 10;

/** Somebody appears or vanishes like a figure of light. */
export const tremble =
  ({ sound, blur: [from, to] = [0, 0], vanishes, who }: Trembling): Entrance =>
  (box, done) => {
    const { rolebg1 } = box;
    let tick = 0;
    const shake = (): void => {
      rolebg1.x += tick % 2 === 0 ? 2 : -2;
      tick += 1;
      const isOver = tick > Math.abs(to - from);
      rolebg1.blur = isOver ? to : from + tick * Math.sign(to - from);
      if (isOver && vanishes) rolebg1.alpha = 0;
      if (tick === TICKS) timer.clear(box, shake);
    };
    if (who) box.showFigure(who);
    else if (!vanishes) box.showPeople();
    rolebg1.blur = from;
    BaseSoundPlay.instance.playSound(sound);
    timer.loop(10, box, shake);
    timer.once(700, box, done);
  };

/** The picture of the place, in one piece, covers the people and fades like a lamp that goes out. */
export const flicker =
  (place: string): Entrance =>
  (box, done) => {
    const { alphaImage } = box;
    box.showPeople();
    box.shineThrough(place, 1);
    const fade = ([alpha, ...later]: number[]): void => {
      if (alpha === undefined) done();
      else tween.to(alphaImage, { alpha }, 500, { ended: () => fade(later) });
    };
    fade([0.7, 0.2, 0.5, 0]);
  };

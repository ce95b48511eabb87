/**
 * How a full-screen dialogue scene describes itself: where it is entered and left, what holds during stretches
 * of it, and what happens at single steps. The words stand in the step table.
 */
import type { Control, LoadRecord } from '#engine';
import type { SoundInfo } from '#game/common/soundinfo/SoundInfo';
import type { StepTable } from '../chapter/StepTable';
import type { Beat, Then } from './beats';
import type { BoxScript } from './box';
import type { Path } from './parts';
import type { tables } from './tables';

export type Step = number;

export interface Scene<View> {
  steps: typeof StepTable;
  /** What is special about its dialogue box. */
  box?: BoxScript;
  sounds: typeof SoundInfo;
  /** The chapter's cues for the typing of a caption and for a click. */
  cues: { caption: number; click: number };
  /** The pictures of the background, side by side. */
  back: readonly string[];
  /** Under a caption the camera moves at its usual speed, instead of for exactly as long as the caption shows. */
  pansSteadily?: true;
  visits: readonly Visit[];
  /** What holds while the position lies in a stretch of the step table; later lines win. */
  during?: readonly Stretch<View>[];
  /** From step to step: a tap that comes to the first goes on at the second instead. */
  jumps?: Record<Step, Step>;
  /** From step to step: when the first has been read, the second follows instead of the next row. */
  follows?: Record<Step, Step>;
  /** Where the story forks on an earlier answer: on to a step, to the `next` row, or this `row` shows. */
  forks?: Record<Step, () => Step | 'next' | 'row'>;
  beats?: Record<Step, Beat>;
  choices?: Record<Step, Choice>;
  card?: Card | readonly Card[];
  /** The files of what has been read: they are freed when the scene is entered at a step. */
  frees?: Record<Step, readonly (LoadRecord | string)[] | undefined>;
}

/** One reading of the scene, from its entry row, which never shows, to the rows that leave it. */
export interface Visit {
  entry: Step;
  /** From step to step: a tap that comes to the first ends the scene, and the position takes the second. */
  exits: Record<Step, Step>;
  /** The line of the chapter's end card, which shows at the exit. */
  end?: string;
  /** In a side story, where whoever comes back after the end card reads on; the whole visit unless stated. */
  lastWords?: Step;
  opens?: Opening;
  /** The ambience ends with it. */
  isSilentAfter?: true;
}

/** A plate with place and time, and a camera that moves meanwhile. */
export interface Establishing {
  caption?: string;
  /** Its words come without the sound of typing. */
  isSilent?: true;
  /** Where the background starts, and where it pans to; or another picture. */
  from?: number;
  panTo?: number;
  pans?: () => Control;
  /** How long the pan takes: as long as a caption, and without one as long as its way. */
  ms?: number;
}

/** What comes before the first row. Without a caption the row shows after half a second, or after the pan. */
export interface Opening extends Establishing {
  /** The chapter's title card. */
  title?: true;
  /** How long the picture stands alone first, if not for half a second; 0 begins at once. */
  pause?: number;
  /** What plays between the caption and the first row. */
  after?: Beat;
}

/** A stretch of rows, by their place in the step table. */
export interface Stretch<View> {
  from: Step;
  /** The last row of the stretch, or the first one after it. Without either, it is this row alone. */
  to?: Step;
  before?: Step;
  /** It begins only with this line of each of its rows, counted from 0. */
  line?: number;
  /**
   * Where the background rests when the story is taken up here, at full size, if not where the scene's opening has left
   * it, and how close the camera is.
   */
  x?: number;
  scale?: number;
  /** How far the background is out of focus behind what `shows`. */
  blur?: number;
  /** Other pictures take the place of the background. */
  back?: readonly string[];
  shows?: readonly (keyof View)[];
  /** People sit at it: it stands before them, and hides how they stand. */
  table?: keyof typeof tables;
  /**
   * The moment itself is drawn and fills the screen: people are in the picture instead of before it, and the camera
   * comes slowly closer. It is a file, or a part of the scene that moves. What changes in it, a glance or a hand, lies
   * over it: `shows`.
   */
  drawn?: keyof View | Path;
  /** Short screens show its middle. There it sits so much lower, or higher below 0; long screens show all of it. */
  lower?: number;
  /** Lira is in the drawing, and not beside her words a second time. */
  withLira?: true;
  /** A track goes on until another one is named. */
  music?: number;
  /** What can be heard of the place. Where nothing is named it is silent, whatever was heard before. */
  ambience?: number;
}

export type Lead = 'varen' | 'halden' | 'teoric';
/** Whom an answer brings closer. */
export type Liked = Lead | 'everybody';

export interface Answer {
  title: string;
  /** Where the story goes on, or what happens first, while the position stays here. */
  to: Step | Beat;
  likes?: Liked;
  /** The affection card does not show. */
  isSecret?: true;
  /** The answer is not stored, so an earlier one still counts. */
  isForgotten?: true;
}

export interface Choice {
  answers: readonly Answer[];
  /** The people stay where they are instead of coming in again. */
  keepsPeople?: true;
  /** The answer is not stored. */
  isForgotten?: true;
}

export const answer = (title: string, to: Step | Beat, likes?: Liked): Answer => ({ title, to, likes });
export const choice = (...answers: Answer[]): Choice => ({ answers });

/** A picture for the gallery. */
export interface Card {
  id: number;
  /** 1 Varen, 2 Halden, 3 Teoric, 4 others, 5 an ending. */
  role: 1 | 2 | 3 | 4 | 5;
  at: Step;
  /** What follows when the reader has closed it: the next row. */
  leadsTo?: Then;
  /** The people stay visible behind the card. */
  keepsPeople?: true;
}

/** A wide background, drawn as two pictures. */
export const wide = (path: string): string[] => [`${path}_1.jpg`, `${path}_2.jpg`];

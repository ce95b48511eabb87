/** What a chapter manager asks of an episode, whatever it is made of. */
import type { Box } from '#engine';
import type { ResumeLine } from './BaseChapterMange';

export type FingerDir = 'UP' | 'DOWN' | 'LEFT' | 'RIGHT';

export interface EpisodeContext {
  mouseClick(): void;
  mouseDown?(): void;
  mouseUp(fingerDir: FingerDir): void;
  /** Moves that scroll a strip; they come only while one is open. */
  mouseMove(offset: number, fingerDir: FingerDir): void;
  slowMouseMove(offset: number, fingerDir: FingerDir): void;
  /** The same moves, in every display mode. */
  mouseDialogMove(offset: number, fingerDir: FingerDir): void;
  mouseStaticMove(offset: number, fingerDir: FingerDir): void;
  slowMouseStaticMove(offset: number, fingerDir: FingerDir): void;
  autoPlay(): void;
  /** Where a stored position starts again, unless the chapter says otherwise. */
  resumeLines(): readonly ResumeLine[];
  /** Where the story goes on for whoever has read a scene up to this row, which closes it. */
  leadsOn(step: number): number | undefined;
  /** The pictures with which a scene opens, or the comic at a step. */
  firstPictures(scene: number | 'comic', step: number): readonly string[];
  /** Rebuilds a scene, or the comic, at the stored position. */
  replay(scene: number | 'comic'): void;
  onRemove(): void;
}

export type EpisodeContextClass = new (home: Box) => EpisodeContext;

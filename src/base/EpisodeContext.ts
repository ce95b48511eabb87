/** What a chapter manager asks of an episode, whatever it is made of. */
import type { Box } from '#engine';

export type FingerDir = 'UP' | 'DOWN' | 'LEFT' | 'RIGHT';

export interface EpisodeContext {
  mouseClick(): void;
  mouseUp(fingerDir: FingerDir): void;
  /** One pixel of a finger, or a step of the glide. */
  mouseMove(offset: number, fingerDir: FingerDir): void;
  /** Once a frame the sum of its pixels, slowed down. */
  slowMouseMove(offset: number, fingerDir: FingerDir): void;
  autoPlay(): void;
  /** Starts again at the stored position. */
  resume(): void;
  /** The pictures that show first there. Nothing is built to find them. */
  firstPictures(): readonly string[];
  /** The backgrounds of its scenes and the panels of its strips. No list names them. */
  pictures(): readonly string[];
  onRemove(): void;
}

export type EpisodeContextClass = new (home: Box) => EpisodeContext;

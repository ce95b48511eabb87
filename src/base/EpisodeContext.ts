/** What a chapter manager asks of an episode, whatever it is made of. */
import type { Box } from '#engine';

export type FingerDir = 'UP' | 'DOWN' | 'LEFT' | 'RIGHT';

export interface EpisodeContext {
  mouseClick(): void;
  mouseUp(fingerDir: FingerDir): void;
  /** Called for every pixel that the finger moves, and for every step of the glide after it. */
  mouseMove(offset: number, fingerDir: FingerDir): void;
  /** Called once a frame with the distance of that frame, scaled down. */
  slowMouseMove(offset: number, fingerDir: FingerDir): void;
  autoPlay(): void;
  /** Starts again at the stored position. */
  resume(): void;
  /** The pictures that show first at the stored position. */
  firstPictures(): readonly string[];
  /** The backgrounds and drawn moments of its scenes and the panels of its strips: `files.txt` does not list them. */
  pictures(): readonly string[];
  onRemove(): void;
}

export type EpisodeContextClass = new (home: Box) => EpisodeContext;

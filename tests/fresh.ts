/**
 * A process plays one test file after the other. PixiJS stays with it; the game's own modules keep their state in
 * statics, so they are new for each file.
 */
import { vi } from 'vitest';

vi.resetModules();
await import('./headless/pixi');

/** What a headless game shows to its test: add a module here when a test must look at it. */
export * as engine from '#engine';
export { startGameOn } from '#game/game';

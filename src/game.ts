/** The game on any platform: in the page, or without one in a test. */
import { type platform, startEngine } from '#engine';
import { Main } from './start/Main';
import { RegClass } from './start/RegClass';

export function startGameOn(given: ReturnType<typeof platform>): void {
  startEngine(given);
  RegClass.initRegClass();
  new Main();
}

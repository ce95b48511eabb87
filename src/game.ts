/** The game on any platform: in the page, or without one in a test. */
import { type platform, startEngine } from '#engine';
import { Main } from './base/Main';
import { RegClass } from './common/RegClass';

export function startGameOn(given: ReturnType<typeof platform>): void {
  startEngine(given);
  RegClass.initRegClass();
  new Main();
}

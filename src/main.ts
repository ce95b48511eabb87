/** The game in a page. */
import { random } from '#engine';
import { isSpare } from './base/records';
import { pagePlatform, whenPageHasSize } from './engine/page';
import { startGameOn } from './game';

// Seeds before the start is even requested, so the game's first draw already depends on it.
random.seed(random.secret(2 ** 32));
whenPageHasSize(() => startGameOn(pagePlatform(isSpare)));

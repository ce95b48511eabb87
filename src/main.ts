/** The game in a page. */
import { pagePlatform } from './engine/page';
import { startGameOn } from './game';

startGameOn(pagePlatform());

/** Every picture that chapter 9 shows. */
import { messages } from '#art/kit/phone/sets';
import type { Catalogue } from '#art/picture';
import { sunday } from '#game/hall/view/zhang_9/episode_1/words';
import { betweenLines } from './chapter9/betweenLines';
import { bothAlight } from './chapter9/bothAlight';
import { byHand } from './chapter9/byHand';
import { door } from './chapter9/door';
import { dream } from './chapter9/dream';
import { forHer } from './chapter9/forHer';
import { inHisHand } from './chapter9/inHisHand';
import { lastRow } from './chapter9/lastRow';
import { onTheGlass } from './chapter9/onTheGlass';
import { scenes } from './chapter9/scenes';
import { things } from './chapter9/things';
import { turns } from './chapter9/turns';
import { unseen } from './chapter9/unseen';
import { voices } from './chapter9/voices';

export const chapter9: Catalogue = {
  ...turns,
  ...byHand,
  ...unseen,
  ...scenes,
  ...betweenLines,
  ...forHer,
  ...door,
  ...things,
  ...onTheGlass,
  ...bothAlight,
  ...inHisHand,
  ...dream,
  ...lastRow,
  ...voices,
  ...messages(sunday, 'halden'),
};

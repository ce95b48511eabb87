/** Every picture that chapter 10 shows. */
import type { Catalogue } from '#art/picture';
import { besideThePlate } from './chapter10/besideThePlate';
import { keys } from './chapter10/keys';
import { lineUps } from './chapter10/lineUps';
import { match } from './chapter10/match';
import { noReceipt } from './chapter10/noReceipt';
import { pages } from './chapter10/pages';
import { phones } from './chapter10/phones';
import { practice } from './chapter10/practice';
import { scenes } from './chapter10/scenes';
import { sevenMinutes } from './chapter10/sevenMinutes';
import { sheTellsIt } from './chapter10/sheTellsIt';
import { toasts } from './chapter10/toast';
import { unseen } from './chapter10/unseen';
import { voices } from './chapter10/voices';
import { watch } from './chapter10/watch';

export const chapter10: Catalogue = {
  ...scenes,
  ...unseen,
  ...phones,
  ...pages,
  ...match,
  ...voices,
  ...sheTellsIt,
  ...keys,
  ...watch,
  ...sevenMinutes,
  ...noReceipt,
  ...practice,
  ...lineUps,
  ...toasts,
  ...besideThePlate,
};

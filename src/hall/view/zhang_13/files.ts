import { filesOf } from '#game/base/resgroups/ResGroups';
import lists from './files.txt?raw';

export const ResGroupsConfigs13 = filesOf(13, lists);

import { filesOf } from '#game/base/resgroups/ResGroups';
import lists from './files.txt?raw';

export const ResGroupsConfigs20 = filesOf(20, lists);

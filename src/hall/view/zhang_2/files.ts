import { filesOf } from '#game/base/resgroups/ResGroups';
import lists from './files.txt?raw';

export const ResGroupsConfigs2 = filesOf(2, lists);

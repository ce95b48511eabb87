import { filesOf } from '#game/base/resgroups/ResGroups';
import lists from './files.txt?raw';

export const ResGroupsConfigs16 = filesOf(16, lists);

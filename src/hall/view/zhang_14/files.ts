import { filesOf } from '#game/base/resgroups/ResGroups';
import lists from './files.txt?raw';

export const ResGroupsConfigs14 = filesOf(14, lists);

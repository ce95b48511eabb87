/*
 * Builds chapter 9's resource groups from the raw text list.
 */
import { filesOf } from '#game/base/resgroups/ResGroups';
import lists from './files.txt?raw';

export const ResGroupsConfigs9 = filesOf(9, lists);

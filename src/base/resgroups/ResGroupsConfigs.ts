/** The files of the chapters (1 to 11) and of the side stories. */
import { type ChapterFiles, ResGroups, resources } from './ResGroups';

function chapter(number: number): ChapterFiles {
  const table = `ResGroupsConfigs${number}`;
  abstract class Group extends ResGroups {
    static override readonly table = table;
  }
  return resources.give(table, Group) as ChapterFiles;
}

/** The first two chapters say on the console what they free, also in play. */
function openChapter(number: number): ChapterFiles {
  return Object.assign(chapter(number), { log: (line: string) => console.log(line) });
}

export const ResGroupsConfigs1 = openChapter(1);
export const ResGroupsConfigs2 = openChapter(2);
export const ResGroupsConfigs3 = chapter(3);
export const ResGroupsConfigs4 = chapter(4);
export const ResGroupsConfigs5 = chapter(5);
export const ResGroupsConfigs6 = chapter(6);
export const ResGroupsConfigs7 = chapter(7);
export const ResGroupsConfigs8 = chapter(8);
export const ResGroupsConfigs9 = chapter(9);
export const ResGroupsConfigs10 = chapter(10);
export const ResGroupsConfigs11 = chapter(11);
export const ResGroupsConfigs12 = chapter(12);
export const ResGroupsConfigs13 = chapter(13);
export const ResGroupsConfigs14 = chapter(14);
export const ResGroupsConfigs15 = chapter(15);
export const ResGroupsConfigs16 = chapter(16);
export const ResGroupsConfigs17 = chapter(17);
export const ResGroupsConfigs18 = chapter(18);
export const ResGroupsConfigs19 = chapter(19);
export const ResGroupsConfigs20 = chapter(20);

/** What a chapter loads before it opens, and what it frees on its way. */
import { type LoadRecord, loader } from '#engine';
import { Tables } from '#game/base/tools/Tables';
import { UserData } from '#game/base/UserData';
import { Debug } from '#game/tool/Debug';

type Files = readonly LoadRecord[];

/** The pictures of an episode, and those freed at its end, after a strip and after a scene. */
interface Lists {
  readonly [list: `eposode${string}` | `clear${'Eposode' | 'TiaoMan' | 'Seen'}${string}`]: Files | undefined;
}

export type ChapterFiles = typeof ResGroups & Lists;

export abstract class ResGroups {
  /** The names of all lists. */
  static readonly names: readonly string[];
  /** Skeletons with their textures. */
  static readonly keelConfigs: Files = [];
  /** Portraits. */
  static readonly rolebgConfigs: Files = [];
  static readonly chapterSoundConfigs: Files = [];

  /** The pictures of all episodes. */
  static getConfigs(this: ChapterFiles): LoadRecord[] {
    return episodes(this).flatMap(name => this[name] ?? []);
  }

  /**
   * The pictures that the reader sees first: those of the current episode, and in chapter 1 those of the opening
   * strip.
   */
  static getFirstConfigs(this: ChapterFiles): Files {
    const names = episodes(this);
    const { episodeId } = UserData.userCmd;
    const name = episodeId === 1 ? names[0] : names.find(one => one.endsWith(String(episodeId)));
    return (name && this[name]) ?? [];
  }

  /** What this episode and those before it leave behind. */
  static getClearResourceArr(this: ChapterFiles): LoadRecord[] {
    const files: LoadRecord[] = [];
    for (let episode = 1; episode <= UserData.userCmd.episodeId; episode++) {
      files.push(...(this[`clearEposode${episode}`] ?? []));
    }
    return files;
  }

  /** Called on the tap that ends an episode. */
  static clearTextureRes(this: ChapterFiles): void {
    const files = this.getClearResourceArr();
    this.log(freeing(files));
    free(files);
  }

  static clearCurrTextureRes(files: readonly (LoadRecord | string)[] | undefined): void {
    if (!files) return;
    Debug.log(freeing(files));
    free(files);
  }

  static log(line: string): void {
    Debug.log(line);
  }
}

/** The lists of a chapter, as its folder has them. */
export function filesOf(chapter: number, written: string): ChapterFiles {
  const tables = new Tables(written);
  const owner = `ResGroupsConfigs${chapter}`;
  abstract class Group extends ResGroups {
    static override readonly names: readonly string[] = tables.names(owner);
  }
  // The first two chapters say on the console what they free, also in play.
  if (chapter <= 2) Group.log = line => console.log(line);
  return tables.give(owner, Group) as ChapterFiles;
}

const episodes = ({ names }: ChapterFiles) =>
  names.filter(name => name.startsWith('eposode')) as `eposode${string}`[];

const freeing = (files: readonly unknown[]): string => `clearTextureRes____${files.length}`;

function free(files: readonly (LoadRecord | string)[]): void {
  for (const file of files) loader.release(typeof file === 'string' ? file : file.url);
}

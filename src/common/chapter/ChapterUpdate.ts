/** What a chapter needs from the resource pack: loaded before it starts, freed when the reader leaves it. */
import { Box, fonts, type LoadRecord, loader, registry } from '#engine';
import { ResCommConfigs } from '#game/base/resgroups/ResCommConfigs';
import type { ChapterFiles } from '#game/base/resgroups/ResGroups';
import { fetchSmallPictures } from '#game/base/resgroups/smallPictures';
import { UserData } from '#game/base/UserData';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { YuYinInfo } from '#game/common/yuyin/YuYinInfo';
import { Debug } from '#game/tool/Debug';
import type { BaseChapterMange } from './BaseChapterMange';
import { GameTools } from './GameTools';

/** The heroine beside her own lines. */
const LIRA: readonly LoadRecord[] = [
  { url: 'res/swfs/lira.sk', type: 'arraybuffer' },
  { url: 'res/swfs/lira.png', type: 'image' },
];

export class ChapterUpdate {
  /** The pictures that show first at the reader's place. */
  private static first: readonly LoadRecord[] = [];
  /** What the scenes and strips of the reader's episode are drawn on. */
  private static drawn: readonly LoadRecord[] = [];

  /**
   * Loads the current chapter. `progress` reaches 1 as soon as the first pictures are here, or cannot come. The rest
   * loads while the chapter is read.
   */
  static downloadFiles(progress: (share: number) => void): void {
    Debug.log(`downloadFile__________chapterId=${UserData.userCmd.chapterId}`);
    const group = resources();
    for (const { url } of ChapterUpdate.first) loader.release(url);
    ChapterUpdate.first = records(manager()?.firstPictures());
    // The first words follow the first pictures, and so does their font.
    const complete = (): void => void fonts.load(GameTools.getTTF1(), 'font/FZY3JW.ttf');
    loader.load(ChapterUpdate.first, { progress, complete });
    fetchSmallPictures();
    loader.load([...ResCommConfigs.commConfigs, ...(group?.getFirstConfigs() ?? [])]);
    ChapterUpdate.loadEpisode();
    // People speak everywhere, so they come before the other episodes.
    loader.load([...LIRA, ...(group?.keelConfigs ?? []), ...(group?.rolebgConfigs ?? [])]);
    loader.load(ChapterUpdate.getResourceArr());
  }

  /** Brings the backgrounds and panels of the episode that begins, in place of those of the last one. */
  static loadEpisode(): void {
    for (const { url } of ChapterUpdate.drawn) loader.release(url);
    ChapterUpdate.drawn = records(manager()?.pictures());
    loader.load(ChapterUpdate.drawn);
  }

  static getResourceArr(): LoadRecord[] {
    const group = resources();
    const voices = voiceTable();
    return [
      ...ResCommConfigs.systemConfig,
      ...ResCommConfigs.keelConfigs,
      ...ResCommConfigs.commConfigs,
      ...(group ? [...group.getConfigs(), ...group.keelConfigs, ...group.rolebgConfigs] : []),
      ...(group?.chapterSoundConfigs ?? []),
      ...(voices?.getCurrEposodeArr() ?? []),
      ...(voices?.yuQi ?? []),
    ];
  }

  /** Frees the current chapter. Call it while the position still names the chapter that is being left. */
  static clearTextureRes(): void {
    Debug.log(`clearTextureRes____chapterId=${UserData.userCmd.chapterId}`);
    const group = resources();
    const voices = voiceTable();
    const pictures = group ? [...group.getConfigs(), ...group.keelConfigs, ...group.rolebgConfigs] : [];
    const sounds = [
      ...(group?.chapterSoundConfigs ?? []),
      ...(voices?.getAllYuYinConfigs() ?? []),
      ...(voices?.yuQi ?? []),
    ];
    for (const record of [...pictures, ...ChapterUpdate.drawn]) if (record) loader.release(record.url);
    for (const record of sounds) if (record) BaseSoundPlay.instance.destroysound(record.url);
  }

  /** Fetches the voices of the next episode while this one is being read. */
  static loadYuYinSound(): void {
    const voices = voiceTable();
    const { episodeId } = UserData.userCmd;
    const next = { 1: voices?.eposode2, 2: voices?.eposode3, 3: voices?.eposode4 }[episodeId];
    if (!next || next.length === 0) return;
    Debug.log(`loadYuYinSound====${next.length}/episodeId=${episodeId}`);
    loader.load(next);
  }
}

const chapterNumber = (): number => UserData.userCmd.chapterId - 10000;
const resources = () => registry.find<ChapterFiles>(`ResGroupsConfigs${chapterNumber()}`);
/** Knows the chapter's description, and plays nothing. */
const manager = (): BaseChapterMange | undefined => {
  const Manager = registry.find<new (home: Box) => BaseChapterMange>(`ChapterManger_${chapterNumber()}`);
  return Manager && new Manager(new Box());
};
const records = (pictures: readonly string[] = []): LoadRecord[] =>
  pictures.map(url => ({ url, type: 'image' }));
const voiceTable = () => registry.find<typeof YuYinInfo>(`YuYinInfo${chapterNumber()}`);

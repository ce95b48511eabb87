/** The voices of a chapter: what each episode loads ahead, and the clips that are asked for by number. */
import type { LoadRecord } from '#engine';
import { UserData } from '#game/base/UserData';
import { SoundInfo } from '#game/common/soundinfo/SoundInfo';

type Clips = readonly LoadRecord[];

export abstract class YuYinInfo extends SoundInfo {
  static readonly chapterId: number;
  static readonly eposode1: Clips = [];
  static readonly eposode2: Clips = [];
  static readonly eposode3: Clips = [];
  static readonly eposode4: Clips = [];
  /** Wordless tones: a gasp, a hum, a laugh. */
  static readonly yuQi: Clips = [];

  /** What the current episode needs; nothing while another chapter is read. */
  static getCurrEposodeArr(): Clips {
    const { chapterId, episodeId } = UserData.userCmd;
    return chapterId === this.chapterId ? this.episode(episodeId) : [];
  }

  static getAllYuYinConfigs(): LoadRecord[] {
    return [1, 2, 3, 4].flatMap(id => this.episode(id));
  }

  protected static episode(id: number): Clips {
    return this.list(`eposode${id}`);
  }

  protected static list(name: string): Clips {
    return (this as unknown as Record<string, Clips | undefined>)[name] ?? [];
  }
}

/** The voices of the main chapters. Side stories have none of their own. */
import type { LoadRecord } from '#engine';
import { UserData } from '#game/base/UserData';
import { audio } from '#game/common/soundinfo/SoundInfo';
import { YuYinInfo } from './YuYinInfo';

function chapter(number: number): typeof YuYinInfo {
  abstract class Voices extends YuYinInfo {
    static override readonly chapterId = 10000 + number;
  }
  return audio.give(`YuYinInfo${number}`, Voices);
}

export class YuYinInfo1 extends chapter(1) {}
export class YuYinInfo2 extends chapter(2) {}
export class YuYinInfo3 extends chapter(3) {}
export class YuYinInfo4 extends chapter(4) {}
export class YuYinInfo5 extends chapter(5) {}
export class YuYinInfo6 extends chapter(6) {}
export class YuYinInfo7 extends chapter(7) {}
export class YuYinInfo8 extends chapter(8) {}
export class YuYinInfo9 extends chapter(9) {}
export class YuYinInfo10 extends chapter(10) {}

const LEADS = ['vr', 'hd', 'trq'];

/** Three routes, and for each the voices of its three endings. */
export class YuYinInfo11 extends chapter(11) {
  protected static override episode(id: number): readonly LoadRecord[] {
    return id === 5 ? YuYinInfo11.endings() : super.episode(id);
  }

  private static endings(): LoadRecord[] {
    const lead = LEADS[UserData.getCurrHaoGanData(10010, 3, 206) - 1];
    return ['be', 'he', 'te'].flatMap(ending => YuYinInfo11.list(`eposode5_${lead}${ending}`));
  }
}

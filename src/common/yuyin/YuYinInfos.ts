/** The voices of the main chapters. Side stories have none of their own. */
import { type LoadRecord, registry } from '#engine';
import { UserData } from '#game/base/UserData';
import { heardIn } from '#game/common/kit/clips';
import { audio } from '#game/common/soundinfo/SoundInfo';
import type { StepTable } from '../chapter/StepTable';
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

/** The lists of chapter 8 follow from its words: whatever they name is there. */
const heardIn8 = (episode: number, isTone: boolean): LoadRecord[] => {
  const story = registry.find<typeof StepTable>('StepInfo8')?.story;
  const heard = story ? heardIn(story.episodes[episode] ?? [], story) : [];
  return heard.filter(one => one.isTone === isTone).map(({ path }) => ({ url: path, type: 'sound' }));
};

Object.defineProperties(YuYinInfo8, {
  eposode1: { get: () => heardIn8(1, false) },
  eposode2: { get: () => heardIn8(2, false) },
  eposode3: { get: () => heardIn8(3, false) },
  yuQi: { get: () => [1, 2, 3].flatMap(episode => heardIn8(episode, true)) },
});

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

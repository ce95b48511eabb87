import { heartsOf } from '#game/base/hearts';
import { UserData } from '#game/base/UserData';
import { BaseChapterMange, type ChapterScript, type Exit } from '#game/common/chapter/BaseChapterMange';
import { wipe } from '#game/common/kit/Transition';
import { CROSSROADS, route } from './chapter11';
import { EpisodeContextView_1 } from './episode_1/EpisodeContextView_1';
import { EpisodeContextView_2 } from './episode_2/EpisodeContextView_2';
import { EpisodeContextView_3 } from './episode_3/EpisodeContextView_3';
import { EpisodeContextView_4 } from './episode_4/EpisodeContextView_4';
import { EpisodeContextView_5 } from './episode_5/EpisodeContextView_5';
import { EpisodeContextView_6 } from './episode_6/EpisodeContextView_6';
import { EpisodeContextView_7 } from './episode_7/EpisodeContextView_7';
import { EpisodeContextView_8 } from './episode_8/EpisodeContextView_8';
import { ResGroupsConfigs11 as files } from './files';
import { StepInfo11 } from './StepInfo11';

const VARENS_ROUTE = 6;
const ENDINGS = 5;

/** By route: where its endings begin, with fewer than three hearts, with three, and with all four. */
const STARTS = [
  { lead: 'vr', few: 300, three: 100, four: 500 },
  { lead: 'hd', few: 900, three: 700, four: 1100 },
  { lead: 'tqr', few: 1500, three: 1300, four: 1700 },
] as const;

const freesRoutes = (): void => {
  const { clearTiaoMan2 = [], clearTiaoMan6 = [], clearTiaoMan7 = [] } = files;
  files.clearCurrTextureRes([...clearTiaoMan2, ...clearTiaoMan6, ...clearTiaoMan7]);
};

/** The road goes 1, 2, the route that chapter 10 asked for, 3, 4, and one of nine endings. */
export class ChapterManger_11 extends BaseChapterMange {
  readonly chapter: ChapterScript = {
    steps: StepInfo11,
    episodes: {
      1: EpisodeContextView_1,
      2: EpisodeContextView_2,
      3: EpisodeContextView_3,
      4: EpisodeContextView_4,
      5: EpisodeContextView_5,
      6: EpisodeContextView_6,
      7: EpisodeContextView_7,
      8: EpisodeContextView_8,
    },
    exits: {
      1: { at: 390, to: 2, by: wipe, frees: () => files.clearTextureRes() },
      2: { at: 380, to: VARENS_ROUTE, by: wipe },
      6: { at: 570, to: 3, frees: freesRoutes },
      7: { at: 580, to: 3, frees: freesRoutes },
      8: { at: 630, to: 3, frees: freesRoutes },
      3: { at: [133, 172], to: 4 },
      4: { at: 149, to: ENDINGS, frees: () => files.clearCurrTextureRes(files.clearTiaoMan4) },
    },
    // After its end card an ending closes once more.
    rewinds: {
      5: {
        239: 230,
        240: 230,
        419: 394,
        420: 394,
        669: 658,
        670: 658,
        849: 832,
        850: 832,
        1019: 1004,
        1020: 1004,
        1219: 1210,
        1220: 1210,
        1429: 1423,
        1430: 1423,
        1649: 1639,
        1650: 1639,
        1759: 1749,
        1760: 1749,
      },
    },
  };

  override init(): void {
    this.returnToRoute();
    super.init();
  }

  /** A saved place can lie on a route that another answer has replaced since; its ending has to be this lead's. */
  private returnToRoute(): void {
    const taken = UserData.userCmd.episodeId - VARENS_ROUTE + 1;
    if (taken < 1 || taken === route()) return;
    const [vr, hd, tqr] = STARTS.map((_, i) => Number(i + 1 === taken));
    UserData.saveHaoGanProgress(taken, vr, hd, tqr, CROSSROADS);
  }

  protected override changeEpisode(exit: Exit): void {
    super.changeEpisode(exit.to === VARENS_ROUTE ? { ...exit, to: VARENS_ROUTE + route() - 1 } : exit);
  }

  /** An ending is stored together with its episode: whoever closes the page during the fade finds the right one. */
  protected override startEpisode(): void {
    if (UserData.userCmd.episodeId === ENDINGS) UserData.setStep(this.ending);
    else super.startEpisode();
  }

  private get ending(): number {
    const { lead, few, three, four } = STARTS[route() - 1];
    const hearts = heartsOf(lead);
    if (hearts < 3) return few;
    return hearts === 3 ? three : four;
  }
}

/** Takes the reader to another chapter: frees the old one, brings the new one, and covers everything meanwhile. */
import { box, component, image, layout } from '#engine';
import { FIRST_CHAPTER, LAST_CHAPTER, LAST_MAIN_CHAPTER } from '#game/base/chapterLists';
import { QuickUtils } from '#game/base/tools/QuickUtils';
import { UserData } from '#game/base/UserData';
import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import type { ChapterCmd } from '#game/baseClass/vo/ChapterCmd';
import { black } from '../kit/parts';
import { ModuleManager } from '../load/ModuleManager';
import { ChapterUpdate } from './ChapterUpdate';
import { whenChapterIsHere } from './chapters';
import { LoadingBar } from './LoadingBar';

const OPENING_STEP = 120;

export class LoadingView extends layout(
  box(
    'box_loading',
    { width: 750 },
    image('maskbg', { ...black, alpha: 0.8, mouseEnabled: true }),
    component('bar', LoadingBar, { x: 69, y: 1338 }),
  ),
) {
  resize(): void {
    this.maskbg.height = LayerManager.FitScreenLong;
    QuickUtils.correctVFromBottom(this.bar);
  }

  onAdd(): void {
    EventCenter.instance.on(EGameEvent.loadData, this, this.loadData);
  }

  private loadData(request?: ChapterCmd): void {
    if (!request) {
      this.closeClick();
      return;
    }
    // The reader has chosen a place, so no new game is due any more.
    UserData.isNewGame = false;
    // The position still names the chapter that is being left.
    ChapterUpdate.clearTextureRes();
    this.bar.start(this.box_loading, () => this.onLoadedFinish(request));
    const bring = (): void => {
      if (!this.parent) return;
      placeReader(request);
      ChapterUpdate.downloadFiles(share => {
        this.bar.loaded = share;
      });
    };
    whenChapterIsHere(request.chapter, bring, () => this.closeClick());
  }

  private onLoadedFinish(request: ChapterCmd): void {
    // Once more: the scenes of the old chapter were still alive and may have moved the position.
    placeReader(request);
    // The recap tells what has been read since.
    UserData.huiguStr = '';
    this.closeClick();
    if (UserData.isInLogin) {
      ModuleManager.instance.OpenHallModule();
      return;
    }
    EventCenter.instance.event(EventCenter.ChangeChapter);
    const windows = GameStateManger.instance;
    for (const state of [GameStateType.GS_mainSystem, GameStateType.GS_chapter]) {
      if (windows.isOpen(state)) windows.changeGameStateTo(state);
    }
  }

  private closeClick(): void {
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_loading);
  }
}

/** Chapter 1, a route's ending and a saved place are entered by the step, everything else by its place in the table. */
function placeReader({ chapter, epsiode, step, index, itemPos, isSaved }: ChapterCmd): void {
  if (chapter < FIRST_CHAPTER || chapter > LAST_CHAPTER) return;
  const isByStep = isSaved || (chapter === LAST_MAIN_CHAPTER && epsiode === 5);
  UserData.userCmd.chapterId = chapter;
  UserData.userCmd.episodeId = epsiode;
  UserData.itemPos = itemPos;
  if (chapter === FIRST_CHAPTER) UserData.returnTo(step || (epsiode === 1 ? OPENING_STEP : 1), index);
  else if (isByStep && step > 0) UserData.returnTo(step, index);
  else UserData.setIndex(index);
  // In an episode that the chapter doesn't have, there is no row.
  if (UserData.userCmd.index < 0) UserData.startOver();
}

/** Asks the loading overlay for a chapter. It hears requests only while it is open. */

import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import type { ChapterCmd } from '#game/baseClass/vo/ChapterCmd';
import { playRefusal } from '../soundinfo/taps';
import { AlterView } from '../ui/AlterView';
import { isWritten } from './chapters';

/** If the chapter has not been written yet, the reader is told so, and nothing else happens. */
export function openChapter(request: ChapterCmd): void {
  if (!isWritten(request.chapter)) {
    playRefusal();
    AlterView.smallPop('爆肝制作中，敬请期待~');
    return;
  }
  GameStateManger.instance.changeGameStateTo(GameStateType.GS_loading);
  EventCenter.instance.event(EGameEvent.loadData, request);
}

/** Asks the loading overlay for a chapter. It hears requests only while it is open. */
import { EGameEvent } from '#game/baseClass/event/EGameEvent';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import type { ChapterCmd } from '#game/common/vo/ChapterCmd';

export function openChapter(request: ChapterCmd): void {
  GameStateManger.instance.changeGameStateTo(GameStateType.GS_loading);
  EventCenter.instance.event(EGameEvent.loadData, request);
}

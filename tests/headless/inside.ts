/** What a headless game shows to its test: add a module here when a test must look at it. */
export * as engine from '#engine';
export { heartsOf } from '#game/base/hearts';
export { UserData } from '#game/base/UserData';
export { EventCenter } from '#game/baseClass/event/EventCenter';
export { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
export { ChapterCmd } from '#game/baseClass/vo/ChapterCmd';
export { BannerType } from '#game/common/banners/BannerType';
export { openChapter } from '#game/common/chapter/openChapter';
export { HallConfig } from '#game/common/comic/HallConfig';
export { startGameOn } from '#game/game';
export * as eyes from '../reader/eyes';
export { namedSteps } from '../story/steps';

/** The story's widgets on an empty stage, each to be made by its test. */
export * as engine from '#engine';
export { UserData } from '#game/base/UserData';
export { EGameEvent } from '#game/baseClass/event/EGameEvent';
export { EventCenter } from '#game/baseClass/event/EventCenter';
export { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
export { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
export { CommFinishView } from '#game/common/cards/CommFinishView';
export { HaoGanItem } from '#game/common/cards/HaoGanItem';
export { ShareView } from '#game/common/cards/ShareView';
export { StartGameView } from '#game/common/cards/StartGameView';
export { BaseRoleItem } from '#game/common/dialogue/BaseRoleItem';
export { tremble } from '#game/common/kit/box';
export { ChoiceButtons } from '#game/common/kit/ChoiceButtons';
export { Messenger } from '#game/common/kit/chat/Messenger';
export { me, them, written } from '#game/common/kit/chat/messages';
export { LiveRoom } from '#game/common/kit/live/LiveRoom';
export { PhoneCall } from '#game/common/kit/phone/PhoneCall';
export { HuoGuoView } from '#game/hall/view/zhang_1/episode_4/HuoGuoView';

import { openStage, type platform, sounds, startEngine } from '#engine';

/**
 * `startGame` calls this once for each game, after seeding the random numbers, and needs `engine`
 * and `startGameOn` from every entry. The stage is as large as the default screen of `World`, so
 * the places a test taps are the same as in the whole game.
 */
export function startGameOn(given: ReturnType<typeof platform>): void {
  startEngine(given);
  openStage(750, 1624);
  // Elsewhere `release` unlocks the sounds when a finger is lifted. A widget can play one before
  // its test has touched anything, so that cannot wait for the first tap here.
  sounds.unlock();
}

/** A module that plays one of several games: each has a context of its own, and between them the main one is open. */

import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import type { GameContext } from '#game/qv/framework/mvc/GameContext';
import { Module } from '#game/qv/framework/mvc/Module';
import { MsgNames, MsgTypes } from '#game/spare/baseClass/socket/MsgNames';
import { MessageContext } from '#game/spare/qv/framework/mvc/MessageContext';
import { NotifyStrategy } from '#game/spare/qv/framework/mvc/strategies/NotifyStrategy';
import { Debug } from '#game/tool/Debug';

export abstract class GameBaseModule extends Module {
  readonly strategy = new NotifyStrategy();
  isSettlement = false;
  /** The module around this one, which has to know what goes on here. */
  mainBaseGameModule: GameBaseModule | undefined;
  /** The game contexts by the number of the game. */
  protected readonly gameContexts = new Map<number, GameContext>();
  protected mainContext: GameContext | undefined;
  private isInGame = false;
  private isPaused = false;
  private ownMainStrategy: NotifyStrategy | undefined;

  get inGame(): boolean {
    return this.isInGame;
  }

  set inGame(value: boolean) {
    this.isInGame = value;
    if (this.mainBaseGameModule) this.mainBaseGameModule.inGame = value;
  }

  get isPauseGameQueue(): boolean {
    return this.isPaused;
  }

  set isPauseGameQueue(value: boolean) {
    this.isPaused = value;
    if (this.mainBaseGameModule) this.mainBaseGameModule.isPauseGameQueue = value;
  }

  get gameMainStrategy(): NotifyStrategy | undefined {
    return this.mainBaseGameModule ? this.mainBaseGameModule.gameMainStrategy : this.ownMainStrategy;
  }

  set gameMainStrategy(value: NotifyStrategy | undefined) {
    this.ownMainStrategy = value;
  }

  startGame(gameid = -1): void {
    const context = this.gameContexts.get(gameid);
    if (context) this.switchState(context);
    this.strategy.notifyCreate(MsgNames.LOOP_MARQUEE_CHANGE, MsgTypes.BASE_QUEUE, true);
    this.inGame = true;
  }

  stopGame(): void {
    this.isSettlement = false;
    if (this.mainContext) this.switchState(this.mainContext);
    this.inGame = false;
  }

  protected override onInit(): void {
    this.mainContext = new MessageContext('GameMainmain', this);
  }

  protected override onClose(): void {
    super.onClose();
    BaseSoundPlay.instance.clearAllSound();
    Debug.log('清理游戏模块--');
    this.stopGame();
  }
}

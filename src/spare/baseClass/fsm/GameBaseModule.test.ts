/*
 * Checks how a layer gains and loses messages as its module switches between the main context and
 * a game, and how the shared frame loop picks layers up. Each test begins with an initialised
 * module that has started no game, and a layer that belongs to no context. The log keeps what the
 * layer heard, in order.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, create, ENGINE_FRAME, startEngine } from '#engine';
import { MsgNames } from '#game/spare/baseClass/socket/MsgNames';
import type { Message } from '#game/spare/qv/framework/mvc/Message';
import { MessageContext } from '#game/spare/qv/framework/mvc/MessageContext';
import { Router } from '#game/spare/qv/framework/mvc/Router';
import { StrategyRules } from '#game/spare/qv/framework/mvc/strategies/StrategyRules';
import { World } from '../../../../tests/headless/world';
import { AbstractLayerBase } from './AbstractLayerBase';
import { GameBaseModule } from './GameBaseModule';

let log: string[] = [];

class Chess extends GameBaseModule {
  readonly game = new MessageContext('chess', this);

  protected override onInit(): void {
    super.onInit();
    // startGame finds the context by this number; the main context already comes from the base.
    this.gameContexts.set(7, this.game);
  }
}

class Board extends AbstractLayerBase {
  override onAdd(): void {
    super.onAdd();
    this.addHandler('move', this.moved);
    // The same handler added again must not make a message arrive twice.
    this.addHandler('move', this.moved);
    this.addHandler(MsgNames.LOOP_MARQUEE_CHANGE, this.moved);
  }

  override onRemove(): void {
    // Read before the base does its part, because the tests compare the value at the moment of
    // leaving.
    log.push(`gone ${this.actived}`);
    super.onRemove();
  }

  override frameUpdate(): void {
    log.push('frame');
  }

  private moved(message: Message): void {
    log.push(`${message.name} ${message.params}`);
    message.complete();
  }
}

let chess: Chess;
let board: Board;

beforeEach(() => {
  startEngine(new World({}).platform(() => {}));
  chess = new Chess();
  chess.init();
  board = create(Board);
  log = [];
});

test('a layer hears messages while its game is open, each once', () => {
  expect(board.notify('move', '', 'e4').handled).toBe(false);
  chess.startGame(7);
  chess.game.addModel(board);
  expect([Router.instance.find('chess'), chess.inGame]).toEqual([chess.game, true]);
  expect(board.notify('move', '', 'e4', 'e5').handled).toBe(true);
  // The first start announced itself before the board was in the context; this one is heard, which
  // gives the single LOOP_MARQUEE_CHANGE entry.
  chess.startGame(7);
  board.removeHandler('move');
  board.notify('move', '', 'd4');
  chess.stopGame();
  // No number means -1, which has no context, so the main one stays open.
  chess.startGame();
  expect(log).toEqual(['move e4,e5', 'MsgNames.LOOP_MARQUEE_CHANGE true', 'gone true']);
  expect(Router.instance.getContextsList().map(({ key }) => key)).toEqual(['GameMainmain']);
  expect(() => new Router()).toThrow('单例模式');
});

test('a layer that is taken out by itself is on its own when it hears of it, and may go elsewhere', () => {
  const other = new MessageContext('other', chess);
  chess.game.addView(board);
  // The board still belongs to the first context, so this one does not take it.
  other.addView(board);
  expect(other.layers).toEqual([]);
  chess.game.removeLayer(board);
  other.addView(board);
  expect([log, other.layers]).toEqual([['gone false'], [board]]);
  other.removeLayer(board);
});

test('one loop calls the layers that came after its start', () => {
  // The loop must run before the board is added, since onAdd enters a layer only while it is
  // running.
  AbstractLayerBase.startFrameLoop();
  chess.game.addView(board);
  clock.advance(ENGINE_FRAME);
  expect(log).toEqual(['frame']);
  chess.game.removeLayer(board);
  clock.advance(ENGINE_FRAME);
  AbstractLayerBase.stopFrameLoop();
  expect(log).toEqual(['frame', 'gone false']);
});

test('the rules are flags', () => {
  // 4095 sets the twelve lowest bits; 4015 is 80 less, so it lacks 64 and 16.
  expect([StrategyRules.ALL, StrategyRules.DEFAULT]).toEqual([4095, 4015]);
});

import { beforeEach, expect, test } from 'vitest';
import { openStage, pointer, stage, startEngine } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import { World } from '../../../tests/headless/world';
import { AlterView } from './AlterView';

const { popup } = LayerManager;
const tap = (x: number, y: number): void => {
  pointer.down(x, y);
  pointer.up(x, y);
};

beforeEach(() => {
  startEngine(new World({}).platform(() => {}));
  openStage(750, 1624);
  stage.addChild(LayerManager.mainUI);
  popup.removeChildren();
});

test('toasts lie one over the other, and a tap takes the upper one away', () => {
  const first = AlterView.smallPop('一');
  AlterView.smallPop('二');
  tap(375, 300);
  expect(popup.children).toEqual([first]);
});

test('only its two buttons answer a question, which is gone by then', () => {
  const answers: string[] = [];
  const answer = (name: string) => () => void answers.push(`${name} ${popup.children.length}`);
  const ask = (): unknown =>
    AlterView.popAlter({ content: '？', confirm: answer('yes'), cancel: answer('no') });
  ask();
  tap(375, 300);
  tap(375, 700);
  expect(popup.children).toHaveLength(1);
  tap(200, 900);
  ask();
  tap(550, 900);
  expect(answers).toEqual(['no 0', 'yes 0']);
});

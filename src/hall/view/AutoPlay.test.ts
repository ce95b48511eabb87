/*
 * Starts quick auto-play in a chapter and makes sure that it gets past step 104, then opens one
 * window at a time and expects ten seconds behind it to leave the step unchanged.
 */
import { expect, test } from 'vitest';
import { readersOf } from '../../../tests/headless/comeBack';

const comeBack = readersOf(10005);

test.each([
  ['the settings', 'btn_menu'],
  ['the recap', 'btn_huigu'],
  ['the save slots', 'btn_save'],
  ['the way home', 'btn_back'],
])('auto-play waits behind %s', async (_window, button) => {
  const { game } = await comeBack(1, 104);
  const { userCmd } = game.inside.UserData;
  await game.tapOn(game.find('btnQuick'));
  await game.advance(3000);
  const { step } = userCmd;
  expect(step).toBeGreaterThan(104);
  await game.tapOn(game.find(button));
  await game.advance(10_000);
  expect(userCmd.step).toBe(step);
});

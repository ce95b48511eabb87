import { expect, test } from 'vitest';
import { leftAt, remembers } from '../../tests/headless/device';
import { startGame } from '../../tests/headless/game';

test('a page that was left behind opens anew when the reader has read on in another one', async () => {
  const storage = remembers({ _saveStr: leftAt(10005, 1, 217) });
  const open = async () => {
    const game = await startGame({ storage });
    await game.advance(4500);
    await game.tapOn(game.find('btn_start'));
    await game.advance(500);
    return game;
  };
  const old = await open();
  const other = await open();
  old.world.comeBack();
  expect(old.world.isReopened).toBe(false);
  other.inside.UserData.userCmd.episodeId = 2;
  other.inside.UserData.setStep(525);
  await other.advance(100);
  // Both windows can be seen, and the old one goes on saving.
  await old.advance(12000);
  expect(storage.get('_saveStr')).toContain('"step":525');
  old.world.comeBack();
  expect(old.world.isReopened).toBe(true);
  const { EventCenter } = old.inside;
  EventCenter.instance.event(EventCenter.CLOSE_WEB);
  old.engine.storage.flush();
  expect(storage.get('_saveStr')).toContain('"step":525');
});

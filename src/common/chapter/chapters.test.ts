import { expect, test, vi } from 'vitest';
import { registry, startEngine } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';
import type { DIalogViewUI } from '#game/common/ui/DIalogViewUI';
import { World } from '../../../tests/headless/world';
import { whenChapterIsHere } from './chapters';

const network = vi.hoisted(() => ({ isDown: true }));

vi.mock('../../hall/view/zhang_5/index.ts', () => {
  if (network.isDown) throw new Error('offline');
  return { classes: { ChapterManger_5: class {} } };
});

test('a chapter that does not arrive is said to the reader, who can try again; then nobody waits for it', async () => {
  startEngine(new World({}).platform(() => {}));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const ready = vi.fn();
  const question = (): DIalogViewUI | undefined => LayerManager.popup.children[0] as DIalogViewUI;

  whenChapterIsHere(10005, ready);
  await vi.waitFor(() => expect(question()).toBeDefined());
  expect(ready).not.toHaveBeenCalled();

  network.isDown = false;
  question()?.btn_go.touch('click');
  expect(question()).toBeUndefined();
  await vi.waitFor(() => expect(ready).toHaveBeenCalledTimes(1));
  expect(registry.find('ChapterManger_5')).toBeDefined();

  whenChapterIsHere(10005, ready);
  expect(ready).toHaveBeenCalledTimes(2);
});

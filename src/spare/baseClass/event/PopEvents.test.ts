/*
 * Shows that a pop's switch reaches whoever listens for the closing page, because both events
 * carry the same name.
 */
import { expect, test, vi } from 'vitest';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { PopEvents } from './PopEvents';

test('whoever saves when the page closes also saves when a pop switches', () => {
  const save = vi.fn();
  EventCenter.instance.on(EventCenter.CLOSE_WEB, save, save);
  EventCenter.instance.event(PopEvents.CLOSE_CURRPOP, true);
  expect(save).toHaveBeenCalledOnce();
});

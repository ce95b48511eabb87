import { afterEach, expect, test, vi } from 'vitest';
import { SDk_PXA } from './SDk_PXA';

afterEach(() => vi.unstubAllGlobals());

test('a login is counted only where there is a script that counts', () => {
  const clickStat = vi.fn();
  const alert = vi.fn();
  vi.stubGlobal('alert', alert);
  SDk_PXA.initSDk();
  SDk_PXA.login();
  expect([alert.mock.calls, SDk_PXA.isOnline()]).toEqual([[], false]);
  vi.stubGlobal('PxaH5', { clickStat, pgv: clickStat });
  SDk_PXA.login();
  SDk_PXA.pgv();
  expect(clickStat.mock.calls).toEqual([['logininfo', { name: '' }], []]);
  expect(alert).toHaveBeenCalledWith('PxaH5 login');
});

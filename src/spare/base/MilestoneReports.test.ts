/*
 * Calls four of the reports with a stubbed `report` function on the page, and compares the names
 * and chapters that arrive there. The stored chapter '10004' comes back as a number, and the click
 * on the start button leaves no entry.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { startEngine } from '#engine';
import { World } from '../../../tests/headless/world';

// Otherwise the stubbed settings and `report` would outlive the test.
afterEach(() => vi.unstubAllGlobals());

test('a host app hears of the first reading and of finished chapters', async () => {
  const report = vi.fn();
  vi.stubGlobal('velmoraSettings', { variant: 'host' });
  vi.stubGlobal('report', report);
  startEngine(new World({ storage: new Map([['chapterId', '10004']]) }).platform(() => {}));
  const { MilestoneReports } = await import('./MilestoneReports');
  MilestoneReports.report_first_readingtime();
  MilestoneReports.report_finish_firstchapter();
  MilestoneReports.report_finish_recentchapter();
  MilestoneReports.report_click_ingame_readingbutton();
  expect(report.mock.calls.map(([, name, facts]) => [name, facts.chapterId])).toEqual([
    ['first_readingtime', undefined],
    ['finish_firstchapter', 10001],
    ['finish_recentchapter', 10004],
  ]);
});

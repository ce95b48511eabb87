/** Reports about the first and the latest chapter that a reader finishes, for a host app that wants to know. */
import { platform } from '#engine';
import { count, report, UsageReports } from '#game/base/UsageReports';

export class MilestoneReports extends UsageReports {
  /** When the reader opens the story for the first time. */
  static report_first_readingtime(): void {
    report('first_readingtime', { time: String(platform().today().getTime()) });
  }

  /** The start button of the title, which no host counts. */
  static report_click_ingame_readingbutton(): void {}

  static report_finish_firstchapter(): void {
    report('finish_firstchapter', { chapterId: 10001 });
  }

  static report_finish_recentchapter(): void {
    report('finish_recentchapter', { chapterId: this.userCmd.chapterId });
  }

  /** The way to the store, at the end of a chapter. */
  static setPxaTouchDown(): void {
    count('down', { index: this.userCmd.chapterId });
  }
}

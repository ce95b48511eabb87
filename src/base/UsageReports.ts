/** What the host app learns of the reading, and what a native shell counts. Without them, nothing is sent. */
import { callNative, platform } from '#engine';
import { BOOK_ID, HostCalls } from './HostCalls';
import { variant } from './variant';
import { UserCmd } from './vo/UserCmd';

export class UsageReports {
  static readonly userCmd = new UserCmd();
  static readonly bookid = BOOK_ID;

  /** When the current reading began, in milliseconds. */
  private static oldTimer = 0;

  static report_User_reading_progress(): void {
    report('user_reading_progress', this.place());
  }

  static report_show_choices(): void {
    report('show_choices', this.place());
  }

  /** The button's number, from 1, and its words. */
  static report_click_choicebutton(selectid: number, name: string): void {
    report('click_choicebutton', { ...this.place(), selectid, name });
  }

  /** One of the codes 1001 to 1014. */
  static report_click_otherbutton(id: number): void {
    report('click_otherbutton', { id });
  }

  /** Tells the host that a chapter has begun (1) or been read (2). */
  static sendRequest(chapterId: number, readState: 1 | 2): void {
    if (!variant.hasHost) return;
    HostCalls.sendRequest({ bookId: BOOK_ID, cmd: 'addReadChapterInfo', chapterId, readState }, () => {});
  }

  static setBeginChapterTimer(): void {
    this.oldTimer = platform().today().getTime();
  }

  /** How long the chapter took: hours, minutes and seconds, where the minutes go on counting beside the hours. */
  static getBeginChapterTimer(): string {
    const all = Math.floor((platform().today().getTime() - this.oldTimer) / 1000);
    const minutes = all > 60 ? Math.floor(all / 60) : 0;
    const hours = minutes > 60 ? Math.floor(minutes / 60) : 0;
    const time = `${hours} : ${minutes} : ${all > 60 ? all % 60 : all}`;
    count('readchapter', { timer: time, index: this.userCmd.chapterId });
    return time;
  }

  static setBannerInlogin(link: string): void {
    count('banner', { login: link });
  }

  static setBannerInReady(link: string): void {
    count('banner', { beginready: link });
  }

  static setBannerInReadyNow(link: string): void {
    count('banner', { ready: link });
  }

  static setBannerInFinish(chapterId: number): void {
    count('banner', { finish: chapterId });
  }

  static setBannerInChapter(chapterId: number): void {
    count('banner', { chapterc1: chapterId });
  }

  static setMobile(phone: string): void {
    count('mobile', { phone });
  }

  private static place(): object {
    const { chapterId, episodeId, step } = this.userCmd;
    return { chapterId, episodeId, step };
  }
}

export function report(name: string, payload: object): void {
  if (!variant.hasHost) return;
  const timestap = String(platform().today().getTime());
  HostCalls.report(BOOK_ID, name, { userid: UsageReports.userCmd.id, timestap, ...payload }, () => {});
}

/** The shell's counter reads an object in single quotes. */
export function count(event: string, facts: Record<string, string | number>): void {
  const text = Object.entries(facts).map(([name, value]) => `'${name}':'${escaped(String(value))}'`);
  callNative('demo.JSBridge', 'TrackCustomEvent', event, `{${text.join(',')}}`);
}

const escaped = (text: string): string => text.replace(/[\\']/g, '\\$&');

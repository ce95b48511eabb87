/** Where the reader is: chapter, episode, step (the row's number in the story) and index (its place in the table). */
import { QuickUtils } from '#game/base/tools/QuickUtils';

export class UserCmd {
  /** Stored at every change by `setStep` and `setIndex`. */
  step = 0;
  index = 0;
  /** Of the current row: 0 no dialogue, 1 dialogue, 2 comic strip. */
  state = 0;
  /** The host's user. No host tells it, so it stays 0. */
  readonly id = 0;

  /** 10001 to 10011 are the main chapters, 10012 to 10020 the side stories. */
  get chapterId(): number {
    return QuickUtils.getLocalVar('chapterId', 10001);
  }

  set chapterId(value: number) {
    QuickUtils.setLocalVar('chapterId', value);
  }

  get episodeId(): number {
    return QuickUtils.getLocalVar('episodeId', 1);
  }

  set episodeId(value: number) {
    QuickUtils.setLocalVar('episodeId', value);
  }
}

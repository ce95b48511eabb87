/** A chapter as the lists show it, and the request to open it at a place. */
import { BaseVo } from './BaseVo';

export class ChapterCmd extends BaseVo {
  titleName = '';
  txtContext = '';
  /** Portrait and name plate of a side story. */
  headpath = '';
  namepath = '';
  chapter = 1;
  /** 0 locked, 1 open. */
  state = 0;
  epsiode = 0;
  step = 0;
  index = 0;
  /** Where the panel of the step stands in its strip. */
  itemPos = 0;
  /** A place that the reader has saved: its step still finds the row when the story has grown since. */
  isSaved = false;

  constructor(given?: Partial<ChapterCmd>) {
    super();
    this.dataSource = given;
  }
}

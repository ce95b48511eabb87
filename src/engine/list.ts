/** Rows or a grid of equal cells, drawn from data; scrolls like a panel. */
import type { Control } from './control';
import { Panel } from './panel';

export class List extends Panel {
  spaceX = 0;
  spaceY = 0;
  columns = 1;

  /** Makes an empty cell. */
  makeCell: (() => Control) | undefined;
  /** Fills a cell with the data of its row. */
  drawCell: ((cell: Control, index: number) => void) | undefined;

  private rows: readonly object[] = [];

  /** Assigning a new array draws everything again. */
  get array(): readonly object[] {
    return this.rows;
  }
  set array(rows: readonly object[]) {
    this.rows = rows;
  }
}

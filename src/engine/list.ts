/** Rows or a grid of equal cells, drawn from data; scrolls like a panel. */
import type { Control } from './control';
import { Panel } from './panel';

export class List extends Panel {
  spaceX = 0;
  spaceY = 0;
  columns = 1;
  override glide = 0.98;

  /** Makes an empty cell. */
  makeCell: (() => Control) | undefined;
  /** Fills a cell with the data of its row, every time it comes into view. */
  drawCell: ((cell: Control, index: number) => void) | undefined;

  private rows: readonly object[] = [];
  /** Made when their row first comes into view, so that a long list opens as fast as a short one. */
  private cells: (Control | undefined)[] = [];
  private isArranging = false;

  constructor() {
    super();
    this.scrolls = true;
  }

  /** Assigning a new array draws everything again. */
  get array(): readonly object[] {
    return this.rows;
  }
  set array(rows: readonly object[]) {
    this.rows = rows;
    for (const cell of this.cells.splice(rows.length)) cell?.destroy();
    for (const cell of this.cells) if (cell) cell.visible = false;
    this.arrange();
    this.scrollY = Math.min(this.scrollY, this.scrollEnd);
  }

  override get scrollEnd(): number {
    const lines = Math.ceil(this.rows.length / this.columns);
    return Math.max(0, lines * this.pitch.y - this.spaceY - this.height);
  }

  protected override scrolled(): void {
    this.arrange();
  }

  protected override sizeChanged(): void {
    super.sizeChanged();
    this.arrange();
  }

  /** The picture that gives the cells their size has come. */
  protected override contentChanged(): void {
    this.arrange();
  }

  /** From the corner of one cell to that of the next. */
  private get pitch(): { x: number; y: number } {
    const first = this.cells[0];
    return { x: (first?.width ?? 0) + this.spaceX, y: (first?.height ?? 0) + this.spaceY };
  }

  private arrange(): void {
    if (this.isArranging || this.rows.length === 0) return;
    this.isArranging = true;
    this.cells[0] ??= this.addCell();
    const { x, y } = this.pitch;
    for (let i = 0; i < this.rows.length; i++) {
      const top = Math.floor(i / this.columns) * y;
      const isInView = top + y > this.scrollY && top < this.scrollY + this.height;
      const cell = isInView ? (this.cells[i] ?? this.addCell()) : this.cells[i];
      if (!cell) continue;
      this.cells[i] = cell;
      cell.x = (i % this.columns) * x;
      cell.y = top;
      if (isInView && !cell.visible) this.drawCell?.(cell, i);
      cell.visible = isInView;
    }
    this.isArranging = false;
  }

  private addCell(): Control {
    if (!this.makeCell) throw new Error(`The list ${this.name} does not know how to make a cell.`);
    const cell = this.addChild(this.makeCell());
    cell.visible = false;
    return cell;
  }
}

/** Which pages and strips lead to a row of the comic. A road can fork, so they are not simply all before it. */

import type { Page } from '#game/common/kit/page';
import type { StepInfoRow, StepTable } from '../chapter/StepTable';
import type { ComicScript } from './Comic';

export class Road {
  constructor(
    private readonly script: ComicScript,
    private readonly steps: typeof StepTable,
  ) {}

  /** The numbers of the pages, up to the one on which the row is read. */
  to(index: number): number[] {
    const { turns, turnsAtOnce } = this.script;
    const reached = index - (turnsAtOnce ? 1 : 0);
    const road = [turns.filter(turn => this.steps.getIndexByStep(turn.at) <= reached).length];
    while (road[0] > 0) road.unshift(this.pageBefore(road[0]));
    return road;
  }

  pageBefore(number: number): number {
    const { turns, pages } = this.script;
    const { from } = turns[number - 1];
    return from ? pages.indexOf(from) : number - 1;
  }

  /** The strips on the way, in order. */
  levels(road: readonly number[], index: number): number[] {
    const rows = road.flatMap((number, i) => {
      const next = road[i + 1];
      return this.rowsOf(number, next === undefined ? index : this.passageTo(next));
    });
    return [...new Set(rows.map(row => row.level).filter(level => level > 0))];
  }

  /** The last panel over a page, up to this row. */
  lastPanel(number: number, index: number): StepInfoRow | undefined {
    return this.rowsOf(number, index).findLast(row => row.level > 0 && row.heigth > 0);
  }

  /** The panel on which a reader at this row stands; nothing at a row that the page itself plays. */
  panelAt(number: number, index: number): StepInfoRow | undefined {
    const { step, level } = this.steps.setpArr[index];
    const { at, until = at } = this.describe(number);
    return level <= 0 && step >= at && step <= until ? undefined : this.lastPanel(number, index);
  }

  /** Where the reader is after turning back to a page: at its last row, or at the last panel over it. */
  endOf(number: number): StepInfoRow {
    const last = this.passageTo(number + 1) - 1;
    return this.panelAt(number, last) ?? this.steps.setpArr[last];
  }

  private rowsOf(number: number, until: number): StepInfoRow[] {
    // Made without `create`, a page has its description and nothing else.
    const first =
      number > 0 ? this.passageTo(number) + 1 : this.steps.getIndexByStep(new this.script.pages[0]().page.at);
    return this.steps.setpArr.slice(first, until + 1);
  }

  /** Made without `create`, a page has its description and nothing else. */
  private describe(number: number): Page<never> {
    return new this.script.pages[number]().page;
  }

  private passageTo(number: number): number {
    return this.steps.getIndexByStep(this.script.turns[number - 1].at);
  }
}

/** What has been said since the chapter began, as a script that opens at its end. */
import { box, image, label, layout, list, registry } from '#engine';
import { type HuiGuRecord, records } from '#game/base/records';
import { GameStateManger, GameStateType } from '#game/baseClass/fsm/GameStateManger';
import { LayerManager } from '#game/baseClass/LayerManager';
import { whenChapterIsHere } from '#game/common/chapter/chapters';
import type { StepTable } from '#game/common/chapter/StepTable';
import { fitPage } from '#game/common/ui/fitPage';
import { showRows, veil } from './parts';

const text = { fontSize: 28, color: '#3a2340' };
const WIDTH = 600;
const NARRATION = 2;

/** A line of the script. The speaker's name is written once more over the first, in colour. */
interface Line {
  name: string;
  text: string;
}

class LineItem extends layout(
  label('txt_line', { ...text, x: 24 }),
  label('txt_name', { ...text, x: 24, color: '#b9485c' }),
) {
  resize(): void {
    this.width = WIDTH;
    this.height = 54;
  }

  setData(line: Line): void {
    this.txt_line.text = line.text;
    this.txt_name.text = line.name;
  }
}

export class JuView extends layout(
  veil(0.6),
  box(
    'box_main',
    { y: 360, width: 750, height: 878, mouseEnabled: true },
    image('mainbg', { skin: 'pack/system/jubg.png' }),
    image({ skin: 'pack/system/jubg2.png', y: 809 }),
    // A chapter's script is far longer than a picture can be, so it is drawn line by line.
    list('panel_txt', { x: 51, y: 159, width: 646, height: 651, glide: 0.58 }),
    // An invisible label that breaks the words into lines.
    label('txt_context', { ...text, width: WIDTH, height: 1, wordWrap: true, visible: false }),
  ),
) {
  private isClosed = false;

  resize(): void {
    this.maskbg.height = LayerManager.FitScreenLong;
    fitPage(this.box_main, 360, 1238);
  }

  onAdd(): void {
    this.maskbg.on('click', this, this.closeClick);
    const { list } = records.recap;
    this.showWhenHere([...new Set(list.map(({ chapterId }) => chapterId))], list);
  }

  onRemove(): void {
    this.isClosed = true;
  }

  /** The words lie in the scripts of their chapters. */
  private showWhenHere([next, ...others]: number[], recap: readonly HuiGuRecord[]): void {
    if (this.isClosed) return;
    if (next === undefined) this.initData(recap);
    else
      whenChapterIsHere(
        next,
        () => this.showWhenHere(others, recap),
        () => this.showWhenHere(others, recap),
      );
  }

  private initData(recap: readonly HuiGuRecord[]): void {
    showRows(
      this.panel_txt,
      LineItem,
      recap.flatMap(record => this.getTxtContext(record)),
    );
    this.panel_txt.scrollY = this.panel_txt.scrollEnd;
  }

  private closeClick(): void {
    GameStateManger.instance.changeGameStateTo(GameStateType.GS_huigu);
  }

  /** The lines of a row that have been read. */
  private getTxtContext(record: HuiGuRecord): Line[] {
    const number = record.chapterId - 10000;
    const table = registry.find<typeof StepTable>(number === 1 ? 'StepInfo' : `StepInfo${number}`);
    const row = table?.getOldStepArr(record).find(({ step }) => step === record.step);
    if (!row || row.dialogArr.length === 0) return [];
    const speaker = row.roleType === NARRATION ? '空白' : row.nickname;
    const name = speaker && `${speaker}：`;
    this.txt_context.text = name + row.dialogArr.slice(0, record.flag + 1).join('');
    return this.txt_context.lines.map((line, i) => ({ name: i === 0 ? name : '', text: line }));
  }
}

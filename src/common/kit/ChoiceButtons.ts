/** The answers of a choice: they come in from the right, one after another, and go home together. */
import { type Control, image, label, layout } from '#engine';
import { GameTools } from '#game/common/chapter/GameTools';

const answerButton = <const N extends 1 | 2 | 3>(n: N) =>
  image(
    `btn_${n}`,
    { y: (n - 1) * 100, skin: 'pack/combg/dialog3.png', mouseEnabled: false },
    image(`select${n}`, { skin: 'pack/combg/dialog2.png', visible: false }),
    label(`txt_title${n}`, {
      x: 53,
      y: 12,
      width: 518,
      height: 50,
      fontSize: 32,
      color: '#ffffff',
      valign: 'middle',
    }),
  );

export class ChoiceButtons extends layout(answerButton(1), answerButton(2), answerButton(3)) {
  private shown: Control[] = [];
  private picked: ((answer: number) => void) | undefined;

  onAdd(): void {
    this.buttons.forEach(({ button, highlight }, i) => {
      button.on('press', this, () => {
        highlight.visible = true;
      });
      button.on('click', this, () => {
        highlight.visible = false;
        this.picked?.(i + 1);
      });
      button.on('leave', this, () => {
        highlight.visible = false;
      });
    });
  }

  /** `picked` gets the number of the answer, from 1. */
  show(titles: readonly string[], picked: (answer: number) => void): void {
    const buttons = this.buttons.slice(0, titles.length);
    buttons.forEach(({ title }, i) => {
      title.text = titles[i];
    });
    this.picked = picked;
    this.shown = buttons.map(({ button }) => button);
    GameTools.showSelectBtn(this.shown);
  }

  hide(): void {
    this.picked = undefined;
    GameTools.hideSelectBtn(this.shown);
  }

  private get buttons() {
    return [
      { button: this.btn_1, highlight: this.select1, title: this.txt_title1 },
      { button: this.btn_2, highlight: this.select2, title: this.txt_title2 },
      { button: this.btn_3, highlight: this.select3, title: this.txt_title3 },
    ];
  }
}

/** Says something to the reader, or asks: toasts and confirmations, the newest on top. */
import { create, type Image, type View } from '#engine';
import { QuickUtils } from '#game/base/tools/QuickUtils';
import { LayerManager } from '#game/baseClass/LayerManager';
import { playClick } from '../soundinfo/taps';
import { DIalogViewUI } from './DIalogViewUI';
import { SmallPopUI } from './SmallPopUI';

interface Question {
  content: string;
  title?: string;
  /** The right button. */
  confirm?: () => void;
  confirmText?: string;
  /** The left button. */
  cancel?: () => void;
  cancelText?: string;
}

export class AlterView {
  /** Stays until it is tapped. */
  static smallPop(text: string): SmallPopUI {
    const pop = create(SmallPopUI);
    pop.txt_context.text = text;
    pop.maskbg.on('click', pop, pop.destroy);
    return show(pop, pop.maskbg, pop.kuangbg);
  }

  /** Only the two buttons close it; it is gone before the answer is acted on. */
  static popAlter(question: Question): DIalogViewUI {
    const pop = create(DIalogViewUI);
    pop.txt_title.text = question.title ?? '提示';
    pop.txt_context.text = question.content;
    pop.btnTxt1.text = question.cancelText ?? '取消';
    pop.btnTxt2.text = question.confirmText ?? '确定';
    const answer = (act?: () => void) => (): void => {
      playClick();
      pop.destroy();
      act?.();
    };
    pop.btn_quit.on('click', pop, answer(question.cancel));
    pop.btn_go.on('click', pop, answer(question.confirm));
    pop.maskbg.mouseEnabled = true;
    return show(pop, pop.maskbg, pop.mainbg);
  }
}

function show<Pop extends View>(pop: Pop, mask: Image, content: Image): Pop {
  mask.height = LayerManager.FitScreenLong;
  QuickUtils.correctVFromTop(content);
  return LayerManager.popup.addChild(pop);
}

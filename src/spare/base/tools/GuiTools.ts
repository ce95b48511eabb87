/** Small helps for views: where things are, how a window pops up, numbers made of pictures, texts that scroll. */
import { Box, type Control, create, Image, type Label, Panel, type Point, tween } from '#engine';
import { LayerManager } from '#game/baseClass/LayerManager';

/** The height of an older design. */
const OLD_HEIGHT = 1136;

export class GuiTools {
  static get lOffset(): number {
    return LayerManager.lOffset;
  }

  static get rOffset(): number {
    return LayerManager.rOffset;
  }

  static get bOffset(): number {
    return LayerManager.bOffset;
  }

  /** Choice buttons go half as far as the middle of the screen. */
  static setSelectPos(gui?: Control): void {
    if (gui) gui.y -= LayerManager.lOffset / 2;
  }

  static correctFromLO(gui?: Control): void {
    if (gui) gui.x += LayerManager.lOffset;
  }

  static correctFromRO(gui?: Control): void {
    if (gui) gui.x += LayerManager.rOffset;
  }

  static correctFromBO(gui?: Control): void {
    if (gui) gui.y -= LayerManager.bOffset;
  }

  static correctOffset(): number {
    return (LayerManager.FitScreenLong - OLD_HEIGHT) / 2;
  }

  static correctVFromTop1(gui?: Control): void {
    if (gui) gui.y -= GuiTools.correctOffset();
  }

  /** Adds the places of all that the control lies in, without their scales. */
  static localToGlobal(sp?: Control, point?: Point, createNewPoint = false): Point | undefined {
    return shifted(1, sp, point, createNewPoint);
  }

  static globalToLocal(sp?: Control, point?: Point, createNewPoint = false): Point | undefined {
    return shifted(-1, sp, point, createNewPoint);
  }

  /** Pops up: a little too large, then as it should be. */
  static OpenGui(gui: Control | undefined, callback?: () => void, duration = 150): void {
    if (!gui) return;
    gui.scale = 0.9;
    const settle = (): void => tween.to(gui, { scale: 1 }, duration, { ended: callback });
    tween.to(gui, { scale: 1.1 }, duration, { ended: settle });
  }

  /** A picture for each character, `interval` apart; the symbol stands before the number. */
  static createNumberSprite(url: string, prefix: string, interval: number, number: number, symbol = ''): Box {
    const row = new Box();
    for (const [place, name] of [...(symbol ? [symbol] : []), ...String(number)].entries()) {
      const picture = row.addChild(create(Image));
      picture.skin = `${url}${prefix}${name}.png`;
      picture.x = place * interval;
    }
    return row;
  }

  /** A finger then moves the text within the height that the label has now. */
  static AddTextScroll(txt: Label): Panel {
    const panel = create(Panel);
    const { x, y, width, height, parent } = txt;
    Object.assign(panel, { x, y, width, height, scrolls: true });
    parent?.addChildAt(panel, parent.children.indexOf(txt));
    panel.addChild(txt);
    Object.assign(txt, { x: 0, y: 0, height: txt.textHeight });
    return panel;
  }
}

function shifted(
  sign: number,
  sp: Control | undefined,
  point: Point | undefined,
  isNew: boolean,
): Point | undefined {
  if (!sp || !point) return point;
  const moved = isNew ? { ...point } : point;
  for (let at = sp.parent; at; at = at.parent) {
    moved.x += sign * at.x;
    moved.y += sign * at.y;
  }
  return moved;
}

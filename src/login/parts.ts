/** What the reader's windows have in common: the veil behind them, their head, their tabs and their lists. */
import { box, button, type Control, create, image, type List, label, type View } from '#engine';
import { black, centred } from '#game/common/kit/parts';
import { BaseButtonAnim } from '#game/tool/BaseButtonAnim';

/** Darkens what lies below, and keeps taps from it. */
export const veil = (alpha = 0) => image('maskbg', { ...black, alpha, mouseEnabled: true });

const onTab = {
  x: 48,
  y: 102,
  ...centred,
  color: '#ffffff',
  align: 'center',
  valign: 'middle',
} as const;

/** Written from top to bottom: one character below the other, and a Latin name turned. */
const downwards = (word: string) =>
  /^[a-z]/i.test(word)
    ? label({ ...onTab, width: 204, height: 96, fontSize: 44, rotation: 90, text: word })
    : label({ ...onTab, width: 96, height: 204, fontSize: 32, text: column(word) });

export const column = (text: string): string => [...text].join('\n');

/** The name of the window, and the way out. */
export const head = (sign: string, name: string) =>
  box(
    'box_top',
    { x: -1, y: 169 },
    image({ skin: 'pack/system/titleline.png', x: 101, y: 119 }),
    box(
      'box_title',
      { x: 236 },
      image({ skin: 'pack/system/titlebg.png' }),
      image('iconbg', { skin: sign, x: 46, y: 68, width: 48, height: 48, ...centred }),
      image({ skin: 'pack/system/point.png', x: 100, y: 65 }),
      image({ skin: 'pack/system/point.png', x: 240, y: 65 }),
      label('txtName', {
        x: 108,
        y: 40,
        width: 132,
        height: 56,
        fontSize: 40,
        color: '#ffe9b8',
        align: 'center',
        valign: 'middle',
        text: name,
      }),
    ),
    button('closebtn', {
      skin: 'pack/system/closebg1.png',
      x: 701,
      y: 48,
      ...centred,
      hitArea: { x: -14, y: -14, width: 94, height: 94 },
    }),
  );

const redPoint = <const Name extends string>(name: Name, x: number, y: number) =>
  image(name, { skin: 'pack/system/redpoint.png', x, y, visible: false });

/** Hangs from the foot of a window. Its names: the tab, what shows while it is chosen, its red point. */
export const footTab = <const Tab extends string, const Chosen extends string, const Point extends string>(
  [tab, chosen, point]: readonly [Tab, Chosen, Point],
  x: number,
  words: string,
) =>
  box(
    tab,
    { x, y: 1341, hitArea: { x: -10, y: -70, width: 135, height: 205 } },
    image({ skin: 'pack/system/tagbg1.png', y: -70 }),
    image(chosen, { skin: 'pack/system/tabbg2.png', y: -14, visible: false }),
    label({
      x: 17.5,
      y: 14,
      width: 80,
      height: 90,
      fontSize: 34,
      leading: 4,
      color: '#ffffff',
      align: 'center',
      valign: 'middle',
      wordWrap: true,
      text: words,
    }),
    redPoint(point, 92, -78),
  );

/** Stands at the left of a page, its word from top to bottom. */
export const sideTab = <const Tab extends string, const Chosen extends string, const Point extends string>(
  [tab, chosen, point]: readonly [Tab, Chosen, Point],
  y: number,
  word: string,
) =>
  box(
    tab,
    { x: 14, y, width: 96, height: 204 },
    image({ skin: 'pack/system/btn2.png' }),
    image(chosen, { skin: 'pack/system/btn1.png', visible: false }),
    downwards(word),
    redPoint(point, 76, -6),
  );

/** Buttons that give way under the finger. */
export function giveWay(...buttons: Control[]): void {
  const answer = new BaseButtonAnim();
  answer.btnAniType = 'BigToSmallType';
  answer.allBtnVec = buttons;
  answer.addEvent();
}

interface Row<Fact> extends View {
  setData(fact: Fact): void;
}

/** Fills a list: each fact in a row of this class, made when it first comes into view. */
export function showRows<Fact extends object>(
  list: List,
  Item: new () => Row<Fact>,
  facts: readonly Fact[],
): void {
  list.makeCell = () => create(Item);
  list.drawCell = (cell, index) => (cell as Row<Fact>).setData(facts[index]);
  list.array = facts;
}

/**
 * Layouts are data: the controls of a view in drawing order. Those with a name become typed members of the
 * view. What several layouts share is a function that returns a part, or `parts` for several side by side.
 *
 *   export class CardUI extends layout(
 *     image('mainbg', { skin: 'pack/common/BG.png' }),
 *     box('box_btn', { x: 40, y: 900 }, button('btn_ok', { skin: 'pack/common/ok.png' })),
 *     animation('ani1', { box_btn: { y: [[0, 950], [8, 900]] } }),
 *   ) {}
 */
import { Button } from './button';
import { Box, type Control } from './control';
import { Image } from './image';
import { Label } from './label';
import { List } from './list';
import { Mask } from './mask';
import { Panel } from './panel';
import { TextInput } from './text-input';
import { Timeline, type TimelineKeys } from './timeline';
import { create, type Hook, View } from './view';

export interface Part<Members extends object = object> {
  /** Makes the control, hangs it into its parent and gives it to the view under its name. */
  place(parent: Control, view: View): void;
  /** Only the compiler looks at this: the members that the part gives to its view. */
  members?: Members;
}

/** The members of several parts, as one type. */
export type MembersOf<Parts extends readonly Part[]> = Parts extends readonly [
  Part<infer First>,
  ...infer Rest extends Part[],
]
  ? First & MembersOf<Rest>
  : object;

type Place = Partial<
  Pick<
    Control,
    | 'x'
    | 'y'
    | 'width'
    | 'height'
    | 'anchorX'
    | 'anchorY'
    | 'scale'
    | 'scaleX'
    | 'scaleY'
    | 'rotation'
    | 'alpha'
    | 'visible'
    | 'mouseEnabled'
    | 'mouseThrough'
    | 'sloppyTaps'
    | 'hitArea'
  >
>;

/** A word of the layout language: with a name the control becomes a member of the view. */
interface Word<Kind extends Control, Look> {
  <const Name extends string, Inside extends Part[]>(
    name: Name,
    look?: Look,
    ...inside: Inside
  ): Part<Record<Name, Kind> & MembersOf<Inside>>;
  <Inside extends Part[]>(look: Look, ...inside: Inside): Part<MembersOf<Inside>>;
}

function word<Kind extends Control, Own extends keyof Kind = never>(
  Class: new () => Kind,
): Word<Kind, Place & Partial<Pick<Kind, Own>>> {
  const describe = (...words: (string | object | Part)[]): Part => {
    const name = typeof words[0] === 'string' ? (words.shift() as string) : '';
    const [look = {}, ...inside] = words as [object?, ...Part[]];
    return {
      place(parent, view) {
        put(create(Class), name, look, parent, view, inside);
      },
    };
  };
  return describe as Word<Kind, Place & Partial<Pick<Kind, Own>>>;
}

function put(
  control: Control,
  name: string,
  look: object,
  parent: Control,
  view: View,
  inside: readonly Part[] = [],
): void {
  Object.assign(control, look);
  control.name = name;
  parent.addChild(control);
  if (name) Object.assign(view, { [name]: control });
  for (const part of inside) part.place(control, view);
}

type LabelLook =
  'text' | 'font' | 'fontSize' | 'color' | 'bold' | 'align' | 'valign' | 'leading' | 'wordWrap' | 'overflow';

export const box = word<Box>(Box);
export const image = word<Image, 'skin' | 'sizeGrid'>(Image);
export const label = word<Label, LabelLook>(Label);
export const button = word<Button, 'skin' | 'sizeGrid' | 'label' | 'labelSize' | 'labelColor' | 'gray'>(
  Button,
);
/** Clips what lies in it, and scrolls it when asked to. */
export const panel = word<Panel, 'scrolls' | 'glide'>(Panel);
export const list = word<List, 'spaceX' | 'spaceY' | 'columns' | 'glide'>(List);
export const input = word<
  TextInput,
  'skin' | 'text' | 'prompt' | 'promptColor' | 'fontSize' | 'color' | 'align' | 'maxChars' | 'digitsOnly'
>(TextInput);

/** Inside a picture or a box: only what lies under it is drawn, and moving it reveals the rest. */
export function mask<const Name extends string>(name: Name, look: Place): Part<Record<Name, Mask>> {
  return {
    place(parent, view) {
      const shape = create(Mask);
      put(shape, name, look, parent, view);
      parent.mask = shape;
    },
  };
}

/** A view inside the view, complete before the outer one's hooks run. What its constructor wants comes last. */
export function component<const Name extends string, Args extends unknown[], Kind extends View>(
  name: Name,
  Class: (new (...args: Args) => Kind) & { hooks?: readonly Hook[] },
  look: Place = {},
  ...args: Args
): Part<Record<Name, Kind>> {
  return {
    place(parent, view) {
      put(create(Class, ...args), name, look, parent, view);
    },
  };
}

/** An animation of the controls around it; it never starts by itself. */
export function animation<const Name extends string>(
  name: Name,
  keys: TimelineKeys,
): Part<Record<Name, Timeline>> {
  return {
    place(_parent, view) {
      Object.assign(view, { [name]: new Timeline(view, keys) });
    },
  };
}

/** Several parts side by side, for fragments that are more than one control. */
export function parts<Inside extends Part[]>(...inside: Inside): Part<MembersOf<Inside>> {
  return {
    place(parent, view) {
      for (const part of inside) part.place(parent, view);
    },
  };
}

/** The pictures in these parts, to be loaded before the parts are made. */
export function picturesOf(parts: readonly Part[], view = new View()): string[] {
  for (const part of parts) part.place(view, view);
  const skins = (control: Control): string[] => [
    ...(control instanceof Image && control.skin ? [control.skin] : []),
    ...control.children.flatMap(skins),
  ];
  const found = skins(view);
  view.destroy();
  return found;
}

interface LayoutClass<Members extends object> {
  new (): View & Members;
  readonly hooks: readonly Hook[];
}

export function layout<Inside extends Part[]>(...inside: Inside): LayoutClass<MembersOf<Inside>> {
  class Layout extends View {
    layOut(): void {
      for (const part of inside) part.place(this, this);
    }
  }
  return Layout as unknown as LayoutClass<MembersOf<Inside>>;
}

/** A picture of the pack: its size in design pixels and how it is drawn. */

/** SVG markup. Painters return it and compose each other's; ids inside must be unique (see `uid`). */
export type Drawing = string;

export interface Picture {
  width: number;
  height: number;
  draw: () => Drawing;
}

/** From a path that the game asks for to the picture it gets. */
export type Catalogue = Record<string, Picture>;

export const picture = (width: number, height: number, draw: () => Drawing): Picture => ({
  width,
  height,
  draw,
});

/** A window onto a larger picture: `x`, `y` is its top-left corner there. */
export const cut = (whole: Picture, x: number, y: number, width: number, height: number): Picture =>
  picture(width, height, () => `<g transform="translate(${-x} ${-y})">${whole.draw()}</g>`);

let lastId = 0;
/** A fresh id for a gradient, clip path or filter. */
export const uid = (name: string): string => `${name}-${++lastId}`;

/** Drawing the same picture twice must give the same text, because the pack keeps pictures by their content. */
export const startIds = (): void => {
  lastId = 0;
};

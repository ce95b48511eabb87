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

let lastId = 0;
/** A fresh id for a gradient, clip path or filter. */
export const uid = (name: string): string => `${name}-${++lastId}`;

/** Drawing the same picture twice must give the same text, because the pack keeps pictures by their content. */
export const startIds = (): void => {
  lastId = 0;
};

/** What can be seen of a drawing through a `shape` that gets it as its fill. Its light reaches nothing outside. */
export const through = (
  width: number,
  height: number,
  drawing: Drawing,
  shape: (fill: string) => Drawing,
): Drawing => {
  const id = uid('view');
  return `<pattern id="${id}" patternUnits="userSpaceOnUse" width="${width}" height="${height}">${drawing}</pattern>${shape(`url(#${id})`)}`;
};

/** A picture of something that goes on beyond its edges, like a place: it can be set into another picture. */
export const view = (width: number, height: number, draw: () => Drawing): Picture =>
  picture(width, height, () =>
    through(width, height, draw(), fill => `<rect width="${width}" height="${height}" fill="${fill}"/>`),
  );

/** A window onto a larger picture: `x`, `y` is its top-left corner there. */
export const cut = (whole: Picture, x: number, y: number, width: number, height: number): Picture =>
  view(width, height, () => `<g transform="translate(${-x} ${-y})">${whole.draw()}</g>`);

/** A piece of another state of a picture, to lie over the first one: a glance, a hand. Where it ends inside it is soft. */
export const patch = (whole: Picture, x: number, y: number, width: number, height: number): Picture =>
  picture(width, height, () => {
    const id = uid('patch');
    const soft = (isInside: boolean): number => (isInside ? 12 : -24);
    const [left, top] = [soft(x > 0), soft(y > 0)];
    const [right, bottom] = [width - soft(x + width < whole.width), height - soft(y + height < whole.height)];
    const area = `x="0" y="0" width="${width}" height="${height}"`;
    return `<filter id="${id}s" x="-10%" y="-10%" width="120%" height="120%"><feGaussianBlur stdDeviation="6"/></filter><mask id="${id}" maskUnits="userSpaceOnUse" ${area}><path d="M${left} ${top}H${right}V${bottom}H${left}z" fill="#ffffff" filter="url(#${id}s)"/></mask><g mask="url(#${id})">${cut(whole, x, y, width, height).draw()}</g>`;
  });

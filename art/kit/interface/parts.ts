/** What all interface pictures are made of: surfaces with a light from above, a glow, a line of text. */
import { colours } from '#art/kit/colours';
import { type Drawing, uid } from '#art/picture';

type Stop = string | [colour: string, opacity: number];

/** Gives the paint of a gradient to whoever draws with it. */
export function blend(stops: Stop[], draw: (paint: string) => Drawing, direction = 'x2="0" y2="1"'): Drawing {
  const id = uid('blend');
  const marks = stops.map((stop, i) => {
    const [colour, opacity] = typeof stop === 'string' ? [stop, 1] : stop;
    return `<stop offset="${i / (stops.length - 1)}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
  });
  return `<linearGradient id="${id}" ${direction}>${marks.join('')}</linearGradient>${draw(`url(#${id})`)}`;
}

export interface Surface {
  x?: number;
  y?: number;
  width: number;
  height: number;
  radius?: number;
  /** From top to bottom. */
  fill: Stop[];
  edge?: string;
  edgeWidth?: number;
  /** How far its shadow falls. */
  lift?: number;
}

export function surface(options: Surface): Drawing {
  const { x = 0, y = 0, width, height, radius = 24, fill, edge, edgeWidth = 4, lift = 0 } = options;
  const half = edge ? edgeWidth / 2 : 0;
  const box = (grow: number, down: number, more: string) =>
    `<rect x="${x + half - grow}" y="${y + half - grow + down}" width="${width - half * 2 + grow * 2}" ` +
    `height="${height - half * 2 + grow * 2}" rx="${radius + grow}" ${more}/>`;
  const shadow = lift
    ? [0.35, 0.7, 1].map(share =>
        box(lift * share * 0.5, lift * 0.7, `fill="${colours.night}" opacity=".13"`),
      )
    : [];
  const stroke = edge ? `stroke="${edge}" stroke-width="${edgeWidth}"` : '';
  return shadow.join('') + blend(fill, paint => box(0, 0, `fill="${paint}" ${stroke}`));
}

/** A thin line along the inside of a surface. */
export function inset(width: number, height: number, gap: number, radius: number, colour: string, more = '') {
  return (
    `<rect x="${gap}" y="${gap}" width="${width - gap * 2}" height="${height - gap * 2}" rx="${radius}" ` +
    `fill="none" stroke="${colour}" stroke-width="3" ${more}/>`
  );
}

interface Writing {
  size: number;
  fill?: string;
  align?: 'start' | 'middle' | 'end';
  /** Drawn around the letters. */
  outline?: string;
  outlineWidth?: number;
  more?: string;
}

/** One line whose middle lies at y. */
export function write(words: string, x: number, y: number, options: Writing): Drawing {
  const { size, fill = colours.paper, align = 'middle', outline, outlineWidth = 6, more = '' } = options;
  const line = (paint: string) =>
    `<text x="${x}" y="${y + size * 0.36}" font-size="${size}" text-anchor="${align}" ${paint} ${more}>${words}</text>`;
  const around = outline
    ? line(`fill="${outline}" stroke="${outline}" stroke-width="${outlineWidth}" stroke-linejoin="round"`)
    : '';
  return around + line(`fill="${fill}"`);
}

/** Four rays: a star, a spark, a light far away. */
export const spark = (x: number, y: number, size: number, colour: string = colours.glow): Drawing => {
  const waist = size * 0.16;
  return (
    `<path d="M${x} ${y - size}Q${x + waist} ${y - waist} ${x + size} ${y}Q${x + waist} ${y + waist} ${x} ${y + size}` +
    `Q${x - waist} ${y + waist} ${x - size} ${y}Q${x - waist} ${y - waist} ${x} ${y - size}Z" fill="${colour}"/>`
  );
};

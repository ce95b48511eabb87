/** Cloth: a shape with light, folds and an edge. Its soft shadows are gradients, which cost a tenth of a blur. */
import { curve, move, type Path, ribbon, shape, stroke } from '../geometry';
import { inside, linear } from '../paint';

export interface Fabric {
  light: string;
  colour: string;
  shade: string;
  deep: string;
  line: string;
}

/** Five tones from light to line, without their `#`. */
export const fabric = (tones: string): Fabric => {
  const [light = '', colour = '', shade = '', deep = '', line = ''] = tones
    .split(' ')
    .map(tone => `#${tone}`);
  return { light, colour, shade, deep, line };
};

/** A fold falls along its path: a ridge in the light, a line, and a shadow beside it. */
export type Fold = readonly [path: Path, width: number];
/** Where the form turns away from the light, and the side on which it is darkest. */
export type Soft = readonly [path: Path, darkest: 'left' | 'right'];

export interface Folds {
  folds?: readonly Fold[];
  soft?: readonly Soft[];
  /** Shadows with a hard edge. */
  hard?: readonly Path[];
  /** Creases drawn with the pen. */
  lines?: readonly Path[];
  /** Ridges that catch the light. */
  ridges?: readonly Path[];
  /** The lamp behind somebody touches this edge. */
  rim?: boolean;
  /** Stripes and seams, below the shadows. */
  pattern?: string;
}

/** A lamp that fits every room: it is seen at night and gone by day. */
export const lamp = '#ffdcae';

const box = (path: Path): [left: number, top: number, right: number, bottom: number] => {
  const xs = path.map(([x]) => x);
  const ys = path.map(([, y]) => y);
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
};

const softly = ([path, darkest]: Soft, colour: string): string => {
  const [left, top, right] = box(path);
  const [from, to] = darkest === 'right' ? [left, right] : [right, left];
  const fill = linear(
    [from, top],
    [to, top],
    [
      [0, colour, 0],
      [0.55, colour, 0.26],
      [1, colour, 0.6],
    ],
  );
  return fill.defs + shape(path, fill.fill);
};

export const cloth = (
  outline: Path,
  fabric: Fabric,
  { folds = [], soft = [], hard = [], lines = [], ridges = [], rim = false, pattern = '' }: Folds = {},
): string => {
  const [left, top, right, bottom] = box(outline);
  const fill = linear(
    [left, top],
    [right, bottom],
    [
      [0, fabric.light],
      [0.45, fabric.colour],
      [1, fabric.shade],
    ],
  );
  const d = curve(outline, true);
  const surface = [
    pattern,
    ...soft.map(each => softly(each, fabric.deep)),
    ...hard.map(path => shape(path, fabric.deep, 'fill-opacity=".5"')),
    ...folds.map(([path, width]) =>
      [
        stroke(move(path, width * -0.42, 0), width * 0.34, fabric.light, 0.6, 0, 'fill-opacity=".5"'),
        stroke(move(path, width * 0.34, 0), width, fabric.deep, 0.62, 0, 'fill-opacity=".55"'),
        width > 16 ? stroke(path, 2.8, fabric.line, 0.3, 0, 'fill-opacity=".85"') : '',
      ].join(''),
    ),
    ...ridges.map(path => stroke(path, 7, fabric.light, 0.4, 0, 'fill-opacity=".55"')),
    ...lines.map(path => stroke(path, 3.6, fabric.line, 0.3)),
  ].join('');
  return [
    fill.defs,
    rim ? `<path d="${d}" fill="${lamp}" transform="translate(3.4 -2.6)"/>` : '',
    `<path d="${d}" fill="${fabric.line}" stroke="${fabric.line}" stroke-width="2.4" stroke-linejoin="round" transform="translate(${rim ? '-0.8 1.2' : '1.2 1.4'})"/>`,
    `<path d="${d}" fill="${fill.fill}"/>`,
    // a clip costs as much as all the rest: folds alone keep inside by themselves
    pattern || soft.length || hard.length ? inside(d, surface) : surface,
  ].join('');
};

/** A braid along an edge, with its own light. */
export const trim = (
  path: Path,
  width: number,
  metal = { light: '#ffe9a0', colour: '#e8a83a', line: '#4a2010' },
): string => {
  const band = (wide: number): string => ribbon(path, () => wide, path.length * 3).outline;
  return [
    `<path d="${band(width + 3)}" fill="${metal.line}"/>`,
    `<path d="${band(width)}" fill="${metal.colour}"/>`,
    `<path d="${band(width * 0.4)}" fill="${metal.light}" transform="translate(-${width * 0.14} -${width * 0.14})"/>`,
  ].join('');
};

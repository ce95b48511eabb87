/** Anything with a surface: its shadow is the same shape moved towards the light. */

import { mix } from '#art/kit/tone';
import { curve, type Path, shape, stroke } from './geometry';
import { brush, inside, linear } from './paint';
import { add, between, distance, type Point, quarter, toward } from './points';
import { softened, steps } from './soft';

export interface Fabric {
  light: string;
  colour: string;
  shade: string;
  deep: string;
  line: string;
  /** Skin, or as tight as skin: it has no folds. */
  smooth?: boolean;
}

/** A fold: a path, and how thick it is at its strongest place. */
export type Fold = readonly [path: Path, width: number];

/** Line widths scale with the person; single objects use the default size. Reset it after each drawing. */
export const drawFor = (head = 160, edge = Number.POSITIVE_INFINITY): void => {
  Object.assign(brush, { grain: head / 160, bottom: edge });
};
export const isBelow = (y: number): boolean => y > brush.bottom;

export interface Surface {
  /** Where the light comes from, and how deep the shadow reaches into the shape. */
  light?: Point;
  depth?: number;
  folds?: readonly Fold[];
  /** Ridges that catch the light. */
  ridges?: readonly Fold[];
  /** Where the form turns away from the light, with a hard edge. */
  dark?: readonly Path[];
  /** Shadows that other things throw on it. */
  cast?: readonly Path[];
  /** Anything else that is seen only on it: pockets, seams. */
  more?: string;
  /** Thickness of the line around it; 1 is the usual one. */
  pen?: number;
  /** Where it is lightest and darkest, if that is not its own outline's corners. */
  tone?: readonly [Point, Point];
  /** A place that stays in the light, because the shape grows out of another one there. */
  root?: readonly [at: Point, radius: number];
  /** The part of the outline that has a line; elsewhere it runs on into what lies below. */
  edge?: Path;
}

export const surface = (
  outline: Path,
  fabric: Fabric,
  {
    light = [-0.8, -0.6],
    depth = 14,
    folds = [],
    ridges = [],
    cast = [],
    dark = [],
    more = '',
    pen = 1,
    edge,
    tone,
    root,
  }: Surface = {},
): string => {
  const wide = pen * 1.8 * brush.grain;
  const xs = outline.map(([x]) => x);
  const ys = outline.map(([, y]) => y);
  if (isBelow(Math.min(...ys))) return '';
  const [from, to] = tone ?? [
    [Math.min(...xs), Math.min(...ys)],
    [Math.max(...xs), Math.max(...ys)],
  ];
  const fill = linear(
    [from[0], from[1]],
    [to[0], to[1]],
    [
      [0, fabric.light],
      [0.5, fabric.colour],
      [1, fabric.shade],
    ],
  );
  const d = curve(outline, true);
  const moved = (times: number): string =>
    `transform="translate(${(light[0] * depth * times).toFixed(1)} ${(light[1] * depth * times).toFixed(1)})"`;
  return [
    fill.defs,
    edge?.length === 0
      ? ''
      : edge
        ? `<path d="${curve(edge)}" fill="none" stroke="${fabric.line}" stroke-width="${wide * 1.7}" stroke-linejoin="round" transform="translate(${-light[0] * wide * 0.35} ${-light[1] * wide * 0.35})"/>`
        : `<path d="${d}" fill="${fabric.line}" stroke="${fabric.line}" stroke-width="${wide}" stroke-linejoin="round" transform="translate(${-light[0] * wide * 0.45} ${-light[1] * wide * 0.45})"/>`,
    `<path d="${d}" fill="${root ? fill.fill : mix(fabric.shade, fabric.deep, 0.25)}"/>`,
    inside(
      d,
      [
        root ? `<path d="${d}" fill="${mix(fabric.shade, fabric.deep, 0.25)}"/>` : '',
        // light thrown back on the edge fades into the shadow
        ...steps(depth * 0.16).map(
          ({ at }, index, { length }) =>
            `<path d="${d}" fill="${mix(fabric.shade, fabric.deep, 0.25 + (0.35 * (index + 1)) / length)}" ${moved(0.35 + at / (depth || 1))}/>`,
        ),
        `<path d="${d}" fill="${mix(fabric.colour, fabric.shade, 0.7)}" ${moved(0.86)}/>`,
        `<path d="${d}" fill="${fill.fill}" ${moved(1)}/>`,
        ...dark.map(
          path =>
            shape(
              path,
              mix(fabric.colour, fabric.deep, 0.28),
              `transform="translate(${-2.4 * brush.grain} ${-1.2 * brush.grain})" fill-opacity=".7"`,
            ) + shape(path, mix(fabric.shade, fabric.deep, 0.16)),
        ),
        dark.length
          ? softened(
              dark
                .map(path =>
                  shape(
                    path,
                    fabric.deep,
                    `fill-opacity=".4" transform="translate(${depth * 0.5} ${depth * 0.4})"`,
                  ),
                )
                .join(''),
              5 * brush.grain,
            )
          : '',
        root
          ? steps(root[1] * 0.12)
              .map(
                ({ at, cover }) =>
                  `<circle cx="${root[0][0]}" cy="${root[0][1]}" r="${root[1] - at}" fill="${fill.fill}" fill-opacity="${cover}"/>`,
              )
              .join('')
          : '',
        cast.length
          ? softened(
              cast.map(path => shape(path, fabric.deep, 'fill-opacity=".6"')).join(''),
              4 * brush.grain,
            )
          : '',
        ...(fabric.smooth ? [] : folds).map(
          ([path, width]) =>
            stroke(path, width * 1.4, fabric.deep, 0.16, 0, 'fill-opacity=".42"') +
            stroke(
              path.slice(0, 2).concat([between(path.at(-2) as Point, path.at(-1) as Point, 0.4) as Point]),
              Math.min(2.2 * brush.grain, width * 0.36),
              fabric.line,
              0.2,
              0,
              'fill-opacity=".7"',
            ),
        ),
        ...(fabric.smooth ? [] : ridges).map(([path, width]) =>
          stroke(path, width, fabric.light, 0.45, 0, 'fill-opacity=".75"'),
        ),
        more,
      ].join(''),
    ),
  ].join('');
};

/** Folds that run from one place, where cloth is held or pressed, towards others. */
export const fan = (from: Point, ends: readonly Point[], width: number, sag = 0.12): Fold[] =>
  ends.map((end, index) => {
    const bow = add(
      between(from, end, 0.5),
      quarter(toward(from, end)),
      distance(from, end) * sag * (index % 2 ? -1 : 1),
    );
    return [[from, bow, end], width * (1 - index * 0.12)];
  });

/** What people sit and lie on, in heads from the same place on the ground as their stances. */

import { type Fabric, surface } from '../draw/fabric';
import { fabrics } from '../draw/fabrics';
import { type Knot, type Path, path, stroke } from '../draw/geometry';
import type { Point } from '../draw/points';
import type { StanceName } from './flat';
import type { Furniture } from './things';

interface Spot {
  at: Point;
  /** A head, in the picture's units. */
  unit: number;
}

const { wood, pad, sheets, white, rubber } = fabrics;

/** Places `across,up`, as in stances. */
const places = ({ at: [x, ground], unit }: Spot, text: string): Path =>
  path(text).map(([across, up, smooth]): Knot => [x + across * unit, ground - up * unit, smooth]);

const piece = (spot: Spot, outline: string, fabric: Fabric, depth = 0.05): string =>
  surface(places(spot, outline), fabric, { depth: spot.unit * depth });

/** An office chair turned to the left. */
const chairBeside = (spot: Spot): string =>
  [
    piece(spot, '0.1,1.7! 0.34,1.7! 0.3,0.4! 0.14,0.4!', pad),
    piece(spot, '-0.7,0.12! -0.68,0.26 0.1,0.5 0.34,0.5 1.16,0.26 1.18,0.12! 0.3,0.3 0.16,0.3', pad, 0.03),
    piece(spot, '0.86,1.9 0.96,2.6 1,3.6 1.1,4.1 1.34,4.06 1.36,3.5 1.24,2.4 1.1,1.84', pad, 0.08),
    piece(spot, '-0.86,2.06 -0.8,2.2 0.2,2.24 1.06,2.2 1.14,2 0.9,1.78 -0.6,1.76 -0.84,1.86', pad, 0.08),
  ].join('');

/** Its back, for somebody who looks away from us. */
const chairBehind = (spot: Spot, glow = '#46c8f4'): string =>
  [
    piece(spot, '-0.1,1.8! 0.12,1.8! 0.12,0.4! -0.1,0.4!', pad),
    piece(spot, '-1.04,0.1! -1,0.26 -0.1,0.52 0.12,0.52 1,0.26 1.04,0.1! 0.1,0.3 -0.08,0.3', pad, 0.03),
    piece(spot, '-1,2.3 -0.94,1.9 0,1.8 0.94,1.9 1,2.3 0,2.4', pad, 0.08),
    piece(
      spot,
      '-0.86,2.2 -0.94,2.8 -0.84,3.24 -0.5,3.42 0,3.46 0.5,3.42 0.84,3.24 0.94,2.8 0.86,2.2 0.5,2.02 0,1.98 -0.5,2.02',
      pad,
      0.1,
    ),
    stroke(places(spot, '-0.56,2.2 -0.64,2.7 -0.5,3.26'), spot.unit * 0.05, glow, 0.5, 0.4),
    stroke(places(spot, '0.56,2.2 0.64,2.7 0.5,3.26'), spot.unit * 0.05, glow, 0.5, 0.4),
  ].join('');

/** Stands to the left, with a screen that we see from behind. */
const deskBeside = (spot: Spot): string =>
  [
    piece(spot, '-2.3,2.7! -2.1,2.7! -2.1,0.06! -2.3,0.06!', wood),
    piece(spot, '-2.44,2.92! -1,2.92! -0.84,2.76! -0.84,2.66! -2.44,2.66!', wood, 0.04),
    piece(spot, '-2.36,3! -2.3,4.1! -2.18,4.1! -2.16,3!', pad, 0.04),
    piece(spot, '-2.42,2.92! -1.5,2.92! -1.5,2.98! -2.42,3!', rubber, 0.02),
  ].join('');

const bed = (spot: Spot, wide = 2.1): string =>
  [
    piece(spot, `${-wide},0.9! ${wide},0.9! ${wide},0.16! ${-wide},0.16!`, wood),
    piece(
      spot,
      `${-wide},2.5 ${-wide * 0.5},2.62 ${wide * 0.5},2.6 ${wide},2.5 ${wide + 0.06},1.6 ${wide},0.8! 0,0.7 ${-wide},0.8! ${-wide - 0.06},1.6`,
      sheets,
      0.12,
    ),
  ].join('');

/** A mattress seen a little from above, with a pillow at its left end. */
const mattress = (spot: Spot): string =>
  [
    piece(spot, '-3,1.3! 4.5,1.3! 4.7,-0.1! -3.2,-0.1!', sheets, 0.05),
    piece(spot, '-3.2,-0.1! 4.7,-0.1! 4.7,-0.56! -3.2,-0.56!', wood, 0.05),
    piece(spot, '-2.9,1.1 -2.2,1.34 -1.2,1.24 -1,0.7 -1.3,0.2 -2.2,0.06 -3,0.22 -3.04,0.7', white, 0.1),
  ].join('');

const opening = ([x, y]: Point, rx: number, ry: number, edge: Fabric, filled: Fabric): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${edge.light}" stroke="${edge.line}" stroke-width="${rx * 0.06}"/><ellipse cx="${x}" cy="${y + ry * 0.1}" rx="${rx * 0.82}" ry="${ry * 0.74}" fill="${filled.colour}"/>`;

/** A mug between two hands, a bowl in one. */
const mug = ([x, y]: Point, unit: number): string => {
  const spot: Spot = { at: [x, y], unit };
  const handle = places(spot, '0.2,0.14 0.38,0.12 0.36,-0.16 0.18,-0.18');
  return [
    stroke(handle, unit * 0.1, fabrics.canvas.line, 0.5, 0.8),
    stroke(handle, unit * 0.07, fabrics.canvas.colour, 0.5, 0.8),
    piece(spot, '-0.24,0.3! -0.22,-0.2 -0.14,-0.32 0.14,-0.32 0.22,-0.2 0.24,0.3!', fabrics.canvas, 0.05),
    opening([x, y - unit * 0.3], unit * 0.24, unit * 0.08, white, fabrics.leather),
    stroke(
      places(spot, '-0.06,0.44 -0.12,0.62 0,0.76 -0.06,0.96'),
      unit * 0.07,
      '#ffffff',
      0.5,
      0,
      'fill-opacity=".5"',
    ),
  ].join('');
};

const bowl = ([x, y]: Point, unit: number): string =>
  piece(
    { at: [x, y], unit },
    '-0.42,0.2! -0.34,-0.08 -0.16,-0.24 0.16,-0.24 0.34,-0.08 0.42,0.2!',
    fabrics.canvas,
    0.06,
  ) + opening([x, y - unit * 0.2], unit * 0.42, unit * 0.12, fabrics.canvas, white);

const inHands = (spot: Spot, thing: typeof mug, across: number, up: number): string =>
  thing([spot.at[0] + across * spot.unit, spot.at[1] - up * spot.unit], spot.unit);

/** Behind somebody, between body and hands, and before all. */
const furniture: Partial<Record<StanceName, (spot: Spot) => Furniture>> = {
  atDesk: spot => [chairBeside(spot) + deskBeside(spot), '', ''],
  atDeskBehind: spot => ['', '', chairBehind(spot)],
  eating: spot => [chairBeside(spot), inHands(spot, bowl, -1.3, 3.86), ''],
  onBed: spot => [bed(spot), inHands(spot, mug, -0.18, 3.86), ''],
  asleep: spot => [mattress(spot), '', ''],
};

/** All of it is drawn for somebody turned to the left. */
export const furnitureOf = (stance: StanceName, spot: Spot, mirror: boolean): Furniture => {
  const [behind, held, over] = furniture[stance]?.(spot) ?? ['', '', ''];
  const turned = (drawing: string): string =>
    mirror && drawing ? `<g transform="translate(${2 * spot.at[0]} 0) scale(-1 1)">${drawing}</g>` : drawing;
  return [turned(behind), turned(held), turned(over)];
};

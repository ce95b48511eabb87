/** A set seen through a camera: what is built in centimetres comes out in true perspective. */
import { type Colour, darker, type Grade, lighter, regrade } from '#art/kit/tone';
import { type Drawing, uid } from '#art/picture';
import type { Frame } from './planes';

/** Right, up from the floor, into the picture. */
type Spot = readonly [x: number, y: number, z: number];
type Flat = readonly [number, number];

export interface Camera {
  eye: Spot;
  /** The point of the picture that lies straight ahead: its y is the horizon. */
  centre: Flat;
  /** Pixels of one centimetre at one centimetre's distance. */
  lens: number;
  /** Degrees to the right. */
  turn?: number;
  /** What will be seen: nothing far outside it is drawn. */
  frame: Frame;
}

/** A flat part of the set. Everything on it is given in its own centimetres: `u` along, `v` up (or in). */
export interface Surface {
  at: (u: number, v: number) => Flat;
  shape: (points: readonly Flat[], fill: string, more?: string) => Drawing;
  rect: (u: number, v: number, width: number, height: number, fill: string, more?: string) => Drawing;
  disc: (u: number, v: number, radius: number, fill: string, more?: string) => Drawing;
  /** A drawing of that size (its own top left at 0, 0) laid on the surface; wide ones in `strips`, to stay true. */
  print: (u: number, v: number, width: number, height: number, drawing: Drawing, strips?: number) => Drawing;
}

export interface Stage {
  colour: Grade;
  /** Picture point and pixels per centimetre of a spot. */
  look: (spot: Spot) => { x: number; y: number; scale: number };
  surface: (origin: Spot, u: Spot, v: Spot) => Surface;
  /** Faces us, like a back wall. */
  wall: (x: number, y: number, z: number) => Surface;
  /** Runs into the picture, like a side wall: `u` is depth. */
  side: (x: number, y: number, z: number) => Surface;
  /** Lies flat: `u` goes right, `v` goes in. */
  floor: (x: number, y: number, z: number) => Surface;
  box: (at: Spot, size: Spot, colour: Colour, more?: string) => Drawing;
  /**
   * A drawing in centimetres that stands upright and faces us; y goes down, its foot at 0, 0. With a `reach`
   * around its foot it is left out as soon as nobody would see it.
   */
  stand: (spot: Spot, drawing: Drawing, reach?: number) => Drawing;
  /** The same for what shines by itself: lamps, screens, neon. */
  shine: (spot: Spot, drawing: Drawing) => Drawing;
}

/** Nothing nearer than this is drawn. */
const NEAR = 60;

/** The part of a polygon where `inside` is not negative. */
const keep = <Point extends readonly number[]>(
  corners: readonly Point[],
  inside: (point: Point) => number,
): readonly Point[] =>
  corners.flatMap((corner, index) => {
    const next = corners[(index + 1) % corners.length] as Point;
    const [here, there] = [inside(corner), inside(next)];
    const kept = here >= 0 ? [corner] : [];
    if (here >= 0 === there >= 0) return kept;
    const share = here / (here - there);
    return [
      ...kept,
      corner.map((value, axis) => value + ((next[axis] as number) - value) * share) as unknown as Point,
    ];
  });

export const stage = (camera: Camera, colour: Grade): Stage => {
  const [eyeX, eyeY, eyeZ] = camera.eye;
  const angle = ((camera.turn ?? 0) * Math.PI) / 180;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);

  const { left, top, width: seenWidth, height: seenHeight } = camera.frame;
  const borders: readonly ((point: Flat) => number)[] = [
    ([x]) => x - left + seenWidth,
    ([x]) => left + seenWidth * 2 - x,
    ([, y]) => y - top + seenHeight,
    ([, y]) => top + seenHeight * 2 - y,
  ];
  /** Whether something that reaches so far around a point can be in the picture. */
  const seen = (x: number, y: number, reach = 0) => borders.every(border => border([x, y]) >= -reach);

  const touches = (xs: readonly number[], ys: readonly number[]) =>
    Math.max(...xs) > left &&
    Math.min(...xs) < left + seenWidth &&
    Math.max(...ys) > top &&
    Math.min(...ys) < top + seenHeight;

  const view = ([x, y, z]: Spot): Spot => {
    const dx = x - eyeX;
    const dz = z - eyeZ;
    return [dx * cos - dz * sin, y - eyeY, dx * sin + dz * cos];
  };
  const project = ([x, y, z]: Spot): Flat => [
    camera.centre[0] + (camera.lens * x) / z,
    camera.centre[1] - (camera.lens * y) / z,
  ];

  const polygon = (spots: readonly Spot[], fill: string, more = ''): Drawing => {
    const before = keep(spots.map(view), ([, , z]) => z - NEAR);
    const points = borders.reduce<readonly Flat[]>(keep, before.map(project));
    if (points.length < 3) return '';
    return `<path d="M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z" fill="${fill}" ${more}/>`;
  };

  const surface = (origin: Spot, u: Spot, v: Spot): Surface => {
    const spot = ([a, b]: Flat): Spot => [
      origin[0] + u[0] * a + v[0] * b,
      origin[1] + u[1] * a + v[1] * b,
      origin[2] + u[2] * a + v[2] * b,
    ];
    const shape: Surface['shape'] = (points, fill, more) => polygon(points.map(spot), fill, more);
    return {
      at: (a, b) => project(view(spot([a, b]))),
      shape,
      rect: (a, b, width, height, fill, more) =>
        shape(
          [
            [a, b],
            [a + width, b],
            [a + width, b + height],
            [a, b + height],
          ],
          fill,
          more,
        ),
      disc: (a, b, radius, fill, more) =>
        shape(
          Array.from({ length: 28 }, (_, index): Flat => {
            const t = (index * Math.PI) / 14;
            return [a + Math.cos(t) * radius, b + Math.sin(t) * radius];
          }),
          fill,
          more,
        ),
      print: (a, b, width, height, drawing, strips = 1) => {
        const step = width / strips;
        return Array.from({ length: strips }, (_, index) => {
          const left = index * step;
          const [x, y] = project(view(spot([a + left, b + height])));
          const [x1, y1] = project(view(spot([a + left + step, b + height])));
          const [x2, y2] = project(view(spot([a + left, b])));
          const matrix = [
            (x1 - x) / step,
            (y1 - y) / step,
            (x2 - x) / height,
            (y2 - y) / height,
            x - ((x1 - x) / step) * left,
            y - ((y1 - y) / step) * left,
          ].map(value => value.toFixed(4));
          if (!touches([x, x1, x2, x1 + x2 - x], [y, y1, y2, y1 + y2 - y])) return '';
          const id = uid('strip');
          const seam = strips > 1 ? 0.6 : 0;
          return `<clipPath id="${id}"><rect x="${left}" width="${step + seam}" height="${height}"/></clipPath>
            <g transform="matrix(${matrix.join(' ')})"><g clip-path="url(#${id})">${drawing}</g></g>`;
        }).join('');
      },
    };
  };

  const wall: Stage['wall'] = (x, y, z) => surface([x, y, z], [1, 0, 0], [0, 1, 0]);
  const side: Stage['side'] = (x, y, z) => surface([x, y, z], [0, 0, 1], [0, 1, 0]);
  const floor: Stage['floor'] = (x, y, z) => surface([x, y, z], [1, 0, 0], [0, 0, 1]);

  const look: Stage['look'] = spot => {
    const before = view(spot);
    const [x, y] = project(before);
    return { x, y, scale: camera.lens / before[2] };
  };

  const shine: Stage['shine'] = (spot, drawing) => {
    const { x, y, scale } = look(spot);
    if (scale <= 0 || !seen(x, y, scale * 200)) return '';
    return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${scale.toFixed(4)})">${drawing}</g>`;
  };

  return {
    colour,
    look,
    surface,
    wall,
    side,
    floor,
    box: ([x, y, z], [width, height, depth], local, more = '') => {
      const base = colour(local);
      const edge = `stroke="${darker(base, 0.45)}" stroke-width="3" stroke-linejoin="round" ${more}`;
      const shown: Drawing[] = [];
      if (eyeX < x) shown.push(side(x, y, z).rect(0, 0, depth, height, darker(base, 0.26), edge));
      if (eyeX > x + width)
        shown.push(side(x + width, y, z).rect(0, 0, depth, height, darker(base, 0.26), edge));
      if (eyeY > y + height)
        shown.push(floor(x, y + height, z).rect(0, 0, width, depth, lighter(base, 0.22), edge));
      if (eyeY < y) shown.push(floor(x, y, z).rect(0, 0, width, depth, darker(base, 0.4), edge));
      shown.push(wall(x, y, z).rect(0, 0, width, height, base, edge));
      return shown.join('');
    },
    shine,
    stand: (spot, drawing, reach) => {
      const { x, y, scale } = look(spot);
      const size = scale * (reach ?? 0);
      if (reach && !touches([x - size, x + size], [y - size, y + size])) return '';
      return shine(spot, regrade(drawing, colour));
    },
  };
};

/** Things that play a part: a seat, two soles, a cup of tea. */
import { type Fabric, surface } from '../people/draw/fabric';
import { fabrics } from '../people/draw/fabrics';
import { path, stroke } from '../people/draw/geometry';

const put = (drawing: string, x: number, y: number, size: number, turn = 0): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawing}</g>`;

/** A player's chair from in front; 220 wide, its seat at `y`. */
export const seat = (x: number, y: number, size: number, turn = 0): string =>
  put(
    [
      surface(path('-14,40! 14,40! 14,130! -14,130!'), fabrics.rubber, { depth: 4 }),
      surface(path('-96,128 0,112 96,128 100,146! 0,136 -100,146!'), fabrics.pad, { depth: 6 }),
      surface(path('-86,20 -92,-90 -74,-220 -40,-268 0,-276 40,-268 74,-220 92,-90 86,20'), fabrics.pad, {
        depth: 14,
      }),
      stroke(path('-62,0 -66,-90 -50,-210'), 11, '#ff7a5a', 0.5, 0.5) +
        stroke(path('62,0 66,-90 50,-210'), 11, '#ff7a5a', 0.5, 0.5),
      // a pillow for the head, with the cafe's paw on it
      surface(path('-50,-222 0,-234 50,-222 54,-190 46,-164 0,-156 -46,-164 -54,-190'), fabrics.rubber, {
        depth: 8,
      }),
      '<g fill="#ff7a5a"><ellipse cy="-186" rx="13" ry="10"/><circle cx="-15" cy="-199" r="5"/><circle cx="-5" cy="-207" r="5"/><circle cx="6" cy="-207" r="5"/><circle cx="16" cy="-199" r="5"/></g>',
      surface(path('-106,10 0,-8 106,10 112,36 90,54 0,60 -90,54 -112,36'), fabrics.pad, { depth: 12 }),
    ].join(''),
    x,
    y,
    size,
    turn,
  );

const tread: Fabric = {
  light: '#fff6ea',
  colour: '#f0e2d4',
  shade: '#c8b0ac',
  deep: '#8a6a78',
  line: '#3a1020',
};

export type Toes = 'calm' | 'offended' | 'ashamed';

/** The sole of a sports shoe, 100 wide. With a feeling it has a face. */
export const sole = (x: number, y: number, size: number, turn: number, toes: Toes = 'calm'): string => {
  const ridges = [-66, -48, 66, 84]
    .map(up => stroke(path(`-30,${up} 0,${up - 9} 30,${up}`), 7, '#d8a89c', 0.5, 0.6))
    .join('');
  const dots = (way: 1 | -1): string =>
    [-1, 1]
      .map(
        side =>
          `<circle cx="${side * 20}" cy="-8" r="8" fill="#20142e"/><circle cx="${side * 20 - 3}" cy="-11" r="3" fill="#fff"/>${stroke(path(`${side * 34},${-28 - 6 * way} ${side * 8},${-28 + 8 * way}`), 7, '#20142e', 0.5, 0.7)}`,
      )
      .join('');
  const faces: Record<Toes, string> = {
    calm: `${stroke(path('-30,-14 0,-24 30,-14'), 7, '#d8a89c', 0.5, 0.6)}${stroke(path('-26,12 0,4 26,12'), 7, '#d8a89c', 0.5, 0.6)}`,
    offended: `${dots(1)}${stroke(path('-16,24 0,14 16,24'), 7, '#20142e', 0.5, 0.6)}`,
    ashamed: `${dots(-1)}${stroke(path('-14,20 -5,14 5,22 14,16'), 6, '#20142e', 0.5, 0.6)}<ellipse cx="-34" cy="10" rx="9" ry="5" fill="#ff7a6a" fill-opacity=".7"/><ellipse cx="34" cy="10" rx="9" ry="5" fill="#ff7a6a" fill-opacity=".7"/><path d="M50 -60q18 26 4 36q-16 -2 -4 -36z" fill="#a8e4ff" stroke="#3a6a9a" stroke-width="4"/>`,
  };
  return put(
    [
      surface(
        path('0,-128 62,-108 74,-40 58,30 64,90 36,132 -36,132 -64,90 -58,30 -74,-40 -62,-108'),
        fabrics.canvas,
        { depth: 12 },
      ),
      surface(path('0,-112 48,-96 58,-40 44,30 50,84 28,116 -28,116 -50,84 -44,30 -58,-40 -48,-96'), tread, {
        depth: 7,
      }),
      ridges,
      faces[toes],
    ].join(''),
    x,
    y,
    size,
    turn,
  );
};

const tea: Fabric = {
  light: '#f8d8b0',
  colour: '#dca874',
  shade: '#b47c54',
  deep: '#744a3c',
  line: '#38201c',
};

const STRAW = '<path d="M-7 0H9L16 110H0Z" fill="#ff7a6a" stroke="#38201c" stroke-width="4"/>';

/** Milk tea with pearls, 140 wide, 260 high; the straw ends at `x`, `y`, unless it has other ones. */
export const bubbleTea = (x: number, y: number, size: number, turn = 0, straws = STRAW): string => {
  const pearls = [-36, -14, 10, 34, -26, 0, 24, -12, 14]
    .map(
      (across, index) =>
        `<circle cx="${across}" cy="${286 - Math.floor(index / 4) * 20}" r="11" fill="#3a1c24"/><circle cx="${across - 3}" cy="${282 - Math.floor(index / 4) * 20}" r="3" fill="#fff" fill-opacity=".7"/>`,
    )
    .join('');
  return put(
    [
      straws,
      surface(path('-62,104! 62,104! 48,306! -48,306!'), tea, { depth: 12 }),
      pearls,
      surface(path('-70,108! -58,82 0,70 58,82 70,108!'), fabrics.rubber, { depth: 6 }),
      '<rect x="-46" y="150" width="92" height="70" rx="14" fill="#fff6e4"/><circle cx="-16" cy="180" r="5" fill="#38201c"/><circle cx="16" cy="180" r="5" fill="#38201c"/><path d="M-10 194q10 10 20 0" fill="none" stroke="#38201c" stroke-width="4" stroke-linecap="round"/>',
    ].join(''),
    x,
    y,
    size,
    turn,
  );
};

export const toothpick = (x: number, y: number, size: number, turn: number): string =>
  put(
    stroke(path('-60,0 60,0'), 12, '#4a2a18', 0.5, 0.4) + stroke(path('-57,0 57,0'), 7, '#f8dca8', 0.5, 0.4),
    x,
    y,
    size,
    turn,
  );

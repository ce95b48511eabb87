/** The cafe's dog, called 掉线: asleep on his cushion, awake, barking, on his way. */
import { type Fabric, surface } from './draw/fabric';
import { fabrics } from './draw/fabrics';
import { path, stroke } from './draw/geometry';

const fur: Fabric = {
  light: '#ffcf8a',
  colour: '#f2a04c',
  shade: '#cf7434',
  deep: '#8a4424',
  line: '#47201a',
};
const cream: Fabric = {
  light: '#ffffff',
  colour: '#fff0dc',
  shade: '#e6c4a8',
  deep: '#a87c6c',
  line: '#47201a',
};
const red = fabrics.canvas;

const put = (drawing: string, x: number, y: number, size: number, turn = 0): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawing}</g>`;
const ball = (x: number, y: number, r: number): string =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#20101c"/><circle cx="${x - r * 0.3}" cy="${y - r * 0.36}" r="${r * 0.34}" fill="#ffffff"/>`;

/** His head as he looks up at somebody: we look past his ears. */
export const dogFromBehind = (x: number, y: number, size: number): string => {
  const ear = (side: number): string =>
    surface(path(`${36 * side},-70 ${78 * side},-150! ${100 * side},-30`), fur, { depth: 10 });
  const head = surface(path('0,-92 62,-80 104,-30 124,60 124,160! -124,160! -124,60 -104,-30 -62,-80'), fur, {
    depth: 16,
  });
  return put(ear(-1) + ear(1) + head, x, y, size);
};

/** The dog's face from in front, 200 wide: asleep with one eye open, or barking. */
export const dogFace = (x: number, y: number, size: number, does: 'wakes' | 'barks' | 'proud'): string => {
  const ear = (side: number): string =>
    surface(path(`${52 * side},-70 ${84 * side},-142! ${104 * side},-40 ${80 * side},-20`), fur, {
      depth: 8,
    }) + surface(path(`${66 * side},-74 ${82 * side},-118! ${90 * side},-50`), cream, { depth: 4 });
  const mouth =
    does === 'barks'
      ? [
          // the chin goes down with the jaw
          surface(path('-66,40 66,40 66,100 40,144 0,154 -40,144 -66,100'), cream, { depth: 8 }),
          surface(
            path('-46,36 0,24 46,36 50,88 26,128 0,136 -26,128 -50,88'),
            { ...red, colour: '#8a2030', light: '#a82c3c' },
            { depth: 6 },
          ),
          '<path d="M-30 98Q0 76 30 98Q28 126 0 130Q-28 126 -30 98Z" fill="#ff8a8a"/><path d="M-38 42l12 22l10 -24zM38 42l-12 22l-10 -24z" fill="#ffffff"/>',
        ].join('')
      : stroke(path('-34,48 -16,60 0,46 16,60 34,48'), 6, cream.line, 0.5, 0.5);
  const eye = (side: number): string => {
    if (does === 'proud' || (does === 'wakes' && side < 0))
      return stroke(path(`${62 * side},-8 ${44 * side},-20 ${26 * side},-6`), 8, fur.line, 0.5, 0.5);
    return ball(44 * side, -10, does === 'barks' ? 15 : 17);
  };
  return put(
    [
      ear(-1) + ear(1),
      surface(
        path('0,-92 56,-84 96,-40 112,14 84,66 40,92 0,100 -40,92 -84,66 -112,14 -96,-40 -56,-84'),
        fur,
        { depth: 14 },
      ),
      surface(path('0,-10 30,6 70,20 98,26 80,66 40,90 0,98 -40,90 -80,66 -98,26 -70,20 -30,6'), cream, {
        depth: 8,
      }),
      `<ellipse cx="-40" cy="-48" rx="15" ry="10" fill="#fff0dc"/><ellipse cx="40" cy="-48" rx="15" ry="10" fill="#fff0dc"/>`,
      mouth,
      eye(-1) + eye(1),
      '<path d="M-18 14Q0 4 18 14Q14 32 0 34Q-14 32 -18 14Z" fill="#20101c"/><ellipse cx="-5" cy="16" rx="6" ry="3" fill="#ffffff" fill-opacity=".7"/>',
    ].join(''),
    x,
    y,
    size,
  );
};

/** Rolled up on its cushion, 420 wide. */
export const dogAsleep = (x: number, y: number, size: number): string => {
  return put(
    [
      surface(path('-250,10 -200,50 0,66 200,50 250,10 200,-30 0,-40 -200,-30'), red, { depth: 16 }),
      surface(path('-190,10 -160,-90 -60,-150 60,-150 160,-96 190,-10 150,30 0,40 -140,34'), fur, {
        depth: 22,
      }),
      surface(path('90,30 150,-10 200,-60 214,-10 190,34 130,48'), cream, { depth: 12 }),
      surface(path('-130,-70 -104,-128! -84,-66'), fur, { depth: 6 }),
      surface(path('-70,-72 -34,-124! -26,-54'), fur, { depth: 6 }),
      surface(path('-208,8 -180,-50 -120,-80 -50,-70 -16,-20 -40,26 -110,40 -180,34'), fur, { depth: 12 }),
      surface(path('-212,10 -170,-12 -120,0 -80,22 -120,40 -180,36'), cream, { depth: 7 }),
      stroke(path('-156,-20 -140,-10 -122,-18'), 6, fur.line, 0.5, 0.5) +
        stroke(path('-92,-24 -74,-12 -56,-22'), 6, fur.line, 0.5, 0.5),
      '<ellipse cx="-196" cy="2" rx="13" ry="10" fill="#20101c"/>',
      surface(path('-30,20 0,-4 40,30 10,40'), { ...fabrics.blue }, { depth: 5 }),
    ].join(''),
    x,
    y,
    size,
  );
};

/** Sits up and looks at whoever looks at it, 200 wide; its chin is at 0, 0. */
export const dogSits = (x: number, y: number, size: number, turn = 0): string =>
  put(
    [
      surface(path('70,330 150,352 190,300 176,236 140,252 146,296 96,290'), fur, { depth: 10 }),
      surface(path('-70,50 0,30 70,50 104,190 128,330 110,412 0,424 -110,412 -128,330 -104,190'), fur, {
        depth: 18,
      }),
      surface(path('-56,70 0,50 56,70 66,170 36,250 0,276 -36,250 -66,170'), cream, { depth: 12, edge: [] }),
      ...[-1, 1].map(
        side =>
          surface(path(`${58 * side},200 ${62 * side},396 ${14 * side},396 ${10 * side},210`), fur, {
            depth: 9,
          }) +
          surface(
            path(`${74 * side},396 ${40 * side},376 ${6 * side},396 ${8 * side},424 ${72 * side},424`),
            cream,
            {
              depth: 7,
            },
          ),
      ),
    ].join('') + dogFace(0, 0, 1.05, 'proud'),
    x,
    y,
    size,
    turn,
  );

/** On its way, tail up, 400 wide, to the left. */
export const dogTrots = (x: number, y: number, size: number): string => {
  const leg = (at: number, to: number, back = false): string =>
    surface(
      path(
        `${at - 22},-90 ${at + 26},-90 ${at + 16 + to * 0.5},-40 ${to + at + 12},6 ${to + at - 20},6 ${at - 16 + to * 0.5},-44`,
      ),
      back ? { ...fur, colour: fur.shade, light: fur.shade } : fur,
      { depth: 7 },
    );
  return put(
    [
      leg(-60, 34, true) + leg(110, -30, true),
      surface(path('130,-170 150,-240 210,-250 226,-200 190,-180 180,-150 140,-130'), cream, { depth: 10 }),
      surface(path('-120,-150 -40,-186 90,-182 156,-150 160,-90 100,-64 0,-62 -90,-70'), fur, { depth: 18 }),
      surface(path('-110,-110 -60,-76 20,-66 90,-68 20,-54 -70,-60'), cream, { depth: 6 }),
      leg(-84, -40) + leg(134, 26),
      surface(path('-146,-190 -80,-190 -70,-120 -140,-110'), fabrics.blue, { depth: 6 }),
      put(dogFace(0, 0, 1, 'proud'), -140, -214, 0.78, -8),
    ].join(''),
    x,
    y,
    size,
  );
};

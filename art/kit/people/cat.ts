/** Zeko, who owns the base in Shanghai: sits upright, and waits until somebody bows. */
import { type Fabric, surface } from './draw/fabric';
import { path, stroke } from './draw/geometry';

const fur: Fabric = {
  light: '#c6cee6',
  colour: '#98a4c6',
  shade: '#6f7ba6',
  deep: '#4a5282',
  line: '#2a2648',
};
const bib: Fabric = {
  light: '#ffffff',
  colour: '#f6f2ff',
  shade: '#ccc8e6',
  deep: '#8e8ab0',
  line: '#2a2648',
};
const collar: Fabric = {
  light: '#8fe0c0',
  colour: '#3f9f7f',
  shade: '#2f7a64',
  deep: '#1c5044',
  line: '#123a30',
};

const whiskers = [-1, 1]
  .flatMap(side => [-6, 6, 18].map(y => `M${side * 40} ${20 + y * 0.5}L${side * 128} ${y + 12}`))
  .join('');

/** Its face, 230 wide: it has seen everybody, and is impressed by nobody. */
export const catFace = (isContent = false): string => {
  const ear = (side: number): string =>
    surface(path(`${30 * side},-72 ${78 * side},-150! ${104 * side},-38!`), fur, { depth: 8 }) +
    `<path d="M${52 * side} -76L${78 * side} -124L${90 * side} -52z" fill="#f2a8b8"/>`;
  const eye = (side: number): string =>
    isContent
      ? stroke(path(`${66 * side},-6 ${46 * side},8 ${26 * side},-4`), 7, fur.line, 0.5, 0.5)
      : `<path d="M${22 * side} -10Q${46 * side} -18 ${72 * side} -14Q${66 * side} 14 ${46 * side} 14Q${28 * side} 12 ${22 * side} -10z" fill="#ffd24a" stroke="${fur.line}" stroke-width="5"/><ellipse cx="${46 * side}" cy="0" rx="6" ry="12" fill="#1c1836"/><path d="M${18 * side} -12Q${46 * side} -24 ${78 * side} -16" fill="none" stroke="${fur.line}" stroke-width="9" stroke-linecap="round"/>`;
  return [
    ear(-1) + ear(1),
    surface(path('0,-96 62,-84 104,-34 112,20 78,66 0,84 -78,66 -112,20 -104,-34 -62,-84'), fur, {
      depth: 14,
    }),
    surface(path('0,-2 30,18 58,40 40,66 0,78 -40,66 -58,40 -30,18'), bib, { depth: 7 }),
    `<path d="M-14 -92L-9 -56M0 -96V-54M14 -92L9 -56" stroke="${fur.deep}" stroke-width="8" stroke-linecap="round"/>`,
    eye(-1) + eye(1),
    `<path d="M-12 22H12L0 35z" fill="#e8788c" stroke="${fur.line}" stroke-width="4" stroke-linejoin="round"/>`,
    stroke(path('-24,44 -10,52 0,38 10,52 24,44'), 5, fur.line, 0.5, 0.5),
    `<path d="${whiskers}" stroke="#ffffff" stroke-width="3" stroke-linecap="round" stroke-opacity=".9"/>`,
  ].join('');
};

/** From in front, 460 high; it sits at 0, 0. */
export const cat = (isContent = false): string =>
  [
    surface(path('90,-20 170,-10 214,-60 190,-110 170,-84 176,-56 140,-40 86,-50'), fur, { depth: 8 }),
    surface(
      path('0,-300 62,-270 92,-190 124,-90 116,-10 60,2 -60,2 -116,-10 -124,-90 -92,-190 -62,-270'),
      fur,
      {
        depth: 20,
      },
    ),
    surface(path('0,-270 36,-240 44,-160 34,-80 0,-60 -34,-80 -44,-160 -36,-240'), bib, { depth: 8 }),
    ...[-1, 1].map(
      side =>
        surface(
          path(
            `${8 * side},-130 ${54 * side},-130 ${58 * side},-30 ${64 * side},4 ${10 * side},4 ${6 * side},-40`,
          ),
          fur,
          { depth: 8 },
        ) +
        surface(path(`${6 * side},-20 ${38 * side},-28 ${68 * side},-12 ${64 * side},6 ${8 * side},6`), bib, {
          depth: 4,
        }),
    ),
    surface(path('-66,-282 0,-262 66,-282 70,-258 0,-236 -70,-258'), collar, { depth: 4 }),
    `<circle cy="-226" r="19" fill="#ffd24a" stroke="#2a2648" stroke-width="6"/>`,
    `<g transform="translate(0 -352)">${catFace(isContent)}</g>`,
  ].join('');

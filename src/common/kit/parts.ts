/** Fragments that many layouts share. */
import { box, image, type Part } from '#engine';

/** Something over a darkened scene. The dark reaches beyond the edges of taller screens. */
export const dim = <const Name extends string, Inside extends Part[]>(name: Name, ...inside: Inside) =>
  box(
    name,
    { width: 750, height: 1624 },
    image({
      skin: 'pack/common/zhezhao.png',
      y: -200,
      width: 750,
      height: 2024,
      sizeGrid: '30,28,25,31',
      alpha: 0.5,
    }),
    ...inside,
  );

/** A tall picture drawn as several, one under the other: each with the height at which it begins. */
export const stack = (x: number, ...pictures: [skin: string, y: number][]): Part[] =>
  pictures.map(([skin, y]) => image({ skin, x, y }));

/** A picture wider than the screen, drawn as two. */
export const panorama = <const Name extends string>(name: Name, path: string, look = {}) =>
  box(name, look, image({ skin: `${path}_1.jpg` }), image({ x: 1354, skin: `${path}_2.jpg` }));

/** Fragments that many layouts share. */

import { box, image, type Part } from '#engine';
import { DESIGN } from '#game/tool/design';

/** Placed by its middle, about which it also turns and grows. */
export const centred = { anchorX: 0.5, anchorY: 0.5 } as const;

/** As large as the design. */
export const screen = DESIGN;

/** The whole screen, to grow about its middle. */
export const aboutMiddle = { ...screen, x: 375, y: 812, ...centred } as const;

/** The dark: as large as the design, and with an `alpha` what lies below shines through. */
export const black = {
  ...screen,
  skin: 'pack/common/zhezhao.png',
  sizeGrid: '30,28,25,31',
} as const;

/** The same, also beyond the edges of taller screens. */
export const dark = { ...black, y: -200, height: 2024 } as const;

/** Darkens a scene. */
export const dusk = image({ ...dark, alpha: 0.5 });

/** Something over a darkened scene. */
export const dim = <const Name extends string, Inside extends Part[]>(name: Name, ...inside: Inside) =>
  box(name, screen, dusk, ...inside);

/** A tall picture drawn as several, one under the other: each with the height at which it begins. */
export const stack = (x: number, ...pictures: [skin: string, y: number][]): Part[] =>
  pictures.map(([skin, y]) => image({ skin, x, y }));

/** A picture wider than the screen, drawn as two. */
export const panorama = <const Name extends string>(name: Name, path: string, look = {}) =>
  box(name, look, image({ skin: `${path}_1.jpg` }), image({ x: 1354, skin: `${path}_2.jpg` }));

/** Where a file lies: unlike the name of a scene's part, it has a folder. */
export type Path = `${string}/${string}`;
export const isPath = (name: PropertyKey): name is Path => String(name).includes('/');

/** The pictures of a folder, by their names. */
export const folder =
  (path: string, ending = '') =>
  (picture: string): Path =>
    `${path}/${picture}${ending}`;

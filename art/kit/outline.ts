/** Things with a line around them in their own colour, darker, and light from above on the left. */
import { type Drawing, uid } from '#art/picture';
import { mix } from './tone';

export const shape = (d: string, fill: string, more = ''): Drawing =>
  `<path d="${d}" fill="${fill}" ${more}/>`;

export const line = (d: string, colour: string, width: number, more = ''): Drawing =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const oval = (x: number, y: number, rx: number, ry: number): string =>
  `M ${x - rx} ${y} A ${rx} ${ry} 0 1 1 ${x + rx} ${y} A ${rx} ${ry} 0 1 1 ${x - rx} ${y} Z`;

/** The colour in its own shadow. */
export const shade = (colour: string, share = 0.22): string => mix(colour, '#3b1a55', share);

/** Filled and outlined. */
export const drawn = (d: string, fill: string, width = 5): Drawing => {
  const edge = mix(fill, '#2a0f24', 0.62);
  if (width < 5) return shape(d, fill) + line(d, edge, width * 0.7);
  const id = uid('sheen');
  const sheen = `<linearGradient id="${id}" x1="0" y1="0" x2="0.7" y2="1"><stop offset="0" stop-color="${mix(fill, '#fff1d0', 0.14)}"/><stop offset="0.4" stop-color="${fill}"/><stop offset="1" stop-color="${shade(fill, 0.2)}"/></linearGradient>`;
  return sheen + shape(d, `url(#${id})`) + line(d, edge, width * 0.66);
};

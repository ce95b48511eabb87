/*
 * Paints small drawings of 40 by 40 and compares the colour of one pixel with the expected one.
 * Each case is a name, its markup and a colour, and covers one rule of the painter: blending,
 * layers, patterns, masks, frames, inherited colours or blur.
 */
import { expect, test } from 'vitest';
import { paint } from './paint';

const ground = '<rect width="40" height="40" fill="#404040"/>';
const half = '<rect width="20" height="40" fill="#ff0000"/>';

// In the first case, screen keeps the ground's 40 in green and blue and lifts red to ff. In the
// third, two red shapes at .2 would leave green at about 163 if they faded one by one; as a group
// they leave 203, which is cb.
test.each([
  ['light reaches what lies below it', `${ground}<g style="mix-blend-mode:screen">${half}</g>`, '#ff4040'],
  [
    'but nothing outside of its group',
    `${ground}<clipPath id="a"><rect width="40" height="40"/></clipPath><g clip-path="url(#a)"><g style="mix-blend-mode:multiply">${half}</g></g>`,
    '#ff0000',
  ],
  [
    'a group fades as a whole',
    `<rect width="40" height="40" fill="#ffffff"/><g opacity=".2">${half}${half}</g>`,
    '#ffcbcb',
  ],
  [
    'a small pattern comes again',
    `<pattern id="a" patternUnits="userSpaceOnUse" width="4" height="4"><rect width="4" height="4" fill="#00ff00"/></pattern><rect width="40" height="40" fill="url(#a)"/>`,
    '#00ff00',
  ],
  [
    'a mask hides where it is clear',
    `${ground}<mask id="a"><rect x="20" width="20" height="40" fill="white"/></mask><g mask="url(#a)">${half}</g>`,
    '#404040',
  ],
  [
    'a picture in the picture has its own measures',
    `<svg width="40" height="40" viewBox="0 0 4 4"><rect width="2" height="4" fill="#0000ff"/></svg>`,
    '#0000ff',
  ],
  [
    'who is used again wears the colour of the group',
    '<defs><g id="a"><path d="M0 0H20V40H0z"/></g></defs><g fill="#ffff00"><use href="#a"/></g>',
    '#ffff00',
  ],
  [
    'what goes on beyond the edge is not darker there when it is unsharp',
    '<filter id="a"><feGaussianBlur stdDeviation="4"/></filter><g filter="url(#a)"><rect x="-60" y="-60" width="160" height="160" fill="#00ffff"/></g>',
    '#00ffff',
  ],
])('%s', (_, drawing, colour) => {
  // The point lies in the left half, which `half` covers, and near the edge, where a blur cut off
  // too early would show.
  const [r, g, b] = paint(drawing, 40, 40).getContext('2d').getImageData(2, 20, 1, 1).data;
  expect(`#${[r, g, b].map(value => value?.toString(16).padStart(2, '0')).join('')}`).toBe(colour);
});

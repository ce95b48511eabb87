/** The third day: what the scales say, and a sleeve that she doesn't let go. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH } from '#art/kit/moment';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Drawing, picture } from '#art/picture';

/** From above; the toes are up. */
const shoe = (): Drawing =>
  `<path d="M-62 150Q-78 40 -66 -60Q-54 -150 0 -154Q54 -150 66 -60Q78 40 62 150Q0 190 -62 150z" fill="#6a3c30" ${pen()}/><path d="M-36 130Q-44 60 -34 20Q0 -6 34 20Q44 60 36 130Q0 150 -36 130z" fill="#3a3340"/><path d="M-34 -10L34 -30M-36 -40L36 -60M-30 -72L30 -90" stroke="#e8c8a0" stroke-width="9" stroke-linecap="round"/>`;

const display = (text: string): Drawing =>
  stack(
    `<rect width="260" height="116" rx="18" fill="#1c1834" ${pen()}/>`,
    text && glow(130, 58, 120, '#ff9a5a', 0.5) + words(text, 130, 90, 92, '#ffb06a'),
  );

const scales = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#e0a878', '#b06e4e'),
    [110, 300, 520, 720, 940, 1180, 1400]
      .map(
        y =>
          `<path d="M0 ${y}q380 18 750 -8" fill="none" stroke="#a8653f" stroke-width="6" stroke-opacity=".5"/>`,
      )
      .join(''),
    `<rect x="104" y="206" width="560" height="640" rx="60" fill="#4a2a3c" fill-opacity=".3"/><rect x="92" y="186" width="560" height="640" rx="60" fill="#f4f6fa" ${pen()}/><rect x="122" y="216" width="500" height="580" rx="42" fill="#d8e4f0"/>`,
    at(242, 244, display('0.0')),
    `<g opacity=".62">${at(262, 600, shoe(), 1, -7)}${at(482, 600, shoe(), 1, 7)}</g>`,
  );

/** So light that she is afraid to hold nothing but the sleeve. */
const sleeve = (): Drawing =>
  stack(
    behind('shoppingStreet', 7, { time: 'day', at: [1400, 800], zoom: 1.3 }),
    `<g opacity=".8">${closeHand('varen', { wearing: 'modern', hold: 'open', wrist: [300, 700], angle: 118, arm: -52, long: 230, light: 'day' })}</g>`,
    closeHand('lira', { hold: 'grip', wrist: [286, 470], angle: 10, arm: 200, long: 240, light: 'day' }),
  );

export const thirdDay = inFolder('pack/chapter2/bg_3', {
  scales: picture(WIDTH, HEIGHT, scales),
  asleep: picture(260, 116, () => display('')),
  sleeve: picture(WIDTH, HEIGHT, sleeve),
});

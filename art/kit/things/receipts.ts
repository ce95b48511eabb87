/** Varen's biscuit tin; whatever he has ever bought is in it, by date. */
import { glow } from '#art/kit/light';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

export type Bought = readonly [what: string, price: string, date: string];
const INK = '#3a3a5c';

/** Its upper edge is torn, its middle at the foot is 0, 0. */
const receipt = ([what, price, date]: Bought): Drawing =>
  stack(
    `<path d="M-66 -330l12 -12l12 12l12 -12l12 12l12 -12l12 12l12 -12l12 12l12 -12l12 12l12 -12V0H-66z" fill="#fffaf0" ${pen(5)}/>`,
    words(what, 0, -270, 34, INK),
    `<path d="M-48 -244H48M-48 -150H48" ${pen(4, '#b8b0c8')} stroke-dasharray="9 9"/>`,
    words(price, 0, -184, 36, '#c8403a'),
    words(date, 0, -106, 31, INK),
  );

/** 750 × 740. Of five places the last can be empty. */
export const receipts = (bought: readonly Bought[]): Drawing =>
  stack(
    glow(375, 380, 420, '#ffdf9e', 0.5),
    `<path d="M70 330H680L650 250H100z" fill="#b8483a" ${pen(8)}/>`,
    bought
      .map((one, i) => at(133 + i * 121, 486 + Math.abs(i - 2) * 12, receipt(one), 1, -8 + i * 4))
      .join(''),
    `<path d="M60 420H690V680Q690 720 650 720H100Q60 720 60 680z" fill="#e4604a" ${pen(9)}/><path d="M60 420H690V466H60z" fill="#ffcf7a" ${pen(7)}/>`,
    words('饼干', 375, 610, 92, '#fff0c8'),
  );

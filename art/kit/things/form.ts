/** What an office gives people to fill in: its last box is smaller than all others. */
import { pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const INK = '#3a3a5c';
const ROW = 76;

interface Form {
  title: string;
  lines: readonly (readonly [what: string, written: string])[];
  asks: string;
}

/** 620 wide, its upper left corner at 0, 0. The middle of the small box is at 494, `lines` × 76 + 168. */
export const form = ({ title, lines, asks }: Form, answer: Drawing = ''): Drawing => {
  const last = 116 + lines.length * ROW;
  return stack(
    `<path d="M0 0H620V${last + 264}H0z" fill="#fffaf0" ${pen(6)}/>`,
    words(title, 310, 76, 54, INK),
    lines
      .map(([what, written], i) =>
        stack(
          `<path d="M40 ${116 + i * ROW}H580V${192 + i * ROW}H40z" fill="none" ${pen(3, '#b8b0c8')}/><path d="M220 ${116 + i * ROW}v76" ${pen(3, '#b8b0c8')}/>`,
          words(what, 130, 168 + i * ROW, 36, INK),
          words(written, 400, 168 + i * ROW, 40, '#4a5a9c'),
        ),
      )
      .join(''),
    `<path d="M40 ${last}H580V${last + 104}H40z" fill="none" ${pen(3, '#b8b0c8')}/>`,
    words(asks, 220, last + 66, 44, INK),
    `<path d="M424 ${last + 16}H564V${last + 88}H424z" fill="#ffffff" ${pen(5, '#c8403a')}/>`,
    answer,
  );
};

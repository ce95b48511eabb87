/** Teoric writes down what he wants to say. He rarely gets to it. */
import { behind } from '#art/kit/moment';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const INK = '#2a3f7a';
const ROW = 84;

/** 420 wide, folded once across; its middle lies on 0, 0. */
export const slip = (...lines: readonly string[]): Drawing =>
  stack(
    '<path d="M-200 -240H222V262H-200z" fill="#140c2c" fill-opacity=".3"/>',
    `<path d="M-210 -250H210V250H-210z" fill="#fffdf4" ${pen(6)}/>`,
    '<path d="M-207 0H207V30H-207z" fill="#8a86a8" fill-opacity=".2"/><path d="M-207 0H207" stroke="#b8b0c8" stroke-width="4"/>',
    lines
      .map(
        (line, i) =>
          `<text x="-176" y="${(i - (lines.length - 1) / 2) * ROW + 20}" font-family="ZCOOL KuaiLe" font-size="58" fill="${INK}">${line}</text>`,
      )
      .join(''),
  );

/** He holds it out by its corner, in the training room. */
export const inTheHall = (paper: Drawing): Drawing => {
  const hand = { wearing: 'club', hold: 'pinch', wrist: [672, 792], angle: 214, arm: 58, long: 230 } as const;
  return stack(
    behind('trainingRoom', 7, { time: 'day', at: [2330, 812] }),
    closeHand('teoric', hand),
    at(345, 520, paper, 1, -4),
    closeHand('teoric', { ...hand, part: 'thumb' }),
  );
};

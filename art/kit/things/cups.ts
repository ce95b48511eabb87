/** Cups so close that one sees what is in them. */
import { dice } from '#art/kit/light';
import { at, pen, stack } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { steam } from './kitchen';

const cup = (shell: string, drink: string): Drawing =>
  `<ellipse cx="0" cy="40" rx="190" ry="42" fill="#ffffff" ${pen(6)}/><path d="M-130 -170H130L96 24Q0 50 -96 24z" fill="${shell}" ${pen(7)}/><path d="M122 -130q86 -6 72 56q-14 50 -96 46" fill="none" ${pen(28)}/><path d="M122 -130q86 -6 72 56q-14 50 -96 46" fill="none" ${pen(13, shell)}/><ellipse cy="-170" rx="130" ry="34" fill="${drink}" ${pen(6)}/>`;

export const coffee = (): Drawing => stack(cup('#5fb8a8', '#4a2a20'), at(0, -200, steam(90, 130, 0.6)));

/** As only one person knows how to make it: with salt on its rim. */
export const cocoa = (): Drawing => {
  const roll = dice(4);
  const salt = Array.from(
    { length: 46 },
    () =>
      `<rect x="${(-118 + roll() * 236).toFixed(0)}" y="${(-196 + roll() * 30).toFixed(0)}" width="6" height="6" fill="#ffffff"/>`,
  ).join('');
  return stack(
    cup('#f08a6a', '#8a4a34'),
    '<path d="M-84 -176q40 -38 84 -10q50 -30 84 12q-30 26 -84 16q-60 10 -84 -18z" fill="#fff6ea"/>',
    salt,
    at(20, -220, steam(90, 130, 0.6)),
  );
};

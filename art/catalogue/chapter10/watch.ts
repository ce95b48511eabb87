/** An old watch that counts for how long she stands still. It isn't his. */
import { glow } from '#art/kit/light';
import { behind, inFolder, whole } from '#art/kit/moment';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const stopwatch = (): Drawing =>
  stack(
    `<path d="M-14 -150h28v-34h-28z" fill="#c8a860" ${pen(6)}/><rect x="-30" y="-206" width="60" height="30" rx="10" fill="#e0c070" ${pen(6)}/>`,
    `<circle r="152" fill="#c8a860" ${pen(8)}/><circle r="124" fill="#fffaf0" ${pen(5)}/>`,
    Array.from(
      { length: 12 },
      (_, i) => `<path d="M0 -112v${i % 3 ? 14 : 26}" ${pen(i % 3 ? 4 : 7)} transform="rotate(${i * 30})"/>`,
    ).join(''),
    words('3″', 0, 86, 62, '#d8403a'),
    `<path d="M0 22V-92" stroke="#d8403a" stroke-width="8" stroke-linecap="round" transform="rotate(18)"/><circle r="11" fill="#d8403a"/>`,
    '<path d="M-70 -60Q-40 -100 10 -104" fill="none" stroke="#ffffff" stroke-width="14" stroke-linecap="round"/>',
  );

const inHisHand = (): Drawing =>
  stack(
    behind('campHall', 9, { time: 'day', at: [1300, 760], zoom: 1.3 }),
    glow(385, 470, 420, '#fff4d8', 0.8),
    closeHand('fenno', { hold: 'offer', palm: true, wrist: [420, 930], angle: -96, long: 520 }),
    at(392, 520, stopwatch(), 0.95, -8),
  );

export const watch = inFolder('pack/chapter10/bg_1/watch', {
  upper: whole(inHisHand),
});

/** What she threatens him with, and how he takes it; and a smile that nobody has drawn for him. */
import { focusLines } from '#art/kit/effects/lines';
import { dice, glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Drawing, through } from '#art/picture';

/** The front of a locomotive, 480 wide, with its rails. */
const locomotive = (): Drawing =>
  stack(
    `<path d="M-130 400L-420 1300M130 400L420 1300" ${pen(34)}/><path d="M-130 400L-420 1300M130 400L420 1300" stroke="#b8c4e8" stroke-width="18"/>`,
    `<path d="M-240 380V-130Q-230 -300 0 -310Q230 -300 240 -130V380z" fill="#2f7a62" ${pen(9)}/>`,
    '<path d="M-236 176H236V230H-236z" fill="#ffd05a"/><path d="M-236 248H236V264H-236z" fill="#ffd05a"/>',
    `<path d="M-190 -20V-130Q-180 -220 -14 -226V-20z M190 -20V-130Q180 -220 14 -226V-20z" fill="#26345e" ${pen(7)}/>`,
    '<path d="M-170 -60L-90 -200H-50L-140 -40zM50 -60L120 -190H146L80 -40z" fill="#9fc4f0" fill-opacity=".5"/>',
    `<path d="M-260 300H260L220 420H-220z" fill="#c23a3a" ${pen(8)}/>`,
    [-130, 130]
      .map(
        x =>
          `<circle cx="${x}" cy="84" r="46" fill="#fffbe0" ${pen(8)}/>${glow(x, 84, 250, '#fff0b0', 0.95)}`,
      )
      .join(''),
    glow(0, -262, 130, '#fff0b0', 0.9),
  );

const headlights = { rim: '#fff0b0', air: '#ffd8a0', strength: 0.3 };

/** A whole train, and all for him: he puts his collar straight. */
const wholeTrain = (): Drawing => {
  const roll = dice(5);
  const sleepers = Array.from({ length: 9 }, (_, i) => {
    const [y, half] = [800 + i * i * 11, 190 + i * i * 4];
    return `<path d="M${205 - half} ${y}h${half * 2}v${14 + i * 4}h-${half * 2}z" fill="#5a3a4c"/>`;
  }).join('');
  const stars = Array.from(
    { length: 40 },
    () =>
      `<circle cx="${(roll() * 750).toFixed(0)}" cy="${(roll() * 420).toFixed(0)}" r="${(2 + roll() * 3).toFixed(1)}"/>`,
  ).join('');
  return stack(
    flood(WIDTH, HEIGHT, '#1c2458', '#5a3a78'),
    `<g fill="#e8ecff">${stars}</g>`,
    focusLines(WIDTH, HEIGHT, [205, 480], '#ffe6a0', 0.5),
    '<path d="M0 780H750V1624H0z" fill="#34264e"/>',
    sleepers,
    at(205, 470, locomotive(), 0.86),
    closeUp('varen', {
      wearing: 'game',
      // so far right that the arm which hangs there stays out of the picture
      at: [588, 440],
      head: 300,
      look: { yaw: -14, pitch: -5, tilt: 5 },
      mood: { open: 0.75, smile: 1, brow: 0.5, lean: 0.2, blush: 0.8 },
      light: headlights,
    }),
    closeHand('varen', {
      wearing: 'game',
      hold: 'pinch',
      wrist: [709, 722],
      angle: -122,
      arm: 66,
      long: 140,
      left: true,
      light: headlights,
    }),
  );
};

/** Beside him hangs the official portrait, which has never smiled. */
const newSmile = (): Drawing =>
  stack(
    behind('bedroomInTheDark', 5, { time: 'night', at: [1900, 760], zoom: 1.4 }),
    dim(WIDTH, HEIGHT, 0.45, '#16123c'),
    glow(80, 620, 520, '#8fc8ff', 0.6),
    closeUp('varen', {
      wearing: 'game',
      at: [480, 460],
      head: 400,
      look: { yaw: -12, pitch: -3, tilt: 6 },
      mood: { open: 0.62, smile: 1.1, brow: 0.4, lean: 0.3, blush: 0.6 },
      light: 'screen',
    }),
    at(
      28,
      290,
      stack(
        through(
          230,
          310,
          stack(
            flood(230, 310, '#5a2a6c', '#e0603a'),
            closeUp('varen', {
              wearing: 'game',
              at: [115, 130],
              head: 150,
              mood: { smile: -0.3, open: 0.85, frown: 0.6, lean: 0 },
              bottom: 330,
            }),
          ),
          fill => `<path d="M0 0H230V310H0z" fill="${fill}" ${pen(16, '#e8b85a')}/>`,
        ),
        `<path d="M-8 300H238V366H-8z" fill="#2a1c4c" ${pen(6, '#e8b85a')}/>`,
        words('VAREN', 115, 347, 40, '#ffe6a8'),
      ),
      1,
      -5,
    ),
  );

export const afraidOfNothing = inFolder('pack/big_1_2', {
  // He stands on the left: on the right the buttons would cover his eye.
  wholeTrain: whole(() => `<g transform="translate(${WIDTH}) scale(-1 1)">${wholeTrain()}</g>`),
  newSmile: whole(newSmile),
});

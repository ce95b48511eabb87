/** What has to be touched in this chapter: a telephone, a slip, a sleeve, and a voice behind a window. */
import { balloon } from '#art/kit/effects/balloon';
import { focusLines } from '#art/kit/effects/lines';
import { flowers } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const file = (name: string): string => `pack/chapter7/bg_1/${name}.png`;
const modern = { wearing: 'modern' } as const;

/** Her telephone on the desk, face up. */
const phone = (isLit: boolean): Drawing =>
  stack(
    isLit ? glow(350, 560, 460, '#8fd8ff', 0.9, 1.3) : '',
    `<rect x="130" y="70" width="440" height="900" rx="58" fill="${isLit ? '#3a3566' : '#241f42'}" ${pen(9)}/>`,
    `<rect x="156" y="98" width="388" height="844" rx="36" fill="${isLit ? '#4a7fc8' : '#141230'}"/>`,
    isLit
      ? stack(
          `<circle cx="350" cy="320" r="92" fill="#ffd27a" ${pen(7)}/>`,
          words('？', 350, 364, 128, '#8a4a2a'),
          words('来电', 350, 500, 66, '#ffffff'),
          words('点一下，接听', 350, 580, 40, '#dff0ff'),
          `<circle cx="350" cy="770" r="80" fill="#4fc87a" ${pen(7, '#ffffff')}/><path d="M310 744q-8 -22 14 -26l16 22l-10 14q10 22 32 32l14 -10l22 16q-4 22 -26 14q-46 -16 -62 -62z" fill="#ffffff"/>`,
          at(80, 190, soundWord('嗡', 96, { tilt: -18 })),
          at(626, 250, soundWord('嗡', 96, { tilt: 14 })),
        )
      : `<path d="M180 120H330L200 900H180z" fill="#ffffff" fill-opacity=".07"/>`,
  );

const INK = '#2a4a9c';
const line = (y: number, text: string): Drawing => words(text, 430, y, 50, INK, 'font-style="italic"');

/** The form, before anybody has written on it, and the hand that begins. */
const slip = (): Drawing =>
  stack(
    `<g transform="rotate(-3 375 700)"><path d="M70 330H680V1130H70z" fill="#fffdf4" ${pen(8)}/>`,
    words('外出单', 375, 430, 84, '#2a3050'),
    ['姓名', '事由', '几点回来', '签名']
      .map(
        (name, i) =>
          `${words(name, 180, 560 + i * 140, 40, '#7a6a70')}<path d="M270 ${576 + i * 140}H640" stroke="#b8a8a0" stroke-width="5"/>`,
      )
      .join(''),
    line(560, 'Lira'),
    '</g>',
  );
const written = (...lines: [y: number, text: string][]): Drawing =>
  `<g transform="rotate(-3 375 700)">${lines.map(([y, text]) => line(y, text)).join('')}</g>`;

const arc = (radius: number): Drawing => {
  const high = radius * 0.86;
  return `<path d="M6 ${radius - high}Q${radius * 0.9} ${radius} 6 ${radius + high}" fill="none" stroke="#5a2f48" stroke-width="15" stroke-linecap="round"/><path d="M6 ${radius - high}Q${radius * 0.9} ${radius} 6 ${radius + high}" fill="none" stroke="#ffe08a" stroke-width="8" stroke-linecap="round"/>`;
};

/** She carries a cake that is not there, and smiles at it. */
const sunny = (): Drawing =>
  stack(
    flood(700, 640, '#8fd0f4', '#fff0c0', 20),
    flowers(
      [
        [80, 110, 70],
        [620, 150, 90],
        [640, 480, 70],
      ],
      '#ffffff',
    ),
  );

export const things: Catalogue = {
  [file('shouji1')]: picture(700, 1040, () => phone(false)),
  [file('shouji2')]: picture(700, 1040, () => phone(true)),
  [file('write1')]: picture(750, 1624, slip),
  [file('write2')]: picture(750, 1624, () => written([700, '恳请批准。'])),
  [file('write3')]: picture(750, 1624, () => written([840, '我一定会回来。'])),
  [file('write4')]: picture(750, 1624, () =>
    stack(
      written([980, 'Lira！']),
      closeHand('lira', { hold: 'pen', wrist: [610, 1190], angle: -128, long: 260 }),
    ),
  ),
  [file('gebo1')]: picture(700, 640, () =>
    framed(
      { width: 700, height: 640 },
      stack(
        sunny(),
        closeUp('lira', {
          mood: { open: 0.2, squint: 0.8, smile: 1, blush: 0.7 },
          look: { yaw: 16, tilt: 6 },
          at: [330, 280],
          head: 400,
        }),
      ),
    ),
  ),
  [file('gebo2')]: picture(700, 640, () =>
    framed(
      { width: 700, height: 640 },
      stack(
        flood(700, 640, '#ffd27a', '#ff9a5a', 30),
        focusLines(700, 640, [330, 330], '#ffffff', 0.6),
        closeHand('lira', { hold: 'relaxed', wrist: [250, 360], angle: 12, arm: 182, long: 190 }),
        closeHand('varen', { ...modern, hold: 'take', wrist: [400, 170], angle: 128, long: 230 }),
      ),
      at(560, 520, soundWord('抓！', 130, { tilt: -10 })),
    ),
  ),
  [file('gebo3')]: picture(700, 640, () =>
    framed(
      { width: 700, height: 640 },
      stack(
        flood(700, 640, '#8fd0f4', '#ffe0b0', 20),
        focusLines(700, 640, [350, 300], '#ffffff', 0.8),
        together('wrist', {
          who: ['varen', 'lira'],
          wearing: ['modern'],
          moods: [{ open: 0.7, brow: -0.1, frown: 0.4, smile: -0.1 }, 'surprised'],
          at: [520, 900],
          height: 860,
        }),
      ),
    ),
  ),
  // Somebody is talking over there.
  [file('arrowbg')]: picture(750, 1624, () =>
    at(20, 520, balloon({ text: '“队长，\n……”', tail: 'left', mood: 'whisper' }).draw()),
  ),
  [file('arrowbg2')]: picture(100, 100, () =>
    stack(
      '<circle cx="50" cy="50" r="46" fill="#e4503a" stroke="#fff6e0" stroke-width="7"/>',
      '<circle cx="50" cy="50" r="49" fill="none" stroke="#2a1836" stroke-width="2"/>',
    ),
  ),
  [file('arrow3')]: picture(40, 48, () => arc(24)),
  [file('arrow2')]: picture(44, 56, () => arc(28)),
  [file('arrow1')]: picture(50, 64, () => arc(32)),
};

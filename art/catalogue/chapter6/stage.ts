/** What shows on the big stage: a name, four keys, a cup, two cameras; and who waits outside with a car key. */

import { colours } from '#art/kit/colours';
import { focusLines } from '#art/kit/effects/lines';
import { finger } from '#art/kit/interface/dialogue';
import { duelKeys } from '#art/kit/interface/duel';
import { blend, glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { thing } from '#art/kit/modelled';
import { shot } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { messages } from '#art/kit/phone/sets';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { clock, neon } from '#art/kit/things/decoration';
import { raincoatPhoto } from '#art/kit/things/home';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { inTheGame } from '#game/hall/view/zhang_6/episode_2/words';

const { ink } = colours;
const two = (name: string): string => `pack/chapter6/bg_2/${name}.png`;

/** A corner of a curtain, burnt. */
const curtain = (): Drawing =>
  `<path d="M-60 -150H90Q60 -60 96 40Q40 30 20 70Q-10 30 -40 60Q-70 20 -60 -150z" fill="#ff8f7a" ${pen(6)}/><path d="M96 40Q40 30 20 70Q-10 30 -40 60Q-54 40 -58 10Q-20 0 10 20Q50 -10 92 0z" fill="#4a2a30"/>`;

/** The recording of a machine. */
const disc = (): Drawing =>
  `<rect x="-78" y="-78" width="156" height="156" rx="12" fill="#f4f8ff" ${pen(6)}/><circle r="56" fill="#8fd0f0" ${pen(5)}/><circle r="16" fill="#ffffff" ${pen(4)}/>${words('五号机', 0, -30, 30, ink)}`;

/** Three men read the same two characters. */
const name = (): Drawing => {
  const holder = (x: number, who: 'varen' | 'halden' | 'teoric', back: [string, string], thing: Drawing) =>
    shot(
      184,
      356,
      stack(
        flood(228, 356, ...back),
        closeUp(who, {
          mood: 'moved',
          look: { yaw: 12, pitch: -14 },
          at: [114, 122],
          head: 190,
        }),
        thing,
        closeHand(who, { hold: 'pinch', wrist: [204, 372], angle: -128, long: 96 }),
      ),
      { x, width: 228 },
    );
  return stack(
    shot(
      0,
      176,
      stack(
        flood(700, 176, '#141040', '#2a2470'),
        focusLines(700, 176, [350, 88], '#3a4ab0', 0.8),
        at(350, 118, neon('五月', 120, '#ffe06a')),
      ),
      { rim: '#5f7fe8' },
    ),
    holder(0, 'varen', ['#8a2a2c', '#ff9a5a'], at(106, 316, curtain(), 0.56)),
    holder(236, 'halden', ['#14504a', '#7fd0b8'], at(100, 344, raincoatPhoto(), 6.4)),
    holder(472, 'teoric', ['#1c3a78', '#8fc8f0'], at(98, 292, disc(), 0.64)),
  );
};

const flashed = (size: number): Drawing =>
  stack(
    blend('screen', glow(size, size, size, '#ffffff', 1)),
    `<path d="M${size} 0Q${size * 1.04} ${size * 0.96} ${size * 2} ${size}Q${size * 1.04} ${size * 1.04} ${size} ${size * 2}Q${size * 0.96} ${size * 1.04} 0 ${size}Q${size * 0.96} ${size * 0.96} ${size} 0z" fill="#ffffff" fill-opacity=".9"/>`,
  );

/** A wall clock that somebody turns back. */
const dial = (hour: number, minute: number): Drawing =>
  stack(
    glow(289, 300, 289, '#ffd9a0', 0.5),
    at(289, 300, clock(hour, minute, '#c8584a'), 19),
    Array.from({ length: 12 }, (_, i) => {
      const a = (i * Math.PI) / 6;
      return `<circle cx="${289 + Math.sin(a) * 178}" cy="${300 - Math.cos(a) * 178}" r="${i % 3 ? 6 : 12}" fill="#5a4468"/>`;
    }).join(''),
    closeHand('varen', { hold: 'point', wrist: [560, 700], angle: -128, long: 260, wearing: 'modern' }),
  );

/** Both hold out a key, he with his left hand; only one of them says something. */
const offers = (who: 'teoric' | 'mirela'): Drawing =>
  who === 'teoric'
    ? closeUp('teoric', {
        wearing: 'private',
        mood: { open: 0.8, smile: -0.1 },
        look: { yaw: -22 },
        eyes: 'ahead',
        at: [170, 230],
        head: 330,
        reach: [undefined, { to: [252, 590], hold: 'key', angle: -100 }],
        light: 'night',
      })
    : closeUp('mirela', {
        mood: 'joking',
        look: { yaw: 22 },
        eyes: 'ahead',
        at: [500, 230],
        head: 330,
        reach: [{ to: [284, 570], hold: 'key', angle: -110 }],
        light: 'night',
      });

export const stage: Catalogue = {
  ...duelKeys('pack/chapter6/bg_2/', 'jiantipbg'),
  ...messages(inTheGame, 'toothpickMan'),
  [two('subg1')]: picture(700, 540, name),
  [two('subg3')]: view(750, 1624, () =>
    battlefield(
      750,
      1624,
      person('varen', { stance: 'hip', facing: 'right', at: [0, 60], height: 300 }),
      person('thunder', { stance: 'crossed', facing: 'left', at: [0, 40], height: 220 }),
    ),
  ),
  [two('subg2')]: picture(706, 800, () =>
    stack(
      shot(
        60,
        680,
        stack(flood(700, 680, '#1c1a58', '#2c2480'), focusLines(700, 680, [350, 340], '#4a50c0', 0.4)),
        {
          rim: '#ffd24a',
        },
      ),
      words('KORVA', 353, 700, 84, '#8fe8ff'),
    ),
  ),
  [two('winbg')]: picture(600, 420, () =>
    stack(
      glow(300, 210, 290, '#ffe08a', 0.9),
      at(
        300,
        220,
        words(
          '胜利',
          0,
          70,
          240,
          '#ffd24a',
          `stroke="#7a2a1c" stroke-width="26" paint-order="stroke" stroke-linejoin="round"`,
        ),
      ),
    ),
  ),
  [two('shangguang1')]: picture(1300, 1300, () => flashed(650)),
  [two('shangguang2')]: picture(900, 900, () => flashed(450)),
  [two('lubg')]: picture(540, 1324, () => offers('teoric')),
  [two('lubg2')]: picture(675, 1062, () => offers('mirela')),
  [two('zhong1')]: thing(640, 760, () => dial(0, 12)),
  [two('zhong2')]: thing(640, 760, () => dial(0, 0)),
  [two('zhong3')]: thing(640, 760, () => dial(11, 50)),
  'pack/chapter6/bg_1/quan.png': finger(),
};

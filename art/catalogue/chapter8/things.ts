/** What she looks at while nobody speaks: two lines of a message, a list with a zero, a bag without a sender. */

import { focusLines } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { thing } from '#art/kit/modelled';
import { framed } from '#art/kit/panel';
import { closeUp } from '#art/kit/people/person';
import { avatar } from '#art/kit/phone/chat';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { keyboard } from '#art/kit/things/desk';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const one = (name: string): string => `pack/chapter8/bg_1/${name}.png`;
const two = (name: string): string => `pack/chapter8/bg_2/${name}.png`;
const three = (name: string): string => `pack/chapter8/bg_3/${name}.png`;

/** The upper half of a telephone that fills the picture. */
const phone = (time: string, light: string, shows: Drawing): Drawing =>
  stack(
    glow(340, 330, 420, light, 0.7),
    `<path d="M50 690V96Q50 20 126 20H554Q630 20 630 96V690z" fill="#2a2448" ${pen(9)}/>`,
    `<path d="M78 690V104Q78 48 134 48H546Q602 48 602 104V690z" fill="${light}"/><path d="M78 690V104Q78 48 134 48H546Q602 48 602 104V690z" fill="#141a48" fill-opacity=".62"/>`,
    words(time, 340, 190, 110, '#ffffff'),
    shows,
  );

const message = (): Drawing =>
  phone(
    '23:41',
    '#7fb8f0',
    stack(
      `<rect x="100" y="260" width="480" height="300" rx="34" fill="#fffaf2" ${pen(6)}/>`,
      at(126, 290, avatar('teoric', 96, '#cfe6f8')),
      words('Teoric', 320, 352, 48, '#5a4a6c'),
      // It is as short as he is.
      words('六点。训练室。', 340, 494, 62, '#2a1836'),
    ),
  );

const missedCalls = (): Drawing =>
  phone(
    '14:22',
    '#ff9a8a',
    stack(
      `<rect x="100" y="250" width="480" height="380" rx="34" fill="#fffaf2" ${pen(6)}/>`,
      at(126, 274, avatar('teoric', 96, '#cfe6f8')),
      words('Teoric', 320, 336, 48, '#5a4a6c'),
      words('17', 340, 510, 150, '#e0403a'),
      words('个未接来电', 340, 590, 52, '#2a1836'),
    ),
  );

const results = [
  ['1', 'Mirela', '93'],
  ['2', '候选三号', '81'],
  ['3', '候选五号', '76'],
  ['4', '候选一号', '74'],
  ['5', '候选四号', '70'],
  ['6', 'Lira', '0'],
] as const;

/** A list on the wall. Somebody has made the zero very round. */
const list = (): Drawing =>
  stack(
    `<path d="M36 14H714V452H36z" fill="#fffdf4" ${pen(8)}/><path d="M40 18H710V90H40z" fill="#34508c"/>`,
    words('V.O.R.X 考核成绩', 375, 72, 50, '#ffffff'),
    results
      .map(([rank, name, points], i) => {
        const y = 142 + i * 57;
        const isLast = i === 5;
        const colour = isLast ? '#e0403a' : i ? '#4a4468' : '#c8862a';
        return stack(
          isLast ? '<path d="M44 388H706V448H44z" fill="#ffe0d8"/>' : '',
          words(rank, 100, y, 40, colour),
          words(name, 290, y, 40, colour),
          isLast
            ? `<ellipse cx="500" cy="418" rx="16" ry="20" fill="none" stroke="${colour}" stroke-width="7"/>`
            : words(points, 500, y, 40, colour),
          isLast ? words('缺考', 628, y, 40, colour) : '',
        );
      })
      .join(''),
  );

/** A sports bag of the club, 600 × 460. */
const bag = (isOpen: boolean): Drawing =>
  stack(
    `<ellipse cx="300" cy="430" rx="270" ry="24" fill="#140c2c" fill-opacity=".4"/>`,
    `<path d="M170 190Q180 40 300 40Q420 40 430 190" fill="none" ${pen(34)}/><path d="M170 190Q180 40 300 40Q420 40 430 190" fill="none" ${pen(18, '#f2f7fb')}/>`,
    `<path d="M40 200Q40 150 96 150H504Q560 150 560 200L576 380Q576 430 524 430H76Q24 430 24 380z" fill="#34508c" ${pen(9)}/><path d="M470 154H504Q560 150 560 200L576 380Q576 430 524 430H460Q500 300 470 154z" fill="#24356c"/>`,
    `<path d="M32 300H568L570 336H30z" fill="#f2f7fb"/>`,
    words('V.O.R.X', 300, 404, 62, '#8fe0ff'),
    isOpen
      ? stack(
          `<path d="M70 168Q300 80 530 168Q300 290 70 168z" fill="#141a38" ${pen(8)}/>`,
          // A keyboard whose letters are gone but for one, and a book sewn by somebody with one good hand.
          `<g transform="rotate(-9 230 150)">${at(236, 90, keyboard(150, 140, 84, true, 'R'))}</g>`,
          `<g transform="rotate(12 420 140)"><path d="M350 60H490V190H350z" fill="#fffdf4" ${pen(6)}/><path d="M366 66V184" stroke="#e0604a" stroke-width="6" stroke-dasharray="14 9"/>${words('训练计划', 428, 116, 28, '#34508c')}${words('42页', 428, 156, 26, '#7a6a80')}</g>`,
          `<path d="M60 176Q300 296 540 176L548 232Q300 330 52 232z" fill="#3f60a0" ${pen(7)}/>`,
        )
      : stack(
          `<path d="M70 176Q300 140 530 176" fill="none" ${pen(14)}/><path d="M70 176Q300 140 530 176" fill="none" stroke="#ffd27a" stroke-width="6" stroke-dasharray="10 7"/>`,
          // Torn off aslant, as with the left hand.
          '<path d="M132 118L462 160L438 182L452 200L414 218L420 240L110 200z" fill="#f0dca8" stroke="#8a6a48" stroke-width="5" stroke-linejoin="round"/>',
          words('Lira 收', 270, 192, 40, '#4a3a58', 'transform="rotate(7 270 192)"'),
        ),
  );

const duellist = (from: string, to: string, draw: Drawing): Drawing =>
  framed(
    { width: 670, height: 400, top: [0, 26], bottom: [-26, 0] },
    stack(flood(670, 430, from, to, 70), focusLines(670, 430, [335, 200], '#ffffff', 0.8), draw),
  );

export const things: Catalogue = {
  [one('mainbg3')]: picture(680, 690, message),
  [one('mainbg4')]: picture(680, 690, missedCalls),
  [two('chengji')]: picture(750, 460, list),
  [three('bao1')]: thing(600, 460, () => bag(false)),
  [three('bao2')]: thing(600, 460, () => bag(true)),
  [three('icon1')]: picture(670, 400, () =>
    duellist(
      '#ff7a4a',
      '#ffd86a',
      closeUp('lira', {
        mood: { open: 1, brow: -0.3, frown: 0.9, smile: 0.3 },
        look: { yaw: -26 },
        eyes: 'ahead',
        at: [250, 220],
        head: 420,
      }),
    ),
  ),
  [three('icon2')]: picture(670, 400, () =>
    stack(
      duellist(
        '#3a4a9c',
        '#5fc8d8',
        closeUp('ivo', {
          mood: { open: 0.9, brow: 0, frown: 0.7, smile: -0.2 },
          look: { yaw: 26 },
          eyes: 'ahead',
          at: [420, 220],
          head: 420,
        }),
      ),
      at(130, 96, soundWord('VS', 110)),
    ),
  ),
};

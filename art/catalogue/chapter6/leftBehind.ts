/** Halden has gone: what he wrote for her, and what he wrote it with. */
import { glow } from '#art/kit/light';
import { inFolder, piece, whole } from '#art/kit/moment';
import { closeHand } from '#art/kit/people/shots';
import { at, pen, stack, words } from '#art/kit/shapes';
import { tabletop } from '#art/kit/things/desk';
import { steam } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';

const INK = '#2f5a54';

/** Every other line of his is straight. */
const note = (): Drawing =>
  stack(
    '<path d="M-268 -246H292V270H-268z" fill="#140c2c" fill-opacity=".3"/>',
    `<path d="M-280 -260H280V260H-280z" fill="#fbfdff" ${pen(6)}/><path d="M-280 -260H280v76H-280z" fill="#3f9a84"/>`,
    words('复查结果 · Lira', 0, -206, 46, '#ffffff'),
    '<path d="M-236 -60H236M-236 50H236M-236 160H236" stroke="#c4d4dc" stroke-width="4"/>',
    at(0, -78, words('仪器故障，', 0, 0, 84, INK), 1, -4),
    at(20, 36, words('一切正常。', 0, 0, 84, INK), 1, 5),
    at(120, 150, words('Halden', 0, 0, 62, INK), 1, -3),
  );

/** The pen with a light in it, warm where it broke. */
const halves = (): Drawing => {
  const barrel = (length: number, end: Drawing): Drawing =>
    stack(
      `<path d="M0 -19L-12 -8L-2 2L-14 12L0 20H${length}V-20z" fill="#e8eef8" ${pen(6)}/><path d="M6 -10H${length - 8}" stroke="#ffffff" stroke-width="7" stroke-linecap="round"/>`,
      end,
    );
  return stack(
    glow(0, 0, 150, '#ff9a4a', 0.85),
    at(
      34,
      14,
      barrel(
        170,
        `<path d="M140 -18V18" stroke="#3f8a78" stroke-width="12"/><circle cx="216" r="15" fill="#fff0b0" ${pen(5)}/><path d="M170 -20L212 -12V12L170 20z" fill="#8fa4bc" ${pen(6)}/>`,
      ),
      1,
      16,
    ),
    `<g transform="translate(-34 6) rotate(-11) scale(-1 1)">${barrel(180, `<path d="M180 -22h34q12 22 0 44h-34z" fill="#3f8a78" ${pen(6)}/><path d="M206 -26H104" stroke="#8fa4bc" stroke-width="9" stroke-linecap="round"/>`)}</g>`,
    at(0, -30, steam(90, 110, 0.6)),
  );
};

const table = (...on: Drawing[]): Drawing => stack(tabletop(), at(375, 420, note(), 0.92, -3), ...on);

const broken = (): Drawing =>
  table(
    at(330, 745, halves()),
    closeHand('lira', { hold: 'point', wrist: [560, 990], angle: -132, arm: 62, long: 250 }),
  );

export const leftBehind = inFolder('pack/chapter6/bg_1/left', {
  note: whole(() => table()),
  pen: piece([40, 590, 710, 1034], broken),
});

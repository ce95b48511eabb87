/** His first keyboard: three keys have lost their letters, and the one that leads home looks new. */
import { glow } from '#art/kit/light';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const PITCH = 172;
const ROWS = [
  { y: 176, x: -30, letters: ['', '', '', '', ''] },
  { y: 348, x: -116, letters: ['1', '2', '3', '4', '5', '6'] },
  { y: 520, x: -16, letters: ['Q', 'W', 'E', 'R', 'T'] },
  { y: 692, x: 28, letters: ['A', 'S', 'D', 'F', 'G'] },
  { y: 864, x: -58, letters: ['', 'Z', 'X', 'C', 'V'] },
  { y: 1036, x: -30, letters: ['', '', '', '', ''] },
];

const cap = (x: number, y: number, letter: string): Drawing => {
  const isWorn = ['Q', 'W', 'E'].includes(letter);
  const isNew = letter === 'R';
  return stack(
    `<rect x="${x}" y="${y}" width="160" height="160" rx="24" fill="#221f48" ${pen(6)}/><rect x="${x + 13}" y="${y + 7}" width="134" height="132" rx="20" fill="${isNew ? '#5c58a4' : '#46427e'}"/>`,
    isWorn
      ? `<ellipse cx="${x + 80}" cy="${y + 74}" rx="56" ry="50" fill="#a8a2d8" fill-opacity=".5"/><ellipse cx="${x + 74}" cy="${y + 62}" rx="34" ry="24" fill="#ffffff" fill-opacity=".4"/>`
      : words(letter, x + 80, y + 106, 92, isNew ? '#fff3d0' : '#a8a2d0'),
  );
};

/** With the tape one reads what he has written for her. */
export const wornKeys = (isTaped = false): Drawing =>
  stack(
    flood(750, 1624, '#c88a58', '#9a5c3c'),
    '<path d="M-20 130H770V1240H-20z" fill="#17153a"/>',
    ROWS.flatMap(({ y, x, letters }) => letters.map((letter, i) => cap(x + i * PITCH, y, letter))).join(''),
    glow(580, 600, 250, '#ffe0a0', 0.45),
    isTaped
      ? at(
          560,
          664,
          stack(
            '<path d="M-142 -32L-134 -20L-142 -6L-134 8L-142 32H138L146 18L138 4L146 -10L138 -32z" fill="#fff0c4" stroke="#8a6a48" stroke-width="4"/>',
            words('这个留给你磨。', 4, 14, 38, '#2a3566'),
          ),
          1,
          -4,
        )
      : '',
    at(
      470,
      1400,
      `<path d="M-150 -100H170V150H-140z" fill="#fffaf0" ${pen(6)}/><path d="M-118 -96V146" stroke="#d8503c" stroke-width="7" stroke-dasharray="18 14"/>${words('训练计划', 30, 10, 56, '#3a4a8c')}${words('42页', 30, 84, 50, '#d8503c')}`,
      1,
      -7,
    ),
  );

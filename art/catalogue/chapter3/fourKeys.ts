/** Episode 1: what he can do, as her left hand knows it. */
import { flame } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH, whole } from '#art/kit/moment';
import { at, dim, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { lamp } from './fighters';

const key = (x: number, y: number, letter: string, name: string, sign: Drawing): Drawing =>
  at(
    x,
    y,
    stack(
      `<rect x="-148" y="-140" width="296" height="306" rx="40" fill="#5a3a6c" ${pen()}/><rect x="-128" y="-136" width="256" height="262" rx="32" fill="#fff4e4"/>`,
      words(letter, -82, -62, 76, '#c8382c'),
      sign,
      words(name, 0, 106, 52, '#3a2a5c'),
    ),
  );

const dash =
  '<path d="M-50 -30H40M-70 4H20M-40 38H40" stroke="#7a8ad8" stroke-width="13" stroke-linecap="round"/><path d="M44 -50L104 4L44 58z" fill="#5a6ac8"/>';
const home =
  '<path d="M76 20A56 56 0 1 1 50 -44" fill="none" stroke="#e88a3a" stroke-width="17" stroke-linecap="round"/><path d="M34 -78L94 -40L34 -8z" fill="#e88a3a"/>';

const fourKeys = (): Drawing =>
  stack(
    behind('gameCity', 5, { time: 'night' }),
    dim(WIDTH, HEIGHT, 0.35, '#1c1448'),
    glow(375, 540, 480, '#ffb45a', 0.45),
    key(210, 370, 'W', '留灯', at(34, 48, lamp(62), 0.82)),
    key(540, 370, 'E', '远行', dash),
    key(210, 706, 'Q', '点火', at(30, 46, flame(120))),
    key(540, 706, 'R', '夜归', at(24, -14, home, 0.78)),
  );

export const hisKeys = inFolder('pack/chapter3/bg_1', { fourKeys: whole(fourKeys) });

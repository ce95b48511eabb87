/** After dinner: what she sees through a wiped pane, and who asks with his mouth full. */
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, WIDTH } from '#art/kit/moment';
import { houses } from '#art/kit/outdoors/houses';
import { nightSky, rain } from '#art/kit/outdoors/sky';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack } from '#art/kit/shapes';
import { type Drawing, picture, through } from '#art/picture';

/** The house opposite, its one light, and a street with a red umbrella far below. */
const outside = (): Drawing =>
  stack(
    nightSky(WIDTH, HEIGHT, '#3a3a78'),
    at(0, 240, houses(750, 600, '#26265a', '#ffd88a', 12, 0.12)),
    '<path d="M190 170h390v600H190z" fill="#3a3a6c"/><path d="M170 150h430v26H170z" fill="#2a2a54"/>',
    [0, 1, 2, 3]
      .map(row =>
        [0, 1, 2]
          .map(
            i =>
              `<rect x="${222 + i * 118}" y="${214 + row * 136}" width="86" height="92" fill="${row === 1 && i === 1 ? '#ffe09a' : '#1e1e48'}" stroke="#15153a" stroke-width="6"/>`,
          )
          .join(''),
      )
      .join(''),
    glow(383, 396, 190, '#ffd07a', 0.9),
    '<path d="M-20 770H770V1640H-20z" fill="#2c2c60"/><path d="M-20 790H770" stroke="#5a5a98" stroke-width="8"/>',
    glow(470, 850, 150, '#ffc87a', 0.5),
    at(
      470,
      850,
      '<ellipse cy="10" rx="54" ry="12" fill="#14143a" fill-opacity=".6"/><circle r="46" fill="#d83a34" stroke="#5a1424" stroke-width="5"/><path d="M0 0L-46 0M0 0L46 0M0 0L0 -46M0 0L0 46M0 0L32 -32M0 0L-32 -32M0 0L32 32M0 0L-32 32" stroke="#8a2430" stroke-width="4"/>',
      0.9,
    ),
    rain(WIDTH, 1300, 90, 8, 70, 4),
  );

const WIPED = 'M90 470Q120 210 380 190Q640 170 680 420Q690 640 610 800Q520 960 330 930Q110 880 90 470z';

const pane = (): Drawing =>
  stack(
    distant(outside(), 9),
    dim(WIDTH, HEIGHT, 0.5, '#c8c4e0'),
    through(WIDTH, HEIGHT, outside(), fill => `<path d="${WIPED}" fill="${fill}"/>`),
    `<path d="${WIPED}" fill="none" stroke="#ffffff" stroke-width="7" stroke-opacity=".45"/>`,
    '<path d="M200 930v150M420 950v230M560 900v120" stroke="#ffffff" stroke-width="7" stroke-linecap="round" stroke-opacity=".5"/>',
    `<path d="M0 0h36v1624H0z M714 0h36v1624h-36z" fill="#8a5448" ${pen()}/>`,
  );

const asks = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#ffc07a', '#a8503c'),
    behind('diningRoom', 5, { time: 'night', rains: true, at: [1000, 800], zoom: 1.5 }),
    glow(380, 330, 480, '#ffe0a8', 0.6),
    closeUp('varen', {
      wearing: 'game',
      at: [390, 420],
      head: 500,
      look: { yaw: 10, pitch: 2, tilt: 5 },
      mood: { open: 1.1, brow: 0.6, frown: -0.4, smile: 0, lean: 0, wide: 0.55, blush: 0.6 },
      light: 'lamp',
    }),
    closeHand('varen', {
      wearing: 'game',
      hold: 'chopsticks',
      wrist: [640, 860],
      angle: -116,
      long: 190,
      light: 'lamp',
    }),
  );

export const afterDinner = inFolder('pack/chapter2/bg_1', {
  pane: picture(WIDTH, HEIGHT, pane),
  asks: picture(WIDTH, HEIGHT, asks),
});

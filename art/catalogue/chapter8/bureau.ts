/** The bureau for games: a cup that she empties too fast, a column of light, and a hand that holds on to a sleeve. */

import { focusLines, sparks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { thing } from '#art/kit/modelled';
import { framed } from '#art/kit/panel';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const file = (name: string): string => `pack/chapter8/bg_1/${name}.png`;
const WIDTH = 680;
const HEIGHT = 730;
const modern = { wearing: 'modern' } as const;

const panel = (...inside: Drawing[]): Drawing => framed({ width: WIDTH, height: HEIGHT }, stack(...inside));

/** Grey-green, like everything that belongs to an office. */
const paper = (): Drawing => flood(WIDTH, HEIGHT, '#dfeadc', '#9cc0b0', 20);

const cup = (full: boolean): Drawing =>
  stack(
    `<path d="M100 -60q90 -10 80 56q-10 62 -96 50" fill="none" ${pen(30)}/><path d="M100 -60q90 -10 80 56q-10 62 -96 50" fill="none" ${pen(14, '#fffaf2')}/>`,
    `<path d="M-124 -110H124Q126 90 40 112H-40Q-126 90 -124 -110z" fill="#fffaf2" ${pen(8)}/><ellipse cy="-110" rx="124" ry="30" fill="${full ? '#d89a4a' : '#f0e4d4'}" ${pen(7)}/>`,
    words('安', 0, 40, 96, '#4f8a70'),
  );

/** As whoever sits opposite sees it while she drinks: the further it is tipped, the more of its foot. */
const tipped = (far: number): Drawing =>
  stack(
    `<path d="M92 -50q86 -6 74 54q-12 56 -90 40" fill="none" ${pen(28)}/><path d="M92 -50q86 -6 74 54q-12 56 -90 40" fill="none" ${pen(13, '#fffaf2')}/>`,
    `<path d="M-112 -84Q0 -120 112 -84Q112 40 62 90Q0 ${96 + far * 30} -62 90Q-112 40 -112 -84z" fill="#fffaf2" ${pen(8)}/>`,
    `<ellipse cy="${88 - far * 10}" rx="62" ry="${8 + far * 26}" fill="#e4d6c4" ${pen(6)}/>`,
    words('安', 0, 20 - far * 14, 84, '#4f8a70'),
  );

const onTheTable = (full: boolean): Drawing =>
  panel(
    paper(),
    `<path d="M0 500H${WIDTH}V${HEIGHT}H0z" fill="#8a6a58"/><path d="M0 494H${WIDTH}v16H0z" fill="#c8a488"/>`,
    `<ellipse cx="330" cy="570" rx="210" ry="36" fill="#fffaf2" ${pen(7)}/>`,
    at(330, 450, cup(full)),
    full
      ? at(330, 310, steam(150, 190, 0.8))
      : words('见底了', 540, 250, 64, '#4f8a70', 'transform="rotate(8 540 250)"'),
  );

const drinks = (far: number, mood: Parameters<typeof closeUp>[1]['mood']): Drawing =>
  panel(
    paper(),
    focusLines(WIDTH, HEIGHT, [340, 330], '#ffffff', 0.8),
    closeUp('lira', { mood, look: { pitch: far * 16 }, at: [340, 300], head: 470 }),
    at(326, 520 - far * 40, tipped(far), 1.05),
    closeHand('lira', { hold: 'grip', wrist: [556, 612 - far * 50], angle: -128, arm: 60, long: 190 }),
  );

/** Nobody sees where it ends. */
export const column = (x: number, width: number): Drawing =>
  stack(
    glow(x, 360, width * 1.6, '#ffb45a', 0.7, 2),
    `<path d="M${x - width / 2} -10H${x + width / 2}L${x + width * 0.62} ${HEIGHT}H${x - width * 0.62}z" fill="#ffd98a" fill-opacity=".5"/><path d="M${x - width / 4} -10H${x + width / 4}L${x + width * 0.3} ${HEIGHT}H${x - width * 0.3}z" fill="#fff6d8" fill-opacity=".55"/>`,
  );

export const bureau: Catalogue = {
  [file('he1')]: thing(WIDTH, HEIGHT, () => onTheTable(true)),
  [file('he2')]: picture(WIDTH, HEIGHT, () => drinks(0, { open: 0.9, brow: 0.3, gape: 0.2 })),
  [file('he3')]: picture(WIDTH, HEIGHT, () => drinks(1, { open: 0, squint: 0.5, gape: 0.3 })),
  [file('he4')]: thing(WIDTH, HEIGHT, () => onTheTable(false)),
  [file('mainbg1')]: picture(WIDTH, HEIGHT, () =>
    panel(
      flood(WIDTH, HEIGHT, '#120c30', '#3a1c50'),
      column(340, 330),
      sparkle(WIDTH, HEIGHT, 34, ['#fff3c0', '#ffd27a'], 5, 16),
      closeUp('varen', {
        ...modern,
        mood: { open: 0, smile: 0.1 },
        look: { tilt: 10, yaw: 14 },
        at: [340, 250],
        head: 350,
        light: 'lamp',
      }),
      dim(WIDTH, HEIGHT, 0.12, '#ffb45a'),
    ),
  ),
  // He is asleep. His hand is not.
  [file('mainbg2')]: picture(WIDTH, HEIGHT, () =>
    panel(
      flood(WIDTH, HEIGHT, '#2a1440', '#c8703a', 20),
      column(240, 420),
      focusLines(WIDTH, HEIGHT, [330, 240], '#ffe6a0', 0.8),
      closeHand('lira', {
        hold: 'relaxed',
        wrist: [280, 262],
        angle: 172,
        arm: -8,
        long: 210,
        light: 'lamp',
      }),
      closeHand('varen', {
        ...modern,
        hold: 'take',
        wrist: [330, 480],
        angle: -62,
        long: 250,
        light: 'lamp',
      }),
      at(480, 250, sparks(150, '#fff0b0', 16)),
    ),
  ),
};

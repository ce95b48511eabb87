/** Teoric in his clothes: on the stage of his club, and the man who keeps to himself. */
import { cloth, fabric } from '../clothes/cloth';
import {
  arm,
  girths,
  hanging,
  knit,
  lapels,
  openCoat,
  pocketed,
  roll,
  trousers,
  underCoat,
} from '../clothes/wardrobe';
import { act } from '../expression';
import { type Knot, type Path, path, ribbon, shape, stroke } from '../geometry';
import { drawHand } from '../hand';
import { teoric } from '../people/teoric';
import type { Portrait } from '../portrait';
import type { Head } from '../skull';

const frost = fabric('f2f7fc d6e2ee a9bcd6 5a7098 28365a');
const navy = fabric('3f6f9c 2c5480 1c3860 0f2142 0c1834');
const white = fabric('fbfbfd e6e9f2 bcc4da 7480a6 323c5c');
const sky = fabric('6fd0f4 3fb0e4 2784bc 134c80 0e2c50');
const skin = teoric.face.complexion;

/** A stretch of the headphones' band; over the crown it begins edge-on. */
const hoop = (path: Path, fromEdge = false): string => {
  const wide = (width: number) => (along: number) =>
    fromEdge ? width * Math.min(1, 0.3 + along * 2.4) : width;
  return [
    `<path d="${ribbon(path, wide(24)).outline}" fill="#2a3352"/>`,
    `<path d="${ribbon(path, wide(19)).outline}" fill="#e9edf6"/>`,
    stroke(path, 7, '#ffffff', 0.4),
  ].join('');
};

const cup = (x: number, y: number, rx: number, ry: number, turn: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${[
    `<ellipse cx="2" cy="3" rx="${rx + 3}" ry="${ry + 3}" fill="#0e1630"/>`,
    `<ellipse rx="${rx}" ry="${ry}" fill="#28324e"/>`,
    `<ellipse cx="-2" cy="-2" rx="${rx * 0.74}" ry="${ry * 0.76}" fill="#3aa4e8"/>`,
    `<ellipse cx="-1" cy="-1" rx="${rx * 0.5}" ry="${ry * 0.54}" fill="#1d4f8e"/>`,
    stroke(
      [
        [-rx * 0.7, ry * 0.2],
        [-rx * 0.62, -ry * 0.42],
        [-rx * 0.1, -ry * 0.78],
      ],
      5,
      '#d4f4ff',
      0.5,
    ),
  ].join('')}</g>`;

const alone: Portrait = {
  pose: { yaw: -13, pitch: -6 },
  mirrored: true,
  mood: act({ open: 0.86, squint: 0.05, smile: 0.1, lean: 0, brow: 0, blush: 0.4, tilt: -4 }),
  collar: () =>
    cloth(path('8,250! 20,200 80,160 170,140 206,190! 200,270 100,300'), frost) +
    hoop(path('14,236 50,176 130,140 202,198')),
  bust: () =>
    [
      hanging(girths.coat, frost, skin),
      underCoat(navy, navy),
      openCoat(frost),
      lapels(frost),
      hoop(path('184,176 212,206 226,244 222,290 206,330')),
      hoop(path('22,222 -4,250 -16,300 -6,336')),
      // the band comes out from behind the collar
      roll(navy),
      cup(196, 356, 34, 46, 14),
      cup(2, 358, 25, 44, -10),
      pocketed(frost),
    ].join(''),
};

/** Over the crown from ear to ear; only the half that is turned to us is seen. */
const headset = (head: Head): string => {
  const way = head.sin < 0 ? -1 : 1;
  const over = [-6, 8, 22, 38, 54, 70, 86, 102, 116].map((degrees): Knot => {
    const turn = (degrees * Math.PI) / 180;
    return head.see([way * 158 * Math.sin(turn), -85 - 194 * Math.cos(turn), -30]);
  });
  const [x, y] = head.see([way * 154, 12, -30]);
  const wide = 16 + 34 * Math.abs(head.sin);
  const boom = [head.see([way * 150, 46, -10]), head.on(way * 104, 104, 30), head.on(way * 62, 130, 34)];
  const [mx, my] = boom[2] as Knot;
  return [
    hoop(over, true),
    cup(x, y, wide, 50, 0),
    stroke(boom, 8, '#28324e', 0.5, 0.8),
    `<ellipse cx="${mx}" cy="${my}" rx="15" ry="10" fill="#1a2240" transform="rotate(${way * 20} ${mx} ${my})"/>`,
  ].join('');
};

const stripes = (): string =>
  [
    shape(path('-220,540! 420,780! 420,880! -220,640!'), sky.colour),
    shape(path('-220,668! 420,908! 420,938! -220,698!'), navy.colour),
    stroke(path('98,300 104,600 110,900 116,1110'), 4, white.line, 0.5, 0.9),
  ].join('');

const shirtCollar = (): string => {
  const edge = (corners: string): string =>
    `<path d="${corners}" fill="none" stroke="${sky.colour}" stroke-width="7" stroke-linejoin="round"/>`;
  return [
    cloth(path('24,212! 40,262 92,300! 48,352! -6,300! 2,236'), white, {
      hard: [path('28,214 46,268 92,300 66,330 22,276')],
    }),
    cloth(path('190,178! 162,246 94,300! 150,356! 212,292! 214,216'), white, {
      hard: [path('192,180 166,254 96,304 134,330 200,266')],
    }),
    edge('M0 300L48 345L86 303'),
    edge('M206 292L150 349L101 304'),
  ].join('');
};

/** A band around the upper arm. */
const armband = (side: 'near' | 'far'): string =>
  shape(
    side === 'near'
      ? path('290,520! 480,566! 480,640! 290,594!')
      : path('-80,560! -260,530! -260,600! -80,630!'),
    sky.colour,
  );

/** One hand lies around the other wrist: nobody is to know that it hurts. */
const player: Portrait = {
  pose: { yaw: 30, pitch: -3 },
  mood: act({
    open: 0.9,
    squint: 0.1,
    smile: 0.3,
    lean: 0.5,
    brow: -0.1,
    frown: 0.25,
    blush: 0.35,
    tilt: -1,
  }),
  collar: () => cloth(path('8,250! 20,200 80,160 170,140 206,190! 200,270 100,300'), white),
  worn: headset,
  bust: () =>
    [
      trousers(navy),
      knit(white, stripes()),
      shirtCollar(),
      drawHand({ hold: 'relaxed', wrist: [60, 930], angle: 24, long: 190, skin }),
      arm('far', [-200, 800], [70, 934], girths.knit, white, { pattern: armband('far') }),
      arm('near', [404, 800], [226, 880], girths.knit, white, { pattern: armband('near') }),
      drawHand({ hold: 'clasp', wrist: [230, 882], angle: 170, long: 190, left: true, skin }),
    ].join(''),
};

export const teoricPortraits = { private: alone, club: player } satisfies Record<string, Portrait>;

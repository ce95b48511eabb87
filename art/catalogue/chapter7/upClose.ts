/** Episode 1, from close by: he looks out from behind a stamp, and he stands in the door with a dry umbrella. */
import { drops } from '#art/kit/effects/weather';
import { glow } from '#art/kit/light';
import { behind } from '#art/kit/moment';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp } from '#art/kit/people/person';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { clock } from '#art/kit/things/decoration';
import { rolledUp } from '#art/kit/things/umbrella';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';

const [WIDTH, HEIGHT] = [750, 1624];

/** The heroes stand side by side; nobody but him looks out of the row. */
const heroes = (): Drawing =>
  [-190, 105, 400, 695]
    .flatMap((x, column) =>
      [-120, 300, 720, 1140].map(
        (y, row) =>
          `<rect x="${x}" y="${y}" width="270" height="396" rx="18" fill="${(column + row) % 2 ? '#2c3a78' : '#34286c'}" stroke="#6a7ad0" stroke-width="5"/><path d="M${x + 60} ${y + 380}q6 -120 75 -130q-46 -20 -46 -76q0 -62 46 -62q46 0 46 62q0 56 -46 76q69 10 75 130z" fill="#1c2258"/>`,
      ),
    )
    .join('');

const banned = (his: Partial<Expression> = {}): Drawing => {
  const card = 'M120 130H630V1010H120z';
  return stack(
    flood(WIDTH, HEIGHT, '#1a2258', '#0c1030'),
    distant(heroes(), 5),
    '<rect x="108" y="118" width="534" height="904" rx="24" fill="#ffd27a"/>',
    inside(
      card,
      stack(
        at(120, 130, flood(510, 880, '#ff9a4a', '#7a1c48')),
        glow(375, 420, 330, '#ffe0a0', 0.8),
        closeUp('varen', {
          wearing: 'game',
          at: [385, 520],
          head: 370,
          look: { yaw: -8, pitch: 4, tilt: 9 },
          mood: { open: 1, brow: 0.5, smile: 0.2, frown: -0.4, ...his },
          light: 'screen',
        }),
      ),
    ),
    // As if it were a fence.
    `<g transform="rotate(-8 375 760)"><rect x="86" y="640" width="580" height="230" rx="20" fill="#fff4ee" fill-opacity=".93" stroke="#d8283c" stroke-width="20"/><rect x="116" y="670" width="520" height="170" rx="10" fill="none" stroke="#d8283c" stroke-width="6"/>${words('禁 用', 376, 806, 150, '#d8283c')}</g>`,
  );
};

/** The rain is behind him, the shop's lamp before him. */
const soaked = (his: Partial<Expression> = {}): Drawing =>
  stack(
    behind('shoppingStreet', 7, { time: 'night', at: [900, 812] }),
    dim(WIDTH, HEIGHT, 0.35, '#141a50'),
    glow(375, 520, 560, '#ffcf8a', 0.4),
    closeUp('varen', {
      wearing: 'modern',
      at: [385, 430],
      head: 400,
      look: { yaw: -14, pitch: 6, tilt: 4 },
      mood: { open: 0.85, smile: 0.25, frown: -0.6, brow: 0.3, blush: 0.35, ...his },
      reach: [{ to: [300, 790], hold: 'fist', angle: -50 }],
      // Shut, and dry.
      held: at(290, 760, rolledUp('#d8323e'), 0.85, -122),
      light: { rim: '#ffd08a', air: '#34408c', strength: 0.5 },
    }),
    // What the rain has left of his hair.
    drops([
      [262, 300, 9],
      [214, 420, 8],
      [300, 214, 7],
      [520, 330, 9],
      [556, 470, 8],
      [330, 640, 10],
      [452, 652, 8],
      [560, 790, 9],
      [396, 520, 6],
      [640, 900, 11],
    ]),
  );

/**
 * Everything has come back but his hand: one sees the wall behind it, and what is forbidden there. Then the hand
 * arrives, and at last it points at the wall.
 */
const handless = (state: 'late' | 'here' | 'points' = 'late'): Drawing => {
  const him = closeUp('varen', {
    wearing: 'modern',
    at: [500, 400],
    head: 360,
    look: { yaw: 26, pitch: -8, tilt: -4 },
    mood: { open: 0.85, brow: 0.3, frown: -0.3, gaze: [-0.6, 0.3] },
    reach: [
      state === 'points'
        ? { to: [200, 724], hold: 'point', angle: -102 }
        : { to: [190, 690], hold: 'open', angle: -94 },
    ],
    light: 'room',
  });
  // Along the cuff, and up between the hand and his shoulder.
  const wrist = 'H126Q190 746 234 766L239 696L270 640';
  return stack(
    behind('newTrainingRoom', 7, { time: 'day', at: [2300, 812] }),
    at(
      160,
      530,
      stack(
        '<rect x="-120" y="-130" width="240" height="260" rx="18" fill="#fffaf2" stroke="#3a2340" stroke-width="7"/><path d="M-50 -34H30V-14H-50z" fill="#8a8098"/><path d="M34 -34H50V-14H34z" fill="#ff8a3c"/><circle cy="-26" r="76" fill="none" stroke="#e0382c" stroke-width="16"/><path d="M-54 -80L54 28" stroke="#e0382c" stroke-width="16"/>',
        words('禁止吸烟', 0, 106, 46, '#e0382c'),
      ),
    ),
    ...(state === 'late'
      ? [
          inside(`M0 770${wrist}L270 0H${WIDTH}V${HEIGHT}H0z`, him),
          inside(`M0 770${wrist}L270 0H0z`, him, 'opacity=".42"'),
        ]
      : [him]),
  );
};

/** What is stuck to the captain's chair. */
const notice = (): Drawing =>
  at(
    230,
    290,
    stack(
      '<path d="M-180 -240H184V250H-176z" fill="#0c1440" fill-opacity=".35"/><path d="M-190 -250H180V236H-186z" fill="#fffdf4" stroke="#3a2340" stroke-width="7"/><path d="M-60 -272H50V-226H-60z" fill="#ffd27a" fill-opacity=".85"/>',
      words('考 核', -4, -140, 84, '#c8403a'),
      '<path d="M-140 -104H132" stroke="#c8403a" stroke-width="6"/>',
      words('六月九日', -4, -20, 62, '#2a3566'),
      words('第五把椅子', -4, 84, 58, '#2a3566'),
      words('坐一个人', -4, 176, 58, '#2a3566'),
    ),
    1,
    -3,
  );

/** It stands at the corner of the street. */
const streetClock = (): Drawing =>
  stack(
    glow(375, 470, 330, '#ffe0a0', 0.6),
    '<path d="M352 600H398V1330H352z" fill="#4a3a5c" stroke="#2a1c3c" stroke-width="8"/><path d="M300 1330H450V1366H300z M320 640H430V670H320z" fill="#5e4c74" stroke="#2a1c3c" stroke-width="8"/>',
    at(375, 470, clock(21, 40), 13),
  );

const file = (name: string): string => `pack/chapter7/bg_1/upClose/${name}.png`;
const whole = (draw: () => Drawing) => picture(WIDTH, HEIGHT, draw);
const face = [180, 300, 400, 330] as const;

export const upClose: Catalogue = {
  [file('banned')]: whole(() => banned()),
  [file('grins')]: patch(
    whole(() => banned({ smile: 0.9, squint: 0.4, brow: 0.2 })),
    ...face,
  ),
  [file('soaked')]: whole(() => soaked()),
  [file('caught')]: patch(
    whole(() => soaked({ gaze: [-0.7, 0.2], smile: 0, blush: 0.8 })),
    ...face,
  ),
  [file('handless')]: whole(() => handless()),
  [file('arrives')]: patch(
    whole(() => handless('here')),
    ...[0, 330, 330, 480],
  ),
  [file('points')]: patch(
    whole(() => handless('points')),
    ...[0, 330, 420, 1294],
  ),
  [file('clock')]: whole(streetClock),
  [file('notice')]: picture(460, 580, notice),
};

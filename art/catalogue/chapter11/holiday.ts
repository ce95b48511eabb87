/** What one touches on a day off: a ball in a window, a machine with one stool, and an envelope that spoils it. */

import { glow } from '#art/kit/light';
import { thing } from '#art/kit/modelled';
import { framed } from '#art/kit/panel';
import { closeUp } from '#art/kit/people/person';
import { cityRow } from '#art/kit/places/gameCity';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, through, view } from '#art/picture';
import { leftHanded } from './leftHand';

const file = (name: string): string => `pack/chapter11/bg_2/${name}.png`;

/** His city, in glass: it snows when somebody shakes it. */
const ball = (): Drawing =>
  stack(
    glow(100, 100, 120, '#ffd98a', 0.8),
    through(
      200,
      200,
      stack(
        flood(200, 200, '#241c5c', '#6a4a9c'),
        `<g transform="translate(-20 70) scale(.36)">${cityRow(670, 300, '#8a5aa8', 92, 12)}</g>`,
        Array.from(
          { length: 22 },
          (_, i) =>
            `<circle cx="${(i * 53) % 200}" cy="${(i * 37) % 170}" r="${2 + (i % 3)}" fill="#ffffff"/>`,
        ).join(''),
      ),
      fill => `<circle cx="100" cy="96" r="84" fill="${fill}" ${pen(7)}/>`,
    ),
    '<path d="M44 66Q60 34 96 26" fill="none" stroke="#ffffff" stroke-width="11" stroke-linecap="round" stroke-opacity=".9"/>',
    `<path d="M42 168H158L172 206H28z" fill="#8a4a5c" ${pen(6)}/>`,
  );

const shopWindow = (): Drawing =>
  stack(
    flood(750, 720, '#ffe6c0', '#e8a88a'),
    glow(400, 250, 360, '#fffbe0', 0.9),
    '<path d="M0 452H750V490H0z" fill="#a8604a"/><path d="M0 490H750V720H0z" fill="#c87a5c"/>',
    `<path d="M250 404Q400 350 590 404L620 460H220z" fill="#7a2f4c" ${pen(7)}/>`,
    at(
      130,
      330,
      `<path d="M-74 -70H80V120H-74z" fill="#fffaf0" ${pen(6)}/>${words('《夜归》', 3, -18, 38, '#7a2f4c')}${words('纪念品', 3, 30, 38, '#7a2f4c')}${words('一百二', 3, 90, 46, '#e4503a')}`,
      1,
      -4,
    ),
    `<path d="M620 452v-130q40 -60 80 0v130z" fill="#5fa8a0" ${pen(6)}/><path d="M634 380h52" ${pen(5)}/>`,
  );

/** What the machine sees of them. */
const booth = (): Drawing =>
  stack(
    flood(750, 1624, '#ff9fb0', '#ffd0a0'),
    Array.from(
      { length: 8 },
      (_, i) => `<path d="M${i * 100} 0h50v1624h-50z" fill="#ffffff" fill-opacity=".16"/>`,
    ).join(''),
    `<path d="M30 150H720V1120H30z" fill="#3a2f58" ${pen(9)}/>`,
    `<g transform="translate(60 180)">${framed(
      { width: 630, height: 910 },
      stack(
        flood(630, 910, '#ffd6dc', '#bfe0f4'),
        closeUp('varen', {
          wearing: 'modern',
          mood: { open: 1.1, brow: 0.4, frown: 0.2 },
          look: { yaw: 4, tilt: -4 },
          at: [430, 400],
          head: 450,
          bottom: 910,
        }),
        closeUp('lira', {
          mood: 'smile',
          look: { yaw: -10, tilt: 8 },
          at: [200, 560],
          head: 430,
          bottom: 910,
        }),
        '<g fill="none" stroke="#ffffff" stroke-width="11" stroke-linecap="round"><path d="M50 130V50H130M580 130V50H500M50 780V860H130M580 780V860H500"/></g>',
      ),
    )}</g>`,
    words(
      '三张，不许眨眼！',
      375,
      108,
      64,
      '#ffffff',
      'stroke="#c8506a" stroke-width="14" paint-order="stroke"',
    ),
    `<path d="M-10 1170H760V1634H-10z" fill="#fff3e4" ${pen(9)}/>`,
    `<rect x="170" y="1206" width="410" height="96" rx="24" fill="#ffffff" ${pen(6)}/>${words('五月', 375, 1274, 62, '#3a2f58')}`,
    words('点一下', 160, 1470, 50, '#a8604a'),
    words('拍照', 590, 1470, 50, '#a8604a'),
  );

const shutter = (): Drawing =>
  `<circle cx="110" cy="110" r="104" fill="#e4503a" ${pen(9)}/><circle cx="110" cy="110" r="82" fill="none" stroke="#ffd0c0" stroke-width="7"/><path d="M62 84H88L98 66H122L132 84H158V148H62z" fill="#ffffff" ${pen(5)}/><circle cx="110" cy="114" r="21" fill="#e4503a" ${pen(5)}/>`;

/** Somebody has written it with the wrong hand. */
const address = (y: number): Drawing => at(315, y - 32, leftHanded('Lira', 250, 110));

const seal = (x: number, y: number, size = 1): Drawing =>
  at(
    x,
    y,
    `<circle r="62" fill="#e4483a" ${pen(7)}/><circle r="44" fill="none" stroke="#ff9a8a" stroke-width="6"/>${words('V', 0, 26, 72, '#fff3e0')}`,
    size,
  );

const closed = (): Drawing =>
  stack(
    `<path d="M10 10H620V420H10z" fill="#fff6e4" ${pen(9)}/>`,
    `<path d="M10 10L315 240L620 10z" fill="#ffe9c8" ${pen(7)}/>`,
    address(370),
    seal(315, 228),
  );

const opened = (): Drawing =>
  stack(
    `<path d="M10 420L309 170L608 420z" fill="#ffe0b4" ${pen(9)}/>`,
    `<path d="M10 420H608V900H10z" fill="#e8c89a" ${pen(9)}/>`,
    `<path d="M10 420L309 700L608 420V900H10z" fill="#fff6e4" ${pen(8)}/>`,
    `<path d="M10 900L309 690L608 900z" fill="#ffefd2" ${pen(7)}/>`,
    seal(309, 700, 0.8),
  );

/** Whoever has it may go in. */
const pass = (): Drawing =>
  stack(
    `<rect x="7" y="7" width="426" height="266" rx="26" fill="#f2f7fb" ${pen(8)}/><path d="M11 60H429V104H11z" fill="#45b4e6"/>`,
    words('V.O.R.X 一队', 220, 97, 40, '#ffffff'),
    `<rect x="34" y="128" width="110" height="120" rx="12" fill="#bfe0f4" ${pen(5)}/>`,
    `<svg x="34" y="128" width="110" height="120" viewBox="0 0 110 120">${closeUp('lira', { mood: 'smile', at: [55, 62], head: 96, bottom: 120 })}</svg>`,
    words('Lira', 290, 186, 58, '#2a3566'),
    words('五月', 290, 240, 40, '#e4743a'),
  );

export const holiday: Catalogue = {
  [file('wu_boli1')]: view(750, 720, shopWindow),
  [file('wu_boli2')]: picture(
    750,
    720,
    () =>
      '<path d="M0 0H750V720H0z" fill="#cfeaf8" fill-opacity=".28"/><path d="M90 0H250L60 720H0V340z M360 0H420L230 720H170z M640 0H750V90L470 720H350z" fill="#ffffff" fill-opacity=".36"/>',
  ),
  [file('wu_boli3')]: thing(200, 216, ball),
  [file('wu_pai2')]: view(750, 1624, booth),
  [file('wu_pai1')]: picture(220, 220, shutter),
  [file('wu_xin2')]: thing(630, 430, closed),
  [file('wu_xin1')]: thing(618, 910, opened),
  [file('wu_xin3')]: picture(440, 280, pass),
};

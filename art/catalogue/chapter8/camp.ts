/** The grounds of the youth camp: an empty field that answers, and a gate at which somebody can knock. */
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, sky } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { HIGH, WIDE } from '#art/kit/places/planes';
import { at, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const GROUND = 900;
/** Where the gate stands. */
const GATE = 1625;

/** The house opposite: it shouts back. */
const house = (): Drawing =>
  stack(
    `<path d="M60 330H820V${GROUND}H60z" fill="#fbe9c8" ${pen(7)}/><path d="M30 290H850V350H30z" fill="#e8805a" ${pen(7)}/>`,
    Array.from({ length: 15 }, (_, i) => {
      const [x, y] = [100 + (i % 5) * 145, 400 + Math.floor(i / 5) * 160];
      return `<path d="M${x} ${y}h104v100h-104z" fill="#9fd0ec" ${pen(5)}/><path d="M${x + 52} ${y}v100" ${pen(5)}/><path d="M${x + 8} ${y + 6}h30l-18 88h-12z" fill="#ffffff" fill-opacity=".5"/>`;
    }).join(''),
    `<path d="M385 ${GROUND}V760H505V${GROUND}" fill="#8a5a48" ${pen(6)}/>`,
    '<path d="M240 296h400v-80h-400z" fill="#fffaf0" stroke="#2a1836" stroke-width="6"/>',
    words('吃饭，跑圈，再来一局', 440, 272, 38, '#d8503a'),
  );

const bars = (from: number, to: number, top: number): Drawing =>
  stack(
    Array.from(
      { length: Math.round((to - from) / 52) + 1 },
      (_, i) =>
        `<path d="M${from + i * 52} ${top + 14}V1090" ${pen(13, '#3a4468')}/><path d="M${from + i * 52 - 11} ${top + 16}l11 -34l11 34z" fill="#3a4468"/>`,
    ).join(''),
    `<path d="M${from} ${top + 70}H${to}M${from} 1030H${to}" ${pen(16, '#3a4468')}/>`,
  );

/** Outside it is the street on which the others go home. */
const gate = (): Drawing =>
  stack(
    at(1180, GROUND - 300, houses(1530, 330, '#a8bcd8', '#e4f2fa', 21, 0.2)),
    `<path d="M1120 ${GROUND + 30}H${WIDE}V1100H1120z" fill="#c8ccd8"/><path d="M1120 ${GROUND + 110}H${WIDE}" stroke="#ffffff" stroke-width="12" stroke-dasharray="90 60"/>`,
    [1290, 2030, 2330, 2620]
      .map((x, i) => at(x, GROUND + 60, streetTree('#6fb478', i + 3, 330), 1.2))
      .join(''),
    bars(1130, GATE - 270, 700),
    bars(GATE + 270, WIDE + 40, 700),
    bars(GATE - 208, GATE + 208, 640),
    [-1, 1]
      .map(
        side =>
          `<path d="M${GATE + side * 250 - 42} 560h84V1110h-84z" fill="#e8a070" ${pen(7)}/><path d="M${GATE + side * 250 - 56} 530h112v40h-112z" fill="#fbe9c8" ${pen(6)}/>`,
      )
      .join(''),
    `<path d="M${GATE - 290} 560Q${GATE} 400 ${GATE + 290} 560" fill="none" ${pen(24, '#3a4468')}/>`,
    `<path d="M${GATE - 170} 440h340v96h-340z" fill="#fffaf0" ${pen(7)}/>`,
    words('青训营', GATE, 512, 76, '#d8503a'),
  );

export const grounds = (): Drawing =>
  stack(
    sky(WIDE, HIGH, 'day'),
    glow(1000, 160, 420, '#fff6d0', 0.9),
    [80, 900, 1350, 1900, 2360]
      .map((x, i) => at(x, 90 + (i % 3) * 90, cloud(330, '#ffffff', '#d8ecf8', i + 4)))
      .join(''),
    at(780, GROUND - 270, houses(420, 300, '#b4c8dc', '#e4f2fa', 6, 0.2)),
    `<path d="M0 ${GROUND}H${WIDE}V${HIGH}H0z" fill="#9fcf8a"/>`,
    house(),
    [900, 1050].map((x, i) => at(x, GROUND + 40, streetTree('#5fa872', i + 7, 330), 1.25)).join(''),
    gate(),
    `<path d="M-40 1150Q1300 1040 ${WIDE} 1150V1420Q1300 1270 -40 1460z" fill="#e07a52"/>`,
    [0.25, 0.5, 0.75]
      .map(
        share =>
          `<path d="M-40 ${1150 + 310 * share}Q1300 ${1040 + 230 * share} ${WIDE} ${1150 + 270 * share}" fill="none" stroke="#fff6ea" stroke-width="7"/>`,
      )
      .join(''),
    `<path d="M${GATE - 150} 1090H${GATE + 150}L${GATE + 220} 1200H${GATE - 220}z" fill="#e8dcc8"/>`,
  );

/** The youth camp: a list on the wall, an empty field that answers, and a gate at which somebody can knock. */
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, sky } from '#art/kit/outdoors/sky';
import { streetTree } from '#art/kit/outdoors/street';
import { HIGH, WIDE } from '#art/kit/places/planes';
import { at, pen, stack, words } from '#art/kit/shapes';
import { chair } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';

/** The best, and the last. */
const ranks = [
  ['1', 'Ivo', '98'],
  ['2', 'Rik', '91'],
  ['3', 'Rok', '90'],
  ['', '……', ''],
  ['30', 'Dorin', '35'],
  ['31', 'Lira', '0'],
] as const;

const place = (rank: string, colour: string): Drawing =>
  `<path d="M-46 -38H46V38H-46z" fill="${colour}" ${pen(5)}/>${words(rank, 0, 20, 56, '#fffaf0')}`;

/** What hangs and stands in the training room on the day she comes. */
export const newcomer = (): Drawing =>
  stack(
    at(
      848,
      410,
      stack(
        `<path d="M-92 0H92V330H-92z" fill="#fffdf4" ${pen(6)}/><path d="M-89 3H89V58H-89z" fill="#d8705a"/>`,
        words('今日名次', 0, 44, 38, '#fffaf0'),
        ranks
          .map(([rank, name, points], i) => {
            const colour = i === 5 ? '#e0403a' : i ? '#4a4468' : '#c8862a';
            const y = 100 + i * 42;
            return (
              words(rank, -72, y, 28, colour) +
              words(name, 0, y, 28, colour) +
              words(points, 70, y, 28, colour)
            );
          })
          .join(''),
      ),
    ),
    at(510, 770, place('1', '#d8a02c')),
    at(1700, 780, place('31', '#e0604a')),
    // Hers comes from the canteen.
    at(1500, 1330, chair('#ff8a5a'), 4.6),
  );

const GROUND = 900;
/** Where the gate stands. */
const GATE = 1625;

/** The house opposite: it shouts back. */
const house = (): Drawing =>
  stack(
    `<path d="M60 330H820V${GROUND}H60z" fill="#f0dcc0" ${pen(7)}/><path d="M30 290H850V350H30z" fill="#c8785a" ${pen(7)}/>`,
    Array.from({ length: 15 }, (_, i) => {
      const [x, y] = [100 + (i % 5) * 145, 400 + Math.floor(i / 5) * 160];
      return `<path d="M${x} ${y}h104v100h-104z" fill="#9fd0ec" ${pen(5)}/><path d="M${x + 52} ${y}v100" ${pen(5)}/><path d="M${x + 8} ${y + 6}h30l-18 88h-12z" fill="#ffffff" fill-opacity=".5"/>`;
    }).join(''),
    `<path d="M385 ${GROUND}V760H505V${GROUND}" fill="#8a5a48" ${pen(6)}/>`,
    '<path d="M230 296h420v-80h-420z" fill="#4f9a8a" stroke="#2a1836" stroke-width="6"/>',
    words('吃饭，跑圈，再来一局', 440, 270, 38, '#fffaf0'),
  );

const bars = (from: number, to: number, top: number): Drawing =>
  stack(
    Array.from(
      { length: Math.round((to - from) / 52) + 1 },
      (_, i) =>
        `<path d="M${from + i * 52} ${top + 14}V1090" ${pen(13, '#3f5a6c')}/><path d="M${from + i * 52 - 11} ${top + 16}l11 -34l11 34z" fill="#3f5a6c"/>`,
    ).join(''),
    `<path d="M${from} ${top + 70}H${to}M${from} 1030H${to}" ${pen(16, '#3f5a6c')}/>`,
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
          `<path d="M${GATE + side * 250 - 42} 560h84V1110h-84z" fill="#f2e4cc" ${pen(7)}/><path d="M${GATE + side * 250 - 56} 530h112v40h-112z" fill="#c86a4c" ${pen(6)}/>`,
      )
      .join(''),
    `<path d="M${GATE - 290} 560Q${GATE} 400 ${GATE + 290} 560" fill="none" ${pen(24, '#3f5a6c')}/>`,
    `<path d="M${GATE - 170} 440h340v96h-340z" fill="#4f9a8a" ${pen(7)}/>`,
    words('青训营', GATE, 512, 76, '#fffaf0'),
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
    `<path d="M-40 1150Q1300 1040 ${WIDE} 1150V1420Q1300 1270 -40 1460z" fill="#d8705a"/>`,
    [0.25, 0.5, 0.75]
      .map(
        share =>
          `<path d="M-40 ${1150 + 310 * share}Q1300 ${1040 + 230 * share} ${WIDE} ${1150 + 270 * share}" fill="none" stroke="#fff6ea" stroke-width="7"/>`,
      )
      .join(''),
    `<path d="M${GATE - 150} 1090H${GATE + 150}L${GATE + 220} 1200H${GATE - 220}z" fill="#e8dcc8"/>`,
  );

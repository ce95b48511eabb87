/** The way home from the cafe: along the river, over the bridge, up the long steps. */
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, sky } from '#art/kit/outdoors/sky';
import { streetLamp, streetTree } from '#art/kit/outdoors/street';
import { WIDE } from '#art/kit/places/planes';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';

const HIGH = 1624;
const STONE = '#e4dccf';
const SHADE = '#b4a99c';

/** Water from one edge to the other, with the light of the afternoon on it. */
const water = (width: number, high: number): Drawing =>
  stack(
    flood(width, high, '#8fd0e4', '#3f8fae'),
    Array.from({ length: Math.round(width / 60) }, (_, i) => {
      const x = (i * 197) % width;
      const y = 26 + ((i * 71) % (high - 50));
      return `<path d="M${x} ${y}h${50 + (i % 4) * 34}" stroke="${i % 3 ? '#dff6fa' : '#2f7c9c'}" stroke-width="${4 + (y / high) * 5}" stroke-linecap="round" stroke-opacity=".8"/>`;
    }).join(''),
  );

const balustrade = (from: number, to: number, y: number, high: number): Drawing => {
  const posts = Math.round((to - from) / 62);
  return stack(
    Array.from({ length: posts }, (_, i) => {
      const x = from + ((i + 0.5) * (to - from)) / posts;
      return `<path d="M${x - 9} ${y}q-12 ${high * 0.5} 0 ${high}h18q12 ${-high * 0.5} 0 ${-high}z" fill="${STONE}" ${pen(5, '#8a7f78')}/>`;
    }).join(''),
    `<path d="M${from} ${y - 22}H${to}V${y + 6}H${from}z M${from} ${y + high - 4}H${to}V${y + high + 22}H${from}z" fill="#f2ebe0" ${pen(6, '#8a7f78')}/>`,
  );
};

/** Three arches of stone; it comes down to the bank on the left. */
const bridge = (): Drawing =>
  stack(
    `<path d="M0 250Q60 60 330 20T900 0V330H800Q790 150 690 150Q590 150 580 330H500Q490 130 380 130Q270 130 260 330H190Q180 190 110 190Q50 190 40 330H0z" fill="${STONE}" ${pen(7, '#8a7f78')}/>`,
    `<path d="M-20 250Q50 40 330 -4T900 -26V6Q600 0 330 26T0 262z" fill="#f6f0e6" ${pen(6, '#8a7f78')}/>`,
    [90, 210, 330, 450, 570, 690, 810]
      .map((x, i) => {
        const y = [118, 42, -4, -16, -22, -25, -26][i];
        return `<path d="M${x - 12} ${y - 74}h24v${80}h-24z" fill="#f6f0e6" ${pen(5, '#8a7f78')}/>`;
      })
      .join(''),
    '<path d="M90 62Q210 -32 330 -64T810 -92" fill="none" stroke="#8a7f78" stroke-width="24"/><path d="M90 62Q210 -32 330 -64T810 -92" fill="none" stroke="#f6f0e6" stroke-width="13"/>',
  );

export const river = (): Drawing =>
  stack(
    sky(1750, HIGH, 'day'),
    glow(420, 240, 620, '#fff3c0', 0.8),
    [40, 620, 1180]
      .map((x, i) => at(x, 170 + (i % 2) * 130, cloud(380, '#ffffff', '#d4e8f6', i + 4)))
      .join(''),
    at(0, 300, houses(1750, 420, '#a4bcd6', '#e8f6ff', 21, 0.2)),
    `<path d="M0 700Q300 640 700 690T1750 680V790H0z" fill="#7fb884"/>`,
    at(0, 770, water(1750, 300)),
    at(960, 610, bridge()),
    `<path d="M0 1050H1750V${HIGH}H0z" fill="#efe4d4"/>`,
    Array.from(
      { length: 9 },
      (_, i) =>
        `<path d="M${i * 240 - 80} ${HIGH}L${i * 150 + 300} 1140" stroke="#dccfbc" stroke-width="6"/>`,
    ).join(''),
    '<path d="M0 1210H1750M0 1330H1750M0 1490H1750" stroke="#dccfbc" stroke-width="6"/>',
    balustrade(0, 1100, 1010, 110),
    [80, 700].map((x, i) => at(x, 1190, streetTree('#6fb478', i + 3, 420), 2)).join(''),
    at(430, 1180, streetLamp('#fff3d0', false), 2),
    at(1330, 1200, streetLamp('#fff3d0', false), 2.1),
    `<path d="M0 1230q150 -40 330 0t300 60q-260 50 -630 20z M560 1240q180 -50 420 10t120 70q-300 30 -560 -20z" fill="#b8a48c" fill-opacity=".35"/>`,
  );

/** They have come up here. Behind whoever stands at the edge it goes down a long way. */
export const topOfTheSteps = (): Drawing => {
  const [left, right] = [1130, 1630];
  return stack(
    sky(WIDE, HIGH, 'day'),
    glow(1380, 520, 700, '#ffe6b0', 0.8),
    [300, 1100, 1900, 2400]
      .map((x, i) => at(x, 150 + (i % 2) * 150, cloud(360, '#ffffff', '#f4dcc8', i + 5)))
      .join(''),
    at(0, 510, houses(WIDE, 360, '#b8c0dc', '#fff0d0', 33, 0.3)),
    `<path d="M0 850Q500 800 1100 846T${WIDE} 830V1180H0z" fill="#7fb884"/>`,
    at(0, 890, water(WIDE, 130)),
    `<path d="M0 1010Q700 960 1380 1000T${WIDE} 990V1200H0z" fill="#6aa878"/>`,
    [60, 420, 780, 1980, 2330, 2660]
      .map((x, i) => at(x, 1110, streetTree('#5fa870', i + 2, 380), 1.9))
      .join(''),
    `<path d="M${left + 40} 1060L${left + 120} 1180H${right - 120}L${right - 40} 1060z" fill="#cfc4b4"/>`,
    `<path d="M${left + 62} 1090H${right - 62}M${left + 84} 1124H${right - 84}M${left + 106} 1158H${right - 106}" ${pen(6, '#a4988a')}/>`,
    balustrade(0, left, 1020, 130),
    balustrade(right, WIDE, 1020, 130),
    `<path d="M0 1170H${WIDE}V${HIGH}H0z" fill="#efe4d4"/><path d="M0 1170H${WIDE}" ${pen(10, '#a4988a')}/>`,
    Array.from(
      { length: 15 },
      (_, i) =>
        `<path d="M${i * 300 - 700} ${HIGH}L${i * 190 + 60} 1180" stroke="#dccfbc" stroke-width="6"/>`,
    ).join(''),
    `<path d="M0 1270H${WIDE}M0 1420H${WIDE}" stroke="#dccfbc" stroke-width="6"/>`,
    [left, right]
      .map(
        x =>
          `<path d="M${x - 34} 930h68v250h-68z" fill="#f2ebe0" ${pen(7, '#8a7f78')}/><path d="M${x - 46} 904h92v34h-92z" fill="${SHADE}" ${pen(6, '#8a7f78')}/><circle cx="${x}" cy="872" r="34" fill="#f2ebe0" ${pen(6, '#8a7f78')}/>`,
      )
      .join(''),
    `<path d="M${right + 70} 830h190v120h-190z" fill="#ffd24a" ${pen(8)}/><path d="M${right + 156} 950h18v230h-18z" fill="#6a6078"/>`,
    words('小心', right + 165, 886, 52, '#3a2340'),
    words('台阶', right + 165, 938, 52, '#3a2340'),
  );
};

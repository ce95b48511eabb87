/** In front of the new house: a gate that knows nobody after ten, and a pool that brings luck. */
import { van } from '#art/catalogue/chapter6/vehicles';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, rain, sky, stars } from '#art/kit/outdoors/sky';
import { streetLamp, streetTree } from '#art/kit/outdoors/street';
import { WIDE } from '#art/kit/places/planes';
import { at, dim, pen, stack, words } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import type { Time } from '#art/kit/tone';
import type { Drawing } from '#art/picture';

/** The middle of the gate. */
const GATE = 1440;
const GROUND = 1040;

const house = (isNight: boolean): Drawing => {
  const wall = isNight ? '#3a4478' : '#f2f4fa';
  const shade = isNight ? '#2a3060' : '#c8d2e6';
  const glass = isNight ? '#ffd98a' : '#9fd0ec';
  const windows = Array.from({ length: 14 }, (_, i) => {
    const x = 1010 + i * 118;
    const isLit = !isNight || i % 3 !== 1;
    return Math.abs(x + 45 - GATE) < 190
      ? ''
      : `<path d="M${x} 590h90v150h-90z M${x} 800h90v150h-90z" fill="${isLit ? glass : '#20264c'}" ${pen(5, shade)}/>`;
  }).join('');
  return stack(
    `<path d="M960 520H2707V${GROUND}H960z" fill="${wall}"/><path d="M930 480H2707V530H930z" fill="${shade}"/>`,
    windows,
    `<path d="M${GATE - 210} 400H${GATE + 210}V${GROUND}H${GATE - 210}z" fill="${isNight ? '#20285a' : '#34508c'}" ${pen(8, shade)}/>`,
    isNight ? glow(GATE, 520, 420, '#7fd6ff', 0.6) : '',
    at(GATE, 560, neon('V.O.R.X', 82, '#8fe0ff')),
    `<path d="M${GATE - 150} 680H${GATE + 150}V${GROUND}H${GATE - 150}z" fill="${isNight ? '#ffe6a8' : '#cfeaf8'}" ${pen(8, '#1c2448')}/><path d="M${GATE} 680V${GROUND}" ${pen(8, '#1c2448')}/><path d="M${GATE - 130} 700h60l-50 320h-10z" fill="#ffffff" fill-opacity=".5"/>`,
    isNight ? glow(GATE, 900, 420, '#ffdf9e', 0.7) : '',
    at(GATE + 280, 800, `<path d="M-74 -60H74V64H-74z" fill="#fffaf0" ${pen(5)}/>`),
    words('22:00', GATE + 280, 800, 46, '#c8403a'),
    words('关门', GATE + 280, 848, 40, '#2a3566'),
  );
};

/** Deep, dark, and without a rail. */
const pool = (isNight: boolean): Drawing =>
  stack(
    `<path d="M600 1140H1230L1180 1330H480z" fill="${isNight ? '#8088a8' : '#e4dccf'}" ${pen(7)}/><path d="M636 1164H1196L1158 1304H540z" fill="${isNight ? '#0a1030' : '#1f6a9c'}"/><path d="M700 1190h170M930 1216h140M650 1262h210M960 1280h110" stroke="${isNight ? '#6f86c8' : '#8fd4f0'}" stroke-width="8" stroke-linecap="round"/>`,
    at(
      1130,
      1130,
      `<path d="M-8 0V-60h16V0z" fill="#6a5a50"/><path d="M-92 -140H92V-56H-92z" fill="#fff3c0" ${pen(6)}/>`,
    ),
    words('水深三米', 1130, 1048, 38, '#c8403a'),
  );

export const gate = (time: Time): Drawing => {
  const isNight = time === 'night';
  const town = isNight ? '#2f3468' : '#b0c4dc';
  return stack(
    sky(WIDE, 1624, time),
    isNight
      ? stars(WIDE, 420, 40, 9)
      : [160, 900, 1800, 2300]
          .map((x, i) => at(x, 110 + (i % 2) * 120, cloud(320, '#ffffff', '#d8ecf8', i + 3)))
          .join(''),
    at(0, 640, houses(1000, 400, town, isNight ? '#ffd98a' : '#e4f2fa', 12, isNight ? 0.4 : 0.2)),
    house(isNight),
    `<path d="M0 ${GROUND}H${WIDE}V1624H0z" fill="${isNight ? '#343a68' : '#d8cfc4'}"/><path d="M${GATE - 170} ${GROUND}H${GATE + 170}L${GATE + 420} 1624H${GATE - 420}z" fill="${isNight ? '#5a5f92' : '#f2ebe2'}"/>`,
    isNight
      ? `<path d="M${GATE - 130} ${GROUND}H${GATE + 130}L${GATE + 300} 1624H${GATE - 300}z" fill="#ffdf9e" fill-opacity=".25"/>`
      : '',
    [60, 560, 900, 2060, 2360, 2640]
      .map((x, i) => at(x, GROUND + 30, streetTree(isNight ? '#3a6a68' : '#6fb478', i + 2, 330), 1.25))
      .join(''),
    `<path d="M0 ${GROUND + 10}H620V${GROUND + 70}H0z M1880 ${GROUND + 10}H${WIDE}V${GROUND + 70}H1880z" fill="${isNight ? '#6a70a0' : '#eee4d8'}" ${pen(6)}/>`,
    pool(isNight),
    isNight ? '' : at(360, 1400, van(), 1.35),
    [250, 1960].map(x => at(x, 1230, streetLamp('#ffdf9e', isNight), 1.9)).join(''),
    isNight ? stack(rain(WIDE, 1624, 260, 4, 70, 3), dim(WIDE, 1624, 0.1, '#101848')) : '',
  );
};

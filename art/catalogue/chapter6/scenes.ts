/** Where chapter 6 happens: a hospital, a van, an arena and the car park behind it. */

import { beams } from '#art/kit/effects/air';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { nightSky, sky, stars } from '#art/kit/outdoors/sky';
import { streetLamp } from '#art/kit/outdoors/street';
import { halves, panorama } from '#art/kit/panorama';
import { audience } from '#art/kit/people/audience';
import { inLight } from '#art/kit/places/inLight';
import { place, scenery } from '#art/kit/places/place';
import { WIDE } from '#art/kit/places/planes';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import { monitor } from '#art/kit/things/desk';
import type { Time } from '#art/kit/tone';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { sixBags } from './sixBags';
import { car, van, vanBehind } from './vehicles';

const HIGH = 1624;
const one = (name: string): string => `pack/chapter6/bg_1/${name}`;
const two = (name: string): string => `pack/chapter6/bg_2/${name}`;

/** Behind the glass all screens are dark. */
const glassRoom = (): Drawing =>
  stack(
    flood(750, HIGH, '#b8c8d8', '#8296b0'),
    '<path d="M90 250H660V1380H90z" fill="#1c2748"/>',
    glow(375, 560, 420, '#5f8ad0', 0.5),
    at(170, 640, monitor(180, 116, flood(180, 116, '#0c1022', '#1a2140'))),
    at(400, 640, monitor(180, 116, flood(180, 116, '#0c1022', '#1a2140'))),
    '<path d="M130 830H620v22H130z" fill="#dfe8f4"/><path d="M300 900q75 -40 150 0l20 200H280z" fill="#2f7fae"/><path d="M360 1100h30v150h-30z" fill="#0c1022"/>',
    '<path d="M90 250H350L190 1380H90z M470 250H560L400 1380H310z" fill="#ffffff" fill-opacity=".1"/>',
    `<path d="M60 220H690V1410H60z M100 260V1380H368V260z M382 260V1380H650V260z" fill="#e8eef8" fill-rule="evenodd" ${pen(6)}/><path d="M400 800v160" stroke="#5a6a8c" stroke-width="18" stroke-linecap="round"/>`,
    `<path d="M455 420h150v96h-150z" fill="#fffaf0" ${pen(4)}/>`,
    words('先敲门', 530, 482, 42, '#2a3566'),
    '<path d="M0 1410H750V1624H0z" fill="#6a7a98"/><path d="M90 1410H660L750 1624H0z" fill="#ffffff" fill-opacity=".14"/>',
  );

/** Fifteen steps, and a window where they turn. */
const staircase = (): Drawing =>
  stack(
    flood(750, HIGH, '#dfe9ea', '#a8bcc4'),
    `<path d="M240 230H510V560H240z" fill="#cfe6f4" ${pen(9, '#7f98a8')}/><path d="M375 230V560M240 390H510" stroke="#7f98a8" stroke-width="8"/>`,
    glow(375, 400, 420, '#ffffff', 0.7),
    words('6F', 620, 470, 92, '#4a9a86'),
    Array.from({ length: 15 }, (_, i) => {
      const y = 700 + i * i * 2.4 + i * 26;
      const out = 150 + i * 22;
      const deep = 22 + i * 5;
      return `<path d="M${375 - out} ${y}H${375 + out}v${deep}H${375 - out}z" fill="${i % 2 ? '#c8d6dc' : '#bccbd2'}"/><path d="M${375 - out} ${y}H${375 + out}v7H${375 - out}z" fill="#f4fafc"/>`;
    }).join(''),
    '<path d="M214 560L-80 1300M536 560L830 1300" stroke="#4a9a86" stroke-width="26" stroke-linecap="round"/><path d="M214 560V720M80 890V1130M536 560V720M670 890V1130" stroke="#7f98a8" stroke-width="12"/>',
  );

const town = scenery('shoppingStreet', 'day');

/** The last row of a bus: whoever turns round sees who is there. */
const backOfTheBus = (): Drawing =>
  stack(
    flood(750, HIGH, '#e8dcc4', '#b8a48c'),
    `<svg x="70" y="300" width="610" height="560" viewBox="0 0 610 560">${town(610, 560, [1353, 980], 1.5)}<path d="M0 380H610V560H0z" fill="#7a7890"/>${at(305, 500, vanBehind(), 0.82)}</svg>`,
    '<path d="M50 280H700V880H50z M80 320V840Q375 870 670 840V320Q375 300 80 320z" fill="#6a5a50" fill-rule="evenodd"/>',
    '<path d="M120 330H260L140 840H90V360z" fill="#ffffff" fill-opacity=".16"/>',
    '<path d="M0 150H750v26H0z" fill="#f0c04a"/>',
    [130, 290, 460, 620]
      .map(
        x =>
          `<path d="M${x} 176v60" stroke="#6a5a50" stroke-width="9"/><circle cx="${x}" cy="262" r="27" fill="none" stroke="#f6f0e4" stroke-width="11"/>`,
      )
      .join(''),
    [0, 1, 2, 3]
      .map(
        i =>
          `<path d="M${i * 188 + 8} 1290V960q86 -50 172 0V1290z" fill="#3f7fb0" ${pen(7)}/><path d="M${i * 188 + 24} 1000q70 -34 140 0v40h-140z" fill="#6aa8d0"/>`,
      )
      .join(''),
    '<path d="M0 1280H750V1624H0z" fill="#5a4a50"/>',
  );

/** A room on wheels: two seats, a long window, and nobody who says anything. */
const insideTheVan = (time: Time): Drawing => {
  const isNight = time === 'night';
  const leather = isNight ? '#5a4a66' : '#a88a78';
  const shade = isNight ? '#3a2f4c' : '#7f6458';
  const seat = (x: number): Drawing =>
    `<path d="M${x - 150} 1624V1010Q${x - 150} 930 ${x - 90} 920H${x + 90}Q${x + 150} 930 ${x + 150} 1010V1624z" fill="${leather}" ${pen(7)}/><path d="M${x - 70} 920q-10 -110 10 -130H${x + 60}q20 20 10 130z" fill="${leather}" ${pen(7)}/><path d="M${x - 100} 1010H${x + 100}M${x - 100} 1160H${x + 100}M${x - 100} 1310H${x + 100}" stroke="${shade}" stroke-width="8"/>`;
  return stack(
    isNight ? flood(750, HIGH, '#2a2240', '#1a1630') : flood(750, HIGH, '#e4d4c4', '#a88f80'),
    `<svg x="40" y="290" width="670" height="470" viewBox="0 0 670 470">${sky(670, 470, time)}${at(0, 130, houses(670, 340, isNight ? '#3a3f74' : '#9fb0cc', '#ffe2a0', isNight ? 31 : 12, isNight ? 0.5 : 0.1))}${isNight ? [90, 330, 570].map(x => at(x, 480, streetLamp(), 2)).join('') : ''}</svg>`,
    `<path d="M20 270H730V790H20z M60 330V740Q60 760 90 760H660Q690 760 690 740V330Q690 310 660 310H90Q60 310 60 330z" fill="${shade}" fill-rule="evenodd"/><path d="M140 320H290L180 750H90z" fill="#ffffff" fill-opacity=".1"/>`,
    `<path d="M0 120H750v30H0z" fill="${shade}"/>${glow(375, 150, 420, '#ffd9a0', isNight ? 0.5 : 0.3, 0.4)}`,
    `<path d="M0 790H750v60H0z" fill="${shade}"/>`,
    seat(190),
    seat(560),
    isNight
      ? sparkle(750, 700, 16, ['#ffcf70', '#8fb8ff'], 5)
      : stack(
          `<path d="M470 1230q90 -30 180 0l14 130q-104 26 -208 0z" fill="#6aa8d8" ${pen(7)}/><path d="M466 1290q94 26 190 0" stroke="#d8ecf8" stroke-width="14" fill="none"/><path d="M640 1250l50 -26l16 46l-46 24z" fill="#fffaf0" ${pen(4)}/>`,
        ),
  );
};

/** The commentators' desk, right in the crowd. */
const commentator = (): Drawing =>
  stack(
    flood(750, HIGH, '#1a1440', '#3a2470'),
    beams(1000, '#9fb8ff', [
      [60, 20, 260],
      [330, 280, 500],
      [600, 420, 700],
    ]),
    audience(
      750,
      [
        [520, 0.34, 12],
        [640, 0.42, 10],
        [790, 0.52, 8],
        [960, 0.64, 7],
      ],
      'wow',
    ),
    dim(750, 1060, 0.42, '#1a1048'),
    at(375, 300, neon('解说席', 110, '#ffd24a')),
    `<path d="M-20 1040H770V1120H-20z" fill="#f4f0ff" ${pen(7)}/><path d="M0 1120H750V1624H0z" fill="#7a2fb8"/><path d="M60 1180H690V1400H60z" fill="#4a1c84" ${pen(6)}/>`,
    words('KEXA', 375, 1340, 150, '#ffd24a'),
    `<path d="M120 1040v-110q0 -30 34 -30h30" fill="none" stroke="#2a2440" stroke-width="14"/><rect x="176" y="872" width="70" height="52" rx="26" fill="#2a2440"/>`,
    `<path d="M560 1036v-70h90v70z" fill="#5fc8b8" ${pen(6)}/><path d="M650 980q40 4 0 40" fill="none" ${pen(8)}/>`,
  );

/** From her chair: a screen, a sheet of glass, and a crowd that makes no sound. */
const booth = (): Drawing =>
  stack(
    flood(750, HIGH, '#141a44', '#241c58'),
    audience(
      750,
      [
        [430, 0.24, 16],
        [520, 0.3, 14],
        [630, 0.38, 11],
      ],
      'wow',
    ),
    beams(900, '#ffcf9a', [
      [120, 40, 340],
      [520, 380, 690],
    ]),
    dim(750, 800, 0.45, '#101848'),
    '<path d="M0 200H750v20H0z M60 200h18V1100H60z M672 200h18V1100h-18z" fill="#9fc8ff"/><path d="M110 220H330L200 1080H78V300z M450 220H520L400 1080H320z" fill="#cfe6ff" fill-opacity=".12"/>',
    at(150, 760, monitor(450, 260, flood(450, 260, '#2a3f8c', '#5fa8d8', 30), '#1c1834')),
    glow(375, 900, 420, '#8fd8ff', 0.5),
    `<path d="M0 1110H750V1170H0z" fill="#e4eefa"/><path d="M0 1170H750V1624H0z" fill="#1c2450"/>`,
    words('五月', 375, 1390, 110, '#8fe0ff'),
  );

/** Everybody has a car. Hers is the one without light, and one of the last. */
const carPark = (isLate = false): Drawing => {
  const colours = ['#c8504a', '#e8b04a', '#5fa8c8', '#e4e0ec', '#5a9a7a', '#8a6ab8'];
  const row = (y: number, size: number, count: number, shift: number): Drawing =>
    Array.from({ length: count }, (_, i) =>
      at(
        shift + (i * WIDE) / count,
        y,
        car(colours[(i * 5 + count) % 6] as string, (i + count) % 3 !== 0),
        size,
      ),
    ).join('');
  return stack(
    nightSky(WIDE, 1100, '#6a4a9c'),
    stars(WIDE, 700, 90, 5),
    at(0, 620, houses(WIDE, 380, '#2f2f66', '#ffd98a', 44, 0.4)),
    glow(700, 760, 900, '#ffb04a', 0.55, 0.6),
    `<path d="M180 980Q220 560 700 540Q1180 560 1220 980z" fill="#4a3a8c" ${pen(9)}/><path d="M240 900Q700 780 1160 900V980H240z" fill="#ffd27a"/><path d="M420 980Q450 620 700 540Q950 620 980 980" fill="none" stroke="#8f7fd8" stroke-width="12"/>`,
    at(700, 740, neon('全明星嘉年华', 96, '#ffe06a')),
    '<path d="M0 975H2707V1624H0z" fill="#2a2850"/>',
    Array.from(
      { length: 24 },
      (_, i) => `<path d="M${i * 118} 1330l-46 294h12l50 -294z" fill="#ffffff" fill-opacity=".22"/>`,
    ).join(''),
    [320, 1500, 2300].map(x => at(x, 1180, streetLamp(), 2)).join(''),
    row(1090, 0.5, isLate ? 5 : 11, 60),
    isLate ? '' : row(1210, 0.72, 8, 150),
    at(1000, 1370, van(), 1),
    isLate ? '' : row(1480, 1.05, 5, 330),
  );
};

export const scenes: Catalogue = {
  [one('screen7.png')]: view(750, HIGH, glassRoom),
  [one('screen12.png')]: inLight([375, 420], staircase, '#8a9cc0'),
  [one('screen8.png')]: inLight([375, 500], backOfTheBus),
  [one('screen13.png')]: inLight([375, 500], () => insideTheVan('day')),
  [one('screen14.png')]: view(750, HIGH, () => insideTheVan('night')),
  [one('screen5.png')]: view(750, HIGH, () =>
    place('consultingRoom', { width: 750, height: HIGH, time: 'day', rains: true, at: [1450, 812] }),
  ),
  [one('screen5_shut.png')]: view(750, HIGH, () =>
    stack(
      place('shutConsultingRoom', { width: 750, height: HIGH, time: 'day', at: [1450, 812] }),
      dim(750, HIGH, 0.3, '#10243a'),
    ),
  ),
  [one('bags.png')]: sixBags,
  ...panorama('pack/chapter6/bg_1/screen1', 'office', 'day'),
  ...panorama('pack/chapter6/bg_1/screen4', 'corridor', 'day', { rains: true }),
  ...panorama('pack/chapter6/bg_1/screen6', 'hospitalTower', 'day', {
    people: () => at(2100, 1330, van(), 1.15),
  }),
  ...panorama('pack/chapter6/bg_2/screen1', 'arena', 'night'),
  [two('screen2.png')]: view(750, HIGH, () =>
    place('dormitory', { width: 750, height: HIGH, time: 'night', at: [1353, 812] }),
  ),
  [two('screen3.png')]: view(750, HIGH, commentator),
  [two('screen5.png')]: view(750, HIGH, booth),
  ...halves('pack/chapter6/bg_2/screen4', () => carPark()),
  ...halves('pack/chapter6/bg_2/screen4_late', () => carPark(true)),
};

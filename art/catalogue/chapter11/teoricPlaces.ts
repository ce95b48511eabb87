/** Where only Teoric's story comes: the first row, a street full of phones, an awning, and a gate that closes. */

import { familySeat, rail } from '#art/catalogue/album/keepsakes';
import { van } from '#art/catalogue/chapter6/vehicles';
import { beams, flurry, paper, petal } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { cloud, moon, sky } from '#art/kit/outdoors/sky';
import { halves, panorama } from '#art/kit/panorama';
import { audience } from '#art/kit/people/audience';
import { dogSits } from '#art/kit/people/dog';
import { person } from '#art/kit/people/person';
import { inLight } from '#art/kit/places/inLight';
import { place } from '#art/kit/places/place';
import { HIGH, WIDE } from '#art/kit/places/planes';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { neon } from '#art/kit/things/decoration';
import { type Catalogue, type Drawing, patch, picture, through, view } from '#art/picture';
import { lounge } from './places';

const five = (name: string): string => `pack/chapter11/bg_5/${name}`;

/** The first row on the left of the hall: one seat is taken, for the first time. */
const firstRow = (): Drawing =>
  stack(
    '<path d="M0 0H800L840 60V1624H0z" fill="#1c1640"/>',
    audience(
      800,
      [
        [250, 0.5, 9],
        [370, 0.58, 8],
        [500, 0.66, 7],
      ],
      'wow',
    ),
    dim(840, 660, 0.34, '#140e34'),
    '<path d="M0 640H840V1624H0z" fill="#2a2258"/>',
    glow(400, 720, 520, '#ffe0a0', 0.65),
    at(200, 640, familySeat('Teoric'), 1.05),
    at(580, 640, familySeat('Teoric'), 1.05),
    person('teoric', {
      wearing: 'private',
      stance: 'standing',
      mood: { open: 0.9, smile: 0.35 },
      look: { yaw: -26 },
      at: [200, 1500],
      height: 1000,
      bottom: 900,
      light: 'stage',
    }),
    rail(840, 846),
  );

const finals = (): Drawing => stack(place('arena', { width: WIDE, height: HIGH, time: 'night' }), firstRow());

/** In the hall of the club the last minute of the final goes on and on. */
const hall = (): Drawing =>
  stack(
    lounge('day'),
    `<rect x="34" y="276" width="682" height="510" rx="16" fill="#1c1834"/>`,
    at(
      50,
      292,
      through(
        650,
        478,
        place('arena', { width: 650, height: 478, time: 'night', at: [1353, 700], zoom: 1.6 }),
        fill => `<rect width="650" height="478" fill="${fill}"/>`,
      ),
    ),
  );

/** What she sees when she has won: everybody jumps, and one man stands on his chair. */
const victory = (): Drawing =>
  stack(
    flood(750, HIGH, '#2a1c5c', '#140e34'),
    audience(
      750,
      [
        [190, 0.62, 7],
        [330, 0.74, 6],
        [500, 0.88, 5],
      ],
      'wow',
    ),
    dim(750, HIGH, 0.36, '#1a1248'),
    beams(HIGH, '#9fd0ff', [
      [120, -40, 300],
      [630, 420, 800],
    ]),
    glow(300, 520, 460, '#ffe6a8', 0.75),
    at(300, 860, familySeat('Teoric'), 0.9),
    at(640, 880, familySeat('Teoric'), 0.9),
    person('teoric', {
      wearing: 'private',
      stance: 'standing',
      mood: { open: 1, smile: 0.5, gape: 0.25 },
      at: [300, 1190],
      height: 1010,
      light: 'stage',
    }),
    flurry({
      width: 750,
      height: 1300,
      bit: paper,
      colours: ['#ffd24a', '#ff7a9c', '#8fe0ff', '#fffaf0'],
      count: 110,
      size: 26,
      seed: 5,
      free: (x, y) => Math.hypot(x - 300, y - 280) < 130,
    }),
  );

/** The next season, seen from the stage: two seats in the light, and whoever sits there. */
const nextSeason = (player: string, ...guests: Drawing[]): Drawing =>
  stack(
    flood(750, HIGH, '#1c1648', '#0e0a28'),
    audience(
      750,
      [
        [170, 0.62, 7],
        [300, 0.74, 6],
        [460, 0.88, 5],
      ],
      'plays',
    ),
    dim(750, HIGH, 0.62, '#100c30'),
    beams(HIGH, '#ffe0a0', [[375, 60, 690]], 0.7),
    glow(375, 470, 420, '#ffe0a0', 0.7),
    inFront(960),
    at(
      0,
      -170,
      stack(at(200, 640, familySeat(player), 1.05), at(550, 640, familySeat(player), 1.05), ...guests),
    ),
  );

/** What lies between the first row and the stage, in the same light. */
const inFront = (y: number): Drawing =>
  stack(
    `<path d="M0 ${y}H750V${HIGH}H0z" fill="#241c58"/>`,
    glow(375, y + 150, 470, '#ffe0a0', 0.55, 0.34),
    `<path d="M0 ${HIGH - 120}H750V${HIGH}H0z" fill="#120e34"/><path d="M0 ${HIGH - 124}H750v12H0z" fill="#8fe0ff"/>${glow(375, HIGH - 118, 420, '#8fe0ff', 0.5, 0.2)}`,
  );

/** The only witness, with a ticket. */
const dog = (): Drawing =>
  stack(
    dogSits(0, 0, 1),
    at(
      58,
      190,
      `<path d="M-70 -38H70V38H-70z" fill="#2a3a8c" ${pen(5)}/>${words('有票', 0, 16, 46, '#ffe08a')}`,
      1,
      -8,
    ),
  );

const taken = (): Drawing =>
  nextSeason(
    '五月',
    at(196, 866, dog(), 0.44),
    // no headset today, however loud it gets
    person('teoric', {
      stance: 'armchair',
      from: 14,
      furniture: false,
      wearing: 'quiet',
      look: { yaw: 4, pitch: 4 },
      mood: { open: 1, smile: 0.8, lean: 0, frown: -0.4, blush: 0.6 },
      at: [478, 1362],
      height: 1000,
      light: 'stage',
    }),
  );

/** The town from above, and somebody who is leaving it. */
const above = (): Drawing =>
  stack(
    sky(WIDE, HIGH, 'dusk'),
    at(300, 330, cloud(520, '#ffe0c8', '#e89a9a', 3)),
    at(1750, 250, cloud(640, '#ffe0c8', '#d88aa0', 8)),
    at(2250, 560, cloud(460, '#ffe8d0', '#e0a0a0', 5)),
    at(900, 640, cloud(420, '#ffd8c0', '#d890a0', 12)),
    '<path d="M60 760Q800 620 1420 452" fill="none" stroke="#fffaf4" stroke-width="10" stroke-linecap="round" stroke-opacity=".75"/>',
    at(
      1470,
      438,
      `<path d="M-70 0Q40 -26 84 0Q40 22 -70 14z" fill="#fffaf4" ${pen(5)}/><path d="M-4 4L-44 54H-20L34 6z M-60 0L-84 -34H-64L-36 -4z" fill="#dfe4f4" ${pen(4)}/>`,
      1.2,
      -15,
    ),
    at(0, 900, houses(WIDE, 380, '#8a6a94', '#ffcf9a', 21, 0.25)),
    at(0, 1060, houses(WIDE, 420, '#5a4678', '#ffd27a', 5, 0.4)),
    `<path d="M0 1440H${WIDE}V${HIGH}H0z" fill="#4a3868"/>`,
  );

/** Under the awning: the rain is on the other side. */
const awning = (): Drawing => {
  const stripes = Array.from(
    { length: 19 },
    (_, i) =>
      `<path d="M${i * 150 - 40} 0h150v170q-75 76 -150 0z" fill="${i % 2 ? '#fffaf0' : '#d8503c'}" ${pen(6)}/>`,
  ).join('');
  const drops = Array.from(
    { length: 38 },
    (_, i) =>
      `<path d="M${i * 75 + 34} ${236 + ((i * 53) % 90)}q-9 18 0 26q9 -8 0 -26" fill="#dff2ff" fill-opacity=".9"/>`,
  ).join('');
  return stack(
    flood(WIDE, HIGH, '#7a3f4c', '#3a2348'),
    place('cafeStreet', { width: WIDE, height: HIGH, time: 'dusk', at: [760, 812] }),
    '<path d="M0 1180H2707V1624H0z" fill="#3a2348" fill-opacity=".55"/>',
    '<path d="M0 0H2707V60H0z" fill="#4a2c3c"/>',
    stripes,
    drops,
    glow(1190, 470, 330, '#ffdf9e', 0.7),
    `<path d="M1130 190v160M1270 190v160" ${pen(7, '#4a2c3c')}/><path d="M1060 350H1340V560H1060z" fill="#3a2340" ${pen(8, '#ffcf7a')}/>`,
    at(1200, 430, neon('Tessel网咖', 50, '#ffcf7a')),
    words('今日不掉线', 1200, 518, 44, '#fffaf0'),
  );
};

/** The street before the club, in October; everybody has seen the interview. */
const street = (): Drawing => {
  const fans = ['fanGirl', 'student', 'bigFan', 'gamer', 'reporter'] as const;
  return stack(
    place('shoppingStreet', { width: WIDE, height: HIGH, time: 'day' }),
    flurry({
      width: WIDE,
      height: 1300,
      bit: petal,
      colours: ['#f0a03c', '#e8743a', '#f6c85a'],
      count: 90,
      size: 24,
      seed: 3,
    }),
    fans
      .map((name, i) =>
        person(name, {
          stance: i % 2 ? 'greeting' : 'waving',
          facing: i < 3 ? 'right' : 'left',
          mood: { open: 1, smile: 0.8, gape: 0.5 },
          at: [70 + i * 150, 1090 + (i % 2) * 40],
          height: 560,
        }),
      )
      .join(''),
  );
};

/** A window as large as the wall, and an aeroplane that has its door open. */
const departures = (): Drawing =>
  stack(
    flood(750, HIGH, '#d8dcf0', '#b0b4d4'),
    `<svg y="150" width="750" height="760" viewBox="0 0 750 760">${sky(750, 760, 'dusk')}<path d="M0 640H750V760H0z" fill="#7a7090"/><path d="M-20 700H770" stroke="#ffe08a" stroke-width="8" stroke-dasharray="60 40"/>
      <path d="M120 470Q150 400 260 400H760V560H240Q130 560 120 470z" fill="#fffaf4" ${pen(7)}/><path d="M120 470Q150 400 230 401L214 470z" fill="#8fb4d8" ${pen(5)}/><path d="M124 500H760V524H130z" fill="#45b4e6"/><path d="M300 430h52v96h-52z" fill="#3a3458" ${pen(5)}/>${[410, 470, 530, 590, 650, 710].map(x => `<rect x="${x}" y="436" width="30" height="40" rx="12" fill="#8fb4d8"/>`).join('')}<path d="M470 540L650 640H730L620 540z" fill="#e4e8f4" ${pen(6)}/><path d="M230 560v70M560 560v70" ${pen(12)}/><circle cx="230" cy="640" r="20" fill="#2a2340"/><circle cx="560" cy="640" r="20" fill="#2a2340"/></svg>`,
    '<path d="M0 130H750V160H0z M0 900H750V934H0z M238 160h16V900h-16z M496 160h16V900h-16z" fill="#6a6490"/>',
    '<path d="M0 0H750V130H0z" fill="#4a4478"/>',
    `<path d="M180 40H570V250H180z" fill="#1c1838" ${pen(7, '#8a84b8')}/>`,
    words('登机口 5', 375, 126, 66, '#ffd24a'),
    words('最后一次广播', 375, 208, 44, '#fffaf0'),
    '<path d="M0 934H750V1624H0z" fill="#a8a0c0"/><path d="M0 934H750L640 1624H110z" fill="#c4bcd8"/>',
    [90, 230, 520, 660]
      .map(
        x =>
          `<path d="M${x - 60} 900Q${x - 66} 810 ${x} 806Q${x + 66} 810 ${x + 60} 900z M${x - 70} 900H${x + 70}V950H${x - 70}z" fill="#5f6fa8" ${pen(6)}/><path d="M${x - 40} 950v70M${x + 40} 950v70" ${pen(9)}/>`,
      )
      .join(''),
    glow(375, 500, 560, '#ffd0a0', 0.5),
  );

/** The club at night, from the stairs to the glass of the training room. */
const corridor = (isHeBack = false): Drawing => {
  const steps = Array.from(
    { length: 7 },
    (_, i) =>
      `<path d="M${140 + i * 62} ${1180 - i * 78}H620V${1258 - i * 78}H${140 + i * 62}z" fill="${i % 2 ? '#3a3f74' : '#444a82'}" ${pen(5, '#1c2048')}/>`,
  ).join('');
  const panes = Array.from({ length: 6 }, (_, i) => 900 + i * 361)
    .map(
      x =>
        `<path d="M${x - 12} 210h24v970h-24z" fill="#5a62a0"/><path d="M${x + 60} 240h70L${x + 30} 1150h-10V760z" fill="#ffffff" fill-opacity=".07"/>`,
    )
    .join('');
  return stack(
    flood(WIDE, HIGH, '#262b5c', '#191c44'),
    `<svg x="900" y="210" width="1807" height="970" viewBox="0 327 1807 970">${place('newTrainingRoom', { width: 1807, height: HIGH, time: 'night', at: [1400, 812] })}</svg>`,
    // He greets a chair, and has not seen her.
    isHeBack
      ? person('teoric', {
          wearing: 'private',
          stance: 'standing',
          facing: 'right',
          look: { pitch: -22 },
          mood: { open: 0.5 },
          reach: [undefined, { to: [1556, 800], hold: 'rest' }],
          at: [1380, 1260],
          height: 930,
          bottom: 1180,
          light: 'screen',
        })
      : '',
    '<path d="M900 210H2707V1180H900z" fill="#0c1038" fill-opacity=".42"/>',
    panes,
    '<path d="M880 180H2707V222H880z M880 1170H2707V1200H880z" fill="#5a62a0"/>',
    `<path d="M150 250H560V700H150z" fill="#141a48" ${pen(9, '#5a62a0')}/>`,
    at(440, 380, moon(44)),
    steps,
    `<path d="M120 1150L560 590V430L120 990z" fill="none" ${pen(14, '#8a92d0')}/>`,
    `<path d="M660 420H850V500H660z" fill="#2f4a9c" ${pen(6)}/>`,
    words('训练室', 755, 478, 52, '#cfe6ff'),
    '<path d="M0 1258H640V1624H0z" fill="#20244e"/><path d="M620 1200H2707V1624H620z" fill="#2c3168"/>',
    glow(1500, 1230, 620, '#6fb4ff', 0.3, 0.3),
  );
};

/** The gate of the camp, wide open: whoever leaves today has somewhere to go. */
const campGate = (): Drawing => {
  const bars = (x: number): Drawing =>
    `<path d="M${x} 560H${x + 190}V1010H${x}z" fill="none" ${pen(12, '#3f5a6c')}/>${[38, 76, 114, 152].map(step => `<path d="M${x + step} 540V1010" ${pen(9, '#3f5a6c')}/>`).join('')}`;
  return stack(
    place('campGround', { width: WIDE, height: HIGH, time: 'day' }),
    '<path d="M0 980H2707V1624H0z" fill="#b8b0b8"/><path d="M0 980H2707V1010H0z" fill="#8a8298"/>',
    '<path d="M1010 1010H1530L1900 1624H640z" fill="#cfc8cc"/>',
    '<path d="M0 760H820V980H0z M1720 760H2707V980H1720z" fill="#e0cfb8"/><path d="M0 740H820V776H0z M1720 740H2707V776H1720z" fill="#c86a4c"/>',
    bars(790),
    bars(1560),
    [990, 1470]
      .map(
        x =>
          `<path d="M${x} 420H${x + 80}V1010H${x}z" fill="#f2e4cc" ${pen(7)}/><path d="M${x - 16} 390H${x + 96}V430H${x - 16}z" fill="#c86a4c" ${pen(6)}/>`,
      )
      .join(''),
    `<path d="M1030 250H1510V390H1030z" fill="#4f9a8a" ${pen(8)}/>`,
    words('青训营', 1270, 352, 100, '#fffaf0'),
  );
};

/** The back of a car: whatever is outside passes by in the window. */
const inTheCar = (): Drawing => {
  const hole = 'M96 340Q60 340 60 390V790Q60 840 110 840H640Q690 840 690 790V390Q690 340 654 340z';
  return stack(
    `<path d="M-10 -210H760V1834H-10z ${hole}" fill="#3a2f48" fill-rule="evenodd"/>`,
    '<path d="M-10 -210H760V200Q375 280 -10 200z" fill="#524464"/>',
    `<path d="${hole}" fill="none" ${pen(22, '#241c34')}/>`,
    '<path d="M150 352H260L150 830H84V560z M300 352H330L210 830H190z" fill="#ffffff" fill-opacity=".13"/>',
    `<path d="M690 330Q640 500 700 850H760V290z" fill="#8a6a7c" ${pen(6)}/><path d="M716 350v490M740 340v510" ${pen(5, '#6a4c60')}/>`,
    '<path d="M-10 890H760V940H-10z" fill="#6a5878"/>',
    `<path d="M-10 1040Q180 960 375 990T760 1040V1834H-10z" fill="#6f4f5c" ${pen(7)}/><path d="M375 996V1834" ${pen(7, '#4a3440')}/>`,
  );
};

export const places: Catalogue = {
  ...halves(five('screen30'), () => corridor()),
  [five('trq/greets.png')]: patch(
    view(WIDE, HIGH, () => corridor(true)),
    1202,
    230,
    440,
    930,
  ),
  ...panorama(five('screen6_night'), 'newTrainingRoom', 'night'),
  ...panorama(five('trq/dusk'), 'chengdu', 'dusk'),
  ...panorama(five('trq/morning'), 'bedroomAfterFire', 'day'),
  ...halves(five('screen12'), awning),
  ...halves(five('screen15'), street),
  ...halves(five('trq/finals'), finals),
  ...halves(five('trq/above'), above),
  [five('trq/hall.png')]: inLight([375, 480], hall),
  [five('trq/seats.png')]: view(750, HIGH, () => nextSeason('Teoric')),
  [five('trq/taken.png')]: view(750, HIGH, taken),
  [five('trq/victory.png')]: view(750, HIGH, victory),
  [five('trq/car.png')]: picture(750, HIGH, inTheCar),
  [five('trq/van.png')]: picture(750, 340, () => at(375, 320, van(), 1.25)),
  [five('screen16.png')]: inLight([375, 560], departures, '#8a5a9c'),
  ...halves(five('screen24'), campGate),
};

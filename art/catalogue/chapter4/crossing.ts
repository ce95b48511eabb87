/** Episode 4's comic: two melted ices, a kerb, a red light, and something faster than a scooter. */
import { focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { driftingCloud, sky } from '#art/kit/outdoors/sky';
import { floorsAbove, scooter } from '#art/kit/outdoors/street';
import { framed, shot, strip } from '#art/kit/panel';
import { panorama } from '#art/kit/panorama';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { scenery } from '#art/kit/places/place';
import { at, flood, pen, stack } from '#art/kit/shapes';
import { type Catalogue, cut, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const street = scenery('shoppingStreet', 'day');
const modern = { wearing: 'modern' } as const;
const day = { light: 'day' } as const;
const file = (name: string): string => `pack/chapter4/bg_3/man2/${name}.png`;

/** It has waited for an hour. The tip of the cone is at 0, 0. */
export const ice = (colour: string): Drawing =>
  `<path d="M-40 -110H40L0 0z" fill="#e8a85a" ${pen(6)}/><path d="M-26 -96L12 -34M0 -104L22 -60M26 -96L-12 -34" stroke="#b8743a" stroke-width="5"/><path d="M-50 -112q-8 -62 50 -66q58 4 50 66q-6 12 -12 0v34q-10 16 -18 -2v-20q-10 -8 -18 2v52q-10 18 -20 0v-60q-10 -10 -20 6q-8 6 -12 -12z" fill="${colour}" ${pen(6)}/><path d="M-26 -150q8 -14 24 -14" fill="none" stroke="#ffffff" stroke-width="8" stroke-linecap="round"/>`;

/** Only one of the two small people is lit. */
export const trafficLight = (isRed: boolean): Drawing => {
  const man = (colour: string, isLit: boolean): Drawing =>
    `<circle r="74" fill="${isLit ? colour : '#2a2440'}" ${pen(7)}/><g fill="${isLit ? '#fff6e0' : '#3c3458'}"><circle cy="-36" r="14"/><path d="M-16 -18h32v34h-7v38h-8v-30h-2v30h-8v-38h-7z"/></g>`;
  return `<path d="M-14 180h28v900h-28z" fill="#4a4468" ${pen(6)}/><path d="M-104 -190H104V190H-104z" fill="#3a3456" ${pen(8)}/>${at(0, -90, man('#f0403a', isRed))}${at(0, 90, man('#3fc87a', !isRed))}`;
};

/** Three storeys of somebody else's balconies. */
const facade = (seed: number): Drawing =>
  stack(
    at(375, 1072, floorsAbove(750, 1072, '#d8a48c', seed, 0.1)),
    '<path d="M0 0H750v16H0z" fill="#a8705c"/>',
  );

/** Somebody's lunch is on its way. As large as its scooter. */
const delivery = (): Drawing =>
  stack(
    scooter('#f0b030'),
    person('gamer', {
      stance: 'atDesk',
      facing: 'right',
      mood: 'surprised',
      eyes: 'ahead',
      at: [-18, -8],
      height: 138,
      furniture: false,
      reach: [
        { to: [28, -82], hold: 'grip' },
        { to: [32, -83], hold: 'grip' },
      ],
    }),
    `<path d="M-62 -92h34v40h-34z" fill="#f0b030" ${pen(1.6)}/><path d="M-62 -78h34v8h-34z" fill="#ffffff"/>`,
  );

/** 258: one long picture, shown as two. */
const rescue = view(700, 2633, () =>
  stack(
    framed(
      { width: 700, height: 900 },
      stack(
        flood(700, 900, '#ffd24a', '#ff7a4a', 60),
        focusLines(700, 900, [250, 470], '#ffffff', 0.4),
        at(520, 850, delivery(), 4.8),
      ),
    ),
    framed(
      { y: 942, width: 700, height: 808 },
      stack(
        flood(700, 808, '#8fd0e8', '#e4f4f8', 20),
        streaks(700, 808, '#ffffff', 4, 60),
        streaks(700, 808, '#ffb03a', 4, 16, 12),
      ),
    ),
    framed(
      { y: 1790, width: 700, height: 830 },
      stack(
        street(700, 830, [1100, 900], 1.3),
        at(120, 560, delivery(), 2.2),
        streaks(700, 430, '#ffffff', 0, 12),
      ),
    ),
  ),
);

/** Over the way home. */
export const skyline = (): Drawing =>
  stack(
    sky(750, HIGH, 'day'),
    at(-60, 300, driftingCloud(560, 200, '#ffffff', '#e8f0f8', 4)),
    at(330, 620, driftingCloud(520, 180, '#ffffff', '#e8f0f8', 11)),
    at(0, 980, houses(750, 644, '#a8b4d0', '#fff0c0', 21, 0.14)),
  );

export const crossing: Catalogue = {
  [file('mainbg1')]: view(750, HIGH, skyline),
  [file('hourse_1')]: picture(750, 1072, () => facade(7)),
  [file('hourse_2')]: picture(750, 1072, () => facade(19)),
  [file('mainbg2')]: view(750, HIGH, () =>
    stack(
      street(750, HIGH, [1950, 812], 1.06),
      at(600, 560, trafficLight(true), 0.8),
      glow(600, 490, 260, '#ff5a4a', 0.5),
    ),
  ),
  ...panorama('pack/chapter4/bg_3/screen10', 'shoppingStreet', 'day', {
    people: () => at(1120, 560, trafficLight(false), 0.62),
  }),
  // Page 5: it is the road that leans.
  [file('long1')]: strip(700, 2142, () => [
    shot(
      40,
      560,
      stack(
        street(700, 580, [1250, 880], 1.5),
        person('lira', {
          stance: 'walking',
          facing: 'right',
          mood: { brow: 0.6 },
          look: { yaw: -30 },
          eyes: 'ahead',
          at: [220, 800],
          metre: 370,
          ...day,
        }),

        person('varen', {
          ...modern,
          stance: 'walking',
          mood: { open: 0.5 },
          look: { tilt: 14 },
          at: [490, 810],
          metre: 370,
          ...day,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      630,
      620,
      stack(
        flood(700, 650, '#ffe0b0', '#ffa88a', 20),
        closeUp('varen', {
          ...modern,
          mood: { open: 0.55, brow: 0.5, smile: 0.3 },
          look: { yaw: 16, pitch: 8, tilt: 16 },
          at: [360, 370],
          head: 470,
        }),
      ),
      { top: [0, 30], bottom: [0, 20] },
    ),
    shot(
      1290,
      830,
      stack(
        street(700, 850, [1900, 880], 1.15),
        person('lira', { stance: 'walking', seen: 'back', at: [270, 790], metre: 250, ...day }),
        at(
          460,
          800,
          person('varen', { ...modern, stance: 'walking', seen: 'back', at: [0, 0], metre: 250, ...day }),
          1,
          9,
        ),
      ),
      { top: [0, 20] },
    ),
  ]),
  // 253: a kerb, and a mage with dignity.
  [file('long2')]: strip(750, 1760, () => [
    framed(
      { x: 25, y: 20, width: 700, height: 1680 },
      stack(
        street(700, 1700, [1700, 900], 1.25),
        '<path d="M0 1420H700V1480H0z" fill="#e8e0ea"/><path d="M0 1480H700V1524H0z" fill="#a89cb8"/><path d="M0 1524H700V1700H0z" fill="#6a6288"/>',
        streaks(700, 1700, '#ffffff', 68, 10),
      ),
    ),
  ]),
  // 257: whoever is red has to be obeyed.
  [file('long3')]: strip(700, 1624, () => [
    shot(
      30,
      560,
      stack(
        street(700, 590, [1400, 1080], 1.9),
        person('varen', {
          ...modern,
          stance: 'crossLegged',
          mood: { open: 0.7, brow: -0.2 },
          look: { pitch: 5 },
          at: [330, 560],
          metre: 480,
          furniture: false,
          ...day,
        }),
        at(640, 470, ice('#bfe8d8'), 1, 118),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      620,
      530,
      stack(
        flood(700, 560, '#bfe0f0', '#7fb8d8', 20),
        focusLines(700, 560, [350, 230], '#ffffff', 0.6),
        at(350, 320, trafficLight(true), 1.25),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('xiu')]: picture(300, 150, () =>
    at(150, 76, soundWord('咻——', 112, { fill: '#ffffff', rim: '#e8502a', tilt: -6 })),
  ),
  [file('long4_1')]: cut(rescue, 0, 0, 700, 1051),
  [file('long4_2')]: cut(rescue, 0, 1051, 700, 1582),
  [file('bg2_2')]: picture(270, 700, () =>
    person('lira', {
      stance: 'walking',
      facing: 'right',
      mood: { open: 0.9 },
      at: [126, 690],
      height: 640,
      ...day,
    }),
  ),
  // His foot stays behind on the kerb, and his ice flies on.
  [file('bg2_1')]: picture(450, 760, () =>
    stack(
      person('varen', {
        ...modern,
        stance: 'stumbling',
        from: 50,
        facing: 'right',
        mood: 'surprised',
        eyes: 'ahead',
        reach: [undefined, { to: [400, 330], hold: 'open', angle: -30 }],
        at: [260, 740],
        height: 700,
        ...day,
      }),
      at(350, 118, ice('#bfe8d8'), 0.66, 40),
    ),
  ),
  [file('bg3_1')]: picture(578, 424, () =>
    framed(
      { width: 578, height: 420 },
      stack(
        flood(578, 420, '#ffe06a', '#ff9a4a', 20),
        focusLines(578, 420, [360, 200], '#ffffff', 0.6),
        closeUp('lira', { mood: 'angry', look: { yaw: 14 }, at: [390, 180], head: 300 }),
      ),
    ),
  ),
  // Its sleeve reaches down to the panel's frame.
  [file('stop')]: view(190, 550, () =>
    at(95, 275, closeHand('lira', { hold: 'stop', wrist: [0, 110], angle: -90, long: 200 })),
  ),
  // The wind behind the scooter: its rider is to the right of it.
  [file('bg4_4')]: picture(
    640,
    640,
    () => `<svg y="170" width="210" height="420">${streaks(210, 420, '#fffbe8', -2, 22)}</svg>`,
  ),
  [file('bg4_1')]: picture(600, 470, () =>
    person('lira', { stance: 'thrown', mood: 'surprised', at: [320, 420], height: 520, ...day }),
  ),
  [file('bg4_5')]: picture(690, 460, () =>
    stack(glow(345, 260, 340, '#ffb03a', 0.55, 0.5), streaks(690, 460, '#ffe9a0', -6, 20)),
  ),
  [file('bg4_2')]: picture(360, 440, () =>
    stack(glow(180, 260, 180, '#ffd27a', 0.9), at(180, 260, sparks(170, '#fff0b0', 22))),
  ),
  [file('bg4_3')]: picture(360, 310, () =>
    person('lira', {
      stance: 'knees',
      mood: 'surprised',
      look: { yaw: 24 },
      at: [170, 296],
      metre: 330,
      ...day,
    }),
  ),
};

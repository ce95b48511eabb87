/** Where chapter 9 happens: the camp, a park, a tower above the town, a hall full of people, and a table for two. */
import { mild, pot, spicy } from '#art/catalogue/chapter1/hotPot';
import { grounds } from '#art/catalogue/chapter8/camp';
import { flurry, petal } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { sky } from '#art/kit/outdoors/sky';
import { lanterns, streetLamp, streetTree } from '#art/kit/outdoors/street';
import { panorama } from '#art/kit/panorama';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { cup } from '#art/kit/things/decoration';
import { bowl, platter, steam } from '#art/kit/things/kitchen';
import { type Catalogue, type Drawing, type Picture, patch, picture, through, view } from '#art/picture';
import { blossomTree, PINKS } from './blossom';
import { cityInTheClouds } from './bothAlight';
import { beforeTheHall, beforeTheToilets, corridor, fromTheLastRow, lateEntrance } from './hall';

const HIGH = 1624;

/** A Sunday, and a tree that has waited for it. */
const park = (time: 'day' | 'dusk' = 'day'): Drawing =>
  stack(
    place('park', { width: 750, height: HIGH, time, at: [1840, 812] }),
    glow(120, 260, 620, '#ffe6a8', 0.7),
    at(680, 1260, blossomTree(5), 1.25),
    flurry({ width: 750, height: 1200, bit: petal, colours: PINKS, count: 40, size: 15, seed: 3 }),
  );

/** What stands nearest in the street: whatever flies past comes from behind it. */
const nearest = (shines = true): Drawing =>
  stack(at(620, 1330, streetTree('#8f9a6a', 4, 330), 3), at(90, 1330, streetLamp('#ffdf9e', shines), 3.3));

/** A part of the camp's grounds by day, `x` from their left end. */
const outside = (x: number): Picture => view(750, HIGH, () => at(-x, 0, grounds()));

/** Only by night, and only from here. */
const tower = (time: 'dusk' | 'night'): Drawing =>
  place('rooftop', {
    width: 750,
    height: HIGH,
    time,
    at: [1000, 812],
    people: time === 'night' ? cityInTheClouds() : '',
  });

/** One table is free, and it is by the window. */
export const hotPotPlace = (): Drawing =>
  stack(
    flood(750, 1420, '#a8483c', '#d87a50'),
    `<g transform="translate(90 270)">${through(570, 520, stack(sky(570, 520, 'night'), at(0, 190, houses(570, 330, '#2f3070', '#ffd98a', 14, 0.5))), fill => `<rect width="570" height="520" fill="${fill}"/>`)}</g>`,
    `<path d="M66 246H684V814H66z M96 276V784H654V276z" fill="#5a2a2c" fill-rule="evenodd" ${pen(7)}/><path d="M375 276V784" ${pen(14, '#5a2a2c')}/>`,
    words('火', 238, 610, 190, '#ffdf9e', 'fill-opacity=".5"'),
    words('锅', 514, 610, 190, '#ffdf9e', 'fill-opacity=".5"'),
    at(-20, 90, lanterns(280, 4, true), 2.8),
    glow(375, 760, 620, '#ffb45a', 0.5),
    `<path d="M-20 1250H770V1420H-20z" fill="#8a4a34" ${pen(8)}/><path d="M-20 1420H770V${HIGH}H-20z" fill="#5a2a2c"/>`,
    at(150, 880, pot(spicy, mild).draw(), 0.82),
    at(380, 900, steam(560, 520, 0.6)),
    at(110, 1350, bowl('#fff6e8'), 5.5),
    at(640, 1350, bowl('#fff6e8'), 5.5),
    at(300, 1390, platter(['#c8544a', '#e88a78', '#a83f3f']), 4.5),
    at(470, 1390, platter(['#7fb86a', '#a8d08a']), 4.5),
    at(690, 1280, cup('#bfe4f4'), 7),
  );

export const scenes: Catalogue = {
  ...panorama('pack/chapter9/bg_1/screen11', 'campHall', 'day'),
  ...panorama('pack/chapter9/bg_1/screen4', 'canteen', 'day'),
  ...panorama('pack/chapter9/bg_1/screen', 'campGround', 'dusk'),
  ...panorama('pack/chapter9/bg_1/screen12', 'shoppingStreet', 'dusk'),
  'pack/chapter9/bg_1/screen1.png': view(750, HIGH, () => park()),
  'pack/chapter9/bg_1/park_dusk.png': view(750, HIGH, () => park('dusk')),
  // It will be dark soon.
  'pack/chapter9/bg_1/park_late.png': view(750, HIGH, () =>
    stack(park('dusk'), dim(750, HIGH, 0.36, '#2a1c58'), at(110, 1290, streetLamp('#ffdf9e', true), 2.6)),
  ),
  'pack/chapter9/bg_1/screen8.png': view(750, HIGH, () =>
    stack(
      place('dormitory', { width: 750, height: HIGH, time: 'night', at: [1480, 812] }),
      // The lamps are out; what light there is comes from the town.
      dim(750, HIGH, 0.68, '#0c1440'),
      glow(250, 600, 430, '#8fa8ff', 0.35),
      '<path d="M80 1330L420 1300L560 1560L60 1600z" fill="#8fa8ff" fill-opacity=".12"/>',
    ),
  ),
  'pack/chapter9/bg_2/screen4.png': view(2020, HIGH, () =>
    stack(place('homeStreet', { width: 2020, height: HIGH, time: 'dusk', at: [1010, 812] }), nearest()),
  ),
  'pack/chapter9/bg_2/screen3.png': view(750, HIGH, () => nearest(false)),
  'pack/chapter9/bg_2/screen2.png': view(750, HIGH, () => tower('dusk')),
  'pack/chapter9/bg_2/screen2_night.png': view(750, HIGH, () => tower('night')),
  'pack/chapter9/bg_1/gate.png': outside(1250),
  'pack/chapter9/bg_3/downstairs.png': outside(60),
  'pack/chapter9/bg_3/screen1.png': view(1580, HIGH, () => stack(fromTheLastRow(1580, 1205), lateEntrance())),
  'pack/chapter9/bg_3/toilets.png': view(750, HIGH, beforeTheToilets),
  'pack/chapter9/bg_4/screen1.png': view(750, HIGH, hotPotPlace),
  'pack/chapter9/bg_4/screen2.png': view(750, HIGH, () => fromTheLastRow(750, 375)),
  'pack/chapter9/bg_4/screen3.png': view(1500, HIGH, corridor),
  // Nobody ever looks at its right half.
  'pack/chapter9/bg_4/screen4_1.jpg': view(1354, HIGH, () => beforeTheHall()),
  'pack/chapter9/bg_4/stop.png': patch(
    view(1354, HIGH, () => beforeTheHall('red')),
    0,
    180,
    260,
    440,
  ),
  'pack/chapter9/bg_4/screen4_2.jpg': picture(1, 1, () => ''),
};

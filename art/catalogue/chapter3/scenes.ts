/** Where chapter 3 happens, and three ways to take a hand. */
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { framed } from '#art/kit/panel';
import { panorama } from '#art/kit/panorama';
import { closeUp } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { place } from '#art/kit/places/place';
import { at, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { road, shoe } from './road';

const HIGH = 1624;

/** 650 × 960, over a street that is out of focus. */
const closeBy = (seen: () => readonly Drawing[]) =>
  picture(650, 960, () => framed({ width: 650, height: 960, rim: '#fff6e4' }, stack(...seen())));

const street = (at: readonly [number, number], zoom: number): Drawing =>
  place('shoppingStreet', { width: 650, height: 960, time: 'day', at, zoom });

const hands: Catalogue = {
  // As if he did so every day.
  'pack/chapter3/bg_1/wujian1.png': closeBy(() => [
    street([2000, 1300], 2.2),
    glow(325, 380, 560, '#ffe8b0', 0.75),
    together(varied('handInHand', { joined: ['interlaced', 'his.right', 'hers.left'] }), {
      who: ['varen', 'lira'],
      wearing: ['modern'],
      at: [-80, 1500],
      height: 2100,
    }),
    sparkle(650, 960, 26, ['#fff6d0', '#ffd0a0'], 5, 26),
  ]),
  // It has been there since she began to count.
  'pack/chapter3/bg_1/wujian2.png': closeBy(() => [
    street([1900, 500], 1.9),
    glow(400, 240, 520, '#fff0c0', 0.9),
    closeUp('varen', {
      wearing: 'modern',
      at: [340, 170],
      head: 250,
      look: { yaw: 8, pitch: -12, tilt: 5 },
      mood: { smile: 0.9, open: 0.9, squint: 0.3 },
      reach: [undefined, { to: [300, 520], hold: 'offer', angle: 170 }],
      light: 'day',
    }),
    glow(270, 480, 300, '#fff6d0', 0.5),
    closeHand('lira', { hold: 'reach', wrist: [120, 560], angle: -22, long: 170 }),
    sparkle(650, 960, 26, ['#fff6d0', '#ffd0a0'], 9, 26),
  ]),
  // She holds on, and looks somewhere else.
  'pack/chapter3/bg_1/wujian3.png': closeBy(() => [
    street([2400, 560], 1.9),
    closeHand('varen', { wearing: 'modern', hold: 'hanging', wrist: [520, 560], angle: 96, long: 180 }),
    closeUp('lira', {
      at: [220, 190],
      head: 240,
      look: { yaw: 34, pitch: 6, tilt: 4 },
      eyes: 'ahead',
      mood: 'shy',
      reach: [undefined, { to: [470, 480], hold: 'tug', angle: -24 }],
      light: 'day',
    }),
  ]),
};
const places: Catalogue = {
  // The street before the hospital.
  'pack/chapter3/bg_1/screen13.png': picture(750, HIGH, road),
  'pack/chapter3/bg_1/shoe.png': picture(190, 106, () => at(22, 80, shoe(), 1.1)),
  ...panorama('pack/chapter3/bg_1/screen4', 'bedroomAfterFire', 'night'),
  ...panorama('pack/chapter3/bg_2/screen1', 'cafe', 'day'),
  'pack/chapter3/bg_2/screen2.png': picture(750, HIGH, () =>
    place('shoppingStreet', { width: 750, height: HIGH, time: 'day', at: [600, 812] }),
  ),
  ...panorama('pack/chapter3/bg_2/screen4', 'chengdu', 'dusk'),
  ...panorama('pack/chapter3/bg_2/screen6', 'trainingRoom', 'night'),
};

/** The game loads these with the chapter and shows them nowhere. */
const unseen: Catalogue = Object.fromEntries(
  [
    ...['screen12', 'finger', 'fingerTip1', 'fingerTip2'].map(name => `bg_1/${name}`),
    ...['mainbg11', 'mainbg16', 'mainbg11_1', 'pop3', 'role16-1', 'role16-2', 'role16-3', 'yan-2'].map(
      name => `bg_2/${name}`,
    ),
  ].map(name => [`pack/chapter3/${name}.png`, picture(2, 2, () => '')]),
);

export const scenes: Catalogue = { ...hands, ...places, ...unseen };

/** Picture cards 26 to 34: how it can end, with each of the three. */
import { colours } from '#art/kit/colours';
import { sparks } from '#art/kit/effects/lines';
import type { Moment } from '#art/kit/interface/picture-card';
import { glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { nightSky, stars } from '#art/kit/outdoors/sky';
import { monitor, overTheShoulder } from '#art/kit/players';
import { at, dim, flood, words } from '#art/kit/shapes';
import { near } from '#art/kit/stands';
import type { Drawing } from '#art/picture';
import { fansWithPhones, lamp, litWindow, rain, slice, table } from './keepsakes';
import { outOfTheScreen, prescription } from './paintings';

const { varen: fire, halden: calm, teoric: ice } = colours;

/** The house opposite, seventeen metres away. */
const opposite = (inside: Drawing, isLit: boolean): Drawing =>
  `${nightSky(750, 1624)}${stars(750, 700, 34, 4)}${at(0, 380, houses(750, 500, '#3a3468', '#6a5a8c', 5, 0.3))}<path d="M90 260h570v1364H90z" fill="#54487c"/><path d="M70 230h610v40H70z" fill="#7a6aa0"/>
   ${isLit ? at(225, 400, litWindow(inside)) : at(225, 400, '<rect width="300" height="380" fill="#241c44"/><path d="M-12 -12h324v404h-324z M150 0v380M0 130h300" fill="none" stroke="#3a2340" stroke-width="18"/><path d="M20 20h60L30 260H20z" fill="#ffffff" fill-opacity=".14"/>')}`;

/** One of two in the first row, for whoever belongs to this player. */
export const familySeat = (name: string): Drawing =>
  `<path d="M-130 420Q-150 60 -104 -120Q0 -170 104 -120Q150 60 130 420z" fill="#2f5f9c" stroke="#3a2340" stroke-width="7"/><path d="M50 -146Q80 -140 104 -120Q150 60 130 420H70Q100 60 50 -146z" fill="#23406e"/><path d="M-150 330Q0 280 150 330L170 470Q0 520 -170 470z" fill="#3f7fc0" stroke="#3a2340" stroke-width="7"/><rect x="-92" y="-90" width="184" height="96" rx="10" fill="#fffaf0" stroke="#3a2340" stroke-width="6"/>${words('家属席', 0, -50, 38, '#8a7a9c')}${words(name, 0, -10, 36, '#e4503a')}`;

export const endings: Moment[] = [
  {
    title: '没有人接的电话',
    place: 'bedroom',
    time: 'night',
    colour: calm,
    people: [
      {
        name: 'lira',
        expression: 'crying',
        x: 375,
        y: 800,
        size: 1.12,
        pose: 'phone',
        gaze: [0, 8],
        tilt: -5,
      },
    ],
    behind: () => opposite('', false) + dim(750, 1624, 0.18, '#0c1030'),
    before: () => at(640, 1080, lamp(), 0.72),
  },
  {
    title: '对面的邻居',
    place: 'bedroom',
    time: 'night',
    colour: calm,
    people: [{ name: 'halden', x: 375, y: 590, solid: 0 }],
    behind: () =>
      opposite(
        near('halden', {
          x: 150,
          y: 190,
          scale: 0.72,
          clothes: 'private',
          expression: 'smile',
          pose: 'wave',
        }),
        true,
      ),
    before: () =>
      `${overTheShoulder('lira', { x: 250, y: 1010, scale: 1.05, light: '#ffd9a0' })}${at(610, 1060, lamp(), 0.9)}<path d="M0 0h44v1624H0z M706 0h44v1624h-44z M0 0h750v44H0z" fill="#5a3a4c"/>`,
  },
  {
    title: '与患者关系',
    place: 'consultingRoom',
    time: 'day',
    colour: calm,
    people: [{ name: 'halden', x: 390, y: 430 }],
    paint: prescription,
  },
  {
    // He greets her as he greets everybody.
    title: '灯还亮着',
    place: 'bedroom',
    time: 'night',
    colour: fire,
    people: [{ name: 'varen', x: 375, y: 560, solid: 0 }],
    behind: () =>
      `${dim(750, 1624, 0.5, '#0c0a24')}${glow(375, 560, 620, '#ffb45a', 0.6)}${at(75, 300, monitor(600, 520, `${flood(600, 520, '#1b1f5c', '#c9607a')}${glow(300, 260, 330, '#ffb45a', 0.8)}${near('varen', { x: 300, y: 250, scale: 1.05, clothes: 'game', expression: 'smile' })}<path d="M0 430h600v90H0z" fill="#140c30" fill-opacity=".72"/>${words('灯还亮着，我就还在。', 300, 490, 42, '#fff3d8')}`))}`,
    before: () => overTheShoulder('lira', { x: 330, y: 1080, scale: 1.15, light: '#ffc890' }),
  },
  {
    title: '午夜之前',
    place: 'trainingRoom',
    time: 'night',
    colour: fire,
    people: [
      { name: 'varen', x: 470, y: 480 },
      { name: 'lira', x: 210, y: 640 },
    ],
    paint: outOfTheScreen,
  },
  {
    // “There is only one slice left. It was kept for you.”
    title: '我等的人',
    place: 'cakeShop',
    time: 'dusk',
    light: 30,
    colour: fire,
    people: [
      {
        name: 'varen',
        clothes: 'baker',
        expression: 'asleep',
        x: 420,
        y: 440,
        size: 1.25,
        tilt: -12,
        isHolding: true,
        touches: [{ to: [250, 980] }, { to: [400, 1100] }],
      },
      { name: 'lira', x: 290, y: 780, size: 1.15, view: 'back', tilt: 12 },
    ],
    before: () => `${table(1210, '#a8643a')}${at(480, 1170, slice(), 0.95)}`,
  },
  {
    // Nobody.
    title: '两个空座位',
    place: 'arena',
    time: 'night',
    colour: ice,
    people: [
      { name: 'teoric', x: 210, y: 700, solid: 0 },
      { name: 'lira', x: 540, y: 700, solid: 0 },
    ],
    before: () =>
      `${dim(750, 1624, 0.35, '#0c1030')}${glow(375, 760, 460, '#ffe0a0', 0.6)}${at(210, 760, familySeat('Teoric'), 1.02)}${at(540, 760, familySeat('Teoric'), 1.02)}`,
  },
  {
    // “One more season?” “Only one?” “One first.”
    title: '再来一季',
    place: 'shoppingStreet',
    time: 'day',
    light: 40,
    colour: ice,
    air: 'sparks',
    people: [
      {
        name: 'teoric',
        expression: 'smile',
        x: 548,
        y: 560,
        size: 1.16,
        view: 'west',
        touches: [undefined, { to: [392, 330], hand: 'open' }],
      },
      {
        name: 'lira',
        expression: 'laugh',
        x: 196,
        y: 660,
        size: 1.12,
        view: 'east',
        tilt: -8,
        touches: [undefined, { to: [360, 340], hand: 'open' }],
      },
    ],
    behind: () => at(375, 270, sparks(300, '#fff0b8', 20, 4)),
    before: fansWithPhones,
  },
  {
    // “Don't shut your eyes. I have practised looking at you.”
    title: '永远的前排',
    place: 'cafeStreet',
    time: 'dusk',
    light: 90,
    colour: ice,
    people: [
      {
        name: 'lira',
        expression: 'shy',
        x: 219,
        y: 545,
        size: 1.35,
        view: 'east',
        tilt: 9,
        touches: [undefined, { to: [400, 1010] }],
      },
      {
        name: 'teoric',
        clothes: 'private',
        expression: 'smile',
        x: 537,
        y: 545,
        size: 1.4,
        view: 'west',
        tilt: -9,
        touches: [undefined, { to: [370, 1030] }],
      },
    ],
    before: () => rain(7),
  },
];

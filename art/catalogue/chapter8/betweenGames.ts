/** Episode 3, between the games: a bowl that gets cold and that somebody warms, and a zero that doesn't quite go away. */
import { backdrop } from '#art/catalogue/album/story/backdrop';
import { glow } from '#art/kit/light';
import { inFolder, whole } from '#art/kit/moment';
import { distant } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { bowl, steam } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';

const line = (y: number, number: string, name: string, points: string, colour = '#3a3a5c'): Drawing =>
  words(number, 90, y, 74, colour) + words(name, 330, y, 84, colour) + words(points, 610, y, 84, colour);

/** Three times she has wiped. */
const zero = (): Drawing =>
  stack(
    flood(750, 1624, '#f6f0e2', '#dccdb8'),
    `<path d="M-10 -10H760V230H-10z" fill="#e07050"/>`,
    words('今日名次', 375, 190, 96, '#fffaf0'),
    line(340, '', '……', ''),
    line(490, '30', 'Dorin', '35'),
    '<path d="M-10 400H760M-10 540H760M-10 720H760" stroke="#c8b8a0" stroke-width="5"/>',
    line(660, '31', 'Lira', '', '#e0503a'),
    distant('<path d="M520 570H700V700H520z" fill="#ffffff" fill-opacity=".8"/>', 12),
    '<ellipse cx="612" cy="632" rx="34" ry="44" fill="none" stroke="#e0503a" stroke-width="10" stroke-opacity=".26"/>',
    closeHand('lira', { hold: 'flat', wrist: [560, 900], angle: -66, arm: 116, long: 230, light: 'day' }),
  );

const tray = (x: number, y: number, food: Drawing): Drawing =>
  at(x, y, stack(`<path d="M-140 -22H140L168 34H-168z" fill="#7fc0b0" ${pen(6)}/>`, at(0, 16, food, 11)));

/** Whoever loses carries for two. */
const carries = (): Drawing =>
  stack(
    backdrop('canteen', 'day', { soft: 5 }),
    closeHand('lira', {
      left: true,
      hold: 'offer',
      wrist: [190, 760],
      angle: -84,
      arm: 104,
      long: 230,
      light: 'day',
    }),
    closeHand('lira', { hold: 'offer', wrist: [564, 820], angle: -96, arm: 76, long: 230, light: 'day' }),
    tray(190, 580, bowl('#fff6e8', '#e8d8c4')),
    tray(564, 640, bowl('#fff6e8', '#f2c25a')),
  );

/** He never mentions it. */
const warmed = (): Drawing =>
  stack(
    backdrop('campHall', 'day', { soft: 5 }),
    person('ivo', { stance: 'walking', seen: 'back', at: [540, 800], height: 600, light: 'day' }),
    `<path d="M-10 740H760V1640H-10z" fill="#d89a68" ${pen(7)}/><path d="M-10 752H760" stroke="#f0c090" stroke-width="8"/>`,
    `<path d="M60 858H560L610 906H10z" fill="#7fc0b0" ${pen(6)}/>`,
    glow(300, 720, 300, '#fff0d0', 0.6),
    at(300, 880, bowl('#fff6e8', '#f2c25a'), 15),
    at(300, 700, steam(420, 280, 0.9)),
  );

export const betweenGames = inFolder('pack/chapter8/bg_3/between', {
  zero: whole(zero),
  carries: whole(carries),
  warmed: whole(warmed),
});

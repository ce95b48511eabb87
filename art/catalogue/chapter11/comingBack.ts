/** Teoric's route, before anybody may surprise her: what one sees from the street, and what the door says. */
import { glow } from '#art/kit/light';
import { inFolder, WIDTH, whole } from '#art/kit/moment';
import { inside } from '#art/kit/people/draw/paint';
import { person } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import type { Drawing } from '#art/picture';
import { banner } from './welcomeHome';

const WINDOW = 'M50 190H700V800H50z';

/** They come past for the third time, and it still isn't straight. */
const throughTheWindow = (): Drawing =>
  stack(
    flood(WIDTH, 1624, '#d8c8cc', '#a89ab0'),
    Array.from(
      { length: 14 },
      (_, row) => `<path d="M-20 ${row * 120 + 40}H770" ${pen(5, '#b8a8b4')}/>`,
    ).join(''),
    inside(
      WINDOW,
      stack(
        flood(WIDTH, 900, '#ffe2a8', '#f0a878'),
        glow(375, 330, 420, '#fffbe0', 0.9),
        person('jory', {
          stance: 'catching',
          seen: 'front',
          at: [190, 1120],
          height: 760,
          mood: 'afraid',
          light: 'room',
          reach: [
            { to: [110, 600], hold: 'grip', angle: -60 },
            { to: [290, 560], hold: 'grip', angle: -110 },
          ],
        }),
        person('fenno', {
          stance: 'catching',
          seen: 'front',
          at: [566, 960],
          height: 760,
          mood: 'joking',
          light: 'room',
          held: at(376, 600, banner('street'), 0.84, -13),
          reach: [
            { to: [470, 520], hold: 'grip', angle: -60 },
            { to: [620, 480], hold: 'grip', angle: -110 },
          ],
        }),
      ),
    ),
    `<path d="${WINDOW}" fill="none" ${pen(26, '#5a5478')}/><path d="M90 220L230 220L110 520H90z M270 220H310L150 620H110z" fill="#ffffff" fill-opacity=".28"/><path d="M20 812H730V850H20z" fill="#7a7498" ${pen(5)}/>`,
    '<path d="M110 1230H640V1640H110z" fill="#3a3862"/><path d="M130 1250H368V1640H130z M382 1250H620V1640H382z" fill="#8fb4e0"/>',
    at(375, 1200, words('V.O.R.X', 0, 0, 76, '#5a5478')),
  );

/** Her plate is gone from the wall, but nobody has told the door. */
const doorKnows = (): Drawing =>
  stack(
    flood(WIDTH, 1624, '#5a6ab0', '#2c2f68'),
    '<path d="M60 -20H368V1640H60z M382 -20H690V1640H382z" fill="#8fc4ec" fill-opacity=".35"/><path d="M375 -20V1640" stroke="#1c1c4c" stroke-width="12"/><path d="M100 -20H190L100 420z M440 -20H560L420 700V300z" fill="#ffffff" fill-opacity=".16"/>',
    glow(375, 470, 420, '#8ff0d0', 0.75),
    `<rect x="110" y="280" width="530" height="400" rx="44" fill="#1c2250" ${pen(10, '#8ff0d0')}/>`,
    `<circle cx="375" cy="390" r="56" fill="none" ${pen(10, '#8ff0d0')}/><path d="M348 392l20 22l38 -46" fill="none" ${pen(13, '#8ff0d0')}/>`,
    words('Lira，', 375, 536, 74, '#fffaf0'),
    words('欢迎回来。', 390, 628, 74, '#fffaf0'),
  );

export const comingBack = inFolder('pack/chapter11/bg_8/back', {
  throughTheWindow: whole(throughTheWindow),
  doorKnows: whole(doorKnows),
});

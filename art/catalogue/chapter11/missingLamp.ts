/** Varen's route: one reads the wall through him, he waits on a step for tomorrow, and his lamp is where nobody looked. */
import { flame, sparks } from '#art/kit/effects/lines';
import { glow } from '#art/kit/light';
import { behind, HEIGHT, inFolder, piece, WIDTH, whole } from '#art/kit/moment';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { distant, inside } from '#art/kit/people/draw/paint';
import type { Expression } from '#art/kit/people/head/expression';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import type { Drawing } from '#art/picture';

/** On the door of the cake shop. */
const wanted = (): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#c8705c', '#8a4450'),
    `<path d="M70 90H680V1180H70z" fill="#ffe6b4" ${pen(22, '#6a3040')}/><path d="M70 1230H680V1560H70z" fill="#a85650" ${pen(12, '#6a3040')}/>`,
    distant(
      '<path d="M90 640H660V664H90z M90 940H660V964H90z" fill="#b07850"/><path d="M130 560h120v80H130z M300 530h130v110H300z M490 570h120v70H490z M150 860h140v80H150z M360 840h110v100H360z" fill="#ffb0a0"/>',
      7,
    ),
    `<path d="M640 760V980" ${pen(30, '#e8b85a')}/>`,
    at(
      375,
      470,
      stack(
        surface(path('-230,-190! 226,-196! 234,186! 120,196 -226,190!'), dyed('#fff6dc'), { depth: 12 }),
        at(0, -190, '<path d="M-60 -20H60V22H-60z" fill="#ffffff" fill-opacity=".7"/>', 1, 4),
        words('招学徒', 0, -70, 104, '#c8403a'),
        words('要起得早，', 0, 36, 66, '#4a3a58'),
        words('不怕火。', 0, 124, 66, '#4a3a58'),
      ),
      1.12,
      -3,
    ),
  );

const neon = { rim: '#9fe6ff', air: '#6a78c8', strength: 0.22 };

/** The wall stands behind him, and `clear` is how little of it one sees. */
const throughHim = (clear: number, his: Partial<Expression> = {}): Drawing =>
  stack(
    flood(WIDTH, HEIGHT, '#3a4688', '#262a60'),
    '<path d="M40 250H710V900H40z" fill="#2c3474"/><path d="M40 250H710V264H40z" fill="#6a8ad8"/>',
    glow(375, 640, 420, '#8fe0ff', 0.5),
    [...'再来一局'].map((letter, i) => words(letter, 132 + i * 162, 790, 150, '#dff8ff')).join(''),
    `<g opacity="${clear}">${closeUp('varen', {
      wearing: 'modern',
      at: [390, 380],
      head: 420,
      look: { yaw: 8, pitch: 0, tilt: -3 },
      mood: { open: 0.8, smile: 0.3, lean: 0, frown: -0.5, brow: 0.3, ...his },
      light: neon,
    })}</g>`,
  );

/** His own name is on it. */
const mug = (): Drawing =>
  stack(
    at(0, -130, steam(120, 130, 0.6)),
    '<path d="M84 -76Q160 -70 150 10Q144 60 80 56" fill="none" stroke="#2a2340" stroke-width="34"/><path d="M84 -76Q160 -70 150 10Q144 60 80 56" fill="none" stroke="#e8f0ea" stroke-width="20"/>',
    surface(path('-100,-110! 100,-110! 92,90 60,108 -60,108 -92,90'), dyed('#e8f0ea'), { depth: 20 }),
    `<ellipse cy="-110" rx="100" ry="20" fill="#7a4a34" ${pen(6, '#f8fff8')}/>`,
    words('Halden', -4, 22, 44, '#3f7a64'),
  );

/** What she looks down at: she came as she was. */
const slipper = (): Drawing =>
  stack(
    surface(path('-84,300! -70,60 0,0 70,60 84,300!'), dyed('#4a72b8'), { depth: 24 }),
    surface(path('-92,-20 -84,-130 0,-176 84,-130 92,-20 60,60 0,76 -60,60'), dyed('#ff9aa8'), {
      depth: 24,
      more: '<path d="M-30 -60q0 -34 30 -16q30 -18 30 16q0 34 -30 54q-30 -20 -30 -54z" fill="#fff0f0"/>',
    }),
  );

const inSlippers = (): Drawing =>
  stack(
    behind('bureau', 7, { time: 'day', at: [1353, 760], zoom: 1.3 }),
    closeUp('halden', {
      wearing: 'officer',
      at: [360, 390],
      head: 410,
      look: { yaw: 8, pitch: -14, tilt: 3 },
      eyes: 'ahead',
      mood: { open: 0.9, smile: 0, lean: 0, frown: -0.5, brow: 0.6 },
      light: 'room',
    }),
    at(470, 800, mug()),
    closeHand('halden', {
      wearing: 'officer',
      hold: 'take',
      wrist: [690, 880],
      angle: -164,
      arm: 50,
      long: 190,
      light: 'room',
    }),
    // and what he has seen first
    inside(
      'M-20 1200L770 1130V1640H-20z',
      stack(
        at(0, 1100, flood(WIDTH, 540, '#f4f6fc', '#b4bcdc')),
        '<path d="M-20 1330H770M-20 1500H770M250 1100L200 1640M520 1100L560 1640" stroke="#c4cce4" stroke-width="6"/>',
        at(290, 1430, slipper(), 0.94, -9),
        at(480, 1420, slipper(), 0.94, 7),
      ),
    ),
    '<path d="M-20 1200L770 1130" stroke="#ffffff" stroke-width="16"/>',
  );

/** He said that he would sit there until tomorrow. */
const untilTomorrow = (): Drawing =>
  stack(
    nightSky(WIDTH, 900, '#5a5aa0'),
    stars(WIDTH, 500, 30, 4),
    at(610, 190, moon(60)),
    '<path d="M-20 120H540V900H-20z" fill="#3a3470"/>',
    [230, 390].map(x => `<path d="M${x} 190h110v130h-110z" fill="#5a5498"/>`).join(''),
    // her window
    '<path d="M70 190h110v130h-110z" fill="#ffd98a"/>',
    glow(125, 255, 180, '#ffd08a', 0.7),
    '<path d="M120 470H330V900H120z" fill="#241f50"/>',
    [0, 1, 2, 3, 4]
      .map(
        i =>
          `<path d="M${-20} ${780 + i * 120}H770V${910 + i * 120}H-20z" fill="${['#5f5aa0', '#57529a', '#4e4a90', '#454284', '#3c3a78'][i]}"/><path d="M-20 ${780 + i * 120}H770v16H-20z" fill="#8a86c8"/>`,
      )
      .join(''),
    '<path d="M-20 1380H770V1640H-20z" fill="#2c2a60"/>',
    `<g opacity=".62">${person('varen', {
      wearing: 'modern',
      stance: 'knees',
      at: [440, 930],
      height: 1430,
      furniture: false,
      look: { yaw: 10, pitch: 6, tilt: -6 },
      mood: { open: 0.55, smile: 0.3, frown: -0.7, brow: 0.3, lean: 0 },
      light: 'night',
    })}</g>`,
  );

/** It has been there for fourteen years. */
const hers = (): Drawing =>
  stack(
    distant(
      '<path d="M-20 -20H770V1640H-20z" fill="#2a2c60"/><path d="M120 -20H330L400 1640H60z" fill="#4a5090"/>',
      10,
    ),
    closeUp('lira', {
      at: [375, 380],
      head: 430,
      look: { yaw: 6, pitch: -20, tilt: 4 },
      eyes: 'ahead',
      mood: { open: 0.8, smile: -0.2, lean: 0, frown: -1, brow: 0.7, gape: 0.2 },
      light: { rim: '#ffd08a', air: '#5a4a88', strength: 0.3 },
    }),
    glow(400, 800, 330, '#ffb04a', 0.95),
    glow(400, 800, 120, '#fff6d0', 1),
    '<path d="M400 800Q520 700 600 790T790 730" fill="none" stroke="#ffb84a" stroke-width="12" stroke-opacity=".6"/><path d="M400 800Q520 700 600 790T790 730" fill="none" stroke="#fff6d0" stroke-width="5"/>',
  );

/** It is slow, so that she can keep up. */
const follows = (her: Partial<Expression> = {}): Drawing =>
  stack(
    behind('bedroomAfterFire', 6, { time: 'day', at: [760, 640], zoom: 1.5 }),
    glow(590, 600, 230, '#ffc060', 0.9),
    at(590, 670, flame(130)),
    at(590, 610, sparks(120, '#fff0b8', 12, 4)),
    closeUp('lira', {
      at: [250, 430],
      head: 420,
      facing: 'right',
      look: { yaw: -30, pitch: -8, tilt: 3 },
      eyes: 'ahead',
      mood: { open: 1, smile: 0, lean: 0, frown: -0.8, brow: 0.6, gape: 0.15, ...her },
      light: { rim: '#ffd08a', air: '#c88a70', strength: 0.14 },
    }),
  );

export const missingLamp = inFolder('pack/chapter11/bg_6/lamp', {
  wanted: whole(wanted),
  throughHim: whole(() => throughHim(0.42)),
  clearAgain: whole(() => throughHim(0.92, { smile: 0.7, open: 0.75 })),
  inSlippers: whole(inSlippers),
  untilTomorrow: whole(untilTomorrow),
  hers: whole(hers),
  follows: whole(() => follows()),
  shut: piece([130, 320, 330, 300], () => follows({ open: 0, gape: 0, smile: 0.2 })),
});

/** The finals from the stage: on the left a sign in thirty hands, in the middle a man who sits for once, on the right what awaits her. */
import { rail, thermos } from '#art/catalogue/album/keepsakes';
import { beams } from '#art/kit/effects/air';
import { glow } from '#art/kit/light';
import { halves } from '#art/kit/panorama';
import { audience } from '#art/kit/people/audience';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { type PersonName, person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { WIDE } from '#art/kit/places/planes';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const HIGH = 1624;
const STAND = 1750;
const light = 'stage';

const stand = (): Drawing =>
  stack(
    flood(STAND, HIGH, '#241a58', '#100b2c'),
    audience(
      STAND,
      [
        [210, 0.6, 17],
        [340, 0.72, 15],
        [490, 0.84, 13],
      ],
      'wow',
    ),
    dim(STAND, HIGH, 0.42, '#181048'),
    beams(HIGH, '#9fd0ff', [
      [300, 120, 560],
      [1180, 960, 1420],
    ]),
  );

const fans: readonly (readonly [who: PersonName, x: number])[] = [
  ['student', 70],
  ['bigFan', 240],
  ['fanGirl', 420],
  ['gamer', 590],
];

/** Thirty people hold it up, and nobody knows them: the camp sits at home. */
const sign = (): Drawing =>
  stack(
    fans.map(([who, x]) => person(who, { stance: 'cheering', at: [x, 1300], metre: 420, light })).join(''),
    at(
      345,
      360,
      `<path d="M-310 -92H310V92H-310z" fill="#fffaf0" ${pen(10)}/>${words('零分也得吃饭', 0, 34, 94, '#e4503a')}`,
      1,
      -2,
    ),
  );

const velvet = dyed('#8a4a9c');
const seat = (x: number): Drawing =>
  at(
    x,
    900,
    surface(path('-110,-330 0,-350 110,-330 134,-240 130,60! -130,60! -134,-240'), velvet, {
      depth: 24,
      folds: [[path('-90,-150 0,-132 90,-150'), 9]],
    }) + surface(path('-150,10 0,-16 150,10 156,80 0,100 -156,80'), velvet, { depth: 18 }),
  );

const sits = { stance: 'onBed', furniture: false, light } as const;
/** Nobody has stayed at home. */
const firstRow = (): Drawing =>
  stack(
    glow(1175, 560, 430, '#ffe6a8', 0.8),
    [875, 1175, 1475].map(seat).join(''),
    person('grandpa', { ...sits, at: [875, 1240], height: 760 }),
    person('passerBy', { ...sits, at: [1475, 1240], height: 780 }),
    person('halden', {
      ...sits,
      wearing: 'private',
      at: [1175, 1240],
      height: 820,
      held: at(1164, 900, thermos(), 0.62),
    }),
  );

const finals = (): Drawing =>
  stack(
    `<g transform="translate(${STAND} 0)">${place('arena', { width: WIDE - STAND, height: HIGH, time: 'night', at: [1353, 812] })}</g>`,
    stand(),
    sign(),
    at(0, -140, firstRow()),
    rail(STAND, 1130),
    `<path d="M${STAND - 60} 0H${STAND + 70}V${HIGH}H${STAND - 60}z" fill="#0e0a28"/><path d="M${STAND + 70} 0V${HIGH}" ${pen(8, '#3a2f78')}/>`,
  );

/** A telephone in the dark. It has no message; it is the message. */
const goodNight = (): Drawing =>
  stack(
    glow(180, 180, 178, '#fff0c0', 0.9),
    `<path d="M150 120H214L206 236H142z" fill="#fffdf0" ${pen(7, '#2a2450')}/>`,
  );

export const stands: Catalogue = {
  ...halves('pack/chapter11/bg_5/hd/finals', finals),
  'pack/chapter11/bg_5/hd/goodNight.png': picture(360, 360, goodNight),
};

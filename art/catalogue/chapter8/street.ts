/** The comic of episode 1: a street full of people, and only one of them sees him. */
import { focusLines, sparks } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { sky } from '#art/kit/outdoors/sky';
import { shot, strip } from '#art/kit/panel';
import { distant } from '#art/kit/people/draw/paint';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { varied } from '#art/kit/people/stances/couples';
import { together } from '#art/kit/people/together';
import { scenery } from '#art/kit/places/place';
import { at, dim, fade, flood, pen, stack } from '#art/kit/shapes';
import { clock } from '#art/kit/things/decoration';
import { regrade } from '#art/kit/tone';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter8/bg_1/${name}.png`;
const street = scenery('shoppingStreet', 'day');
const modern = { wearing: 'modern' } as const;
const officer = { wearing: 'officer' } as const;

/** They have to be at work by nine. */
const passer = (name: PersonName, x: number, y: number, height: number, facing: 'left' | 'right'): Drawing =>
  regrade(person(name, { stance: 'striding', facing, at: [x, y], height }), () => '#3a3468');

/** She kneels at his head, whatever the clock says. */
export const atHisHead = (x: number, y: number, metre: number): Drawing =>
  stack(
    person('lira', { stance: 'kneeling', facing: 'right', mood: 'afraid', at: [x, y - metre * 0.06], metre }),
    person('varen', {
      ...modern,
      stance: 'onBack',
      furniture: false,
      facing: 'right',
      mood: { open: 0 },
      at: [x + metre * 1.05, y],
      metre,
    }),
  );

/** He lies, and she has an arm round him. */
const holdsHim = varied('inHisLap', {
  order: 'his hers',
  his: { act: { right: ['1.7,1.5,-0.7', 'rest', '0.2,-0.6,-1', '1,-0.2,0.4'] } },
});

/** What is not quite there any more. */
const faint = (drawing: Drawing, strength = 0.72): Drawing => `<g opacity="${strength}">${drawing}</g>`;

/** What he sees: the sky, the roofs around it, and her. */
const fromBelow = (): Drawing => {
  const house = (x: number, y: number, turn: number, colour: string): Drawing =>
    at(
      x,
      y,
      stack(
        `<path d="M-190 260L-110 -190H110L190 260z" fill="${colour}" ${pen(7)}/><path d="M-124 -190H124V-214H-124z" fill="#8a4a5c" ${pen(6)}/>`,
        [0, 1, 2]
          .map(row => {
            const [wide, top] = [44 + row * 12, -140 + row * 116];
            return `<path d="M${-wide - 16} ${top}h${wide}v70h${-wide}z M16 ${top}h${wide}v70h${-wide}z" fill="#7fa8d8" ${pen(5)}/>`;
          })
          .join(''),
      ),
      1,
      turn,
    );
  return stack(
    sky(700, 600, 'day'),
    glow(350, 220, 330, '#fff6d0', 0.9),
    house(20, 130, 104, '#e8a078'),
    house(690, 110, 256, '#8fb49a'),
    house(70, 560, 52, '#c89ab8'),
    house(660, 570, 306, '#e8c088'),
    closeUp('lira', {
      mood: { open: 1.15, brow: 0.5, frown: -1, smile: -1, gape: 0.9 },
      look: { yaw: 0, pitch: -20, tilt: 6 },
      at: [350, 330],
      head: 370,
    }),
    closeHand('lira', { hold: 'open', wrist: [120, 560], angle: -62, arm: 60, long: 210 }),
  );
};

const crossing = (height: number): Drawing =>
  stack(
    flood(700, height, '#6a6890', '#4a4878'),
    [-60, 130, 320, 510]
      .map(
        x => `<path d="M${x + 110} -10h96L${x + 96} ${height + 10}h-110z" fill="#f4ecf0" fill-opacity=".9"/>`,
      )
      .join(''),
  );

/** The street's stripes can be seen through his face. */
const stripesThroughHim = (): Drawing =>
  stack(
    crossing(640),
    glow(450, 430, 300, '#2a1c50', 0.6),
    faint(
      closeUp('varen', {
        ...modern,
        mood: { open: 0.45, smile: 0.25, brow: 0.3, frown: -0.4 },
        look: { yaw: -10, tilt: 34 },
        at: [440, 370],
        head: 310,
      }),
      0.7,
    ),
    sparkle(700, 640, 26, ['#ffd27a', '#fff3c0'], 9, 12),
  );

/** Her hand closes, and his is still there. */
const nothingToHold = (): Drawing =>
  stack(
    crossing(450),
    glow(330, 310, 260, '#ffd27a', 0.6),
    faint(
      closeHand('varen', { ...modern, hold: 'relaxed', wrist: [470, 330], angle: 186, arm: 4, long: 230 }),
      0.5,
    ),
    closeHand('lira', { hold: 'clasp', wrist: [180, 300], angle: 8, arm: 176, long: 210 }),
    at(360, 300, sparks(120, '#fff0b0', 14)),
  );

const stopsHim = (): Drawing =>
  stack(
    street(700, 490, [1100, 1150], 1.9),
    closeUp('lira', {
      mood: { open: 1, brow: 0.1, frown: 0.7, smile: -0.5, gape: 0.3 },
      look: { yaw: -22, pitch: 14 },
      eyes: 'ahead',
      at: [200, 260],
      head: 300,
    }),
    closeHand('lira', { hold: 'stop', wrist: [440, 440], angle: -84, arm: 130, long: 270 }),
    distant(
      '<path d="M560 -20H720V520H520Q600 260 560 -20z" fill="#1c2438"/><path d="M590 -20Q620 260 560 520" fill="none" stroke="#4a6a78" stroke-width="9"/>',
      3,
    ),
  );

/** He is not the one whom she wants to take it. */
const offersHisHand = (): Drawing =>
  stack(
    sky(700, 600, 'day'),
    dim(700, 600, 0.55, '#16303c'),
    glow(460, 220, 420, '#a8ffe0', 0.6),
    closeUp('halden', {
      ...officer,
      mood: { open: 0.8, brow: -0.1, frown: 0.5, smile: -0.3 },
      look: { yaw: 14, pitch: -14 },
      at: [420, 190],
      head: 270,
      light: 'night',
    }),
    closeHand('halden', {
      ...officer,
      hold: 'offer',
      wrist: [610, 530],
      angle: 206,
      arm: 30,
      long: 280,
      light: 'night',
    }),
  );

/** The time is on his side, and he shows it to her. */
const sixMinutes = (): Drawing =>
  stack(
    street(700, 580, [1700, 1000], 1.8),
    dim(700, 580, 0.4, '#12303a'),
    glow(330, 330, 330, '#a8ffe0', 0.5),
    closeHand('halden', { ...officer, hold: 'fist', wrist: [430, 300], angle: -16, arm: 160, long: 290 }),
    at(372, 322, clock(8, 24, '#c8a45a'), 6.4, -14),
  );

export const streetComic: Catalogue = {
  [file('screen1')]: view(750, HIGH, () =>
    stack(
      street(750, HIGH, [1353, 1300], 1.5),
      // All of them have a shadow.
      [
        [190, 770, 560],
        [660, 750, 500],
        [60, 1470, 1500],
      ]
        .map(
          ([x = 0, y = 0, height = 0]) =>
            `<path d="M${x - height * 0.09} ${y}L${x + height * 0.24} ${y + height * 0.2}h${height * 0.12}L${x + height * 0.1} ${y}z" fill="#1a1038" fill-opacity=".3"/>`,
        )
        .join(''),
      passer('sunglassesMan', 190, 770, 560, 'right'),
      passer('shopAssistant', 660, 750, 500, 'left'),
      faint(
        person('varen', {
          ...modern,
          stance: 'asleep',
          furniture: false,
          mood: { open: 0.2 },
          at: [410, 1000],
          metre: 280,
        }),
        0.85,
      ),
      passer('passerBy', 60, 1470, 1500, 'left'),
    ),
  ),
  [file('jianbian')]: picture(750, 1046, () => fade(750, 0, 1046, '#140c30', 0.8)),
  [file('long1_1')]: strip(700, 1172, () => [
    shot(0, 560, fromBelow(), { bottom: [0, 34] }),
    shot(610, 562, stack(street(700, 600, [1100, 1250], 2.2), atHisHead(160, 540, 270)), { top: [0, 34] }),
  ]),
  [file('long1_2')]: strip(700, 1094, () => [
    shot(30, 600, stripesThroughHim(), { bottom: [34, 0] }),
    shot(680, 410, nothingToHold(), { top: [34, 0] }),
  ]),
  [file('long2')]: strip(700, 1870, () => [
    shot(
      0,
      620,
      stack(
        street(700, 660, [1700, 1100], 1.6),
        passer('grandpa', 640, 520, 380, 'right'),
        passer('shopAssistant', 430, 500, 360, 'left'),
        passer('sunglassesMan', 540, 600, 480, 'right'),
        dim(700, 660, 0.2, '#3a3468'),
        closeUp('lira', {
          mood: { open: 1.1, brow: 0.5, frown: -0.5, smile: -0.4, gape: 1, wide: 1.2 },
          look: { yaw: 20, pitch: 6 },
          eyes: 'ahead',
          at: [200, 410],
          head: 350,
        }),
        '<path d="M560 -10H650L700 660H500z" fill="#d8fff0" fill-opacity=".7"/>',
      ),
      { bottom: [0, 30] },
    ),
    // Where nobody stood, somebody stands.
    shot(
      670,
      700,
      stack(
        street(700, 740, [2000, 1150], 1.6),
        dim(700, 740, 0.3, '#12303a'),
        glow(575, 420, 380, '#a8ffe0', 0.9, 1.4),
        '<path d="M470 -10H680L700 740H440z" fill="#e8fff6" fill-opacity=".55"/>',
        focusLines(700, 740, [575, 400], '#ffffff', 0.9),
      ),
      { top: [0, 30], bottom: [30, 0] },
    ),
    shot(1420, 450, stopsHim(), { top: [30, 0] }),
  ]),
  [file('hd')]: picture(270, 650, () =>
    person('halden', {
      ...officer,
      facing: 'left',
      look: { yaw: 24, pitch: -6 },
      at: [140, 636],
      height: 620,
    }),
  ),
  [file('long3_1')]: strip(700, 1152, () => [
    shot(0, 560, offersHisHand(), { bottom: [30, 0] }),
    shot(600, 540, sixMinutes(), { top: [30, 0] }),
  ]),
  [file('long3_2')]: strip(700, 1510, () => [
    shot(
      20,
      620,
      stack(
        flood(700, 660, '#ff6a4a', '#ffd06a', 20),
        focusLines(700, 660, [360, 360], '#ffffff', 0.7),
        together(holdsHim, {
          who: ['lira', 'varen'],
          wearing: [undefined, 'modern'],
          moods: [
            { open: 0, brow: 0.2, frown: 0.8, gape: 1, wide: 1.2, smile: -0.4, tears: 1 },
            { open: 0, smile: 0 },
          ],
          at: [480, 715],
          height: 1120,
        }),
      ),
      { bottom: [0, 34] },
    ),
    // The street goes on as if nothing had been there.
    shot(
      690,
      800,
      stack(
        street(700, 840, [1353, 1050], 1.25),
        passer('grandpa', 90, 560, 360, 'right'),
        passer('shopAssistant', 640, 540, 340, 'left'),
        glow(407, 345, 330, '#d8fff0', 0.7),
      ),
      { top: [0, 34] },
    ),
  ]),
  [file('xiaoshi')]: picture(520, 560, () =>
    stack(
      glow(260, 320, 260, '#d8fff0', 0.8, 1.1),
      person('halden', {
        ...officer,
        facing: 'left',
        look: { yaw: 20, pitch: -10 },
        at: [390, 530],
        height: 480,
      }),
      atHisHead(100, 530, 210),
    ),
  ),
};

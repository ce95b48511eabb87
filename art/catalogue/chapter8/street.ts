/** The comic of episode 1: a street full of people, and only one of them sees him. */
import { focusLines } from '#art/kit/effects/lines';
import { sparkle } from '#art/kit/effects/marks';
import { glow } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import { closeUp, type PersonName, person } from '#art/kit/people/person';
import { together } from '#art/kit/people/together';
import { scenery } from '#art/kit/places/place';
import { dim, fade, flood, stack } from '#art/kit/shapes';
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

/** What is not quite there any more. */
const faint = (drawing: Drawing, strength = 0.72): Drawing => `<g opacity="${strength}">${drawing}</g>`;

export const streetComic: Catalogue = {
  [file('screen1')]: view(750, HIGH, () =>
    stack(
      street(750, HIGH, [1353, 1300], 1.5),
      passer('sunglassesMan', 120, 760, 560, 'right'),
      passer('shopAssistant', 640, 740, 500, 'left'),
      '<ellipse cx="390" cy="1010" rx="330" ry="40" fill="#1a1038" fill-opacity=".25"/>',
      faint(
        person('varen', {
          ...modern,
          stance: 'onBack',
          furniture: false,
          mood: { open: 0.2 },
          at: [390, 1000],
          metre: 380,
        }),
        0.85,
      ),
      passer('passerBy', 610, 1500, 1500, 'left'),
    ),
  ),
  [file('jianbian')]: picture(750, 1046, () => fade(750, 0, 1046, '#140c30', 0.8)),
  [file('long1_1')]: strip(700, 1172, () => [
    shot(
      0,
      560,
      stack(
        flood(700, 600, '#ff8a5a', '#ffd28a', 20),
        focusLines(700, 600, [330, 320], '#ffffff', 0.7),
        closeUp('lira', {
          mood: { open: 1.15, brow: 0.5, frown: -1, smile: -1, gape: 0.9 },
          look: { yaw: -14, pitch: -16 },
          eyes: 'ahead',
          at: [330, 320],
          head: 420,
        }),
      ),
      { bottom: [0, 34] },
    ),
    shot(610, 562, stack(street(700, 600, [1100, 1250], 2.2), atHisHead(160, 540, 270)), { top: [0, 34] }),
  ]),
  [file('long1_2')]: strip(700, 1094, () => [
    shot(
      30,
      600,
      stack(
        flood(700, 640, '#c8b8d8', '#8f84b8', 20),
        glow(400, 360, 360, '#ffb07a', 0.5),
        faint(
          closeUp('varen', {
            ...modern,
            mood: { open: 0.45, smile: 0.25, brow: 0.3, frown: -0.4 },
            look: { yaw: -16, tilt: 22 },
            at: [470, 345],
            head: 290,
          }),
          0.78,
        ),
        sparkle(700, 640, 26, ['#ffd27a', '#fff3c0'], 9, 12),
      ),
      { bottom: [34, 0] },
    ),
    shot(
      680,
      410,
      stack(
        flood(700, 450, '#6a8ad8', '#ffc0a0', 20),
        closeUp('lira', {
          mood: { open: 0.9, brow: 0.3, frown: 0.3, smile: -0.5, gape: 0.6, tears: 1 },
          look: { yaw: 10, pitch: -10 },
          eyes: 'ahead',
          at: [350, 278],
          head: 250,
        }),
      ),
      { top: [34, 0] },
    ),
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
    shot(
      1420,
      450,
      stack(
        flood(700, 490, '#5f9a98', '#ffc89a', 20),
        closeUp('lira', {
          mood: { open: 1, brow: 0.1, frown: 0.6, smile: -0.4, gape: 0.3 },
          look: { yaw: -28, pitch: 14 },
          eyes: 'ahead',
          at: [270, 270],
          head: 340,
        }),
      ),
      { top: [30, 0] },
    ),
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
    shot(
      0,
      560,
      stack(
        flood(700, 600, '#16303c', '#5fa898', 20),
        glow(450, 260, 420, '#a8ffe0', 0.5),
        closeUp('halden', {
          ...officer,
          mood: { open: 0.8, brow: -0.1, frown: 0.5, smile: -0.3 },
          look: { yaw: 10, pitch: -8 },
          at: [450, 260],
          head: 380,
          light: 'night',
        }),
      ),
      { bottom: [30, 0] },
    ),
    shot(
      600,
      540,
      stack(
        street(700, 580, [1400, 1000], 1.8),
        dim(700, 580, 0.35, '#12303a'),
        closeUp('halden', {
          ...officer,
          mood: { open: 0.7, brow: 0.4, frown: -0.5, smile: -0.2 },
          look: { yaw: 50, pitch: -12 },
          eyes: 'ahead',
          at: [400, 290],
          head: 300,
        }),
      ),
      { top: [30, 0] },
    ),
  ]),
  [file('long3_2')]: strip(700, 1510, () => [
    shot(
      20,
      620,
      stack(
        flood(700, 660, '#ff6a4a', '#ffd06a', 20),
        focusLines(700, 660, [360, 360], '#ffffff', 0.7),
        together('embrace', {
          who: ['varen', 'lira'],
          wearing: ['modern'],
          moods: [{ open: 0 }, { open: 0, brow: 0.2, frown: 0.8, gape: 0.8, smile: -0.4 }],
          at: [380, 1460],
          height: 1260,
          bottom: 700,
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

/** The comic of episode 1, from the door on: a plan with three steps, and the first one was not locked. */
import { focusLines, streaks } from '#art/kit/effects/lines';
import { flowers } from '#art/kit/effects/marks';
import { soundWord } from '#art/kit/effects/sound';
import { blend, glow } from '#art/kit/light';
import { shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand, shoulder } from '#art/kit/people/shots';
import { together } from '#art/kit/people/together';
import { scenery } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, view } from '#art/picture';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter6/bg_1/${name}.png`;
const corridor = scenery('corridor', 'day');
const room = scenery('consultingRoom', 'day');
const coat = { wearing: 'private' } as const;

/** What he has written down, folded twice. */
const plan = (): Drawing =>
  stack(
    `<path d="M0 0H330L318 420L6 410z" fill="#fffaf0" ${pen(6)}/><path d="M4 138H324M4 276H322" stroke="#e0d4c0" stroke-width="5"/>`,
    words('1. 踢门', 150, 92, 54, '#2a3566'),
    words('2. 带走', 150, 230, 54, '#2a3566'),
    words('3. 说话', 150, 368, 54, '#2a3566'),
  );

/** A door that flies open; behind it the day. */
const openDoor = (width: number, height: number): Drawing =>
  stack(
    flood(width, height, '#16304a', '#0c1a30'),
    `<path d="M${width * 0.3} ${height * 0.16}H${width * 0.8}V${height}H${width * 0.3}z" fill="#f4fbff"/>`,
    glow(width * 0.55, height * 0.55, width * 0.75, '#e8fbff', 0.9, 1.4),
    `<path d="M${width * 0.3} ${height * 0.16}L${width * 0.06} ${height * 0.1}V${height * 1.04}L${width * 0.3} ${height}z" fill="#c88a5a" ${pen(8)}/><path d="M${width * 0.24} ${height * 0.2}L${width * 0.12} ${height * 0.17}V${height * 0.46}L${width * 0.24} ${height * 0.47}z" fill="#d8ecf4" ${pen(6)}/>`,
  );

export const door: Catalogue = {
  [file('mainbg2')]: view(750, HIGH, () =>
    stack(
      openDoor(750, 1420),
      `<path d="M0 1410H750V${HIGH}H0z" fill="#0a1426"/><path d="M225 1410H600L720 ${HIGH}H120z" fill="#e8fbff" fill-opacity=".55"/>`,
      focusLines(750, HIGH, [412, 760], '#ffffff', 0.95),
      person('teoric', {
        ...coat,
        stance: 'kicking',
        facing: 'left',
        mood: 'angry',
        eyes: 'ahead',
        at: [490, 1450],
        height: 930,
        light: { rim: '#ffffff', air: '#16305a', strength: 0.7 },
      }),
    ),
  ),
  // Everything was planned.
  [file('long6')]: strip(750, 3870, () => [
    shot(
      150,
      540,
      stack(
        corridor(700, 580, [2000, 860], 1.6),
        closeUp('teoric', {
          ...coat,
          mood: { open: 0.8, brow: -0.2, frown: 0.4, smile: -0.1 },
          look: { yaw: 20, pitch: -12 },
          eyes: 'ahead',
          at: [470, 300],
          head: 420,
        }),
        at(20, 190, plan(), 0.78, -8),
      ),
      { x: 25, bottom: [0, 40] },
    ),
    shot(
      760,
      440,
      stack(
        flood(700, 480, '#ffe06a', '#ff9a4a', 30),
        focusLines(700, 480, [250, 260], '#ffffff', 0.4),
        person('teoric', {
          ...coat,
          stance: 'running',
          facing: 'right',
          mood: 'angry',
          eyes: 'ahead',
          at: [590, 430],
          metre: 180,
        }),
      ),
      { x: 25, top: [0, 40], over: at(170, 330, soundWord('哐', 150, { tilt: -12 })) },
    ),
    shot(
      1260,
      450,
      stack(
        flood(700, 480, '#bfe6f4', '#7fb8d8', 20),
        streaks(700, 480, '#ffffff', 4, 60),
        person('teoric', {
          ...coat,
          stance: 'stumbling',
          facing: 'left',
          mood: 'surprised',
          at: [250, 350],
          metre: 180,
        }),
      ),
      { x: 25, bottom: [30, 0] },
    ),
    shot(
      1780,
      600,
      stack(
        room(700, 640, [1400, 1100], 1.3),
        `<path d="M0 470H700V640H0z" fill="#b8cedc"/>`,
        person('teoric', {
          ...coat,
          stance: 'onStomach',
          facing: 'left',
          mood: { open: 0.4, brow: 0.1, smile: -0.2 },
          eyes: 'ahead',
          at: [350, 590],
          metre: 300,
          furniture: false,
        }),
        closeUp('lira', {
          mood: { open: 0.5, brow: 0.5, smile: 0.1 },
          look: { yaw: 10, pitch: -26, tilt: 10 },
          eyes: 'ahead',
          at: [570, 150],
          head: 250,
        }),
      ),
      { x: 25, top: [30, 0] },
    ),
    // He says it, and the floor does not matter.
    shot(
      2690,
      740,
      stack(
        flood(700, 760, '#cfe8ff', '#ffd9e4', 20),
        flowers(
          [
            [90, 200, 90],
            [620, 160, 70],
            [640, 560, 110],
            [70, 640, 80],
          ],
          '#ffffff',
        ),
        closeUp('teoric', {
          ...coat,
          mood: { open: 0.95, brow: 0.1, smile: 0.1, blush: 0.9 },
          look: { yaw: -4, pitch: 4 },
          at: [400, 440],
          head: 560,
        }),
      ),
      { x: 25 },
    ),
    shot(
      3540,
      310,
      stack(
        room(700, 330, [1500, 1100], 1.4),
        person('teoric', {
          ...coat,
          stance: 'onStomach',
          facing: 'left',
          mood: { open: 1, blush: 0.6 },
          at: [330, 280],
          metre: 210,
          furniture: false,
        }),
      ),
      { x: 25 },
    ),
  ]),
  // The wrong shoulder first.
  [file('long7')]: strip(700, 2720, () => [
    shot(
      140,
      1000,
      stack(
        corridor(700, 1040, [1260, 880], 1.15),
        together('inHisArms', {
          who: ['teoric', 'lira'],
          wearing: ['private'],
          moods: [{ open: 0.9, blush: 0.7, smile: 0 }, 'surprised'],
          at: [370, 1000],
          height: 930,
          light: 'day',
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      1400,
      880,
      stack(
        flood(700, 920, '#ffe6b8', '#ffb08a', 20),
        focusLines(700, 920, [330, 460], '#ffffff', 0.7),
        shoulder('teoric', { ...coat, at: [470, 120], head: 420, soft: 0 }),
        at(
          300,
          560,
          closeUp('lira', {
            mood: { open: 1.1, brow: 0.4, smile: -0.2, blush: 0.5 },
            look: { yaw: 4 },
            at: [0, 0],
            head: 380,
          }),
          1,
          172,
        ),
      ),
      { top: [0, 40] },
    ),
    shot(
      2400,
      300,
      stack(
        corridor(700, 320, [700, 900], 1.8),
        closeUp('nurse', { mood: 'surprised', look: { yaw: -20 }, eyes: 'ahead', at: [190, 170], head: 210 }),
        closeUp('grandpa', { mood: 'joking', look: { yaw: -24 }, eyes: 'ahead', at: [500, 190], head: 210 }),
      ),
    ),
  ]),
  // Somebody stays behind.
  [file('long8')]: strip(750, 1820, () => [
    shot(
      30,
      1740,
      stack(
        corridor(700, 1740, [1180, 860], 1.1),
        blend('multiply', dim(700, 1740, 0.35, '#4a6a9c')),
        glow(350, 760, 420, '#fff6d8', 0.9),
        together('inHisArms', {
          who: ['teoric', 'lira'],
          wearing: ['private'],
          from: 150,
          at: [350, 1010],
          height: 330,
          light: 'day',
        }),
        '<path d="M0 0H120V1740H0z M600 0H700V1740H600z" fill="#0a1426"/>',
        shoulder('halden', { at: [560, 1290], head: 420, soft: 2, light: 'night' }),
        closeHand('halden', { hold: 'fist', wrist: [130, 1700], angle: -72, long: 240, light: 'night' }),
        glow(160, 1520, 90, '#bff6ff', 0.9),
      ),
      { x: 25 },
    ),
  ]),
};

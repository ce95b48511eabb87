/** The two ways to lose the first game. */
import { flame, lightning, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { framed, shot, strip } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { closeHand } from '#art/kit/people/shots';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture, view } from '#art/picture';
import { blue, fire, five, hall, kexa, light, lira, player, team } from './players';
import { gate, siege, stormed } from './siege';

const HIGH = 1624;
const file = (name: string): string => `pack/chapter11/bg_3/${name}.png`;
const lonely = (state: Parameters<typeof gate>[2]): Drawing =>
  stack(
    gate(750, HIGH, state),
    person('archer', { stance: 'pointing', facing: 'left', at: [560, 684], metre: 190 }),
  );

export const branches: Catalogue = {
  // “守住高地”
  [file('xuan1/tiao7_1')]: strip(700, 1457, () => [
    shot(
      70,
      340,
      stack(
        fire(700, 380, [430, 170]),
        closeUp('dorin', {
          ...team,
          mood: { open: 1.2, brow: 0.5, gape: 1 },
          look: { yaw: 30 },
          eyes: 'ahead',
          // Lira's answer covers the foot of the panel.
          at: [430, 168],
          head: 256,
          bottom: 380,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(650, 760, siege(700, 800), { top: [0, 30], bottom: [30, 0] }),
  ]),
  [file('xuan1/tiao7_2')]: strip(700, 794, () => [
    shot(230, 420, kexa(700, 460, { open: 1.3, brow: 1, gape: 0.6, smile: -0.2 }, 400), { top: [30, 0] }),
  ]),
  [file('xuan1/tiao2')]: view(750, HIGH, () => siege(750, HIGH)),
  [file('xuan1/tiao3')]: view(750, HIGH, () => stormed(750, HIGH)),
  [file('xuan1/tiao8')]: picture(870, 1020, () => at(435, 150, lightning(720, '#fff3c0', 9))),
  [file('xuan1/tiao9')]: picture(420, 360, () => at(210, 180, soundWord('破！', 200))),
  [file('xuan1/tiao4')]: strip(750, 2000, () => [
    framed(
      { x: 25, y: 110, width: 700, height: 420, bottom: [0, 40] },
      stack(
        fire(700, 460, [520, 210]),
        closeUp('fenno', {
          mood: { open: 1.2, brow: 0.7, frown: -0.4, gape: 0.5, smile: -0.6 },
          look: { yaw: -20 },
          eyes: 'ahead',
          at: [520, 220],
          head: 330,
          bottom: 460,
        }),
      ),
    ),
    framed(
      { x: 0, y: 770, width: 750, height: 1060, top: [0, 40] },
      stack(
        blue(750, 1100, [400, 470], 0.35),
        lira(750, 1100, { open: 1.15, brow: 0.5, frown: -0.5, smile: -0.3 }, { yaw: -6 }, 640, [380, 520]),
        closeHand('lira', {
          ...team,
          hold: 'typing',
          wrist: [200, 1000],
          angle: -70,
          long: 220,
          light: 'screen',
        }),
      ),
      ['一秒', '两秒', '三秒', '四秒']
        .map((text, i) =>
          words(
            text,
            [110, 640, 90, 630][i],
            [170, 330, 560, 760][i],
            58,
            '#dff0ff',
            'stroke="#16205c" stroke-width="14" paint-order="stroke"',
          ),
        )
        .join(''),
    ),
  ]),
  [file('xuan1/tiao5')]: strip(700, 1248, () => [
    shot(
      110,
      710,
      stack(
        flood(700, 750, '#2a4a9c', '#ffb08a', 30),
        glow(380, 340, 460, '#fff0c0', 0.7),
        closeUp('teoric', {
          wearing: 'club',
          mood: { open: 0.9, brow: 0.1, smile: 0.15 },
          look: { yaw: 12 },
          at: [360, 400],
          head: 560,
          bottom: 750,
        }),
      ),
      { bottom: [0, 40] },
    ),
    shot(
      1030,
      210,
      stack(
        fire(700, 240, [420, 120]),
        closeHand('lira', { ...player, hold: 'point', wrist: [250, 120], angle: 8, long: 190 }),
        at(560, 110, soundWord('E！', 120)),
      ),
      { top: [30, 0] },
    ),
  ]),
  [file('xuan1/tiao6')]: strip(700, 1052, () => [
    shot(
      20,
      280,
      stack(
        stormed(700, 320),
        dim(700, 320, 0.3, '#140c30'),
        closeUp('jory', {
          mood: { open: 0.85, brow: 0.7, frown: -1.2, smile: -0.9, gape: 0.7, teeth: 1 },
          look: { yaw: -20, pitch: 8, tilt: -6 },
          at: [560, 170],
          head: 230,
          bottom: 320,
          light,
        }),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      470,
      470,
      stack(
        hall(700, 510, [1353, 640], 2),
        dim(700, 510, 0.35, '#0c1440'),
        five
          .map(([name, wears], i) =>
            person(name, {
              ...wears,
              stance: 'slumped',
              facing: 'right',
              at: [30 + i * 92, 440],
              metre: 136,
              light,
            }),
          )
          .join(''),
        // It is his verdict, and he knows whose fault it is.
        closeUp('kexa', {
          mood: { open: 1.2, brow: 0.9, frown: -0.5, smile: -0.6 },
          look: { yaw: -16, pitch: -6 },
          eyes: 'ahead',
          at: [560, 250],
          head: 300,
          bottom: 510,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),

  // “闪现开团”
  [file('xuan2/tiao4_1')]: strip(700, 1211, () => [
    shot(
      75,
      370,
      stack(
        fire(700, 410, [480, 180]),
        lira(
          700,
          410,
          { open: 1.1, brow: -0.4, frown: 0.9, gape: 0.5, smile: 0.3 },
          { yaw: -10, tilt: 4 },
          330,
          [490, 190],
        ),
      ),
      { bottom: [0, 30] },
    ),
    shot(
      665,
      450,
      stack(
        flood(700, 510, '#ffd86a', '#ff8a5a', 20),
        streaks(700, 510, '#ffffff', 70, 6),
        closeUp('dorin', {
          ...team,
          mood: { open: 1.2, brow: -0.2, frown: 0.6, gape: 1, smile: 0.6 },
          look: { yaw: -30 },
          eyes: 'ahead',
          at: [470, 220],
          head: 360,
          bottom: 510,
        }),
      ),
      { top: [0, 30] },
    ),
  ]),
  [file('xuan2/tiao4_2')]: strip(700, 1318, () => [
    shot(
      150,
      400,
      stack(
        flood(700, 440, '#241c5c', '#c8503a', 30),
        streaks(700, 440, '#ffd27a', 90, 8),
        person('varen', { wearing: 'game', stance: 'running', facing: 'right', at: [230, 420], metre: 210 }),
        at(470, 380, flame(330)),
        person('thunder', { stance: 'thrown', facing: 'right', at: [560, 420], metre: 180 }),
      ),
      { bottom: [0, 30] },
    ),
    shot(730, 540, kexa(700, 580, { open: 1.35, brow: 1, gape: 1, smile: 0.9 }, 500), { top: [0, 30] }),
  ]),
  [file('xuan2/tiao3_1')]: strip(750, 1368, () => [
    framed(
      { x: 25, y: 140, width: 700, height: 460, bottom: [0, 30] },
      stack(
        kexa(700, 500, { open: 1.35, brow: 0.9, frown: -0.4 }, 430),
        closeHand('kexa', { hold: 'cover', wrist: [500, 480], angle: -104, long: 190 }),
      ),
    ),
    framed(
      { x: 0, y: 820, width: 750, height: 520, top: [0, 30] },
      stack(
        gate(750, 560),
        person('archer', { stance: 'sneaking', facing: 'left', at: [480, 480], metre: 150 }),
        at(600, 110, soundWord('……', 110)),
      ),
    ),
  ]),
  [file('xuan2/tiao3_2')]: strip(750, 1472, () => [
    framed(
      { x: 25, y: 170, width: 700, height: 760, bottom: [0, 40] },
      stack(
        blue(700, 800, [350, 380], 0.5),
        closeUp('fenno', {
          mood: { open: 1.15, brow: 0.6, frown: -0.4, smile: -0.2 },
          look: { yaw: -34 },
          eyes: 'ahead',
          at: [180, 380],
          head: 400,
          bottom: 800,
        }),
        lira(700, 800, { open: 1.2, brow: 0.6, frown: -0.4, gape: 0.3 }, { yaw: 34 }, 390, [520, 440]),
      ),
    ),
    framed(
      { x: 25, y: 1130, width: 700, height: 320, top: [0, 30] },
      stack(
        flood(700, 360, '#1a1440', '#4a2f6c'),
        glow(190, 210, 200, '#8fd8ff', 0.7),
        at(190, 290, flame(120, '#4aa8e8', '#dff6ff')),
        `<path d="M110 290h160l20 80h-200z" fill="#2c2660" ${pen(8)}/>`,
        closeUp('ostan', {
          mood: { open: 1.1, brow: 0.4, frown: -0.2 },
          look: { yaw: 30 },
          eyes: 'ahead',
          at: [490, 190],
          head: 290,
          bottom: 360,
          light: 'night',
        }),
      ),
    ),
  ]),
  // One of them has stayed behind, and nobody has counted.
  [file('xuan2/tiao2')]: view(750, HIGH, () => lonely('holds')),
  [file('xuan2/tiao1')]: view(750, HIGH, () => lonely('is dark')),
  [file('xuan2/tiao5')]: picture(460, 380, () =>
    at(230, 190, soundWord('灭！', 210, { fill: '#bfe0ff', rim: '#14205a' })),
  ),
};

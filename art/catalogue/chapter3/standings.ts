/** Episode 1: how the match stands, as he sees it from inside her screen. */
import { sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { person } from '#art/kit/people/person';
import { at, dim, pen, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { foe, lamp, street, tag, varen } from './fighters';
import { star } from './stolen';

const [WIDTH, HEIGHT] = [750, 1624];

const field = (seen: () => readonly Drawing[]) =>
  picture(WIDTH, HEIGHT, () => stack(street(WIDTH, HEIGHT, [1353, 1218], 2), ...seen()));

const coin = (x: number, y: number): Drawing =>
  at(
    x,
    y,
    `<ellipse rx="25" ry="21" fill="#ffcf4a" ${pen(5, '#7a4418')}/><ellipse rx="13" ry="10" fill="#fff0a0"/>`,
  );

/** Who has fallen leaves a lamp without a light. */
const fallen = (name: string): Drawing =>
  stack(
    lamp(0),
    '<path d="M0 -156q-20 -18 0 -34t0 -30" fill="none" stroke="#e4e0ff" stroke-width="9" stroke-linecap="round" stroke-opacity=".6"/>',
    at(0, 46, tag(name, 0), 0.9),
  );

export const standings: Catalogue = {
  // One wants to fight, one isn't sure.
  'pack/chapter3/bg_1/twoOfThem.png': field(() => [
    foe('boulder', { stance: 'towardsUs', mood: 'angry', at: [230, 800], metre: 232 }),
    foe('archer', { stance: 'shy', mood: 'afraid', at: [500, 780], metre: 228 }),
  ]),
  // She has a star, and it takes everything along.
  'pack/chapter3/bg_1/coins.png': field(() => [
    glow(375, 700, 420, '#ffcf70', 0.5),
    ...[
      [120, 800],
      [190, 742],
      [236, 816],
      [300, 700],
      [352, 770],
      [412, 640],
      [440, 724],
      [506, 600],
      [548, 672],
    ].map(([x = 0, y = 0]) => coin(x, y)),
    at(330, 700, sparks(260, '#ffe08a', 12)),
    at(330, 420, star(), 0.9, -24),
  ]),
  // Two have fallen, one is asleep, and their own lamp is hardly alight.
  'pack/chapter3/bg_1/bean.png': field(() => [
    dim(WIDTH, HEIGHT, 0.4, '#140c3c'),
    at(470, 450, lamp(), 1.8),
    at(96, 700, lamp(16), 1.2),
    at(230, 650, fallen('七号机')),
    at(372, 690, fallen('二号机')),
    person('stoutHunter', { stance: 'knees', mood: { open: 0 }, at: [580, 790], metre: 240, light: 'night' }),
    at(570, 530, soundWord('zzz', 52)),
  ]),
  // W, E: what waits for him stays behind.
  'pack/chapter3/bg_1/runsOut.png': field(() => [
    at(170, 660, lamp(), 1.3),
    varen({ stance: 'running', facing: 'right', at: [460, 810], metre: 290 }),
    streaks(WIDTH, 900, '#ffd27a', 5, 16),
  ]),
};

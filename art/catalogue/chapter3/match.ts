/** The match in the cafe: what is on her screen, and what she reads there. */
import { flame, focusLines, sparks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { modelled } from '#art/kit/modelled';
import { foliage } from '#art/kit/outdoors/street';
import { framed } from '#art/kit/panel';
import { closeUp, person } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { at, dim, flood, pen, stack, words } from '#art/kit/shapes';
import { cocoa } from '#art/kit/things/cups';
import { type Catalogue, type Drawing, patch, picture } from '#art/picture';
import { foe, lamp, street, varen } from './fighters';

const HIGH = 1624;

/** Two hide in it, and not well, as soon as somebody looks. */
const bush = (isFound: boolean): Drawing =>
  stack(
    isFound ? person('boulder', { stance: 'crouching', at: [-50, 60], metre: 120 }) : '',
    isFound ? person('archer', { stance: 'crouching', at: [70, 50], metre: 120, facing: 'right' }) : '',
    at(0, 56, foliage(290, 150, '#3f8a6a', 4)),
    '<path d="M-120 92q-40 -30 -74 -26M118 92q40 -34 80 -28M-90 104q-40 -8 -66 6M92 104q40 -10 70 4" fill="none" stroke="#6fc08a" stroke-width="9" stroke-linecap="round"/>',
  );

const rings = (x: number, y: number): Drawing =>
  [1, 1.9, 2.9]
    .map(
      (size, i) =>
        `<ellipse cx="${x}" cy="${y}" rx="${34 * size}" ry="${15 * size}" fill="none" stroke="#dff4ff" stroke-width="${8 - i * 2}" stroke-opacity="${0.95 - i * 0.22}"/>`,
    )
    .join('');

/** Nobody stands under it. */
const theirLamp = (): Drawing =>
  `<ellipse cx="0" cy="10" rx="104" ry="34" fill="#14103a" fill-opacity=".6"/><path d="M-70 4l18 -70h104l18 70q-70 30 -140 0z" fill="#6a4a7c" ${pen(6)}/>${at(0, -62, lamp(), 0.9)}`;

/** His picture at the edge of her screen: three keys are lit, the fourth is not. */
const himself = (): Drawing =>
  stack(
    `<rect x="-150" y="-112" width="300" height="160" rx="22" fill="#0d0c26" fill-opacity=".92" stroke="#ffcf70" stroke-width="6"/>`,
    `<svg x="-140" y="-102" width="110" height="110" viewBox="0 0 110 110">${closeUp('varen', { wearing: 'game', at: [55, 58], head: 100, bottom: 120 })}</svg>`,
    '<rect x="-16" y="-92" width="152" height="22" rx="9" fill="#2c2a50"/><rect x="-16" y="-92" width="104" height="22" rx="9" fill="#6ad08a"/><rect x="-16" y="-60" width="152" height="22" rx="9" fill="#2c2a50"/><rect x="-16" y="-60" width="46" height="22" rx="9" fill="#5fb0ff"/>',
    (['W', 'E', 'Q', 'R'] as const)
      .map((key, i) => {
        const isLit = key !== 'R';
        return `<circle cx="${-4 + i * 42}" cy="4" r="18" fill="${isLit ? '#ffcf70' : '#3a3858'}"/>${words(key, -4 + i * 42, 13, 26, isLit ? '#3a1a30' : '#77749a')}`;
      })
      .join(''),
  );

const map = (isFound = false): Drawing =>
  framed(
    { width: 630, height: 960, rim: '#8f84d8' },
    stack(
      flood(630, 960, '#23306e', '#3f5a8c', 30),
      '<path d="M-20 900L560 -20H660L120 980H-20z" fill="#8f7fb8"/><path d="M20 930L600 -20H640L90 980z" fill="#b09ac8" fill-opacity=".5"/>',
      '<path d="M640 300Q500 360 470 470T250 600T-20 620V690Q140 690 300 660T540 500T640 400z" fill="#4a9ad8"/><path d="M640 330Q520 380 490 480T270 620T-20 650" fill="none" stroke="#a8dcff" stroke-width="8" stroke-opacity=".7"/>',
      [
        [520, 150],
        [70, 120],
        [380, 760],
        [560, 640],
        [60, 480],
      ]
        .map(([x, y], i) => at(x as number, y as number, foliage(150, 84, '#2f6a6e', i + 11)))
        .join(''),
      at(189, 290, bush(isFound)),
      rings(472, 460),
      at(175, 760, theirLamp()),
      at(464, 900, himself()),
    ),
  );

const face = (width: number, height: number, colours: [string, string], ...people: Drawing[]) =>
  framed(
    { width, height: height - 60, top: [60, 0], bottom: [60, 0], rim: '#ffffff' },
    stack(
      flood(width, height, ...colours, 90),
      focusLines(width, height, [width / 2, height / 2], '#ffffff', 0.8),
      ...people,
    ),
  );

/** Who has struck down whom; one of ours has slept. */
const result = (): Drawing =>
  stack(
    '<rect x="6" y="6" width="688" height="668" rx="30" fill="#0d0c26" fill-opacity=".92" stroke="#ffcf70" stroke-width="7"/>',
    at(350, 84, soundWord('胜利', 96, { fill: '#ffe04a', rim: '#7a2418', tilt: -3 })),
    [
      ['路过的', 'Varen', '4'],
      ['小星星', '流星', '1'],
      ['二号机', '牧师', '0'],
      ['七号机', '石像', '0'],
      ['九号机', '……', 'zzz'],
    ]
      .map(([player, hero, kills], i) => {
        const y = 214 + i * 96;
        const colour = i === 0 ? '#ffcf70' : i === 1 ? '#ff9ad8' : '#c8c4ea';
        return `<rect x="34" y="${y - 52}" width="632" height="80" rx="16" fill="#ffffff" fill-opacity="${i < 2 ? 0.13 : 0.05}"/>${words(player as string, 150, y, 44, colour)}${words(hero as string, 370, y, 36, '#a9a4d8')}${words(kills as string, 590, y + 4, 56, colour)}`;
      })
      .join(''),
  );

export const match: Catalogue = {
  'pack/chapter3/bg_1/screen7.png': picture(750, HIGH, () =>
    stack(
      street(750, HIGH, [1353, 812], 1.15),
      focusLines(750, HIGH, [375, 900], '#ffb06a', 0.8),
      at(560, 1240, flame(420)),
      varen({ stance: 'pointing', facing: 'right', at: [230, 1330], metre: 400 }),
      foe('archer', { stance: 'falling', at: [590, 1230], metre: 300 }, 0),
      at(560, 1010, sparks(230, '#ffe08a', 14)),
    ),
  ),
  'pack/chapter3/bg_1/txtTip.png': picture(640, 400, () =>
    at(
      320,
      200,
      sparks(170, '#ffe08a', 16) + soundWord('首杀', 180, { fill: '#ffe04a', rim: '#a8203c', tilt: -5 }),
    ),
  ),
  'pack/chapter3/bg_1/screen8.png': picture(750, HIGH, () =>
    stack(
      battlefield(
        750,
        HIGH,
        person('varen', { wearing: 'game', stance: 'running', facing: 'right', at: [0, 40], metre: 130 }),
        person('archer', { stance: 'standing', at: [0, 40], metre: 110 }),
      ),
      dim(750, HIGH, 0.08),
    ),
  ),
  // Nobody has seen who put it there.
  'pack/chapter3/bg_1/cocoa.png': picture(650, 720, () =>
    framed(
      { width: 650, height: 720, rim: '#fff6e4' },
      stack(
        place('cafe', { width: 650, height: 330, time: 'day', at: [1700, 620], zoom: 2 }),
        at(0, 300, flood(650, 420, '#d8976a', '#a8644c')),
        '<path d="M0 300h650v12H0z" fill="#ffd0a0"/>',
        glow(340, 420, 420, '#fff0c8', 0.6),
        at(340, 560, modelled(cocoa(), 0.75), 1.15),
      ),
    ),
  ),
  'pack/chapter3/bg_1/icon1.png': picture(660, 430, () =>
    face(
      660,
      430,
      ['#1c3a9c', '#6ab0ff'],
      closeUp('lira', {
        at: [300, 220],
        head: 380,
        look: { yaw: -16, pitch: -6 },
        mood: { open: 0.8, frown: 0.6, smile: 0 },
        light: 'screen',
        bottom: 440,
      }),
    ),
  ),
  'pack/chapter3/bg_1/icon2.png': picture(660, 570, () =>
    face(
      660,
      570,
      ['#ff9a6a', '#a8203c'],
      closeUp('bigFan', {
        at: [170, 240],
        head: 360,
        look: { yaw: 12 },
        mood: 'joking',
        light: 'lamp',
        bottom: 590,
      }),
      closeUp('grandpa', {
        at: [440, 250],
        head: 400,
        look: { yaw: 16, pitch: -8 },
        mood: { open: 0.6, frown: 0.7, smile: 0.4 },
        light: 'lamp',
        bottom: 590,
      }),
    ),
  ),
  'pack/chapter3/bg_1/icon3.png': picture(630, 960, () => map()),
  'pack/chapter3/bg_1/inTheBush.png': patch(
    picture(630, 960, () => map(true)),
    50,
    180,
    280,
    140,
  ),
  'pack/chapter3/bg_1/fingerTip.png': picture(130, 130, () =>
    stack(glow(65, 65, 64, '#ffe04a', 0.9), at(65, 62, soundWord('！', 62, { tilt: 0 }))),
  ),
  'pack/chapter3/bg_2/result.png': picture(700, 680, result),
  // He gives it to her the wrong way up.
  'pack/chapter3/bg_2/icon1.png': picture(620, 380, () =>
    at(
      620,
      380,
      stack(
        '<rect x="10" y="22" width="600" height="350" rx="22" fill="#140c2c" fill-opacity=".45"/><rect x="6" y="6" width="600" height="350" rx="22" fill="#fffaf0" stroke="#2a3566" stroke-width="8"/><path d="M6 28q0 -22 22 -22H220L110 356H28q-22 0 -22 -22z" fill="#2a3566"/>',
        words('KORVA', 396, 140, 100, '#2a3566'),
        words('电子竞技俱乐部', 396, 196, 40, '#5a6a9c'),
        words('Fenno · 先笑后打', 390, 290, 36, '#c23a30'),
        at(100, 180, soundWord('K', 110, { fill: '#8fe0ff', rim: '#141a44', halo: '#2a3566', tilt: 0 })),
      ),
      1,
      180,
    ),
  ),
};

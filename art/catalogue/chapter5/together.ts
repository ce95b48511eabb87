/** Her turn: Lira and Teoric play side by side, and five rivals fall. */
import { burst, flame, focusLines, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { handInSleeve } from '#art/kit/hands/grips';
import { glow } from '#art/kit/light';
import { battlefield } from '#art/kit/match';
import { framed, strip } from '#art/kit/panel';
import { atTheDesk } from '#art/kit/players';
import { at, dim, flood, stack, words } from '#art/kit/shapes';
import { far, near, type Stand, shadow } from '#art/kit/stands';
import { type Catalogue, type Drawing, picture } from '#art/picture';
import { hall, jory, lira, lit, teoric } from './streamPeople';
import { fourKeys } from './things';

/** His hero is light; hers is Varen. */
const hisHero = (scale: number, pose: Stand['pose'] = 'hip'): Drawing =>
  `${glow(0, -700 * scale, 900 * scale, '#8fe0ff', 0.8)}${shadow('teoric', { x: 0, y: 0, scale, pose, view: 'right' }, '#d8f4ff')}`;

const herHero = (scale: number, more: Partial<Stand> = {}): Drawing =>
  far('varen', { x: 0, y: 0, scale, clothes: 'game', view: 'right', ...more });

const five = (scale: number): Drawing =>
  (
    [
      ['ivo', 'cheer', '#c2404a'],
      ['ansel', 'hip', '#a83a5a'],
      ['rik', 'raise', '#d85a3a'],
      ['ansel', 'point', '#8a3a6a'],
      ['ivo', 'crossed', '#c2504a'],
    ] as const
  )
    .map(([name, pose, colour], i) =>
      shadow(name, { x: (i - 2) * 620 * scale, y: (i % 2) * -60, scale, pose }, colour),
    )
    .join('');

/** A screen from behind, so that somebody sits at it. */
const screenBack = (x: number, y: number, scale: number): Drawing =>
  at(
    x,
    y,
    '<path d="M-190 0h380v190h-380z" fill="#1c1a40"/><path d="M-190 0h380v10h-380z" fill="#7fd6ff"/><path d="M-34 190h68l12 60h-92z" fill="#141230"/><path d="M-16 66h32v44h-32z" fill="#3f4f9c"/>',
    scale,
  );

export const together: Catalogue = {
  // 256: “My turn.”
  'pack/chapter5/bg_2/long5_1_1.png': strip(700, 1250, () => [
    framed(
      { width: 700, height: 690, bottom: [0, 50] },
      stack(
        hall(700, 740, 1353, 1.5),
        glow(350, 330, 560, '#7fd6ff', 0.5),
        at(516, 250, lit(atTheDesk('teoric', { expression: 'neutral', gaze: [0, 5] }, '#45b4e6')), 0.7),
        at(186, 290, lit(atTheDesk('lira', { expression: 'surprised', gaze: [8, 0] })), 0.7),
      ),
    ),
    framed(
      { y: 716, width: 700, height: 534, top: [0, 50] },
      stack(
        flood(700, 534, '#3a5fa8', '#bfe8f8', 20),
        streaks(700, 534, '#ffffff', 0, 22),
        jory({ x: 200, y: 350, scale: 0.82, expression: 'shy', pose: 'crossed', tilt: -8 }),
        teoric({ x: 480, y: 270, scale: 1.12, view: 'east', expression: 'cold' }),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/long5_2.png': strip(700, 440, () => [
    framed(
      { y: 16, width: 700, height: 424 },
      stack(
        flood(700, 424, '#4a1436', '#ff7a4a'),
        focusLines(700, 424, [350, 190], '#ffd0a0', 0.9),
        at(390, 400, five(0.178)),
        words('5 v 2', 116, 96, 84, '#ffffff'),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/long5_1.png': strip(700, 381, () => [
    framed(
      { width: 700, height: 381 },
      stack(
        flood(700, 381, '#1f2a54', '#7fb8e0', 20),
        lira({ x: 180, y: 210, scale: 0.95, view: 'right', expression: 'surprised', gaze: [7, -3] }),
        teoric({ x: 510, y: 180, scale: 1.15, view: 'left', expression: 'smile', gaze: [0, 7] }),
      ),
    ),
  ]),
  // 257: half a step behind him.
  'pack/chapter5/bg_2/long6.png': strip(700, 1693, () => [
    framed(
      { width: 700, height: 870, bottom: [0, -40] },
      stack(
        hall(700, 870, 900, 1.5),
        glow(420, 640, 620, '#7fd6ff', 0.55),
        teoric({ x: 530, y: 160, scale: 0.86, view: 'west', expression: 'neutral', tilt: 3 }),
        screenBack(560, 560, 1.15),
        lit(
          at(
            190,
            560,
            atTheDesk('lira', { view: 'right', expression: 'surprised', gaze: [7, -7], tilt: 5 }),
            0.8,
          ),
        ),
        screenBack(200, 770, 1),
      ),
    ),
    framed(
      { y: 852, width: 700, height: 560, top: [40, 0] },
      stack(
        at(0, -60, battlefield(700, 900, '', '')),
        dim(700, 560, 0.12, '#141038'),
        at(
          250,
          330,
          `${glow(0, 0, 150, '#ffd27a', 0.9)}<ellipse rx="104" ry="38" fill="none" stroke="#ffe08a" stroke-width="12" stroke-dasharray="34 14"/>`,
        ),
        at(420, 340, hisHero(0.22)),
        at(86, 360, herHero(0.2)),
        '<path d="M128 300q50 -46 92 -6m-28 -4l30 8l2 -32" fill="none" stroke="#ffffff" stroke-width="13" stroke-linecap="round" stroke-linejoin="round"/>',
        streaks(700, 560, '#bff0ff', -38, 9),
      ),
    ),
    framed(
      { y: 1430, width: 700, height: 263 },
      `${flood(700, 263, '#ff9a4a', '#ffe08a', 30)}${lira({ x: 350, y: 70, scale: 2, expression: 'angry', light: undefined })}`,
    ),
  ]),
  // 258: three orders, each a second before it is needed.
  'pack/chapter5/bg_2/long7_1.png': strip(700, 1140, () => [
    framed(
      { width: 700, height: 610, bottom: [0, 40] },
      stack(
        hall(700, 650, 2100, 2),
        glow(640, 320, 520, '#8fe0ff', 0.85),
        teoric({ x: 236, y: 270, scale: 1.16, view: 'east', expression: 'neutral' }),
        ['3', '2', '1']
          .map((count, i) =>
            at(
              590 - i * 26,
              150 + i * 150,
              soundWord(count, 150 - i * 34, { fill: '#bff0ff', rim: '#16204a', halo: '#4f9fe0', tilt: 8 }),
            ),
          )
          .join(''),
      ),
    ),
    framed(
      { y: 636, width: 700, height: 504, top: [0, 40] },
      stack(
        fourKeys(),
        focusLines(700, 544, [600, 320], '#ffffff', 1.05),
        at(610, 640, handInSleeve('keys', '#f5b544'), 1.24, 10),
      ),
      at(626, 104, burst(112, '#ffffff', '#3a2340', 13) + soundWord('咔！', 88), 0.86),
    ),
  ]),
  'pack/chapter5/bg_2/long7_2.png': strip(700, 1140, () => [
    framed(
      { y: 20, width: 700, height: 590, bottom: [0, -40] },
      stack(
        flood(700, 590, '#3a1460', '#ff8a4a', 30),
        focusLines(700, 590, [350, 300], '#fff0b8', 0.6),
        at(350, 300, sparks(330, '#ffe08a', 24)),
        at(110, 230, shadow('ivo', { x: 0, y: 0, scale: 0.2 }, '#8a2f4a'), 1, -70),
        at(630, 190, shadow('ansel', { x: 0, y: 0, scale: 0.2 }, '#a83a4a'), 1, 64),
        at(470, 520, hisHero(0.3, 'run')),
        at(110, 560, flame(260)),
        at(250, 560, herHero(0.32, { pose: 'run', view: 'left' })),
      ),
      at(590, 480, soundWord('轰！', 124, { fill: '#ffd24a' })),
    ),
    framed(
      { y: 600, width: 700, height: 540, top: [40, 0] },
      stack(
        flood(700, 540, '#23407a', '#bfe8f8', 20),
        teoric({ x: 214, y: 250, scale: 1.05, view: 'east', expression: 'smile', tilt: 5 }),
        lira({ x: 520, y: 320, scale: 1.02, view: 'west', expression: 'shy', tilt: 6 }),
      ),
    ),
  ]),
  // 262: rampage.
  'pack/chapter5/bg_2/long8.png': strip(700, 1371, () => [
    framed(
      { width: 700, height: 1371 },
      stack(
        flood(700, 1371, '#1a2a6a', '#ff7a3a'),
        focusLines(700, 1371, [350, 560], '#ffffff', 0.7),
        at(80, 1400, flame(760)),
        at(640, 1400, flame(620, '#3f8fe0', '#bff0ff')),
        at(350, 500, sparks(420, '#ffe08a', 28)),
        near('teoric', { x: 490, y: 310, scale: 1.22, view: 'left', expression: 'cold' }),
        near('lira', { x: 226, y: 560, scale: 1.16, view: 'right', expression: 'laugh', tilt: -5 }),
      ),
    ),
  ]),
  'pack/chapter5/bg_2/baozou.png': picture(700, 420, () =>
    at(
      350,
      210,
      `<g transform="scale(1.65 1)">${burst(200, '#ffd24a', '#7a1c3c', 19, 6)}</g>${soundWord('暴走', 220, { fill: '#ffffff', rim: '#c2282c', halo: '#3a1030', tilt: -7 })}`,
    ),
  ),
};

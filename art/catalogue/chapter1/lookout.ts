/** Episode 4: somebody stands on the television tower, smells a burnt curtain, and has found whom he looks for. */
import { spoken } from '#art/catalogue/bubbles';
import { lightning, sparks, streaks } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { dice, glow } from '#art/kit/light';
import { houses } from '#art/kit/outdoors/houses';
import { driftingCloud, nightSky, rain } from '#art/kit/outdoors/sky';
import { floorsAbove } from '#art/kit/outdoors/street';
import { framed, strip } from '#art/kit/panel';
import { glove, walker } from '#art/kit/people/manInBlack';
import { person } from '#art/kit/people/person';
import { dark } from '#art/kit/people/silhouette';
import { HIGH } from '#art/kit/places/planes';
import { at, dim, flood, stack } from '#art/kit/shapes';
import { steam } from '#art/kit/things/kitchen';
import { grade, regrade } from '#art/kit/tone';
import { type Catalogue, type Drawing, picture } from '#art/picture';

/** The television tower, its lift lights, its round restaurant. Stands on the lower edge. */
const tower = (width: number, height: number): Drawing => {
  const x = width / 2;
  return `<path d="M${x - 5} 0h10v170h-10z" fill="#e8504a"/><path d="M${x - 12} 150h24l8 160h-40z" fill="#7a74b0"/>
    <path d="M${x - 40} 300h80l30 60h-140z" fill="#5a5494"/><ellipse cx="${x}" cy="372" rx="150" ry="36" fill="#3a3472"/><path d="M${x - 150} 372a150 36 0 0 0 300 0v30a150 44 0 0 1 -300 0z" fill="#4a4484"/>${Array.from({ length: 13 }, (_, i) => `<rect x="${x - 132 + i * 21}" y="${386 + Math.sin((i / 12) * Math.PI) * 26}" width="13" height="17" fill="#ffd98a"/>`).join('')}
    <path d="M${x - 90} 440h180l-50 50h-80z" fill="#3a3472"/><path d="M${x - 30} 480h60l44 ${height - 480}h-148z" fill="#544e8c"/><path d="M${x + 4} 480h26l44 ${height - 480}h-52z" fill="#3a3472"/>${Array.from({ length: 12 }, (_, i) => `<rect x="${x - 6}" y="${540 + i * 62}" width="12" height="26" fill="${i % 3 ? '#ffb45a' : '#ff6a5a'}"/>`).join('')}`;
};

const overTown = (width: number, height: number, seed: number): Drawing =>
  `<g transform="translate(0 ${height * 0.3})">${houses(width, height * 0.7, '#3a3a80', '#ffd98a', seed, 0.5)}</g>`;

/** Three storeys over the restaurant, the whole town at his feet, and the storm behind him. */
const onTheRoof = (): Drawing =>
  stack(
    nightSky(700, 820, '#b8708c'),
    at(60, -10, driftingCloud(760, 260, '#6a5a9c', '#3a3478', 9)),
    at(500, 330, glow(0, 0, 360, '#dfe8ff', 0.95)),
    at(590, 70, lightning(520)),
    at(-90, 430, driftingCloud(480, 170, '#8a72b8', '#5a4590', 4)),
    at(380, 480, driftingCloud(480, 150, '#9a7ab4', '#6a4f94', 7)),
    `<g transform="translate(0 560)">${houses(700, 260, '#3d3a84', '#ffd98a', 47, 0.5)}</g>`,
    glow(350, 830, 460, '#ff9a6a', 0.5, 0.5),
    rain(700, 820, 70, 5, 70, 4),
    '<path d="M332 112h14l10 540h-34z" fill="#2a2458"/><path d="M334 112h5l4 540h-12z" fill="#c9586a"/>',
    [210, 330, 450].map(y => `<path d="M318 ${y}h42v9h-42z" fill="#1c1844"/>`).join(''),
    // he stands behind its edge
    at(470, 656, walker({ rim: '#ffe2b0' }), 0.33),
    '<path d="M60 700Q350 560 640 700L700 820H0z" fill="#1c1844"/><path d="M60 700Q350 560 640 700" fill="none" stroke="#ffb45a" stroke-width="9"/>',
    Array.from(
      { length: 9 },
      (_, i) =>
        `<rect x="${112 + i * 54}" y="${722 - Math.sin(((i + 0.8) / 9.6) * Math.PI) * 46}" width="34" height="44" rx="5" fill="#ffcf7a"/>`,
    ).join(''),
  );

/** One window of some ten thousand: the two inside have other worries. */
const theWindow = (): Drawing => {
  const night = grade('night', 'outside');
  const wall = at(590, 900, regrade(floorsAbove(330, 520, '#a88aa8', 11, 0.16), night), 1.9);
  const inside = stack(
    flood(230, 230, '#ffb45a', '#ffe0a0'),
    dark(person('lira', { stance: 'cheering', facing: 'right', at: [70, 330], height: 270 }), '#5a2440'),
    dark(person('varen', { wearing: 'game', stance: 'hip', at: [166, 330], height: 300 }), '#5a2440'),
  );
  return stack(
    nightSky(700, 700, '#6a4a94'),
    `<g transform="translate(0 230)">${houses(700, 470, '#34347a', '#ffd98a', 47, 0.35)}</g>`,
    dim(700, 700, 0.25, '#12143c'),
    wall,
    glow(540, 330, 330, '#ff9a4a', 0.75),
    `<rect x="412" y="196" width="262" height="262" rx="8" fill="#d8c0d0"/><svg x="428" y="212" width="230" height="230" viewBox="0 0 230 230">${inside}</svg>
    <path d="M538 212h10v230h-10z" fill="#d8c0d0"/><path d="M404 456h278v18h-278z" fill="#8a6a94"/>`,
    at(
      618,
      206,
      `<path d="M0 0h62q12 40 2 84l-14 -12l-8 34l-12 -26l-10 20l-8 -30l-16 8q8 -44 4 -78z" fill="#8a2f3c" stroke="#2a1836" stroke-width="6" stroke-linejoin="round"/><path d="M6 72l12 -8l10 28l10 -20l12 26l8 -30l14 10" fill="none" stroke="#ffb04a" stroke-width="6" stroke-linejoin="round"/>`,
    ),
    at(640, 210, steam(70, 240, 0.7)),
    rain(700, 700, 60, 6, 70, 4),
  );
};

/** What the wind brings him: a corner of a curtain that still glows. */
const ashes = (): Drawing => {
  const roll = dice(9);
  const flakes = Array.from({ length: 22 }, (_, i) => {
    const t = i / 22;
    return `<path transform="translate(${(640 - t * 420 + roll() * 90).toFixed(0)} ${(560 - t * 420 + roll() * 110).toFixed(0)}) rotate(${(roll() * 180).toFixed(0)}) scale(${(0.5 + roll()).toFixed(2)})" d="M-9 -5l12 -3l7 8l-8 7l-11 -3z" fill="${i % 3 ? '#2a1836' : '#ff9a4a'}"/>`;
  }).join('');
  return stack(
    nightSky(700, 640, '#a8607c'),
    at(150, 130, glow(0, 0, 300, '#ffb45a', 0.55)),
    `<g transform="translate(0 380)">${houses(700, 260, '#2f2f70', '#ffd98a', 52, 0.35)}</g>`,
    dim(700, 640, 0.2, '#12143c'),
    rain(700, 640, 50, 7, 70, 4),
    flakes,
    at(
      212,
      150,
      '<g transform="scale(1 -1)"><path d="M-90 -150L60 -130L92 -60L70 40L20 10L-10 66L-44 20L-86 44L-74 -40z" fill="#d8524e" stroke="#2a1836" stroke-width="8" stroke-linejoin="round"/><path d="M-52 -136L-40 10M0 -130L6 20M44 -122L46 20" stroke="#a83a40" stroke-width="9"/><path d="M92 -60L70 40L20 10L-10 66L-44 20L-86 44" fill="none" stroke="#1c1018" stroke-width="26" stroke-linejoin="round"/><path d="M88 -56L64 34L20 2L-10 56L-44 12L-80 34" fill="none" stroke="#ff9a3a" stroke-width="8" stroke-linejoin="round"/></g>',
    ),
    glove('pinch', [322, 452], 330, -98, '#ffc890'),
    at(206, 96, sparks(120, '#ffc46a', 9)),
  );
};

/** He does not take the lift. */
const leap = (): Drawing =>
  stack(
    flood(700, 450, '#0c0e30', '#3a2f70'),
    at(580, 130, glow(0, 0, 230, '#dfe8ff', 0.9)),
    rain(700, 450, 40, 8, 50, 3),
    streaks(700, 200, '#ffe2b0', -24, 7),
    at(604, 196, `<g transform="scale(-1 1)">${walker({ rim: '#ffe2b0' })}</g>`, 0.13, -34),
    `<g transform="translate(0 236)">${houses(700, 214, '#23235c', '#ffb45a', 52, 0.22)}</g>`,
    glow(178, 352, 150, '#ff9a4a', 0.9),
    '<rect x="160" y="334" width="38" height="40" fill="#ffe0a0" stroke="#1c1a4a" stroke-width="6"/>',
    at(186, 334, steam(26, 96, 0.6)),
  );

export const lookout: Catalogue = {
  'pack/bg_1_4/mainbg.png': picture(750, HIGH, () =>
    stack(
      nightSky(750, HIGH, '#7a5a9c'),
      at(-60, 60, driftingCloud(860, 420, '#5a4f94', '#2c2a68', 9)),
      `<g transform="translate(0 1040)">${houses(750, 584, '#3f4088', '#ffd98a', 41, 0.4)}</g>`,
    ),
  ),
  'pack/bg_1_4/rain.png': picture(750, HIGH, () => rain(750, HIGH, 170, 6, 80, 4)),
  'pack/bg_1_4/house1.png': picture(750, 1300, () => overTown(750, 1300, 44)),
  'pack/bg_1_4/dianshita.png': picture(750, 1300, () => tower(750, 1300)),
  'pack/bg_1_4/guangyun.png': picture(466, 300, () => glow(233, 150, 233, '#ff8a6a', 0.9, 0.64)),
  'pack/bg_1_4/yun1.png': picture(
    750,
    260,
    () =>
      at(300, 20, driftingCloud(450, 180, '#6a5cac', '#40387c', 6)) +
      at(0, 40, driftingCloud(560, 220, '#8272c2', '#4a4290', 3)),
  ),
  'pack/bg_1_4/yun2.png': picture(
    750,
    505,
    () =>
      at(0, 0, driftingCloud(620, 300, '#8a7cc8', '#4a4290', 4)) +
      at(120, 190, driftingCloud(630, 310, '#7a6cbc', '#4a4290', 8)),
  ),
  'pack/bg_1_4/star.png': picture(180, 180, () => at(90, 90, sparks(88, '#cfe4ff', 9))),
  /** The second mark of the strip: a coat in the wind. */
  'pack/bg_1_4/shua.png': picture(330, 170, () =>
    at(165, 85, soundWord('唰——', 96, { fill: '#cfe0ff', rim: '#1c1a4a' })),
  ),
  'pack/bg_1_4/long1.png': strip(750, 2660, () => [
    framed({ x: 25, width: 700, height: 820, bottom: [0, -60] }, onTheRoof()),
    framed({ x: 25, y: 800, width: 700, height: 700, top: [60, 0] }, theWindow()),
    framed({ x: 25, y: 1530, width: 700, height: 640 }, ashes()),
    framed({ x: 25, y: 2200, width: 700, height: 450 }, leap()),
  ]),
  ...spoken('pack/bg_1_4', {
    // He stands on the tower above, not at the window.
    pop_1: { tail: 'up-right', mood: 'dark' },
    pop_2: { mood: 'dark' },
    pop_3: { tail: 'left', mood: 'dark' },
  }),
};

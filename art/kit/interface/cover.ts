/**
 * The first picture of all: she sits in her window above the night city, and has left a lamp on. The way into the
 * game waits for it, so it has to stay a small file: few edges, and soft ones far away.
 */
import { colours } from '#art/kit/colours';
import { glow } from '#art/kit/light';
import { blurred } from '#art/kit/people/draw/paint';
import type { Light } from '#art/kit/people/light';
import { person } from '#art/kit/people/person';
import { type Drawing, type Picture, picture } from '#art/picture';
import { blend, spark } from './parts';

const { night, plum, violet, lamp, glow: light, amber } = colours;

const WIDTH = 750;
const HEIGHT = 1624;
/** The window sill, on which everything stands. */
const SILL = 1128;

/** Always the same, so that the picture is. */
const dice = (seed: number) => () => {
  seed = (seed * 16807) % 2147483647;
  return seed / 2147483647;
};

const sky = (): Drawing => {
  const roll = dice(7);
  const stars = Array.from({ length: 28 }, () => {
    const size = roll() ** 3 * 3.4 + 0.9;
    return `<circle cx="${Math.round(roll() * WIDTH)}" cy="${Math.round(roll() * 700)}" r="${size.toFixed(1)}" opacity="${(0.35 + roll() * 0.6).toFixed(2)}"/>`;
  });
  return (
    blend(
      ['#120b33', '#241a5c', '#53308a', '#b04f92', '#f08a7c', '#ffc08a'],
      paint => `<rect width="${WIDTH}" height="${SILL}" fill="${paint}"/>`,
    ) +
    `<g fill="#fff">${stars.join('')}</g>` +
    spark(190, 216, 13, '#fff') +
    spark(668, 180, 11, '#fff')
  );
};

const moon = (): Drawing =>
  glow(490, 590, 480, '#ffd9b0', 0.6) +
  blend(['#fff8e4', '#ffe0a8', '#ffb78a'], paint => `<circle cx="490" cy="600" r="232" fill="${paint}"/>`) +
  '<g fill="#f3b98c" opacity=".35"><circle cx="338" cy="560" r="38"/><circle cx="618" cy="450" r="24"/></g>';

const cloud = (x: number, y: number, size: number, colour: string, opacity: number): Drawing =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="${colour}" opacity="${opacity}" ` +
  'd="M-200 26C-204 2 -166 -10 -140 0C-134 -34 -84 -42 -62 -18C-44 -62 34 -62 52 -18C78 -40 128 -28 130 2C164 -8 204 6 200 26Z"/>';

/** One row of towers; few windows are lit, and the nearer the row, the larger they are. */
const towers = (
  seed: number,
  base: number,
  high: number,
  wide: number,
  tones: [string, string],
  lit: string,
) => {
  const roll = dice(seed);
  const houses: Drawing[] = [];
  const windows: Drawing[] = [];
  for (let x = -30; x < WIDTH; ) {
    const width = wide * (0.7 + roll() * 0.7);
    const top = base - high * (0.45 + roll() * 0.55);
    const roof = roll();
    houses.push(
      roof < 0.3
        ? `M${x} ${SILL}V${top}L${x + width / 2} ${top - width * 0.4}L${x + width} ${top}V${SILL}Z`
        : `M${x} ${SILL}V${top}H${x + width}V${SILL}Z`,
    );
    if (roof > 0.75) houses.push(`M${x + width / 2 - 2} ${top}V${top - 46}H${x + width / 2 + 2}V${top}Z`);
    const step = wide * 0.19;
    for (let left = x + step * 0.7; left < x + width - step; left += step)
      for (let y = top + step; y < SILL - 20; y += step * 1.5)
        if (roll() < 0.14)
          windows.push(
            `M${left.toFixed(0)} ${y.toFixed(0)}h${(step * 0.5).toFixed(1)}v${(step * 0.75).toFixed(1)}h${(-step * 0.5).toFixed(1)}z`,
          );
    x += width + wide * 0.06;
  }
  return (
    blend(tones, paint => `<path d="${houses.join('')}" fill="${paint}"/>`) +
    `<path d="${windows.join('')}" fill="${lit}"/>`
  );
};

/** Before so bright a moon their colours are deep, and no rim of light would show. */
const MOONLIGHT: Light = { rim: '#000000', air: '#4a2a78', strength: 0.62 };

/** Who looks for a light in the city: three men on a roof before the moon, soft with distance. */
const strangers = (): Drawing =>
  blurred(
    person('halden', { at: [374, 1002], height: 486, stance: 'hip', facing: 'right', light: MOONLIGHT }) +
      person('teoric', { at: [602, 1002], height: 476, stance: 'pocket', light: MOONLIGHT }) +
      person('varen', { at: [488, 1002], height: 524, stance: 'crossed', light: MOONLIGHT }),
    0.6,
  ) +
  blend(['#7a4488', '#4a2b78'], paint => `<path d="M306 ${SILL}V790H700V${SILL}Z" fill="${paint}"/>`) +
  '<path d="M298 790H700" stroke="#e8a0a0" stroke-width="9" stroke-linecap="round"/>';

const curtain = (side: 1 | -1): Drawing => {
  const cloth = blend(
    ['#5c2f6b', '#42245c', '#2c1a48'],
    paint => `<path d="M0 0H112C122 300 100 560 76 760C58 930 74 1060 58 1190H0Z" fill="${paint}"/>`,
  );
  const fold = `<path d="M50 0C62 420 30 800 28 1180" fill="none" stroke="${night}" stroke-width="40" opacity=".2"/>`;
  const rim = `<path d="M112 0C122 300 100 560 76 760C58 930 74 1060 58 1190" fill="none" stroke="#e8848c" stroke-width="5" opacity=".75"/>`;
  return `<g transform="${side === 1 ? '' : `translate(${WIDTH} 0) scale(-1 1)`}">${cloth}${fold}${rim}</g>`;
};

/** On the sill, knees drawn up: the night behind her, the lamp before her. */
const heroine = (): Drawing =>
  blend(
    ['#b8506c', '#6a2a54'],
    paint => `<rect x="92" y="${SILL - 40}" width="224" height="44" rx="20" fill="${paint}"/>`,
  ) +
  person('lira', {
    stance: 'knees',
    furniture: false,
    facing: 'right',
    from: 84,
    at: [214, SILL + 2],
    height: 816,
    look: { yaw: 36 },
    mood: { open: 0.9, smile: 0.7, blush: 0.5 },
    light: { rim: '#ffd28a', air: '#6a3a9a', strength: 0.42 },
  });

/** The lamp that is left on. */
const tableLamp = (): Drawing => `
  ${glow(588, SILL - 150, 330, '#ffb45a', 0.75)}
  <ellipse cx="588" cy="${SILL + 2}" rx="150" ry="16" fill="${lamp}" opacity=".55"/>
  <g transform="translate(588 ${SILL})">
    <path d="M-42 0C-42 -16 -20 -20 0 -20C20 -20 42 -16 42 0Z" fill="#5b3048"/>
    <path d="M-5 -18H5V-110H-5Z" fill="#7a4452"/>
    ${glow(0, -120, 120, '#fff2c8', 0.9)}
    ${blend(['#ffb14e', '#ffe08e', '#fff6d8'], paint => `<path d="M-34 -206H34L74 -104Q0 -88 -74 -104Z" fill="${paint}"/>`)}
    <path d="M-34 -206H34" stroke="#c96a34" stroke-width="7" stroke-linecap="round"/>
    <path d="M-74 -104Q0 -88 74 -104" fill="none" stroke="#e88a3c" stroke-width="6" stroke-linecap="round"/>
    <path d="M44 -98V-62" stroke="${amber}" stroke-width="4"/><circle cx="44" cy="-56" r="7" fill="${amber}"/>
  </g>`;

/** The wall under the window: quiet, for the buttons. */
const wall = (): Drawing =>
  blend(
    ['#45265a', '#2b1942', '#180e2a'],
    paint => `<rect y="${SILL}" width="${WIDTH}" height="${HEIGHT - SILL}" fill="${paint}"/>`,
  ) +
  glow(588, SILL + 10, 280, '#ff9a4a', 0.42) +
  blend(
    ['#ffcf8a', '#c97848'],
    paint => `<rect y="${SILL - 4}" width="${WIDTH}" height="24" fill="${paint}"/>`,
  ) +
  `<rect y="${SILL + 20}" width="${WIDTH}" height="16" fill="${night}" opacity=".55"/>`;

export const cover = (): Picture =>
  picture(WIDTH, HEIGHT, () =>
    [
      sky(),
      moon(),
      cloud(150, 470, 1.1, '#8a5ab0', 0.55),
      cloud(250, 720, 0.9, '#ffc8a8', 0.4),
      towers(11, 900, 210, 74, ['#8a4f9c', '#c8708c'], '#ffd9a0'),
      strangers(),
      towers(23, 1010, 230, 96, ['#4a2b78', '#6b3a80'], '#ffd083'),
      towers(5, 1100, 200, 132, ['#2a1a52', '#3c2260'], '#ffc869'),
      wall(),
      curtain(1),
      curtain(-1),
      tableLamp(),
      heroine(),
      blend(
        [
          [night, 0.75],
          [night, 0],
        ],
        paint => `<rect width="${WIDTH}" height="340" fill="${paint}"/>`,
      ),
    ].join(''),
  );

/** The name of the game; the o is a lamp, and somebody is at home. */
export const logo = (width = 560): Picture => {
  const height = width * 0.42;
  return picture(width, height, () => {
    const scale = width / 560;
    const letters = (paint: string) =>
      `<text x="280" y="132" font-size="124" text-anchor="middle" letter-spacing="1" ${paint}>Velmora</text>`;
    return `<g transform="scale(${scale})">
      ${letters(`transform="translate(0 8)" fill="#7a2c4e" stroke="#7a2c4e" stroke-width="20" stroke-linejoin="round"`)}
      ${letters(`fill="${plum}" stroke="${plum}" stroke-width="18" stroke-linejoin="round"`)}
      ${blend(['#fffdf2', '#ffe3a0', '#ffb052'], paint => letters(`fill="${paint}"`), 'gradientUnits="userSpaceOnUse" x2="0" y1="24" y2="156"')}
      ${blend([[lamp, 0], lamp, [lamp, 0]], paint => `<path d="M60 186H500" stroke="${paint}" stroke-width="3"/>`, 'gradientUnits="userSpaceOnUse" x1="60" x2="500"')}
      <rect x="176" y="166" width="208" height="42" rx="21" fill="${violet}" stroke="${lamp}" stroke-width="3"/>
      <text x="280" y="197" font-size="28" letter-spacing="6" text-anchor="middle" fill="${light}">为你留灯</text>
    </g>`;
  });
};

/** The first picture of all: she sits in her window above the night city, and has left a lamp on. */
import { colours } from '#art/kit/colours';
import { glow } from '#art/kit/light';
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

const fold = (d: string, colour = '#7a3f3e', width = 5, opacity = 0.5): Drawing =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" opacity="${opacity}"/>`;

const sky = (): Drawing => {
  const roll = dice(7);
  const stars = Array.from({ length: 70 }, () => {
    const size = roll() ** 3 * 3.4 + 0.9;
    return `<circle cx="${Math.round(roll() * WIDTH)}" cy="${Math.round(roll() * 700)}" r="${size.toFixed(1)}" opacity="${(0.35 + roll() * 0.6).toFixed(2)}"/>`;
  });
  return (
    blend(
      ['#120b33', '#241a5c', '#53308a', '#b04f92', '#f08a7c', '#ffc08a'],
      paint => `<rect width="${WIDTH}" height="${SILL}" fill="${paint}"/>`,
    ) +
    `<g fill="#fff">${stars.join('')}</g>` +
    spark(120, 250, 15, '#fff') +
    spark(668, 180, 11, '#fff') +
    spark(604, 470, 8, '#fff')
  );
};

const moon = (): Drawing =>
  glow(440, 560, 430, '#ffd9b0', 0.6) +
  blend(['#fff8e4', '#ffe0a8', '#ffb78a'], paint => `<circle cx="440" cy="560" r="186" fill="${paint}"/>`) +
  '<g fill="#f3b98c" opacity=".35"><circle cx="380" cy="500" r="34"/><circle cx="500" cy="620" r="46"/><circle cx="352" cy="630" r="20"/><circle cx="520" cy="480" r="18"/></g>';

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
        if (roll() < 0.2)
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

/** Somebody in a cloak, on a roof before the moon: he looks for a light. */
const stranger = (): Drawing => {
  const body =
    'M-9 -92H9C20 -88 23 -78 23 -66L17 -30L15 0H4L1 -28L-3 0H-14L-17 -32L-23 -66C-23 -78 -20 -88 -9 -92Z';
  const cloak =
    'M-18 -88C0 -80 14 -82 22 -86C38 -72 50 -58 84 -62C110 -66 128 -82 152 -78C132 -62 136 -44 116 -30C100 -20 92 -30 72 -14C58 -4 40 -8 24 -2C4 4 -24 6 -34 2C-30 -30 -32 -68 -18 -88Z';
  const head =
    'M0 -124C11 -124 15 -114 13 -104C12 -96 6 -90 0 -90C-7 -90 -12 -96 -13 -104C-15 -114 -11 -124 0 -124Z';
  const hair =
    'M-15 -98C-26 -108 -18 -112 -22 -122C-14 -120 -14 -130 -8 -138C-4 -130 2 -132 10 -142C10 -132 18 -130 28 -134C22 -124 26 -118 34 -114C24 -112 22 -104 14 -100C14 -110 8 -116 0 -116C-8 -116 -12 -110 -15 -98Z';
  const dark = '#2b1131';
  const embers = [
    [110, -104, 4],
    [150, -98, 3],
    [72, -122, 3],
    [128, -136, 2.5],
    [60, -160, 2.5],
    [168, -128, 2],
  ].map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#ff7b3a"/>`);
  return `<g transform="translate(474 712)">
    ${glow(10, -70, 150, '#ff7a3a', 0.5)}
    <path d="${cloak}" fill="#5c1734"/><path d="${body}${head}" fill="${dark}"/><path d="${hair}" fill="#4a1430"/>
    ${fold('M22 -86C38 -72 50 -58 84 -62C110 -66 128 -82 152 -78', '#ff8248', 4, 1)}
    ${fold('M-8 -138C-4 -130 2 -132 10 -142C10 -132 18 -130 28 -134C22 -124 26 -118 34 -114', '#ff8248', 3.5, 1)}
    ${embers.join('')}</g>
    <path d="M426 1128V724L474 706L522 724V1128Z" fill="#35205c"/><path d="M420 726L474 704L528 726" fill="none" stroke="#8a4a90" stroke-width="6" stroke-linecap="round"/>`;
};

const curtain = (side: 1 | -1): Drawing => {
  const folds = [34, 70, 108].map(
    x =>
      `<path d="M${x} 0C${x + 16} 420 ${x - 22} 800 ${x * 0.7} 1180" fill="none" stroke="${night}" stroke-width="9" opacity=".32"/>`,
  );
  const cloth = blend(
    ['#5c2f6b', '#42245c', '#2c1a48'],
    paint => `<path d="M0 0H150C164 300 142 560 118 760C98 930 120 1060 96 1190H0Z" fill="${paint}"/>`,
  );
  const rim = `<path d="M150 0C164 300 142 560 118 760C98 930 120 1060 96 1190" fill="none" stroke="#e8848c" stroke-width="5" opacity=".75"/>`;
  return side === 1
    ? `<g>${cloth}${folds.join('')}${rim}</g>`
    : `<g transform="translate(${WIDTH} 0) scale(-1 1)">${cloth}${folds.join('')}${rim}</g>`;
};

/** From behind, her head half turned to the light; the wind has her hair. */
const heroine = (): Drawing => {
  const across = 'x2="1" y2="0"';
  const body =
    'M-22 108C-62 112 -88 124 -96 156C-104 220 -84 280 -84 322C-92 352 -108 380 -106 412H108C112 380 96 350 88 322C90 280 108 220 98 156C90 124 60 112 24 108Z';
  const leftArm =
    'M-84 132C-112 160 -130 236 -146 306C-156 344 -164 380 -160 412H-122C-112 360 -96 300 -82 236Z';
  const rightArm =
    'M84 132C116 156 132 230 152 300C164 340 184 372 202 398L174 414C144 394 120 350 108 312C96 280 84 250 80 220Z';
  const hood = 'M-74 122C-72 176 -34 206 2 206C40 206 74 176 76 122C56 96 -54 96 -74 122Z';
  const skin =
    'M30 -20C64 -24 85 -10 88 12C88 22 94 30 98 38C100 43 94 45 90 47C91 52 91 55 88 58C90 62 88 66 85 69C86 78 78 88 66 95C56 101 48 102 42 102L58 146H-20L-10 60Z';
  const hair =
    'M84 -14C80 -62 40 -94 -10 -92C-66 -90 -98 -48 -96 2C-95 46 -98 84 -118 120C-142 160 -184 176 -232 168C-206 192 -172 200 -142 194C-160 222 -192 240 -226 242C-190 264 -140 262 -104 238C-106 268 -124 296 -146 312C-96 312 -54 280 -38 240C-32 270 -36 298 -48 320C-4 296 22 244 22 188C22 150 30 120 26 92C22 74 26 58 34 44C46 34 50 16 46 2C60 2 74 -4 84 -14Z';
  const lock = 'M50 -10C60 16 54 54 58 84C60 104 68 118 78 128C58 124 44 104 42 78C40 50 46 20 38 -6Z';
  return `<g transform="translate(268 ${SILL - 410})">
    <ellipse cx="14" cy="414" rx="200" ry="14" fill="${night}" opacity=".45"/>
    <path d="${leftArm}" fill="#844a48"/>
    ${fold('M-84 132C-112 160 -130 236 -146 306C-156 344 -164 380 -160 410', '#c98ac8', 5, 0.8)}
    ${blend(['#8d4c42', '#c87438', '#f7ac4c'], paint => `<path d="${body}" fill="${paint}"/>`, across)}
    ${fold('M-78 326C-40 344 40 344 84 324')}
    ${fold('M-64 300C-50 316 -34 322 -14 324')}${fold('M30 320C52 316 66 306 76 292')}${fold('M62 232C50 260 44 280 46 300', '#8a4a3c', 4, 0.45)}
    <path d="M-102 386C-40 402 50 402 110 386L109 412H-106Z" fill="#6b3844" opacity=".55"/>
    ${blend(['#c06a3a', '#ffbf5c'], paint => `<path d="${rightArm}" fill="${paint}"/>`, across)}
    ${fold('M112 250C122 262 132 264 140 262')}${fold('M126 314C138 322 150 322 160 318')}
    ${fold('M84 132C116 156 132 230 152 300C164 340 184 372 202 398', light, 6, 1)}
    <path d="M184 396C200 388 226 396 234 406C236 414 214 418 178 416Z" fill="#ffd9bc"/>
    ${blend(['#f6b393', '#ffdfc4'], paint => `<path d="${skin}" fill="${paint}"/>`, across)}
    <path d="M24 96C40 104 56 102 68 96L50 112L54 134L26 120Z" fill="#d9836e" opacity=".75"/>
    ${fold('M90 57Q84 59 79 57', '#c9605e', 3.5, 0.9)}
    ${fold('M68 17C74 22 82 22 88 18L96 20', '#4a2030', 4.5, 1)}${fold('M76 -6C82 -9 87 -8 90 -5', '#6b3038', 4, 0.9)}
    <ellipse cx="74" cy="44" rx="13" ry="8" fill="#f07a72" opacity=".4"/>
    ${blend(['#a85a3c', '#e8953f'], paint => `<path d="${hood}" fill="${paint}"/>`, across)}
    ${fold('M-62 140C-50 176 -20 190 4 190C34 190 56 174 66 144')}
    ${blend(['#4c2138', '#6f3540', '#a85c42'], paint => `<path d="${hair}" fill="${paint}"/>`, across)}
    <path d="${lock}" fill="#a55a42"/>
    ${fold('M-6 -88C-58 -64 -72 0 -76 70C-82 130 -120 180 -190 196', '#381628', 5, 0.6)}
    ${fold('M10 -90C-30 -50 -44 20 -46 100C-48 170 -70 220 -110 268', '#381628', 5, 0.6)}
    ${fold('M26 -86C0 -40 -14 30 -12 110C-10 180 -16 240 -34 290', '#381628', 5, 0.6)}
    ${fold('M38 -80C24 -40 10 0 10 60', '#381628', 4, 0.5)}
    ${fold('M-72 -30C-44 -12 0 -16 40 -40', '#f3a87c', 13, 0.55)}${fold('M-46 -22C-20 -14 4 -18 24 -28', '#ffe0b4', 5, 0.75)}
    ${fold('M84 -14C80 -62 40 -94 -10 -92', lamp, 6, 1)}${fold('M-30 -90C-74 -80 -98 -42 -96 2C-95 46 -98 84 -118 120C-142 160 -184 176 -230 169', '#c39ae0', 5, 0.75)}
    <g transform="translate(56 -34) rotate(24)"><rect x="-12" y="-12" width="25" height="25" rx="6" fill="#fff6e4" stroke="#a8566a" stroke-width="3"/><text x="0.500" y="6" font-size="16" text-anchor="middle" fill="#a8566a">R</text></g>
  </g>`;
};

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
  glow(588, SILL + 10, 380, '#ff9a4a', 0.42) +
  blend(
    ['#ffcf8a', '#c97848'],
    paint => `<rect y="${SILL - 4}" width="${WIDTH}" height="24" fill="${paint}"/>`,
  ) +
  `<rect y="${SILL + 20}" width="${WIDTH}" height="16" fill="${night}" opacity=".55"/>` +
  [110, 375, 640]
    .map(
      x =>
        `<rect x="${x - 104}" y="${SILL + 84}" width="208" height="600" rx="10" fill="none" stroke="#6b4080" stroke-width="4" opacity=".35"/>`,
    )
    .join('');

export const cover = (): Picture =>
  picture(WIDTH, HEIGHT, () =>
    [
      sky(),
      moon(),
      cloud(150, 470, 1.1, '#8a5ab0', 0.55),
      cloud(640, 690, 1.2, '#ffb89a', 0.5),
      cloud(250, 720, 0.9, '#ffc8a8', 0.4),
      towers(11, 900, 210, 74, ['#8a4f9c', '#c8708c'], '#ffd9a0'),
      stranger(),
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
      ${blend(['#fffdf2', '#ffe3a0', '#ffb052'], paint => letters(`fill="${paint}"`))}
      ${blend([[lamp, 0], lamp, [lamp, 0]], paint => `<path d="M60 186H500" stroke="${paint}" stroke-width="3"/>`, 'gradientUnits="userSpaceOnUse" x1="60" x2="500"')}
      <rect x="176" y="166" width="208" height="42" rx="21" fill="${violet}" stroke="${lamp}" stroke-width="3"/>
      <text x="280" y="197" font-size="28" letter-spacing="6" text-anchor="middle" fill="${light}">为你留灯</text>
    </g>`;
  });
};

/** The hot-pot game: three soups, one stove, six dishes, two verdicts. */
import { focusLines, heart } from '#art/kit/effects/lines';
import { soundWord } from '#art/kit/effects/sound';
import { plate } from '#art/kit/interface/buttons';
import { dice, glow, lamplight, ramp } from '#art/kit/light';
import { medallion } from '#art/kit/panel';
import { inside } from '#art/kit/people/draw/paint';
import { closeUp } from '#art/kit/people/person';
import { at, flood, pen, stack, words } from '#art/kit/shapes';
import { darker, lighter } from '#art/kit/tone';
import { type Catalogue, type Drawing, type Picture, picture } from '#art/picture';

const ink = pen();

interface Soup {
  broth: string;
  bits: readonly string[];
  name: string;
}
const tomato: Soup = { broth: '#ef6a3c', bits: ['#e0342c', '#ff9a5a', '#7fc46a', '#e0342c'], name: '番茄' };
const coconut: Soup = { broth: '#f8eedc', bits: ['#ffffff', '#e8d8b0', '#e8504a', '#ffffff'], name: '椰子' };
export const spicy: Soup = {
  broth: '#c4281f',
  bits: ['#ff6a2c', '#7a1418', '#ffb04a', '#e8382c'],
  name: '麻辣',
};

export const mild: Soup = {
  broth: '#efe0ba',
  bits: ['#fffaf0', '#8fc06a', '#d8503c', '#fff0c8'],
  name: '清汤',
};

/** What floats in a soup, within an ellipse. */
const floating = (soup: Soup, rx: number, ry: number, count: number, seed: number): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const a = roll() * 6.283;
    const r = Math.sqrt(roll()) * 0.86;
    const size = rx * (0.07 + roll() * 0.05);
    return `<ellipse cx="${(Math.cos(a) * r * rx).toFixed(0)}" cy="${(Math.sin(a) * r * ry).toFixed(0)}" rx="${size.toFixed(0)}" ry="${(size * 0.6).toFixed(0)}" fill="${soup.bits[i % 4]}" transform="rotate(${(roll() * 40 - 20).toFixed(0)})"/><ellipse cx="${(Math.cos(a) * r * rx - size * 0.2).toFixed(0)}" cy="${(Math.sin(a) * r * ry - size * 0.2).toFixed(0)}" rx="${(size * 0.35).toFixed(0)}" ry="${(size * 0.16).toFixed(0)}" fill="#ffffff" fill-opacity=".6"/>`;
  }).join('');
};

const soupIn = (soup: Soup): Drawing =>
  `<ellipse cx="280" cy="170" rx="212" ry="104" fill="${soup.broth}"/><ellipse cx="280" cy="164" rx="196" ry="90" fill="${lighter(soup.broth, 0.14)}"/>${at(280, 168, floating(soup, 196, 88, 34, 7))}`;

/** On the right of a wall that winds like an S. */
const beside = (soup: Drawing): Drawing => {
  const wall = 'M280 64C380 96 360 150 280 170C200 190 180 244 280 276';
  return stack(
    inside(`${wall}H500V64z`, soup),
    `<path d="${wall}" fill="none" stroke="#3a2340" stroke-width="20"/><path d="${wall}" fill="none" stroke="#ecebf8" stroke-width="11"/>`,
  );
};

/** The big pot, seen from above its rim; empty without soup. A wall parts two soups. */
export const pot = (soup?: Soup, other?: Soup): Picture =>
  picture(560, 460, () => {
    const [metal, metalFill] = ramp(
      [
        [0, '#d8d6ea'],
        [0.5, '#9a96ba'],
        [1, '#5f5b84'],
      ],
      90,
    );
    const filling = soup
      ? stack(soupIn(soup), other ? beside(soupIn(other)) : '')
      : `<ellipse cx="280" cy="170" rx="212" ry="104" fill="#6f6a94"/><ellipse cx="280" cy="196" rx="180" ry="74" fill="#8a86ac"/>`;
    return `${metal}<ellipse cx="280" cy="424" rx="236" ry="32" fill="#1a1030" fill-opacity=".4"/><path d="M120 380h320l26 44q-186 30 -372 0z" fill="#2f2a48" ${ink}/><path d="M150 404q24 -22 44 0q22 -24 44 0q22 -24 44 0q22 -24 44 0q22 -24 44 0" fill="none" stroke="#6fc8ff" stroke-width="9"/>
      <path d="M4 150q-2 -34 44 -30v50q-40 6 -44 -20z M556 150q2 -34 -44 -30v50q40 6 44 -20z" fill="#5a3a4a" ${ink}/><path d="M40 168q-4 200 130 216h220q134 -16 130 -216z" fill="${metalFill}" ${ink}/><ellipse cx="280" cy="166" rx="242" ry="128" fill="#ecebf8" ${ink}/>${filling}`;
  });

/** A bowl of soup base with its name. */
const base = (soup: Soup): Picture =>
  picture(210, 190, () =>
    stack(
      `<ellipse cx="105" cy="140" rx="88" ry="14" fill="#1a1030" fill-opacity=".35"/><path d="M14 56q4 84 62 88h58q58 -4 62 -88z" fill="#f6f0ff" ${ink}/><path d="M130 140q60 -10 64 -84h-30q0 60 -34 84z" fill="#c9c0e0"/><ellipse cx="105" cy="56" rx="91" ry="32" fill="#ffffff" ${ink}/><ellipse cx="105" cy="58" rx="76" ry="23" fill="${soup.broth}"/>`,
      at(105, 58, floating(soup, 70, 20, 12, 5)),
      '<rect x="50" y="136" width="110" height="48" rx="24" fill="#3a2340"/>',
      words(soup.name, 105, 172, 34, '#ffe9b8'),
    ),
  );

const served = (soup: Soup): Picture =>
  picture(
    230,
    170,
    () =>
      `<ellipse cx="115" cy="150" rx="92" ry="14" fill="#1a1030" fill-opacity=".35"/><path d="M18 52q6 92 66 98h62q60 -6 66 -98z" fill="#fff6e8" ${ink}/><path d="M40 84q70 30 150 0" fill="none" stroke="#e8504a" stroke-width="9"/><ellipse cx="115" cy="52" rx="97" ry="34" fill="#ffffff" ${ink}/><ellipse cx="115" cy="54" rx="80" ry="24" fill="${soup.broth}"/>${at(115, 54, floating(soup, 74, 20, 12, 9))}<path d="M150 44L222 4" stroke="#d8d4ec" stroke-width="15" stroke-linecap="round"/>`,
  );

const dish = (draw: () => Drawing): Picture => picture(250, 190, draw);
const leafy = (leaf: string, stem: string): Drawing =>
  [-44, -16, 14, 44]
    .map(
      (turn, i) =>
        `<g transform="translate(125 170) rotate(${turn})"><path d="M-13 0Q-20 -60 -6 -92H6Q20 -60 13 0z" fill="${stem}" ${ink}/><path d="M0 -70Q-52 -74 -44 -120Q-34 -160 0 -158Q34 -160 44 -120Q52 -74 0 -70z" fill="${i % 2 ? leaf : darker(leaf, 0.12)}" ${ink}/><path d="M0 -76v-64M0 -100l-20 -18M0 -108l20 -18" fill="none" stroke="${lighter(leaf, 0.5)}" stroke-width="5"/></g>`,
    )
    .join('');

const dishes: Record<string, Picture> = {
  feiniu: dish(() =>
    [0, 1, 2, 3, 4]
      .map(
        i =>
          `<g transform="translate(${54 + (i % 3) * 70 + (i > 2 ? 34 : 0)} ${i > 2 ? 66 : 122})"><path d="M-42 20q-6 -52 20 -58q44 -8 58 18q14 34 -10 46q-40 12 -68 -6z" fill="#e0504a" ${ink}/><path d="M-26 8q8 -30 30 -30q24 2 22 20q-8 16 -26 12q-10 -6 0 -14" fill="none" stroke="#ffe0d8" stroke-width="11" stroke-linecap="round"/></g>`,
      )
      .join(''),
  ),
  qingcai: dish(() => leafy('#4fa85a', '#d8f0b0')),
  baicai: dish(() => leafy('#b8dc7a', '#fffbe8')),
  maodu: dish(() =>
    [0, 1, 2, 3]
      .map(
        i =>
          `<g transform="translate(${62 + i * 42} ${64 + (i % 2) * 34}) rotate(${i * 9 - 14})"><path d="M-32 -48q32 -18 64 0l6 96q-12 14 -20 0q-10 14 -20 0q-10 14 -18 0q-10 12 -18 -2z" fill="#5a5264" ${ink}/>${Array.from({ length: 12 }, (_, k) => `<circle cx="${-18 + (k % 4) * 12}" cy="${-30 + Math.floor(k / 4) * 24}" r="4" fill="#a098b0"/>`).join('')}</g>`,
      )
      .join(''),
  ),
  surou: dish(() =>
    [0, 1, 2, 3, 4, 5]
      .map(
        i =>
          `<g transform="translate(${52 + (i % 3) * 72 + (i > 2 ? 10 : 0)} ${i > 2 ? 66 : 124}) rotate(${((i * 37) % 50) - 25})"><path d="M-40 -6q0 -26 26 -24q16 -12 34 0q24 2 20 26q-2 24 -28 20q-18 10 -32 0q-22 0 -20 -22z" fill="#e8a048" ${ink}/><path d="M-22 -14q10 -8 20 -2M4 4q12 -4 20 2" stroke="#ffe0a0" stroke-width="7" fill="none" stroke-linecap="round"/></g>`,
      )
      .join(''),
  ),
  yaChang: dish(() =>
    [0, 1, 2]
      .map(
        i =>
          `<path transform="translate(0 ${i * 34})" d="M30 70q24 -40 52 -14t50 6t46 -6t42 8" fill="none" stroke="#3a2340" stroke-width="34" stroke-linecap="round"/><path transform="translate(0 ${i * 34})" d="M30 70q24 -40 52 -14t50 6t46 -6t42 8" fill="none" stroke="${['#f0b8b0', '#e8a49c', '#f4c8bc'][i]}" stroke-width="22" stroke-linecap="round"/>`,
      )
      .join(''),
  ),
};

const names = (first: string, second: string): Picture =>
  picture(410, 46, () =>
    stack(
      '<rect x="0" y="2" width="72" height="42" rx="12" fill="#3a2340"/><rect x="338" y="2" width="72" height="42" rx="12" fill="#3a2340"/>',
      words(first, 36, 33, 30, '#ffe9b8'),
      words(second, 374, 33, 30, '#ffe9b8'),
    ),
  );

/** Lamps of the heat column: green at the bottom, red at the top; lamp 11 does not exist. */
const lamps: Catalogue = Object.fromEntries(
  Array.from({ length: 22 }, (_, i) => i + 1)
    .filter(i => i !== 11)
    .map(i => {
      const colour = i < 8 ? '#ff5a4a' : i < 15 ? '#ffb84a' : '#6fe0a0';
      return [
        `light${i}`,
        picture(
          46,
          18,
          () =>
            `<path d="M8 3h34l-4 12H4z" fill="${colour}" stroke="#ffffff" stroke-opacity=".7" stroke-width="3" stroke-linejoin="round"/>`,
        ),
      ];
    }),
);

const tip = (text: string): Picture =>
  picture(
    292,
    80,
    () =>
      `<rect x="4" y="6" width="284" height="68" rx="34" fill="#fffaf0" stroke="#ec6d80" stroke-width="6"/>${words(text, 146, 52, 34, '#3a2340')}`,
  );

const cloudlet = (seed: number): Drawing => {
  const roll = dice(seed);
  return Array.from({ length: 6 }, (_, i) => {
    const x = 90 + i * 74 + roll() * 30;
    const y = 250 - roll() * 60;
    const s = roll() > 0.5 ? 1 : -1;
    return `<path d="M${x.toFixed(0)} ${y.toFixed(0)}q${s * 34} -50 0 -96t${s * 10} -86" fill="none" stroke="#ffffff" stroke-width="${(14 + roll() * 16).toFixed(0)}" stroke-linecap="round" stroke-opacity="${(0.22 + roll() * 0.3).toFixed(2)}"/>`;
  }).join('');
};

const pictures: Catalogue = {
  mainbg: picture(750, 1624, () => {
    const planks = Array.from(
      { length: 9 },
      (_, i) =>
        `<path d="M0 ${i * 190}h750v6H0z" fill="#8a4f38" fill-opacity=".6"/><path d="M${(i * 271) % 700} ${i * 190}v190" stroke="#8a4f38" stroke-width="6" stroke-opacity=".5"/>`,
    ).join('');
    return stack(
      flood(750, 1624, '#c47a4c', '#9a5638'),
      planks,
      '<path d="M0 1096h750v528H0z" fill="#5f3344"/><path d="M0 1090h750v14H0z" fill="#ffcf8a"/>',
      Array.from(
        { length: 90 },
        (_, i) =>
          `<path d="M${(i % 10) * 80 + (Math.floor(i / 10) % 2) * 40} ${1130 + Math.floor(i / 10) * 58}l20 20l-20 20l-20 -20z" fill="#7a4456" fill-opacity=".6"/>`,
      ).join(''),
      '<ellipse cx="441" cy="600" rx="330" ry="250" fill="#7a3f30" fill-opacity=".4"/><ellipse cx="441" cy="590" rx="300" ry="226" fill="#e8c08a"/><ellipse cx="441" cy="590" rx="274" ry="204" fill="#f4d8a8"/>',
      lamplight(441, 480, 620, 0.6),
    );
  }),
  guozi: pot(),
  fanQie1: pot(tomato),
  yeziguo: pot(coconut),
  mala1: pot(spicy),
  fanQie2: base(tomato),
  yeziguo1: base(coconut),
  mala2: base(spicy),
  fanQIeWan: served(tomato),
  yeziwan: served(coconut),
  malaWan: served(spicy),
  ...dishes,
  caiText1: names('肥牛', '青菜'),
  caiText2: names('白菜', '毛肚'),
  caiText3: names('酥肉', '鸭肠'),
  panzi: picture(670, 225, () =>
    [162, 509]
      .map(
        x =>
          `<ellipse cx="${x}" cy="128" rx="152" ry="84" fill="#1a1030" fill-opacity=".35"/><ellipse cx="${x}" cy="112" rx="150" ry="84" fill="#ffffff" ${ink}/><ellipse cx="${x}" cy="108" rx="116" ry="60" fill="#e6f0f4"/>`,
      )
      .join(''),
  ),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map(i => [`wu${i}`, picture(560, 300, () => cloudlet(i * 5))])),
  ...lamps,
  zhishideng: picture(
    160,
    320,
    () =>
      `<path d="M84 4h62q14 0 11 14L98 306q-3 12 -16 12H26q-14 0 -10 -14L72 16q3 -12 12 -12z" fill="#2a2040" stroke="#ffcf8a" stroke-width="5"/>`,
  ),
  close: picture(
    112,
    112,
    () =>
      `<circle cx="56" cy="56" r="50" fill="#4a4468" ${ink}/><circle cx="56" cy="56" r="34" fill="#6f6a94"/><path d="M56 26v28" stroke="#fffaf0" stroke-width="10" stroke-linecap="round"/>`,
  ),
  open: picture(
    114,
    114,
    () =>
      `${glow(57, 57, 57, '#ff8a3a', 0.9)}<circle cx="57" cy="57" r="50" fill="#e8503a" ${ink}/><circle cx="57" cy="57" r="34" fill="#ffb04a"/><path d="M28 57h28" stroke="#fffaf0" stroke-width="10" stroke-linecap="round"/>`,
  ),
  luTip: picture(
    230,
    90,
    () =>
      `<path d="M40 8h172q14 0 14 14v42q0 14 -14 14H40L6 43z" fill="#fffaf0" stroke="#ec6d80" stroke-width="6" stroke-linejoin="round"/>${words('先开火', 130, 57, 38, '#3a2340')}`,
  ),
  caipinTip: tip('把菜拖进锅里'),
  likeTIp: tip('把菜拖进锅里'),
  tangdiTip: tip('选一个锅底'),
  sure: plate({ width: 288, height: 86, word: '就它了', size: 42 }),
  pingchang: plate({ width: 288, height: 86, word: '尝一口', size: 42 }),
  goon: plate({ width: 136, height: 56, word: '继续', size: 32 }),
  arrow1: picture(
    78,
    120,
    () =>
      `<path d="M64 10L14 60l50 50" fill="none" stroke="#3a2340" stroke-width="26" stroke-linecap="round" stroke-linejoin="round"/><path d="M64 10L14 60l50 50" fill="none" stroke="#ffe9b8" stroke-width="13" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  arrow2: picture(
    78,
    120,
    () =>
      `<path d="M14 10l50 50l-50 50" fill="none" stroke="#3a2340" stroke-width="26" stroke-linecap="round" stroke-linejoin="round"/><path d="M14 10l50 50l-50 50" fill="none" stroke="#ffe9b8" stroke-width="13" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  quan: picture(
    140,
    140,
    () =>
      `${glow(70, 70, 70, '#ffe08a', 0.6)}<circle cx="70" cy="70" r="52" fill="none" stroke="#ffffff" stroke-width="10" stroke-dasharray="30 18"/>`,
  ),
  heart: picture(64, 64, () => at(32, 33, heart(52, '#ff5a6a'))),
  huoguodaren: picture(680, 620, () =>
    stack(
      at(340, 310, focusLines(680, 620, [0, 0], '#ffe08a', 0.95)),
      at(
        340,
        300,
        medallion(
          240,
          `<circle r="240" fill="#ff8a3a"/>${closeUp('varen', { wearing: 'game', mood: 'joking', at: [0, -34], head: 290, bottom: 260 })}`,
          '#fff3d8',
          18,
        ),
      ),
      at(340, 500, soundWord('火锅大师', 128, { tilt: -4 })),
    ),
  ),
  guaiTip: picture(
    440,
    420,
    () =>
      `${at(220, 190, medallion(175, `<circle r="175" fill="#7fb0a8"/>${closeUp('varen', { wearing: 'game', mood: { open: 0.5, squint: 0.6, frown: -0.8, smile: -0.9, lean: 0, wide: 0.7, gaze: [0.4, 0.2] }, at: [0, -14], head: 210, bottom: 200 })}`, '#fff3d8', 14))}${at(220, 352, soundWord('味道……很特别', 56, { fill: '#ffffff', tilt: -3 }))}`,
  ),
};

/** "找到你了，这次别想再逃。" comes two characters at a time; the last six pictures are the silence after it. */
const sentence: Catalogue = Object.fromEntries(
  [
    [6, '找到'],
    [1, '你了'],
    [4, '，这'],
    [5, '次别'],
    [3, '想再'],
    [2, '逃。'],
    [7, ''],
  ].map(([name, text]) => [
    `pack/bg_1_4/txt${name}.png`,
    picture(text ? 96 : 8, text ? 56 : 8, () => (text ? words(text as string, 48, 44, 47, '#f4f6ff') : '')),
  ]),
);

export const hotPot: Catalogue = {
  ...Object.fromEntries(
    Object.entries(pictures).map(([name, drawn]) => [`pack/bg_1_4/huoguo/${name}.png`, drawn]),
  ),
  ...sentence,
};

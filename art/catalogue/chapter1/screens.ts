/** Pages that pop up on Lira's screens: the news that she takes for adverts, and the offer with three heroes. */
import { surface } from '#art/kit/interface/parts';
import { glow } from '#art/kit/light';
import { moon, nightSky, stars } from '#art/kit/outdoors/sky';
import { closeUp } from '#art/kit/people/person';
import { dark } from '#art/kit/people/silhouette';
import { place } from '#art/kit/places/place';
import { at, fade, flood, stack, words } from '#art/kit/shapes';
import { type Catalogue, type Drawing, picture } from '#art/picture';

const left = 'text-anchor="start"';
/** `text-anchor` is given twice otherwise. */
const line = (text: string, x: number, y: number, size: number, fill: string): Drawing =>
  words(text, x, y, size, fill).replace('text-anchor="middle"', left);

const cross = (x: number, y: number): Drawing =>
  `<circle cx="${x}" cy="${y}" r="30" fill="#ffffff" fill-opacity=".18"/><path d="M${x - 13} ${y - 13}l26 26m0 -26l-26 26" stroke="#ffffff" stroke-width="7" stroke-linecap="round"/>`;

/** Each card has a ring, and the marked one a tick in it. */
const ring = (x: number, y: number): Drawing =>
  `<circle cx="${x}" cy="${y}" r="18" fill="#fffaf0" stroke="#c9a5b0" stroke-width="5"/>`;

const article = [
  '夜归世界 · 12:46',
  '“昨天还在的，今天头像就灰了。”',
  '客服回复：请重启，请重启，请再重启。',
  '另：某明星选手训练途中离席，',
  '只带走了耳机。俱乐部称“去散步”。',
];

const heroes = [
  ['白昼骑士 · 安索', '“今天也请多多指教！”', 'ansel', '#5f8fd0'],
  ['火焰法师 · Varen', '“灯还亮着，我就还在。”', 'varen', '#d8483a'],
  ['月下歌者 · 琪琪', '“为你唱一整夜哦～”', 'fanGirl', '#b06ac0'],
] as const;

export const screens: Catalogue = {
  'pack/big/dialogpage.png': picture(752, 1250, () =>
    stack(
      surface({
        width: 752,
        height: 1240,
        radius: 34,
        fill: ['#fffaf0', '#f6e6d0'],
        edge: '#38224e',
        edgeWidth: 8,
        lift: 12,
      }),
      '<path d="M8 40Q8 8 40 8H712Q744 8 744 40V126H8z" fill="#5f3d78"/><circle cx="52" cy="66" r="12" fill="#ec6d80"/><circle cx="88" cy="66" r="12" fill="#ffc869"/>',
      line('夜归快报', 128, 82, 46, '#fffaf0'),
      cross(699, 65),
      line('玩家怒吼：', 66, 186, 44, '#3a2340'),
      line('我的英雄去哪儿了？', 250, 186, 44, '#e4503a'),
      `<path d="M68 210h616" stroke="#d9b990" stroke-width="4"/>
     <rect x="60" y="236" width="645" height="351" rx="8" fill="#38224e"/>`,
      article.map((row, i) => line(row, 68, 650 + i * 56, i ? 34 : 28, i ? '#4a3350' : '#a98bb8')).join(''),
      `<g transform="translate(68 930)"><rect width="616" height="64" rx="32" fill="#f1e0c6"/>${line('“我那个也灰了”  “+1”  “+10086”', 30, 43, 30, '#8a6a7c')}</g>`,
    ),
  ),
  'pack/big/notice1.png': picture(706, 376, () =>
    stack(
      place('trainingRoom', { width: 706, height: 376, time: 'day', at: [1255, 880], zoom: 2 }),
      fade(706, 150, 226),
      at(600, 80, '', 1),
      words('冠军的椅子，今天没人坐', 353, 296, 40, '#ffe9b8'),
    ),
  ),
  'pack/big/notice2.png': picture(706, 376, () => {
    const faces = (['varen', 'ansel', 'pell', 'fanGirl', 'trainee'] as const).map((name, i) => {
      const gone = name === 'pell';
      const portrait = gone
        ? dark(closeUp(name, { wearing: 'runaway', at: [64, 92], head: 126, bottom: 180 }), '#7c7a94')
        : closeUp(name, { at: [64, 90], head: 120, bottom: 180 });
      return `<svg x="${22 + i * 134}" y="70" width="128" height="170" viewBox="0 0 128 170"><rect width="128" height="170" rx="14" fill="${gone ? '#4a485f' : '#ffd9a0'}"/>${portrait}${gone ? words('？', 64, 118, 84, '#d8d6e8') : ''}</svg>`;
    });
    return stack(flood(706, 376, '#2a2a66', '#8a4f86', 30), faces.join(''), fade(706, 230, 146));
  }),
  'pack/big/txtbg.png': picture(
    706,
    62,
    () => '<rect width="706" height="62" fill="#1d1230" fill-opacity=".72"/>',
  ),
  'pack/big/txt1.png': picture(593, 35, () => line('多名玩家反映：英雄一夜之间消失', 0, 28, 31, '#ffffff')),

  'pack/big/herobg.png': picture(752, 950, () =>
    stack(
      surface({
        width: 752,
        height: 940,
        radius: 36,
        fill: ['#fffaf0', '#fbe4c8'],
        edge: '#38224e',
        edgeWidth: 8,
        lift: 12,
      }),
      `<svg x="8" y="8" width="736" height="272" viewBox="0 0 736 272"><g>${nightSky(736, 272, '#d9788a')}${stars(736, 200, 26, 6, 2.6)}${at(590, 110, glow(0, 0, 240, '#ffd9a0', 0.8) + moon(64))}</g></svg>`,
      line('今晚，谁在等你？', 56, 148, 66, '#fff3d8'),
      line('他们说：你已经三天没上线了', 58, 212, 34, '#ffd9b8'),
      cross(699, 65),
    ),
  ),
  ...Object.fromEntries(
    heroes.map(([name, greeting, who, colour], i) => [
      `pack/big/hero${i + 1}.png`,
      picture(616, 146, () =>
        stack(
          surface({
            width: 616,
            height: 140,
            radius: 26,
            fill: ['#ffffff', '#fff0dc'],
            edge: colour,
            edgeWidth: 5,
            lift: 5,
          }),
          `<svg x="10" y="10" width="120" height="120" viewBox="0 0 120 120"><rect width="120" height="120" rx="20" fill="${colour}"/>${closeUp(who, { mood: i === 1 ? {} : 'smile', at: [60, 66], head: 112, bottom: 130 })}</svg>`,
          line(name, 152, 62, 36, '#3a2340'),
          line(greeting, 152, 106, 30, '#8a5a6c'),
          ring(545, 74),
        ),
      ),
    ]),
  ),
  'pack/common/selectpoint.png': picture(
    44,
    44,
    () =>
      '<circle cx="22" cy="22" r="20" fill="#f1953c" stroke="#7a2f3c" stroke-width="4"/><path d="M13 23l7 7l12 -14" fill="none" stroke="#ffffff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>',
  ),
};

/** What lies over a live stream: who is on air, the ranks, comments and gifts. */
import { colours } from '#art/kit/colours';
import { icon } from '#art/kit/interface/icons';
import { heart } from '#art/kit/interface/menus';
import { blend, surface, write } from '#art/kit/interface/parts';
import { glow } from '#art/kit/light';
import type { PersonName } from '#art/kit/people/person';
import { at, pen } from '#art/kit/shapes';
import { type Catalogue, type Drawing, type Picture, picture } from '#art/picture';
import { avatar } from './chat';

const {
  night,
  plum,
  violet,
  mauve,
  lamp,
  glow: light,
  amber,
  rose,
  paper,
  ink,
  varen,
  halden,
  teoric,
} = colours;

/** Dark at the head and at the foot, so that words can be read there. */
const shade = (): Picture =>
  picture(750, 1624, () =>
    blend(
      [
        [night, 0.7],
        [night, 0],
        [night, 0],
        [night, 0],
        [night, 0.85],
      ],
      paint => `<rect width="750" height="1624" fill="${paint}"/>`,
    ),
  );

const onAir = (who: PersonName, name: string, watching: string): Picture =>
  picture(
    430,
    78,
    () =>
      surface({
        width: 430,
        height: 78,
        radius: 39,
        fill: [
          [night, 0.72],
          [plum, 0.72],
        ],
        edge: lamp,
        edgeWidth: 3,
      }) +
      at(5, 5, avatar(who, 68)) +
      write(name, 88, 28, { size: 28, fill: paper, align: 'start' }) +
      write(watching, 88, 57, { size: 21, fill: light, align: 'start' }) +
      surface({ x: 312, y: 14, width: 104, height: 50, radius: 25, fill: [rose, varen] }) +
      write('关注', 364, 39, { size: 26 }),
  );

const board = (title: string, ranks: readonly (readonly [name: string, points: string])[]): Picture =>
  picture(
    262,
    214,
    () =>
      surface({
        width: 262,
        height: 214,
        radius: 24,
        fill: [
          [violet, 0.86],
          [night, 0.86],
        ],
        edge: mauve,
        edgeWidth: 3,
      }) +
      write(title, 131, 32, { size: 28, fill: lamp }) +
      ranks
        .map(([name, points], i) => {
          const y = 78 + i * 48;
          return (
            `<circle cx="34" cy="${y}" r="15" fill="${[lamp, mauve, amber][i]}"/>` +
            write(String(i + 1), 34, y, { size: 21, fill: ink }) +
            write(name, 60, y, { size: 25, fill: paper, align: 'start' }) +
            write(points, 244, y, { size: 22, fill: light, align: 'end' })
          );
        })
        .join(''),
  );

/** Small ones are read in passing; whoever has paid writes larger. */
const comment = (name: string, text: string, height: number): Picture => {
  const isLarge = height > 30;
  const size = isLarge ? 27 : 22;
  const start = isLarge ? 46 : 4;
  const width = start + (name.length + text.length + 1) * size + 20;
  return picture(
    width,
    height,
    () =>
      (isLarge
        ? surface({
            width,
            height,
            radius: height / 2,
            fill: [
              [amber, 0.75],
              [rose, 0.6],
            ],
          }) + icon('heart', 24, height / 2, paper, 0.55)
        : '') +
      write(`<tspan fill="${isLarge ? light : lamp}">${name}：</tspan>${text}`, start, height / 2, {
        size,
        align: 'start',
        more: `stroke="${night}" stroke-opacity=".55" stroke-width="5" paint-order="stroke"`,
      }),
  );
};

const sender = (who: PersonName, name: string, gift: string): Picture =>
  picture(
    400,
    86,
    () =>
      blend(
        [
          [rose, 0.95],
          [amber, 0.9],
          [amber, 0],
        ],
        paint => `<rect width="400" height="80" rx="40" fill="${paint}"/>`,
        '',
      ) +
      at(6, 6, avatar(who, 68)) +
      write(name, 86, 27, { size: 25, fill: paper, align: 'start' }) +
      write(`送出${gift}`, 86, 57, { size: 21, fill: light, align: 'start' }),
  );

const times = (words: string): Picture =>
  picture(112, 62, () =>
    write(words, 56, 31, {
      size: 50,
      fill: light,
      outline: varen,
      outlineWidth: 10,
      more: 'font-style="italic"',
    }),
  );

const gift = (drawing: Drawing): Picture => picture(96, 96, () => glow(48, 48, 48, light, 0.7) + drawing);

const line = pen(4);
const GIFTS: Drawing[] = [
  // A rose, a lamp, a boat, a bowl, a cake, a key, a star, a crown, a rocket.
  `<path d="M48 84V52M48 72q-14-2-16-12q12 0 16 12" fill="${halden}" ${line}/><circle cx="48" cy="34" r="19" fill="${rose}" ${line}/><path d="M40 34a8 8 0 1 1 12 6" fill="none" ${line}/>`,
  `<path d="M48 16V26M24 60A24 34 0 0 1 72 60Z" fill="${lamp}" ${line}/><path d="M40 66a8 8 0 0 0 16 0" fill="${light}" ${line}/>`,
  `<path d="M14 58H82L70 78H26Z" fill="${varen}" ${line}/><path d="M46 14V54H22ZM52 24V54H74Z" fill="${paper}" ${line}/>`,
  `<path d="M16 46H80A32 34 0 0 1 16 46Z" fill="${teoric}" ${line}/><path d="M34 34q-6-8 0-16M50 34q-6-8 0-16M66 34q-6-8 0-16" fill="none" ${line}/>`,
  `<path d="M18 50H78V78H18Z" fill="${paper}" ${line}/><path d="M18 50q10 14 20 0q10 14 20 0q10 14 20 0" fill="${rose}" ${line}/><path d="M48 46V28" ${line}/><circle cx="48" cy="22" r="6" fill="${lamp}"/>`,
  `<circle cx="32" cy="34" r="16" fill="${lamp}" ${line}/><circle cx="32" cy="34" r="5" fill="${ink}"/><path d="M44 46L76 78M66 68L74 60M58 60L64 54" fill="none" ${line}/>`,
  `<path d="M48 12L58 36L84 38L64 54L71 80L48 66L25 80L32 54L12 38L38 36Z" fill="${lamp}" ${line}/>`,
  `<path d="M14 34L30 48L48 20L66 48L82 34L76 74H20Z" fill="${lamp}" ${line}/><circle cx="48" cy="62" r="5" fill="${varen}"/>`,
  `<path d="M48 8Q70 28 64 62H32Q26 28 48 8Z" fill="${paper}" ${line}/><circle cx="48" cy="36" r="8" fill="${teoric}" ${line}/><path d="M32 50L20 68H34M64 50L76 68H62M40 68L48 86L56 68" fill="${varen}" ${line}/>`,
];

/** Half of them are wrong, and one is kind. Whoever is on air, the same people watch. */
const COMMENTS: [name: string, text: string, height: number][] = [
  ['小灯', '来了来了', 25],
  ['不困', '第五个人头本来是她的！', 38],
  ['红绿灯', '我来晚了，谁是谁', 26],
  ['半碗面', '抢头姐出来走两步', 25],
  ['十七号机', '她的手是真的快', 38],
  ['守夜人玩家', 'Pell今天也是灰的', 25],
  ['阿九', '我宣布稳了', 37],
  ['南门', '别宣布', 24],
  ['键盘侠本侠', '她修过我的键盘', 24],
  ['一杯三分糖', '那个后脑勺是谁', 24],
  ['零点零分', '可是她的脚步真好看', 37],
  ['五月的雨', '给她留个位置吧', 37],
  ['没有名字', '……', 24],
];

const SENDERS: [PersonName, string, string][] = [
  ['dorin', '头号粉丝', '玫瑰'],
  ['teaSeller', '三分糖', '一碗面'],
  ['mother', '妈妈', '钥匙'],
  ['fenno', '先笑为敬', '蛋糕'],
  ['jory', '家人们', '蛋糕'],
  ['ostan', '稳', '台灯'],
  ['ossa', '织错一针', '小船'],
  ['toothpickMan', '站着看', '皇冠'],
  ['manager', '涨了没有', '火箭'],
  ['varen', '远房表弟', '星星'],
];

/** All the pictures of a stream, under the names by which it asks for them. */
export const liveRoom = (folder: string): Catalogue => {
  const pictures: Record<string, Picture> = {
    jianbian: shade(),
    headbg: onAir('kexa', 'Kexa', '4.1万人在看'),
    zhoubank: board('本周榜', [
      ['没有名字', '41万'],
      ['头号粉丝', '9万'],
      ['妈妈', '2万'],
    ]),
    timebank: board('本时榜', [
      ['妈妈', '8800'],
      ['稳', '4100'],
      ['过路的', '41'],
    ]),
    logo: picture(
      140,
      60,
      () => heart(44, true).draw() + write('夜归直播', 92, 30, { size: 22, fill: paper }),
    ),
    bei1: times('×1'),
    bei10: times('×10'),
    ...Object.fromEntries(COMMENTS.map((one, i) => [`tiao${i + 1}`, comment(...one)])),
    ...Object.fromEntries(SENDERS.map((one, i) => [`giftbg${i + 1}`, sender(...one)])),
    ...Object.fromEntries(GIFTS.map((drawing, i) => [`gift${i + 1}`, gift(drawing)])),
  };
  return Object.fromEntries(Object.entries(pictures).map(([name, one]) => [`${folder}${name}.png`, one]));
};

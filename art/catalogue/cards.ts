/** The 43 pictures that readers collect, each with the moment it keeps, and their thumbnails. */
import { colours } from '../kit/colours';
import type { Expression, PersonName } from '../kit/figure/person';
import { type Guest, type Moment, pictureCard, thumbnail } from '../kit/interface/picture-card';
import { banner, nextChapter } from '../kit/interface/teasers';
import type { Catalogue } from '../picture';
import {
  anAccident,
  firstMeeting,
  forbiddenName,
  newCoat,
  oneTooMany,
  pinched,
  rivals,
  strongest,
} from './moments';

const { varen: fire, halden: calm, teoric: ice, rose, amber, mauve } = colours;

type Who = [name: PersonName, expression: Expression, more?: Partial<Guest>];

const alone = ([name, expression, more]: Who): Guest[] => [
  { name, expression, x: 375, y: 640, size: 1.35, ...more },
];

/** The second one stands in front, a little smaller, and leans towards the first. */
const two = ([one, look, more]: Who, [other, otherLook, otherMore]: Who): Guest[] => [
  { name: one, expression: look, x: 490, y: 560, size: 1.08, lean: -3, ...more },
  { name: other, expression: otherLook, x: 250, y: 740, size: 1, lean: 5, ...otherMore },
];

const group = (...people: Who[]): Guest[] =>
  people.map(([name, expression, more], i) => ({
    name,
    expression,
    x: [150, 600, 375, 120, 630][i] ?? 375,
    y: [520, 520, 800, 860, 870][i] ?? 700,
    size: 0.82,
    ...more,
  }));

const written: Moment[] = [
  {
    title: 'Varen . 初识',
    place: 'bedroom',
    time: 'night',
    colour: fire,
    people: [
      { name: 'varen', x: 545, y: 700 },
      { name: 'lira', x: 232, y: 640 },
    ],
    paint: firstMeeting,
  },
  {
    title: '火锅与底料',
    place: 'diningRoom',
    time: 'night',
    colour: amber,
    people: [
      { name: 'halden', x: 196, y: 490 },
      { name: 'lira', x: 378, y: 700 },
      { name: 'varen', x: 560, y: 480 },
    ],
    paint: oneTooMany,
  },
  {
    title: 'Varen . 破费',
    place: 'shoppingStreet',
    time: 'day',
    colour: fire,
    people: [
      { name: 'varen', x: 450, y: 470 },
      { name: 'lira', x: 196, y: 870 },
    ],
    paint: newCoat,
  },
  {
    title: '宿敌',
    place: 'cafe',
    time: 'night',
    colour: mauve,
    people: [
      { name: 'mirela', x: 526, y: 600 },
      { name: 'lira', x: 226, y: 650 },
    ],
    paint: rivals,
  },
  {
    title: 'Halden . 逆鳞',
    place: 'corridor',
    time: 'night',
    colour: calm,
    people: [{ name: 'halden', x: 350, y: 560 }],
    paint: forbiddenName,
  },
  {
    title: 'Varen . 意外状况',
    place: 'livingRoom',
    time: 'night',
    colour: fire,
    people: [
      { name: 'varen', x: 220, y: 760 },
      { name: 'lira', x: 340, y: 530 },
    ],
    paint: anAccident,
  },
  {
    title: 'Varen . 捏捏',
    place: 'bedroom',
    time: 'day',
    colour: fire,
    people: [{ name: 'varen', x: 375, y: 590 }],
    paint: pinched,
  },
  {
    title: 'Toeric . 地表最强',
    place: 'trainingRoom',
    time: 'night',
    colour: ice,
    people: [{ name: 'teoric', x: 375, y: 640 }],
    paint: strongest,
  },
  {
    title: 'Toeric . 这可不是计划通',
    place: 'ward',
    time: 'day',
    colour: ice,
    people: two(['teoric', 'surprised', { clothes: 'private' }], ['lira', 'shy']),
  },
  {
    title: '我们是冠军',
    place: 'trainingRoom',
    time: 'night',
    colour: amber,
    air: 'sparks',
    people: group(
      ['fenno', 'laugh'],
      ['ostan', 'smile'],
      ['lira', 'laugh'],
      ['jory', 'laugh'],
      ['teoric', 'smile'],
    ),
  },
  {
    title: 'Varen . 我正在看着你',
    place: 'chengdu',
    time: 'dusk',
    colour: fire,
    air: 'petals',
    people: alone(['varen', 'smile', { clothes: 'modern' }]),
  },
  {
    title: '挚友',
    place: 'livingRoom',
    time: 'dusk',
    colour: calm,
    people: two(['halden', 'smile', { clothes: 'private' }], ['teoric', 'neutral', { clothes: 'private' }]),
  },
  {
    title: 'Toeric . 开小课',
    place: 'trainingRoom',
    time: 'night',
    colour: ice,
    people: two(['teoric', 'neutral'], ['lira', 'shy']),
  },
  {
    title: 'Varen . 悬命',
    place: 'chengdu',
    time: 'night',
    colour: fire,
    air: 'sparks',
    people: alone(['varen', 'sad', { solid: 0.85 }]),
  },
  {
    title: 'Halden . 小笨蛋',
    place: 'consultingRoom',
    time: 'day',
    colour: calm,
    people: two(['halden', 'angry'], ['lira', 'sad']),
  },
  {
    title: 'Halden . 竹马青梅',
    place: 'chengdu',
    time: 'dusk',
    colour: calm,
    air: 'petals',
    people: two(['halden', 'smile', { clothes: 'private' }], ['lira', 'smile']),
  },
  {
    title: 'Halden . 此情难喻',
    place: 'chengdu',
    time: 'night',
    colour: calm,
    people: two(['halden', 'sad', { clothes: 'private' }], ['lira', 'surprised']),
  },
  {
    title: '我上我也行',
    place: 'trainingRoom',
    time: 'day',
    colour: amber,
    people: group(
      ['varen', 'laugh', { clothes: 'modern' }],
      ['halden', 'cold', { clothes: 'private' }],
      ['lira', 'laugh'],
    ),
  },
  {
    title: '王者小姐妹',
    place: 'trainingRoom',
    time: 'night',
    colour: rose,
    air: 'hearts',
    people: two(['mirela', 'smile', { clothes: 'team' }], ['lira', 'smile']),
  },
  {
    title: 'Toeric . 他的眼神',
    place: 'corridor',
    time: 'night',
    colour: ice,
    people: alone(['teoric', 'sad', { clothes: 'private' }]),
  },
  {
    title: '荣耀归来',
    place: 'chengdu',
    time: 'night',
    colour: amber,
    air: 'sparks',
    people: group(
      ['mirela', 'laugh', { clothes: 'team' }],
      ['teoric', 'smile'],
      ['lira', 'laugh'],
      ['fenno', 'laugh'],
      ['jory', 'laugh'],
    ),
  },
  {
    title: 'Varen . 甜蜜合影',
    place: 'shoppingStreet',
    time: 'dusk',
    colour: fire,
    air: 'hearts',
    people: two(['varen', 'smile', { clothes: 'modern' }], ['lira', 'laugh']),
  },
  {
    title: 'Halden . 园中小憩',
    place: 'chengdu',
    time: 'day',
    colour: calm,
    air: 'petals',
    people: two(['halden', 'shy', { clothes: 'private' }], ['lira', 'smile']),
  },
  {
    title: '冥冥之中',
    place: 'bedroom',
    time: 'night',
    colour: fire,
    air: 'sparks',
    people: two(['varen', 'neutral', { solid: 0.7 }], ['lira', 'sad']),
  },
  {
    title: 'Toeric . 最强拍档',
    place: 'trainingRoom',
    time: 'night',
    colour: ice,
    air: 'sparks',
    people: two(['teoric', 'smile'], ['lira', 'smile']),
  },
  {
    title: '没有人接的电话',
    place: 'corridor',
    time: 'night',
    colour: calm,
    people: alone(['halden', 'sad', { clothes: 'private' }]),
  },
  {
    title: '对面的邻居',
    place: 'livingRoom',
    time: 'night',
    colour: calm,
    people: two(['halden', 'smile', { clothes: 'private' }], ['lira', 'smile']),
  },
  {
    title: '与患者关系',
    place: 'consultingRoom',
    time: 'day',
    colour: calm,
    air: 'hearts',
    people: two(['halden', 'shy'], ['lira', 'laugh']),
  },
  {
    title: '灯还亮着',
    place: 'bedroom',
    time: 'night',
    colour: fire,
    people: alone(['varen', 'cold', { solid: 0.65 }]),
  },
  {
    title: '午夜之前',
    place: 'chengdu',
    time: 'night',
    colour: fire,
    air: 'sparks',
    people: two(['varen', 'smile'], ['lira', 'smile']),
  },
  {
    title: '我等的人',
    place: 'livingRoom',
    time: 'dusk',
    colour: fire,
    air: 'hearts',
    people: two(['varen', 'laugh', { clothes: 'modern' }], ['lira', 'laugh']),
  },
  {
    title: '两个空座位',
    place: 'trainingRoom',
    time: 'night',
    colour: ice,
    people: alone(['teoric', 'sad', { clothes: 'private' }]),
  },
  {
    title: '再来一季',
    place: 'trainingRoom',
    time: 'day',
    colour: ice,
    people: two(['teoric', 'smile'], ['lira', 'laugh']),
  },
  {
    title: '永远的前排',
    place: 'chengdu',
    time: 'dusk',
    colour: ice,
    air: 'hearts',
    people: two(['teoric', 'shy', { clothes: 'private' }], ['lira', 'smile']),
  },
  {
    title: 'Varen . 蛋糕篇',
    place: 'cafe',
    time: 'day',
    colour: fire,
    air: 'petals',
    people: two(['varen', 'laugh', { clothes: 'modern' }], ['lira', 'smile']),
  },
  {
    title: 'Varen . 滑冰篇',
    place: 'shoppingStreet',
    time: 'night',
    colour: fire,
    air: 'petals',
    people: two(['varen', 'surprised', { clothes: 'ice' }], ['lira', 'laugh']),
  },
  {
    title: 'Varen . 游戏篇',
    place: 'bedroom',
    time: 'night',
    colour: fire,
    air: 'sparks',
    people: two(['varen', 'smile'], ['lira', 'surprised']),
  },
  {
    title: 'Halden . 停电篇',
    place: 'livingRoom',
    time: 'night',
    colour: calm,
    people: two(['halden', 'smile', { clothes: 'private' }], ['lira', 'shy']),
  },
  {
    title: 'Halden . 游泳篇',
    place: 'chengdu',
    time: 'day',
    colour: calm,
    people: two(['halden', 'shy', { clothes: 'swim' }], ['lira', 'surprised']),
  },
  {
    title: 'Halden . 游乐场篇',
    place: 'shoppingStreet',
    time: 'dusk',
    colour: calm,
    air: 'hearts',
    people: two(['halden', 'laugh', { clothes: 'private' }], ['lira', 'laugh']),
  },
  {
    title: 'Toeric . 游艇篇',
    place: 'chengdu',
    time: 'dusk',
    colour: ice,
    people: two(['teoric', 'smile', { clothes: 'private' }], ['lira', 'smile']),
  },
  {
    title: 'Toeric . 温泉篇',
    place: 'livingRoom',
    time: 'dusk',
    colour: ice,
    air: 'petals',
    people: two(['teoric', 'shy', { clothes: 'private' }], ['lira', 'shy']),
  },
  {
    title: 'Toeric . 射箭篇',
    place: 'chengdu',
    time: 'day',
    colour: ice,
    people: two(['teoric', 'neutral', { clothes: 'private' }], ['lira', 'angry']),
  },
];

/** Every second picture is turned round, so that a page of them lives. */
const moments = written.map((moment, i) =>
  i % 2 && !moment.paint
    ? { ...moment, people: moment.people.map(one => ({ ...one, x: 750 - one.x, lean: -(one.lean ?? 0) })) }
    : moment,
);

const moment = (number: number): Moment => moments[number - 1] as Moment;

/** At the end of a chapter: the number of a moment to come, and where it happens. */
const teasers: [moment: number, chapter: string, title: string][] = [
  [3, '第二章', '我是你的什么'],
  [4, '第三章', '那个女人'],
  [5, '第四章', '黑衣男子'],
  [7, '第五章', 'Varen的“阴谋”'],
  [10, '第六章', '有你的嘉年华'],
  [19, '第七章', 'Mirela的谎言'],
  [15, '第八章', '考核的成绩'],
  [16, '第九章', '修罗场'],
  [14, '第十章', '心中所想'],
  [21, '第十一章', '回到你的身边去'],
  [22, '心动番外', '灯一直亮着'],
  [35, '心动番外', '灯一直亮着'],
];

export const cards: Catalogue = {
  ...Object.fromEntries(
    moments.flatMap((one, i) => [
      [`pack/share/share${i + 1}.png`, pictureCard(one)],
      [`pack/share/beatShare${i + 1}.png`, thumbnail(one)],
    ]),
  ),
  ...Object.fromEntries(
    teasers.map(([number, chapter, title], i) => [
      `pack/finishEnd/img${i + 1}.png`,
      nextChapter(moment(number), chapter, title),
    ]),
  ),
  'pack/share/endShare1.png': thumbnail(moment(26)),
  // She heads the save slots with an even number.
  'pack/share/lira.png': thumbnail({
    ...moment(1),
    people: [{ name: 'lira', expression: 'smile', x: 375, y: 640, size: 1.2 }],
  }),
  'pack/common/banner07.png': banner(moment(35), 672, 150, '心动番外·蛋糕篇', '他说蛋糕值得打一仗'),
  'pack/common/c2Banner.png': banner(moment(40), 765, 403, '游乐场篇', '医生今天不值班'),
  'pack/system/famwai/vr.png': thumbnail(moment(35)),
  'pack/system/famwai/vr2.png': thumbnail(moment(37)),
  'pack/system/famwai/hd.png': thumbnail(moment(38)),
  'pack/system/famwai/hd2.png': thumbnail(moment(40)),
  'pack/system/famwai/trq.png': thumbnail(moment(41)),
  'pack/system/famwai/trq2.png': thumbnail(moment(42)),
};

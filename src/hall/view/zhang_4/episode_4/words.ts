import { lira, think, varen } from '#game/common/kit/cast';
import { beat, end, page, panel, type Row, says } from '#game/common/kit/story';

export const episode4: Row[] = [
  // The comic: the way home, with a kerb, a red light and a scooter
  page(252, 'tall houses, and two people with ices', {
    'bg_3/man2/pop_02': says(lira, '你今天走路\n怎么歪歪的？'),
    'bg_3/man2/pop_01': says(varen, '是路歪了。'),
  }),
  panel(253, { level: 1, height: ({ height }) => Math.max(1721, height) }, 'he falls over a kerb'),
  end(254, 1),
  page(255),
  page(256, 'a crossing'),
  panel(257, {
    level: 5,
    height: 1724,
    bubbles: {
      'bg_3/man2/pop_03': says(varen, '这个台阶\n抵抗得很顽强。\n我敬它。'),
      'bg_3/man2/pop_04': says(lira, '停！\n红灯！', undefined, 'shout'),
    },
  }),
  panel(258, {
    level: 5,
    height: 3040,
    bubbles: {
      'bg_3/man2/xiu': { text: '咻', mood: 'shout' },
      'bg_3/man2/pop_06': { text: '对不起！\n要超时了！', mood: 'shout' },
      'bg_3/man2/pop_05': says(lira, '？！', undefined, 'shout'),
      'bg_3/man2/pop_07': says(lira, '……\n谁拉了我？'),
    },
  }),
  end(259, 5),
  page(260),
  page(261, 'smoke over the street'),
  panel(262, {
    level: 9,
    height: ({ height }) => Math.max(1705, height),
    bubbles: { 'bg_3/man2/pop_08': says(lira, 'Varen？') },
  }),
  panel(263, {
    level: 10,
    height: 1941,
    picture: 'pack/chapter4/bg_3/man2/long6.png',
    bubbles: {
      'bg_3/man2/pop_09': says(lira, '别闹了。\n出来。'),
      'bg_3/man2/pop_10': says(lira, '我看见你的\n袖子了。'),
      'bg_3/man2/pop_11': says(lira, '……那是烟。'),
    },
  }),
  panel(264, {
    level: 10,
    height: 2956,
    bubbles: {
      'bg_3/man2/pop_12': says(lira, '窗帘\n不用你还了。'),
      'bg_3/man2/pop_14': says(lira, '沙发也给你。\n床给你也行。'),
      'bg_3/man2/pop_13': says(lira, '……你说句话。'),
      'bg_3/man2/pop_15': says(lira, 'Varen！！', undefined, 'shout'),
      'bg_3/man2/pop_16': says(varen, '……没事。', 91),
    },
  }),
  end(265, 10),
  beat(266),
  beat(400),

  // 13:22, the crossing: the light turns green, and nobody gets up
  beat(401, 'caption'),
  varen(402, ['你压到冰淇淋了。', 92]),
  lira.worried(403, '先别管它！你哪里疼？'),
  varen(404, ['手，脚，头发。', 93], '……', ['头发是冰淇淋。', 94]),
  lira.startled(405, '刚才拉我的不是手。', '是一道光。', '……是你？'),
  varen(406, ['我累的时候，就只剩三样东西。', 95], ['光，礼貌，', 96], ['还有你昨天煮的面。', 97]),
  lira(407, '昨天的面都坨了。'),
  varen(408, ['难怪跑得慢。', 98]),
  lira(409, '你先起来。'),
  varen(410, ['是你在上面。', 99]),
  lira.caught(411, '……你的手在我背上。'),
  varen(412, ['它以为还有车。', 100]),
  lira.soft(413, '没有车了。'),
  think(414, '灯绿了，又红了。谁也没有动。'),
  varen(415, ['灯变了两次。', 101]),
  lira.caught(416, '我没看灯。', '……我是说，我看见了。'),
  varen(417, ['你头发上也有冰淇淋。', 102]),
  lira.soft(418, '那你别凑这么近。'),
  varen(419, ['我没有动。是你。', 103], ['这个，算意外吗？', 104]),
  beat(420, 'picture card 6'),
  beat(421),
  beat(422, 'end card'),
];

import { lira, think, varen } from '#game/common/kit/cast';
import { beat, end, fullScreen, page, panel, type Row, says } from '#game/common/kit/story';

// He has shrunk: a small picture of him stands in the room instead.
const tinyVaren = varen.alone;

export const episode3: Row[] = [
  // 00:12, the dormitory: the lamps are lit, and he is not at home
  beat(800, 'caption'),
  think.alone(801, '零点十二分。他那边的灯早就点完了，他还坐在我的窗台上。'),
  varen(802, ['你赢了。', 102]),
  lira.startled(803, '你怎么还没回去？！'),
  varen(804, ['有一句话没有说。', 103]),
  lira(805, '你下午不是说过了吗？', '“恭喜，五月。”我听见了。'),
  varen(806, ['那是隔着玻璃说的，不算。', 104], ['恭喜你。', 105]),
  lira.caught(807, '……谢谢。', '说完了？说完快走！'),
  varen(808, ['还来得及。我有办法。', 106]),
  beat(810, 'he turns back the clock on the wall, twice'),
  varen(811, ['好了。现在是十一点五十。', 107]),
  lira.stern(812, '你拨的是钟，不是时间！'),
  varen(813, ['在你们这儿，大家都听它的。', 108]),
  lira.worried(814, '手给我。……怎么是凉的？'),
  varen(815, ['它累了。', 109], ['下午在台上，它挡了一下。', 110]),
  lira(816, '你替那个人挡的那一下，花了多少力气？'),
  varen(
    817,
    ['回家的路，要用掉一点光。', 111],
    ['那点光，我下午花掉了。', 112],
    ['三万个人都看见了。不亏。', 113],
  ),
  lira.worried(818, '那你今天晚上怎么办？'),
  varen(819, ['在这里坐到天亮。你睡，不用管我。', 114]),
  lira.startled(820, '……我能看见你后面的窗帘。'),
  think(821, '他在变淡。', '门外，室友在刷牙。半夜了，她刷得比早上还认真。'),
  varen(822, ['那我小一点。小的，省光。', 115]),
  lira.startled(823, '小一点？', '小多少？', '……等等，你去哪儿了？'),
  varen(824, ['第一天，你就让我变小。', 116], ['我练了。', 117]),
  lira.worried(825, '我看不见你！'),
  tinyVaren(826, ['低头。', 118], ['请不要笑。这个大小，攻城也够用。', 119], ['只是城要小一点。', 120]),
  lira.pleased(827, '我没笑。', '……我能把你挂在钥匙上吗？'),
  varen(828, ['不能。我是有身份的人。', 121]),
  lira.soft(829, '那就这儿。胸口的口袋，最暖和。', '别乱动。'),
  varen(830, ['这里很吵。', 122]),
  beat(899),

  // The comic: by the window, before it gets light
  page(900),
  page(901, 'the window at night'),
  panel(902, {
    level: 5,
    height: 2401,
    bubbles: {
      'bg_3/pop01': says(varen, '我好了。\n闭上眼睛。', 123),
      'bg_3/pop02': says(lira, '为什么？'),
      'bg_3/pop03': says(varen, '我走的时候，\n不太好看。', 124),
      'bg_3/pop04': says(lira, '不闭。\n闭了眼睛，\n就看不见谁走了。'),
    },
  }),
  panel(903, {
    level: 5,
    height: 1629,
    bubbles: {
      'bg_3/pop05': says(varen, 'Lira。\n如果有一天，\n我没有按时回来……', 125),
      'bg_3/pop06': says(lira, '你敢。'),
    },
  }),
  panel(
    904,
    {
      level: 5,
      height: fullScreen,
      bubbles: {
        'bg_3/pop07': says(varen, '那今晚的灯，\n别关。', 126),
        'bg_3/pop08': says(lira, 'Varen？'),
      },
    },
    'he flickers',
  ),
  end(905, 5),
  beat(906, 'end card'),
];

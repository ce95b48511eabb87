import { lira, think, varenInArmour as varen } from '#game/common/kit/cast';
import {
  type Bubbles,
  beat,
  type Fit,
  type Length,
  type Panel,
  panel,
  type Row,
  says,
} from '#game/common/kit/story';

const screen = ({ height }: Fit): number => height;

/** A panel's picture begins a third of the screen below the panel's top, and the panel fills the screen at least. */
const tall =
  (picture: number): Length =>
  ({ height }) =>
    Math.max(height, height / 3 + picture);

/** A full page that the finger plays. It belongs to no strip. */
const scene = (step: number, note: string, bubbles?: Bubbles): Row =>
  panel(step, { level: -1, height: screen, bubbles }, note);

const strip = (
  step: number,
  level: number,
  { picture, ...more }: Omit<Panel, 'level'> & { bubbles?: Bubbles },
  note: string,
): Row => panel(step, { level, picture: picture && `pack/big_1_2/${picture}.png`, ...more }, note);

export const episode2: Row[] = [
  // The night flight: everybody in the city wants something of him, and he wants to meet somebody
  beat(1, 'moon, stars and clouds'),
  beat(2, 'the city rises'),
  strip(3, 1, { height: tall(1048), picture: 'long1' }, 'he stands on the highest roof, and arrows fly'),
  strip(
    4,
    1,
    {
      height: screen,
      pinned: true,
      bubbles: {
        'big_1_2/pop_1': { text: '签名是我先要的！', clip: 'unhappy_qingC_female_01', mood: 'shout' },
      },
    },
    'an angel walks in, and off',
  ),
  strip(
    5,
    1,
    { height: tall(872), picture: 'thum_1', bubbles: { 'big_1_2/pop_2': '你排我后面！' } },
    'another angel',
  ),
  strip(
    6,
    1,
    {
      height: screen,
      pinned: true,
      bubbles: {
        'big_1_2/pop_3': says(varen, '让一让。', '46_1'),
        'big_1_2/pop_4': says(varen, '让一让。\n我赶着去见一个人。', '46_47'),
        'big_1_2/pop_5': { text: '哇！', clip: 'wa_surprised_qingC_female_03', mood: 'shout' },
        'big_1_2/pop_6': '他说“让一让”！\n好温柔！',
      },
    },
    'he passes between them, and they float',
  ),
  strip(
    7,
    1,
    {
      height: ({ height }) => height * 1.2,
      picture: 'long2',
      bubbles: { 'big_1_2/pop_7': '他看我了！' },
    },
    'he has not',
  ),
  scene(8, 'under the moon', {
    'big_1_2/pop_8': says(varen, '听说外面有个人，\n比我还会当Varen。', 48),
  }),
  strip(
    9,
    5,
    {
      height: tall(1223),
      picture: 'long3',
      bubbles: { 'big_1_2/pop_9': says(varen, '总得去看看。', 49) },
    },
    'a pair of hands that he has never seen',
  ),
  scene(10, 'two arrows cross where he stood', {
    'big_1_2/pop_11': { text: '哼！又射偏了！', clip: 'unhappy_qingC_female_04', mood: 'shout' },
  }),
  scene(11, 'the page turns'),
  scene(12, 'two hunters race for the price on his head', {
    'big_1_2/pop_12': { text: '呃啊！\n你撞我干什么！', clip: 'lose_qingC_male_01', mood: 'shout' },
  }),
  scene(13, 'a third one', { 'big_1_2/pop_13': '悬赏的人头，\n归我。' }),
  scene(14, 'he helps them to form a queue', {
    'big_1_2/pop_14': says(varen, '二位，\n要抓我得排队。', '50_51'),
    'big_1_2/pop_15': says(varen, '谁先来的？', 52),
    'big_1_2/pop_16': { text: '是我先！', mood: 'shout' },
    'big_1_2/pop_17': says(varen, '慢慢商量。', '54_1'),
    'big_1_2/pop_18': says(varen, '告辞。', '54_2'),
  }),
  strip(
    15,
    13,
    {
      height: tall(1187),
      picture: 'long4',
      bubbles: { 'big_1_2/pop_19': { text: '人呢？！', mood: 'shout' } },
    },
    'two hunters and no head',
  ),
  strip(
    16,
    13,
    { height: screen, bubbles: { 'big_1_2/pop_20': '站住！\n……他走了？' } },
    'a hunter who comes too late',
  ),
  scene(17, 'he looks at the sky', { 'big_1_2/pop_21': says(varen, '要下雨了。\n正好。', 55) }),
  scene(18, 'lightning, and he is gone', {
    'big_1_2/pop_22': says(varen, '灯还亮着，\n我就还在。', 56),
  }),
  strip(
    19,
    17,
    {
      height: tall(1557),
      picture: 'long5',
      bubbles: {
        'big_1_2/pop_23': { text: '有人\n靠近裂缝！', mood: 'shout' },
        'big_1_2/pop_24': { text: '嗯？', clip: 'en_uncertain_qingC_male_09' },
        'big_1_2/pop_25': '他是故意的。',
      },
    },
    'the watch at the crack',
  ),
  strip(
    20,
    17,
    {
      height: screen,
      pinned: true,
      bubbles: { 'big_1_2/pop_26': '天气预报：\n今夜雷暴，\n请勿靠近裂缝。' },
    },
    'the weather forecast',
  ),
  scene(21, 'a hunter who is cleverer', { 'big_1_2/pop_27': '让我看看\n谁这么傻。' }),
  scene(22, 'a hunter who has looked', { 'big_1_2/pop_29': { text: '裂缝！！\n快跑！！', mood: 'shout' } }),
  scene(23, 'dark'),

  // 19:45, her room: the power is out, and her screen is not
  beat(24, 'the caption'),
  lira.worried(25, '没插电。亮着。还冒烟。', '保修期，上星期刚过。', '喂，醒醒！'),
  { ...beat(26, 'he stands there'), seen: [varen.speaker] },
  lira.startled.with(varen)(27, '……我拍的是电脑。'),
  beat(28, 'the picture card'),
  varen(29, ['你们这儿的门，开得很低。', 57], ['天气一直这么好吗？', 58]),
  lira.startled(30, '外面在打雷。', '你从哪儿进来的？！'),
  varen(31, ['你敲了门。', 59], ['敲得很重。我以为很急。', 60]),
  lira.stern(32, '那不是门，那是我的显示器！', '我数到三，你出去。一——'),
  varen.pleased(33, ['三。', 61], ['数完了。我还在。', 62]),
  lira(34, '哪家漫展把你放出来的？', '你袖子在冒烟。'),
  varen(35, ['冒烟是正常的。', 63], ['哪天不冒了，你再担心。', 64]),
  think(36, '我举起了手边最重的东西。一把键盘。', '客人的，两百三。真打下去，我心疼的是它。'),
  varen(37, ['这个姿势不对。平时你拿得比这个好。', 65], ['你总在残血的时候往前走。', 66]),
  lira.stern(38, '你别动。'),

  beat(39, '吓唬他'),
  lira.with(varen)(40, '我练过。', '上一个闯进来的，现在还绕着这栋楼走。'),
  varen(41, ['他还能走？', 67], ['你手下留情了。', 68]),
  lira.caught(42, '我爸马上就到！', '他……他开火车的！'),
  varen.pleased(43, ['一整列？', 69], ['为了我？', 70]),
  think.with(varen)(44, '他理了理领口。我第一次见到有人盼着被撞。'),
  varen.soft(45, ['很久没有人这么认真地吓过我了。', 71], ['不急。我等他到站。', 72]),

  beat(46, '问他是谁'),
  lira.with(varen)(47, '你到底是谁？'),
  varen.pleased(
    48,
    ['Varen。火法师，永夜城第一百零四位英雄，擅长点灯。', 73],
    ['刚才那是鞠躬。你们这儿不流行？', 74],
    ['外面有个人，比我还会当Varen。我来看看是谁。', 75],
  ),

  beat(49, '打量他: he is liked'),
  varen(50, ['你在看我。', 76]),
  think(51, '攻击九十二，射程六百五，移速三百四。表里没写他有睫毛。'),
  lira.caught(52, '……我没看。'),
  think.with(varen.pleased)(53, '他笑了。立绘上没有这个表情。'),
  varen(54, ['要我转过去吗？背面也画得很认真。', 77]),
  lira.caught(55, '不用！', '……转半圈就行。'),
  think.alone(56, '披风慢了半拍才跟上。这半拍，我每局都替他省掉。'),
  varen(57, ['看完了？', 78]),
  think(58, '没有。'),
  lira(59, '看完了。'),
  varen.soft(60, ['那轮到我了。', 79], ['……你的手我认得。脸，是第一次见。', 80]),

  // Wherever that led, she wants to know where he comes from
  lira.stern.with(varen)(61, '停。先说清楚。', '你是从哪儿来的？'),
  think(62, '他说：rIrizivud。这座城，从来没有人念对过，解说也没有。'),
  lira.pleased(63, '哦，中间多打了一个大写I的那个。'),
  varen.caught(64, ['没有多打。', 81]),
  think(65, '说这句的时候，他看的不是我，是我家的门口。'),
  varen(66, ['劳驾，带我上城墙。', 82], ['看一眼灯，我就知道今晚谁当值。', 83], ['往哪边走？', 84]),
  {
    ...beat(67, 'she shows him a picture of the town by day'),
    bubbles: { 'big_1_2/newPop': says(varen, '这就是你的城？\n城墙呢？', 85) },
  },
  varen(68, ['窗外没有墙。只有灯。', 86], ['……这么多盏，都是给谁留的？', 87]),
  lira(69, '加班的。'),
  varen(70, ['加班。', 88], ['是一位很强的领主？', 89], ['这么多人，为他亮到半夜。', 90]),
  lira.pleased(71, '……全国最强。你站好，我查一下你。'),
  varen.pleased(72, ['查我？', 91], ['可以。', 92], ['写得好的地方，念大声一点。', 93]),
  lira(73, 'V，A，R，E，N……有了。', '先看“性格”。'),
  beat(74, 'on to episode 3'),
];

import {
  dorinInJersey as dorin,
  haldenInBlack,
  kexa,
  lira,
  liraInTheRain,
  quorin,
  think,
  varen,
  varenAtEase,
  varenSmiling,
  varenTheBaker,
} from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';
import { victory } from '../../../kexa';

/** He stands behind the counter, and she has not looked up yet. */
const apprentice = varen.as({ name: '新来的学徒' }).alone;

/** All four hearts: the word itself, and what it costs. */
export const words: Row[] = [
  // 11:46, the bureau: the question, and what she has kept for it
  beat(500, 'caption'),
  think.with(quorin)(
    501,
    '决赛赢了。第二天上午，游戏监管局，听证会。',
    '“关系越简单，处理越轻。”Quorin好心提醒过我。我一个晚上没有睡，想的不是这一句。',
  ),
  haldenInBlack(
    502,
    ['姓名，Varen。担保人，Halden。', 'VrTE_1'],
    ['开始以前，我想请各位把茶喝完。这件事急不得。', 'VrTE_2'],
  ),
  quorin(503, '那我就问一句。', '他是您的什么？'),
  varen.stern(
    504,
    ['她不用回答。', 'VrTE_3'],
    ['窗帘是我烧的，灯是我自己丢的。', 'VrTE_4'],
    ['她只是忘了关机。', 'VrTE_5'],
  ),
  lira.stern.with(varen)(
    505,
    '我没有忘！',
    '第一天晚上，我就是故意不关的！屏幕问我要不要退出，我按了两次“否”！',
  ),
  varenAtEase.caught(506, ['……你说是手滑。', 'VrTE_6']),
  lira.caught(507, '我骗你的。'),
  think.with(quorin)(508, 'Quorin的笔尖，停在最后那一格上面。', '那一格很小，写不下一个夏天。'),
  lira.soft.with(varen)(509, '他是我等的人。'),
  think(510, '我说得很清楚。我以前走到哪儿，都说自己是路过的。'),
  varenAtEase(511, ['再说一遍。', 'VrTE_7']),
  lira.soft(512, '你是我等的人。', '你晚了，我等。你不来，我也等。'),
  varenAtEase.soft(513, ['那我也有一句，请记下来。', 'VrTE_8'], ['她是我回去的地方。', 'VrTE_9']),
  think(514, '他们那座城的名字，翻译过来，就是这一句。'),
  quorin(515, '有人当面说要留他，事先没有人教过。人的账，清了。', '可是灯的账，还是得收。'),
  lira.worried(516, '……什么意思？'),
  quorin.worried(
    517,
    '收完以后，人还在不在，在什么地方，规定里没有写。',
    '我干了三十年。这一句，我没有替您改好听。',
  ),
  varenAtEase(518, ['她说了，就够了。', 'VrTE_10']),
  haldenInBlack.caught(519, ['都记好了，一个字也没有漏。', 'VrTE_11']),
  beat(529),

  // The stage of the finals, the evening before
  beat(530),
  think.alone(531, '我想起昨天晚上。W，E，Q，R。', '最后那一下，我们是一起按的。'),
  kexa(532, ...victory),
  dorin(533, '姐！！我们赢了！！', '你怎么在跟屏幕击掌？！'),
  think(534, '玻璃那一边，有人也把手放了上来。隔着一层屏幕，是热的。'),
  beat(539),

  // The shopping street, later that night
  beat(540),
  think.with(varen)(
    541,
    '局里多给了他一个小时。我们哪儿也没有去，就在商业街上走。',
    '烤红薯，两个。他要了小票。',
  ),
  lira.pleased(542, '明天听证会完了，去吃火锅。你不许迟到。'),
  varenAtEase.caught(543, ['要是我晚了，先吃，别等。', 'VrTE_15']),
  lira.stern(544, '不行。我等你。'),
  think.with(varenAtEase.soft)(
    545,
    '他没有再说话。过了一会儿，他把右边的脸递给了我。',
    '五月的一个早上，我捏过左边。晚上那一下，他说先留着。他留到了今天晚上。',
  ),
  beat(549),

  // The bureau: he gives back a chair
  beat(550),
  haldenInBlack(551, ['时间到了。', 'VrTE_16']),
  varen(552, ['家里那个盒子，还差一张小票。', 'VrTE_17'], ['昨天的红薯。请替我放进去，按日期。', 'VrTE_18']),
  haldenInBlack.caught(553, ['还有没有什么话，要对我说？没有也没关系。', 'VrTE_19']),
  varen.soft.with(haldenInBlack, varen)(554, ['庸医。', 'VrTE_20'], ['那把椅子，我让给你坐。', 'VrTE_21']),
  haldenInBlack.worried.with(haldenInBlack, varen.soft)(555, ['我不坐。我给你留着。', 'VrTE_22']),
  think.with(varenAtEase)(
    556,
    '他每次走，都叫我闭上眼睛。他说，他走的时候不太好看。',
    '这一次他还没有开口，我就说，我不闭。',
  ),
  lira.soft(557, '我要看着你走。', '这样你回来的时候，我才认得是从哪边来的。'),
  think.with(varenSmiling)(558, '他笑了。立绘上没有这个表情。'),
  beat(560, 'he burns away'),
  think.alone(561, '椅子上什么也没有了。', '茶还是热的。'),
  lira.worried.with(quorin)(562, '他在哪儿？'),
  quorin.worried(563, '我不知道。', '这一次，是真的不知道。'),
  lira.soft(564, '那我回家等。', '……火锅，我订的是两位。'),
  beat(579),

  // 15:26, Chengdu, the next May
  beat(580, 'caption'),
  think.alone(
    581,
    '第二年，五月。成都又下雨了。',
    '他的头像一直是灰的。电脑我一次也没有关过。万一他回来，总得有个地方亮着。',
  ),
  think.alone(
    582,
    '局里把星期天还给了Halden，他每个星期天都摆三只碗。',
    '队长给那把反着的椅子换了一颗螺丝。谁也不问我，还要等多久。',
  ),
  liraInTheRain.alone(583, '又忘了带伞。'),
  think.alone(584, '我跑进离我最近的一扇门。', '抬头一看，是“留一块”。从秋天到现在，我都是绕着它走的。'),
  beat(599),

  // The cake shop: the last slice
  beat(600),
  think.alone(601, '门铃响了。店里没有别人，只有一个新来的学徒，背对着我，在擦盘子。'),
  liraInTheRain.alone(602, '你好。还有……草莓的吗？'),
  apprentice(603, ['只剩一块了。', 'VrTE_23']),
  think.alone(604, '我低着头找钱。雨水从我的头发上，滴到柜台上。'),
  apprentice(605, ['给你留的。', 'VrTE_24']),
  think.alone(606, '我的手停住了。', '我不敢抬头。我怕一抬头，他只是一个声音很像的人。'),
  beat(619),

  // The bureau, eight months ago: what happened when she had gone
  beat(620),
  quorin(621, '人都走了，你还站着干什么？'),
  haldenInBlack(622, ['她六岁那年，他给过她一盏灯。那一盏不在他身上，所以今天没有烧掉。', 'VrTE_25']),
  quorin(623, '你要把它拿出来？', '拿出来，她就不记得他了。'),
  haldenInBlack.soft(624, ['不用拿出来。灯点灯，哪一盏也不会少。', 'VrTE_26']),
  quorin(625, '那样点着的，没有火。法师是做不成了。', '落在哪儿也说不准，也许是天边上。'),
  haldenInBlack(626, ['没有关系，够他走回家就行。', 'VrTE_27']),
  quorin(627, '还不能告诉她。告诉了她，就不算她自己在等了。'),
  think.with(haldenInBlack)(628, '他已经在签字了。这是第三次。', '用的是Quorin的笔。'),
  beat(639),

  // The cake shop again: the first paper in this world that has his name
  beat(640),
  think.with(varenTheBaker)(641, '我抬起了头。'),
  think.with(varenTheBaker)(642, '他围着一条白围裙，瘦了一点，鼻子上有面粉。', '袖子挽着，没有冒烟。'),
  varenTheBaker(643, '我晚了。', '晚了八个月。对不起。'),
  liraInTheRain.stern(644, '你怎么不打电话！！'),
  varenTheBaker.caught(645, '我会背你三千局的走位。', '不会背你的电话号码。'),
  liraInTheRain.worried(646, '那你在哪儿？你怎么回来的？！'),
  varenTheBaker(
    647,
    '落在海边。没有火，没有钱，没有身份证。',
    '路我认得，就是有点远。没钱了就停下来，洗碗，烤面包，再往西走。',
  ),
  varenTheBaker(648, '路上有一个Varen模仿大赛，奖金正好够买车票。'),
  liraInTheRain(649, '……第几？'),
  varenTheBaker(650, '第二。'),
  think(651, '我笑了。笑到一半，就不是笑了。'),
  varenTheBaker.caught(652, '昨天晚上到的。你的窗户亮着，我在楼下站了一会儿。', '空着手，不好意思敲门。'),
  liraInTheRain(653, '手给我。'),
  think(654, '他的手一直是热的，从五月热到秋天。', '今天是凉的。就是一只手，跟所有人的一样。'),
  liraInTheRain.soft(655, '我手热。借你放一会儿。'),
  varenTheBaker(656, '放多久？'),
  liraInTheRain.caught(657, '没算过。'),
  beat(658, 'picture card 31'),
  varenTheBaker(659, '蛋糕是我烤的。不太好吃。', '请拿好小票。'),
  think(660, '“草莓蛋糕 × 1。门 × 1。收银员：Varen。”', '在这个世界上，这是第一张写着他名字的纸。'),
  lira(661, '怎么还有一扇门？'),
  varenTheBaker.soft(662, '以前我从屏幕里进来，用不着门。', '现在要用了。'),
  lira(663, '你几点下班？'),
  varenTheBaker(664, '六点。'),
  lira.worried(665, '零点呢？'),
  varenTheBaker(666, '零点，我睡觉。'),
  think(667, '那天晚上，我们吃了火锅。两位。', '睡觉以前，我把灯关了。'),
  beat(669),
  beat(670, 'end card'),
];

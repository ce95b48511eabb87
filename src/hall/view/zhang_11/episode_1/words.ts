import {
  bigFan,
  haldenAtWork as halden,
  lira,
  teoricUnknown as masked,
  nurseLin,
  sunglassesMan,
  teoricWithoutCoat as teoric,
  think,
  toothpickMan,
} from '#game/common/kit/cast';
import { from } from '#game/common/kit/clips';
import { beat, end, type Line, page, panel, type Row, says } from '#game/common/kit/story';

/** He lost five against five, and has not slept well since. */
const opponent = bigFan.as({ name: '牙签男的朋友' });
const proudFriend = sunglassesMan.as({ name: '戴墨镜的朋友' });

const noBets: Line = ['不赌。', from(5, 57)];

export const episode1: Row[] = [
  // 15:06, Tessel cafe: the same two chairs
  beat(100, 'caption'),
  think.with(masked)(
    101,
    '星期六，队长给我发了两个字：“网咖。”',
    '我想，他终于要告诉我，一队那把空椅子归谁了。',
  ),
  masked(102, ['坐。', 1], ['还是你的。', 2]),
  think(
    103,
    '五号机。五月，我在这里赢了一局，有个戴口罩的人把这把椅子推给了我。',
    '后来我才知道，他是全国第一。',
  ),
  toothpickMan.pleased(104, ['哟，“路过的”！', 'laugh_small_qingC_male_04'], '你们坐，你们坐。我站着就行。'),
  lira.startled(105, '你怎么还站着？！', '那一局都过去两个月了！'),
  toothpickMan(106, '习惯了。现在一坐下，反而腿麻。'),
  lira.pleased.with(masked)(107, '老板，E键还是坏的！', '我带了工具，五分钟就能修好。'),
  masked(108, ['别修。', 3]),
  lira(109, '为什么？'),
  masked.soft(110, ['好认。', 4]),
  think(111, '他自己的键盘，一天要擦三遍。', '我不明白，一个坏了的键，有什么好认的。'),
  think(112, '我们打了一局。他的右手一直放在桌子下面，只用左手。', '我还是打了半个小时才赢。'),
  lira(113, '队长，一队那把椅子，定了吗？', '教练说，候补名单上，第一个是我。'),
  masked.caught(114, ['快了。', 5]),
  lira(115, '那你今天叫我出来，是有别的事？'),
  think(116, '他把耳机挂好，看了看，又拿下来重新挂了一遍。'),
  masked(117, ['走走。', 6]),
  beat(119),

  // The river: one sentence falls in
  beat(120),
  think.with(masked)(
    121,
    '从网咖到我家，要沿着河走九分钟。',
    '我不喜欢水。他什么也没有问，走在了靠河的那一边。',
  ),
  lira.pleased(122, '你知道刚才那一局，你为什么会输吗？', '你在等！你一直在等我先动！'),
  lira(123, '你自己教我的：“别等最好的时机。你先动，时机才会来。”'),
  think(124, '难得赢他一次，我一路都在说。从桥头说到桥尾，连手都用上了。'),
  think.alone(126, '说到一半，我发现旁边没有人。'),
  lira.alone(127, '队长！你怎么站在那儿不走了？'),
  think.with(masked.caught)(128, '他站在桥的那一头。我又跑了回去。', '他的样子，像刚刚说完一句很长的话。'),
  masked.caught(129, ['说完了。', 7]),
  lira.startled(130, '你说什么了？！', '我没有听见！你再说一遍！'),
  think(131, '他看了看我，又看了看河。', '一天只说三句话的人，有一句掉进水里了。'),
  masked(132, ['下次。', 8]),
  lira(133, '下次是什么时候？'),
  masked.soft(134, ['你走慢一点的时候。', 9]),
  think(135, '后面的路，我走得比乌龟还慢。', '他一个字也没有再说。'),
  lira.soft(136, '……我还可以再慢一点。'),
  beat(159),

  // The steps: a photo, a rematch, and somebody's dignity
  beat(160),
  think.with(toothpickMan)(
    161,
    '过了桥，要爬一段很长的台阶。我们刚爬到顶上，后面有三个人追了上来。',
    '最前面的是牙签男。我第一次看见他跑。',
  ),
  toothpickMan.caught(162, '等、等等！', '刚才人多，我不好意思说。能不能……合个影？'),
  lira.startled(163, '跟我？'),
  toothpickMan(164, '我跟他们说，嘉年华的冠军五月，就是让我站起来的那个！', '他们不信！'),
  opponent(165, '我不要合影，我要再打一局！', '上次你们五个人，有一个在睡觉，我们还是输了！'),
  proudFriend(166, '我也不合影。我只要我的面子。', '你跟大家说一声，那天你是蒙的，行不行？'),
  lira.pleased(167, '合影，可以。再打一局，也可以。', '面子……我帮你找找。'),
  opponent(168, '那就赌一箱Zinpa！', '谁输，谁喝！'),
  masked(169, noBets),
  opponent(170, '你谁啊？大热天的，戴什么口罩？'),
  think.with(masked)(171, '帽子和口罩中间，只露着一双眼睛。', '他们三个，谁也没有认出来。'),
  proudFriend(172, '不敢？', '那我们赌他不敢！'),
  masked(173, noBets),
  toothpickMan(174, '先拍照，先拍照！', '兄弟，帮个忙，把我拍高一点！'),
  think.with(masked)(175, '全国最值钱的一双手，接过了牙签男的手机。'),
  masked.worried(176, ['往里站。', 12]),
  lira(177, '往里？哪边是里？'),
  think.alone(178, '我背后，就是那段很长的台阶。'),
  beat(189),

  // The comic: a push that was meant for nobody
  page(200),
  page(201, 'the steps, to be pulled up into the sky'),
  panel(202, {
    level: 5,
    height: 2680,
    bubbles: {
      'bg_1/pop01': says(opponent, '我站中间！'),
      'bg_1/pop02': says(proudFriend, '中间是我的！\n我的面子\n站中间！'),
    },
  }),
  panel(203, { level: 5, height: 2850 }, 'her heel finds no step, and somebody runs'),
  panel(204, {
    level: 5,
    height: 3594,
    bubbles: {
      'bg_1/pop04': says(lira, '队长——！', undefined, 'shout'),
      'bg_1/pop05': says(toothpickMan, '那是……\nTeoric？', undefined, 'whisper'),
    },
  }),
  end(205, 5),

  // The hospital: what is he to you?
  beat(300),
  think.with(teoric)(301, '队长替我从台阶上滚了下去，站起来说：“没事。”', '牙签男不信。救护车是他叫的。'),
  toothpickMan.worried(302, '我让全国第一……给我拍照。', '我还叫他“兄弟”。'),
  teoric(303, ['拍好了。', 13]),
  think.alone(304, '他把手机还给牙签男。照片上只有我一个人，旁边有半根牙签。'),
  toothpickMan.worried(305, '……我呢？'),
  think.with(teoric)(
    306,
    '我这才明白。按下去的时候，他没有看他们三个。',
    '他在看我的脚。那只脚，已经踩空了。',
  ),
  nurseLin(307, '右手别动，医生马上就来。', '这位姑娘，是您什么人？'),
  teoric(308, ['队友。', 14]),
  think(309, '他答得太快了，像在家里练过。'),
  nurseLin.pleased(310, '哦，队友。', '队友的眼睛，怎么红成这样？'),
  lira.caught.with(teoric)(311, '台阶上风大！', '你跑过来干什么？我摔一下，最多破点皮！'),
  teoric.stern(312, ['破皮也不行。', 15]),
  think(313, '说完，他想自己站起来。撑了一下，又坐了回去。'),
  lira.worried(314, '我扶你。'),
  teoric(315, '不用。'),
  lira(317, '（又是“不用”。他的脸都白了。）'),

  // “坚持帮他”: he is liked
  lira.stern(319, '你说不用，我听见了。', '我没有说我同意。'),
  think(320, '我钻到他的左胳膊下面，把他架了起来。', '他比看上去重，也比看上去暖和。'),
  teoric(321, '重。'),
  lira.pleased(322, '不重！跟两箱键盘差不多！'),
  think(323, '他不敢把重量放在我身上，我不敢松手。', '一共六步路，我们走了很久。'),
  lira(324, '护士忙不过来，药我来上。', '我修键盘的，手稳。'),
  beat(325, 'a wound to clean and to cover'),
  think.with(teoric)(326, '他的右手，从六月一号起就一直藏着。', '今天，我第一次看清楚它。'),
  lira.worried(327, '疼不疼？'),
  teoric(328, '不疼。'),
  lira(329, '你每次说不疼，都先看窗户。'),
  teoric.worried(330, '……生气了？'),

  // “还是有一点生气”
  lira.stern(332, '有一点！', '手摔坏了怎么办？你一共只有两只！'),
  teoric.soft(333, '手有两只。', '你只有一个。'),
  think(334, '我准备好的气，一下子找不到地方放。'),
  lira.caught(335, '……那我也要气。', '气到你好为止。'),
  teoric(336, '好。'),
  beat(338),

  // “不生气了”
  lira.soft(339, '不生气了。', '下次，换我接你。'),
  beat(340, 'picture card 20'),

  // The plaster
  think.with(teoric)(341, '他低下头，看了看手上的胶布。', '上面印着一只小恐龙。护士说，大人的用完了。'),
  teoric(342, '贴歪了。'),
  lira.caught(343, '它就是这么站的！', '要不，我撕了重贴？'),
  teoric.pleased(344, '……留着。'),
  beat(346),

  // “让他自己起来吧”
  lira(347, '行，你自己起来。我不看。'),
  think.alone(348, '我转过身，看着药柜。', '药柜的玻璃门里，正好有他。'),
  think(349, '第一次没有站起来。第二次也没有。', '我把两只手背到身后，让左手抓住右手。'),
  teoric.pleased(350, '你看了。'),
  lira.caught(351, '没有！', '……站得挺直的。'),
  beat(352),

  // “把医生叫过来”
  lira.stern(353, '医生！这里有个人不听话！！'),
  halden.pleased(354, ['我在走廊那头就听见了，现在整层楼的病人都知道，这里有个人不听话。', 16]),
  teoric(355, '没叫你。'),
  halden(356, ['你从小到大都没有叫过我，每一次都是别人替你叫的。', 17]),
  think.with(halden, teoric)(
    357,
    'Halden弯下腰，把他的胳膊架到自己肩膀上。',
    '他们一个没有说谢谢，一个没有说不客气。',
  ),
  lira.soft(358, '……原来是这么扶的。'),

  // The verdict, and a dirty hand
  think.with(halden)(360, '片子终于出来了。', 'Halden把我叫到走廊的另一头，手里拿着一张纸。'),
  halden(361, ['骨头没有断。你憋着的那口气，现在可以喘出来了。', 18]),
  lira(362, '那他的手腕呢？'),
  halden(363, ['韧带伤了，这个赛季他不能再上场了。', 19], ['可是那只手，本来就只剩下这一个赛季了。', 20]),
  think(364, '五月，我在他的本子上看见过一行字：“T.，最多一个赛季。”', '原来T.就是队长。'),
  lira.worried(365, '那他……不能上场了？'),
  halden.worried(366, ['他可以坐在台下看。我认识他二十年，他从来没有在台下坐过。', 21]),
  think(367, '我低下头。我的手上都是灰，还有一点血，不是我的。'),
  halden.soft(368, ['手给我。', 22], ['今天不量脉搏，我只是想把它擦干净。', 23]),
  think(369, '他擦得很仔细，连指甲缝都没有放过。', '从头到尾，他没有问过我，为什么会跟队长在一起。'),
  lira(370, '你怎么不问我？'),
  halden.worried(371, ['我想问。可是我问了，你就会告诉我。', 24]),
  think(372, '走廊里很安静。他把擦脏的棉球，一个一个数进盘子里。'),
  halden(373, ['回家先吃饭。', 25], ['你中午就没有吃。不用眨眼，我知道。', 26]),

  // Two men over her head
  think.with(teoric)(374, '队长坐在长椅上，右手包得像个馒头。'),
  lira.worried(375, '队长，考核那天我没有来。', '今天，我想告诉你为什么。'),
  teoric.soft(376, '不用。', '你跑着去的。'),
  think(377, '这句话，他在体育馆后面说过一次。', '我还以为，听第二遍，鼻子就不会酸了。'),
  lira.soft(378, '那……你好好休息，我回去了。'),
  teoric(379, ['我送她。', 27]),
  halden.pleased(380, ['你现在连鞋带都系不了。我送她，我就住在她对面。', 28]),
  teoric(381, ['我路过。', 29]),
  halden(382, ['那条路只通到她家门口，你每次都路过。', 30]),
  think(383, '他们说得都很客气，谁也没有看谁。', '我站在中间，刚好到他们两个的肩膀。'),
  lira.stern(384, '你，回病房躺下！你，上班！', '我自己走！'),
  think.alone(385, '出了医院，手机亮了。是Varen：“星期一，不要答应别人。”'),
  think.alone(
    386,
    '我没有马上回。我在想教练念的那张候补名单。',
    '他说：“一队缺谁，就叫谁。……最好谁也别缺。”',
  ),
  think.alone(387, '现在，缺了两个。'),
  beat(389),
  beat(390, 'on to episode 2'),
];

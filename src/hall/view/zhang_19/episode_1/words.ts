import { lira, teoricInPrivate as teoric, think } from '#game/common/kit/cast';
import { me, them, written } from '#game/common/kit/chat/messages';
import { beat, type Row } from '#game/common/kit/story';

export const thanks = written(
  'pack/chapter20/',
  them('01', '护腕。你织的？'),
  me('02', '嗯，你喜欢吗？'),
  them('03', '戴着。谢谢。'),
  me('04', '不客气，你喜欢就好。'),
  them('05', '明天。带你出去。'),
  me('06', '好啊，去哪里？'),
  them('07', '用得上它的地方。'),
);

export const episode1: Row[] = [
  // 09:12, the archery hall: he has a new wristband, and she has a bow
  beat(100, 'the chat'),
  think.with(teoric)(
    141,
    '如果那天他要的是再来一个赛季，他的右手就会戴着我织的护腕，来学射箭。',
    'Halden说，打完这个赛季，这只手就退休了，该学着拿点别的东西。',
  ),
  lira.with(teoric)(142, '你还会射箭？'),
  teoric(143, '会一点。'),
  think(144, '他拉开弓，吸了一口气，松手。箭插在正中间。', '他没有看靶子。他在看我有没有看。'),
  teoric.pleased(145, '看懂了？'),
  lira.pleased(146, '看懂了！不就是瞄准，松手嘛！', '跟打游戏一样！'),
  think.alone(147, '我接过弓。键盘没有这么重。'),
  teoric(148, '闭一只眼。'),
  lira.caught(152, '（他没有说是哪一只。）'),

  // “闭左眼”
  think.with(teoric)(154, '我闭上左眼。靶子往旁边跳了一步。'),
  teoric(155, '反了。'),
  lira(156, '别人都是闭左眼的！'),
  teoric(157, '你左眼准。', '你看屏幕，头偏右。'),
  lira.caught(158, '我自己都不知道！', '……可是我的右眼，不会一个人闭。'),
  think(159, '他伸出手，替我盖住了右眼。', '现在，我的左眼也不想看靶子了。'),
  beat(160),

  // “闭右眼”
  think.with(teoric)(161, '我闭上右眼。靶子站在那里，一动不动。'),
  teoric(162, '对。你左眼准。'),
  lira.pleased(163, '看见没有？这叫天赋！', '（我是猜的。）'),

  // Two arrows
  think.alone(164, '第一箭，射中了天花板。'),
  lira.caught.with(teoric)(165, '今天风有点大。'),
  teoric(166, '这是室内。'),
  think(167, '第二箭没有飞出去。', '它掉在了我的鞋上。'),
  teoric.caught(168, '……还来吗？'),
  lira(169, '（当然来。可是，怎么来？）'),

  // “你教我吧”
  teoric(171, '好。'),
  think.with(teoric)(172, '他站到我身后，一只手托住我的胳膊，一只手盖住我拉弦的手。'),
  teoric(173, '肘，抬高。'),
  lira(174, '这样？'),
  teoric(175, '肩，放松。'),
  lira(176, '放松不了！'),
  teoric(177, '为什么？'),
  lira.caught(178, '……弓太重了。'),
  think(179, '弓的重量，现在有一大半在他手里。'),
  beat(180),

  // “其实刚刚两箭都是热身”
  lira.pleased.with(teoric)(181, '看好了，这一箭才算！'),
  think.with(teoric)(182, '第三箭飞得特别漂亮。它飞过五号靶，飞过后面的网，再也没有回来。'),
  teoric.pleased(183, '热身。还要几箭？'),
  lira.caught(184, '……大概，一百箭。'),
  teoric(185, '箭不够。'),
  think(186, '他数了数剩下的箭，站到我身后，替我托住了弓。'),
  teoric(187, '一起。'),

  // What one holds on to
  think.with(teoric)(188, '我们一起拉开了弦。弓一点一点地弯下来。'),
  teoric(189, '先呼吸。', '再松手。'),
  lira.worried(190, '我松不开。一松手，它就没有了。'),
  think(191, '他没有马上说话。', '他打了七年比赛。Halden说，只剩这一个赛季，多一天都不行。'),
  teoric.worried(192, '……我也松不开。'),
  think(193, '我知道，他说的不是箭。'),
  lira.soft(194, '可是你看，箭飞走了，弓还在手里。', '人也还在旁边。'),
  teoric.soft(195, '嗯。'),
  think(196, '我吸了一口气。他也吸了一口气。', '没有人喊“现在”。我们一起松了手。'),
  beat(200, 'picture card 43'),
  think.alone(201, '箭插在靶子的正中间。', '六号靶。我们是五号。'),
  teoric(202, '中了。'),
  lira.startled(203, '那是人家的靶子！'),
  teoric.pleased(204, '也是中间。'),
  think(205, '六号的大叔放下弓，为我们鼓了掌。', '鼓完了，队长还站在我身后，一步也没有退。'),
  teoric(206, '怎么了？'),
  lira.caught(207, '（靶子很远。他很近。）'),

  // “你离我太近了”
  teoric.caught(209, '这样才教得准。'),
  lira(210, '那你教呀。'),
  think.with(teoric)(211, '他没有动。我也没有动。', '弓还躺在地上。'),
  lira.caught.with(teoric)(212, '……你现在教的是什么？'),
  teoric(213, '呼吸。'),
  beat(220),

  // “没什么”
  teoric.caught(221, '心跳很快。', '……我也是。'),

  // What is written inside
  lira.caught.with(teoric)(222, '再、再来一局！'),
  think.alone(223, '我们射了一个上午。五号靶干干净净，六号靶插满了。', '六号的大叔自己搬去了七号。'),
  lira.with(teoric)(224, '要不，我们也换到六号去？'),
  teoric(225, '不换。'),
  lira(226, '为什么？'),
  teoric.pleased(227, '换了，你就中七号。'),
  think.with(teoric)(238, '中午，他摘下护腕，翻过来，看了很久。', '我忘了。里面有我绣的四个字。'),
  teoric(239, '“打完归我。”'),
  lira.caught(240, '我、我说的是护腕！'),
  teoric(241, '护腕不打比赛。'),
  think(
    242,
    '他说得对。我绣的时候，想的是里面的那只手。',
    '它给我开过门，搬过箱子，接住过我。等它打完了，就该轮到我了。',
  ),
  lira.soft(243, '……那你给不给？'),
  think(244, '他把右手伸了过来。'),
  lira(245, '赛季还没有打完呢！'),
  teoric.soft(246, '先借你。'),
  beat(249),
  beat(250, 'end card'),
];

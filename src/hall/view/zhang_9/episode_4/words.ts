import { dorin, lira, mirela, teoric, think, varen, varenFlickering } from '#game/common/kit/cast';
import { beat, end, page, panel, type Row, says } from '#game/common/kit/story';

export const episode4: Row[] = [
  // The comic: the last row of the hall, and nobody sits
  page(100),
  page(101, 'the hall'),
  panel(102, {
    level: 1,
    height: 2600,
    bubbles: {
      'bg_4/pop01': says(lira, '队长！！\n加油！！', undefined, 'shout'),
      'bg_4/pop03': says(lira, '他刚才\n是不是看了\n我一眼？！'),
      // It pops when she has risen into the picture.
      'bg_4/pop02': says(lira, '看这边！\n这边！！', undefined, 'shout'),
    },
  }),
  panel(103, {
    level: 1,
    height: 2020,
    bubbles: {
      'bg_4/pop04': says(varen, '你冷静一点。'),
      'bg_4/pop05': says(lira, '我很冷静！！', undefined, 'shout'),
      'bg_4/pop06': says(lira, '我只是冷静地\n站到了椅子上！'),
      'bg_4/pop07': says(varen, '女人心，\n海底针。\n……谁掉的？', 134),
    },
  }),
  panel(104, {
    level: 1,
    height: ({ height }) => 3900 + 0.2 * height,
    bubbles: {
      'bg_4/pop08': says(dorin, '姐！！你们怎么\n坐这么后面？！'),
      'bg_4/pop09': says(varen, '来晚了。\n只剩后面。', 135),
      'bg_4/pop10': says(varen, '你来得正好。\n拉住她，不然\n她要冲上台了。', 136),
      'bg_4/pop11': says(dorin, '交给我！！'),
      'bg_4/pop12': says(varen, '你答应我，\n我们一起\n看住她。', 137),
      'bg_4/pop13': says(dorin, '我答……啊啊啊\n是队长！！', undefined, 'shout'),
    },
  }),
  end(105, 1),
  page(106),
  page(107, 'the hall again'),
  panel(108, {
    level: 5,
    height: 1624,
    bubbles: {
      'bg_4/pop14': says(lira, '上啊！！', undefined, 'shout'),
      'bg_4/pop15': says(dorin, '上啊！！！', undefined, 'shout'),
      'bg_4/pop16': { text: '赢啦——！！', mood: 'shout' },
    },
  }),
  panel(109, {
    level: 5,
    height: ({ height }) => 1620 + 0.35 * height,
    bubbles: {
      'bg_4/pop17': says(varen, '我还能靠谁？\n现在走，\n来得及吗？', 138),
      'bg_4/pop18': says(varen, '我不认识她们。\n我是来看灯的。', 139),
    },
  }),
  end(110, 5),

  // 17:12, a corridor: two men who have the same hands
  beat(200, 'picture card 18, then the caption'),
  think.with(varen)(
    201,
    '赢了。我和Dorin站在椅子上，给周围三排的人讲解了两局。',
    '现在我的嗓子像一把旧键盘。',
  ),
  varen(202, ['走吧，走后门。前门的人，都认得你了。', 140]),
  mirela.pleased(203, ['姐妹，最后一排，看得清吗？', 'laugh_small_chengC_female_01']),
  lira(204, '看得清。第二局你往左边躲，躲早了。'),
  mirela.stern(205, ['……', 'en_uncertain_chengC_female_04'], '你还是坐远一点好。'),
  varen(206, ['有人来了。', 141]),
  teoric(207, ['第三局，看出来了吗？', 142]),
  think(208, '他是从台上直接过来的，队服都没有换。右手插在口袋里。'),
  think(209, '他问的不是比分。'),
  lira.with(varen)(210, '……你换了握鼠标的方法。'),
  teoric.pleased(211, ['全场只有你看出来。', 143]),
  lira.worried.with(teoric)(212, '是手腕疼吗？'),
  teoric(213, ['位置还留着。', 144]),
  think(214, '我问的是手。他答的是椅子。'),
  lira(215, 'Mirela坐着呢。'),
  teoric(216, ['不是那把。', 145], ['我旁边那把。', 146]),
  lira.worried(217, '考核那天我没有到。你不问我为什么？'),
  teoric.soft(218, ['那天你是跑着去的。', 147], ['够了。', 148]),
  think(219, '我准备了十天的道歉，一句也没有用上。', '我只好看着地板，说了一个“嗯”。'),
  teoric.stern.with(teoric, varen)(220, ['你。点火以前，左肩先动。', 149], ['游戏里也是。', 150]),
  lira.caught.with(teoric, varen)(221, '他、他是模仿大赛的！第二名！学得特别像！'),
  teoric.with(teoric, varen)(222, ['我没问。', 151]),
  think.with(teoric.stern, varen.stern)(223, '走廊很窄。他们两个都没有看对方的脸，都在看对方的手。'),
  teoric.with(teoric, varen)(224, ['我当过你。两年。', 152]),
  varen.caught.with(teoric, varen)(225, ['……原来还有你。', 153]),
  think.with(teoric, varen)(
    226,
    '为了弄懂我是怎么打的，队长用了两年Varen。',
    '可是我们五月才见面。我站在中间，忽然算不清楚了。',
  ),
  varen.stern.with(teoric, varen)(227, ['说完了？', 154]),
  think.with(teoric.worried)(228, '队长点点头，给我们让开了路。', '我走出去很远，还没有听见他的脚步声。'),
  beat(239),

  // Outside: somebody walks too fast
  beat(240),
  think.with(varen.stern)(241, '出了体育馆，Varen走得很快。我要小跑，才跟得上他。'),
  lira.worried(242, 'Varen！你等等我呀！'),
  dorin.caught(243, ['姐！我突然想起来，我家的鱼还没有喂！', 'awkward_short_qingB_female_05']),
  lira(244, '你什么时候养鱼了？'),
  dorin(245, '我现在就去买！！'),
  think.with(varen)(246, '她跑了。', 'Varen在路口停了下来，等我走到他旁边。'),
  think(247, '绿灯亮了。', '我们两个，谁也没有动。'),
  beat(269),

  // 17:57, the shopping street: the question
  beat(270, 'caption'),
  think.with(varen)(271, '商业街上什么都在响。卖糖的在喊，卖手机壳的在唱。', '只有他不说话。'),
  lira.pleased(272, '快看，草莓蛋糕！'),
  think(273, '他看了一眼。', '平时，他要看到店员出来问。'),
  lira.worried(274, '今天赢了呀。你不高兴？'),
  varen.caught(275, ['高兴。', 158]),
  think(278, '他说“高兴”，说得像在替别人签收。我得说点什么。'),

  // “你是不是累了？”
  varen.worried(281, ['嗯。有一点。', 159]),
  think(282, '他从来不说累。我应该再问一句的。'),
  lira(283, '那我们早点回去吧。'),
  beat(284),

  // “要不我们去吃点东西吧”
  varen(285, ['吃什么？', 160]),
  lira.pleased(286, '火锅！庆祝一下！'),
  think(287, '我们经过一家店的橱窗。玻璃里有两个人，一高一矮。', '有那么一下，只剩下我一个。'),
  lira.worried(288, '……你刚才是不是变淡了？'),
  varen.caught(289, ['今天下午，我看了你很久。', 161]),
  lira.caught(290, '我问的不是这个！'),
  think(291, '他停下来，转过身。街上那么吵，我还是听清了每一个字。'),
  varen(299, ['你希望我回去吗？回我来的地方。', 162]),

  // “希望”
  lira.soft(302, '希望呀。回去了，你每天都有灯，就不会再变淡了。'),
  varen(303, ['好。', 163]),
  think(304, '他点点头，好像听懂了。', '过了很久我才知道，他只听见了前面两个字。'),
  beat(306),

  // “不希望”
  think(307, '我还没有开始想，话就已经出去了。'),
  varen(308, ['再说一遍。', 164]),
  lira.caught(309, '不希望！', '你走了，谁跟我抢鸡腿！'),
  think(310, '路灯亮了。一整条街，一下子全亮了。'),
  varen(311, ['走。吃火锅。', 165]),
  think(312, '他又走得很快。', '这一次，他牵着我。'),
  beat(329),

  // A hot-pot place with one table free
  beat(330),
  think.with(varen)(331, '火锅店只剩下一张桌子，靠着窗户。'),
  lira(332, '红的那边很辣！你先吃白的！'),
  think(333, '他夹起一片毛肚，放进红汤，数到七，放进嘴里。', '然后他很久没有说话。'),
  lira(334, '烫着了吧？'),
  varen(335, ['这叫勇气。', 166]),
  lira.pleased(336, '勇气要不要喝冰水？'),
  think.with(varenFlickering)(337, '他伸手去拿杯子。隔着他的手，我看见了杯子上的花。'),
  think(338, '他想把手收回去。', '我先把我的手放了上去。'),
  lira.caught(339, '我手冷。借我放一会儿。'),
  varenFlickering(340, ['放多久？', 167]),
  lira.soft(341, '放到不冷为止。'),
  think.with(varen.soft)(342, '锅里的毛肚早就煮老了。', '他的手，慢慢地又看得清了。'),
  varen(343, ['劳驾，小票给我。', 168]),
  beat(349),

  // The shopping street once more
  beat(350),
  think.with(varen)(351, '回去的路上，他一直在看那张小票。'),
  lira(352, '多收钱了？'),
  think(353, '他摇摇头，把最上面那一行指给我看。', '“六月二十日。两位。”'),
  beat(354),

  // “你又开始装深沉”
  think.with(varen.stern)(355, '他想了想，把两只手背到身后，脸板得更严肃了。'),
  lira.pleased(356, '哈哈哈！这是教练！'),
  think.with(varen)(357, '他又学了王大爷锁门，学了Dorin喂鱼。', '我笑得蹲在路边，站不起来。'),
  lira.pleased(358, '再来一个！学队长！'),
  think(359, '他没有学。', '他把我拉了起来，说，走吧。'),
  think.with(varen.caught)(360, '他刚才好像有话要问我。', '等我笑完，他已经不问了。'),
  beat(379),

  // 20:03, the dormitory: three messages
  beat(380, 'caption'),
  think(381, '看一场比赛，比打一场还累。澡也洗了，灯也关了。'),
  // She talks in her sleep, in the bed below.
  dorin(382, '姐……漂亮……上啊……'),
  think(383, 'Dorin已经睡着了，还在梦里看比赛。', '我也正要睡，手机亮了。'),
  think(384, '是Halden：“这个星期天，还在生气吗？”'),
  think(385, '又亮了。是队长：“明天六点。”'),
  think(386, '第三次。是Varen：“睡了没。”'),
  lira(387, '你们是商量好的吗……'),
  think(388, '三条消息，我一条也没有回。', '可是每一条，我都看了三遍。'),
  dorin(389, ['姐……是哪一个呀……', 'en_uncertain_qingB_female_01']),
  lira.caught(390, '睡你的觉！'),
  think(391, '我把手机扣在枕头边上，闭上眼睛。'),
  think(392, '它又亮了。光从底下漏出来，照着天花板。', '我没有翻过来看是谁。'),
  think(393, '我只是在想，我希望是谁。'),
  beat(399, 'end card'),
  beat(400),
];

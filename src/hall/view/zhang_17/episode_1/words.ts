import { haldenSwimming as halden, liraSwimming as lira, think } from '#game/common/kit/cast';
import { me, them, written } from '#game/common/kit/chat/messages';
import { beat, type Row } from '#game/common/kit/story';

export const present = written(
  'pack/chapter16/',
  them('01', '为什么送我一条泳裤？'),
  me('02', '因为觉得很合适你啊！'),
  them('03', '你又没有见过我穿，怎么知道合不合适？', { height: 137 }),
  me('04', '猜的呀，嘿嘿！我先去训练了，迟到要跑十圈！', { height: 180 }),
  them('05', '路上慢一点。'),
  me('06', '周末一起去游泳吧，穿上它！'),
  them('07', '好。我去剪标签。'),
  me('08', '那周末见！'),
);

export const episode1: Row[] = [
  beat(100, 'the chat'),

  // 13:27, the pool: she has invited him, and cannot swim
  think.alone(141, '如果那天晚上我也开关了两下灯，那么星期天，我会套着儿童救生圈，坐在游泳馆里。'),
  think.with(halden)(
    142,
    '然后Halden从更衣室里出来了。',
    '我不会游泳。我送他泳裤的时候，也没有想过，自己要看。',
  ),
  halden(143, '我先游一个来回，你坐在这里数，不要下水。'),
  lira.pleased(144, '你去吧！我给你喊……'),
  think.with(halden)(145, '他游过去，又游回来了。', '“加油”的“油”字，我还没有喊完。'),
  lira.startled.with(halden)(146, '你怎么游得这么快？！'),
  halden(147, '十岁那年学的，学了整整一个夏天。', '第三道那位先生，请您用嘴吸气，用鼻子呼气。'),
  think(148, '第三道的先生换了一口气，真的快了。', '医生到哪儿都在上班。'),
  lira(149, '你那时候那么喜欢游泳？'),
  halden.caught(150, '……那年夏天比较热。'),
  think(160, '他站得特别直，比墙上那把水深尺还直。', '我正想问，他又下水了。'),

  // The other end: a ring drifts, and a leg gives way
  think.alone(161, '我把脚放进水里，又把自己放了进去。', '等我抬起头，救生圈已经漂到了池子的另一头。'),
  lira.worried.alone(162, 'Halden！这边好像很深！'),
  halden.alone(163, '你不要踢水，抓住圈，我现在就过来。'),
  think.alone(164, '我没有踢水。是我的腿自己抽筋了。', '救生圈翻了过去。'),
  think.alone(165, '水没过了头顶。什么声音都没有了。'),
  think.alone(166, '很冷，很黑。不像是这里的水。', '我好像来过这个地方。'),
  think.alone(167, '然后，有一只手抓住了我。'),
  halden.worried(168, '抓到了。', '……这一次，抓到了。'),
  beat(172, 'picture card 39'),
  lira.caught.with(halden)(174, '（等一下。我们是不是贴得太近了？）'),

  // “立马推开他”
  think.with(halden)(176, '我一把推开了他。', '然后，我又沉了下去。'),
  think.with(halden)(177, '他叹了一口气，把我捞起来，像捞一片煮过头的毛肚。'),
  lira.caught.with(halden)(178, '我就是试试，你还在不在。'),
  halden(179, '在。你不用试第三次。'),
  beat(180),

  // “生命重要，抱着就抱着吧”
  think.with(halden)(181, '我抱紧了他的脖子。脸可以不要，命得要。'),
  lira.worried.with(halden)(182, '不许松手！这里到底有多深？！'),
  halden(183, '一米二。'),
  think(184, '我把脚慢慢放下去。', '脚踩到了地。水只到我的胸口。'),
  lira.caught(185, '……那你也先别松。'),

  // What he remembers for her
  think.with(halden)(186, '他把我抱到池子边上，给我揉抽筋的那条腿。'),
  halden(187, '下次抽筋，先不要怕，把脚尖往自己这边扳。'),
  lira.worried(188, '我不是怕抽筋，我是怕水。', '从小就怕。你说我掉进过河里，我一点也想不起来。'),
  think.with(halden.worried)(189, '他的手停了一下。'),
  halden.worried(190, '想不起来也好，那天的水很急。'),
  lira(191, '可是你才讲了一半，就睡着了！'),
  halden(192, '另外一半，我替你记着。'),
  think(193, '我等着他往下讲。他没有往下讲。', '我六岁的时候，他十岁。'),
  lira.soft(194, '你那年学游泳，是因为我？'),
  halden.caught(195, '……是因为天气热。'),
  lira.worried(196, '可是后来我再也没有掉进去过。你白学了十四年！'),
  halden(197, '刚才用上了。'),
  think(198, '游泳馆里很吵。我半天没有说话。', '脸上全是水，幸好分不出来。'),
  halden(199, '不过，我也不能每次都游得这么快。', '你要不要我教你？'),
  lira(201, '（他把手伸在水面上，手心朝上。）'),

  // “要”
  lira.pleased.with(halden)(203, '要！'),
  halden(204, '那第一课，你躺下来，相信背后有一只手。'),
  lira(205, '就这样？不用蹬腿？'),
  halden(206, '不用。这一课最难。'),
  think(207, '水托着我，他的手托着水。', '我睁着眼睛，看了很久的天花板。'),
  lira.worried(208, '你把手拿开了没有？'),
  halden.soft(209, '没有。今天都不拿开。'),
  beat(210),

  // “不要”
  lira.worried.with(halden)(211, '今天不要。……明年再说。'),
  halden(212, '好，那就明年。'),
  think(213, '他上了岸，在我旁边坐下来，也只把脚放进水里。'),
  lira(214, '你去游呀！不用陪我！'),
  halden.soft(215, '我学会游泳，就是为了待在你旁边。在这里也一样。'),

  // The ring comes back
  think.with(halden)(216, '那个儿童救生圈自己漂了回来，停在我们脚边。'),
  think.with(halden)(217, '广播说，还有十分钟清场。谁也没有先站起来。'),
  lira.with(halden)(218, '对了，你还没有说，泳裤到底合不合适？'),
  halden.caught(219, '有一点紧。'),
  lira(220, '那你怎么不早说？！'),
  halden(221, '因为是你送的。'),
  think(222, '他站起来，把毛巾披在我头上，擦了两下。'),
  halden(223, '下个星期天，我还想来。'),
  lira.pleased(224, '这是医嘱吗？'),
  halden.pleased(225, '不是，是我想。', '手给我，地上滑。'),
  think(226, '我低头看了看。', '地是干的。'),
  beat(229),
  beat(230, 'end card'),
];

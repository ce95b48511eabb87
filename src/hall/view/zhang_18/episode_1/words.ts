import { lira, quorin, think, varen } from '#game/common/kit/cast';
import { me, them, written } from '#game/common/kit/chat/messages';
import { beat, type Row } from '#game/common/kit/story';

export const order = written(
  'pack/chapter14/',
  them('01', '晚上送我，不许哭。'),
  me('02', '好的，那下次不送了。'),
  them('04', '要送。'),
  them('05', '今天去监管局换证。'),
  them('06', '你陪我。'),
  me('07', '我看看我的行程安排。'),
  them('08', '我看过了。你没有安排。'),
  me('09', '知道了知道了，真是霸道。'),
);

export const episode1: Row[] = [
  // 12:21, the training room: an order
  beat(100, 'caption'),
  think.alone(
    101,
    '如果那天我说的是“每天”，那么Varen每天早上来，零点以前回他自己的城市。',
    '每天晚上，我送他到屏幕前面。',
    '昨天送完，我的键盘又进水了。',
  ),
  beat(102, 'a message'),
  beat(130, 'the chat'),
  beat(139),

  // 18:56, the bureau: two machines, for testing only
  beat(140, 'caption'),
  think.alone(141, '在监管局换一张证，要从中午排到晚上。', '等候室里只有两台游戏机，上面贴着：“仅供测试”。'),
  lira.pleased.with(varen)(142, '那我们帮他们测试一下？'),
  quorin(143, '二位请便。', '测试也是工作。'),
  varen.pleased(144, '在我们那儿，输一局，就欠一局。'),
  think.with(varen)(
    145,
    '半个小时以后，整个监管局都输给我了，连Quorin也输了三局。',
    '只有他，我一局也没有赢过。',
  ),
  lira.startled(146, '你怎么每次都知道我要往左？！'),
  varen.soft(147, '你往左以前，先咬嘴唇。'),
  think(148, '他说这句话的时候，看的是我，不是屏幕。', '然后他又赢了一局。'),
  lira.stern(150, '（不能再输了。我只剩最后一招。）'),

  // “咬他”
  think.with(varen)(152, '我咬了他的胳膊。', '他低头看着自己的袖子，忘了还在打。'),
  lira.pleased(153, '灯灭了！我赢了！！'),
  varen(154, '……你咬了我。'),
  lira(155, '这叫战术！'),
  quorin(156, '咬伤异世界来客，一次。', '这个，我登记在哪一栏？'),
  varen(157, '关系。'),
  beat(160),

  // “拔电源”
  think.with(varen)(161, '我蹲下去系鞋带，顺手拔了一根线。'),
  varen(162, '我的城停电了。'),
  lira.caught(163, '哎呀，这里的电怎么这么差！'),
  varen(164, '你那半边还亮着。'),
  quorin(165, '二位，那是公家的电。'),

  think.with(varen)(166, '等候室里一下子安静了。', '前面排队的人，都把椅子转了过来。'),
  varen.stern(168, '这一局不算。你欠我的，回家还。'),
  lira.caught(169, '你小声一点！'),
  quorin(170, '四十七号。您的证续好了，还是“走读”，零点以前回去。'),
  lira.worried.with(quorin)(171, '能不能……写晚一点点？'),
  quorin(172, '规定是死的。', '不过，灯是我一盏一盏数的。数到他那一盏，总要五分钟。'),
  think.with(quorin)(173, '她说完，喝了一口茶，叫了下一个号。'),
  beat(189),

  // Her bedroom: a debt is collected
  beat(190),
  think.with(varen)(191, '吃完饭，回到我的房间，已经十一点了。', '他坐在我的电脑前面，等我还债。'),
  lira.with(varen)(192, '怎么还呀？'),
  varen(193, '再打一局。你赢了，就不用还。'),
  lira(194, '我又赢不了你！'),
  varen.pleased(195, '我知道。'),
  beat(205, 'he remembers how the last game ended'),

  // She bit him
  varen(199, '这次不许咬人。'),
  lira.caught(200, '我就咬了一下！'),
  varen(201, '还有印子。'),
  think(202, '他把袖子卷起来给我看，指得很认真。', '那儿什么也没有。'),
  lira(203, '那……我给你吹吹？'),
  varen(204, '有劳。'),
  beat(206),

  // She pulled the plug
  think.with(varen)(213, '他先趴到桌子底下，用胶带把插头粘在了墙上。', '一共粘了六层。'),
  lira.with(varen)(214, '你这是防谁呢！'),

  think.with(varen)(215, '那一局，我又快输了。', '我没有别的办法，只好从后面捂住了他的眼睛。'),
  lira.pleased.with(varen)(216, '看你这回怎么赢！'),
  beat(210, 'picture card 37'),
  think.with(varen)(217, '捂住了我才想起来，我也没有手打了。', '他就这样，把我的灯灭了。'),
  lira.with(varen)(218, '你偷看！'),
  varen(219, '不用看。', '你的灯在哪儿，我闭着眼睛也找得到。'),
  think(220, '我的手还在他脸上。', '我想收回来，他抓住了。'),
  varen.pleased(221, '你怕痒吗？'),
  lira.startled(225, '（他在笑。我没有见过他这样笑。）'),

  // “假装反攻”
  think.with(varen)(227, '我先动手了。他从椅子上滑了下去。'),
  varen.stern(228, '住手。我是有身份的人。'),
  lira.pleased(229, '哈！会点火的大法师，怕痒！'),
  think(230, '我得意了整整一句话。'),
  varen(231, '说完了？'),
  lira.pleased(232, '还没有！我还有……哈哈哈哈哈！'),
  beat(235),

  // “求饶”
  lira.pleased.with(varen)(236, '哈哈哈！我投降！你要什么都行！'),
  varen.pleased(237, '什么都行？'),
  lira.caught(238, '……贵的不行。'),
  varen(239, '很贵。'),

  think.with(varen)(240, '等我们笑够了，已经十一点五十九分。', '两个人并排坐在地板上，谁也没有力气站起来。'),
  lira.worried(241, '你该走了。'),
  varen(242, '债还没有收。'),
  lira(243, '你到底要什么呀？'),
  varen.soft(244, '五分钟。', '零点以后的你，我很久没有见过了。'),
  think(245, '零点到了。他没有动。', '监管局里，有人正在一盏一盏地数灯，数得很慢。'),
  lira.caught(246, '零点以后的我，也没有什么特别的。'),
  varen.pleased(247, '头发乱了。眼睛困了。', '还不肯睡。'),
  lira.soft(248, '因为你还没走呀。'),
  think.with(varen)(251, '零点零五分，他站了起来。', '这一次，我没有哭。'),
  varen(252, '明天见，我的玩家。'),
  think.alone(253, '屏幕暗了。他的手柄旁边，留着一张欠条，是替我写的。'),
  think.alone(254, '“Lira，欠五分钟。”', '“每天。”'),
  lira.soft.alone(255, '……真是霸道。'),
  beat(259),
  beat(260, 'end card'),
];

import { dorin, lira, think, varen } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

export const episode3: Row[] = [
  // 17:31, the canteen: two tickets for a week of washing-up
  beat(100, 'caption'),
  think.with(varen)(101, '星期五的晚饭有鸡腿。Varen在我对面坐下，没有看鸡腿。'),
  lira(102, '你怎么不吃？'),
  varen(103, ['先办正事。', 101]),
  think(104, '他擦干净桌子，又擦干净手，从怀里拿出一样东西。'),
  beat(105, 'a ticket'),
  think.alone(106, '是一张入场券。V.O.R.X的比赛，明天下午两点。'),
  lira.startled.alone(107, '你哪里来的钱？！'),
  beat(108, 'she pockets it'),
  varen.pleased(109, ['我替食堂洗了一个星期的碗。', 102], ['阿姨说，像我这么洗碗的人，应该出去走走。', 103]),
  lira(110, '你不是最不爱看那个……'),
  varen(111, ['那个打游戏的。', 104]),
  lira(112, '那你还要去看他？'),
  varen.soft(113, ['我不看他。', 105], ['我想看看，你看别人的时候，是什么样子。', 106]),
  think(114, '我手里的鸡腿停在了半路上。'),
  varen(115, ['怎么，你不想去？', 107]),

  // “没有啊。”
  varen(118, ['你答得太快了。', 108]),
  lira.stern(119, '想去看比赛，还不行啊？'),
  varen(120, ['看比赛，还是看他？', 109]),
  think(121, '我喝了一口汤。又喝了一口。'),
  lira.caught(122, '……看比赛！'),
  varen.caught(123, ['这次又太慢了。', 110]),
  beat(126),

  // “可以不去吗？”
  lira.worried.with(varen)(127, '我要是没有考零分，现在也坐在那个台上。', '坐在下面看，我怕我会难受。'),
  varen(128, ['难受也可以去。我坐你旁边。', 111]),
  lira(129, '有没有不用难受的办法？'),
  varen(130, ['有。', 112]),
  think(131, '他放下筷子，坐直了。', '我就知道，后面没有好事。'),
  varen.pleased(132, ['这个星期，是谁陪你练到熄灯的？', 113]),
  lira.caught(133, '……你。'),
  varen(145, ['叫一声“师父”，就准你不去。', 114]),

  // “叫”
  lira(148, '师父。'),
  think(149, '他手里的筷子掉了一根。'),
  varen.pleased(150, ['再叫一声。', 115]),
  lira.pleased(151, '师父！'),
  think.with(varen)(152, '他站起来，给我添了一碗饭，给邻桌添了一碗饭，给教练也添了一碗。'),
  lira.pleased(153, '那明天，我可以不去了吧？'),
  varen(154, ['去哪里？', 116]),
  lira(155, '看比赛呀！'),
  varen.pleased(156, ['当然要去。师父带你去。', 117]),
  beat(160),

  // “宁死不屈”
  lira.stern.with(varen)(161, '师父？你做梦！'),
  varen(162, ['那就去。', 118]),
  lira.stern(163, '去就去！'),
  think.with(varen.pleased)(164, '说完我才发现，是我输了。'),

  dorin.pleased(
    166,
    ['姐！！你明天也去？！', 'wa_surprised_qingB_female_02'],
    '我三个月以前就买票了！！我连哭的手帕都准备好了！',
  ),
  lira(167, '万一他们赢了呢？'),
  dorin(168, '赢了也哭！！'),

  // How to get there
  think.with(varen)(180, 'Varen把他自己的那张票举起来，对着灯看，看完正面，又看背面。'),
  lira(181, '你看什么呢？'),
  varen(182, ['上面有日期。', 119]),
  lira(183, '票上当然有日期！'),
  varen.pleased(184, ['那就谁也不能说，我没有来过。', 120]),
  think(185, '他说得很高兴。', '我不知道为什么，没有笑出来。'),
  varen(195, ['明天，你打算怎么去？', 121]),

  // “自己去”
  varen.caught(199, ['随便。', 122]),
  think.with(varen)(200, '第二天，我一点钟出门。他十二点就站在楼下了。'),
  lira.pleased(201, '你不是说随便吗？'),
  varen(202, ['我随便站站。', 123]),
  lira.stern(203, '我说了，我自己去！'),
  varen(204, ['你自己去，我也自己去。', 124]),
  think(
    205,
    '他真的走在我后面，隔着十步，一步也不多，一步也不少。',
    '到了体育馆门口，人太多了。我一回头，他不见了。',
  ),
  beat(219),

  // 14:06, the hall: she came alone, and is in the wrong block
  beat(220, 'caption'),
  think.alone(221, '体育馆有四个门。我找到的，好像是第五个。'),
  lira.caught.alone(222, '对不起，让一下……请问这里是看台吗？', '……哦，是厕所。'),
  think(223, '等我找到看台，灯已经全关了。'),
  think(224, '黑暗里，有人拉住了我的袖子。'),
  varen.caught(225, ['坐下。我也刚到。这里的停车场很大。', 125]),
  beat(228),

  // “和Varen一起去”
  varen.pleased(229, ['好。我带路。', 126]),
  think(230, '他带路。', '所以，我们迟到了。'),
  beat(231),
  beat(233, '14:06, the hall: they came together, and late'),

  // The last row
  think.with(varen)(
    234,
    '最后一排，舞台只有邮票那么大。过道里站着个抱药箱的人，是Halden。我还在生气，没有挥手。',
  ),
  think.alone(235, '队长走上台的时候，几千个人一起喊他的名字。', '他没有看他们。他先看了一眼第一排。'),
  think(241, '第一排的正中间，有两个家属席，是空的。', '全场几千个人，只有那里没有人。'),
  lira.worried(242, 'Dorin说，票他每一场都寄。'),
  varen(243, ['那他每一场都在等。', 127]),
  think.with(varen)(244, '等人的事，Varen比我懂。', '这一次，他没有说“那个打游戏的”。'),
  lira(245, '开始了！开始了！'),
  think.alone(246, '队长的手放上键盘。', '我的手放在膝盖上，也跟着动了起来。'),
  lira.pleased.with(varen)(247, 'W！再等一下……E！漂亮！！'),
  varen(248, ['渴不渴？', 128]),
  lira.startled(249, 'Q！Q！Q！！'),
  think(250, '一局打完了，我才发现手里多了一瓶水，盖子已经拧开了。'),
  lira(251, '你怎么不看比赛呀？'),
  varen(252, ['我在看。', 129]),
  think(253, '他没有看舞台。从头到尾，他一直看着我。'),
  lira.caught(254, '……那你看见什么了？'),
  varen.worried(255, ['很亮。', 130], ['跟你看我的时候，不太一样。', 131]),
  lira(256, '哪里不一样？'),
  think(257, '他没有回答。第二局开始了。'),
  varen.soft(258, ['看吧。别错过他。', 132]),
  beat(259),
  beat(260),
];

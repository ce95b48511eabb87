import { coach, dorin, fenno, ivo, lira, mirela, teoric, think } from '#game/common/kit/cast';
import { me, them, written } from '#game/common/kit/chat/messages';
import { from } from '#game/common/kit/clips';
import { beat, type Row } from '#game/common/kit/story';

export const episode2: Row[] = [
  // The training room of the camp, the evening before the match: somebody passes by
  beat(100),
  think.with(teoric)(
    101,
    '明天就是选拔赛。',
    '这几天傍晚，队长都从基地开车过来，陪我练到半夜，再一个人开回去。',
  ),
  lira.stern.with(teoric)(102, '你今天又在宿舍门口等了我半个小时！'),
  teoric.caught(103, ['没等你。', 10], ['路过。', 13]),
  think(104, '宿舍门口那条路是死路。它只通到我门口。'),
  think(105, '他头发上翘着一撮，脸上有一道印子，是毯子边。', '我这才知道，他一天的觉，都是在车里睡的。'),
  lira.worried.with(teoric)(106, '你的手不用休息吗？'),
  teoric(107, ['用左手。', 14]),
  think(108, '我把水杯挪到他左边，把鼠标也挪到他左边。', '他看见了，什么也没有说。'),
  fenno(109, ['队长，大家在赌明天谁赢！', 'laugh_small_qingA_male_01'], '你押哪边？'),
  teoric(110, ['不赌。', from(5, 57)]),
  fenno(111, '上次赌她能待几天，你也不赌！'),
  teoric.pleased(112, ['知道结果。', 15]),
  think(113, 'Fenno抱着饮料罐走了。', '走到门口他才想起来，队长没有说是哪一边。'),
  teoric(117, ['跟我打。现在。', 16]),

  // “等等”
  lira(119, '等等！我先去洗个手！'),
  think.alone(
    120,
    '我洗了手，倒了水，擦了桌子，又洗了一次手。',
    '跟别人打，输了就输了。跟他打，我总想先把自己收拾整齐。',
  ),
  think.with(teoric)(121, '我回来的时候，他站在门口，手里拿着我的耳机。'),
  lira(122, '你站在这儿干什么？'),
  teoric.worried(123, ['怕你走了。', 17]),
  think(124, '我以前真的会走。', '原来他一直都记得。'),
  lira.soft.with(teoric)(125, '我不走。', '我就是手脏。'),
  beat(130),

  // “随意吧”
  lira.with(teoric)(131, '随意吧。反正我今天晚上也没什么事。'),
  think.with(teoric.stern)(
    132,
    '他伸过手来，替我选了英雄。选的是Varen。',
    '他的脸像一块石头。选完了，那只手还停在我的鼠标上。',
  ),

  think.with(teoric)(133, '他用左手，我还是输了两局。', '第三局打完，他看了看表。'),
  teoric(134, ['一秒半。', 18]),
  lira.pleased(135, '我只停了一秒半？！前天还是三秒呢！', '你夸我一句呀！'),
  teoric(136, ['……还有一秒半。', 19]),
  think(137, '那一秒半里，还是站着一个人。', '昨天晚上，队长问过我一句话，问的就是这个人。我没有回答。'),
  lira.caught(138, '你不再问一遍？'),
  teoric.soft(139, ['不问。', 20], ['等你说。', 21]),
  think(
    140,
    '我低下头，假装看手机。',
    '明天的事，我还没有告诉Halden。从塔上下来十天，我也没有去敲过他的门。',
  ),
  beat(150, 'a chat'),

  // One more game before supper
  teoric(160, ['叫你吃饭？', 22]),
  lira(161, '你怎么知道？'),
  teoric(162, '他也叫我。'),
  think.alone(164, '再打一局就去。这一局，我先按了W。'),
  think.alone(165, '留下一盏灯，我才往前走。', '后面有东西亮着，前面就没有那么黑了。'),
  teoric(166, ['谁教你的？', 8]),
  think(167, '同一句话，他从来不说两遍。', '这一句，他前天问过。'),
  lira.soft(168, '一个不听话的人。'),
  teoric.worried(169, ['……教得好。', 23]),
  think(170, '他说完，去拿水杯。', '杯子是空的。他还是喝了一口。'),

  // Who plays in the middle?
  ivo(217, '中路是我的。'),
  ivo(218, '五个位置，中路只有一个。我从来没有打过别的。'),
  dorin.worried(219, ['你们别吵！！', 'a_astonished_qingB_female_03'], '要不……你们两个叠着坐？！'),
  think.alone(221, '教练让我们自己填位置。五个格子，中间那一格还空着。'),
  lira.worried.with(ivo, teoric)(225, '（Ivo在看我，队长也在看我。）'),

  // “提议让出中单”
  lira.caught.with(ivo)(227, '要不，中路给你吧。我打哪儿都行。'),
  teoric.stern(228, ['收回去。', 24]),
  ivo.stern(229, '谁要你让了？你让给我的，我坐上去算什么！'),
  beat(230),

  // “想锻炼自己的能力”
  lira.pleased.with(teoric.pleased)(231, '我不让。中路最难，我就想学最难的。', '……队长，你刚才是不是笑了？'),

  coach(232, ['吵完了？', 'sneer_zhongC_male_08'], '名单我来定。你们去吃饭，吃完自己看墙。'),
  lira.with(teoric)(233, '队长，你明天来吗？'),
  teoric.soft(234, ['来。', 25], '在你后面。'),
  beat(239),

  // The canteen: a question that sounds like small talk
  beat(240),
  think.with(mirela)(241, '我正在吃第二碗饭，对面坐下来一个人。', '这一次，不是纸板的。'),
  mirela.pleased(242, '姐妹，明天见呀。我先来试试机器。'),
  dorin.worried(243, '你离我姐远一点！！'),
  mirela(244, '这位妹妹的嗓子真好。明天多喊几声，她听见了，就不会跑了。'),
  lira.worried.with(mirela)(245, '考核那天，是我没有到。', '这一局我欠着你。明天还。'),
  mirela.stern(246, '好呀。那要当着大家的面还。'),
  think(247, '她的手机扣在桌上，一直没有熄，边上漏出来一圈光。'),
  lira(248, '有人找你？'),
  mirela.pleased(
    249,
    'Zinpa。他们要数字，人数、胜率、我笑了几次，什么都要。',
    '对了，妹妹，你天天看直播吧？直播比现场慢几秒呀？',
  ),
  dorin.pleased(250, '三秒！！我掐过表！！', '队长赢了，我都要晚三秒才能哭！！'),
  mirela(251, '三秒呀。'),
  think(252, '她把这两个字念得很轻，像在记一个门牌号码。'),
  lira.worried(253, '你有多久没睡了？'),
  mirela.worried(254, ['……', 'en_uncertain_chengC_female_01'], '从名单贴出来那天起。'),
  think(255, '这一句后面，又没有“呀”了。'),
  lira.soft(256, '那你今天早点睡。我不想赢一个困的人。'),
  mirela.caught(257, '你看，你又对我好。', '你这样，我怎么睡得着。'),
  beat(259),

  // The training room: three things on a desk, and two names on a wall
  beat(260),
  dorin.alone(261, ['姐！！名单贴出来了！！', 'wa_surprised_qingB_female_05'], '快点快点快点！！'),
  think.alone(262, '我跑回座位放饭盒。桌上多了三样东西。'),
  think.alone(263, '一个保温桶。里面是粥，还有两个剥好的鸡蛋，桶上贴着Halden的字：“不许说吃过了。”'),
  think.alone(264, '一条毯子，叠得方方正正。一个小时以前，它还在队长的车里。'),
  think.alone(265, '电脑没有开，屏幕角落里却亮着一盏很小的灯。', '那是W。Varen从里面，替我留了一盏。'),
  think.alone(266, '粥是热的，毯子是热的，灯也是热的。', '我只有两只手。'),
  dorin.alone(267, '姐！！你再不来，我就替你哭了！！'),
  think.alone(278, '名单贴在最里面那面墙上。', '三十个人一起回过头来，看着我。'),
  coach(279, '中路，Lira。', '谁不服，明天打完再不服。'),
  ivo(280, '我打上路。', '我没输。我只是没选上。'),
  dorin.pleased(281, '我在姐旁边！！', '名单上，就在旁边！！'),
  think.alone(282, 'V.O.R.X那边的中路，写着Mirela。', '两个名字在同一行，中间只隔着一条线。'),
  lira.stern.alone(283, '这一次，我会到。'),
  beat(289),
  beat(290, 'on to episode 3'),
];

/** Whoever has eaten needs no exclamation marks. */
export const haveYouEaten = written(
  'pack/chapter10/bg_2/',
  me('chatitem1', '咚，咚。'),
  them('chatitem2', '门一直没有锁。十天，比我准备的短。'),
  me('chatitem3', '明天的选拔赛，你看吗？小时候考试，你都给我剥鸡蛋。'),
  them('chatitem4', '看，病人都说愿意陪我。鸡蛋我已经煮上了。'),
  me('chatitem5', '我怕输。'),
  me('chatitem6', '也不是怕输，是怕你们白等我一场。'),
  them('chatitem7', '等你这件事，我从来没有觉得白费过。你吃饭了吗？'),
  me('chatitem8', '吃了！吃得特别特别饱！！'),
  them('chatitem9', '你眨眼了。'),
  me('chatitem10', '你隔着屏幕也看得见？'),
  them('chatitem11', '看不见。可是你一说谎，就多打两个感叹号。'),
  me('chatitem12', '知道了！打完这一局就去，吃两碗饭。'),
  them('chatitem13', '去吧。明天不管几点结束，我的灯都开着。'),
);

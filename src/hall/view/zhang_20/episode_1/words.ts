import { cafeOwner, ghost, halden, lira, teaSeller, think } from '#game/common/kit/cast';
import { me, them, written } from '#game/common/kit/chat/messages';
import { beat, type Row } from '#game/common/kit/story';

const weather = them('01', '今天天气不错。');

/** He has something to ask, and sends the weather. */
export const riddle = written(
  'pack/chapter17/',
  weather,
  weather,
  weather,
  me('02', 'Halden，说人话，别打哑谜！'),
  them('03', '明天是星期天。'),
  me('04', '然后呢？'),
  them('05', '我买了两张游乐场的票。'),
  me('06', '去！'),
);

export const episode1: Row[] = [
  // 12:21, the training room: three messages about the weather
  beat(100, 'caption'),
  beat(102, 'a message rings three times'),
  beat(130, 'the chat'),
  beat(139),

  // 10:26, the fair: he has prepared himself
  beat(140, 'caption'),
  think.with(halden)(
    141,
    '如果那天晚上我也开关了两下灯，那么今天，Halden会在游乐场门口等我，手里拿着一张地图。',
    '每个项目旁边，他都用铅笔写了心率。',
  ),
  halden(142, '旋转木马七十五，碰碰车一百一，过山车我查了一个晚上，不建议。'),
  lira.pleased(143, '我们是来玩的，不是来体检的！'),
  halden.worried(144, '……好，那今天不量。'),
  think(145, '他把地图折起来，放进了口袋。', '铅笔也放进去了。过了一会儿，又拿出来看了一眼。'),
  think.with(teaSeller)(146, '门口有一个奶茶摊，叫“随便甜”。', '夏天人多，老板娘把摊子搬到了这儿。'),
  teaSeller(147, '两杯是吧？珍珠给你们加满！'),
  halden.with(halden, teaSeller)(148, '谢谢，一共多少钱？'),
  teaSeller.with(halden, teaSeller)(149, '您的，永远不收。'),
  lira.with(halden, teaSeller)(150, '为什么？'),
  think.with(halden, teaSeller)(151, '他们两个对看了一眼。'),
  halden.caught.with(halden, teaSeller)(152, '……我治过她。'),
  teaSeller.with(halden, teaSeller)(153, '治好了！全好了！'),
  think.with(teaSeller)(154, '去年五月，她一看见他，就把杯子摔了。', '今天她给他插吸管，手稳得很。'),
  lira.pleased.with(halden)(155, '那我们先去那个黑房子！'),
  halden.worried(156, '那是鬼屋。'),
  lira(157, '你不会怕鬼吧？'),
  halden.caught(158, '我是医生。'),
  beat(159),

  // 11:03, the haunted house: consultation hour
  beat(160, 'caption'),
  think.with(halden)(161, '鬼屋里很黑。他说他走前面，这样比较安全。', '三步以后，他走在了后面。'),
  halden.worried(162, '有人抓住了我的手。'),
  lira(163, '是我。'),
  halden(164, '那就好，请你继续抓着。'),
  think.alone(165, '棺材后面，慢慢站起来一个白衣服的女人，头发拖到了地上。'),
  ghost(166, '还——我——命——来——'),
  halden(167, '嘴唇发白，指甲也没有血色，您这是贫血。'),
  ghost(168, '……啊？'),
  halden(169, '您早上吃了吗？'),
  ghost(170, '……没有。我六点就要来化妆。'),
  halden(171, '早饭不能省。还有，头发这样拖着，容易摔跤。'),
  ghost.worried(172, '……我真的贫血？'),
  lira.startled.with(halden)(173, 'Halden！她是鬼！'),
  halden(174, '鬼也要吃早饭。'),
  think(175, '一个僵尸从棺材里坐起来，请他看看腰。', '后面的吊死鬼，已经开始排队了。'),
  think.with(halden.worried)(176, '他一个一个地看，话越说越快。', '我忽然发现，他的手心全是汗。'),
  lira.soft.with(halden.worried)(177, '你真的怕鬼？'),
  halden.soft(178, '我不怕鬼。我怕这里太黑，万一你松了手，我不知道该往哪边找。'),
  think(179, '他说得很小声，连鬼都没有听见。'),
  lira.pleased(180, '那我一直说话，你就知道我在哪儿了！', '我早上吃了两个包子！一个肉的，一个还是肉的！'),
  think(181, '我从包子说到了Zeko的减肥计划，一直说到出口。', '他的手，慢慢地不出汗了。'),
  ghost.alone(182, '（从里面喊）医生！贫血能吃猪肝吗？！'),
  halden(183, '能！一个星期两次！'),
  beat(189),

  // 11:32, the lake: she gives him something, and so does he
  beat(190, 'caption'),
  think.with(halden)(191, '湖心的游船是一只大天鹅，要两个人一起踩。', '我踩得快，他踩得慢，天鹅一直在转圈。'),
  halden(192, '你停一下，我们数一二，左脚先来。'),
  think(193, '天鹅终于走直了。', '我从包里拿出一个小盒子，塞到他手里。'),
  lira.soft.with(halden)(194, '给你的。'),
  think.with(halden)(
    195,
    '是一块手表。他给人数了这么多年脉搏，表带早就裂了。',
    '这一块的指针，在黑的地方会亮。',
  ),
  halden(196, '……你怎么会想到送我这个？'),
  lira.caught(199, '（他问得很认真。我的耳朵有点烫。）'),

  // “看见合适就买了而已”
  lira.caught.with(halden)(201, '看见合适就买了而已！路过！顺手！'),
  halden(202, '这家店做一块表，要排三个月的队。'),
  lira.startled(203, '……你怎么知道？'),
  halden(204, '我上个月也去过。墙上贴着名单，你的名字在第二页。'),
  think(205, '三个月的“顺手”，被他当场抓住了。'),
  halden.pleased(206, '谢谢你路过了三个月。'),
  think.with(halden)(207, '他把旧手表摘下来，戴上了新的。'),
  beat(210),

  // “你喜欢吗”
  lira.stern.with(halden)(211, '你就说，你喜欢吗？'),
  think.with(halden)(212, '他没有回答。他把旧手表摘下来，戴上了新的。', '然后，他把袖子卷了上去，怕挡住它。'),
  lira.pleased.with(halden)(213, '……哦。那就是喜欢。'),

  // His own box
  think.with(halden)(214, '我们都忘了踩。天鹅停在了湖的正中间。'),
  halden(215, '我也有一样东西要给你。本来想等到天黑。'),
  lira(216, '为什么要等天黑？'),
  halden(217, '因为天黑了，它才有用。'),
  lira(218, '那你怎么现在就拿出来了？'),
  halden.soft(219, '我等不及了。'),
  beat(220, 'his box: the reader opens it'),
  think.alone(221, '一条很细的链子，下面挂着一盏很小的灯。'),
  halden.alone(222, '走夜路用。'),
  lira.soft.alone(223, '……它亮着。'),
  lira.with(halden)(224, '可是我晚上去你家，只有十七米呀。'),
  halden(225, '十七米，也是夜路。'),
  think(226, '他给我戴上。我低着头，等他扣扣子，等了很久。'),
  lira(227, '扣上了吗？'),
  halden.caught(228, '早就扣上了。'),
  beat(230, 'picture card 40'),

  // Somebody on the shore is worried
  think.with(halden)(231, '我决定了，要一直戴到天黑。'),
  cafeOwner.alone(266, '（在岸上喊）喂！！湖中间那只天鹅！是不是坏了？！'),
  think.with(halden)(267, '是网咖老板。他牵着掉线，在岸边散步。'),
  lira.caught.with(halden)(268, '没坏！！'),
  cafeOwner.alone(269, '那你们怎么不动啊？！'),
  halden(270, '……他问得有道理。'),
  lira.soft(271, '那你想动吗？'),
  halden(272, '不想。'),
  think(273, '太阳很好，水也很好。天鹅自己转了半圈，背对着岸上的人。'),
  lira(274, '几点了？'),
  halden.pleased(275, '我不知道。'),
  think(276, '他手上，就戴着一块新手表。'),
  beat(289),
  beat(290, 'end card'),
];

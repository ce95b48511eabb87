import { lira, mirela, ossa, teoricInPrivate as teoric, think } from '#game/common/kit/cast';
import { me, them, written } from '#game/common/kit/chat/messages';
import { beat, type Row } from '#game/common/kit/story';

export const congratulation = written(
  'pack/chapter19/',
  me('01', '恭喜队长！本月最佳选手是你！'),
  them('02', '没有你，没有奖。'),
  me('03', '诶嘿~'),
  them('04', '周末。温泉？'),
  me('05', '好啊！'),
);

/** The places change so fast that the numbers of the rows do not keep up. */
export const episode1: Row[] = [
  // 12:39, a villa in the hills: a weekend for two, and somebody opens the door
  beat(100, 'the chat'),
  think.alone(
    141,
    '如果那天他要的是再来一个赛季，那么三月的一个周末，我们会去山上泡温泉。',
    '队长早上先来了，叫我中午到。两个人。我连泳衣都买了新的。',
  ),
  think.alone(142, '门开了。开门的不是队长。'),
  mirela.pleased(143, '姐妹～'),
  lira.startled.with(mirela.pleased)(144, 'Mirela？！你怎么在这儿？'),
  mirela(145, '我在这儿上班呀。', '俱乐部的老板娘要人看房子，我要一个没有人认识我的地方。'),
  teoric.with(mirela, teoric)(146, '来了。'),
  think.alone(147, '队长在屋里。他旁边的桌子上放着两个茶杯，都还冒着热气。'),
  lira.worried.alone(148, '（两个杯子。没有第三个。）'),

  // “找借口先离开”
  lira.caught.with(mirela, teoric)(150, '哎呀，我的手机响了！', '喂？什么？我家漏水了？！'),
  mirela.pleased(151, '姐妹，你拿反了。', '而且它是关机的。'),
  teoric(152, '漏得严重吗？'),
  lira(153, '……现在不漏了。'),
  beat(154),

  // “既来之则安之”
  lira.pleased.with(mirela, teoric)(155, '太好了！人多热闹！', '我最喜欢三个人一起泡温泉了！'),
  mirela(156, '姐妹，你笑得好用力呀。'),
  lira.caught(157, '我天生就这样笑！'),

  think.with(ossa)(
    158,
    'Ossa从里面走出来，手里拿着毛线。俱乐部是她的，这座别墅也是她的。',
    '她看了看我的脚，递给我一双袜子。',
  ),
  ossa(159, '脚一冷，人就爱多想。'),
  think(160, '她一天只说一句话。今天的，给我了。'),
  mirela.stern(161, '洗毛巾，量水温，冲着客人笑。', '这份工作，我恨死了。'),
  think(162, '每一条毛巾都叠成了天鹅。', '每一只天鹅的脖子，都一样弯。'),
  teoric(163, '她管得好。'),
  think(164, '队长很少夸人。他夸我，要隔三个月。'),
  mirela(165, '队长，走吧，接着来。', '姐妹，你先泡，我们很快就好。'),
  lira.worried(166, '接着来……什么？'),
  think.alone(167, '没有人回答我。他们进去了，门也关上了。', '我抱着一只天鹅，站在原地。'),
  beat(179),

  // 14:02, the corridor: half a conversation
  beat(180, 'caption'),
  think.alone(181, '我等了一个小时。温泉不会凉，我会。', '我走到走廊的尽头，听见队长在里面说话。'),
  teoric.alone(182, '（门里）我喜欢你。', '很久了。'),
  lira.startled.alone(183, '（然后是Mirela的声音：“再说一遍。”）'),

  // “失落”
  think.alone(185, '他从来没有对我说过这句话。', '他说的是“搭档”。'),
  think.alone(
    186,
    '去年秋天，他当着一条街的人说，“搭档”有两个意思，两个都是。',
    '我高兴得忘了问，第二个到底是什么。',
  ),
  lira.worried.alone(187, '没关系。', '我是路过的。'),
  think.alone(188, '这句话，我以前说得很顺。'),
  beat(190),

  // “不满”
  lira.stern.alone(191, '还要“再说一遍”？！', '他跟我，可是一遍都没有说过！'),

  think.alone(192, '地板响了一声。门里一下子安静了。'),
  mirela.alone(193, '（门里）谁在外面？'),
  lira.caught.alone(194, '……送毛巾的！'),
  think.alone(195, '我把天鹅放在门口，转身就跑。', '毛线袜很滑，拐弯的时候，我没有拐过去。'),
  beat(209),

  // The pool: whoever has cold feet thinks too much
  beat(210),
  think.alone(211, '我一直滑到了温泉池边。', '我坐下来，把脚伸进水里，才想起来还穿着袜子。'),
  think.with(ossa)(212, 'Ossa坐在对面织毛线。她今天的那句话，已经说完了。'),
  lira.worried.with(ossa)(213, '您说，一个人要是把“搭档”听成了别的意思，是不是很傻？'),
  think(214, '她看了我一会儿，把刚刚织错的那一排拆了，从头开始织。'),
  think.with(mirela.pleased, teoric.caught)(
    215,
    '他们两个也出来了。Mirela在他耳边说了一句什么。',
    '他的脸红了。我认识他快一年，没有见过他的脸这么红。',
  ),
  lira.caught.with(mirela, teoric.caught)(216, '你们慢慢泡！', '我……我去看看山！'),
  teoric.worried(217, '……Lira。'),
  think.alone(219, '他平时叫我“五月”。要紧的时候，他才叫我的名字。', '我跑得更快了。'),
  beat(239),

  // 14:21, outside: somebody else counts stairs
  beat(240, 'caption'),
  think.alone(
    241,
    '我跑下山门的台阶，才发现鞋还在屋里。脚上的袜子，一只湿了，另一只也湿了。',
    '后面有人一边追，一边小声地数：“十三，十四，十五。”',
  ),
  beat(399),

  // The corridor again, on his back
  beat(400),
  think.with(teoric)(242, '他什么也没有问。他在我面前蹲下来，把我背了回去。'),
  lira.stern.with(teoric)(243, '放我下来。我都听见了。'),
  beat(499),

  // The pool again: whom it was meant for
  beat(500),
  teoric(244, '听见什么了？'),
  lira.worried(245, '你喜欢她。很久了。'),
  think(246, '竹篱笆后面，有人笑得蹲了下去。'),
  mirela.pleased(247, '姐妹！那句话是说给你的！', '他练了一上午，我不过是陪练而已！'),
  think.with(mirela.pleased)(
    248,
    '“陪练而已。”那年选拔，她在一扇门外面听见这四个字，恨了我两年。',
    '今天是她自己说的，还笑出了眼泪。',
  ),
  lira.soft.with(teoric.caught)(249, '……这种话，为什么要练？'),
  teoric(250, '桥上那句。', '有点长。'),
  think(251, '他从袖子里拿出一张纸。上面有两行字：“一、看她。二、说。”', '他看看纸，看看山，又看看纸。'),
  lira(252, '第一条是看我。'),
  teoric(253, '……看了。'),
  lira(254, '那第二条呢？'),
  teoric.soft(255, '我喜欢你。', '比“再来一局”还喜欢。'),
  think(256, '去年夏天，他在桥上说了一句很长的话，我跑得太远，没有听见。', '原来一共十二个字。'),
  lira.soft(257, '再说一遍。'),
  beat(260, 'picture card 42'),
  mirela.alone(261, '（篱笆后面）及格！', '手别抖就更好了！'),
  lira.startled.with(teoric)(262, '你怎么还在？！'),
  mirela(263, '我在上班呀。'),
  think.with(mirela)(
    264,
    '队长去给我找干袜子了。Mirela蹲在池边叠毛巾，我蹲下来帮她。',
    '她叠的是天鹅。我叠的是鸭子。',
  ),
  mirela(265, '那次我骗你。'),
  lira(266, '哪一次？'),
  mirela.soft(267, '我说我讨厌你。'),
  think(268, '去年六月，她说她只骗过我一次，叫我猜是哪一次。', '我猜了九个月。'),
  lira.soft(269, '……这个我猜过。', '我没敢选。'),
  mirela(270, '笨死了。', '脖子再折一下，就是天鹅了。'),
  think.with(teoric)(
    280,
    '晚上，池边的小桌子上有三个杯子。第三个是我的，从中午就在炉子上热着。',
    '是他给我留的。',
  ),
  think.with(mirela)(
    281,
    '杯子旁边放着两颗旧星星。一颗是从Mirela的包上解下来的。',
    '另一颗在我的抽屉里躺了快三年，上个月，我把它挂到了钥匙上。',
  ),
  lira.with(teoric)(282, '队长，下午那句话，再说一遍吧。'),
  teoric(283, '一天一句。'),
  think.with(ossa.soft)(284, '山下的钟敲了十二下。Ossa放下毛线，抬起头来。'),
  ossa.soft(285, '新的一天了。'),
  teoric.caught(286, '……我喜欢你。'),
  beat(299),
  beat(300, 'end card'),
];

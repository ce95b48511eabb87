import {
  bram,
  dorin,
  dorinInJersey,
  fenno,
  jory,
  kexa,
  lira,
  liraInJersey,
  ostan,
  staff,
  teoricBandaged as teoric,
  teoricInPrivate,
  think,
} from '#game/common/kit/cast';
import { type Message, me, them, written } from '#game/common/kit/chat/messages';
import { from } from '#game/common/kit/clips';
import { beat, type Row } from '#game/common/kit/story';
import { opening, stream } from '../kexa';

export const episode8: Row[] = [
  // Six in the morning, the camp's dormitory: somebody rings, and says nothing
  beat(100),
  beat(102, 'a call: the reader slides to answer'),
  lira.alone(103, '喂？队长？', '现在是早上六点。'),
  think.alone(104, '他不说话。我也不说话。', '他那边有一只鸟在叫。'),
  think.alone(105, '一分零八秒。'),
  teoric.alone(106, ['信号很好。', 'TRQ_1']),
  lira.alone(107, '……你听了这么久，就是在听信号？'),
  teoric.alone(108, ['今天你搬家。', 'TRQ_2'], ['箱子重。', 'TRQ_3'], ['我有车。', 'TRQ_4']),
  think.alone(
    109,
    '一队让我今天就搬去俱乐部，坐他的位置。他的右手还包着绷带，打不了字，只好给我打电话。',
    '对他来说，打字要轻松得多。',
  ),
  lira.soft.alone(110, '（“我有车”后面，应该还有半句。）'),

  // “好啊，那你来接我”: he is liked
  teoric.alone(112, ['好。', from(5, 62)]),
  lira.alone(113, '那你大概几点到？'),
  teoric.alone(114, ['到了。', 'TRQ_5']),
  lira.startled.alone(115, '……啊？'),
  beat(116, 'he has hung up'),
  think.alone(117, '上午九点，我的箱子终于合上了。Dorin坐在上面，我拉的拉链。'),
  dorin(118, '姐！！你到了那边，不许认别的妹妹！！', '教练说我还欠他一百圈，跑完才放我走！！'),
  lira.pleased(119, '那你跑快一点，一队有你一把椅子。', '……等等，我手机上有一张照片。'),
  beat(120, 'a photo of her own window: the reader taps it'),
  think.alone(121, '是队长发来的。照片上是我们宿舍的窗户，里面还没有亮灯。', '下面写着时间：五点五十八分。'),
  lira.startled.alone(122, '他打电话的时候，就已经站在楼下了？！'),
  think.alone(123, '我推开窗户。黑色的保姆车还停在树底下，车顶上睡着一只猫。'),
  lira.worried.alone(124, '队长！！你等了三个小时？！'),
  teoric.alone(125, ['没等。', 'TRQ_6'], ['猫在睡。', 'TRQ_7']),
  dorin(126, '队长在楼下！！', '姐，我现在就去跑那一百圈！！从他面前跑！！'),
  think.alone(127, '她真的从他面前跑过去了。', '一声也没敢喊。'),
  beat(129),

  // “我可以自己过去”
  teoric.alone(141, ['……嗯。', 'TRQ_8']),
  lira.pleased.alone(142, '那我们俱乐部见！'),
  beat(143, 'he has hung up'),
  think.alone(144, '电话挂了，那只鸟还在叫。', '它就在我窗户外面。'),
  lira.startled.alone(145, '……不会吧。'),
  think.alone(146, '我想下床去看一眼，想着想着，又睡着了。'),
  think.alone(150, '上午九点，我的箱子终于合上了。Dorin坐在上面，我拉的拉链。'),
  dorin(151, '姐！！箱子这么重，你一个人怎么拿呀！！', '我还欠教练一百圈，他不放我走！！'),
  lira.pleased(152, '没事，我力气大。你快点跑，一队有你一把椅子。'),
  think(153, '我刚说完“没事”，箱子就掉了一个轮子。'),
  think.alone(154, '一层十五级台阶，我们住四楼。', '数到最后一级，我忽然想，这个数，只有他跟我一样会去数。'),
  beat(169),

  // The camp gate: what a right hand may still do
  beat(130),
  think.with(teoric)(131, '上午九点，青训营门口。队长站在车旁边，右手包着绷带，站得像来领奖。'),
  ostan(132, '稳。'),
  lira.startled(133, 'Ostan？！你也六点就来了？'),
  teoric(134, '他开车。'),
  lira(135, '那你来干什么？'),
  teoric(136, ['开门。', 'TRQ_9']),
  think(137, '他用右手替我拉开了车门。绷带下面的夹板碰在把手上，响了一声。'),
  lira.stern(138, '右手不许用！Halden说的！'),
  teoric.soft(139, ['这个可以。', 'TRQ_10']),
  beat(140),

  // She walks, and so does the car
  beat(170),
  think.alone(171, '我拖着三个轮子的箱子，出了青训营的大门。', '后面有一辆黑色的车，开得跟我走路一样慢。'),
  think.alone(172, '箱子又掉了一个轮子。', '车停下来，等我捡。'),
  lira.with(teoric)(173, '队长，你跟着我干什么？'),
  teoric.caught(174, '没跟。路窄。'),
  lira.stern(175, '这条路有六条车道！'),
  teoric(176, '你走你的。', '箱子归我。'),
  think.with(teoric)(177, '箱子上了车，坐在他旁边，还系了安全带。我在外面走。', '我们就这样过了两个路口。'),
  lira.caught(178, '……箱子一个人坐，会不会闷？'),
  teoric(179, ['会。', 'TRQ_11']),
  think.with(teoric.soft)(180, '他往里挪了一格，把靠窗的位子空了出来。'),

  // In the car, three times round the club: there he can talk, since nobody looks at him
  think.with(teoric)(190, '开车的是Ostan。队长坐在我旁边，中间放着那条叠好的毯子。'),
  lira(191, '俱乐部是不是开过了？'),
  ostan.with(teoric)(192, '稳。'),
  think.with(teoric)(193, '三分钟以后，我们又从俱乐部门口开了过去。'),
  lira(194, '这是第三次了！'),
  teoric.caught(195, ['他们没好。', 'TRQ_12']),
  lira(196, '谁没好？'),
  think(197, '他看着车顶，不说话了。', '俱乐部的窗户里，一条横幅正在往上爬，爬得很歪：“欢迎回家”。'),
  lira.pleased.with(teoric)(198, '（我什么也没看见。）'),
  teoric.stern(199, ['Lira。星期四，我走。', 'TRQ_13']),
  lira.startled(200, '怎么突然叫我名字？……你去哪儿？'),
  teoric(201, ['治手。很远。', 'TRQ_14']),
  lira.worried(202, '……多久？'),
  teoric.worried(203, ['一个赛季。', 'TRQ_15']),
  think(
    204,
    '到哪儿都是我先走。我连走的时候说什么，都背熟了。',
    '别人先走的时候该说什么，我一句也没有准备。',
  ),
  ostan.with(teoric.worried)(205, '……不稳。'),
  teoric.stern(206, ['别告诉他们。', 'TRQ_16'], '我自己说。'),
  jory.alone(207, '（电话）队长！！好啦！！你们不用绕啦！！'),
  beat(209),

  // The club: a door that knows people
  beat(210),
  think.alone(
    211,
    '俱乐部的大门会认人。它不认识的，就不开。',
    '三个星期以前，我考了零分，名牌从墙上摘了下来。我想，它也该把我忘了。',
  ),
  think.alone(212, '我站到门前。它亮了一下。', '“Lira，欢迎回来。”'),
  lira.soft.with(teoric)(213, '它怎么还认识我？'),
  teoric(214, ['没删。', 'TRQ_17']),
  lira(215, '名牌都摘了，这里为什么不删？'),
  teoric.caught(216, '忘了。'),
  think(217, '他说“忘了”的时候，先看了看旁边的窗户。'),
  jory.alone(218, '（门里）嘘——！！她来了！！'),
  beat(229),

  // The lounge: a curtain with shoes
  beat(230),
  staff(231, ['唉。', 'en_long_qingB_male_01'], '欢迎归队。这边签字。'),
  think(232, '休息室里只有他一个人。', '窗帘底下，有三双鞋，和一只喇叭。'),
  lira(233, '签好了。'),
  staff(234, '……再签一次。写慢一点。'),
  think(235, '我低头写字。三双鞋踮着脚，从我背后跑了过去。', '他们躲错房间了。'),
  staff(236, '唉。可以了。', '训练室，请。'),
  beat(239),

  // The training room: a surprise
  beat(240),
  think.alone(241, '训练室黑着灯。有人在里面小声数：“一，二——”'),
  jory(242, '三！！！欢迎回家！！！'),
  fenno(243, ['哈哈哈！', 'laugh_small_qingA_male_05'], '吓一跳没有？'),
  bram(244, '她被吓到的概率，百分之九十。'),
  lira.caught.with(fenno, jory)(245, '（灯亮了。他们站成一排，看着我的脸。）'),

  // “装作惊喜”
  lira.startled.with(jory)(247, '哇！！天哪！！', '我一点都没有想到！！'),
  jory(248, '你看！！我就说她想不到！！'),
  fenno(249, '等一下。你为什么先“哇”，后看横幅？'),
  lira.caught(250, '……气氛到了。'),
  think.with(teoric.caught)(251, '队长站在门口，把脸转了过去。他的肩膀在抖。'),
  bram(252, '我这张表，需要重算。'),
  beat(260),

  // “淡定”
  lira.with(jory)(261, '谢谢。横幅挂反了。'),
  jory(262, '？！', '你怎么不吓一跳？！'),
  lira(263, '我在车上看见了。看了三遍。'),
  think.alone(264, 'Jory抱着喇叭，慢慢地蹲了下去。我只好过去，陪他蹲着。'),
  lira.soft.alone(265, '要不你们再来一次？我出去。'),
  think(266, '他们又来了一次。这一次，我真的吓了一跳。', '横幅掉下来了。'),

  // His place
  think.alone(270, '吃完蛋糕，我去找我的椅子。它不在老地方。'),
  think.with(teoric)(
    271,
    '它摆在正中间，队长那台机器的前面。他自己那把，挪到了旁边。',
    '六年了，那个位置上，没有坐过别人。',
  ),
  lira.soft(272, '队长，这是你的位置。'),
  teoric.soft(273, ['以前是。', from(5, 44)]),
  jory(274, '星期五第一场！！队长在后面给我们喊！！'),
  lira(275, '星期五他已经走了呀。'),
  think.with(jory.startled)(276, '屋子里一下子没有声音了。', '我说漏了。'),
  fenno.startled(277, '走了？走哪儿去？', '……你怎么知道的？'),
  lira.caught.with(fenno)(280, '（大家都在看我。只有Ostan在看天花板。）'),

  // “刚刚是他送我过来的。”: he is liked
  lira.worried.with(teoric)(282, '他在路上告诉我的。', '他想自己跟你们说，是我嘴快。'),
  fenno(283, '他先告诉你？', '用嘴？'),
  teoric.stern(284, '她坐这里。', '该先知道。'),
  think(285, '他往前走了半步，正好站在我旁边。'),
  beat(295),

  // “我是猜的”
  fenno(296, '这也猜得到？！'),
  ostan(297, '稳。'),
  think.with(teoric)(298, 'Ostan从来不说谎。他只是没有说别的。', '队长看了我一眼，站了出来。'),
  teoric(299, '她猜对了。'),

  teoric.worried(300, ['去治手。', 'TRQ_18'], '九月回来。'),
  think.alone(301, '没有人先笑。', 'Jory把喇叭放在地上，放得很轻。'),
  lira.soft.with(teoric)(302, '（我也有一句话要跟他说。）', '（现在人多。等星期四吧。）'),

  // Thursday: a key, a drawer, a label. They are more rows than there are numbers before 305
  think.with(teoric)(303, '星期四早上，训练室里只有我们两个。', '那句话，我已经准备好了。'),
  teoric.soft(304, ['手给我。', from(7, 75)]),
  think.alone(330, '他放在我手里的，是一把钥匙。', '那个抽屉，六年了，谁也没有见他打开过。'),
  think(331, '里面只有一张光盘。标签是他的字：“五月，五号机。”'),
  lira.pleased.with(teoric.soft)(332, '我们认识的那一局！', '你不是说，录像是捡的吗？'),
  teoric.worried(333, ['我说谎了。', from(6, 20)]),
  think(334, '标签的角上，还有一行很小的日期。', '不是今年五月。是两年前。'),
  think.alone(
    335,
    '那一天，我的椅子被人拿走了。我对着一屋子人喊：“看录像！五号机！”',
    '放录像的格子是空的。从那天起，人人都说我开挂。',
  ),
  lira.startled.with(teoric.worried)(336, '……在你这里？', '一直都在你这里？'),
  lira.stern(337, '所以你早就知道，我没有开挂。', '两年了。你为什么一句话也不说？'),
  think(338, '一秒。两秒。', '三秒。他吸了一口气。'),
  think(339, '四秒。他又把嘴闭上了。', '他一次最多说八个字。这件事，大概八个字说不完。'),
  lira.worried(340, '没关系。', '我本来就是路过的。'),
  think.alone(341, '我先走了。要坐飞机的人，明明是他。', '我准备好的那句话，一个字也没有用上。'),

  // 18:06, the town at dusk: three aeroplanes
  think.alone(
    305,
    '大家都去机场送他了。我在屋顶上生气。',
    '天上过去一架飞机。我不知道他在不在上面，就挥了挥手。',
    '又过去一架。我又挥了挥手。',
    '第三架飞得很高，只剩下一个亮点。',
    '我还在生气。可是万一，他就在那一架上呢？',
  ),

  // The training room without him
  jory.worried(306, '队长进去以前，回头看了四次。'),
  fenno.worried(307, '我们都站在他前面。', '他看的是我们后面。'),
  think.alone(308, '我没有说话。我走过去，坐在他那把椅子旁边。', '椅背上贴着一张纸条，字是歪的：“不用擦。”'),
  lira.caught.alone(309, '……谁要擦了。'),
  dorin(310, '姐！！一百圈跑完了！！我来啦！！', '队长呢？！'),
  lira(311, '走了。治手去了。'),
  dorin.worried(312, '……是不是我跑得太慢了？'),
  lira.worried(313, '不是。是我在生气，没有去送他。', '从屋顶跑到机场，其实来得及的。'),

  // What stands on the other side
  think.alone(
    314,
    '第一个星期，我没有擦他的椅子，也没有再看那张光盘。',
    '第八天，我想把它锁回抽屉里去。手一滑，它翻了过来。',
  ),
  think.alone(
    315,
    '背面盖着三个红章，都是两年前的：“退回。剪的。”',
    '他替我去说过。说了三次，三次都没有人信。',
  ),
  lira.worried.alone(316, '“我去说过，没人信。”', '……七个字。你说得完的呀。'),
  think.alone(317, '扶手上有灰了。我看了一会儿，去拿了布。', '后来我每天都擦。高度，我没有碰过。'),
  think.alone(318, '赛季开始了。第一场，赢。第二场，赢。', '每次打完，我都往旁边看。那里应该有人说四个字。'),
  lira.soft.alone(319, '……再来一局。'),
  think.alone(320, '后来，这四个字都是我自己说的。'),
  beat(349),

  // A message drops onto her telephone
  beat(350),
  beat(351, 'a message: the reader taps it'),
  think.alone(352, '第三场输了。夜里十二点，手机亮了。', '是队长。他用左手打了两个字：“看了。”'),
  lira.alone(353, '看了。', '……然后呢？'),
  think.alone(354, '没有然后。他把后面那一半，留给我说。'),
  think.alone(355, '我打了很长的一句，骂他。又打了很短的一句，想他。', '两句都删了。'),
  beat(360, 'the chat'),

  // He hears the room again
  think.alone(
    400,
    '从那天起，我一开始训练，就给他打电话，把手机放在他的椅子上。',
    '谁也不说话。整间屋子的键盘声，就这么响到他那边去。',
  ),
  jory(401, '椅子上怎么有个手机？'),
  lira.pleased(402, '是队长。'),
  jory(403, '队长好！！！队长吃饭了吗！！！队长我们想你！！！'),
  teoric.alone(404, ['吵。', from(5, 58)]),
  think.alone(
    405,
    '他说吵。可是他没有挂。',
    '九月，我们打进了总决赛。工作人员来发家属席的票，一人两张。',
    '队长的那两张，每次都是他自己寄走的。',
  ),
  lira.alone(406, '（六年，每一场两张票。他到底寄给谁？）'),

  // “问问Kexa”: he knows everything
  kexa.alone(408, '这个我知道！！我太知道了！！', '一张给他的双胞胎弟弟，一张给他弟弟的猫！！'),
  lira.alone(409, '他没有弟弟。'),
  kexa.alone(410, '那就是猫自己来！'),
  lira.alone(411, '猫也没有来过。'),
  kexa.alone(412, '……对。谁也没有来过。'),
  kexa.alone(413, '我解说了他六年。他每次上台，都先看那两个座位。', '这件事，我在直播里一次也没有说过。'),
  think.alone(414, '我认识Kexa这么久，第一次听见他小声说话。'),
  kexa.alone(415, '所以我猜是猫！！', '今天晚上来我的直播间！！'),
  beat(420),

  // “等以后问问Teoric”
  think.alone(421, '手机就在他的椅子上，一直通着。我只要开口就行。', '我没有开口。这种话，要看着他的脸问。'),
  think.alone(422, '我把问题写在纸条上，想贴在他的椅子底下，免得忘了。', '椅子底下，已经有一张了。'),
  lira.alone(423, '“底下也不用擦。”'),
  lira.pleased.alone(424, '……他连这个都想到了！'),
  think.alone(425, '晚上，Kexa请我去他的直播间。', '出门以前，我把椅子底下也擦了。'),
  beat(439),

  // 19:36, on air: goodbye, and goodbye again
  beat(440, 'caption'),
  kexa(441, stream.welcome),
  kexa(442, stream.praise, stream.question),
  lira.worried(443, '求你了！别夸我们！', '……本来不紧张的。'),
  kexa(444, stream.rival),
  lira.pleased(445, 'Ansel，早点睡。'),
  kexa(446, stream.match),
  think(447, '我赢了。打完，我又往旁边看了一眼。', '旁边坐着Kexa。'),
  kexa(448, stream.verdict, stream.farewell),
  lira.alone(449, '大家再见。'),
  think.alone(
    450,
    '屏幕上飘过来一朵花。送花的人没有名字。',
    '我每个星期上一次直播，他每次都来，每次都等我说完再见，才送一朵。',
  ),
  lira.alone(451, '……再见？'),
  think.alone(452, '又是一朵。'),
  lira.pleased.alone(453, '再见！'),
  think.alone(454, '第三朵。每一朵，都晚了三秒。', '从他那边飘到我这边，大概就要这么久。'),
  lira.soft.alone(455, '那……晚安。'),
  think.alone(456, '这一次没有花。', '他下线了。叫他睡觉，他就去睡。'),
  beat(459),

  // The training room: somebody else has gone home, and takes a bow
  beat(460),
  think.alone(
    461,
    'Varen也回家了。没有人来抓他，是他自己开的门。走以前，他把沙发上的毯子叠好了。',
    '他说，我有一把椅子要看，他有一座城要看。',
    '欠我的利息，他一直没有算清。他说，那就先欠着。',
  ),
  fenno(462, '选人了！五月，你选谁？'),
  think.alone(
    463,
    '选人界面上站着一百零四个英雄。他们是画上去的，谁也不会动。',
    '我选了他。他弯下腰，朝我鞠了一躬。',
  ),
  jory(464, '他动了！！家人们，你们看见没有？！'),
  bram(465, '素材里没有这个动作。'),
  lira.caught(466, '……网卡。'),
  think.alone(467, '他到家了。灯亮着，什么都记得。', '我对着屏幕，也低了低头。'),
  think.alone(
    468,
    'Varen的案子结了。Halden签字时押上的星期天，也拿回来了。晚上，他发来一条消息。',
    '“医生不谈病人。不过有位病人今天用右手拿筷子，掉了六次，第七次夹住了一颗花生。”',
  ),
  lira.alone(469, '“然后呢？”'),
  think.alone(470, '“他没有吃。他放在盘子边上，说要留着。”'),
  beat(479),

  // 10:28, her room at the club, the day before the final: fifteen voice messages
  beat(480, 'caption'),
  beat(481, 'a voice message: the reader taps it'),
  beat(490, 'the chat'),
  think.alone(
    491,
    '明天就是总决赛。他发来十五条语音，最长的一条有十一秒，前面九秒都是风。',
    '我把它听了四遍。',
  ),
  dorinInJersey(492, '姐，你在听什么？……风？！'),
  lira.caught(493, '队长的。后面有一句话。'),
  dorinInJersey(494, '给我听给我听！！'),
  think(495, '她把耳朵贴在手机上，听完前面九秒，忽然不喊了。'),
  dorinInJersey.startled(496, '姐。这个风不对。', '我去机场接过他七次。这是机场的风！！'),
  lira(497, '他说，不用接。'),
  dorinInJersey(498, '不用接，就是已经在路上了！！'),
  think(499, '我站起来，坐下去，又站起来。'),
  lira.stern(500, '我不去接。他说了不用。'),
  dorinInJersey(501, '那你穿鞋干什么？！'),
  lira.caught(502, '……我去擦椅子。'),
  beat(559),

  // 21:27, the base at night: what is between him and a chair
  beat(560, 'caption'),
  think.alone(
    561,
    '我没有去接他。我只是把一把椅子，从早上擦到了晚上。',
    'Dorin把她收藏的那颗螺丝，也拧了回去。椅子不歪了。',
    '九点多，我下楼倒了杯水。回来的时候，训练室的灯关了。',
  ),
  think.alone(562, '黑暗里站着一个人。是队长。', '他没有开灯，先摸了摸椅子的扶手。没有灰。'),
  think.alone(563, '他的手在那里放了很久。', '这是他跟椅子的事。我不该看见。'),
  think.alone(564, '我一步一步往后退，一直退到楼梯口。', '然后，我把刚才的脚步声重新走了一遍，走得很响。'),
  beat(569),

  // The training room, the evening before
  beat(570),
  teoricInPrivate(571, ['这么晚。', 'TRQ_19']),
  liraInJersey.caught(572, '路过。'),
  teoricInPrivate(573, ['明天。什么感觉？', 'TRQ_20']),
  liraInJersey.soft(574, '（他坐下来，两只脚正好着地。他的高度，我一直没有碰过。）'),

  // “期待”
  liraInJersey.pleased.with(teoricInPrivate)(576, '期待。我练了三个月，就想让你坐在旁边看一次。'),
  teoricInPrivate(577, '每场都看了。'),
  liraInJersey(578, '那不算。你看见的，都晚了三秒。'),
  teoricInPrivate.pleased(579, '明天不晚。'),
  beat(590),

  // “紧张”
  liraInJersey.worried.with(teoricInPrivate)(591, '紧张。特别紧张。'),
  teoricInPrivate.worried(592, '我也是。'),
  liraInJersey.pleased(593, '你又不上场！'),
  teoricInPrivate(594, '所以。'),
  think(595, '我忽然明白了。坐在台上的人，手里至少还有四个键。', '我把椅子往他那边挪了一点。'),

  beat(600, 'picture card 25'),
  think.with(teoricInPrivate)(601, '他跟我碰拳，用的是右手。绷带拆了，手腕上还有一圈白印子。'),
  liraInJersey.worried(602, '疼不疼？'),
  teoricInPrivate.soft(603, ['不疼。', from(7, 132)]),
  think(604, '这一次，他没有看窗户。'),
  liraInJersey(605, '队长，明天那两张家属席的票，你寄给谁了？'),
  teoricInPrivate.worried(606, ['没寄。爸妈不看游戏。', 'TRQ_21']),
  liraInJersey(607, '那谁来坐？'),
  teoricInPrivate(608, '明天你看。'),
  beat(609),

  // 19:18, the final: seen from a seat in which nobody has ever sat
  beat(610, 'caption'),
  kexa(611, opening),
  think.alone(
    612,
    '上台以前要交手机。交以前它亮了一下，是个没有存过的号码：“最后一排。看得清呀。”',
    '三万个人都在看台上。',
    '我坐在台上，看台下。',
  ),
  think.alone(613, '第一排的正中间，是那两个家属席。六年了，一直空着。', '今天，有一个坐了人。'),
  think.alone(614, '从台上看那个座位，他看了六年。', '从那个座位看台上，今天是第一次。'),
  teoricInPrivate.alone(615, ['看得很清楚。', 'TRQ_22']),
  think(616, '台上有五把椅子。中间那一把以前是他的，现在上面坐着我。'),
  liraInJersey.soft.alone(617, '（旁边的那一个，还空着。）'),
  think(618, '三万个人都在喊。他说了四个字，我听不见。', '不用听见。'),
  teoricInPrivate.alone(619, ['再来一局。', 'TRQ_23']),
  beat(629),
  beat(630, 'on to the first game'),
];

const yours = 'pack/chapter11/bg_8/xuan1/';
const official = 'pack/chapter11/bg_8/xuan2/';

/** She asks what she wants to know. */
export const whenWillYouBeBack = written(
  yours,
  them('01', '看了。', { height: 80 }),
  me('02', '你什么时候回来', { height: 186 }),
  them('03', '九月。', { height: 83 }),
  me('04', '机器没关', { height: 148 }),
  me('05', '录像的事，我气了七天。第八天，我把你的椅子擦了', { height: 183 }),
  them('06', '该早说的。……不用擦。', { height: 147 }),
  them('07', '这边太安静。', { height: 83 }),
  me('08', '你不是怕吵', { height: 200 }),
  them('09', '更怕这个。', { height: 136 }),
  me('10', '我吵你'),
);

/** She reports, and he has other sources. */
export const report = written(
  official,
  them('01', '看了。', { height: 80 }),
  me('02', '报告队长，今天训练六小时，状态良好，请放心养伤', { height: 216 }),
  them('03', '十一小时。', { height: 103 }),
  me('04', '你怎么知道的？是不是Fenno又跟你告状了', { height: 223 }),
  them('05', 'Ostan。他说“不稳”。', { height: 99 }),
  me('06', '录像的事，我气完了。机器没关', { height: 198 }),
  them('07', '该早说的。……关了，睡觉。', { height: 137 }),
  me('08', '你先睡'),
);

/** Voice messages: he takes them for a telephone. */
const spoken = (name: string, text: string, clip: string, height = 90): Message =>
  them(name, text, { height, voice: `res/yuyin/trq/chapter11/Chap${clip}.ogg` });
const mine = (name: string, text: string): Message => me(name, text, { height: 112 });

export const fromAfar = written(
  'pack/chapter11/bg_8/yuyin/',
  spoken('01', '喂。', 'TRQ_30'),
  spoken('02', '是我。', 'TRQ_31'),
  mine('03', '发语音不用说喂的'),
  spoken('04', '……好。', 'TRQ_32'),
  spoken('05', '喂。', 'TRQ_33'),
  spoken('06', '半决赛，看了。', 'TRQ_34'),
  spoken('07', '你等了两次。', 'TRQ_35'),
  spoken('08', '别等最好的时机。', '11_86'),
  spoken('09', '你先动，时机才会来。', '11_87', 150),
  { ...spoken('10', '（风声）……我想回来了。', 'TRQ_38'), hesitates: true },
  mine('11', '想谁？'),
  spoken('12', '椅子。', 'TRQ_39'),
  mine('13', '椅子也想你。它每天早上都要我擦两遍扶手。'),
  spoken('14', '擦一遍就够。', 'TRQ_40'),
  spoken('15', '留一遍给我。', 'TRQ_41'),
  mine('16', '你到底哪天回来？我去接你'),
  spoken('17', '不用接。', 'TRQ_42'),
  spoken('18', '路认得。', 'TRQ_43'),
  spoken('19', '机器别关。', 'TRQ_44'),
  mine('20', '一直开着。我没有在等你，我只是每天早上都路过你那把椅子'),
);

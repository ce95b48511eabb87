import {
  bram,
  dorinInJersey as dorin,
  fenno,
  jory,
  lira,
  ostan,
  staff,
  teoric,
  teoricInPrivate,
  think,
} from '#game/common/kit/cast';
import { from } from '#game/common/kit/clips';
import { beat, type Row } from '#game/common/kit/story';

/** Fewer than three hearts: both wait for the best moment. */
export const words: Row[] = [
  // 14:26, the training room: he will teach, and far away
  beat(1500, 'caption'),
  think.alone(
    1501,
    '总决赛赢了。放完假，今天是回来训练的第一天，奖杯还没有找到地方放。',
    '队长的右手也有了结果：能写字，能系鞋带，不能再上场了。',
  ),
  teoric(1502, ['我不打了。', 'TRQHE_1'], ['去国外，当教练。', 'TRQHE_2']),
  jory.worried(1503, '哪国的教练？！', '……我们国的不行吗？'),
  fenno(1504, '我不信！押注押注！我押他舍不得走！谁跟？'),
  teoric(1505, ['不赌。', from(5, 57)]),
  bram(1506, '他走的概率，百分之五十。', '另外百分之五十，看有没有人留他。'),
  think.with(teoric.soft)(1507, '大家都不说话了。', '他在看我。于是大家也都看着我。'),
  lira.pleased.with(teoric)(1508, '恭喜队长！这么好的事，你得请客！'),
  think(1509, '我说得又快又响。Jory愣了一下，跟着鼓起掌来。'),
  ostan(1510, '……不稳。'),
  beat(1519),

  // That night, her room: what he said when she won
  beat(1520),
  think.alone(
    1521,
    '晚上我睡不着。我有一句话要跟他说，一共四个字。白天人太多了，不是时候。',
    '决赛赢的那一秒，我看了一眼第一排。他的嘴动了动。隔着三万个人，我一个字也没有听见。',
  ),
  teoric.alone(1522, ['……我没教过她这个。', from(6, 90)]),
  lira.caught.alone(1523, '他那天说的是什么呀？', '……明天问他。后天也行。'),
  think.alone(
    1524,
    '桥上有一句，第一排有一句。他说的话本来就少，我还漏掉了两句。',
    '他的飞机是星期五的。还有三天，总会有一个好时候。',
    '手机的壁纸，这几天淡了一点。Halden说过会这样。我想，总还能再看几天。',
  ),
  beat(1539),

  // The lounge: a form with a short line
  beat(1540),
  staff(1541, ['唉。', 'en_long_qingB_male_01'], '离队手续，要一个队员签字。谁来？'),
  think(1542, '没有人动。', '过了一会儿，大家都把笔递给了我。'),
  staff(1543, '还有这里，“与本人关系”，写一下。'),
  think(1544, '这一栏很短。队长，师父，搭档……我想到的每一个，都像话没有说完。', '我写了一个不会错的。'),
  lira.caught.with(teoric)(1545, '“前队友。”'),
  teoric.worried(1546, ['对。', 'TRQHE_5']),
  think(1547, '他把那张纸看完，折了两次，放进了口袋。'),
  dorin.worried(1548, '姐！！你就这么让他走了？！'),
  lira(1549, '下个赛季他总要回来看比赛的。到时候，我再好好跟他说。'),
  dorin.worried(1550, '那要是到时候他不在呢？！'),
  lira.worried(1551, '……他每次都在的。'),
  think.with(teoric)(1552, '后来人都散了。他走到门口，又走回来，吸了一口气。'),
  teoric.soft(1553, ['五月。', 'TRQHE_6']),
  lira(1554, '嗯？'),
  teoric.caught(1555, ['……早点睡。', 'TRQHE_7']),
  beat(1569),

  // Friday, her room: one goodbye comes before the other
  beat(1570),
  think.alone(1571, '星期五。他下午走。我从早上就坐在床边，把那四个字练了又练。'),
  lira.caught.alone(1572, '要不，先发条消息？', '四个字，又不难。'),
  beat(1579, 'her telephone is locked: the reader slides'),
  think.alone(
    1582,
    '壁纸是夏天跟Varen一起拍的大头贴。我还以为，能再看几天。',
    'Varen就在我眼前，一点一点地没有了。',
  ),
  lira.startled.alone(1583, '……Varen？'),
  think.alone(
    1584,
    '他人好好的，在他自己的城里，灯也亮着。只是他的光在我们这边碰过的东西，都会淡掉。',
    '我早就知道。我只是没有想到，会是今天。',
  ),
  think.alone(1585, '照片上还有日期，还有我。', '我靠着的那一边，没有人了。'),
  think.alone(1586, '我看了很久。等我想起来拿手机是要干什么，楼下已经在喊了。'),
  jory.alone(1587, '（楼下）五月！！队长要走了！！'),
  beat(1609),

  // 14:46, the club: everybody says goodbye as well as they can
  beat(1610, 'caption'),
  think.with(teoricInPrivate)(1611, '大家都站在俱乐部门口。六年，他只收拾出来一个箱子。'),
  jory.worried(1612, '队长！！你走了，谁还说我吵呀！！'),
  teoricInPrivate.soft(1613, ['……不吵。', 'TRQHE_9']),
  fenno.worried(1614, '我今天一次也没有笑。', '你看，我多给你面子。'),
  lira.worried.with(teoricInPrivate)(1615, '训练室的机器，还没关呢。'),
  teoricInPrivate.worried(1616, ['关吧。', 'TRQHE_10']),
  think(1617, '这台机器，他说过“没关”，说过“别关”。', '没有人去关。'),
  lira.caught(1618, '我送你去机场！我……顺路。'),
  teoricInPrivate(1619, ['不顺路。', 'TRQHE_11'], ['上车。', 'TRQHE_12']),
  beat(1629),

  // The departure hall: you first
  beat(1630),
  think.with(teoricInPrivate)(1631, '登机口。他把登机牌拿在手里，没有去排队。', '我吸了一口气。'),
  lira.caught(1632, '队长，我……', '你先说。'),
  teoricInPrivate.soft(1633, ['你先。', 'TRQHE_13'], ['现在。', from(6, 89)]),
  lira.worried.with(teoricInPrivate.worried)(1634, '……对，该登机了。', '一路平安。'),
  beat(1635, 'the town from above, and nobody speaks'),
  think.alone(1636, '“现在。”他教我打游戏的时候，这两个字说过几百遍。', '没有一遍，是叫我让他走。'),
  teoric.alone(1637, ['（语音）你没动。', 'TRQHE_15'], ['我也没动。', 'TRQHE_16']),
  lira.worried.alone(1638, '他起飞以前发的。一共四秒。', '……四秒能干什么？'),
  beat(1639, 'picture card 32'),
  think.alone(1640, '第二年春天，新赛季。第一排的正中间，还是那两个家属席。', '现在，票是我在寄。'),
  think.alone(1641, '没有退回来过，也没有人来过。'),
  lira.soft.alone(1642, '再来一局。'),
  beat(1649),
  beat(1650, 'end card'),
];

import { cafeOwner, halden, kexa, lira, teoricInPrivate as teoric, think } from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

/** All four hearts: who has always given asks for something. */
export const words: Row[] = [
  // 14:46, the club: the last minute of the final, again and again
  beat(1700, 'caption'),
  think.with(teoric)(
    1701,
    '夺冠以后，俱乐部大厅的屏幕上，一天到晚都在放决赛的最后一分钟。',
    '队长背对着屏幕，在等我。今天，他的右手要出结果。',
  ),
  teoric(1702, ['去医院。顺路吗？', 'TRQTE_1']),
  kexa.alone(
    1703,
    ['最后一下！W！E！Q！R！！', 'TRQTE_2'],
    ['灯灭了！！白昼的灯，灭了！！', 'TRQTE_3'],
    ['总冠军！！V……沃……就是他们！！', 'TRQTE_4'],
    ['快看第一排！家属席上，有个人站到椅子上了！！', 'TRQTE_5'],
  ),
  lira.with(teoric)(1704, '队长，那天你站到椅子上了。'),
  teoric.caught(1705, ['看不见。', 'TRQTE_6']),
  lira.pleased(1706, '你坐的是第一排！你前面没有人！'),
  teoric.soft(1707, ['……看不够。', 'TRQTE_7']),
  think(1708, '他说完就往外走，走得比平时快。', '我追了出去，伞也忘了拿。'),
  lira.worried(1709, '结果要是不好呢？'),
  teoric(1710, ['也要听。', 'TRQTE_8']),
  beat(1779),

  // 15:21, Halden's office: the weather of a wrist
  beat(1780, 'caption'),
  halden.caught(1781, ['坐吧。片子我看了三遍，擦了一遍窗户，又看了一遍。', 'TRQTE_9']),
  teoric.stern(1782, ['直说。', 'TRQTE_10']),
  halden.worried(
    1783,
    ['右手腕，阴，以后也不会再晴了。', 'TRQTE_11'],
    ['不能上场了。', 'TRQTE_12'],
    ['能写字，能做饭，能系鞋带，能给人开门。', 'TRQTE_13'],
    ['还能牵手。这一条报告上没有，是我加的。', 'TRQTE_14'],
  ),
  think.with(halden, teoric)(1784, '桌上的钟走得很响。'),
  teoric.with(halden, teoric)(1785, ['哪只手？', 'TRQTE_15']),
  halden.pleased.with(halden, teoric)(1786, ['两只都能。握紧一点也没有关系，我检查过了。', 'TRQTE_16']),
  think.with(halden.pleased, teoric.caught)(1787, '我忽然觉得，窗外的停车场特别好看。'),
  halden.soft(1788, ['去吧，要下雨了。门替我带上，下一位病人，我想请他等五分钟。', 'TRQTE_17']),
  beat(1789),

  // Under the awning of the Tessel cafe: a long story. The numbers of its rows are lower than those before it
  beat(1790),
  think.with(teoric)(
    1736,
    '出了医院就下雨了。我们跑到最近的屋檐底下，抬头一看，是Tessel网咖。',
    '门口的牌子上写着：今日不掉线。',
  ),
  lira.worried(1737, '你的手，都是因为我……'),
  teoric.worried(
    1738,
    ['不怪你。', 'TRQTE_18'],
    ['是我欠你。', 'TRQTE_19'],
    ['两年前。五月，五号机。', 'TRQTE_20'],
    ['录像，拿回去学的。', 'TRQTE_21'],
    ['名字对。手不对。', 'TRQTE_22'],
  ),
  lira.caught(1739, '我求他们看录像那天，它就在你的抽屉里。……我生了你七天的气。'),
  teoric(1740, ['交了三次。', 'TRQTE_23'], ['都说，剪的。', 'TRQTE_24'], ['只好找你。', 'TRQTE_25']),
  think(
    1741,
    '两年，人人都说我开挂。只有他知道我没有，可是谁也不信他。',
    '他就一家一家网咖地找。找的不是高手，是他欠了一把椅子的人。',
  ),
  teoric.soft(1742, ['家属票。爸妈没来过。', 'TRQTE_26'], ['后来寄这里。“五号机，收。”', 'TRQTE_27']),
  cafeOwner(1743, '那些信呀？都在抽屉里呢！两年了，场场都有！', '上面没写名字，我就没敢拆。'),
  teoric(1744, ['我问名字。你说，路过的。', 'TRQTE_28']),
  lira.soft(1745, '……不是路过的。', '我是跑着来的。'),
  teoric(1746, ['Lira。台上的椅子，不要了。', 'TRQTE_29'], ['你的家属席，给我留一个。', 'TRQTE_30']),
  think(
    1747,
    '椅子，键盘，四十二页计划，他自己的位置，都是他给我的。我只给过他一块贴歪的胶布。',
    '这是他第一次跟我要东西。我怕自己哭出来，赶紧闭上了眼睛。',
  ),
  teoric(1748, ['别闭眼。桥上那句。', 'TRQTE_31'], ['我喜欢你。比“再来一局”还喜欢。', 'TRQTE_32']),
  beat(1749, 'picture card 34'),
  think.with(teoric)(1750, '原来一共十二个字。听说后来打过雷，我一声也没有听见。'),
  cafeOwner(1751, '对了，五号机的E键，现在能修了吧？他不让修，都两年了！'),
  lira.soft.with(teoric)(1752, '修好了，你就找不到我了。'),
  teoric(1753, '不用找了。'),
  lira.pleased(1754, '那我来修。一个键二十。'),
  teoric(1755, '分期。'),
  lira(1756, '分几期？'),
  teoric(1757, '一场一期。'),
  think.alone(
    1758,
    '新赛季第一场。我走上台，先看了一眼第一排。',
    '两个家属席，一个坐着网咖的狗。它是我的第一个证人，它有票。',
    '另一个坐着他。他最怕吵，今天一副耳机也没有戴。他看着我，没有闭眼。',
  ),
  beat(1759),
  beat(1760, 'end card'),
];

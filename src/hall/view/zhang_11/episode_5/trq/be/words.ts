import {
  dorinInJersey as dorin,
  fanGirl,
  halden,
  jory,
  kexa,
  lira,
  liraInJersey,
  student,
  teoric,
  think,
} from '#game/common/kit/cast';
import { beat, type Row } from '#game/common/kit/story';

/** Three hearts: one more season. */
export const words: Row[] = [
  // 10:26, her bedroom at home: two characters keep her awake
  beat(1300, 'caption'),
  think.alone(1301, '总决赛赢了，放假，我回自己家住。', '昨天晚上我躺了九个小时，一分钟也没有睡着。'),
  think.alone(1302, '因为昨天的采访，队长说了两个字。'),
  teoric.alone(1303, ['（电话）十二点。俱乐部。', 'TRQBE_1']),
  lira.worried.alone(1304, '他怎么说得像什么也没有发生过！'),
  think.alone(1305, '我一闭上眼睛，昨天的事又从头开始了。'),
  beat(1309),

  // The interview
  beat(1310),
  kexa(1311, ['总冠军专访！！等一下，我先哭五秒！！', 'TRQBE_2']),
  kexa(1312, ['Teoric！五月选手，是你的什么人？！', 'TRQBE_3'], ['徒弟？！队友？！接班人？！', 'TRQBE_4']),
  think.with(teoric)(1313, '他想了很久。Kexa举着话筒，手都酸了。'),
  teoric(1314, ['都不是。', 'TRQBE_5'], ['搭档。', 'TRQBE_6']),
  jory(1315, '家人们！！他说了一个新词！！'),
  kexa(1316, '搭档？！这两个字，怎么讲？！'),
  teoric.soft(1317, ['少一个，打不了。', 'TRQBE_7']),
  think(1318, '有什么东西掉在了地上。', '是我的话筒。'),
  beat(1319),

  // Her bedroom again
  beat(1320),
  lira.caught.alone(1321, '搭档。', '……搭档？'),
  think.alone(1322, '我查了词典：“一起做事的人。”', '词典没有写，一起做多久。'),
  dorin.alone(1323, '（电话）姐！！《姐姐观察》等着印封面！！他说的是哪个意思！！'),
  lira.alone(1324, '一共有几个意思？'),
  dorin.alone(1325, '两个！！一个打游戏！！一个不打游戏！！'),
  think.alone(1326, '我换了三件衣服。出门的时候，身上还是队服。'),
  beat(1339),

  // 11:46, the club: he has just come
  beat(1340, 'caption'),
  think.with(teoric)(1341, '离十二点还有十四分钟，他已经站在俱乐部门口了。'),
  teoric.caught(1342, ['刚到。', 'TRQBE_8']),
  think(1343, '满地都是落叶。只有他脚底下那一块，是干净的。'),
  liraInJersey.caught(1344, '队长，你昨天说的那个词……'),
  teoric(1345, ['先上楼。', 'TRQBE_9'], ['Halden在。', 'TRQBE_10']),
  beat(1349),

  // The lounge: a verdict for two, before a window
  beat(1350),
  halden(1351, ['我本来请他去医院听结果，他说要等搭档到了一起听，所以我只好把诊室搬到这里来。', 'TRQBE_11']),
  liraInJersey.caught(1352, '（搭档。又来了。）'),
  halden(
    1353,
    ['右手恢复得比我想的好，可以再打一个赛季。', 'TRQBE_12'],
    ['一个赛季，多一天都不行。这句话我写了两遍，一张给他，一张给你。', 'TRQBE_13'],
  ),
  think(1354, '门外咚的一声。听起来，是五个人一起摔倒了。'),
  jory.alone(1355, '（门外）他能打了！！！', '……谁踩着我的喇叭？'),
  halden.pleased(
    1356,
    ['还有一句话，不归医院管，我是替这只手说的。', 'TRQBE_14'],
    ['这两年，凡是你不敢开口的事，都推给它。它说，它很累了。', 'TRQBE_15'],
  ),
  teoric.caught(1357, '没推。'),
  halden(1358, ['你看窗户了。', 'TRQBE_16']),
  think.with(teoric)(1359, '队长把眼睛从窗户上收回来，看着我。'),
  halden(1360, ['最后填一张表。复出的人，身边得有一个人看着。“与本人关系”这一栏，你自己写。', 'TRQBE_17']),
  think.with(teoric)(1361, '他用右手拿起笔。三个多月没有写过字了，两个字，他写了很久。'),
  liraInJersey.soft(1362, '“搭档。”', '……这么丑。'),
  teoric.soft(1363, '会练的。'),
  think.with(halden)(1364, 'Halden把那张纸收好，出去的时候，替我们带上了门。', '他在门外站了一会儿才走。'),
  beat(1389),

  // The stairs: fifteen, and a glass door
  beat(1390),
  think.with(teoric)(1391, '我们一起下楼。十三，十四，十五。', '台阶数完了，他没有往前走。'),
  teoric.worried(1392, ['外面有人。', 'TRQBE_18']),
  think(1393, '玻璃门外面站满了人，都举着手机。昨天的采访，他们都看了。'),
  liraInJersey.worried(1394, '你怕吵。我们走后门吧。'),
  teoric.stern(1395, ['走前门。', 'TRQBE_19']),
  think(1396, '他推开了门。用的是右手。'),
  beat(1409),

  // 12:26, the street: he asks aloud
  beat(1410, 'caption'),
  fanGirl(1411, '出来了！！队长！！“搭档”是哪个意思呀？！'),
  student(1412, '是打游戏的意思，还是不打游戏的意思？！'),
  think.with(teoric)(1413, '他站住了。整条街都安静下来，等他说话。', '他转过身，问的却是我。'),
  teoric.soft(1414, ['搭档。', 'TRQBE_20'], ['再来一个赛季？', 'TRQBE_21']),
  liraInJersey.pleased(1415, '就一个？'),
  teoric.pleased(1416, ['先一个。', 'TRQBE_22']),
  student(1417, '那到底是哪个意思？！'),
  teoric(1418, '都是。'),
  liraInJersey.caught.with(teoric)(1419, '你在桥上说的那句话，就是这个？'),
  teoric.caught(1420, '那句长。', '……下次。'),
  beat(1423, 'picture card 33'),
  think.with(teoric)(1424, '他举着右手。我拍了一下，拍得很轻。'),
  teoric(1425, '重一点。'),
  think(1426, '第二下，整条街都听见了。'),
  liraInJersey(1427, '一个赛季，一共多少天？'),
  teoric(1428, '别数。'),
  beat(1429),
  beat(1430, 'end card'),
];

import {
  cafeOwner,
  fenno,
  gamer,
  grandpa,
  lira,
  mirela,
  ostan,
  paleGirl,
  student,
  teoric,
  think,
  varen,
} from '#game/common/kit/cast';
import { beat, end, page, panel, type Row } from '#game/common/kit/story';

// Until she says her name herself.
const thatWoman = mirela.as({ name: '那个女人' });

const machine2 = student.as({ name: '二号机' });
const machine7 = paleGirl.as({ name: '七号机' });
const machine9 = gamer.as({ name: '九号机' });
const uncle = grandpa.as({ name: '牙签男的大爷' });

export const episode2: Row[] = [
  // Inside the fight: nobody speaks, and every sound is drawn
  page(1),
  page(2, 'one against five'),
  panel(3, { level: 1, height: 2510 }, 'he steps back, and is gone; he stands among them'),
  end(4, 1),
  page(5),
  panel(6, { level: 2, height: 2900 }, 'he raises both hands, and the fire strikes'),
  end(7, 2),
  page(8, 'little is left of him'),
  page(9, 'and two of them have fallen'),
  panel(10, { level: 5, height: 1752 }, 'two of them leap into the air'),
  panel(11, { level: 5, height: 3075 }, 'lightning gathers'),
  end(12, 5),
  panel(13, { level: 6, height: 962 }, 'it strikes the ground'),
  end(14, 6),
  page(15, 'mist'),
  page(16, 'it parts, and he still stands'),
  panel(17, { level: 10, height: 1624 }, 'a finger above a key'),
  panel(18, { level: 10, height: 2082 }, 'three come from three sides'),
  panel(19, { level: 10, height: 1710 }, 'his eyes flash'),
  panel(20, { level: 10, height: 2284 }, 'fire strikes two at once'),
  end(21, 10),
  page(22),
  page(23, 'four have fallen'),
  panel(24, { level: 13, height: 2335 }, 'one blow is missing, and somebody else strikes it; victory'),
  end(25, 13),

  // The cafe: five fell, and four were hers
  beat(99, 'the camera finds her'),
  cafeOwner(100, ['灭了！对面的灯灭了！', 'wa_surprised_zhongB_male_02'], '“路过的”，赢了！'),
  machine9.alone(101, ['……嗯？开始了？', 'en_uncertain_chengB_male_11']),
  uncle.alone(102, '小姑娘，我服了。', '我侄子可以坐下了。……他说站习惯了。'),
  think.alone(103, '屏幕上一个一个列出来。倒下五个，四个是我的。', '第五个后面，写着别人的名字。'),
  thatWoman.pleased(104, '第五个，谢啦，姐妹。'),
  lira.stern(105, '（就差一下。一下，就是五杀。）'),

  // “忍了”
  lira.pleased.with(thatWoman)(111, '不客气。'),
  think(112, '我在笑。鼠标在我手里嘎吱响了一声。'),
  thatWoman.soft(113, ['手劲还是这么大呀。', 'laugh_small_chengC_female_01']),
  lira.caught(114, '谁打的都一样。赢了就行。'),
  think(115, '这句话，我在心里又说了三遍。一遍也没信。'),
  beat(120),

  // “不能忍”
  lira.with(thatWoman)(121, '那是我的。'),
  thatWoman(122, '上面又没写你的名字。'),
  lira.stern(123, '你一步都没走！你就站在那儿，等他只剩一口气！'),
  thatWoman(124, ['对呀。那叫战术。', 'laugh_small_chengC_female_09']),
  think(125, '最气人的是，她说得对。换了我，也要等那一下。'),

  machine2(130, '你们……以前就认识？'),
  mirela.pleased.with(mirela, varen)(131, '又见面了，小哥哥。我叫Mirela。', '她没跟你提过我？'),
  varen.with(mirela.pleased, varen)(132, ['她只提过“那个女人”。', 59]),
  think.with(mirela.pleased)(133, '她的笑停了一下，就一下。', '然后她笑得比刚才还甜。'),
  varen(134, ['你们打得很像。', 60]),
  lira.stern(135, '哪里像！'),
  mirela.stern(136, ['哪里像呀！', 'a_astonished_chengC_female_05']),
  varen.pleased(137, ['生气的时候，更像。', 61]),
  mirela.pleased(138, '小哥哥，外面太阳好。出去说两句？'),
  varen(139, ['好。', 62]),
  cafeOwner(141, '领奖啦！冠军，一箱Zinpa！'),
  think.alone(142, '全场鼓掌。对面领到两箱，两个人抬着走的。'),
  think.alone(143, '我抱着那一箱，回头找Varen。', '他的椅子空着。还是反着的。'),
  machine7(144, '出去了。跟她。'),
  lira.caught(145, '哦。', '……我就随便看看。'),
  beat(179),

  // 12:18, the street: what is said behind the glass
  beat(180, 'caption'),
  mirela.with(mirela, varen)(181, '她每次开打以前，都要往左边看一眼。你发现没有？'),
  varen.with(mirela, varen)(182, ['左边没有人。', 63]),
  mirela.caught.with(mirela, varen)(183, '嗯。', '现在没有了。'),
  varen.with(mirela.caught, varen)(
    184,
    ['只剩一口气的时候，别人都往后退。她往前走。', 64],
    ['我一直想知道是谁教的。', 65],
  ),
  mirela.soft.with(mirela, varen)(185, '不是我。我让她往后，说了一百遍。', [
    '……那你呢？你是她什么人？',
    'en_uncertain_chengC_female_01',
  ]),
  varen.soft.with(mirela.soft, varen)(186, ['还在问。', 66]),
  think.with(mirela, varen.soft)(
    187,
    '玻璃里面，我抱着一箱饮料，一动不动地看着他们。',
    '一个字也听不见。这些话，是很久以后才有人告诉我的。',
  ),
  beat(188),

  // The cafe again: a card, upside down
  beat(190),
  think.alone(191, '他们聊了很久。他笑了两次。'),
  machine2(192, '他们在聊什么？'),
  lira(193, '聊天气。'),
  machine2(194, '天气有这么好笑吗？'),
  beat(195, 'a business card', fenno),
  fenno.pleased(196, ['哈哈哈，你等我先笑完。', 'laugh_small_qingA_male_04'], '不是笑你。是我把名片递反了。'),
  lira(197, 'KORVA。……卖什么的？'),
  fenno(198, '打比赛的！全国冠军！', '有个人找你，找了很久了。'),
  lira(199, '你认错了吧。我就是个路过的。'),
  fenno(200, '对。他找的就是“路过的”。'),
  think(201, '我把名片塞进口袋，打算今天就弄丢。'),
  beat(202),

  // Dusk: the long way home
  beat(210, 'the town from above'),
  think.with(varen)(211, '从网咖回家，走路九分钟。', '今天我们走了一个下午。'),
  varen(212, ['这棵树，我们见过三次了。', 67]),
  lira(213, '我在散步。'),
  varen(214, ['Mirela说，你不高兴的时候，会绕路。', 68]),
  lira.stern(215, '我没有不高兴。', '……那箱东西，你别喝了。'),
  varen(216, ['它叫Zinpa。', 69], ['喝起来，像已经输了。', 70]),
  think(217, '他还是把那一罐喝完了。他说，是我赢来的。'),
  lira(218, '最后那一下要是我的，就是五杀。', '五杀的时候，全场会一起喊你的名字。'),
  varen(219, ['你想让他们喊我？', 71]),
  lira.soft(220, '我想让你亮久一点。'),
  think.with(varen.soft)(221, '他停下来，看了我很久。一次也没有闪。'),
  varen.soft(222, ['今天很亮。', 72], ['不是灯的缘故。', 73]),
  lira.caught(223, '……你看路。'),
  varen.pleased(224, ['Mirela说，你害羞的时候，会叫别人看路。', 74]),
  lira.stern(225, '看路！'),
  lira.pleased(230, '你帮我带句话给她。', '下次，第五个也是我的。'),
  beat(231, 'picture card 4'),
  think.with(varen)(232, '手机响了。是Halden。', '“早点回家。别走夜路。”'),
  think(233, '一共八个字。我抬起头，路灯刚好到这里就没有了。'),
  think(234, '下面还有一段录像，是今天的比赛。他看过了。', '我碰了键盘的事，他一个字也没提。'),
  varen(235, ['前面很黑。', 75], ['Mirela说，应该走大路。', 76]),
  lira.stern(238, '（第三次了。今天他说了三次“Mirela说”。）'),

  // “你可以现在回去找她”: he is liked
  lira.with(varen)(240, '她应该还没走远。'),
  think(241, '他站住了。我没有。'),
  varen(242, ['你介意。', 77]),
  lira.caught(243, '我不介意！'),
  varen.pleased(244, ['这条路，你平时走九分钟。现在这个走法，六分钟。', 78]),
  think(245, '他追上来，高兴得像又拿到了一张小票。'),
  beat(250),

  // “你和她聊得来吗”
  varen.pleased(
    251,
    ['聊得来。', 79],
    ['她说你鞋带系死结，迷路不肯问人，赢了在外面不笑，回家关上门再笑。', 80],
  ),
  lira.startled(252, '你们聊了那么久，聊的都是我？'),

  think.with(varen)(253, '走出最后一盏路灯，什么也看不见了。'),
  varen(254, ['这段路，我来。', 81]),
  think(255, '他在指尖点了一朵很小的火，走到我左边。'),
  think(256, '我每次开打以前，都会往左看一眼。那里很久没有人了。', '现在有了。'),
  lira(257, '走慢一点。'),
  varen(258, ['已经很慢了。', 82]),
  lira.soft(259, '再慢一点。'),
  think.alone(262, '我们身后，最后一盏路灯灭了。', '我们谁也没有回头。'),
  beat(263),

  // 20:26, the training room of KORVA
  beat(270, 'caption'),
  fenno.pleased(273, '队长，名片我给她了。', ['给反了。哈哈哈。', 'laugh_small_qingA_male_05']),
  ostan(274, '稳？'),
  think.with(teoric)(275, '录像停在开打以前。屏幕上，一个背影正往左边看。', '白板上还是那三个字：找到她。'),
  teoric.stern(271, ['不是运气。', 83], ['位置给她留着。', 84]),
  beat(272, 'end card'),
];

import {
  fenno,
  halden,
  lira,
  manager,
  manInBlack,
  staff,
  think,
  varenInArmour as varen,
} from '#game/common/kit/cast';
import { beat, page, panel, type Row, says } from '#game/common/kit/story';

export const threat = '找到你了，这次别想再逃。';

export const episode4: Row[] = [
  // Meanwhile, on the television tower
  page(1, 'night over the town'),
  page(2, 'house and tower rise'),
  panel(3, {
    level: 1,
    height: 2660,
    picture: 'pack/bg_1_4/long1.png',
    bubbles: {
      'bg_1_4/pop_1': says(manInBlack, '有烟。', 137),
      'bg_1_4/pop_2': says(manInBlack, '……只烧了\n一条窗帘。', 138),
      'bg_1_4/pop_3': says(manInBlack, '倒是客气。', 141),
      // Written over the town, letter by letter.
      'bg_1_4/txt': says(manInBlack, threat, 142),
    },
  }),
  page(4, 'he has found somebody'),
  page(5, 'a tap leaves him there'),
  beat(6),
  beat(7),

  // 20:16, the training room of KORVA: a legend has not come to work
  beat(8, 'the caption'),
  fenno.pleased(9, '哈哈哈哈！', '我先笑。视频你们慢慢看。'),
  manager(10, '九分钟，九比零，四十万播放。', '拍的是个后脑勺！我们队长露全脸，才三十万！'),
  staff(11, '唉。Jory拍的。他说他手抖。', '要不，让队长也露后脑勺？'),
  manager(12, '他人呢？'),
  staff(13, '唉。来过了。', '椅子空着。白板没空着。'),
  manager(14, '写了什么？战术？', '能发吗？'),
  think(15, '白板上原来有四十二行战术。', '现在只剩三个字：“找到她。”'),
  fenno.caught(16, '……这次我后笑。'),
  beat(17, 'the wipe'),

  // 20:31, the dining room: two bowls
  beat(18, 'the caption'),
  lira.with(varen)(19, '坐。别碰火，别碰煤气，别碰……', '算了。别碰。'),
  varen(20, ['我碰了椅子。', 143], ['它没有着。', 144]),
  varen(21, ['食物住在哪儿？', 145], ['……你还给它们留了灯。', 146]),
  lira.startled(22, '那是冰箱！关上！'),
  varen(23, ['关上以后，灯还亮吗？', 147]),
  think(24, '六岁那年，我也问过这个问题。', '那时候，没人在家。'),
  lira.soft(25, '……亮的。一直亮着。'),
  varen(26, ['那就好。', 148], ['锅呢？我来点火。', 149]),
  lira.stern(27, '你坐着！', '火我点。你挑菜。'),
  beat(28, 'the hot-pot game'),
  think.with(varen)(29, '他吃了第一口，很久没有说话。'),
  varen.caught(30, ['我是火焰法师。', 150], ['……我被一口汤烫了。', 151]),
  lira.pleased(31, '吹一吹再吃！', '……吹汤！不是吹火！'),
  think(32, '火苗被他吹歪了，又自己站直。', '像在敬礼。'),

  // Three bowls
  think.alone(33, '有人敲门。三下，不轻不重。'),
  lira.startled.with(varen)(34, '是Halden！快躲起来！', '变小！变扁！变……变个别的！'),
  varen(35, ['我可以变淡。', 152]),
  beat(100, 'he does'),
  halden(36, ['我在门外等了四十秒。', 153], ['是手腕疼，还是心虚？', 154]),
  lira.caught(37, '手腕！', '……不是。手腕也不疼！'),
  halden.caught(38, ['你的胃药落在我桌上了。', 155], ['我顺路。', 156]),
  think(39, '六楼。没有电梯。他管这个叫顺路。'),
  halden(40, ['有烟味。', 157], ['不是锅里的。', 158]),
  lira.caught(41, '是窗帘！它……', '它掉进锅里了。'),
  halden.pleased(42, ['那我替它尝尝。', 159]),
  think(43, '三把椅子，他偏偏挑了Varen那一把。', 'Varen让得很及时。'),
  halden(44, ['一个人吃饭，摆了六盘菜，还替我把椅子坐热了。', 160]),
  lira.pleased(45, '我庆祝！', '庆祝……今天是星期三！'),
  think(46, '他点点头，好像星期三一直值得庆祝。'),
  lira.stern(47, '（你别站在他后面！）'),
  varen.stern(48, ['他坐了我的椅子。', 161], ['我刚坐热的。', 162]),
  lira.worried(49, '（肉在锅里，医生在桌边，法师在空气里。）'),

  beat(50, '赶紧让Halden走'),
  lira.with(halden)(51, '你明天不是早班吗？'),
  halden(52, ['夜班。', 163]),
  lira.caught(53, '那你家的灯！你家灯没关！', '我从这儿都看得见！'),
  halden.soft(54, ['我知道。留着的。', 164]),
  think(55, '他又给自己添了一碗。'),
  varen.pleased(56, ['你赶人，没有你泼水准。', 165]),
  beat(57),

  think.with(varen)(58, '我夹起一片肉，绕过酱油，绕过醋。', '送到没有人的地方。'),
  varen(59, ['……给我的？', 166]),
  think(60, '肉不见了。谁也没嚼出声音。'),
  varen.soft(61, ['第一次有人给我留菜。', 167]),
  halden(62, ['你的筷子绕远了，从锅里到嘴里，用不着经过醋瓶。', 168]),
  lira.caught(63, '我在活动手腕！'),
  halden.pleased(64, ['嗯。这个复健不错。', 169], ['再来一组。', 170]),
  think(65, '第二片走到一半。', '两个男人都在看我的筷子。'),
  halden(66, ['这片没熟。', 171], ['谁吃了，都要闹肚子。', 172]),
  think(67, '我把它放回锅里。', '空气叹了一口气。'),

  // Wherever that led, he is a good guest
  think.with(halden)(68, '锅里只剩下汤。他放下筷子，把空盘子叠在一起。'),
  halden(69, ['我来洗碗。', 173]),
  lira.startled(70, '不用！放着！', '我喜欢洗碗！我最喜欢洗碗！'),
  halden(71, ['你上次洗碗，是春节。', 174], ['洗的是我家的。', 175]),
  think(72, '他伸手去收桌上的碗。', '手停住了。'),
  lira.worried(73, '怎、怎么了？'),
  halden.stern(74, ['没什么。', 176], ['三只碗。', 177]),
  beat(75, 'the end card'),
];

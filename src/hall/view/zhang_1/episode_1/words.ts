import {
  cafeOwner,
  haldenAtWork,
  joryFilming,
  lira,
  manInBlack,
  nurse,
  patient,
  teoricUnknown,
  think,
  toothpickMan,
} from '#game/common/kit/cast';
import { beat, page, panel, type Row, says } from '#game/common/kit/story';

// In the cafe nobody knows anybody yet, and the man in black has no name.
const stranger = teoricUnknown.as({ name: '陌生人' });
const watchmansFan = patient.as({ name: '守夜人玩家' });
const nurseAtLunch = nurse.as({ name: '午休的护士' });
const filmer = joryFilming.as({ name: '举手机的人' });
const runaway = think;
const doctor = haldenAtWork;

export const episode1: Row[] = [
  // 12:06, Chengdu in the rain
  beat(120, 'a fresh start'),
  beat(121, 'title card and caption'),
  beat(122, 'the street'),
  page(200, 'inside the cafe'),

  // The opening strip: the last free seat has a pair of feet on it
  panel(201, { level: 1, height: 2700 }, 'a dog sleeps; Lira comes in'),
  panel(202, { level: 1, height: 1300 }, 'every seat but one'),
  panel(203, { level: 1, height: 1040 }, 'a toothpick falls, a chair is pulled out'),
  panel(204, {
    level: 1,
    height: 1620,
    bubbles: {
      'bg_0/pop01': says(toothpickMan, '有人。'),
      'bg_0/pop02': says(lira, '这儿\n有人？'),
      'bg_0/pop03': says(toothpickMan, '我的脚，\n不算人？'),
      'bg_0/pop04': says(lira, '它们\n交网费了吗？'),
    },
  }),
  panel(205, {
    level: 1,
    height: 2210,
    bubbles: {
      'bg_0/pop05': says(toothpickMan, '女生嘛，\n后面看看就好。'),
      'bg_0/pop06': says(lira, '……看？', undefined, 'whisper'),
      'bg_0/pop07': says(lira, '打一局。\n输的人站起来。'),
      'bg_0/pop08': says(lira, '然后，\n一直站着。'),
    },
  }),
  panel(206, {
    level: 1,
    height: 2580,
    bubbles: {
      'bg_0/pop09': says(toothpickMan, '哈哈哈！\n我今天十连胜！', undefined, 'shout'),
      'bg_0/pop10': { text: '哦——！', mood: 'shout' },
      'bg_0/pop11': says(toothpickMan, '来就来！', undefined, 'shout'),
    },
  }),
  panel(
    207,
    {
      level: 1,
      height: 1500,
      bubbles: { 'bg_0/pop12': says(cafeOwner, '掉线！\n快回来！', undefined, 'shout') },
    },
    'he calls his dog, and forty players groan',
  ),
  panel(208, { level: 1, height: 1740 }, 'she logs in under a name nobody will remember'),
  panel(209, { level: 1, height: 1180 }, 'ready'),
  beat(210, 'a tap opens the game'),
  page(211, 'the start page of the game'),

  // 12:45, Tessel cafe. The scene begins at 13; nobody stays on the three rows before it.
  beat(14),
  beat(15),
  beat(16),
  beat(13, 'into the screen'),
  think(17, 'W键粘着可乐。空格粘着别的，我不想知道。', '我选Varen。火焰法师，血薄，嘴硬。'),
  toothpickMan(18, ['哟，Varen？', 'laugh_small_qingC_male_04'], '我先喝口药。免得说我欺负人。'),
  beat(19, 'a news page pops up'),
  lira.stern(20, '现在弹窗？我在打架！', '“英雄一夜之间消失”……广告越编越不像话了。'),
  think(21, '左手四个键，右手一只鼠标。', '一开打，四周就安静了。只有这种时候，我才觉得自己坐对了地方。'),
  cafeOwner(22, '九比零。九分钟。', '别赖网卡。招牌上写着呢：今日不掉线。'),
  toothpickMan.worried(23, '……我站。', ['我站就是了。嘶，脚麻。', 'lose_zhongA_male_01']),
  watchmansFan(24, '我玩了三年守夜人Pell！', '没见过这么打Varen的。就像……他自己在打。'),
  nurseAtLunch(25, '那个男的让了她九次。', '他喜欢她。'),
  beat(26, 'calm eyes between a cap and a mask'),
  think(27, '所有人都在鼓掌。有一个人没动。', '他没看屏幕。他在看我的手。'),
  filmer.pleased(28, '拍到了！家人们！高手！！', '……呃，拍到的是后脑勺。'),
  lira(29, '让一让。我的奶茶要凉了。'),
  stranger(30, ['坐。', 10], ['现在是你的。', 11]),
  lira.pleased(31, '我赢的是一局，不是家具。'),
  stranger(32, ['第七分钟。', 12], ['那一步，谁教的？', 13]),
  lira(33, '没人教。', '那个E键坏了，只能那么走。'),
  stranger(34, ['……名字。', 14]),
  lira.caught(35, '路过的。'),
  stranger(36, ['下次，用自己的号。', 15]),
  think.alone(
    37,
    '他走了。椅子还在。奶茶还温着。',
    '……他怎么知道，这不是我的号？',
    '屏幕里，那座城的天黑了。',
  ),
  beat(38, 'night falls in the game'),

  // 22:37, rIrizivud
  page(1, 'the city of eternal night'),
  page(2, 'its houses rise'),
  panel(3, {
    level: 5,
    height: 2660,
    bubbles: {
      'big/pop_1': says(runaway, '呼……\n呼……', undefined, 'whisper'),
      'big/pop_2': says(runaway, '呜！', undefined, 'shout'),
    },
  }),
  panel(4, {
    level: 5,
    height: fit => fit.height,
    bubbles: {
      'big/pop_3': says(manInBlack, '请留步。', 1),
      'big/pop_4': says(manInBlack, '今晚，\n只差你一个。', '2_3'),
    },
  }),
  panel(5, {
    level: 5,
    height: 2760,
    bubbles: {
      'big/pop_5': says(manInBlack, '你跑了\n十一条街。', 4),
      'big/pop_6': says(runaway, '唔……', 'unhappy_chengC_male_07', 'whisper'),
      'big/pop_7': says(manInBlack, '灯，\n该交出来了。', 5),
      'big/pop_8': says(runaway, '有人\n在等我。', undefined, 'whisper'),
      'big/pop_9': says(manInBlack, '我知道。', 7),
    },
  }),
  panel(6, { level: 5, height: 1040 }, 'two steps'),
  panel(7, {
    level: 5,
    height: 2000,
    bubbles: {
      'big/pop_10': says(manInBlack, '闭上\n眼睛。', 8),
      'big/pop_11': says(runaway, '啊……', 'a_astonished_chengC_male_01', 'whisper'),
    },
  }),
  panel(8, {
    level: 5,
    height: 1624,
    bubbles: { 'big/pop_12': says(manInBlack, '所以更不能\n让你过去。', 9) },
  }),
  page(9, 'the screen darkens'),
  page(10, 'and clears'),
  page(11, 'an empty street', {
    'big/pop_13': says(runaway, '啊——！', 'death_chengC_male_01', 'shout'),
  }),
  page(12),

  // 14:06, the hospital. Like the rows before the cafe, 40 only leads to the beginning.
  beat(40),
  beat(39, 'caption, then the corridor'),
  think(41, '右手腕从早上开始罢工。', '它要求道歉，或者放假。'),
  lira(42, '买贴膏药就走。五分钟。', '不惊动任何人。尤其是急诊室那位。'),
  think(43, '从幼儿园起，我每次说“没事”，最后都会走到这条走廊。'),
  lira.stern(44, '药房，直走。急诊，右转。', '今天我们不右转。'),
  think(45, '路过急诊的时候，我屏住了呼吸。'),
  doctor.alone(
    46,
    ['（广播）请Lira到急诊室。', 16],
    ['重复一遍。', 17],
    ['你从门口走过去两次了，第二次还憋着气。', 18],
  ),
  lira.startled.alone(47, '他有广播。', '为什么要给他广播！'),
  doctor.alone(48, ['（广播）敲门。用右手。', 19], ['敲不动，就是我说对了。', 20]),
  think.alone(49, '全走廊的人都看着我的右手。'),
  beat(50, 'she walks to the door'),
  beat(51),
  think(52, '门上写着：先敲门，再说没事。'),
  lira.caught(53, '没事！', '（咚，咚。）'),
  doctor.alone(54, ['左手。', 21], ['你用右手敲，第二下会重一点，我从小听到大。', 22], ['进来。', 23]),
  lira.alone(55, '他到底是医生，还是蝙蝠？'),
  beat(56, 'the door opens'),
  { ...beat(57, 'a patient walks out past her'), seen: [patient.speaker] },
  think.alone(58, '出来的那个人，一夜没睡。', '他抱着手机，像抱着一盏灯。'),
  doctor(59, ['坐。手给我。', 24], ['……量脉搏而已。一百一。你刚才跑了？', 25]),
  lira.caught(60, '没跑。就是站得比较着急。'),
  doctor(61, ['昨天打了多久？', 26], ['我要真的那个数字。', 27]),
  lira(62, '九分钟。'),
  doctor(63, ['九分钟，打不出这样的手腕。', 28]),
  lira.caught(64, '后来大家说“再来一局”。', '说了八个小时。'),
  doctor(65, ['转一下。', 29], ['疼吗？', 30]),
  lira.worried(66, '不疼。', '——啊。'),
  doctor.stern(67, ['很好。手比嘴诚实。', 31], ['从现在起，三天不碰键盘。', 32], ['替别人修，也算碰。', 33]),
  lira.startled(68, '那我拿什么吃饭？'),
  doctor.soft(
    69,
    ['用左手。抽屉里有粥，我猜你今天会来，一直热着。', 34],
    ['别说“吃了”。', 35],
    ['你说“吃了”的时候，会先眨眼，从六岁眨到现在。', 36],
  ),
  think.with(doctor)(
    70,
    '他在填我的病历。紧急联系人：Halden。',
    '关系那一栏，他写的是“邻居”。字很小，像怕占地方。',
  ),
  lira.worried(71, '你眼睛红得像掉线的路由器。昨晚没睡？'),
  doctor.caught(
    72,
    ['夜班。', 37],
    ['送一个人回家。', 38],
    ['路有点远。', 39],
    ['到门口的时候，灯还亮着。', 40],
  ),
  think.with(doctor.worried)(73, '听上去是个好消息。', '可他说得像在道歉。'),
  lira(74, '那我走啦。……咦，门口那位还在？'),
  beat(75),
  // She leaves at once
  lira.caught(76, '（别回头。回头就是复查。）'),
  doctor.stern(
    77,
    ['Lira。', 41],
    ['药，一天两次。', 42],
    ['不是两天一次。', 43],
    ['今晚有雷暴，关好窗。', 44],
    ['有人敲窗，说得再客气，也别开。', 45],
  ),
  lira.pleased(78, '我家六楼！', '谁会敲六楼的窗！'),
  beat(79),
  // She talks to the patient
  patient(
    80,
    '昨晚十点多，我的英雄没了。',
    '不是输了。是他在跑，我在屏幕外面喊：快跑。',
    '他回头看了我一眼。',
  ),
  lira.worried(81, '……你玩的是谁？'),
  patient(100, '守夜人，Pell。现在头像是灰的。', '我不敢关机。万一他回来，总得有个地方亮着。'),
  beat(101),

  // 19:42, Lira's bedroom
  beat(82, 'caption'),
  think(83, '三天不碰键盘。已经坚持了五个小时。', '我用左手开的电脑。这不算碰，算问候。'),
  beat(84, 'three heroes want to be picked'),
  lira.soft(85, '“灯还亮着，我就还在。”', '每次登录都说。说得像真的在等谁。'),
  lira(86, '偶尔也换个人嘛。', '咦？它怎么自己跳回第二个了？'),
  lira(87, '又是弹窗广告。'),
  think(88, '停电了。整栋楼都黑了。', '只有我的屏幕还亮着。', '……插头，明明是拔掉的。'),
  beat(89, 'on to the second episode'),
];

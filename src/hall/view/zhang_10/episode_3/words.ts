import {
  coach,
  dorin,
  halden,
  lira,
  manager,
  mirela,
  rik,
  staff,
  teoric,
  think,
  varen,
} from '#game/common/kit/cast';
import { me, them, written } from '#game/common/kit/chat/messages';
import { beat, end, fullScreen, page, panel, type Row, says } from '#game/common/kit/story';

export const episode3: Row[] = [
  // The comic: a match that everybody watches, three seconds late
  page(100),
  page(101, 'the hall, and a row of monitors to push up'),
  panel(102, { level: 1, height: 1724 }, 'two teams sit down'),
  panel(103, { level: 1, height: 3029 }, 'the first clash, inside the game'),
  end(104, 1),
  page(105),
  page(106, 'her hands on the keys'),
  panel(107, {
    level: 5,
    height: 2865,
    bubbles: {
      'bg_3/POP01': says(dorin, '姐！！\n三个人都朝\n我来了！！'),
      'bg_3/POP02': says(lira, '别怕，\n我过来了！'),
      'bg_3/POP03': says(mirela, 'Lira！\n往后！', undefined, 'shout'),
    },
  }),
  panel(
    108,
    {
      level: 5,
      height: 2230,
      bubbles: { 'bg_3/POP04': says(lira, '我又停了……\n她怎么知道\n我在这儿？！') },
    },
    'the viewers wonder, too',
  ),
  panel(109, {
    level: 5,
    height: 1873,
    bubbles: {
      'bg_3/POP05': says(teoric, '你一停，\n她就到。', 26),
      'bg_3/POP06': says(lira, '那我……\n不停？'),
    },
  }),
  end(110, 5),
  page(111),
  page(112, 'two evenings ago'),
  panel(113, {
    level: 9,
    height: 3150,
    bubbles: {
      'bg_3/POP07': says(teoric, '停的时候，\n看谁？', 27),
      'bg_3/POP08': says(lira, '左边。\n以前Mirela\n站在那儿，\n喊我“往后”。'),
      'bg_3/POP09': says(teoric, '现在呢？', 28),
      'bg_3/POP10': says(teoric, '……不用告诉我。\n带着他走。\n别停。', 29),
      'bg_3/POP11': says(lira, '……带着他，\n就不用停了？'),
    },
  }),
  end(114, 9),
  page(115),
  page(116, 'the hall again, and the monitors'),
  panel(117, {
    level: 13,
    height: 2250,
    bubbles: {
      'bg_3/POP12': says(mirela, '往后！！', undefined, 'shout'),
      'bg_3/POP13': says(lira, '带着他走——'),
      'bg_3/POP14': says(teoric, '别停。', 30),
    },
  }),
  panel(118, {
    level: 13,
    height: 2362,
    bubbles: {
      'bg_3/POP15': says(mirela, '她不在那儿？！'),
      'bg_3/POP16': says(rik, '我们觉得——\n——要赢了！'),
      'bg_3/POP17': says(dorin, '塔倒了！！\n姐！！塔倒了！！', undefined, 'shout'),
      'bg_3/POP18': says(coach, '难看。\n……赢了。'),
    },
  }),
  end(119, 13),
  page(120),
  page(121, 'a chair is pushed back'),
  panel(122, {
    level: 17,
    height: fullScreen,
    bubbles: {
      'bg_3/pa': { text: '啪！', mood: 'shout' },
      'bg_3/POP19': says(mirela, '三秒……\n就慢了三秒！'),
    },
  }),
  end(123, 17),

  // The training room: whom will she tell first?
  beat(200),
  dorin.pleased(
    201,
    ['哇！！赢啦！！姐，我们赢啦！！', 'wa_surprised_qingB_female_04'],
    '我要办新杂志！《姐姐观察》！往后每一期，都讲你的故事！！',
    '可是最后一期的封面，你旁边只放得下一个人！你第一个想告诉谁，我就给谁留着！！',
  ),
  lira.pleased(202, '你先下来！你抱着我跳了十九下了！……我还没想好。'),
  beat(204, 'picture card 19'),
  lira.caught.alone(206, '（灯、保温桶、毯子，都还在。往后的路，我只能牵着一个人走到最后。他是……）'),

  // “Varen”
  lira.soft.alone(208, '（是他。那几秒里，站在我左边的，一直是他。）'),
  think.alone(209, '我还没有想好怎么说，有人在后面敲了两下。', '没有玻璃，他敲的是我的椅背。'),
  varen(210, ['Lira。你没有停。', 31]),
  lira.startled(211, '你怎么站在外面？！你一天只有七分钟！'),
  varen(212, ['今天的七分钟，我一秒也没有用。我想留到你赢的时候。', 32]),
  lira(213, '要是我输了呢？'),
  varen(214, ['那就留到你输的时候。', 33]),
  lira.caught(215, '……那你都看见了，我还告诉你什么呀。'),
  think.with(varen)(216, '他穿着我买的那件外套，四十六个键的那一件。扣子一颗也没扣。他是跑来的。'),
  varen.soft(217, ['我看见了。可是你还没有告诉我。', 34]),
  lira.soft(218, 'Varen，我赢了。', '你是第一个知道的。'),
  varen(219, ['再说一遍。', 35]),
  lira.pleased(220, '我赢了！', '第一个！告诉你！听清楚没有！'),
  varen.pleased(221, ['后面那一句，听清楚了。', 36], ['有小票吗？', 37]),
  lira(222, '这种事情哪有小票！'),
  varen(223, ['那你写在我手上。写日期。', 38]),
  dorin.startled(224, '姐！封面我画好了！！“王者小姐妹”！……咦，表弟？！'),
  varen.stern(225, ['不是表弟。', 39]),
  dorin.startled(226, '不是表弟？！', '那你是姐的什么呀？！'),
  varen.caught(227, ['这个问题，我也一直在问。', 40]),
  dorin(228, '那我封面上怎么写？！'),
  varen(229, ['先空着。给我留着。', 41]),
  beat(234),

  // “Halden”
  lira.soft.alone(235, '（是他。我拨了紧急联系人的号码。今天一点也不紧急。）'),
  beat(238, 'she calls him'),
  halden.alone.as({ name: '？？？' })(240, ['您好，您拨打的用户正在看直播，请稍后再拨。', 42]),
  lira.pleased.alone(241, 'Halden，你装得一点也不像。', '机器不会喘气。你跑什么？'),
  halden.alone(242, ['我没有跑，我只是从诊室走到了楼梯间，因为这里可以大声说话。', 43], ['走得比较快。', 44]),
  lira.alone(243, '你要大声说什么？'),
  halden.alone(244, ['赢了！', 45], ['……对不起，我不常喊，不知道这样对不对。', 46]),
  lira.pleased.alone(245, '对！特别对！你再喊一遍！'),
  halden.alone(246, ['不喊了，护士都出来看我，她们好像已经得出结论了。', 47]),
  lira.soft.alone(247, '我第一个打给你的。别人我都还没有说。'),
  halden.alone(248, ['……那你先别挂。不用说话，我想听一听你那边有多高兴。', 48]),
  lira.soft.alone(249, '好。我不挂。'),
  beat(250),

  // “Teoric”
  beat(256, 'a chat'),
  beat(289),

  // 16:21, the lounge: somebody has checked the stream
  beat(290, 'caption'),
  staff(291, '唉。您先坐。经理马上就来。'),
  mirela(292, ['赢的人在那边拍照，你叫我来这边干什么呀？', 'en_uncertain_chengC_female_01']),
  staff(
    293,
    '您拍桌子的时候，喊了一句“就慢了三秒”。',
    '我们的直播，正好慢三秒。',
    '您的手机，我们可能得查一下。',
  ),
  mirela(294, '两年前那次选拔，考官也是你。', '那天你也是这么叹气的。'),
  staff(295, '那天我叹完气，就什么都没有说。今天我不想再那样了。'),
  mirela(296, '不用查了。我看了直播。'),
  beat(299),

  // The manager's office: he builds her a bridge
  beat(300),
  manager(301, '误会！一定是误会！手机是自己亮的，对不对？'),
  mirela.stern(302, '是我打开的。从第一分钟，看到最后一分钟。'),
  manager.worried(303, '你可以说不是你。你说一句，我就信。', ['……嗯？', 'en_uncertain_zhongA_male_01']),
  mirela(304, '这句话我说过太多次了。'),
  manager(305, '那……合同就到今天了。Zinpa的，还有我们的。'),
  mirela(306, '告诉Lira，这局不算。我还没有输给她。'),
  beat(329),

  // The training room: a list of people who may be needed
  beat(330),
  coach(331, '候补名单。', '第一，Lira。第二，Dorin。', '一队缺谁，就叫谁。', '……最好谁也别缺。'),
  beat(349, 'end card'),
  beat(350),
];

/** She asks him for nothing but the truth: was he only passing by? */
export const thanks = written(
  'pack/chapter10/bg_3/',
  me('chat1_my1', '那几秒里站在我左边的人，是你。可是我一回头，你就不见了。'),
  them('chat1_other2', '人多。在车里。'),
  me('chat1_my3', '谢谢你。每天晚上都来。'),
  them('chat1_other4', '顺路。'),
  me('chat1_my5', '那是一条死路。'),
  me('chat1_my6', '明天你还会路过我门口吗？'),
  them('chat1_other7', '会。'),
  them('chat1_other8', '……不是路过。'),
);

/** She asks him for more than eight characters. */
export const reward = written(
  'pack/chapter10/bg_3/',
  thanks.messages[0],
  thanks.messages[1],
  me('chat2_my3', '我赢了！有没有奖励？'),
  them('chat2_other4', '再来一局。'),
  me('chat2_my5', '别人赢了都有花，有蛋糕，有合影，你就给我四个字？'),
  them('chat2_other6', '要什么？'),
  me('chat2_my7', '要一句超过八个字的！'),
  them('chat2_other8', '你没停。我停了三秒。'),
  me('chat2_my9', '刚好八个字，你赖皮！'),
);

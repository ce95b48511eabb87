import { dorin, fenno, jory, kexa, lira, ostan, teoric } from '#game/common/kit/cast';
import { end, page, panel, type Row, says } from '#game/common/kit/story';

/** He has kept quiet all evening, and could not help it once. */
const result = says(kexa, '第一局，\n白昼赢了！！\n……怪我。\n我夸了一句。', 93, 'shout');

export const episode3: Row[] = [
  // The finals, first game
  page(100),
  page(101, 'the road into the arena, to be pulled up'),
  page(104),
  page(105, 'thirty thousand people'),
  panel(106, {
    level: 5,
    height: 2785,
    bubbles: {
      'bg_3/pop01': says(kexa, '第一局！！\n白昼，对V……沃……\n对他们队！！', '80_81', 'shout'),
      'bg_3/pop02': says(kexa, '坐中间的是五月！\n我不夸她！\n我只是在报名字！', 82),
      'bg_3/pop03': says(lira, '（要是队长，\n会怎么打？）', undefined, 'think'),
    },
  }),
  end(107, 5),

  // Six seconds
  page(108),
  page(109, 'hold the gate, or dash in'),

  // “守住高地”
  page(121),
  page(122),
  panel(123, {
    level: 13,
    height: 2700,
    bubbles: {
      'bg_3/xuan1/pop00': says(dorin, '姐！\n打不打？！'),
      'bg_3/xuan1/pop01': says(lira, '守！\n等他们先犯错！'),
      'bg_3/xuan1/pop02': says(kexa, '守住了！！\n又守住了！！', 83),
      'bg_3/xuan1/pop03': says(kexa, '守得真漂亮！\n……啊。', 84),
    },
  }),
  end(124, 13),
  page(125),
  page(126, 'the gate holds'),
  page(128, 'the gate breaks'),
  page(129),
  page(130),
  panel(131, {
    level: 21,
    height: 4800,
    bubbles: {
      'bg_3/xuan1/pop04': says(fenno, '高地破了！\n我先不笑了！'),
      'bg_3/xuan1/pop05': says(lira, '再等一等……\n再等一个\n最好的时机……'),
      'bg_3/xuan1/pop06': says(teoric, '别等最好的时机。\n你先动，\n时机才会来。', '86_87'),
      'bg_3/xuan1/pop07': says(lira, '……走！', undefined, 'shout'),
      'bg_3/xuan1/pop08': says(jory, '就晚了四秒！！'),
      'bg_3/xuan1/pop09': result,
    },
  }),
  end(132, 21),
  page(133, 'on to episode 4'),

  // “闪现开团”
  page(161),
  page(162),
  panel(163, {
    level: 25,
    height: 2729,
    bubbles: {
      'bg_3/xuan2/pop01': says(lira, '不等了！\n跟我上！', undefined, 'shout'),
      'bg_3/xuan2/pop02': says(dorin, '姐去哪儿\n我去哪儿！！', undefined, 'shout'),
      'bg_3/xuan2/pop03': says(kexa, '她动了！！\n五个打五个！！', 89, 'shout'),
      'bg_3/xuan2/pop04': says(kexa, '两个！三个！\n四个！！', 90, 'shout'),
    },
  }),
  panel(164, {
    level: 25,
    height: 3140,
    bubbles: {
      'bg_3/xuan2/pop05': says(kexa, '漂亮——！！\n……啊。', 91, 'shout'),
      'bg_3/xuan2/pop06': says(kexa, '等一下。\n他们家，\n谁在看门？', 92),
      'bg_3/xuan2/pop07': says(fenno, '我以为\n你在看。'),
      'bg_3/xuan2/pop08': says(ostan, '……灯。'),
    },
  }),
  end(165, 25),
  page(166),
  page(167, 'the last enemy stands by their lamp'),
  page(168, 'it goes out'),
  page(169),
  page(170, 'the result', { 'bg_3/xuan2/pop09': result }),
  page(172, 'on to episode 4'),
];

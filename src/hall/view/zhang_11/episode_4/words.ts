import { fenno, kexa, liraAtTheFinals as lira, ostan, think } from '#game/common/kit/cast';
import { beat, end, page, panel, type Row } from '#game/common/kit/story';

export const episode4: Row[] = [
  // Behind the stage, before the last game: whom he praises loses
  beat(100),
  think(
    101,
    '输了第一局，没有一个人骂我。Ostan把水递给我，盖子是拧开的。',
    '第二局，Ostan看门，我先动。左边有Dorin，我一次也没有回头。',
    'Kexa捂着嘴，我们赢了。一比一。最后一局，我想五个人一起上。',
    '那谁看门？我。出门以前留一盏灯，去他们家点一把火，再自己回来。',
    '回来要按R。队长留给我磨的R，一个夏天就磨光了。新的这一个，早上还别在我头发上。',
  ),
  kexa(102, ['最后一局！！我憋了两局，我的嗓子快炸了！！', 94]),
  lira.worried.with(ostan)(103, '打完这一局，你们说，我还能在这儿坐多久？'),
  ostan(104, '稳。'),
  fenno.startled(105, ['先别聊！Kexa站起来了！他夸谁，谁输！', 'a_astonished_qingA_male_02']),
  kexa(106, ['各位观众！今天，我一定要夸一个队！！', 95]),
  ostan.soft(107, '……一直。'),
  lira.startled.with(ostan.soft)(108, '你刚才……是在回答我？'),
  fenno(109, '嘘！他吸气了！大家低头，别让他看见！'),
  kexa(
    110,
    ['白昼！！白昼是我见过的，最稳的队！！', 96],
    ['冠军一定是他们！我宣布！！', 97],
    ['……我只能帮到这里了。', 98],
  ),
  beat(119),

  // The comic without a word: who is watching
  page(120),
  page(121, 'the stage, and five chairs'),
  panel(122, { level: 1, height: 2800 }, 'Lira, Dorin, Fenno, Ostan, Jory'),
  end(123, 1),
  page(124),
  page(125, 'the Tessel cafe'),
  page(128, 'somebody still stands'),
  page(129),
  page(130, 'the hospital'),
  page(132, 'somebody has not switched off his telephone'),
  page(133),
  page(134, 'the camp'),
  page(136, 'thirty of them at one screen'),
  page(137),
  page(138, 'her living room'),
  page(140, 'her father is awake'),
  page(144),
  page(145, 'the arena'),
  page(146, 'into her eyes'),
  page(148, 'W, E, Q, R: what she has decided'),
  page(149, 'on to the ending'),
];

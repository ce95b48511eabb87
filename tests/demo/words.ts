/** Every word of the demo chapter: a doorbell that rings though nobody stands there. */
import { halden, lira, think, varen } from '#game/common/kit/cast';
import { me, them, written } from '#game/common/kit/chat/messages';
import { from } from '#game/common/kit/clips';
import { beat, type ChapterStory, end, page, panel, type Row, says } from '#game/common/kit/story';

const episode1: Row[] = [
  // 21:12, the living room
  beat(100, 'title card and caption'),
  think(101, '门铃响了三次。', '门外没有人。我自己修的门铃，我知道。'),
  varen(102, ['它在练习。', 'Vr_1']),
  lira(103, '门铃不练习。'),
  varen(104, '那它为什么每次都差一点？'),
  lira(105, '……'),
  think(106, '我关了它的电源。'),
  varen(107, '你伤了它的心。', ['它需要人看。', from(5, 2)]),
  beat(108, 'on to the door'),
  think(110, '我把耳朵贴在门上。', '七秒。'),
  varen(111, '现在它知道你在等了。'),
  beat(112, 'the camera goes to the window, and it rings again'),
  lira(113, '……我断了电的。'),
  beat(114, 'the reader draws the curtain'),
  think(115, '对面也是黑的。'),
  beat(116, 'four screws, and what is behind them'),
  lira(117, '里面是空的。那是谁在响？'),
  beat(119, 'out of the door'),

  // The comic: down the stairs
  page(200),
  page(201, 'the stairs'),
  panel(202, { level: 5, height: 1800, bubbles: { POP1: says(lira, '谁？！'), POP2: '叮——' } }),
  panel(203, { level: 5, height: 1500, bubbles: { POP3: says(varen, '楼下的也在响。') } }),
  panel(204, { level: 5, height: 1800, bubbles: { POP4: says(lira, '整栋楼都在响。') } }),
  end(205, 5),
  page(206),
  page(207, 'the street, dark'),
  page(208, 'one window lights up, high above'),
  beat(209, 'out of the street'),

  // 21:40, in front of the house
  beat(300, 'caption'),
  think(301, '全楼停电。门铃还在响。'),
  beat(302, 'the phone: a message'),
  beat(310, 'the chat with Halden'),
  think(320, '我看了看表。他等了十一分钟，才问第二句。'),
  beat(330, 'the phone rings'),
  halden(331, '抬头。', '三楼，左边。'),
  lira(332, '……那是我家。'),
  halden(333, '我给你留了一盏灯。用电池的。'),
  beat(334, 'he hangs up'),
  lira(335, '你什么时候有我家钥匙的？'),
  beat(340, 'picture card'),
  think(341, '门铃不响了。它大概也看见了。'),
  beat(350, 'the next evening'),
];

/** Up to the light. The numbers jump, and the road forks: rows are read in their order, whatever they are called. */
const episode3: Row[] = [
  page(30, 'the house, to be pulled up out of the dark'),
  page(31, 'somebody calls from a window', { POP11: says(halden, '上来。') }),
  panel(16, { level: 1, height: 1900, bubbles: { POP12: says(lira, '一楼的灯亮着。\n没有电。') } }),
  panel(17, { level: 1, height: 1800, bubbles: { POP13: says(varen, '门铃也没有。') } }),
  end(18, 1),
  page(19),
  page(20, 'the stairs, or the lift? Six seconds'),

  // The stairs
  page(40),
  page(41, 'the third floor'),
  panel(42, { level: 9, height: 1900 }, 'she rings three times'),
  end(43, 9),
  page(44),
  page(45, 'the door opens', {
    POP14: says(halden, '你爬得很慢。'),
    POP15: says(lira, '你装灯装得很快。'),
    POP16: says(halden, '我昨天就买了电池。'),
  }),
  beat(46, 'a lamp that somebody has left for her'),

  // The lift
  page(60),
  page(61, 'the lift, and it moves'),
  panel(62, { level: 17, height: 1800, bubbles: { POP17: says(lira, '停电了，\n它为什么会动？') } }),
  panel(63, { level: 18, height: 1800, bubbles: { POP18: says(varen, '它也练习过。') } }),
  end(64, 18),
  beat(65, 'it stops on the third floor by itself'),
];

const episode2: Row[] = [
  // 20:00, on air
  beat(100, 'caption'),
  lira(101, '今天直播修门铃。', '它昨晚响了一整夜。'),
  beat(102, 'people send gifts'),
  varen(103, '他们送了一艘船。我们放哪里？'),
  beat(104, 'the doorbell wants a duel', varen),
  think(105, '它认输了。认输也是“叮”的一声。'),
  beat(106, 'on to the window'),
  varen(107, '门铃，一比零。'),
  beat(110, 'a window opens: somebody writes'),
  beat(120, 'back to the picture'),
  lira(121, '……是它自己修好的。'),
  beat(122, 'the camera turns to the door'),
  lira(123, '弹幕问它叫什么。', '……你们起吧。'),
  think(124, '它有了四百个名字，一个都不应。'),
  beat(125, 'and back to the desk'),
  varen(126, '它知道是在叫它。'),
  beat(130, 'end card'),
  beat(131, 'after the end'),
];

export const story: ChapterStory = {
  chapter: 20,
  folder: 'pack/demo/',
  episodes: { 1: episode1, 2: episode2, 3: episode3 },
};

export const darkHouse = written(
  'pack/demo/chat/',
  them('01', '你家停电了。'),
  me('02', '你怎么知道？'),
  them('03', '你没回消息。你只有停电的时候不回。'),
  me('04', '我还有百分之三的电，说重点。'),
  them('05', '吃了吗？'),
);

export const viewer = written(
  'pack/demo/window/',
  them('01', '门铃修好了？'),
  me('02', '它说它没坏。'),
  them('03', '那它为什么响？'),
  me('04', '它想知道有没有人在家。'),
);

import { jory, lira, mirela, ostan, staff, think, varen } from '#game/common/kit/cast';
import { beat, end, page, panel, type Row, says } from '#game/common/kit/story';

export const episode3: Row[] = [
  // Two years ago, in the Tessel cafe: two friends and one chair
  page(100),
  page(101, 'a lamp for two'),
  page(102, 'her friend comes into the picture'),
  panel(103, {
    level: 1,
    height: ({ height }) => Math.max(1531, height),
    bubbles: { 'bg_3/man1/pop01': says(mirela, '一包两颗。\n你一颗，我一颗。') },
  }),
  end(104, 1),
  page(105),
  page(106, 'the club looks for somebody'),
  panel(107, {
    level: 5,
    height: 3335,
    bubbles: {
      'bg_3/man1/pop02': says(mirela, '就是这儿！\nKORVA选人！'),
      'bg_3/man1/pop04': says(lira, '那我们\n坐一把。'),
      'bg_3/man1/pop05': says(jory, '这个……\n规定里没写……', 'awkward_short_qingC_male_03'),
      'bg_3/man1/pop06': says(mirela, '她打，我看。\n我们一直这样。'),
      'bg_3/man1/pop07': says(lira, '输了\n怎么办？'),
      'bg_3/man1/pop08': says(mirela, '输了我请你吃馄饨。\n赢了你请我。'),
      'bg_3/man1/pop03': says(jory, '呃……两位？\n可是……\n只有一把椅子。', 'awkward_long_qingC_male_02'),
    },
  }),
  panel(
    108,
    {
      level: 5,
      height: 2700,
      bubbles: {
        'bg_3/man1/pop09': says(mirela, '我站你左边。'),
        'bg_3/man1/pop10': says(lira, '那左边\n我就不看了。'),
        'bg_3/man1/pop11': says(ostan, '稳。'),
      },
    },
    'one plays, one keeps watch',
  ),
  panel(109, {
    level: 5,
    height: 1474,
    bubbles: {
      'bg_3/man1/pop12': says(mirela, '往后！', undefined, 'shout'),
      'bg_3/man1/pop13': says(lira, '收到！'),
      'bg_3/man1/pop14': says(mirela, '现在，\n打！', undefined, 'shout'),
    },
  }),
  panel(110, {
    level: 5,
    height: 2680,
    bubbles: {
      'bg_3/man1/pop16': says(staff, '嗯————', 'en_long_chengA_male_02'),
      'bg_3/man1/pop17': says(mirela, '他们进去商量了。\n我去听一下。'),
      'bg_3/man1/pop18': says(mirela, '马上回来！'),
      'bg_3/man1/pop19': says(lira, '……\n左边？', undefined, 'whisper'),
      'bg_3/man1/pop15': says(staff, '四十分钟了。'),
    },
  }),
  panel(111, {
    level: 5,
    height: 2200,
    bubbles: {
      'bg_3/man1/pop21': says(lira, '一，二，\n三，四……', undefined, 'whisper'),
      'bg_3/man1/pop22': says(staff, '嗯……赢了。\n打的那个，要了。', 'en_uncertain_chengA_male_02'),
      'bg_3/man1/pop23': says(staff, '另一个？\n陪练而已。'),
    },
  }),
  panel(112, {
    level: 5,
    height: 2911,
    bubbles: {
      'bg_3/man1/pop25': says(staff, '签字那天，\n怎么是你？'),
      'bg_3/man1/pop26': says(lira, '她说在包间\n等我啊……'),
      'bg_3/man1/pop24': says(mirela, '她不来了。'),
      'bg_3/man1/pop27': says(lira, '对不起！\n我跑错了房间——'),
      'bg_3/man1/pop28': says(lira, '……那是\n我的椅子。', undefined, 'whisper'),
    },
  }),
  end(113, 5),
  page(114),
  page(115, 'the sheet', {
    'bg_3/man1/pop29': says(staff, '“Lira，\n自愿放弃。”', 'unhappy_chengA_male_03'),
    'bg_3/man1/pop30': says(lira, '我没有！'),
    'bg_3/man1/pop31': says(mirela, '她跟我说，\n她不想打了。'),
    'bg_3/man1/pop32': says(lira, '我没说过。\n……你知道的。'),
  }),
  page(116),
  page(117, 'the recording of machine five', {
    'bg_3/man1/pop55': says(lira, '看录像！五号机！\n一看就知道是谁！'),
    'bg_3/man1/pop56': '空的。\n谁拿走了？',
  }),
  panel(118, {
    level: 13,
    height: 2200,
    bubbles: {
      'bg_3/man1/pop33': '录像没有了？',
      'bg_3/man1/pop34': '那谁知道\n她怎么赢的？',
      'bg_3/man1/pop35': '开挂了吧。',
      'bg_3/man1/pop36': '肯定是开挂。',
      'bg_3/man1/pop37': says(jory, '我、我没看见。', undefined, 'whisper'),
    },
  }),
  panel(119, {
    level: 13,
    height: 3150,
    bubbles: {
      'bg_3/man1/pop38': says(staff, '好了，散了吧。\n位置有人了。', 'unhappy_chengA_male_07'),
      'bg_3/man1/pop39': says(lira, '你们都在的！\n你们看见的！'),
      'bg_3/man1/pop40': says(jory, '呃……', 'awkward_short_qingC_male_04', 'whisper'),
      'bg_3/man1/pop41': says(ostan, '……不稳。', 'hengji_awkward_qingB_male_04'),
      'bg_3/man1/pop42': says(mirela, '姐妹，别难过呀～'),
      'bg_3/man1/pop43': says(mirela, '你喜欢打游戏。\n我喜欢那把椅子。', undefined, 'whisper'),
    },
  }),
  panel(120, {
    level: 13,
    height: 3360,
    bubbles: {
      'bg_3/man1/pop44': { text: '汪！', mood: 'shout' },
      'bg_3/man1/pop45': says(lira, '……你也看见了，\n对吧？'),
      'bg_3/man1/pop48': says(lira, '掉线，\n别跟着我。\n下雨了。'),
      'bg_3/man1/pop49': says(lira, '你是我唯一的\n证人。'),
      'bg_3/man1/pop46': says(staff, '嗯……\n名字对吗？', 'en_long_chengA_male_07'),
      'bg_3/man1/pop47': '？',
    },
  }),
  panel(121, {
    level: 13,
    height: 3410,
    bubbles: {
      'bg_3/man1/pop50': '咚，咚，咚。',
      'bg_3/man1/pop51': says(lira, '（不在家。）', undefined, 'whisper'),
      'bg_3/man1/pop52': '（门口放下了\n一只碗。）',
      'bg_3/man1/pop53': '（没有人走开的\n脚步声。）',
      'bg_3/man1/pop54': '从那天起，\n我到哪儿都是\n路过的。',
    },
  }),
  end(122, 13),
  beat(124),

  // The cafe again: somebody has written a contract
  beat(200, 'the picture grows sharp'),
  lira.worried.with(mirela)(201, '……Mirela。'),
  mirela.pleased(
    202,
    ['终于肯叫我了？', 'sneer_chengC_female_04'],
    '给。这是第二份，我那一半已经签好了。',
    '笔也给你带了。',
  ),
  lira(
    203,
    '“比赛由Lira打，名字显示Mirela。”',
    '“乙方不露脸，不说话，不接受采访。”',
    '“乙方不得在训练时吃面。”',
    '最后一条是认真的？',
  ),
  think(204, '两年前，她坐了我的椅子。今天，她请我替她坐在上面，谁也不能看见我。'),
  mirela.stern(
    205,
    '别这么看我呀。',
    ['你不是一直很喜欢待在没人看见的地方吗？', 'sneer_chengC_female_06'],
    '那时候你打，我看。',
    '现在也一样。只是换一下名字。',
  ),
  mirela(206, '合同很公平呀。你出手，我出脸。'),
  beat(207, 'she tears it up'),
  beat(230),

  // The crossing: he has waited, and so have two ices
  beat(231),
  think.alone(232, '我走了十一步，每一步都很帅。第十二步，腿软了。'),
  lira.startled.alone(233, '我撕了。', '我把两年的房租给撕了。'),
  varen(234, ['你撕纸的声音，外面都听见了。', 86]),
  lira(235, '你还在啊。', '冰淇淋都化了。', '你等了多久？'),
  varen.soft(236, ['它们等不住。', 87], ['我等得住。', 88]),
  lira(237, '你不问我里面怎么了？'),
  varen(238, ['你手里有纸屑，没有合同。', 89], ['我猜是你赢了。', 90]),
  lira.worried(239, '嗯。赢了。……赢了手怎么还在抖。'),
  think(240, '灯绿了。他在看我，我在看冰淇淋，等我们想起来，它又红了。'),
  beat(250),
  page(251, 'on to episode 4'),
];

import { me, them, written } from '#game/common/kit/chat/messages';

/** What she types is braver than what she says, once she stops being cross. */
export const fromShanghai = written(
  'pack/chapter11/bg_7/tavo1/',
  them('01', '到上海了吗？', { height: 86 }),
  me('02', '到。'),
  them('03', '路上吃了吗？', { height: 86 }),
  me('04', '吃了盒饭。'),
  them('05', '什么菜？', { height: 86 }),
  me('06', '忘了。'),
  them('07', '你一生气，就会打句号。'),
  them('08', '是我说错话了吗？', { height: 86 }),
  me('09', '没有，上海挺好。'),
  them('10', '你的脸盆还在我这里。', { height: 86 }),
  me('11', '你留着吧。反正它也不会自己说，想留在哪儿。', { height: 187 }),
  them('12', '那你想留在哪儿？', { height: 86 }),
  me('13', '我想听你说一句别的。哪怕你说上海的场馆不好，蚊子多，我就不去了。', { height: 217 }),
  them('14', '我不能因为我自己，就说那里的场馆不好。'),
  them('15', '蚊子倒是真的多。', { height: 86 }),
  me('16', '那你寄点蚊香来，不许附上医嘱。'),
);

/** Everybody writes on the left, so everybody says who it is. */
export const catCommittee = written(
  'pack/chapter11/bg_7/tavo2/',
  them('01', 'Jory：我们进总决赛了！！！！', { height: 136 }),
  them('02', 'Fenno：我先笑！哈哈哈哈哈哈哈哈！笑完了。等一下，还有：哈哈哈哈！', { height: 233 }),
  them('03', 'Bram：今晚大家睡着的概率，我算好了：Ostan百分之百，其他人，零。', { height: 205 }),
  them('04', 'Lira：Zeko吃了吗？', { height: 136 }),
  them('05', 'Dorin：姐！吃了！吃完它还看了一眼说明书！！', { height: 172 }),
  them('06', 'Lira：那都去睡觉。', { height: 136 }),
  them('07', 'Jory：早！谁是门口那个拎保温桶的医生？', { height: 136 }),
  them('08', 'Lira：现在才六点！他不是在成都吗？！', { height: 170 }),
  them('09', 'Lira：谁也不许下楼！等我梳个头！', { height: 172 }),
  them('10', 'Lira：……我的。', { height: 136 }),
);

/** The 43 pictures that readers collect, their thumbnails, and what is made of them. */
import { type Moment, pictureCard, thumbnail } from '../kit/interface/picture-card';
import { banner, nextChapter } from '../kit/interface/teasers';
import type { Catalogue } from '../picture';
import { endings } from './album/endings';
import { sideStories } from './album/sideStories';
import { story } from './album/story';

const moments = [...story, ...endings, ...sideStories];

const moment = (number: number): Moment => moments[number - 1] as Moment;

/** At the end of a chapter: the number of a moment to come, and where it happens. */
const teasers: [moment: number, chapter: string, title: string][] = [
  [3, '第二章', '我是你的什么'],
  [4, '第三章', '那个女人'],
  [5, '第四章', '黑衣男子'],
  [7, '第五章', 'Varen的“阴谋”'],
  [10, '第六章', '有你的嘉年华'],
  [11, '第七章', 'Mirela的谎言'],
  [15, '第八章', '考核的成绩'],
  [16, '第九章', '修罗场'],
  [14, '第十章', '心中所想'],
  [21, '第十一章', '回到你的身边去'],
  [22, '心动番外', '灯一直亮着'],
  [35, '心动番外', '灯一直亮着'],
];

export const cards: Catalogue = {
  ...Object.fromEntries(
    moments.flatMap((one, i) => [
      [`pack/share/share${i + 1}.png`, pictureCard(one)],
      [`pack/share/beatShare${i + 1}.png`, thumbnail(one)],
    ]),
  ),
  ...Object.fromEntries(
    teasers.map(([number, chapter, title], i) => [
      `pack/finishEnd/img${i + 1}.png`,
      nextChapter(moment(number), chapter, title),
    ]),
  ),
  'pack/share/endShare1.png': thumbnail(moment(26)),
  // She heads the save slots with an even number.
  'pack/share/lira.png': thumbnail({
    ...moment(1),
    people: [{ name: 'lira', expression: 'smile', x: 375, y: 640, size: 1.2 }],
  }),
  'pack/common/banner07.png': banner(moment(35), 672, 150, '心动番外·蛋糕篇', '他说蛋糕值得打一仗'),
  'pack/common/c2Banner.png': banner(moment(40), 765, 403, '游乐场篇', '医生今天不值班'),
  'pack/system/famwai/vr.png': thumbnail(moment(35)),
  'pack/system/famwai/vr2.png': thumbnail(moment(37)),
  'pack/system/famwai/hd.png': thumbnail(moment(38)),
  'pack/system/famwai/hd2.png': thumbnail(moment(40)),
  'pack/system/famwai/trq.png': thumbnail(moment(41)),
  'pack/system/famwai/trq2.png': thumbnail(moment(42)),
};

/** Which chapters there are, and their rows in the chapter list and the side-story list. */
import { ChapterCmd } from '#game/baseClass/vo/ChapterCmd';

export const FIRST_CHAPTER = 10001;
export const LAST_MAIN_CHAPTER = 10011;
export const LAST_CHAPTER = 10020;

const NUMERALS = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一'];

/** As people say it, "第三章". A side story has a name instead. */
export const spokenNumber = (chapterId: number): string => {
  const numeral = NUMERALS[chapterId - FIRST_CHAPTER];
  return numeral ? `第${numeral}章` : '';
};

const TITLES = [
  '《rIrizivud》',
  '《我是你的什么》',
  '《那个女人》',
  '《黑衣男子》',
  '《Varen的“阴谋”》',
  '《有你的嘉年华》',
  '《Mirela的谎言》',
  '《考核的成绩》',
  '《修罗场》',
  '《心中所想》',
  '《回到你的身边去》',
];

/** Only the first is open at the start. */
export const mainChapters = (): ChapterCmd[] =>
  TITLES.map(
    (txtContext, i) =>
      new ChapterCmd({
        titleName: `CHAPTER.${i + 1}`,
        txtContext,
        chapter: FIRST_CHAPTER + i,
        state: i === 0 ? 1 : 0,
        epsiode: 1,
      }),
  );

/** Three of each lead: the picture, then the stories. */
const SIDE_STORIES: [string, [string, number][]][] = [
  [
    'vr',
    [
      ['蛋糕篇', 10012],
      ['滑冰场篇', 10015],
      ['游戏篇', 10018],
    ],
  ],
  [
    'trq',
    [
      ['游艇篇', 10013],
      ['温泉篇', 10016],
      ['射箭篇', 10019],
    ],
  ],
  [
    'hd',
    [
      ['停电篇', 10014],
      ['游泳篇', 10017],
      ['游乐场篇', 10020],
    ],
  ],
];

export const sideStories = (): ChapterCmd[] =>
  SIDE_STORIES.flatMap(([lead, stories]) =>
    stories.map(
      ([titleName, chapter]) =>
        new ChapterCmd({
          titleName,
          headpath: `${lead}.png`,
          namepath: `${lead}2.png`,
          chapter,
          state: 1,
          epsiode: 1,
        }),
    ),
  );

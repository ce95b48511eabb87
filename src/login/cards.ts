/** The 43 picture cards that the story can show, group by group, all of them still locked. */
import type { GalleryCard } from '#game/baseClass/vo/GalleryCard';

export const GROUPS = { varen: 1, halden: 2, teoric: 3, others: 4, endings: 5 } as const;

type Card = [shareid: number, name: string];

const cards: [group: number, cards: Card[]][] = [
  [
    GROUPS.varen,
    [
      [1, 'Varen . 初识'],
      [3, 'Varen . 破费'],
      [6, 'Varen . 意外状况'],
      [7, 'Varen . 捏捏'],
      [11, 'Varen . 我正在看着你'],
      [14, 'Varen . 悬命'],
      [22, 'Varen . 甜蜜合影'],
      [35, 'Varen . 蛋糕篇'],
      [36, 'Varen . 滑冰篇'],
      [37, 'Varen . 游戏篇'],
    ],
  ],
  [
    GROUPS.halden,
    [
      [5, 'Halden . 逆鳞'],
      [15, 'Halden . 小笨蛋'],
      [16, 'Halden . 竹马青梅'],
      [17, 'Halden . 此情难喻'],
      [23, 'Halden . 园中小憩'],
      [38, 'Halden . 停电篇'],
      [39, 'Halden . 游泳篇'],
      [40, 'Halden . 游乐场篇'],
    ],
  ],
  [
    GROUPS.teoric,
    [
      [8, 'Teoric . 地表最强'],
      [9, 'Teoric . 这可不是计划通'],
      [13, 'Teoric . 开小课'],
      [20, 'Teoric . 他的眼神'],
      [25, 'Teoric . 最强拍档'],
      [41, 'Teoric . 游艇篇'],
      [42, 'Teoric . 温泉篇'],
      [43, 'Teoric . 射箭篇'],
    ],
  ],
  [
    GROUPS.others,
    [
      [2, '火锅与底料'],
      [4, '宿敌'],
      [10, '我们是冠军'],
      [12, '挚友'],
      [18, '我上我也行'],
      [19, '王者小姐妹'],
      [21, '荣耀归来'],
      [24, '冥冥之中'],
    ],
  ],
  [
    GROUPS.endings,
    [
      [26, 'HaldenBE'],
      [27, 'HaldenHE'],
      [28, 'HaldenTE'],
      [29, 'VarenBE'],
      [30, 'VarenHE'],
      [31, 'VarenTE'],
      [32, 'TeoricBE'],
      [33, 'TeoricHE'],
      [34, 'TeoricTE'],
    ],
  ],
];

export const lockedCards = (): GalleryCard[] =>
  cards.flatMap(([roletype, group]) =>
    group.map(([shareid, name], i) => ({ id: i + 1, name, state: 0, shareid, roletype, hot: 0 })),
  );

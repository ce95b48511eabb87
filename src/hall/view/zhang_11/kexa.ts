/** What Kexa says in more than one route: on his stream before the finals, and when they begin. */
import type { Line } from '#game/common/kit/story';

export const stream = {
  welcome: ['晚上好！总决赛就要来了！今天的嘉宾，是五月选手！！', 'Vr_41'],
  praise: ['我先说结论：冠军一定是V……沃……就是他们队！', 'Vr_42'],
  question: ['五月选手，你紧张吗？！我已经替你紧张三天了！', 'Vr_43'],
  rival: ['对面是白昼！队长Ansel就在看直播！你要不要跟他说一句话？！', 'Vr_44'],
  // Halden's route hears it as well, in the last weeks of the season.
  farewell: ['总决赛见！！', 'Vr_45'],
  match: ['来！现场打一局！让大家看看冠军的手！', 'Vr_46'],
  verdict: ['稳了！我宣布稳了！……谁关的灯？！', 'Vr_47'],
} satisfies Record<string, Line>;

/** Whom he praises loses, and he knows it by now. */
export const opening: Line = ['总决赛！！现场三万人！今天，我谁也不夸！', '78_79'];

/** When they are won: two endings of Varen's begin with it, or look back to it. */
export const victory: Line[] = [
  ['灭了！！对面的灯灭了！！', 'VrHE_1'],
  ['冠军！！是他们！！就是那个我不会念的队！！', 'VrHE_2'],
  ['五月！！最后那四个键！！……我又眨眼了！！', 'VrHE_3'],
];

/** Small things that only the menus use. */
import { colours } from '#art/kit/colours';
import { plate } from '#art/kit/interface/buttons';
import { photoFrame } from '#art/kit/interface/menus';
import { type Surface, surface } from '#art/kit/interface/parts';
import type { Moment } from '#art/kit/interface/picture-card';
import { banner } from '#art/kit/interface/teasers';
import { type Catalogue, picture } from '#art/picture';
import { sideStories } from './album/sideStories';

const { rose, paper, plum, violet, lamp, amber } = colours;

const pill = (look: Pick<Surface, 'fill' | 'edge'>) =>
  picture(168, 88, () => surface({ width: 168, height: 88, radius: 42, ...look }));

/** What the banners promise: a side story, and a line that makes one want to read it. */
const promises: [story: number, title: string, line: string][] = [
  [0, '蛋糕篇', '他说蛋糕值得打一仗'],
  [5, '游乐场篇', '医生今天不值班'],
  [7, '温泉篇', '队长说，休息也要训练'],
];

const banners = (name: string, width: number, height: number): Catalogue =>
  Object.fromEntries(
    promises.map(([story, title, line], i) => [
      `pack/banners/${name}${i + 1}.png`,
      banner(sideStories[story] as Moment, width, height, title, line),
    ]),
  );

export const menus: Catalogue = {
  ...banners('title', 683, 220),
  ...banners('reading', 680, 160),
  // Another distribution channel's own, in the settings and at a chapter's end.
  'pack/system/bannerZEPHsys.png': banner(sideStories[5] as Moment, 612, 120, '游乐场篇', '医生今天不值班'),
  // Something here has not been looked at yet.
  'pack/system/redpoint.png': picture(
    28,
    28,
    () => `<circle cx="14" cy="14" r="11.5" fill="${rose}" stroke="${paper}" stroke-width="4"/>`,
  ),
  'pack/system/backbtn.png': plate({ width: 150, height: 76, word: '返回', size: 32 }),
  // Picks out the cards of one lead.
  'pack/system/rolebtn.png': pill({ fill: [violet, plum], edge: lamp }),
  'pack/system/rolebtn1.png': pill({ fill: [lamp, amber], edge: paper }),
  // An ending, with room for its number at the foot.
  'pack/system/jiesuobg.png': picture(
    228,
    300,
    () =>
      photoFrame(228, 300).draw() +
      `<path d="M8 224H220V270Q220 286 204 286H24Q8 286 8 270Z" fill="${plum}"/>`,
  ),
};

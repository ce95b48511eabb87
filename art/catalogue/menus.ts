/** Small things that only the menus use. */
import { colours } from '../kit/colours';
import { plate } from '../kit/interface/buttons';
import { photoFrame } from '../kit/interface/menus';
import { type Surface, surface } from '../kit/interface/parts';
import { type Catalogue, picture } from '../picture';

const { rose, paper, plum, violet, lamp, amber } = colours;

const pill = (look: Pick<Surface, 'fill' | 'edge'>) =>
  picture(168, 88, () => surface({ width: 168, height: 88, radius: 42, ...look }));

export const menus: Catalogue = {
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

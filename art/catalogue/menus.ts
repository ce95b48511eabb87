/** Small things that only the menus use. */
import { colours } from '../kit/colours';
import { plate } from '../kit/interface/buttons';
import { type Catalogue, picture } from '../picture';

const { rose, paper } = colours;

export const menus: Catalogue = {
  // Something here has not been looked at yet.
  'pack/system/redpoint.png': picture(
    28,
    28,
    () => `<circle cx="14" cy="14" r="11.5" fill="${rose}" stroke="${paper}" stroke-width="4"/>`,
  ),
  'pack/system/backbtn.png': plate({ width: 150, height: 76, word: '返回', size: 32 }),
  'pack/system/rolebtn.png': plate({ width: 168, height: 88, rank: 'second' }),
  'pack/system/rolebtn1.png': plate({ width: 168, height: 88 }),
};

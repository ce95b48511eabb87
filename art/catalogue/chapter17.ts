/** The swimming story: a present is discussed, and then worn. */
import { glow } from '#art/kit/light';
import { piece } from '#art/kit/moment';
import { panorama } from '#art/kit/panorama';
import { surface } from '#art/kit/people/draw/fabric';
import { dyed } from '#art/kit/people/draw/fabrics';
import { path } from '#art/kit/people/draw/geometry';
import { closeHand } from '#art/kit/people/shots';
import { messages } from '#art/kit/phone/sets';
import { flood, stack } from '#art/kit/shapes';
import { type Catalogue, type Drawing, view } from '#art/picture';
import { present } from '#game/hall/view/zhang_17/episode_1/words';
import { atThePool } from './sideStories/atThePool';
import { haldenInTheWater } from './sideStories/halden';

/** Not the water of this pool: her hand, and a light far above. */
const underWater = (palm = '', fingers = ''): Drawing =>
  stack(
    flood(750, 1624, '#2a6a9c', '#0a1238'),
    glow(375, 160, 420, '#bfeaf4', 0.7),
    '<path d="M300 0L120 900H260L350 0z M400 0L470 820H600L450 0z" fill="#bfeaf4" fill-opacity=".1"/>',
    palm,
    surface(path('352,690 428,690 486,1640! 340,1640!'), dyed('#ffdcc8'), { depth: 26 }),
    closeHand('lira', { hold: 'open', wrist: [390, 720], angle: -94, long: 260, part: 'hand' }),
    fingers,
    '<g fill="none" stroke="#dff6fa" stroke-width="6" stroke-opacity=".7"><circle cx="180" cy="560" r="26"/><circle cx="230" cy="440" r="14"/><circle cx="590" cy="620" r="18"/><circle cx="560" cy="500" r="30"/><circle cx="610" cy="380" r="11"/></g>',
  );

const his = {
  wearing: 'swim',
  hold: 'clasp',
  palm: true,
  wrist: [530, 690],
  angle: 150,
  long: 340,
} as const;

/** His palm lies behind her wrist, and his fingers close before it. */
const grasped = (): Drawing =>
  underWater(
    closeHand('halden', his),
    closeHand('halden', { ...his, part: 'fingers' }) + closeHand('halden', { ...his, part: 'thumb' }),
  );

export const chapter17: Catalogue = {
  ...haldenInTheWater,
  ...atThePool,
  ...panorama('pack/chapter16/screen1', 'pool', 'day'),
  'pack/chapter16/under.png': view(750, 1624, () => underWater()),
  'pack/chapter16/grasped.png': piece([220, 160, 530, 740], grasped),
  ...messages(present, 'halden'),
};

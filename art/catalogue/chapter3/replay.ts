/** Episode 2: a recording has stopped, and somebody in it looks to the left. */
import { closeUp } from '#art/kit/people/person';
import { place } from '#art/kit/places/place';
import { stack } from '#art/kit/shapes';
import { type Catalogue, picture } from '#art/picture';
import { atHisScreen } from '../chapter4/stillOn';

export const replay: Catalogue = {
  'pack/chapter3/bg_2/replay.png': picture(750, 1624, () =>
    atHisScreen(
      '',
      stack(
        place('cafe', { width: 530, height: 320, time: 'day', at: [560, 850], zoom: 1.75 }),
        closeUp('lira', {
          seen: 'back',
          at: [462, 180],
          head: 150,
          look: { yaw: 76 },
          eyes: 'ahead',
          bottom: 330,
        }),
        '<path d="M20 290H510" stroke="#ffffff" stroke-width="8" stroke-opacity=".4"/><path d="M20 290H330" stroke="#ff6a5a" stroke-width="8"/><path d="M20 22h12v44H20zM42 22h12v44H42z" fill="#ffffff"/>',
      ),
    ),
  ),
};

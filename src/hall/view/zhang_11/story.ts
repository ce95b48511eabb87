import type { ChapterStory } from '#game/common/kit/story';
import { episode1 } from './episode_1/words';
import { episode2 } from './episode_2/words';
import { episode3 } from './episode_3/words';
import { episode4 } from './episode_4/words';
import { episode5 } from './episode_5/words';
import { episode6 } from './episode_6/words';
import { episode7 } from './episode_7/words';
import { episode8, fromAfar } from './episode_8/words';

/** Chapter 11, "回到你的身边去". Episodes 6 to 8 are the routes, and lie between the second and the third. */
export const story: ChapterStory = {
  chapter: 11,
  folder: 'pack/chapter11/',
  episodes: {
    1: episode1,
    2: episode2,
    3: episode3,
    4: episode4,
    5: episode5,
    6: episode6,
    7: episode7,
    8: episode8,
  },
  spoken: [fromAfar],
};

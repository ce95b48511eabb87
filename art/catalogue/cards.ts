/** The 43 pictures that readers collect, their thumbnails, and what is made of them. */
import { colours } from '#art/kit/colours';
import { type Moment, pictureCard, thumbnail } from '../kit/interface/picture-card';
import { banner, farewell } from '../kit/interface/teasers';
import { dogSits } from '../kit/people/dog';
import { closeUp } from '../kit/people/person';
import { place } from '../kit/places/place';
import type { Catalogue, Drawing } from '../picture';
import { endings } from './album/endings';
import { sideStories } from './album/sideStories';
import { story } from './album/story';

const moments = [...story, ...endings, ...sideStories];

const moment = (number: number): Moment => moments[number - 1] as Moment;

/** She looks at the same as the reader. */
const fromBehind = (light: 'dusk' | 'night'): Drawing =>
  closeUp('lira', { seen: 'back', at: [410, 366], head: 150, light });

const waves = (): Drawing =>
  closeUp('lira', {
    stance: 'greeting',
    mood: { open: 0.8, squint: 0.6, smile: 1, gape: 0.3, wide: 1, teeth: 1, blush: 0.7 },
    look: { yaw: 8, tilt: -6 },
    at: [300, 330],
    head: 270,
    light: 'dusk',
  });

/** One of them is shown at the end of a chapter, of any: they know nothing of the story. */
const farewells: Parameters<typeof farewell>[] = [
  ['cafe', 'night', '座位给你留着'],
  ['chengdu', 'dusk', '晚点再走？', () => fromBehind('dusk')],
  ['gameCity', 'night', '这座城还没天亮'],
  ['teaStall', 'day', '先去买杯奶茶'],
  ['subway', 'night', '下一站，下一章'],
  ['rooftop', 'night', '今晚不剧透', () => fromBehind('night')],
  ['livingRoom', 'night', '灯还亮着'],
  ['park', 'day', '让眼睛歇五分钟', () => dogSits(330, 400, 0.62)],
  ['nightTrain', 'night', '他们也还没睡'],
  ['canteen', 'day', '先吃饭'],
  ['yacht', 'dusk', '船还没靠岸', waves],
  ['mall', 'day', '别走远'],
];

export const cards: Catalogue = {
  ...Object.fromEntries(
    moments.flatMap((one, i) => [
      [`pack/share/share${i + 1}.png`, pictureCard(one)],
      [`pack/share/beatShare${i + 1}.png`, thumbnail(one)],
    ]),
  ),
  ...Object.fromEntries(farewells.map((look, i) => [`pack/finishEnd/img${i + 1}.png`, farewell(...look)])),
  'pack/share/endShare1.png': thumbnail(moment(26)),
  // She heads the save slots with an even number.
  'pack/share/lira.png': thumbnail({
    title: 'Lira',
    colour: colours.lamp,
    closeUp: [375, 640, 520],
    paint: () =>
      place('livingRoom', { width: 750, height: 1624, time: 'night' }) +
      closeUp('lira', { mood: 'joking', at: [375, 640], head: 380 }),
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

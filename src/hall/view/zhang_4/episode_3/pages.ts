/** The full pages of the comic: a lamp for two, the cafe, a sheet with a name struck out, an empty slot. */
import { animation, image } from '#engine';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { centred } from '#game/common/kit/parts';
import { goes, shows, sways } from '#game/common/kit/tracks';
import { sound, voice } from '../chapter4';
import { pack } from './pack';

const longAgo = { music: sound(5), shift: 1 } as const;

export class MainbgView1 extends comicPage(
  image({ skin: pack('mainbg1') }, image('friend', { x: 303, y: 643, skin: pack('bg1_1') })),
  animation('joins', { friend: { alpha: goes(0, 1, 12) } }),
) {
  override readonly page: Page<this> = {
    ...longAgo,
    layer: 1,
    at: 101,
    until: 102,
    hasGuide: true,
    swipes: [{ plays: 'joins' }],
    strip: { end: 104, leadsTo: 105 },
  };
}

export class MainbgView2 extends comicPage(image({ skin: pack('mainbg2') })) {
  override readonly page: Page<this> = {
    ...longAgo,
    layer: 2,
    at: 106,
    strip: { end: 113, leadsTo: 114 },
  };
}

/** One after another says whose place it is. */
export class MainbgView3 extends comicPage(
  image(
    { skin: pack('mainbg3') },
    image('accused', { x: -1, y: 1015, skin: pack('bg3_2') }),
    image('above', { ...centred, x: 545, y: 535, skin: pack('bg3_3') }),
    image('below', { ...centred, x: 141, y: 1275, skin: pack('bg3_4') }),
    image('pop29', { ...centred, x: 454, y: 300, skin: pack('pop29') }),
    image('pop30', { ...centred, x: 440, y: 832, skin: pack('pop30') }),
    image('pop31', { ...centred, x: 339, y: 1000, skin: pack('pop31') }),
    image('pop32', { ...centred, x: 228, y: 1350, skin: pack('pop32') }),
    image('point', { ...centred, x: 356, y: 416, skin: pack('bg3_1') }),
  ),
  animation('pulse', {
    above: { scale: sways(0.96, 0.98, 10) },
    below: { scale: sways(0.96, 0.98, 10) },
    point: { scale: sways(0.9, 1, 10) },
  }),
  animation('looksUp', { accused: { visible: shows(1) } }),
) {
  override readonly page: Page<this> = {
    ...longAgo,
    layer: 3,
    at: 115,
    loops: ['pulse'],
    begins: [{ pops: 'pop29', sound: voice(20) }],
    swipes: [{ pops: 'pop30' }, { pops: 'pop31', plays: 'looksUp' }, { pops: 'pop32' }],
    leadsTo: 116,
  };
}

export class MainbgView4 extends comicPage(
  image(
    { skin: pack('mainbg4') },
    image('pop55', { x: 530, y: 440, anchorX: 0.8, anchorY: 1, skin: pack('pop55') }),
    image('pop56', { ...centred, x: 478, y: 925, skin: pack('pop56') }),
  ),
) {
  override readonly page: Page<this> = {
    ...longAgo,
    layer: 4,
    at: 117,
    swipes: [{ pops: 'pop55' }, { pops: 'pop56' }],
    strip: { end: 122, leadsTo: 124 },
  };
}

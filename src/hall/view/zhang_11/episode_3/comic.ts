/** The first game of the finals. Six seconds decide how it is lost. */
import { animation, type Control, image, tween } from '#engine';
import { UserData } from '#game/base/UserData';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { ComicScript } from '#game/common/comic/Comic';
import { type Page, still, turnTo } from '#game/common/kit/page';
import { centred, stack } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { goes, grows, shows, sways } from '#game/common/kit/tracks';
import { pack3, playSound, sound, strips11, voice } from '../chapter11';

const calm = { music: sound(5), ambience: sound(8) };
const fight = { music: sound(3), ambience: sound(8) };

/** The road into the arena, taller than three screens. */
class MainbgView1 extends comicPage(
  image(
    'road',
    { skin: pack3('tiao1.png') },
    image({ y: 1539, skin: pack3('tiao2_1.png') }),
    image({ y: 3526, skin: pack3('tiao2_2.png') }),
    image('title', { y: 482, skin: pack3('tiao6.png') }),
  ),
) {
  override readonly page: Page<this> = {
    music: sound(1),
    layer: 1,
    at: 101,
    hasGuide: true,
    drag: { part: 'road', top: -3105, rest: 0, least: 20 },
    leadsTo: 104,
  };

  protected override showGuide(isShown: boolean): void {
    super.showGuide(isShown);
    this.title.alpha = isShown ? 1 : 0;
  }
}

const hall = image({ skin: pack3('tiao3.png') });

class MainbgView2 extends comicPage(hall) {
  override readonly page: Page<this> = {
    ...calm,
    layer: 2,
    at: 105,
    begins: [{ sound: sound(12) }],
    strip: { end: 107, leadsTo: 108 },
  };
}

const TIME = 6000;

/** Without a choice in time the answer is to hold the gate. */
class MainbgView3 extends comicPage(
  image(
    { skin: pack3('mainbg1.png') },
    image('holdTheGate', { x: 374, y: 609, ...centred, skin: pack3('tiao5.png') }),
    image('dashIn', { x: 374, y: 809, ...centred, skin: pack3('tiao8.png') }),
    image({ x: 221, y: 1153, skin: pack3('tiao7.png') }),
    image('timeline', { x: 375, y: 1101, ...centred, skin: pack3('line1.png') }),
  ),
) {
  override readonly page: Page<this> = {
    ...calm,
    layer: 3,
    at: 109,
    shift: 1,
    // Turning back stops the countdown.
    rules: [{ down: 109, mode: still, by: -1, run: () => tween.clear(this.timeline) }],
  };

  override onAdd(): void {
    super.onAdd();
    this.offer(this.holdTheGate, 121);
    this.offer(this.dashIn, 161);
  }

  override enter(): void {
    super.enter();
    setPlayer({ taps: false });
    this.holdTheGate.scale = 1;
    this.dashIn.scale = 1;
    this.timeline.width = 750;
    tween.to(this.timeline, { width: 0 }, TIME, { ended: () => this.choose(121) });
  }

  /** Every time is a new chance. */
  override comeBack(): void {
    this.enter();
  }

  private offer(option: Control, step: number): void {
    option.on('press', this, () => {
      option.scale = 0.8;
      playSound(6);
    });
    option.on('leave', this, () => {
      option.scale = 1;
    });
    option.on('click', this, () => this.choose(step));
  }

  private choose(step: number): void {
    if (UserData.userCmd.step !== this.page.at) return;
    tween.clear(this.timeline);
    turnTo(step);
  }
}

class MainbgView4 extends comicPage(hall) {
  override readonly page: Page<this> = {
    ...fight,
    layer: 4,
    at: 122,
    hasGuide: true,
    strip: { end: 124, leadsTo: 125 },
  };
}

class MainbgView5 extends comicPage(
  image({ skin: pack3('xuan1/tiao2.png') }),
  image(
    'broken',
    { skin: pack3('xuan1/tiao3.png') },
    image('crack', { x: 375, y: 812, ...centred, skin: pack3('xuan1/tiao8.png') }),
    image('sign', { x: 375, y: 612, ...centred, skin: pack3('xuan1/tiao9.png') }),
  ),
  animation('trembles', { crack: { scale: sways(0.99, 1, 10) } }),
  animation('breaks', { broken: { visible: shows(1) }, sign: grows(5, 1) }),
) {
  override readonly page: Page<this> = {
    ...fight,
    layer: 5,
    at: 126,
    until: 128,
    loops: ['trembles'],
    swipes: [{ plays: 'breaks' }],
    leadsTo: 129,
  };
}

class MainbgView6 extends comicPage(hall) {
  override readonly page: Page<this> = {
    ...fight,
    layer: 6,
    at: 130,
    strip: { end: 132, leadsTo: 133 },
  };
}

class MainbgView7 extends comicPage(hall) {
  override readonly page: Page<this> = {
    ...fight,
    layer: 7,
    at: 162,
    hasGuide: true,
    strip: { end: 165, leadsTo: 166 },
  };
}

class MainbgView8 extends comicPage(
  image(
    { skin: pack3('xuan2/tiao2.png') },
    image('dark', { skin: pack3('xuan2/tiao1.png') }),
    image('sign', { x: 375, y: 435, ...centred, skin: pack3('xuan2/tiao5.png') }),
  ),
  animation('goesOut', { dark: { visible: shows(2) }, sign: { scale: [...goes(0, 1.2, 5), [7, 1]] } }),
) {
  override readonly page: Page<this> = {
    ...fight,
    layer: 8,
    at: 167,
    until: 168,
    swipes: [{ plays: 'goesOut' }],
    leadsTo: 169,
  };
}

class MainbgView9 extends comicPage(
  hall,
  image('pop9', { x: 375, y: 811, ...centred, skin: pack3('xuan2/pop09.png') }),
) {
  override readonly page: Page<this> = {
    ...fight,
    layer: 9,
    at: 170,
    begins: [{ pops: 'pop9', voice: voice(16) }],
    leadsTo: 172,
  };
}

const strip: StripScript = {
  ...strips11,
  panels: {
    106: {
      art: stack(25, [pack3('tiao4_1.png'), 0], [pack3('tiao4_2.png'), 1203]),
      bubbles: [
        [212, 169, 0.3, 1, { voice: 3 }],
        [229, 634, 0.5, 0.5, { voice: 5 }],
        [375, 1967, 0.5, 0.5],
      ],
    },
    123: {
      art: stack(25, [pack3('xuan1/tiao7_1.png'), 0], [pack3('xuan1/tiao7_2.png'), 1457]),
      bubbles: [
        [274, -59, 0.5, 0.5],
        [317, 612, 0.55, 1],
        [226, 1660, 0.6, 1, { voice: 6 }],
        [212, 2116, 0.3, 0, { voice: 7 }],
      ],
    },
    131: {
      art: [
        image({ skin: pack3('xuan1/tiao4.png') }),
        ...stack(25, [pack3('xuan1/tiao5.png'), 2000], [pack3('xuan1/tiao6.png'), 3248]),
      ],
      bubbles: [
        [207, 85, 0.4, 1],
        [336, 731, 0.8, 1],
        [352, 2091, 0.6, 1, { voice: 9 }],
        [375, 2941, 0.5, 0.5],
        [121, 3559, 0.15, 0],
        [221, 4202, 0.25, 0, { voice: 16 }],
      ],
    },
    163: {
      art: stack(25, [pack3('xuan2/tiao4_1.png'), 0], [pack3('xuan2/tiao4_2.png'), 1211]),
      bubbles: [
        [402, 65, 0.6, 1],
        [346, 658, 0.8, 1],
        [141, 1332, 0.2, 1, { voice: 12 }],
        [374, 1848, 0.5, 0.5, { voice: 13 }],
      ],
    },
    164: {
      art: stack(0, [pack3('xuan2/tiao3_1.png'), 0], [pack3('xuan2/tiao3_2.png'), 1368]),
      bubbles: [
        [297, 116, 0.6, 1, { voice: 14 }],
        [280, 706, 0.5, 0.5, { voice: 15 }],
        [263, 1509, 0.4, 1],
        [302, 2473, 0.6, 1],
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [
    MainbgView1,
    MainbgView2,
    MainbgView3,
    MainbgView4,
    MainbgView5,
    MainbgView6,
    MainbgView7,
    MainbgView8,
    MainbgView9,
  ],
  turns: [
    { at: 104 },
    { at: 108 },
    { at: 121 },
    { at: 125 },
    { at: 129 },
    { at: 161, from: MainbgView3 },
    { at: 166 },
    { at: 169 },
  ],
};

/** The full pages of the comic: a house, a visitor, a picture card, and the same sky again. */
import { animation, box, component, image } from '#engine';
import { UserData } from '#game/base/UserData';
import { ShareView } from '#game/common/cards/ShareView';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { type Page, turnTo } from '#game/common/kit/page';
import { black, centred } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { goes } from '#game/common/kit/tracks';
import { pack3, sound } from '../chapter8';

const music = sound(3);
const ambience = sound(8);
const clouds = image({ y: -6, skin: pack3('yunceng.png') });

export class MainbgView1 extends comicPage(
  image(
    { skin: pack3('tiankong.png') },
    image('cloud', { skin: pack3('yun.png') }),
    image('house', { y: 500, skin: pack3('mainbg1.png') }),
  ),
) {
  override readonly page: Page<this> = {
    music,
    layer: 1,
    at: 101,
    hasGuide: true,
    clouds: [{ part: 'cloud', from: 750, to: -1200, ms: 80000 }],
    drag: { part: 'house', top: 0, rest: 500 },
    strip: { end: 103, leadsTo: 104 },
  };
}

/** He could come by light: he flickers, and thinks better of it. */
export class MainbgView2 extends comicPage(
  image(
    { skin: pack3('mainbg2.png') },
    clouds,
    box(
      'visitor',
      { x: 117, y: 244 },
      image('solid', { skin: pack3('mainbg2_1.png') }),
      image('light', { skin: pack3('mainbg2_2.png'), visible: false }),
    ),
    image('pop4', { x: 195, y: 256, ...centred, skin: pack3('pop04.png') }),
  ),
  animation('comes', {
    visitor: { x: goes(750, 117, 10) },
    solid: {
      visible: [
        [0, true],
        [15, false],
        [20, true],
        [25, false],
        [30, true],
      ],
    },
    light: {
      visible: [
        [0, false],
        [15, true],
        [20, false],
        [25, true],
        [30, false],
      ],
    },
  }),
) {
  override readonly page: Page<this> = {
    music,
    ambience,
    layer: 2,
    // On a short screen his words would stand above it.
    shift: 0,
    at: 105,
    hasGuide: true,
    swipes: [{ plays: 'comes', after: 1000 }, { pops: 'pop4' }],
    strip: { end: 108, leadsTo: 109 },
  };
}

/** Picture card 15 in the middle of the comic. Closing it turns the page. */
export class MainbgView3 extends comicPage(image(black), component('card', ShareView)) {
  override readonly page: Page<this> = {
    music,
    ambience,
    layer: 3,
    // On a short screen its close button would leave the screen with the page.
    shift: 0,
    at: 110,
    rules: [{ down: 110, set: 109, run: () => this.leave() }],
  };

  override enter(step?: number): void {
    super.enter(step);
    this.offer();
  }

  override comeBack(): void {
    UserData.setStep(this.page.at);
    this.offer();
  }

  private offer(): void {
    setPlayer({ taps: false });
    this.card.give({ id: 15, role: 2 }, () => {
      this.leave();
      turnTo(112);
    });
  }

  private leave(): void {
    this.card.visible = false;
    this.card.replay();
    setPlayer({ taps: true, buttons: true, auto: true });
  }
}

export class MainbgView4 extends comicPage(image({ skin: pack3('mainbg2.png') }, clouds)) {
  override readonly page: Page<this> = {
    music,
    ambience,
    layer: 4,
    shift: 0,
    at: 113,
    hasGuide: true,
    strip: { end: 116, leadsTo: 200, isQuick: true },
  };
}

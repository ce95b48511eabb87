/** The last game, without a word: five players, and everybody who is watching them. */
import { animation, box, image } from '#engine';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { ComicScript } from '#game/common/comic/Comic';
import { type Page, still } from '#game/common/kit/page';
import { dark, dusk, screen } from '#game/common/kit/parts';
import { goes, shows } from '#game/common/kit/tracks';
import { pack4, playSound, route, sound, strips11 } from '../chapter11';

/** Pictures wait beside the page, and take five frames to come in. */
const LEFT = -750;
const RIGHT = 770;
const comesTo = (x: number): [number, number][] => goes(x > 0 ? RIGHT : LEFT, x, 5);

/** Each keeps to a place of the screen: the picture to its foot, whoever watches to its middle. */
const audience = {
  music: sound(5),
  ambience: sound(8),
  shift: 0,
  foot: ['place'],
  middle: ['viewers'],
} as const;

class MainbgView1 extends comicPage(image({ skin: pack4('mainbg1.png') })) {
  override readonly page: Page<this> = {
    music: sound(5),
    ambience: sound(8),
    layer: 1,
    at: 121,
    hasGuide: true,
    strip: { end: 123, leadsTo: 124 },
  };
}

/** Two pictures that slide over a darkened page. */
const viewers = (upper: readonly [string, number], lower: readonly [string, number]) =>
  box(
    'viewers',
    screen,
    dusk,
    image('above', { y: upper[1], skin: pack4(upper[0]) }),
    image('below', { y: lower[1], skin: pack4(lower[0]) }),
  );

const comeIn = (above: number, below: number) =>
  animation('comeIn', {
    viewers: { visible: shows(1) },
    above: { x: comesTo(above) },
    below: { x: comesTo(below) },
  });

/** The Tessel cafe. */
class MainbgView2 extends comicPage(
  image('place', { skin: pack4('mainbg2.png') }),
  viewers(['tiao1.png', 200], ['tiao2.png', 900]),
  comeIn(84, 0),
) {
  override readonly page: Page<this> = {
    ...audience,
    layer: 2,
    at: 125,
    until: 128,
    swipes: [{ plays: 'comeIn' }],
    leadsTo: 129,
  };
}

/** The hospital. */
class MainbgView3 extends comicPage(
  image('place', { skin: pack4('mainbg3.png') }),
  viewers(['tiao5.png', 200], ['tiao6.png', 900]),
  comeIn(0, 71),
) {
  override readonly page: Page<this> = {
    ...audience,
    layer: 3,
    at: 130,
    until: 132,
    swipes: [{ plays: 'comeIn' }],
    leadsTo: 133,
  };
}

/** The camp. */
class MainbgView4 extends comicPage(
  image('place', { skin: pack4('mainbg4.png') }),
  viewers(['tiao7.png', 300], ['tiao8.png', 900]),
  comeIn(0, 65),
) {
  override readonly page: Page<this> = {
    ...audience,
    layer: 4,
    at: 134,
    until: 136,
    swipes: [{ plays: 'comeIn' }],
    leadsTo: 137,
  };
}

/** Her living room. */
class MainbgView5 extends comicPage(
  image('place', { skin: pack4('mainbg5.png') }),
  viewers(['tiao9.png', 300], ['tiao10.png', 900]),
  comeIn(0, 66),
) {
  override readonly page: Page<this> = {
    ...audience,
    layer: 5,
    at: 138,
    until: 140,
    swipes: [{ plays: 'comeIn' }],
    leadsTo: 144,
  };
}

/** The arena, closer and closer, until we look into her eyes. And then they have won. */
class MainbgView6 extends comicPage(
  box(
    'place',
    screen,
    image('arena', { x: 276, y: 924, anchorX: 0.37, anchorY: 0.57, skin: pack4('mainbg6.png') }),
    image('eyes', { skin: pack4('mainbg7.png') }),
  ),
  viewers(['tiao3.png', 300], ['tiao4.png', 900]),
  image('dark', dark),
  animation('comesCloser', {
    arena: { scale: goes(1, 3, 24) },
    eyes: { visible: shows(24) },
    dark: {
      alpha: [
        [0, 0],
        [24, 1],
        [36, 0],
      ],
    },
  }),
  comeIn(0, 52),
  box(
    'victory',
    { ...screen, visible: false },
    image({ skin: pack4('champions.png') }),
    image('watcher', { x: RIGHT, y: 1030 }),
  ),
  animation('win', {
    victory: { visible: shows(1), alpha: goes(0, 1, 6) },
    watcher: { x: goes(RIGHT, 30, 5, 44) },
  }),
) {
  override readonly page: Page<this> = {
    ...audience,
    middle: ['viewers', 'victory'],
    layer: 6,
    at: 145,
    until: 148,
    swipes: [{ plays: 'comesCloser' }, { plays: 'comeIn' }],
    // Until a tap opens the ending, a swipe takes back what came last.
    rules: [
      { up: 148, set: 149, run: () => this.wins() },
      { up: 149, run: () => EventCenter.instance.event(EventCenter.AUTOMOUSECLICK) },
      { down: 149, set: 148, run: () => this.win.playBack() },
      { down: 145, mode: still, by: -1 },
    ],
  };

  /** Whoever this road is about is watching, too. */
  private wins(): void {
    this.watcher.skin = pack4(`watches${route()}.png`);
    this.win.play();
    playSound(12);
  }
}

const strip: StripScript = {
  ...strips11,
  panels: {
    122: {
      art: [
        image('lira', { skin: pack4('tiao11.png') }),
        image('dorin', { y: 550, skin: pack4('tiao12.png') }),
        image('fenno', { y: 1100, skin: pack4('tiao13.png') }),
        image('ostan', { y: 1700, skin: pack4('tiao14.png') }),
        image('jory', { y: 2250, skin: pack4('tiao15.png') }),
        animation('first', { lira: { x: comesTo(0) } }),
        animation('second', { dorin: { x: comesTo(72) } }),
        animation('third', { fenno: { x: comesTo(0) } }),
        animation('fourth', { ostan: { x: comesTo(72) } }),
        animation('fifth', { jory: { x: comesTo(0) } }),
      ],
      cues: [
        { line: 0.6, plays: 'first' },
        { line: 0.3, plays: 'second' },
        { line: -0.1, plays: 'third' },
        { line: -0.4, plays: 'fourth' },
        { line: 0.75, at: 2250, plays: 'fifth' },
      ],
    },
  },
};

export const comic: ComicScript = {
  strip,
  pages: [MainbgView1, MainbgView2, MainbgView3, MainbgView4, MainbgView5, MainbgView6],
  turns: [{ at: 124 }, { at: 129 }, { at: 133 }, { at: 137 }, { at: 144 }],
};

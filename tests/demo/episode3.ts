/** Episode 3: a comic all the way. A house is pulled up and leaves with its panel, and the road forks in six seconds. */
import { animation, image, tween } from '#engine';
import { UserData } from '#game/base/UserData';
import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import type { StripScript } from '#game/common/comic/BaseIconItem';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { type Page, still, turnTo } from '#game/common/kit/page';
import { centred } from '#game/common/kit/parts';
import { setPlayer } from '#game/common/kit/player';
import { goes, sways } from '#game/common/kit/tracks';
import { pack, StepInfo20, sound, strips20 } from './shared';

class House extends comicPage(
  image({ skin: pack('night.png') }),
  image('house', { skin: pack('house.png') }, image('pop11', { x: 300, y: 200, skin: pack('POP11.png') })),
) {
  override readonly page: Page<this> = {
    layer: 1,
    at: 30,
    until: 31,
    hasGuide: true,
    drag: { part: 'house', top: 368, rest: 1200, least: 20 },
    swipes: [{ pops: 'pop11' }],
    strip: { end: 18, leadsTo: 19 },
    // It leaves with the first panel: its roof goes when the panel's foot has come to the middle of the screen.
    follows: [{ part: 'house', panel: 16, at: 1900, line: 0.6, by: 1, min: -1800, max: 368 }],
  };
}

/** Whoever does not choose takes the stairs. */
class Crossing extends comicPage(
  image(
    { skin: pack('crossing.png') },
    image('stairs', { x: 375, y: 609, ...centred, width: 400, height: 140, skin: pack('stairs_btn.png') }),
    image('lift', { x: 375, y: 809, ...centred, width: 400, height: 140, skin: pack('lift_btn.png') }),
    image('time', { x: 375, y: 1101, ...centred, height: 12, skin: pack('time.png') }),
  ),
) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 20,
    shift: 1,
    // Turning back stops the countdown.
    rules: [{ down: 20, mode: still, by: -1, run: () => tween.clear(this.time) }],
  };

  override onAdd(): void {
    super.onAdd();
    this.stairs.on('click', this, this.takeStairs);
    this.lift.on('click', this, this.takeLift);
  }

  override enter(): void {
    super.enter();
    setPlayer({ taps: false });
    this.time.width = 750;
    tween.to(this.time, { width: 0 }, 6000, { ended: () => this.takeStairs() });
  }

  /** Every time is a new chance. */
  override comeBack(): void {
    this.enter();
  }

  private takeStairs(): void {
    this.choose(40);
  }

  private takeLift(): void {
    this.choose(60);
  }

  private choose(step: number): void {
    if (UserData.userCmd.step !== this.page.at) return;
    tween.clear(this.time);
    turnTo(step);
  }
}

class Landing extends comicPage(image({ skin: pack('landing.png') })) {
  override readonly page: Page<this> = { layer: 3, at: 41, strip: { end: 43, leadsTo: 44, isQuick: true } };
}

class OpenDoor extends comicPage(
  image(
    'halden',
    { skin: pack('door.png') },
    image('pop14', { x: 450, y: 230, ...centred, skin: pack('POP14.png') }),
    image('pop15', { x: 240, y: 700, ...centred, skin: pack('POP15.png') }),
    image('pop16', { x: 430, y: 1200, ...centred, skin: pack('POP16.png') }),
  ),
  animation('opens', { halden: { alpha: goes(0, 1, 12) } }),
) {
  override readonly page: Page<this> = {
    layer: 4,
    at: 45,
    begins: [
      { plays: 'opens', sound: sound(15) },
      { pops: 'pop14', after: 500 },
    ],
    swipes: [{ pops: 'pop15' }, { pops: 'pop16' }],
    leadsTo: 46,
  };
}

class Lift extends comicPage(image({ skin: pack('lift.png') })) {
  override readonly page: Page<this> = { layer: 5, at: 61, strip: { end: 64, leadsTo: 65 } };
}

const strip: StripScript = {
  ...strips20,
  panels: {
    16: { bubbles: [[300, 700, 0.5, 0.5, { voice: 3 }]] },
    17: { bubbles: [[420, 900, 0.5, 0.5]] },
    42: {
      art: [
        image('bell', { x: 375, y: 800, ...centred, skin: pack('bell.png') }),
        animation('rings', { bell: { rotation: sways(0, 15, 8) } }),
      ],
      // The strip waits with the panel's foot at the screen's until she has rung three times.
      hold: { edge: 'foot', swipes: [{ plays: 'rings' }, { plays: 'rings' }, { plays: 'rings' }] },
    },
    62: {
      art: [
        image('floor', { x: 600, y: 1500, ...centred, skin: pack('floor.png') }),
        animation('fades', { floor: { alpha: goes(1, 0, 6) } }),
      ],
      covered: { plays: 'fades' },
      bubbles: [[300, 800, 0.5, 0.5]],
    },
    63: { bubbles: [[420, 800, 0.5, 0.5]] },
  },
};

export class EpisodeContextView_3 extends BaseEpisodeContext {
  readonly episode: Episode = {
    steps: StepInfo20,
    start: 'comic',
    entries: {},
    comic: {
      pages: [House, Crossing, Landing, OpenDoor, Lift],
      turns: [{ at: 19 }, { at: 40 }, { at: 44 }, { at: 60, from: Crossing }],
      strip,
    },
  };
}

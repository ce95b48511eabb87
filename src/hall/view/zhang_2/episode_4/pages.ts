/** The lift under the finger, and the corridor where somebody has seen it all. */
import { box, image, panel } from '#engine';
import type { FingerDir } from '#game/base/EpisodeContext';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import type { Page } from '#game/common/kit/page';
import { centred } from '#game/common/kit/parts';
import { cue, pops, type Scrub, scrub, slides } from '#game/common/kit/scrub';
import { pack4, playAmbience, playSound, sound } from '../chapter2';

/** Where the lift begins, and where its doors open. */
const [BELOW, HERE] = [1700, 300];
/** From the first floor that it shows to the last. */
const FLOORS = [12, 13, 14, 15];

export class MainbgView1 extends comicPage(
  image({ skin: pack4('screen1.png') }),
  // The panel that follows takes the shaft along.
  box(
    'shaft',
    {},
    box(
      'lift',
      { x: 22 },
      image({ y: 392, skin: pack4('elevatorbg.png') }),
      image(
        { x: 8, y: 399, skin: pack4('elevatorbg1.png') },
        panel(
          { x: 150, y: 136, width: 374, height: 622 },
          image('door1', { x: 1, y: 6, skin: pack4('door1.png') }),
          image('door2', { x: 188, y: 6, skin: pack4('door2.png') }),
        ),
      ),
      image('pop1', { x: 464, y: 604, anchorX: 0.3, anchorY: 1, skin: pack4('pop-1.png') }),
      image(
        { skin: pack4('numbg.png') },
        image('floor', { x: 159, y: 185, ...centred, skin: pack4('num12.png') }),
        image('ding', { x: 514, y: 102, ...centred, skin: pack4('ding.png') }),
      ),
    ),
  ),
) {
  private ride!: Scrub;

  override readonly page: Page<this> = {
    layer: 1,
    at: 1,
    hasGuide: true,
    music: sound(25),
    ambience: sound(0),
    strip: { end: 11, leadsTo: 11, isQuick: true, waits: true },
    follows: [{ part: 'shaft', panel: 6, line: 1, by: 1, min: -1700, max: 0 }],
    // Nobody gets out between two floors.
    rules: [{ up: 1, if: () => !this.ride.isAtEnd }],
  };

  override settle(): void {
    super.settle();
    this.showFloor();
    playAmbience(1);
  }

  override mouseStaticMove(offset: number, fingerDir: FingerDir): void {
    super.mouseStaticMove(offset, fingerDir);
    this.showFloor();
  }

  protected override scenes() {
    this.ride = scrub([
      cue(
        () => this.showGuide(false),
        () => this.showGuide(true),
      ),
      slides(this.lift, { y: BELOW }, { y: HERE }, 1100),
      { part: this.ding, from: { scale: 0 }, to: { scale: 1 }, beside: 250, begins: up => this.arrive(up) },
      { part: this.door1, from: { x: 1 }, to: { x: -90 }, beside: 500 },
      { part: this.door2, from: { x: 188 }, to: { x: 278 }, ms: 500, runsOn: true },
      pops(this.pop1),
    ]);
    return { 1: this.ride };
  }

  private arrive(isUp: boolean): void {
    if (isUp) playSound(7);
    playAmbience(isUp ? 1 : 0);
  }

  private showFloor(): void {
    const way = (BELOW - this.lift.y) / (BELOW - HERE);
    const floor = FLOORS[Math.min(FLOORS.length - 1, Math.floor(way * FLOORS.length))];
    this.floor.skin = pack4(`num${floor}.png`);
  }
}

export class MainbgView2 extends comicPage(image({ skin: pack4('screen2.png') })) {
  override readonly page: Page<this> = {
    layer: 2,
    at: 12,
    music: sound(25),
    ambience: sound(1),
    strip: { end: 14, leadsTo: 100, waits: true },
  };
}

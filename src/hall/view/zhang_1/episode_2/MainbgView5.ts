/** A thunderstorm: he goes where everybody is told not to go, and two hunters think about following him. */
import { animation, component, easing, image, tween } from '#engine';
import { UserData } from '#game/base/UserData';
import { comicPage } from '#game/common/comic/BaseMainbgView';
import { HallConfig } from '#game/common/comic/HallConfig';
import { StarField } from '#game/common/comic/StarField';
import { openStrip, type Page, still } from '#game/common/kit/page';
import { centred } from '#game/common/kit/parts';
import { cue, fades, folds, pops, rests, type Scrub, scrub, slides } from '#game/common/kit/scrub';
import { playMusic, playSound, sound, voice } from '../chapter1';
import { flight, pack } from './pages';

export class MainbgView5 extends comicPage(
  image('sky', { skin: pack('bg_4') }),
  component('stars', StarField, { y: -125 }),
  image('cloud', { skin: pack('clould_2') }),
  image('houses', { y: 892, skin: pack('house2') }),
  image('lightning', { y: -331, alpha: 0, skin: pack('light_1') }),
  image(
    'varen',
    { x: 752, y: 1623, anchorX: 1, anchorY: 1, skin: pack('VR_3') },
    image('pop21', { x: 83, y: -87, ...centred, skin: pack('pop_21') }),
    image('pop22', { x: 69, y: -90, ...centred, skin: pack('pop_22') }),
  ),
  image('pop26', { x: 375, y: 812, ...centred, skin: pack('pop_26') }),
  image(
    'hunter3',
    { y: 1005, skin: pack('Hunter_3') },
    image('pop27', { x: 51, y: -86, ...centred, skin: pack('pop_27') }),
  ),
  image(
    'hunter4',
    { x: 415, y: 812, ...centred, skin: pack('Hunter_4') },
    image('pop29', { x: 130, y: 603, ...centred, skin: pack('pop_29') }),
  ),
  animation('flash', {
    lightning: {
      alpha: [
        [0, 0],
        [2, 1],
        [4, 0],
        [6, 1],
        [8, 0],
      ],
    },
  }),
) {
  override readonly page: Page<this> = {
    ...flight,
    music: sound(UserData.userCmd.step < 18 ? 42 : 45),
    layer: 5,
    at: 17,
    until: 22,
    middle: ['pop26', 'hunter4'],
    foot: ['houses', 'varen', 'hunter3'],
    clouds: [{ part: 'cloud', from: 750, to: -1600, ms: 80000 }],
    rules: [
      { up: 22, mode: still, if: () => this.farewell.isAtEnd, set: 23, run: () => this.darken(0.8) },
      { up: 23, set: 24 },
      { down: 23, set: 22, run: () => this.darken(0) },
    ],
  };
  private farewell!: Scrub;
  private hasThundered = UserData.userCmd.step >= 18;

  protected override scenes() {
    const here = { x: 166 };
    const away = { x: 760 };
    this.farewell = scrub(
      [
        { part: this.hunter4, from: { scale: 3, alpha: 0 }, to: { scale: 1, alpha: 1 }, moves: 572 },
        pops(this.pop29),
        folds(this.pop29),
        { part: this.hunter4, from: { scale: 1 }, to: { scale: 0.1 }, moves: 257 },
      ],
      { back: 21, resumes: 2 },
    );
    return {
      17: scrub([pops(this.pop21, voice(18))], { next: 18, back: 16 }),
      18: scrub(
        [
          folds(this.pop21, undefined, { runsOn: true }),
          {
            ...cue(
              () => this.strike(),
              () => this.flash.play(),
            ),
            runsOn: true,
          },
          rests(this.lightning, 500),
          pops(this.pop22, voice(19), { ms: 250, ease: easing.cubicIn }),
          fades(this.varen, 1, 0),
        ],
        { next: openStrip, back: 17, resumes: 4 },
      ),
      20: scrub([pops(this.pop26), folds(this.pop26)], {
        next: 21,
        back: () => {
          UserData.setStep(19);
          HallConfig.slide();
        },
        isRoundTrip: true,
        resumes: 1,
      }),
      21: scrub(
        [
          slides(this.hunter3, away, here, 594),
          pops(this.pop27),
          folds(this.pop27),
          slides(this.hunter3, here, away, 594),
        ],
        { next: 22, back: 20, isRoundTrip: true, resumes: 2 },
      ),
      22: this.farewell,
    };
  }

  /** The thunder comes with the first lightning only, and changes the music. */
  private strike(): void {
    this.flash.play();
    if (this.hasThundered) return;
    this.hasThundered = true;
    playMusic(45);
    playSound(33);
  }

  private darken(alpha: number): void {
    tween.to(this.maskbg, { alpha }, 500);
  }
}

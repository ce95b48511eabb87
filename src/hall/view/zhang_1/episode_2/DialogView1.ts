import { animation, box, easing, image, tween } from '#engine';
import { UserData } from '#game/base/UserData';
import { EventCenter } from '#game/baseClass/event/EventCenter';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { BannerType } from '#game/common/banners/BannerType';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment, pause, wipeTo } from '#game/common/kit/beats';
import { tremble } from '#game/common/kit/box';
import { centred, dim, panorama } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { shoot } from '#game/common/kit/shots';
import { goes, shows } from '#game/common/kit/tracks';
import { chapter1, sound, voice } from '../chapter1';
import { ResGroupsConfigs1 } from '../files';
import { pack } from './pages';

const AFTER_THE_CARD = 29;

/** Her room after the lightning: somebody has stepped out of her screen. */
export class DialogView1 extends dialogView(
  // The power is out.
  dim('dark'),
  image('unplugged', { skin: pack('unplugged') }),
  image('armed', { skin: pack('armed') }),
  image('wholeTrain', { skin: pack('wholeTrain') }),
  image('newSmile', { skin: pack('newSmile') }),
  image('halfTurn', { skin: pack('halfTurn') }),
  box(
    'film',
    { y: 516 },
    image('band', { x: 375, y: 189, ...centred, width: 750, skin: pack('huaibg'), sizeGrid: '16,0,16,0' }),
    box(
      'smiles',
      { y: 189, width: 750, height: 353, anchorY: 0.5 },
      image('smile1', { skin: pack('huai1bg') }),
      image('smile2', { skin: pack('huai2bg') }),
      image('smile3', { skin: pack('huai3bg') }),
    ),
  ),
  box(
    'town',
    {},
    panorama('view', 'pack/bg_0/screen0'),
    image('newPop', { x: 812, y: 811, ...centred, skin: pack('newPop') }),
  ),
  image('phone', { skin: pack('phone') }),
  // Three quick looks at a smile.
  animation('runs', {
    band: { alpha: goes(0, 1, 5), height: goes(2, 378, 5, 10) },
    smiles: { scaleY: goes(0, 1, 5, 10) },
    smile1: { visible: shows(0, 18) },
    smile2: { visible: shows(19, 20) },
    smile3: { visible: shows(20) },
  }),
  animation('pop', {
    newPop: {
      scale: [
        [0, 0],
        [14, 1.2],
        [16, 0.9],
        [18, 1.1],
        [20, 1],
      ],
    },
  }),
) {
  private hasBanner = false;
  override readonly scene: Scene<this> = {
    ...chapter1,
    // She slaps her screen, and later looks him up.
    box: { blackSteps: [38], cues: { 25: { 2: sound(13) }, 73: { 0: sound(20) } } },
    back: wide('pack/big/dark'),
    visits: [
      { entry: 24, exits: { 74: 74 }, opens: { caption: '19:45 Lira卧室', from: -1800, panTo: -400 } },
    ],
    during: [
      { from: 24, to: 74, shows: ['dark'] },
      { from: 24, to: 27, music: 43 },
      { from: 25, x: -400, drawn: 'unplugged' },
      { from: 26, to: 74, x: -1500 },
      { from: 28, before: 61, music: 51 },
      { from: 36, to: 37, drawn: 'armed' },
      { from: 43, to: 44, drawn: 'wholeTrain' },
      { from: 53, to: 54, drawn: 'newSmile' },
      { from: 56, drawn: 'halfTurn' },
      { from: 61, to: 74, music: 42 },
      { from: 67, shows: ['phone'] },
    ],
    beats: {
      26: moment(() => this.step26(), 'wait'),
      52: pause(2000, () => this.showFilm(), { ends: 'row' }),
      67: pause(2500, () => this.lookOut()),
      68: wipeTo(),
    },
    card: { id: 1, role: 1, at: 28 },
    choices: {
      38: {
        ...choice(answer('吓唬他', 40), answer('问他是谁', 47), answer('打量他', 50, 'varen')),
        keepsPeople: true,
      },
    },
    jumps: { 46: 61, 49: 61 },
    frees: { 24: ResGroupsConfigs1.clearTiaoMan2 },
  };

  protected override showDialog(): void {
    super.showDialog();
    if (UserData.userCmd.step === AFTER_THE_CARD && !this.hasBanner) this.showBanner();
  }

  /** The chapter's only banner starts when the reader has seen him, and not in every channel. */
  private showBanner(): void {
    this.hasBanner = true;
    if (BannerType.isQuiet) return;
    BannerType.setChapterSum(0);
    EventCenter.instance.event(EventCenter.SHOW_BANNER, UserData.userCmd.chapterId);
  }

  /** He stands there, blurred at first. */
  private step26(): void {
    this.mainbg.x = -1500;
    this.roleItem.visible = true;
    this.roleItem.alpha = 1;
    tremble({ who: 'role5', sound: sound(29), blur: [10, 0] })(this.roleItem, () => {});
  }

  private showFilm(): void {
    this.film.visible = true;
    this.runs.play();
  }

  /** She shows him her city, and he looks for its wall. */
  private lookOut(): void {
    this.town.visible = true;
    this.town.x = -1800;
    this.pop.rewind();
    tween.to(this.town, { x: -372 }, 1000, { ease: easing.quadInOut });
    shoot(this, {
      1000: () => {
        BaseSoundPlay.instance.playSound(voice(20));
        this.pop.play();
      },
    });
  }
}

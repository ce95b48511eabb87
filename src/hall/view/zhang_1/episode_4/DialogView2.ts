import { component, dispose, image, tween } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { fadeTo, inTurn, pause, wipeTo } from '#game/common/kit/beats';
import type { Veil } from '#game/common/kit/box';
import { game } from '#game/common/kit/games';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter1, playSound, sound } from '../chapter1';
import { ResGroupsConfigs1 } from '../files';
import { HuoGuoView } from './HuoGuoView';
import { pack } from './pages';

/** While Halden is there, the room shows through Varen. */
const thin = (from: number, to = from): Veil => ({ from, to, skin: pack('screen3'), alpha: 0.4 });

/** Dinner for two, and then somebody knocks. */
export class DialogView2 extends dialogView(
  image('hall', { skin: pack('screen4') }),
  image('table', { skin: pack('screen3') }),
  image('fridge', { skin: pack('fridge') }),
  // He whom only she can see, and what is gone from her chopsticks.
  image('behindHim', { skin: pack('behindHim') }),
  image('feeds', { skin: pack('feeds') }),
  image('eaten', { x: 290, y: 330, skin: pack('eaten') }),
  image('threeBowls', { skin: pack('threeBowls') }),
  image('warmBowl', { y: 190, skin: pack('warmBowl') }),
  inFront(component('huoguoView', HuoGuoView)),
) {
  override readonly scene: Scene<this> = {
    ...chapter1,
    box: {
      blackSteps: [49],
      // The fridge, the first bite, the door.
      cues: { 21: { 1: sound(18) }, 29: { 0: sound(16) }, 33: { 0: sound(14) } },
      veils: [thin(49), thin(56), thin(61)],
    },
    back: [pack('screen2')],
    visits: [{ entry: 18, exits: { 75: 75 }, opens: { caption: '20:31 Lira家餐厅' }, end: '第一章 完' }],
    during: [
      { from: 18, to: 32, music: 43 },
      { from: 21, line: 1, drawn: 'fridge' },
      { from: 22, to: 25, drawn: 'fridge' },
      { from: 28, shows: ['huoguoView'] },
      { from: 29, to: 32, shows: ['table'], table: 'supper' },
      { from: 33, to: 75, music: 42 },
      { from: 33, to: 41, shows: ['hall'] },
      { from: 42, to: 75, shows: ['table'] },
      // Until the plates are empty.
      { from: 43, to: 67, table: 'supper' },
      { from: 47, to: 48, drawn: 'behindHim' },
      { from: 58, to: 60, drawn: 'feeds' },
      { from: 60, shows: ['eaten'] },
      // First only the bowl under his hand.
      { from: 72, line: 1, drawn: 'threeBowls', shows: ['warmBowl'] },
      { from: 73, drawn: 'threeBowls', shows: ['warmBowl'] },
      { from: 74, line: 1, drawn: 'threeBowls' },
    ],
    choices: { 49: choice(answer('赶紧让Halden走', 51), answer('偷偷给Varen夹菜', 58, 'varen')) },
    jumps: { 57: 68 },
    beats: {
      28: inTurn(
        fadeTo(),
        game(() => this.huoguoView, 'wait'),
      ),
      29: wipeTo(() => this.clearTheKitchen()),
      33: wipeTo(),
      42: wipeTo(),
      100: pause(1020, () => this.growThin()),
    },
  };

  override onRemove(): void {
    this.huoguoView.onRemove();
    super.onRemove();
  }

  /** He turns as thin as the air, for everybody but Lira. */
  private growThin(): void {
    const { roleItem } = this;
    roleItem.visible = true;
    roleItem.alpha = 1;
    roleItem.showFigure('role5');
    playSound(29);
    roleItem.shineThrough(pack('screen4'), 0);
    tween.to(roleItem.alphaImage, { alpha: 0.4 }, 300);
  }

  private clearTheKitchen(): void {
    dispose(this.huoguoView);
    ResGroupsConfigs1.clearCurrTextureRes(ResGroupsConfigs1.eposodeHuoGuoConfigs);
  }
}

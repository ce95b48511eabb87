import { component, dispose, image } from '#engine';
import { ResGroupsConfigs1 } from '#game/base/resgroups/ResGroupsConfigs';
import { BaseSoundPlay } from '#game/baseClass/sound/BaseSoundPlay';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { GameTools } from '#game/common/GameTools';
import { pause, wipeTo } from '#game/common/kit/beats';
import { setPlayer } from '#game/common/kit/player';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { fade, wipe } from '#game/common/kit/Transition';
import { chapter1 } from '../chapter1';
import { HuoGuoView } from './HuoGuoView';
import { pack } from './pages';
import { RoleItem4 } from './RoleItem4';

/** Dinner for two, and then somebody knocks. */
export class DialogView2 extends dialogView(
  image('hall', { skin: pack('screen4') }),
  image('table', { skin: pack('screen3') }),
  inFront(component('huoguoView', HuoGuoView)),
) {
  declare roleItem: RoleItem4;

  override readonly scene: Scene<this> = {
    ...chapter1,
    box: RoleItem4,
    back: [pack('screen2')],
    visits: [{ entry: 18, exits: { 75: 75 }, opens: { caption: '20:31 Lira家餐厅' }, end: '第一章 完' }],
    during: [
      { from: 18, to: 32, music: 43 },
      { from: 28, shows: ['huoguoView'] },
      { from: 29, to: 32, shows: ['table'] },
      { from: 33, to: 75, music: 42 },
      { from: 33, to: 41, shows: ['hall'] },
      { from: 42, to: 75, shows: ['table'] },
    ],
    choices: { 49: choice(answer('赶紧让Halden走', 51), answer('偷偷给Varen夹菜', 58, 'varen')) },
    jumps: { 57: 68 },
    beats: {
      28: { play: (_scene, done) => this.cook(() => done('wait')), isPartOfRow: true },
      29: { play: (_scene, done) => this.eat(() => done('row')) },
      33: wipeTo(),
      42: wipeTo(),
      100: pause(1020, () => this.roleItem.growThin()),
    },
    resumes: 'marked',
  };

  override onRemove(): void {
    this.huoguoView.onRemove();
    super.onRemove();
  }

  /** The reader cooks. Whoever comes back in the middle of it finds the table laid. */
  private cook(tasted: () => void): boolean {
    const begin = (): void => {
      this.huoguoView.visible = true;
      this.huoguoView.play(tasted);
    };
    setPlayer({ buttons: false, auto: false });
    if (!this.huoguoView.visible) return GameTools.change(this, fade, begin);
    begin();
    return true;
  }

  /** The kitchen makes way for the table. */
  private eat(done: () => void): boolean {
    const clear = (): void => {
      this.showOverlays();
      dispose(this.huoguoView);
      ResGroupsConfigs1.clearCurrTextureRes(ResGroupsConfigs1.eposodeHuoGuoConfigs);
    };
    BaseSoundPlay.instance.pauseBackSound();
    return GameTools.change(this, wipe, clear, () => {
      setPlayer({ buttons: true, auto: true });
      done();
    });
  }
}

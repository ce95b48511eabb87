import { image, tween } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment, pause } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter4, pack2, pack3, playSound, sound } from '../chapter4';
import { ResGroupsConfigs4 } from '../files';

const FOCUS = 500;

/** Back at the table by the window: she says a name, and tears a contract. */
export class DialogView1 extends dialogView(
  dim('torn', image({ x: 22, y: 332, skin: pack2('hetong2.png') })),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    // A contract slides across the table.
    box: { cues: { 202: { 1: sound(9) } } },
    back: [pack2('screen1.png')],
    visits: [
      {
        entry: 200,
        exits: { 230: 231 },
        opens: { pause: 0, after: pause(FOCUS, () => this.focus(), { ends: 'next' }) },
      },
    ],
    during: [
      { from: 200, to: 230, music: 2, ambience: 21, x: -300 },
      { from: 200, before: 207, table: 'cocoa' },
      { from: 203, drawn: pack3('reads.png') },
      { from: 207, to: 230, shows: ['torn'] },
    ],
    beats: { 207: moment(() => playSound(12), 'wait') },
    frees: { 200: ResGroupsConfigs4.clearTiaoMan3 },
  };

  /** Two years pass between two sips. */
  private focus(): void {
    this.mainbg.blur = 7;
    tween.to(this.mainbg, { blur: 0 }, FOCUS);
  }
}

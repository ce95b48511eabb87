import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter1 } from '../chapter1';
import { ResGroupsConfigs1 } from '../files';
import { pack } from './pages';

/** The training room of KORVA, where a chair is empty. */
export class DialogView1 extends dialogView(image('whiteboard', { skin: pack('whiteboard') })) {
  override readonly scene: Scene<this> = {
    ...chapter1,
    back: wide('pack/bg_1_4/screen1'),
    visits: [
      { entry: 8, exits: { 17: 17 }, opens: { caption: '20:16 KORVA 训练室', from: -1500, panTo: -850 } },
    ],
    during: [
      { from: 8, to: 17, music: 43 },
      { from: 15, drawn: 'whiteboard' },
    ],
    frees: { 8: ResGroupsConfigs1.clearTiaoMan4 },
  };
}

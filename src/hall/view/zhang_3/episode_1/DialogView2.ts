import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { look } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter3, pack1 } from '../chapter3';
import { ResGroupsConfigs3 } from '../files';

/** Her room in the evening: the three days are over, and neither of them says so. */
export class DialogView2 extends dialogView(
  image('colours', { x: 60, y: 110, skin: pack1('key/colours.png') }),
  image('atTheWindow', { skin: pack1('atTheWindow.png') }),
  image('opposite', { skin: pack1('opposite.png') }),
  image('halfCurtain', { y: 200, skin: pack1('halfCurtain.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter3,
    back: wide(pack1('screen4')),
    visits: [
      { entry: 221, exits: { 250: 251 }, opens: { caption: '21:12 Lira卧室', from: 0, panTo: -1400 } },
    ],
    during: [
      { from: 221, to: 250, music: 1, x: -1400 },
      { from: 225, drawn: pack1('receipts.png') },
      { from: 230, to: 233, drawn: pack1('key/pressed.png') },
      // From the fingertips on.
      { from: 232, to: 233, shows: ['colours'] },
      { from: 237, line: 1, drawn: 'atTheWindow' },
      { from: 238, to: 241, drawn: 'atTheWindow' },
      { from: 247, drawn: 'opposite' },
      { from: 247, line: 1, shows: ['halfCurtain'] },
    ],
    beats: { 239: look },
    frees: { 221: ResGroupsConfigs3.clearSeen1_221 },
  };
}

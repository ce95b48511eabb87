import { image } from '#engine';
import { ResGroupsConfigs1 } from '#game/base/resgroups/ResGroupsConfigs';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter1 } from '../chapter1';
import { pack } from './pages';
import { RoleItem3 } from './RoleItem3';

/** She wants him to go home. He goes, and she leaves the screen on. */
export class DialogView2 extends dialogView(image('lira', { skin: pack('lirabg') })) {
  override readonly scene: Scene<this> = {
    ...chapter1,
    box: RoleItem3,
    back: wide('pack/big/screen4'),
    // Its first row shows as soon as the comic has faded.
    visits: [{ entry: 159, exits: { 73: 73 } }],
    during: [
      { from: 18, to: 60, music: 43, x: -1500 },
      { from: 24, to: 25, shows: ['lira'] },
      { from: 38, to: 60, shows: ['lira'] },
      { from: 61, to: 73, music: 42, x: -1500 },
      { from: 63, shows: ['lira'] },
    ],
    choices: { 38: choice(answer('有点失望', 40, 'varen'), answer('松了一口气', 42)) },
    jumps: { 36: 37, 41: 43 },
    beats: { 100: wipeTo(undefined, 'next') },
    frees: { 18: ResGroupsConfigs1.clearTiaoMan3 },
  };
}

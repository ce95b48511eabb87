import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack4 } from '../chapter11';
import { ResGroupsConfigs11 } from '../files';

/** Beside the stage, between two games. Kexa stands in the middle, and the team in the wings. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack4('screen1')),
    visits: [{ entry: 100, exits: { 119: 120 } }],
    during: [
      { from: 100, to: 119, music: 3, ambience: 8, x: -1000 },
      { from: 103, before: 106, x: -1800 },
      { from: 107, before: 110, x: -1800 },
    ],
    beats: { 103: pan(-1800), 106: pan(-1000), 107: pan(-1800), 110: pan(-1000) },
    frees: { 100: ResGroupsConfigs11.clearTiaoMan3 },
  };
}

import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack4 } from '../chapter11';
import { ResGroupsConfigs11 } from '../files';

const between = folder(pack4('between'), '.png');

/** Beside the stage, between two games. Kexa stands in the middle, and the team in the wings. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack4('screen1')),
    visits: [{ entry: 100, exits: { 119: 120 } }],
    during: [
      { from: 100, to: 119, music: 3, ambience: 8, x: -1000 },
      // One game in five taps.
      { from: 101, drawn: between('water') },
      { from: 101, line: 1, drawn: between('left'), withLira: true },
      { from: 101, line: 2, drawn: between('silent') },
      { from: 101, line: 3, drawn: between('keys') },
      { from: 103, before: 106, x: -1800 },
      { from: 107, before: 110, x: -1800 },
    ],
    beats: { 103: pan(-1800), 106: pan(-1000), 107: pan(-1800), 110: pan(-1000) },
    frees: { 100: ResGroupsConfigs11.clearTiaoMan3 },
  };
}

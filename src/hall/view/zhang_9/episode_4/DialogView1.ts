import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import type { Scene } from '#game/common/kit/scene';
import { between, chapter9, pack4 } from '../chapter9';
import { ResGroupsConfigs9 } from '../files';

/** A corridor of the hall: two men who have the same hands. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack4('screen3.png')],
    visits: [{ entry: 200, exits: { 239: 240 }, opens: { caption: '17:12  比赛馆走廊' } }],
    during: [
      { from: 200, to: 239, music: 2, ambience: 9, x: 0 },
      { from: 207, before: 210, x: -750 },
      { from: 211, to: 239, x: -750 },
      { from: 223, to: 226, drawn: between('hands') },
    ],
    beats: { 207: pan(-750), 210: pan(0), 211: pan(-750) },
    frees: { 200: ResGroupsConfigs9.clearTiaoMan4 },
  };
}

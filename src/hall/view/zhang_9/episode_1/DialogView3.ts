import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { between, chapter9, pack1 } from '../chapter9';

/** The camp grounds in the evening: she has an answer to every question but one. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter9,
    back: wide(pack1('screen')),
    visits: [{ entry: 170, exits: { 199: 200 }, isSilentAfter: true }],
    during: [
      { from: 170, to: 199, music: 2, ambience: 8, x: -1250 },
      { from: 181, to: 184, drawn: between('lamps'), withLira: true },
    ],
  };
}

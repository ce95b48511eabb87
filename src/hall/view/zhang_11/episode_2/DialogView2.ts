import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { flicker } from '#game/common/kit/box';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, monday, pack1 } from '../chapter11';

/** The corridor of the hospital. */
export class DialogView2 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    // The corridor shines through him until he has made up his mind to be seen.
    box: { entrances: { 131: flicker(pack1('screen8.png')) } },
    back: wide(pack1('screen8')),
    visits: [{ entry: 130, exits: { 159: 160 } }],
    during: [
      { from: 130, to: 159, music: 1, ambience: 14, x: -1600 },
      { from: 140, line: 1, drawn: monday('pocket') },
      { from: 141, to: 142, drawn: monday('pocket') },
    ],
  };
}

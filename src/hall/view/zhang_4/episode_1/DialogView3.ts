import { component } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { look, pause } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter4, pack1 } from '../chapter4';
import { Eyelids } from '../Eyelids';

/** A cliff over the map of the game: she opens her eyes where nobody has ever visited him. */
export class DialogView3 extends dialogView(component('eyes', Eyelids)) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: wide(pack1('screen5')),
    visits: [{ entry: 260, exits: { 270: 300 }, opens: { pause: 0, after: look } }],
    during: [
      { from: 260, to: 270, music: 6, x: -1500 },
      { from: 260, to: 266, shows: ['eyes'] },
    ],
    beats: { 266: pause(1000, () => this.eyes.open.play()) },
  };
}

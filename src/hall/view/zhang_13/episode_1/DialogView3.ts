import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter13, pack } from '../chapter13';

/** The jetty, and what is written on the bow. */
export class DialogView3 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter13,
    back: [pack('screen1.png')],
    visits: [{ entry: 135, exits: { 139: 140 } }],
    during: [{ from: 135, to: 139, music: 1 }],
  };
}

import { component } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { LiveRoom } from '#game/common/kit/live/LiveRoom';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../chapter11';

/** On air: she is praised, and loses. */
export class DialogView10 extends dialogView(inFront(component('room', LiveRoom))) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen21.png')],
    visits: [{ entry: 340, exits: { 349: 350 }, opens: { caption: '19:36 直播间 ' } }],
    during: [
      { from: 340, to: 349, music: 1 },
      { from: 341, to: 349, shows: ['room'] },
    ],
  };
}

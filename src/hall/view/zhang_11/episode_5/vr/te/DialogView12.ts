import { component } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { Rain } from '#game/common/kit/props/Rain';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** Chengdu in the rain, the next May. */
export class DialogView12 extends dialogView(component('rain', Rain)) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('vr/wet')),
    visits: [{ entry: 580, exits: { 599: 600 }, opens: { caption: '15:26 四川成都', from: 0, panTo: -952 } }],
    during: [{ from: 580, to: 599, music: 24, x: -952, shows: ['rain'] }],
  };
}

import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { LiveRoom } from '#game/common/kit/live/LiveRoom';
import { folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { away, chapter11, pack5, pack8 } from '../chapter11';

const onAir = folder(pack8('onAir'), '.png');

/** On air: whoever sends flowers waits until she has said goodbye. */
export class DialogView7 extends dialogView(
  image('goodNight', { x: 60, y: 420, skin: onAir('goodNight') }),
  inFront(
    component('room', LiveRoom),
    image('flower', { x: 480, y: 600, skin: away('flower') }),
    image('another', { x: 330, y: 460, skin: away('flower') }),
    image('third', { x: 440, y: 310, skin: away('flower') }),
  ),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen21.png')],
    visits: [{ entry: 440, exits: { 459: 460 }, opens: { caption: '19:36 直播间' } }],
    during: [
      { from: 440, to: 459, music: 1 },
      { from: 441, to: 459, shows: ['room'] },
      // Whoever she looks for is not the one who sits there.
      { from: 447, to: 448, drawn: onAir('beside'), withLira: true },
      { from: 449, to: 456, drawn: onAir('alone'), withLira: true },
      { from: 455, to: 456, shows: ['goodNight'] },
      { from: 450, to: 454, shows: ['flower'] },
      { from: 452, to: 454, shows: ['another'] },
      { from: 454, shows: ['third'] },
    ],
  };
}

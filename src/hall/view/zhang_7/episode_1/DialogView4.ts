import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, pan } from '#game/common/kit/beats';
import { dim, folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { shows } from '#game/common/kit/tracks';
import { chapter7, pack1, sound } from '../chapter7';

const errand = folder(pack1('errand'), '.png');

/** The gate by day: somebody catches her sleeve, and somebody else says three words. */
export class DialogView4 extends dialogView(
  image('relieved', { x: 230, y: 180, skin: errand('relieved') }),
  dim(
    'grip',
    image({ x: 25, y: 495, skin: pack1('gebo1.png') }),
    image('reaches', { x: 25, y: 495, skin: pack1('gebo2.png') }),
    image('holds', { x: 25, y: 495, skin: pack1('gebo3.png') }),
  ),
  animation('grabs', { reaches: { visible: shows(5) }, holds: { visible: shows(10) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack1('screen1')),
    visits: [
      {
        entry: 260,
        exits: { 299: 300 },
        opens: { caption: '11:46   V.O.R.X基地门口', from: 0, panTo: -1044, ms: 3000 },
      },
    ],
    during: [
      { from: 260, to: 299, music: 2, ambience: 8, x: -1044 },
      { from: 261, drawn: errand('practises') },
      { from: 275, before: 277, x: 0 },
      { from: 284, to: 289, drawn: errand('sleeve') },
      { from: 288, shows: ['relieved'] },
    ],
    beats: {
      262: hotspot({ shows: () => this.grip, plays: () => this.grabs, sound: sound(11), waits: 1000 }),
      275: pan(0),
      277: pan(-1044),
    },
  };
}

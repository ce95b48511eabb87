import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter6, pack1 } from '../chapter6';

/** In front of the hospital: into his van, or nine stops by bus with the van behind. */
export class DialogView4 extends dialogView(
  image('looksOut', { x: 190, y: 390, skin: pack1('window/looksOut.png') }),
  image('caught', { x: 440, y: 270, skin: pack1('kept/caught.png') }),
  image('bus', { skin: pack1('screen8.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: wide(pack1('screen6')),
    visits: [{ entry: 500, exits: { 559: 560, 599: 600 } }],
    during: [
      { from: 500, to: 599, music: 2, x: -1700 },
      { from: 501, line: 1, drawn: pack1('window/shut.png') },
      { from: 502, to: 503, drawn: pack1('window/shut.png') },
      { from: 503, line: 1, shows: ['looksOut'] },
      { from: 520, to: 525, drawn: pack1('kept/door.png') },
      { from: 524, to: 525, shows: ['caught'] },
      { from: 573, shows: ['bus'] },
      { from: 574, to: 575, drawn: pack1('bus/driver.png') },
      { from: 576, to: 599, drawn: pack1('bus/drivesBy.png'), withLira: true },
    ],
    forks: { 519: () => (this.answerOf(121) === 2 ? 571 : 'next') },
    beats: { 573: wipeTo() },
  };
}

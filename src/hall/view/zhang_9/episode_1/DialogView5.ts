import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, lookClosely, wipeTo } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { FiingerAnimUI } from '#game/common/ui/FiingerAnimUI';
import { chapter9, pack1, playSound, turn } from '../chapter9';

/** The park: a dog, a closed door, and seventeen metres. */
export class DialogView5 extends dialogView(
  image('closedDoor', { skin: pack1('screen2.png') }),
  image('openDoor', { skin: pack1('screen3.png') }),
  component('ring', FiingerAnimUI, { x: 491, y: 465 }),
  image('strokes', { x: 20, y: 380, skin: turn('dog_strokes') }),
  image('walk', { skin: turn('walk') }),
  dim('telephone', image({ skin: pack1('iphone.png') })),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack1('screen1.png')],
    visits: [{ entry: 330, exits: { 389: 390 }, opens: { caption: '16:21 公园' } }],
    during: [
      { from: 330, to: 390, music: 3, ambience: 8 },
      { from: 353, before: 371, back: [pack1('park_dusk.png')] },
      { from: 371, to: 390, back: [pack1('park_late.png')] },
      { from: 336, to: 340, drawn: turn('dog'), lower: 40 },
      { from: 341, to: 342, drawn: turn('dog'), lower: 40, withLira: true, shows: ['strokes'] },
      { from: 346, to: 350, shows: ['closedDoor'] },
      { from: 350, shows: ['ring'] },
      { from: 351, shows: ['openDoor'] },
      { from: 353, drawn: 'walk', withLira: true },
      { from: 359, line: 1, drawn: turn('opposite') },
      { from: 360, drawn: turn('opposite') },
      { from: 382, to: 385, drawn: turn('hand') },
    ],
    beats: {
      346: wipeTo(undefined, 'wait'),
      350: lookClosely(),
      351: lookClosely(() => playSound(13)),
      371: wipeTo(),
      374: hotspot({ shows: () => this.telephone }),
    },
    card: { id: 16, role: 2, at: 352 },
  };
}

import { animation, box, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { hotspot, moment, pan } from '#game/common/kit/beats';
import { centred, dim } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { grows, shows } from '#game/common/kit/tracks';
import { chapter3, pack1, pack2, playSound, sound } from '../chapter3';
import { ResGroupsConfigs3 } from '../files';

/** Where the camera stands in the cafe: at her machine, before that woman, and before the crowd. */
const [hers, thatWoman, crowd] = [-1957, -1160, -40];

/** The cafe after the match: five have fallen, and four were hers. Later, a card. */
export class DialogView1 extends dialogView(
  box(
    'result',
    {},
    image({ skin: pack1('screen8.png') }),
    image({ x: 25, y: 214, skin: pack2('result.png') }),
  ),
  inFront(dim('offer', image('nameCard', { ...centred, x: 369, y: 726, skin: pack2('icon1.png') }))),
  animation('comes', { nameCard: grows(5) }),
  // Into her pocket.
  animation('goesAway', {
    nameCard: {
      x: [
        [5, 369],
        [10, 440],
        [13, 700],
      ],
      y: [
        [5, 726],
        [10, 600],
        [13, 1400],
      ],
      scale: [
        [0, 1],
        [5, 0.3],
        [10, 0.3],
        [13, 0],
      ],
    },
    offer: { visible: shows(0, 13) },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter3,
    box: { blackSteps: [105] },
    back: wide(pack2('screen1')),
    visits: [
      { entry: 99, exits: { 179: 180 }, opens: { from: 0, panTo: hers }, isSilentAfter: true },
      {
        entry: 190,
        exits: { 202: 210 },
        opens: { pause: 0, from: crowd, panTo: hers },
        isSilentAfter: true,
      },
    ],
    during: [
      { from: 99, to: 179, x: hers, music: 3, ambience: 21 },
      { from: 101, to: 103, shows: ['result'] },
      { from: 104, before: 141, x: thatWoman },
      { from: 104, to: 130, table: 'cafe' },
      { from: 135, to: 137, drawn: pack2('alike.png'), withLira: true },
      { from: 141, to: 179, x: crowd },
      { from: 190, to: 202, x: hers, music: 2, ambience: 21 },
    ],
    choices: { 105: { ...choice(answer('忍了', 111), answer('不能忍', 121)), isForgotten: true } },
    jumps: { 120: 130 },
    beats: {
      104: pan(thatWoman, { ms: 1000 }),
      141: pan(crowd, { ms: 1000 }),
      142: moment(() => playSound(36)),
      195: hotspot({
        shows: () => this.offer,
        plays: () => this.comes,
        waits: 1000,
        tapSound: sound(47),
        tapped: () => this.goesAway.play(),
        lasts: 2000,
        keepsButtons: true,
      }),
    },
    frees: { 99: ResGroupsConfigs3.clearTiaoMan2 },
  };
}

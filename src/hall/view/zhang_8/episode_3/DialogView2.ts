import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, pan } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack2, pack3, sound } from '../chapter8';

/** Her desk, the onlookers, and his desk. */
const hers = -1430;
const between = -634;
const his = 0;

/** The training room of the camp: a duel, and another one. */
export class DialogView2 extends dialogView(
  dim(
    'faceToFace',
    image('she', { x: -750, y: 162, skin: pack3('icon1.png') }),
    image('he', { x: 750, y: 580, skin: pack3('icon2.png') }),
  ),
  // They take a run-up, and overshoot.
  animation('meet', {
    she: {
      x: [
        [0, -750],
        [3, -800],
        [9, 90],
        [12, 40],
      ],
    },
    he: {
      x: [
        [0, 750],
        [3, 800],
        [9, -10],
        [12, 40],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack2('screen1')),
    visits: [
      { entry: 240, exits: { 289: 290 }, opens: { pause: 0 } },
      { entry: 300, exits: { 339: 340 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 240, to: 289, music: 3, ambience: 'none', x: hers },
      { from: 252, before: 273, x: his },
      { from: 259, before: 263, x: between },
      { from: 300, to: 339, music: 3, ambience: 'none', x: hers },
      { from: 302, before: 311, x: his },
      { from: 311, before: 320, x: between },
    ],
    beats: {
      252: pan(his),
      259: pan(between),
      263: pan(his),
      273: pan(hers),
      302: pan(his),
      307: hotspot({
        shows: () => this.faceToFace,
        plays: () => this.meet,
        sound: sound(21),
        waits: 500,
        tapSound: sound(22),
        tapped: () => this.meet.playBack(),
        lasts: 500,
      }),
      311: pan(between),
      320: pan(hers),
    },
  };
}

import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, pan } from '#game/common/kit/beats';
import { dim, folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter8, pack2, pack3, sound } from '../chapter8';

const duel = folder(pack3('duel'), '.png');
const after = folder(pack3('between'), '.png');
const straight = folder(pack3('straight'), '.png');

/** Her desk, the onlookers, and his desk. */
const hers = -1430;
const between = -634;
const his = 0;

/** The training room of the camp: a duel, and another one. */
export class DialogView2 extends dialogView(
  image('sits', { skin: straight('sits') }),
  image('caught', { x: 120, y: 190, skin: straight('caught') }),
  image('wipes', { x: 120, y: 190, skin: straight('wipes') }),
  image('waits', { skin: duel('waits') }),
  image('late', { skin: duel('late') }),
  image('opposite', { skin: duel('opposite') }),
  image('crazy', { x: 440, y: 280, skin: duel('crazy') }),
  image('first', { x: 190, y: 380, skin: duel('first') }),
  image('retreats', { skin: duel('retreats') }),
  image('lost', { x: 60, y: 250, skin: duel('lost') }),
  image('proud', { x: 60, y: 250, skin: duel('proud') }),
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
      { from: 240, to: 289, music: 3, x: hers },
      { from: 252, before: 273, x: his },
      { from: 259, before: 263, x: between },
      { from: 300, to: 339, music: 3, x: hers },
      { from: 302, before: 311, x: his },
      { from: 311, before: 320, x: between },
      { from: 243, to: 246, drawn: 'opposite', withLira: true },
      { from: 252, to: 255, drawn: 'sits' },
      { from: 254, shows: ['caught'] },
      { from: 255, shows: ['wipes'] },
      { from: 263, to: 264, drawn: 'opposite', withLira: true },
      { from: 264, shows: ['first'] },
      { from: 273, to: 275, drawn: 'waits', withLira: true },
      { from: 274, to: 275, shows: ['late'] },
      { from: 308, to: 310, drawn: 'opposite', withLira: true },
      { from: 309, shows: ['crazy'] },
      { from: 310, shows: ['first'] },
      { from: 314, drawn: 'retreats', withLira: true },
      { from: 321, to: 323, drawn: duel('whose'), withLira: true },
      { from: 322, shows: ['lost'] },
      { from: 323, shows: ['proud'] },
      { from: 327, drawn: after('zero'), lower: 70 },
      { from: 328, drawn: after('warmed') },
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

import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { pan } from '#game/common/kit/beats';
import { tremble } from '#game/common/kit/box';
import { slidesIn, slidesOut } from '#game/common/kit/camera';
import { windowChat } from '#game/common/kit/chats';
import { game } from '#game/common/kit/games';
import { KeyDuel } from '#game/common/kit/games/KeyDuel';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter10, pack1, pack2, sound } from '../chapter10';
import { complaint } from './words';

const close = folder(pack1('keys'), '.png');

/** The middle of the room, where the others sit. */
const MIDDLE = -634;

/** The training room of the camp: a list on the wall, a visitor of seven minutes, and a duel with four keys. */
export class DialogView1 extends dialogView(
  image('desk', { skin: pack1('screen2.png') }),
  // He presses the R, and in the evening there is a print on it.
  image('presses', { x: 290, y: 380, skin: close('presses') }),
  image('print', { x: 370, y: 440, skin: close('print') }),
  image('looksUp', { x: 90, y: 330, skin: pack1('minutes/looksUp.png') }),
  inFront(component('duel', KeyDuel, {}, { skins: pack1(''), tip: 'jianpanbg', sound: sound(11) })),
) {
  override readonly scene: Scene<this> = {
    ...chapter10,
    // He comes for seven minutes.
    box: {
      entrances: {
        245: tremble({ who: 'role14', sound: sound(10), blur: [10, 3] }),
        271: tremble({ who: 'role14', sound: sound(9), blur: [0, 7], vanishes: true }),
      },
    },
    back: wide(pack1('screen1')),
    visits: [
      {
        entry: 100,
        exits: { 149: 150 },
        opens: { title: true, caption: '08:21 青训训练室', from: -1950, panTo: 0, ms: 3000 },
      },
      { entry: 180, exits: { 349: 360 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 100, to: 149, music: 1, x: 0 },
      { from: 110, before: 121, x: MIDDLE },
      { from: 123, to: 124, drawn: pack1('watch/upper.png') },
      { from: 126, line: 1, drawn: pack1('minutes/atHerLeft.png') },
      { from: 127, to: 129, drawn: pack1('minutes/atHerLeft.png'), withLira: true },
      { from: 180, to: 349, music: 2, x: 0 },
      { from: 185, drawn: pack1('minutes/pales.png') },
      { from: 189, before: 200, shows: ['desk'] },
      { from: 231, before: 244, shows: ['desk'] },
      { from: 252, to: 258, drawn: pack1('minutes/behindHer.png'), withLira: true },
      { from: 256, shows: ['looksUp'] },
      { from: 259, to: 260, drawn: close('upper'), shows: ['presses'] },
      { from: 280, to: 349, music: 3, shows: ['desk'] },
      { from: 312, to: 313, drawn: pack2('practice/comes.png') },
      { from: 348, to: 349, drawn: close('upper') },
      { from: 348, line: 1, shows: ['print'] },
      { from: 349, shows: ['print'] },
    ],
    beats: {
      110: pan(MIDDLE),
      121: pan(0),
      189: slidesIn(() => this.desk),
      200: slidesOut(() => this.desk),
      220: windowChat({ thread: complaint, skins: pack1(''), ends: { waitsAt: 230 } }),
      231: slidesIn(() => this.desk),
      244: slidesOut(() => this.desk),
      280: slidesIn(() => this.desk),
      290: game(
        () => this.duel,
        hasWon => (hasWon ? 292 : 301),
      ),
    },
    jumps: { 270: 271, 300: 312 },
  };
}

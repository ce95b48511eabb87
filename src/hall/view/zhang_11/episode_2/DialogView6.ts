import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { centred, dim } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { sways } from '#game/common/kit/tracks';
import { chapter11, monday, pack2, sound } from '../chapter11';

/** The shopping street: a machine that takes photographs, and the name of a city. */
export class DialogView6 extends dialogView(
  dim('letter', image({ x: 60, y: 250, skin: pack2('wu_xin2.png') })),
  image('typed', { x: 160, y: 1280, skin: monday('typed') }),
  image('hersToo', { x: 60, y: 360, skin: monday('hersToo') }),
  image('doorway', { x: 60, y: 240, skin: monday('open') }),
  image('her', { x: 130, y: 250, skin: monday('her') }),
  image('photo', { skin: pack2('day/photo.png') }),
  image(
    'booth',
    { skin: pack2('wu_pai2.png') },
    image('shutter', { x: 374, y: 1454, ...centred, skin: pack2('wu_pai1.png') }),
  ),
  animation('invites', { shutter: { scale: sways(1, 0.8, 20) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack2('screen12')),
    visits: [
      { entry: 250, exits: { 299: 300 } },
      { entry: 330, exits: { 349: 350 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 250, to: 299, music: 2, ambience: 13, x: -1100 },
      { from: 251, to: 255, drawn: monday('oneStool'), withLira: true },
      { from: 252, line: 1, shows: ['typed'] },
      { from: 253, to: 255, shows: ['typed'] },
      { from: 253, shows: ['hersToo'] },
      { from: 263, drawn: 'photo', withLira: true },
      { from: 265, line: 1, shows: ['letter'] },
      { from: 330, to: 349, music: 2, ambience: 13, x: -1100 },
      { from: 336, to: 341, drawn: monday('letter') },
      { from: 338, line: 1, shows: ['doorway'] },
      { from: 339, to: 341, shows: ['doorway'] },
      { from: 340, to: 341, shows: ['her'] },
    ],
    beats: {
      258: hotspot({
        shows: () => this.booth,
        taps: () => this.shutter,
        plays: () => this.invites,
        loops: true,
        tapSound: sound(11),
        ends: 'tap',
      }),
    },
    card: { id: 22, role: 1, at: 260 },
  };
}

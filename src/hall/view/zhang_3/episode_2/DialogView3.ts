import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment } from '#game/common/kit/beats';
import { dim, dusk, folder } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter3, pack2, playSound } from '../chapter3';
import { ResGroupsConfigs3 } from '../files';

const byFire = folder(pack2('flame'), '.png');

/** Home at dusk, the long way: somebody says a name three times. */
export class DialogView3 extends dialogView(
  dim('evening'),
  dim('night', dusk),
  image('away', { x: 90, y: 380, skin: pack2('home/away.png') }),
  image('glad', { x: 130, y: 470, skin: byFire('glad') }),
  image('holds', { x: 120, y: 930, skin: byFire('holds') }),
  image('softly', { x: 420, y: 380, skin: byFire('softly') }),
  image('dark', { skin: byFire('dark') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter3,
    box: { blackSteps: [238] },
    back: wide(pack2('screen4')),
    visits: [{ entry: 210, exits: { 263: 270 }, opens: { from: 0, panTo: -1500 } }],
    during: [
      { from: 210, to: 263, x: -1500, music: 2, ambience: 22 },
      { from: 216, to: 217, drawn: pack2('home/can.png') },
      { from: 221, to: 225, drawn: pack2('home/stopped.png'), withLira: true },
      { from: 223, to: 225, shows: ['away'] },
      // The lamps end here. Past the last one only he gives light.
      { from: 233, to: 254, shows: ['evening'] },
      { from: 253, to: 254, shows: ['night'] },
      { from: 255, to: 263, drawn: byFire('flame'), withLira: true },
      { from: 256, to: 263, shows: ['glad'] },
      { from: 257, to: 263, shows: ['holds'] },
      { from: 258, to: 263, shows: ['softly'] },
      { from: 262, to: 263, shows: ['dark'] },
    ],
    choices: { 238: choice(answer('你可以现在回去找她', 240, 'varen'), answer('你和她聊得来吗', 251)) },
    jumps: { 250: 253 },
    beats: { 232: moment(() => playSound(48)) },
    card: { id: 4, role: 4, at: 231, leadsTo: 'tap', keepsPeople: true },
    frees: { 210: ResGroupsConfigs3.clearSeen2_210 },
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter18, pack } from '../chapter18';

/** Her bedroom until midnight, and five minutes longer. */
export class DialogView3 extends dialogView(
  image('floor', { skin: pack('late/floor.png') }),
  image('asks', { x: 90, y: 360, skin: pack('late/asks.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter18,
    back: wide(pack('screen5')),
    visits: [{ entry: 190, exits: { 259: 260 }, end: '游戏篇 完', lastWords: 251 }],
    during: [
      { from: 190, to: 260, music: 2, x: -1400 },
      { from: 191, to: 204, table: 'cafe' },
      { from: 215, to: 225, table: 'cafe' },
      { from: 210, to: 260, music: 3 },
      { from: 240, to: 248, drawn: 'floor', withLira: true },
      { from: 244, to: 246, shows: ['asks'] },
    ],
    choices: { 225: choice(answer('假装反攻', 227), answer('求饶', 236)) },
    jumps: { 206: 215, 235: 240 },
    // How the game at the bureau ended.
    forks: { 205: () => (this.answerOf(150) === 2 ? 213 : 199) },
    card: { id: 37, role: 1, at: 210 },
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter18, pack } from '../chapter18';

/** Her bedroom until midnight, and five minutes longer. */
export class DialogView3 extends dialogView(
  image('asks', { x: 90, y: 360, skin: pack('late/asks.png') }),
  image('done', { x: 290, y: 330, skin: pack('debt/done.png') }),
  image('minutes', { x: 260, y: 460, skin: pack('debt/minutes.png') }),
  image('daily', { x: 260, y: 460, skin: pack('debt/daily.png') }),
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
      { from: 201, to: 204, drawn: pack('debt/nothing.png'), lower: 50 },
      { from: 213, to: 214, drawn: pack('debt/taped.png') },
      { from: 217, to: 220, drawn: pack('debt/covered.png') },
      { from: 227, to: 232, drawn: pack('debt/tickled.png'), withLira: true },
      { from: 231, to: 232, shows: ['done'] },
      { from: 240, to: 248, drawn: pack('late/floor.png'), withLira: true },
      { from: 244, to: 246, shows: ['asks'] },
      { from: 253, to: 255, drawn: pack('debt/owed.png') },
      { from: 254, to: 255, shows: ['minutes'] },
      { from: 254, line: 1, shows: ['daily'] },
      { from: 255, shows: ['daily'] },
    ],
    choices: { 225: choice(answer('假装反攻', 227), answer('求饶', 236)) },
    jumps: { 206: 215, 235: 240 },
    // How the game at the bureau ended.
    forks: { 205: () => (this.answerOf(150) === 2 ? 213 : 199) },
    card: { id: 37, role: 1, at: 210 },
  };
}

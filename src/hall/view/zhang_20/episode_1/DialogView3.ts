import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import type { Scene } from '#game/common/kit/scene';
import { chapter20, ghosts, pack } from '../chapter20';

/** The haunted house: its ghosts are examined. */
export class DialogView3 extends dialogView(
  image('tells', { y: 120, skin: ghosts('tells') }),
  image('queue', { x: 350, skin: ghosts('queue') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter20,
    back: [pack('screen1.png')],
    visits: [
      { entry: 160, exits: { 189: 190 }, opens: { caption: '11:03 游乐园鬼屋', from: -700, panTo: -300 } },
    ],
    during: [
      { from: 160, to: 189, music: 1 },
      { from: 161, line: 1, drawn: ghosts('dark'), withLira: true },
      { from: 162, to: 164, drawn: ghosts('dark'), withLira: true },
      { from: 165, to: 166, drawn: ghosts('rises') },
      { from: 167, to: 172, drawn: ghosts('examined') },
      { from: 175, to: 176, drawn: ghosts('pulse') },
      { from: 175, line: 1, shows: ['queue'] },
      { from: 176, shows: ['queue'] },
      { from: 177, to: 181, drawn: ghosts('dark'), withLira: true },
      { from: 177, to: 181, shows: ['tells'] },
    ],
  };
}

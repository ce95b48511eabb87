import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { lookClosely, pause, wipeTo } from '#game/common/kit/beats';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { chapter6, pack1, playSound, trainingRoom } from '../chapter6';

/** The training room: a check-up with one value too much, and whom she asks to come along. */
export class DialogView1 extends dialogView(
  image('glassDoor', { skin: pack1('screen7.png') }),
  image('record', { y: 300, skin: pack1('tijian2.png') }),
  image('cover', { y: 300, skin: pack1('tijian1.png') }),
  animation('turns', { cover: { x: goes(0, -1000, 12) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    box: { blackSteps: [121, 130] },
    back: wide(trainingRoom),
    visits: [
      {
        entry: 100,
        exits: { 149: 150 },
        opens: { title: true, caption: '08:03 KORVA训练室', from: 0, panTo: -800 },
      },
    ],
    during: [
      { from: 100, to: 149, music: 1, x: -800 },
      { from: 102, to: 105, shows: ['record'] },
      { from: 102, to: 103, shows: ['cover'] },
      { from: 114, drawn: pack1('aside/needle.png') },
      { from: 124, before: 140, shows: ['glassDoor'] },
    ],
    choices: {
      121: choice(answer('叫Teoric一起去', 123, 'teoric'), answer('自己去', 141)),
      130: choice(answer('失望', 132, 'teoric'), answer('没什么特别的感觉', 134)),
    },
    jumps: { 133: 149, 140: 149 },
    beats: {
      // The sheet waits until the reader turns it.
      102: lookClosely(),
      103: pause(500, () => this.turnSheet(), { ends: 'next', hidesButtons: true }),
      124: wipeTo(),
    },
  };

  private turnSheet(): void {
    playSound(7);
    this.turns.play();
  }
}

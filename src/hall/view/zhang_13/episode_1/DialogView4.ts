import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter13, pack, rest } from '../chapter13';

/** On deck: too quiet, then too cold, and one coat. */
export class DialogView4 extends dialogView(
  image('deck', { skin: rest('deck') }),
  image('awake', { x: 110, y: 360, skin: rest('awake') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter13,
    back: [pack('screen3.png')],
    visits: [{ entry: 140, exits: { 209: 210 }, opens: { caption: '17:24 游艇' } }],
    during: [
      { from: 140, music: 1, ambience: 9 },
      { from: 141, to: 209, music: 2, ambience: 9 },
      { from: 146, to: 151, drawn: 'deck' },
      { from: 146, line: 1, shows: ['awake'] },
      { from: 147, to: 151, shows: ['awake'] },
      { from: 186, to: 209, back: [pack('screen3_night.png')] },
    ],
    choices: { 174: choice(answer('默认', 176), answer('给自己找个“好”借口 ', 181)) },
    jumps: { 180: 186 },
    beats: { 186: wipeTo() },
    card: { id: 41, role: 3, at: 170 },
  };
}

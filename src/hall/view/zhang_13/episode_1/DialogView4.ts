import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { wipeTo } from '#game/common/kit/beats';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter13, coat, pack, rest } from '../chapter13';

/** On deck: too quiet, then too cold, and one coat. */
export class DialogView4 extends dialogView(
  image('deck', { skin: rest('deck') }),
  image('awake', { x: 110, y: 360, skin: rest('awake') }),
  image('caught', { x: 260, y: 130, skin: coat('caught') }),
  image('away', { x: 260, y: 130, skin: coat('away') }),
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
      { from: 152, to: 154, drawn: coat('shouts'), withLira: true },
      { from: 156, to: 185, back: [pack('screen3_late.png')] },
      { from: 161, drawn: coat('buttons'), withLira: true },
      { from: 171, to: 185, drawn: coat('one'), lower: 40, withLira: true },
      { from: 173, to: 174, shows: ['caught'] },
      { from: 177, to: 179, shows: ['away'] },
      { from: 182, shows: ['caught'] },
      { from: 186, to: 209, back: [pack('screen3_night.png')] },
      // What it is all about.
      { from: 193, line: 1, drawn: pack('screen4_bare.png') },
      { from: 194, drawn: pack('screen4_bare.png') },
    ],
    choices: { 174: choice(answer('默认', 176), answer('给自己找个“好”借口 ', 181)) },
    jumps: { 180: 186 },
    beats: { 156: wipeTo(), 186: wipeTo() },
    card: { id: 41, role: 3, at: 170 },
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter20, fair, pack, sound } from '../chapter20';

/** A boat in the middle of the lake, and two presents. */
export class DialogView4 extends dialogView(
  image('calm', { x: 120, y: 320, skin: fair('calm') }),
  dim('gift', image({ skin: pack('wu_shi1.png'), x: 122, y: 438 })),
  dim('openGift', image({ skin: pack('wu_shi2.png'), x: 135, y: 263 })),
) {
  override readonly scene: Scene<this> = {
    ...chapter20,
    back: [pack('screen2.png')],
    visits: [
      {
        entry: 190,
        exits: { 289: 290 },
        opens: { caption: '11:32 湖心游船' },
        end: '游乐场篇 完',
        lastWords: 266,
      },
    ],
    during: [
      { from: 190, music: 1 },
      { from: 191, to: 290, music: 2 },
      { from: 191, to: 192, drawn: fair('circles'), withLira: true },
      { from: 195, to: 199, drawn: fair('present') },
      { from: 207, drawn: fair('worn') },
      { from: 212, to: 213, drawn: fair('worn') },
      { from: 214, drawn: fair('circles'), withLira: true, shows: ['calm'] },
      { from: 221, to: 223, shows: ['openGift'] },
      { from: 226, to: 228, drawn: pack('clasp.png'), withLira: true },
      { from: 266, to: 269, drawn: fair('ashore') },
      { from: 273, drawn: fair('circles'), withLira: true, shows: ['calm'] },
      // Nobody knows what time it is.
      { from: 276, drawn: fair('worn') },
    ],
    choices: { 199: choice(answer('看见合适就买了而已', 201), answer('你喜欢吗', 211)) },
    jumps: { 210: 214 },
    beats: {
      220: hotspot({
        shows: () => this.gift,
        tapSound: sound(8),
        tapped: () => {
          this.gift.visible = false;
          this.show(this.openGift);
        },
        ends: 'wait',
      }),
    },
    card: { id: 40, role: 2, at: 230 },
  };
}

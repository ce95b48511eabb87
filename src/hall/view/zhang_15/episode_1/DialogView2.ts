import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, pan } from '#game/common/kit/beats';
import { dark, dim } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter15, pack, steps } from '../chapter15';

/** The rink: she can skate, he cannot, and a penguin is on offer. */
export class DialogView2 extends dialogView(
  dim('hands', image({ skin: pack('wu_qian.png'), x: 25, y: 492 })),
  image('sits', { skin: pack('ice/sits.png') }),
  image('held', { skin: pack('ice/held.png') }),
  image('knows', { x: 300, y: 320, skin: pack('ice/knows.png') }),
  image('halfDark', { ...dark, alpha: 0.35 }),
) {
  override readonly scene: Scene<this> = {
    ...chapter15,
    back: wide(pack('screen7')),
    visits: [
      {
        entry: 140,
        exits: { 239: 240 },
        opens: { caption: '14:39 滑冰场', from: 0, panTo: -1054 },
        end: '滑冰场篇 完',
        lastWords: 230,
        isSilentAfter: true,
      },
    ],
    during: [
      { from: 140, to: 240, music: 1, ambience: 9, x: -1536 },
      // Under the sign.
      { from: 140, to: 149, x: -1054 },
      { from: 142, to: 147, table: 'counter' },
      { from: 150, before: 210, x: -300 },
      { from: 151, line: 1, drawn: steps('slides') },
      { from: 152, to: 153, drawn: steps('slides') },
      { from: 154, to: 157, drawn: steps('rail') },
      { from: 158, to: 159, drawn: 'sits' },
      { from: 164, shows: ['hands'] },
      { from: 165, to: 167, drawn: steps('led'), withLira: true },
      { from: 173, x: -1054 },
      { from: 177, to: 187, drawn: steps('led'), withLira: true },
      { from: 187, to: 240, music: 2 },
      { from: 190, line: 1, drawn: steps('sat'), withLira: true },
      { from: 191, to: 192, drawn: steps('sat'), withLira: true },
      { from: 195, shows: ['hands'] },
      { from: 202, line: 1, drawn: steps('bump'), withLira: true },
      { from: 203, to: 206, drawn: steps('bump'), withLira: true },
      { from: 210, to: 240, back: wide(pack('screen7_empty')) },
      { from: 210, drawn: steps('newIce') },
      { from: 215, drawn: steps('newIce') },
      { from: 217, line: 1, drawn: steps('reflected'), withLira: true },
      { from: 218, to: 219, drawn: steps('reflected'), withLira: true },
      { from: 231, to: 240, drawn: 'held', withLira: true },
      { from: 235, to: 240, shows: ['knows', 'halfDark'] },
    ],
    choices: { 187: choice(answer('抽出手', 189), answer('让他牵着', 201)) },
    jumps: { 200: 210 },
    beats: {
      150: pan(-300),
      173: pan(-1054),
      174: pan(-300),
      195: hotspot({ shows: () => this.hands, ends: 'wait' }),
      210: pan(-1536),
    },
    card: { id: 36, role: 1, at: 230, leadsTo: 'wait' },
  };
}

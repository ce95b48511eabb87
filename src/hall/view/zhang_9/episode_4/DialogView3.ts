import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { screen } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter9, pack1, turn } from '../chapter9';

/** The shopping street: the question that counts. */
export class DialogView3 extends dialogView(
  image('window', { skin: turn('window') }),
  image('isAlone', { x: 40, y: 190, skin: turn('window_alone') }),
  image('asks', { skin: turn('asks') }),
  image('nods', { x: 110, y: 440, skin: turn('asks_nods') }),
  image('lamps', { ...screen, skin: turn('asks_lamps') }),
  image('goesOn', { skin: turn('takesHerHand') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: wide(pack1('screen12')),
    visits: [
      {
        entry: 270,
        exits: { 329: 330, 379: 380 },
        opens: { caption: '17:57 商业街道', from: 0, panTo: -830, ms: 3000 },
      },
      { entry: 350, exits: { 379: 380 }, opens: { pause: 0, from: -830 } },
    ],
    during: [
      { from: 270, to: 379, music: 2, ambience: 8 },
      { from: 287, drawn: 'window', withLira: true },
      { from: 287, line: 1, shows: ['isAlone'] },
      { from: 291, to: 311, drawn: 'asks', withLira: true },
      { from: 303, to: 304, shows: ['nods'] },
      { from: 310, to: 311, shows: ['lamps'] },
      { from: 312, drawn: 'goesOn', withLira: true },
      // It has grown late over the hot pot.
      { from: 350, to: 354, back: wide('pack/chapter7/bg_1/screen4') },
      // Not before he shows it to her.
      { from: 353, drawn: turn('receipt') },
    ],
    choices: {
      278: choice(
        answer('你是不是累了？', 281),
        answer('要不我们去吃点东西吧', 285),
        answer('你又开始装深沉', 355),
      ),
      299: choice(answer('希望', 302), answer('不希望', 307, 'varen')),
    },
    jumps: { 284: 379, 306: 379, 354: 379 },
  };
}

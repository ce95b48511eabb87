import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chair, chapter11, pack5, pack8 } from '../chapter11';

/** The club: a door that has not forgotten her; and at night, somebody who is back. */
export class DialogView3 extends dialogView(
  image('shut', { x: 240, y: 280, skin: chair('shut') }),
  image('greets', { y: 230, skin: pack5('trq/greets.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen5')),
    visits: [
      { entry: 210, exits: { 229: 230 } },
      {
        entry: 560,
        exits: { 569: 570 },
        opens: { caption: '21:27 V.O.R.X基地', from: -170, panTo: -1202 },
      },
    ],
    during: [
      { from: 210, to: 229, music: 1, x: -1202 },
      { from: 212, line: 1, drawn: pack8('back/doorKnows.png') },
      { from: 213, drawn: pack8('back/doorKnows.png') },
      { from: 560, to: 569, music: 2, x: -1202, back: wide(pack5('screen30')) },
      { from: 562, to: 563, drawn: chair('asks') },
      { from: 563, shows: ['shut'] },
      { from: 564, shows: ['greets'] },
    ],
  };
}

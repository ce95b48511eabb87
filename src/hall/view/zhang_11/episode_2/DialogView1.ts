import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { tremble } from '#game/common/kit/box';
import type { Scene } from '#game/common/kit/scene';
import { SoundInfo10 } from '#game/common/soundinfo/SoundInfos';
import { chapter11, monday, pack2 } from '../chapter11';

/** Halden's room: he has a question, and somebody comes in through the window. */
export class DialogView1 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: { entrances: { 108: tremble({ sound: SoundInfo10.getUrlByIndex(10) }) } },
    back: [pack2('screen10.png')],
    visits: [{ entry: 100, exits: { 129: 130 } }],
    during: [
      { from: 100, to: 129, music: 1, ambience: 14 },
      { from: 101, to: 118, table: 'doctor' },
      { from: 106, drawn: monday('covered') },
      { from: 107, drawn: monday('neighbour') },
      { from: 110, to: 112, drawn: monday('window') },
      { from: 115, line: 1, drawn: monday('leave') },
      { from: 116, drawn: monday('leave') },
      { from: 122, drawn: monday('lunchBox') },
    ],
  };
}

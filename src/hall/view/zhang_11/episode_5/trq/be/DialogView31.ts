import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const near = folder(pack5('trq/partner'), '.png');

/** The street in front of the club: he is afraid of noise, and asks in the middle of it. */
export class DialogView31 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen15')),
    visits: [
      {
        entry: 1410,
        exits: { 1429: 1430 },
        opens: { caption: '12:26 俱乐部外街', from: -1700, panTo: 0 },
        end: '第十一章 完',
        isSilentAfter: true,
      },
    ],
    during: [
      { from: 1410, to: 1430, music: 24, ambience: 13, x: 0 },
      { from: 1424, to: 1425, drawn: near('palm') },
      { from: 1426, drawn: near('claps') },
    ],
    card: { id: 33, role: 5, at: 1423, leadsTo: 'wait' },
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { fadeTo, inTurn, pan, undisturbed } from '#game/common/kit/beats';
import { folder, panorama } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const gate = folder(pack5('trq/gate'), '.png');
const her = { x: 20, y: 330 };

/** The departure hall: both wait for the best moment. */
export class DialogView36 extends dialogView(
  panorama('town', pack5('trq/above')),
  image('seats', { skin: pack5('trq/seats.png') }),
  image('herBreath', { ...her, skin: gate('herBreath') }),
  image('hisBreath', { x: 390, y: 230, skin: gate('hisBreath') }),
  image('smiles', { ...her, skin: gate('smiles') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen16.png')],
    visits: [{ entry: 1630, exits: { 1649: 1650 }, end: '第十一章 完', isSilentAfter: true }],
    during: [
      { from: 1630, to: 1650, music: 4, ambience: 13 },
      { from: 1631, to: 1634, drawn: gate('wait'), withLira: true },
      { from: 1631, line: 1, shows: ['herBreath'] },
      { from: 1632, shows: ['herBreath'] },
      { from: 1633, shows: ['hisBreath'] },
      { from: 1634, shows: ['smiles'] },
      { from: 1635, to: 1639, shows: ['town'] },
      { from: 1640, to: 1650, shows: ['seats'] },
    ],
    beats: {
      1635: {
        ...undisturbed(inTurn(fadeTo(), pan(-953, { pans: () => this.town, from: 0, ends: 'wait' }))),
        isPartOfRow: true,
      },
      1640: fadeTo(),
    },
    card: { id: 32, role: 5, at: 1639, leadsTo: 'wait' },
  };
}

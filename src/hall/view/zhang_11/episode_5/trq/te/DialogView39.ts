import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { fadeTo } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { Rain } from '#game/common/kit/props/Rain';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

const letters = folder(pack5('trq/letters'), '.png');
const plane = folder(pack5('trq/plane'), '.png');

/** Under the awning of the Tessel cafe: the longest thing that he has ever said. */
export class DialogView39 extends dialogView(
  component('rain', Rain),
  image('afraid', { x: 360, y: 190, skin: pack5('trq/wind/afraid.png') }),
  image('seats', { skin: pack5('trq/taken.png') }),
  image('keeper', { y: 110, skin: letters('keeper') }),
  image('asks', { x: 340, y: 110, skin: letters('asks') }),
  image('ran', { x: 60, y: 380, skin: letters('ran') }),
  image('shut', { x: 60, y: 380, skin: letters('shut') }),
  image('smiles', { x: 150, y: 330, skin: letters('smiles') }),
  image('aside', { x: 150, y: 330, skin: letters('aside') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen12')),
    visits: [{ entry: 1790, exits: { 1759: 1760 }, end: '第十一章 完' }],
    during: [
      { from: 1790, to: 1760, music: 24, ambience: 13, x: -600 },
      { from: 1790, before: 1743, shows: ['rain'] },
      { from: 1768, to: 1772, drawn: pack5('trq/wind/waits.png'), withLira: true },
      { from: 1771, to: 1772, shows: ['afraid'] },
      { from: 1777, drawn: plane('waves'), withLira: true },
      { from: 1743, before: 1748, drawn: letters('drawer'), withLira: true },
      { from: 1743, shows: ['keeper'] },
      { from: 1744, before: 1748, shows: ['asks'] },
      { from: 1745, before: 1747, shows: ['ran'] },
      { from: 1747, shows: ['shut'] },
      { from: 1748, before: 1758, drawn: letters('him') },
      { from: 1750, shows: ['smiles'] },
      { from: 1751, shows: ['aside'] },
      { from: 1752, before: 1755, shows: ['smiles'] },
      { from: 1757, shows: ['smiles'] },
      { from: 1758, to: 1760, shows: ['seats'] },
    ],
    beats: { 1758: fadeTo() },
    card: { id: 34, role: 5, at: 1749, leadsTo: 'wait' },
  };
}

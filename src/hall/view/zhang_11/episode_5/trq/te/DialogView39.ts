import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { fadeTo } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';

/** Under the awning of the Tessel cafe: the longest thing that he has ever said. */
export class DialogView39 extends dialogView(image('seats', { skin: pack5('trq/taken.png') })) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack5('screen12')),
    visits: [{ entry: 1790, exits: { 1759: 1760 }, end: '第十一章 完' }],
    during: [
      { from: 1790, to: 1760, music: 24, ambience: 13, x: -600 },
      { from: 1758, to: 1760, shows: ['seats'] },
    ],
    beats: { 1758: { ...fadeTo(), resumes: 'marked' } },
    card: { id: 34, role: 5, at: 1749, leadsTo: 'wait' },
  };
}

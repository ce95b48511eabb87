import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';
import { RoleItem5 } from '../../RoleItem5';

/** Under the awning of the Tessel cafe: the longest thing that he has ever said. */
export class DialogView39 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem5,
    back: wide(pack5('screen12')),
    x: -600,
    visits: [{ entry: 1790, exits: { 1759: 1760 }, end: '第十一章 完' }],
    during: [{ from: 1790, to: 1760, music: 24, ambience: 13, x: -600 }],
    card: { id: 34, role: 5, at: 1749, leadsTo: 'wait' },
  };
}

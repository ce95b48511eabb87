import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack5 } from '../../../chapter11';
import { RoleItem5 } from '../../RoleItem5';

const SWITCH = -1400;
const WINDOW = 0;

/** Her bedroom, a window, and one key. */
export class DialogView18 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter11,
    box: RoleItem5,
    back: wide(pack5('screen4')),
    x: SWITCH,
    visits: [{ entry: 810, exits: { 849: 850 }, opens: { caption: '22:46 Lira卧室' }, end: '第十一章 完' }],
    during: [
      { from: 810, to: 850, music: 24, x: SWITCH },
      { from: 813, before: 815, x: WINDOW },
    ],
    beats: { 813: pan(WINDOW), 815: pan(SWITCH) },
    card: { id: 27, role: 5, at: 832, leadsTo: 'wait' },
  };
}

import { BaseDialogView } from '#game/common/dialogue/BaseDialogView';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter5, pack1 } from '../chapter5';
import { RoleItem1 } from './RoleItem1';

/** The girls' dormitory in the morning: who is to blame for the parcel. */
export class DialogView5 extends BaseDialogView {
  readonly scene: Scene<this> = {
    ...chapter5,
    box: RoleItem1,
    back: [pack1('screen2.png')],
    visits: [{ entry: 450, exits: { 477: 510, 484: 510 }, opens: { caption: '07:03 KORVA女生宿舍' } }],
    during: [{ from: 450, to: 497, music: 1 }],
    choices: { 466: choice(answer('逼问他', 471), answer('放过他', 478), answer('逗逗他', 485, 'varen')) },
    card: { id: 7, role: 1, at: 497, leadsTo: 510 },
    frees: { 450: [1, 2, 3].map(face => pack1(`shizhong${face}.png`)) },
  };
}

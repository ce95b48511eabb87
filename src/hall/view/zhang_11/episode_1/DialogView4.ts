import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { game } from '#game/common/kit/games';
import { drawing, folder } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack1 } from '../chapter11';
import { ResGroupsConfigs11 } from '../files';
import { WoundCare } from './WoundCare';

const steps = folder(pack1('steps'), '.png');

/** The hospital: a hand that has been hidden for a month, and the verdict on it. */
export class DialogView4 extends dialogView(
  component('care', WoundCare),
  drawing('leans', steps('leans'), steps('holds')),
  image('laughs', { x: 60, y: 410, skin: steps('laughs') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack1('screen8')),
    visits: [{ entry: 300, exits: { 389: 390 } }],
    during: [
      { from: 300, to: 390, music: 1, ambience: 14, x: -500 },
      { from: 320, to: 323, drawn: 'leans', withLira: true },
      { from: 322, shows: ['laughs'] },
    ],
    choices: {
      317: choice(
        answer('坚持帮他', 319, 'teoric'),
        answer('让他自己起来吧', 347),
        answer('把医生叫过来', 353),
      ),
      330: choice(answer('还是有一点生气', 332), answer('不生气了 ', 339)),
    },
    jumps: { 338: 341, 346: 360, 352: 360 },
    // Some have looked into Halden's notebook, in May.
    forks: { 364: () => (this.answerOf(146, 4, 10002) === 1 ? 'row' : 'next') },
    beats: { 325: game(() => this.care, 'wait') },
    card: { id: 20, role: 3, at: 340 },
    frees: { 300: ResGroupsConfigs11.clearTiaoMan1 },
  };
}

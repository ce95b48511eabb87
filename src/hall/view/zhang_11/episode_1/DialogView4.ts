import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { game } from '#game/common/kit/games';
import { folder } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter11, pack1 } from '../chapter11';
import { ResGroupsConfigs11 } from '../files';
import { WoundCare } from './WoundCare';

const steps = folder(pack1('steps'), '.png');
const hospital = folder(pack1('hospital'), '.png');

/** The hospital: a hand that has been hidden for a month, and the verdict on it. */
export class DialogView4 extends dialogView(
  component('care', WoundCare),
  image('laughs', { x: 384, y: 410, skin: steps('laughs') }),
  image('keepsIt', { x: 280, y: 270, skin: hospital('keepsIt') }),
  image('stands', { x: 100, y: 120, skin: hospital('stands') }),
  image('answers', { x: 280, y: 260, skin: hospital('answers') }),
  image('shouts', { x: 200, y: 540, skin: hospital('shouts') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: wide(pack1('screen8')),
    visits: [{ entry: 300, exits: { 389: 390 } }],
    during: [
      { from: 300, to: 390, music: 1, ambience: 14, x: -500 },
      { from: 304, to: 306, drawn: hospital('photograph') },
      { from: 314, to: 317, drawn: hospital('declines') },
      { from: 320, to: 323, drawn: steps('leans'), withLira: true },
      { from: 322, shows: ['laughs'] },
      { from: 341, to: 344, drawn: hospital('dinosaur') },
      { from: 344, shows: ['keepsIt'] },
      { from: 348, to: 351, drawn: hospital('glassDoor'), withLira: true },
      { from: 350, to: 351, shows: ['stands'] },
      { from: 357, to: 358, drawn: hospital('carried') },
      { from: 367, to: 372, drawn: hospital('wipes') },
      { from: 371, shows: ['answers'] },
      { from: 374, to: 378, drawn: hospital('bun') },
      { from: 379, to: 384, drawn: hospital('between'), withLira: true },
      { from: 384, shows: ['shouts'] },
      { from: 385, to: 387, drawn: hospital('order') },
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

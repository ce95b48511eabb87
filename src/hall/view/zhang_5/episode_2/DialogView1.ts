import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pan } from '#game/common/kit/beats';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter5, pack1, pack2 } from '../chapter5';
import { ResGroupsConfigs5 } from '../files';

/** The training room: she sees for the first time whose chair she has been offered; later, his invitation. */
export class DialogView1 extends dialogView(
  image('subbg2', { skin: pack1('screen3.png') }),
  image('empty', { x: 50, y: 540, skin: pack1('empty.png') }),
  image('eyes', { y: 150, skin: pack2('thirdTime/eyes.png') }),
  image('prints', { y: 260, skin: pack2('chair/prints.png') }),
  image('watched', { x: 540, y: 690, skin: pack2('recording/watched.png') }),
  image('turns', { y: 160, skin: pack2('water/turns.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter5,
    box: { blackSteps: [125, 419] },
    back: wide(pack1('screen6')),
    visits: [
      { entry: 100, exits: { 249: 250 }, opens: { from: -1442, panTo: 0 } },
      { entry: 400, exits: { 499: 500 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 100, to: 249, music: 1 },
      { from: 109, to: 165, x: -800 },
      { from: 101, drawn: pack2('thirdTime/hand.png') },
      { from: 101, line: 1, shows: ['eyes'] },
      { from: 108, drawn: pack2('chair/dust.png') },
      { from: 111, drawn: pack2('chair/dust.png') },
      { from: 111, shows: ['prints'] },
      { from: 113, drawn: pack2('chair/ground.png'), withLira: true },
      { from: 129, line: 1, drawn: pack2('water/introduces.png') },
      { from: 130, to: 133, drawn: pack2('water/introduces.png') },
      { from: 132, to: 133, shows: ['turns'] },
      { from: 162, to: 163, drawn: pack2('recording/five.png') },
      { from: 165, drawn: pack2('recording/five.png') },
      { from: 165, line: 1, shows: ['watched'] },
      { from: 166, to: 181, x: -1957, shows: ['subbg2'] },
      // At night she has seen him there from behind; now he stands beside her.
      { from: 167, to: 181, shows: ['empty'] },
      { from: 182, before: 189, x: 0 },
      { from: 189, to: 196, x: -1440 },
      { from: 400, before: 499, music: 4 },
      { from: 401, to: 404, x: 0 },
      { from: 405, before: 499, x: -800 },
      { from: 413, drawn: pack2('team/listen.png'), lower: 50 },
      { from: 435, to: 437, drawn: pack2('team/folds.png') },
      { from: 442, drawn: pack2('team/listen.png'), lower: 50 },
      { from: 442, line: 1, drawn: pack2('team/lights.png') },
      { from: 447, drawn: pack2('team/thunder.png') },
    ],
    beats: { 109: pan(-800), 166: pan(-1957), 182: pan(0), 189: pan(-1440), 405: pan(-800) },
    choices: {
      125: choice(answer('打招呼', 127), answer('自我介绍', 151, 'teoric')),
      // Chapter 6 remembers this answer.
      419: { ...choice(answer('好啊', 431), answer('我不想去', 441)), keepsPeople: true },
    },
    jumps: { 150: 160, 440: 443 },
    forks: {
      170: () => (this.answerOf(125) === 1 ? 'next' : 181),
      180: () => (this.answerOf(125) === 1 ? 182 : 'next'),
    },
    card: { id: 8, role: 3, at: 401 },
    frees: { 400: ResGroupsConfigs5.clearTiaoMan2 },
  };
}

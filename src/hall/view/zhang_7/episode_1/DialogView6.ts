import { animation, component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { hotspot, inTurn, pan } from '#game/common/kit/beats';
import { closer } from '#game/common/kit/camera';
import { folder } from '#game/common/kit/parts';
import { Rain } from '#game/common/kit/props/Rain';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { sways } from '#game/common/kit/tracks';
import { chapter7, pack1 } from '../chapter7';

const umbrella = folder(pack1('umbrella'), '.png');
const hand = { x: 290, y: 600 };

/** The street in the rain: he has not come to fetch her, he is only passing by. */
export class DialogView6 extends dialogView(
  image('shop', { skin: pack1('window.png') }),
  component('rain', Rain),
  image('clock', { skin: pack1('upClose/clock.png') }),
  image('plate', { x: 390, y: 1020, skin: umbrella('plate') }),
  image('opens', { x: 170, y: 520, skin: umbrella('opens') }),
  image('chews', { x: 170, y: 520, skin: umbrella('chews') }),
  image('softly', { x: 380, y: 460, skin: umbrella('softly') }),
  image('fork', { ...hand, skin: umbrella('fork') }),
  image('empty', { ...hand, skin: umbrella('empty') }),
  image('receipt', { ...hand, skin: umbrella('receipt') }),
  inFront(
    image(
      'window',
      { skin: pack1('arrowbg.png') },
      image({ x: 325, y: 762, skin: pack1('arrowbg2.png') }),
      image('arrow1', { x: 356, y: 780, skin: pack1('arrow1.png') }),
      image('arrow2', { x: 347, y: 784, skin: pack1('arrow2.png') }),
      image('arrow3', { x: 340, y: 788, skin: pack1('arrow3.png') }),
    ),
  ),
  animation('points', {
    arrow3: {
      alpha: [
        [0, 1],
        [10, 0],
        [20, 0],
        [30, 1],
      ],
    },
    arrow2: { alpha: sways(0, 1, 20) },
    arrow1: {
      alpha: [
        [0, 0],
        [10, 0],
        [20, 1],
        [30, 0],
      ],
    },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter7,
    back: wide(pack1('screen4')),
    visits: [
      { entry: 470, exits: { 499: 500 }, opens: { caption: '20:51  商店街' } },
      { entry: 560, exits: {}, opens: { pause: 0 } },
      { entry: 590, exits: { 634: 640 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 470, to: 499, music: 3, ambience: 9, x: -1204, shows: ['rain'] },
      { from: 473, before: 482, x: -484, scale: 1.2, shows: ['shop'], withLira: true },
      { from: 484, to: 485, drawn: pack1('rain/rolled.png') },
      { from: 560, before: 623, music: 3, ambience: 9, x: -1204, shows: ['rain'] },
      { from: 561, to: 563, drawn: pack1('rain/leans.png'), withLira: true },
      { from: 591, to: 592, drawn: pack1('rain/chases.png'), withLira: true },
      { from: 623, to: 634, music: 3, x: -1204 },
      { from: 630, to: 640, x: -484 },
      { from: 630, shows: ['clock'] },
      { from: 600, before: 630, drawn: umbrella('pair'), withLira: true, blur: 6 },
      { from: 600, to: 603, shows: ['fork'] },
      { from: 603, shows: ['opens'] },
      { from: 604, to: 609, shows: ['chews'] },
      { from: 605, before: 620, shows: ['softly'] },
      { from: 609, shows: ['empty'] },
      { from: 621, shows: ['fork'] },
      { from: 622, shows: ['empty'] },
      { from: 622, line: 1, shows: ['plate'] },
      { from: 623, before: 630, shows: ['plate'] },
      { from: 624, to: 625, shows: ['receipt'] },
      { from: 627, before: 630, shows: ['softly'] },
    ],
    beats: {
      472: inTurn(
        hotspot({ shows: () => this.window, plays: () => this.points, loops: true }),
        pan(-484),
        closer(1.2, 500, 'next'),
      ),
      482: inTurn(closer(1), pan(-1204, { ends: 'next' })),
      630: pan(-484),
    },
    choices: { 601: choice(answer('吃', 603, 'varen'), answer('不吃', 621)) },
    jumps: { 620: 623 },
    card: { id: 11, role: 1, at: 564, leadsTo: 600 },
  };
}

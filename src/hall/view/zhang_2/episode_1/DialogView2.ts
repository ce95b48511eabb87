import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter2, pack1 } from '../chapter2';
import { ResGroupsConfigs2 } from '../files';

/** The dining room, later: what becomes of a hero who is not at home, and what he is in hers. */
export class DialogView2 extends dialogView(
  image('notAtHome', { x: 390, y: 560, skin: pack1('notAtHome.png') }),
  image('putOut', { x: 280, y: 260, skin: pack1('putOut.png') }),
  image('staysLonger', { x: 180, y: 215, skin: pack1('staysLonger.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    box: { blackSteps: [80] },
    back: [pack1('screen3.png')],
    visits: [{ entry: 51, exits: { 120: 120 }, opens: { pause: 0 } }],
    during: [
      { from: 51, to: 80, music: 20 },
      // He gets up for the fridge, and for the sofa.
      { from: 51, before: 89, table: 'supper' },
      { from: 100, before: 116, table: 'supper' },
      { from: 82, to: 120, music: 24 },
      { from: 58, drawn: pack1('pane.png'), lower: -70 },
      // What he tells her of his city, and of him who waits in the street.
      { from: 60, line: 1, drawn: pack1('atHome.png') },
      { from: 61, to: 62, drawn: pack1('atHome.png') },
      { from: 62, shows: ['notAtHome'] },
      { from: 67, to: 70, drawn: pack1('collector.png') },
      { from: 70, line: 1, shows: ['putOut'] },
      { from: 73, line: 1, drawn: pack1('belfry.png') },
      { from: 74, drawn: pack1('belfry.png') },
      { from: 85, to: 88, drawn: pack1('pepper.png') },
      { from: 89, to: 91, drawn: pack1('beforeTheFridge.png') },
      { from: 103, to: 104, drawn: pack1('atHome.png'), shows: ['notAtHome'] },
      { from: 112, to: 115, drawn: pack1('asks.png') },
      { from: 116, to: 119, drawn: pack1('onTheSofa.png') },
      { from: 119, shows: ['staysLonger'] },
    ],
    choices: { 80: choice(answer('担心Varen也会被销毁', 82, 'varen'), answer('觉得很正常', 100)) },
    jumps: { 99: 110 },
    frees: { 51: ResGroupsConfigs2.clearTiaoMan1 },
  };
}

import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { look, moment, pause } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter4, pack1, playSound } from '../chapter4';
import { Eyelids } from '../Eyelids';
import { ResGroupsConfigs4 } from '../files';
import { HeldHands } from './HeldHands';

/** The shopping street: he has not been scolded for a day, and holds out his hand. */
export class DialogView2 extends dialogView(
  dim('hisHand', image({ y: 300, skin: pack1('shoubg.png') }, image({ y: 9, skin: pack1('shou1.png') }))),
  component('hands', HeldHands),
  component('eyes', Eyelids),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    box: { blackSteps: [201, 218] },
    back: wide(pack1('screen2')),
    visits: [
      {
        entry: 200,
        exits: { 230: 300, 247: 260, 273: 300 },
        opens: { caption: '16:46 商业街边', from: 0, panTo: -1950 },
      },
    ],
    during: [
      { from: 200, to: 273, x: -1950 },
      { from: 200, before: 243, ambience: 21 },
      { from: 271, to: 273, ambience: 21 },
      { from: 200, before: 216, music: 2 },
      { from: 216, to: 273, music: 6 },
      { from: 211, before: 216, shows: ['hisHand'] },
      { from: 216, to: 218, shows: ['hands'] },
      { from: 235, to: 238, shows: ['eyes'] },
      { from: 243, before: 247, shows: ['eyes'] },
    ],
    choices: {
      201: choice(answer('是啊', 202), answer('我现在不想和你讲话', 210)),
      218: choice(answer('挣脱', 219), answer('任他抓紧你的手', 231, 'varen'), answer('生气', 271)),
    },
    jumps: { 209: 211 },
    beats: {
      211: look,
      216: moment(() => playSound(14), 'wait'),
      235: pause(1000, () => this.eyes.close.play()),
      238: pause(1000, () => this.eyes.open.play()),
      243: pause(1000, () => this.eyes.close.play()),
      244: look,
    },
    frees: { 200: ResGroupsConfigs4.clearTiaoMan1_1 },
  };
}

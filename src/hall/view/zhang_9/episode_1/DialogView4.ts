import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inTurn, pause, wipeTo, zoomTo } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { telephone } from '#game/common/kit/phone/telephone';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { chapter9, pack1, turn } from '../chapter9';
import { ResGroupsConfigs9 } from '../files';
import { sunday } from './words';

/** The dormitory at night: somebody would like to have her Sunday. */
export class DialogView4 extends dialogView(
  ...telephone(pack1('shouji2.png'), pack1('shouji3.png'), pack1('shouji1.png'), {
    window: { x: 82, y: 213, width: 587, height: 1242 },
    message: { x: 3, y: 5 },
    drops: goes(-200, 5, 10),
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack1('screen8.png')],
    visits: [
      {
        entry: 300,
        exits: { 329: 330 },
        opens: {
          pause: 1000,
          after: pause(1000, () => this.arrives(), { ends: 'next', hidesButtons: true }),
        },
      },
    ],
    during: [
      { from: 300, to: 329, music: 2 },
      { from: 301, shows: ['phone'] },
      { from: 308, shows: ['phone'] },
      { from: 311, table: 'bed' },
      { from: 314, to: 317, table: 'bed' },
      { from: 318, to: 320, back: [pack1('gate.png')], ambience: 8, drawn: turn('iceCreams'), lower: 60 },
    ],
    choices: { 301: choice(answer('回复', 308, 'halden'), answer('不回复', 313)) },
    beats: {
      308: inTurn(
        zoomTo(() => this.phone),
        messenger({ title: 'Halden', thread: sunday, skins: pack1(''), ends: 310 }),
      ),
      318: wipeTo(),
    },
    jumps: { 312: 329 },
    frees: { 300: ResGroupsConfigs9.clearTiaoMan1 },
  };

  private arrives(): void {
    this.show(this.phone);
    this.dropsIn.play();
  }
}

import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { moment } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { PhoneCall } from '#game/common/kit/phone/PhoneCall';
import { rings } from '#game/common/kit/phones';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter10, pack1, pack3 } from '../chapter10';
import { reward, thanks } from './words';

/** After the match: whose story the rest will be, and a list of people who may be needed. */
export class DialogView1 extends dialogView(
  // What three people have left for her is still there.
  image('desk', { skin: pack1('screen2.png') }),
  image('gifts', { skin: pack1('gifts.png') }),
  component(
    'call',
    PhoneCall,
    {},
    {
      phone: pack3('screen1.png'),
      caller: pack3('headbg3.png'),
      begins: 'tap',
      parts: [pack3('huabg3.png'), pack3('huabg4.png')],
      isPrivate: true,
    },
  ),
) {
  override readonly scene: Scene<this> = {
    ...chapter10,
    box: { blackSteps: [218] },
    back: wide(pack1('screen1')),
    visits: [
      { entry: 200, exits: { 289: 290 } },
      { entry: 330, exits: { 349: 350 }, opens: { pause: 0, from: -634 }, end: '第十章 完' },
    ],
    during: [
      { from: 200, to: 350, music: 2, x: 0 },
      { from: 206, shows: ['desk', 'gifts'] },
      { from: 209, line: 1, drawn: pack3('first/knocks.png') },
      { from: 210, to: 213, drawn: pack3('first/knocks.png'), withLira: true },
      { from: 221, line: 1, drawn: pack3('first/asks.png') },
      { from: 222, drawn: pack3('first/asks.png') },
      { from: 223, drawn: pack3('first/written.png') },
      { from: 224, drawn: pack3('first/cover.png'), lower: 60 },
      { from: 228, to: 229, drawn: pack3('first/cover.png'), lower: 60 },
      { from: 240, before: 250, shows: ['call'] },
      { from: 330, to: 350, x: -634 },
      { from: 331, line: 1, drawn: pack3('first/list.png') },
    ],
    card: { id: 19, role: 4, at: 204 },
    // The last chapter asks for this answer: it decides whose story the rest is.
    choices: {
      206: choice(
        answer('Varen', 208, 'varen'),
        answer('Halden', 235, 'halden'),
        answer('Teoric', 256, 'teoric'),
      ),
    },
    jumps: { 234: 289 },
    beats: {
      238: rings(() => this.call),
      250: moment(() => this.sayGoodNight(), { waitsAt: 289 }),
      256: messenger({
        title: 'Teoric',
        thread: thanks,
        picks: {
          offers: [
            [pack3('selectbg11.png'), pack3('selectbg1.png')],
            [pack3('selectbg22.png'), pack3('selectbg2.png')],
          ],
          second: reward,
        },
        firstPause: 1000,
        skins: pack3(''),
        ends: 289,
      }),
    },
  };

  /** She has said that she won't hang up, and nobody sees the call end. */
  private sayGoodNight(): void {
    this.call.hangUp();
    this.call.visible = false;
  }
}

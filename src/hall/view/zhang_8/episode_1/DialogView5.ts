import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { fadeTo, hotspot, zoomTo } from '#game/common/kit/beats';
import { centred, dim, folder } from '#game/common/kit/parts';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { shows } from '#game/common/kit/tracks';
import { aside, chapter8, inHand, pack1, sound } from '../chapter8';

const middle = { x: 369, y: 811, ...centred };
const place = { x: 35, y: 446 };
const papers = folder(pack1('papers'), '.png');

/** The bureau: a cup of tea, seventeen calls, and a hand that holds on to a sleeve. */
export class DialogView5 extends dialogView(
  dim(
    'tea',
    image({ ...place, skin: pack1('he1.png') }),
    image('lifts', { ...place, skin: pack1('he2.png') }),
    image('drinks', { ...place, skin: pack1('he3.png') }),
    image('isEmpty', { ...place, skin: pack1('he4.png') }),
  ),
  dim('calls', image({ ...place, skin: pack1('mainbg4.png') })),
  image('straight', { skin: pack1('straight/stands.png') }),
  dim('sleeps', image('photo1', { ...middle, skin: pack1('mainbg1.png') })),
  dim('holds', image({ ...middle, skin: pack1('mainbg2.png') })),
  animation('emptiesIt', {
    lifts: { visible: shows(5) },
    drinks: { visible: shows(10) },
    isEmpty: { visible: shows(15) },
  }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack1('screen2')),
    pansSteadily: true,
    visits: [
      { entry: 330, exits: { 449: 450 }, opens: { caption: '14:05 游戏监管局', from: 0, panTo: -850 } },
    ],
    during: [
      { from: 330, to: 449, music: 4, x: -850 },
      { from: 332, before: 341, table: 'bureau' },
      { from: 341, to: 360, table: 'emptied' },
      { from: 421, to: 444, table: 'emptied' },
      { from: 358, drawn: inHand('missed') },
      { from: 361, to: 363, drawn: 'straight' },
      { from: 415, drawn: aside('thread') },
      { from: 425, line: 1, drawn: papers('report') },
      { from: 426, to: 427, drawn: papers('report') },
      { from: 434, to: 437, drawn: papers('bail') },
      { from: 443, drawn: papers('silence') },
      { from: 402, before: 410, shows: ['sleeps'] },
      { from: 410, before: 414, shows: ['holds'] },
    ],
    beats: {
      340: hotspot({ shows: () => this.tea, plays: () => this.emptiesIt, sound: sound(11), waits: 1000 }),
      355: hotspot({ shows: () => this.calls, waits: 1000 }),
      402: hotspot({ shows: () => this.sleeps, waits: 1000 }),
      410: zoomTo(() => this.photo1, 'row'),
      414: fadeTo(),
    },
    choices: {
      381: choice(
        answer('赶去考核', 383, 'teoric'),
        answer('等Varen醒来再离开', 391, 'varen'),
        answer('问Quorin的身份', 421, 'halden'),
      ),
    },
    jumps: { 390: 425 },
    card: { id: 14, role: 1, at: 416, leadsTo: 425 },
  };
}

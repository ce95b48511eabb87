import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { caption, hotspot, inTurn, moment, wipeTo } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import { PhoneCall } from '#game/common/kit/phone/PhoneCall';
import { hangsUp, rings } from '#game/common/kit/phones';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { away, chapter11, pack5, pack8 } from '../chapter11';

/** The camp's dormitory: he rings at six and says nothing, and is already there, or not far. */
export class DialogView1 extends dialogView(
  component('call', PhoneCall, {}, { phone: pack8('iphone1.png'), begins: 'slide' }),
  image('photo', { skin: pack8('iphone2.png') }),
  image('asks', { x: 240, y: 1300, skin: pack8('asks.png') }),
  dim('asleep', image({ x: 75, y: 330, skin: away('below') })),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack5('screen23.png')],
    visits: [{ entry: 100, exits: { 129: 130, 169: 170 }, opens: { pause: 800 } }],
    during: [
      { from: 100, to: 169, music: 1 },
      { from: 103, before: 116, shows: ['call'] },
      { from: 141, before: 143, shows: ['call'] },
      { from: 120, to: 122, shows: ['photo'] },
      { from: 120, shows: ['asks'] },
      { from: 123, to: 125, shows: ['asleep'] },
    ],
    choices: { 110: choice(answer('好啊，那你来接我', 112, 'teoric'), answer('我可以自己过去', 141)) },
    beats: {
      102: rings(() => this.call),
      // Nobody has said a word since she answered.
      105: moment(() => this.call.passes(67)),
      116: hangsUp(() => this.call),
      117: this.threeHoursLater,
      120: hotspot({ shows: () => this.photo }),
      143: hangsUp(() => this.call),
      150: this.threeHoursLater,
    },
  };

  private get threeHoursLater() {
    return inTurn(wipeTo(), caption('09:03 青训宿舍'));
  }
}

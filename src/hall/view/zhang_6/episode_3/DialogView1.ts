import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, inTurn } from '#game/common/kit/beats';
import { dim } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter6, pack2, sound } from '../chapter6';

/** The dormitory after midnight: he turns back the clock, and then he becomes small. */
export class DialogView1 extends dialogView(
  image('tinyVaren', { x: 201, y: 400, skin: pack2('qrole.png') }),
  dim('dial', image('face', { x: 86, y: 338, skin: pack2('zhong1.png') })),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: [pack2('screen2.png')],
    visits: [{ entry: 800, exits: { 899: 900 }, opens: { caption: '00:12 KORVA女生宿舍' } }],
    during: [
      { from: 800, to: 899, music: 1, ambience: 'none' },
      { from: 810, shows: ['dial'] },
      { from: 826, shows: ['tinyVaren'] },
    ],
    beats: { 810: inTurn(this.turnBack(2), this.turnBack(3)) },
  };

  /** A tap on the clock, and it shows an earlier hour. */
  private turnBack(hour: number) {
    return hotspot({
      shows: () => this.dial,
      tapSound: sound(10),
      tapped: () => {
        this.face.skin = pack2(`zhong${hour}.png`);
      },
      ends: 'wait',
      keepsButtons: true,
    });
  }
}

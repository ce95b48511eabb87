import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, inTurn } from '#game/common/kit/beats';
import { dim, folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter6, pack2, sound } from '../chapter6';

const byNight = folder(pack2('sill'), '.png');

/** The dormitory after midnight: he turns back the clock, and then he becomes small. */
export class DialogView1 extends dialogView(
  image('sill', { skin: byNight('sill') }),
  image('him', { skin: byNight('him') }),
  image('softly', { x: 275, y: 330, skin: byNight('softly') }),
  image('tired', { x: 275, y: 330, skin: byNight('tired') }),
  image('paler', { skin: byNight('him'), alpha: 0.72 }),
  image('faint', { skin: byNight('him'), alpha: 0.45 }),
  image('almostGone', { skin: byNight('him'), alpha: 0.2 }),
  image('embers', { skin: byNight('embers') }),
  image('tinyVaren', { y: 270, skin: pack2('qrole.png') }),
  image('pocket', { skin: byNight('pocket') }),
  image('listens', { x: 220, y: 280, skin: byNight('listens') }),
  dim('dial', image('face', { x: 86, y: 338, skin: pack2('zhong1.png') })),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    back: [pack2('screen2.png')],
    visits: [{ entry: 800, exits: { 899: 900 }, opens: { caption: '00:12 KORVA女生宿舍' } }],
    during: [
      { from: 800, to: 899, music: 1 },
      { from: 810, shows: ['dial'] },
      { from: 801, to: 828, drawn: 'sill' },
      { from: 801, to: 819, shows: ['him'] },
      { from: 806, to: 808, shows: ['softly'] },
      { from: 815, to: 819, shows: ['tired'] },
      { from: 820, shows: ['paler'] },
      { from: 821, to: 822, shows: ['faint'] },
      { from: 823, shows: ['almostGone', 'embers'] },
      { from: 824, shows: ['embers'] },
      { from: 826, to: 828, shows: ['tinyVaren'] },
      { from: 829, to: 899, drawn: 'pocket', lower: 70, withLira: true },
      { from: 830, to: 899, shows: ['listens'] },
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

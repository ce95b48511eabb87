import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot, pause } from '#game/common/kit/beats';
import { dim, folder } from '#game/common/kit/parts';
import type { Scene } from '#game/common/kit/scene';
import { chapter11, pack2, pack5 } from '../../../chapter11';

const ring = folder(pack5('hd/ring'), '.png');

/** His office: a form with one empty line, and a prescription. */
export class DialogView27 extends dialogView(
  dim('form', image({ skin: pack5('hd/wu_dan1.png') })),
  image('prescription', { skin: pack5('hd/wu_dan2.png') }),
  image('counts', { y: 970, skin: ring('counts') }),
  image('written', { x: 76, y: 470, skin: pack5('hd/sign/written.png') }),
  image('happy', { x: 180, y: 330, skin: ring('happy') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack2('screen10.png')],
    visits: [
      {
        entry: 1180,
        exits: { 1219: 1220 },
        opens: { caption: '10:16 Halden办公室' },
        isSilentAfter: true,
        end: '第十一章 完',
      },
    ],
    during: [
      { from: 1180, to: 1220, music: 24, ambience: 14 },
      { from: 1185, to: 1195, table: 'doctor' },
      { from: 1197, shows: ['form'] },
      { from: 1198, table: 'doctor' },
      { from: 1199, before: 1202, shows: ['form', 'prescription'] },
      { from: 1202, to: 1206, table: 'doctor' },
      { from: 1207, to: 1208, drawn: ring('asks'), withLira: true },
      { from: 1207, line: 1, shows: ['counts'] },
      { from: 1208, shows: ['counts', 'happy'] },
      { from: 1217, to: 1220, drawn: pack5('hd/sign/writes.png') },
      { from: 1218, to: 1220, shows: ['written'] },
    ],
    beats: {
      1192: pause(2000, () => this.show(this.form), { ends: 'row', hidesButtons: true }),
      1197: hotspot({ shows: () => this.form, ends: 'row' }),
      1199: hotspot({ shows: () => this.form, ends: 'row' }),
    },
    card: { id: 28, role: 5, at: 1210, leadsTo: 'wait' },
  };
}

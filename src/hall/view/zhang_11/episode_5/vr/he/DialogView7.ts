import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inTurn, look, pause, zoomTo } from '#game/common/kit/beats';
import { messenger } from '#game/common/kit/chats';
import { folder } from '#game/common/kit/parts';
import { telephone } from '#game/common/kit/phone/telephone';
import { Door, goesThrough } from '#game/common/kit/props/Door';
import type { Scene } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { chapter11, pack2, pack5 } from '../../../chapter11';
import { sixOClock } from './words';

const salt = folder(pack5('vr/salt'), '.png');

/** Halden's room: what nobody could tell her before, and somebody who waits for an answer. */
export class DialogView7 extends dialogView(
  component('door', Door),
  ...telephone(pack5('vr/wujian_1.png'), pack5('vr/wujian_3.png'), pack5('vr/wujian_2.png'), {
    window: { x: 84, y: 209, width: 585, height: 313 },
    message: { x: -11, y: 5 },
    drops: goes(-200, 5, 8),
  }),
  image('sits', { x: 240, y: 620, skin: salt('sits') }),
  image('admits', { x: 150, y: 300, skin: salt('admits') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter11,
    back: [pack2('screen10.png')],
    visits: [
      {
        entry: 340,
        exits: { 389: 390 },
        isSilentAfter: true,
        opens: { caption: '11:46 Halden办公室', after: goesThrough(() => this.door, 'next') },
      },
    ],
    during: [
      { from: 340, to: 389, music: 1, ambience: 14 },
      { from: 340, shows: ['door'] },
      { from: 341, to: 352, table: 'doctor' },
      { from: 348, line: 1, drawn: pack5('vr/baker/strangers.png') },
      { from: 349, drawn: pack5('vr/baker/strangers.png') },
      { from: 362, shows: ['phone'] },
      { from: 363, to: 364, table: 'doctor' },
      { from: 365, shows: ['phone'] },
      { from: 372, line: 1, drawn: salt('spoon') },
      { from: 373, to: 389, drawn: salt('spoon'), shows: ['sits'] },
      { from: 374, to: 389, shows: ['admits'] },
    ],
    beats: {
      362: pause(1000, () => this.dropsIn.play()),
      365: inTurn(
        look,
        zoomTo(() => this.phone),
        messenger({ title: 'Teoric', thread: sixOClock, ends: 370 }),
      ),
    },
  };
}

import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { hotspot } from '#game/common/kit/beats';
import { centred, dim, folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { aside, chapter8, pack2, pack3, sound } from '../chapter8';
import { ResGroupsConfigs8 } from '../files';

const bench = folder(pack3('bench'), '.png');

const inFrontOfHer = { x: 375, y: 677, ...centred };

/** The canteen: a parcel without a sender, and page seventeen over cold noodles. */
export class DialogView1 extends dialogView(
  dim('closedBag', image({ ...inFrontOfHer, skin: pack3('bao1.png') })),
  dim('openBag', image({ ...inFrontOfHer, skin: pack3('bao2.png') })),
  image('taped', { x: 380, y: 590, skin: bench('taped') }),
  image('carries', { skin: pack3('between/carries.png') }),
  image('happy', { x: 60, y: 120, skin: bench('happy') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter8,
    back: wide(pack2('screen4')),
    visits: [
      { entry: 200, exits: { 239: 240 }, opens: { caption: '11:23 青训营', from: 0, panTo: -286 } },
      { entry: 290, exits: { 299: 300 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 200, to: 239, music: 3, ambience: 9, x: -286 },
      { from: 290, to: 299, music: 3, ambience: 9, x: -286 },
      { from: 291, drawn: 'carries' },
      { from: 292, to: 298, table: 'noodles' },
      { from: 295, to: 296, drawn: aside('page') },
      { from: 203, before: 208, shows: ['closedBag'] },
      { from: 208, before: 212, shows: ['openBag'] },
      { from: 212, to: 216, drawn: bench('worn') },
      { from: 214, to: 216, shows: ['taped'] },
      { from: 221, to: 223, drawn: bench('lies') },
      { from: 223, shows: ['happy'] },
    ],
    beats: {
      203: hotspot({ shows: () => this.closedBag }),
      208: hotspot({ shows: () => this.openBag, sound: sound(20) }),
    },
    frees: { 200: ResGroupsConfigs8.clearTiaoMan3 },
  };
}

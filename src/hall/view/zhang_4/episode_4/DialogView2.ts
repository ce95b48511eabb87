import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { folder } from '#game/common/kit/parts';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter4, pack3 } from '../chapter4';
import { ResGroupsConfigs4 } from '../files';

const crossing = folder(pack3('crossing'), '.png');
const faces = { x: 250, y: 400 };

/** On the pavement, nose to nose: the light turns green, and nobody gets up. */
export class DialogView2 extends dialogView(
  image('apart', { skin: crossing('apart') }),
  image('green', { x: 550, y: 240, skin: crossing('green') }),
  image('shy', { ...faces, skin: crossing('shy') }),
  image('glance', { ...faces, skin: crossing('glance') }),
  image('near', { y: 100, skin: crossing('near') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter4,
    back: wide(pack3('screen10')),
    visits: [{ entry: 401, exits: { 421: 422 }, opens: { caption: '13:22  街道路口' }, end: '第四章 完' }],
    during: [
      { from: 401, to: 422, music: 6, ambience: 21, x: -1000 },
      { from: 402, before: 420, drawn: 'apart', withLira: true },
      { from: 409, to: 413, shows: ['green'] },
      { from: 411, to: 415, shows: ['shy'] },
      { from: 416, shows: ['glance'] },
      { from: 417, before: 420, shows: ['near'] },
    ],
    card: { id: 6, role: 1, at: 420, leadsTo: 'tap' },
    frees: { 401: ResGroupsConfigs4.clearTiaoMan4 },
  };
}

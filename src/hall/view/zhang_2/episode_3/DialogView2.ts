import { component, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { pan } from '#game/common/kit/beats';
import { game } from '#game/common/kit/games';
import { type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack3 } from '../chapter2';
import { ResGroupsConfigs2 } from '../files';
import { IphoneView } from './IphoneView';

/** Her bedroom in the morning: she looks up how to send him back, and closes the page. */
export class DialogView2 extends dialogView(
  image('fromTheThird', { x: 130, y: 590, skin: pack3('fromTheThird.png') }),
  image('shut', { x: 140, y: 200, skin: pack3('shut.png') }),
  image('asleep', { x: 242, y: 244, skin: pack3('asleep.png') }),
  inFront(component('iphoneView', IphoneView)),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    back: wide(pack3('screen5')),
    visits: [{ entry: 23, exits: { 60: 60 }, opens: { caption: '09:48 Lira卧室' } }],
    during: [
      { from: 23, to: 60, music: 21 },
      { from: 23, to: 25, x: 0 },
      { from: 24, to: 25, drawn: pack3('bedside.png') },
      { from: 28, to: 31, drawn: pack3('forum.png') },
      { from: 28, line: 1, shows: ['fromTheThird'] },
      { from: 29, to: 30, shows: ['fromTheThird'] },
      { from: 31, shows: ['shut'] },
      { from: 36, drawn: pack3('scales.png') },
      { from: 36, line: 1, shows: ['asleep'] },
      { from: 26, to: 60, x: -1500 },
    ],
    beats: { 26: pan(-1500, { ms: 3000 }), 27: game(() => this.iphoneView) },
    frees: { 23: ResGroupsConfigs2.clearSeen3_23 },
  };
}

/** Episode 2: on air, with a doorbell. */
import { component } from '#engine';
import { BaseEpisodeContext, type Episode } from '#game/common/BaseEpisodeContext';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { moment } from '#game/common/kit/beats';
import { windowChat } from '#game/common/kit/chats';
import { LiveRoom } from '#game/common/kit/live/LiveRoom';
import type { Scene } from '#game/common/kit/scene';
import { chapter20, pack, StepInfo20 } from './shared';
import { viewer } from './words';

class OnAir extends dialogView(inFront(component('room', LiveRoom))) {
  override readonly scene: Scene<this> = {
    ...chapter20,
    back: [pack('desk.png')],
    visits: [{ entry: 100, exits: { 130: 131 }, opens: { caption: '20:00 直播间' }, end: '番外 完' }],
    during: [
      { from: 100, to: 131, music: 1 },
      { from: 101, before: 120, shows: ['room'] },
    ],
    beats: {
      102: moment(() => this.room.playGiftAnim(), 'next'),
      110: windowChat({ thread: viewer, skins: 'pack/chapter10/bg_1/', ends: { waitsAt: 120 } }),
      120: moment(() => {}, 'next'),
    },
  };
}

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = { steps: StepInfo20, scenes: { 1: OnAir }, start: 1, entries: {} };
}

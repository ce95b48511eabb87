/** Episode 2: on air, with a doorbell. */
import { component, image } from '#engine';
import { BaseEpisodeContext, type Episode } from '#game/common/chapter/BaseEpisodeContext';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { inFront } from '#game/common/dialogue/DialogStage';
import { moment } from '#game/common/kit/beats';
import { slidesIn, slidesOut } from '#game/common/kit/camera';
import { windowChat } from '#game/common/kit/chats';
import { game } from '#game/common/kit/games';
import { KeyDuel } from '#game/common/kit/games/KeyDuel';
import { LiveRoom } from '#game/common/kit/live/LiveRoom';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { chapter20, pack, StepInfo20, sound } from './shared';
import { viewer } from './words';

class OnAir extends dialogView(
  image('door', { skin: pack('door.png') }),
  inFront(
    component('room', LiveRoom),
    component('duel', KeyDuel, {}, { skins: pack('keys/'), tip: 'tip', sound: sound(11) }),
  ),
) {
  override readonly scene: Scene<this> = {
    ...chapter20,
    back: [pack('desk.png')],
    visits: [{ entry: 100, exits: { 130: 131 }, opens: { caption: '20:00 直播间' }, end: '番外 完' }],
    during: [
      { from: 100, to: 131, music: 1 },
      { from: 101, before: 120, shows: ['room'] },
      { from: 122, before: 125, shows: ['door'] },
    ],
    beats: {
      102: moment(() => this.room.playGiftAnim(), 'next'),
      104: game(
        () => this.duel,
        hasWon => (hasWon ? 105 : 107),
      ),
      110: windowChat({ thread: viewer, skins: 'pack/chapter10/bg_1/', ends: { waitsAt: 120 } }),
      120: moment(() => {}, 'next'),
      122: slidesIn(() => this.door),
      125: slidesOut(() => this.door),
    },
    jumps: { 106: 110 },
    choices: { 123: choice(answer('念出来', 124, 'everybody'), answer('让它自己挑', 126)) },
  };
}

export class EpisodeContextView_2 extends BaseEpisodeContext {
  readonly episode: Episode = { steps: StepInfo20, start: OnAir, entries: {} };
}

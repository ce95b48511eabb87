import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pause } from '#game/common/kit/beats';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { chapter6, pack1 } from '../chapter6';
import { ResGroupsConfigs6 } from '../files';

/** The corridor of the hospital: a sheet with a name on it, and later a bench with two cups of water. */
export class DialogView2 extends dialogView(
  image('sheet', { y: 315, skin: pack1('tijian3.png') }),
  animation('comes', { sheet: { alpha: goes(0, 1, 12) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter6,
    box: { blackSteps: [415] },
    back: wide(pack1('screen4')),
    visits: [
      {
        entry: 150,
        exits: { 159: 160 },
        opens: { caption: '09:32 医科附属医院', from: 0, panTo: -1100 },
      },
      { entry: 400, exits: { 420: 450, 449: 450 }, opens: { pause: 0 } },
    ],
    during: [
      { from: 150, to: 159, music: 1, x: -1100 },
      { from: 151, to: 152, shows: ['sheet'] },
      { from: 156, shows: ['sheet'] },
      { from: 400, to: 449, music: 5, x: -1100 },
      { from: 413, drawn: pack1('kept/water.png') },
    ],
    choices: {
      415: { ...choice(answer('不会吧！', 417), answer('没事', 421, 'teoric')), keepsPeople: true },
    },
    // Only whoever asked him to come hears why he did not.
    forks: { 409: () => (this.answerOf(121) === 2 ? 449 : 'next') },
    beats: { 151: pause(500, () => this.comes.play(), { ends: 'row' }) },
    frees: { 400: ResGroupsConfigs6.clearTiaoMan1 },
  };
}

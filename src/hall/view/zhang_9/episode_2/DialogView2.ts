import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pause, wipeTo } from '#game/common/kit/beats';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { chapter9, pack2, playSound } from '../chapter9';

/** The top of the television tower: what Halden has done, and who comes to fetch her down. */
export class DialogView2 extends dialogView(
  image('light', { x: -981, y: -665, skin: pack2('light2.png') }),
  animation('sweeps', { light: { x: goes(-981, 767, 10), y: goes(-665, 532, 10) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack2('screen2.png')],
    visits: [{ entry: 130, exits: { 269: 270 }, opens: { caption: '19:06  电视塔顶' } }],
    during: [
      { from: 130, before: 195, music: 4, ambience: 'none' },
      { from: 195, to: 270, music: 2, ambience: 'none' },
      { from: 195, shows: ['light'] },
    ],
    choices: {
      140: choice(answer('抓紧他', 143, 'halden'), answer('祈求他', 165), answer('威胁他', 169)),
      196: choice(answer('救我！', 198), answer('你终于来了！', 206)),
      222: choice(answer('反击', 225, 'varen'), answer('听他碎碎念', 247), answer('让他不要再说了', 257)),
    },
    jumps: { 168: 180, 205: 208, 246: 258, 256: 258, 266: 260 },
    jumpsShow: [266],
    forks: { 265: () => (this.answerOf(222) === 1 ? 267 : 259) },
    beats: {
      195: pause(
        500,
        () => {
          this.sweeps.play();
          playSound(10);
        },
        { ends: 'next' },
      ),
      237: wipeTo(),
    },
    card: { id: 17, role: 2, at: 161, leadsTo: 180 },
  };
}

import { animation, image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { pause, wipeTo } from '#game/common/kit/beats';
import { folder } from '#game/common/kit/parts';
import { answer, choice, type Scene } from '#game/common/kit/scene';
import { goes } from '#game/common/kit/tracks';
import { between, chapter9, forHer, pack2, playSound, turn } from '../chapter9';

const tower = folder(pack2('tower'), '.png');

/** The top of the television tower: what Halden has done, and who comes to fetch her down. */
export class DialogView2 extends dialogView(
  image('light', { x: -981, y: -665, skin: pack2('light2.png') }),
  image('arrives', { skin: turn('outOfTheLight') }),
  image('shoes', { skin: tower('shoes') }),
  image('trembles', { x: 100, y: 90, skin: tower('trembles') }),
  image('almost', { x: 100, y: 90, skin: tower('almost') }),
  image('collar', { x: 170, y: 390, skin: tower('collar') }),
  image('city', { skin: tower('city') }),
  image('ashamed', { x: 390, y: 150, skin: tower('ashamed') }),
  image('memory', { y: 160, skin: tower('memory') }),
  image('alone', { x: 480, y: 1170, skin: tower('alone') }),
  image('hers', { y: 160, skin: tower('hers') }),
  animation('sweeps', { light: { x: goes(-981, 767, 10), y: goes(-665, 532, 10) } }),
) {
  override readonly scene: Scene<this> = {
    ...chapter9,
    back: [pack2('screen2.png')],
    visits: [{ entry: 130, exits: { 269: 270 }, opens: { caption: '19:06  电视塔顶' } }],
    during: [
      { from: 130, before: 195, music: 4 },
      { from: 195, to: 270, music: 2 },
      { from: 195, to: 270, back: [pack2('screen2_night.png')] },
      { from: 195, shows: ['light'] },
      { from: 196, drawn: 'arrives' },
      { from: 208, to: 213, drawn: between('crossed'), withLira: true },
      { from: 225, to: 227, drawn: between('eleven') },
      { from: 240, line: 1, drawn: forHer('catches') },
      { from: 241, to: 242, drawn: forHer('catches') },
      { from: 259, drawn: turn('laces'), withLira: true },
      // All of Chengdu is under her shoes.
      { from: 131, to: 132, drawn: 'shoes' },
      // He stands very straight.
      { from: 143, to: 154, drawn: tower('clings'), lower: 50, withLira: true },
      { from: 145, to: 147, shows: ['trembles'] },
      { from: 148, to: 149, shows: ['almost'] },
      { from: 150, shows: ['trembles'] },
      { from: 151, to: 154, shows: ['almost'] },
      { from: 153, to: 154, shows: ['collar'] },
      // Nobody below can see it.
      { from: 180, to: 186, drawn: tower('clouds'), withLira: true },
      { from: 182, to: 186, shows: ['city'] },
      { from: 186, shows: ['ashamed'] },
      // He has taken it up, and stopped.
      { from: 187, to: 194, drawn: tower('confesses') },
      { from: 190, to: 191, shows: ['memory'] },
      { from: 190, to: 193, shows: ['alone'] },
      { from: 192, to: 194, shows: ['hers'] },
    ],
    choices: {
      140: choice(answer('抓紧他', 143, 'halden'), answer('祈求他', 165), answer('威胁他', 169)),
      196: choice(answer('救我！', 198), answer('你终于来了！', 206)),
      222: choice(answer('反击', 225, 'varen'), answer('听他碎碎念', 247), answer('让他不要再说了', 257)),
    },
    jumps: { 168: 180, 205: 208, 246: 258, 256: 258, 266: 260 },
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

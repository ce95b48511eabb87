import { image } from '#engine';
import { dialogView } from '#game/common/dialogue/BaseDialogView';
import { zoomTo } from '#game/common/kit/beats';
import { answer, choice, type Scene, wide } from '#game/common/kit/scene';
import { chapter2, pack2, sound } from '../chapter2';
import { ResGroupsConfigs2 } from '../files';

/** A tea stall: two cups, three straws, and a question in front of everybody. */
export class DialogView5 extends dialogView(
  image('subbg_1', { skin: pack2('screen1.png') }),
  image('looksDown', { skin: pack2('looksDown.png') }),
  image('herCup', { skin: pack2('herCup.png') }),
  image('call', { skin: pack2('call.png') }),
  image('allWait', { skin: pack2('allWait.png') }),
  image('betweenThem', { skin: pack2('betweenThem.png') }),
  image('blinks', { skin: pack2('blinks.png') }),
  image('otherWay', { skin: pack2('otherWay.png') }),
  image('home', { skin: pack2('home.png') }),
  image('hisCup', { skin: pack2('hisCup.png') }),
  image('caught', { x: 200, y: 380, skin: pack2('caught.png') }),
  image('drops', { skin: pack2('drops.png') }),
  image('ice', { skin: pack2('ice.png') }),
  image('oneCup', { skin: pack2('oneCup.png') }),
) {
  override readonly scene: Scene<this> = {
    ...chapter2,
    // Halden's telephone rings before anybody speaks of it.
    box: { blackSteps: [191], cues: { 205: { 0: sound(10) } } },
    back: wide(pack2('screen11')),
    visits: [{ entry: 161, exits: { 300: 300 }, opens: { from: 0, panTo: -950, ms: 3000 } }],
    during: [
      { from: 161, to: 163, music: 21, ambience: 0, x: -950 },
      { from: 164, to: 300, music: 22, ambience: 0, x: -950 },
      { from: 163, to: 300, shows: ['subbg_1'] },
      { from: 164, table: 'counter' },
      { from: 167, to: 168, drawn: 'drops' },
      { from: 168, line: 1, drawn: 'ice' },
      { from: 169, to: 170, drawn: 'ice' },
      { from: 173, line: 1, drawn: 'looksDown' },
      { from: 176, to: 177, drawn: 'allWait' },
      { from: 180, to: 181, drawn: 'betweenThem', withLira: true },
      { from: 185, to: 187, drawn: 'blinks' },
      { from: 187, shows: ['caught'] },
      { from: 197, drawn: 'oneCup' },
      { from: 203, to: 204, drawn: 'herCup' },
      { from: 205, to: 206, drawn: 'call' },
      { from: 209, line: 1, drawn: 'otherWay' },
      { from: 217, to: 218, drawn: 'home', withLira: true },
      { from: 252, to: 255, drawn: 'hisCup' },
    ],
    beats: { 163: zoomTo(() => this.mainbg, 'row') },
    choices: {
      191: choice(answer('把珍珠奶茶给Halden', 193, 'halden'), answer('把自己那份给他', 200)),
    },
    jumps: { 199: 205 },
    // Only who gave her own cup away has none left.
    forks: { 250: () => (this.answerOf(191) === 2 ? 'next' : 300) },
    frees: { 161: ResGroupsConfigs2.clearSeen2_161 },
  };
}
